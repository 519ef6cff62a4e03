/*
 * Tests clips, the state machine of animators and flip books by advancing a stage in steps of 1/60
 * second. Most clips move x in a straight line over one second, so x tells which moment of which
 * clip is applied. A listener on the same object notes the methods that clips call, in order.
 */
#include <gtest/gtest.h>

#include "engine/drawing/Animation.h"
#include "engine/drawing/FlipBook.h"
#include "engine/play/Stage.h"
#include "engine/time/Time.h"

using namespace engine;

namespace {

/// Has methods that animation clips can call, and notes the calls.
class Listener : public Component {
  DESCRIBED(Listener, Component, "Listener")
 public:
  void Hear(std::string text) {
    heard += text;
    // Restarts the player from within one of its own calls, which the player must endure.
    if (text == "again") Get<ClipPlayer>()->Play();
  }
  void Count(int by) { heard += std::to_string(by); }
  std::string Take() { return std::exchange(heard, {}); }

 private:
  std::string heard;
};
// Clips name their methods as text, so these are the names under which they are found.
void Listener::Describe(Description& d) { d("Hear", &Listener::Hear)("Count", &Listener::Count); }

/// Returns a clip that moves the object at `path` from x = 0 to `to` in one second.
std::shared_ptr<AnimationClip> Slide(WrapMode wrap, float to = 1, std::string path = {}) {
  auto clip = std::make_shared<AnimationClip>();
  clip->wrap = wrap;
  // An empty path means the player's own object, other paths a child such as "Lamp".
  clip->tracks = {{std::move(path), AnimatedValue::X, Curve::Line(0, to)}};
  return clip;
}

struct ClipTest : testing::Test {
  Stage stage;
  SceneObject* object = stage.Add("Door");
  ClipPlayer* player = object->Add<ClipPlayer>();
  Listener* listener = object->Add<Listener>();
  float X() const { return object->LocalPosition().x; }
};

TEST_F(ClipTest, TheWrapModeDecidesWhatFollowsTheEnd) {
  // `at`: x after 0.5, 1, 1.25 and 2.25 seconds. `playing`: whether the clip plays after 2.25 seconds.
  struct Case { WrapMode wrap; float at[4]; bool playing; };
  for (auto& c : {Case{WrapMode::Once, {0.5f, 1, 1, 1}, false}, Case{WrapMode::ClampForever, {0.5f, 1, 1, 1}, true},
                  Case{WrapMode::Loop, {0.5f, 0, 0.25f, 0.25f}, true}, Case{WrapMode::PingPong, {0.5f, 1, 0.75f, 0.25f}, true}}) {
    const std::string name = NameOf(c.wrap);
    player->AddClip(Slide(c.wrap), name);
    ASSERT_TRUE(player->Play(name));
    // These add up to 30, 60, 75 and 135 steps, the four moments of `at`.
    const int steps[] = {30, 30, 15, 60};
    for (int i = 0; i < 4; ++i) {
      stage.Step(steps[i]);
      // Where a loop begins again, x may be 0 or 1.
      EXPECT_NEAR(std::remainder(X() - c.at[i], c.wrap == WrapMode::Loop ? 1.0f : 100.0f), 0, 1e-3) << name << i;
    }
    EXPECT_EQ(player->IsPlaying(), c.playing) << name;
    // A clip that ended by itself is back at time 0.
    EXPECT_EQ(player->Find(name)->time > 0, c.playing);
  }
  EXPECT_FALSE(player->Play("Unknown"));

  auto* back = player->Find("Once");
  back->speed = -2;
  // Play keeps this time, so the clip runs backwards from its end. At speed -2, 15 steps cover
  // half a second of it.
  back->SetNormalizedTime(1);
  player->Play("Once");
  stage.Step(15);
  EXPECT_NEAR(X(), 0.5f, 1e-3);
  stage.Step(15);
  EXPECT_FALSE(player->IsPlaying());
  EXPECT_NEAR(X(), 0, 1e-3);
}

TEST_F(ClipTest, AClipMakesItsCallsOnceEachRound) {
  auto clip = Slide(WrapMode::Once);
  // Deliberately not in order of time, as the calls must be made in the order in which the clip
  // passes them. Count receives the 7.
  clip->calls = {{1, "Hear", "c"}, {0, "Hear", "a"}, {0.5f, "Count", "", 7.0f}};
  player->AddClip(clip, "Clip");
  struct Case { WrapMode wrap; float speed; int steps; std::string heard; };
  for (auto& c : std::vector<Case>{{WrapMode::Once, 1, 60, "a7c"},
                                   {WrapMode::Once, 1, 29, "a"},
                                   {WrapMode::Once, 90, 1, "a7c"},        // the whole clip passes in a single step
                                   {WrapMode::ClampForever, 1, 200, "a7c"},
                                   {WrapMode::Loop, 1, 135, "a7ca7ca"},
                                   {WrapMode::Loop, 135, 1, "a7ca7ca"},
                                   {WrapMode::PingPong, 1, 195, "a7c7a7c"}}) {
    // The player shares this clip, so the change also applies to it.
    clip->wrap = c.wrap;
    player->Stop();
    player->Find()->speed = c.speed;
    player->Play();
    stage.Step(c.steps);
    EXPECT_EQ(listener->Take(), c.heard) << NameOf(c.wrap) << " at speed " << c.speed;
  }

  // A method that the clip calls at its end may restart the clip.
  player->Stop();
  player->Find()->speed = 1;
  clip->wrap = WrapMode::Once;
  clip->calls = {{1, "Hear", "again"}, {0.5f, "Nobody", ""}};
  player->Play();
  // The clip ends after 60 steps and restarts itself, so 10 steps of the second round remain.
  stage.Step(70);
  EXPECT_TRUE(player->IsPlaying());
  EXPECT_NEAR(X(), 10 / 60.0f, 1e-3);
  ASSERT_EQ(stage.TakeLog().size(), 1u);  // warns that there is no method "Nobody"
}

TEST_F(ClipTest, ClipsCanBeQueuedAndCrossFaded) {
  auto* lamp = stage.Add("Lamp", {}, object);
  player->AddClip(Slide(WrapMode::Once), "doors/Open");
  player->AddClip(Slide(WrapMode::Loop, 10), "Swing");
  player->AddClip(Slide(WrapMode::ClampForever, 5, "Lamp"), "Lamp");
  // The part after the slash is enough to find "doors/Open".
  player->Play("Open");
  player->Queue("Swing");
  stage.Step(59);
  EXPECT_TRUE(player->IsPlaying("Open"));
  // Of the 90 steps so far, Open took 60. Swing has had 30, half of its way to 10.
  stage.Step(31);
  EXPECT_TRUE(player->IsPlaying("Swing"));
  EXPECT_NEAR(X(), 5, 1e-2);

  // Half way through a cross-fade, both clips count half.
  player->Find("Swing")->speed = 0;
  player->AddClip(Slide(WrapMode::ClampForever, 0), "Rest");
  player->CrossFade("Rest", 1);
  stage.Step(30);
  EXPECT_NEAR(X(), 2.5f, 0.1f);
  stage.Step(30);
  EXPECT_NEAR(X(), 0, 0.1f);
  EXPECT_FALSE(player->IsPlaying("Swing"));

  // Sample() applies one moment of a clip. Stop() doesn't undo that.
  player->Play("Lamp");
  // 0.4 of the way to 5 is 2, which the lamp must keep after Stop.
  player->Find("Lamp")->SetNormalizedTime(0.4f);
  player->Sample();
  player->Stop();
  EXPECT_NEAR(lamp->LocalPosition().x, 2, 1e-3);
}

TEST_F(ClipTest, AnAnimatorFollowsItsStateMachine) {
  using Test = StateMachine::Test;
  auto machine = std::make_shared<StateMachine>();
  auto greet = Slide(WrapMode::Once, 7);
  greet->calls = {{1, "Hear", "hello"}};
  // The 2 is the speed of Walk: 15 steps count as half a second, which is 1.5 of the way to 3.
  machine->states = {{"Idle", Slide(WrapMode::Loop, 1)}, {"Walk", Slide(WrapMode::Loop, 3), 2}, {"Greet", greet}};
  // An empty first name stands for any state. The rule from Greet to Idle has no condition and
  // applies when Greet has ended, which is why Greet is still current after exactly 60 steps.
  machine->rules = {{"", "Greet", "greet", Test::Triggered},
                    {"Greet", "Idle", ""},
                    {"Idle", "Walk", "speed", Test::Above, 0.5f},
                    {"Walk", "Idle", "speed", Test::Below, 0.5f}};
  auto* animator = object->Add<Animator>();
  animator->machine = machine;
  stage.Step(30);
  EXPECT_EQ(animator->State(), "Idle");
  EXPECT_NEAR(X(), 0.5f, 1e-3);
  animator->SetNumber("speed", 1);
  stage.Step(15);
  EXPECT_EQ(animator->State(), "Walk");
  EXPECT_NEAR(X(), 1.5f, 1e-3);
  animator->SetTrigger("greet");
  stage.Step(60);
  EXPECT_EQ(animator->State(), "Greet");
  EXPECT_NEAR(X(), 7, 1e-3);
  EXPECT_EQ(listener->Take(), "hello");
  // After Greet, the animator changes to Idle and immediately on to Walk, as `speed` is still 1.
  stage.Step();
  EXPECT_EQ(animator->State(), "Walk");
  // The trigger was used up by the change to Greet; otherwise Greet would start again.
  EXPECT_EQ(animator->Number("greet"), 0);

  animator->Play("Greet", 0.5f);
  // Applies the pose without letting time pass: half of 7.
  animator->Evaluate(0);
  EXPECT_NEAR(X(), 3.5f, 1e-3);
}

TEST_F(ClipTest, AFlipBookShowsItsFramesInTurn) {
  auto* renderer = object->Add<PictureRenderer>();
  auto* book = object->Add<FlipBook>();
  for (int i = 0; i < 3; ++i) book->frames.push_back(std::make_shared<Picture>());
  book->framesPerSecond = 10;
  // At 10 frames per second, a frame lasts 6 steps and a round 18. The 7 further steps reach the
  // second frame.
  stage.Step(18 + 7);
  EXPECT_EQ(book->Frame(), 1);
  EXPECT_EQ(renderer->picture, book->frames[1]);
  book->loop = false;
  // The book reports its end in step 18, and Stop then leaves the last frame visible.
  book->OnFinished.Add(book, &FlipBook::Stop);
  book->Play();
  stage.Step(17);
  EXPECT_TRUE(book->IsPlaying());
  stage.Step();
  EXPECT_FALSE(book->IsPlaying());
  EXPECT_EQ(book->Frame(), 2);
}

}  // namespace
