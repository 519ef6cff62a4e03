/*
 * Feeds one fake touch, a member of the component, into QXInput. While Alt is held, Update takes
 * the touch's phase from MirrorMouse and hands the touch to HandleFakeTouch, which raises the
 * event that fits.
 */
#include "common/touch/QXDoubleTouchSimulator.h"

#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/Platform.h"
#include "engine/time/Time.h"

namespace QXCommon {

void QXDoubleTouchSimulator::Describe(Description& d) {
  Component::Describe(d);
  d("radius", radius);
}

void QXDoubleTouchSimulator::Start() {
  if (!Camera::Main())
    Log::Warning("to work with QXDoubleTouchSimulator you need to have the main camera with the main camera tag");
  if (Platform::Current().InstallationKind() == Installation::Store) return SetEnabled(false);
  Owner().KeepAcrossScenes();
  secondTouch = QXTouch(-2, TouchPhase::Ended, currentPosition, {}, Time::Delta(), false, true);
}

void QXDoubleTouchSimulator::Update() {
  currentPosition = Input::MousePosition();
  if (Input::WasPressed(Key::Alt)) {
    startPosition = currentPosition;
    return;
  }
  if (Input::IsDown(Key::Alt)) secondTouch.touchPhase = MirrorMouse();
  else if (Input::WasReleased(Key::Alt)) secondTouch.touchPhase = TouchPhase::Ended;
  else return;
  QXInput::Instance().HandleFakeTouch(&secondTouch);
}

TouchPhase QXDoubleTouchSimulator::MirrorMouse() {
  // Reflects the pointer at the start point: Alt pressed at (100, 100) and the pointer now at
  // (130, 90) give (70, 110).
  const Vec2 mirrored = 2 * startPosition - currentPosition;
  secondTouch.deltaPosition = mirrored - secondTouch.touchPosition;
  secondTouch.touchPosition = mirrored;
  secondTouch.deltaTime = Time::Delta();
  if (Input::WasMousePressed()) return TouchPhase::Began;
  if (Input::IsMouseDown()) return secondTouch.deltaPosition != Vec2{} ? TouchPhase::Moved : TouchPhase::Stationary;
  return Input::WasMouseReleased() ? TouchPhase::Ended : TouchPhase::Moved;
}

// QXInput keeps only a pointer to this member, so it must be withdrawn before the member is gone.
void QXDoubleTouchSimulator::OnDestroy() { QXInput::CancelFakeTouch(&secondTouch); }

}  // namespace QXCommon
