/*
 * Keeps the state of one finger and judges whether it has stayed at its spot. Init starts a touch,
 * NoteWay records how far the finger has strayed, and HasStayed compares that with a limit.
 * Between two calls of Init the recorded way only grows, so a finger that swipes away and comes
 * back hasn't stayed.
 */
#include "common/touch/QXTouch.h"

#include <algorithm>

#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Numbers.h"
#include "engine/drawing/Camera.h"

namespace QXCommon {

QXTouch::QXTouch(int fingerId, TouchPhase touchPhase, Vec2 touchPosition, Vec2 deltaPosition, float deltaTime,
                 bool isOverUI, bool isFake) {
  Init(fingerId, touchPhase, touchPosition, deltaPosition, deltaTime, isOverUI, isFake);
}

QXTouch& QXTouch::Init(int finger, TouchPhase phase, Vec2 position, Vec2 delta, float seconds, bool overUI, bool fake) {
  fingerId = finger;
  touchPhase = phase;
  touchPosition = startPosition = position;
  wayFromStart = 0;
  joinsAnother = false;
  deltaPosition = delta;
  deltaTime = seconds;
  isOverUI = overUI;
  isFake = fake;
  return *this;
}

void QXTouch::Reset() {
  Init(freeFingerId, TouchPhase::Canceled, {}, {}, 0, false, false);
  // Init leaves this field alone, so it has to be cleared here, or the next finger would start
  // with the old receiver.
  raycastReceiver = nullptr;
}

bool QXTouch::HasStayed() const {
  constexpr float tapDistance = 0.03f;  // share of the screen's longer side
  // On a screen of 1920 x 1080 pixels, the limit is 0.03 * 1920 = 57.6 pixels, in either
  // orientation.
  return wayFromStart <= tapDistance * static_cast<float>(std::max(Screen::Width(), Screen::Height()));
}

void QXTouch::NoteWay() { wayFromStart = std::max(wayFromStart, Distance(startPosition, touchPosition)); }

std::string QXTouch::ToString() const {
  using engine::Numbers::Write;
  const auto pair = [](Vec2 v) { return "(" + Write(v.x, 2) + ", " + Write(v.y, 2) + ")"; };
  const auto flag = [](bool on) { return on ? "True" : "False"; };
  return "finger id : " + std::to_string(fingerId) + "\ntouchPhase : " + NameOf(touchPhase) + "\ntouchPosition : " + pair(touchPosition) +
         "\ndeltaPosition : " + pair(deltaPosition) + "\ndeltaTime : " + Write(deltaTime) + "\nisOverUI : " + flag(isOverUI) + "\nisFake : " + flag(isFake);
}

}  // namespace QXCommon
