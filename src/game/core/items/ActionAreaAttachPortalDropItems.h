#pragma once
#include "game/core/items/ActionAreaAttachPortalReceiver.h"

namespace QX::Vesk::Core {

class Animal;

/// An area where friends arrive from other places. They drop what they hold, and can't hold anything while they stay.
class ActionAreaAttachPortalDropItems : public ActionAreaAttachPortalReceiver {
  DESCRIBED(ActionAreaAttachPortalDropItems, ActionAreaAttachPortalReceiver, "QX.Vesk.Core.ActionAreaAttachPortalDropItems")
 public:
  /// Flags: the areas of a friend from which things are dropped.
  enum class AnimalAreaTypeEnum { None = 0, HatArea = 1, GlassesArea = 2, LeftHandArea = 4, RightHandArea = 8 };
  friend const EnumInfo& EnumOf(AnimalAreaTypeEnum);
  Ref<SceneObject> desiredDropPostion;  ///< things are dropped at this object's height; null: at the area's height
  AnimalAreaTypeEnum DropItemArea = static_cast<AnimalAreaTypeEnum>(12);

  ActionAreaAttachPortalDropItems();
  void OnActionTriggered(ItemDraggable* item) override;
  void DropItems(Animal* animal);
  void TryDropItemInArea(ActionAreaAttach* area, AnimalAreaTypeEnum animalAreaType);
  void DropItem(ActionAreaAttach* area, ItemDraggable* item);
  void ToggleHands(ActionAreaAttach* animalArea, bool on, AnimalAreaTypeEnum animalAreaType);

 private:
  void OnLeft(ActionAreaAttach* self, ItemDraggable* item);
  std::vector<const ClassInfo*> ignoreList;  ///< kinds of areas that never take the dropped things
};

}  // namespace QX::Vesk::Core
