/*
 * Takes the time from the start, or from the end of the last pause, to the next pause and reports
 * it through OnSessionInterrupted. Initialize must run first, since it sets the start of the first
 * session.
 */
#include "QXAnalytics/QXAnalyticsSessionTracker.h"

#include <cmath>

#include "QXAnalytics/QXAnalyticsLogger.h"
#include "engine/objects/SceneObject.h"
#include "engine/time/Time.h"

namespace QX::Analytics {

using Tracker = QXAnalyticsSessionTracker;

void Tracker::Initialize() {
  playStart = Time::Real();
  Owner().KeepAcrossScenes();
}

std::string Tracker::GetDurationString(int durationInSeconds) {
  return std::to_string(durationInSeconds) + (durationInSeconds > 1 ? " seconds" : " second");
}

void Tracker::OnPause(bool paused) {
  if (paused) HandleSessionInterrupted();
  else playStart = lastSessionTime = Time::Real();
}

void Tracker::HandleSessionInterrupted() {
  // Rounds up to whole seconds: 12.2 gives 13. The small margin keeps a rounding error such as
  // 12.0000001 from becoming 13.
  const auto since = [](double then) { return static_cast<int>(std::ceil(Time::Real() - then - 1e-6)); };
  // The first session has no earlier pause and is always reported. A later one of 29 seconds is
  // dropped, one of 30 counts.
  if (lastSessionTime > 0 && Time::Real() - lastSessionTime < minTimeDifferenceFromLastSessionTime - 1e-6)
    return QXAnalyticsLogger::Log(CLASS_NAME, "Won't record session since time between the last session is too short (" +
                                                  GetDurationString(since(lastSessionTime)) + ")");
  const int duration = since(playStart);
  QXAnalyticsLogger::Log(CLASS_NAME, "Session Ended. Uninterrupted play time: " + GetDurationString(duration));
  OnSessionInterrupted(duration);
}

}  // namespace QX::Analytics
