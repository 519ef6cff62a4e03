/*
 * Joins the game's account events to the account service. The manager hears requests published on
 * the event bus, drops those meant for another provider and hands the rest to its request
 * processor or to QXWeChat. The processor sends a web request, reads the JSON answer and raises
 * one of its own events, and the manager publishes that result under its provider key. A QR code
 * takes two requests in a row, the first for its address and the second for its picture.
 * Initialize has to run first, as it makes all the connections.
 */
#include "QXWeChat/account/QXWeChatAccountBinding.h"

#include "QXBase/QXBase.h"
#include "QXBase/data/SectionText.h"
#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "QXBase/events/AccountEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/web/UrlText.h"
#include "QXWeChat/QXWeChat.h"
#include "QXWeChat/QXWeChatLogger.h"
#include "QXWeChat/QXWeChatMessages.h"
#include "QXWeChat/account/QXWeChatAPIRequest.h"

namespace QX::WeChat {
namespace {

// Codes in the service's answers; 0 means success. AlreadyBound: the messaging app is bound to another account.
constexpr int AlreadyBound = 4033, NoCode = -1;

// The inner part of the QR code answer. It holds only the picture's address, so the picture itself
// needs a second request.
struct QXWeChatTempQRCodeData {
  long long expireAt = 0;
  std::string url;
  void Describe(Description& d) { d("expireAt", expireAt)("url", url); }
};
struct QXWeChatAccountBindingRequestData {
  std::string code, bundleId, platform;
  void Describe(Description& d) { d("code", code)("bundleId", bundleId)("platform", platform); }
};
// The code starts as NoCode, not 0, so an answer that was never read can't pass for a success.
struct QXWeChatAccountBindingResponseData {
  int code = NoCode;
  std::string message;
  void Describe(Description& d) { d("code", code)("message", message); }
};
// This Describe hides the base one and calls it, so that code and message are read along with
// data.
struct QXWeChatGetWeChatBindingStatusResponseData : QXWeChatAccountBindingResponseData {
  bool data = false;
  void Describe(Description& d) { d("data", data), QXWeChatAccountBindingResponseData::Describe(d); }
};
struct QXWeChatGetTempQRCodeResponseData {
  int code = NoCode;
  QXWeChatTempQRCodeData data;
  void Describe(Description& d) { d("code", code)("data", data); }
};

// True only for a text that is not empty, can be read and has the code 0. After false, `answer`
// may still hold the service's code: with 4033 the result is false, but the caller can look at the
// code to choose its message.
template <class T> bool TryReadAnswer(T& answer, const std::string& json) {
  std::string error;
  return !json.empty() && FromText(answer, json, "the account service's answer", error) && answer.code == 0;
}

void LogAnswer(const char* to, const std::string& json) {
  QXWeChatLogger::Log(QXWeChatDataAccountBindingRequestProcessor::ClassName, std::string(to) + " Request Completed with JSON: " + json);
}
std::string AddressOf(const char* apiCall) { return QXWeChatAPICalls::GetBasicURL() + apiCall; }
const std::string& BundleIdentifier() { return QXBase::Instance().RuntimeCoreData.buildInformationData.bundleIdentifier; }

// Puts the provider key before the values, so that listeners can tell whose result it is. The
// event type must be named by the caller, while the value types follow from the arguments.
template <class E, class... Values> void Tell(Values... values) {
  QXBaseEventAggregator::GetEvent<E>().Publish(QXWeChatAccountBindingManager::ProviderKey, values...);
}

}  // namespace

using Processor = QXWeChatDataAccountBindingRequestProcessor;
using Manager = QXWeChatAccountBindingManager;

void Processor::RequestGetWeChatBindingStatus(const std::string& token) {
  constexpr auto* call = QXWeChatAPICalls::GetWeChatAccountBindingStatusAPICall;
  QXWeChatAPIRequest::GetRequest(AddressOf(call), call, token, [this](const std::string& json) {
    LogAnswer("Get WeChat Binding Status", json);
    QXWeChatGetWeChatBindingStatusResponseData answer;
    // A failed request, an unreadable answer and a code other than 0 all count as not bound; only
    // code 0 together with true data reports a bound account.
    OnWeChatAccountBindingStatusUpdated(TryReadAnswer(answer, json) && answer.data);
  });
}

void Processor::RequestGetTempQRCode(const std::string& token) {
  constexpr auto* call = QXWeChatAPICalls::GetTempQRCodeAPICall;
  // The identifier becomes part of a query, so it is escaped to keep special characters from
  // changing the address.
  const std::string url = AddressOf(call) + QXWeChatAPICalls::GetTempQRCodeAPICallParameters + EscapeData(BundleIdentifier());
  QXWeChatAPIRequest::GetRequest(url, call, token, [this](const std::string& json) {
    LogAnswer("GetTempQRCode", json);
    QXWeChatGetTempQRCodeResponseData answer;
    // An answer without an address can't lead to a picture, so it ends here as a failure: expiry 0
    // and an empty picture, which HandleOnQRCode recognises by the empty picture.
    if (!TryReadAnswer(answer, json) || answer.data.url.empty()) return OnGetTempQRCodeRequestComplete(0, "");
    // The picture request returns nothing but bytes, so the expiry time waits in this member until
    // RequestGetTempQRCodeImage reports both together.
    tempQRCodeExpireTime = answer.data.expireAt;
    RequestGetTempQRCodeImage(answer.data.url);
  });
}

void Processor::RequestGetTempQRCodeImage(const std::string& url) {
  QXWeChatAPIRequest::GetPicture(url, [this](const std::string& image) {
    OnGetTempQRCodeRequestComplete(image.empty() ? 0 : tempQRCodeExpireTime, image);
  });
}

void Processor::RequestWeChatAccountBinding(const std::string& weChatCode, const std::string& accountToken) {
  constexpr auto* call = QXWeChatAPICalls::WeChatAccountBindingAPICall;
  const std::string body = ToText(QXWeChatAccountBindingRequestData{weChatCode, BundleIdentifier(), QXBaseRuntimePlatformHelper::GetTargetPlatformString()});
  QXWeChatAPIRequest::PostRequest(AddressOf(call), call, body, accountToken, [this](const std::string& json, bool isRefused) {
    LogAnswer("WeChat Account Binding", json);
    QXWeChatAccountBindingResponseData answer;
    // A refusal outweighs a code of 0. On failure the code selects the message key: 4033 gives the
    // key for an account already bound, while any other code, or NoCode after an empty answer,
    // gives the general one.
    if (TryReadAnswer(answer, json) && !isRefused) OnWeChatAccountBindingComplete(true, "");
    else OnWeChatAccountBindingComplete(false, answer.code == AlreadyBound ? "AccountAlreadyBindTextKey" : "BindingFailedTextKey");
  });
}

void Processor::RequestWeChatAccountUnBinding(const std::string& accountToken) {
  QXWeChatLogger::Log(ClassName, "Requesting to unbind WeChat Account.");
  constexpr auto* call = QXWeChatAPICalls::WeChatAccountUnbindingAPICall;
  QXWeChatAPIRequest::PostRequest(AddressOf(call), call, "", accountToken, [this](const std::string& json, bool isRefused) {
    LogAnswer("WeChat Account Unbinding", json);
    QXWeChatAccountBindingResponseData answer;
    OnWeChatAccountUnBindingComplete(TryReadAnswer(answer, json) && !isRefused);
  });
}

/// Calls `act` with each event that requests something for the user's account, and with its handler.
template <class Do> void Manager::ForEachRequest(Do act) {
  // The events have different types and the handlers two signatures, so `act` must be generic.
  // Initialize and the destructor share this list, which keeps each subscription paired with its
  // removal; a new request event belongs here.
  act(QXBaseEventAggregator::GetEvent<OnAccountBindingStatusRequested>(), &Manager::HandleOnStatusRequested);
  act(QXBaseEventAggregator::GetEvent<OnAccountBindingQRCodeDataRequested>(), &Manager::HandleOnQRCodeRequested);
  act(QXBaseEventAggregator::GetEvent<OnAccountBindingRequested>(), &Manager::HandleOnBindingRequested);
  act(QXBaseEventAggregator::GetEvent<OnAccountUnBindingRequested>(), &Manager::HandleOnUnBindingRequested);
  act(QXBaseEventAggregator::GetEvent<OnAccountOpenSocialAppRequested>(), &Manager::HandleOnOpenAppRequested);
}

// May be called again to change the check limits. The bus subscriptions are then skipped, because
// isInitialized is already set, but the enabled event is published once more.
void Manager::Initialize(int checkTimes, int checkInterval) {
  boundCheckTimes = checkTimes, boundCheckInterval = checkInterval;
  requestProcessor.OnWeChatAccountBindingStatusUpdated.AddOnce(this, &Manager::HandleOnStatus);
  requestProcessor.OnGetTempQRCodeRequestComplete.AddOnce(this, &Manager::HandleOnQRCode);
  requestProcessor.OnWeChatAccountBindingComplete.AddOnce(this, &Manager::HandleOnBound);
  requestProcessor.OnWeChatAccountUnBindingComplete.AddOnce(this, &Manager::HandleOnUnBound);
  if (!isInitialized) ForEachRequest([this](auto& event, auto method) { event.Subscribe(this, method); });
  isInitialized = true;
  // Published last, so that a request made in reply finds the handlers subscribed.
  Tell<OnAccountBindingEnabled>(QXWeChatMessages::GetDictionary());
}

// Without Initialize there are no bus subscriptions to remove. After it they must go, as they
// refer to this object.
Manager::~QXWeChatAccountBindingManager() {
  if (isInitialized) ForEachRequest([this](auto& event, auto method) { event.Unsubscribe(this, method); });
}

void Manager::AccountBindingCanceled() { Tell<OnAccountBindingCanceled>(); }

// The bus carries requests for every provider, so each of these handlers compares the key first
// and ignores the others.
void Manager::HandleOnStatusRequested(std::string provider, std::string token) {
  if (provider == ProviderKey) requestProcessor.RequestGetWeChatBindingStatus(token);
}
void Manager::HandleOnQRCodeRequested(std::string provider, std::string token) {
  if (provider == ProviderKey) requestProcessor.RequestGetTempQRCode(token);
}
void Manager::HandleOnUnBindingRequested(std::string provider, std::string token) {
  if (provider == ProviderKey) requestProcessor.RequestWeChatAccountUnBinding(token);
}
void Manager::HandleOnOpenAppRequested(std::string provider) {
  if (provider == ProviderKey) QXWeChat::Instance().OpenWeChat();
}
void Manager::HandleOnBindingRequested(std::string provider, std::string token) {
  if (provider != ProviderKey) return;
  if (!QXWeChat::Instance().IsWeChatAppInstalled()) return Tell<OnAccountBindingSDKNotInstalled>();
  // The login code arrives after this handler has returned, so the token is captured as a copy.
  // Binding needs both: the code goes into the request's body, and the token identifies the
  // account.
  QXWeChat::Instance().AuthLoginWeChat([this, token](const std::string& code) { requestProcessor.RequestWeChatAccountBinding(code, token); });
}

void Manager::HandleOnStatus(bool isBound) { Tell<OnAccountBindingStatusUpdated>(isBound); }
void Manager::HandleOnQRCode(long long expiry, std::string image) {
  if (image.empty()) return Tell<OnAccountBindingQRCodeDataRequestFailed>();
  // Listeners get the number of checks and their interval before the picture. The picture's text
  // is copied by its iterators, so zero bytes inside it don't cut it short.
  Tell<OnAccountBindingScanQRCodeTimeLimitationDataLoaded>(boundCheckTimes, boundCheckInterval);
  Tell<OnAccountBindingQRCodeDataLoaded>(expiry, std::vector<unsigned char>(image.begin(), image.end()));
}
void Manager::HandleOnBound(bool success, std::string messageKey) { Tell<OnAccountBindingComplete>(success, messageKey); }
void Manager::HandleOnUnBound(bool success) { Tell<OnAccountUnBindingComplete>(success); }

}  // namespace QX::WeChat
