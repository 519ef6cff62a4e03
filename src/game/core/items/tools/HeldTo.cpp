#include "game/core/items/tools/HeldTo.h"

#include <algorithm>

#include "engine/time/Time.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Gap = 0.12f;                    // seconds that a finger that rubs may be beside
constexpr float Home = 0.6f;                    // units around where it was taken
constexpr int RestNotes = 7, RubNotes = 14;     // a third of a second, and twice that
constexpr int RestNotesAtHome = 18;             // who puts something back may rest for a moment, too
constexpr float Tremble = 0.25f;                // units: so little is no movement
constexpr float Stroke = 0.4f, Back = 0.6f;     // who rubs moves farther, and comes back so near

}  // namespace

void HeldTo::Begin(Vec2 at) {
  *this = {};
  from = now = at;
}

void HeldTo::Move(Vec2 to) {
  now = to;
  if (++steps % EachStep == 0) way[static_cast<size_t>(steps / EachStep) % way.size()] = to;
}

bool HeldTo::IsHome() const { return Distance(now, from) < Home; }

bool HeldTo::Rests(int notes) const {
  for (int ago = 0; ago < notes; ++ago)
    if (Distance(At(ago), now) > Tremble) return false;
  return true;
}

bool HeldTo::Rubs() const {
  const Vec2 began = At(RubNotes - 1);
  for (int ago = 0; ago < RubNotes; ++ago)
    if (Distance(At(ago), began) > Stroke && Distance(At(ago), now) > Stroke) return Distance(began, now) < Back;
  return false;
}

bool HeldTo::IsMeant(const Component& one) {
  const double time = Time::Now();
  std::erase_if(visits, [&](auto& visit) { return time - visit.last > Gap; });
  auto visit = std::ranges::find(visits, &one, &Visit::one);
  if (visit == visits.end()) visit = visits.insert(visits.end(), {&one, time, time});
  visit->last = time;
  const auto stays = [&](int notes) { return steps > notes * EachStep && time - visit->since >= notes * EachStep * double(Time::Step); };
  const bool isHome = IsHome();
  const int rest = isHome ? RestNotesAtHome : RestNotes;
  return visit->isMeant = visit->isMeant || (isLetGo && !isHome) || (stays(rest) && Rests(rest)) || (stays(RubNotes) && Rubs());
}

}  // namespace QX::Vesk::Core
