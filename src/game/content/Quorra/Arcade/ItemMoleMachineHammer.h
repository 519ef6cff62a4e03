#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ItemDraggableStatic.h"

namespace QX::Vesk::Quorra {

/// The moles' hammer. Whoever carries it only has to be where a mole is: it strikes by itself. Where it doesn't hang at
/// their machine it is a toy that can be taken anywhere.
class ItemMoleMachineHammer : public ItemDraggableStatic {
  DESCRIBED(ItemMoleMachineHammer, ItemDraggableStatic, "QX.Vesk.Quorra.ItemMoleMachineHammer")
 public:
  Vec3 switchPoint;                  ///< left of it the hammer strikes to the right, and the other way round
  bool ExpectedDirection() const { return Position().x <= switchPoint.x; }

  bool HasHome() const override;
  void HandleOnDragStartSpecificActions() override;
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
};

}  // namespace QX::Vesk::Quorra
