#pragma once
#include "common/Prelude.h"
#include "engine/objects/Enums.h"

namespace engine { class Description; }

namespace QX::Vesk::Core {

/// How much room a thing takes. Flags: an area takes several sizes.
enum class ItemDraggableSize { None = 0, Animal = 1, ItemSmall = 2, ItemBig = 4, ItemHuge = 8 };
const EnumInfo& EnumOf(ItemDraggableSize);

/// What it does in water. Flags.
enum class ItemDraggableDensity { None = 0, LowerThanWater = 1, Float = 2, HigherThanWater = 4 };
const EnumInfo& EnumOf(ItemDraggableDensity);

/// Hands in which a thing can be held. Flags.
enum class AnimalHandSide { None = 0, Left = 1, Right = 2 };
const EnumInfo& EnumOf(AnimalHandSide);

/// Where a thing lies, for its turn there.
enum class ItemRotationType {
  Normal = 0, Ground = 1, Box = 2, LeftHand = 3, RightHand = 4, Hat = 5, TableUpsideDown = 6, TableFaceLeft = 7,
  BagOnWall = 8, Drag = 10,
};
const EnumInfo& EnumOf(ItemRotationType);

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
