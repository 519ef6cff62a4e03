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

/// Receives calls from the messaging app's library, which gets this object's name from GetWeChatConfig.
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

/// Creates the configuration for the messaging app's library.
struct QXWeChatSDKConfigManager {
  static constexpr const char* Prefix = "combrollo";
  static std::string GetWeChatConfig();
  static std::string GetUniversalLinkParameter(std::string appId);
};

/// All calls to the messaging app's library go through this class.
class QXWeChatSDKManager {
 public:
  static constexpr const char* ClassName = "QXWeChatSDKManager";
  using AuthDone = std::function<void(std::string code)>;
  Event<> OnSDKWeChatAppNotInstalled, OnSDKAuthLoginCancelled, OnSDKAuthLoginDenied, OnSDKOpenAppFromWeChat;
  Event<std::string> OnSDKOneTimeSubscriptionMessageConfirmed;
  Event<QXWeChatSDKShareType> OnSDKShareSucceed;
  void Initialize();
  /// For tests: if set, Initialize creates the helper with this function.
  static inline std::function<std::unique_ptr<IQXWeChatSDKHelper>()> MakeHelper;

  // If the messaging app isn't installed, these functions raise OnSDKWeChatAppNotInstalled.
  void TryOneTimeSubscriptionMessage();
  void TryAuthLogin(AuthDone callback);  ///< replaces the callback of an earlier call
  void TryOpenWeChatApp();

  bool IsWeChatAppInstalled() const { return sdkHelper->IsWeChatAppInstalled(); }
  void CheckActionBackFromWeChatApp() { sdkHelper->CheckActionBackFromWeChatApp(); }
  std::string GetWeChatLaunchAppData() { return sdkHelper->GetWeChatLaunchAppData(); }
  bool HasNewWeChatLaunchAppData() { return sdkHelper->HasNewWeChatLaunchAppData(); }
  void ShareImageToFriend(const std::string& data) { sdkHelper->ShareImageToFriend(GetBase64ImageData(data)); }
  void ShareImageToMoments(const std::string& data) { sdkHelper->ShareImageToMoments(GetBase64ImageData(data)); }
  static std::string GetBase64ImageData(const std::string& data);  ///< removes a start such as "data:image/png;base64,"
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
