#pragma once
#include <memory>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ITakesBack.h"

namespace QX::Vesk::Core {

class ActionAreaLinkDeepSea;
struct IFloatingBehaviour;

/// Water. What is lighter than water rises to the surface, what just floats stays at or below it, and both bob up
/// and down there; what is heavier lies where it was dropped.
class ActionAreaDivingBase : public ActionAreaAttach, public ITakesBack {
  DESCRIBED(ActionAreaDivingBase, ActionAreaAttach, "QX.Vesk.Core.ActionAreaDivingBase")
 public:
  void Initialize() override;
  void ToggleArea(ObjectState state, bool withChildren) override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  bool TakeBack(ItemDraggable* item, Vec2 at) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  Vec2 GetAnimalTargetPositionOffset(ItemDraggable*) override { return {}; }
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  Sequence DoMoveSequence(ItemDraggable* item, Vec3 localTargetPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void SortInArea(ISortingProxy* proxy, Vec2 position) override;
  bool AcceptsStains() const override { return false; }
  bool OnlyHolds() const override { return false; }
  bool IsWater() const override { return true; }

  /// Boats, swim rings and surfboards: they float where they are put, so that nobody goes under with them.
  static bool CarriesFriends(const ItemDraggable& item);
  /// Below the surface of some water.
  static bool IsUnderWater(Vec2 point);
  /// Lays all at rest, so that no wave is saved.
  void OnScenePreparingSave();
  void UpdateDesiredPosition(const ItemDraggable* item, std::optional<Vec2>& desiredPosition) const;
  void TryStartFloating(ItemDraggable* item);
  void PlaySound(SceneObject* position);
  void SetItemLayer(ItemDraggable* item);
  void Update() override;

 protected:
  virtual float SurfaceHeight() const;

  Ref<SceneObject> seaSurface;     ///< its height; empty: the top of the area
  Ref<SceneObject> seaBed;         ///< the ground, on which lies what sinks; empty: all stays as deep as it was dropped
  bool forceTriggerAction = false; ///< things put here by force lie anywhere, and nothing bobs
  ItemDraggableDensity canAttachDensityType = static_cast<ItemDraggableDensity>(6);  ///< what floats and what sinks
  bool needChangeLayer = true;     ///< light things go behind the water
  bool gentleWaves = false;        ///< for a bath or a pond
  bool cleanMud = false;           ///< washes who comes in
  std::string floatSoundName = "DeepSea_WaterSurface_Splash";
  Ref<ActionAreaLinkDeepSea> linkArea;  ///< on and off together with this one

 private:
  struct Floating {
    Ref<ItemDraggable> item;
    std::shared_ptr<IFloatingBehaviour> behaviour;
  };
  float HeightOverGround(const ItemDraggable& item, float letGo) const;
  std::vector<Floating> diveBehaviourDIctionary;
  int maxLayer = 0;                ///< of "Dock"
  bool isTakingBack = false;
};

class ActionAreaDiving : public ActionAreaDivingBase {
  NAMED(ActionAreaDiving, ActionAreaDivingBase, "QX.Vesk.Core.ActionAreaDiving")
};

/// The sky over a place: balloons that are let go rise in it. Where they may leave, they are gone from the place
/// and wait at home.
class ActionAreaFloatInSky : public ActionAreaDiving {
  DESCRIBED(ActionAreaFloatInSky, ActionAreaDiving, "QX.Vesk.Core.ActionAreaFloatInSky")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData) override;

 private:
  float SurfaceHeight() const override;
  Ref<SceneObject> destoryPoint;  ///< how high they rise to leave
  bool canDestory = false;        ///< they may leave
};

}  // namespace QX::Vesk::Core
