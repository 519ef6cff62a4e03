/*
 * Lists the fields of the compass and of the ship's saved record by name, after those of their
 * base classes, and lets a tap restart the compass animation.
 */
#include "game/content/Belvane/Ship/ShipThings.h"

#include "game/core/items/ItemSoundManager.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Belvane {

void BelvaneShipCompass::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("animator", animator);
}

void BelvaneShipCompass::AnswerTap() {
  // A tap during the spin changes nothing, so neither the animation nor its sound starts over.
  if (!animator || animator->IsPlaying()) return;
  animator->Restart();
  if (auto* sounds = ItemSoundManager::Instance()) sounds->PlayCustomItemSound("Ship_Compass", &Owner(), false);
}

void ShipNavigationSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("Progress", Progress)("FirstlyChooseDesert", FirstlyChooseDesert)("FirstlyChooseAtlantis", FirstlyChooseAtlantis);
}

}  // namespace QX::Vesk::Belvane
