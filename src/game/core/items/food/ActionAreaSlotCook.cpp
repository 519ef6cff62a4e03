/*
 * Runs a burner that cooks its pan and everything on the pan. Switching, placing and removing all
 * go through ToggleCookingOnItem(), which sets the boiling sound and the effects, then descends to
 * the things on top. Two sounds are tracked apart: one belongs to the burner, the other to a
 * boiling pot. Both depend on `canCook`, so it must be set before the things are toggled.
 */
#include "game/core/items/food/ActionAreaSlotCook.h"

#include <algorithm>
#include <utility>

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/ActionAreaCook.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char* BoilSound = "CookingFirePotBoil";
constexpr float SteamAfterwards = 3;

}  // namespace

void ActionAreaSlotCook::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("canCook", canCook)("cookingSound", cookingSound)("boilingPots", boilingPots)("ToggleCanCook", &ActionAreaSlotCook::ToggleCanCook);
}

bool ActionAreaSlotCook::ContainsNonCookables(ItemDraggable* parent) { return ActionAreaCook::ContainsNonCookables(parent); }

bool ActionAreaSlotCook::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return !ContainsNonCookables(item) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void ActionAreaSlotCook::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  ToggleCookingOnItem(item, canCook, false);
}

void ActionAreaSlotCook::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  // No steam here: it is shown only when the burner is switched off under the pan.
  ToggleCookingOnItem(item, false, false);
}

void ActionAreaSlotCook::ToggleCanCook(bool on) {
  const auto spoils = [](auto* object) {
    auto* item = dynamic_cast<ItemDraggable*>(object);
    return item && ContainsNonCookables(item);
  };
  // Leaves before `canCook` changes, so the burner keeps its present state, whether on or off.
  if (std::ranges::any_of(PossessedObjects(), spoils)) return;
  canCook = on;
  ToggleCookingAttachedItems(on);
  if (!on) {
    // Resetting the id to -1 lets the sound start again the next time the burner is switched on.
    PlaceSounds::Stop(std::exchange(cookingSoundID, -1));
    // Toggling the held things has already stopped this sound if there were any. This call also
    // covers an empty burner.
    TogglePotBoilSound(false);
  } else if (IsBoilPot()) {
    TogglePotBoilSound(true);
  } else if (cookingSoundID == -1) {
    cookingSoundID = PlaceSounds::Play(cookingSound, Transform());
  }
}

void ActionAreaSlotCook::ToggleCookingAttachedItems(bool on) {
  for (auto* object : PossessedObjects()) ToggleCookingOnItem(dynamic_cast<ItemDraggable*>(object), on, true);
}

void ActionAreaSlotCook::ToggleCookingOnItem(ItemDraggable* item, bool on, bool showSteamAfterCook) {
  if (item && ContainsNonCookables(item)) return;
  // Comes before the null check, so the sound is updated even without an item. The calls for
  // things on top change nothing, because the sound is then already in the wanted state.
  TogglePotBoilSound(on);
  if (!item) return;
  if (auto* effects = item->EffectManager()) {
    if (on) {
      // IsBoilPot() looks at the pot on the burner, not at `item`, so food inside a boiling pot
      // gets the same flag as the pot.
      effects->StartCookingEffect(!IsBoilPot());
    } else {
      effects->StopCookingEffect();
      if (showSteamAfterCook) effects->StartSteamingEffect(SteamAfterwards);
    }
  }
  ToggleCookingAttachedItemChildren(item, on);
}

void ActionAreaSlotCook::ToggleCookingAttachedItemChildren(ItemDraggable* item, bool on) {
  // Passes false for steam, so when a pan with an egg is switched off, both stop cooking but only
  // the pan steams for 3 seconds.
  for (auto* onTop : ThingsOn(*item)) ToggleCookingOnItem(onTop, on, false);
}

bool ActionAreaSlotCook::IsBoilPot() const {
  const auto held = PossessedObjects();
  auto* item = held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front());
  return item && std::ranges::count(boilingPots, item->ItemId());
}

void ActionAreaSlotCook::TogglePotBoilSound(bool on) {
  // Starting needs a boiling pot on the burner, but stopping doesn't ask for one, since the pot
  // may just have been taken away.
  if (on && canCook && !boilSoundID && IsBoilPot()) {
    boilSoundID = PlaceSounds::Play(BoilSound, Transform());
  } else if (!on && boilSoundID) {
    PlaceSounds::Stop(*boilSoundID);
    boilSoundID.reset();
  }
}

}  // namespace QX::Vesk::Core
