#pragma once
#include "common/NamedEnum.h"
#include "common/Prelude.h"

namespace engine { class Description; }

namespace QX::Vesk::Core {

/// How much room a thing takes. Flags: an area takes several sizes.
NAMED_ENUM(ItemDraggableSize, None = 0, Animal = 1, ItemSmall = 2, ItemBig = 4, ItemHuge = 8)

/// What it does in water. Flags.
NAMED_ENUM(ItemDraggableDensity, None = 0, LowerThanWater = 1, Float = 2, HigherThanWater = 4)

/// Hands in which a thing can be held. Flags.
NAMED_ENUM(AnimalHandSide, None = 0, Left = 1, Right = 2)

/// Where a thing lies, for its turn there.
NAMED_ENUM(ItemRotationType, Normal = 0, Ground = 1, Box = 2, LeftHand = 3, RightHand = 4, Hat = 5,
           TableUpsideDown = 6, TableFaceLeft = 7, BagOnWall = 8, Drag = 10)

/// Whether all of `flags` are among `set`.
template <class E> constexpr bool HasFlags(E set, E flags) {
  return (static_cast<int>(set) & static_cast<int>(flags)) == static_cast<int>(flags);
}
constexpr ItemDraggableSize operator|(ItemDraggableSize a, ItemDraggableSize b) {
  return static_cast<ItemDraggableSize>(static_cast<int>(a) | static_cast<int>(b));
}
constexpr AnimalHandSide operator|(AnimalHandSide a, AnimalHandSide b) {
  return static_cast<AnimalHandSide>(static_cast<int>(a) | static_cast<int>(b));
}

/// One thing's own turn in one kind of place.
struct ItemRotationConfig {
  ItemRotationType itemRotationType = ItemRotationType::Normal;
  float rotationY = 0;  ///< degrees about the view axis, despite its name
  void Describe(Description& d);
};

}  // namespace QX::Vesk::Core
