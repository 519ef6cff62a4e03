/*
 * Checks several small helpers of the game world, each on a stage of its own: timers, grouped
 * tweens, a button that asks for confirmation, screenshots, a slide show and the focus on one
 * object. VeskTimer and FocusOnObjectHelper are used through static functions and go on working
 * when another scene is loaded.
 */
#include <gtest/gtest.h>

#include "../../../engine/drawing/DrawingStage.h"
#include "app/Modules.h"
#include "engine/data/Files.h"
#include "game/core/scenes/ISortingProxy.h"
#include "game/core/world/FocusOnObjectHelper.h"
#include "game/core/world/Screenshot.h"
#include "game/core/world/ScrollImages.h"
#include "game/core/world/TweenCache.h"
#include "game/core/world/UITransformAnimator.h"
#include "game/core/world/VeskTimer.h"

namespace QX::Vesk::Core {
namespace {

TEST(VeskTimerTest, TimersContinueAcrossScenesAndPauses) {
  RegisterGame();
  Stage stage;
  int rung = 0;
  const auto ring = [&] { ++rung; };
  VeskTimer::StartTimer(1, ring, true);
  // The last argument tells whether the timer runs at once; this one waits for ResumeTimer().
  const int held = VeskTimer::StartTimer(1, ring, false);
  Scenes::Load("Empty");
  stage.Run(1.1f);
  EXPECT_EQ(rung, 1);
  VeskTimer::ResumeTimer(held);
  stage.Run(0.5f);
  VeskTimer::PauseTimer(held);
  stage.Run(3);
  VeskTimer::ResumeTimer(held);
  // StopTimer() returns the time that was left: 1 second less the 0.5 it ran, without the 3 paused
  // seconds. A second stop returns 0.
  EXPECT_NEAR(VeskTimer::StopTimer(held), 0.5f, 0.02f);
  EXPECT_EQ(VeskTimer::StopTimer(held), 0);
  stage.Run(1);
  EXPECT_EQ(rung, 1);

  const int long_ = VeskTimer::StartTimer(10, ring, true);
  VeskTimer::Instance()->OnPause(true);
  stage.Run(3);  // counted twice, as steps and as a pause; a real pause has no steps
  VeskTimer::Instance()->OnPause(false);
  EXPECT_NEAR(VeskTimer::StopTimer(long_), 10 - 3 - 3, 0.1f);
}

TEST(VeskTimerTest, TimersCanStopEachOtherAndAreLimited) {
  RegisterGame();
  Stage stage;
  int rung = 0;
  int ids[2];
  // Both timers are due in the same step, and whichever rings first stops the other, so only one
  // rings. The callbacks read ids during that step, when both numbers are set.
  for (int i : {0, 1}) ids[i] = VeskTimer::StartTimer(0, [&, i] { ++rung, VeskTimer::StopTimer(ids[1 - i]); }, true);
  stage.Step();
  EXPECT_EQ(rung, 1);
  // The two timers above no longer take up room, so exactly MostTimers new ones fit, and the next
  // one gets -1.
  for (int i = 0; i < VeskTimer::MostTimers; ++i) ASSERT_GE(VeskTimer::StartTimer(1, {}, false), 0);
  EXPECT_EQ(VeskTimer::StartTimer(1, {}, false), -1);
}

TEST(TweenCacheTest, TweensWithTheSameTargetEndTogether) {
  Stage stage;
  TweenCache cache;
  SceneObject* o[4];
  for (int i = 0; i < 4; ++i) o[i] = stage.Add("O", {0, float(i)});
  const auto slide = [](SceneObject* object) { return tween::MoveX(object, 10, 1); };
  cache.Add({slide(o[0])});
  // Both tweens belong to o[1], even the one that moves o[2], and end together with it.
  cache.AddWithTarget(o[1], {slide(o[1]), slide(o[2])});
  const Tween free = slide(o[3]);
  cache.Add({free});
  // Remove() only takes the tween out of the cache. It runs on and reaches 10 in spite of
  // KillAll().
  cache.Remove(free);
  stage.Run(0.5f);
  // With true, the killed tweens jump to their end, so both objects are at 10; with false below,
  // o[0] stays where it was halfway.
  cache.KillAndRemoveByTarget(o[1], true);
  cache.KillAll(false);
  stage.Run(1);
  EXPECT_EQ(o[1]->Position().x, 10);
  EXPECT_EQ(o[2]->Position().x, 10);
  EXPECT_EQ(o[3]->Position().x, 10);
  EXPECT_LT(o[0]->Position().x, 9);
}

TEST(UITransformAnimatorTest, AConfirmedButtonTurnsUpright) {
  Stage stage;
  auto* button = stage.Add("Button")->Add<UITransformAnimator>();
  button->RotateButton();
  stage.Run(1.2f);
  EXPECT_NEAR(button->Owner().LocalAngle(), 270, 0.1f);
  EXPECT_TRUE(button->IsPressedOnce());
  button->RotateButtonConfirm();
  EXPECT_FALSE(button->IsPressedOnce());
  EXPECT_TRUE(button->IsConfirmed());
  stage.Run(1.1f);
  EXPECT_FALSE(button->IsConfirmed());
  // A full turn may be read as just below 360 or just above 0; remainder() turns 359.95 into
  // -0.05, so both count as upright.
  EXPECT_NEAR(std::remainder(button->Owner().LocalAngle(), 360.0f), 0, 0.1f);
}

TEST(ScreenshotTest, ScreenshotsAreOnlyWrittenUnderPlainNames) {
  DrawingStage stage;
  stage.camera->background = Blue;
  const auto bytes = Screenshot::Capture(20, 10, nullptr, TextureFormat::RGB24);
  const auto texture = Screenshot::ByteArrayToTexture(bytes, TextureFormat::RGB24);
  ASSERT_TRUE(texture);
  // The size isn't passed to ByteArrayToTexture(), so it must come from the bytes themselves.
  EXPECT_EQ(texture->Width(), 20);
  EXPECT_EQ(ColorAt(texture->Read(), {5, 5}), Blue.ToText());

  const std::string folder = stage.DataFolder() + "photos/";
  EXPECT_EQ(Screenshot::StoreToDisk(bytes, folder, "photo"), folder + "photo.png");
  EXPECT_TRUE(Files::Exists(folder + "photo.png"));
  // Refused names lead to the parent folder or a subfolder, are empty, or begin with a dot; the
  // result is then an empty path.
  for (auto* bad : {"../photo", "", "a/b", ".hidden"}) EXPECT_EQ(Screenshot::StoreToDisk(bytes, folder, bad), "") << bad;
  EXPECT_EQ(Screenshot::StoreToDisk({}, folder, "empty"), "");
  EXPECT_EQ(Screenshot::StoreToDisk(bytes, folder + "photo.png/", "under"), "");  // this path is a file, not a folder
  // Makes sure that "../photo" left no file one folder higher either.
  EXPECT_FALSE(Files::Exists(stage.DataFolder() + "photo.png"));
}

TEST(ScrollImagesTest, PicturesTakeTurnsInTheFrame) {
  RegisterGame();
  Stage stage;
  auto* show = stage.AddJson(R"({"name": "Show", "children": [{"name": "A"}, {"name": "B"}, {"name": "C"}, {"name": "Out", "at": [-3, 0]}, {"name": "In"}],
      "ScrollImages": {"_targets": ["A", "B", "C"], "_lastPivot": "Out", "_startPivot": "In", "playOnStart": true}})");
  std::vector<std::string> seen;
  for (int i = 0; i < 4; ++i) {
    // Looks at 2, 6.1, 10.2 and 14.3 seconds. With three pictures taking turns, the fourth look
    // must show the first one again, whichever picture began.
    stage.Run(i ? 4.1f : 2);
    for (auto* name : {"A", "B", "C"}) if (std::abs(show->Find(name)->Position().x) < 0.1f) seen.push_back(name);
  }
  ASSERT_EQ(seen.size(), 4u);
  EXPECT_EQ(seen[0], seen[3]);
  EXPECT_NE(seen[0], seen[1]);
  EXPECT_NE(seen[1], seen[2]);
  DestroyNow(show);
}

// Keeps the layer and order it is given, so the test can see them raised and put back.
struct Lit : Component, ISortingProxy {
  NAMED(Lit, Component, "Lit")
 public:
  int layer = 2, order = 7;
  void SetSortingLayerValueAndOrder(int l, int o) override { layer = l, order = o; }
  int GetSortingLayerValue() override { return layer; }
  int GetOrderInLayer() override { return order; }
};

TEST(FocusTest, OnlyTheFocusedObjectStaysBright) {
  RegisterGame();
  Stage stage;
  // An earlier test may have left something in focus.
  FocusOnObjectHelper::CancelFocus();
  auto* a = stage.Add("A")->Add<Lit>();
  auto* b = stage.Add("B")->Add<Lit>();
  FocusOnObjectHelper::Focus(a);
  stage.Run(0.5f);
  auto* mask = Scenes::FindObject("Mask")->Get<Renderer>();
  const float dark = mask->color.a;
  EXPECT_GT(dark, 0.5f);
  EXPECT_EQ(a->order, mask->sortingOrder + 1);
  // Moving the focus to b gives a its own layer and order back.
  FocusOnObjectHelper::Focus(b);
  EXPECT_EQ(a->layer, 2);
  EXPECT_EQ(a->order, 7);
  DestroyNow(b);  // the focused object may be destroyed
  FocusOnObjectHelper::CancelFocus();
  stage.Run(0.5f);
  EXPECT_EQ(mask->color.a, 0);
  Scenes::Load("Empty");
  // Even without an object to focus on, the mask must be available again after the scene was
  // replaced.
  FocusOnObjectHelper::Focus(nullptr);
  EXPECT_TRUE(Scenes::FindObject("Mask"));
}

}  // namespace
}  // namespace QX::Vesk::Core
