#include "QXBase/console/LogHistory.h"

#include <algorithm>
#include <deque>
#include <mutex>

#include "QXBase/backend/QXBaseDataFetcher.h"
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"
#include "QXBase/backend/QXModulesDataServices.h"
#include "QXBase/console/QXBaseDebuggingUtilities.h"
#include "QXBase/sharing/QXBaseNativeSharing.h"

namespace QX::Base {
namespace {

std::mutex mutex;
std::deque<LogHistory::Line> lines;
long long count = 0;

void Hear(Log::Level level, std::string_view line) {
  std::lock_guard lock(mutex);
  lines.push_back({level, std::string(line)});
  if (lines.size() > LogHistory::MaxLines) lines.pop_front();
  ++count;
}

}  // namespace

void LogHistory::Listen() {
  Log::RemoveListener(&Hear);
  Log::AddListener(&Hear);
}

std::vector<LogHistory::Line> LogHistory::Latest(int wanted) {
  std::lock_guard lock(mutex);
  return {lines.end() - std::min<long>(wanted, long(lines.size())), lines.end()};
}

long long LogHistory::Count() {
  std::lock_guard lock(mutex);
  return count;
}

std::string LogHistory::Text() {
  std::string text;
  for (auto& line : Latest(MaxLines)) text += line.text + "\n";
  return text;
}

void QXBaseDebuggingUtilities::ShareCmsBackendData() {
  QXBaseNativeSharing::Instance().Share(QXBaseDataFetcherUrlManager::GetCachedFirstSucceedRequestUrl() + "\n" +
                                        QXBaseDataFetcher::Instance().FetchedDataUrl + "\n" + QXModulesDataServices::LatestBackendData);
}
void QXBaseDebuggingUtilities::ShareConsoleLogs() { QXBaseNativeSharing::Instance().Share(LogHistory::Text()); }

}  // namespace QX::Base
