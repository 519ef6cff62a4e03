/*
 * Decides when the privacy question appears and what follows from the answer. The manager waits
 * for a connection status and, if the country is unknown, for the backend's data; then the
 * controller checks whether an answer is needed and opens the popup. The popup's events come back
 * to the controller, which stores the answer and raises its own events, and the manager passes
 * these on to its listeners.
 */
#include "QXBase/legal/QXBasePrivacyPolicyController.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLegalAgreementManager.h"
#include "QXBase/Single.h"
#include "QXBase/connection/QXBaseConnectionManager.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/legal/QXPrivacyPolicyPopupDataHelper.h"
#include "QXBase/legal/QXPrivacyPolicyPopupUI.h"
#include "QXBase/maker/MakerSettings.h"
#include "QXBase/ui/Screens.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "common/logging/QXLogger.h"
#include "engine/objects/Template.h"

namespace QX::Base {

using Controller = QXBasePrivacyPolicyController;
using Manager = QXBaseLegalAgreementManager;

Manager& Manager::Instance() { return Single<Manager>::Get(); }
Manager::QXBaseLegalAgreementManager() = default;
// The manager may go away while it still waits for the backend's data.
Manager::~QXBaseLegalAgreementManager() { QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Unsubscribe(this, &Manager::HandleOnAllDataReceived); }

void Manager::Initialize() {
  // A second call would otherwise add the connection handler again and replace a controller that
  // may be asking.
  if (privacyPolicyController) return;
  QXBaseConnectionManager::Instance().OnConnectionStatusUpdated.Add(this, &Manager::HandleOnConnectionStatusUpdated);
  privacyPolicyController = std::make_unique<Controller>();
  privacyPolicyController->OnGameAccessAllowed.Add(&OnGameAccessAllowed, &Event<>::Raise);
  privacyPolicyController->OnConsentDeclined.Add(&OnConsentDeclined, &Event<>::Raise);
}

void Manager::HandleOnConnectionStatusUpdated(QXBaseConnectionState state) {
  const bool isOnline = state == QXBaseConnectionState::AllServicesOnline || state == QXBaseConnectionState::PartiallyOnline;
  // Offline, the game opens without the question. No answer is stored, so a later online status
  // can still lead to it.
  if (!isOnline) return OnGameAccessAllowed();
  // If the country is known, asks for consent immediately. Otherwise first waits for the backend's data.
  if (QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode != QXBaseCountryCode::Unknown) return privacyPolicyController->TryToShowPopup();
  QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Subscribe(this, &Manager::HandleOnAllDataReceived);
}
void Manager::HandleOnAllDataReceived() {
  // One delivery is enough; later data must not start the question again through this handler.
  QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Unsubscribe(this, &Manager::HandleOnAllDataReceived);
  privacyPolicyController->TryToShowPopup();
}

bool Manager::IsAsking() const { return privacyPolicyController && privacyPolicyController->IsAsking(); }
void Manager::HoldPrivacyPopup(bool isHeld) { if (privacyPolicyController) privacyPolicyController->Hold(isHeld); }

void Controller::Hold(bool held) {
  isHeld = held;
  // Clears isDue while reading it, so a postponed question is tried once. Releasing a hold during
  // which nobody wanted to ask does nothing.
  if (!isHeld && std::exchange(isDue, false)) TryToShowPopup();
}

void Controller::TryToShowPopup() {
  // Comes before the check of isHeld, so that a hold delays only players who still have to answer.
  if (QXPrivacyPolicyPopupDataHelper::CanAccessGame()) {
    OnGameAccessAllowed();
    return QXLogger::Log(CLASS_NAME, "Can Access Game");
  }
  if (isHeld) {
    isDue = true;
    return;
  }
  const std::string& path = QXBase::Instance().RuntimeCoreData.baseInformationData.privacyPolicyBackgroundPrefabPath;
  // A missing or empty path isn't an error: the popup then opens without a custom background.
  const bool exists = !path.empty() && Resources::Exists(Template::Info(), path);
  const auto background = exists ? Resources::Load<Template>(path) : nullptr;
  LoadUI(background.get());
}

void Controller::LoadUI(const Template* background) {
  // A popup that is already open stays as it is, and its handlers aren't added twice.
  if (popupUI) return;
  popupUI = MakeScreen<QXPrivacyPolicyPopupUI>("QXPrivacyPolicyPopupUI");
  if (!popupUI) return OnGameAccessAllowed();  // the question can't be shown; it comes at the next start
  popupUI->OnAgreePrivacyPolicy.Add(this, &Controller::PopupOnAgreePrivacyPolicy);
  popupUI->OnDisagreePrivacyPolicy.Add(this, &Controller::PopupOnDisagreePrivacyPolicy);
  popupUI->OnHrefTextTapped.Add(this, &Controller::PopupOnHrefTextTapped);
  popupUI->LoadUI(background);
}

void Controller::Finish(bool agree) {
  // The answer must be stored first, because CanTrackEvent demands one. Dispose comes before the
  // events, so that listeners already see IsAsking as false. A refusal raises OnConsentDeclined
  // and then OnGameAccessAllowed too: it doesn't lock the player out.
  QXPrivacyPolicyPopupDataHelper::CacheHasAgreedPrivacyPolicyData(agree);
  SendPrivacyPolicyPopupEvents();
  Dispose();
  if (!agree) OnConsentDeclined();
  OnGameAccessAllowed();
}

void Controller::SendPrivacyPolicyPopupEvents() {
  if (!QXPrivacyPolicyPopupDataHelper::CanTrackEvent()) return;
  // Marks the events as sent before sending them, so that they aren't reported a second time.
  QXPrivacyPolicyPopupDataHelper::CacheHasTrackedPrivacyPolicyEventsData();
  QXPrivacyPolicyPopupAnalytics::SendPrivacyPolicyPopupEvents();
}

void Controller::Dispose() {
  if (!popupUI) return;
  popupUI->OnAgreePrivacyPolicy.RemoveAll(this);
  popupUI->OnDisagreePrivacyPolicy.RemoveAll(this);
  popupUI->OnHrefTextTapped.RemoveAll(this);
  popupUI->Dispose();
  // Makes IsAsking false and lets LoadUI open a new popup.
  popupUI = nullptr;
}

void Controller::PopupOnHrefTextTapped(std::string id) {
  const auto& maker = MakerSettings::Get();
  const std::string& site = maker.chinaWebsite;
  // Without a website for China, opens the same pages as in other countries.
  if (id == QXPrivacyPolicyPopupDataHelper::TermsLink) OpenInBrowser(site.empty() ? maker.termsUrl : site + "/terms");
  if (id == QXPrivacyPolicyPopupDataHelper::PrivacyLink) OpenInBrowser(site.empty() ? maker.privacyUrl : site + "/privacy/index.html");
}

}  // namespace QX::Base
