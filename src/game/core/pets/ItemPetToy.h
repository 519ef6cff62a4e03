#pragma once
#include "common/Prelude.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

/// A toy that a pet can hold in its mouth.
class ItemPetToy : public ItemDraggable {
  DESCRIBED(ItemPetToy, ItemDraggable, "QX.Vesk.Quorra.ItemPetToy")
 public:
  Vec2 MouthAttachOffset() const;  ///< vector from the toy's origin to the point where the pet bites it

 private:
  Ref<SceneObject> mouthAttachPoint;  ///< if null, the toy's origin is used
};

}  // namespace QX::Vesk::Core
