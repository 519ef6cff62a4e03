/*
 * Moves the lid by blending between two clips, and opening it also makes the basket's food steam
 * for eight seconds.
 */
#include "game/content/Ostrel/ChineseNewYear/Steamer.h"

#include "engine/drawing/Animation.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"

namespace QX::Vesk::Ostrel {

void Steamer::Describe(Description& d) {
  Component::Describe(d);
  d("basket", basket)("Serve", &Steamer::Serve)("Cover", &Steamer::Cover);
}

void Steamer::Serve() {
  constexpr float staysHot = 8;  // seconds that the food steams
  if (auto* lid = Get<ClipPlayer>()) lid->CrossFade("LidUp", 0.2f);
  // The lid has already been started, so it opens even without a basket. Objects that aren't
  // draggable items or lack an effect manager are skipped.
  if (!basket) return;
  for (auto* object : basket->PossessedObjects())
    if (auto* food = dynamic_cast<ItemDraggable*>(object); food && food->EffectManager()) food->EffectManager()->StartSteamingEffect(staysHot);
}

void Steamer::Cover() {
  if (auto* lid = Get<ClipPlayer>()) lid->CrossFade("LidDown", 0.2f);
}

}  // namespace QX::Vesk::Ostrel
