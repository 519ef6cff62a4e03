#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Belvane {

/// Whoever gives the next of their things at a tap: a palm drops a coconut, the barkeeper serves an ice cream.
class BeachGiver : public Component {
  DESCRIBED(BeachGiver, Component, "QX.Vesk.Belvane.BeachGiver")
 public:
  void Give();

 private:
  std::vector<Ref<ActionAreaAttach>> from;
  Ref<ActionAreaAttach> tray;  // empty: it falls to the ground below
};

}  // namespace QX::Vesk::Belvane
