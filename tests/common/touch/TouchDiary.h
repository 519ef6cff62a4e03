/*
 * Collects touch events as short words in one string, so that a test can compare a whole course of
 * events with a single text. HearHub() listens to QXInput's touches, Hear() to those of one
 * receiver, and both add to the same `text` in the order of arrival. Take() empties it for the
 * next stretch.
 */
#pragma once
#include <string>
#include <utility>

#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"

namespace QXCommon {

/// Notes touch events: "down0 " for finger 0, "A touch0 " if it touches the receiver `A`.
class TouchDiary : public Component {
  NAMED(TouchDiary, Component, "TouchDiary")
 public:
  std::string text;
  std::string Take() { return std::exchange(text, {}); }

  void HearHub() {
    auto& hub = QXInput::Instance();
    hub.OnTouchDown.Add(this, &TouchDiary::Down);
    hub.OnTouching.Add(this, &TouchDiary::On);
    hub.OnTouchUp.Add(this, &TouchDiary::Up);
  }
  void Hear(QXRaycastReceiver* receiver) {
    receiver->OnTouch.Add(this, &TouchDiary::Touch);
    receiver->OnTouching.Add(this, &TouchDiary::Touching);
    receiver->OnRelease.Add(this, &TouchDiary::Release);
    receiver->OnTouchAndRelease.Add(this, &TouchDiary::Tap);
  }

 private:
  void Write(const char* what, QXTouch* t) { text += what + std::to_string(t->fingerId) + " "; }
  void Down(QXTouch* t) { Write("down", t); }
  void On(QXTouch* t) { Write("on", t); }
  void Up(QXTouch* t) { Write("up", t); }
  // The receiver's name comes first, then the other overload adds the event: receiver `A` and
  // finger 0 give "A touch0 ".
  void Write(const char* what, const QXRaycastHit& hit) {
    text += hit.raycastReceiver->Name() + " ";
    Write(what, hit.touch);
  }
  void Touch(QXRaycastHit hit) { Write("touch", hit); }
  void Touching(QXRaycastHit hit) { Write("touching", hit); }
  void Release(QXRaycastHit hit) { Write("release", hit); }
  void Tap(QXRaycastHit hit) { Write("tap", hit); }
};

}  // namespace QXCommon
