#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

/// The tray into which coins fall when a child pulls the lever.
class ArcadeCoinOutputer : public ActionAreaAttach {
  DESCRIBED(ArcadeCoinOutputer, ActionAreaAttach, "QX.Vesk.Quorra.ArcadeCoinOutputer")
 public:
  void DropCoin();
  Vec2 GetRandomPosition() const;

 private:
  Ref<ActionAreaAttach> coinPool;
  Ref<ActionAreaAttach> coinRecycleArea;  ///< coins that machines have taken, used when `coinPool` is empty; may be null
};

}  // namespace QX::Vesk::Quorra
