#pragma once
#include <memory>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ITakesBack.h"

namespace QX::Vesk::Core {

class ActionAreaLinkDeepSea;
struct IFloatingBehaviour;

/// An area of water. Things that are lighter than water rise to the surface. Others stay as deep as they are dropped, or sink if
/// there is a ground. All but heavy things bob up and down.
class ActionAreaDivingBase : public ActionAreaAttach, public ITakesBack {
  DESCRIBED(ActionAreaDivingBase, ActionAreaAttach, "QX.Vesk.Core.ActionAreaDivingBase")
 public:
  void Initialize() override;
  void ToggleArea(ObjectState state, bool withChildren) override;
  bool ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition = {}) override;
  bool RestoreFromSave(ItemDraggable* item, Vec2 at) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  Vec2 GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) override;
  Vec2 GetAnimalTargetPositionOffset(ItemDraggable*) override { return {}; }
  Vec2 RestingPointOf(ItemDraggable& item, Vec2 letGo) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  Sequence DoMoveSequence(ItemDraggable* item, Vec3 localTargetPosition) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void SortInArea(ISortingProxy* proxy, Vec2 position) override;
  bool AcceptsStains() const override { return false; }
  bool OnlyHolds() const override { return false; }
  bool IsWater() const override { return true; }

  /// True for things on which friends can float, such as boats and surfboards. They don't go under when they are dropped.
  static bool CarriesFriends(const ItemDraggable& item);
  static bool IsUnderWater(Vec2 point);
  /// Puts all floating things at rest, so that the movement of the waves isn't saved.
  void OnScenePreparingSave();
  void UpdateDesiredPosition(const ItemDraggable* item, std::optional<Vec2>& desiredPosition) const;
  void TryStartFloating(ItemDraggable* item);
  void PlaySound(SceneObject* position);
  void SetItemLayer(ItemDraggable* item);
  void Update() override;

 protected:
  virtual float SurfaceHeight() const;

  Ref<SceneObject> seaSurface;     ///< marks the height of the surface; null: the top of the area
  /// Marks the height of the ground, to which things sink. Null: there is none.
  Ref<SceneObject> seaBed;
  /// If true, ForceTriggerAction() puts things at random spots, and no thing in this water bobs.
  bool forceTriggerAction = false;
  /// Densities that the water accepts: by default, Float and HigherThanWater.
  ItemDraggableDensity canAttachDensityType = static_cast<ItemDraggableDensity>(6);
  bool needChangeLayer = true;     ///< true: things that are lighter than water are drawn behind the water
  bool gentleWaves = false;        ///< true: low waves, as in a bath or a pond
  bool cleanMud = false;           ///< true: friends and pets lose their mud here
  bool hasWalls = false;           ///< true: nothing sticks out of the area at its sides and its top, as in a room
  std::string floatSoundName = "DeepSea_WaterSurface_Splash";
  Ref<ActionAreaLinkDeepSea> linkArea;  ///< passes things into this water, and is enabled and disabled with it

 private:
  struct Floating {
    Ref<ItemDraggable> item;
    std::shared_ptr<IFloatingBehaviour> behaviour;
  };
  float HeightInWater(const ItemDraggable& item, float letGo) const;
  std::vector<Floating> diveBehaviourDIctionary;
  int maxLayer = 0;                ///< the sorting layer for floating things
  bool isRestoring = false;
};

class ActionAreaDiving : public ActionAreaDivingBase {
  NAMED(ActionAreaDiving, ActionAreaDivingBase, "QX.Vesk.Core.ActionAreaDiving")
};

/// The air above a place or in a room. Balloons rise to its top, and kites stay where they are dropped. With `canDestory`, they
/// count as used up, and later reappear at their original spots.
class ActionAreaFloatInSky : public ActionAreaDiving {
  DESCRIBED(ActionAreaFloatInSky, ActionAreaDiving, "QX.Vesk.Core.ActionAreaFloatInSky")
 public:
  bool CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData) override;

 private:
  float SurfaceHeight() const override;
  Ref<SceneObject> destoryPoint;  ///< marks the height at which balloons count as used up if `canDestory` is true
  bool canDestory = false;
};

}  // namespace QX::Vesk::Core
