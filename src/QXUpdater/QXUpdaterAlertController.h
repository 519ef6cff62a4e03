#pragma once
#include <memory>
#include <string>

#include "QXUpdater/QXUpdaterData.h"

namespace QX::Base {

/// Shows an alert with the device's own means. Its answer comes to QXUpdater::OnAlertClosed.
struct IQXUpdaterAlerter {
  virtual ~IQXUpdaterAlerter() = default;
  virtual void Initialize() = 0;
  virtual void ShowAlert(const QXUpdaterData::AlertData& alert) = 0;
};

class QXUpdaterAndroidAlerter : public IQXUpdaterAlerter {
 public:
  void Initialize() override {}
  void ShowAlert(const QXUpdaterData::AlertData& alert) override;
};

class QXUpdaterIOSAlerter : public IQXUpdaterAlerter {
 public:
  void Initialize() override {}
  void ShowAlert(const QXUpdaterData::AlertData&) override {}
};

/// Where the system has no alerts, the game draws one.
class QXUpdaterDesktopAlerter : public IQXUpdaterAlerter {
 public:
  void Initialize() override {}
  void ShowAlert(const QXUpdaterData::AlertData& alert) override;
};

/// Leads grown-ups from the alert to the shop. After a required update's alert the app always ends.
class QXUpdaterAlertController {
 public:
  enum class AlertButton { Okay, Cancel };
  void Initialize();
  void ShowAlert(const QXUpdaterData::AlertData& alert);
  void HandleOnAlertClosed(const std::string& alertValue);

 private:
  void OpenStore();
  static void QuitIfRequired(bool isRequired);
  std::unique_ptr<IQXUpdaterAlerter> nativeAlerter;  // none for those who work on the game
  QXUpdaterData::AlertData shown;
};

}  // namespace QX::Base
