#pragma once
#include <functional>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"

namespace QX::Vesk::Core {
class EffectController;
class ItemDraggable;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// The tube that moves over the prize shelf and sucks up gifts.
class ArcadePrizePipeline : public ObjectInitializer {
  DESCRIBED(ArcadePrizePipeline, ObjectInitializer, "QX.Vesk.Quorra.ArcadePrizePipeline")
 public:
  using ItemTweenerCallback = std::function<void(ItemDraggable*)>;

  bool IsInStopPoint() const { return isInStopPoint; }
  void MoveToItem(ItemDraggable* item, ItemTweenerCallback callback);
  void OnComplete(ItemDraggable* item, const ItemTweenerCallback& callback);
  void MoveToStopPoint();
  void PlayEffect();
  void TryToKillRevertTween() { revertTween.Kill(); }
  void OnDestroy() override;

 private:
  Ref<SceneObject> stopPoint;
  Ref<EffectController> effect;
  Sequence moveSequence;
  Tween revertTween;  ///< moves the tube back to `stopPoint`
  bool isInStopPoint = true;
};

}  // namespace QX::Vesk::Quorra
