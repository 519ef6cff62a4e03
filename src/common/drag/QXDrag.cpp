/*
 * Lets fingers drag an object. Raycast receivers pass fingers to HandleOnTouch, which collects
 * them in `touches`; while there are any, the object is registered with QXDragManager for
 * QXUpdate. Before the drag, QXUpdate only adds up the finger's way; during it, it casts a ray for
 * a target and hands that to the current QXDragMode, which does the moving. The last entry of
 * `touches` leads: its position alone sets the target. HandleOnTouchUp removes fingers and, with
 * autoStartStop, ends the drag with the last one.
 */
#include "common/drag/QXDrag.h"

#include <algorithm>

#include "common/drag/QXDragAreaController.h"
#include "common/drag/QXDragManager.h"
#include "common/drag/QXDragModes.h"
#include "common/gestures/QXGestureRecognizer.h"
#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/World.h"
#include "engine/time/Time.h"

namespace QXCommon {
namespace {

bool NeedsBody(QXDragModeType type) {
  return type == QXDragModeType::MovePhysics || type == QXDragModeType::RotatePhysics;
}

std::unique_ptr<QXDragMode> MakeMode(QXDrag& drag, QXDragModeType type) {
  switch (type) {
    case QXDragModeType::MoveTransform: return std::make_unique<QXDragModeMoveTransform>(drag);
    case QXDragModeType::MovePhysics: return std::make_unique<QXDragModeMovePhysics>(drag);
    case QXDragModeType::RotateTransform: return std::make_unique<QXDragModeRotate>(drag);
    case QXDragModeType::RotatePhysics: return std::make_unique<QXDragModeRotatePhysics>(drag);
    case QXDragModeType::Idle: break;
  }
  return std::make_unique<QXDragModeIdle>(drag);
}

}  // namespace

// Defined here, where QXDragMode is a complete type, as unique_ptr needs that to delete the mode.
QXDrag::QXDrag() = default;
QXDrag::~QXDrag() = default;

void QXDrag::Describe(Description& d) {
  Component::Describe(d);
  d("settings", settings)("StartDragging", &QXDrag::StartDragging)("StopDragging", &QXDrag::StopDragging)
   ("ForceStopDragging", &QXDrag::ForceStopDragging);
}

void QXDrag::Awake() {
  ApplySettings();
  for (auto& receiver : settings.raycastReceivers)
    if (receiver) receiver->OnFinger.Add(this, &QXDrag::HandleOnTouch);
  QXInput::Instance().OnTouchUp.Add(this, &QXDrag::HandleOnTouchUp);
  touches.reserve(std::max(settings.maxTouches, 0));
  // If the wanted mode needs a body that the object lacks, SetMode keeps this idle one.
  dragMode = std::make_unique<QXDragModeIdle>(*this);
  SetMode(settings.dragModeType);
  QXDragManager::Instance();  // creates the manager, so that it is awake before the first drag
}

// Undoes the registrations of Awake and of a drag that may still be running, so that nobody calls
// this object after its end.
void QXDrag::OnDestroy() {
  QXInput::Instance().OnTouchUp.Remove(this, &QXDrag::HandleOnTouchUp);
  for (auto& receiver : settings.raycastReceivers)
    if (receiver) receiver->OnFinger.Remove(this, &QXDrag::HandleOnTouch);
  QXDragManager::Instance().UnRegisterQXUpdate(this);
  QXDragManager::Instance().UnRegisterQXFixedUpdate(this);
}

void QXDrag::ApplySettings() {
  auto& receivers = settings.raycastReceivers;
  if (receivers.empty()) {
    receivers.push_back(Get<QXRaycastReceiver>());
    if (!receivers.front()) Log::Error("Please specify raycast receiver for " + Name());
  }
  // Called for its side effect: it fills in the camera if none is set.
  DragCamera();
}

Camera* QXDrag::DragCamera() {
  // The main camera may wake up after this object, or change with the scene.
  if (!settings.raycastCamera) settings.raycastCamera = Camera::Main();
  return settings.raycastCamera;
}

void QXDrag::SetMode(QXDragModeType type) {
  // A refused change leaves both the current mode and the setting as they were.
  if (NeedsBody(type) && !HasRigidbody())
    return Log::Error("To enable DragModePhysics, gameobject " + Name() + " needs a " + BodyName() + " component");
  if (dragMode) dragMode = MakeMode(*this, type);  // null before Awake, which creates the first mode
  settings.dragModeType = type;
}

void QXDrag::OnValidate() {
  const QXDragModeType type = settings.dragModeType;
  if (NeedsBody(type) && !HasRigidbody()) {
    Log::Error("To enable DragModePhysics, gameobject " + Name() + " needs a rigidbody component");
    // Falls back to the mode that does the same without a body, such as MoveTransform for
    // MovePhysics.
    settings.dragModeType = type == QXDragModeType::MovePhysics ? QXDragModeType::MoveTransform
                                                                : QXDragModeType::RotateTransform;
  } else if (dragMode && dragMode->dragModeType != type) {
    // The setting was written directly, so the mode object is still of the old type and has to be
    // replaced.
    SetMode(type);
  }
}

bool QXDrag::IsReady() const {
  // An object that was never awake gets no OnDestroy call, so it would never be removed from QXDragManager.
  if (!dragMode) Log::Error(Path() + " can't be dragged before it has been active.");
  return dragMode != nullptr;
}

void QXDrag::HandleOnTouch(QXRaycastHit hit) {
  QXTouch* touch = hit.touch;
  // OnTouchUp won't be raised again for a touch that is ending, so the drag would never stop.
  if (!touch || QXInput::Instance().IsEnding(touch)) return;
  if (!IsReady()) return;
  // A known finger is taken out and added again at the end, so it becomes the leader and isn't
  // held against maxTouches.
  const bool known = std::erase(touches, touch);  // the same touch may be passed twice
  if (!known && static_cast<int>(touches.size()) >= settings.maxTouches) return;
  if (!known && touches.empty()) QXDragManager::Instance().RegisterQXUpdate(this);
  // A finger that begins a new hold starts with a clean record. NoteFingers can only turn
  // fingerHasStayed to false, so it has to be set here.
  if (touches.empty()) fingerHasStayed = true, joinedAt = 0;
  if (touch->joinsAnother) joinedAt = Time::Now();
  touches.push_back(touch);
  const Camera* camera = hit.camera ? hit.camera.Get() : DragCamera();
  // Keeps the gap between finger and object, so that the object doesn't jump to the finger. With
  // the object at (400, 300) and the finger at (410, 290) the offset is (-10, 10); a finger at
  // (510, 290) then aims at (500, 300).
  if (settings.keepInitialTouchScreenOffset && camera)
    initialOffset = camera->WorldToScreen(Position()).XY() - touch->touchPosition;
  turnAtTouch = Owner().Rotation();
}

void QXDrag::AdjustHoldAfterTurn() {
  const Quaternion turn = Owner().Rotation();
  // Turns the offset by as much as the object has turned since the touch or the last call, so the
  // finger keeps its hold on the same spot. A quarter turn about z makes (10, 0) into (0, 10).
  initialOffset = (turn * turnAtTouch.Inverse() * Vec3(initialOffset)).XY();
  turnAtTouch = turn;
}

void QXDrag::HandleOnTouchUp(QXTouch* touch) {
  const auto at = std::ranges::find(touches, touch);
  if (at == touches.end()) return;
  // Has to come before the erasure, while the lifted finger still counts.
  NoteFingers();
  // Also found out before the erasure, which may make another finger the last one.
  const bool led = touch == touches.back();
  touches.erase(at);
  if (touches.empty()) QXDragManager::Instance().UnRegisterQXUpdate(this);
  // A finger that didn't lead had no influence on the target, so the drag goes on unchanged.
  if (!led) return;
  if (IsDragging() && touches.empty() && settings.autoStartStop) {
    StopDragging();
    if (!touches.empty()) return;  // a listener of OnDragEnd has added a new finger
  }
  totalDistance = 0;
  initialOffset = {};
}

void QXDrag::NoteFingers() {
  // Keeps its last value when no finger is left, so the way can still be read after the release.
  if (!touches.empty()) fingerWay = touches.back()->touchPosition - touches.back()->startPosition;
  fingerHasStayed = fingerHasStayed && std::ranges::all_of(touches, &QXTouch::HasStayed);
}

void QXDrag::ForceStopDragging() {
  // Loops over a copy, as HandleOnTouchUp erases from `touches`. The leader is last in the list
  // and so is released last.
  for (QXTouch* touch : std::vector(touches)) HandleOnTouchUp(touch);
}

void QXDrag::StartDragging() {
  if (IsDragging()) return Log::Error("You are already dragging this object.");
  if (!IsReady()) return;
  // Set before the mode and the listeners are called, so that they already find the object being
  // dragged.
  dragState = DragState::Dragging;
  dragMode->StartDragging();
  if (dragMode->HasQXFixedUpdate()) QXDragManager::Instance().RegisterQXFixedUpdate(this);
  OnDragStart(this);
  if (DragAreaController().CollidersCount() == 0 && !HasPlane())
    Log::Warning("You didn't assign any drag colliders or fallback plane to DragAreaController on " + Name());
}

void QXDrag::StopDragging() {
  if (!IsDragging()) return Log::Error("This object is not being dragged.");
  dragState = DragState::Idle;
  // Emptied so that a physics step early in the next drag doesn't head for the old target.
  targetPosition = {};
  dragMode->StopDragging();
  QXDragManager::Instance().UnRegisterQXFixedUpdate(this);  // not only in physics modes, as the mode may have changed meanwhile
  // Guard catches exceptions, so that other objects still hear that the finger was lifted.
  isLettingGo = true;
  World::Guard(*this, "OnDragEnd", [&] { OnDragEnd(this); });
  isLettingGo = false;
}

void QXDrag::DragStartCheck() {
  // Adds up the path, not the distance from the start: 30 pixels to the right and 30 back count as
  // 60.
  totalDistance += touches.back()->deltaPosition.Length();
  const float threshold = settings.startDistanceThreshold;
  // The threshold is in centimetres, the way in pixels. A threshold of 0 starts the drag in the
  // first update, even if the finger rests.
  if (settings.autoStartStop && (threshold == 0 || QXGestureRecognizer::ScreenPixelsToCM(totalDistance) > threshold))
    StartDragging();
}

void QXDrag::UpdateTargetPosition() {
  const Camera* camera = DragCamera();
  if (!camera) return;
  const Ray ray = camera->ScreenRay(touches.back()->touchPosition + initialOffset);
  // The target can be empty, and the modes are then handed the empty value.
  targetPosition = DragAreaController().Raycast(ray, targetNormal);
  if (targetPosition && settings.customPivot.enabled)
    *targetPosition -= Owner().Rotation() * settings.customPivot.pivot;
}

void QXDrag::QXUpdate() {
  if (!IsActive()) return;
  NoteFingers();
  // The update that starts a drag ends here, so the first movement follows in the next one.
  if (!IsDragging()) return DragStartCheck();
  UpdateTargetPosition();
  if (!staysInPlace && dragMode->HasQxUpdate()) dragMode->QXUpdate(targetPosition, targetNormal);
  const auto type = settings.dragModeType;
  // Transform modes report here and physics modes in QXFixedUpdate, so listeners hear of a drag in
  // the kind of step that moves the object. Idle mode doesn't report at all.
  if (type == QXDragModeType::MoveTransform || type == QXDragModeType::RotateTransform) OnDragging(this);
}

void QXDrag::QXFixedUpdate() {
  if (!IsActive()) return;
  // Uses the target of the latest QXUpdate, as no ray is cast here. Several physics steps may
  // share one target.
  if (!staysInPlace) dragMode->QXFixedUpdate(targetPosition, targetNormal);
  if (NeedsBody(settings.dragModeType)) OnDragging(this);
}

bool QXDrag::HasPlane() { return DragAreaController().fallbackPlane; }

void QXDrag::InstantiateDragPlane() {
  SceneObject* object = SceneObject::Create(Name() + "FallBackDragPlane");
  object->SetPosition(Position());
  // From here on HasPlane is true, so StartDragging no longer warns about a missing plane. The
  // plane stays where the object is now, as it isn't made its child here.
  DragAreaController().fallbackPlane = object->Add<QXPlane>();
}

}  // namespace QXCommon
