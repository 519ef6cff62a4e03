#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/Event.h"

namespace QX::Analytics {

/// How long people play without a break. After the first time, less than half a minute isn't told.
class QXAnalyticsSessionTracker : public Component {
  NAMED(QXAnalyticsSessionTracker, Component, "QX.Analytics.QXAnalyticsSessionTracker")
 public:
  static constexpr const char* CLASS_NAME = "QXAnalyticsSessionTracker";
  static constexpr float minTimeDifferenceFromLastSessionTime = 30;
  Event<int> OnSessionInterrupted;  ///< seconds
  void Initialize();
  static std::string GetDurationString(int durationInSeconds);  ///< "45 seconds"
  void OnPause(bool paused) override;

 private:
  void HandleSessionInterrupted();
  double currentPlayTime = 0, lastSessionTime = 0;  // when this one began; the last return to the game
};

}  // namespace QX::Analytics
