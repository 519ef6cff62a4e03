#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Ostrel {

/// The giant steamer over the kitchen. What has lain in it under its lid comes out hot.
class Steamer : public Component {
  DESCRIBED(Steamer, Component, "QX.Vesk.Ostrel.Steamer")
 public:
  void Serve();  ///< its door calls these two, also while the lid still moves
  void Cover();

 private:
  Ref<ActionAreaAttach> basket;
};

}  // namespace QX::Vesk::Ostrel
