/*
 * Builds the sequences that move, drop and scale items. Each method reads the item's present state
 * when called, appends its steps with a drop sound where one fits, and lets CallAtEnd add the
 * caller's callback. Durations grow with the square root of the distance, so four times the way
 * takes twice as long. Positions are local to the item's parent.
 */
#include "game/core/items/ItemTweener.h"

#include <cmath>

#include "common/sound/SoundInfo.h"
#include "common/sound/SoundPlayer.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemSoundManager.h"

namespace QX::Vesk::Core {
namespace {

using GeneralSound = int (ItemSoundManager::*)(SceneObject*);

/// Returns a callback that plays the item's own drop sound, or else the general one.
std::function<void()> DropSound(ItemDraggable* item, GeneralSound general) {
  // The item is held as a Ref and tested when the callback runs, because it may be gone by then.
  // The choice of sound is also made at that time.
  return [item = Ref<ItemDraggable>(item), general] {
    auto* sounds = item ? ItemSoundManager::Instance() : nullptr;
    if (!sounds) return;
    if (const auto own = item->OnDragEndSound()) sounds->PlayCustomItemSound(own->Name(), &item->Owner(), true);
    else (sounds->*general)(&item->Owner());
  };
}

Sequence CallAtEnd(Sequence sequence, ItemDraggable* item, ItemTweener::ItemTweenerCallback callback) {
  if (callback)
    sequence.OnComplete([item = Ref<ItemDraggable>(item), callback = std::move(callback)] { if (item) callback(item); });
  return sequence;
}

}  // namespace

Sequence ItemTweener::PlaceItemDraggable(ItemDraggable* item, ItemTweenerCallback callback) {
  SceneObject* object = &item->Owner();
  // Both steps go to fixed heights based on this value. A call in the middle of a hop would take
  // the height reached so far as the ground.
  const float ground = object->LocalPosition().y;
  return CallAtEnd(Sequence::Create()
                       .Append(tween::MoveLocalY(object, ground + JumpDistance, 0.15f).SetEase(Ease::OutCubic))
                       .AppendCallback(DropSound(item, &ItemSoundManager::PlayGeneralDrop))
                       .Append(tween::MoveLocalY(object, ground, 0.1f).SetEase(Ease::OutBack)),
                   item, std::move(callback));
}

Sequence ItemTweener::MoveItemDraggable(ItemDraggable* item, Vec2 target, bool moveSmoothly, ItemTweenerCallback callback,
                                        std::optional<float> desiredTime) {
  SceneObject* object = &item->Owner();
  const float duration = desiredTime ? *desiredTime : GetMoveTime(object->LocalPosition().XY(), target);
  auto sequence = Sequence::Create().Append(
      tween::MoveLocal(object, target, duration).SetEase(moveSmoothly ? Ease::InOutSine : Ease::InCubic));
  sequence.AppendCallback(
      DropSound(item, moveSmoothly ? &ItemSoundManager::PlayGeneralDrop : &ItemSoundManager::PlayGeneralDropBounce));
  if (!moveSmoothly) {
    // Example: a fall of 7.5 units takes sqrt(7.5 / 30) = 0.5 s and gets strength 1, so it bounces
    // 1.2 units high for 1 s. A fall of 0.3 units takes 0.1 s; 0.1 / 0.35 is raised to 0.35, which
    // gives 0.42 units and 0.35 s. A `desiredTime` changes the bounce as well.
    const float strength = GetBounceStrength(duration);
    sequence.Append(tween::MoveLocal(object, target + Vec2{0, BounceDistance * strength}, 0.3f * strength).SetEase(Ease::OutCubic))
        .Append(tween::MoveLocal(object, target, 0.7f * strength).SetEase(Ease::OutBounce));
  }
  return CallAtEnd(sequence, item, std::move(callback));
}

Sequence ItemTweener::ScaleDraggable(ItemDraggable* item, Vec3 targetScale, ItemTweenerCallback callback) {
  SceneObject* object = &item->Owner();
  const Vec3 scale = object->LocalScale();
  // Growing overshoots a little with OutBack, while shrinking does not. Only x decides which it
  // is, and z has no part in the duration. From 1 to 1.16 takes about 0.18 s.
  return CallAtEnd(Sequence::Create().Append(tween::Scale(object, targetScale, GetScaleTime(scale.XY(), targetScale.XY()))
                                                 .SetEase(scale.x < targetScale.x ? Ease::OutBack : Ease::OutSine)),
                   item, std::move(callback));
}

Sequence ItemTweener::ScaleUpItemDraggable(ItemDraggable* item, ItemTweenerCallback callback) {
  return ScaleDraggable(item, {scaleUpValue, scaleUpValue, scaleUpValue}, std::move(callback));
}

Sequence ItemTweener::ScaleDownItemDraggable(ItemDraggable* item, ItemTweenerCallback callback) {
  return ScaleDraggable(item, {1, 1, 1}, std::move(callback));
}

float ItemTweener::GetMoveTime(Vec2 from, Vec2 to) { return std::sqrt(Distance(from, to) / MoveSpeed); }

float ItemTweener::GetMoveTime(ItemDraggableDensity density, Vec2 from, Vec2 to) {
  // In water the divisor is 10 instead of 30, so 10 units take 1 s rather than about 0.58 s. Float
  // uses the normal time.
  switch (density) {
    case ItemDraggableDensity::LowerThanWater: return std::sqrt(Distance(from, to) / FloatUpSpeed);
    case ItemDraggableDensity::HigherThanWater: return std::sqrt(Distance(from, to) / SinkSpeed);
    default: return GetMoveTime(from, to);
  }
}

float ItemTweener::GetScaleTime(Vec2 from, Vec2 to) { return std::sqrt(Distance(from, to) / ScaleSpeed); }
float ItemTweener::GetBounceStrength(float fallTime) { return Clamp(fallTime / BounceFactor, BounceFactor, 1); }

}  // namespace QX::Vesk::Core
