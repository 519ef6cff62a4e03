/*
 * Carries a link's access point, stored in Preferences under AccessPointKey, to the gate that
 * answers to it. Initialize must run first, as it creates the gates and subscribes to the listener
 * and to the backend's data. Links found before TryToRunAccessPoint stay stored until that call
 * handles them. A name without a gate leads to an offer to update the game, which waits for the
 * backend's data, as this can name the shop.
 */
#include "QXBase/QXDeepLinker.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/Single.h"
#include "QXBase/deeplinks/QXDeepLinkerListener.h"
#include "QXBase/deeplinks/QXDeepLinkerMessages.h"
#include "QXBase/deeplinks/QXDeepLinkerSettings.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/utilities/IsBlank.h"
#include "QXBase/utilities/OpenStoreAddress.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "common/logging/QXLogger.h"
#include "engine/data/LetterCase.h"
#include "engine/data/Preferences.h"
#include "engine/platform/Platform.h"

namespace QX::Base {
namespace {

void LogLine(const std::string& message) { QXLogger::Log("<color=orange>QXDeepLinker</color>", message); }
std::string WaitingAccessPoint() { return Preferences::GetText(QXDeepLinker::AccessPointKey); }

}  // namespace

QXDeepLinker& QXDeepLinker::Instance() { return Single<QXDeepLinker>::Get(); }
bool QXDeepLinker::HasAccessPointData() { return Preferences::Has(AccessPointKey); }

void QXDeepLinker::Initialize() {
  // The flag is set in the same step as it is tested, so a second call adds no second set of
  // handlers.
  if (std::exchange(isInitialized, true)) return;
  QXDeepLinkerListener::Instance().OnFindAccessPointParameterData.Add(this, &QXDeepLinker::HandleOnLinkFound);
  deepLinkerAccessPointGates = QXBaseReflectionHelper::CreateInstance<IQXDeepLinker>();
  for (auto& gate : deepLinkerAccessPointGates) {
    const auto& made = *gate;
    implementedAccessPointsLog += " Access point: " + gate->AccessPoint() + " |  AccessPointClass: " + ShortNameOf(typeid(made)) + "\n";
  }
  QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Subscribe(this, &QXDeepLinker::HandleOnAllDataReceived);
  LogLine("\n" + implementedAccessPointsLog);
}

void QXDeepLinker::TryToRunAccessPoint() {
  isLaunched = true;
  if (HasAccessPointData()) OnFindAccessPointParameterData();
}

void QXDeepLinker::HandleOnLinkFound() {
  if (isLaunched) OnFindAccessPointParameterData();  // before the launch, QXStarter still needs the link to skip the intro
}

void QXDeepLinker::OnFindAccessPointParameterData() {
  // Both sides are lowered, so a stored "Shop" matches a gate named "shop"; the first match wins.
  const std::string name = LowerCase(WaitingAccessPoint());
  for (auto& gate : deepLinkerAccessPointGates) {
    if (LowerCase(gate->AccessPoint()) != name) continue;
    gate->OnAccessPointTriggered();
    LogLine("Found AccessPoint implementation for parameter " + WaitingAccessPoint());
    // The key goes only after the log line has read it. If it stayed, the same link would run
    // again at a later focus change.
    return Preferences::Delete(AccessPointKey);
  }
  // The flag outlives the stored name, so the offer can still come once the data arrives.
  hasWrongAccessPointRequestPending = true;
  TryOfferUpdate();
  Preferences::Delete(AccessPointKey);
}

void QXDeepLinker::HandleOnAllDataReceived() {
  // Only the first arrival counts; later fetches don't call this again.
  QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Unsubscribe(this, &QXDeepLinker::HandleOnAllDataReceived);
  hasBackendData = true;
  TryOfferUpdate();
}

void QXDeepLinker::TryOfferUpdate() {
  // The wrong name and the backend's data can come in either order, and whichever is second gets
  // past this test. Clearing the flag then limits each wrong link to one offer.
  if (!hasWrongAccessPointRequestPending || !hasBackendData) return;
  hasWrongAccessPointRequestPending = false;
  LogLine("No AccessPoint implementation was found for parameter " + WaitingAccessPoint());
  if (IsBlank(QXBase::Instance().RuntimeCoreData.gameInformationData.storeURL) && IsBlank(QXDeepLinkerSettings::HomePage()))
    return LogLine("No update is offered, as the address of the shop is unknown.");
  using M = QXDeepLinkerMessages;
  const QXGenericPopupConfiguration offer(M::GetLocalizedMessage(M::MessageNewVersionAvailable), M::GetLocalizedMessage(M::Yes),
                                          M::GetLocalizedMessage(M::No), HeaderIcons::None, "", true, false);
  QXGenericPopupManager::ShowPopup(offer, [](bool yes) {
    // The shop opens only after a yes and a passed parents' lock.
    if (yes) QXParentsLockManager::Show([](bool passed) { if (passed) OpenStore(); });
  });
}

void QXDeepLinker::OpenStore() {
  const std::string& store = QXBase::Instance().RuntimeCoreData.gameInformationData.storeURL;
  const std::string address = IsBlank(store) ? QXDeepLinkerSettings::HomePage() : store;
  LogLine((IsBlank(store) ? " StoreURL set in framework:" : " StoreURL set in CMS: ") + address);
  OpenStoreAddress(address);
}

void QXDeepLinker::EditorTestRunAccessPoint(const std::string& accessPoint) {
  // Outside the editor this does nothing and leaves a stored link untouched.
  if (Platform::Current().InstallationKind() != Installation::Editor) return;
  Preferences::Set(AccessPointKey, accessPoint);
  OnFindAccessPointParameterData();
}

}  // namespace QX::Base
