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

/// Asks the backend for its configuration: both regions at once the first time, and afterwards the one that
/// answered first. The first answer that arrives whole decides, whatever it says, and the other region isn't
/// waited for. Nothing is tried again here.
class QXBaseDataFetcher : public Component {
  NAMED(QXBaseDataFetcher, Component, "QX.Base.Core.QXBaseDataFetcher")
 public:
  enum class QXBaseDataFetcherState { None, Fetching, Retrying, Failed, Completed };
  static constexpr size_t LongestAnswer = 256 << 10;  ///< bytes, unpacked; a longer one counts as none
  static QXBaseDataFetcher& Instance();

  Event<std::string> OnDataFetchComplete;  ///< the answer
  Event<int> OnDataFetchFailure;           ///< the backend's code; -1 when no readable answer came
  std::string FetchedDataUrl;              ///< who gave the last good answer

  void FetchData(bool isForced);  ///< forced: also while a fetch is under way, which ends then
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
  int fetchNumber = 0;  // goes with each request, so that late answers to an earlier fetch are known
  std::vector<std::shared_ptr<QXWebRequest>> requests;
  std::vector<std::string> pendingRequests;  // regions
  static inline Ref<QXBaseDataFetcher> instance;
};

}  // namespace QX::Base
