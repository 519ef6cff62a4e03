#pragma once
#include "game/core/items/ActionAreaAttachPortalReceiver.h"

namespace QX::Vesk::Core {

class Animal;

/// A receiver in which characters let go of what they hold, and can hold nothing while they stay.
class ActionAreaAttachPortalDropItems : public ActionAreaAttachPortalReceiver {
  DESCRIBED(ActionAreaAttachPortalDropItems, ActionAreaAttachPortalReceiver, "QX.Vesk.Core.ActionAreaAttachPortalDropItems")
 public:
  /// Flags.
  enum class AnimalAreaTypeEnum { None = 0, HatArea = 1, GlassesArea = 2, LeftHandArea = 4, RightHandArea = 8 };
  friend const EnumInfo& EnumOf(AnimalAreaTypeEnum);
  Ref<SceneObject> desiredDropPostion;  ///< its height is where things are let go; empty: the area's own
  AnimalAreaTypeEnum DropItemArea = static_cast<AnimalAreaTypeEnum>(12);

  ActionAreaAttachPortalDropItems();
  void OnActionTriggered(ItemDraggable* item) override;
  void DropItems(Animal* animal);
  void TryDropItemInArea(ActionAreaAttach* area, AnimalAreaTypeEnum animalAreaType);
  void DropItem(ActionAreaAttach* area, ItemDraggable* item);
  void ToggleHands(ActionAreaAttach* animalArea, bool on, AnimalAreaTypeEnum animalAreaType);

 private:
  void OnLeft(ActionAreaAttach* self, ItemDraggable* item);
  std::vector<const ClassInfo*> ignoreList;  ///< kinds of areas in which nothing lands that was let go
};

}  // namespace QX::Vesk::Core
