#pragma once
#include <optional>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/food/ICookingArea.h"

namespace QX::Vesk::Core {

/// A grill. While it is on, everything on it cooks. It takes nothing that may not be cooked, nor anything that
/// carries such a thing.
class ActionAreaCook : public ActionAreaAttach, public ICookingArea {
  DESCRIBED(ActionAreaCook, ActionAreaAttach, "QX.Vesk.Core.ActionAreaCook")
 public:
  /// Of the thing and all that lies on it.
  static bool ContainsNonCookables(ItemDraggable* parent);

  bool CanCook() const override { return canCook; }
  void ToggleCanCook(bool canCook) override;
  void ToggleCookingAttachedItems(bool canCook);
  virtual void ToggleCookingOnItem(ItemDraggable* item, bool canCook);
  virtual void ToggleCookingAttachedItemChildren(ItemDraggable* item, bool canCook);
  virtual void TryPlayCookingSound();
  void TryStopCookingSound(bool force);  ///< without force only when nothing is left on it

  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }
  bool OnlyHolds() const override { return true; }

 protected:
  bool canCook = false;
  std::optional<int> soundID;  ///< while it sizzles
};

}  // namespace QX::Vesk::Core
