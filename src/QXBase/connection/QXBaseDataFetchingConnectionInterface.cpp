/*
 * Translates the global data fetch events into the connection events that the manager listens to.
 * A failure leads either to a popup or to a silent retry, and both ask for a new fetch by
 * publishing OnDataReFetchRequestedEvent. The result of that fetch comes back through the same
 * subscriptions, so the cycle goes on until success, refusal, cancellation or the retry limit.
 * Each of these ends unsubscribes first, and so the outcome is final.
 */
#include "QXBase/connection/QXBaseDataFetchingConnectionInterface.h"

#include "QXBase/QXBase.h"
#include "QXBase/connection/QXBaseConnectionAnalyticsLogger.h"
#include "QXBase/connection/QXBaseConnectionErrors.h"
#include "QXBase/connection/QXBaseConnectionLocalizedMessages.h"
#include "QXBase/connection/QXBaseConnectionLogger.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"

namespace QX::Base {
namespace {

using Self = QXBaseDataFetchingConnectionInterface;
void LogLine(const std::string& message) { QXBaseConnectionLogger::Log("QXBaseDataFetchingConnectionInterface", message); }
void RequestRefetch() { QXBaseEventAggregator::GetEvent<OnDataReFetchRequestedEvent>().Publish(); }

}  // namespace

Self::QXBaseDataFetchingConnectionInterface()
    : isConnectionScreenShown(QXBase::Instance().RuntimeCoreData.baseInformationData.showConnectionScreen) {
  QXBaseEventAggregator::GetEvent<OnDataFetchStartedEvent>().Subscribe(this, &Self::HandleOnDataFetchStarted);
  QXBaseEventAggregator::GetEvent<OnDataFetchFailureEvent>().Subscribe(this, &Self::HandleOnDataFetchFailure);
  QXBaseEventAggregator::GetEvent<OnDataFetchedEvent>().Subscribe(this, &Self::HandleOnDataFetched);
  QXBaseEventAggregator::GetEvent<OnDataFetchNotAllowedEvent>().Subscribe(this, &Self::HandleOnDataFetchNotAllowed);
}

void Self::Unsubscribe() {
  QXBaseEventAggregator::GetEvent<OnDataFetchStartedEvent>().Unsubscribe(this, &Self::HandleOnDataFetchStarted);
  QXBaseEventAggregator::GetEvent<OnDataFetchFailureEvent>().Unsubscribe(this, &Self::HandleOnDataFetchFailure);
  QXBaseEventAggregator::GetEvent<OnDataFetchedEvent>().Unsubscribe(this, &Self::HandleOnDataFetched);
  QXBaseEventAggregator::GetEvent<OnDataFetchNotAllowedEvent>().Unsubscribe(this, &Self::HandleOnDataFetchNotAllowed);
}

void Self::HandleOnDataFetchStarted() {
  // Retries start new fetches, but the flag keeps them from being reported as another start.
  if (!std::exchange(hasReportedStart, true)) OnDataFetchingStarted();
}

void Self::HandleOnDataFetched() {
  Unsubscribe();
  OnReadyToGoOnline(this);
}

// Gives up without a question or a retry, unlike an ordinary failure.
void Self::HandleOnDataFetchNotAllowed() { GiveUp(QXBaseConnectionErrors::DataFetchNotAllowed); }

void Self::GiveUp(const std::string& reason) {
  // Comes before the report, so that fetch events raised while listeners react no longer reach
  // this object.
  Unsubscribe();
  OnFailedToConnectOnline(this, reason);
}

void Self::HandleOnDataFetchFailure(int code) {
  QXBaseConnectionAnalyticsLogger::LogConnectionToQXBackendError(code);
  isConnectionScreenShown ? RequestTryAgainPopup(code) : RetryInBackground();
}

void Self::RetryInBackground() {
  // The first six failures each request another fetch, and the seventh gives up. The counter isn't
  // reset in between.
  if (silentAttempts == MaxDataFetchingAttempts) {
    LogLine("Data fetching retry limit reached, no more retrying, going offline.");
    return GiveUp(QXBaseConnectionErrors::ConnectToQXBackendFailed);
  }
  // Counted before the request, so that a failure reported during Publish already sees the new
  // number.
  ++silentAttempts;
  LogLine("Data fetching failed, will retry in background. Retry Count: " + std::to_string(silentAttempts));
  RequestRefetch();
}

void Self::RequestTryAgainPopup(int code) {
  TryAgainConnectionPopupConfig config;
  config.Message = QXBaseConnectionLocalizedMessages::ConnectToQXBackendFailedPopupMessage();
  // Joins the prefix and the error code, so code 503 gives "BaseCDF503".
  config.Watermark = QXBaseConnectionErrors::DataFetchingErrorPrefix + std::to_string(code);
  config.PopupReason = QXBaseConnectionErrors::ConnectToQXBackendFailed;
  config.CancelButtonText = QXBaseConnectionLocalizedMessages::PlayOffline();
  // Counts popups when they are shown, not when they are requested. The manager sends this count
  // to analytics when the outcome is clear.
  config.PopupShownCallback = [this] {
    ++TryAgainPopupShowCount;
    QXBaseConnectionAnalyticsLogger::LogConnectionToQXBackendFailedPopup();
  };
  config.TryAgainCallback = [this](bool tryAgain) { HandleOnPopupClosed(tryAgain); };
  OnTryAgainPopupRequested(this, config);
}

void Self::HandleOnPopupClosed(bool tryAgain) {
  // Keeps the subscriptions, since the answer to the new fetch must still arrive here. Popups can
  // be repeated without a limit, unlike silent retries.
  if (tryAgain) return RequestRefetch();
  QXBaseConnectionAnalyticsLogger::LogConnectionOfflineModeSelected(QXBaseConnectionErrors::ConnectToQXBackendCanceledByUser);
  GiveUp(QXBaseConnectionErrors::ConnectToQXBackendCanceledByUser);
}

}  // namespace QX::Base
