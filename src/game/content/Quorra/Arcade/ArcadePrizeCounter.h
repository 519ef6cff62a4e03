#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Quorra {

class ArcadePrizePipeline;
class ArcadeTicketAttachArea;

/// A plain area of the prize machine.
class ArcadePrizeMachineArea : public ActionAreaAttach {
  DESCRIBED(ArcadePrizeMachineArea, ActionAreaAttach, "QX.Vesk.Quorra.ArcadePrizeMachineArea")
};

/// Gives a prize for each ticket: the tube fetches the next one from the shelf and blows it out of the chute. When the
/// shelf is empty, it pays with the coins that the machines have swallowed, then with those of the lever.
class ArcadePrizeCounter : public SaveableObjectStatic {
  DESCRIBED(ArcadePrizeCounter, SaveableObjectStatic, "QX.Vesk.Quorra.ArcadePrizeCounter")
 public:
  void Initialize() override;
  void OnTicketInside(int amount);
  /// The next prize, and in 1.5 s the one after it.
  void GrabGift();
  void GrabItem(ItemDraggable* item);
  void DropItem(ItemDraggable* item);
  void OnItemDropped(ItemDraggable* item);
  /// It is the child's from now on, though it is seen where it was until it moves.
  void AddItemToDropArea(ItemDraggable* item, ActionAreaAttach* curArea);
  Vec2 GetRandomPosition() const;
  void OnDestroy() override;

 private:
  ItemDraggable* NextGift() const;
  ItemDraggable* NextCoin() const;
  void PromiseCoins();
  void FetchCoins(int wanted);
  void PayAtOnce();
  Ref<ActionAreaAttach> giftPool, dropArea, coinRecycleArea;
  Ref<ActionAreaAttach> coinPool;          ///< the lever's; may be missing
  std::vector<Ref<SceneObject>> grabPath;  ///< two points: into the tube and up
  std::vector<Ref<SceneObject>> dropPath;  ///< down the chute
  Ref<ArcadeTicketAttachArea> eatTicketArea;
  Ref<ArcadePrizePipeline> pipeline;
  int grabGiftCounter = 0;                 ///< prizes still to give
};

}  // namespace QX::Vesk::Quorra
