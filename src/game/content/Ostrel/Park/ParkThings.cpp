/*
 * Runs a pizza box, a bag of duck food and a vending machine. The box shuts when it leaves an
 * animal's hand or is reset, and the bag sprinkles for as long as Sprinkle keeps being called. In
 * the machine, money in the tray or a touch on the glass picks an item for Drop, which moves it to
 * the exit; OnItemOut then hands it to the tray. `isTweening` keeps a second item from falling
 * meanwhile.
 */
#include "game/content/Ostrel/Park/ParkThings.h"

#include <algorithm>
#include <utility>

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/LooseItems.h"
#include "game/core/items/kinds/ItemMoney.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Ostrel {
namespace {

// Added to an object's y before its distance to a touch is measured, so a touch 0.3 above its
// position counts as a direct hit.
constexpr float HalfAThing = 0.3f;

bool IsMoney(const ItemDraggable* item) { return ThingAs<const ItemGeneralMoney>(item); }

}  // namespace

// Pizza box

void OstrelParkPizzaBox::HandleOnDetachedFromAnimalHand() {
  ItemWithLid::HandleOnDetachedFromAnimalHand();
  if (doorMechanism) doorMechanism->ToggleDoor(false);
}

void OstrelParkPizzaBox::Reset() {
  ItemWithLid::Reset();
  if (doorMechanism) doorMechanism->ToggleDoor(false);
}

// Duck food

void OstrelParkDuckFood::Describe(Description& d) {
  ItemDraggableStatic::Describe(d);
  d("OriginalRotation", OriginalRotation)("TargetRotation", TargetRotation)("grains", grains);
}

void OstrelParkDuckFood::HandleOnDragStartSpecificActions() {
  ItemDraggableStatic::HandleOnDragStartSpecificActions();
  TiltUnderFinger(TargetRotation, 0, 0);
}

void OstrelParkDuckFood::HandleOnDragEndSpecificActions() {
  ItemDraggableStatic::HandleOnDragEndSpecificActions();
  Owner().SetLocalRotation(Quaternion::Euler(OriginalRotation));
  StopSprinkling();
}

void OstrelParkDuckFood::Reset() {
  ItemDraggableStatic::Reset();
  StopSprinkling();
}

// Each call puts off the end by another 0.1 seconds, so the caller must repeat it faster than
// that. Only the call that starts the sprinkling plays the grains and the sound.
void OstrelParkDuckFood::Sprinkle() {
  sprinklingEnds.Stop();
  sprinklingEnds = InvokeExtensions::Invoke(this, [this] { StopSprinkling(); }, 0.1f);
  if (std::exchange(sprinkles, true)) return;
  if (grains) grains->Play();
  soundID = ThingSounds::Play("Pepper", Owner(), false);
}

void OstrelParkDuckFood::StopSprinkling() {
  // Also needed when a drag or a reset ends the sprinkling early, or the old timer could cut off
  // the next one.
  sprinklingEnds.Stop();
  if (!std::exchange(sprinkles, false)) return;
  if (grains) grains->Stop();
  // Forgets the sound's id as it stops it, so the id isn't used twice.
  ThingSounds::Stop(std::exchange(soundID, -1));
}

// Vending machine

void OstrelParkVendingMachineArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("duration", duration)("targetActionArea", targetActionArea)("exitPoint", exitPoint)("positionPoints", positionPoints);
  d("glass", glass)("cloudEffect", cloudEffect)("DropItem", &OstrelParkVendingMachineArea::DropItem);
}

void OstrelParkVendingMachineArea::Initialize() {
  ActionAreaAttach::Initialize();
  if (glass) glass->OnTouchAndRelease.AddOnce(this, &OstrelParkVendingMachineArea::HandleOnGlassTouch);
  if (targetActionArea) targetActionArea->OnItemInPosition.AddOnce(this, &OstrelParkVendingMachineArea::OnItemInTray);
  auto* place = LocalSceneManager::Find();
  if (!place) return;
  // Things already held when the place opens are put in their spots once the scene is initialized.
  place->OnSceneInitialized.AddOnce(this, &OstrelParkVendingMachineArea::Arrange);
  place->OnScenePreparingSave.AddOnce(this, &OstrelParkVendingMachineArea::OnScenePreparingSave);
}

void OstrelParkVendingMachineArea::Arrange() {
  const auto held = PossessedObjects();
  // Stops at the shorter list: with five things and four points, the fifth stays where it is.
  for (size_t i = 0; i < std::min(held.size(), positionPoints.size()); ++i)
    if (positionPoints[i]) held[i]->Owner().SetPosition(positionPoints[i]->Position());
}

// The points set how much fits in. Money is refused here, so that it can't become goods; it
// belongs in the tray.
bool OstrelParkVendingMachineArea::WouldTake(ItemDraggable* item) {
  return PossessedObjects().size() < positionPoints.size() && !IsMoney(item) && ActionAreaAttach::WouldTake(item);
}

void OstrelParkVendingMachineArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  Arrange();
  // Goods stay inactive on display until OnItemOut makes them active again.
  item->ToggleObject(ObjectState::InActive, true);
}

void OstrelParkVendingMachineArea::DropItem() {
  const auto held = PossessedObjects();
  // Takes the thing held at the front. An empty machine gives null, which Drop ignores.
  Drop(held.empty() ? nullptr : dynamic_cast<ItemDraggable*>(held.front()));
}

void OstrelParkVendingMachineArea::HandleOnGlassTouch(QXRaycastHit touch) {
  const auto held = PossessedObjects();
  const auto nearest = std::ranges::min_element(held, {}, [&](auto* object) {
    return Distance(object->Owner().Position().XY() + Vec2{0, HalfAThing}, touch.worldPosition.XY());
  });
  Drop(nearest == held.end() ? nullptr : dynamic_cast<ItemDraggable*>(*nearest));
}

void OstrelParkVendingMachineArea::OnItemInTray(ActionAreaAttach*, ItemDraggable* item) {
  // Money that lands in the tray while the place is still opening buys nothing.
  if (!IsPlaceOpening() && IsMoney(item)) DropItem();
}

void OstrelParkVendingMachineArea::Drop(ItemDraggable* item) {
  if (isTweening || !item || !exitPoint) return;
  PlaceSounds::Play("VendingMachine", Transform());
  // The cloud gets 0.2 less than the fall, but not below 0: a duration of 1 gives 0.8, and 0.1
  // gives 0.
  if (cloudEffect) cloudEffect->Play(std::max(duration - 0.2f, 0.0f));
  isTweening = true;
  falling = &item->Owner();
  // The Refs are checked at the end because the machine or the item may be gone by then. OnKill
  // clears the flag too, or a fall that was cut short would block the machine for good.
  tween::Move(falling, exitPoint->Position(), duration).OnComplete([machine = Ref(this), item = Ref(item)] {
    if (machine && item) machine->OnItemOut(item);
  }).OnKill([machine = Ref(this)] { if (machine) machine->isTweening = false; });
}

void OstrelParkVendingMachineArea::OnItemOut(ItemDraggable* item) {
  isTweening = false;
  item->ToggleObject(ObjectState::Active, true);
  // Without a tray that accepts it, the item ends up active at the exit and isn't handed on.
  if (!targetActionArea || !targetActionArea->CanItemTriggerArea(item, false)) return;
  InterruptAction(item);
  HandOut(*item, targetActionArea);
}

void OstrelParkVendingMachineArea::OnScenePreparingSave() {
  // Finishes a running fall at once, so that OnItemOut has passed the item on before the save
  // instead of leaving it halfway.
  if (isTweening && falling) tween::Complete(falling.Get());
}

}  // namespace QX::Vesk::Ostrel
