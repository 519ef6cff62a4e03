/*
 * Sends web requests for the module and hands the text of each response to a callback. GetRequest
 * and PostRequest prepare the headers and check the address before a token goes with it. Every
 * request then becomes a RunningRequest, which a shared list keeps alive until the response
 * arrives. A failure reaches the caller as an empty text, with the reason in the log.
 */
#include "QXWeChat/account/QXWeChatAPIRequest.h"

#include <algorithm>
#include <memory>
#include <vector>

#include "QXBase/Single.h"
#include "QXBase/backend/QXBaseUIS.h"
#include "QXBase/utilities/QXBaseCryptoHelper.h"
#include "QXBase/web/UrlText.h"
#include "QXWeChat/QXWeChatLogger.h"

namespace QX::WeChat {
namespace {

/// A running request, with the callback for its response.
class RunningRequest {
 public:
  using Done = std::function<void(const QXWebRequestResponseData&)>;
  static void Start(QXWebRequest::Configuration configuration, Done callback) {
    // The list holds pointers, so this object keeps its address when the list grows; the handler
    // added below relies on that.
    auto& asked = *RunningRequests().emplace_back(std::make_unique<RunningRequest>());
    asked.callback = std::move(callback);
    asked.request = QXWebRequest::Create(std::move(configuration));
    asked.request->OnRequestDone.Add(&asked, &RunningRequest::HandleOnDone);
  }

 private:
  struct All { std::vector<std::unique_ptr<RunningRequest>> list; };
  static std::vector<std::unique_ptr<RunningRequest>>& RunningRequests() { return Single<All>::Get().list; }
  void HandleOnDone(const QXWebRequestResponseData& response) {
    const auto at = std::ranges::find(RunningRequests(), this, [](auto& asked) { return asked.get(); });
    // The object must outlive its removal from the list, because `callback` is its member and
    // still has to run. It is removed first so that the callback can start new requests, which
    // change the same list.
    const std::unique_ptr<RunningRequest> done = std::move(*at);
    RunningRequests().erase(at);
    callback(response);
  }
  Done callback;
  std::shared_ptr<QXWebRequest> request;
};

/// Returns the response's text. If the request has failed, logs that and returns an empty text.
std::string BodyOf(const QXWebRequestResponseData& response, bool isAnswer) {
  // The caller decides which response codes count as an answer: 200 for Get, and 500 as well for
  // PostRequest.
  if (isAnswer) return response.TextData();
  QXWeChatLogger::LogError(QXWeChatAPIRequest::ClassName, "HTTP Error: " + std::to_string(response.ResponseCode));
  return "";
}

bool IsSafe(const std::string& url) {
  if (IsSafeForTokens(url)) return true;
  QXWeChatLogger::LogError(QXWeChatAPIRequest::ClassName, "The request isn't sent, as the service's address doesn't begin with https.");
  return false;
}

}  // namespace

std::string QXWeChatAPICalls::GetBasicURL() { return QXBaseUIS::GetUrlBasedOnAccountType().value_or(""); }

void QXWeChatAPIRequest::Get(QXWebRequest::Configuration configuration, Answer callback) {
  // With a 404, for example, the error is logged and the callback gets an empty text.
  RunningRequest::Start(std::move(configuration), [callback](auto& response) { callback(BodyOf(response, response.ResponseCode == 200)); });
}
void QXWeChatAPIRequest::GetPicture(const std::string& url, Answer callback) { Get(QXWebRequest::PictureRequestConfiguration(url), std::move(callback)); }

void QXWeChatAPIRequest::GetRequest(const std::string& url, const std::string& apiCall, const std::string& token, Answer callback) {
  QXWebRequest::Headers headers{{"x-api-key", QXBaseCryptoHelper::MD5Hash(apiCall)}};
  // Without a token the request is still sent, but has no Authorization header. With one, a
  // refused address ends the call with an empty text.
  if (token.empty()) QXWeChatLogger::LogError(ClassName, "Token is null!");
  else if (!IsSafe(url)) return callback("");
  else headers.emplace_back("Authorization", token);
  Get(QXWebRequest::GetRequestConfiguration(url, headers), std::move(callback));
}

void QXWeChatAPIRequest::PostRequest(const std::string& url, const std::string& apiCall, const std::string& requestBody, const std::string& token, PostAnswer callback) {
  QXWeChatLogger::Log(ClassName, "URL is " + url);
  if (token.empty()) {
    QXWeChatLogger::LogError(ClassName, "Account token is empty, will not do the request!");
    // Here the callback runs before PostRequest returns, so callers must be ready for an immediate
    // answer.
    return callback("", false);
  }
  if (!IsSafe(url)) return callback("", false);
  // The hash covers the call's name followed by the body, so the body must be sent exactly as it
  // was hashed.
  QXWebRequest::Headers headers{{"x-api-key", QXBaseCryptoHelper::MD5Hash(apiCall + requestBody)}, {"Authorization", token}};
  // Requests with a body get this header automatically.
  if (requestBody.empty()) headers.emplace_back("Content-Type", "application/json");
  RunningRequest::Start(QXWebRequest::PostRequestConfiguration(url, headers, requestBody, "application/json"), [callback](auto& response) {
    // A 500 is passed on with its text and true. A 200 gives its text and false, and other codes
    // give an empty text and false.
    const bool isRefused = response.ResponseCode == 500;
    callback(BodyOf(response, isRefused || response.ResponseCode == 200), isRefused);
  });
}

}  // namespace QX::WeChat
