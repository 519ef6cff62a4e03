#pragma once
#include "common/Prelude.h"
#include "engine/objects/Component.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// Bakes what is on its rack as long as its door is shut. The door is wired to it.
class BakingOven : public Component {
  DESCRIBED(BakingOven, Component, "QX.Vesk.Core.BakingOven")
 public:
  void Bake();
  void Rest();

 private:
  void Toggle(bool on);
  Ref<ActionAreaAttach> rack;
};

}  // namespace QX::Vesk::Core
