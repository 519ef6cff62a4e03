/*
 * Links web pages inside the game with the sharing functions of QXWeChat. A message from a page
 * reaches HandleOnWebViewMessageReceived, which picks the action by the message's path and passes
 * on its arguments. In the other direction, the notify listener hears from the proxy that
 * something was shared and runs a script in the page, which raises an event there. Both listeners
 * consist of static functions without state of their own, and their Initialize functions connect
 * them to the event sources.
 */
#include "QXWeChat/web/QXWeChatWebView.h"

#include <array>

#include "QXBase/utilities/IsBlank.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "QXWeChat/QXWeChat.h"
#include "QXWeChat/QXWeChatLogger.h"
#include "QXWeChat/QXWeChatProxy.h"
#include "engine/data/LetterCase.h"
#include "engine/web/WebPage.h"

namespace QX::WeChat {
namespace {

using Arguments = QXWeChatWebViewCallbackListener::Arguments;
constexpr auto* Tag = QXWeChatWebViewCallbackListener::ClassName;

/// Returns the only value of a message. It may contain "?", "&" and "=" itself, so it is cut from the raw text.
std::string SingleValue(std::string raw, const std::string& path, const Arguments& arguments) {
  // With the path "WeChatShareImageUrlToFriend" and a raw text that ends in "?url=pic?x=1&y=2",
  // the first "=" after the first "?" ends the name, and the rest, "pic?x=1&y=2", is the value.
  // The path must be spelled as in the raw text, so the caller passes it before changing its case.
  const std::string start = std::string(WebPage::MessageScheme) + "://" + path + "?";
  const size_t name = raw.find('=', raw.find('?'));
  if (raw.starts_with(start) && name != raw.npos) return raw.substr(name + 1);
  // Used when the raw text has another form. The map must not be empty here, which the check at
  // the start of HandleOnWebViewMessageReceived ensures.
  return arguments.begin()->second;
}

std::string Trimmed(const std::string& text) {
  constexpr auto* blanks = " \t\r\n\v\f";
  const size_t from = text.find_first_not_of(blanks);
  return from == text.npos ? "" : text.substr(from, text.find_last_not_of(blanks) + 1 - from);
}

void SharePage(const Arguments& arguments, bool toFriend) {
  std::array<std::string, 4> values;
  constexpr std::array names = {"title", "description", "url", "urlImage"};
  std::string all;
  bool isWhole = true;
  for (size_t i = 0; i < names.size(); ++i) {
    const auto found = arguments.find(names[i]);
    // An argument that is absent ends the function without a log line. One that is present but
    // blank is reported as an error further down, after all four are collected.
    if (found == arguments.end()) return;
    values[i] = Trimmed(found->second);
    // Cuts at the last "?", so "pic.png?w=90" becomes "pic.png". Without a "?" the whole text
    // stays, because rfind then returns npos.
    if (i == 3) values[i] = values[i].substr(0, values[i].rfind('?'));  // removes the parameters of the picture's address
    // The first value is added without its name, since both log messages already contain "title:
    // ".
    all += (i ? std::string(" ") + names[i] + ": " : "") + values[i];
    isWhole = isWhole && !values[i].empty();
  }
  const std::string to = toFriend ? "friend" : "moments";
  QXWeChatLogger::Log(Tag, "Share url to " + to + " title: " + all);
  if (!isWhole) return QXWeChatLogger::LogError(Tag, "Missing parameters for WeChat sharing to " + to + ": title: " + all);
  auto& module = QXWeChat::Instance();
  if (toFriend) module.ShareUrlToFriend(values[0], values[1], values[2], values[3]);
  else module.ShareUrlToMoments(values[0], values[1], values[2], values[3]);
}

void OpenMiniProgram(const Arguments& arguments) {
  const auto id = arguments.find("id"), path = arguments.find("path");
  if (id != arguments.end() && path != arguments.end()) QXWeChat::Instance().OpenWeChatMiniProgram(id->second, path->second);
}

// The messages that carry a single value, each with the function that receives it. If maybeBlank
// is false, a blank value is ignored; otherwise it is passed on.
struct SingleMessage { const char* path; void (QXWeChat::*share)(const std::string&); bool maybeBlank; };
constexpr SingleMessage singleMessages[] = {
    {"WeChatShareImageUrlToFriend", &QXWeChat::ShareImageUrlToFriend, false},
    {"WeChatShareImageUrlToMoments", &QXWeChat::ShareImageUrlToMoments, false},
    {"WeChatShareToFriend", &QXWeChat::ShareImageToFriend, true},
    {"WeChatShareToMoments", &QXWeChat::ShareImageToMoments, true}};

}  // namespace

void QXWeChatWebViewCallbackListener::Initialize() {
  // Removing the handler first keeps a repeated call from registering it twice, which would share
  // everything twice.
  QXBaseWebView::OnWebViewMessageReceived.Remove(&HandleOnWebViewMessageReceived);
  QXBaseWebView::OnWebViewMessageReceived.Add(&HandleOnWebViewMessageReceived);
}

void QXWeChatWebViewCallbackListener::HandleOnWebViewMessageReceived(std::string rawMessage, std::string messagePath, Arguments messageArgs) {
  if (messageArgs.empty()) return;
  // Paths are compared in lower case, so pages may spell them in any case. The paths written out
  // below must therefore be in lower case.
  const std::string path = LowerCase(messagePath);
  for (auto& message : singleMessages) {
    if (path != LowerCase(message.path)) continue;
    const std::string value = SingleValue(rawMessage, messagePath, messageArgs);
    if (message.maybeBlank || !IsBlank(value)) (QXWeChat::Instance().*message.share)(value);
    return;
  }
  if (path == "wechatshareurltofriend") SharePage(messageArgs, true);
  else if (path == "wechatshareurltomoments") SharePage(messageArgs, false);
  else if (path == "wechatminiprogram") OpenMiniProgram(messageArgs);
}

using Notify = QXWeChatWebViewNotifyListener;

void Notify::Initialize() {
  auto* proxy = QXBaseWeChatProxy::Instance();
  // Without a proxy nothing is connected, so Initialize has to run again once there is one.
  if (!proxy) return;
  proxy->OnShareToFriendSucceed.Remove(&HandleOnShareToFriend);
  proxy->OnShareToMomentsSucceed.Remove(&HandleOnShareToMoments);
  proxy->OnShareToFriendSucceed.Add(&HandleOnShareToFriend);
  proxy->OnShareToMomentsSucceed.Add(&HandleOnShareToMoments);
}

void Notify::SendWeChatShareStatusToWebView(const std::string& shareType) {
  // The page must know notify2H5 before it can be called, so the call waits in the callback of
  // AddJavaScript. The callback keeps its own copy of shareType, because it may run after this
  // function has returned. For a friend it evaluates
  // "notify2H5('wechat_sharing=WeChatShareToFriend')".
  QXBaseWebView::AddJavaScript(NotifyH5WeChatShareSucceedJSFunc, [shareType](auto&) {
    QXBaseWebView::EvaluateJavaScript("notify2H5('wechat_sharing=" + shareType + "')", [](const Base::QXBaseWebViewJavaScriptPayload& answer) {
      QXWeChatLogger::Log(ClassName, "Identifier: " + answer.Identifier + " ResultCode: " + answer.ResultCode + " Data: " + answer.Data);
    });
  });
}

}  // namespace QX::WeChat
