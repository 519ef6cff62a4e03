/*
 * Pours liquid between a source and a cup, in either direction. For a source, a cup held here is
 * filled; for a cup's own area, a jug held here fills that cup. Running water also works without a
 * hand: Update() regularly looks for things standing in the stream, fills the cups and rinses
 * other things.
 */
#include "game/core/items/food/ActionAreaFillItemDrinkable.h"

#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "engine/time/Time.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/items/tools/Somebody.h"

namespace QX::Vesk::Core {
namespace {

// Used both as the pause between two looks under the tap and as the gap after which pouring counts
// as new, in seconds.
constexpr double BetweenPours = 0.5;

}  // namespace

void ActionAreaFillItemDrinkable::Describe(Description& d) {
  ActionArea::Describe(d);
  d("fillItself", fillItself)("ownDrinkable", ownDrinkable)("ownOtherDrinkable", ownOtherDrinkable);
  d("liquidColor", liquidColor)("liquid", liquid)("rinses", rinses);
}

void ActionAreaFillItemDrinkable::Update() {
  const auto* furniture = rinses ? Owner() : nullptr;
  if (!furniture || !areaCollider || Time::Now() < nextLook) return;
  nextLook = Time::Now() + BetweenPours;
  const Bounds stream = areaCollider->WorldBounds();
  for (auto* shape : Physics2D::BoxQueryAll(stream.Center().XY(), stream.Size().XY())) {
    auto* thing = shape->Get<ItemDraggable>();
    auto* place = thing ? thing->RestingArea() : nullptr;
    // Only things resting on the same piece of furniture count. Others may merely overlap the
    // stream on the screen.
    if (!place || place->Owner() != furniture) continue;
    auto* cup = ThingAs<ItemDrinkable>(thing);
    if (!cup) Rinse(*thing);
    else if (cup->IsCanFiilOther()) cup->Fill(liquidColor, true);
  }
}

void ActionAreaFillItemDrinkable::Rinse(ItemDraggable& thing) {
  constexpr float DripTime = 3;
  if (thing.IsWrapped()) return;
  WashOff(thing);
  if (thing.EffectManager()) thing.EffectManager()->StartDrippingEffect(DripTime);
}

void ActionAreaFillItemDrinkable::OnItemHovering(ItemDraggable* item) {
  ActionArea::OnItemHovering(item);
  drinkableTarget = ThingAs<ItemDrinkable>(item);
  if (rinses && !drinkableTarget) return Rinse(*item);
  if (!drinkableTarget) return;
  // As used here, IsCanFiilOther() is true for a vessel that receives liquid and false for one
  // that pours.
  const bool isCup = drinkableTarget->IsCanFiilOther(), isMeant = item->CheckIfMeantFor(*this);
  if (!fillItself) {
    if (isCup && isMeant) drinkableTarget->Fill(liquid ? liquid->color : liquidColor, true);
  } else if (!isCup && !drinkableTarget->IsEmpty()) {
    if (isMeant) FillOwn();
    // The jug tilts even if it isn't meant for this cup, but then nothing is filled. An empty jug
    // doesn't tilt.
    drinkableTarget->Rotate();
  }
}

void ActionAreaFillItemDrinkable::FillOwn() {
  ItemGeneralDrinkable* own = ownDrinkable;
  if (!own) own = dynamic_cast<ItemGeneralDrinkable*>(ownOtherDrinkable.Get());
  if (!own) return;
  // Must be read before `pouredUntil` moves on. Calls at 2.0 and 2.1 s are one pour, which lasts
  // until 2.6 s; a call at 2.7 s begins a new one, with sparkles again.
  const bool begins = Time::Now() > pouredUntil;
  pouredUntil = Time::Now() + BetweenPours;
  const bool filled = own->Fill(drinkableTarget->LiquidColor(), true);
  if (!begins) return;
  // Fill() plays no sound for a full cup, but the child should hear that she has poured.
  if (auto* sounds = ItemSoundManager::Instance(); sounds && !filled) sounds->PlayGeneralFillDrinkable(&own->Owner());
  if (own->EffectManager()) own->EffectManager()->ShowSparkleEffect();
}

}  // namespace QX::Vesk::Core
