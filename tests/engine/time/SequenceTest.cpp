/*
 * Tests sequences, which play tweens and callbacks on a common timeline. Callbacks made by Note()
 * append words to `notes`, so a single string shows which events fired and in which order, while
 * the positions of the ball and the cup show how far the tweens have come. Several tests repeat
 * their cases at a high time scale, where one step covers many events or even the whole sequence.
 * The order of events must be the same there as at normal speed.
 */
#include <gtest/gtest.h>

#include "engine/play/Stage.h"
#include "engine/time/Time.h"
#include "engine/time/Tween.h"

using namespace engine;

namespace {

class SequenceTest : public testing::Test {
 protected:
  // The text is captured by value because the callback runs long after this call. It refers to the
  // fixture for `notes`.
  std::function<void()> Note(std::string text) {
    return [this, text] { notes += text + " "; };
  }
  std::string TakeNotes() { return std::exchange(notes, {}); }
  // Linear movement keeps the expected positions simple: half the time is half the way.
  Tween X(float to, float seconds = 1) { return tween::MoveX(ball, to, seconds).SetEase(Ease::Linear); }
  Tween Y(float to, float seconds = 1) { return tween::MoveY(ball, to, seconds).SetEase(Ease::Linear); }

  Stage stage;
  SceneObject* ball = stage.Add("Ball");
  SceneObject* cup = stage.Add("Cup");
  std::string notes;
};

}  // namespace

TEST_F(SequenceTest, PartsPlayInOrderAtAnyTimeScale) {
  const auto make = [&] {
    ball->SetPosition(Vec3{});
    Sequence inner = Sequence::Create().Append(tween::Scale(ball, 2, 0.5f).OnComplete(Note("big")));
    inner.AppendCallback(Note("inner"));
    inner.OnComplete(Note("innerEnd"));
    // With the prepended parts, which shift everything else by 0.2 seconds, y goes to -1 from 0 to
    // 0.1, x to 1 from 0.2 to 1.2, and y to 1 from 0.45 to 0.95. "inserted" comes at 0.8 and
    // "turn" at 1.2. After the interval, x jumps to 0 at 1.7 and reaches 3 at 2.7, while `inner`
    // plays from 1.7 to 2.2.
    return Sequence::Create()
        .Append(X(1).OnStart(Note("x")).OnComplete(Note("xEnd")))
        .Join(Y(1, 0.5f).SetDelay(0.25f).OnStart(Note("y")).OnComplete(Note("yEnd")))
        .AppendCallback(Note("turn"))
        .AppendInterval(0.5f)
        .Append(X(0, 0))
        .Append(X(3).OnStart(Note("x2")))
        .Join(inner)
        .InsertCallback(0.6f, Note("inserted"))
        .PrependInterval(0.1f)
        .Prepend(Y(-1, 0.1f))
        .AppendCallback(Note("last"))
        .OnComplete(Note("end"));
  };
  const std::string expected = "x y inserted yEnd xEnd turn x2 big inner innerEnd last end ";
  for (float scale : {1.0f, 7.0f, 1000.0f}) {
    Tween t = make();
    EXPECT_NEAR(t.Duration(), 2.7f, 1e-5f);
    Time::SetScale(scale);
    if (scale == 1) {
      stage.Run(0.7f);
      // At 0.7 seconds x has moved for 0.5 of its 1 second, and y for 0.25 of its 0.5 seconds.
      EXPECT_NEAR(ball->Position().x, 0.5f, 0.01f);
      EXPECT_NEAR(ball->Position().y, 0, 0.01f);  // half way from -1 to 1
      stage.Run(0.7f);
      EXPECT_NEAR(ball->Position().x, 1, 0.01f);
    }
    // Makes 2.8 seconds in all at scale 1, just over the duration of 2.7. The higher scales go far
    // beyond the end, which must neither repeat nor lose events.
    stage.Run(1.4f);
    EXPECT_EQ(TakeNotes(), expected) << scale;
    EXPECT_EQ(ball->Position(), (Vec3{3, 1, 0})) << scale;
  }
  Time::SetScale(1);
  // Completing a sequence that hasn't played yet still fires all events, in the order of the
  // timeline.
  make().Complete();
  EXPECT_EQ(TakeNotes(), expected);
}

TEST_F(SequenceTest, SequencesRepeatAccordingToTheirLoopKind) {
  // A round lasts 2 seconds: x moves, "mid" follows at 1 second, then y moves. On the way back,
  // Yoyo repeats only the plain callback "mid", not the start and completion notes of the tweens.
  // Incremental starts each round where the last one ended, so after 4.5 seconds x is 2 + 0.5 and
  // y is 2.
  const struct { LoopKind kind; float seconds; Vec3 at; const char* notes; } cases[] = {
      {LoopKind::Restart, 2.5f, {0.5f, 0}, "up mid top up "},
      {LoopKind::Restart, 4.5f, {0.5f, 0}, "up mid top up mid top up "},
      {LoopKind::Yoyo, 2.5f, {1, 0.5f}, "up mid top "},
      {LoopKind::Yoyo, 3.5f, {0.5f, 0}, "up mid top mid "},
      {LoopKind::Yoyo, 5.5f, {1, 0.5f}, "up mid top mid up mid "},
      {LoopKind::Incremental, 2.5f, {1.5f, 1}, "up mid top up "},
      {LoopKind::Incremental, 4.5f, {2.5f, 2}, "up mid top up mid top up "},
  };
  for (auto& c : cases) {
    for (float scale : {1.0f, 30.0f}) {
      ball->SetPosition(Vec3{});
      Time::SetScale(scale);
      Sequence t = Sequence::Create().Append(X(1).OnStart(Note("up"))).AppendCallback(Note("mid"));
      t.Append(Y(1).OnComplete(Note("top"))).SetLoops(-1, c.kind);
      // At scale 30 a step covers half a second, so 2.5 seconds take 5 steps instead of 150.
      stage.Step(static_cast<int>(std::lround(c.seconds * 60 / scale)));
      EXPECT_LT(Distance(ball->Position(), c.at), 0.01f) << static_cast<int>(c.kind) << " " << c.seconds << " " << scale;
      EXPECT_EQ(TakeNotes(), c.notes) << static_cast<int>(c.kind) << " " << c.seconds << " " << scale;
      t.Restart();
      EXPECT_EQ(ball->Position(), Vec3());
      // The sequence loops forever, so without this it would go on moving the ball in the next
      // case.
      t.Kill();
    }
  }
}

TEST_F(SequenceTest, IncrementalRoundsContinueFromTheLast) {
  // Each round moves x to 2 and back, so the next one begins at 0 again. y grows by 1.
  Sequence::Create().Append(X(2)).Append(X(0)).Join(tween::MoveBy(ball, {0, 1}, 1)).SetLoops(3, LoopKind::Incremental);
  stage.Run(5);
  // 5 seconds are two rounds of 2 seconds and the first half of the third, where x has just
  // reached 2.
  EXPECT_NEAR(ball->Position().x, 2, 0.01f);
  stage.Run(1);
  EXPECT_LT(Distance(ball->Position(), {0, 3, 0}), 1e-3f);
}

TEST_F(SequenceTest, SequencesCanBeControlledThroughTheirTargets) {
  const auto own = [&] {
    ball->SetPosition(Vec3{});
    return Sequence::Create()
        .Append(Sequence::Create().Append(X(1)).OnComplete(Note("inner")))
        .AppendCallback(Note("callback"))
        .OnComplete(Note("complete")).OnKill(Note("kill"));
  };
  // Here the two tweens have different targets, so the ball's part can end while the cup's part
  // goes on.
  const auto shared = [&] {
    cup->SetPosition(Vec3{});
    return Sequence::Create().Append(X(1).OnComplete(Note("ball"))).Join(tween::MoveX(cup, 1, 1).OnComplete(Note("cup")))
        .OnComplete(Note("complete"));
  };

  // Killing the ball's tweens ends the whole sequence, as it has no other target.
  own();
  stage.Run(0.5f);
  EXPECT_TRUE(tween::IsTweening(ball));
  // The ball's tween is two sequences deep, but the outermost sequence counts as one.
  EXPECT_EQ(tween::Kill(ball), 1);
  EXPECT_FALSE(tween::IsTweening(ball));
  stage.Run(2);
  EXPECT_EQ(TakeNotes(), "kill ");
  EXPECT_NEAR(ball->Position().x, 0.5f, 0.01f);

  own();
  EXPECT_EQ(tween::Complete(ball), 1);
  // Completing by target reaches the outer sequence too, and the inner one finishes before the
  // callback behind it.
  EXPECT_EQ(TakeNotes(), "inner callback complete kill ");
  EXPECT_EQ(ball->Position().x, 1);

  for (bool complete : {false, true}) {
    ball->SetPosition(Vec3{});
    Tween t = shared();
    stage.Run(0.5f);
    EXPECT_EQ(tween::Kill(ball, complete), 1);
    EXPECT_EQ(TakeNotes(), complete ? "ball " : "");
    EXPECT_NEAR(ball->Position().x, complete ? 1 : 0.5f, 0.01f);
    // Puts the ball where no tween would, so any further movement by the sequence would show.
    ball->SetPosition(Vec3{9, 0});
    stage.Run(0.5f);
    EXPECT_EQ(ball->Position().x, 9);  // the sequence doesn't move the ball any more
    EXPECT_EQ(cup->Position().x, 1);
    EXPECT_EQ(TakeNotes(), "cup complete ");
  }

  Tween t = shared();
  tween::Kill(ball);
  tween::Kill(cup);
  // Once the tweens of both targets are killed, nothing is left to play and the sequence ends as
  // well.
  EXPECT_FALSE(t.IsActive());

  t = shared();
  // Pausing through one target holds the whole sequence, and playing through the other resumes it.
  tween::Pause(cup);
  stage.Run(2);
  EXPECT_TRUE(t.IsActive() && !t.IsPlaying());
  tween::Play(ball);
  stage.Run(1);
  EXPECT_EQ(TakeNotes(), "ball cup complete ");

  int id = 0;
  // The address of `id` serves as the key, not its value.
  tween::Delayed(1, Note("never")).SetId(&id);
  EXPECT_EQ(tween::Kill(&id), 1);
  EXPECT_EQ(tween::Kill(nullptr), 0);
}

TEST_F(SequenceTest, CallbacksMayChangeTheirOwnSequence) {
  Sequence s;
  // Each action runs as a callback between the tweens noted as "a" and "b", while the sequence is
  // being played. Complete() still runs "c", whereas CompleteAll() followed by KillAll() skips it
  // but reaches "end". The added parts take 20 * 0.1 = 2 more seconds, and "end" must wait for
  // them.
  const struct { const char* name; std::function<void()> act; const char* notes; } cases[] = {
      {"kill", [&] { s.Kill(); }, "a "},
      {"kill by target", [&] { tween::Kill(ball); }, "a "},
      {"complete", [&] { s.Complete(); }, "a b c end "},
      {"complete and kill all", [&] { tween::CompleteAll(); tween::KillAll(); }, "a b end "},
      {"add", [&] { for (int i = 0; i < 20; ++i) s.Append(X(5, 0.1f)); s.AppendCallback(Note("d")); }, "a b c d end "},
      {"destroy", [&] { Destroy(std::exchange(ball, stage.Add("Ball"))); }, "a "},
  };
  for (float scale : {1.0f, 500.0f})
    for (auto& c : cases) {
      // At scale 500 a step covers more than 8 seconds, so the action happens in the middle of a
      // step that would otherwise play everything.
      Time::SetScale(scale);
      s = Sequence::Create().Append(X(1).OnComplete(Note("a"))).AppendCallback(c.act).Append(X(2).OnComplete(Note("b")));
      s.AppendCallback(Note("c")).OnComplete(Note("end"));
      stage.Run(5);
      EXPECT_EQ(TakeNotes(), c.notes) << c.name << " " << scale;
      EXPECT_FALSE(s.IsActive());
    }
}

TEST_F(SequenceTest, InvalidPartsAreRefused) {
  Sequence s = Sequence::Create();
  Tween x = X(1);
  s.Append(s).Append(x).Append(x).Append(Tween()).Append(Y(1).SetLoops(-1));
  x.SetDelay(5);
  // The delay set after x was appended has no effect on the sequence, or the duration would be
  // longer than 2.
  EXPECT_EQ(s.Duration(), 2);
  EXPECT_EQ(stage.TakeLog().size(), 4u);
  s.OnComplete(Note("end"));
  stage.Run(2);
  EXPECT_EQ(TakeNotes(), "end ");
  // A sequence without parts still completes, in the first step.
  Sequence::Create().OnComplete(Note("empty"));
  stage.Step();
  EXPECT_EQ(TakeNotes(), "empty ");
}
