#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {

/// Sends its areas along a path, one after the other and over and over. What a child puts on one rides along, and comes
/// back with it. With fewer than five, one would start again before it has arrived.
class QuorraFloor3ConveyorBelt : public SaveableObjectStatic {
  DESCRIBED(QuorraFloor3ConveyorBelt, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor3ConveyorBelt")
 public:
  static constexpr float shotFoodInterval = 1.2f;
  Ref<SceneObject> path;  ///< its children mark the way, in their order

  void ShotFood();        ///< the next area starts
  void Initialize() override;
  void OnDestroy() override;

 private:
  void OnSceneInitialized();

  size_t currentIndex = 0;
  std::vector<Vec3> pathArray;
  InvokeHelper::Handle currentInvoke;
};

/// Room for one thing on the belt, or for a plate with food. When it comes back, food that lies beside an empty plate is
/// served on it.
class QuorraFloor3ConveyorBeltSlot : public ActionAreaAttach {
  NAMED(QuorraFloor3ConveyorBeltSlot, ActionAreaAttach, "QX.Vesk.Quorra.QuorraFloor3ConveyorBeltSlot")
 public:
  void PossessItemsInSlot();

  void Initialize() override;
  void ToggleArea(ObjectState state, bool withChildren) override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  bool AcceptsStains() const override { return false; }
};

}  // namespace QX::Vesk::Quorra
