#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Belvane {

/// Gives out one thing at each tap: a palm drops a coconut, a barkeeper serves an ice cream.
class BeachGiver : public Component {
  DESCRIBED(BeachGiver, Component, "QX.Vesk.Belvane.BeachGiver")
 public:
  void Give();

 private:
  std::vector<Ref<ActionAreaAttach>> from;
  Ref<ActionAreaAttach> tray;  // things are put here; if null, they fall to the ground
};

}  // namespace QX::Vesk::Belvane
