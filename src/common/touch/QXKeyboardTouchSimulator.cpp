/*
 * Drives three fake touches from the keyboard. For each finger, Simulate moves a position with
 * four keys; when the contact key is pressed, held or released, it copies the position into the
 * touch, works out the phase and passes the touch to QXInput. Positions move without contact, too,
 * so a finger can be aimed before it touches.
 */
#include "common/touch/QXKeyboardTouchSimulator.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/Platform.h"
#include "engine/time/Time.h"

namespace QXCommon {

Ref<QXKeyboardTouchSimulator> QXKeyboardTouchSimulator::instance;

void QXKeyboardTouchSimulator::Describe(Description& d) {
  Component::Describe(d);
  d("speed", speed)("radius", radius);
}

void QXKeyboardTouchSimulator::Start() {
  if (!Camera::Main())
    Log::Warning("to work with QXKeyboardTouchSimulator you need to have the main camera with the main camera tag");
  if (instance || Platform::Current().InstallationKind() == Installation::Store) return Destroy(this);
  instance = this;
  Owner().KeepAcrossScenes();
  // The three ids differ from each other and from mouseFingerId, so FindTouchByFingerID can tell
  // the fingers apart.
  touch = QXTouch(-2, TouchPhase::Ended, currentPosition, {}, Time::Delta(), false, true);
  touch2 = QXTouch(-3, TouchPhase::Ended, currentPosition2, {}, Time::Delta(), false, true);
  touch3 = QXTouch(-4, TouchPhase::Ended, currentPosition3, {}, Time::Delta(), false, true);
}

void QXKeyboardTouchSimulator::Update() {
  // Only the instance has set up its touches in Start.
  if (instance != this) return;
  using Self = QXKeyboardTouchSimulator;
  Simulate(touch, currentPosition, &Self::UpdateTouch, {Key::Left, Key::Right, Key::Down, Key::Up, Key::RightAlt});
  Simulate(touch2, currentPosition2, &Self::UpdateTouch2, {Key::A, Key::D, Key::S, Key::W, Key::Q});
  Simulate(touch3, currentPosition3, &Self::UpdateTouch3, {Key::F, Key::H, Key::G, Key::T, Key::R});
}

void QXKeyboardTouchSimulator::Simulate(QXTouch& finger, Vec2& position, void (QXKeyboardTouchSimulator::*update)(),
                                        const Keys& keys) {
  const float step = speed * Time::Delta();
  // Opposite keys cancel out. At speed 200 and a step of 0.02 seconds, the right key alone adds 4
  // pixels to x.
  position += step * Vec2(Input::IsDown(keys.right) - Input::IsDown(keys.left),
                          Input::IsDown(keys.up) - Input::IsDown(keys.down));
  const bool pressed = Input::WasPressed(keys.contact), released = Input::WasReleased(keys.contact);
  if (!pressed && !released && !Input::IsDown(keys.contact)) return;
  (this->*update)();
  // Relies on the update call above, which has just set deltaPosition.
  finger.touchPhase = pressed    ? TouchPhase::Began
                      : released ? TouchPhase::Ended
                      : finger.deltaPosition != Vec2{} ? TouchPhase::Moved : TouchPhase::Stationary;
  QXInput::Instance().HandleFakeTouch(&finger);
}

void QXKeyboardTouchSimulator::Follow(QXTouch& finger, Vec2 position) {
  finger.deltaPosition = position - finger.touchPosition;
  finger.touchPosition = position;
  finger.deltaTime = Time::Delta();
}

void QXKeyboardTouchSimulator::OnDestroy() {
  // QXInput points to these members while they are listed. For unlisted ones, the call does
  // nothing.
  for (QXTouch* finger : {&touch, &touch2, &touch3}) QXInput::CancelFakeTouch(finger);
}

}  // namespace QXCommon
