/*
 * Offers the opt-out screen and carries an opt-out through all analytics services. The button
 * appears once two signals have arrived, in either order: services may be enabled, and the backend
 * data names a country other than China. An opt-out is stored first, then each service still in
 * sdksToOptOut is asked, and the answers gather in sdksWithOptOutResult until the round is
 * complete. Services that succeed leave the list, the others stay for another attempt. Initialize
 * has to come before the backend data, because an empty list ends that step at once.
 */
#include "QXAnalytics/privacy/QXAnalyticsPrivacyController.h"

#include <algorithm>

#include "QXAnalytics/QXAnalyticsLogger.h"
#include "QXAnalytics/QXAnalyticsPlayerPrefs.h"
#include "QXAnalytics/privacy/QXAnalyticsPrivacyOverlay.h"
#include "QXBase/QXBase.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/events/ServiceEvents.h"
#include "QXBase/maker/MakerSettings.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "engine/ui/UIRect.h"

namespace QX::Analytics {
namespace {
template <class E> E& GetEvent() { return QXBaseEventAggregator::GetEvent<E>(); }
constexpr const char* ModuleKey = "QXAnalytics";
}  // namespace

using Controller = QXAnalyticsPrivacyController;

// The aggregator's events outlive this object, so a subscription left behind would call a
// destroyed controller.
Controller::~QXAnalyticsPrivacyController() {
  GetEvent<OnAllServicesCanEnable>().Unsubscribe(this, &Controller::HandleOnAllServicesCanEnable);
  GetEvent<OnAllServicesDisabled>().Unsubscribe(this, &Controller::HandleOnAllServicesDisabled);
}

void Controller::Initialize(std::vector<IOptOutable*> optOutableSDKs) {
  sdksToOptOut = std::move(optOutableSDKs);
  if (sdksToOptOut.empty())
    return QXAnalyticsLogger::Log(ClassName, " No Analytics SDKs available for opting out, won't show Privacy button in My Center.");
  GetEvent<OnAllServicesCanEnable>().Subscribe(this, &Controller::HandleOnAllServicesCanEnable);
  GetEvent<OnAllServicesDisabled>().Subscribe(this, &Controller::HandleOnAllServicesDisabled);
}

void Controller::HandleOnAllServicesCanEnable() {
  canLoadService = true;
  TryLoadService();
}
void Controller::HandleOnAllServicesDisabled() {
  // With serviceLoaded cleared, the button can be published again when services are next enabled.
  // The country check keeps its result.
  serviceLoaded = canLoadService = false;
  if (privacyOverlay) privacyOverlay->CloseOverlay();
}

void Controller::TryLoadService() {
  // Both signals lead here. The first one returns, the second one publishes the button, and
  // serviceLoaded stops further calls from publishing it twice.
  if (!canLoadService || !hasCountryRequirements || serviceLoaded) return;
  serviceLoaded = true;
  auto* content = MakeScreen<UIRect>(PrivacyButtonContentName);
  GetEvent<OnSecondaryServiceInitialized>().Publish(PrivacyServiceID, ServiceOrder(), content, [this] { HandleOnPrivacyServiceButtonPressed(); });
}

void Controller::DoOnBackendDataReceived() {
  if (sdksToOptOut.empty() || QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode == QXBaseCountryCode::CN) return;
  hasCountryRequirements = true;
  TryLoadService();
  RemoveOptedOut();
  // This function runs again when the backend sends new data, so the handlers are added with AddOnce.
  for (auto* service : sdksToOptOut) {
    service->OnOptOutSucceed.AddOnce(this, &Controller::HandleOnOptOutSucceed);
    service->OnOptOutFailed.AddOnce(this, &Controller::HandleOnOptOutFailed);
  }
  // Analytics switched off with services still in the list means that an earlier opt-out is
  // unconfirmed. A round that is still running isn't started a second time.
  if (!sdksToOptOut.empty() && !IsAnalyticsEnabled() && !isTryingToOptOut) StartOptingOut();
}

bool Controller::IsAnalyticsEnabled() const { return QXAnalyticsPlayerPrefs::IsAnalyticsEnabled(); }

void Controller::RemoveOptedOut() { std::erase_if(sdksToOptOut, [](auto* service) { return service->IsOptedOut(); }); }

void Controller::StartOptingOut() {
  RemoveOptedOut();  // services that the user has opted out of, perhaps in another edition, wouldn't answer
  sdksWithOptOutResult.clear();
  // Set before any service is asked, because a service may answer inside OptOut, and answers don't
  // complete a round while this is false.
  isTryingToOptOut = true;
  // With nobody left to answer, no event would end the round, so it is completed here.
  if (sdksToOptOut.empty()) return HandleOptingOutComplete();
  // Loops over a copy: the last service may answer immediately, which completes the round and
  // erases entries from sdksToOptOut during the loop.
  for (auto* service : std::vector(sdksToOptOut)) service->OptOut();
}

void Controller::HandleOnOptOutSucceed(IOptOutable* service) {
  service->OnOptOutSucceed.RemoveAll(this);
  service->OnOptOutFailed.RemoveAll(this);
  sdksWithOptOutResult[service] = true;
  HandleOptingOutComplete();
}
void Controller::HandleOnOptOutFailed(IOptOutable* service) {
  // The handlers stay attached, unlike after a success, so that a later attempt can report too.
  sdksWithOptOutResult[service] = false;
  HandleOptingOutComplete();
}

void Controller::HandleOptingOutComplete() {
  // Waits for an answer from each service, whether good or bad. With two services, one success
  // alone leaves the round open. A failure from the other then closes it, one service remains in
  // the list, and the screen says that not all data is erased.
  if (!isTryingToOptOut || !std::ranges::all_of(sdksToOptOut, [&](auto* s) { return sdksWithOptOutResult.contains(s); })) return;
  isTryingToOptOut = false;
  const auto results = std::exchange(sdksWithOptOutResult, {});
  for (auto& [service, succeeded] : results) {
    QXAnalyticsLogger::Log(ClassName, service->ServiceClassName() + (succeeded ? " successfully opted out" : " failed to opt out"));
    if (succeeded) std::erase(sdksToOptOut, service);
  }
  if (privacyOverlay) ShowPrivacyState();
}

void Controller::ShowPrivacyState() {
  // An empty list counts as success only after analytics has been switched off, so the setting is
  // checked first.
  if (IsAnalyticsEnabled()) privacyOverlay->ShowOptOutScreen();
  else if (sdksToOptOut.empty()) privacyOverlay->ShowOptOutSuccessfulScreen();
  else privacyOverlay->ShowNotErasedScreen();
}

void Controller::HandleOnPrivacyServiceButtonPressed() {
  if (privacyOverlay) return;
  GetEvent<OnServiceOpened>().Publish(PrivacyServiceID);
  GetEvent<OnModuleOnScreenEvent>().Publish(ModuleKey, true);
  privacyOverlay = MakeScreen<QXAnalyticsPrivacyOverlay>("QXAnalyticsPrivacyOverlay");
  privacyOverlay->Initialize();
  privacyOverlay->OnOptOutButtonPressed.Add(this, &Controller::HandleOnOptOutButtonPressed);
  privacyOverlay->OnCloseButtonPressed.Add(this, &Controller::HandleOnOverlayClosed);
  privacyOverlay->OnPrivacyPolicyTextClicked.Add(this, &Controller::HandleOnPrivacyPolicyTextClicked);
  oneFinger.Begin();
  // During a round the list stays as it is, because the round's completion is measured against it.
  if (!isTryingToOptOut) RemoveOptedOut();
  ShowPrivacyState();
  // Comes after ShowPrivacyState, which hides the processing overlay whichever screen it picks.
  if (isTryingToOptOut) privacyOverlay->ShowOptOutProcessingScreen();
}

void Controller::HandleOnOptOutButtonPressed() {
  if (isTryingToOptOut) return;
  privacyOverlay->ShowOptOutProcessingScreen();
  // Stored before the services are asked. If the game ends or a service fails, the refusal stands,
  // and DoOnBackendDataReceived asks the remaining services again.
  PrivacyAnswers::Keep(QXAnalyticsPlayerPrefs::AnalyticsEnabledKey, 0);
  StartOptingOut();
}
void Controller::HandleOnOverlayClosed() {
  oneFinger.End();
  // Clearing the reference lets the button open a new screen.
  privacyOverlay = nullptr;
  GetEvent<OnServiceClosed>().Publish(PrivacyServiceID);
  GetEvent<OnModuleOnScreenEvent>().Publish(ModuleKey, false);
}
void Controller::HandleOnPrivacyPolicyTextClicked() { QXBaseWebView::OpenWebView(MakerSettings::Get().privacyUrl); }

}  // namespace QX::Analytics
