#include "engine/platform/DesktopPlatform.h"

#include <SDL.h>
#include <gtest/gtest.h>
#include <stdlib.h>

#include "engine/drawing/OffscreenContext.h"
#include "engine/platform/DesktopWindow.h"
#include "engine/platform/Input.h"
#include "engine/play/Stage.h"
#include "engine/time/Loop.h"

namespace engine {
namespace {

/// Notes when the engine reports a pause or a change of focus.
class Listener : public Component {
  NAMED(Listener, Component, "test.Listener")
 public:
  std::string heard;
  void OnPause(bool paused) override { heard += paused ? "paused " : "resumed "; }
  void OnFocus(bool focused) override { heard += focused ? "focused " : "unfocused "; }
};

/// Opens an invisible window, and sends it made-up events of a mouse, fingers and keys.
class DesktopPlatformTest : public ::testing::Test {
 protected:
  void SetUp() override {
    // Keeps the graphics driver loaded. The leak checker can only recognise leaks of libraries that are still loaded.
    OffscreenContext::Open();
    setenv("SDL_VIDEODRIVER", "offscreen", 1);
    auto made = std::make_unique<DesktopPlatform>(DeviceChoices{.size = {800, 600}, .folder = stage.DataFolder()});
    std::string reason;
    const bool open = made->Open("Test", reason);
    unsetenv("SDL_VIDEODRIVER");
    if (!open) GTEST_SKIP() << "SDL can't open an invisible window here: " << reason;
    desktop = made.get();
    Platform::Use(std::move(made));
  }
  void Step() {
    desktop->PollEvents();
    Loop::Step();
  }
  static void Mouse(unsigned type, int x, int y, unsigned device = 0, int button = SDL_BUTTON_LEFT) {
    SDL_Event e{};
    e.type = type;
    if (type == SDL_MOUSEMOTION) {
      e.motion = {type, 0, 0, device, SDL_BUTTON_LMASK, x, y, 0, 0};
    } else {
      e.button.type = type;
      e.button.which = device;
      e.button.button = static_cast<Uint8>(button);
      e.button.x = x;
      e.button.y = y;
    }
    SDL_PushEvent(&e);
  }
  static void Finger(unsigned type, long long id, float x, float y) {
    SDL_Event e{};
    e.type = type;
    e.tfinger.fingerId = id;
    e.tfinger.x = x;
    e.tfinger.y = y;
    SDL_PushEvent(&e);
  }
  static void Window(int change) {
    SDL_Event e{};
    e.type = SDL_WINDOWEVENT;
    e.window.event = static_cast<Uint8>(change);
    SDL_PushEvent(&e);
  }
  static void KeyDown(int code, bool repeated = false) {
    SDL_Event e{};
    e.type = SDL_KEYDOWN;
    e.key.keysym.sym = code;
    e.key.repeat = repeated;
    SDL_PushEvent(&e);
  }
  Stage stage;
  DesktopPlatform* desktop = nullptr;
};

TEST_F(DesktopPlatformTest, MouseAndFingersBecomeTouches) {
  Mouse(SDL_MOUSEBUTTONDOWN, 200, 150);
  Finger(SDL_FINGERDOWN, 77, 0.5f, 0.25f);
  Mouse(SDL_MOUSEBUTTONDOWN, 1, 1, SDL_TOUCH_MOUSEID);  // SDL can report a finger as a mouse, too; that is ignored
  Step();
  ASSERT_EQ(Input::Touches().size(), 2u);
  EXPECT_LT(Distance(Input::Touches()[0].position, {200, 450}), 1);
  EXPECT_LT(Distance(Input::Touches()[1].position, {400, 450}), 1);

  // When a finger is lifted, its number is free for the next one.
  Mouse(SDL_MOUSEBUTTONUP, 200, 150);
  Step();
  EXPECT_EQ(Input::Touches()[0].phase, TouchPhase::Ended);
  Step();
  Finger(SDL_FINGERDOWN, 78, 0, 0);
  Step();
  ASSERT_EQ(Input::Touches().size(), 2u);
  EXPECT_EQ(Input::Touches()[0].finger, 0);
  EXPECT_EQ(Input::Touches()[1].finger, 1);
}

TEST_F(DesktopPlatformTest, LosingFocusCancelsTouches) {
  auto* listener = stage.Add("Listener")->Add<Listener>();
  Window(SDL_WINDOWEVENT_FOCUS_GAINED);
  Window(SDL_WINDOWEVENT_SHOWN);
  Mouse(SDL_MOUSEBUTTONDOWN, 200, 150);
  Step();
  EXPECT_EQ(listener->heard, "");

  Window(SDL_WINDOWEVENT_FOCUS_LOST);
  Window(SDL_WINDOWEVENT_MINIMIZED);
  Mouse(SDL_MOUSEMOTION, 210, 150);
  Step();
  EXPECT_EQ(listener->heard, "unfocused paused ");
  ASSERT_EQ(Input::Touches().size(), 1u);
  EXPECT_EQ(Input::Touches()[0].phase, TouchPhase::Canceled);
  Window(SDL_WINDOWEVENT_RESTORED);
  Window(SDL_WINDOWEVENT_FOCUS_GAINED);
  Step();
  EXPECT_EQ(listener->heard, "unfocused paused focused resumed ");
  EXPECT_TRUE(Input::Touches().empty());
}

TEST_F(DesktopPlatformTest, BothMouseButtonsAreOneFinger) {
  Mouse(SDL_MOUSEBUTTONDOWN, 200, 150, 0, SDL_BUTTON_RIGHT);
  Mouse(SDL_MOUSEBUTTONDOWN, 200, 150);
  Mouse(SDL_MOUSEBUTTONUP, 200, 150, 0, SDL_BUTTON_RIGHT);
  Step();
  Mouse(SDL_MOUSEMOTION, 900, -300);
  Step();
  ASSERT_EQ(Input::Touches().size(), 1u);
  EXPECT_EQ(Input::Touches()[0].phase, TouchPhase::Moved);
  EXPECT_TRUE(Rect({0, 0, 800, 600}).Contains(Input::Touches()[0].position));
  Mouse(SDL_MOUSEBUTTONUP, 200, 150);
  Step();
  EXPECT_EQ(Input::Touches()[0].phase, TouchPhase::Ended);
}

TEST_F(DesktopPlatformTest, TouchesStayInTheWindowAndEndWithDesktopGestures) {
  Finger(SDL_FINGERDOWN, 1, 0.5f, 0.5f);
  Finger(SDL_FINGERDOWN, 2, 0.5f, 0.5f);
  Step();
  Finger(SDL_FINGERMOTION, 1, -0.2f, 1.3f);
  Finger(SDL_FINGERMOTION, 2, 1, 0);  // exactly in the corner, which is still inside the window
  Step();
  ASSERT_EQ(Input::Touches().size(), 2u);
  EXPECT_TRUE(Rect({20, 20, 760, 560}).Contains(Input::Touches()[0].position));
  EXPECT_LT(Distance(Input::Touches()[1].position, {800, 600}), 1);

  // Three fingers are a desktop gesture. The game then gets a single message, and no events when the fingers are lifted.
  Finger(SDL_FINGERDOWN, 3, 0.5f, 0.5f);
  SDL_Event taken{};
  taken.type = SDL_USEREVENT;
  taken.user.code = static_cast<int>(DesktopWindow::Notice::FingersTaken);
  SDL_PushEvent(&taken);
  Step();
  Step();
  Step();
  EXPECT_TRUE(Input::Touches().empty());
}

TEST_F(DesktopPlatformTest, AMinimisedGamePausesUntilItIsRestored) {
  struct Counter : Component {
    NAMED(Counter, Component, "test.StepCounter")
   public:
    int steps = 0;
    void Update() override { ++steps; }
  };
  auto* counter = stage.Add("Counter")->Add<Counter>();
  Window(SDL_WINDOWEVENT_MINIMIZED);
  Loop::RunFrame();  // tells all components that the game pauses
  const int before = counter->steps;
  for (int i = 0; i < 3; ++i) Loop::RunFrame();
  EXPECT_EQ(counter->steps, before);
  EXPECT_TRUE(SDL_IsScreenSaverEnabled());
  Window(SDL_WINDOWEVENT_RESTORED);
  for (int i = 0; i < 3; ++i) Loop::RunFrame();
  EXPECT_GT(counter->steps, before);
  EXPECT_FALSE(SDL_IsScreenSaverEnabled());
}

TEST_F(DesktopPlatformTest, KeyEventsReachTheGameInOrder) {
  for (int key : {SDLK_ESCAPE, SDLK_BACKSPACE, SDLK_q, SDLK_KP_0, SDLK_KP_9, SDLK_KP_1}) KeyDown(key);
  // The keys were pressed at the same time, but the game sees one in each step.
  for (auto key : {Key::Back, Key::Backspace, Key::Q, Key::Num0, Key::Num9, Key::Num1}) {
    Step();
    EXPECT_TRUE(Input::WasPressed(key)) << static_cast<int>(key);
  }
  // The system repeats held keys. The game ignores that for Escape, but not for Backspace.
  KeyDown(SDLK_ESCAPE, true);
  KeyDown(SDLK_BACKSPACE, true);
  Step();
  EXPECT_FALSE(Input::WasReleased(Key::Back));
  Step();
  EXPECT_TRUE(Input::WasPressed(Key::Backspace));

  SDL_Event quit{};
  quit.type = SDL_QUIT;
  SDL_PushEvent(&quit);
  desktop->PollEvents();
  EXPECT_TRUE(Loop::Quitting());
}

TEST_F(DesktopPlatformTest, AClosedTerminalQuitsTheGame) {
  Step();
  EXPECT_FALSE(Loop::Quitting());
  std::raise(SIGHUP);
  Step();
  EXPECT_TRUE(Loop::Quitting());
}

}  // namespace
}  // namespace engine
