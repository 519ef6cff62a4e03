#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "common/drag/QXDragSettings.h"

namespace QXCommon {

class QXDragAreaController;
class QXDragMode;
class QXPlane;

/// Lets fingers drag its object by the QXRaycastReceivers in `settings`. With several fingers, the object follows the newest. A
/// QXDragAreaController decides where the object may go, and a QXDragMode how it moves there.
class QXDrag : public Component {
  DESCRIBED(QXDrag, Component, "QXCommon.QXDrag")
 public:
  enum class DragState { Idle, Dragging };
  using DragHandler = Event<QXDrag*>;

  DragHandler OnDragStart;
  DragHandler OnDragging;  ///< raised in each step of a drag, except with QXDragModeType::Idle
  DragHandler OnDragEnd;

  QXDragSettings settings;
  /// Pixels from the newest finger to the object, which stay the same during a drag. Zero without
  /// `settings.keepInitialTouchScreenOffset`. Still valid in OnDragEnd.
  Vec2 initialOffset;

  /// While true, the object doesn't follow the finger, but all events are raised. For a thing that is touched, but not taken yet.
  bool staysInPlace = false;

  QXDrag();
  ~QXDrag() override;
  DragState State() const { return dragState; }
  bool IsDragging() const { return dragState == DragState::Dragging; }
  bool IsTouched() const { return !touches.empty(); }
  /// Returns the newest finger on the object, or null.
  const QXTouch* Finger() const { return touches.empty() ? nullptr : touches.back(); }
  /// If several fingertips came down together, returns the game time of the last one, otherwise 0. Still valid in OnDragEnd.
  double JoinedAt() const { return joinedAt; }
  bool IsLettingGo() const { return isLettingGo; }  ///< true during OnDragEnd and everything that it calls
  /// True if no finger has left its spot on the screen since the first one touched the object. Still valid in OnDragEnd.
  bool HasFingerStayed() const { return fingerHasStayed; }
  /// Returns the newest finger's movement since it came down, in pixels. Still valid in OnDragEnd.
  Vec2 FingerWay() const { return fingerWay; }
  SceneObject& MyTransform() const { return Owner(); }
  virtual QXDragAreaController& DragAreaController() = 0;
  virtual bool HasRigidbody() const = 0;

  /// Changes the mode, but doesn't stop or start a drag. Does nothing if a physics mode needs a body that the object lacks.
  void SetMode(QXDragModeType type);
  void StartDragging();
  void StopDragging();
  /// Acts as if this touch had begun on one of the receivers, for example to put a new thing under a finger.
  void ForceStartDragging(const QXRaycastHit& hit) { HandleOnTouch(hit); }
  /// Call this after the object was turned suddenly, so that the finger still holds the same spot of it.
  void AdjustHoldAfterTurn();
  /// Acts as if all fingers on the object were lifted.
  void ForceStopDragging();

  bool HasPlane();
  void InstantiateDragPlane();  ///< creates DragAreaController().fallbackPlane at the object's position
  void OnValidate();            ///< checks and applies the mode after `settings` was changed

  void HandleOnTouch(QXRaycastHit hit);
  void HandleOnTouchUp(QXTouch* touch);
  // Called by QXDragManager.
  void QXUpdate();
  void QXFixedUpdate();

  void Awake() override;
  void OnDestroy() override;

 private:
  virtual const char* BodyName() const = 0;  // for error messages
  void ApplySettings();
  bool IsReady() const;
  Camera* DragCamera();
  void DragStartCheck();
  void UpdateTargetPosition();
  void NoteFingers();

  DragState dragState = DragState::Idle;
  std::unique_ptr<QXDragMode> dragMode;
  std::vector<QXTouch*> touches;  // the newest is the last one
  double joinedAt = 0;
  Vec2 fingerWay;
  bool fingerHasStayed = true;
  bool isLettingGo = false;
  float totalDistance = 0;        // pixels that the finger has moved before the drag starts
  std::optional<Vec3> targetPosition, targetNormal;
  Quaternion turnAtTouch;         // the object's rotation when initialOffset was measured
};

}  // namespace QXCommon
