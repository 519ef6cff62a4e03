/*
 * Checks the easing curves in two ways: general rules that hold for each member of the enum, and
 * exact points on selected curves.
 */
#include "engine/time/Ease.h"

#include <gtest/gtest.h>

#include <cmath>

using namespace engine;

TEST(Ease, RunsFromZeroToOneWithoutAJump) {
  // The members come from the enum's own list, so a newly added curve is tested without a change
  // here.
  for (auto& [name, value] : EnumOf(Ease()).members) {
    const Ease ease = static_cast<Ease>(value);
    EXPECT_EQ(Apply(ease, 0), 0) << name;
    EXPECT_EQ(Apply(ease, 1), 1) << name;
    float last = 0;
    for (int i = 1; i <= 1000; ++i) {
      const float now = Apply(ease, static_cast<float>(i) / 1000);
      // Time advances by 0.001 per round, so a curve may be steep, up to 50 times as fast as a
      // linear one, but may not jump.
      EXPECT_LT(std::abs(now - last), 0.05f) << name << " at " << i;
      last = now;
    }
  }
  EXPECT_EQ(NameOf(Ease::InOutBounce), "InOutBounce");
  EXPECT_EQ(ParseEnum<Ease>("OutBack"), Ease::OutBack);
}

TEST(Ease, FollowsTheUsualCurves) {
  // For example, OutCubic at 0.5 is 1 - 0.5 * 0.5 * 0.5 = 0.875. InBack and OutBack leave the
  // range from 0 to 1 on purpose.
  const struct { Ease ease; float time, way; } cases[] = {
      {Ease::Default, 0.5f, 0.75f},        {Ease::Linear, 0.3f, 0.3f},        {Ease::InSine, 1 / 3.0f, 0.133975f},
      {Ease::InQuad, 0.5f, 0.25f},         {Ease::OutCubic, 0.5f, 0.875f},    {Ease::InOutCubic, 0.25f, 0.0625f},
      {Ease::InOutCubic, 0.75f, 0.9375f},  {Ease::OutExpo, 0.1f, 0.5f},       {Ease::OutCirc, 0.4f, 0.8f},
      {Ease::InBack, 0.5f, -0.0876975f},   {Ease::OutBack, 0.5f, 1.0876975f}, {Ease::OutElastic, 0.15f, 1.3535534f},
      {Ease::OutBounce, 4 / 11.0f, 1},     {Ease::OutBounce, 6 / 11.0f, 0.75f}, {Ease::InBounce, 5 / 11.0f, 0.25f},
  };
  for (auto& c : cases) EXPECT_NEAR(Apply(c.ease, c.time), c.way, 1e-5f) << NameOf(c.ease) << " at " << c.time;
  EXPECT_LT(Apply(Ease::InBack, 0.5f, 3), Apply(Ease::InBack, 0.5f));  // the third value is how far the curve overshoots
}
