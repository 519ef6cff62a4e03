#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

/// Keeps the coins that machines have taken. At the next visit, these coins are back where they were in a new game.
class QuorraArcadeCoinRecycleArea : public ActionAreaAttach {
  DESCRIBED(QuorraArcadeCoinRecycleArea, ActionAreaAttach, "QX.Vesk.Quorra.QuorraArcadeCoinRecycleArea")
 public:
  void Initialize() override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnSceneInited() { isInited = true; }

 private:
  bool isInited = false;  ///< false during loading, when coins from the save arrive; these stay here
};

}  // namespace QX::Vesk::Quorra
