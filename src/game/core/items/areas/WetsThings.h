#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ItemDraggable;

/// Makes friends and things drip for some seconds after a finger has taken them out of the water area on the same object.
class WetsThings : public Component {
  DESCRIBED(WetsThings, Component, "QX.Vesk.Core.WetsThings")
 public:
  void Awake() override;

 private:
  void OnTakenOut(ActionAreaAttach* area, ItemDraggable* item);
  float seconds = 4;
};

}  // namespace QX::Vesk::Core
