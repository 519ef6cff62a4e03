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

/// Where pots are made: a wheel, a kiln, and the bowl in which they become clay again. The scene ties its controls to
/// one of the three operations, which works on all pots that lie there.
class PotteryWorkplace : public Component, public IInitializeable {
  DESCRIBED(PotteryWorkplace, Component, "QX.Vesk.Belvane.PotteryWorkplace")
 public:
  void Shape();
  void Bake();    ///< then the kiln opens by itself
  void Revert();  ///< spares what is finished
  void Initialize() override;

 private:
  void OnSceneInitialized();
  void OnItemArrived(ActionAreaAttach* area, ItemDraggable* item);

  Ref<ActionAreaAttach> place;
  bool shapesLumps = false;    ///< as soon as one is put here
  Ref<DoorMechanism> door;     ///< of the kiln
  float bakingTime = 1.6f;     ///< in seconds
  WiredEvent<> OnLumpArrived;  ///< and is being shaped
};

}  // namespace QX::Vesk::Belvane
