#pragma once
#include <memory>
#include <optional>
#include <string>

#include "QXUpdater/QXUpdaterData.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXUpdaterAlertController;

/// Receives alerts about newer versions from the backend, and keeps them until ShowAlert is called.
class QXUpdater : public Component {
  DESCRIBED(QXUpdater, Component, "QX.Updater.QXUpdater")
 public:
  Event<> OnAlertPending;
  Event<> OnGameCustomisableAlertReceived;

  static bool IsInitialized() { return instance; }
  static QXUpdater* Instance() { return instance; }
  void Initialize();
  bool IsAlertPending() const { return isAlertPending; }
  void ShowAlert();                                    ///< each alert is shown only once
  void OnAlertClosed(const std::string& alertValue);   ///< called with the answer: "0" for yes, "1" for no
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
