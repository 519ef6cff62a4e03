#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"

namespace QX::Vesk::Quorra {

class CoinNotice;

/// The coin slot of an arcade machine. It takes one coin, closes, and raises OnCoinInside. The machine opens it again with
/// SetAreaEnable.
class ArcadeCoinAttachArea : public ActionAreaAttachSlot {
  DESCRIBED(ArcadeCoinAttachArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.ArcadeCoinAttachArea")
 public:
  Event<> OnCoinInside;                 ///< raised when the coin has disappeared

  void Initialize() override;
  void OnActionTriggered(ItemDraggable* item) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void SetAreaEnable(bool isEnable);
  void RecycleCoin();

 private:
  Ref<ActionAreaAttach> coinRecycleArea;  ///< keeps the coins from all machines
  Ref<SceneObject> moveEndPoint;          ///< where the coin slides to, out of sight
  Ref<CoinNotice> coinNotice;             ///< may be null
};

}  // namespace QX::Vesk::Quorra
