#include "game/core/items/tools/MagicEnd.h"

#include <optional>
#include <utility>
#include <vector>

#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/items/tools/IAnswersTools.h"
#include "game/core/items/tools/IEnchantable.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/props/TapAnimations.h"
#include "game/core/scenes/props/TapAnswer.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void MagicEnd::Work(ItemDraggable& carried) {
  auto* stars = Get<EffectController>();
  if (!std::exchange(isWaved, true)) {
    if (stars) stars->Play();
    PlaceSounds::Play("WandWaved", Owner());
  }
  isInFriendsHand = &carried != Tool();
  CareEnd::Work(carried);
  Enchant(carried);
}

/// Returns the animations that a tap on this receiver starts, such as a dragon's flight at a tap on his head.
static std::vector<TapAnimation*> AnimationsAtTap(QXRaycastReceiver& tapped) {
  std::vector<TapAnimation*> animations;
  for (auto* object = &tapped.Owner(); object; object = object->Parent())
    for (auto* animation : object->GetAll<TapAnimation>())
      if (animation->touchReceiver == &tapped) animations.push_back(animation);
  return animations;
}

/// Returns what reacts to a tap on this part of the furniture: a receiver that starts animations, else a component that reacts to
/// tools. Null if there is none.
static Component* PartToTap(const SceneObject& furniture) {
  const auto* passesOn = furniture.Get<TapAnswer>();
  auto* tapped = passesOn && !passesOn->answeredBy.empty() ? passesOn->answeredBy.front().Get() : furniture.Get<QXRaycastReceiver>();
  if (tapped && !AnimationsAtTap(*tapped).empty()) return tapped;
  Component* last = nullptr;
  for (auto* part : furniture.Components()) {
    if (!dynamic_cast<IAnswersTools*>(part)) continue;
    const auto* answer = dynamic_cast<TapAnswer*>(part);
    if (!answer || answer->joins || answer->answeredBy.empty()) return part;
    last = part;  // it leaves taps to others, if there are any
  }
  return last;
}

/// Lets furniture react as to a tap on this part of it.
static void TapFurniture(Component& part) {
  auto* tapped = dynamic_cast<QXRaycastReceiver*>(&part);
  if (!tapped) return dynamic_cast<IAnswersTools&>(part).AnswerTool();
  for (auto* animation : AnimationsAtTap(*tapped)) animation->HandleOnTouchAndRelease({});
  if (auto* answer = tapped->Get<TapAnswer>(); answer && answer->joins) answer->Answer();
}

/// Returns the frontmost thing at the point, or furniture that reacts to tools. Null if a friend or pet is in front. No value if
/// there is nothing.
static std::optional<Component*> ThingSeenAt(Vec2 point, const ItemDraggable& carried) {
  for (auto* picture : Seen::At(point, &carried))
    for (auto* object = &picture->Owner(); object; object = object->Parent()) {
      if (auto* item = object->Get<ItemDraggable>()) return SomebodySeenIn(*picture) ? nullptr : item;
      if (auto* part = PartToTap(*object)) return part;
    }
  return {};
}

/// Returns what the wand touches: a thing under the finger, else a thing or furniture at the tip, else furniture under the finger.
Component* MagicEnd::FindThing(const ItemDraggable& carried) const {
  if (carried.IsCarriedAlong()) return nullptr;
  const auto finger = &carried == Tool() ? Seen::FingerOn(carried) : std::nullopt;
  const auto below = finger ? ThingSeenAt(*finger, carried) : std::nullopt;
  auto* atFinger = below.value_or(nullptr);
  if (dynamic_cast<ItemDraggable*>(atFinger)) return atFinger;
  auto* atStar = ThingSeenAt(Position().XY(), carried).value_or(nullptr);
  const bool isHeldToSomebody = below && !atFinger;  // the star may then touch the furniture behind a friend
  if (isHeldToSomebody) return dynamic_cast<ItemDraggable*>(atStar);
  return atStar ? atStar : atFinger;
}

void MagicEnd::Enchant(ItemDraggable& carried) {
  auto* thing = FindThing(carried);
  auto* item = dynamic_cast<ItemDraggable*>(thing);
  if (thing != enchanted.Get()) {
    enchanted = thing;
    hasAnswered = false;
    if (item && item->EffectManager()) item->EffectManager()->ShowSparkleEffect();
  }
  if (!thing || hasAnswered || isInFriendsHand || !carried.CheckIfMeantFor(*thing)) return;
  hasAnswered = true;
  PlaceSounds::Play("StarChime", Owner());
  auto* willing = ThingAs<IEnchantable>(item);
  if (willing) willing->Enchant();
  else if (item) item->OnItemTap();
  else TapFurniture(*thing);
}

void MagicEnd::Touch(ItemDraggable& who) {
  if (who.EffectManager()) who.EffectManager()->ShowSparkleEffect();
  PlaceSounds::Play("StarChime", Owner());
  Smile(who);
}

void MagicEnd::Treat(ItemDraggable& who) {
  if (!isInFriendsHand) CareEnd::Treat(who);
}

void MagicEnd::Rest() {
  auto* stars = isWaved ? Get<EffectController>() : nullptr;
  if (stars) stars->Stop();
  isWaved = false;
  enchanted = nullptr;
  CareEnd::Rest();
}

}  // namespace QX::Vesk::Core
