/*
 * Runs a poop from its drop to its return to the pool. It can be wiped until it is transparent,
 * which ends in sparkles, or tapped, which makes it fade in a puff; both ways end in
 * DestroyPoop(false). A pending removal is either `fadeTween` or `currentInvoke`, and
 * CancelRemoval stops both, so that an old timer can't remove a poop that is in use again.
 */
#include "game/core/pets/ItemPetPoop.h"

#include "engine/time/Time.h"
#include "game/core/pets/PetVisualManager.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

constexpr float FadeTime = 1, SparkleTime = 3;

}  // namespace

void ItemPetPoop::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("poopSVG", poopSVG)("poofParticle", poofParticle)("smellyEffect", smellyEffect);
}

void ItemPetPoop::SetPoopType(ItemPetType type) {
  // An unknown species leaves the picture as it was.
  if (auto* species = PetVisualManager::GetSVG(type)) poopSVG->picture = species->GetPoop();
}

void ItemPetPoop::Reset() {
  ItemDraggable::Reset();
  // Poops are reused, so nothing from the last use may stay: a removal still due, the save event
  // or the cleaned mark, which would make Cleaning ignore all wiping.
  CancelRemoval();
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.Remove(this, &ItemPetPoop::OnScenePreparingSave);
  isCleaned = false;
  currentArea = nullptr;
}

void ItemPetPoop::OnDestroy() {
  CancelRemoval();
  ItemDraggable::OnDestroy();
}

void ItemPetPoop::CancelRemoval() {
  fadeTween.Kill();
  InvokeHelper::CancelInvoke(currentInvoke);
}

void ItemPetPoop::ListenToSaveEvent() {
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.AddOnce(this, &ItemPetPoop::OnScenePreparingSave);
}

// Smell

void ItemPetPoop::OnEnable() {
  ItemDraggable::OnEnable();
  // The object can be enabled before it has an effectManager. The smell doesn't start then.
  const bool initialized = effectManager;
  if (initialized && smellyEffect) smellyEffect->Play();
}

// Areas

// While the poop fades away, no area may take it: that would make it active again.
void ItemPetPoop::TryToAttach(const AreaKinds& ignoredAreaTypes, std::optional<Vec2> desiredPosition, bool useTween) {
  if (!fadeTween.IsActive()) ItemDraggable::TryToAttach(ignoredAreaTypes, desiredPosition, useTween);
}

void ItemPetPoop::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  currentArea = area;
}

void ItemPetPoop::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  // The comparison keeps a newer area if the old one reports the detachment late.
  if (currentArea == area) currentArea = nullptr;
}

// Cleaning up

void ItemPetPoop::OnItemHoveringInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemHoveringInOwnedArea(area, item);
  // The last quarter is wiped away immediately. The poop is so pale then that a child would take it for gone and stop wiping.
  Cleaning(poopSVG->color.a > 0.25f ? Time::Delta() : 1);
}

void ItemPetPoop::Cleaning(float amount) {
  // Further wiping during the sparkles must not start a second timer.
  if (isCleaned) return;
  float& alpha = poopSVG->color.a;
  // At full opacity, wiping takes about 0.75 seconds to reach 0.25. The next step subtracts 1, and
  // max stops the result at 0.
  alpha = std::max(alpha - amount, 0.0f);
  if (alpha > 0) return;
  isCleaned = true;
  ToggleObject(ObjectState::InActive, true);
  if (smellyEffect) smellyEffect->Stop();
  if (effectManager) effectManager->ShowSparkleEffect();
  // The return to the pool waits three seconds so that the sparkles can be seen.
  currentInvoke = InvokeHelper::Invoke(this, &ItemPetPoop::DestroyPoop, false, SparkleTime);
}

void ItemPetPoop::AnswerTap() { DestroyPoop(true); }

void ItemPetPoop::DestroyPoop(bool fade) {
  // A second tap doesn't restart the fade.
  if (fade && fadeTween.IsActive()) return;
  // A tap during the sparkles replaces the waiting timer with the fade, so the poop is returned
  // once, not twice.
  CancelRemoval();
  if (!fade) return ItemDraggablePoolManager::Instance().ReturnItem(this);
  ToggleObject(ObjectState::InActive, true);
  if (smellyEffect) smellyEffect->Stop();
  if (poofParticle) poofParticle->Play();
  // Fades from the current alpha, so a half-wiped poop starts half transparent. The end calls this
  // method again with false, which returns the poop to the pool.
  fadeTween = tween::Value([this] { return poopSVG->color.a; }, [this](float alpha) { poopSVG->color.a = alpha; }, 0, FadeTime)
                  .SetTarget(this)
                  .OnComplete([this] { DestroyPoop(false); });
}

}  // namespace QX::Vesk::Core
