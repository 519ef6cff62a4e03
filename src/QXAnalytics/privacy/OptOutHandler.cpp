/*
 * Sends a request to erase the user's data and judges the answer. OptOut asks the subclass for the
 * request, and the subclass checks its identifiers and hands path and body to Post. If an
 * identifier or a usable address is missing, nothing is sent and the callback hears false.
 * Otherwise the response goes through IsAccepted, and its verdict reaches the callback.
 */
#include "QXAnalytics/privacy/OptOutHandler.h"

#include "QXAnalytics/QXAnalyticsLogger.h"
#include "QXBase/backend/QXBaseUIS.h"
#include "QXBase/data/SectionText.h"
#include "QXBase/web/UrlText.h"
#include "engine/data/Json.h"
#include "engine/platform/Platform.h"

namespace QX::Analytics {

void OptOutHandler::OptOut(Callback callback) {
  auto configuration = GetPostRequestConfig();
  // Calling an empty std::function throws, so a function that does nothing takes its place.
  if (!callback) callback = [](bool) {};
  // Here the callback runs before OptOut returns, so callers must be ready for an immediate
  // answer.
  if (!configuration) return callback(false);
  optOutRequest.Ask(std::move(*configuration), [this, callback](auto& response) { callback(IsAccepted(response)); });
}

bool OptOutHandler::IsAccepted(const QXWebRequestResponseData& response) const {
  QXAnalyticsLogger::Log(className, "Opt Out Response: " + response.TextData());
  std::string error;
  const auto answer = Json::Parse(response.TextData(), &error);
  if (!answer || !answer->IsObject()) {
    QXAnalyticsLogger::LogError(className, "Failed to parse opt out response data: " + (error.empty() ? "the response is no JSON object" : error));
    return false;
  }
  const Json& code = (*answer)["code"];
  // Both the HTTP status and the body must agree. Status 204 gives 204 / 100 = 2 and passes, 302
  // gives 3 and fails. A code of 1, a missing code or the text "0" is a refusal even with status
  // 200.
  return response.ResponseCode / 100 == 2 && code.IsNumber() && code.Number() == 0;
}

std::optional<QXWebRequest::Configuration> OptOutHandler::Post(const char* path, const Json& body) const {
  const std::string base = QXBaseUIS::GetRegionBasedUrl().value_or("");
  if (base.empty()) return std::nullopt;  // the backend has sent no address for this region
  if (!IsSafeForTokens(base)) {
    QXAnalyticsLogger::LogError(className, "The request isn't sent, as the service's address doesn't begin with https.");
    return std::nullopt;
  }
  QXAnalyticsLogger::Log(className, "Sending the opt out request.");
  return QXWebRequest::PostRequestConfiguration(base + path, {}, body.Write(-1), "application/json");
}

std::optional<QXWebRequest::Configuration> AppsFlyerOptOutHandler::GetPostRequestConfig() const {
  if (appsFlyerId.empty() || appID.empty() || apiToken.empty()) {
    QXAnalyticsLogger::Log(ClassName, "AppsFlyer id, _appID or _apiToken is empty.");
    return std::nullopt;
  }
  const bool isAndroid = Platform::Current().System() == OperatingSystem::Android;
  // The app id is sent unchanged on Android and with "id" in front elsewhere: 123 becomes id123.
  return Post(OptOutURL, ObjectOf({{"identityValue", appsFlyerId}, {"propertyId", (isAndroid ? "" : "id") + appID}, {"apiToken", apiToken}}));
}

std::optional<QXWebRequest::Configuration> MixpanelOptOutHandler::GetPostRequestConfig() const {
  if (projectToken.empty() || distinctID.empty()) {
    QXAnalyticsLogger::Log(ClassName, "Mixpanel's _projectToken or _distinctID is empty.");
    return std::nullopt;
  }
  return Post(OptOutURL, ObjectOf({{"distinctId", distinctID}, {"projectToken", projectToken}}));
}

}  // namespace QX::Analytics
