#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggableStatic.h"

namespace QX::Vesk::Quorra {

/// The hammer of the mole machine. While a finger carries it, it keeps striking towards the machine's middle. A hammer without
/// a machine strikes in the direction in which it is carried.
class ItemMoleMachineHammer : public ItemDraggableStatic {
  DESCRIBED(ItemMoleMachineHammer, ItemDraggableStatic, "QX.Vesk.Quorra.ItemMoleMachineHammer")
 public:
  Vec3 switchPoint;                  ///< the machine's middle, towards which the hammer strikes
  bool ExpectedDirection() const { return HasHome() ? Position().x <= switchPoint.x : wayCarried > 0; }

  bool HasHome() const override;
  void HandleOnDragStartSpecificActions() override;
  void HandleOnDraggingSpecificActions() override;
  void HandleOnDragEndSpecificActions() override;
  void StartHit();
  void ResetHammer();
  void OnHammerHit();
  void OnHammerRevert();
  void Reset() override;
  void OnDestroy() override;

 private:
  Ref<SceneObject> hammer;                   ///< the part that swings
  std::vector<Ref<SceneObject>> hitPoints;   ///< where a blow can hit; only the first point with a mole counts
  float speed = 0.25f;                       ///< seconds for half a swing
  Sequence sequence;
  bool currentDirection = false;             ///< true: to the right
  float lastX = 0, wayCarried = 0;           // `wayCarried`: positive if the hammer was last carried to the right
};

}  // namespace QX::Vesk::Quorra
