#pragma once
#include <functional>
#include <optional>

#include "common/Prelude.h"
#include "engine/time/Tween.h"

namespace QX::Vesk::Core {

class ItemDraggable;
enum class ItemDraggableDensity;

/// Animations that all things share: a hop where they are put down again, a glide or fall to another spot, and growing under the
/// finger. The caller must keep the returned sequence, and kill it when the thing is taken away. The callback is called at the end.
class ItemTweener {
 public:
  using ItemTweenerCallback = std::function<void(ItemDraggable*)>;

  /// Not really speeds: each movement or scaling takes sqrt(distance / speed) seconds.
  static constexpr float MoveSpeed = 30, FloatUpSpeed = 10, SinkSpeed = 10;
  static constexpr float ScaleSpeed = 7;
  static constexpr float scaleUpValue = 1.16f;   ///< scale of a thing that a finger carries
  static constexpr float JumpDistance = 0.8f;
  /// Used twice: a fall of at least this many seconds ends in a full bounce, and the weakest bounce has this strength.
  static constexpr float BounceFactor = 0.35f;
  static constexpr float BounceDistance = 1.2f;

  static Sequence PlaceItemDraggable(ItemDraggable* item, ItemTweenerCallback callback = {});
  /// Moves the thing smoothly, or lets it fall and bounce. The duration depends on the distance, unless `desiredTime` is given.
  static Sequence MoveItemDraggable(ItemDraggable* item, Vec2 targetLocalPosition, bool moveSmoothly,
                                    ItemTweenerCallback callback = {}, std::optional<float> desiredTime = {});
  static Sequence ScaleDraggable(ItemDraggable* item, Vec3 targetScale, ItemTweenerCallback callback = {});
  static Sequence ScaleUpItemDraggable(ItemDraggable* item, ItemTweenerCallback callback = {});
  static Sequence ScaleDownItemDraggable(ItemDraggable* item, ItemTweenerCallback callback = {});

  // These return the duration of an animation in seconds.
  static float GetMoveTime(Vec2 from, Vec2 to);
  static float GetMoveTime(ItemDraggableDensity density, Vec2 from, Vec2 to);  ///< for a movement in water
  static float GetScaleTime(Vec2 from, Vec2 to);
  static float GetBounceStrength(float fallTime);  ///< returns a factor from 0.35 to 1 for the height and duration of a bounce
};

}  // namespace QX::Vesk::Core
