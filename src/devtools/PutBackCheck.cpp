/*
 * Plans a list of drops up front, then plays them one after another with a test finger and records
 * which area ends up holding each thing or friend. Step() drives this: Begin carries the thing
 * beside its spot, TryFinish waits for an area to hold it, and `next` moves on once a try has
 * ended. A try that can't begin stays Untried, and both summaries leave it out. The finger and
 * `stepsLeft` belong to the current try, so two tries must not overlap.
 */
#include "devtools/PutBackCheck.h"

#include <algorithm>
#include <map>

#include "devtools/MealCheck.h"
#include "devtools/PlaceInspector.h"
#include "devtools/TestFinger.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/Glance.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

constexpr int LongestFall = 60;  // longest wait, in steps, until an area holds the thing

struct Way {
  const char* name;
  Vec2 beside;
};
constexpr Way Ways[] = {{"exactly in their spots", {0, 0}},      {"0.25 units to the left", {-0.25f, 0}}, {"0.25 units to the right", {0.25f, 0}},
                        {"0.25 units too high", {0, 0.25f}}, {"0.25 units too low", {0, -0.25f}},
                        {"0.5 units too high", {0, 0.5f}},   {"0.5 units too low", {0, -0.5f}}};
constexpr size_t NearWays = 5;  // friends are only dropped in the first five ways, and Faults() only counts these

/// Completes the object's movement, which would otherwise go on after the object is put elsewhere.
void FinishMovement(const SaveableObject* thing) { tween::Complete(&thing->Component::Owner()); }

std::string PathOf(const ActionArea* area) { return area ? area->Path() : "nowhere"; }

}  // namespace

// A thing gets one try for each of the seven ways. A friend gets five for each seat, so three
// seats make 15 tries.
PutBackCheck::PutBackCheck(bool isHasty) : isHasty(isHasty) {
  for (auto& item : LocalSceneManager::Instance()->ActiveItems()) {
    auto* thing = dynamic_cast<ItemDraggable*>(item.Get());
    auto* holder = thing && thing->Drag() ? thing->HoldingArea() : nullptr;
    if (!holder || holder->IsTriggeringPose() || !PlaceInspector::IsToBeHad(*thing)) continue;
    if (!holder->AreaCollider()) continue;  // without a collider, it is a machine's hidden stock
    for (size_t way = 0; way < std::size(Ways); ++way) tries.push_back({thing, holder, way, false});
  }
  for (const bool isChild : {true, false}) AddSeatTries(Guests::Somebody(isChild));
}

void PutBackCheck::AddSeatTries(Animal* guest) {
  if (!guest || !guest->AnimalLimpManager()) return;
  for (auto* seat : Guests::Seats(true))
    for (size_t way = 0; way < NearWays; ++way) tries.push_back({guest, seat, way, true});
}

bool PutBackCheck::Begin(Try& t) {
  // Many steps pass between planning and playing, so either object may be gone by now.
  if (!t.thing || !t.meant || (!t.isFriend && t.thing->CurrentState() != ObjectState::Active)) return false;
  if (t.meant->Owner()) FinishMovement(t.meant->Owner());
  // Both movements must be complete before positions are read below. Otherwise `from` and `spot`
  // would be points somewhere along the way.
  FinishMovement(t.thing);
  SceneObject* grip = nullptr;
  if (auto* animal = t.isFriend ? t.thing->AsAnimal() : nullptr) {
    // The friend leaves its current area and is turned upright before it is seated, so that each
    // try starts from the same pose.
    if (auto* holder = animal->HoldingArea()) holder->InterruptAction(animal);
    animal->AnimalLimpManager()->RotateToNormal();
    animal->AnimalLimpManager()->FinishTurn();
    if (!Guests::Seat(animal, t.meant)) return false;
    animal->AnimalLimpManager()->FinishTurn();
    grip = animal->AnimalVisual()->Eyes();
  }
  // `from` is the position of the whole object, while `spot` is where the finger takes hold. For a
  // friend these differ, as it is held by the eyes.
  t.from = t.thing->Position().XY();
  const Vec2 spot = grip ? grip->Position().XY() : t.from;
  TestFinger::LookAt(spot);
  // Leaves out plates that are hidden just now, as on a conveyor belt. A child wouldn't aim at them.
  if (auto* plate = dynamic_cast<ItemDraggable*>(t.meant->Owner()); plate && !t.isFriend && !plate->AsAnimal())
    if (Glance(*t.thing, spot).IsBehindFurniture(plate, Seen::MiddleOf(*plate))) return false;
  // Takes the thing out of its area first. Otherwise, a drop near the old spot would always put it back.
  if (auto* holder = t.thing->HoldingArea()) holder->InterruptAction(t.thing);
  t.thing->LeaveParent();
  finger.emplace(*t.thing, grip);
  // Lifts by one unit before moving to the final point. With the spot at (2, 1) and the way "0.25
  // units too high", the finger goes to (2, 2) and then to (2, 1.25).
  finger->CarryTo(spot + Vec2{0, 1});
  finger->CarryTo(spot + Ways[t.way].beside);
  if (isHasty) finger->LetGo(), finger.reset();
  // From now on, Step() no longer calls Begin for this try, but only waits for its end.
  t.result = Try::Flies;
  stepsLeft = LongestFall;
  return true;
}

bool PutBackCheck::TryFinish(Try& t) {
  if (!t.thing || !t.meant) return true;
  auto* got = t.thing->HoldingArea();
  // Without a holder, the first 59 calls return false. The 60th ends the try as a miss that went
  // "nowhere".
  if (!got && --stepsLeft > 0) return false;
  // An area below the meant one in the hierarchy also counts as a hit.
  t.result = got && (got == t.meant || got->Transform().IsBelow(&t.meant->Transform())) ? Try::Hit : Try::Missed;
  t.got = PathOf(got);
  // A miss is excused if the area no longer accepts the thing, or if another thing or a friend has taken it.
  const auto* catches = t.meant->AreaCollider();
  const bool stillTakesIt = catches && catches->IsActive() && t.meant->CanItemTriggerArea(t.thing, false);
  const auto* takenBy = t.thing->Component::Owner().Parent();
  t.isExcused = t.result == Try::Missed && (!stillTakesIt || (takenBy && takenBy->GetAbove<ItemDraggable>()));
  if (t.isFriend) return true;
  FinishMovement(t.thing);
  t.meant->ForceTriggerAction(t.thing, t.from);
  return true;
}

bool PutBackCheck::Step() {
  // One call may finish a try and begin the next. It returns false as soon as a try needs more
  // steps, and true when none is left.
  for (; next < tries.size(); ++next) {
    Try& t = tries[next];
    if ((t.result == Try::Flies || Begin(t)) && (UpdateFingerRests() || !TryFinish(t))) return false;
  }
  return true;
}

std::vector<std::string> PutBackCheck::Faults() const {
  struct Count { int hits = 0, misses = 0; std::string got; };
  std::map<std::string, Count> areas;
  for (auto& t : tries) {
    // `result` is compared by the order of the enum, so Untried and Flies must stay before Missed.
    if (t.result < Try::Missed || t.way >= NearWays || !t.meant || t.isExcused) continue;
    auto& count = areas[t.meant->Path()];
    if (t.result == Try::Hit) ++count.hits;
    else ++count.misses, count.got = t.got;
  }
  std::vector<std::string> faults;
  // Two hits and three misses are reported, but one of each is not. Tries are grouped by path, so
  // areas with the same path share a count.
  for (auto& [path, count] : areas)
    if (count.misses > count.hits) faults.push_back(path + " gets less than half of the things and friends that are dropped there. One of them goes to " + count.got);
  return faults;
}

std::vector<std::string> PutBackCheck::Report() const {
  std::vector<std::string> lines;
  for (const bool isFriend : {false, true})
    for (size_t way = 0; way < (isFriend ? NearWays : std::size(Ways)); ++way) {
      int all = 0, hits = 0;
      // Remembers where this group starts. Its heading contains the totals, so it can only be
      // inserted above the misses after they are counted.
      const size_t at = lines.size();
      for (auto& t : tries) {
        // Excused misses are listed and counted here, unlike in Faults().
        if (t.isFriend != isFriend || t.way != way || t.result < Try::Missed) continue;
        ++all;
        if (t.result == Try::Hit) ++hits;
        else lines.push_back("  " + PathOf(t.meant) + " doesn't get " + (t.thing ? PlaceInspector::Where(*t.thing) : "a thing that no longer exists") +
                           ", which goes to " + t.got);
      }
      lines.insert(lines.begin() + std::ptrdiff_t(at), std::string(isFriend ? "friends" : "things") + " dropped " + Ways[way].name + ", then held by the right area: " +
                                                           std::to_string(hits) + " of " + std::to_string(all));
    }
  return lines;
}

}  // namespace QX::Vesk::Core
