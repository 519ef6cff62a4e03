/*
 * Connects the game to the messaging app's library in both directions. Calls go out from the
 * manager through a helper chosen for the system. Answers come back by name: the configuration
 * tells the library which scene object and methods to call, and the listener registers those
 * methods under the same names. The listener turns each call into an event, and the manager's
 * handlers log it and raise their own events or run the login callback. Initialize must run before
 * the other calls that use the helper, because it creates it.
 */
#include "QXWeChat/sdk/QXWeChatSDKManager.h"

#include "QXBase/QXBase.h"
#include "QXBase/data/SectionText.h"
#include "QXWeChat/QXWeChatLogger.h"
#include "engine/data/Json.h"
#include "engine/data/Numbers.h"
#include "engine/objects/Description.h"
#include "engine/objects/SceneObject.h"
#include "engine/platform/Platform.h"

namespace QX::WeChat {

using Listener = QXWeChatSDKListener;
using Manager = QXWeChatSDKManager;

void QXWeChatSDKHelperEditor::Log(const std::string& line) { QXWeChatLogger::Log("QXWeChatSDKHelperEditor", line); }

// The library knows these methods only by the names given here. They must match the names that
// GetWeChatConfig writes, so a callback that is renamed or added has to change in both places.
void Listener::Describe(Description& d) {
  Component::Describe(d);
  d("Log", &Listener::Log);
  d("OnOneTimeSubscriptionMessageConfirmedCallback", &Listener::OnOneTimeSubscriptionMessageConfirmedCallback);
  d("OnOneTimeSubscriptionMessageCancelledCallback", &Listener::OnOneTimeSubscriptionMessageCancelledCallback);
  d("OnAuthLoginAcceptedCallback", &Listener::OnAuthLoginAcceptedCallback)("OnAuthLoginCancelledCallback", &Listener::OnAuthLoginCancelledCallback);
  d("OnAuthLoginDeniedCallback", &Listener::OnAuthLoginDeniedCallback)("OnOpenAppFromWeChatCallback", &Listener::OnOpenAppFromWeChatCallback);
  d("OnShareSucceedCallback", &Listener::OnShareSucceedCallback)("OnOpenWeChatMiniProgramCallback", &Listener::OnOpenWeChatMiniProgramCallback);
}
void Listener::Initialize() {
  // The configuration gives ObjectName as the receiver of the library's calls, so the object must
  // carry exactly this name. It is also kept across scenes, since an answer may arrive after the
  // scene has changed.
  Owner().SetName(ObjectName);
  Owner().KeepAcrossScenes();
}
void Listener::Log(std::string line) { QXWeChatLogger::Log(ObjectName, line); }
void Listener::OnShareSucceedCallback(std::string shareType) {
  // The kind of sharing arrives as text holding a number. Text that can't be read as an int is
  // logged as an error and raises no event.
  if (const auto type = engine::Numbers::Read<int>(shareType)) return OnShareSucceed(static_cast<QXWeChatSDKShareType>(*type));
  QXWeChatLogger::LogError(ObjectName, "An unknown kind of sharing: " + shareType);
}

std::string QXWeChatSDKConfigManager::GetUniversalLinkParameter(std::string appId) {
  // The dots go first, so the prefix is searched for in the joined text: "com.combrollo.game"
  // becomes "comcombrollogame" and then "comgame".
  std::erase(appId, '.');
  const std::string prefix = Prefix;
  // Each search starts again at the beginning, so a prefix that forms when the text around a
  // removed one joins up is removed too.
  for (size_t at; (at = appId.find(prefix)) != appId.npos;) appId.erase(at, prefix.size());
  return appId;
}

std::string QXWeChatSDKConfigManager::GetWeChatConfig() {
  const auto& data = QXBase::Instance().RuntimeCoreData.weChatInformationData;
  Json config = ObjectOf({{"AppID", data.weChatAppID},
                          {"TemplateID", data.weChatTemplateID},
                          {"UniversalLink", data.weChatUniversalLink},
                          {"UniversalLinkParameter", GetUniversalLinkParameter(Platform::Current().AppId())},
                          {"EngineGameObjectName", Listener::ObjectName},
                          {"LogMethodName", "Log"}});
  // Each callback gets a key made of its own name and "MethodName", with the plain name as its
  // value, for example "OnShareSucceedCallbackMethodName" with "OnShareSucceedCallback".
  for (const std::string callback : {"OnOneTimeSubscriptionMessageConfirmedCallback", "OnOneTimeSubscriptionMessageCancelledCallback",
                                     "OnAuthLoginAcceptedCallback", "OnAuthLoginCancelledCallback", "OnAuthLoginDeniedCallback",
                                     "OnOpenAppFromWeChatCallback", "OnShareSucceedCallback", "OnOpenWeChatMiniProgramCallback"})
    config.Set(callback + "MethodName", callback);
  return config.Write(-1);
}

void Manager::Initialize() {
  const auto system = Platform::Current().System();
  // A helper from MakeHelper takes precedence over the system's own, so tests can run the rest of
  // this setup unchanged on any system.
  if (MakeHelper) sdkHelper = MakeHelper();
  else if (system == OperatingSystem::IOS) sdkHelper = std::make_unique<QXWeChatSDKHelperIOS>();
  else if (system == OperatingSystem::Android) sdkHelper = std::make_unique<QXWeChatSDKHelperAndroid>();
  else sdkHelper = std::make_unique<QXWeChatSDKHelperEditor>();
  sdkHelper->Initialize(QXWeChatSDKConfigManager::GetWeChatConfig());
  sdkListener = SceneObject::Create("")->Add<Listener>();
  sdkListener->Initialize();
  sdkListener->OnOneTimeSubscriptionMessageConfirmed.Add(this, &Manager::HandleOnSubscriptionConfirmed);
  sdkListener->OnOneTimeSubscriptionMessageCancelled.Add(this, &Manager::HandleOnSubscriptionCancelled);
  sdkListener->OnAuthLoginAccepted.Add(this, &Manager::HandleOnAuthAccepted);
  sdkListener->OnAuthLoginCancelled.Add(this, &Manager::HandleOnAuthCancelled);
  sdkListener->OnAuthLoginDenied.Add(this, &Manager::HandleOnAuthDenied);
  sdkListener->OnShareSucceed.Add(this, &Manager::HandleOnShareSucceed);
  sdkListener->OnOpenAppFromWeChat.Add(this, &Manager::HandleOnOpenedFromWeChat);
}

void Manager::TryOneTimeSubscriptionMessage() { IsWeChatAppInstalled() ? sdkHelper->OneTimeSubscriptionMessage() : OnSDKWeChatAppNotInstalled(); }
void Manager::TryOpenWeChatApp() { IsWeChatAppInstalled() ? sdkHelper->OpenWeChatApp() : OnSDKWeChatAppNotInstalled(); }
void Manager::TryAuthLogin(AuthDone callback) {
  // Without the app, the function returns before it stores the callback. The new callback is
  // dropped, and one from an earlier call stays in place.
  if (!IsWeChatAppInstalled()) return OnSDKWeChatAppNotInstalled();
  onSDKAuthLoginAccepted = std::move(callback);
  sdkHelper->AuthLogin();
}

std::string Manager::GetBase64ImageData(const std::string& data) {
  const std::string start = "data:image/", end = ";base64,";
  if (!data.starts_with(start)) return data;
  // Finds the end of the picture type, which may consist of letters only. In
  // "data:image/png;base64,AAAA" the type starts at 11 and ends at 14, and the 8 characters of
  // ";base64," follow, so the result starts at 22 and is "AAAA". With "svg+xml" the search stops
  // at the plus sign, the comparison fails and the data is returned unchanged, as it is for an
  // empty type.
  const size_t at = data.find_first_not_of("abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ", start.size());
  return at != data.npos && at > start.size() && data.compare(at, end.size(), end) == 0 ? data.substr(at + end.size()) : data;
}

void Manager::HandleOnSubscriptionConfirmed(std::string openId) {
  QXWeChatLogger::Log(ClassName, "OneTimeSubscription confirmed, openId is " + openId);
  OnSDKOneTimeSubscriptionMessageConfirmed(openId);
}
void Manager::HandleOnSubscriptionCancelled() { QXWeChatLogger::Log(ClassName, "OneTimeSubscription cancelled."); }
void Manager::HandleOnAuthAccepted(std::string code) {
  QXWeChatLogger::Log(ClassName, "Auth login accepted.");
  // Runs a copy, because the callback may itself call TryAuthLogin, which replaces the stored
  // function while it would still be running. An empty callback is skipped.
  if (const AuthDone callback = onSDKAuthLoginAccepted) callback(code);
}
void Manager::HandleOnAuthCancelled() {
  QXWeChatLogger::Log(ClassName, "Auth login cancelled.");
  OnSDKAuthLoginCancelled();
}
void Manager::HandleOnAuthDenied() {
  QXWeChatLogger::Log(ClassName, "Auth login denied.");
  OnSDKAuthLoginDenied();
}
void Manager::HandleOnOpenedFromWeChat() {
  QXWeChatLogger::Log(ClassName, "Open App from WeChat.");
  OnSDKOpenAppFromWeChat();
}
void Manager::HandleOnShareSucceed(QXWeChatSDKShareType type) {
  QXWeChatLogger::Log(ClassName, "Share succeed.");
  OnSDKShareSucceed(type);
}

}  // namespace QX::WeChat
