/*
 * Checks three ways to call a function later: InvokeHelper, which also serves inactive objects,
 * InvokeExtensions, which needs an active one, and CoroutineExtentions, which waits for a delay, a
 * frame or a condition. All calls add to the shared counter Bell::rings, which the fixture sets to
 * 0.
 */
#include <gtest/gtest.h>

#include "engine/play/Stage.h"
#include "engine/time/Time.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
namespace {

struct Bell : Component {
  NAMED(Bell, Component, "InvokeHelperTest.Bell")
 public:
  void Ring() { ++rings; }
  // Adds 10 for an object and 100 for null, so the sum shows which calls were made.
  void RingFor(Bell* other) { rings += other ? 10 : 100; }
  static inline int rings;
};

struct InvokeHelperTest : testing::Test {
  Stage stage;
  Bell* bell = stage.Add("Bell")->Add<Bell>();
  InvokeHelperTest() { Bell::rings = 0; }
};

TEST_F(InvokeHelperTest, InvokeHelperCallsEvenInactiveObjects) {
  auto* other = stage.Add("Other")->Add<Bell>();
  InvokeHelper::Invoke(bell, &Bell::Ring, 0);
  EXPECT_EQ(Bell::rings, 0);  // the function is never called before Invoke returns
  stage.Step(2);
  EXPECT_EQ(Bell::rings, 1);

  InvokeHelper::Invoke(bell, &Bell::Ring, 0.2f);
  InvokeHelper::Invoke(bell, &Bell::RingFor, static_cast<Bell*>(nullptr), 0.2f);
  InvokeHelper::Invoke(bell, &Bell::RingFor, other, 0.2f);
  InvokeHelper::Invoke(other, &Bell::Ring, 0.2f);
  auto cancelled = InvokeHelper::Invoke(bell, &Bell::Ring, 0.2f);
  InvokeHelper::CancelInvoke(cancelled);
  InvokeHelper::CancelInvoke(cancelled);
  bell->Owner().SetActive(false);
  Destroy(&other->Owner());
  stage.Run(0.3f);
  // 1 from before, 1 from Ring() and 100 from the null argument. The cancelled call and both calls
  // that involve the destroyed bell, as target or as argument, add nothing.
  EXPECT_EQ(Bell::rings, 102);

  InvokeHelper::Invoke(bell, &Bell::Ring, 0.1f);
  InvokeHelper::CleanInvokes();
  stage.Run(0.3f);
  EXPECT_EQ(Bell::rings, 102);
}

TEST_F(InvokeHelperTest, InvokeExtensionsOnlyCallActiveObjects) {
  const auto ring = [] { ++Bell::rings; };
  InvokeExtensions::InvokeFrame(bell, ring, 0);
  // A wait of 0 frames calls the function at once.
  EXPECT_EQ(Bell::rings, 1);
  InvokeExtensions::InvokeFrame(bell, ring, 3);
  stage.Step(2);
  EXPECT_EQ(Bell::rings, 1);
  stage.Step(2);
  EXPECT_EQ(Bell::rings, 2);
  InvokeExtensions::Invoke(bell, ring, 0.1f);
  // Switching the object off drops the waiting call for good; switching it on again doesn't bring
  // it back.
  bell->Owner().SetActive(false);
  EXPECT_FALSE(InvokeExtensions::Invoke(bell, ring, 0).Running());
  bell->Owner().SetActive(true);
  stage.Run(0.3f);
  EXPECT_EQ(Bell::rings, 2);
}

TEST_F(InvokeHelperTest, WaitingForAConditionHasATimeLimit) {
  const auto ring = [] { ++Bell::rings; };
  const auto never = [] { return false; };
  bool ready = true;
  CoroutineExtentions::ExecuteWhen(bell, [&] { return ready; }, ring);
  CoroutineExtentions::ExecuteDelay(bell, 0, ring);
  // A condition that already holds and a delay of 0 both call the function immediately.
  EXPECT_EQ(Bell::rings, 2);
  CoroutineExtentions::ExecuteNextFrame(bell, ring);
  EXPECT_EQ(Bell::rings, 2);

  int late = 0;
  // The time limit runs on although game time stands still: nothing at 1.9 seconds, the late call
  // by 2.1.
  Time::SetScale(0);
  CoroutineExtentions::ExecuteWhen(bell, never, ring, 2, [&] { ++late; });
  stage.Run(1.9f);
  EXPECT_EQ(late, 0);
  stage.Run(0.2f);
  EXPECT_EQ(late, 1);
  // The third ring comes from ExecuteNextFrame(); running out of time doesn't call ring.
  EXPECT_EQ(Bell::rings, 3);
}

}  // namespace
}  // namespace QX::Vesk::Core
