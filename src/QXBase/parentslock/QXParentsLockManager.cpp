/*
 * Takes requests for a parents' lock and passes them to a controller, which makes the screen,
 * connects its events and shows it. The static calls work through the instance that Initialize
 * registers. The data manager first decides on the kind of lock; the controller then answers at
 * once or hands the callback to the lock. Events travel back from the lock through the controller
 * to the manager's own events.
 */
#include "QXBase/QXParentsLockManager.h"

#include "QXBase/QXBase.h"
#include "QXBase/parentslock/QXParentsLockController.h"
#include "QXBase/ui/Screens.h"

namespace QX::Base {
namespace { constexpr const char* Tag = "QXParentsLockManager"; }

using Controller = QXParentsLockController;

void Controller::Show(QXParentsLockDataManager::ShowData showData, QXParentsLockManager::StatusOutcome callback) {
  if (showData.IsKilled) return callback({showData.AccessPoint, showData.ParentLockType, true});
  // A second lock is refused while one is open. The flag falls when the lock is destroyed, so a
  // request from inside a shown lock's outcome callback is still refused here.
  auto* selector = IsActiveAndVisible ? nullptr : MakeScreen<QXParentsLockOrientationSelector>(showData.ParentLockType);
  if (!selector) return callback({showData.AccessPoint, showData.ParentLockType, false});
  currentParentsLock = selector->Select();
  // The handlers must be added before Show, which raises OnParentsLockOpen right away.
  currentParentsLock->OnParentsLockOpen.Add(this, &Controller::HandleOnOpen);
  currentParentsLock->OnParentsLockDestroy.Add(this, &Controller::HandleOnDestroy);
  currentParentsLock->OnParentsLockPanelScaleFinished.Add(this, &Controller::HandleOnScaleFinished);
  const Ref<SceneObject> root = &selector->Owner();
  // Destroying the root removes both orientations. The reference is checked because the root may
  // already be gone when the lock closes.
  currentParentsLock->Show(std::move(callback), [root] { if (root) Destroy(root); }, std::move(showData));
}

void Controller::ForceClose() { if (currentParentsLock) currentParentsLock->ForceClose(); }

void Controller::HandleOnOpen() {
  IsActiveAndVisible = true;
  OnParentsLockOpen();
}
// The state is cleared before the event, so a listener can ask for a new lock.
void Controller::HandleOnDestroy(bool unlocked) {
  currentParentsLock = nullptr;
  IsActiveAndVisible = false;
  OnParentsLockDestroy(unlocked);
}

using Manager = QXParentsLockManager;

Manager::QXParentsLockManager() = default;
// A manager that has registered itself since then stays in place.
Manager::~QXParentsLockManager() { if (instance == this) instance = nullptr; }

void Manager::Initialize() {
  QXParentsLockLogger::Log(Tag, "Trying to initialize");
  // dataManager doubles as the mark that Initialize has run.
  if (dataManager) return QXParentsLockLogger::Log(Tag, "Already initialized. Skipping.");
  instance = this;
  QXBase::Instance().RuntimeCoreData.parentsLockInformationData.apiVersion = APIVersion;
  dataManager = std::make_unique<QXParentsLockDataManager>();
  // Connected before the data manager subscribes to the backend's event, so no status is missed.
  dataManager->OnDataStatusChanged.Add(this, &Manager::HandleOnDataStatusChanged);
  dataManager->Initialize();
  parentsLockController = std::make_unique<Controller>();
  parentsLockController->OnParentsLockOpen.Add(&OnParentsLockOpen, &Event<>::Raise);
  parentsLockController->OnParentsLockDestroy.Add(&OnParentsLockDestroy, &Event<bool>::Raise);
  // Looks at the callback when the event comes, so it can be set or replaced after Initialize.
  parentsLockController->OnParentsLockPanelScaleFinished = [this] { if (OnParentsLockPanelScaleFinished) OnParentsLockPanelScaleFinished(); };
}

void Manager::HandleOnDataStatusChanged(QXParentsLockDataStatus status) {
  QXParentsLockLogger::Log(Tag, "Data Status: " + NameOf(status));
  // After corrupted data, the version reported earlier stays.
  if (status == QXParentsLockDataStatus::Received)
    QXBase::Instance().RuntimeCoreData.parentsLockInformationData.cmsDataVersion = dataManager->CmsDataVersion();
}

void Manager::Request(StatusOutcome outcome, const std::string& accessPoint, bool isForced) {
  // The controller and the early return call outcome without a check, so it must not be empty.
  if (!outcome) outcome = [](auto&) {};
  if (!instance) return outcome({accessPoint, "", false});  // not initialised yet: nobody passes
  instance->parentsLockController->Show(instance->dataManager->GenerateShowData(accessPoint, isForced), std::move(outcome));
}

namespace {
// The wrapper itself is never empty, so Request can't notice a missing outcome, and the check has
// to be made here.
Manager::StatusOutcome ToStatusOutcome(Manager::Outcome outcome) {
  return [outcome](const QXParentsLockStatus& status) { if (outcome) outcome(status.IsPassed); };
}
}  // namespace

void Manager::Show(Outcome outcome, const std::string& accessPoint) { Request(ToStatusOutcome(std::move(outcome)), accessPoint, false); }
void Manager::Show(StatusOutcome outcome, const std::string& accessPoint) { Request(std::move(outcome), accessPoint, false); }
void Manager::ForceShow(Outcome outcome, const std::string& accessPoint) { Request(ToStatusOutcome(std::move(outcome)), accessPoint, true); }
void Manager::ForceShow(StatusOutcome outcome, const std::string& accessPoint) { Request(std::move(outcome), accessPoint, true); }
void Manager::ForceClose() { if (instance) instance->parentsLockController->ForceClose(); }
bool Manager::IsActiveAndVisible() { return instance && instance->parentsLockController->IsActiveAndVisible; }

}  // namespace QX::Base
