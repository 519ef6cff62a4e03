/*
 * Drops things on friends, one gift after the other, and counts how many end up with the friend.
 * The constructor lists the gifts, each a friend, a thing and one of four spots on his body. Step
 * works through this list: Give carries the thing to the spot, stepsLeft counts down while it
 * comes to rest, and LookFor judges where it went and puts it back.
 */
#include "devtools/GiftTrial.h"

#include <algorithm>

#include "devtools/PlaceInspector.h"
#include "devtools/TestFinger.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemGlasses.h"
#include "game/core/items/ItemHat.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

constexpr size_t ThingsEach = 6;  // things offered to each friend
constexpr int UntilItRests = 60;  // steps until a dropped thing rests

constexpr const char* Spots[] = {"chest", "tummy", "left hand", "right hand"};

// Chest and tummy lie on the line from the feet through the hip. With the feet at height 0 and the
// hip at 1, the tummy is at 1.4 and the chest at 2.
Vec2 SpotOn(const Animal& animal, size_t spot) {
  const Vec2 feet = animal.Position().XY(), hip = animal.AnimalLimpManager()->TorsoTransform()->Position().XY();
  if (spot == 0) return feet + (hip - feet) * 2;
  if (spot == 1) return feet + (hip - feet) * 1.4f;
  return (spot == 2 ? animal.LeftHandArea() : animal.RightHandArea())->Position().XY();
}

/// False for hats, glasses and clothes, which friends wear instead of holding them.
bool IsForHands(const ItemDraggable& thing) {
  return !dynamic_cast<const ItemHat*>(&thing) && !dynamic_cast<const ItemGlasses*>(&thing) && !dynamic_cast<const ItemWearable*>(&thing);
}

bool IsHis(const Animal& animal, const SceneObject& object) { return object.IsBelow(&animal.Component::Owner()); }

bool IsSeenAt(const Animal& animal, Vec2 spot, const ItemDraggable* carried) {
  const auto pictures = Seen::At(spot, carried);
  return !pictures.empty() && IsHis(animal, pictures.front()->Owner());
}

}  // namespace

GiftTrial::GiftTrial() {
  std::vector<Animal*> friends;
  std::vector<ItemDraggable*> things;
  for (auto& item : LocalSceneManager::Instance()->ActiveItems()) {
    auto* thing = dynamic_cast<ItemDraggable*>(item.Get());
    auto* holder = thing && thing->Drag() && PlaceInspector::IsToBeHad(*thing) ? thing->HoldingArea() : nullptr;
    if (!holder) continue;
    auto* animal = thing->AsAnimal();
    if (!animal && IsForHands(*thing)) things.push_back(thing);
    if (animal && animal->AnimalLimpManager() && !holder->IsTriggeringPose()) friends.push_back(animal);
  }
  size_t from = 0;
  for (auto* animal : friends) {
    auto* hand = animal->LeftHandArea()->CanAttach() ? animal->LeftHandArea() : animal->RightHandArea();
    if (!hand->CanAttach()) continue;
    auto fitting = things;
    std::erase_if(fitting, [&](auto* thing) { return IsHis(*animal, thing->Component::Owner()) || !hand->CanItemTriggerArea(thing, false); });
    const size_t count = std::min(ThingsEach, fitting.size());
    // Spreads the choice over the whole list. With 20 fitting things, i * 20 / 6 gives 0, 3, 6,
    // 10, 13 and 16, and `from` shifts these by one for the next friend. If nothing fits, count is
    // 0 and the division is never reached.
    for (size_t i = 0; i < count; ++i)
      for (size_t spot = 0; spot < std::size(Spots); ++spot)
        gifts.push_back({animal, fitting[(from + i * fitting.size() / count) % fitting.size()], spot});
    ++from;
  }
}

bool GiftTrial::Give(const Gift& gift) {
  // The gifts were listed at the start, so the thing may be gone by now, for example eaten after
  // an earlier drop.
  if (!gift.friendOf || !gift.thing || !PlaceInspector::IsToBeHad(*gift.thing)) return false;
  // Home and lay must be noted before the finger moves the thing, as LookFor returns it there.
  home = gift.thing->HoldingArea();
  lay = gift.thing->Position().XY();
  const Vec2 spot = SpotOn(*gift.friendOf, gift.spot);
  TestFinger::LookAt(spot);
  if (!home || !IsSeenAt(*gift.friendOf, spot, gift.thing)) return false;  // the thing has no area, or the spot is hidden
  finger.emplace(*gift.thing);
  finger->CarryMiddleTo(spot);
  stepsLeft = UntilItRests;
  return true;
}

void GiftTrial::LookFor(const Gift& gift) {
  if (!gift.thing || !gift.friendOf) return;
  ++all;
  auto* area = gift.thing->HoldingArea();
  // A thing that is in no area and no longer to be had counts as eaten, and so as taken.
  const bool isEaten = !area && !PlaceInspector::IsToBeHad(*gift.thing);
  if (isEaten || (area && IsHis(*gift.friendOf, area->Transform()))) ++got;
  else {
    const bool isBehind = IsSeenAt(*gift.friendOf, Seen::MiddleOf(*gift.thing), nullptr);
    hidden += isBehind;
    faults.push_back("  " + gift.friendOf->Name() + " doesn't take " + gift.thing->Name() + " when it is dropped on his " + Spots[gift.spot] + ". The thing goes to " +
                     (area ? area->Path() : "nowhere") + (isBehind ? ", hidden behind the friend" : ""));
  }
  // The same thing is offered on the friend's other spots next, so it has to start from its old
  // place again.
  if (home && !isEaten) home->ForceTriggerAction(gift.thing, lay);
}

bool GiftTrial::Step() {
  if (UpdateFingerRests()) return false;
  // A drop sets 60: 59 steps end here, and the 60th goes on to LookFor. At -1, nothing was
  // dropped, and both this line and the next do nothing.
  if (stepsLeft > 0 && --stepsLeft > 0) return false;
  if (stepsLeft == 0) LookFor(gifts[next++]);
  // Give sets this anew if it drops something. Gifts that it refuses are passed over and don't
  // count in `all`.
  stepsLeft = -1;
  while (next < gifts.size() && !Give(gifts[next])) ++next;
  return next == gifts.size();
}

std::vector<std::string> GiftTrial::Report() const {
  std::vector<std::string> lines{"gifts that friends have taken: " + std::to_string(got) + " of " + std::to_string(all),
                                 "gifts that are hidden behind the friend: " + std::to_string(hidden) + " of " + std::to_string(all)};
  lines.insert(lines.end(), faults.begin(), faults.end());
  return lines;
}

}  // namespace QX::Vesk::Core
