#pragma once
#include <map>
#include <string>

#include "QXAnalytics/CountedPosts.h"
#include "common/Prelude.h"
#include "engine/data/Json.h"
#include "engine/objects/Component.h"

namespace QX::Analytics {

/// Collects events for Mixpanel and posts them in bundles to the address in the maker's settings.
class MixpanelClient : public Component {
  NAMED(MixpanelClient, Component, "QX.Analytics.MixpanelClient")
 public:
  static constexpr const char* TrackingKey = "Mixpanel.IsTracking";
  static constexpr int MostWaiting = 50;  ///< when this many events wait, they are sent immediately
  std::string runtimeToken, debugToken;
  bool usesDebugToken = false;
  float flushInterval = 60;
  static MixpanelClient* Create();
  static std::string DistinctId();
  void Track(const std::string& eventName, Json properties = Json::Object());
  void StartTimedEvent(const std::string& eventName);
  void ClearTimedEvent(const std::string& eventName) { timers.erase(eventName); }
  void ClearTimedEvents() { timers.clear(); }
  void Register(const std::string& name, Json value) { superProperties.Set(name, std::move(value)); }
  void RegisterOnce(const std::string& name, Json value) { if (!superProperties.Has(name)) Register(name, std::move(value)); }
  void Unregister(const std::string& name) { superProperties.Remove(name); }
  void Stop();            ///< drops all events that haven't reached the server yet
  void OptOutTracking();  ///< stops for good: later events are ignored, too
  void Flush();

  void Update() override;
  void OnPause(bool paused) override { if (paused) Flush(); }

 private:
  const std::string& Token() const { return usesDebugToken && !debugToken.empty() ? debugToken : runtimeToken; }
  CountedPosts posts;
  Json waiting = Json::List(), superProperties = Json::Object();
  std::map<std::string, double> timers;
  float sinceFlush = 0;
};

}  // namespace QX::Analytics
