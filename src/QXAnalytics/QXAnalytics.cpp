/*
 * Starts the analytics services and decides, as facts come in, whether they may send. Initialize
 * starts the services that need no backend data and subscribes to events; SensorsData follows when
 * the backend data arrives, and only in China. Changed answers about privacy and a newly known
 * country lead to ApplyPrivacyAnswers, which silences services and tells WithConsent to wait or to
 * go on. The privacy controller must be created before that, since ApplyPrivacyAnswers relies on
 * it.
 */
#include "QXAnalytics/QXAnalytics.h"

#include "QXAnalytics/QXAnalyticsPlayerPrefs.h"
#include "QXAnalytics/QXAnalyticsSessionTracker.h"
#include "QXAnalytics/privacy/QXAnalyticsPrivacyController.h"
#include "QXAnalytics/privacy/WithConsent.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXBaseLegalAgreementManager.h"
#include "QXBase/QXBaseTestMode.h"
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"
#include "QXBase/connection/QXBaseConnectionManager.h"
#include "QXBase/data/FamilySettings.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/legal/QXPrivacyPolicyPopupDataHelper.h"
#include "engine/data/Preferences.h"
#include "engine/platform/Platform.h"

namespace QX::Analytics {
namespace {
// Holds 1 or 0. Written when backend data arrives, and read if a later run goes offline before it
// knows the country.
constexpr const char* IsInChinaKey = "QXAnalytics_InChina";
const AnalyticsInformationData& Settings() { return QXBase::Instance().RuntimeCoreData.analyticsInformationData; }
}  // namespace

/// Raises OnChange when a grown-up changes a setting for all editions of the game, such as an answer about privacy.
class QXAnalyticsAnswers : public Component {
  NAMED(QXAnalyticsAnswers, Component, "QX.Analytics.QXAnalyticsAnswers")
 public:
  Event<> OnChange;
  void Update() override { Look(); }
  void OnPause(bool) override { Look(); }

 private:
  void Look() {
    const auto now = FamilySettings::Version();
    // The exchange stores the new version before the listeners run, so each change is reported
    // once, even if a listener takes long or looks at the settings again.
    if (now != std::exchange(version, now)) OnChange();
  }
  // Starts with the current version, so that answers given earlier don't count as a change.
  std::string version = FamilySettings::Version();
};

QXAnalytics& QXAnalytics::Instance() {
  QXAnalytics& found = ModuleInstance<QXAnalytics>::Get();
  // Only warns and still returns the object. A module that is switched off in the settings causes
  // no warning.
  if (!found.isInitialized && Settings().enabled)
    QXAnalyticsLogger::LogWarning(ClassName, "Module has not been initialized via QXBase. This Instance will not send events.");
  return found;
}

QXAnalytics::QXAnalytics() = default;
QXAnalytics::~QXAnalytics() {
  // Initialize sets the flag after it has added its listeners, so without it there is nothing to
  // remove here.
  if (!isInitialized) return;
  // `answers` is empty if no service was enabled in the settings.
  if (answers) answers->OnChange.RemoveAll(this);
  // The loggers are members of this object, so QXBaseAnalytics must let go of them before they are
  // destroyed.
  QXBaseAnalytics::SetLoggers(nullptr, nullptr);
  QXBaseTestMode::Instance().OnTestModeToggled.RemoveAll(this);
  QXBaseLegalAgreementManager::Instance().OnConsentDeclined.RemoveAll(this);
  QXBaseConnectionManager::Instance().OnConnectionStatusUpdated.RemoveAll(this);
  // Calls given to WithConsent::Do capture SensorsData, which dies with this object.
  WithConsent::Forget();
  QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Unsubscribe(this, &QXAnalytics::InitializeSDKManagersWithBackendData);
}

void QXAnalytics::Initialize() {
  instance.Set();
  QXAnalyticsLogger::Log(ClassName, Settings().version);
  privacyController = std::make_unique<QXAnalyticsPrivacyController>();
  const auto& on = Settings();
  // Creates `answers` before the services. On a pause, it then notices a refusal of consent before they send events.
  if (on.engineAnalyticsEnabled || on.appsFlyerEnabled || on.mixpanelEnable || on.firebaseEnabled || on.sensorsDataEnabled)
    SingleComponent(answers).OnChange.Add(this, &QXAnalytics::ApplyPrivacyAnswers);
  const auto country = QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode;
  // Without a value, `isInChina` means "not known yet". An unknown country stays open if a backend
  // can still name it; without a backend it counts as outside China, so that consent isn't awaited
  // forever.
  if (country != QXBaseCountryCode::Unknown || !QXBaseDataFetcherUrlManager::HasBackend()) isInChina = country == QXBaseCountryCode::CN;
  // Waits first, since the services start below. ApplyPrivacyAnswers changes this as soon as the
  // answers and the country allow it.
  WithConsent::Wait();
  EngineAnalytics.IsGrownUpWaiting = [this] { return IsModuleOnScreen(); };
  InitializeStandaloneSDKManagers();
  InitializeSessionTracker();
  QXBaseTestMode::Instance().OnTestModeToggled.Add(this, &QXAnalytics::OnTestModeToggled);
  QXBaseLegalAgreementManager::Instance().OnConsentDeclined.Add(this, &QXAnalytics::Silence);
  QXBaseConnectionManager::Instance().OnConnectionStatusUpdated.Add(this, &QXAnalytics::HandleOnConnectionStatusUpdated);
  QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Subscribe(this, &QXAnalytics::InitializeSDKManagersWithBackendData);
  QXBaseAnalytics::SetLoggers(&EngineAnalytics, &SensorsData);
  isInitialized = true;
  // The module counts as initialised for others only when its language is loaded, which may be
  // after this method has returned.
  QXBaseLanguageManager::Instance().LoadModuleLanguage(ClassName, [] {
    QXBaseEventAggregator::GetEvent<OnModuleInitializedEvent>().Publish(ClassName);
  });
}

void QXAnalytics::Launch() { QXBaseEventAggregator::GetEvent<OnModuleLaunchedEvent>().Publish(ClassName); }

bool QXAnalytics::IsModuleOnScreen() const { return privacyController && privacyController->IsOnScreen(); }

void QXAnalytics::InitializeStandaloneSDKManagers() {
  std::vector<IOptOutable*> optOutable;
  const bool mayTell = !QXBase::Instance().RuntimeCoreData.baseInformationData.killOutgoingTraffic;
  // If traffic is switched off or the policy is declined, no service starts, and the privacy
  // controller gets an empty list.
  if (mayTell && !QXPrivacyPolicyPopupDataHelper::HasDeclined()) {
    const auto start = [&](bool enabled, auto& manager) {
      if (!enabled) return;
      manager.Initialize();
      optOutable.push_back(&manager);
    };
    start(Settings().engineAnalyticsEnabled, EngineAnalytics);
    start(Settings().appsFlyerEnabled, AppsFlyer);
    start(Settings().mixpanelEnable, Mixpanel);
    // Firebase isn't put in the controller's list, but ApplyPrivacyAnswers still checks its
    // opt-out.
    if (Settings().firebaseEnabled) Firebase.Initialize();
  }
  // Comes after the starts, so that a service the user opted out of earlier is silenced again in
  // this run.
  ApplyPrivacyAnswers();
  privacyController->Initialize(std::move(optOutable));
}

void QXAnalytics::InitializeSessionTracker() {
  auto& device = Platform::Current();
  const bool counts = device.System() == OperatingSystem::Android || device.InstallationKind() == Installation::Editor;
  // Sessions are counted on Android and in the editor only. Elsewhere no tracker is created, and
  // no SessionEnd event is sent.
  if (!privacyController->IsAnalyticsEnabled() || !counts) return;
  auto* tracker = SceneObject::Create(QXAnalyticsSessionTracker::CLASS_NAME)->Add<QXAnalyticsSessionTracker>();
  tracker->Initialize();
  tracker->OnSessionInterrupted.Add(this, &QXAnalytics::HandleOnSessionInterrupted);
}

void QXAnalytics::HandleOnSessionInterrupted(int seconds) {
  SensorsData.LogEvent(QXAnalyticsEventConsts::SessionEndEventName, {{QXAnalyticsEventConsts::SessionEndParameterName, seconds}});
}

void QXAnalytics::InitializeSDKManagersWithBackendData() {
  isInChina = QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode == QXBaseCountryCode::CN;
  // Kept for HandleOnConnectionStatusUpdated, which falls back on it in a run without a
  // connection.
  Preferences::Set(IsInChinaKey, int(*isInChina));
  ApplyPrivacyAnswers();
  // Called even if a condition fails: with false, the manager still reports through OnInitialized
  // that it won't start.
  SensorsData.Initialize(*isInChina && Settings().sensorsDataEnabled && !QXPrivacyPolicyPopupDataHelper::HasDeclined() &&
                         privacyController->IsAnalyticsEnabled());
  if (!*isInChina) privacyController->DoOnBackendDataReceived();
}

/// If the game is offline, assumes the last known country.
void QXAnalytics::HandleOnConnectionStatusUpdated(QXBaseConnectionState state) {
  // `isInChina` tests here whether a country is known, not which one. A known "outside China" is
  // therefore kept, too.
  if (state != QXBaseConnectionState::Offline || isInChina || !Preferences::Has(IsInChinaKey)) return;
  isInChina = Preferences::GetInt(IsInChinaKey) != 0;
  ApplyPrivacyAnswers();
}

void QXAnalytics::OnTestModeToggled(bool isEnabled) {
  if (Settings().sensorsDataEnabled) SensorsDataAndroidTestModeHelper::SaveTestModeEnabledData(isEnabled);
}

// Applies the current answers from scratch, so it can be called at any time and repeatedly. It
// only silences services and never initialises one again.
void QXAnalytics::ApplyPrivacyAnswers() {
  // A general refusal comes before the answers for single services and before any consent.
  if (QXPrivacyPolicyPopupDataHelper::HasDeclined() || !privacyController->IsAnalyticsEnabled()) return Silence();
  const auto follow = [](auto&... services) { ((services.IsOptedOut() ? services.Silence() : void()), ...); };
  follow(EngineAnalytics, AppsFlyer, Mixpanel, Firebase);
  // The comparison with false fails while the country is unknown. Events then wait, just as in
  // China, until the user agrees to the policy or the country turns out to be another one.
  if (isInChina == false || QXPrivacyPolicyPopupDataHelper::DidUserFinishedAgreedPrivacyPolicy()) WithConsent::Allow();
  else WithConsent::Wait();
}

void QXAnalytics::Silence() {
  WithConsent::Forget();
  SensorsData.Silence();
  EngineAnalytics.Silence();
  AppsFlyer.Silence();
  Mixpanel.Silence();
  Firebase.Silence();
}

void QXAnalyticsPlayerPrefs::DeleteAllAnalyticsPrefs() {
  for (auto* key : {AnalyticsEnabledKey, EngineAnalyticsOptOutKey, AppsFlyerOptOutKey, MixpanelOptOutKey, MixpanelOptOutExtraKey})
    PrivacyAnswers::Forget(key);
  QXAnalyticsLogger::Log("QXAnalyticsPlayerPrefs", "Deleted all player prefs for QXAnalytics.");
}

}  // namespace QX::Analytics
