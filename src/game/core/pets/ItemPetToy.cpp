/*
 * Links a toy to an optional bite point and returns that point's local x and y.
 */
#include "game/core/pets/ItemPetToy.h"

namespace QX::Vesk::Core {

void ItemPetToy::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("mouthAttachPoint", mouthAttachPoint);
}

Vec2 ItemPetToy::MouthAttachOffset() const { return mouthAttachPoint ? mouthAttachPoint->LocalPosition().XY() : Vec2{}; }

}  // namespace QX::Vesk::Core
