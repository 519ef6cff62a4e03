#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

/// Where coins go that a machine has swallowed. They count as used up, and so are back in the stock at the next visit.
class QuorraArcadeCoinRecycleArea : public ActionAreaAttach {
  DESCRIBED(QuorraArcadeCoinRecycleArea, ActionAreaAttach, "QX.Vesk.Quorra.QuorraArcadeCoinRecycleArea")
 public:
  void Initialize() override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnSceneInited() { isInited = true; }

 private:
  bool isInited = false;  ///< until then the place is being built from the save
};

}  // namespace QX::Vesk::Quorra
