#pragma once
#include <memory>
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Base {

class QXWebRequest;
struct QXBaseDataFetcherResponse;
struct QXWebRequestResponseData;

/// Asks the Chinese and the global backend for the configuration. The first complete answer counts, even if it contains an error
/// code. After a success, later fetches only ask the backend that answered. Failed fetches aren't repeated.
class QXBaseDataFetcher : public Component {
  NAMED(QXBaseDataFetcher, Component, "QX.Base.Core.QXBaseDataFetcher")
 public:
  enum class QXBaseDataFetcherState { None, Fetching, Retrying, Failed, Completed };
  static constexpr size_t LongestAnswer = 256 << 10;  ///< In bytes, after unpacking. A longer answer counts as a failed request.
  static QXBaseDataFetcher& Instance();

  Event<std::string> OnDataFetchComplete;  ///< raised with the backend's answer
  Event<int> OnDataFetchFailure;           ///< raised with the backend's error code, or -1 without a readable answer
  std::string FetchedDataUrl;              ///< the address that sent the last successful answer

  /// Ignored while a fetch is running. With `isForced`, the fetch starts again instead.
  void FetchData(bool isForced);
  bool IsCompleted() const { return AssertState(QXBaseDataFetcherState::Completed); }
  bool IsFetching() const { return AssertState(QXBaseDataFetcherState::Fetching) || AssertState(QXBaseDataFetcherState::Retrying); }
  bool AssertState(QXBaseDataFetcherState is) const { return state == is; }

 private:
  void StartRequest(const std::string& region, const std::string& url);
  void StopRequests();
  void HandleOnDataRequestDone(const QXWebRequestResponseData& response);
  void HandleOnAnswer(const std::string& region, const QXWebRequestResponseData& response);
  void HandleOnEnvelope(const std::string& region, const std::string& url, const std::string& answer, const QXBaseDataFetcherResponse& envelope);
  void Fail(int code);

  QXBaseDataFetcherState state = QXBaseDataFetcherState::None;
  int fetchNumber = 0;  // number of the current fetch; answers to the requests of earlier fetches are ignored
  std::vector<std::shared_ptr<QXWebRequest>> requests;
  std::vector<std::string> pendingRequests;  // regions whose backends haven't answered yet
  static inline Ref<QXBaseDataFetcher> instance;
};

}  // namespace QX::Base
