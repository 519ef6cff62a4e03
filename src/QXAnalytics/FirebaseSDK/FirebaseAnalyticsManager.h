/*
 * Declares the manager for Firebase events and the interface through which it reaches a phone's
 * library. The manager owns one interface object at a time, created by Initialize or supplied
 * through UsePlatform. Calls are passed on only while the manager is initialized and such an
 * object exists.
 */
#pragma once
#include <memory>

#include "QXAnalytics/privacy/IOptOutable.h"
#include "QXBase/analytics/AnalyticsParameters.h"

namespace QX::Analytics {

/// Interface to the phone's Firebase library. The game comes without that library, so these functions do nothing.
struct IFirebasePlatform {
  // Must be virtual, because the manager deletes the platform's object through a pointer to this
  // base type.
  virtual ~IFirebasePlatform() = default;
  virtual void Initialize() {}
  virtual void SetAnalyticsCollectionEnabled(bool /*enabled*/) {}
  // The second argument is an empty text for an event without parameters.
  virtual void LogEvent(const std::string& /*eventName*/, const std::string& /*jsonParameters*/) {}
  virtual void SetUserID(const std::string& /*userId*/) {}
  virtual void SetUserProperty(const std::string& /*propertyName*/, const std::string& /*propertyValue*/) {}
};
struct QXAnalyticsFirebasePlatformAndroid : IFirebasePlatform {
  static constexpr const char* JavaClassName = "com.brollo.firebase.QXAnalytics_Firebase";
};
struct QXAnalyticsFirebasePlatformIOS : IFirebasePlatform {};

class FirebaseAnalyticsManager : public IOptOutable {
 public:
  static constexpr const char* ClassName = "FirebaseAnalyticsManager";
  void Initialize();
  void LogEvent(const std::string& eventName, const AnalyticsParameters& parameters = {});
  // Both checks are needed, since the manager can be initialized in the editor without an
  // interface. An ID that comes too early is dropped, not kept for later.
  void SetUserID(const std::string& userId) { if (isInitialized && firebasePlatform) firebasePlatform->SetUserID(userId); }
  void SetUserProperty(const std::string& propertyName, const std::string& propertyValue) {
    if (isInitialized && firebasePlatform) firebasePlatform->SetUserProperty(propertyName, propertyValue);
  }
  bool IsOptedOut() const override;
  void OptOut() override;  ///< always succeeds
  std::string ServiceClassName() const override { return ClassName; }
  void Silence();
  // In the editor, Initialize leaves this object in place. On iOS and Google platforms it replaces
  // the object, unless the user has opted out.
  void UsePlatform(std::unique_ptr<IFirebasePlatform> platform) { firebasePlatform = std::move(platform); }  ///< for tests

 private:
  bool isInitialized = false;
  std::unique_ptr<IFirebasePlatform> firebasePlatform;
};

}  // namespace QX::Analytics
