#pragma once
#include <functional>
#include <string>

#include "QXBase/web/QXWebRequest.h"
#include "common/Prelude.h"

namespace QX::WeChat {

struct QXWeChatAPICalls {
  static constexpr const char *WeChatAccountBindingAPICall = "/s/wechat/bindByApp", *WeChatAccountUnbindingAPICall = "/s/wechat/unbind";
  static constexpr const char *GetTempQRCodeAPICall = "/s/wechat/tempQRCode", *GetTempQRCodeAPICallParameters = "?bundleId=";
  static constexpr const char* GetWeChatAccountBindingStatusAPICall = "/s/wechat/bind/status";
  static std::string GetBasicURL();  ///< of the account's service; empty without an account
};

/// Asks the account's service, with a key made from what is asked. Each callback comes once; with an empty text when it
/// failed.
class QXWeChatAPIRequest {
 public:
  static constexpr const char* ClassName = "QXWeChatAPIRequest";
  using Answer = std::function<void(std::string body)>;  ///< a text, or the bytes of a picture
  using PostAnswer = std::function<void(std::string body, bool isRefused)>;  ///< a refused one says in its body why
  static void GetPicture(const std::string& url, Answer callback);
  static void GetRequest(const std::string& url, const std::string& apiCall, const std::string& token, Answer callback);
  static void PostRequest(const std::string& url, const std::string& apiCall, const std::string& requestBody, const std::string& token, PostAnswer callback);

 private:
  static void Get(Base::QXWebRequest::Configuration configuration, Answer callback);
};

}  // namespace QX::WeChat
