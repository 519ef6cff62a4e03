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

/// What the rotating modes share: where the finger has led a thing that it circles.
class QXDragTurn {
 public:
  /// Empty until the finger has moved on from its first place.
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

/// What the physics modes share: a body that weighs nothing while it is held and isn't flung too hard.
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
  static constexpr float maxAngularVelocity = 100;  // of a 3D body, radians a second
  void GiveGravityBack();
  Ref<Body2D> rigidbody2D;  // one of the two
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
