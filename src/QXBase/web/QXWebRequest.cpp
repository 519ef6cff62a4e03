/*
 * Takes one web request from its configuration to its final result. Create builds the HttpRequest
 * and, with AutoStart, passes the object to QXWebRequestManager, which calls Send once there is a
 * free place and Step in its updates. Step completes a finished request or checks whether it has
 * stalled; a stalled one is aborted, built anew and sent again until the attempts are used up.
 * requestState decides which calls take effect: StartRequest needs None, while StopRequest and
 * Step need Pending.
 */
#include "QXBase/web/QXWebRequest.h"

#include "QXBase/QXBaseTestMode.h"
#include "QXBase/utilities/IsBlank.h"
#include "QXBase/web/QXWebRequestLogger.h"
#include "QXBase/web/QXWebRequestManager.h"
#include "engine/data/LetterCase.h"
#include "engine/time/Time.h"

namespace QX::Base {
namespace {

constexpr const char* Name = "QXWebRequestInternal";
constexpr const char* ForcedRegionParameter = "forcedregion";

/// Returns the address for the log, without its query, which may contain secrets.
std::string Shown(const std::string& url) { return url.substr(0, url.find('?')); }

}  // namespace

QXWebRequest::Configuration QXWebRequest::GetRequestConfiguration(std::string url, Headers headers) {
  return {.Url = std::move(url), .Headers = std::move(headers), .RequestType = "GET"};
}
QXWebRequest::Configuration QXWebRequest::PictureRequestConfiguration(std::string url) {
  // 8 << 20 is 8 MiB, as pictures need more than the default of 8 << 10, which is 8 KiB.
  return {.Url = std::move(url), .RequestType = "GET", .MostBytes = 8 << 20, .MayChangeServer = true};
}
QXWebRequest::Configuration QXWebRequest::PostRequestConfiguration(std::string url, Headers headers, std::string body, std::string contentType) {
  return {.Url = std::move(url), .Headers = std::move(headers), .RequestType = "POST", .RequestBody = std::move(body),
          .ContentType = std::move(contentType)};
}
QXWebRequest::Configuration QXWebRequest::PostRequestConfiguration(std::string url, Headers headers, std::vector<HttpRequest::Part> formData) {
  return {.Url = std::move(url), .Headers = std::move(headers), .RequestType = "POST", .FormData = std::move(formData)};
}

std::shared_ptr<QXWebRequest> QXWebRequest::Create(Configuration configuration) {
  // StartRequest calls shared_from_this, which works only if a shared_ptr already owns the object.
  const std::shared_ptr<QXWebRequest> made(new QXWebRequest(std::move(configuration)));
  const auto region = QXBaseTestMode::Instance().ForcedRegion();
  if (region != QXBaseTestModeForcedRegion::None) made->forcedRegion = {{ForcedRegionParameter, LowerCase(NameOf(region))}};
  made->Build();
  if (made->configuration.AutoStart) made->StartRequest();
  return made;
}

void QXWebRequest::Build() {
  // Each attempt gets a new HttpRequest, so no progress, response or error of an aborted one is
  // left over.
  request = std::make_shared<HttpRequest>();
  request->url = configuration.Url;
  request->method = configuration.RequestType;
  request->headers = configuration.Headers;
  request->mostBytes = configuration.MostBytes;
  request->mayChangeServer = configuration.MayChangeServer;
  request->timeout = 0;  // no time limit as long as there is progress
  if (configuration.RequestType == "POST") {
    request->parts = configuration.FormData;
    request->body = configuration.RequestBody;
    if (request->parts.empty() && !request->body.empty()) request->headers.emplace_back("Content-Type", configuration.ContentType);
  }
  if (forcedRegion.empty()) return;
  // Only the HttpRequest gets the longer address. configuration.Url stays as the caller gave it,
  // so a restart adds the parameter to the plain address again.
  request->url = QXWebRequestUtils::AddParametersToUrl(request->url, forcedRegion);
  QXWebRequestLogger::Log(Name, "Added \"forcedregion\" parameter with a value of \"" + forcedRegion[0].second +
                                    "\" to the request: " + Shown(request->url));
}

void QXWebRequest::StartRequest() {
  if (requestState != QXWebRequestState::None) return;
  requestState = QXWebRequestState::Pending;
  QXWebRequestManager::Instance().StartRequest(shared_from_this());
}

void QXWebRequest::StopRequest() {
  if (requestState != QXWebRequestState::Pending) return;
  const auto self = shared_from_this();  // keeps this object alive, as the manager may have the last reference
  requestState = QXWebRequestState::None;
  QXWebRequestManager::Instance().StopRequest(*this);
  request->Abort();
}

void QXWebRequest::Send() {
  // The counter rises after its use, so the three attempts may stall for 8, 12 and 16 seconds.
  requestTimeOutDuration = float(RequestTimeOut + 4 * requestAttempts++);
  // Differs from any count from 0 upwards, so the first check sees a change and begins timing at
  // 0.
  lastProgress = -1;
  stalledFor = 0;
  Http::Send(request);
}

void QXWebRequest::Step() {
  if (requestState != QXWebRequestState::Pending) return;
  if (request->done) {
    // Set before the listeners run, so a call of StopRequest or StartRequest from them does
    // nothing.
    requestState = QXWebRequestState::Completed;
    if (!request->error.empty())
      QXWebRequestLogger::LogError(Name, std::string("IsNetworkError: ") + (request->status == 0 ? "True" : "False") + " | IsHttpError: " +
          (request->status >= 400 ? "True" : "False") + " | ErrorInfo: " + request->error + " | Url: " + Shown(request->url));
    else
      QXWebRequestLogger::Log(Name, "Url: " + Shown(request->url) + " | Response Code:" + std::to_string(request->status) +
          " | Response Data: " + std::to_string(request->response.size()) + " bytes");
    // Must follow the log message, as Complete moves the response away and its size would be lost.
    Complete();
  } else if (UpdateStalled()) {
    OnStalled();
  }
}

bool QXWebRequest::UpdateStalled() {
  // exchange stores the new count and returns the previous one. If they are equal, the time is
  // added; a change sets it back to 0.
  stalledFor = std::exchange(lastProgress, request->moved) == request->moved ? stalledFor + Time::RealDelta() : 0;
  return stalledFor >= requestTimeOutDuration;
}

void QXWebRequest::OnStalled() {
  requestState = QXWebRequestState::Timeout;
  request->Abort();
  // Send has already counted the current attempt, so the value is 3 when the third one stalls.
  if (requestAttempts >= RequestAttemptsLimit) {
    request->error = "no progress for " + std::to_string(int(requestTimeOutDuration)) + " seconds";
    return Complete();
  }
  // Has to be Pending again before the listeners are called, otherwise StopRequest would return
  // early and the request would be sent again.
  requestState = QXWebRequestState::Pending;
  QXWebRequestLogger::Log(Name, "Request timed out and will restart. Restart count: " + std::to_string(requestAttempts) +
                                    ". Url: " + Shown(configuration.Url));
  OnRequestWillRestart(requestAttempts);
  if (requestState != QXWebRequestState::Pending) return;  // a listener has stopped the request
  Build();
  Send();
}

void QXWebRequest::Complete() {
  // The manager drops its reference in the next call, which may be the last one. This one keeps
  // the object alive until the listeners have returned.
  const auto self = shared_from_this();
  QXWebRequestManager::Instance().HandleOnRequestDone(*this);
  QXWebRequestResponseData response;
  response.ResponseCode = request->status;
  response.RequestUrl = configuration.Url;
  response.UriData = request->url;
  response.HasError = !IsBlank(request->error);
  response.ErrorMessage = request->error;
  response.ResponseHeaders = request->responseHeaders;
  // Moved, not copied: listeners have to read Body, not the response in WebRequest.
  response.Body = std::move(request->response);
  response.CustomData = configuration.CustomData;
  response.WebRequest = request;
  // Must come after Url and CustomData have been copied into the response.
  configuration = {};
  OnRequestDone(response);
}

}  // namespace QX::Base
