/*
 * Keeps a pet hidden in an egg until the cracks are complete, then lets it out and hides the
 * shell. The pet lies in petHideArea at scale 0, and an egg whose slot holds no pet counts as an
 * empty shell. Warm raises HatchProgress; after a tap or the wand has brought it to 1,
 * HatchWhereItLies follows and calls ShowPet, which the hen reaches through ChangeToPet. Saved
 * values and states may arrive before the place is set up, so OnSceneInitialized applies the
 * recorded state and hides shells or resumes a hatching.
 */
#include "game/content/Lurra/EnchantedCafe/HatchableEgg.h"

#include <algorithm>

#include "engine/math/Random.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/PetVisualManager.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Lurra {
// Pictures and records

void HatchableEggAssetHolder::Describe(Description& d) {
  DataAsset::Describe(d);
  d("assets", assets);
}

LatePicture HatchableEggAssetHolder::GetPatternAsset(PetColor color, PetPattern pattern) const {
  const auto found = std::ranges::find(assets, color, &HatchablePetColorAsset::color);
  return found == assets.end() ? LatePicture{} : found->PatternAsset(pattern);
}

LatePicture HatchableEggAssetHolder::GetEggAsset(PetColor color) const {
  const auto found = std::ranges::find(assets, color, &HatchablePetColorAsset::color);
  return found == assets.end() ? LatePicture{} : found->asset;
}

void HatchableEggSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("VisualSettings", VisualSettings)("HatchProgress", HatchProgress);
}
void NestSaveData::Describe(Description& d) {
  SaveData::Describe(d);
  d("EggCount", EggCount)("TimeStamp", TimeStamp);
}

// Egg and pet

void HatchableEgg::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("baseRender", baseRender)("assetHolder", assetHolder)("crackAnimator", crackAnimator)("visualSettings", visualSettings);
  d("HatchProgress", HatchProgress)("ChangeToPet", &HatchableEgg::ChangeToPet)("SetHatchProgress", &HatchableEgg::SetHatchProgress);
}

void HatchableEgg::Initialize() {
  // Cleared before the base call: until OnSceneInitialized, ToggleObject must record the state
  // instead of hiding an egg whose slot has no pet yet.
  initialized = false;
  ItemDraggable::Initialize();
  petHideArea = Owner().GetBelow<ActionAreaAttach>(Inactive::Include);
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &HatchableEgg::OnSceneInitialized);
  SetCrackAnimationProgress(HatchProgress);
  UpdateVisual();
}

void HatchableEgg::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &HatchableEgg::OnSceneInitialized);
  // Must be set before the next call, or ToggleObject would merely record the state once more.
  initialized = true;
  ToggleObject(initialState, true);
  if (!HasPet()) Vanish();  // an empty shell makes room for new eggs
  else if (!CanHatch()) HatchWhereItLies();  // fully cracked, but the pet hasn't come out yet
}

bool HatchableEgg::TryGetPet(ActionAreaAttach*& area, ItemPet*& pet) const {
  area = petHideArea;
  pet = FirstHeld<ItemPet>(area);
  return pet;
}
bool HatchableEgg::TryGetPet(ItemPet*& pet) const {
  ActionAreaAttach* area = nullptr;
  return TryGetPet(area, pet);
}
bool HatchableEgg::HasPet() const {
  ItemPet* pet = nullptr;
  return TryGetPet(pet);
}

// After the setup, an egg without a pet is hidden, whatever state is asked for. An egg with a pet
// takes the state, and its pet is kept at scale 0 in the colours of the shell.
void HatchableEgg::ToggleObject(ObjectState state, bool withChildren) {
  if (!initialized) {
    initialState = state;
    return ItemDraggable::ToggleObject(state, withChildren);
  }
  ItemPet* pet = nullptr;
  if (!TryGetPet(pet)) return ItemDraggable::ToggleObject(ObjectState::InActiveAndHiding, true);
  ItemDraggable::ToggleObject(state, withChildren);
  petHideArea->Transform().SetLocalScale({});
  pet->SetVisualSettings(visualSettings);
  // Up to a progress of 0.75, for example, the pet is switched off as well. At 1 it stays as the
  // base call left it, since it is about to come out.
  if (CanHatch()) pet->ToggleObject(ObjectState::InActiveAndHiding, true);
}

void HatchableEgg::SetInitializeState(ObjectState state) {
  // Stored here too, because ToggleObject no longer records the state once the place is set up.
  initialState = state;
  ToggleObject(state, true);
}

// Colours and cracks

void HatchableEgg::SetColor(PetColor color) {
  visualSettings.Color1 = color;
  UpdateVisual();
}
void HatchableEgg::SetPattern(PetPattern pattern) {
  visualSettings.Pattern = pattern;
  UpdateVisual();
}
void HatchableEgg::SetHatchProgress(float progress) {
  // The clamp makes a fully cracked egg exactly 1, on which CanHatch relies: a wand on an egg at
  // 0.75 gives 1, not 1.75.
  HatchProgress = Clamp01(progress);
  SetCrackAnimationProgress(HatchProgress);
}
// Sets a position in the crack animation instead of playing it. With a duration of 2, a progress
// of 0.25 shows the animation at 0.5.
void HatchableEgg::SetCrackAnimationProgress(float normalizedProgress) {
  if (!crackAnimator) return;
  crackAnimator->progress = normalizedProgress * crackAnimator->Duration();
  crackAnimator->UpdateMesh();
}
void HatchableEgg::UpdateVisual() {
  if (baseRender && assetHolder) baseRender->picture = assetHolder->GetPatternAsset(visualSettings.Color1, visualSettings.Pattern);
}
void HatchableEgg::UpdatePetVisual() {
  ItemPet* pet = nullptr;
  if (TryGetPet(pet)) pet->SetVisualSettings(visualSettings);
}

void HatchableEgg::ChooseRandomLook() {
  // Random::Range leaves out its upper bound, so an enum with four members gives -1 to 2. This
  // fits enums whose values run from -1 upwards without gaps.
  const auto anyOf = [](auto kind) { return static_cast<decltype(kind)>(Random::Range(-1, static_cast<int>(EnumOf(kind).members.size()) - 1)); };
  SetColor(anyOf(PetColor()));
  SetPattern(anyOf(PetPattern()));
  ItemPet* pet = nullptr;
  const auto& species = PetVisualManager::Instance().hatchableAssets;
  // The shell has its new colours by now, so an egg without a pet, or a game without hatchable
  // species, still gets a new look.
  if (!TryGetPet(pet) || species.empty()) return;
  pet->BecomeA(species[Random::Range(0, static_cast<int>(species.size()))].Type());
  // SetColor and SetPattern repaint just the shell. The pet gets the same settings here, after the
  // change of species.
  pet->SetVisualSettings(visualSettings);
}

// Without a slot no pet is created, as it would have no place to go. The cracks are reset last, so
// a shell that got no pet stays as it was. The look isn't chosen here: CafeClutch does that when
// the egg leaves its stock.
void HatchableEgg::Refill() {
  auto* pet = petHideArea ? ItemPet::Create() : nullptr;
  if (!pet) return;
  petHideArea->ForceTriggerAction(pet);
  SetHatchProgress(0);
}

void HatchableEgg::Warm(float by) {
  SetHatchProgress(HatchProgress + by);
  PlaceSounds::Play("Cafe_EggCrack", Component::Owner());
  if (!baseRender) return;
  auto& shell = baseRender->Owner();
  // Stops the shake of an earlier tap and sets the shell upright. Otherwise quick taps would start
  // the next shake from a tilted angle, and the shell could stay tilted.
  tween::Kill(&shell);
  shell.SetLocalAngle(0);
  tween::PunchTurn(&shell, {0, 0, 14}, 0.6f, 7);
}

// Hatching

void HatchableEgg::Crack(float by) {
  if (!HasPet()) return;
  Warm(by);
  // This also runs for a tap on an egg that was fully cracked before, which gives an egg that
  // couldn't hatch in a finger or a wrapping another try. If several taps schedule a hatching, the
  // first one takes the pet out and the others find none.
  if (!CanHatch()) InvokeHelper::Invoke(this, &HatchableEgg::HatchWhereItLies, LookOutTime);
}

/// Lets the pet out. An egg that a finger holds, or that is wrapped, only hatches at a later tap.
void HatchableEgg::HatchWhereItLies() {
  ItemPet* pet = nullptr;
  if (!RestingArea() || IsWrapped() || !TryGetPet(pet)) return;
  PlaceSounds::Play("Cafe_EggHatch", Component::Owner());
  ShowPet();
  if (pet->EffectManager()) pet->EffectManager()->ShowSparkleEffect();
}

void HatchableEgg::ShowPet() {
  UpdatePetVisual();
  if (petHideArea) petHideArea->Transform().SetLocalScale({1, 1, 1});
  ItemPet* pet = nullptr;
  if (!TryGetPet(pet)) return;
  pet->FitTouchBox();  // in a new egg, the pet got its look while its scale was 0
  // Must be read before Vanish, which takes the egg out of the area that holds it.
  const bool isInHand = HoldingArea() && HoldingArea()->IsAnimalHand();
  // The pet has to leave the slot before Vanish, which hides the egg together with its children.
  // Vanish in turn comes before TryToAttach, so that the egg's own place is free when the pet
  // looks for one.
  petHideArea->InterruptAction(pet);
  pet->ToggleObject(ObjectState::Active, true);
  Vanish();
  // Areas to ignore: friends' hands, unless the egg was in one. The pet could replace what a friend nearby holds.
  pet->TryToAttach(isInHand ? AreaKinds() : AreaKinds{&ActionAreaAnimalHandSlot::Info()});
}

void HatchableEgg::Vanish() {
  if (auto* nest = HoldingArea()) nest->InterruptAction(this);
  if (auto* place = LocalSceneManager::Find()) place->NotifyOrphanItem(this, false);
  // Calls the base version directly, so that initialState and the scale of the pet's slot stay as
  // they are.
  ItemDraggable::ToggleObject(ObjectState::InActiveAndHiding, true);
}

// Saving

void HatchableEgg::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<HatchableEggSaveData>("an egg", *this, data);
  ItemDraggable::ApplySaveData(data);
  visualSettings = record->VisualSettings;
  SetHatchProgress(record->HatchProgress);
  // Repaints the shell alone. The pet gets the loaded settings in ToggleObject once the place is
  // set up, or at the latest in ShowPet.
  UpdateVisual();
}

std::shared_ptr<SaveData> HatchableEgg::GetSaveData() {
  auto record = Extend<HatchableEggSaveData>(ItemDraggable::GetSaveData());
  record->HatchProgress = HatchProgress;
  record->VisualSettings = visualSettings;
  return record;
}

}  // namespace QX::Vesk::Lurra
