#pragma once
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/IHasOpening.h"
#include "game/core/items/ITakesBack.h"

namespace QX::Vesk::Core {

/// Things may be dropped anywhere on it, but are put into a second, smaller region. In a bag or basket they stand so
/// high that even small ones look out.
class ActionAreaAttachRedirect : public ActionAreaAttach, public ITakesBack, public IHasOpening {
  DESCRIBED(ActionAreaAttachRedirect, ActionAreaAttach, "QX.Vesk.Core.ActionAreaAttachRedirect")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool CanItemTriggerHooverArea(ItemDraggable* item) override;
  bool TakeBack(ItemDraggable* item, Vec2 at) override;
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  bool HidesLowerEnds() const override { return edge > 0; }
  bool IsOpenAt(Vec2 foot) const override;
  /// So high above the edge a basket or bag has nothing but its handle.
  bool IsHandleAt(Vec2 point) const;
  bool IsSlot() const override { return maxItems == 1; }
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void SortInArea(ISortingProxy* proxy, Vec2 position) override;
  bool CheckWrappedItem(const ItemDraggable* item) const;
  /// A basket, a chest or a trolley, in which things lie on each other.
  bool IsDeep() const { return deep || edge > 0 || rim > 0; }
  /// Foods that are packed here stay what they are, also where one comes to lie on the other.
  bool KeepsFoodsApart() const { return keepsFoodsApart.value_or(IsDeep()); }

 protected:
  /// From a save: what is left there stays there.
  bool IsTakingBack() const { return isTakingBack; }
  bool allowWrappedItem = true;
  Ref<Collider2D> redirectArea;
  float edge = 0;  ///< of what hides their lower ends, so high above the area; 0: nothing does
  float rim = 0;   ///< the same where they are seen through it, as in a trolley, and so stand on its bottom
  bool deep = false;  ///< a den or a small bag: neither hides lower ends, but what lies behind others looks out above them
  std::optional<bool> keepsFoodsApart;  ///< unless told: in baskets, bags and trolleys, but a pot is as deep
  bool onlySlim = false;  ///< a vase takes flowers and spoons, but no salad bowl

 private:
  bool FitsIn(const ItemDraggable& item) const;
  bool IsBasket() const;  // or a box, a bag or a pot, but no chest
  Bounds ShownOf(const ItemDraggable& item, Vec2 at) const;
  Vec2 BesideOthers(ItemDraggable& item, Vec2 letGo);
  float HeapBelow(const ItemDraggable& item, Vec2 at) const;
  void LetHeapSink();
  Vec2 LookingOut(const ItemDraggable& item, Vec2 point) const;
  bool isTakingBack = false;
};

}  // namespace QX::Vesk::Core
