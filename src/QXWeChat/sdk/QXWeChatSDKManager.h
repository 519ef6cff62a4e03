#pragma once
#include <functional>
#include <memory>
#include <string>

#include "QXWeChat/sdk/QXWeChatSDKHelper.h"
#include "common/NamedEnum.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::WeChat {

NAMED_ENUM(QXWeChatSDKShareType, ShareToFriend, ShareToMoments)

/// Hears the messaging app's library, which calls it by the names in the configuration.
class QXWeChatSDKListener : public Component {
  DESCRIBED(QXWeChatSDKListener, Component, "QX.WeChat.QXWeChatSDKListener")
 public:
  static constexpr const char* ObjectName = "QXWeChatSDKListener";
  Event<std::string> OnOneTimeSubscriptionMessageConfirmed, OnAuthLoginAccepted, OnOpenWeChatMiniProgram;
  Event<> OnOneTimeSubscriptionMessageCancelled, OnAuthLoginCancelled, OnAuthLoginDenied, OnOpenAppFromWeChat;
  Event<QXWeChatSDKShareType> OnShareSucceed;
  void Initialize();
  void Log(std::string line);
  void OnOneTimeSubscriptionMessageConfirmedCallback(std::string openId) { OnOneTimeSubscriptionMessageConfirmed(openId); }
  void OnOneTimeSubscriptionMessageCancelledCallback() { OnOneTimeSubscriptionMessageCancelled(); }
  void OnAuthLoginAcceptedCallback(std::string code) { OnAuthLoginAccepted(code); }
  void OnAuthLoginCancelledCallback() { OnAuthLoginCancelled(); }
  void OnAuthLoginDeniedCallback() { OnAuthLoginDenied(); }
  void OnOpenAppFromWeChatCallback() { OnOpenAppFromWeChat(); }
  void OnShareSucceedCallback(std::string shareType);
  void OnOpenWeChatMiniProgramCallback(std::string message) { OnOpenWeChatMiniProgram(message); }
};

/// What the library is told at its start.
struct QXWeChatSDKConfigManager {
  static constexpr const char* Prefix = "combrollo";
  static std::string GetWeChatConfig();
  static std::string GetUniversalLinkParameter(std::string appId);
};

/// The module's only way to the messaging app.
class QXWeChatSDKManager {
 public:
  static constexpr const char* ClassName = "QXWeChatSDKManager";
  using AuthDone = std::function<void(std::string code)>;
  Event<> OnSDKWeChatAppNotInstalled, OnSDKAuthLoginCancelled, OnSDKAuthLoginDenied, OnSDKOpenAppFromWeChat;
  Event<std::string> OnSDKOneTimeSubscriptionMessageConfirmed;
  Event<QXWeChatSDKShareType> OnSDKShareSucceed;
  void Initialize();
  /// For tests: takes the place of the device's bridge from the next Initialize on.
  static inline std::function<std::unique_ptr<IQXWeChatSDKHelper>()> MakeHelper;

  // Without the app these end in OnSDKWeChatAppNotInstalled.
  void TryOneTimeSubscriptionMessage();
  void TryAuthLogin(AuthDone callback);  ///< only the last one who asked hears
  void TryOpenWeChatApp();

  bool IsWeChatAppInstalled() const { return sdkHelper->IsWeChatAppInstalled(); }
  void CheckActionBackFromWeChatApp() { sdkHelper->CheckActionBackFromWeChatApp(); }
  std::string GetWeChatLaunchAppData() { return sdkHelper->GetWeChatLaunchAppData(); }
  bool HasNewWeChatLaunchAppData() { return sdkHelper->HasNewWeChatLaunchAppData(); }
  void ShareImageToFriend(const std::string& data) { sdkHelper->ShareImageToFriend(GetBase64ImageData(data)); }
  void ShareImageToMoments(const std::string& data) { sdkHelper->ShareImageToMoments(GetBase64ImageData(data)); }
  static std::string GetBase64ImageData(const std::string& data);  ///< without "data:image/png;base64,"
  IQXWeChatSDKHelper& Helper() { return *sdkHelper; }

 private:
  void HandleOnSubscriptionConfirmed(std::string openId);
  void HandleOnSubscriptionCancelled();
  void HandleOnAuthAccepted(std::string code);
  void HandleOnAuthCancelled();
  void HandleOnAuthDenied();
  void HandleOnOpenedFromWeChat();
  void HandleOnShareSucceed(QXWeChatSDKShareType type);
  std::unique_ptr<IQXWeChatSDKHelper> sdkHelper;
  Ref<QXWeChatSDKListener> sdkListener;
  AuthDone onSDKAuthLoginAccepted;
};

}  // namespace QX::WeChat
