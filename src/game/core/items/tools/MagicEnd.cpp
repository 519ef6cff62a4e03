#include "game/core/items/tools/MagicEnd.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void MagicEnd::Work(const SceneObject& carried) {
  auto* stars = Get<EffectController>();
  if (!std::exchange(isWaved, true)) {
    if (stars) stars->Play();
    PlaceSounds::Play("WandWaved", Owner());
  }
  auto* who = SomebodyAt(Position().XY());
  if (who && &who->Component::Owner() == &carried) who = nullptr;
  if (who == touched.Get()) return;
  touched = who;
  if (!who) return;
  if (who->EffectManager()) who->EffectManager()->ShowSparkleEffect();
  PlaceSounds::Play("StarChime", Owner());
  Smile(*who);
}

void MagicEnd::Rest() {
  auto* stars = isWaved ? Get<EffectController>() : nullptr;
  if (stars) stars->Stop();
  isWaved = false;
  touched = nullptr;
}

}  // namespace QX::Vesk::Core
