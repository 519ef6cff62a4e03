#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::WeChat {

/// Sends requests about binding the user's account to the messaging app.
class QXWeChatDataAccountBindingRequestProcessor {
 public:
  static constexpr const char* ClassName = "QXWeChatDataAccountBindingRequestProcessor";
  Event<bool> OnWeChatAccountBindingStatusUpdated;             ///< true if the account is bound
  /// Called with the QR code's expiry time, in the server's format, and its picture, which is empty after a failure.
  Event<long long, std::string> OnGetTempQRCodeRequestComplete;
  Event<bool, std::string> OnWeChatAccountBindingComplete;     ///< success, and the key of an error message
  Event<bool> OnWeChatAccountUnBindingComplete;
  void RequestGetWeChatBindingStatus(const std::string& token);
  void RequestGetTempQRCode(const std::string& token);
  void RequestWeChatAccountBinding(const std::string& weChatCode, const std::string& accountToken);
  void RequestWeChatAccountUnBinding(const std::string& accountToken);

 private:
  void RequestGetTempQRCodeImage(const std::string& url);
  long long tempQRCodeExpireTime = 0;
};

/// Handles requests to bind the user's account to the messaging app. It must exist until the game ends, as web requests refer to
/// it.
class QXWeChatAccountBindingManager {
 public:
  static constexpr const char* ProviderKey = "WeChat";
  QXWeChatAccountBindingManager() = default;
  QXWeChatAccountBindingManager(const QXWeChatAccountBindingManager&) = delete;
  ~QXWeChatAccountBindingManager();
  void Initialize(int boundCheckTimes, int boundCheckInterval);
  void AccountBindingCanceled();

 private:
  void HandleOnStatusRequested(std::string provider, std::string token);
  void HandleOnQRCodeRequested(std::string provider, std::string token);
  void HandleOnBindingRequested(std::string provider, std::string token);
  void HandleOnUnBindingRequested(std::string provider, std::string token);
  void HandleOnOpenAppRequested(std::string provider);
  void HandleOnStatus(bool isBound);
  void HandleOnQRCode(long long expiry, std::string image);
  void HandleOnBound(bool success, std::string messageKey);
  void HandleOnUnBound(bool success);
  template <class Do> void ForEachRequest(Do act);
  QXWeChatDataAccountBindingRequestProcessor requestProcessor;
  int boundCheckTimes = 0, boundCheckInterval = 0;
  bool isInitialized = false;
};

}  // namespace QX::WeChat
