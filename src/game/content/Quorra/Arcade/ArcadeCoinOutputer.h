#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

/// The tray into which coins fall.
class ArcadeCoinOutputer : public ActionAreaAttach {
  DESCRIBED(ArcadeCoinOutputer, ActionAreaAttach, "QX.Vesk.Quorra.ArcadeCoinOutputer")
 public:
  void DropCoin();
  Vec2 GetRandomPosition() const;

 private:
  Ref<ActionAreaAttach> coinPool;
  Ref<ActionAreaAttach> coinRecycleArea;  ///< used when the pool is empty, so that the games never end; may be missing
};

}  // namespace QX::Vesk::Quorra
