#include "QXBase/QXBaseLegalAgreementManager.h"
#include "QXBase/QXDeepLinker.h"
#include "QXBase/Single.h"
#include "QXBase/proxies/QXBaseAccountProxyManager.h"
#include "QXBase/proxies/QXBasePushNotificationsProxyManager.h"
#include "QXBase/proxies/QXBaseStarterProxyManager.h"
#include "QXBase/proxies/QXBaseWeChatProxyManager.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"

namespace QX::Base {

QXBaseLegalAgreementManager& QXBaseLegalAgreementManager::Instance() { return Single<QXBaseLegalAgreementManager>::Get(); }
QXDeepLinker& QXDeepLinker::Instance() { return Single<QXDeepLinker>::Get(); }
QXBaseStarterProxyManager& QXBaseStarterProxyManager::Instance() { return Single<QXBaseStarterProxyManager>::Get(); }
QXBasePushNotificationsProxyManager& QXBasePushNotificationsProxyManager::Instance() {
  return Single<QXBasePushNotificationsProxyManager>::Get();
}
QXBaseWeChatProxyManager& QXBaseWeChatProxyManager::Instance() { return Single<QXBaseWeChatProxyManager>::Get(); }
QXBaseAccountProxyManager& QXBaseAccountProxyManager::Instance() { return Single<QXBaseAccountProxyManager>::Get(); }

void QXBaseAccountProxyManager::Initialize() {
  if (std::exchange(isInitialized, true)) return;
  auto proxies = QXBaseReflectionHelper::CreateInstance<IQXBaseAccountProxy>();
  if (proxies.empty()) return;
  accountProxy = std::move(proxies.front());
  accountProxy->Initialize();
}

}  // namespace QX::Base
