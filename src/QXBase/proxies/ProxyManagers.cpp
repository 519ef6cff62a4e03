#include "QXBase/QXBaseLegalAgreementManager.h"
#include "QXBase/QXGameSettingsProxyManager.h"
#include "QXBase/Single.h"
#include "QXBase/proxies/QXBaseAccountProxyManager.h"
#include "QXBase/proxies/QXBasePushNotificationsProxyManager.h"
#include "QXBase/proxies/QXBaseStarterProxyManager.h"
#include "QXBase/proxies/QXBaseWeChatProxyManager.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "common/logging/QXLogger.h"

// Each looks for the module that offers its service and passes on what that says. The first one counts.
namespace QX::Base {
namespace {

template <class Interface> std::unique_ptr<Interface> TakeFirst(const char* tag, const char* what) {
  auto all = QXBaseReflectionHelper::CreateInstance<Interface>();
  if (all.empty()) return nullptr;
  const auto& first = *all.front();
  if (what) QXLogger::Log(tag, what + ShortNameOf(typeid(first)));
  return std::move(all.front());
}

}  // namespace

QXBaseLegalAgreementManager& QXBaseLegalAgreementManager::Instance() { return Single<QXBaseLegalAgreementManager>::Get(); }
QXBaseStarterProxyManager& QXBaseStarterProxyManager::Instance() { return Single<QXBaseStarterProxyManager>::Get(); }
QXGameSettingsProxyManager& QXGameSettingsProxyManager::Instance() { return Single<QXGameSettingsProxyManager>::Get(); }
QXBasePushNotificationsProxyManager& QXBasePushNotificationsProxyManager::Instance() {
  return Single<QXBasePushNotificationsProxyManager>::Get();
}
QXBaseWeChatProxyManager& QXBaseWeChatProxyManager::Instance() { return Single<QXBaseWeChatProxyManager>::Get(); }
QXBaseAccountProxyManager& QXBaseAccountProxyManager::Instance() { return Single<QXBaseAccountProxyManager>::Get(); }

void QXBaseAccountProxyManager::Initialize() {
  if (std::exchange(isInitialized, true)) return;
  accountProxy = TakeFirst<IQXBaseAccountProxy>("", nullptr);
  if (accountProxy) accountProxy->Initialize();
}

void QXBaseStarterProxyManager::Initialize() {
  if (std::exchange(isInitialized, true)) return;
  starterProxy = TakeFirst<IStarterProxy>("QXBaseStarterProxyManager", "Selected Starter Proxy: ");
  if (!starterProxy) return;
  starterProxy->OnIntroComplete.Add(&OnIntroComplete, &Event<>::Raise);
  starterProxy->OnReleaseStart.Add(&OnReleaseStart, &Event<>::Raise);
  starterProxy->Initialize();
}

void QXGameSettingsProxyManager::Initialize() {
  if (std::exchange(isInitialized, true)) return;
  auto all = QXBaseReflectionHelper::CreateInstance<IQXGameSettingsProxy>();
  if (all.empty()) return;
  proxy = std::move(all.front());
  proxy->OnSettingChanged.Add(&OnSettingChanged, &Event<QXGameSettingsProxySetting, bool>::Raise);
  const auto& selected = *proxy;
  QXLogger::Log("QXGameSettingsProxyManager", "Selected settings proxy: " + ShortNameOf(typeid(selected)));
  if (all.size() > 1) QXLogger::LogError("QXGameSettingsProxyManager", "More than 1 IQXGameSettingsProxy exists.");
  for (size_t i = 1; i < all.size(); ++i) all[i]->Dispose();
}

void QXBasePushNotificationsProxyManager::Initialize() {
  if (std::exchange(isInitialized, true)) return;
  proxy = TakeFirst<IQXBasePushNotificationsProxy>("QXBasePushNotificationsProxyManager", "Selected QXPushNotificationsProxy: ");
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
