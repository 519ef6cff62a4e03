/*
 * Splits an opt-out request into a shared part, which sends it and judges the answer, and two
 * subclasses, which supply the identifiers and the path. A caller builds a subclass with its
 * identifiers and calls OptOut, which fetches the request through the virtual
 * GetPostRequestConfig. The identifiers are const, so another user or app needs another handler.
 */
#pragma once
#include <functional>
#include <optional>
#include <string>

#include "QXBase/web/WebQuestion.h"
#include "common/Prelude.h"
#include "engine/data/Json.h"

namespace QX::Analytics {

/// Asks the maker's backend to erase the user's data in an analytics service. The backend accepts with "code": 0 in its answer.
class OptOutHandler {
 public:
  using Callback = std::function<void(bool accepted)>;
  explicit OptOutHandler(std::string className) : className(std::move(className)) {}
  virtual ~OptOutHandler() = default;
  void OptOut(Callback callback);

 protected:
  /// Returns no value if the request can't be sent.
  virtual std::optional<QXWebRequest::Configuration> GetPostRequestConfig() const = 0;
  // Appends `path` directly to the region's address, so the path brings its own leading slash.
  // Returns no value if the address is missing or isn't https.
  std::optional<QXWebRequest::Configuration> Post(const char* path, const Json& body) const;
  const std::string className;

 private:
  bool IsAccepted(const QXWebRequestResponseData& response) const;
  WebQuestion optOutRequest;
};

class AppsFlyerOptOutHandler : public OptOutHandler {
 public:
  static constexpr const char *ClassName = "AppsFlyerOptOutHandler", *OptOutURL = "/ns/gdpr-erasure/appsflyer";
  // Empty identifiers are accepted here. They are checked when the request is built, and OptOut
  // then reports false.
  AppsFlyerOptOutHandler(std::string appsFlyerId, std::string appID, std::string apiToken)
      : OptOutHandler(ClassName), appsFlyerId(std::move(appsFlyerId)), appID(std::move(appID)), apiToken(std::move(apiToken)) {}

 protected:
  std::optional<QXWebRequest::Configuration> GetPostRequestConfig() const override;

 private:
  const std::string appsFlyerId, appID, apiToken;
};

class MixpanelOptOutHandler : public OptOutHandler {
 public:
  static constexpr const char *ClassName = "MixpanelOptOutHandler", *OptOutURL = "/ns/gdpr-erasure/mixpanel";
  MixpanelOptOutHandler(std::string projectToken, std::string distinctID)
      : OptOutHandler(ClassName), projectToken(std::move(projectToken)), distinctID(std::move(distinctID)) {}

 protected:
  std::optional<QXWebRequest::Configuration> GetPostRequestConfig() const override;

 private:
  const std::string projectToken, distinctID;
};

}  // namespace QX::Analytics
