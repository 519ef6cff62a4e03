#pragma once
#include <vector>

#include "common/touch/QXRaycastHit.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/areas/ActionAreaDestroy.h"

namespace QXCommon { class QXRaycastReceiver; }
namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Ostrel {

/// A rubbish bin. Things that are dropped here jump in and shrink. Its animation plays then, and at each tap.
class QuorraFloor3TrashBinArea : public ActionAreaDestroy {
  DESCRIBED(QuorraFloor3TrashBinArea, ActionAreaDestroy, "QX.Vesk.Ostrel.QuorraFloor3TrashBinArea")
 public:
  Ref<OstrelSVGAnimator> animation;
  Ref<QXRaycastReceiver> receiver;

  void PlayAnimation();
  void OnItemOnDestroyPoint(ItemDraggable* item, std::optional<Vec2> desiredPosition);
  void HandleOnTouch(QXRaycastHit touch);

  void Initialize() override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) override;
  void OnDestroy() override;

 private:
  void KillJump(const ItemDraggable* item);  // stops the item's jump; null stops all jumps

  struct Jump {
    Ref<ItemDraggable> item;
    Sequence sequence;
  };
  std::vector<Jump> jumps;
};

}  // namespace QX::Vesk::Ostrel
