#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Ostrel {

/// The giant steamer above the kitchen. Its contents steam when the lid opens.
class Steamer : public Component {
  DESCRIBED(Steamer, Component, "QX.Vesk.Ostrel.Steamer")
 public:
  /// Serve opens the lid, and Cover closes it, even if the lid is still moving.
  void Serve();
  void Cover();

 private:
  Ref<ActionAreaAttach> basket;
};

}  // namespace QX::Vesk::Ostrel
