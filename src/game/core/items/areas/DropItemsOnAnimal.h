#pragma once
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Characters on some areas of a place can't keep what they hold: a slide, a ball pit. It falls, and their hands
/// stay shut until they leave.
class DropItemsOnAnimal : public Component, public IInitializeable {
  DESCRIBED(DropItemsOnAnimal, Component, "QX.Vesk.Core.DropItemsOnAnimal")
 public:
  /// Flags.
  enum class AnimalAreaTypeEnum { None = 0, HatArea = 1, GlassesArea = 2, LeftHandArea = 4, RightHandArea = 8, AreaWear = 16 };
  friend const EnumInfo& EnumOf(AnimalAreaTypeEnum);

  DropItemsOnAnimal();
  void Initialize() override;
  void CleanAreaEvents();
  void DropItems(Animal* animal);
  void DropItem(ActionAreaAttach* area, ItemDraggable* item);  ///< in a moment
  void ToggleAreasOnAnimal(Animal* animal, bool on);
  /// Off: all who are there let go, now. On: they may hold things again.
  void ToggleAreasOnAnimal(bool on);
  void OnDestroy() override;

 private:
  void OnAttached(ActionAreaAttach* area, ItemDraggable* item);
  void OnDetached(ActionAreaAttach* area, ItemDraggable* item);
  std::vector<ActionAreaAttach*> WatchedAreas() const;
  bool Concerns(AnimalAreaTypeEnum kind) const;

  std::vector<Ref<ActionAreaAttach>> dropItemAreaArray;
  Ref<ActionAreaAttach> dropItemArea;
  Ref<SceneObject> desiredDropPostion;  ///< its height is where things are let go; empty: the component's own
  AnimalAreaTypeEnum DropItemArea = static_cast<AnimalAreaTypeEnum>(12);
  /// Kinds of areas in which nothing lands that was let go; the others join it for what is emptied.
  AreaKinds ignoreList, glassesIgnoreList, handIgnoreList, hatIgnoreList;
  Ref<Animal> cacheAnimal;              ///< the last one who came
};

}  // namespace QX::Vesk::Core
