#include "game/content/Lurra/EnchantedCafe/CafeClutch.h"

#include "game/content/Lurra/EnchantedCafe/HatchableEgg.h"
#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Lurra {

void CafeClutch::Initialize() {
  ActionAreaRandomFiller::Initialize();
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  place->OnSceneInitialized.Remove(this, &ActionAreaRandomFiller::OnSceneInitialized);
  place->OnSceneInitialized.AddOnce(this, &CafeClutch::Lay);
}

void CafeClutch::Lay() {
  // What has hatched is back from the last visit, and would be in the way.
  if (auto* place = LocalSceneManager::Find())
    for (auto& item : std::vector(place->ActiveItems()))
      if (auto* egg = dynamic_cast<HatchableEgg*>(item.Get()); egg && !egg->HasPet()) egg->Vanish();
  OnSceneInitialized();
}

void CafeClutch::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaRandomFiller::OnActionInterrupted(item);
  if (auto* egg = dynamic_cast<HatchableEgg*>(item)) egg->LookByChance();
}

}  // namespace QX::Vesk::Lurra
