#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Analytics {

/// Measures sessions. A session ends when the game is paused. Sessions of less than 30 seconds are ignored, except the first.
class QXAnalyticsSessionTracker : public Component {
  NAMED(QXAnalyticsSessionTracker, Component, "QX.Analytics.QXAnalyticsSessionTracker")
 public:
  static constexpr const char* CLASS_NAME = "QXAnalyticsSessionTracker";
  static constexpr float minTimeDifferenceFromLastSessionTime = 30;
  Event<int> OnSessionInterrupted;  ///< called with the session's length in seconds
  void Initialize();
  static std::string GetDurationString(int durationInSeconds);  ///< returns a text such as "45 seconds"
  void OnPause(bool paused) override;

 private:
  void HandleSessionInterrupted();
  // Time::Real() when this session began, and when the last pause ended. `lastSessionTime` is 0 if there was no pause.
  double playStart = 0, lastSessionTime = 0;
};

}  // namespace QX::Analytics
