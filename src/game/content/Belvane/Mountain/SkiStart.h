#pragma once
#include <memory>
#include <string>
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/RideView.h"

namespace engine { class AnimationClip; }
namespace QX::Vesk::Core { class CameraController; }

namespace QX::Vesk::Belvane {

/// Scrolls the view smoothly to a point, until a touch stops it.
class CameraTweenerController : public ObjectInitializer {
  DESCRIBED(CameraTweenerController, ObjectInitializer, "QX.Vesk.Belvane.CameraTweenerController")
 public:
  void MoveCamera(Vec3 targetPosition, float duration, Ease ease);  ///< only scrolls sideways
  void OnBlockTouch();  ///< called by the scene when `block` is touched
  void Awake() override;
  void OnDestroy() override;

 private:
  void OnSceneInitialized();
  Ref<CameraController> cameraController;
  Ref<SceneObject> block;         ///< catches all touches while the view scrolls
  Ref<SceneObject> cameraTarget;
  Tween tween;
  bool isSceneInit = false;
};

/// The top of a slope. Friends and things that are dropped here slide down, and the view follows. Empty sledges wait for a friend.
class BelvaneMountainSkiReadyArea : public ActionAreaAttach {
  DESCRIBED(BelvaneMountainSkiReadyArea, ActionAreaAttach, "QX.Vesk.Belvane.BelvaneMountainSkiReadyArea")
 public:
  void PlayAnimation(ItemDraggable* item);
  bool CanPlayAnimation(ItemDraggable* item) const;
  void OnItemMovedFinished(ItemDraggable* item);
  static void RevertItem(ItemDraggable* item);
  void TryToAttachToTargetArea(ItemDraggable* item);

  void Awake() override;
  void OnItemPositioned(ItemDraggable* item) override;
  void Update() override;
  void OnDestroy() override;

 private:
  struct Ride {
    Ref<ItemDraggable> item;
    InvokeHelper::Handle end;
    int soundID = -1;
    RideView view;
  };
  void OnSceneInitialized();
  void OnScenePreparingSave();
  bool IsRiding(const ItemDraggable* item) const;
  float FindClipTimeAt(ItemDraggable& item) const;  ///< returns the time in the clip at which a ride passes the item's position

  std::shared_ptr<AnimationClip> animationClip;
  Ref<ActionArea> targetArea;      ///< area at the foot of the slope
  Ref<SceneObject> cameraTargetPoint;
  Ref<CameraTweenerController> cameraTweenerController;
  std::string soundName;
  bool isSceneInit = false;
  bool isOverwritePlayFunction = false;  ///< true: rides only begin when PlayAnimation is called
  bool isSlope = false;  ///< true if the area is the whole slope: everything slides from where it is dropped, even empty sledges
  std::vector<Ride> rides;
  double stopUpdatTime = 0;
};

}  // namespace QX::Vesk::Belvane
