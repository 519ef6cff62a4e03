/*
 * Keeps the backend's configuration and the user's follow data, and fetches what depends on them.
 * The manager starts from the JSON texts saved in the preferences, then takes the backend's text
 * from an event and, if it differs and can be read, uses and saves it. Either source leads to a
 * request for the popup's picture and, for a known user, a new question about the follow state.
 * The request processor does the web work and reports through callbacks and one event, and the
 * manager turns the results into its own events.
 */
#include "QXWeChat/data/QXWeChatData.h"

#include <algorithm>
#include <chrono>
#include <cstdio>

#include "QXBase/QXBase.h"
#include "QXBase/caching/QXBaseCacher.h"
#include "QXBase/data/SectionText.h"
#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/ui/DownloadedPicture.h"
#include "QXBase/utilities/IsBlank.h"
#include "QXBase/web/UrlText.h"
#include "QXWeChat/QXWeChatAnalyticsHelper.h"
#include "QXWeChat/QXWeChatLogger.h"
#include "engine/data/Preferences.h"
#include "engine/platform/Platform.h"

namespace QX::WeChat {
namespace {

template <class E> E& GetEvent() { return QXBaseEventAggregator::GetEvent<E>(); }

/// Reads `data` from JSON. If the text is empty or broken, returns false and leaves `data` unchanged.
template <class T> bool SetDataFromJSON(std::optional<T>& data, const std::string& json, const char* name) {
  // The text is read into a separate object and moved over only after success, so a text that
  // breaks off halfway can't damage the values in use.
  T read;
  std::string error;
  // Having no text is no error, so it isn't logged, unlike a text that can't be read.
  if (json.empty()) return false;
  if (!FromText(read, json, name, error)) {
    QXWeChatLogger::LogError("QXWeChatDataUtils", std::string("Problem setting ") + name + " JSON data: " + error);
    return false;
  }
  data = std::move(read);
  return true;
}

// Flushes right away, so the saved text doesn't depend on a later flush.
void Keep(const char* key, const std::string& json) {
  Preferences::Set(key, json);
  Preferences::Flush();
}

}  // namespace

void QXWeChatMiniProgramConfigData::Describe(Description& d) { d("id", id)("tag", tag)("path", path); }
void QXWeChatUserData::Describe(Description& d) { d("openID", openID)("isFollowing", isFollowing)("initialFollowDate", initialFollowDate); }
// The quoted names are the keys looked for in the JSON, both in the backend's text and in the copy
// saved by an earlier start. Renaming one cuts the field off from both.
void QXWeChatCMSData::Describe(Description& d) {
  d("cmsDataVersion", cmsDataVersion)("popupImageURL", popupImageURL)("maxShowPopupTimes", maxShowPopupTimes);
  d("openWeChatPopupInfoText", openWeChatPopupInfoText)("openWeChatPopupOKText", openWeChatPopupOKText)("openWeChatPopupCloseText", openWeChatPopupCloseText);
  d("gameRewardPopupInfo", gameRewardPopupInfo)("gameRewardPopupOK", gameRewardPopupOK)("userBackendURL", userBackendURL);
  d("gameParameters", gameParameters)("rewardParameters", rewardParameters)("h5Url", h5Url)("configTimestamp", configTimestamp);
  d("boundCheckTimes", boundCheckTimes)("boundCheckInterval", boundCheckInterval)("crmEnabled", crmEnabled);
  d("miniProgramConfigs", miniProgramConfigs)("turnOffPopupInteraction", turnOffPopupInteraction);
}

// Looks for an exact match, so the case of the letters matters, and an empty list gives false.
bool QXWeChatDataUtils::IsGameReward(const std::vector<std::string>& rewardParameters) {
  return std::ranges::find(rewardParameters, GameRewardString) != rewardParameters.end();
}

// Compares the date, taken as UTC, with the present. For "2024-05-01 10:00:00" the result is true
// at 10:04 UTC and false at 10:06, as NewFollowerDuration is 5 minutes. A text that is no date
// gives false.
bool QXWeChatDataUtils::IsFollowDateWithinRange(const std::string& date) {
  using namespace std::chrono;
  // The time of day starts at zero because it may be absent: "2024-05-01" counts as midnight.
  int y, m, d, hour = 0, minute = 0, second = 0;
  // The middle pattern takes one "T" or one space and stores nothing, so it isn't counted: a full
  // date and time gives 6, a date alone 3. Text after the seconds is ignored.
  const int read = std::sscanf(date.c_str(), "%d-%d-%d%*1[T ]%d:%d:%d", &y, &m, &d, &hour, &minute, &second);
  const year_month_day day = year(y) / m / d;
  // Three values are the least that make a date, and ok() turns down days that don't exist, such
  // as 2024-02-30.
  if (read < 3 || !day.ok()) return false;
  const auto then = sys_days(day) + hours(hour) + minutes(minute) + seconds(second);
  return system_clock::now() - then <= minutes(NewFollowerDuration);
}

using Processor = QXWeChatDataRequestProcessor;

void Processor::RequestPopupImage(const std::string& url) {
  // Comes before every other path, even for an empty or cached address, so that a download begun
  // for an earlier address doesn't go on beside this request.
  popupImageWebRequest.Stop();
  if (url.empty()) return QXWeChatLogger::LogError(ClassName, "Popup Image URL is empty or NULL, please check the backend configuration!");
  const std::string fileName = QXBaseCacher::FileNameFor(url);
  // The file name is derived from the address, so a new address in the configuration misses the
  // cache and leads to a download.
  if (QXBaseCacher::Instance().IsCached(moduleKey, fileName)) {
    QXWeChatLogger::Log(ClassName, "Reading from cache for popup image.");
    QXBaseCacher::Instance().ReadFromCache(moduleKey, fileName, [this](auto& bytes) { if (bytes) OnPopupImageRequestComplete(*bytes); });
    return;
  }
  popupImageWebRequest.Ask(QXWebRequest::PictureRequestConfiguration(url), [this, fileName](const QXWebRequestResponseData& response) {
    // A server can answer without an error and still send something else, such as a page of text.
    // Only real pictures are cached and passed on; after a failure no event is raised, and
    // listeners keep what they have.
    if (response.HasError || !IsPicture(response.BinaryData()))
      return QXWeChatLogger::LogError(ClassName, "Popup Image Request Failed With Code: " + std::to_string(response.ResponseCode));
    QXWeChatLogger::Log(ClassName, "Popup image has been downloaded");
    QXBaseCacher::Instance().WriteInBackground(moduleKey, fileName, response.BinaryData());
    OnPopupImageRequestComplete(response.BinaryData());
  });
}

// The callback gets the JSON text if the response code is exactly 200, and an empty text for every
// other code, so callers need to test only for emptiness.
void Processor::RequestWeChatUserData(const std::string& userBackendURL, const std::string& openID, TextDone callback) {
  const std::string bundle = QXBase::Instance().RuntimeCoreData.buildInformationData.bundleIdentifier;
  const std::string url = userBackendURL + "?openId=" + EscapeData(openID) + "&bundleId=" + EscapeData(bundle);
  userDataWebRequest.Ask(QXWebRequest::GetRequestConfiguration(url), [callback](const QXWebRequestResponseData& response) {
    const bool isWell = response.ResponseCode == 200;
    const std::string answer = isWell ? response.TextData() : "", line = "User Data Request Done With Code: " + std::to_string(response.ResponseCode);
    if (isWell) QXWeChatLogger::Log(ClassName, line + " Response JSON: " + answer);
    else QXWeChatLogger::LogError(ClassName, line + " Response JSON: ");
    callback(answer);
  });
}

// Works in two steps: it posts the user's ID and the page's address to the backend and, once that
// is accepted, asks for the user's data with RequestWeChatUserData. The callback is handed on to
// the second step, so it hears the final result; if the first step fails, it gets an empty text.
void Processor::RequestUserDataAfterAuthorization(const std::string& userBackendURL, const std::string& openID, const std::string& h5URL, TextDone callback) {
  const Json body = ObjectOf({{"bundleId", Platform::Current().AppId()},
                              {"openId", openID},
                              {"templateId", QXBase::Instance().RuntimeCoreData.weChatInformationData.weChatTemplateID},
                              {"url", h5URL},
                              {"platform", QXBaseRuntimePlatformHelper::GetTargetPlatformString()}});
  // Replaces the last part of the address: one ending in "/api/user" becomes one ending in
  // "/api/subscribe/oneTimeMessage". Without any slash rfind finds nothing, and the whole text is
  // kept.
  const std::string url = userBackendURL.substr(0, userBackendURL.rfind('/')) + SendOpenIDAndURLToBackendURLParameters;
  // Copies the strings and the callback, since the references passed in may be gone when the
  // answer arrives.
  const auto heard = [=, this](const QXWebRequestResponseData& response) {
    if (response.ResponseCode != 200) {
      QXWeChatLogger::LogError(ClassName, "Send openID and url to back-end Request Failed With Code: " + std::to_string(response.ResponseCode));
      return callback("");
    }
    // Text that isn't JSON becomes a default value here, and the IsObject test below then sends it
    // down the failure path.
    const Json answer = Json::Parse(response.TextData()).value_or(Json());
    QXWeChatLogger::Log(ClassName, "Got response for send openID and url to back-end : " + std::to_string(answer["code"].Int()) + " " + response.TextData());
    // Both signs are needed, the code 0 and true data; a code of 0 with false data is still a
    // failure.
    if (answer.IsObject() && answer["code"].Int() == 0 && answer["data"].Bool()) RequestWeChatUserData(userBackendURL, openID, callback);
    else callback("");
  };
  sendOpenIDAndURLToBackendWebRequest.Ask(QXWebRequest::PostRequestConfiguration(url, {}, body.Write(-1), "application/json"), heard);
}

using Manager = QXWeChatDataManager;

Manager::~QXWeChatDataManager() {
  // This subscription may have ended earlier, as OnBackendDataReceived removes it when a new text
  // arrives.
  GetEvent<OnWeChatReceiveDataEvent>().Unsubscribe(this, &Manager::OnBackendDataReceived);
  GetEvent<OnAllDataReceivedEvent>().Unsubscribe(this, &Manager::HandleOnAllDataReceived);
}

void Manager::Initialize() {
  currentPopupShownCount = Preferences::GetInt(QXWeChatDataKeys::PopupShowCount);
  // Passes the processor's event straight on to the manager's. It is connected before
  // LoadCachedData, which may already ask for the picture.
  dataRequestProcessor.OnPopupImageRequestComplete.Add(&OnPopupImageLoaded, &Event<SharedBytes>::Raise);
  LoadCachedData();
  GetEvent<OnWeChatReceiveDataEvent>().Subscribe(this, &Manager::OnBackendDataReceived);
  GetEvent<OnAllDataReceivedEvent>().Subscribe(this, &Manager::HandleOnAllDataReceived);
}

void Manager::LoadCachedData() {
  SetDataFromJSON(weChatUserData, Preferences::GetText(QXWeChatDataKeys::UserData), "QXWeChatUserData");
  // The raw text is kept beside the parsed data, because OnBackendDataReceived compares texts, not
  // fields.
  cachedWeChatData = Preferences::GetText(QXWeChatDataKeys::Data);
  // Remembers the timestamp of the saved configuration, as weChatCMSData is overwritten when a
  // newer one arrives.
  if (SetDataFromJSON(weChatCMSData, cachedWeChatData, "QXWeChatCMSData")) cachedConfigTimestamp = weChatCMSData->configTimestamp;
  CopyVersion();
  RequestPopupImage();
  // Saved user data may be out of date, so the server is asked again. Without a configuration
  // there is no address to ask, and the call returns at once.
  if (weChatUserData) RequestUpdatedWeChatUserData(weChatUserData->openID);
}

// Changes no member, which allows const, but writes to the shared runtime data. A blank version
// leaves the value there as it was.
void Manager::CopyVersion() const {
  if (weChatCMSData && !IsBlank(weChatCMSData->cmsDataVersion))
    QXBase::Instance().RuntimeCoreData.weChatInformationData.cmsDataVersion = weChatCMSData->cmsDataVersion;
}

void Manager::OnBackendDataReceived(std::string json) {
  // A text equal to the saved one was already handled by LoadCachedData, so nothing is requested
  // twice, and the subscription stays in place.
  if (!cachedWeChatData.empty() && json == cachedWeChatData)
    return QXWeChatLogger::Log(ClassName, "Cached data and backend data are the same, will not process backend data.");
  QXWeChatLogger::Log(ClassName, "Received backend data: " + json);
  // From here on, later texts are not heard: one new configuration is taken for each run.
  GetEvent<OnWeChatReceiveDataEvent>().Unsubscribe(this, &Manager::OnBackendDataReceived);
  // If the text can't be read, the saved configuration stays in use and isn't overwritten.
  if (!SetDataFromJSON(weChatCMSData, json, "QXWeChatCMSData")) return;
  CopyVersion();
  Keep(QXWeChatDataKeys::Data, json);
  // A changed timestamp starts the counting afresh: with a limit of 3 and a count of 3 the popup
  // is blocked, and the reset to 0 allows it again. Without a saved timestamp there is nothing to
  // compare, and the count stays.
  if (!cachedConfigTimestamp.empty() && cachedConfigTimestamp != weChatCMSData->configTimestamp) SetShownCount(0);
  RequestPopupImage();
  if (weChatUserData) RequestUpdatedWeChatUserData(weChatUserData->openID);
  QXWeChatAnalyticsHelper::SendActiveRewardTypesEvent(weChatCMSData->rewardParameters);
  QXWeChatLogger::Log(ClassName, "CRM enabled status: " + AnalyticsValue(weChatCMSData->crmEnabled).Text() +
                                     " | CRM mini program configs found: " + std::to_string(weChatCMSData->miniProgramConfigs.size()));
}

// Raised only when there is a configuration, so listeners can rely on Configuration() not being
// null.
void Manager::HandleOnAllDataReceived() { if (weChatCMSData) OnAllDataReceived(); }

void Manager::SetShownCount(int to) {
  currentPopupShownCount = to;
  Preferences::Set(QXWeChatDataKeys::PopupShowCount, to);
  Preferences::Flush();
}

// The limit comes first: with a limit of 1, a count of 0 passes and a count of 1 doesn't. An
// unknown user may then see the popup, while a known one sees it only if the server has confirmed
// in this run that the user isn't following. A saved "not following" isn't enough.
bool Manager::HasRequirementsForPopup() const {
  if (!weChatCMSData || currentPopupShownCount >= weChatCMSData->maxShowPopupTimes) return false;
  return !weChatUserData || (!weChatUserData->isFollowing && weChatUserDataVerifiedWithServer);
}

std::optional<QXWeChatCustomPopupData> Manager::GetCustomPopupData() const {
  if (!weChatCMSData) return std::nullopt;
  return QXWeChatCustomPopupData{weChatCMSData->openWeChatPopupInfoText, weChatCMSData->openWeChatPopupOKText, weChatCMSData->openWeChatPopupCloseText};
}
std::optional<QXWeChatCustomPopupData> Manager::GetGameRewardPopupData() const {
  if (!weChatCMSData) return std::nullopt;
  return QXWeChatCustomPopupData{weChatCMSData->gameRewardPopupInfo, weChatCMSData->gameRewardPopupOK, ""};
}

void Manager::RequestPopupImage() { if (weChatCMSData) dataRequestProcessor.RequestPopupImage(weChatCMSData->popupImageURL); }

void Manager::RequestUpdatedWeChatUserData(const std::string& openID) {
  if (openID.empty() || !weChatCMSData) return;
  // Holds the popup back for a known user until the answer is in; after a failure it stays held
  // back.
  weChatUserDataVerifiedWithServer = false;
  dataRequestProcessor.RequestWeChatUserData(weChatCMSData->userBackendURL, openID, [this](std::string answer) {
    // The event is raised even without an answer, so that listeners waiting for the check can go
    // on; the data itself is unchanged.
    if (answer.empty()) OnWeChatUserDataUpdated();
    else UpdateUserData(answer);
  });
}

// Without an ID or a configuration nothing is sent, and neither of the two authorization events
// follows.
void Manager::RequestUserDataAfterAuthorization(const std::string& openID) {
  if (openID.empty() || !weChatCMSData) return;
  dataRequestProcessor.RequestUserDataAfterAuthorization(weChatCMSData->userBackendURL, openID, weChatCMSData->h5Url, [this](std::string answer) {
    if (answer.empty()) return OnUserDataAfterAuthorizationRequestFailed();
    UpdateUserData(answer);
    OnUserDataAfterAuthorizationRequestComplete();
  });
}

void Manager::UpdateUserData(const std::string& json) {
  // Must be noted before the text is read, because reading fills weChatUserData. It limits the
  // analytics event to the first data for a user; later starts load the saved data and no longer
  // count as first.
  const bool isFirst = !weChatUserData;
  if (!SetDataFromJSON(weChatUserData, json, "QXWeChatUserData")) return;
  weChatUserDataVerifiedWithServer = true;
  if (isFirst) QXWeChatAnalyticsHelper::SendUserFollowedEvent(currentPopupShownCount);
  Keep(QXWeChatDataKeys::UserData, json);
  // Comes last, so that listeners who call HasRequirementsForPopup see the new data and the
  // verified flag.
  OnWeChatUserDataUpdated();
}

}  // namespace QX::WeChat
