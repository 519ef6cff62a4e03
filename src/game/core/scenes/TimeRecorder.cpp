/*
 * Times named stretches of work: a start stores the name and the clock reading under a random id,
 * and the stop with that id logs the difference in seconds and drops the entry.
 */
#include "game/core/scenes/TimeRecorder.h"

#include <sstream>

#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "engine/time/Time.h"

namespace QX::Vesk::Core {

std::map<int, TimeRecorder::TimeLabel> TimeRecorder::timeLableDictionary;

int TimeRecorder::StartRecord(const std::string& name) {
  int id;
  // Draws again while the id belongs to a running measurement, which would otherwise be
  // overwritten.
  do id = Random::Range(0, 10000);
  while (timeLableDictionary.contains(id));
  timeLableDictionary[id] = {name, GetCurrentTime()};
  return id;
}

void TimeRecorder::StopRecord(int id) {
  const auto found = timeLableDictionary.find(id);
  // An id that was already stopped, or cleared by ResetStatics(), logs nothing.
  if (found == timeLableDictionary.end()) return;
  std::ostringstream line;
  line << "<DEBUG> TimeRecorder: " << found->second.Name << " takes " << GetCurrentTime() - found->second.StartTime << "s.";
  Log::Info(line.str());
  timeLableDictionary.erase(found);
}

double TimeRecorder::GetCurrentTime() { return Time::Real(); }
void TimeRecorder::ResetStatics() { timeLableDictionary.clear(); }

}  // namespace QX::Vesk::Core
