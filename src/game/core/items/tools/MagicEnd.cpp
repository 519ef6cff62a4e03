#include "game/core/items/tools/MagicEnd.h"

#include <utility>

#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/items/tools/IAnswersTools.h"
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
  Conjure(carried);
}

Component* MagicEnd::ThingHere(const ItemDraggable& carried) const {
  for (auto* picture : Seen::At(Position().XY(), &carried)) {
    if (auto* item = picture->Owner().GetAbove<ItemDraggable>()) return SomebodySeenIn(*picture) || item->IsWrapped() ? nullptr : item;
    if (auto* furniture = picture->Owner().GetAbove<IAnswersTools>()) return dynamic_cast<Component*>(furniture);
  }
  return nullptr;
}

void MagicEnd::Conjure(ItemDraggable& carried) {
  auto* thing = ThingHere(carried);
  if (thing != conjured.Get()) conjured = nullptr;
  if (!thing || conjured || !carried.IsMeantFor(*thing)) return;
  conjured = thing;
  PlaceSounds::Play("StarChime", Owner());
  if (auto* item = dynamic_cast<ItemDraggable*>(thing)) item->OnItemTap();
  else dynamic_cast<IAnswersTools*>(thing)->AnswerTool();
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
  conjured = nullptr;
  CareEnd::Rest();
}

}  // namespace QX::Vesk::Core
