#pragma once
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Quorra {

/// Moves its areas, with the things in them, along a path in an endless loop. A ride takes 5.3 seconds, and one begins every
/// 1.2 seconds, so at least five areas are needed.
class QuorraFloor3ConveyorBelt : public SaveableObjectStatic {
  DESCRIBED(QuorraFloor3ConveyorBelt, SaveableObjectStatic, "QX.Vesk.Quorra.QuorraFloor3ConveyorBelt")
 public:
  static constexpr float shotFoodInterval = 1.2f;
  Ref<SceneObject> path;  ///< its children are the points of the path, in order

  void ShotFood();        ///< sends the next area with its food along the path, and repeats that every 1.2 seconds
  void Initialize() override;
  void OnDestroy() override;

 private:
  void OnSceneInitialized();

  size_t currentIndex = 0;
  std::vector<Vec3> pathArray;
  InvokeHelper::Handle currentInvoke;
};

/// An area on the belt for one thing. If a scene or save puts an empty plate and food into it, the plate gets the food.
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
