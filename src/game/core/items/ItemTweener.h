#pragma once
#include <functional>
#include <optional>

#include "common/Prelude.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

class ItemDraggable;
enum class ItemDraggableDensity;

/// The few motions that all things share, so that they feel alike: the hop where they are put down again,
/// the glide or fall into a place, growing under the finger and shrinking again. Keep the sequence to kill
/// it when the item is taken away. The callback, if any, hears of its end.
class ItemTweener {
 public:
  using ItemTweenerCallback = std::function<void(ItemDraggable*)>;

  static constexpr float MoveSpeed = 30, FloatUpSpeed = 10, SinkSpeed = 10;  ///< divide the way
  static constexpr float ScaleSpeed = 7;
  static constexpr float scaleUpValue = 1.16f;   ///< under the finger
  static constexpr float JumpDistance = 0.8f;
  static constexpr float BounceFactor = 0.35f;   ///< seconds of fall that give a full bounce
  static constexpr float BounceDistance = 1.2f;

  static Sequence PlaceItemDraggable(ItemDraggable* item, ItemTweenerCallback callback = {});
  /// Smoothly, or as a fall that ends in a bounce. The way alone decides how long it takes, unless a time
  /// is given.
  static Sequence MoveItemDraggable(ItemDraggable* item, Vec2 targetLocalPosition, bool moveSmoothly,
                                    ItemTweenerCallback callback = {}, std::optional<float> desiredTime = {});
  static Sequence ScaleDraggable(ItemDraggable* item, Vec3 targetScale, ItemTweenerCallback callback = {});
  static Sequence ScaleUpItemDraggable(ItemDraggable* item, ItemTweenerCallback callback = {});
  static Sequence ScaleDownItemDraggable(ItemDraggable* item, ItemTweenerCallback callback = {});

  // Seconds.
  static float GetMoveTime(Vec2 from, Vec2 to);
  static float GetMoveTime(ItemDraggableDensity density, Vec2 from, Vec2 to);  ///< in water
  static float GetScaleTime(Vec2 from, Vec2 to);
  static float GetBounceStrength(float fallTime);  ///< 0.35 to 1
};

}  // namespace QX::Vesk::Core
