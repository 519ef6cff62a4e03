#include "game/content/Quorra/PetStore/ItemPetThermometer.h"

#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void ItemPetThermometer::Describe(Description& d) {
  ItemPetToy::Describe(d);
  d("animator", animator);
}

void ItemPetThermometer::OnAttachedToArea(ActionArea* area) {
  ItemPetToy::OnAttachedToArea(area);
  if (dynamic_cast<ActionAreaPetMouth*>(area)) animator->Restart();
}

void ItemPetThermometer::OnDetachedFromArea(ActionArea* area) {
  ItemPetToy::OnDetachedFromArea(area);
  animator->Stop();
}

}  // namespace QX::Vesk::Quorra
