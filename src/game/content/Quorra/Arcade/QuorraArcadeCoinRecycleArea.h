#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

/// Keeps the coins that machines have taken. They count as used up: at the next visit, they are back where they were at first.
class QuorraArcadeCoinRecycleArea : public ActionAreaAttach {
  DESCRIBED(QuorraArcadeCoinRecycleArea, ActionAreaAttach, "QX.Vesk.Quorra.QuorraArcadeCoinRecycleArea")
 public:
  void Initialize() override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnSceneInited() { isInited = true; }

 private:
  bool isInited = false;  ///< false while the place is loaded; coins don't become used up then
};

}  // namespace QX::Vesk::Quorra
