/*
 * Puts the module's event and property calls in front of a MixpanelClient, the component that
 * collects and posts the events. QXAnalytics calls Initialize at start-up if the settings and the
 * user's answers permit it, and then hands this object to the privacy controller as an
 * IOptOutable. When the answers change, QXAnalytics calls Silence if IsOptedOut is true or if
 * analytics are refused as a whole.
 */
#pragma once
#include <memory>

#include "QXAnalytics/MixpanelSDK/MixpanelClient.h"
#include "QXAnalytics/privacy/IOptOutable.h"
#include "QXBase/analytics/AnalyticsParameters.h"

namespace QX::Analytics {

class MixpanelOptOutHandler;

/// Sends events to the analytics service Mixpanel. OptOut asks the maker's backend to erase the collected data.
class MixpanelAnalyticsManager : public IOptOutable {
 public:
  static constexpr const char* ClassName = "MixpanelAnalyticsManager";
  MixpanelAnalyticsManager();
  // Must be defined where MixpanelOptOutHandler is a complete class. This header only declares
  // that class, and `optOutHandler` can't delete an object of an incomplete type.
  ~MixpanelAnalyticsManager() override;
  void Initialize();
  void LogEvent(const std::string& eventName);
  void LogEvent(const std::string& eventName, const AnalyticsParameters& parameters);
  void StartTimedEvent(const std::string& eventName);
  void StopTimedEvent(const std::string& eventName);
  void ClearTimedEvent(const std::string& eventName);
  void ClearAllCurrentTimeEvents();
  void RegisterSuperPropertyOnce(const std::string& propertyName, const AnalyticsValue& propertyObject);
  void RegisterSuperProperty(const std::string& propertyName, const AnalyticsValue& propertyObject);
  void UnregisterSuperProperty(const std::string& propertyName);
  bool IsOptedOut() const override;
  void OptOut() override;
  std::string ServiceClassName() const override { return ClassName; }
  void Silence();

  static Json ConvertObjectToValue(const AnalyticsValue& value);
  static Json ConvertDictionaryToValue(const AnalyticsParameters& parameters);

 private:
  void HandleOnTestModeToggled(bool isEnabled);
  void HandleOnErased(bool accepted);
  /// If the service is initialised, logs the line and returns true.
  bool Note(const std::string& line) const;
  MixpanelClient& Client();
  bool isInitialized = false, isActualTrackEnabled = true;
  std::string appToken;
  Ref<MixpanelClient> client;
  std::unique_ptr<MixpanelOptOutHandler> optOutHandler;
};

}  // namespace QX::Analytics
