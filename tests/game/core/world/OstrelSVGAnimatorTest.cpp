/*
 * Checks how OstrelSVGAnimator runs through its frames: how often each mode repeats, which frame
 * stays visible, which events are sent, and how tapping or a new frame rate changes the progress.
 * The fixture writes the events into the text heard and the frame numbers into shown, while
 * Shown() finds the picture that is really displayed.
 */
#include <gtest/gtest.h>

#include <string>

#include "engine/play/Stage.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {

/// Plays nine frames in half a second, at the standard rate.
struct OstrelSVGAnimatorTest : testing::Test {
  OstrelSVGAnimatorTest() {
    std::vector<std::shared_ptr<Picture>> frames(9);
    // Each frame gets a picture of its own, because Shown() tells them apart by their pointers.
    for (auto& frame : frames) frame = std::make_shared<Picture>();
    animator->SetFrames(frames);
    // Switched off before the first step, so nothing plays until a test asks for it.
    animator->playOnAwake = false;
    animator->OnPlay.Add(this, &OstrelSVGAnimatorTest::OnPlay);
    animator->OnStop.Add(this, &OstrelSVGAnimatorTest::OnStop);
    animator->OnComplete.Add(this, &OstrelSVGAnimatorTest::OnComplete);
    animator->OnFrameChange.Add(this, &OstrelSVGAnimatorTest::OnFrameChange);
    stage.Step();
  }
  void OnPlay() { heard += "play "; }
  void OnStop() { heard += "stop "; }
  void OnComplete() { heard += "complete "; }
  void OnFrameChange(OstrelSVGAnimator*, int frame) { shown += std::to_string(frame); }
  // Gives -1 if the displayed picture is none of the frames.
  int Shown() const {
    for (size_t i = 0; i < animator->Frames().size(); ++i)
      if (animator->Frames()[i] == picture->picture) return static_cast<int>(i);
    return -1;
  }

  Stage stage;
  SceneObject* lid = stage.Add("Lid");
  PictureRenderer* picture = lid->Add<PictureRenderer>();
  OstrelSVGAnimator* animator = lid->Add<OstrelSVGAnimator>();
  std::string heard, shown;
};

TEST_F(OstrelSVGAnimatorTest, EachModePlaysTheRightNumberOfTimes) {
  // loops counts the repeats after the first pass: 2 in LOOP make three passes, and 1 in PING_PONG
  // makes one forth and one back, which ends on frame 0 with the direction reversed.
  struct { WrapMode mode; int loops; bool rewind; float passes; int last; bool direction; } cases[] = {
      {WrapMode::ONCE, -1, false, 1, 8, true},      {WrapMode::ONCE, -1, true, 1, 0, true},
      {WrapMode::LOOP, 2, false, 3, 0, true},       {WrapMode::PING_PONG, 1, false, 2, 0, false},
  };
  for (auto& c : cases) {
    animator->wrapMode = c.mode, animator->loops = c.loops, animator->rewind = c.rewind, animator->direction = true;
    heard.clear();
    animator->Restart();
    // A pass takes half a second, so three passes are checked at 1.45 seconds, still playing, and
    // at 1.55, finished.
    stage.Run(c.passes / 2 - 0.05f);
    EXPECT_TRUE(animator->IsPlaying());
    stage.Run(0.1f);
    EXPECT_FALSE(animator->IsPlaying());
    EXPECT_EQ(heard, "play stop complete ");
    EXPECT_EQ(Shown(), c.last) << NameOf(c.mode);
    EXPECT_EQ(animator->direction, c.direction);
  }
}

TEST_F(OstrelSVGAnimatorTest, PlayingBackwardsShowsEachPictureOnce) {
  animator->direction = false;
  animator->ResetFrame();
  shown.clear();
  animator->Restart();
  stage.Run(0.6f);
  // Frame 8 is missing because ResetFrame() has already put it on display, and only changes are
  // reported.
  EXPECT_EQ(shown, "76543210");
}

TEST_F(OstrelSVGAnimatorTest, QuickTapsDontRestartTheAnimation) {
  // The limit of 0.3 is a share of the duration, not seconds: at 0.5 the progress is 0.25 seconds,
  // and the animation does restart. At 0.02, just after the beginning, it goes back to 0 as well.
  struct { float progress; bool restarts; } cases[] = {{0.2f, false}, {0.5f, true}, {0.02f, true}};
  for (auto& c : cases) {
    animator->progress = c.progress * animator->Duration();
    animator->Restart(0.3f);
    EXPECT_EQ(animator->progress == 0, c.restarts) << c.progress;
  }
}

TEST_F(OstrelSVGAnimatorTest, ChangingTheFrameRateKeepsThePicture) {
  animator->useStandardFPS = false;
  animator->SetFramePerSecond(18);
  animator->progress = 0.25f;
  animator->SetFramePerSecond(9);
  // Nine frames take 0.5 seconds at rate 18 and 1 second at rate 9, so halfway moves from 0.25 to
  // 0.5.
  EXPECT_FLOAT_EQ(animator->progress, 0.5f);
  EXPECT_FLOAT_EQ(animator->NormalizedProgress(), 0.5f);
  animator->SetFramePerSecond(0);  // the animation stands still
  animator->wrapMode = WrapMode::LOOP;
  animator->Play();
  stage.Run(0.5f);
  EXPECT_EQ(Shown(), 0);
  // At rate 0 the animation has started but doesn't advance, so neither a stop nor a completion is
  // heard.
  EXPECT_EQ(heard, "play ");
}

}  // namespace
}  // namespace QX::Vesk::Core
