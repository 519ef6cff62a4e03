/*
 * Connects the game to modules that are found at run time through QXBaseReflectionHelper. A
 * manager's Initialize creates the module, keeps it and forwards its events to the manager's own
 * events of the same names, so listeners need to know only the manager. Later calls are passed on
 * to the module if there is one; otherwise they do nothing or return a neutral value. Initialize
 * has to run before a module can answer.
 */
#include "QXBase/QXBaseLanguageManager.h"
#include "QXBase/QXGameSettingsProxyManager.h"
#include "QXBase/Single.h"
#include "QXBase/proxies/QXBaseAccountProxyManager.h"
#include "QXBase/proxies/QXBasePushNotificationsProxyManager.h"
#include "QXBase/proxies/QXBaseStarterProxyManager.h"
#include "QXBase/proxies/QXBaseWeChatProxyManager.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "common/logging/QXLogger.h"

// These managers give access to optional modules. If several modules offer the same service, the first one is used.
namespace QX::Base {
namespace {

// Returns null if no class offers the interface. The instances after the first aren't kept; they
// go away with `all`. A null `what` switches the log entry off, and `tag` is then unused. `typeid`
// gets a reference to the object, not the pointer, so that it reports the module's concrete class.
template <class Interface> std::unique_ptr<Interface> MakeFirst(const char* tag, const char* what) {
  auto all = QXBaseReflectionHelper::CreateInstance<Interface>();
  if (all.empty()) return nullptr;
  const auto& first = *all.front();
  if (what) QXLogger::Log(tag, what + ShortNameOf(typeid(first)));
  return std::move(all.front());
}

}  // namespace

QXBaseStarterProxyManager& QXBaseStarterProxyManager::Instance() { return Single<QXBaseStarterProxyManager>::Get(); }
QXGameSettingsProxyManager& QXGameSettingsProxyManager::Instance() { return Single<QXGameSettingsProxyManager>::Get(); }
QXBasePushNotificationsProxyManager& QXBasePushNotificationsProxyManager::Instance() {
  return Single<QXBasePushNotificationsProxyManager>::Get();
}
QXBaseWeChatProxyManager& QXBaseWeChatProxyManager::Instance() { return Single<QXBaseWeChatProxyManager>::Get(); }
QXBaseAccountProxyManager& QXBaseAccountProxyManager::Instance() { return Single<QXBaseAccountProxyManager>::Get(); }

void QXBaseAccountProxyManager::Initialize() {
  // The flag is set before the search, so a second call returns here, even if it comes from inside
  // the module's Initialize or if no module was found the first time.
  if (std::exchange(isInitialized, true)) return;
  accountProxy = MakeFirst<IQXBaseAccountProxy>("QXBaseAccountProxyManager", "Selected Account Subscription Proxy: ");
  if (!accountProxy) return;
  accountProxy->Initialize();
  // Forwarding starts after the module's Initialize, so an event raised during that call doesn't
  // reach the manager's listeners.
  accountProxy->OnAccountModuleOnline.Add(&OnAccountModuleOnline, &Event<>::Raise);
  accountProxy->OnAccountLandingPageShown.Add(&OnAccountLandingPageShown, &Event<>::Raise);
  accountProxy->OnUserLoginStateChanged.Add(&OnUserLoginStateChanged, &Event<bool>::Raise);
  accountProxy->OnUserDataRefreshRequestComplete.Add(&OnUserDataRefreshRequestComplete, &Event<bool>::Raise);
}

bool QXBaseAccountProxyManager::TryGetUserData(std::string& userData) const {
  // Without a module IsUserLoggedIn is false, which protects the call through `accountProxy`.
  // While nobody is signed in, old content of `userData` is cleared.
  userData = IsUserLoggedIn() ? accountProxy->GetUserData() : "";
  return IsUserLoggedIn();
}
void QXBaseAccountProxyManager::OpenAccountModule(const std::string& accessPoint, bool showParentsLock, bool forceSkipProfile,
                                                  bool forceSkipWelcomePageChina, bool forceSkipWelcomePageGlobal) {
  if (accountProxy) accountProxy->OpenAccountModule(accessPoint, showParentsLock, forceSkipProfile, forceSkipWelcomePageChina, forceSkipWelcomePageGlobal);
}
void QXBaseAccountProxyManager::LoginWithToken(const std::string& token, QXBaseRegion region, LoginDone callback) {
  // Without a module the callback is dropped and never called, so callers must not wait for it.
  if (accountProxy) accountProxy->LoginWithToken(token, region, std::move(callback));
}
bool QXBaseAccountProxyManager::IsUserBoundToWeChat(bool& isFollowingOfficialAccount) const {
  // Set first, so that the caller gets a defined value even without a module.
  isFollowingOfficialAccount = false;
  return accountProxy && accountProxy->IsUserBoundToWeChat(isFollowingOfficialAccount);
}
void QXBaseAccountProxyManager::TryOpenWeChatBinding() {
  bool isFollowing;
  // IsUserLoggedIn is true only if `accountProxy` is set, so the last call needs no check of its
  // own. `isFollowing` is filled by IsUserBoundToWeChat and not used further.
  if (IsUserLoggedIn() && !IsUserBoundToWeChat(isFollowing)) accountProxy->TryOpenWeChatBinding();
}
void QXBaseAccountProxyManager::TryToFetchQrCodeWebUrl(const std::string& channel, std::function<void(std::string)> callback) {
  if (accountProxy) accountProxy->TryToFetchQrCodeWebUrl(channel, std::move(callback));
}
// Asks only the language manager, so the answer doesn't depend on whether a module exists or
// Initialize has run.
bool QXBaseAccountProxyManager::IsLanguageSupported() { return QXBaseLanguageManager::Instance().IsModuleLanguageSupported("QXAccount"); }

void QXBaseWeChatProxyManager::Initialize() {
  if (std::exchange(isInitialized, true)) return;
  // The empty tag is never used, because the null text turns logging off.
  weChatProxy = MakeFirst<IQXBaseWeChatProxy>("", nullptr);
  if (!weChatProxy) return;
  weChatProxy->Initialize();
  weChatProxy->OnShareToFriendSucceed.Add(&OnShareToFriendSucceed, &Event<>::Raise);
  weChatProxy->OnShareToMomentsSucceed.Add(&OnShareToMomentsSucceed, &Event<>::Raise);
}

void QXBaseStarterProxyManager::Initialize() {
  if (std::exchange(isInitialized, true)) return;
  starterProxy = MakeFirst<IStarterProxy>("QXBaseStarterProxyManager", "Selected Starter Proxy: ");
  if (!starterProxy) return;
  // Unlike the account and WeChat modules, the starter is connected before its Initialize, so
  // events raised during that call are forwarded too.
  starterProxy->OnIntroComplete.Add(&OnIntroComplete, &Event<>::Raise);
  starterProxy->OnReleaseStart.Add(&OnReleaseStart, &Event<>::Raise);
  starterProxy->Initialize();
}

void QXGameSettingsProxyManager::Initialize() {
  if (std::exchange(isInitialized, true)) return;
  // MakeFirst isn't used here because the surplus instances are still needed: they are reported as
  // an error and disposed of below.
  auto all = QXBaseReflectionHelper::CreateInstance<IQXGameSettingsProxy>();
  if (all.empty()) return;
  proxy = std::move(all.front());
  proxy->OnSettingChanged.Add(&OnSettingChanged, &Event<QXGameSettingsProxySetting, bool>::Raise);
  const auto& selected = *proxy;
  QXLogger::Log("QXGameSettingsProxyManager", "Selected settings proxy: " + ShortNameOf(typeid(selected)));
  if (all.size() > 1) QXLogger::LogError("QXGameSettingsProxyManager", "More than 1 IQXGameSettingsProxy exists.");
  // Starts at 1 because all[0] is null after the move into `proxy`.
  for (size_t i = 1; i < all.size(); ++i) all[i]->Dispose();
}

void QXBasePushNotificationsProxyManager::Initialize() {
  if (std::exchange(isInitialized, true)) return;
  proxy = MakeFirst<IQXBasePushNotificationsProxy>("QXBasePushNotificationsProxyManager", "Selected QXPushNotificationsProxy: ");
  // This interface has no Initialize, so the module is ready for use once its events are
  // connected.
  if (!proxy) return;
  using Notification = Event<std::string, std::string>;
  proxy->OnPushNotificationReceived.Add(&OnPushNotificationReceived, &Notification::Raise);
  proxy->OnPushNotificationOpened.Add(&OnPushNotificationOpened, &Notification::Raise);
}
void QXBasePushNotificationsProxyManager::RegisterUserForPushNotifications(const std::string& userId, OnComplete onComplete) {
  if (proxy) proxy->RegisterUserForPushNotifications(userId, std::move(onComplete));
}
void QXBasePushNotificationsProxyManager::UnregisterUserForPushNotifications(const std::string& userId, OnComplete onComplete) {
  if (proxy) proxy->UnregisterUserForPushNotifications(userId, std::move(onComplete));
}

}  // namespace QX::Base
