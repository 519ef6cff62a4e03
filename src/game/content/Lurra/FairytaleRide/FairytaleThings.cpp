/*
 * Gives the ride's props their own behaviour on top of the shared item and area classes. The cake,
 * the egg and the lid's slot turn a small piece of state into pictures, colliders and areas that
 * are switched on or off. Cake and egg also extend the base save record with that state and redraw
 * themselves from it when it is loaded. The axe and the wooden toy each keep the id of their
 * running sound, with -1 for none, so that every path that ends the movement can silence it too.
 */
#include "game/content/Lurra/FairytaleRide/FairytaleThings.h"

#include <algorithm>

#include "engine/drawing/Animation.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Lurra {
namespace {

// Used both for the glide to the slot and for the final placement, so that the sword doesn't jump
// at the end. With an unturned, unscaled parent, a slot at y = 10 leaves the sword at y = 14.
constexpr float SwordHeight = 4;

}  // namespace

// Cake

void FairytaleRideBigCakeSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("isUnlock", isUnlock);
}

void FairytaleRideBigCake::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("lockedCollider", lockedCollider)("unlockedCollider", unlockedCollider);
  d("itemAreaList", itemAreaList)("isUnlocked", isUnlocked);
  d("cover", cover)("openEffect", openEffect)("UnlockCake", &FairytaleRideBigCake::UnlockCake);
}

// The collider depends only on the cake's own state and is set at once. The areas wait for the
// scene's signal, which is handled a single time.
void FairytaleRideBigCake::Initialize() {
  ItemDraggable::Initialize();
  UpdateCollider();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &FairytaleRideBigCake::UpdateAllItemAreaState);
}

// Works in one direction only, so further taps return early and don't repeat the effect or the
// sound. The flag must be set before the two updates, as both read it.
void FairytaleRideBigCake::UnlockCake() {
  if (isUnlocked) return;
  isUnlocked = true;
  if (openEffect) openEffect->Play();
  ThingSounds::Play("PresentOpen", Owner());
  UpdateCollider();
  UpdateAllItemAreaState();
}

void FairytaleRideBigCake::UpdateAllItemAreaState() {
  // Nobody can eat from an area that is switched off.
  for (auto* area : GetSaveableAreas())
    if (dynamic_cast<FairytaleRideBigCakePieceArea*>(area)) area->ToggleArea(isUnlocked ? ObjectState::Active : ObjectState::InActive, true);
  // First treats every gap as empty, then closes those that still hold a piece. With pieces 0 and
  // 2 in place and piece 1 eaten, an open cake enables areas 0 to 2 here, and the loop below
  // switches 0 and 2 off again, so only gap 1 can take a small thing.
  for (int i = 0; i < static_cast<int>(itemAreaList.size()); ++i) UpdateItemAreaState(i, isUnlocked);
  for (auto* area : GetSaveableAreas())
    if (auto* piece = FirstHeld<FairytaleRideBigCakePiece>(area)) UpdateItemAreaState(piece->FoodSVGIndex(), false);
}

// An index outside the list or an empty entry is ignored, so callers can pass a piece's picture
// index unchecked.
void FairytaleRideBigCake::UpdateItemAreaState(int index, bool isEnable) {
  if (index < 0 || index >= static_cast<int>(itemAreaList.size()) || !itemAreaList[index]) return;
  itemAreaList[index]->ToggleArea(isEnable ? ObjectState::Active : ObjectState::InActive, true);
}

// A piece and a small thing share one gap, so a piece that arrives closes the area with its index,
// and one that leaves opens it again. This spares a full pass over all areas.
void FairytaleRideBigCake::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  if (auto* piece = dynamic_cast<FairytaleRideBigCakePiece*>(item)) UpdateItemAreaState(piece->FoodSVGIndex(), false);
}

void FairytaleRideBigCake::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  if (auto* piece = dynamic_cast<FairytaleRideBigCakePiece*>(item)) UpdateItemAreaState(piece->FoodSVGIndex(), true);
}

void FairytaleRideBigCake::ToggleObject(ObjectState state, bool withChildren) {
  // Must be read before the base call, which may change the current state. Children follow only
  // when hiding starts or ends: going from InActive to Active passes false, but from
  // InActiveAndHiding to Active passes withChildren on.
  const bool hides = state == ObjectState::InActiveAndHiding || CurrentState() == ObjectState::InActiveAndHiding;
  ItemDraggable::ToggleObject(state, withChildren && hides);
  // The base call may have switched on areas that a locked cake or a present piece should keep
  // closed, so they are worked out anew.
  if (InnerState() == ObjectState::Active) UpdateAllItemAreaState();
}

void FairytaleRideBigCake::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  UpdateAllItemAreaState();
}

void FairytaleRideBigCake::UpdateCollider() {
  if (cover) cover->SetActive(!isUnlocked);
  // Without a shape for the current state, the item keeps the collider it had.
  const BoxCollider2D* shape = isUnlocked ? unlockedCollider : lockedCollider;
  if (effectManager && shape) effectManager->SetItemCollider(shape->size, shape->offset);
}

void FairytaleRideBigCake::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<FairytaleRideBigCakeSaveData>("a cake", *this, data);
  ItemDraggable::ApplySaveData(data);
  if (VeskPlayerPrefsHelper::Instance().firstRunEver && !isReloadData) {
    isUnlocked = false;
    isReloadData = true;
  }
  // A record can open the cake but not close it: if isUnlocked is already true, a saved false
  // changes nothing.
  if (!isUnlocked) isUnlocked = record->isUnlock;
  UpdateCollider();
}

std::shared_ptr<SaveData> FairytaleRideBigCake::GetSaveData() {
  auto record = Extend<FairytaleRideBigCakeSaveData>(ItemDraggable::GetSaveData());
  record->isUnlock = isUnlocked;
  return record;
}

void FairytaleRideBigCake::Reset() {
  ItemDraggable::Reset();
  isReloadData = false;
}

void FairytaleRideBigCakePieceArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("index", index);
}

// Refuses whatever isn't consumable, then compares the index, and leaves the remaining conditions
// to the base class.
bool FairytaleRideBigCakePieceArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  auto* food = ThingAs<ItemConsumable>(item);
  return food && food->FoodSVGIndex() == index && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

// Golden eggs and coins

void GoldEggSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("EggColor", EggColor)("Taps", Taps);
}

void FairytaleRideGoldEggItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("eggRenderer", eggRenderer)("eggColor", eggColor)("effect", effect)("looks", looks)("taps", taps);
}

// The tint is applied in any case, but a tap count without a picture leaves the current one in
// place.
void FairytaleRideGoldEggItem::ShowLook() {
  if (!eggRenderer) return;
  eggRenderer->color = eggColor;
  if (taps < static_cast<int>(looks.size())) eggRenderer->picture = looks[taps];
}

void FairytaleRideGoldEggItem::AnswerTap() {
  if (effect) effect->Play();
  // With three looks, last is 2: the first tap cracks the egg, the second hatches it, and later
  // ones only play the effect. With no looks, last is -1 and the egg never changes.
  const int last = static_cast<int>(looks.size()) - 1;
  if (taps >= last || !RestingArea()) return;  // a quick drag is a tap, too; it leaves the egg without RestingArea() and mustn't crack it
  ++taps;
  ShowLook();
  if (taps == last) return Hatch();
  ThingSounds::Play("Cafe_EggCrack", Owner());
  if (!eggRenderer) return;
  auto& shell = eggRenderer->Owner();
  // A tap during an earlier wobble would otherwise start the new one from a tilted angle and could
  // leave the egg askew.
  tween::Kill(&shell);
  shell.SetLocalAngle(0);
  tween::PunchTurn(&shell, {0, 0, 14}, 0.6f, 7);
}

// Runs once per egg, as the tap count has then reached its end and is saved. If no pet can be
// created, the empty shell stays without a chick.
void FairytaleRideGoldEggItem::Hatch() {
  ThingSounds::Play("Cafe_EggHatch", Owner());
  auto* chick = ItemPet::Create();
  if (!chick) return;
  chick->BecomeA(ItemPetType::Bird02);
  chick->Component::Owner().SetPosition(Position());
  chick->TryToAttach({&ActionAreaAnimalHandSlot::Info()});  // ignores hands, as the chick could replace a thing there
  chick->Brush();
}

void FairytaleRideGoldEggItem::Initialize() {
  ItemDraggable::Initialize();
  ShowLook();
  // Only the first call plays the effect here. From then on, OnEnable does it.
  if (!initialized && effect) effect->Play();
  initialized = true;
}

void FairytaleRideGoldEggItem::OnEnable() {
  ItemDraggable::OnEnable();
  if (initialized && effect) effect->Play();  // before Initialize, the effect has no drawing order yet
}

void FairytaleRideGoldEggItem::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<GoldEggSaveData>("a gold egg", *this, data);
  ItemDraggable::ApplySaveData(data);
  eggColor = record->EggColor;
  // Keeps the count a valid index: with three looks, a saved 7 becomes 2 and a saved -1 becomes 0.
  // The inner max is needed because an empty list would give an upper bound of -1, below the lower
  // one.
  taps = std::clamp(record->Taps, 0, std::max(0, static_cast<int>(looks.size()) - 1));
  ShowLook();
}

std::shared_ptr<SaveData> FairytaleRideGoldEggItem::GetSaveData() {
  auto record = Extend<GoldEggSaveData>(ItemDraggable::GetSaveData());
  record->EggColor = eggColor;
  record->Taps = taps;
  return record;
}

void FairytaleRideGoldCoinItem::Describe(Description& d) {
  ItemGeneralMoney::Describe(d);
  d("coinSVG", coinSVG)("lieCoinSVG", lieCoinSVG)("standCoinSVG", standCoinSVG);
}

void FairytaleRideGoldCoinItem::Show(const std::shared_ptr<Picture>& look) {
  if (coinSVG) coinSVG->picture = look;
}
void FairytaleRideGoldCoinItem::Initialize() {
  ItemGeneralMoney::Initialize();
  Show(lieCoinSVG);
}
void FairytaleRideGoldCoinItem::HandleOnDragStartSpecificActions() {
  ItemGeneralMoney::HandleOnDragStartSpecificActions();
  Show(standCoinSVG);
}
void FairytaleRideGoldCoinItem::HandleOnDragEndSpecificActions() {
  ItemGeneralMoney::HandleOnDragEndSpecificActions();
  Show(lieCoinSVG);
}

/// Moves the sword to its final height above the slot. Otherwise, it would first sink into the stone.
void FairytaleRideSwordArea::StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) {
  ActionAreaAttachSlot::StartPositionItemSequence(item, targetPosition + Vec2{0, SwordHeight});
}

void FairytaleRideSwordArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  SceneObject& sword = item->Owner();
  sword.SetLocalRotation(Quaternion::Euler({0, 0, 180}));
  // Takes x and y from the slot but keeps the sword's own z. As the position is set afresh, the
  // lift on the next line doesn't add up over repeated calls.
  sword.SetPosition({slotAttachPoint->Position().x, slotAttachPoint->Position().y, sword.Position().z});
  sword.SetLocalPosition(sword.LocalPosition() + Vec3{0, SwordHeight, 0});
}

// Lid

void FairytaleRideLidArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("inside", inside)("Open", &FairytaleRideLidArea::Open);
}

// Hides the inside together with its children. OnActionInterrupted is the counterpart and must
// reach the same children, or the contents would stay hidden.
void FairytaleRideLidArea::OnItemPositioned(ItemDraggable* lid) {
  ActionAreaAttachSlot::OnItemPositioned(lid);
  if (inside) inside->ToggleArea(ObjectState::InActiveAndHiding, true);
}

void FairytaleRideLidArea::OnActionInterrupted(ItemDraggable* lid) {
  ActionAreaAttachSlot::OnActionInterrupted(lid);
  if (inside) inside->ToggleArea(ObjectState::Active, true);
}

// Axe

void FairytaleRideGiantAxeItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("cutAnimation", cutAnimation)("animationName", animationName)("axeSwordCut", axeSwordCut);
}

// An id below 1 counts as silent without asking the manager, which covers the -1 that StopSound
// leaves.
bool FairytaleRideGiantAxeItem::IsPlayingSound(int id) const {
  auto* sounds = id < 1 ? nullptr : ItemSoundManager::Instance();
  return sounds && sounds->IsSoundPlaying(id);
}

void FairytaleRideGiantAxeItem::StopSound() {
  ThingSounds::Stop(soundCutID);
  soundCutID = -1;
}

void FairytaleRideGiantAxeItem::StopAnimation() {
  StopSound();
  if (!cutAnimation) return;
  // The clip is started so that Sample can apply its pose at time 0, and is stopped only
  // afterwards. The axe then rests in its first pose instead of mid-swing.
  cutAnimation->Play(animationName);
  if (auto* clip = cutAnimation->Find(animationName)) clip->time = 0;
  cutAnimation->Sample();
  cutAnimation->Stop();
}

void FairytaleRideGiantAxeItem::OnHoveringOverArea(ActionArea* area) {
  ItemDraggable::OnHoveringOverArea(area);
  // The axe may also be over other areas, such as the hand of a friend on a leaf. They don't stop it.
  if (!cutAnimation || area->Transform().Name() != "BeanStalkHover") return;
  bHovering = true;
  // The first call over the beanstalk starts the chop, and the next one, finding it in motion,
  // starts the sound. Later calls play the sound again only once it has ended, so swings don't
  // overlap.
  if (!cutAnimation->IsPlaying()) {
    cutAnimation->Play();
    StopSound();
  } else if (!IsPlayingSound(soundCutID)) {
    soundCutID = ThingSounds::Play(axeSwordCut, Owner());
  }
}

void FairytaleRideGiantAxeItem::TriggerHooverAreas() {
  // Has to come first, as OnHoveringOverArea sets bHovering during this call. If the flag is still
  // false afterwards, the axe has left the beanstalk. It is cleared at the end for the next round.
  ItemDraggable::TriggerHooverAreas();
  if (!bHovering && cutAnimation && cutAnimation->IsPlaying()) StopAnimation();
  bHovering = false;
}

void FairytaleRideGiantAxeItem::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  // Letting go ends the chop at once, without waiting for another hover round.
  if (cutAnimation && cutAnimation->IsPlaying()) StopAnimation();
}

void FairytaleRideGiantAxeItem::Reset() {
  ItemDraggable::Reset();
  if (cutAnimation && cutAnimation->IsPlaying()) StopAnimation();
}

// Wooden toy

void FairytaleRideWoodPileItem::Describe(Description& d) {
  ItemPackable::Describe(d);
  d("toyAnimation", toyAnimation);
}

// Stops the earlier sound first, as its id would be lost when overwritten and it could no longer
// be silenced.
void FairytaleRideWoodPileItem::PlaySound() {
  if (inAnimalHand) return;
  StopSound();
  soundId = ThingSounds::Play("Clock", Owner());
}

void FairytaleRideWoodPileItem::StopSound() {
  if (soundId >= 0) ThingSounds::Stop(soundId);
  soundId = -1;
}

void FairytaleRideWoodPileItem::UpdateVisual() {
  ItemPackable::UpdateVisual();
  // In a hand the toy stays frozen, even if it is packed or untied there.
  // HandleOnDetachedFromAnimalHand calls this again to catch up.
  if (inAnimalHand || !toyAnimation) return;
  if (Packed()) {
    toyAnimation->Stop();
    StopSound();
  } else {
    toyAnimation->Restart();
    PlaySound();
  }
}

void FairytaleRideWoodPileItem::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemPackable::HandleOnAttachedToAnimalHand(animal);
  inAnimalHand = true;
  if (toyAnimation) {
    toyAnimation->Stop();
    // Shows the toy in its starting pose rather than wherever the movement stopped.
    toyAnimation->UpdateFrame(0);
  }
  StopSound();
}

void FairytaleRideWoodPileItem::HandleOnDetachedFromAnimalHand() {
  ItemPackable::HandleOnDetachedFromAnimalHand();
  // Must be cleared before UpdateVisual, which returns early while it is set.
  inAnimalHand = false;
  UpdateVisual();
}

void FairytaleRideWoodPileItem::Reset() {
  ItemPackable::Reset();
  inAnimalHand = false;
  StopSound();
}

}  // namespace QX::Vesk::Lurra
