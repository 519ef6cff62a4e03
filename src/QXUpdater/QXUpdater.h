#pragma once
#include <memory>
#include <optional>
#include <string>

#include "QXUpdater/QXUpdaterData.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXUpdaterAlertController;

/// Hears from the backend of newer versions and keeps the alert until somebody has it shown.
class QXUpdater : public Component {
  DESCRIBED(QXUpdater, Component, "QX.Updater.QXUpdater")
 public:
  Event<> OnAlertPending;
  Event<> OnGameCustomisableAlertReceived;

  static bool IsInitialized() { return instance; }
  static QXUpdater* Instance() { return instance; }
  void Initialize();
  bool IsAlertPending() const { return isAlertPending; }
  void ShowAlert();                                    ///< once
  void OnAlertClosed(const std::string& alertValue);   ///< by the device's plug-in: "0" for yes, "1" for no
  bool HasGameCustomisableAlert() const { return hasGameCustomisableAlert; }
  std::optional<QXUpdaterData::AlertData> GameCustomisableAlert() const;

  static void Log(const std::string& message);
  static void LogWarning(const std::string& message);

  QXUpdater();
  ~QXUpdater() override;
  void OnDestroy() override;

 private:
  void HandleOnDataReceived(std::string json);
  std::optional<QXUpdaterData> data;
  bool isAlertPending = false, hasGameCustomisableAlert = false;
  std::unique_ptr<QXUpdaterAlertController> alertController;
  static inline Ref<QXUpdater> instance;
};

}  // namespace QX::Base
