#pragma once
#include <functional>
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Messages from outside, as a module may offer them.
struct IQXBasePushNotificationsProxy {
  using OnComplete = std::function<void(bool success, int code)>;
  virtual ~IQXBasePushNotificationsProxy() = default;
  Event<std::string, std::string> OnPushNotificationReceived, OnPushNotificationOpened;  ///< key and data
  virtual void RegisterUserForPushNotifications(const std::string& userId, OnComplete onComplete) = 0;
  virtual void UnregisterUserForPushNotifications(const std::string& userId, OnComplete onComplete) = 0;
};

/// The way to messages from outside. Without a module for them nothing happens, and nobody is called back.
class QXBasePushNotificationsProxyManager {
 public:
  using OnComplete = IQXBasePushNotificationsProxy::OnComplete;
  static QXBasePushNotificationsProxyManager& Instance();
  Event<std::string, std::string> OnPushNotificationReceived, OnPushNotificationOpened;  ///< key and data
  void Initialize();
  void RegisterUserForPushNotifications(const std::string& userId, OnComplete onComplete);
  void UnregisterUserForPushNotifications(const std::string& userId, OnComplete onComplete);

 private:
  bool isInitialized = false;
  std::unique_ptr<IQXBasePushNotificationsProxy> proxy;
};

}  // namespace QX::Base
