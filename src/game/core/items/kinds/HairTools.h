#pragma once
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/tools/ITool.h"
#include "game/core/world/AnimalHairColorType.h"

namespace QX::Vesk::Core {

/// A hair spray. It colours a friend's hair or a pet's fur while it is held to them.
class ItemHairColorChanger : public ItemDraggable, public ITool {
  DESCRIBED(ItemHairColorChanger, ItemDraggable, "QX.Vesk.Core.ItemHairColorChanger")
 public:
  AnimalHairColorType Color() const { return color; }
  void StyleHair(AnimalVisual& head) override;
  void Treat(ItemDraggable& who) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  AnimalHairColorType color{};
};

/// Scissors or a shaver, which remove a friend's hair.
class ItemHairCutter : public ItemDraggable, public ITool {
  NAMED(ItemHairCutter, ItemDraggable, "QX.Vesk.Core.ItemHairCutter")
 public:
  void StyleHair(AnimalVisual& head) override;
  void Treat(ItemDraggable& who) override;
};

}  // namespace QX::Vesk::Core
