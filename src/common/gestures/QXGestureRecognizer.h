#pragma once
#include <vector>

#include "common/touch/QXTouch.h"

namespace QXCommon {

class QXGesture;

/// Passes every touch to all gestures that were added. It also converts pixels to centimetres.
class QXGestureRecognizer {
 public:
  static constexpr float inchesToCentimeters = 2.54f;
  static float ScreenPixelsPerCm();
  static float ScreenPixelsToCM(float pixelDistance) { return pixelDistance / ScreenPixelsPerCm(); }

  static const std::vector<QXGesture*>& Gestures();
  static void AddGesture(QXGesture* gesture);     ///< the caller remains the owner
  static void RemoveGesture(QXGesture* gesture);
  static void RemoveAllGestures();
  static void Forget(const QXGesture* gesture);   ///< removes a gesture that is being destroyed, even if it was added several times

  static void OnTouchDown(QXTouch* touch);
  static void OnTouching(QXTouch* touch);
  static void OnTouchUp(QXTouch* touch);

 private:
  static void Initialize();
  template <class F> static void Each(F&& call);
};

}  // namespace QXCommon
