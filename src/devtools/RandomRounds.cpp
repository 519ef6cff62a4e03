/*
 * Runs rounds of a random finger, one game step at a time. Step() waits until TryGetReady()
 * agrees, gets a movement from the subclass's Begin(), and lets ContinueRound() play it through
 * Input until End() checks the result. `way` holds a value exactly while a round is on, so it
 * decides which half of Step() runs.
 */
#include "devtools/RandomRounds.h"

#include <algorithm>
#include <cmath>

#include "common/touch/QXInput.h"
#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/Input.h"
#include "engine/time/Time.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"

namespace QX::Vesk::Core {
namespace {

constexpr int Finger = 0, StepsBetweenTaps = 8, StepsToSettle = 60, StepsToGoHome = 30;
// A round's final check waits while IsOver() is false, but at most this many steps.
constexpr int MostPatience = 420;
constexpr size_t MostFaultsTold = 20;

std::string At(Vec2 point) {
  return std::to_string(std::lround(point.x)) + "," + std::to_string(std::lround(point.y));
}

}  // namespace

RandomRounds::RandomRounds(const Options& options)
    : errors(Log::Level::Error), home(Scenes::Active() ? Scenes::Active()->Name() : ""),
      homeId(LocationTypeHelper::IsPlace() ? LocationTypeHelper::GetCurrentLocationId() : 0),
      stepsLeft(int(std::lround(options.seconds / Time::Step))) {
  Random::Seed(std::uint64_t(options.seed));
}

bool RandomRounds::Step() {
  --stepsLeft;
  if (way) return ContinueRound(), false;
  if (stepsLeft < 0) {
    for (auto& error : errors.Take()) faults.push_back(error);
    return true;
  }
  if (!TryGetReady() || !(way = Begin())) return false;
  stepsOfWay = 0;
  Input::Finger(Finger, TouchPhase::Began, way->from);
  return false;
}

void RandomRounds::ContinueRound() {
  // With 3 steps and no hold the finger is lifted at step 4, and the next tap begins at step 12,
  // which makes five taps a second.
  const int lifted = way->steps + way->hold + 1;
  if (++stepsOfWay <= way->steps)
    return Input::Finger(Finger, TouchPhase::Moved, Lerp(way->from, way->to, float(stepsOfWay) / float(way->steps)));
  if (stepsOfWay == lifted) Input::Finger(Finger, TouchPhase::Ended, way->to);
  if (way->taps > 1 && stepsOfWay == lifted + StepsBetweenTaps) {
    --way->taps;
    stepsOfWay = 0;
    return Input::Finger(Finger, TouchPhase::Began, way->from);
  }
  // With a rest of 60, IsOver() is asked once per step from the 60th step after lifting. At the
  // 480th the round ends without asking.
  if (const int rested = stepsOfWay - lifted; rested < way->rest || (rested < way->rest + MostPatience && !IsOver())) return;
  // `way` is reset only after End(), since Complain() reads it.
  End();
  way.reset();
}

bool RandomRounds::HasLeft() const {
  return VeskLoader::IsLoading() || !Scenes::Active() || Scenes::Active()->Name() != home;
}

bool RandomRounds::TryGetReady() {
  if (HasLeft()) {
    stepsReady = 0;
    // The count starts again after each attempt, so loading is retried after another 30 steps that
    // aren't spent loading.
    if (!VeskLoader::IsLoading() && ++stepsLost == StepsToGoHome) {
      stepsLost = 0;
      if (homeId) VeskLoader::LoadSceneWithId(homeId);
      else Scenes::Load(home);
    }
    return false;
  }
  // One step without input starts the count again: 60 steps in a row are needed.
  stepsReady = QXInput::Instance().IsInputEnabled() ? stepsReady + 1 : 0;
  return stepsReady >= StepsToSettle;
}

void RandomRounds::Complain(std::string fault) {
  faults.push_back(home + ", finger from " + At(way->from) + " to " + At(way->to) + " in pixels: " + fault);
}

std::string RandomRounds::Told(const std::vector<std::string>& faults) {
  std::string told = std::to_string(faults.size()) + " faults after random play:";
  for (size_t i = 0; i < std::min(faults.size(), MostFaultsTold); ++i) told += "\n  " + faults[i];
  return told;
}

RandomRounds::Options RandomRounds::ReadOptions(ScriptWords& words) {
  Options options;
  options.seed = int(words.Option("seed", 1));
  options.seconds = words.NextNumber("the duration in seconds");
  return options;
}

}  // namespace QX::Vesk::Core
