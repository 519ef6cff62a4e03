#pragma once
#include <memory>
#include <string>

#include "QXUpdater/QXUpdaterData.h"

namespace QX::Base {

/// Shows an alert on one kind of device, and passes the answer to QXUpdater::OnAlertClosed.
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

/// Draws the alert in the game, as desktops have no alerts of their own.
class QXUpdaterDesktopAlerter : public IQXUpdaterAlerter {
 public:
  void Initialize() override {}
  void ShowAlert(const QXUpdaterData::AlertData& alert) override;
};

/// Shows the alert about a newer version, and leads grown-ups to the shop. After an alert about a required update, the game quits.
class QXUpdaterAlertController {
 public:
  enum class AlertButton { Okay, Cancel };
  void Initialize();
  void ShowAlert(const QXUpdaterData::AlertData& alert);
  void HandleOnAlertClosed(const std::string& alertValue);

 private:
  void OpenStore();
  static void QuitIfRequired(bool isRequired);
  std::unique_ptr<IQXUpdaterAlerter> nativeAlerter;  // null if InstallationKind() is Editor
  QXUpdaterData::AlertData shown;
};

}  // namespace QX::Base
