#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Analytics {

/// Measures how long the game runs without a pause. After the first pause, sessions of less than 30 seconds are ignored.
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
  // Times in seconds: the start of this session, and the last return after a pause (0: none yet).
  double currentPlayTime = 0, lastSessionTime = 0;
};

}  // namespace QX::Analytics
