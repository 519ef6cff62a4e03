/*
 * Controls what balloons do on a pump, in a magic hat and on a table. The pump takes a small
 * balloon, counts presses while it grows, and either releases it as a big one or bursts it. The
 * hat and the table treat big balloons specially: the hat turns them into their special form, and
 * the table pulls one end to its attach point. Each area checks the balloon's level first, and
 * since things can leave at any moment, delayed steps check again that the balloon is still there.
 */
#include "game/content/Quorra/Floor4/BalloonAreas.h"

#include "engine/math/Random.h"
#include "game/content/Quorra/Floor4/HatTrick.h"
#include "game/content/Quorra/Floor4/QuorraFloor4BalloonItem.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float SetUpTime = 0.2f;
// Each press adds Growth to the scale. Ten presses take x from 0.2 to 1 and y from 0.3 to 1.
constexpr Vec3 LimpScale{0.2f, 0.3f, 1}, Growth{0.08f, 0.07f, 0};
constexpr float HatDelay = 0.1f, RiseTime = 0.2f, TieTime = 0.75f;

// Gives null for null and for things that aren't balloons. IsAt accepts that null and returns
// false.
QuorraFloor4BalloonItem* AsBalloon(ItemDraggable* item) { return dynamic_cast<QuorraFloor4BalloonItem*>(item); }
bool IsAt(const QuorraFloor4BalloonItem* balloon, BalloonLevelEnum level) {
  return balloon && balloon->CurrentBalloonLevel() == level;
}

}  // namespace

void BalloonEffect::Describe(Description& d) { d("explodeEffect", explodeEffect)("ballType", ballType); }

// The balloon pump

void Floor4PumpBalloonArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("pumpAnimtion", pumpAnimtion)("explodeEffect", explodeEffect)("PumpBalloon", &Floor4PumpBalloonArea::PumpBalloon);
}

bool Floor4PumpBalloonArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  auto* balloon = AsBalloon(item);
  // A big balloon fits only while the place is opening, so that one that was already pumped up can
  // return to the pump.
  const bool fits = IsAt(balloon, BalloonLevelEnum::Small) || (IsAt(balloon, BalloonLevelEnum::Big) && IsPlaceOpening());
  return fits && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void Floor4PumpBalloonArea::OnActionTriggered(ItemDraggable* item) {
  // Frees the slot before the new balloon is attached, and sends the old one to look for another
  // area. A balloon that is triggered again while it is here stays.
  if (auto* waiting = FirstHeld(this); waiting && waiting != item) {
    InterruptAction(waiting);
    waiting->TryToAttach({&Floor4PumpBalloonArea::Info()});
  }
  ActionAreaAttachSlot::OnActionTriggered(item);
}

void Floor4PumpBalloonArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  auto* balloon = AsBalloon(item);
  const bool isPumpedUp = IsAt(balloon, BalloonLevelEnum::Big);
  // Set back to small so that a pumped-up balloon passes the check below and goes through the same
  // setup as a fresh one.
  if (isPumpedUp) balloon->ChangeBalloonLevel(BalloonLevelEnum::Small, true);
  if (!IsAt(balloon, BalloonLevelEnum::Small)) return;
  mBalloonItem = balloon;
  if (balloon->EffectManager()) balloon->EffectManager()->SetCanWrap(false);
  if (isPumpedUp) {
    ChangeBigBalloon();
    // Must follow ChangeBigBalloon, which sets the count to 0. The scale below is the one that
    // this many presses would have given.
    presses = Big;
    return balloon->Owner().SetLocalScale(LimpScale + Growth * Big);
  }
  // Presses have no effect until this call sets canPumpBalloon.
  setUp = InvokeHelper::Invoke(this, &Floor4PumpBalloonArea::ChangeBigBalloon, SetUpTime);
}

void Floor4PumpBalloonArea::ChangeBigBalloon() {
  if (!mBalloonItem) return;
  canPumpBalloon = true;
  presses = 0;
  mBalloonItem->ChangeBalloon(BalloonLevelEnum::Big);
  auto& balloon = mBalloonItem->Owner();
  balloon.SetLocalRotation(Quaternion::Euler({0, 0, -90}));
  balloon.SetLocalScale(LimpScale);
}

void Floor4PumpBalloonArea::PumpBalloon() {
  if (!mBalloonItem || !canPumpBalloon) return;
  auto& balloon = mBalloonItem->Owner();
  // The next growth starts from the current scale. If the last one were cut off halfway, the
  // balloon would stay too small for its number of presses.
  tween::Complete(&balloon);  // finishes the growth from the last press
  // The balloon grows up to and including press number Bursting, and the press after that bursts
  // it.
  if (++presses <= Bursting) {
    pumpAnimtion->Stop();
    pumpAnimtion->Play();
    const auto* clip = pumpAnimtion->Find();
    // Without a clip the duration is 0.
    ChangeBalloonSize(&balloon, clip ? clip->Length() : 0);
    PlaceSounds::Play("Item_Balloon_Inflate", Transform());
  } else {
    ExplodeBalloon();
  }
}

void Floor4PumpBalloonArea::ChangeBalloonSize(SceneObject* transform, float duration) {
  tween::Scale(transform, transform->LocalScale() + Growth, duration);
}

void Floor4PumpBalloonArea::ExplodeBalloon() {
  // Kept in a local pointer because OnActionInterrupted clears mBalloonItem while the balloon is
  // still needed here.
  auto* balloon = mBalloonItem.Get();
  for (auto& effect : explodeEffect)
    if (effect.ballType == balloon->CurrentBalloonType() && effect.explodeEffect) effect.explodeEffect->Play();
  // Cleared before the balloon is taken off, as OnActionInterrupted would turn it big again if it
  // found a count of Big or more.
  presses = 0;
  balloon->ChangeBalloonLevel(BalloonLevelEnum::Small, true);
  balloon->Owner().SetLocalScale({1, 1, 1});
  // Resets the balloon and takes it off the nozzle before NotifyOrphanItem puts it into another area.
  InterruptAction(balloon);
  if (auto* place = LocalSceneManager::Find()) place->NotifyOrphanItem(balloon, true);
  // Hides a balloon that belongs to another place, as it gets no area here. It will reappear there.
  if (!balloon->HoldingArea()) balloon->Owner().SetActive(false);
  PlaceSounds::Play("Item_Balloons_Pop", Transform());
}

void Floor4PumpBalloonArea::OnActionInterrupted(ItemDraggable* item) {
  if (!item) return;
  ActionAreaAttachSlot::OnActionInterrupted(item);
  // If the balloon leaves within SetUpTime, the pending setup must not run.
  InvokeHelper::CancelInvoke(setUp);
  canPumpBalloon = false;
  mBalloonItem = nullptr;
  auto* balloon = AsBalloon(item);
  if (!balloon) return;
  if (balloon->EffectManager()) balloon->EffectManager()->SetCanWrap(true);
  // Only a balloon with at least Big presses leaves as a big one. With fewer, it keeps the level
  // it has.
  balloon->ChangeBalloonLevel(presses >= Big ? BalloonLevelEnum::Big : balloon->CurrentBalloonLevel(), true);
  presses = 0;
  // Undoes the turn by -90 degrees from ChangeBigBalloon.
  balloon->Owner().SetLocalRotation({});
}

// The magic hat

bool Floor4MagicHatArea::IsSlotTaken() {
  auto* held = FirstHeld(this);
  return held && (held->AsAnimal() || !Transform().GetAbove<HatTrick>());
}

void Floor4MagicHatArea::OnActionTriggered(ItemDraggable* item) {
  // The old thing must be swallowed before the base class attaches the new one, because FirstHeld
  // looks for what is in the hat now.
  if (auto* before = FirstHeld(this); before && before != item)
    if (auto* trick = Transform().GetAbove<HatTrick>()) trick->Swallow(*before);
  ActionAreaAttachSlot::OnActionTriggered(item);
  if (auto* balloon = AsBalloon(item); IsAt(balloon, BalloonLevelEnum::Big)) balloon->SetLineState(false);
}

void Floor4MagicHatArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  auto* balloon = AsBalloon(item);
  if (!IsAt(balloon, BalloonLevelEnum::Big)) return;
  InvokeHelper::Invoke([hat = Ref<Floor4MagicHatArea>(this), balloon = Ref<QuorraFloor4BalloonItem>(balloon)] {
    // The balloon may have been taken out or destroyed during the delay, so it changes only if the
    // hat still holds it.
    if (hat && balloon && hat->Holds(balloon)) hat->ChangeBalloon(balloon);
  }, HatDelay);
}

void Floor4MagicHatArea::ChangeBalloon(QuorraFloor4BalloonItem* balloon) {
  // Starts one unit below its place, changes form there and then rises to 0, fast at first and
  // slower towards the end.
  balloon->Owner().SetLocalPosition({0, -1, 0});
  balloon->ChangeBalloonLevel(BalloonLevelEnum::Special, true);
  tween::MoveLocalY(&balloon->Owner(), 0, RiseTime).SetEase(Ease::OutQuart);
}

void Floor4MagicHatArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  if (auto* balloon = AsBalloon(item)) balloon->ChangeBalloonLevel(balloon->CurrentBalloonLevel(), true);
}

// The balloon table

void Floor4BalloonTableArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("attachPoint", attachPoint)("isLeft", isLeft);
}

bool Floor4BalloonTableArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return IsAt(ThingAs<QuorraFloor4BalloonItem>(item), BalloonLevelEnum::Big) && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

void Floor4BalloonTableArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  auto* balloon = AsBalloon(item);
  const auto* end = balloon ? balloon->GetAttachPoint(isLeft ? AnimalHandSide::Left : AnimalHandSide::Right) : nullptr;
  if (!end || !end->attachPoint || !attachPoint) return;
  auto& object = balloon->Owner();
  // The whole balloon moves by the gap between its end and the table's point. With the end at (2,
  // 2) and the point at (3, 1), it moves by (1, -1). The random part shifts it by -0.5 to 0.1 in
  // y, so that balloons don't all hang at the same height.
  const Vec3 way = attachPoint->Position() - end->attachPoint->Position();
  tween::MoveLocal(&object, object.LocalPosition() + way + Vec3{0, Random::Range(-0.5f, 0.1f)}, TieTime);
}

void Floor4BalloonTableArea::OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData) {
  // Only unwrapping goes to the base class. A balloon that gets wrapped leaves the table and looks
  // for another area.
  if (!wrapped) return ActionAreaAttach::OnItemWrapped(item, wrapped, fromSaveData);
  InterruptAction(item);
  item->TryToAttach();
}

}  // namespace QX::Vesk::Quorra
