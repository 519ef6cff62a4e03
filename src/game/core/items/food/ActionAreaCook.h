#pragma once
#include <optional>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/food/ICookingArea.h"

namespace QX::Vesk::Core {

/// The area of a grill or oven in which food cooks while it is on. It refuses everything that must not be cooked.
class ActionAreaCook : public ActionAreaAttach, public ICookingArea {
  DESCRIBED(ActionAreaCook, ActionAreaAttach, "QX.Vesk.Core.ActionAreaCook")
 public:
  /// True if the thing, or anything on it, must not be cooked.
  static bool ContainsNonCookables(ItemDraggable* parent);

  bool CanCook() const override { return canCook; }
  void ToggleCanCook(bool canCook) override;
  void ToggleCookingAttachedItems(bool canCook);
  virtual void ToggleCookingOnItem(ItemDraggable* item, bool canCook);
  virtual void ToggleCookingAttachedItemChildren(ItemDraggable* item, bool canCook);
  virtual void TryPlayCookingSound();
  void TryStopCookingSound(bool force);  ///< without `force`, the sound only stops if the area is empty

  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
  bool OnlyHolds() const override { return true; }

 protected:
  bool canCook = false;
  std::optional<int> soundID;  ///< id of the sizzling sound; empty while it doesn't play
};

}  // namespace QX::Vesk::Core
