/*
 * Fetches the configuration from one or two backends and raises one event with the first complete
 * answer or the error. FetchData starts the requests, HandleOnDataRequestDone separates answers
 * from failures, HandleOnAnswer lets another thread read the envelope, and HandleOnEnvelope
 * reports the result on the main thread. The fetch number travels with each request and with the
 * reading job, so that results of an earlier fetch are dropped.
 */
#include "QXBase/backend/QXBaseDataFetcher.h"

#include <stdexcept>

#include "QXBase/Single.h"
#include "QXBase/backend/QXBaseDataFetcherResponse.h"
#include "QXBase/backend/QXBaseDataFetcherUrlManager.h"
#include "QXBase/threads/QXBaseThreadManager.h"
#include "QXBase/web/QXWebRequest.h"
#include "common/logging/QXLogger.h"

namespace QX::Base {
namespace {

using Urls = QXBaseDataFetcherUrlManager;

void LogLine(const std::string& message) { QXLogger::Log("<color=red>QXBaseDataFetcher</color>", message); }

/// Returns the host and the port, such as "127.0.0.1:8080".
std::string AuthorityOf(const std::string& url) {
  const auto from = url.find("://");
  return from == url.npos ? "" : url.substr(from + 3, url.find_first_of("/?#", from + 3) - from - 3);
}

// Parse's exceptions end here. The default response has the code NoData, so HandleOnEnvelope
// treats an unreadable answer as a failure.
QXBaseDataFetcherResponse ReadEnvelope(const std::string& body) {
  try {
    return QXBaseDataFetcherResponse::Parse(body);
  } catch (const std::exception& e) {
    LogLine(std::string("Error trying to parse response from backend: ") + e.what());
    return {};
  }
}

}  // namespace

QXBaseDataFetcherResponse QXBaseDataFetcherResponse::Parse(const std::string& body) {
  std::string error;
  const auto json = Json::Parse(body, &error);
  if (!json) throw std::invalid_argument(error);
  if (!json->IsObject()) throw std::invalid_argument("the response is no JSON object");
  const Json& code = (*json)["code"];
  if (!code.IsNull() && !code.IsNumber()) throw std::invalid_argument("\"code\" is no number");
  return {(*json)["msg"].Text(), (*json)["message"].Text(), code.Int(QXBaseDataFetcherResponseCode::NoData)};
}

QXBaseDataFetcher& QXBaseDataFetcher::Instance() { return SingleComponent(instance); }

void QXBaseDataFetcher::FetchData(bool isForced) {
  // Only a running fetch blocks the call. After a success or a failure, a new fetch starts even
  // without isForced.
  if (AssertState(QXBaseDataFetcherState::Fetching) && !isForced) return;
  if (IsFetching()) StopRequests();
  state = QXBaseDataFetcherState::Fetching;
  ++fetchNumber;
  // After a failed fetch, the finished requests are still in this list.
  requests.clear();
  pendingRequests.clear();
  // With a remembered region there is one request, so its failure ends the fetch. Fail then
  // forgets the region, and the next fetch asks both backends again.
  if (const std::string cached = Urls::GetCachedFirstSucceedRequestUrl(); !cached.empty()) {
    LogLine("Starting data fetching from <color=yellow>Cached</color> url: " + cached);
    return StartRequest(Urls::GetCachedRegionCode(), cached);
  }
  if (const std::string china = Urls::GetCNUrl(); !china.empty()) {
    LogLine("Starting data fetching from <color=red>CN</color> url: " + china);
    StartRequest(Urls::CNRegionCode, china);
  }
  if (const std::string global = Urls::GetUSUrl(); !global.empty()) {
    LogLine("Starting data fetching from <color=cyan>US</color> url:" + global);
    StartRequest(Urls::USRegionCode, global);
  }
}

void QXBaseDataFetcher::StartRequest(const std::string& region, const std::string& url) {
  pendingRequests.push_back(region);
  auto configuration = QXWebRequest::GetRequestConfiguration(url);
  configuration.MostBytes = LongestAnswer;
  configuration.MayChangeServer = true;
  // Gives "3 CN" for the third fetch, for example. HandleOnDataRequestDone splits it at the first
  // blank, so the number must come first.
  configuration.CustomData = std::to_string(fetchNumber) + " " + region;
  requests.push_back(QXWebRequest::Create(std::move(configuration)));
  requests.back()->OnRequestDone.Add(this, &QXBaseDataFetcher::HandleOnDataRequestDone);
}

void QXBaseDataFetcher::StopRequests() {
  // The exchange empties the member before the loop. The handler is removed before the request is
  // stopped, so nothing that stopping may raise gets back to this object.
  for (auto& request : std::exchange(requests, {})) {
    request->OnRequestDone.Remove(this, &QXBaseDataFetcher::HandleOnDataRequestDone);
    request->StopRequest();
  }
}

void QXBaseDataFetcher::HandleOnDataRequestDone(const QXWebRequestResponseData& response) {
  const auto blank = response.CustomData.find(' ');
  const bool isLate = response.CustomData.substr(0, blank) != std::to_string(fetchNumber);
  if (isLate || IsCompleted()) return;
  const std::string region = response.CustomData.substr(blank + 1);
  if (!response.HasError) return HandleOnAnswer(region, response);
  LogLine("Unable to fetch the " + region + " data, no more retrying.");
  std::erase(pendingRequests, region);
  // If CN fails while US is still running, US remains in the list and the fetch goes on. Only the
  // failure of the last region ends it.
  if (!pendingRequests.empty()) return;
  state = QXBaseDataFetcherState::Failed;
  Fail(QXBaseDataFetcherResponseCode::NoData);
}

void QXBaseDataFetcher::HandleOnAnswer(const std::string& region, const QXWebRequestResponseData& response) {
  LogLine("Data fetched!");
  // A complete answer settles the fetch before its code is known, so the state remains Completed
  // even if the envelope holds an error.
  state = QXBaseDataFetcherState::Completed;
  StopRequests();  // also stops the request to the other region, as only a few requests can run at the same time
  // Reading the answer can take a second, so another thread does it.
  QXBaseThreadManager::RunAsync([region, fetch = fetchNumber, url = response.UriData, answer = response.TextData()] {
    // Runs on the other thread, so it uses only the captured copies and no members.
    const auto envelope = ReadEnvelope(answer);
    // The component may be gone, or a newer fetch may have begun, while the answer was read. Both
    // are checked on the main thread, just before the result is used.
    QXBaseThreadManager::QueueOnMainThread([=] {
      if (instance && instance->fetchNumber == fetch) instance->HandleOnEnvelope(region, url, answer, envelope);
    });
  });
}

void QXBaseDataFetcher::HandleOnEnvelope(const std::string& region, const std::string& url, const std::string& answer,
                                         const QXBaseDataFetcherResponse& envelope) {
  if (envelope.code != QXBaseDataFetcherResponseCode::Success) {
    LogLine("Error received from backend data: " + std::to_string(envelope.code) + " - " + envelope.msg + " - " + envelope.message);
    return Fail(envelope.code);
  }
  LogLine("Valid response received from: " + AuthorityOf(url));
  // The address and the region are stored before the event, so listeners already find them and may
  // start another fetch.
  FetchedDataUrl = url;
  pendingRequests.clear();
  Urls::CacheFirstSucceedRequestUrl(region);
  OnDataFetchComplete(answer);
}

/// Ends a failed fetch. Listeners may start the next one immediately, so the event comes last.
void QXBaseDataFetcher::Fail(int code) {
  pendingRequests.clear();
  Urls::ClearCachedFirstSucceedRequestUrl();
  OnDataFetchFailure(code);
}

}  // namespace QX::Base
