/*
 * Connects five screen gestures to handlers that change an object or write to the log, and lets a
 * picture report its drawing order for touches. The gestures are members of the component, which
 * adds them to the recognizer in Start and takes them out in OnDestroy.
 */
#include "devtools/examples/QXGesturesExample.h"

#include <bit>

#include "common/gestures/QXGestureRecognizer.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Log.h"
#include "engine/drawing/Renderer.h"

namespace QXCommon {
namespace {

/// Swipe directions in the order of their bits.
constexpr std::array Directions{"Left", "Right", "Up", "Down", "UpLeft", "DownLeft", "UpRight", "DownRight"};

}  // namespace

using Self = QXGesturesExample;

void Self::Describe(Description& d) {
  Component::Describe(d);
  d("transformToModify", transformToModify);
}

void Self::Start() {
  twist.OnTwist.Add(this, &Self::HandleOnTwist);
  pinch.OnPinch.Add(this, &Self::HandleOnPinch);
  rotate.OnRotate.Add(this, &Self::HandleOnRotate);
  swipe.OnSwipe.Add(this, &Self::HandleOnSwipe);
  hold.OnHold.Add(this, &Self::HandleOnHold);
  // The handlers are attached first, so a gesture is complete when the recognizer gets it.
  for (auto* gesture : Gestures()) QXGestureRecognizer::AddGesture(gesture);
}
void Self::OnDestroy() {
  // The recognizer was given the addresses of members, which become invalid with this object.
  for (auto* gesture : Gestures()) QXGestureRecognizer::RemoveGesture(gesture);
}

void Self::HandleOnTwist(QXTwistResult result) {
  // Applies the change on top of the current rotation, so turns add up.
  transformToModify->SetRotation(transformToModify->Rotation() * Quaternion::AngleAxis(result.deltaAngle, {0, 1, 0}));
}
void Self::HandleOnPinch(QXPinchResult result) {
  const float by = result.deltaScale;
  // Adds the change and does not multiply by it: with a change of 0.2, a scale of 1 becomes 1.2
  // and a scale of 2 becomes 2.2.
  transformToModify->SetLocalScale(transformToModify->LocalScale() + Vec3(by, by, by));
}
void Self::HandleOnRotate(QXFingerRotateResult result) {
  Log::Info(result.rotateDirection == RotateDirection::Left ? "Rotate Left" : "Rotate Right");
}
// The position of the lowest set bit is the index into Directions: the value 4 has two zeros below
// its bit, which gives "Up". A value without bits, or with its lowest bit past the eighth, makes
// at() throw.
void Self::HandleOnSwipe(QXSwipeResult result) { Log::Info(std::string("Swipe ") + Directions.at(size_t(std::countr_zero(unsigned(result.swipeDirection))))); }
void Self::HandleOnHold(float seconds) { Log::Info("Hold " + std::to_string(seconds)); }

void QXSortingProxyExample::Describe(Description& d) {
  Component::Describe(d);
  d("spriteRenderer", spriteRenderer);
}
// Both values are read from the renderer at each call, so they follow later changes to it.
int QXSortingProxyExample::GetSortingLayerValue() { return spriteRenderer->sortingLayer.value; }
int QXSortingProxyExample::GetOrderInLayer() { return spriteRenderer->sortingOrder; }
// Without a receiver, the component still answers the two sorting calls but logs no touches.
void QXSortingProxyExample::Start() { if (auto* receiver = Get<QXRaycastReceiver>()) receiver->OnTouch.Add(this, &QXSortingProxyExample::HandleOnTouch); }
void QXSortingProxyExample::HandleOnTouch() { Log::Info(Name() + " is in front"); }

}  // namespace QXCommon
