#pragma once
#include <optional>

#include "common/drag/QXDragSettings.h"

namespace QXCommon {

class QXDrag;

/// Moves or turns a dragged object towards its target. This base class is the idle mode, which leaves the object where it is.
class QXDragMode {
 public:
  using Target = std::optional<Vec3>;

  const QXDragModeType dragModeType;

  explicit QXDragMode(QXDrag& drag, QXDragModeType type = QXDragModeType::Idle) : dragModeType(type), drag(drag) {}
  virtual ~QXDragMode() = default;
  virtual bool HasQxUpdate() const { return false; }
  virtual bool HasQXFixedUpdate() const { return false; }
  virtual void QXUpdate(const Target& /*position*/, const Target& /*normal*/) {}
  virtual void QXFixedUpdate(const Target& /*position*/, const Target& /*normal*/) {}
  virtual void StartDragging() {}
  virtual void StopDragging() {}

  /// Returns the velocity towards the target, in units a second. It never leads beyond the target within one step.
  Vec3 GetTargetVelocity(Vec3 targetPosition) const;
  // These return the angular velocity that turns the object towards a surface or a rotation, in radians a second.
  Vec3 GetTargetAngularVelocity(Vec3 targetNormal) const;
  Vec3 GetTargetAngularVelocity(const Quaternion& targetRotation) const;

 protected:
  QXDrag& drag;
};
using QXDragModeIdle = QXDragMode;

}  // namespace QXCommon
