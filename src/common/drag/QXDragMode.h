#pragma once
#include <optional>

#include "common/drag/QXDragSettings.h"

namespace QXCommon {

class QXDrag;

/// How a dragged object follows its target. The idle mode is this class itself: it doesn't.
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

  /// Towards the target, never beyond it within this step.
  Vec3 GetTargetVelocity(Vec3 targetPosition) const;
  // Radians a second about each axis, to face a surface or to reach a rotation.
  Vec3 GetTargetAngularVelocity(Vec3 targetNormal) const;
  Vec3 GetTargetAngularVelocity(const Quaternion& targetRotation) const;

 protected:
  QXDrag& drag;
};
using QXDragModeIdle = QXDragMode;

}  // namespace QXCommon
