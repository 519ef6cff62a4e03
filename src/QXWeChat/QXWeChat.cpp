/*
 * Builds the module's managers and connects their events to each other. The SDK manager talks to
 * the messaging app, the data manager to the backend, and the popup manager shows the picture;
 * they meet in the handlers here. A tap on the popup leads through the parents' lock to a
 * subscription message, then to a request for user data, and last to a popup that offers to open
 * the app. The flag isOnScreen is shared by these steps, and changes to it go through
 * SetIsModuleOnScreen, which also publishes them.
 */
#include "QXWeChat/QXWeChat.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/Single.h"
#include "QXBase/deployment/QXBaseRuntimePlatformHelper.h"
#include "QXBase/events/ModuleEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXWeChat/QXWeChatConsoleCommands.h"
#include "QXWeChat/QXWeChatLogger.h"
#include "QXWeChat/QXWeChatProxy.h"
#include "QXWeChat/account/QXWeChatAccountBinding.h"
#include "QXWeChat/data/QXWeChatData.h"
#include "QXWeChat/popups/QXWeChatPopup.h"
#include "QXWeChat/web/QXWeChatWebView.h"

// The module's start, its popup, and its reactions to the messaging app. The rest is in QXWeChatQueries.cpp.
namespace QX::WeChat {
namespace {

template <class E> E& GetEvent() { return QXBaseEventAggregator::GetEvent<E>(); }
void Log(const std::string& line) { QXWeChatLogger::Log(QXWeChat::ClassName, line); }

}  // namespace

bool QXWeChatBuildPlatformChecker::IsHuaweiPlatform() { return QXBaseRuntimePlatformHelper::IsCurrentPlatform<Base::Runtime::Platforms::Huawei>(); }

QXWeChat::QXWeChat() = default;
// The event aggregator is reached from everywhere and isn't owned by this object, so both handlers
// must be removed or they would point to a destroyed module. Without Initialize there is nothing
// to remove.
QXWeChat::~QXWeChat() {
  if (!isInitialized) return;
  GetEvent<OnModuleScreenGrantedEvent>().Unsubscribe(this, &QXWeChat::HandleOnScreenGranted);
  GetEvent<OnModuleScreenDeniedEvent>().Unsubscribe(this, &QXWeChat::HandleOnScreenDenied);
}

// Runs once; a second call would replace the managers and subscribe again. The popup manager must
// exist before the data manager starts, because the handlers for pictures and received data use
// it.
void QXWeChat::Initialize() {
  if (isInitialized) return;
  instance.Set();
  isInitialized = true;
  auto& record = QXBase::Instance().RuntimeCoreData.weChatInformationData;
  record.apiVersion = QXWeChatAPIVersion::APIVersion;
  Log("Initializing: " + record.version);
  InitializeSDK();
  InitializePopup();
  InitializeData();
  QXWeChatWebViewCallbackListener::Initialize();
  QXWeChatWebViewNotifyListener::Initialize();
  QXWeChatConsoleCommands::Initialize();
  InitializeRuntimeHelper();
  GetEvent<OnModuleScreenGrantedEvent>().Subscribe(this, &QXWeChat::HandleOnScreenGranted);
  GetEvent<OnModuleScreenDeniedEvent>().Subscribe(this, &QXWeChat::HandleOnScreenDenied);
  // The module counts as initialised for others only when its texts are loaded, as the event is
  // published from this callback. The callback captures nothing, so it doesn't depend on this
  // object.
  QXBaseLanguageManager::Instance().LoadModuleLanguage(ModuleKey, [] { GetEvent<OnModuleInitializedEvent>().Publish(ModuleKey); });
}

// The handlers are added before the manager's Initialize, so an event raised during that call
// isn't missed. The same order is kept for the popup and the data. A cancelled and a denied login
// end in the same handler.
void QXWeChat::InitializeSDK() {
  sdkManager = std::make_unique<QXWeChatSDKManager>();
  sdkManager->OnSDKWeChatAppNotInstalled.Add(this, &QXWeChat::HandleOnNotInstalled);
  sdkManager->OnSDKOneTimeSubscriptionMessageConfirmed.Add(this, &QXWeChat::HandleOnSubscriptionConfirmed);
  sdkManager->OnSDKAuthLoginCancelled.Add(this, &QXWeChat::HandleOnLoginGivenUp);
  sdkManager->OnSDKAuthLoginDenied.Add(this, &QXWeChat::HandleOnLoginGivenUp);
  sdkManager->OnSDKShareSucceed.Add(this, &QXWeChat::HandleOnShareSucceed);
  sdkManager->OnSDKOpenAppFromWeChat.Add(this, &QXWeChat::HandleOnOpenedFromWeChat);
  sdkManager->Initialize();
}

void QXWeChat::InitializePopup() {
  popupManager = std::make_unique<QXWeChatPopupManager>();
  // The picture can be tapped until the backend's data arrives; HandleOnAllDataReceived then sets
  // this from the configuration.
  popupManager->ToggleRawImageButtonInteraction(true);
  popupManager->OnPopupTapped.Add(this, &QXWeChat::HandleOnPopupTapped);
  popupManager->OnPopupClosed.Add(this, &QXWeChat::LeaveScreen);
  popupManager->Initialize();
}

void QXWeChat::InitializeData() {
  dataManager = std::make_unique<QXWeChatDataManager>();
  dataManager->OnPopupImageLoaded.Add(this, &QXWeChat::HandleOnPopupImageLoaded);
  dataManager->OnWeChatUserDataUpdated.Add(this, &QXWeChat::HandleOnUserDataUpdated);
  dataManager->OnUserDataAfterAuthorizationRequestComplete.Add(this, &QXWeChat::HandleOnAuthorizationComplete);
  dataManager->OnUserDataAfterAuthorizationRequestFailed.Add(this, &QXWeChat::LeaveScreen);
  dataManager->OnAllDataReceived.Add(this, &QXWeChat::HandleOnAllDataReceived);
  dataManager->Initialize();
}

void QXWeChat::InitializeRuntimeHelper() {
  Base::SingleComponent(runtimeHelper);
  runtimeHelper->HandleOnApplicationPause.AddOnce(this, &QXWeChat::HandleOnApplicationPause);
}

void QXWeChat::Launch() { GetEvent<OnModuleLaunchedEvent>().Publish(ModuleKey); }

// isInitialized is tested first, as popupManager is null before Initialize. The flag alone isn't
// enough, because AnimateOutWeChatPopup clears it before it asks the popup to close.
bool QXWeChat::IsModuleOnScreen() const { return isInitialized && (isOnScreen || popupManager->IsShowing()); }
// Requests to move the module are only logged, and false tells the caller that nothing was moved.
bool QXWeChat::TryMoveModuleToScreen() { return Log("Move Module To Screen"), false; }
bool QXWeChat::TryMoveModuleToBackground() { return Log("Move Module To Background"), false; }
void QXWeChat::HandleOnScreenGranted(std::string key) { if (key == ModuleKey) Log("Module Granted"); }
void QXWeChat::HandleOnScreenDenied(std::string key) { if (key == ModuleKey) Log("Module Denied"); }

void QXWeChat::SetIsModuleOnScreen(bool on) {
  isOnScreen = on;
  GetEvent<OnModuleOnScreenEvent>().Publish(ModuleKey, on);
}

// The result is the flag, not the outcome of this attempt. If the rewards popup is open and the
// attempt fails, the popup is marked as waiting and the result is still true.
bool QXWeChat::AnimateInWeChatPopup() {
  if (!isInitialized) return false;
  if (!TryAnimateInPopup()) {
    popupManager->SetPopupWaitingToShow();
    Log("WeChat popup can't be shown.");
  }
  return isOnScreen;
}

bool QXWeChat::TryAnimateInPopup() {
  // The popup manager comes last in this chain because its call opens the popup; the tests before
  // it must all have passed by then.
  if (isPopupHeld || QXBase::IsOnScreen() || !dataManager->HasRequirementsForPopup() || !popupManager->TryAnimateInPopup()) return false;
  SetIsModuleOnScreen(true);
  dataManager->IncrementCurrentPopupShownCount();
  // Raised after the flag and the count are updated, so listeners see the new state.
  OnWeChatPopupShown();
  return true;
}

// Called when something that could have blocked the popup changes: a new picture, new user data or
// the end of a hold. It needs the popup manager, so callers must make sure the module is
// initialised.
void QXWeChat::RetryWaitingPopup() { if (popupManager->IsWaitingToShow()) TryAnimateInPopup(); }

void QXWeChat::AnimateOutWeChatPopup() {
  if (!isInitialized) return;
  LeaveScreen();
  popupManager->TryAnimateOutPopup();
}

void QXWeChat::HoldWeChatPopup(bool isHeld) {
  // std::exchange stores the new value and returns the old one, so only a change from true to
  // false retries. Calling with true, then false, then false again retries once. The value is
  // stored even before Initialize, so an early hold still counts later.
  if (std::exchange(isPopupHeld, isHeld) && !isHeld && isInitialized) RetryWaitingPopup();
}

void QXWeChat::AnimateInGameRewardsUnlockedPopup() {
  // Without texts nothing is shown, and the on-screen flag must stay as it is, since no button
  // would clear it again.
  const auto texts = isInitialized ? dataManager->GetGameRewardPopupData() : std::nullopt;
  if (!texts) return;
  SetIsModuleOnScreen(true);
  QXWeChatCustomPopup::ShowOneButton(texts->PopupDescriptionText, texts->PopupOKText, [this] { LeaveScreen(); });
}

void QXWeChat::HandleOnPopupTapped() {
  // The lock answers through this callback, which looks the module up again instead of keeping a
  // pointer to it. If the lock isn't passed, the popup stays as it is.
  const auto outcome = [](bool passed) {
    auto& module = Instance();
    if (!passed || !module.isInitialized) return;
    module.popupManager->TryAnimateOutPopup();
    module.popupManager->ParentsLockSuccess();
    module.sdkManager->TryOneTimeSubscriptionMessage();
  };
  if (QXWeChatBuildPlatformChecker::IsHuaweiPlatform()) QXParentsLockManager::ForceShow(outcome);
  else QXParentsLockManager::Show(outcome);
}

void QXWeChat::HandleOnPopupImageLoaded(SharedBytes bytes) {
  isWeChatSessionActive = true;
  // The picture must be set before the retry, which may show the popup at once.
  popupManager->UpdatePopupImage(bytes);
  RetryWaitingPopup();
}

void QXWeChat::HandleOnUserDataUpdated() {
  isWeChatSessionActive = true;
  // There are three cases. Without a game reward, one event is raised; with a reward and game
  // parameters, the other. With a reward but no parameters, neither is raised, but the popup is
  // still retried below.
  if (!dataManager->IsGameReward()) OnUserDataUpdatedWithNoGameRewards(IsUserFollowing(), dataManager->GameParameters());
  else if (dataManager->HasGameParameters()) OnUserAndGameDataUpdated(IsUserFollowing(), dataManager->GameParameters());
  RetryWaitingPopup();
}

void QXWeChat::HandleOnAllDataReceived() {
  // The manager is created once and kept, but its Initialize runs each time data arrives, to pass
  // on the current check times and interval.
  if (!accountBindingManager) accountBindingManager = std::make_unique<QXWeChatAccountBindingManager>();
  accountBindingManager->Initialize(dataManager->GetBoundCheckTimes(), dataManager->GetBoundCheckInterval());
  popupManager->ToggleRawImageButtonInteraction(!IsWeChatPopupInteractionTurnedOff());
}

void QXWeChat::HandleOnAuthorizationComplete() {
  const auto texts = dataManager->GetCustomPopupData();
  // Without texts there is no popup whose button could end the screen state, so it ends here.
  if (!texts) return LeaveScreen();
  QXWeChatCustomPopup::ShowTwoButton(texts->PopupDescriptionText, texts->PopupOKText, texts->PopupCloseText, [this](bool isOK) {
    LeaveScreen();  // must come first, as TryOpenWeChatApp may show another message
    if (isOK) sdkManager->TryOpenWeChatApp();
  });
}

void QXWeChat::HandleOnNotInstalled() {
  using Text = QXWeChatCustomPopupConstStrings;
  QXWeChatCustomPopup::ShowOneButton(Text::WeChatNotInstalled, Text::WeChatNotInstalledOKText, [this] { LeaveScreen(); });
}
// The answer to this request arrives in HandleOnAuthorizationComplete, or in LeaveScreen if the
// request fails.
void QXWeChat::HandleOnSubscriptionConfirmed(std::string openId) { dataManager->RequestUserDataAfterAuthorization(openId); }
// A login can be given up before the backend's data has created the binding manager; then there is
// nothing to cancel.
void QXWeChat::HandleOnLoginGivenUp() { if (accountBindingManager) accountBindingManager->AccountBindingCanceled(); }
// The test avoids publishing an off-screen event when the module wasn't on screen.
void QXWeChat::HandleOnOpenedFromWeChat() { if (isOnScreen) LeaveScreen(); }

void QXWeChat::HandleOnShareSucceed(QXWeChatSDKShareType shareType) {
  auto* proxy = QXBaseWeChatProxy::Instance();
  // No proxy may have been initialised; then nobody can be told about the share.
  if (!proxy) return;
  if (shareType == QXWeChatSDKShareType::ShareToMoments) proxy->SendShareToMomentsSucceedEvent();
  if (shareType == QXWeChatSDKShareType::ShareToFriend) proxy->SendShareToFriendSucceedEvent();
}

// Runs when the game resumes, as the runtime helper raises this event with `paused` false. That is
// the moment to check whether the user has come back from the messaging app.
void QXWeChat::HandleOnApplicationPause() {
  Log("HandleOnApplicationPause");
  sdkManager->CheckActionBackFromWeChatApp();
}

}  // namespace QX::WeChat
