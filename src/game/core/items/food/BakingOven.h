#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// Cooks what lies on the oven's rack while its door is closed. The door's events call the public functions.
class BakingOven : public Component {
  DESCRIBED(BakingOven, Component, "QX.Vesk.Core.BakingOven")
 public:
  void Bake();
  void Rest();
  void BakeUnseen();  ///< must be called when the closed door has hidden the food, which would otherwise stop baking and steaming

 private:
  void Toggle(bool on);
  Ref<ActionAreaAttach> rack;
};

}  // namespace QX::Vesk::Core
