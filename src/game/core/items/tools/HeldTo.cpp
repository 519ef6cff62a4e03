#include "game/core/items/tools/HeldTo.h"

#include <algorithm>

#include "engine/time/Time.h"

namespace QX::Vesk::Core {

void HeldTo::Begin() {
  visits.clear();
  steps = 0;
}

void HeldTo::Move(Vec2 to) { way[steps++ % way.size()] = to; }

bool HeldTo::IsMeant(const Component& one) {
  const double now = Time::Now();
  std::erase_if(visits, [&](auto& visit) { return now - visit.last > Gap; });
  auto visit = std::ranges::find(visits, &one, &Visit::one);
  if (visit == visits.end()) visit = visits.insert(visits.end(), {&one, now, now});
  visit->last = now;
  const bool stays = now - visit->since >= Moment && steps >= way.size() &&
                     Distance(way[steps % way.size()], way[(steps - 1) % way.size()]) < Nowhere;
  return visit->isMeant = visit->isMeant || stays;
}

}  // namespace QX::Vesk::Core
