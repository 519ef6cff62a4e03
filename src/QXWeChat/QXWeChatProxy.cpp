/*
 * Forwards each call of the interface to the QXWeChat module. The module is looked up anew for
 * every call, and the proxy keeps no state of its own here. The tests for an initialised module
 * and an installed app are made in QXWeChat, so calls that come too early do nothing or return
 * false.
 */
#include "QXWeChat/QXWeChatProxy.h"

#include "QXWeChat/QXWeChat.h"

namespace QX::WeChat {

using Proxy = QXBaseWeChatProxy;
using Text = const std::string&;

bool Proxy::IsWeChatAppInstalled() { return QXWeChat::Instance().IsWeChatAppInstalled(); }
void Proxy::OpenWeChatApp() { QXWeChat::Instance().OpenWeChat(); }
void Proxy::ShareImageToFriend(Text data) { QXWeChat::Instance().ShareImageToFriend(data); }
void Proxy::ShareImageToMoments(Text data) { QXWeChat::Instance().ShareImageToMoments(data); }
void Proxy::ShareImageUrlToFriend(Text url) { QXWeChat::Instance().ShareImageUrlToFriend(url); }
void Proxy::ShareImageUrlToMoments(Text url) { QXWeChat::Instance().ShareImageUrlToMoments(url); }
void Proxy::ShareUrlToFriend(Text title, Text description, Text page, Text thumb) { QXWeChat::Instance().ShareUrlToFriend(title, description, page, thumb); }
void Proxy::ShareUrlToMoments(Text title, Text description, Text page, Text thumb) { QXWeChat::Instance().ShareUrlToMoments(title, description, page, thumb); }
// False means that the module isn't initialised or the app isn't installed.
bool Proxy::OpenWeChatMiniProgram(Text id, Text path) { return QXWeChat::Instance().OpenWeChatMiniProgram(id, path); }
bool Proxy::IsWeChatPopupInteractionTurnedOff() { return QXWeChat::Instance().IsWeChatPopupInteractionTurnedOff(); }

}  // namespace QX::WeChat
