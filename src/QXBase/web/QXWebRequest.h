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

/// What came of a request.
struct QXWebRequestResponseData {
  long long ResponseCode = 0;  ///< 0 when no answer came
  std::string RequestUrl;      ///< as it was asked for
  std::string UriData;         ///< as it was sent
  bool HasError = false;
  std::string ErrorMessage;
  std::vector<std::pair<std::string, std::string>> ResponseHeaders;
  SharedBytes Body;
  const std::string& TextData() const { return Body; }
  const SharedBytes& BinaryData() const { return Body; }      ///< the same bytes
  std::shared_ptr<Texture> TextureData;                       ///< for callers that make one
  std::string CustomData;      ///< the caller's own, from the configuration
  std::shared_ptr<HttpRequest> WebRequest;
};

/// One request through the framework's queue: at most 6 run at once, one that makes no progress is tried three
/// times, and its caller hears one outcome, never before the next frame.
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
    std::string RequestBody, ContentType;     ///< of a POST
    std::vector<HttpRequest::Part> FormData;  ///< sent instead of the body, when there is any
    size_t MostBytes = 8 << 10;               ///< a longer answer, unpacked, counts as none; services say all in less
    bool MayMove = false;                     ///< to another server, as HttpRequest's
  };
  using Headers = std::vector<std::pair<std::string, std::string>>;
  static Configuration GetRequestConfiguration(std::string url, Headers headers = {});
  static Configuration PictureRequestConfiguration(std::string url);
  static Configuration PostRequestConfiguration(std::string url, Headers headers, std::string body, std::string contentType);
  static Configuration PostRequestConfiguration(std::string url, Headers headers, std::vector<HttpRequest::Part> formData);

  enum class QXWebRequestState { None, Pending, Timeout, Completed };
  static constexpr int RequestTimeOut = 8;        ///< seconds without progress, 4 more with each attempt
  static constexpr int RequestAttemptsLimit = 3;

  static std::shared_ptr<QXWebRequest> Create(Configuration configuration);
  Event<const QXWebRequestResponseData&> OnRequestDone;
  Event<int> OnRequestWillRestart;  ///< how many attempts were made
  void StartRequest();
  void StopRequest();               ///< no outcome comes then

 private:
  friend class QXWebRequestManager;
  explicit QXWebRequest(Configuration configuration) : configuration(std::move(configuration)) {}
  void Build();
  void Send();
  void Step();  ///< once a frame while it runs
  bool IsStalled();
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
