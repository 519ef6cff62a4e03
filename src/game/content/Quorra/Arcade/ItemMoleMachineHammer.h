#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggableStatic.h"

namespace QX::Vesk::Quorra {

/// The moles' hammer. Whoever carries it only has to be where a mole is: it strikes by itself. Where it doesn't hang at
/// their machine it is a toy that can be taken anywhere, and strikes the way it is carried.
class ItemMoleMachineHammer : public ItemDraggableStatic {
  DESCRIBED(ItemMoleMachineHammer, ItemDraggableStatic, "QX.Vesk.Quorra.ItemMoleMachineHammer")
 public:
  Vec3 switchPoint;                  ///< left of it the hammer strikes to the right, and the other way round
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
  Ref<SceneObject> hammer;                   ///< swings
  std::vector<Ref<SceneObject>> hitPoints;   ///< where a blow lands, tried in turn
  float speed = 0.25f;                       ///< of half a swing, in seconds
  Sequence sequence;
  bool currentDirection = false;             ///< to the right
  float lastX = 0, wayCarried = 0;           // to the right, since it was last carried the other way
};

}  // namespace QX::Vesk::Quorra
