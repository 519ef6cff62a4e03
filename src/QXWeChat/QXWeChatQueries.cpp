/*
 * Answers the game's questions from the data manager and passes its requests to the SDK manager.
 * Two guards are used: isInitialized where a manager is enough, and IsWeChatAppInstalled, which
 * includes the first, where the app itself is needed. Without the guards, calls before Initialize
 * would use null managers.
 */
#include "QXBase/console/ConsoleCommands.h"
#include "QXWeChat/QXWeChat.h"
#include "QXWeChat/QXWeChatConsoleCommands.h"
#include "QXWeChat/QXWeChatLogger.h"
#include "QXWeChat/data/QXWeChatData.h"

// Functions of QXWeChat that other code calls, and a console command
namespace QX::WeChat {

using Text = const std::string&;

bool QXWeChat::IsUserFollowing() const { return isInitialized && dataManager->IsUserFollowing(); }
std::string QXWeChat::UserInitialFollowDate_UTC() const { return isInitialized ? dataManager->UserInitialFollowDate_UTC() : ""; }
// The order matters: the data manager is null before Initialize, and its configuration can be
// missing after that. Either case counts as not enabled.
bool QXWeChat::GetCrmEnabledStatus() const { return isInitialized && dataManager->Configuration() && dataManager->Configuration()->crmEnabled; }
std::vector<QXWeChatMiniProgramConfigData> QXWeChat::GetMiniProgramConfigs() const {
  if (!isInitialized || !dataManager->Configuration()) return {};
  return dataManager->Configuration()->miniProgramConfigs;
}
bool QXWeChat::IsWeChatPopupInteractionTurnedOff() const {
  return isInitialized && dataManager->Configuration() && dataManager->Configuration()->turnOffPopupInteraction;
}

void QXWeChat::OpenWeChat() { if (IsWeChatAppInstalled()) sdkManager->TryOpenWeChatApp(); }
// Before Initialize the callback is dropped without being called, so callers can't rely on getting
// an answer. Whether the app is installed isn't tested here.
void QXWeChat::AuthLoginWeChat(std::function<void(std::string)> callback) { if (isInitialized) sdkManager->TryAuthLogin(std::move(callback)); }

void QXWeChat::ShareImageToFriend(Text data) { if (IsWeChatAppInstalled()) sdkManager->ShareImageToFriend(data); }
void QXWeChat::ShareImageToMoments(Text data) { if (IsWeChatAppInstalled()) sdkManager->ShareImageToMoments(data); }
void QXWeChat::ShareImageUrlToFriend(Text url) { if (IsWeChatAppInstalled()) sdkManager->Helper().ShareImageUrlToFriend(url); }
void QXWeChat::ShareImageUrlToMoments(Text url) { if (IsWeChatAppInstalled()) sdkManager->Helper().ShareImageUrlToMoments(url); }
void QXWeChat::ShareUrlToFriend(Text title, Text description, Text page, Text thumb) {
  if (IsWeChatAppInstalled()) sdkManager->Helper().ShareUrlToFriend(title, description, page, thumb);
}
void QXWeChat::ShareUrlToMoments(Text title, Text description, Text page, Text thumb) {
  if (IsWeChatAppInstalled()) sdkManager->Helper().ShareUrlToMoments(title, description, page, thumb);
}
bool QXWeChat::OpenWeChatMiniProgram(Text id, Text path) {
  if (!IsWeChatAppInstalled()) return false;
  // True says that the request was handed over, not that the mini program has opened.
  return sdkManager->Helper().OpenWeChatMiniProgram(id, path), true;
}

bool QXWeChat::HasNewWeChatLaunchAppData() { return isInitialized && sdkManager->HasNewWeChatLaunchAppData(); }
std::string QXWeChat::GetCacheWeChatLaunchAppData() { return IsWeChatAppInstalled() ? sdkManager->GetWeChatLaunchAppData() : ""; }
bool QXWeChat::TryGetNewWeChatLaunchAppData(std::string& data) {
  // `data` is overwritten in every case, so an earlier value is lost even when the result is
  // false. The first test needs only an initialised module, but the second call also needs the
  // app: without it the text is empty and the result false.
  data = HasNewWeChatLaunchAppData() ? GetCacheWeChatLaunchAppData() : "";
  return !data.empty();
}

void QXWeChatConsoleCommands::Initialize() {
  Base::ConsoleCommands::Add({"LogWechatLaunchAppData", "Log Wechat Launch App Data", &LogWechatLaunchAppData});
}
void QXWeChatConsoleCommands::LogWechatLaunchAppData() {
  const std::string data = QXWeChat::Instance().GetCacheWeChatLaunchAppData();
  // An empty text also stands for a module that isn't initialised or an app that isn't installed.
  QXWeChatLogger::Log("QXWeChatConsoleCommands", data.empty() ? "Launch App Data is Null!" : "Launch App Data:" + data);
}

}  // namespace QX::WeChat
