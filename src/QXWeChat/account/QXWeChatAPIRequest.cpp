#include "QXWeChat/account/QXWeChatAPIRequest.h"

#include <algorithm>
#include <memory>
#include <vector>

#include "QXBase/Single.h"
#include "QXBase/backend/QXBaseUIS.h"
#include "QXBase/utilities/QXBaseCryptoHelper.h"
#include "QXBase/web/QXWebRequest.h"
#include "QXWeChat/QXWeChatLogger.h"

namespace QX::WeChat {
namespace {

/// One request on its way, with who waits for it.
class Asked {
 public:
  static void Start(QXWebRequest::Configuration configuration, bool alsoRefused, QXWeChatAPIRequest::Answer callback) {
    auto& asked = *OnTheirWay().emplace_back(std::make_unique<Asked>());
    asked.alsoRefused = alsoRefused;
    asked.callback = std::move(callback);
    asked.request = QXWebRequest::Create(std::move(configuration));
    asked.request->OnRequestDone.Add(&asked, &Asked::HandleOnDone);
  }

 private:
  struct All { std::vector<std::unique_ptr<Asked>> list; };
  static std::vector<std::unique_ptr<Asked>>& OnTheirWay() { return Single<All>::Get().list; }
  void HandleOnDone(const QXWebRequestResponseData& response) {
    const auto at = std::ranges::find(OnTheirWay(), this, [](auto& asked) { return asked.get(); });
    const std::unique_ptr<Asked> done = std::move(*at);
    OnTheirWay().erase(at);
    const bool isAnswer = response.ResponseCode == 200 || (alsoRefused && response.ResponseCode == 500);
    if (!isAnswer) QXWeChatLogger::LogError(QXWeChatAPIRequest::ClassName, "HTTP Error: " + std::to_string(response.ResponseCode));
    callback(isAnswer ? response.TextData : "");
  }
  bool alsoRefused = false;
  QXWeChatAPIRequest::Answer callback;
  std::shared_ptr<QXWebRequest> request;
};

}  // namespace

std::string QXWeChatAPICalls::GetBasicURL() { return QXBaseUIS::GetUrlBasedOnAccountType().value_or(""); }

void QXWeChatAPIRequest::GetRequest(const std::string& url, Answer callback) {
  Asked::Start(QXWebRequest::GetRequestConfiguration(url), false, std::move(callback));
}

void QXWeChatAPIRequest::GetRequest(const std::string& url, const std::string& apiCall, const std::string& token, Answer callback) {
  QXWebRequest::Headers headers{{"x-api-key", QXBaseCryptoHelper::MD5Hash(apiCall)}};
  if (token.empty()) QXWeChatLogger::LogError(ClassName, "Token is null!");
  else headers.emplace_back("Authorization", token);
  Asked::Start(QXWebRequest::GetRequestConfiguration(url, headers), false, std::move(callback));
}

void QXWeChatAPIRequest::PostRequest(const std::string& url, const std::string& apiCall, const std::string& requestBody, const std::string& token, Answer callback) {
  const std::string key = QXBaseCryptoHelper::MD5Hash(apiCall + requestBody);
  QXWeChatLogger::Log(ClassName, "URL is " + url + " | x-api-key:" + key);
  if (token.empty()) {
    QXWeChatLogger::LogError(ClassName, "Account token is empty, will not do the request!");
    return callback("");
  }
  const QXWebRequest::Headers headers{{"Content-Type", "application/json"}, {"x-api-key", key}, {"Authorization", token}};
  Asked::Start(QXWebRequest::PostRequestConfiguration(url, headers, requestBody, "application/json"), true, std::move(callback));
}

}  // namespace QX::WeChat
