#pragma once
#include <vector>

#include "common/touch/QXTouch.h"

namespace QXCommon {

class QXGesture;

/// Feeds every touch to the gestures in its list, and measures the screen in centimetres.
class QXGestureRecognizer {
 public:
  static constexpr float inchesToCentimeters = 2.54f;
  static float ScreenPixelsPerCm();
  static float ScreenPixelsToCM(float pixelDistance) { return pixelDistance / ScreenPixelsPerCm(); }

  static const std::vector<QXGesture*>& Gestures();
  static void AddGesture(QXGesture* gesture);     ///< its owner keeps it
  static void RemoveGesture(QXGesture* gesture);
  static void RemoveAllGestures();
  static void Forget(const QXGesture* gesture);   ///< one that ends, however often it was added

  static void OnTouchDown(QXTouch* touch);
  static void OnTouching(QXTouch* touch);
  static void OnTouchUp(QXTouch* touch);

 private:
  static void Initialize();
  template <class F> static void Each(F&& call);
};

}  // namespace QXCommon
