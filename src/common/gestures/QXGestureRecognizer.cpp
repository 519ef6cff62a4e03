#include "common/gestures/QXGestureRecognizer.h"

#include <algorithm>

#include "common/gestures/QXGesture.h"
#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/Camera.h"
#include "engine/objects/World.h"

namespace QXCommon {
namespace {

Ref<QXInput> heard;  // the QXInput that passes touches to the gestures

std::vector<QXGesture*>& List() {
  // Never destroyed, as static gestures may still use it at the program's end.
  static auto& gestures = *new std::vector<QXGesture*>;
  return gestures;
}

}  // namespace

float QXGestureRecognizer::ScreenPixelsPerCm() { return Screen::Dpi() / inchesToCentimeters; }

void QXGestureRecognizer::Initialize() {
  if (heard) return;
  heard = &QXInput::Instance();
  heard->OnTouchDown.Add(&OnTouchDown);
  heard->OnTouching.Add(&OnTouching);
  heard->OnTouchUp.Add(&OnTouchUp);
}

const std::vector<QXGesture*>& QXGestureRecognizer::Gestures() {
  Initialize();
  return List();
}

void QXGestureRecognizer::AddGesture(QXGesture* gesture) {
  Initialize();
  if (!gesture) return;
  // The gesture may have been removed while fingers were down. It then never heard that they were lifted.
  if (std::ranges::find(List(), gesture) == List().end()) gesture->Reset();
  List().push_back(gesture);
}

void QXGestureRecognizer::RemoveGesture(QXGesture* gesture) {
  Initialize();
  if (auto at = std::ranges::find(List(), gesture); at != List().end()) List().erase(at);
}

void QXGestureRecognizer::RemoveAllGestures() {
  Initialize();
  List().clear();
}

void QXGestureRecognizer::Forget(const QXGesture* gesture) { std::erase(List(), gesture); }

/// Loops by index, as gestures may be added and removed in their own events. If one fails, the others still hear of the touch.
template <class F> void QXGestureRecognizer::Each(F&& call) {
  for (size_t i = 0; i < List().size(); ++i)
    World::Guard(QXInput::Instance(), "gesture", [&] { call(*List()[i]); });
}

void QXGestureRecognizer::OnTouchDown(QXTouch* touch) { Each([&](QXGesture& g) { g.TouchDown(touch); }); }
void QXGestureRecognizer::OnTouching(QXTouch* touch) { Each([&](QXGesture& g) { g.Touching(touch); }); }
void QXGestureRecognizer::OnTouchUp(QXTouch* touch) { Each([&](QXGesture& g) { g.TouchUp(touch); }); }

}  // namespace QXCommon
