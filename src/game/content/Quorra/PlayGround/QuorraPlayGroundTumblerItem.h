#pragma once
#include "game/content/Prelude.h"
#include "game/content/Quorra/Shared/ToolSound.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/world/InvokeHelper.h"

namespace engine {
class ClipPlayer;
}

namespace QX::Vesk::Quorra {

/// A roly-poly. It rocks by itself; a tap makes it wobble for a while. In a hand it keeps still.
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
  void StandStill();  ///< upright
  void PlayClip(const std::string& name);

  Ref<ClipPlayer> currentAnimation;
  std::string soundName = "Playground_Tumblr";
  std::string idleAnimationName = "PlayGroundTumblerIdle", shakeAnimationName = "PlayGroundTumblerShake";
  bool isTapItem = false;         ///< since it was last taken off an area
  RoutineHandle cacheEnumerator;  ///< when it goes on rocking
  ToolSound soundId;
};

}  // namespace QX::Vesk::Quorra
