/*
 * Tests whether friends dropped with their feet slightly below an upper floor still end up on that
 * floor. The constructor lists the drops in advance. Step then takes them one by one: it places
 * the friend, lets the inherited finger carry and release him, waits, and judges where he is.
 */
#include "devtools/StoreyTrial.h"

#include <algorithm>

#include "devtools/MealCheck.h"
#include "devtools/TestFinger.h"
#include "engine/data/Numbers.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"

namespace QX::Vesk::Core {
namespace {

constexpr float TooLow = 1, Apart = 2.5f;
constexpr int UntilHeRests = 90;  // steps until a dropped friend rests

bool OverlapInX(const Bounds& a, const Bounds& b) { return a.min.x < b.max.x && b.min.x < a.max.x; }

}  // namespace

StoreyTrial::StoreyTrial() {
  auto floors = LocalSceneManager::Instance()->Component::Owner().GetAllBelow<ActionAreaAttach>();
  std::erase_if(floors, [](auto* area) { return !area->IsFloorArea() || !area->AreaCollider() || area->CurrentState() != ObjectState::Active; });
  for (auto* floor : floors) {
    const Bounds box = floor->AreaCollider()->WorldBounds();
    const bool isUpstairs = std::ranges::any_of(floors, [&](auto* other) {
      const Bounds below = other->AreaCollider()->WorldBounds();
      return below.max.y < box.min.y - 2 && OverlapInX(below, box);
    });
    if (!isUpstairs) continue;
    // Along a floor from x = 0 to 8, drops are at 1, 3.5 and 6. A floor no wider than 2 units gets
    // none.
    for (const bool isChild : {true, false})
      if (auto* guest = Guests::Somebody(isChild); guest && floor->CanItemTriggerArea(guest, false))
        for (float x = box.min.x + 1; x < box.max.x - 1; x += Apart) drops.push_back({guest, floor, {x, box.min.y + 0.1f}});
  }
}

bool StoreyTrial::LetGo(const Drop& drop) {
  if (!drop.guest || !drop.floor) return false;
  if (auto* holder = drop.guest->HoldingArea()) holder->InterruptAction(drop.guest);
  drop.guest->AnimalLimpManager()->RotateToNormal();
  drop.guest->AnimalLimpManager()->FinishTurn();
  if (!drop.floor->ForceTriggerAction(drop.guest, drop.feet)) return false;
  // The finger works in screen positions, so the view has to move before the finger takes the
  // friend.
  TestFinger::LookAt(drop.feet + Vec2{0, 2});
  finger.emplace(*drop.guest);
  finger->CarryTo(drop.feet + Vec2{0, 1});
  finger->CarryTo(drop.feet - Vec2{0, TooLow});
  stepsLeft = UntilHeRests;
  return true;
}

bool StoreyTrial::Step() {
  if (UpdateFingerRests()) return false;
  // Counts only after the finger is gone. The step that brings it to 0 goes straight on to the
  // verdict.
  if (stepsLeft > 0 && --stepsLeft > 0) return false;
  if (stepsLeft == 0) {
    const Drop& drop = drops[next++];
    ++all;
    auto* area = drop.guest ? drop.guest->HoldingArea() : nullptr;
    // With the floor's bottom at 4, `feet` is at 4.1, the finger aims for 3.1, and a friend who is
    // held above 3.6 has stayed.
    if (area && drop.guest->Position().y > drop.feet.y - 0.5f * TooLow) ++stayed;
    else {
      const std::string at = Numbers::Write(drop.feet.x, 1) + "," + Numbers::Write(drop.feet.y, 1);
      faults.push_back("  " + drop.floor->Path() + " doesn't get " + (drop.guest ? drop.guest->Name() : "a friend who no longer exists") +
                       ", who was dropped below " + at + " and goes to " + (area ? area->Path() : "nowhere"));
    }
  }
  // Skips drops that can't begin. They don't count in `all`, and without drops the first call
  // already returns true.
  stepsLeft = -1;
  while (next < drops.size() && !LetGo(drops[next])) ++next;
  return next == drops.size();
}

std::vector<std::string> StoreyTrial::Report() const {
  std::vector<std::string> lines{"friends who stay upstairs when dropped one unit too low: " + std::to_string(stayed) + " of " + std::to_string(all)};
  lines.insert(lines.end(), faults.begin(), faults.end());
  return lines;
}

}  // namespace QX::Vesk::Core
