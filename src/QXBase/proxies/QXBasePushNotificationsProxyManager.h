#pragma once
#include <functional>
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Event.h"

namespace QX::Base {

/// Interface of a module that receives push notifications.
struct IQXBasePushNotificationsProxy {
  using OnComplete = std::function<void(bool success, int code)>;
  virtual ~IQXBasePushNotificationsProxy() = default;
  Event<std::string, std::string> OnPushNotificationReceived, OnPushNotificationOpened;
  virtual void RegisterUserForPushNotifications(const std::string& userId, OnComplete onComplete) = 0;
  virtual void UnregisterUserForPushNotifications(const std::string& userId, OnComplete onComplete) = 0;
};

/// Gives access to the module for push notifications. Without such a module, `onComplete` is never called.
class QXBasePushNotificationsProxyManager {
 public:
  using OnComplete = IQXBasePushNotificationsProxy::OnComplete;
  static QXBasePushNotificationsProxyManager& Instance();
  /// Called with the notification's key and data.
  Event<std::string, std::string> OnPushNotificationReceived, OnPushNotificationOpened;
  void Initialize();
  void RegisterUserForPushNotifications(const std::string& userId, OnComplete onComplete);
  void UnregisterUserForPushNotifications(const std::string& userId, OnComplete onComplete);

 private:
  bool isInitialized = false;
  std::unique_ptr<IQXBasePushNotificationsProxy> proxy;
};

}  // namespace QX::Base
