/*
 * Turns each tracked event into a JSON object, keeps it in `waiting` and posts the whole list as
 * one request. Flush runs when the list is full, when the interval has passed or when the game is
 * paused. The kept answer under TrackingKey decides whether Track accepts events at all.
 */
#include "QXAnalytics/MixpanelSDK/MixpanelClient.h"

#include <ctime>

#include "QXBase/data/SectionText.h"
#include "QXBase/legal/PrivacyAnswers.h"
#include "QXBase/maker/MakerSettings.h"
#include "QXBase/web/UrlText.h"
#include "engine/objects/SceneObject.h"
#include "engine/platform/Platform.h"
#include "engine/time/Time.h"

namespace QX::Analytics {

MixpanelClient* MixpanelClient::Create() {
  auto* home = SceneObject::Create("MixpanelClient");
  home->KeepAcrossScenes();
  return home->Add<MixpanelClient>();
}

std::string MixpanelClient::DistinctId() { return Platform::Current().DeviceId(); }

void MixpanelClient::Track(const std::string& eventName, Json properties) {
  // Without a kept answer, the default 1 lets events through. OptOutTracking keeps a 0.
  if (PrivacyAnswers::Get(TrackingKey, 1) != 1) return;
  // The event's own value wins over a super property of the same name. The three properties set
  // below replace both.
  for (auto& [name, value] : superProperties.Members()) if (!properties.Has(name)) properties.Set(name, value);
  properties.Set("token", Token());
  properties.Set("distinct_id", DistinctId());
  properties.Set("time", static_cast<long long>(std::time(nullptr)));
  // A timer serves one event: started at 100.0 and tracked at 112.5, it gives 12.5 and is removed.
  if (const auto timer = timers.find(eventName); timer != timers.end()) {
    properties.Set("$duration", Time::Real() - timer->second);
    timers.erase(timer);
  }
  waiting.Add(ObjectOf({{"event", eventName}, {"properties", std::move(properties)}}));
  if (waiting.Count() >= MostWaiting) Flush();
}

void MixpanelClient::StartTimedEvent(const std::string& eventName) { timers[eventName] = Time::Real(); }

void MixpanelClient::Update() {
  sinceFlush += Time::RealDelta();
  if (sinceFlush >= flushInterval) Flush();
}

void MixpanelClient::Flush() {
  // Reset even if nothing waits, so that an idle client looks again after a full interval and not
  // in each frame.
  sinceFlush = 0;
  if (waiting.Count() == 0) return;
  const std::string& address = MakerSettings::Get().mixpanelUrl;
  if (IsSafeForTokens(address)) posts.Send(QXWebRequest::PostRequestConfiguration(address, {}, waiting.Write(-1), "application/json"));
  waiting = Json::List();
}

void MixpanelClient::Stop() {
  waiting = Json::List();
  timers.clear();
  posts.Stop();
}

void MixpanelClient::OptOutTracking() {
  Stop();
  PrivacyAnswers::Keep(TrackingKey, 0);
}

}  // namespace QX::Analytics
