/*
 * Gives the pet store's furniture its behaviour. A tap swings the rope, which ignores further taps
 * until a timer makes it ready again; the cat house's toy cheers the pets inside; a cushion puts
 * pets to sleep a little after they arrive; and the door swaps between two animations.
 */
#include "game/content/Quorra/PetStore/PetShopFurniture.h"

#include "game/core/pets/ItemPet.h"
#include "game/core/pets/ItemPetType.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float SwingTime = 1, CheerTime = 1;
constexpr float DozingOffTime = 1.2f;  // seconds until a pet on a cushion falls asleep; long enough to begin a meal first

}  // namespace

void PetShopActionAreaSwingRope::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("svg", svg)("Animator", Animator)("Trigger", &PetShopActionAreaSwingRope::Trigger);
}

void PetShopActionAreaSwingRope::Trigger() {
  // Ready turns false below and returns through BeReady after SwingTime, so taps within that
  // second are dropped, not queued.
  if (!Ready || !svg->IsSeen()) return;
  Ready = false;
  Animator->SetTrigger("Swing");
  PlaceSounds::Play(ropeSwaying, Transform());
  CallLater(&PetShopActionAreaSwingRope::BeReady, SwingTime);
}

void PetShopActionAreaSwingRope::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttach::OnActionTriggered(item);
  if (Ready) PlaceSounds::Play(ropeTighten, Transform());
}

/// Returns a spot on the rope itself, even if the item was let go beside it.
Vec2 PetShopActionAreaSwingRope::GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) {
  // The base class picks the spot, of which only the local height is kept: (0.4, -1.2) becomes (0,
  // -1.2). Doing this in local space keeps it right for a rope that is moved or turned.
  const Vec2 beside = ActionAreaAttach::GetItemTargetPosition(itemPosition, desiredPosition);
  return Transform().ToWorld({0, Transform().ToLocal(Vec3(beside)).y, 0}).XY();
}

void PetShopCatHouse::Describe(Description& d) {
  SaveableObjectStatic::Describe(d);
  d("OnToyTriggered", &PetShopCatHouse::OnToyTriggered);
}

void PetShopCatHouse::OnToyTriggered() {
  for (auto* area : GetSaveableAreas())
    for (auto* held : area->PossessedObjects())
      if (auto* pet = dynamic_cast<ItemPet*>(held)) pet->PetVisual()->SetFace(ItemPetFaceType::Happy, CheerTime);
}

void PetCushion::Awake() {
  // Without an ActionAreaAttach on the same object, the cushion stays idle, and LetSleep, which
  // relies on that area, is never called.
  if (auto* area = Get<ActionAreaAttach>()) area->OnItemInPosition.AddOnce(this, &PetCushion::OnItemHere);
}

void PetCushion::OnItemHere(ActionAreaAttach*, ItemDraggable* item) {
  if (!IsPlaceOpening() && ThingAs<ItemPet>(item)) CallLater(&PetCushion::LetSleep, DozingOffTime);
}

void PetCushion::LetSleep() {
  // Looks at who is in the area now, since the pet that started the timer may have left. Pets
  // already asleep are skipped, so a second timer doesn't send them to sleep again.
  for (auto* held : Get<ActionAreaAttach>()->PossessedObjects())
    if (auto* pet = ThingAs<ItemPet>(held); pet && !pet->PetVisual()->IsSleeping()) pet->ToggleSleep(true, false);
}

void PetShopSceneDoor::Describe(Description& d) {
  SceneDoorByAnimator::Describe(d);
  d("openAnimation", openAnimation)("closeAnimation", closeAnimation);
}

void PetShopSceneDoor::PlayDoorAnimation(bool open) {
  open ? PlayInsteadOf(openAnimation, closeAnimation) : PlayInsteadOf(closeAnimation, openAnimation);
}

}  // namespace QX::Vesk::Quorra
