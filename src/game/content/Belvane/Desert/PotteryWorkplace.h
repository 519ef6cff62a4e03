#pragma once
#include "engine/objects/Component.h"
#include "engine/objects/WiredEvent.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {
class ActionAreaAttach;
class DoorMechanism;
class ItemDraggable;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Belvane {

/// Furniture that works on pots, such as a potter's wheel or a kiln. The scene calls Shape, Bake or Revert, which change all pots
/// in the area.
class PotteryWorkplace : public Component, public IInitializeable {
  DESCRIBED(PotteryWorkplace, Component, "QX.Vesk.Belvane.PotteryWorkplace")
 public:
  void Shape();
  void Bake();    ///< also opens the kiln after `bakingTime`
  void Revert();  ///< turns all but whole baked pots into fresh lumps of clay
  void Initialize() override;

 private:
  void OnSceneInitialized();
  void OnItemArrived(ActionAreaAttach* area, ItemDraggable* item);

  Ref<ActionAreaAttach> place;
  bool shapesLumps = false;    ///< true: a lump of clay is shaped as soon as it is put here
  Ref<DoorMechanism> door;     ///< the kiln's door, or null
  float bakingTime = 1.6f;     ///< seconds
  WiredEvent<> OnLumpArrived;  ///< raised when a lump was put here and is being shaped
};

}  // namespace QX::Vesk::Belvane
