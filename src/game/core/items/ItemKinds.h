#pragma once
#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace engine { class Description; }

namespace QX::Vesk::Core {

/// The size of a thing. These are flags, as an area can accept several sizes.
NAMED_ENUM(ItemDraggableSize, None = 0, Animal = 1, ItemSmall = 2, ItemBig = 4, ItemHuge = 8)

/// A thing's weight compared with water: lighter (it rises), equal or heavier (it sinks). These are flags.
NAMED_ENUM(ItemDraggableDensity, None = 0, LowerThanWater = 1, Float = 2, HigherThanWater = 4)

/// The hands in which a thing can be held. These are flags.
NAMED_ENUM(AnimalHandSide, None = 0, Left = 1, Right = 2)

/// Kinds of spots in which a thing may need a rotation of its own. `Drag`: while a finger carries it.
NAMED_ENUM(ItemRotationType, Normal = 0, Ground = 1, Box = 2, LeftHand = 3, RightHand = 4, Hat = 5,
           TableUpsideDown = 6, TableFaceLeft = 7, BagOnWall = 8, Drag = 10)

/// True if `set` contains all of `flags`.
template <class E> constexpr bool HasFlags(E set, E flags) {
  return (static_cast<int>(set) & static_cast<int>(flags)) == static_cast<int>(flags);
}
constexpr ItemDraggableSize operator|(ItemDraggableSize a, ItemDraggableSize b) {
  return static_cast<ItemDraggableSize>(static_cast<int>(a) | static_cast<int>(b));
}
constexpr AnimalHandSide operator|(AnimalHandSide a, AnimalHandSide b) {
  return static_cast<AnimalHandSide>(static_cast<int>(a) | static_cast<int>(b));
}

struct ItemRotationConfig {
  ItemRotationType itemRotationType = ItemRotationType::Normal;
  float rotationY = 0;  ///< degrees about the z axis, despite its name
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Core
