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

/// The result of one request at the gate for grown-ups.
struct QXParentsLockStatus {
  std::string AccessPoint;     ///< the name that the caller gave; may be empty
  std::string ParentLockType;  ///< name of the question's template, or "IsKilled" if the gate is switched off
  bool IsPassed = false;
};

/// The gate that only grown-ups can pass. Call Show before you open anything for grown-ups:
///
///     QXParentsLockManager::Show([](bool passed) { if (passed) OpenShop(); });
///
/// The question depends on the country, and in China also on `accessPoint`, the caller's name. While a question is open, other
/// requests fail immediately.
class QXParentsLockManager {
 public:
  using Outcome = std::function<void(bool passed)>;
  using StatusOutcome = std::function<void(const QXParentsLockStatus&)>;
  static constexpr const char* APIVersion = "1";
  static QXParentsLockManager* Instance() { return instance; }
  static void Show(Outcome outcome, const std::string& accessPoint = {});
  static void Show(StatusOutcome outcome, const std::string& accessPoint = {});
  static void ForceShow(Outcome outcome, const std::string& accessPoint = {});  ///< asks even if the gate is switched off
  static void ForceShow(StatusOutcome outcome, const std::string& accessPoint = {});
  static void ForceClose();  ///< closes the question; it counts as not passed
  static bool IsActiveAndVisible();
  static bool IsInitialized() { return instance; }
  Event<> OnParentsLockOpen;
  Event<bool> OnParentsLockDestroy;  ///< raised with true if the gate was passed
  std::function<void()> OnParentsLockPanelScaleFinished;

  QXParentsLockManager();
  ~QXParentsLockManager();
  void Initialize();  ///< called once, by QXBase
  QXParentsLockDataManager& DataManager() { return *dataManager; }

 private:
  static void Request(StatusOutcome outcome, const std::string& accessPoint, bool isForced);
  void HandleOnDataStatusChanged(QXParentsLockDataStatus status);
  std::unique_ptr<QXParentsLockDataManager> dataManager;
  std::unique_ptr<QXParentsLockController> parentsLockController;
  static inline QXParentsLockManager* instance = nullptr;
};

}  // namespace QX::Base
