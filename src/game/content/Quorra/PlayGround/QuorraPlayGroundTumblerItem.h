#pragma once
#include "game/content/Prelude.h"
#include "game/content/Quorra/Shared/ToolSound.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/InvokeHelper.h"

namespace engine {
class ClipPlayer;
}

namespace QX::Vesk::Quorra {

/// A roly-poly toy, which rocks by itself. A tap makes it wobble for a while. In a friend's hand, it keeps still.
class QuorraPlayGroundTumblerItem : public ItemDraggable {
  DESCRIBED(QuorraPlayGroundTumblerItem, ItemDraggable, "QX.Vesk.Quorra.QuorraPlayGroundTumblerItem")
 public:
  void Initialize() override;
  void OnItemTriggeredArea(ActionArea* area) override;
  void OnDetachedFromArea(ActionArea* area) override;
  void HandleOnAttachedToAnimalHand(Animal* animal) override;
  void AnswerTap() override;
  void Reset() override;

 private:
  void Rock();
  void StandStill();  ///< stops all animations, with the toy upright
  void PlayClip(const std::string& name);

  Ref<ClipPlayer> currentAnimation;
  std::string soundName = "Playground_Tumblr";
  std::string idleAnimationName = "PlayGroundTumblerIdle", shakeAnimationName = "PlayGroundTumblerShake";
  bool isTapItem = false;         ///< true if the toy was tapped since it was last taken off an area
  RoutineHandle cacheEnumerator;  ///< ends the wobble and lets the toy rock again
  ToolSound soundId;
};

}  // namespace QX::Vesk::Quorra
