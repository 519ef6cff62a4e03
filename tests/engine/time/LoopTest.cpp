#include "engine/time/Loop.h"

#include <gtest/gtest.h>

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
      stage.Device().seconds += (1 + Random::Range(-0.1f, 0.1f)) / rate;  // displays are never quite even
      Loop::RunFrame();
      if (std::abs(rate - 60) < 1) {
        ASSERT_EQ(Time::Frame() - before, 1) << rate << " at " << i;
      }
    }
    EXPECT_NEAR(static_cast<float>(Time::Frame()), 1200, 12) << rate;
  }
}

TEST(Loop, DropsTimeAfterAStall) {
  Stage stage;
  Loop::RunFrame();
  const long long before = Time::Frame();
  stage.Device().seconds += 30;
  Loop::RunFrame();
  EXPECT_EQ(Time::Frame() - before, 4);
}

TEST(Loop, WhatIsPlayedNextBeginsAnewInTheSameWindow) {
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
  EXPECT_EQ(heard, "unfocused ");
  stage.Step();
  EXPECT_EQ(heard, "unfocused ended ");
  stage.Step(2);
  EXPECT_EQ(heard, "unfocused ended unfocused ");
  EXPECT_EQ(Scenes::FindAll<Player>().size(), 1u);
}
