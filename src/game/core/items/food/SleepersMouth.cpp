/*
 * Lets a friend who lies asleep look up at a meal and eat it without getting up. WakeForMeal and
 * FeedSleeper choose the mouth by the same test: the thing contains food, a sleeper's lips are
 * near, and the thing is meant for them. SleepersMouthBelow checks only the place, not the food.
 */
#include "game/core/items/food/SleepersMouth.h"

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
namespace {

constexpr float ToTheLips = 1, AwakeTime = 3;

// Goes by the pose and not by the face, so a sleeper whose eyes are open for a moment can still be
// fed.
bool LiesAsleep(const Animal& who) {
  const auto* limbs = who.AnimalLimpManager();
  return limbs && limbs->CurrentPose() == AnimalPose::Sleep;
}

ActionAreaAnimalMouth* SleepersMouthAt(Vec2 point) {
  auto* who = SomebodyAt(point);
  auto* friendThere = who ? who->AsAnimal() : nullptr;
  if (!friendThere || !LiesAsleep(*friendThere)) return nullptr;
  auto* mouth = who->Owner().GetBelow<ActionAreaAnimalMouth>(Inactive::Include);
  return mouth && Distance(mouth->Position().XY(), point) < ToTheLips ? mouth : nullptr;
}

/// Who is only passed by isn't woken.
ActionAreaAnimalMouth* MouthMeantBy(ItemDraggable& held) {
  auto* mouth = ActionAreaAnimalMouth::ContainsConsumables(&held) ? SleepersMouthBelow(held) : nullptr;
  return mouth && held.IsMeantFor(*mouth) ? mouth : nullptr;
}

}  // namespace

ActionAreaAnimalMouth* SleepersMouthBelow(const ItemDraggable& held) {
  const Vec2 foot = held.Position().XY(), middle = foot + (held.EffectManager() ? held.EffectManager()->ItemBounds().Center().XY() : Vec2{});
  // The middle of the picture has priority over the foot. Without an effect manager, both are the
  // same point.
  for (const Vec2 spot : {middle, foot})
    if (auto* mouth = SleepersMouthAt(spot)) return mouth;
  return nullptr;
}

void OpenEyes(ActionAreaAnimalMouth& sleepers) {
  auto* who = sleepers.ParentAnimal();
  // WakeForMeal comes here in each step. As the face is no longer Sleeping after the first call,
  // no further timers are started while the eyes are open.
  if (!who || !who->AnimalVisual() || who->AnimalVisual()->GetAnimalFaceType() != AnimalFaceType::Sleeping) return;
  who->AnimalVisual()->SetFace(AnimalFaceType::Happy, 0);
  // The friend may be gone or have got up after three seconds, so both are checked before the eyes
  // close.
  InvokeHelper::Invoke([sleeper = Ref<Animal>(who)] {
    if (sleeper && LiesAsleep(*sleeper)) sleeper->AnimalVisual()->SetFace(AnimalFaceType::Sleeping, 0);
  }, AwakeTime);
}

void WakeForMeal(ItemDraggable& held) {
  if (auto* mouth = MouthMeantBy(held)) OpenEyes(*mouth);
}

bool FeedSleeper(ItemDraggable& held) {
  auto* mouth = MouthMeantBy(held);
  if (!mouth) return false;
  OpenEyes(*mouth);
  // The area is on only for this one action. The result is kept until the area is off again,
  // whether or not the meal was eaten.
  mouth->ToggleArea(ObjectState::Active, true);
  const bool eats = mouth->TriggerAction(&held, true);
  mouth->ToggleArea(ObjectState::InActive, true);
  return eats;
}

}  // namespace QX::Vesk::Core
