#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "common/drag/QXDragSettings.h"

namespace QXCommon {

class QXDragAreaController;
class QXDragMode;
class QXPlane;

/// Lets fingers drag an object. It takes on the touches that begin on its receivers; the newest one leads.
/// Where the object may go is up to the area controller, how it gets there to the mode.
class QXDrag : public Component {
  DESCRIBED(QXDrag, Component, "QXCommon.QXDrag")
 public:
  enum class DragState { Idle, Dragging };
  using DragHandler = Event<QXDrag*>;

  DragHandler OnDragStart;
  DragHandler OnDragging;  ///< every step, but never in the idle mode
  DragHandler OnDragEnd;

  QXDragSettings settings;
  Vec2 initialOffset;      ///< pixels from the leading finger to where it is thought to be; still there in OnDragEnd

  bool staysInPlace = false;   ///< touched but not yet taken: the object doesn't follow, listeners hear everything

  QXDrag();
  ~QXDrag() override;
  DragState State() const { return dragState; }
  bool IsDragging() const { return dragState == DragState::Dragging; }
  bool IsTouched() const { return !touches.empty(); }
  const QXTouch* Finger() const { return touches.empty() ? nullptr : touches.back(); }  ///< the one that leads
  /// When the last of several fingertips that came down together joined the first one; 0 if none did. Still there in OnDragEnd.
  double JoinedAt() const { return joinedAt; }
  bool IsLettingGo() const { return isLettingGo; }  ///< in OnDragEnd, and in all that comes of it at once
  /// Whether all its fingers have kept to their spots since the first came; still so in OnDragEnd.
  bool HasFingerStayed() const { return fingerHasStayed; }
  /// Pixels of the leading one since it came down; still so in OnDragEnd.
  Vec2 FingerWay() const { return fingerWay; }
  SceneObject& MyTransform() const { return Owner(); }
  virtual QXDragAreaController& DragAreaController() = 0;
  virtual bool HasRigidbody() const = 0;

  /// A physics mode needs a body; without one the mode stays. Doesn't stop or start a drag.
  void SetMode(QXDragModeType type);
  void StartDragging();
  void StopDragging();
  /// As if this touch had begun on one of the receivers. For handing it to a thing that was just made.
  void ForceStartDragging(const QXRaycastHit& hit) { HandleOnTouch(hit); }
  /// The object has been turned at once: the spot that the finger took is still the one under it.
  void KeepHold();
  /// As if all its fingers were lifted.
  void ForceStopDragging();

  bool HasPlane();
  void InstantiateDragPlane();  ///< makes a fallback plane where the object is
  void OnValidate();            ///< brings the settings in order after they were edited

  void HandleOnTouch(QXRaycastHit hit);
  void HandleOnTouchUp(QXTouch* touch);
  // From the manager.
  void QXUpdate();
  void QXFixedUpdate();

  void Awake() override;
  void OnDestroy() override;

 private:
  virtual const char* BodyName() const = 0;  // for complaints
  void ApplySettings();
  bool IsReady() const;
  Camera* DragCamera();
  void DragStartCheck();
  void UpdateTargetPosition();
  void NoteFingers();

  DragState dragState = DragState::Idle;
  std::unique_ptr<QXDragMode> dragMode;
  std::vector<QXTouch*> touches;  // the last one leads
  double joinedAt = 0;
  Vec2 fingerWay;
  bool fingerHasStayed = true;
  bool isLettingGo = false;
  float totalDistance = 0;        // pixels that it has travelled before the start
  std::optional<Vec3> targetPosition, targetNormal;
  Quaternion turnAtTouch;         // to which the initial offset belongs
};

}  // namespace QXCommon
