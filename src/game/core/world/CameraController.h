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

/// The place's camera. It glides after a target; whoever wants the view elsewhere moves that: a finger on empty
/// ground, things dragged to an edge, stairs. A touch that begins on an ICameraBlocker doesn't scroll.
///
/// The camera itself is a child of this rig, so that the dock can lower it.
class CameraController : public SaveableObjectStatic {
  DESCRIBED(CameraController, SaveableObjectStatic, "QX.Vesk.Core.CameraController")
 public:
  enum class CameraControllerState { Idle, MovingToFloorLevel, Locked };
  static constexpr float FLOOR_LEVEL_MIN_DISTANCE_TO_MOVE = 0.2f;        ///< this and the next: of a floor's height
  static constexpr float FLOOR_LEVEL_COMPLETE_MOVE_DISTANCE = 0.05f;
  static constexpr float DockDepth = 3.8f;              ///< how far it sinks for the dock

  Event<> OnTryingToMoveCameraFloor;  ///< at every request, also those that aren't granted
  Event<int> OnMoveToFloorFInish;     ///< the index of the new floor
  Ref<Camera> MainCamera;
  float CameraLerp = 9;       ///< part of the way per second
  float CameraMaxSpeed = 12;  ///< units a step
  float RollOutSpeed = 10;    ///< a swipe goes on by so many of its steps

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

  /// At once. Without a floor: on the one nearest in height.
  void SetCameraPosition(Vec2 position, std::optional<int> floorIndex = {});
  /// The child hasn't looked elsewhere yet, so next time the place may open on another spot.
  bool IsAtStart() const;
  void StartAt(Vec2 spot);
  /// The view goes on for a thing that is held at its edges, by its own drag if no other is given.
  void AddDynamicTarget(ItemDraggable* target, QXDrag* drag = nullptr);
  void RemoveDynamicTarget(ItemDraggable* target);
  /// Scrolls sideways if need be until this spot is well in view; never while a finger holds something.
  void Show(Vec2 spot);
  bool IsHoldingSomething() const;
  /// It is where it is as the view has moved, and not the finger that holds it.
  bool CarriesAlong(const ItemDraggable& item) const;
  void LockCameraMovement();
  void UnlockCameraMovement();

  void MoveToNextFloorLevel() { MoveToFloorLevel(true); }
  void MoveToPreviousFloorLevel() { MoveToFloorLevel(false); }
  void MoveToFloorLevel(bool moveToNext);  ///< not while a finger holds something
  bool GetNextFloorLevel(CameraFloorLevel*& floor) const;
  bool GetPreviousFloorLevel(CameraFloorLevel*& floor) const;
  void EnableFloorEdgeLinker(CameraFloorLevel* floor);
  void DisableFloorEdgeLinker(CameraFloorLevel* floor);
  CameraFloorLevel* CurrentFloorLevel() const { return currentFloorLevel; }
  CameraFloorLevelContainer* FloorLevelContainer() const { return floorLevelContainer; }
  CameraControllerState State() const { return state; }

  /// Lowers the camera to show what lies below the view, or lifts it again.
  void CameraDownOrUp(bool isDown, float durationTime, std::function<void()> onComplete);
  /// Where a point lies on its floor: 0, 0 in the lower left corner, 1, 1 in the upper right one.
  Vec2 WorldToClosestFloorportPoint(Vec2 point) const;
  SceneObject* GetCameraTarget() const { return cameraTarget; }
  /// How far it is scrolled from left to right: 0 to 1; 0 when there is no room to scroll.
  float GetCameraCurrentPercent() const;

  // For cameras that place themselves.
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
  Ref<SceneObject> cameraTarget;    ///< made when the scene gives none
  bool onlyMoveAlongAxes = true;    ///< a finger scrolls either sideways or up and down
  bool saveCameraPosition = true;
  float uprightStart = 0;           ///< where the view of a new game begins on an upright screen; 0: where it does on others
  Vec3 cameraTargetPosition;        ///< the one being set
  Vec2 cameraTargetPositionMin, cameraTargetPositionMax;

 private:
  SceneObject& Rig() const { return Component::Owner(); }
  bool IsCameraBlocked(const QXTouch& touch) const;
  Vec3 TouchToWorld(Vec2 screen) const;
  void MoveCameraTarget(Vec3 last, Vec3 current, bool moveVertically);
  void SetTarget(Vec3 position);  ///< within the bounds
  void TryMoveCameraVertically();
  void GoToFloorLevel(bool next);  ///< as a finger wants it
  void StopGliding();
  void UpdateNavigation();
  void FitToScreen();
  Vec3 ChosenSpot() const;  ///< where the target would be if the view weren't too wide for that at the place's end
  void MoveCamera();
  void TryFinishFloorMove();

  /// One on empty ground. The view follows it only while it leads.
  struct Finger {
    int id;
    Vec2 start, last;      // pixels: where it came down, and up to where the view has followed it
    float way = 0;
    bool isVertical = false, isAxisFixed = false;
  };
  Finger* FindFinger(const QXTouch& touch);
  bool Leads(Finger& finger, const QXTouch& touch);

  std::optional<Vec2> start;  // none when the child chose it
  std::optional<Vec2> opened; // where it began before the screen was turned
  Vec3 chosen, fitted;        // where the child wants the view, and where the screen's shape let it be then
  Vec2 designed;              // as the scene has it; a wide screen may begin further from the place's end
  std::vector<std::shared_ptr<CameraControllerNavigationItem>> navigationItems;
  std::vector<Finger> fingers;      // the first one leads
  SwipeSpeed swipe;                 // its own
  Vec3 lastCameraPosition;
  float boundsAspect = 0;           // of the screen for which the bounds hold
  bool isRollingOut = false;        // after a swipe
  bool isPulled = false;            // by what is held at an edge
  std::optional<Vec2> toShow;       // as soon as the hands are empty
  float patience = 0;
  Tween cameraMovingTween;
  CameraControllerState state = CameraControllerState::Idle;
  bool initialized = false;
};

}  // namespace QX::Vesk::Core
