/*
 * Answers whether the player must be asked, and whether the answers still have to be reported,
 * from the country code and the values in PrivacyAnswers. Outside China access is free and nothing
 * is tracked. The analytics class sends the two answers as events, and the console command deletes
 * the stored values and closes the app.
 */
#include "QXBase/legal/QXPrivacyPolicyPopupDataHelper.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/analytics/QXBaseAnalytics.h"
#include "QXBase/console/ConsoleCommands.h"
#include "QXBase/legal/PrivacyAnswers.h"
#include "common/logging/QXLogger.h"
#include "engine/time/Loop.h"

namespace QX::Base {
namespace {
using Helper = QXPrivacyPolicyPopupDataHelper;
void Log(const std::string& line) { QXLogger::Log(Helper::CLASS_NAME, line); }
// Logs a result and passes it on, so that it fits into a return statement.
bool Told(const std::string& what, bool value) { return Log(what + ": " + AnalyticsValue(value).Text()), value; }
}  // namespace

bool Helper::IsChinaCountryCode() {
  const auto country = QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode;
  Log("Country Code: " + NameOf(country));
  if (country != QXBaseCountryCode::CN) return false;
  // Registers the command as a side effect of the check, and only if the country is China.
  QXPrivacyPolicyConsoleCommand::Initialize();
  return true;
}
// Any stored answer counts here, a refusal as well.
bool Helper::DidUserFinishedAgreedPrivacyPolicy() { return PrivacyAnswers::Has(HasAgreedPrivacyPolicyKey); }
// Passing 1 as consent makes a missing answer count as not declined. If the copies are 1 and 0,
// Get returns the 0.
bool Helper::HasDeclined() { return PrivacyAnswers::Get(HasAgreedPrivacyPolicyKey, 1) == 0; }
bool Helper::HasTrackedPrivacyPolicyEvents() {
  // Here 0 is passed as the `yes` value, which turns the rule round: a single copy with 1 is
  // enough to count as tracked, and no copy gives 0.
  return Told("Has Tracked Privacy Policy Events", PrivacyAnswers::Get(HasTrackedPrivacyPolicyEventsKey, 0) == 1);
}
bool Helper::CanAccessGame() { return Told("Can Access Game", !IsChinaCountryCode() || DidUserFinishedAgreedPrivacyPolicy()); }
bool Helper::CanTrackEvent() {
  return Told("Can Track Event", IsChinaCountryCode() && DidUserFinishedAgreedPrivacyPolicy() && !HasTrackedPrivacyPolicyEvents());
}

void Helper::CacheHasAgreedPrivacyPolicyData(bool agree) {
  PrivacyAnswers::Keep(HasAgreedPrivacyPolicyKey, agree);
  Log("Cache Has Agreed Privacy Policy data!");
}
void Helper::CacheHasTrackedPrivacyPolicyEventsData() {
  PrivacyAnswers::Keep(HasTrackedPrivacyPolicyEventsKey, 1);
  Log("Cache Has Tracked Privacy Policy Events data!");
}
void Helper::RemovePrivacyPolicyPopupPlayerPrefs() {
  PrivacyAnswers::Forget(HasAgreedPrivacyPolicyKey);
  // Without this, the answers to the repeated question would not be reported.
  PrivacyAnswers::Forget(HasTrackedPrivacyPolicyEventsKey);
  Log("Privacy Policy Popup PlayerPrefs have been removed!");
}

void QXPrivacyPolicyPopupAnalytics::SendEvent(const std::string& name, bool agree) {
  QXBaseAnalytics::LogToSensorsData(name, {{"ChinaPrivacyPolicyPopup_Agree", agree}});
}
void QXPrivacyPolicyPopupAnalytics::SendPrivacyPolicyPopupEvents() {
  SendEvent("ChinaPrivacyPolicyPopup_1", PrivacyPolicyPopup_1_Agree);
  // Is sent even if the first question was accepted and the second never appeared; its value is
  // false unless the second was accepted.
  SendEvent("ChinaPrivacyPolicyPopup_2", PrivacyPolicyPopup_2_Agree);
}

void QXPrivacyPolicyConsoleCommand::Initialize() {
  ConsoleCommands::Add({"ClearPrivacyPolicyPopupData", "Ask for the privacy consent again", &ClearPrivacyPolicyPopupData});
}
void QXPrivacyPolicyConsoleCommand::ClearPrivacyPolicyPopupData() {
  Helper::RemovePrivacyPolicyPopupPlayerPrefs();
  QXGenericPopupManager::ShowPopup(
      QXGenericPopupConfiguration("The app will close to reset Privacy Policy Popup.", "OK", HeaderIcons::Brollo_Jolly, "", true, false),
      [] { Loop::Quit(); });
}

}  // namespace QX::Base
