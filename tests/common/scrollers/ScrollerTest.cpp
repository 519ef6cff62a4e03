/*
 * Checks scrolling at three levels: the bare `Scroller`, a collider in the world and a view in the
 * user interface. A scroller gets a touch, then updates with the finger's position, then the end
 * of the touch, and each update returns how far the content moves. After the touch the content
 * glides on, slows down and springs back if it has left its bounds. The two components are driven
 * by the stage's fingers instead, and must cope with being disabled during a touch.
 */
#include "common/scrollers/Scroller.h"

#include <gtest/gtest.h>

#include "common/scrollers/ColliderScroller.h"
#include "common/scrollers/UIScrollView.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Physics3D.h"
#include "engine/play/Stage.h"
#include "engine/ui/Elements.h"

namespace QXCommon {
namespace {

// The height is the same for view and content, so only x matters in these tests.
Bounds Box(float min, float max) { return {{min, 0}, {max, 1}}; }

TEST(ScrollerTest, ContentMovesOnAtItsAverageSpeed) {
  Scroller scroller(Box(0, 10), Box(-1000, 1000), 2000, 30);
  scroller.DoTouch({});
  float x = 0;
  for (float speed : {10, 20, 30, 40, 50, 60}) scroller.DoUpdate({x += speed, 0}, 1);
  scroller.DoUntouch();
  // The average covers the last five updates: (20 + 30 + 40 + 50 + 60) / 5 = 40 units a second, so
  // 0.04 in a millisecond. All six would give 35.
  EXPECT_NEAR(scroller.DoUpdate({}, 0.001f).x, 0.04f, 0.001f);
  scroller.DoTouch({5, 0});  // a finger stops the moving content
  EXPECT_EQ(scroller.DoUpdate({5, 0}, 0.1f), Vec2());
  scroller.DoUntouch();
  scroller.DoUpdate({}, 0.1f);
  EXPECT_EQ(scroller.State(), Scroller::ScrollerState::Idle);
  scroller.DoTouch({});
  scroller.DoUntouch();  // lifted at the same moment
  // No time has passed since the touch, so no speed can be calculated from it, and the result must
  // still be zero.
  EXPECT_EQ(scroller.DoUpdate({}, 0), Vec2());
}

TEST(ScrollerTest, ContentSlowsDownEvenly) {
  Scroller scroller(Box(0, 10), Box(-1000, 1000), 30, 30);
  scroller.DoTouch({});
  scroller.DoUpdate({10, 0}, 1 / 60.0f);  // faster than the limit
  scroller.DoUntouch();
  float way = 0;
  int steps = 0;
  // The content starts at the limit of 30 and loses 30 a second, so it stops after 60 steps and 30
  // / 2 = 15 units. The limit of 100 steps keeps a failure from looping forever.
  for (; scroller.State() != Scroller::ScrollerState::Idle && steps < 100; ++steps) way += scroller.DoUpdate({}, 1 / 60.0f).x;
  EXPECT_NEAR(steps, 60, 1);
  EXPECT_NEAR(way, 15, 0.5f);
}

TEST(ScrollerTest, ContentSpringsBackFromItsEnds) {
  // The content returns at four times the gap per second: a gap of 3 on the left gives -12, one of
  // 2 on the right gives 8. A gap of 60 would give -240, but is limited to -30. Content that fits
  // inside the view or covers it stays.
  struct { Bounds content; float speed; } cases[]{
      {Box(3, 20), -12}, {Box(-20, 8), 8}, {Box(3, 8), 0}, {Box(-5, 20), 0}, {Box(60, 80), -30}};
  for (auto& c : cases) {
    Scroller scroller(Box(0, 10), c.content, 30, 30);
    EXPECT_EQ(scroller.IsOutOfBound(), c.speed != 0);
    scroller.DoTouch({});
    // Outside its bounds the content follows the finger at a quarter of the way.
    EXPECT_FLOAT_EQ(scroller.DoUpdate({0.008f, 0}, 0.1f).x, c.speed != 0 ? 0.002f : 0.008f);
    // A new touch forgets the finger's speed, so that only the spring moves the content below.
    scroller.DoTouch({});
    scroller.DoUntouch();
    EXPECT_NEAR(scroller.DoUpdate({}, 0.01f).x, c.speed / 100, 0.001f);
  }
}

TEST(ScrollerTest, ObjectsInTheWorldCanBeScrolled) {
  Stage stage;
  stage.AddCamera();
  auto* o = stage.Add("Hills", {0, 0, 2});
  o->Add<BoxCollider3D>()->size = {60, 10, 1};
  auto* scroller = o->Add<ColliderScroller>();
  stage.Press({640, 360});
  scroller->SetEnabled(false);
  stage.Release();  // the disabled scroller doesn't notice this
  scroller->SetEnabled(true);
  stage.Press({640, 360}, 1);
  stage.MoveTo({712, 360}, 1);
  // 72 pixels are one unit, as the view is 10 units or 720 pixels high.
  EXPECT_NEAR(o->Position().x, 1, 0.001f);
  stage.Release(1);
  stage.Step(5);
  EXPECT_GT(o->Position().x, 1.5f);
  // Each drag covers more than 15 units, so together they pull the hills past the end, and they
  // have to spring back.
  stage.Drag({100, 360}, {1200, 360}, 0.2f);
  stage.Drag({100, 360}, {1200, 360}, 0.2f);
  stage.Run(5);
  EXPECT_NEAR(o->Position().x, 30 - 8.889f, 0.1f);  // its left edge is at the view's left edge
}

TEST(ScrollerTest, UIElementsCanBeScrolled) {
  for (float match : {0.0f, 1.0f, 0.5f}) {
    Stage stage({.screen = {640, 720}});
    auto* canvas = stage.Add("Canvas")->Add<Canvas>();
    canvas->match = match;
    auto* window = stage.Add("Window", {}, &canvas->Owner());
    window->Add<UIRect>()->SetSize({400, 200});
    window->Add<Image>();
    auto* row = stage.Add("Row", {}, window)->Add<UIRect>();
    row->SetSize({2000, 200});
    auto* view = window->Add<UIScrollView>();
    view->viewport = window->Get<UIRect>();
    view->container = row;
    stage.Step();
    const Vec2 from = row->ScreenRect().Min();
    stage.Press({320, 360});
    stage.MoveTo({350, 360});
    stage.MoveTo({380, 360});
    stage.MoveTo({400, 360});
    const float way = row->ScreenRect().Min().x - from.x;
    // A `match` of 0.5 isn't supported. The drag was recognised at x = 350.
    if (match == 0.5f) EXPECT_EQ(way, 0);
    else EXPECT_NEAR(way, 50, 0.1f);
    view->SetEnabled(false);
    stage.Release();  // the disabled view doesn't notice this
    view->SetEnabled(true);
    // Lets the row come to rest, so that the next drag is measured from a fixed place.
    stage.Run(5);
    const float rest = row->ScreenRect().Min().x;
    stage.Drag({320, 360}, {200, 360}, 0.2f);
    EXPECT_EQ(row->ScreenRect().Min().x < rest - 50, match != 0.5f);
    // The unsupported `match` must be logged exactly once, although there were two drags; the
    // others log nothing.
    EXPECT_EQ(stage.TakeLog().size(), match == 0.5f);
  }
}

}  // namespace
}  // namespace QXCommon
