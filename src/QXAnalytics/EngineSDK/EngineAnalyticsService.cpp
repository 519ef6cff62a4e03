/*
 * Talks to the analytics server over the web, using the addresses in the maker's settings.
 * CustomEvent turns an event into JSON and hands it to the posts, which wait for consent where
 * needed. The two Fetch methods serve the opt-out: one gets the address of the privacy page, the
 * other gets the user's choice. A confirmed opt-out is stored on the device, where PlayerOptedOut
 * finds it.
 */
#include "QXAnalytics/EngineSDK/EngineAnalyticsService.h"

#include "QXAnalytics/QXAnalyticsLogger.h"
#include "QXBase/data/SectionText.h"
#include "QXBase/legal/PrivacyAnswers.h"
#include "QXBase/maker/MakerSettings.h"
#include "QXBase/web/UrlText.h"
#include "engine/data/Json.h"
#include "engine/platform/Platform.h"

namespace QX::Analytics {
namespace {
// Holds 1 after a confirmed opt-out. A missing entry reads as 0, which means not opted out.
constexpr const char* OptedOutKey = "EngineAnalytics.OptedOut";
constexpr const char* Name = "EngineAnalyticsService";

// Keeps bools and numbers as JSON values, including long integers. Anything else, such as a date,
// becomes text.
Json Plain(const AnalyticsValue& value) {
  if (auto* v = value.As<bool>()) return *v;
  if (auto* v = value.As<int>()) return *v;
  if (auto* v = value.As<long long>()) return *v;
  if (auto* v = value.As<float>()) return *v;
  if (auto* v = value.As<double>()) return *v;
  return value.Text();
}

/// Returns the text that identifies this program in the header "User-Agent".
std::string UserAgent() {
  auto& device = Platform::Current();
  // Installations from outside a store are marked. With the device name "PC", the part in brackets
  // reads "PC/1-dev 3.0.0" there and "PC/1 3.0.0" in a store installation.
  const char* debug = device.InstallationKind() == Installation::Store ? "" : "-dev";
  return std::string("VeskPlayer/") + EngineAnalyticsService::Version + " (" + device.DeviceName() + "/1" + debug + " " +
         EngineAnalyticsService::DataPrivacyVersion + ")";
}
}  // namespace

using Service = EngineAnalyticsService;

bool Service::HasAddress() { return !MakerSettings::Get().engineAnalyticsUrl.empty(); }
bool Service::PlayerOptedOut() { return PrivacyAnswers::Get(OptedOutKey, 0) == 1; }

// The text starts with "?", so it can only follow an address that has no query yet. The device's
// ID serves as both user and device ID, and the values are escaped so that special characters
// can't break the query.
std::string Service::PlayerQuery() {
  const std::string id = EscapeData(Platform::Current().DeviceId());
  return "?appid=" + EscapeData(MakerSettings::Get().engineProjectId) + "&userid=" + id + "&deviceid=" + id;
}

void Service::DisableAll() {
  enabled = deviceStatsEnabled = performanceReporting = false;
  limitUserTracking = true;
  // Clearing the flag only stops new events, so those already waiting or on their way are
  // cancelled here.
  posts.Stop();
}

AnalyticsResult Service::CustomEvent(const std::string& name, const AnalyticsParameters& parameters) {
  // The order of these checks decides which result the caller sees. Eleven parameters without an
  // address give TooManyItems, not NotInitialized.
  if (!enabled) return AnalyticsResult::AnalyticsDisabled;
  if (parameters.size() > MostParameters) return AnalyticsResult::TooManyItems;
  if (!HasAddress()) return AnalyticsResult::NotInitialized;
  Json told = Json::Object();
  for (auto& [key, value] : parameters) told.Set(key, Plain(value));
  Json event = ObjectOf({{"appid", MakerSettings::Get().engineProjectId}, {"event", name}, {"parameters", told}, {"debug", debugMode}});
  // The user's ID is left out if tracking is limited.
  if (!limitUserTracking) event.Set("userid", Platform::Current().DeviceId());
  posts.Send(QXWebRequest::PostRequestConfiguration(MakerSettings::Get().engineAnalyticsUrl, {{"User-Agent", UserAgent()}}, event.Write(-1), "application/json"));
  return AnalyticsResult::Ok;
}

void Service::FetchPrivacyUrl(std::function<void(std::string)> onReceived, std::function<void(std::string)> onFailure) {
  const std::string& address = MakerSettings::Get().engineDataPrivacyUrl;
  // This failure is reported before the method returns, while the other results come with the
  // response.
  if (address.empty()) return onFailure("engineDataPrivacyUrl is empty in MakerSettings.json");
  privacyQuestion.Ask(QXWebRequest::GetRequestConfiguration(address + PlayerQuery()), [=](const QXWebRequestResponseData& response) {
    const auto answer = Json::Parse(response.TextData());
    // An answer that isn't JSON gives an empty address. The address comes from outside, so MayOpen
    // must accept it before the caller gets it.
    const std::string url = answer ? (*answer)["url"].Text() : "";
    if (!response.HasError && Platform::MayOpen(url)) onReceived(url);
    else onFailure(response.HasError ? response.ErrorMessage : "the answer contains no web address");
  });
}

void Service::FetchOptOutStatus(std::function<void(bool)> done) {
  const std::string base = MakerSettings::Get().engineOptOutUrl;
  if (base.empty()) return done(false);
  const std::string address = base + "/player/opt_out" + PlayerQuery();
  statusQuestion.Ask(QXWebRequest::GetRequestConfiguration(address, {{"User-Agent", UserAgent()}}), [=](const QXWebRequestResponseData& response) {
    std::string error;
    const auto answer = Json::Parse(response.TextData(), &error);
    // Integer division keeps the first digit of a three-digit code: 200 and 204 give 2 and pass,
    // 404 gives 4 and fails.
    const bool isWhole = answer && answer->IsObject() && response.ResponseCode / 100 == 2;
    // The parser's message comes first. If the JSON was readable, the request's own message is
    // used.
    if (!isWhole) QXAnalyticsLogger::LogError(Name, "Failed to load data opt-opt status from " + base + ": " + (error.empty() ? response.ErrorMessage : error));
    const bool optedOut = isWhole && (*answer)["status"]["optOut"].Bool();
    // Only a yes is stored. A failed request or a no leaves an earlier confirmed opt-out as it
    // was.
    if (optedOut) PrivacyAnswers::Keep(OptedOutKey, 1);
    done(optedOut);
  });
}

}  // namespace QX::Analytics
