/*
 * Drives the main loop with simulated clocks and compares the number of game steps with the time
 * that has passed. The pace must stay at 60 steps per second whatever the display's refresh rate
 * is, and movement must look even. Further tests cover a long stall and a restart within the same
 * window.
 */
#include "engine/time/Loop.h"

#include <gtest/gtest.h>

#include <cmath>

#include "engine/math/Random.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/time/Time.h"

using namespace engine;

TEST(Loop, KeepsTheGamesPaceOnAnyDisplay) {
  for (float rate : {30.0f, 50.0f, 59.9f, 60.0f, 66.0f, 75.0f, 120.0f, 144.0f}) {
    Stage stage;
    const int frames = static_cast<int>(rate * 20);
    for (int i = 0; i < frames; ++i) {
      const long long before = Time::Frame();
      stage.Device().seconds += (1 + Random::Range(-0.1f, 0.1f)) / rate;  // real displays vary a little
      Loop::RunFrame();
      // Close to 60 Hz the loop must ignore the jitter of up to 10 percent and run exactly one
      // step per frame, or movement would stutter.
      if (std::abs(rate - 60) < 1) {
        ASSERT_EQ(Time::Frame() - before, 1) << rate << " at " << i;
      }
    }
    // 20 seconds at 60 steps per second make 1200 steps, with one percent of tolerance.
    EXPECT_NEAR(static_cast<float>(Time::Frame()), 1200, 12) << rate;
  }
}

namespace {
/// A simulated display that shows each frame at its next refresh. `rate`: refreshes per second; 0: shows frames immediately.
struct Display : FakePlatform {
  explicit Display(double rate) : rate(rate) {}
  void Present() override {
    seconds += Random::Range(0.002f, 0.004f);  // the time that drawing takes
    // Rounds up to the next refresh: at 60 Hz, a frame that is ready after 0.020 s is shown at 2 /
    // 60 = 0.033 s.
    if (rate) seconds = std::ceil(seconds * rate) / rate;
    shown.push_back(seconds);
  }
  // The clock never runs backwards, even if the requested time has already passed, and the wait
  // ends up to 0.1 ms late.
  void WaitUntil(double time) override { seconds = std::max(seconds, time) + Random::Range(0.0f, 1e-4f); }
  double rate;
  std::vector<double> shown;
};
}  // namespace

TEST(Loop, MovementIsEvenOnFastDisplays) {
  for (double rate : {0.0, 59.95, 60.0, 75.0, 119.9, 120.0, 143.9, 144.0, 165.0, 240.0}) {
    Stage stage;
    auto made = std::make_unique<Display>(rate);
    // The platform takes ownership in the next line, so the reference is taken first.
    Display& display = *made;
    Platform::Use(std::move(made));
    while (display.seconds < 20) Loop::RunFrame();
    EXPECT_NEAR(static_cast<float>(Time::Frame()), 1200, 3) << rate;
    const double refresh = rate ? 1 / rate : 0.004;
    int uneven = 0;
    // Begins at 11 so that the loop has the first frames to settle. A frame is uneven if its
    // distance from the previous one differs from a step by almost a whole refresh.
    for (size_t i = 11; i < display.shown.size(); ++i)
      uneven += std::abs(display.shown[i] - display.shown[i - 1] - Time::Step) > refresh * 0.9;
    EXPECT_LT(uneven, 120) << rate << " refreshes per second: too many frames are shown a whole refresh early or late";
  }
}

TEST(Loop, DropsTimeAfterAStall) {
  Stage stage;
  Loop::RunFrame();
  const long long before = Time::Frame();
  stage.Device().seconds += 30;
  Loop::RunFrame();
  // 30 seconds would be 1800 steps. The loop runs only 4 and drops the rest, so that the game
  // doesn't race to catch up.
  EXPECT_EQ(Time::Frame() - before, 4);
}

TEST(Loop, RestartBeginsANewGameInTheSameWindow) {
  class Player : public Component {
    NAMED(Player, Component, "test.LoopPlayer")
   public:
    std::string* heard = nullptr;
    void OnFocus(bool focused) override { *heard += focused ? "focused " : "unfocused "; }
    void OnQuit() override { *heard += "ended "; }
  };
  Stage stage;
  std::string heard;
  const auto play = [&] { stage.Add("Player")->Add<Player>()->heard = &heard; };
  play();
  Loop::SetFocused(false);
  stage.Step();
  Loop::Restart(play);
  // Restart() only requests the new game. The old player hears of its end in the next step.
  EXPECT_EQ(heard, "unfocused ");
  stage.Step();
  EXPECT_EQ(heard, "unfocused ended ");
  stage.Step(2);
  // The new player is told that the window is unfocused, because the focus belongs to the window
  // and outlives the game.
  EXPECT_EQ(heard, "unfocused ended unfocused ");
  EXPECT_EQ(Scenes::FindAll<Player>().size(), 1u);
}
