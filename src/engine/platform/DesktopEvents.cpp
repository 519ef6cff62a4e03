/*
 * Turns SDL's events into calls to Input, Loop and the drawing and sound engines. PollEvents
 * empties the queue through Handle, which sorts events by type, then answers a second start of the
 * game and decides whether the window counts as hidden. Mouse and touches share one table,
 * `fingers`, that gives each device a small finger number until it is lifted. Losing the focus
 * clears that table and the pressed buttons, so no touch stays stuck.
 */
#include <SDL.h>

#include <algorithm>

#include "engine/drawing/DrawEngine.h"
#include "engine/platform/DesktopPlatform.h"
#include "engine/platform/DesktopWindow.h"
#include "engine/platform/Input.h"
#include "engine/sound/Sound.h"
#include "engine/time/Loop.h"

namespace engine {
namespace {

// Special device ids: no device, and the mouse. Fingers on a touch screen have ids from 0.
constexpr long long NoDevice = -1, MouseDevice = -2;

// Returns the Key as a number, or -1 for a key without a counterpart. The ranges keep the distance
// from their first key, so SDLK_c becomes Key::A + 2. This needs letters, digits and F keys to be
// consecutive in Key, too.
int KeyOf(int code) {
  auto from = [&](int first, Key key) { return static_cast<int>(key) + code - first; };
  if (code >= SDLK_a && code <= SDLK_z) return from(SDLK_a, Key::A);
  if (code >= SDLK_0 && code <= SDLK_9) return from(SDLK_0, Key::Num0);
  // SDLK_KP_0 follows SDLK_KP_9 and is in the list below.
  if (code >= SDLK_KP_1 && code <= SDLK_KP_9) return from(SDLK_KP_1, Key::Num1);
  if (code >= SDLK_F1 && code <= SDLK_F12) return from(SDLK_F1, Key::F1);
  static constexpr struct { int code; Key key; } others[]{
      {SDLK_ESCAPE, Key::Back}, {SDLK_AC_BACK, Key::Back}, {SDLK_RETURN, Key::Enter}, {SDLK_KP_ENTER, Key::Enter}, {SDLK_KP_0, Key::Num0},
      {SDLK_SPACE, Key::Space}, {SDLK_TAB, Key::Tab}, {SDLK_BACKSPACE, Key::Backspace}, {SDLK_DELETE, Key::Delete},
      {SDLK_LEFT, Key::Left}, {SDLK_RIGHT, Key::Right}, {SDLK_UP, Key::Up}, {SDLK_DOWN, Key::Down},
      {SDLK_HOME, Key::Home}, {SDLK_END, Key::End}, {SDLK_LSHIFT, Key::Shift}, {SDLK_RSHIFT, Key::Shift},
      {SDLK_LCTRL, Key::Control}, {SDLK_RCTRL, Key::Control}, {SDLK_LALT, Key::Alt}, {SDLK_RALT, Key::RightAlt}};
  for (auto& o : others) if (o.code == code) return static_cast<int>(o.key);
  return -1;
}

/// True for keys that repeat while they are held down, as in any text field.
bool Repeats(Key key) {
  // The range covers the four arrow keys only as long as Key lists them side by side, with Left
  // first and Down last.
  return key == Key::Backspace || key == Key::Delete || (key >= Key::Left && key <= Key::Down);
}

}  // namespace

// Set by the SIGHUP handler, which may do no more than write such a flag. PollEvents does the real
// work later, outside of the handler.
volatile std::sig_atomic_t DesktopPlatform::terminalClosed = 0;

void DesktopPlatform::PollEvents() {
  if (terminalClosed) {
    terminalClosed = 0;
    Loop::Quit();
  }
  SDL_Event event;
  while (SDL_PollEvent(&event)) Handle(event);
  // Comes before UpdateHidden, because a call from a second start clears `minimised` and resets
  // `sight`, which the pause decision then uses.
  ComeToFrontIfCalled();
  UpdateHidden();
}

void DesktopPlatform::Handle(const SDL_Event& event) {
  switch (event.type) {
    case SDL_QUIT: return Loop::Quit();
    case SDL_WINDOWEVENT: return HandleWindow(event.window.event);
    case SDL_SYSWMEVENT:
    case SDL_USEREVENT: return HandleNotice(event);
    case SDL_KEYDOWN:
    case SDL_KEYUP: return HandleKey(event.key.keysym.sym, event.type == SDL_KEYDOWN, event.key.repeat);
    default:
      // Ignoring input leaves quitting, window changes and notices working, as the cases above
      // don't depend on it.
      if (!choices.ignoreInput) HandleInput(event);
  }
}

void DesktopPlatform::HandleWindow(int change) {
  switch (change) {
    case SDL_WINDOWEVENT_FOCUS_GAINED:
      minimised = false;  // the only event that some desktops send when a minimised window comes back
      if (sight) sight->Reset();
      return Loop::SetFocused(true);
    case SDL_WINDOWEVENT_FOCUS_LOST:
      LetGo();
      return Loop::SetFocused(false);
    case SDL_WINDOWEVENT_EXPOSED: return DrawEngine::ShowAgain();
    case SDL_WINDOWEVENT_MINIMIZED:
    case SDL_WINDOWEVENT_HIDDEN:
      minimised = true;
      return;
    case SDL_WINDOWEVENT_RESTORED:
    case SDL_WINDOWEVENT_MAXIMIZED:
    case SDL_WINDOWEVENT_SHOWN:
      minimised = false;
      return;
  }
}

void DesktopPlatform::HandleNotice(const SDL_Event& event) {
  const auto notice = DesktopWindow::Hear(event);
  if (!notice) return;
  if (*notice == DesktopWindow::Notice::FingersTaken) return LetGo();
  if (sight) sight->Hear(*notice == DesktopWindow::Notice::FrameShown);
}

void DesktopPlatform::UpdateHidden() {
  const double now = Seconds();
  const bool inFront = SDL_GetWindowFlags(window) & SDL_WINDOW_INPUT_FOCUS;
  // A window with the focus or a minimised one needs no question: the first isn't asked about, and
  // the second counts as hidden anyway.
  if (sight && !inFront && !minimised && sight->MayAsk(now)) {
    DesktopWindow::AskForFrameNotice(window);
    sight->Ask(now);
  }
  PauseIfHidden(minimised || (sight && sight->IsHidden(now)));
}

void DesktopPlatform::PauseIfHidden(bool on) {
  // Runs after every poll, so the screen saver, loop and sound are touched only when the state
  // changes.
  if (hidden == on) return;
  hidden = on;
  on ? SDL_EnableScreenSaver() : SDL_DisableScreenSaver();
  Loop::SetPaused(on);
  SoundEngine::SetPaused(on);
}

void DesktopPlatform::HandleInput(const SDL_Event& event) {
  const auto mouse = [&](TouchPhase phase, int x, int y) { Input::Finger(FingerOf(MouseDevice), phase, FromMouse(x, y)); };
  const auto touch = [&](TouchPhase phase) {
    Input::Finger(FingerOf(event.tfinger.fingerId), phase, FromWindow(event.tfinger.x, event.tfinger.y));
  };
  switch (event.type) {
    case SDL_MOUSEMOTION:
      if (event.motion.which == SDL_TOUCH_MOUSEID) return;
      Input::Mouse(FromMouse(event.motion.x, event.motion.y));
      // Without a pressed button, the motion moves just the pointer and no finger.
      if (buttonsDown) mouse(TouchPhase::Moved, event.motion.x, event.motion.y);
      return;
    case SDL_MOUSEBUTTONDOWN:
    case SDL_MOUSEBUTTONUP: {
      if (event.button.which == SDL_TOUCH_MOUSEID) return;
      const bool down = event.type == SDL_MOUSEBUTTONDOWN;
      const int button = event.button.button;
      Input::Mouse(FromMouse(event.button.x, event.button.y));
      // Input counts the buttons in another order than SDL: left 0, right 1, middle 2.
      Input::MouseButton(button == SDL_BUTTON_RIGHT ? 1 : button == SDL_BUTTON_MIDDLE ? 2 : button - 1, down);
      // The left and right button together are one finger, as small children press both.
      if (button != SDL_BUTTON_LEFT && button != SDL_BUTTON_RIGHT) return;
      const int before = buttonsDown, one = SDL_BUTTON(button);
      buttonsDown = down ? before | one : before & ~one;
      // Only the first press and the last release count. Left down (0 to 1) begins the touch,
      // right down (1 to 5) and left up (5 to 4) do nothing, and right up (4 to 0) ends it. A
      // release after LetGo stays at 0 and is dropped here.
      if (!before == !buttonsDown) return;
      mouse(down ? TouchPhase::Began : TouchPhase::Ended, event.button.x, event.button.y);
      // Must follow the Ended call, which still looks up the finger's number by its device.
      if (!down) LiftFinger(MouseDevice);
      return;
    }
    case SDL_MOUSEWHEEL: return Input::Scroll(event.wheel.preciseY);
    case SDL_FINGERDOWN: return touch(TouchPhase::Began);
    case SDL_FINGERMOTION: return touch(TouchPhase::Moved);
    case SDL_FINGERUP:
      touch(TouchPhase::Ended);
      return LiftFinger(event.tfinger.fingerId);
    case SDL_TEXTINPUT: return Input::Type(event.text.text);
  }
}

void DesktopPlatform::HandleKey(int code, bool down, bool repeated) {
  // Handled before the check of `ignoreInput`, so F11 works during a play script as well. Repeats
  // are skipped, or holding the key would flip the mode again and again.
  if (code == SDLK_F11) {
    if (down && !repeated) SetFullScreen(!IsFullScreen());
    return;
  }
  const int key = KeyOf(code);
  if (key < 0 || choices.ignoreInput) return;
  if (repeated && !Repeats(Key(key))) return;
  // Releases the key first, so that the repeat arrives at Input as a fresh press.
  if (repeated) Input::SetKey(Key(key), false);
  Input::SetKey(Key(key), down);
}

int DesktopPlatform::FingerOf(long long device) {
  auto at = std::ranges::find(fingers, device);
  // The lowest free number is used again. With devices {5, 7}, lifting 5 leaves {-1, 7}, and a new
  // device 9 becomes finger 0 while 7 remains finger 1.
  if (at == fingers.end()) at = std::ranges::find(fingers, NoDevice);
  if (at == fingers.end()) at = fingers.insert(at, device);
  *at = device;
  return static_cast<int>(at - fingers.begin());
}

// Frees the place without erasing it, since erasing would shift the numbers of the fingers behind
// it.
void DesktopPlatform::LiftFinger(long long device) { std::ranges::replace(fingers, device, NoDevice); }

void DesktopPlatform::LetGo() {
  if (choices.ignoreInput) return;
  Input::CancelFingers();
  buttonsDown = 0;
  std::ranges::fill(fingers, NoDevice);
}

Vec2 DesktopPlatform::FromMouse(int x, int y) const {
  int width = 1, height = 1;
  SDL_GetWindowSize(window, &width, &height);
  // Half a pixel is added to aim at the pixel's centre: x = 0 in a window 100 wide gives 0.005.
  // Shares also bridge the gap between window units and drawable pixels, which can differ on
  // high-density displays.
  return FromWindow((x + 0.5f) / std::max(width, 1), (y + 0.5f) / std::max(height, 1));
}

Vec2 DesktopPlatform::FromWindow(float x, float y) const {
  // Positions outside of the window are moved inside, near its edge, so that a dragged thing stays in sight.
  const Vec2 screen = ScreenSize();
  // On a 1600 x 900 screen this is 54 pixels, so a share of 1.2 across lands at 1546. Shares from
  // 0 to 1 are scaled without any margin.
  const float inside = 0.06f * std::min(screen.x, screen.y);
  const auto keep = [&](float share, float size) { return share < 0 ? inside : share > 1 ? size - inside : share * size; };
  return {keep(x, screen.x), screen.y - keep(y, screen.y)};
}

}  // namespace engine
