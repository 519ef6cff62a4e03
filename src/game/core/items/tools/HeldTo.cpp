#include "game/core/items/tools/HeldTo.h"

#include <algorithm>

#include "engine/time/Time.h"

namespace QX::Vesk::Core {
namespace {

constexpr float Gap = 0.12f;                     // seconds that a finger that rubs may be beside
constexpr float Home = 0.6f;                     // units around where it was taken
constexpr size_t RestSteps = 20, RubSteps = 40;  // a third of a second, and twice that
constexpr float Tremble = 0.4f, Stroke = 0.6f;   // units: so little is no movement, and so near it comes back

}  // namespace

void HeldTo::Move(Vec2 to) { way[steps++ % Steps] = to; }

bool HeldTo::Rests() const {
  for (size_t ago = 1; ago <= RestSteps; ++ago)
    if (Distance(At(ago), At(0)) > Tremble) return false;
  return true;
}

bool HeldTo::Rubs() const {
  const Vec2 from = At(RubSteps), to = At(0);
  for (size_t ago = 1; ago < RubSteps; ++ago)
    if (Distance(At(ago), from) > Tremble && Distance(At(ago), to) > Tremble) return Distance(from, to) < Stroke;
  return false;
}

bool HeldTo::IsMeant(const Component& one) {
  const double now = Time::Now();
  std::erase_if(visits, [&](auto& visit) { return now - visit.last > Gap; });
  auto visit = std::ranges::find(visits, &one, &Visit::one);
  if (visit == visits.end()) visit = visits.insert(visits.end(), {&one, now, now});
  visit->last = now;
  const auto stays = [&](size_t time) { return steps > time && now - visit->since >= double(time) * Time::Step; };
  const bool isBack = steps == 0 || Distance(At(0), from) < Home;
  return visit->isMeant = visit->isMeant || (!isBack && (isLetGo || (stays(RestSteps) && Rests()))) || (stays(RubSteps) && Rubs());
}

}  // namespace QX::Vesk::Core
