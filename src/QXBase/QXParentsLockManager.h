#pragma once
#include <functional>
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXParentsLockController;
class QXParentsLockDataManager;
enum class QXParentsLockDataStatus : int;

/// How one request at the gate ended.
struct QXParentsLockStatus {
  std::string AccessPoint;     ///< of the caller; may be empty
  std::string ParentLockType;  ///< the panel that was shown, or "IsKilled" when the gate is switched off
  bool IsPassed = false;
};

/// The gate that only grown-ups pass. Whoever opens something for grown-ups asks here first, and acts only when it was
/// passed:
///
///     QXParentsLockManager::Show([](bool passed) { if (passed) OpenShop(); });
///
/// Which question is asked depends on the country, and in China on the caller's name. One request at a time: another
/// one is turned down at once.
class QXParentsLockManager {
 public:
  using Outcome = std::function<void(bool passed)>;
  using StatusOutcome = std::function<void(const QXParentsLockStatus&)>;
  static constexpr const char* APIVersion = "1";
  static QXParentsLockManager* Instance() { return instance; }
  static void Show(Outcome outcome, const std::string& accessPoint = {});
  static void Show(StatusOutcome outcome, const std::string& accessPoint = {});
  static void ForceShow(Outcome outcome, const std::string& accessPoint = {});  ///< also where the gate is switched off
  static void ForceShow(StatusOutcome outcome, const std::string& accessPoint = {});
  static void ForceClose();  ///< as not passed
  static bool IsActiveAndVisible();
  static bool IsInitialized() { return instance; }
  Event<> OnParentsLockOpen;
  Event<bool> OnParentsLockDestroy;  ///< whether it was passed
  std::function<void()> OnParentsLockPanelScaleFinished;

  QXParentsLockManager();
  ~QXParentsLockManager();
  void Initialize();  ///< by the framework's host, once
  QXParentsLockDataManager& DataManager() { return *dataManager; }

 private:
  static void Request(StatusOutcome outcome, const std::string& accessPoint, bool isForced);
  void HandleOnDataStatusChanged(QXParentsLockDataStatus status);
  std::unique_ptr<QXParentsLockDataManager> dataManager;
  std::unique_ptr<QXParentsLockController> parentsLockController;
  static inline QXParentsLockManager* instance = nullptr;
};

}  // namespace QX::Base
