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
  static std::string GetBasicURL();  ///< address of the account service; empty without an account
};

/// Sends requests to the account service. Each callback is called once, with an empty text if the request has failed.
class QXWeChatAPIRequest {
 public:
  static constexpr const char* ClassName = "QXWeChatAPIRequest";
  using Answer = std::function<void(std::string body)>;  ///< a text, or the bytes of a picture
  /// `isRefused`: the service refused, and `body` says why
  using PostAnswer = std::function<void(std::string body, bool isRefused)>;
  static void GetPicture(const std::string& url, Answer callback);
  static void GetRequest(const std::string& url, const std::string& apiCall, const std::string& token, Answer callback);
  static void PostRequest(const std::string& url, const std::string& apiCall, const std::string& requestBody, const std::string& token, PostAnswer callback);

 private:
  static void Get(Base::QXWebRequest::Configuration configuration, Answer callback);
};

}  // namespace QX::WeChat
