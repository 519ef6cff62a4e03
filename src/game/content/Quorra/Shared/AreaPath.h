#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Quorra {

/// A chute that carries friends and things along a curve. They stay at its end until the next one pushes them onto the floor.
class AreaPath : public ActionAreaAttach {
  DESCRIBED(AreaPath, ActionAreaAttach, "QX.Vesk.Quorra.AreaPath")
 public:
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnDestroy() override;
  void TryKillAllTweens();
  void TryKillAllTweens(ItemDraggable* item);  ///< ends the item's slide where it is now

 private:
  void DoPath(ItemDraggable* item);
  void PushOthersOut(const ItemDraggable* newcomer);

  std::vector<Ref<SceneObject>> pathPoints;
  float duration = 1.5f;  ///< seconds for the whole path
  struct Ride {
    Ref<ItemDraggable> item;
    Sequence sequence;
  };
  std::vector<Ride> rides;
};

}  // namespace QX::Vesk::Quorra
