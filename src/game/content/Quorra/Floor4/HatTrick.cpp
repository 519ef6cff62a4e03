/*
 * Makes a generated item rise out of a hat's opening. Perform does nothing while the first held
 * item is an animal or only touched, while Swallow takes an item out of the opening and hides it
 * in the pool.
 */
#include "game/content/Quorra/Floor4/HatTrick.h"

#include "engine/time/Tween.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/areas/FirstHeld.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float Depth = 1, OutOfHatTime = 0.3f;

}  // namespace

void HatTrick::Describe(Description& d) {
  ItemGenerator::Describe(d);
  d("opening", opening)("Perform", &HatTrick::Perform);
}

void HatTrick::Perform() {
  auto* before = FirstHeld(opening);
  if (before && (before->AsAnimal() || before->IsOnlyTouched())) return;
  ItemDraggable* next = nullptr;
  if (!DoGenerate(next)) return;
  if (!opening->ForceTriggerAction(next)) return next->TryToAttach();
  auto& object = next->Owner();
  const float rest = object.LocalPosition().y;
  // Starts below the resting place: from a `rest` of 0.2, the item rises from -0.8.
  object.SetLocalPosition(object.LocalPosition() - Vec3{0, Depth, 0});
  tween::MoveLocalY(&object, rest, OutOfHatTime).SetEase(Ease::OutQuart);
}

void HatTrick::Swallow(ItemDraggable& item) {
  // A tween still running would go on moving the pooled item.
  tween::Kill(&item.Owner());
  opening->InterruptAction(&item);
  itemPool->ForceTriggerAction(&item);
  item.ToggleObject(ObjectState::InActiveAndHiding, true);
}

}  // namespace QX::Vesk::Quorra
