/*
 * Seats one child and one adult in turn on the active seats of the loaded place, and collects a
 * sentence for each fault found. For each seat, FaultySeats clears it through Guests::Seat,
 * compares the friend's feet with the collider, then moves one shared piece of food to his mouth
 * and asks DropAim who would take it.
 */
#include "devtools/MealCheck.h"

#include "devtools/TestFinger.h"
#include "engine/objects/Template.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/DropAim.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

constexpr Vec2 OutOfTheWay{0, 1000};

std::string NameOf(const ActionArea* area) { return area ? area->Path() : "nobody"; }

}  // namespace

Animal* Guests::Somebody(bool isChild) {
  for (auto& item : LocalSceneManager::Instance()->ActiveItems())
    if (auto* animal = dynamic_cast<Animal*>(item.Get()); animal && !animal->IsHidden && animal->IsChildAnimal() == isChild) return animal;
  return nullptr;
}

std::vector<ActionAreaAttach*> Guests::Seats(bool alsoBeds) {
  auto seats = LocalSceneManager::Instance()->Component::Owner().GetAllBelow<ActionAreaAttach>();
  // Beds stay in the list only if alsoBeds is true, and areas that aren't Active are dropped in
  // either case.
  std::erase_if(seats, [=](auto* area) {
    const bool isMeant = area->AnimalPose() == AnimalPose::Sit || (alsoBeds && area->AnimalPose() == AnimalPose::Sleep);
    return !isMeant || area->CurrentState() != ObjectState::Active;
  });
  return seats;
}

bool Guests::Seat(Animal* guest, ActionAreaAttach* seat) {
  for (auto* sitter : seat->PossessedObjects())
    if (auto* friendThere = dynamic_cast<ItemDraggable*>(sitter); friendThere && friendThere != guest) {
      // The action is interrupted while the sitter is still attached; only then is he detached and
      // moved. The guest himself is skipped, so he isn't thrown off a seat he already has.
      seat->InterruptAction(friendThere);
      friendThere->LeaveParent();
      friendThere->Component::Owner().SetPosition(OutOfTheWay);
    }
  return seat->ForceTriggerAction(guest) && seat->Holds(guest) &&
         guest->CurrentState() == ObjectState::Active;  // not Active if the seat has started a ride
}

std::vector<std::string> FaultySeats() {
  std::vector<std::string> faults;
  auto* meal = CopyWithOwner(*Resources::Load<Template>("food/Egg")->Get<ItemConsumable>());
  meal->Initialize();
  // If the place has no visible friend of one age, that round is skipped without a fault.
  for (const bool isChild : {true, false}) {
    auto* guest = Guests::Somebody(isChild);
    if (!guest) continue;
    const std::string who = isChild ? "a child" : "an adult";
    for (auto* seat : Guests::Seats()) {
      if (!Guests::Seat(guest, seat)) continue;
      const Vec2 feet = guest->Position().XY();
      const auto* catches = dynamic_cast<ActionAreaAttachSlot*>(seat) ? seat->AreaCollider() : nullptr;
      if (catches && !catches->Contains(feet)) faults.push_back(who + " who is dropped exactly where he would sit isn't caught by " + seat->Path());
      auto* mouth = guest->Component::Owner().GetBelow<ActionAreaAnimalMouth>();
      TestFinger::LookAt(mouth->Position().XY());
      meal->Component::Owner().SetPosition(mouth->Position());
      const auto* eater = DropAim(*meal).FindTaker();
      // It is no fault if another friend takes the food, as he can be moved away.
      const auto* inFront = eater ? eater->Transform().GetAbove<Animal>() : nullptr;
      // With no eater, inFront is null and the fault names "nobody". A table also gives null, so
      // it is reported. Another area on the guest gives the guest himself, which is a fault too.
      if (eater != mouth && (!inFront || inFront == guest))
        faults.push_back(who + " on " + seat->Path() + " can't be fed: " +
                         NameOf(eater) + " takes the food");
    }
  }
  // The food is a copy made for this check, so it must leave the scene before the function
  // returns.
  DestroyNow(&meal->Component::Owner());
  return faults;
}

}  // namespace QX::Vesk::Core
