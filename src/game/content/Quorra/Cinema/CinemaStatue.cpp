/*
 * Slides each ticket to positionFinal and then passes it on to the pool. OnActionTriggered starts
 * the sound, tween, animation and particles together; the end of the tween calls OnTweenFinish,
 * which hands the ticket over if the statue still holds it.
 */
#include "game/content/Quorra/Cinema/CinemaStatue.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void CinemaStatue::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("particle", particle)("animator", animator)("positionFinal", positionFinal)("pool", pool);
  d("TicketPrintSound", TicketPrintSound)("TriunphantSound", TriunphantSound);
}

void CinemaStatue::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionTriggered(item);
  PlaceSounds::Play(TicketPrintSound, Transform());
  // Several tickets may be on their way, so each has its own tween.
  auto& object = item->Component::Owner();
  // Without positionFinal, the ticket stays in place, but the tween still leads to OnTweenFinish
  // after 0.1 seconds.
  const Vec3 goal = positionFinal ? positionFinal->Position() : object.Position();
  tween::Move(&object, goal, moveDuration).OnComplete([statue = Ref<CinemaStatue>(this), ticket = Ref<ItemDraggable>(item)] {
    if (statue && ticket) statue->OnTweenFinish(ticket);
  });
  if (animator) {
    animator->direction = !animator->direction;
    animator->Play();
  }
  if (particle) particle->Play(0);
}

void CinemaStatue::OnTweenFinish(ItemDraggable* ticket) {
  if (!Holds(ticket)) return;  // a finger has taken the ticket meanwhile
  PlaceSounds::Play(TriunphantSound, Transform());
  // The statue lets go before the pool is asked. Without a pool, or if it refuses, TryToAttach has
  // to find the ticket a place.
  InterruptAction(ticket);
  if (!pool || !pool->TriggerAction(ticket, false)) ticket->TryToAttach();
}

}  // namespace QX::Vesk::Quorra
