/*
 * Runs the snowman's parts and the blocks of ice that hold things. The body reacts to what its
 * slots receive: a scarf changes its picture, a head sets off an effect, and a tap on the head is
 * passed up to the body. A block of ice locks its item in when it arrives, idles with random
 * pauses, and breaks on touch. The break animation then drives the rest: one frame hides the ice,
 * and its end frees the item. The isBroken flag links these steps with saving, so ice that was
 * broken stays broken.
 */
#include "game/content/Belvane/Mountain/Snow.h"

#include <algorithm>
#include <cmath>

#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Tween.h"
#include "game/content/Belvane/Mountain/Skis.h"
#include "game/content/Belvane/WildAnimals/ItemWildAnimal.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/content/Belvane/Mountain/SaveRecords.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Belvane {
namespace {

// Frame of the break animation at which the idle ice is hidden.
constexpr int IceGoneAtFrame = 5;
constexpr float Wag = 14, WagTime = 0.16f;  // degrees by which a snowman's head tilts, and seconds for each movement

}  // namespace

// The snowman

void ItemBelvaneMountainSnowManBody::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("scarfSlot", scarfSlot)("headSlot", headSlot)("effect", effect);
}

void ItemBelvaneMountainSnowManBody::Initialize() {
  ItemDraggable::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &ItemBelvaneMountainSnowManBody::OnSceneInitialized);
}

void ItemBelvaneMountainSnowManBody::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  // The scarf only gets its worn look in the scarf slot.
  if (auto* scarf = ThingAs<ItemBelvaneMountainSnowManScarf>(item); scarf && area == scarfSlot) scarf->SwitchState(true);
  const bool isHead = area == headSlot && ThingAs<ItemBelvaneMountainSnowManHead>(item);
  // The effect waits for isInited, which Reset clears, so a head attached before that is set makes
  // no show.
  if (isHead && isInited && effect) effect->Play();
}

void ItemBelvaneMountainSnowManBody::Greet() {
  if (!headSlot || headSlot->PossessedObjects().empty()) return;
  if (effect) effect->Play();
  PlaceSounds::Play("Snow_Pat", Owner());
  // The slot turns, not the head, so the head tilts as its child and keeps its own rotation.
  // Tweens already on the slot are ended first, so quick taps do not work against each other.
  SceneObject* neck = &headSlot->Transform();
  tween::Kill(neck);
  auto wag = Sequence::Create();
  // The angles are 14, -14, 7 and 0 degrees, which takes 4 * 0.16 = 0.64 s. The last one leaves
  // the head upright.
  for (const float angle : {Wag, -Wag, Wag / 2, 0.0f}) wag.Append(tween::Rotate(neck, {0, 0, angle}, WagTime));
}

void ItemBelvaneMountainSnowManHead::AnswerTap() {
  // A head that is not on a body has none above it, so the tap does nothing.
  if (auto* body = Owner().GetAbove<ItemBelvaneMountainSnowManBody>()) body->Greet();
}

void ItemBelvaneMountainSnowManBody::Reset() {
  ItemDraggable::Reset();
  isInited = false;
}

void ItemBelvaneMountainSnowManScarf::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("render", render)("svgNormal", svgNormal)("svgWeared", svgWeared);
}

void ItemBelvaneMountainSnowManScarf::SwitchState(bool isWeared) {
  m_IsWeared = isWeared;
  if (render) render->picture = isWeared ? svgWeared : svgNormal;
}

void ItemBelvaneMountainSnowManScarf::OnTaken() {
  ItemDraggable::OnTaken();
  // Taking the scarf off the snowman brings back its normal picture; the body switches it again
  // when it is attached.
  SwitchState(false);
}

void ItemBelvaneMountainSnowManScarf::ApplySaveData(std::shared_ptr<SaveData> data) {
  ItemDraggable::ApplySaveData(data);
  // Data of another record type leaves the scarf as it is.
  if (const auto record = std::dynamic_pointer_cast<SnowManScarfSaveData>(data)) SwitchState(record->isWeared);
}

std::shared_ptr<SaveData> ItemBelvaneMountainSnowManScarf::GetSaveData() {
  auto record = Extend<SnowManScarfSaveData>(ItemDraggable::GetSaveData());
  record->isWeared = m_IsWeared;
  return record;
}

void SnowManArmSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("look", look)("isLeft", isLeft);
}

void SnowManArmSlot::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  if (auto* arm = item->Get<PictureRenderer>()) arm->picture = look;
  // The sign comes from the side alone. An offset of 0.3 becomes -0.3 on the left and 0.3 on the
  // right, and thanks to abs an arm that moves from left to right is mirrored back correctly.
  if (auto* touched = item->Get<Collider2D>()) touched->offset.x = std::abs(touched->offset.x) * (isLeft ? -1 : 1);
  ActionAreaAttachSlot::PositionItem(item, useTween, desiredPosition);
}

bool ItemBelvaneMountainSnowManNoseSlot::CheckIsSnowManNose(ItemDraggable* item) {
  // The kind of food decides, not the class, so any item of that kind fits.
  return item->KindOfFood() == FoodItemTypes::SnowManNose;
}

bool ItemBelvaneMountainSnowManNoseSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return CheckIsSnowManNose(item) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

// Blocks of ice

void BelvaneMountainFrozenCube::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("idleAnimation", idleAnimation)("breakAnimation", breakAnimation)("TouchArea", TouchArea);
  d("OnTouch", &BelvaneMountainFrozenCube::OnTouch);
}

void BelvaneMountainFrozenCube::Initialize() {
  ActionAreaAttachSlot::Initialize();
  if (idleAnimation) idleAnimation->OnComplete.AddOnce(this, &BelvaneMountainFrozenCube::OnIdleComplete);
  if (breakAnimation) {
    breakAnimation->OnFrameChange.AddOnce(this, &BelvaneMountainFrozenCube::OnBreakFrame);
    breakAnimation->OnComplete.AddOnce(this, &BelvaneMountainFrozenCube::OnBreakComplete);
  }
  // PositionItem later compares items with this size, which is measured once here.
  if (AreaCollider()) areaSize = AreaCollider()->WorldBounds().max - AreaCollider()->WorldBounds().min;
}

bool BelvaneMountainFrozenCube::IsAnimalContainerWithAnimal(ItemDraggable* item) {
  return BelvaneMountainSkiingSlot::IsAnimalContainerWithAnimal(item);
}

bool BelvaneMountainFrozenCube::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // A sledge with a friend on it cannot be frozen, by the same test that keeps it off the stands.
  return !IsAnimalContainerWithAnimal(item) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void BelvaneMountainFrozenCube::OnActionTriggered(ItemDraggable* item) {
  // A new item gets fresh ice. While the place opens, the flag is left alone, so ice that was
  // saved as broken does not close again around its item.
  if (!IsPlaceOpening()) isBroken = false;
  ActionAreaAttachSlot::OnActionTriggered(item);
  // The item stays locked in until OnBreakComplete makes the area active again.
  if (!isBroken) ToggleArea(ObjectState::InActive, true);
}

void BelvaneMountainFrozenCube::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  auto* box = item->Get<BoxCollider2D>();
  // Dividing by the scale gives the item's size at scale 1, whatever it has now; a scale of 0
  // skips the fitting.
  const float scale = item->Owner().LocalScale().x;
  if (box && scale != 0 && slotAttachPoint) {
    const Vec3 size = (box->WorldBounds().max - box->WorldBounds().min) / scale;
    const bool fits = size.x <= areaSize.x && size.y <= areaSize.y;
    // The tighter side decides. With an area of 2 by 3, an item of 4 by 3 gets min(0.5, 1) = 0.5.
    // Items that fit keep 1 and are not enlarged.
    const float factor = fits ? 1 : std::min(areaSize.x / size.x, areaSize.y / size.y);
    slotAttachPoint->SetLocalScale({factor, factor, 1});
  }
  ActionAreaAttachSlot::PositionItem(item, useTween, desiredPosition);
}

void BelvaneMountainFrozenCube::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  if (isBroken) return;
  if (TouchArea) TouchArea->SetActive(true);
  if (idleAnimation) idleAnimation->Owner().SetActive(true);
}

void BelvaneMountainFrozenCube::OnIdleComplete(OstrelSVGAnimator* animator) {
  // Cancelling first leaves at most one restart waiting. It comes 1 to 3 s later, and the Ref
  // covers an animator that is gone by then.
  TryToKillInvoke();
  currentInvoke = InvokeHelper::Invoke([animator = Ref(animator)] { if (animator) animator->Restart(); }, Random::Range(1.0f, 3.0f));
}

void BelvaneMountainFrozenCube::TryToKillInvoke() { InvokeHelper::CancelInvoke(currentInvoke); }

void BelvaneMountainFrozenCube::OnTouch() {
  // Empty ice does not break, and touches during the break do not start it again.
  if (PossessedObjects().empty() || !breakAnimation || breakAnimation->IsPlaying()) return;
  // Set at the start of the break rather than at its end, so a save made in between already
  // records broken ice.
  isBroken = true;
  // Otherwise a waiting restart could play the idle animation during the break.
  TryToKillInvoke();
  breakAnimation->Restart();
  if (TouchArea) TouchArea->SetActive(false);
  PlaceSounds::Play("Mountains_Icebreak", Transform());
}

void BelvaneMountainFrozenCube::OnBreakFrame(OstrelSVGAnimator*, int frame) {
  if (frame == IceGoneAtFrame && idleAnimation) idleAnimation->Owner().SetActive(false);
}

void BelvaneMountainFrozenCube::OnBreakComplete(OstrelSVGAnimator*) {
  const auto held = PossessedObjects();
  // Only a wild animal needs releasing; other things just become active with the area below.
  if (auto* animal = held.empty() ? nullptr : dynamic_cast<ItemWildAnimal*>(held.front())) animal->ReleaseFromFrozenCube();
  ToggleArea(ObjectState::Active, true);
}

void MountainIceCube::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("inside", inside);
}

std::shared_ptr<SaveData> MountainIceCube::GetSaveData() {
  auto record = std::make_shared<IceCubeSaveData>(*SaveableObjectStatic::GetSaveData());
  // A cube with nothing linked in inside is saved as unbroken.
  record->isBroken = inside && inside->IsIceBroken();
  return record;
}

void MountainIceCube::ApplySaveData(std::shared_ptr<SaveData> data) {
  SaveableObjectStatic::ApplySaveData(data);
  // While the place opens, OnActionTriggered does not overwrite the value set here.
  if (const auto* record = dynamic_cast<IceCubeSaveData*>(data.get()); record && inside) inside->SetIceBroken(record->isBroken);
}

}  // namespace QX::Vesk::Belvane
