#include "game/core/items/tools/HeldTo.h"

#include <algorithm>
#include <utility>

#include "engine/time/Time.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Gap = 0.12f;         // seconds for which a resting finger may be off the target
constexpr float StrokeGap = 0.5f;    // the same for a stroking finger, as broad strokes go past the target
constexpr float Home = 0.6f;         // radius of the spot where the thing was taken, in units
constexpr int RestSamples = 7;         // a finger rests if it hasn't moved for this many samples; 20 are a second
constexpr int RestSamplesNearStart = 18;  // the same near the spot where the thing was taken, as a child may just pause there
constexpr float Tremble = 0.25f;     // units that a resting finger may move
constexpr float Stroke = 0.3f;       // units that a finger must move back to begin another stroke
// A child means a target if the finger reverses its direction there this often. In passing, it may do so twice.
constexpr int Strokes = 3;
// Near the spot where the thing was taken, this many reversals are enough. Putting the thing back only takes one.
constexpr int StrokesNearStart = 2;

}  // namespace

void HeldTo::Begin(Vec2 at) {
  *this = {};
  from = now = at;
}

void HeldTo::Move(Vec2 to) {
  now = to;
  if (++steps % StepsPerSample == 0) way[static_cast<size_t>(steps / StepsPerSample) % way.size()] = to;
}

bool HeldTo::IsNearStart() const { return Distance(now, from) < Home; }

bool HeldTo::Rests(int notes) const {
  for (int ago = 0; ago < notes; ++ago)
    if (Distance(At(ago), now) > Tremble) return false;
  return true;
}

void HeldTo::Visit::Follow(Vec2 to) {
  if (Distance(to, began) > Distance(farthest, began)) farthest = to;
  if (Distance(to, farthest) <= Stroke) return;
  began = std::exchange(farthest, to);
  ++strokes;
}

int HeldTo::StrokesOn(const Component& one) const {
  const auto visit = std::ranges::find(visits, &one, &Visit::one);
  return visit == visits.end() ? 0 : visit->strokes;
}

bool HeldTo::CheckIfMeant(const Component& one) {
  const double time = Time::Now();
  std::erase_if(visits, [&](auto& visit) { return time - visit.last > StrokeGap; });
  auto visit = std::ranges::find(visits, &one, &Visit::one);
  if (visit == visits.end()) visit = visits.insert(visits.end(), {&one, time, time, now, now, IsNearStart() ? StrokesNearStart : Strokes});
  if (time - visit->last > Gap) visit->since = time, visit->isMeant = false;
  visit->last = time;
  visit->Follow(now);
  const bool isHome = IsNearStart();
  const int rest = isHome ? RestSamplesNearStart : RestSamples;
  const bool stays = steps > rest * StepsPerSample && time - visit->since >= rest * StepsPerSample * double(Time::Step);
  return visit->isMeant = visit->isMeant || (isLetGo && !isHome) || (stays && Rests(rest)) || visit->strokes >= visit->strokesNeeded;
}

}  // namespace QX::Vesk::Core
