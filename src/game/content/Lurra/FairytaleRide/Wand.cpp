/*
 * Gives a bare-headed frog a crown. Treat first looks for one that lies in the place and otherwise
 * takes a new one from the pool. Both then go the same way: above the frog's hat area, which is
 * made to take the crown.
 */
#include "game/content/Lurra/FairytaleRide/Wand.h"

#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemHat.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/PetAccessoryAreas.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Lurra {
namespace {

constexpr int HatId = 600, CrownType = 3;

/// Returns an unused crown that lies in the place. Null if there is none.
ItemHat* UnusedCrown() {
  for (auto& item : LocalSceneManager::Instance()->ActiveItems()) {
    auto* hat = ThingAs<ItemHat>(item.Get());
    auto* place = hat && hat->HatType() == CrownType ? hat->RestingArea() : nullptr;
    // A crown in an area that belongs to another item is left there.
    if (place && hat->CurrentState() == ObjectState::Active && !dynamic_cast<ItemDraggable*>(place->Owner())) return hat;
  }
  return nullptr;
}

ItemHat* NewCrown() {
  auto* hat = dynamic_cast<ItemHat*>(ItemDraggablePoolManager::Instance().GetItem(HatId));
  if (!hat) return nullptr;
  const auto record = std::dynamic_pointer_cast<AnimalHatSaveData>(hat->GetSaveData());
  // The type reaches the hat through its own record, as with a loaded hat. The hat is shown only
  // after the record is applied.
  record->hatType = CrownType;
  hat->Initialize();
  hat->ApplySaveData(record);
  hat->Component::Owner().SetActive(true);
  return hat;
}

}  // namespace

void FairytaleRideWandItem::Treat(ItemDraggable& who) {
  auto* frog = ThingAs<ItemPet>(&who);
  if (!frog || frog->PetVisual()->GetPetType() != ItemPetType::Frog || !frog->HatArea()->PossessedObjects().empty()) return;
  auto* crown = UnusedCrown();
  // The crown must leave its present area before the frog's area takes it.
  if (crown) crown->HoldingArea()->InterruptAction(crown);
  else crown = NewCrown();
  if (!crown) return;
  crown->Component::Owner().SetPosition(frog->HatArea()->Position() + Vec3{0, 1, 0});
  frog->HatArea()->ForceTriggerAction(crown);
  frog->EffectManager()->ShowSparkleEffect();
}

}  // namespace QX::Vesk::Lurra
