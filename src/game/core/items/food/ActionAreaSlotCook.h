#pragma once
#include <optional>
#include <vector>

#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/food/ICookingArea.h"

namespace QX::Vesk::Core {

/// A burner with room for one pan. While it is on, the pan and everything in it cook. It takes nothing that may
/// not be cooked, nor anything that carries such a thing.
class ActionAreaSlotCook : public ActionAreaAttachSlot, public ICookingArea {
  DESCRIBED(ActionAreaSlotCook, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaSlotCook")
 public:
  bool CanCook() const override { return canCook; }
  /// Leaves it as it is while the pan holds something that may not be cooked.
  void ToggleCanCook(bool canCook) override;
  void ToggleCookingAttachedItems(bool canCook);
  void ToggleCookingOnItem(ItemDraggable* item, bool canCook, bool showSteamAfterCook);
  void ToggleCookingAttachedItemChildren(ItemDraggable* item, bool canCook);
  bool IsBoilPot() const;  ///< it holds a pot that bubbles instead of sizzling
  void TogglePotBoilSound(bool on);
  static bool ContainsNonCookables(ItemDraggable* parent);

  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 protected:
  bool canCook = false;
  std::string cookingSound;        ///< of the place; plays while it is on
  std::vector<int> boilingPots;    ///< the ids of pots that bubble
  int cookingSoundID = -1;         ///< -1: silent
  std::optional<int> boilSoundID;  ///< while the pot bubbles
};

}  // namespace QX::Vesk::Core
