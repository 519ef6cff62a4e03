/*
 * Runs the resort's oven, which swaps batter in moulds for ready cakes from a hidden pantry. An
 * item put on the rack, a tap, or the bowl of flour going home starts a pass over the moulds. For
 * a mould that can bake, a pantry cake is reserved in the promised list, and a callback later
 * moves it into the mould. Saving the place delivers the reserved cakes at once, so that late
 * callbacks find no entry. Initialize must run first, as it hooks up the rack, the bowl and the
 * save event.
 */
#include "game/content/Lurra/PetResort/Oven.h"

#include <algorithm>

#include "game/content/Lurra/PetResort/CakeDecorating.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Lurra {
namespace {

constexpr float PuffTime = 1.2f;

}  // namespace

void LurraResortOven::Describe(Description& d) {
  Component::Describe(d);
  d("rack", rack)("pantry", pantry)("steam", steam)("bowl", bowl)("Bake", &LurraResortOven::Bake);
}

void LurraResortOven::Initialize() {
  promised.clear();
  if (!rack) return;
  rack->OnItemInPosition.AddOnce(this, &LurraResortOven::OnItemInPosition);
  rack->OnItemDetached.AddOnce(this, &LurraResortOven::OnItemOut);
  // The bowl may have filled a mould in the oven. If it was busy before, an empty mould may still wait there.
  if (bowl) bowl->OnWayHome.AddOnce(this, &LurraResortOven::BakeMolds);
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.AddOnce(this, &LurraResortOven::FinishBaking);
}

void LurraResortOven::OnItemInPosition(ActionAreaAttach*, ItemDraggable* item) { OnPutIn(*item); }
void LurraResortOven::OnItemOut(ActionAreaAttach*, ItemDraggable* item) { item->ToggleCookingOnItem(item, false); }

void LurraResortOven::Bake() {
  needsFlour = true;
  BakeAll();
}

// Food or a sheet leaves needsFlour as it is, so a mould that already waits for the bowl keeps its
// request.
void LurraResortOven::OnPutIn(const ItemDraggable& item) {
  const auto* tool = ThingAs<const LurraResortCakeTools>(&item);
  if (tool && tool->CurrentCakeToolType() != CakeToolTypeEnum::CookieMole) needsFlour = true;
  BakeAll();
}

void LurraResortOven::BakeAll() {
  if (!rack) return;
  BakeMolds();
  for (auto* object : rack->PossessedObjects()) {
    if (auto* sheet = ThingAs<LurraResortCakeTools>(object); sheet && sheet->CurrentCakeToolType() == CakeToolTypeEnum::CookieMole) {
      sheet->ToggleCookingAttachedItemChildren(sheet, true);
      if (!IsPlaceOpening()) Puff();
    }
    if (auto* food = ThingAs<ItemConsumable>(object); food && food->CanCook()) food->ToggleCookingOnItem(food, true);
  }
}

// Relies on its callers for a rack: BakeAll tests it, and Initialize hooks this method to the bowl
// only if there is one.
void LurraResortOven::BakeMolds() {
  if (!pantry) return;
  // The exchange stands first, so the request is used up even without a bowl or while the place
  // opens. Only a mould with room renews it below.
  const bool mayFill = std::exchange(needsFlour, false) && bowl && !IsPlaceOpening();
  for (auto* object : rack->PossessedObjects()) {
    auto* tool = ThingAs<LurraResortCakeTools>(object);
    if (!tool) continue;
    if (auto* cup = dynamic_cast<LurraResortCupcakeMoldTool*>(tool)) {
      while (auto* upper = FirstHeld<LurraResortCupcakeMoldTool>(cup->CakeArea())) cup = upper;  // in a stack, only the top cup is free
      BakeIn<PetResortCookieItem>(*cup, cup->CakeArea());
      tool = cup;
    }
    if (auto* mold = dynamic_cast<LurraResortCakeMoldTool*>(tool); mold && !mold->CakeArea().empty())
      BakeIn<PetResortBigCakeItem>(*mold, mold->CakeArea().front());
    // The bowl is only sent off here. The new batter is baked by the pass that runs when the bowl
    // goes home.
    if (mayFill && tool->HasRoomForFlour()) {
      bowl->GoAndFill(*tool);
      needsFlour = true;  // the bowl may be busy, or a finger may catch it on its way
    }
  }
}

template <class Cake, class Mold> void LurraResortOven::BakeIn(Mold& mold, ActionAreaAttach* place) {
  if (!mold.CanBake()) return;
  for (auto* object : pantry->PossessedObjects()) {
    auto* cake = dynamic_cast<Cake*>(object);
    // A promised cake stays in the pantry until it is baked, so it must be skipped here. With two
    // full moulds and one cake, the first mould gets the cake and the second only makes the oven
    // puff.
    if (!cake || std::ranges::any_of(promised, [cake](auto& each) { return each.cake == cake; })) continue;
    // Must be noted before the mould starts, as OnBaked delivers only cakes that it finds in this
    // list.
    promised.push_back({cake, place});
    if (steam) steam->Play();
    PlaceSounds::Play("PetResort_Oven", Owner());
    mold.BakeTheCake([oven = Ref(this), cake = Ref<ItemDraggable>(cake)] {
      if (oven && cake) oven->OnBaked(cake);
    });
    return;
  }
  Puff();
}

void LurraResortOven::Puff() {
  if (steam) steam->Play();
  PlaceSounds::Play("PetResort_Oven", Owner());
  InvokeHelper::Invoke(this, &LurraResortOven::StopSteam, PuffTime);
}

void LurraResortOven::StopSteam() {
  // A puff's timer may run out while a cake is baking. The steam then goes on until the last
  // promise is gone.
  if (promised.empty() && steam) steam->Stop();
}

void LurraResortOven::OnBaked(ItemDraggable* cake) {
  // A promise whose cake no longer exists would otherwise keep the steam on.
  std::erase_if(promised, [](auto& each) { return !each.cake; });
  const auto found = std::ranges::find_if(promised, [cake](auto& each) { return each.cake == cake; });
  if (found == promised.end()) return;  // FinishBaking has already put the cake into its mould
  const Promised baked = *found;
  // Erased before StopSteam, which does nothing while a promise is left. The copy above is needed
  // because erasing ends the entry.
  promised.erase(found);
  StopSteam();
  PlaceSounds::Play("PetResort_Oven_Done", Owner());
  baked.PutIntoMold();
}

/// Puts all cakes that are still baking into their moulds before the place is saved. The batter isn't saved.
void LurraResortOven::FinishBaking() {
  // The exchange empties the list before the first cake moves, so attaching a cake can't disturb
  // this loop.
  for (auto& each : std::exchange(promised, {})) each.PutIntoMold();
  StopSteam();
}

void LurraResortOven::Promised::PutIntoMold() const {
  if (!cake || !place) return;
  cake->ToggleObject(ObjectState::Active, true);
  if (!place->ForceTriggerAction(cake)) cake->TryToAttach({}, place->Position().XY());
}

}  // namespace QX::Vesk::Lurra
