#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

/// Carries whatever is dropped on it along a curve: a chute or a slide. It stays where the ride ends, until the next one
/// pushes it onto the floor.
class AreaPath : public ActionAreaAttach {
  DESCRIBED(AreaPath, ActionAreaAttach, "QX.Vesk.Quorra.AreaPath")
 public:
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnDestroy() override;
  void TryKillAllTweens();
  void TryKillAllTweens(ItemDraggable* item);  ///< its ride ends here and now

 private:
  void DoPath(ItemDraggable* item);
  void PushOut(const ItemDraggable* newcomer);

  std::vector<Ref<SceneObject>> pathPoints;
  float duration = 1.5f;  ///< seconds, for the whole way
  struct Ride {
    Ref<ItemDraggable> item;
    Sequence sequence;
  };
  std::vector<Ride> rides;
};

}  // namespace QX::Vesk::Quorra
