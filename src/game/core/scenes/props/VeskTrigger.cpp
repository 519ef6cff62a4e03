/*
 * Tells the owner of one trigger which owner's trigger it meets or leaves. SetHolder has to come
 * first, since contacts are dropped while there is no listener. A separate routine keeps a
 * curtain's collider off for a second after each OnEnable.
 */
#include "game/core/scenes/props/VeskTrigger.h"

#include "engine/data/Log.h"
#include "engine/physics/Collider2D.h"

namespace QX::Vesk::Core {

void VeskTrigger::SetHolder(IVeskTriggerHolder* holder) {
  myHolder = holder;
  myListener = dynamic_cast<IVeskTriggerListener*>(holder);
}

void VeskTrigger::ToggleCollider(bool on) {
  // Looked up on first use and kept; while none is found, each call searches again and logs.
  if (!myCollider) myCollider = Get<Collider2D>();
  if (myCollider) myCollider->SetEnabled(on);
  else Log::Error("VeskTrigger: there is no Collider2D attached to " + Name());
}

void VeskTrigger::OnContactBegin(Collider2D&, Collider2D& other) {
  auto* met = other.Get<VeskTrigger>();
  if (met && myListener) myListener->OnHolderContactBegin(met->Holder());
}

void VeskTrigger::OnContactEnd(Collider2D&, Collider2D& other) {
  auto* met = other.Get<VeskTrigger>();
  if (met && myListener) myListener->OnHolderContactEnd(met->Holder());
}

}  // namespace QX::Vesk::Core

void ClothesShopDelayCurtain::OnEnable() { StartRoutine(Sequence()); }

engine::Routine ClothesShopDelayCurtain::Sequence() {
  auto* collider = Get<engine::Collider2D>();
  if (!collider) co_return;
  collider->SetEnabled(false);
  co_await engine::Seconds(1);
  collider->SetEnabled(true);
}
