/*
 * Runs the parents' area from start to unload and links its screen to the event bus. Initialize
 * builds the parts and must come first; Launch makes the screen, starts listening for services and
 * then invites them to register. A tap on the entry button leads through the gate for grown-ups to
 * the overlay, which gives way while a service is open and comes back when it closes. The flags
 * moduleLoaded and ui->IsShowing decide which calls have an effect, and changes in visibility are
 * published as one on-screen state for the whole module.
 */
#include "QXMyCenter/QXMyCenter.h"

#include <algorithm>

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/data/SectionText.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/events/ServiceEvents.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "QXMyCenter/QXMyCenterAnalytics.h"
#include "QXMyCenter/QXMyCenterLogger.h"
#include "QXMyCenter/QXMyCenterMarketingPopup.h"
#include "QXMyCenter/QXMyCenterUI.h"
#include "QXMyCenter/news/QXMyCenterNewsPage.h"
#include "QXMyCenter/services/QXMyCenterAboutUsSubService.h"
#include "QXMyCenter/services/QXMyCenterServicesLayoutUtils.h"
#include "QXMyCenter/services/QXMyCenterSupportSubService.h"

namespace QX::MyCenter {
namespace {
template <class E> E& GetEvent() { return QXBaseEventAggregator::GetEvent<E>(); }
// Adds or removes the same pair of event and method, so that setup and teardown can share one
// list, as in SubscribeServices.
template <class E, class M> void Listen(bool on, QXMyCenter* module, M method) {
  if (on) GetEvent<E>().Subscribe(module, method);
  else GetEvent<E>().Unsubscribe(module, method);
}
}  // namespace

QXMyCenter::QXMyCenter() = default;
QXMyCenter::~QXMyCenter() {
  // Subscriptions are first made in Initialize, so without it there is nothing to undo.
  if (!isInitialized) return;
  Listen<OnMyCenterDataReceivedEvent>(false, this, &QXMyCenter::OnBackendDataReceived);
  Listen<OnServiceOpened>(false, this, &QXMyCenter::HandleOnServiceOpened);
  Listen<OnServiceClosed>(false, this, &QXMyCenter::HandleOnServiceClosed);
  SubscribeServices(false);
}

void QXMyCenter::Initialize() {
  if (isInitialized) return;
  instance.Set();
  auto& record = QXBase::Instance().RuntimeCoreData.myCenterInformationData;
  record.apiVersion = APIVersion;
  newsPage = std::make_unique<QXMyCenterNewsPage>();
  aboutUs = std::make_unique<QXMyCenterAboutUsSubService>();
  support = std::make_unique<QXMyCenterSupportSubService>();
  // With the switch off the list is empty and marketingPopup stays null, which is why its users
  // test it. If several popups are found, the first is kept and the rest are destroyed with the
  // list.
  auto popups = record.marketingPopupEnabled ? QXBaseReflectionHelper::CreateInstance<QXMyCenterMarketingPopup>()
                                             : std::vector<std::unique_ptr<QXMyCenterMarketingPopup>>();
  if (!popups.empty()) {
    marketingPopup = std::move(popups.front());
    marketingPopup->Initialize();
    marketingPopup->OnAndroidBackButtonPressed.Add(this, &QXMyCenter::HandleOnAndroidBackButtonPressed);
    // On a reference to a polymorphic class, typeid gives the type of the object itself, so the
    // log names the derived popup and not the base class.
    const auto& chosen = *marketingPopup;
    QXLogger::Log(ClassName, "Initializing Promotional Popup: " + ShortNameOf(typeid(chosen)));
  }
  subServices = {aboutUs.get(), support.get()};
  isInitialized = true;
  QXMyCenterLogger::Log(ClassName, "Initialized.");
  Listen<OnMyCenterDataReceivedEvent>(true, this, &QXMyCenter::OnBackendDataReceived);
  Listen<OnServiceOpened>(true, this, &QXMyCenter::HandleOnServiceOpened);
  Listen<OnServiceClosed>(true, this, &QXMyCenter::HandleOnServiceClosed);
  // The module is announced as initialized from the callback of the language load, not by this
  // method's last step. The callback captures nothing, so it does not depend on this object.
  QXBaseLanguageManager::Instance().LoadModuleLanguage(ClassName, [] { GetEvent<OnModuleInitializedEvent>().Publish(ClassName); });
}

void QXMyCenter::Launch() {
  LoadMyCenter();
  GetEvent<OnModuleLaunchedEvent>().Publish(ClassName);
}

void QXMyCenter::SubscribeServices(bool on) {
  Listen<OnPrimaryServiceInitialized>(on, this, &QXMyCenter::HandleOnPrimaryService);
  Listen<OnSecondaryServiceInitialized>(on, this, &QXMyCenter::HandleOnSecondaryService);
  Listen<OnCustomSecondaryServiceInitialized>(on, this, &QXMyCenter::HandleOnCustomSecondaryService);
  Listen<OnServiceRemovalRequested>(on, this, &QXMyCenter::HandleOnServiceRemoval);
}

// The order matters: the service events are subscribed and the screen is initialized before
// OnAllServicesCanEnable goes out, so services that register in reply find a listener and a screen
// ready. Initializing the screen clears its button lists, so a service added earlier would be
// lost.
void QXMyCenter::LoadMyCenter() {
  if (!isInitialized || moduleLoaded) return;
  ui = MakeScreen<QXMyCenterUI>(ForOrientation(UIObjectName));
  if (!ui) return;
  SubscribeServices(true);
  ui->OnParentsLockToggled.Add(this, &QXMyCenter::SendOnModuleOnScreenEvent);
  ui->OnShowFullScreenOverlay.Add(this, &QXMyCenter::HandleOnFullScreenOverlayShown);
  ui->OnHideFullScreenOverlay.Add(this, &QXMyCenter::SendOnModuleOnScreenEvent);
  ui->OnAndroidBackButtonPressed.Add(this, &QXMyCenter::HandleOnAndroidBackButtonPressed);
  ui->OnOpenCenterButtonPressed.Add(this, &QXMyCenter::HandleOnOpenCenterButtonPressed);
  ui->Initialize();
  newsPage->Launch();
  newsPage->OnUIToggled.AddOnce(this, &QXMyCenter::SendOnModuleOnScreenEvent);
  moduleLoaded = true;
  aboutUs->Launch();
  support->Launch();
  GetEvent<OnAllServicesCanEnable>().Publish();
}

// Stops listening first, so removal requests sent in reply to OnAllServicesDisabled do not reach a
// screen that is about to go. The overlay is closed while moduleLoaded is still true, because
// TryToggleFullScreenOverlay refuses to act afterwards. Launch can load the area again later.
void QXMyCenter::UnloadMyCenter() {
  if (!moduleLoaded) return;
  SubscribeServices(false);
  GetEvent<OnAllServicesDisabled>().Publish();
  if (ui->IsShowing) TryToggleFullScreenOverlay(false);
  moduleLoaded = false;
  newsPage->OnUIToggled.RemoveAll(this);
  newsPage->Dispose();
  ui->Dispose();
  ui = nullptr;
}

void QXMyCenter::Toggle(bool show, bool instantly) {
  if (!moduleLoaded) return;
  ui->ToggleSettingsButton(show, instantly);
  if (show) AnimateInNewsPage(instantly);
  else AnimateOutNewsPage(instantly);
}
void QXMyCenter::AnimateInNewsPage(bool instantly) { if (moduleLoaded) newsPage->AnimateIn(instantly); }
void QXMyCenter::AnimateOutNewsPage(bool instantly) { if (moduleLoaded) newsPage->AnimateOut(instantly); }
// Takes the same path as a tap, gate included. IsShowing is already true while the gate is up, so
// a second call does not open another one.
void QXMyCenter::TryOpenMyCenter() { if (moduleLoaded && !ui->IsShowing) HandleOnOpenCenterButtonPressed(); }

void QXMyCenter::HandleOnOpenCenterButtonPressed() {
  if (QXBase::IsOnScreen()) return;
  QXMyCenterAnalytics::SendEntryTap();
  // Set before the gate appears, so that the event raised next reports the module as on screen
  // while the gate is still in front.
  ui->IsShowing = true;
  ui->OnParentsLockToggled();
  // The callback keeps a reference to the screen that was tapped. If that screen has been
  // destroyed before the gate answers, the outcome is dropped, and a screen loaded since then is
  // not touched.
  const Ref<QXMyCenterUI> shown = ui;
  QXParentsLockManager::Show([this, shown](bool passed) { if (shown) HandleOnParentsLockOutcome(passed); }, QXMyCenterAccessPoints::OpenMyCenterButton);
}

void QXMyCenter::HandleOnParentsLockOutcome(bool passed) {
  if (passed) {
    QXMyCenterAnalytics::SendEnter();
    // Calls the screen directly, since IsShowing has been true since the tap and
    // TryToggleFullScreenOverlay(true) would return false without opening anything.
    return ui->ShowFullScreenOverlay();
  }
  QXMyCenterAnalytics::SendEnterFail();
  // Cleared before the event, whose handler works out the on-screen state from this flag.
  ui->IsShowing = false;
  ui->OnParentsLockToggled();
}

// Runs whenever the overlay opens, also on the return from a service. ShowPopup ignores the call
// if the popup is already up.
void QXMyCenter::HandleOnFullScreenOverlayShown() { if (marketingPopup) marketingPopup->ShowPopup(); }

void QXMyCenter::SendOnModuleOnScreenEvent() { GetEvent<OnModuleOnScreenEvent>().Publish(ClassName, IsModuleOnScreen()); }

bool QXMyCenter::IsModuleOnScreen() const {
  if (!moduleLoaded) return false;
  return (ui && ui->IsShowing) || std::ranges::any_of(subServices, [](auto* service) { return service->IsShowing(); }) ||
         newsPage->IsOnScreen() || (marketingPopup && marketingPopup->IsOnScreen);
}

// Returns true only if the overlay really changed. Showing needs the explicit on-screen event,
// because the screen's own show event is bound to the marketing popup; hiding sends it through
// OnHideFullScreenOverlay.
bool QXMyCenter::TryToggleFullScreenOverlay(bool enable) {
  if (!moduleLoaded || !ui || ui->IsShowing == enable) return false;
  if (enable) {
    ui->ShowFullScreenOverlay();
    SendOnModuleOnScreenEvent();
    GetEvent<OnServicesCanLoad>().Publish();
  } else {
    ui->HideFullScreenOverlay();
    GetEvent<OnServicesCanUnload>().Publish();
  }
  return true;
}

void QXMyCenter::HandleServiceTriggered(const std::string& serviceId, bool serviceOpened) {
  // The flag is inverted: a service that opens (true) asks for the overlay to be hidden (false),
  // and one that closes asks for it to be shown.
  TryToggleFullScreenOverlay(!serviceOpened);
  QXLogger::Log(serviceId + (serviceOpened ? " is on screen." : " is off screen."));
}

void QXMyCenter::HandleOnAndroidBackButtonPressed() {
  // One press closes one layer: the popup if it is up, otherwise the overlay beneath it.
  if (marketingPopup && marketingPopup->IsOnScreen) marketingPopup->HidePopup();
  else TryToggleFullScreenOverlay(false);
}

bool QXMyCenter::TryMoveModuleToScreen() {
  if (!isInBackground || !TryToggleFullScreenOverlay(true)) return false;
  isInBackground = false;
  ui->ReturnToForeground();
  newsPage->ReturnToForeground();
  return true;
}
bool QXMyCenter::TryMoveModuleToBackground() {
  // Fails if the overlay is not open, so isInBackground is set only when there is an overlay to
  // bring back. The overlay is hidden before the entry button, so that the instant hide of the
  // button finds both gone and can switch the camera off.
  if (isInBackground || !TryToggleFullScreenOverlay(false)) return false;
  isInBackground = true;
  ui->SendToBackground();
  newsPage->SendToBackground();
  return true;
}

// The service handlers use ui without a test, because they are subscribed only after the screen
// exists and unsubscribed before it is cleared.
void QXMyCenter::HandleOnPrimaryService(std::string name, int order, UIRect* button) { ui->AddPrimaryService(name, order, button); }
void QXMyCenter::HandleOnSecondaryService(std::string name, int order, UIRect* content, std::function<void()> onClick) {
  // Only services that get a default button go through this lookup by name; the others are placed
  // by the order they send.
  QXMyCenterServicesLayoutUtils::TryGetOrderBySubServicesID(name, order);
  ui->AddSecondaryServiceButton(name, order, content, std::move(onClick));
}
void QXMyCenter::HandleOnCustomSecondaryService(std::string name, int order, UIRect* button) { ui->AddCustomSecondaryServiceButton(name, order, button); }
void QXMyCenter::HandleOnServiceRemoval(std::string name) { ui->RemoveServiceObject(name); }

void QXMyCenter::OnBackendDataReceived(std::string data) {
  QXMyCenterLogger::Log(ClassName, "Backend data received");
  QXMyCenterData section;
  std::string error;
  // The whole section is parsed before any part is applied, so a failure leaves the earlier data
  // and the recorded version as they were.
  if (!FromText(section, data, "myCenterData", error)) return QXMyCenterLogger::LogError(ClassName, "Failed to parse Backend data. " + error);
  aboutUs->ApplyBackendData(section.aboutData);
  support->ApplyBackendData(section.supportData);
  newsPage->ApplyBackendData(section.newsPageData);
  QXBase::Instance().RuntimeCoreData.myCenterInformationData.cmsDataVersion = section.cmsDataVersion;
}

}  // namespace QX::MyCenter
