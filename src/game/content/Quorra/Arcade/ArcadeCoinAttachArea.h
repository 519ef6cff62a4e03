#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

class CoinNotice;

/// The coin slot of a machine. It swallows a coin, shuts, and tells the machine, which begins its game and opens the
/// slot again at the end.
class ArcadeCoinAttachArea : public ActionAreaAttachSlot {
  DESCRIBED(ArcadeCoinAttachArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.ArcadeCoinAttachArea")
 public:
  Event<> OnCoinInside;                 ///< the slot is shut by then

  void Initialize() override;
  void OnActionTriggered(ItemDraggable* item) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void SetAreaEnable(bool isEnable);
  void RecycleCoin();

 private:
  Ref<ActionAreaAttach> coinRecycleArea;  ///< where swallowed coins go
  Ref<SceneObject> moveEndPoint;          ///< where the coin slides to, out of sight
  Ref<CoinNotice> coinNotice;             ///< may be missing
};

}  // namespace QX::Vesk::Quorra
