/*
 * Gathers debugging data from the fetching classes or the log history into one text and passes it
 * to the native sharing. Nothing is fetched anew: the texts show what those classes hold at the
 * time of the call.
 */
#include "QXBase/console/QXBaseDebuggingUtilities.h"

#include "QXBase/backend/QXBaseDataFetcher.h"
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"
#include "QXBase/backend/QXModulesDataServices.h"
#include "QXBase/caching/DateText.h"
#include "QXBase/console/LogHistory.h"
#include "QXBase/sharing/QXBaseNativeSharing.h"
#include "engine/platform/Platform.h"

namespace QX::Base {

void QXBaseDebuggingUtilities::ShareCmsBackendData() {
  // The text must have the date in characters 0 to 9 and the time from character 11. From the form
  // YYYY-MM-DDThh:mm:ss the header takes "YYYY-MM-DD hh:mm". With fewer than 11 characters, the
  // second substr would throw.
  const std::string now = DateText(std::chrono::system_clock::now());
  QXBaseNativeSharing::Instance().Share("//" + Platform::Current().AppId() + " - " + now.substr(0, 10) + " " + now.substr(11, 5) + "\n\n//Request Url: " +
                                        QXBaseDataFetcherUrlManager::GetCachedFirstSucceedRequestUrl() + "\n\n//Redirected Url: " +
                                        QXBaseDataFetcher::Instance().FetchedDataUrl + "\n\n" + QXModulesDataServices::LatestBackendData);
}
// Count includes dropped lines, but the queue drops one only when it is over its limit, so a
// positive count means that there is text to share.
void QXBaseDebuggingUtilities::ShareConsoleLogs() {
  // A game from a shop keeps no log lines until the developers' console is loaded.
  if (LogHistory::Count() > 0) QXBaseNativeSharing::Instance().Share(LogHistory::Text());
}

}  // namespace QX::Base
