/*
 * Lets a held item restyle a friend's hair and reports the hair's present colour. Both work
 * through animalVisual; without it the colour is White and hovering styles nothing.
 */
#include "game/core/items/ActionAreaChangeHair.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/world/AnimalPartsManager.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {

void ActionAreaChangeHair::Describe(Description& d) {
  ActionArea::Describe(d);
  d("animalVisual", animalVisual);
}

Color ActionAreaChangeHair::GetHairColor() const {
  if (!animalVisual) return White;
  const auto& catalogue = AnimalPartsManager::Instance();
  return catalogue.GetHairColorData(catalogue.ResolveHairColor(animalVisual->GetAnimalType(), animalVisual->GetHairType(),
                                                               animalVisual->GetHairColor()));
}

void ActionAreaChangeHair::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  // A wrapped item can't style hair. The base class still hears of the hover.
  if (animalVisual && !item->IsWrapped()) item->StyleHair(*animalVisual);
}

bool ActionAreaChangeHair::ForceTriggerAction(ItemDraggable*, std::optional<Vec2>) { return false; }

}  // namespace QX::Vesk::Core
