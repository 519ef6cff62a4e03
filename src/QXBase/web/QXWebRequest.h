#pragma once
#include <memory>
#include <string>
#include <utility>
#include <vector>

#include "QXBase/web/QXWebRequestUtils.h"
#include "QXBase/web/SharedBytes.h"
#include "engine/data/Http.h"
#include "engine/objects/Event.h"

namespace engine { class Texture; }

namespace QX::Base {

struct QXWebRequestResponseData {
  long long ResponseCode = 0;  ///< HTTP status code; 0 if there was no response
  std::string RequestUrl;      ///< the address that the caller asked for
  std::string UriData;         ///< the address that was sent, including added parameters
  bool HasError = false;
  std::string ErrorMessage;
  std::vector<std::pair<std::string, std::string>> ResponseHeaders;
  SharedBytes Body;
  const std::string& TextData() const { return Body; }
  const SharedBytes& BinaryData() const { return Body; }
  std::shared_ptr<Texture> TextureData;                       ///< not set by the request; for callers that create a texture
  std::string CustomData;      ///< copied from the configuration
  std::shared_ptr<HttpRequest> WebRequest;
};

/// A web request of the framework. At most 6 requests run at the same time; the others wait. A request that makes no progress is
/// tried three times. OnRequestDone is raised once, with the final result, and never before the next step.
///
///     request = QXWebRequest::Create(QXWebRequest::GetRequestConfiguration(url));
///     request->OnRequestDone.Add(this, &News::OnAnswer);
class QXWebRequest : public std::enable_shared_from_this<QXWebRequest> {
 public:
  struct Configuration {
    std::string Url;
    std::vector<std::pair<std::string, std::string>> Headers;
    std::string RequestType;                  ///< "GET" or "POST"
    std::string CustomData;
    bool AutoStart = true;
    std::string RequestBody, ContentType;     ///< for "POST" only
    std::vector<HttpRequest::Part> FormData;  ///< unless empty, sent instead of RequestBody
    size_t MostBytes = 8 << 10;               ///< largest size of the unpacked response, in bytes; a larger one is an error
    bool MayChangeServer = false;                     ///< allows redirects to another server
  };
  using Headers = std::vector<std::pair<std::string, std::string>>;
  static Configuration GetRequestConfiguration(std::string url, Headers headers = {});
  static Configuration PictureRequestConfiguration(std::string url);
  static Configuration PostRequestConfiguration(std::string url, Headers headers, std::string body, std::string contentType);
  static Configuration PostRequestConfiguration(std::string url, Headers headers, std::vector<HttpRequest::Part> formData);

  enum class QXWebRequestState { None, Pending, Timeout, Completed };
  /// Seconds without progress after which the first attempt ends. Each further attempt gets 4 seconds more.
  static constexpr int RequestTimeOut = 8;
  static constexpr int RequestAttemptsLimit = 3;

  static std::shared_ptr<QXWebRequest> Create(Configuration configuration);
  Event<const QXWebRequestResponseData&> OnRequestDone;
  Event<int> OnRequestWillRestart;  ///< called with the number of attempts so far
  void StartRequest();
  void StopRequest();               ///< OnRequestDone isn't raised then

 private:
  friend class QXWebRequestManager;
  explicit QXWebRequest(Configuration configuration) : configuration(std::move(configuration)) {}
  void Build();
  void Send();
  void Step();  ///< called once per step while the request runs
  bool UpdateStalled();
  void OnStalled();
  void Complete();

  Configuration configuration;
  UrlParameters forcedRegion;
  std::shared_ptr<HttpRequest> request;
  QXWebRequestState requestState = QXWebRequestState::None;
  int requestAttempts = 0;
  float requestTimeOutDuration = RequestTimeOut, stalledFor = 0;
  long long lastProgress = -1;
};

}  // namespace QX::Base
