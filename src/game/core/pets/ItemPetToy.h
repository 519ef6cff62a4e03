#pragma once
#include "common/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// What a pet holds in its mouth.
class ItemPetToy : public ItemDraggable {
  DESCRIBED(ItemPetToy, ItemDraggable, "QX.Vesk.Quorra.ItemPetToy")
 public:
  Vec2 MouthAttachOffset() const;  ///< from its origin to where the pet bites

 private:
  Ref<SceneObject> mouthAttachPoint;  ///< below the toy; none: its origin
};

}  // namespace QX::Vesk::Core
