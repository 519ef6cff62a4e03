#pragma once
#include <functional>
#include <memory>
#include <optional>
#include <vector>

#include "engine/objects/Event.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/CameraControllerDirection.h"
#include "game/core/world/SwipeSpeed.h"

namespace engine { class Camera; }
namespace QXCommon {
class QXDrag;
class QXTouch;
}  // namespace QXCommon

namespace QX::Vesk::Core {

class CameraControllerNavigationItem;
class CameraFloorLevel;
class CameraFloorLevelContainer;
class ItemDraggable;

/// The camera of a place. It glides after a target, which is moved by fingers on empty ground, by things that are held at the
/// view's edges, and by stairs. A touch that begins on an ICameraBlocker doesn't scroll.
///
/// The camera itself is a child of this object, so that the dock can lower it.
class CameraController : public SaveableObjectStatic {
  DESCRIBED(CameraController, SaveableObjectStatic, "QX.Vesk.Core.CameraController")
 public:
  enum class CameraControllerState { Idle, MovingToFloorLevel, Locked };
  /// A finger must scroll the view by at least this share of a storey's height to reach the next storey.
  static constexpr float FLOOR_LEVEL_MIN_DISTANCE_TO_MOVE = 0.2f;
  /// The view has arrived when less than this share of the storey's height is left.
  static constexpr float FLOOR_LEVEL_COMPLETE_MOVE_DISTANCE = 0.05f;
  static constexpr float DockDepth = 3.8f;  ///< units by which the open dock lowers the camera

  Event<> OnTryingToMoveCameraFloor;  ///< raised by every attempt to change the storey, even if it fails
  Event<int> OnMoveToFloorFInish;     ///< the value is the index of the new storey
  Ref<Camera> MainCamera;
  float CameraLerp = 9;       ///< multiplied by the distance to the target, this is the speed in units per second
  float CameraMaxSpeed = 12;  ///< units per step
  float RollOutSpeed = 10;    ///< after a swipe, the view glides as far as the finger would go in this many steps

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

  /// Moves the view without gliding. If `floorIndex` is empty, the nearest storey is used.
  void SetCameraPosition(Vec2 position, std::optional<int> floorIndex = {});
  /// True if the child hasn't moved the view yet. The game may then choose another view to show a friend.
  bool IsAtStart() const;
  void StartAt(Vec2 spot);
  /// Lets the view move on while a finger holds `target` near the view's edge. If `drag` is null, `target`'s own is used.
  void AddDynamicTarget(ItemDraggable* target, QXDrag* drag = nullptr);
  void RemoveDynamicTarget(ItemDraggable* target);
  /// Scrolls sideways until the spot is well in view. If a finger holds something, waits until it lets go, or gives up after 3 seconds.
  void Show(Vec2 spot);
  bool IsHoldingSomething() const;
  /// True if the thing was last moved by the view, and not by the finger that holds it.
  bool CarriesAlong(const ItemDraggable& item) const;
  void LockCameraMovement();
  void UnlockCameraMovement();

  void MoveToNextFloorLevel() { MoveToFloorLevel(true); }
  void MoveToPreviousFloorLevel() { MoveToFloorLevel(false); }
  void MoveToFloorLevel(bool moveToNext);  ///< if a finger holds something, this only raises OnTryingToMoveCameraFloor
  bool GetNextFloorLevel(CameraFloorLevel*& floor) const;
  bool GetPreviousFloorLevel(CameraFloorLevel*& floor) const;
  void EnableFloorEdgeLinker(CameraFloorLevel* floor);
  void DisableFloorEdgeLinker(CameraFloorLevel* floor);
  CameraFloorLevel* CurrentFloorLevel() const { return currentFloorLevel; }
  CameraFloorLevelContainer* FloorLevelContainer() const { return floorLevelContainer; }
  CameraControllerState State() const { return state; }

  /// Lowers the camera to show the dock, or lifts it again.
  void CameraDownOrUp(bool isDown, float durationTime, std::function<void()> onComplete);
  /// Returns where the point lies on its storey: from (0, 0) in the lower left corner to (1, 1) in the upper right one.
  Vec2 WorldToClosestFloorportPoint(Vec2 point) const;
  SceneObject* GetCameraTarget() const { return cameraTarget; }
  /// Returns how far the view is scrolled, from 0 (left) to 1 (right). 0 if it can't be scrolled.
  float GetCameraCurrentPercent() const;

  void InitializeCameraTarget();
  void AlignCameraImmediately();
  void CalculateCameraTargetPositionMinMax();
  void ClampCameraTargetPosition();

  void HandleOnTouchDown(QXTouch* touch);
  void HandleOnTouching(QXTouch* touch);
  void HandleOnTouchUp(QXTouch* touch);

  void Update() override;
  void OnDestroy() override;
  static void ResetStatics();

 protected:
  void StartHere() { start = cameraTarget->Position().XY(); }
  Ref<CameraFloorLevel> currentFloorLevel, targetFloorLevel;
  Ref<CameraFloorLevelContainer> floorLevelContainer;
  Ref<SceneObject> cameraTarget;    ///< created if the scene has none
  bool onlyMoveAlongAxes = true;    ///< a finger scrolls either sideways or up and down
  bool saveCameraPosition = true;
  float portraitStart = 0;          ///< x of the view in a new game on a portrait screen; 0: as on other screens
  Vec3 cameraTargetPosition;        ///< the position to which cameraTarget is being moved
  Vec2 cameraTargetPositionMin, cameraTargetPositionMax;

 private:
  SceneObject& Rig() const { return Component::Owner(); }
  bool IsCameraBlocked(const QXTouch& touch) const;
  Vec3 TouchToWorld(Vec2 screen) const;
  void MoveCameraTarget(Vec3 last, Vec3 current, bool moveVertically);
  void SetTarget(Vec3 position);  ///< moves cameraTarget, but keeps it within the bounds
  void TryMoveCameraVertically();
  void GoToFloorLevel(bool next);  ///< changes the storey even while a finger holds something
  void StopGliding();
  void UpdateNavigation();
  void FitToScreen();
  Vec3 ChosenSpot() const;  ///< returns where the child wants the view's middle, even if the window's shape doesn't allow it
  void MoveCamera();
  void TryFinishFloorMove();

  /// A finger that came down on empty ground and may scroll the view.
  struct Finger {
    int id;
    Vec2 start, last;      // in pixels: where the finger came down, and where it was when the view last followed it
    float way = 0;
    bool isVertical = false, isAxisFixed = false;
  };
  Finger* FindFinger(const QXTouch& touch);
  bool Leads(Finger& finger, const QXTouch& touch);

  std::optional<Vec2> start;   // the view that the game chose; empty if the child chose another one in an earlier visit
  std::optional<Vec2> opened;  // value of `start` before the window's shape first changed; see FitToScreen()
  Vec3 chosen, fitted;         // the view's position as the child wants it, and as the window's shape allowed it
  Vec2 designed;               // the camera's position in the scene file
  std::vector<std::shared_ptr<CameraControllerNavigationItem>> navigationItems;
  std::vector<Finger> fingers;      // the view follows the first one
  SwipeSpeed swipe;
  Vec3 lastCameraPosition;
  float boundsAspect = 0;           // the screen's aspect ratio for which the bounds were calculated
  bool isRollingOut = false;        // true while the view moves on after a swipe
  bool isPulled = false;            // true while a thing that is held at an edge moves the view
  std::optional<Vec2> toShow;       // the view moves there as soon as no finger holds anything
  float patience = 0;
  Tween cameraMovingTween;
  CameraControllerState state = CameraControllerState::Idle;
  bool initialized = false;
};

}  // namespace QX::Vesk::Core
