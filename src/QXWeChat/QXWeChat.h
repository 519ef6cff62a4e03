#pragma once
#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "QXBase/modules/IQXBaseModuleProxy.h"
#include "QXBase/modules/ModuleInstance.h"
#include "QXBase/web/SharedBytes.h"
#include "QXWeChat/sdk/QXWeChatSDKManager.h"
#include "engine/objects/Component.h"

namespace QX::WeChat {

class QXWeChatAccountBindingManager;
class QXWeChatDataManager;
class QXWeChatPopupManager;
struct QXWeChatMiniProgramConfigData;

struct QXWeChatAPIVersion { static constexpr const char* APIVersion = "1"; };
struct QXWeChatBuildPlatformChecker { static bool IsHuaweiPlatform(); };
struct QXWeChatCustomPopupConstStrings {
  static constexpr const char *WeChatNotInstalled = "您的设备未安装微信", *WeChatNotInstalledOKText = "知道了";
};

/// Raises HandleOnApplicationPause after a pause, not at its start.
class QXWeChatRuntimeHelper : public Component {
  NAMED(QXWeChatRuntimeHelper, Component, "QX.WeChat.QXWeChatRuntimeHelper")
 public:
  Event<> HandleOnApplicationPause;
  void OnPause(bool paused) override { if (!paused) HandleOnApplicationPause(); }
};

/// Connects the game to a messaging app, for families in China. A popup on the title screen asks grown-ups to follow the game's
/// makers there. Pictures can be shared, and accounts can be bound to the app.
class QXWeChat : public IQXBaseModuleProxy {
 public:
  static constexpr const char *ClassName = "QXWeChat", *ModuleKey = "QXWeChat";
  static inline Event<> OnWeChatPopupShown;
  /// Passes whether the user follows the makers in the messaging app, and the backend's `gameParameters`.
  static inline Event<bool, std::string> OnUserAndGameDataUpdated;
  static inline Event<bool, std::string> OnUserDataUpdatedWithNoGameRewards;
  static QXWeChat& Instance() { return ModuleInstance<QXWeChat>::Get(); }
  QXWeChat();
  ~QXWeChat() override;

  // Until the module is initialised, these functions do nothing and return false or an empty value.

  /// Shows the popup now, or as soon as possible. Returns true if this or another popup of the module is open now.
  bool AnimateInWeChatPopup();
  void AnimateOutWeChatPopup();
  void HoldWeChatPopup(bool isHeld);  ///< true: popups wait until this is called with false
  void AnimateInGameRewardsUnlockedPopup();
  bool IsUserFollowing() const;
  std::string UserInitialFollowDate_UTC() const;
  bool IsWeChatSessionActive() const { return isWeChatSessionActive; }
  bool GetCrmEnabledStatus() const;
  std::vector<QXWeChatMiniProgramConfigData> GetMiniProgramConfigs() const;
  bool IsWeChatPopupInteractionTurnedOff() const;
  bool IsWeChatAppInstalled() const { return isInitialized && sdkManager->IsWeChatAppInstalled(); }
  void OpenWeChat();
  void AuthLoginWeChat(std::function<void(std::string code)> callback);

  // If the messaging app isn't installed, these functions do nothing.
  void ShareImageToFriend(const std::string& data);  ///< `data`: the picture as Base64 or as a "data:" address
  void ShareImageToMoments(const std::string& data);
  void ShareImageUrlToFriend(const std::string& imageUrl);
  void ShareImageUrlToMoments(const std::string& imageUrl);
  void ShareUrlToFriend(const std::string& title, const std::string& description, const std::string& webPageUrl, const std::string& thumbImageUrl);
  void ShareUrlToMoments(const std::string& title, const std::string& description, const std::string& webPageUrl, const std::string& thumbImageUrl);
  bool OpenWeChatMiniProgram(const std::string& miniProgramId, const std::string& miniProgramPath);
  bool TryGetNewWeChatLaunchAppData(std::string& data);
  bool HasNewWeChatLaunchAppData();
  std::string GetCacheWeChatLaunchAppData();

  void Initialize() override;
  void Launch() override;
  std::string GetModuleKey() const override { return ModuleKey; }
  bool IsModuleOnScreen() const override;
  bool TryMoveModuleToScreen() override;
  bool TryMoveModuleToBackground() override;

 private:
  void InitializeSDK();
  void InitializePopup();
  void InitializeData();
  void InitializeRuntimeHelper();
  void SetIsModuleOnScreen(bool on);
  void LeaveScreen() { SetIsModuleOnScreen(false); }
  bool TryAnimateInPopup();
  void RetryWaitingPopup();
  // Events of the popup
  void HandleOnPopupTapped();
  // Events of the data manager
  void HandleOnPopupImageLoaded(SharedBytes bytes);
  void HandleOnUserDataUpdated();
  void HandleOnAllDataReceived();
  void HandleOnAuthorizationComplete();
  // Events of the messaging app and the framework
  void HandleOnNotInstalled();
  void HandleOnSubscriptionConfirmed(std::string openId);
  void HandleOnLoginGivenUp();
  void HandleOnShareSucceed(QXWeChatSDKShareType shareType);
  void HandleOnOpenedFromWeChat();
  void HandleOnApplicationPause();
  void HandleOnScreenGranted(std::string key);
  void HandleOnScreenDenied(std::string key);

  std::unique_ptr<QXWeChatSDKManager> sdkManager;
  std::unique_ptr<QXWeChatPopupManager> popupManager;
  std::unique_ptr<QXWeChatDataManager> dataManager;
  std::unique_ptr<QXWeChatAccountBindingManager> accountBindingManager;  // null until the backend's data has arrived
  Ref<QXWeChatRuntimeHelper> runtimeHelper;
  bool isOnScreen = false, isInitialized = false, isWeChatSessionActive = false, isPopupHeld = false;
  ModuleInstance<QXWeChat> instance{this};
};

}  // namespace QX::WeChat
