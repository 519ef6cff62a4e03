#pragma once
#include <vector>

#include "common/touch/QXRaycastHit.h"
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/areas/ActionAreaDestroy.h"

namespace QXCommon { class QXRaycastReceiver; }
namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Ostrel {

/// A bin: things jump into it and shrink, and its lid claps. A tap lets the lid clap alone.
class QuorraFloor3TrashBinArea : public ActionAreaDestroy {
  DESCRIBED(QuorraFloor3TrashBinArea, ActionAreaDestroy, "QX.Vesk.Ostrel.QuorraFloor3TrashBinArea")
 public:
  Ref<OstrelSVGAnimator> animation;
  Ref<QXRaycastReceiver> receiver;  ///< may be missing

  void PlayAnimation();
  void OnItemOnDestroyPoint(ItemDraggable* item, std::optional<Vec2> desiredPosition);
  void HandleOnTouch(QXRaycastHit touch);

  void Initialize() override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) override;
  void OnDestroy() override;

 private:
  void KillJump(const ItemDraggable* item);  // null: all

  struct Jump {
    Ref<ItemDraggable> item;
    Sequence sequence;
  };
  std::vector<Jump> jumps;  // each thing has its own
};

}  // namespace QX::Vesk::Ostrel
