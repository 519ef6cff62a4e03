#include "QXBase/console/QXBaseDebuggingUtilities.h"

#include "QXBase/backend/QXBaseDataFetcher.h"
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"
#include "QXBase/backend/QXModulesDataServices.h"
#include "QXBase/console/LogHistory.h"
#include "QXBase/sharing/QXBaseNativeSharing.h"

namespace QX::Base {

void QXBaseDebuggingUtilities::ShareCmsBackendData() {
  QXBaseNativeSharing::Instance().Share(QXBaseDataFetcherUrlManager::GetCachedFirstSucceedRequestUrl() + "\n" +
                                        QXBaseDataFetcher::Instance().FetchedDataUrl + "\n" + QXModulesDataServices::LatestBackendData);
}
void QXBaseDebuggingUtilities::ShareConsoleLogs() { QXBaseNativeSharing::Instance().Share(LogHistory::Text()); }

}  // namespace QX::Base
