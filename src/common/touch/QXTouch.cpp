#include "common/touch/QXTouch.h"

#include <algorithm>
#include <cstdio>

#include "common/touch/QXRaycastReceiver.h"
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
  raycastReceiver = nullptr;
}

bool QXTouch::HasStayed() const {
  constexpr float tapDistance = 0.03f;  // of the screen's longer side
  return wayFromStart <= tapDistance * static_cast<float>(std::max(Screen::Width(), Screen::Height()));
}

void QXTouch::NoteWay() { wayFromStart = std::max(wayFromStart, Distance(startPosition, touchPosition)); }

std::string QXTouch::ToString() const {
  char text[320];
  std::snprintf(text, sizeof text,
                "finger id : %d\ntouchPhase : %s\ntouchPosition : (%.2f, %.2f)\ndeltaPosition : (%.2f, %.2f)\n"
                "deltaTime : %g\nisOverUI : %s\nisFake : %s",
                fingerId, NameOf(touchPhase).c_str(), touchPosition.x, touchPosition.y, deltaPosition.x,
                deltaPosition.y, deltaTime, isOverUI ? "True" : "False", isFake ? "True" : "False");
  return text;
}

}  // namespace QXCommon
