#pragma once
#include <map>
#include <string>

#include "common/Prelude.h"

namespace QX::WeChat {

/// Handles messages from web pages that want to share something in the messaging app, or to open a mini program.
struct QXWeChatWebViewCallbackListener {
  static constexpr const char* ClassName = "QXWeChatWebViewCallbackListener";
  using Arguments = std::map<std::string, std::string>;
  static void Initialize();
  static void HandleOnWebViewMessageReceived(std::string rawMessage, std::string messagePath, Arguments messageArgs);
};

/// Raises the event "AppNotify" in the open web page when something was shared.
struct QXWeChatWebViewNotifyListener {
  static constexpr const char* ClassName = "QXWeChatWebViewNotifyListener";
  static constexpr const char *WeChatShareToFriendType = "WeChatShareToFriend", *WeChatShareToMomentsType = "WeChatShareToMoments";
  static constexpr const char* NotifyH5WeChatShareSucceedJSFunc =
      "function notify2H5(msg) {const event = new CustomEvent('AppNotify', {detail: msg,});window.dispatchEvent(event);}";
  static void Initialize();
  static void SendWeChatShareStatusToWebView(const std::string& shareType);

 private:
  static void HandleOnShareToFriend() { SendWeChatShareStatusToWebView(WeChatShareToFriendType); }
  static void HandleOnShareToMoments() { SendWeChatShareStatusToWebView(WeChatShareToMomentsType); }
};

}  // namespace QX::WeChat
