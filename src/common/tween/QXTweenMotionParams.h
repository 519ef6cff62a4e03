/*
 * Describes one tween as plain data. QXTweenTransform fills it in, and QXTweenObjManager queues it
 * and hands it to the motion component that `motionType` selects.
 */
#pragma once
#include <functional>

#include "common/tween/QXTweenEasing.h"
#include "engine/math/Vec.h"

namespace QX::Base::Tween {

enum class QXTweenMotionType { NONE, MOVE, SCALE, ROTATE, SHAKE };
const EnumInfo& EnumOf(QXTweenMotionType);
enum class QXTweenMotionSpace { NONE, LOCAL, GLOBAL };
enum class QXTweenMotionTransformType { NONE, RECT, GENERAL };
enum class QXTweenAxis { Horizontal, Vertical };

// QXTweenTransform.cpp fills these fields by position, so a new or moved field must keep that
// order in step.
struct QXTweenMotionParams {
  QXTweenMotionType motionType = QXTweenMotionType::NONE;
  QXTweenMotionSpace motionSpace = QXTweenMotionSpace::NONE;
  QXTweenMotionTransformType transformType = QXTweenMotionTransformType::NONE;
  Vec3 targetVector;
  float duration = 0;
  QXTweenEaseType easeType = QXTweenEaseType::LinearNone;
  std::function<void()> onMotionFinished;
  QXTweenAxis axis = QXTweenAxis::Horizontal;  ///< this and `magnitude` are only used for shakes
  float magnitude = 0;
};

}  // namespace QX::Base::Tween
