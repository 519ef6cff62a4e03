/*
 * Checks the life of a tween: when it starts, repeats and ends, which callbacks it calls in which
 * order, and what its handle may do at any stage. Most tests tween the plain number `value`,
 * collect callbacks as words in `notes`, and step the stage by hand. `TakeNotes` empties the
 * notes, so each check covers what happened since the previous one. The later tests end, replace
 * or break tweens from within their own callbacks.
 */
#include "engine/time/Tween.h"

#include <gtest/gtest.h>

#include <stdexcept>

#include "engine/play/Stage.h"
#include "engine/time/Time.h"

using namespace engine;

namespace {

class TweenTest : public testing::Test {
 protected:
  /// Returns a tween that changes `value` evenly to `to`.
  Tween Number(float to = 1, float seconds = 1) {
    // With a linear ease over one second from 0 to 1, `value` equals the seconds played, which
    // makes the expected numbers below easy to read.
    return tween::Value([this] { return value; }, [this](float v) { value = v; }, to, seconds).SetEase(Ease::Linear);
  }
  std::function<void()> Note(std::string text) {
    return [this, text] { notes += text + " "; };
  }
  std::string TakeNotes() { return std::exchange(notes, {}); }

  Stage stage;
  SceneObject* ball = stage.Add("Ball");
  float value = 0;
  std::string notes;
};

}  // namespace

TEST_F(TweenTest, ATweenEndsOnTimeExactlyAtItsGoal) {
  for (float seconds : {0.1f, 0.15f, 0.3f, 0.55f, 0.7f, 1.2f, 2.0f}) {
    Tween move = tween::Move(ball, {0.1f, 0.7f, 3}, seconds);
    ball->SetPosition(Vec3{5, 5, 5});  // the tween reads its starting value when it starts, not when it is created
    // Rounds instead of truncating, as a product such as 0.55f * 60 may fall just below the whole
    // number. 0.3 s gives 18 steps: after 17 the tween must still be playing, and after the 18th
    // it must be over.
    const int steps = static_cast<int>(std::lround(seconds * 60));
    stage.Step(steps - 1);
    EXPECT_TRUE(move.IsPlaying()) << seconds;
    EXPECT_NE(ball->Position(), (Vec3{0.1f, 0.7f, 3})) << seconds;
    stage.Step();
    EXPECT_TRUE(move.IsComplete() && !move.IsActive()) << seconds;
    EXPECT_EQ(ball->Position(), (Vec3{0.1f, 0.7f, 3})) << seconds;
  }
}

TEST_F(TweenTest, RoundsRepeatAccordingToTheirLoopKind) {
  // After 1.25 s the second round is a quarter done: Restart is at 0.25, Yoyo on its way back at
  // 0.75, and Incremental, which goes on from 1 to 2, at 1.25. Two Yoyo rounds end at 0, where
  // they began. With -1 loops a tween has no end.
  const struct { LoopKind kind; int loops; float seconds, at; bool over; } cases[] = {
      {LoopKind::Restart, 3, 1.25f, 0.25f, false},     {LoopKind::Restart, 3, 3, 1, true},
      {LoopKind::Yoyo, 3, 1.25f, 0.75f, false},        {LoopKind::Yoyo, 2, 2, 0, true},
      {LoopKind::Yoyo, 3, 3, 1, true},                 {LoopKind::Yoyo, -1, 100.5f, 0.5f, false},
      {LoopKind::Incremental, 3, 1.25f, 1.25f, false}, {LoopKind::Incremental, 3, 3, 3, true},
  };
  for (auto& c : cases) {
    value = 0;
    int rounds = 0;
    Tween t = Number().SetLoops(c.loops, c.kind).OnStepComplete([&] { ++rounds; });
    stage.Run(c.seconds);
    EXPECT_NEAR(value, c.at, 1e-3f) << static_cast<int>(c.kind) << " after " << c.seconds;
    EXPECT_EQ(t.IsComplete(), c.over);
    EXPECT_EQ(rounds, static_cast<int>(c.seconds));
    // The endless case would otherwise go on writing `value` in later rounds, and call back into a
    // `rounds` that no longer exists.
    t.Kill();
    EXPECT_FALSE(t.IsActive());
  }
}

TEST_F(TweenTest, TweensCanBeRelativeReversedDelayedOrCurved) {
  value = 10;
  Number(5).SetRelative();
  stage.Run(0.5f);
  EXPECT_NEAR(value, 12.5f, 1e-3f);
  stage.Run(0.5f);
  EXPECT_EQ(value, 15);

  Number(5).SetReversed().SetDelay(0.5f).OnStart(Note("start"));
  stage.Step();
  EXPECT_EQ(value, 5);  // jumps to 5 immediately, even before the delay
  EXPECT_EQ(TakeNotes(), "");
  stage.Run(1);
  EXPECT_EQ(TakeNotes(), "start ");
  // About 0.52 s of the way from 5 to 15 have passed since the delay, as the single step above
  // counts too: hence roughly 10.2 and the wide tolerance.
  EXPECT_NEAR(value, 10, 0.2f);
  stage.Run(0.5f);
  EXPECT_EQ(value, 15);

  value = 0;
  Number().SetEase(Curve({{0, 0}, {0.5f, 2}, {1, 1}}));
  stage.Run(0.5f);
  // The curve is at 2 in the middle, so the value goes beyond its goal of 1 before it returns.
  EXPECT_NEAR(value, 2, 0.01f);
}

TEST_F(TweenTest, RealTimeTweensIgnoreTheTimeScale) {
  Number();
  float real = 0;
  tween::Value([&] { return real; }, [&](float v) { real = v; }, 1, 1).SetRealTime().SetEase(Ease::Linear);
  tween::Delayed(0, Note("now"));
  Time::SetScale(0);
  stage.Run(0.5f);
  EXPECT_EQ(value, 0);
  EXPECT_NEAR(real, 0.5f, 1e-4f);
  // Even a delay of 0 needs game time to move on, so the note waits until the scale is no longer
  // 0.
  EXPECT_EQ(TakeNotes(), "");
  Time::SetScale(2);
  stage.Run(0.25f);
  // 0.25 s at double speed are 0.5 s of game time.
  EXPECT_NEAR(value, 0.5f, 1e-4f);
  EXPECT_EQ(TakeNotes(), "now ");
}

TEST_F(TweenTest, CallbacksComeInOrderAndHandlesControlTweens) {
  const auto make = [&] {
    value = 0;
    Tween t = Number().SetLoops(2).OnStart(Note("start")).OnStepComplete(Note("step"));
    return t.OnComplete(Note("complete")).OnKill(Note("kill"));
  };
  make();
  stage.Run(3);
  EXPECT_EQ(TakeNotes(), "start step step complete kill ");

  Tween t = make();
  t.Complete();  // before its first step
  EXPECT_EQ(value, 1);
  // Completing skips to the end in one go: "step" is noted once, although the tween has two
  // rounds.
  EXPECT_EQ(TakeNotes(), "start step complete kill ");

  t = make();
  stage.Run(0.25f);
  t.Pause();
  stage.Run(1);
  EXPECT_NEAR(value, 0.25f, 1e-3f);
  EXPECT_TRUE(t.IsActive() && !t.IsPlaying());
  t.GoTo(1.5f, true);
  // 1.5 s is the middle of the second round, so the value is 0.5 again.
  EXPECT_NEAR(value, 0.5f, 1e-3f);
  t.GoTo(0.5f);
  value = 7;
  t.Restart();
  // Restart goes back to the starting value that was read at first, not to the 7 set from outside.
  EXPECT_EQ(value, 0);
  stage.Run(0.5f);
  TakeNotes();
  t.Kill();
  EXPECT_EQ(TakeNotes(), "kill ");
  EXPECT_NEAR(value, 0.5f, 1e-3f);
  // Calls on an ended tween, or on an empty handle, do nothing and leave no notes.
  t.Kill(true);
  t.Complete();
  t.Restart();
  Tween().SetDelay(1).Kill();
  stage.Run(1);
  EXPECT_EQ(TakeNotes(), "");
}

TEST_F(TweenTest, TweensEndSilentlyWhenTheirTargetIsDestroyed) {
  ball->SetActive(false);
  tween::MoveX(ball, 1, 1).OnComplete(Note("slept"));
  stage.Run(1);
  EXPECT_EQ(TakeNotes(), "slept ");

  SceneObject* doomed = stage.Add("Doomed");
  Tween t = tween::MoveX(doomed, 1, 1).OnComplete(Note("complete")).OnKill(Note("kill"));
  // `SetTarget` ties this tween to the object's life, although it only changes a number of the
  // fixture.
  Tween number = Number().SetTarget(doomed).OnComplete(Note("complete"));
  Sequence::Create().Append(tween::MoveY(doomed, 1, 1)).AppendCallback(Note("callback")).OnComplete(Note("complete"));
  Tween last = tween::MoveX(doomed, 1, 1).OnComplete(Note("last wish"));
  stage.Step();
  DestroyNow(doomed);
  last.Complete();  // still works until the object's memory is freed
  EXPECT_EQ(TakeNotes(), "last wish ");
  stage.Step();
  tween::CompleteAll();
  EXPECT_FALSE(t.IsActive() || number.IsActive());
  stage.Run(2);
  EXPECT_EQ(TakeNotes(), "");
  EXPECT_TRUE(stage.TakeLog().empty());
}

TEST_F(TweenTest, ACallbackMayCompleteAndKillAllTweens) {
  // `self` ends all tweens, as a loading screen does when it covers the place.
  Tween endless = Number(1, 0.1f).SetLoops(-1, LoopKind::Yoyo).OnComplete(Note("never")).OnKill(Note("endless"));
  Tween self = tween::Delayed(0.2f, [&] {
    notes += "white ";
    // A delayed call counts as ended before its callback runs, so completing it here can't call
    // the callback again.
    EXPECT_FALSE(self.IsActive());
    self.Complete();
    tween::CompleteAll();
    EXPECT_TRUE(endless.IsActive());
    tween::KillAll();
  });
  tween::MoveX(ball, 3, 1).OnComplete([&] {
    notes += "ball ";
    Number(1, 5).OnComplete(Note("never")).OnKill(Note("newborn"));
    tween::CompleteAll();  // completes even the new tween, so the note "never" is expected
  });
  Sequence::Create().Append(tween::MoveY(ball, 4, 1)).AppendCallback(Note("passed over")).OnComplete(Note("sequence"));
  Tween gone = tween::MoveX(stage.Add("Gone"), 1, 1).OnComplete(Note("gone"));
  DestroyNow(stage.Add("Other"));
  stage.Run(0.5f);
  // The nested `CompleteAll` in the ball's callback finishes the sequence, "Gone" and the new
  // tween before the outer call goes on. The sequence skips its appended callback, and the endless
  // tween has no end to complete, so only `KillAll` ends it.
  EXPECT_EQ(TakeNotes(), "white ball sequence gone never newborn endless ");
  EXPECT_EQ(ball->Position(), (Vec3{3, 4, 0}));
  EXPECT_EQ(tween::KillAll(), 0);
}

TEST_F(TweenTest, ACallbackMayChangeItsOwnTween) {
  Tween t;
  const struct { const char* name; std::function<void()> act; float at; const char* notes; } cases[] = {
      {"kill", [&] { t.Kill(); }, 0.5f, "kill "},
      {"complete", [&] { t.Complete(); }, 1, "complete kill "},
      {"replace", [&] { t.OnUpdate(Note("new")).OnComplete(nullptr); t.GoTo(1); }, 1, "new kill "},
      {"throw", [&] { throw std::runtime_error("oops"); }, 1, "complete kill "},
  };
  for (auto& c : cases) {
    value = 0;
    bool acted = false;
    t = Number().SetTarget(ball).OnComplete(Note("complete")).OnKill(Note("kill"));
    // `acted` is set before the call, because `act` may update the tween and so get here again.
    t.OnUpdate([&] { if (value > 0.49f && !std::exchange(acted, true)) c.act(); });
    stage.Run(2);
    EXPECT_NEAR(value, c.at, 0.01f) << c.name;
    EXPECT_EQ(TakeNotes(), c.notes) << c.name;
  }
  // An exception from a callback is logged under the target's path, and the tween runs on to its
  // goal.
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{"/Ball: tween.OnUpdate: oops"});

  // A tween whose setter throws is ended, or it would throw in every step.
  t = tween::Value([] { return 0.0f; }, [](float) { throw std::runtime_error("gone"); }, 1, 1).SetLoops(-1);
  stage.Step(3);
  EXPECT_FALSE(t.IsActive());
  EXPECT_EQ(stage.TakeLog().size(), 1u);
}
