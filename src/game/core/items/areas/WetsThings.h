#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// Beside an area that holds water: whatever a finger takes out of it drips for a while, and sparkles when it is dry.
class WetsThings : public Component {
  DESCRIBED(WetsThings, Component, "QX.Vesk.Core.WetsThings")
 public:
  void Awake() override;

 private:
  void OnTakenOut(ActionAreaAttach* area, ItemDraggable* item);
  float seconds = 4;
};

}  // namespace QX::Vesk::Core
