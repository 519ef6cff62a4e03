#pragma once
#include "common/drag/QXDragMode.h"
#include "engine/physics/Body2D.h"
#include "engine/physics/Physics3D.h"

namespace QXCommon {

class QXDragModeMoveTransform : public QXDragMode {
 public:
  explicit QXDragModeMoveTransform(QXDrag& drag) : QXDragMode(drag, QXDragModeType::MoveTransform) {}
  bool HasQxUpdate() const override { return true; }
  void QXUpdate(const Target& position, const Target& normal) override;
};

/// Calculates how an object turns while a finger circles around it. Both rotating modes use it.
class QXDragTurn {
 public:
  /// Returns the rotation that the object should reach. No value in the first step, or if the finger points at nothing.
  std::optional<Quaternion> Follow(const QXDrag& drag, const QXDragMode::Target& position,
                                   const QXDragMode::Target& normal);
  void Forget() { *this = {}; }

 private:
  QXDragMode::Target lastTargetPosition;
  std::optional<Quaternion> targetRotation;
};

class QXDragModeRotate : public QXDragMode {
 public:
  explicit QXDragModeRotate(QXDrag& drag) : QXDragMode(drag, QXDragModeType::RotateTransform) {}
  bool HasQxUpdate() const override { return true; }
  void QXUpdate(const Target& position, const Target& normal) override;
  void StopDragging() override { turn.Forget(); }

 private:
  QXDragTurn turn;
};

/// Moves or turns a body by its velocity. The body has no gravity during the drag, and its speed is limited when it is let go.
class QXDragModePhysics : public QXDragMode {
 public:
  QXDragModePhysics(QXDrag& drag, QXDragModeType type);
  ~QXDragModePhysics() override { GiveGravityBack(); }
  bool HasQXFixedUpdate() const override { return true; }
  void StartDragging() override;
  void StopDragging() override;

 protected:
  void SetVelocity(Vec3 velocity);
  void SetSpin(Vec3 spin);

 private:
  static constexpr float maxAngularVelocity = 100;  // limit for 3D bodies, in radians a second
  void GiveGravityBack();
  Ref<Body2D> rigidbody2D;  // null if the object has a 3D body
  Ref<Body3D> rigidbody;
  std::optional<float> gravityScaleBeforeDrag;
  std::optional<bool> gravityActivatedBeforeDrag;
};

class QXDragModeMovePhysics : public QXDragModePhysics {
 public:
  explicit QXDragModeMovePhysics(QXDrag& drag) : QXDragModePhysics(drag, QXDragModeType::MovePhysics) {}
  void QXFixedUpdate(const Target& position, const Target& normal) override;
};

class QXDragModeRotatePhysics : public QXDragModePhysics {
 public:
  explicit QXDragModeRotatePhysics(QXDrag& drag) : QXDragModePhysics(drag, QXDragModeType::RotatePhysics) {}
  void QXFixedUpdate(const Target& position, const Target& normal) override;
  void StopDragging() override;

 private:
  QXDragTurn turn;
};

}  // namespace QXCommon
