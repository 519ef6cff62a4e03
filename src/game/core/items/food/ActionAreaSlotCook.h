#pragma once
#include <optional>
#include <vector>

#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/food/ICookingArea.h"

namespace QX::Vesk::Core {

/// A burner with room for one pan. While it is on, the pan and its contents cook. It refuses everything that must not be cooked.
class ActionAreaSlotCook : public ActionAreaAttachSlot, public ICookingArea {
  DESCRIBED(ActionAreaSlotCook, ActionAreaAttachSlot, "QX.Vesk.Core.ActionAreaSlotCook")
 public:
  bool CanCook() const override { return canCook; }
  /// Switches the burner on or off, unless it holds something that must not be cooked.
  void ToggleCanCook(bool canCook) override;
  void ToggleCookingAttachedItems(bool canCook);
  void ToggleCookingOnItem(ItemDraggable* item, bool canCook, bool showSteamAfterCook);
  void ToggleCookingAttachedItemChildren(ItemDraggable* item, bool canCook);
  bool IsBoilPot() const;  ///< true if the burner holds a pot that boils instead of sizzling
  void TogglePotBoilSound(bool on);
  static bool ContainsNonCookables(ItemDraggable* parent);

  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 protected:
  bool canCook = false;
  std::string cookingSound;        ///< name of the sound that starts with the burner, unless a pot boils
  std::vector<int> boilingPots;    ///< item ids of the pots that boil instead of sizzling
  int cookingSoundID = -1;         ///< -1 while the sound doesn't play
  std::optional<int> boilSoundID;  ///< empty while no pot boils
};

}  // namespace QX::Vesk::Core
