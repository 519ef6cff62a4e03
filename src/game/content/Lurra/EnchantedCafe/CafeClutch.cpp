#include "game/content/Lurra/EnchantedCafe/CafeClutch.h"

#include "game/content/Lurra/EnchantedCafe/HatchableEgg.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Lurra {
namespace {

// Pets from eggs can have this many looks. With this many pets in the café, empty shells get no new pets.
constexpr size_t Looks = 84;

}  // namespace

void CafeClutch::Initialize() {
  ActionAreaRandomFiller::Initialize();
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  place->OnSceneInitialized.Remove(this, &ActionAreaRandomFiller::OnSceneInitialized);
  place->OnSceneInitialized.AddOnce(this, &CafeClutch::Lay);
}

void CafeClutch::Lay() {
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  // Empty shells from earlier visits may still lie in the nest and take the room of new eggs.
  std::vector<HatchableEgg*> shells;
  for (auto& item : place->ActiveItems())
    if (auto* egg = dynamic_cast<HatchableEgg*>(item.Get()); egg && !egg->HasPet()) shells.push_back(egg);
  for (auto* shell : shells)
    if (auto* nest = shell->HoldingArea()) nest->InterruptAction(shell);
  OnSceneInitialized();
  size_t pets = place->Component::Owner().GetAllBelow<ItemPet>(Inactive::Include).size();
  for (auto* shell : shells) {
    if (!PossessedObjects().empty() || pets >= Looks) {
      shell->Vanish();
      continue;
    }
    shell->Refill();
    ForceTriggerAction(shell);
    OnSceneInitialized();
    ++pets;
  }
}

void CafeClutch::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaRandomFiller::OnActionInterrupted(item);
  if (auto* egg = dynamic_cast<HatchableEgg*>(item)) egg->ChooseRandomLook();
}

}  // namespace QX::Vesk::Lurra
