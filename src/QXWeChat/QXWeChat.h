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

/// Hears for the module when the program comes back to the front.
class QXWeChatRuntimeHelper : public Component {
  NAMED(QXWeChatRuntimeHelper, Component, "QX.WeChat.QXWeChatRuntimeHelper")
 public:
  Event<> HandleOnApplicationPause;
  void OnPause(bool paused) override { if (!paused) HandleOnApplicationPause(); }
};

/// The tie to a messaging app, for families in China: grown-ups are asked on the title to follow the makers there,
/// pictures can be shared, accounts be bound. Only after the gate does anything leave the game.
class QXWeChat : public IQXBaseModuleProxy {
 public:
  static constexpr const char *ClassName = "QXWeChat", *ModuleKey = "QXWeChat";
  static inline Event<> OnWeChatPopupShown;
  static inline Event<bool, std::string> OnUserAndGameDataUpdated;            ///< whether they follow, the backend's words for the game
  static inline Event<bool, std::string> OnUserDataUpdatedWithNoGameRewards;
  static QXWeChat& Instance() { return ModuleInstance<QXWeChat>::Get(); }
  QXWeChat();
  ~QXWeChat() override;

  // Before the module is initialised all of these do nothing and say no.
  bool AnimateInWeChatPopup();  ///< or as soon as its picture is there; whether the module is in front
  void AnimateOutWeChatPopup();
  void HoldWeChatPopup(bool isHeld);  ///< one that would come then waits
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

  // Only where the messaging app is installed.
  void ShareImageToFriend(const std::string& data);  ///< as Base64, or a data address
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
  // The popup
  void HandleOnPopupTapped();
  // The data
  void HandleOnPopupImageLoaded(SharedBytes bytes);
  void HandleOnUserDataUpdated();
  void HandleOnAllDataReceived();
  void HandleOnAuthorizationComplete();
  // The messaging app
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
  std::unique_ptr<QXWeChatAccountBindingManager> accountBindingManager;  // once the backend has spoken
  Ref<QXWeChatRuntimeHelper> runtimeHelper;
  bool isOnScreen = false, isInitialized = false, isWeChatSessionActive = false, isPopupHeld = false;
  ModuleInstance<QXWeChat> instance{this};
};

}  // namespace QX::WeChat
