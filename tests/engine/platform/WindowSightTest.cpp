#include "engine/platform/WindowSight.h"

#include <gtest/gtest.h>

namespace engine {
namespace {

/// Simulates a desktop that reports after `delay` seconds whether it shows the game's window.
struct Desktop {
  WindowSight sight;
  double now = 100;
  int questions = 0, hiddenFor = 0;  // `hiddenFor` is in tenths of a second

  void Pass(double seconds, double delay, bool shown) {
    double answer = now + delay;
    for (const double end = now + seconds; now < end; now += 0.1) {
      if (now >= answer) sight.Hear(shown);
      if (sight.MayAsk(now)) {
        sight.Ask(now);
        answer = now + delay;
        ++questions;
      }
      hiddenFor += sight.IsHidden(now);
    }
  }
};

constexpr double Never = 1e9;

TEST(WindowSight, AWindowThatTheDesktopDoesNotShowIsHidden) {
  struct { const char* where; double delay; bool shown, hidden; } const cases[]{
      {"beside another window", 0.02, true, false}, {"on a busy desktop", 0.8, true, false},
      {"covered", 0.02, false, true}, {"on another workspace", Never, false, true}};
  for (auto& c : cases) {
    Desktop desktop;
    desktop.Pass(10, c.delay, c.shown);
    EXPECT_EQ(desktop.hiddenFor > 80, c.hidden) << c.where;
    EXPECT_EQ(desktop.hiddenFor > 0, c.hidden) << c.where;
    // A desktop that doesn't answer is asked only once. It might otherwise answer all questions together, hours later.
    EXPECT_EQ(desktop.questions == 1, c.delay == Never) << c.where;

    desktop.hiddenFor = 0;
    desktop.Pass(10, 0.02, true);
    EXPECT_LE(desktop.hiddenFor, 3) << c.where;
  }
}

TEST(WindowSight, ALongLoadingTimeDoesNotHideTheWindow) {
  WindowSight sight;
  sight.Ask(1);
  sight.Hear(true);
  EXPECT_FALSE(sight.IsHidden(6));  // while loading, the game asks nothing, so the desktop's last answer counts
  sight.Ask(6);
  EXPECT_FALSE(sight.IsHidden(6.5));
  sight.Reset();
  EXPECT_FALSE(sight.IsHidden(60));
}

}  // namespace
}  // namespace engine
