#include "game/core/items/tools/MagicEnd.h"

#include <utility>

#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void MagicEnd::Work(ItemDraggable& carried) {
  auto* stars = Get<EffectController>();
  if (!std::exchange(isWaved, true)) {
    if (stars) stars->Play();
    PlaceSounds::Play("WandWaved", Owner());
  }
  CareEnd::Work(carried);
}

void MagicEnd::Touch(ItemDraggable& who) {
  if (who.EffectManager()) who.EffectManager()->ShowSparkleEffect();
  PlaceSounds::Play("StarChime", Owner());
  Smile(who);
}

void MagicEnd::Rest() {
  auto* stars = isWaved ? Get<EffectController>() : nullptr;
  if (stars) stars->Stop();
  isWaved = false;
  CareEnd::Rest();
}

}  // namespace QX::Vesk::Core
