#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Quorra {

class ArcadePrizePipeline;
class ArcadeTicketAttachArea;

/// Used for two areas: the prize counter's shelf, and the spot where prizes land.
class ArcadePrizeMachineArea : public ActionAreaAttach {
  DESCRIBED(ArcadePrizeMachineArea, ActionAreaAttach, "QX.Vesk.Quorra.ArcadePrizeMachineArea")
};

/// Gives a gift from the shelf for each ticket. When the shelf is empty, it gives coins: first those that machines have taken, then
/// those from the coin lever's stock.
class ArcadePrizeCounter : public SaveableObjectStatic {
  DESCRIBED(ArcadePrizeCounter, SaveableObjectStatic, "QX.Vesk.Quorra.ArcadePrizeCounter")
 public:
  void Initialize() override;
  void OnTicketInside(int amount);
  /// Gives out the next prize. Calls itself every 1.5 seconds until all are given out.
  void GrabGift();
  void GrabItem(ItemDraggable* item);
  void DropItem(ItemDraggable* item);
  void OnItemDropped(ItemDraggable* item);
  /// Makes a prize belong to the area where prizes land, instead of `curArea`. An animation moves the prize there later.
  void AddItemToDropArea(ItemDraggable* item, ActionAreaAttach* curArea);
  Vec2 GetRandomPosition() const;
  void OnDestroy() override;

 private:
  ItemDraggable* NextGift() const;
  ItemDraggable* NextCoin() const;
  void KeepCoinsInSave();
  void FetchCoins(int wanted);
  void PayAtOnce();
  Ref<ActionAreaAttach> giftPool, dropArea, coinRecycleArea;
  Ref<ActionAreaAttach> coinPool;          ///< the coin lever's stock; may be null
  std::vector<Ref<SceneObject>> grabPath;  ///< a gift's way up through the tube
  std::vector<Ref<SceneObject>> dropPath;  ///< a prize's way down the chute
  Ref<ArcadeTicketAttachArea> eatTicketArea;
  Ref<ArcadePrizePipeline> pipeline;
  int grabGiftCounter = 0;                 ///< prizes still to give out
};

}  // namespace QX::Vesk::Quorra
