#pragma once
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Friends on certain areas, such as a trampoline, drop their things and can't hold any until they leave.
class DropItemsOnAnimal : public Component, public IInitializeable {
  DESCRIBED(DropItemsOnAnimal, Component, "QX.Vesk.Core.DropItemsOnAnimal")
 public:
  /// Flags: areas of a friend that are disabled on a trampoline or the like. All but AreaWear are also emptied.
  enum class AnimalAreaTypeEnum { None = 0, HatArea = 1, GlassesArea = 2, LeftHandArea = 4, RightHandArea = 8, AreaWear = 16 };
  friend const EnumInfo& EnumOf(AnimalAreaTypeEnum);

  DropItemsOnAnimal();
  void Initialize() override;
  void CleanAreaEvents();
  void DropItems(Animal* animal);
  void DropItem(ActionAreaAttach* area, ItemDraggable* item);  ///< drops the item after a short delay
  void ToggleAreasOnAnimal(Animal* animal, bool on);
  /// With `false`, all friends in the watched areas drop their things. With `true`, they can hold things again.
  void ToggleAreasOnAnimal(bool on);
  void OnDestroy() override;

 private:
  void OnAttached(ActionAreaAttach* area, ItemDraggable* item);
  void OnDetached(ActionAreaAttach* area, ItemDraggable* item);
  std::vector<ActionAreaAttach*> WatchedAreas() const;
  bool Concerns(AnimalAreaTypeEnum kind) const;

  std::vector<Ref<ActionAreaAttach>> dropItemAreaArray;
  Ref<ActionAreaAttach> dropItemArea;
  /// Things are dropped at this object's height. Null: at the component's own height.
  Ref<SceneObject> desiredDropPostion;
  AnimalAreaTypeEnum DropItemArea = static_cast<AnimalAreaTypeEnum>(12);
  /// Classes of areas that don't take the dropped things. The lists for glasses, hands and hats each count only if `DropItemArea`
  /// contains their flag: GlassesArea, LeftHandArea or HatArea.
  AreaKinds ignoreList, glassesIgnoreList, handIgnoreList, hatIgnoreList;
  Ref<Animal> cacheAnimal;              ///< the friend who entered one of the areas last
};

}  // namespace QX::Vesk::Core
