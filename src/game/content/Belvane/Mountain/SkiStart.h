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

/// Lets the view glide to a place, until a touch stops it.
class CameraTweenerController : public ObjectInitializer {
  DESCRIBED(CameraTweenerController, ObjectInitializer, "QX.Vesk.Belvane.CameraTweenerController")
 public:
  void MoveCamera(Vec3 targetPosition, float duration, Ease ease);  ///< sideways only
  void OnBlockTouch();  ///< for a scene to wire to the blocker
  void Awake() override;
  void OnDestroy() override;

 private:
  void OnSceneInitialized();
  Ref<CameraController> cameraController;
  Ref<SceneObject> block;         ///< takes all touches meanwhile
  Ref<SceneObject> cameraTarget;
  Tween tween;
  bool isSceneInit = false;
};

/// The top of a slope. A friend, alone or on a ski, slides down from here along a clip, and the view goes along. So does what is let
/// go on the slope itself, from there on.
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
  float TimeAt(ItemDraggable& item) const;  ///< of the ride, where the item is now

  std::shared_ptr<AnimationClip> animationClip;
  Ref<ActionArea> targetArea;      ///< at the foot
  Ref<SceneObject> cameraTargetPoint;
  Ref<CameraTweenerController> cameraTweenerController;
  std::string soundName;
  bool isSceneInit = false;
  bool isOverwritePlayFunction = false;  ///< rides begin only when somebody calls for them
  bool isSlope = false;                  ///< nothing waits here, not even an empty sledge
  std::vector<Ride> rides;
  double stopUpdatTime = 0;
};

}  // namespace QX::Vesk::Belvane
