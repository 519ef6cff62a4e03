#pragma once
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/IHasOpening.h"
#include "game/core/items/ITakesBack.h"

namespace QX::Vesk::Core {

/// An area that takes things wherever they are dropped on it, but puts them into a second, smaller region. In a bag or basket,
/// things are placed so high that even small ones show above the front.
class ActionAreaAttachRedirect : public ActionAreaAttach, public ITakesBack, public IHasOpening {
  DESCRIBED(ActionAreaAttachRedirect, ActionAreaAttach, "QX.Vesk.Core.ActionAreaAttachRedirect")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  bool RestoreFromSave(ItemDraggable* item, Vec2 at) override;
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  bool HidesLowerEnds() const override { return edge > 0; }
  bool IsOpenAt(Vec2 foot) const override;
  /// True if the point is so high above the front of a basket or bag that only its handle and its contents can be there.
  bool IsHandleAt(Vec2 point) const;
  bool IsSlot() const override { return maxItems == 1; }
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void SortInArea(ISortingProxy* proxy, Vec2 position) override;
  /// True for a container such as a basket, a chest or a trolley, in which things lie on each other.
  bool IsDeep() const { return deep || edge > 0 || rim > 0; }
  /// True if foods don't become a dish here when one is laid on the other.
  bool KeepsFoodsApart() const { return keepsFoodsApart.value_or(IsDeep()); }

 protected:
  /// True while a thing from a save is put back. It keeps the spot where the child left it.
  bool IsRestoring() const { return isRestoring; }
  Ref<Collider2D> redirectArea;
  /// Height of the container's front wall, in units above this area's origin. It hides the lower part of the contents. 0: none.
  float edge = 0;
  /// Height of a front of bars, as on a trolley, in units. The contents are visible and stand on the bottom. 0: there is none.
  float rim = 0;
  /// True: things behind others are raised until they show above them. For containers without a front, such as a burrow or small bag.
  bool deep = false;
  std::optional<bool> keepsFoodsApart;  ///< false for pots, in which foods are mixed; if empty, IsDeep() is used instead
  bool onlySlim = false;  ///< takes only things that are taller than wide, as a vase does

 private:
  bool FitsIn(const ItemDraggable& item) const;
  bool IsBasket() const;  // also true for a bag, a pot or a chest, but not if it is furniture
  Bounds ShownOf(const ItemDraggable& item, Vec2 at) const;
  Vec2 BesideOthers(ItemDraggable& item, Vec2 letGo);
  float HeapBelow(const ItemDraggable& item, Vec2 at) const;
  void LetHeapSink();
  Vec2 RaiseAboveFront(const ItemDraggable& item, Vec2 point) const;
  bool isRestoring = false;
};

}  // namespace QX::Vesk::Core
