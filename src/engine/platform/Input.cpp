#include "engine/platform/Input.h"

#include <algorithm>
#include <array>
#include <deque>
#include <map>
#include <utility>

#include "engine/platform/Platform.h"
#include "engine/time/Time.h"

namespace engine {
namespace {

/// A finger as the game sees it, and the device's reports that the game hasn't seen yet.
struct FingerState {
  struct Report { TouchPhase phase; Vec2 position; };
  std::deque<Report> waiting;
  Touch seen;
  bool down = false;         // as the game sees the finger
  bool reportedDown = false;  // as the device last reported it
};

/// A key or mouse button. Each step shows the game only one change, so that a quick tap is never missed.
struct SwitchState {
  std::deque<bool> waiting;
  bool down = false, changed = false;

  bool Set(bool on) {
    if ((waiting.empty() ? down : waiting.back()) == on) return false;
    waiting.push_back(on);
    return true;
  }
  void BeginStep() {
    changed = !waiting.empty();
    if (!changed) return;
    down = waiting.front();
    waiting.pop_front();
  }
  bool Pressed() const { return changed && down; }
  bool Released() const { return changed && !down; }
};

struct LastTap { double time = -1; Vec2 position; int count = 0; };

struct InputState {
  std::map<int, FingerState> fingers;
  std::vector<Touch> touches;
  std::array<SwitchState, static_cast<int>(Key::Count)> keys;
  std::deque<Key> changedKeys;  // keys with waiting changes, in the order in which the game will see them
  std::array<SwitchState, 8> buttons;
  LastTap lastTap;
  Vec2 mouse, nextMouse;
  float wheel = 0, nextWheel = 0;
  std::string typed, nextTyped;
  bool multiTouch = true;
} input;

constexpr double TapPause = 0.35;   // longest time between the taps of a double tap, in seconds
constexpr float TapDistance = 0.25;  // longest distance between a double tap's taps, in inches

SwitchState& Of(Key key) { return input.keys.at(static_cast<int>(key)); }

int CountTap(Vec2 position, double now) {
  LastTap& last = input.lastTap;
  const float dpi = Platform::Current().Dpi() > 0 ? Platform::Current().Dpi() : 160;
  const bool again = last.count > 0 && now - last.time <= TapPause && Distance(position, last.position) <= TapDistance * dpi;
  last = {now, position, again ? last.count + 1 : 1};
  return last.count;
}

/// Updates what the game sees of a finger in this step. Waiting movements are combined, but only up to the next beginning or end of
/// a touch.
void Advance(FingerState& f, double now) {
  const Vec2 before = f.seen.position;
  f.seen.phase = TouchPhase::Stationary;
  f.seen.time = now;
  while (!f.waiting.empty()) {
    const auto report = f.waiting.front();
    f.waiting.pop_front();
    f.seen.position = report.position;
    f.seen.phase = report.phase;
    if (report.phase != TouchPhase::Moved) break;
  }
  const bool began = f.seen.phase == TouchPhase::Began;
  f.seen.delta = began ? Vec2{} : f.seen.position - before;
  if (began) f.seen.tapCount = CountTap(f.seen.position, now);
  if (f.seen.phase == TouchPhase::Moved && f.seen.delta == Vec2{}) f.seen.phase = TouchPhase::Stationary;
  f.down = f.seen.phase != TouchPhase::Ended && f.seen.phase != TouchPhase::Canceled;
}

/// Shows the game the waiting key changes in their order, but only one new key press in each step. On a slow computer, a whole word
/// may be waiting.
void BeginKeys() {
  for (auto& key : input.keys) key.changed = false;
  for (bool isPressed = false; !isPressed && !input.changedKeys.empty(); input.changedKeys.pop_front()) {
    SwitchState& key = Of(input.changedKeys.front());
    if (key.changed) return;
    key.BeginStep();
    isPressed = key.down;
  }
}

}  // namespace

const EnumInfo& EnumOf(TouchPhase) {
  static const EnumInfo info("TouchPhase", {{"Began", 0}, {"Moved", 1}, {"Stationary", 2}, {"Ended", 3}, {"Canceled", 4}});
  return info;
}

const EnumInfo& EnumOf(Key) {
  static const EnumInfo info = [] {
    EnumInfo all("Key", {});
    for (auto name : {"Back", "Enter", "Space", "Tab", "Backspace", "Delete", "Left", "Right", "Up", "Down", "Home",
                      "End", "Shift", "Control", "Alt", "RightAlt", "F1", "F2", "F3", "F4", "F5", "F6", "F7", "F8",
                      "F9", "F10", "F11", "F12", "A", "B", "C", "D", "E", "F", "G", "H", "I", "J", "K", "L", "M", "N", "O", "P",
                      "Q", "R", "S", "T", "U", "V", "W", "X", "Y", "Z", "Num0", "Num1", "Num2", "Num3", "Num4",
                      "Num5", "Num6", "Num7", "Num8", "Num9"})
      all.members.push_back({name, static_cast<int>(all.members.size())});
    return all;
  }();
  return info;
}

const std::vector<Touch>& Input::Touches() { return input.touches; }
bool Input::IsDown(Key key) { return Of(key).down; }
bool Input::WasPressed(Key key) { return Of(key).Pressed(); }
bool Input::WasReleased(Key key) { return Of(key).Released(); }
Vec2 Input::MousePosition() { return input.mouse; }
bool Input::IsMouseDown(int button) { return input.buttons.at(button).down; }
bool Input::WasMousePressed(int button) { return input.buttons.at(button).Pressed(); }
bool Input::WasMouseReleased(int button) { return input.buttons.at(button).Released(); }
float Input::Wheel() { return input.wheel; }
const std::string& Input::TypedText() { return input.typed; }

void Input::SetMultiTouch(bool on) { input.multiTouch = on; }
bool Input::MultiTouch() { return input.multiTouch; }

void Input::Finger(int finger, TouchPhase phase, Vec2 position) {
  const auto isAnotherDown = [&](auto& f) { return f.first != finger && f.second.reportedDown; };
  if (phase == TouchPhase::Began && !input.multiTouch && std::ranges::any_of(input.fingers, isAnotherDown)) return;
  FingerState& f = input.fingers[finger];
  f.seen.finger = finger;
  const bool begins = phase == TouchPhase::Began;
  if (begins && f.reportedDown) f.waiting.push_back({TouchPhase::Canceled, position});  // the last touch's end wasn't reported
  if (!begins && !f.reportedDown) return;  // the touch was cancelled or ignored before
  f.reportedDown = phase != TouchPhase::Ended && phase != TouchPhase::Canceled;
  f.waiting.push_back({phase == TouchPhase::Stationary ? TouchPhase::Moved : phase, position});
}

void Input::CancelFingers() {
  for (auto& [finger, f] : input.fingers)
    Finger(finger, TouchPhase::Canceled, f.waiting.empty() ? f.seen.position : f.waiting.back().position);
}

void Input::SetKey(Key key, bool down) {
  if (Of(key).Set(down)) input.changedKeys.push_back(key);
}
void Input::Mouse(Vec2 position) { input.nextMouse = position; }
void Input::MouseButton(int button, bool down) {
  if (button >= 0 && button < static_cast<int>(input.buttons.size())) input.buttons[button].Set(down);
}
void Input::Scroll(float by) { input.nextWheel += by; }
void Input::Type(std::string_view text) { input.nextTyped += text; }

void Input::BeginStep() {
  const double now = Time::Real();
  input.touches.clear();
  for (auto at = input.fingers.begin(); at != input.fingers.end();) {
    FingerState& f = at->second;
    if (!f.down && f.waiting.empty()) {
      at = input.fingers.erase(at);
      continue;
    }
    Advance(f, now);
    input.touches.push_back(f.seen);
    ++at;
  }
  BeginKeys();
  for (auto& button : input.buttons) button.BeginStep();
  input.mouse = input.nextMouse;
  input.wheel = std::exchange(input.nextWheel, 0.0f);
  input.typed = std::exchange(input.nextTyped, {});
}

void Input::Reset() { input = {}; }

}  // namespace engine
