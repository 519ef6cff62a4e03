/*
 * Gives the local position of a toy's attach point as its offset in the mouth, or zero if it has
 * no such point.
 */
#include "game/content/Quorra/PetStore/ItemPetToy.h"

namespace QX::Vesk::Quorra {

void ItemPetToy::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("mouthAttachPoint", mouthAttachPoint);
}

Vec2 ItemPetToy::MouthAttachOffset() const { return mouthAttachPoint ? mouthAttachPoint->LocalPosition().XY() : Vec2{}; }

}  // namespace QX::Vesk::Quorra
