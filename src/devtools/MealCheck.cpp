#include "devtools/MealCheck.h"

#include "engine/objects/Template.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

constexpr Vec2 OutOfTheWay{0, 1000};

Animal* SomebodyIn(const LocalSceneManager& place, bool isChild) {
  for (auto& item : place.ActiveItems())
    if (auto* animal = dynamic_cast<Animal*>(item.Get()); animal && !animal->IsHidden && animal->IsChildAnimal() == isChild) return animal;
  return nullptr;
}

std::string NameOf(const ActionArea* area) { return area ? area->Path() : "nobody"; }

}  // namespace

std::vector<std::string> HungryGuests() {
  std::vector<std::string> faults;
  const auto& place = *LocalSceneManager::Instance();
  auto* meal = CopyOf(*Resources::Load<Template>("food/Egg")->Get<ItemConsumable>());
  meal->Initialize();
  for (const bool isChild : {true, false}) {
    auto* guest = SomebodyIn(place, isChild);
    if (!guest) continue;
    const std::string who = isChild ? "a child" : "an adult";
    for (auto* seat : place.Component::Owner().GetAllBelow<ActionAreaAttach>()) {
      if (seat->AnimalPose() != AnimalPose::Sit || seat->CurrentState() != ObjectState::Active) continue;
      for (auto* sitter : seat->PossessedObjects())
        if (auto* friendThere = dynamic_cast<ItemDraggable*>(sitter); friendThere && friendThere != guest) {
          seat->InterruptAction(friendThere);
          friendThere->LeaveParent();
          friendThere->Component::Owner().SetPosition(OutOfTheWay);
        }
      if (!seat->ForceTriggerAction(guest) || !seat->Holds(guest)) continue;
      if (guest->CurrentState() != ObjectState::Active) continue;  // the ride begins at once
      auto* mouth = guest->Component::Owner().GetBelow<ActionAreaAnimalMouth>();
      meal->Component::Owner().SetPosition(mouth->Position());
      const auto* eater = meal->GetTargetAreaAtPosition(mouth->Position().XY());
      // Whoever stands before him may be moved away; a table can't.
      const auto* inFront = eater ? eater->Transform().GetAbove<Animal>() : nullptr;
      if (eater != mouth && (!inFront || inFront == guest))
        faults.push_back(who + " on " + seat->Path() + " can't be fed: " +
                         NameOf(eater) + " takes the food");
    }
  }
  DestroyNow(&meal->Component::Owner());
  return faults;
}

}  // namespace QX::Vesk::Core
