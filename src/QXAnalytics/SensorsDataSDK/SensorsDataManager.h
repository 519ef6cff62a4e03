#pragma once
#include <functional>
#include <memory>

#include "QXBase/analytics/QXBaseAnalytics.h"
#include "engine/objects/Event.h"

namespace QX::Analytics {

/// Interface to the phone's Sensors Data library. Without parameters, `parametersJSON` is empty.
struct ISensorsDataPlatform {
  virtual ~ISensorsDataPlatform() = default;
  virtual void Initialize(const std::string& /*appName*/, const std::string& /*platform*/, const std::string& /*serverURL*/, bool /*enableDebugging*/) {}
  virtual void LogEvent(const std::string& /*eventName*/, const std::string& /*parametersJSON*/) {}
  virtual void StartTimeTrackingEvent(const std::string& /*eventName*/) {}
  virtual void StopTimeTrackingEvent(const std::string& /*eventName*/, const std::string& /*parametersJSON*/) {}
  virtual void Login(const std::string& /*userId*/, const std::string& /*parametersJSON*/) {}
  virtual void SetUserProperties(const std::string& /*parametersJSON*/) {}
  virtual void SetDynamicSuperProperties(const std::string& /*parametersJSON*/) {}
  virtual void Logout() {}
};
struct SensorsDataIOSPlatform : ISensorsDataPlatform {};

/// Passes all calls except Initialize to the phone's plug-in, which has separate functions for calls with parameters.
class SensorsDataAndroidPlatform : public ISensorsDataPlatform {
 public:
  static constexpr const char* JavaClassName = "com.brollo.sensorsdata.QXAnalyticsSensorsData";
  void LogEvent(const std::string& eventName, const std::string& json) override { Call("Track", "TrackWithProperties", eventName, json); }
  void StartTimeTrackingEvent(const std::string& eventName) override { Call("StartTimeTrackingEvent", "", eventName, ""); }
  void StopTimeTrackingEvent(const std::string& eventName, const std::string& json) override {
    Call("StopTimeTrackingEvent", "StopTimeTrackingEventWithProperties", eventName, json);
  }
  void Login(const std::string& userId, const std::string& json) override { Call("Login", "LoginWithProperties", userId, json); }
  void SetUserProperties(const std::string& json) override { Call("SetProfile", "", json, ""); }
  void SetDynamicSuperProperties(const std::string& json) override { Call("SetDynamicSuperProperties", "", json, ""); }
  void Logout() override;

 private:
  static void Call(const char* plain, const char* withProperties, const std::string& subject, const std::string& json);
};

/// Tells the phone's plug-in whether test mode is on.
struct SensorsDataAndroidTestModeHelper {
  static constexpr const char* JavaClassName = "com.brollo.sensorsdata.QXAnalyticsSensorsDataTestModeHelper";
  static void SaveTestModeEnabledData(bool testModeEnabled);
};

/// The analytics service for users in China. It is only initialised when the backend has reported the country.
class SensorsDataManager : public IQXBaseEventLogger {
 public:
  static constexpr const char* ClassName = "SensorsDataManager";
  Event<bool> OnInitialized;  ///< false: the service stays off
  void Initialize(bool enable);
  void LogEvent(const std::string& eventName) override;
  void LogEvent(const std::string& eventName, const AnalyticsParameters& parameters) override;
  void StartTimedEvent(const std::string& eventName);
  void StopTimedEvent(const std::string& eventName);
  void StopTimedEvent(const std::string& eventName, const AnalyticsParameters& parameters);
  void Login(const std::string& userId);
  void Login(const std::string& userId, const AnalyticsParameters& parameters);
  void SetUserProperties(const AnalyticsParameters& parameters);
  void SetDynamicSuperProperties(const AnalyticsParameters& parameters);
  void Logout();
  void Silence() { isInitialized = false; }

 private:
  /// Logs `line`, and calls `tell` with the phone's library if there is one. Does nothing while the service is off.
  void Tell(const std::string& line, std::function<void(ISensorsDataPlatform&)> tell);
  std::unique_ptr<ISensorsDataPlatform> sensorsDataPlatform;
  bool isInitialized = false;
};

}  // namespace QX::Analytics
