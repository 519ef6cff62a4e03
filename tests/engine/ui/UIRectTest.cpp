/*
 * Checks how a rectangle on a canvas gets its place on the screen from its anchors, pivot,
 * position and size, and how it follows its scene object and the screen. The tests change fields
 * directly and then read ScreenRect() or the canvas size, sometimes without a step in between, so
 * these results must be up to date at once. Screen coordinates start at the lower left, with y
 * growing upwards.
 */
#include "engine/ui/UIRect.h"

#include "Page.h"

namespace engine {
namespace {

using UIRectTest = Page;

// Allows for rounding, as the sides come from several float operations. A failure is reported at a
// line in here, so callers with several cases name the current one with SCOPED_TRACE.
void ExpectRect(const Rect& found, const Rect& wanted) {
  EXPECT_NEAR(found.x, wanted.x, 0.01f);
  EXPECT_NEAR(found.y, wanted.y, 0.01f);
  EXPECT_NEAR(found.width, wanted.width, 0.01f);
  EXPECT_NEAR(found.height, wanted.height, 0.01f);
}

TEST_F(UIRectTest, AnchorsPlaceARectInItsParent) {
  auto* parent = Place({100, 200, 400, 200}, canvas);
  auto* child = SceneObject::Create("Child", &parent->Owner())->Add<UIRect>();
  // The size is the span between the anchors plus sizeDelta. For the stretched case this is 400 -
  // 20 = 380 by 200 - 40 = 160. Its pivot is at the parent's centre, 300, 300, so the corner is at
  // 300 - 190 = 110 and 300 - 80 = 220.
  struct Case { const char* what; Vec2 min, max, pivot, position, size; Rect seen; };
  for (auto& c : std::initializer_list<Case>{
           {"middle", {0.5f, 0.5f}, {0.5f, 0.5f}, {0.5f, 0.5f}, {0, 0}, {100, 50}, {250, 275, 100, 50}},
           {"stretched with margins", {0, 0}, {1, 1}, {0.5f, 0.5f}, {0, 0}, {-20, -40}, {110, 220, 380, 160}},
           {"upper right corner", {1, 1}, {1, 1}, {1, 1}, {-10, -5}, {30, 20}, {460, 375, 30, 20}},
           {"bar at the top", {0, 1}, {1, 1}, {0.5f, 1}, {0, 0}, {0, 30}, {100, 370, 400, 30}},
           {"a quarter, with another pivot", {0.25f, 0.5f}, {0.5f, 1}, {0, 0}, {5, 0}, {0, 0}, {205, 300, 100, 100}}}) {
    SCOPED_TRACE(c.what);
    child->anchorMin = c.min;
    child->anchorMax = c.max;
    child->pivot = c.pivot;
    child->anchoredPosition = c.position;
    child->sizeDelta = c.size;
    ExpectRect(child->ScreenRect(), c.seen);
  }
  // The child still has the anchors of the last case, so it starts at 100 + 800 / 4 + 5 = 305 and
  // is 800 / 4 = 200 wide.
  parent->sizeDelta = {800, 200};
  ExpectRect(child->ScreenRect(), {305, 300, 200, 100});
  child->SetSize({50, 60});
  ExpectRect(child->ScreenRect(), {305, 300, 50, 60});
}

TEST_F(UIRectTest, ARectFollowsItsMovedOrTurnedObject) {
  auto* piece = Place({100, 100, 200, 50}, canvas);
  stage.Step();
  piece->Owner().SetPosition(Vec2{400, 300});
  stage.Step();
  EXPECT_EQ(piece->Owner().Position().XY(), Vec2(400, 300));
  EXPECT_EQ(piece->anchoredPosition, Vec2(400, 300));
  // The turn around the lower left corner makes the piece cover 350 to 400 across and 300 to 500
  // upwards. The second point was inside before the turn.
  piece->Owner().SetLocalAngle(90);
  EXPECT_TRUE(piece->ContainsScreenPoint({375, 450}));
  EXPECT_FALSE(piece->ContainsScreenPoint({450, 325}));
  // A scale of zero can't be reversed to bring a screen point into the piece, so not even its own
  // corner counts as hit.
  piece->Owner().SetLocalScale({0, 0, 1});
  EXPECT_FALSE(piece->ContainsScreenPoint({400, 300}));

  auto* home = Place({50, 60, 500, 500}, canvas);
  stage.Step();
  piece->Owner().SetLocalScale({1, 1, 1});
  piece->Owner().SetParent(&home->Owner());
  // The new parent must not move the piece on the screen. Its left edge is 400 - 50 because it is
  // still turned, while its position becomes 400 - 50, 300 - 60 because the parent starts at 50,
  // 60.
  EXPECT_NEAR(piece->ScreenRect().x, 350, 0.01f);
  EXPECT_EQ(piece->anchoredPosition, Vec2(350, 240));
}

TEST_F(UIRectTest, CanvasUnitsDependOnTheScreenSize) {
  auto* root = canvas->Get<Canvas>();
  // The numbers fit a reference size of 1280 x 720. For 2560 x 360, the ratios 2 and 0.5 with an
  // even match give their geometric mean, 1. With a least share of 0.8, the height must be at
  // least 0.8 * 720 = 576 units, so the scale falls to 360 / 576 = 0.625.
  struct Case { Vec2 screen; float match, scale; Vec2 size; float least = 0; };
  for (auto& c : {Case{{2560, 1440}, 0.5f, 2, {1280, 720}}, Case{{2560, 720}, 0, 2, {1280, 360}},
                  Case{{2560, 720}, 1, 1, {2560, 720}}, Case{{2560, 360}, 0.5f, 1, {2560, 360}},
                  Case{{2560, 360}, 0.5f, 0.625f, {4096, 576}, 0.8f}, Case{{640, 1440}, 1, 0.625f, {1024, 2304}, 0.8f}}) {
    stage.Device().screen = c.screen;
    root->match = c.match;
    root->leastShare = c.least;
    EXPECT_NEAR(root->ScaleFactor(), c.scale, 1e-4f);
    EXPECT_NEAR(root->Size().x, c.size.x, 0.1f);
    EXPECT_NEAR(root->Size().y, c.size.y, 0.1f);
  }
  stage.Device().screen = {2560, 1440};
  // The scale still comes from the whole screen, 1440 / 720 = 2. Only the origin moves: 200 + 2 *
  // 10 = 220 and 40 + 2 * 10 = 60.
  stage.Device().safeArea = Rect{200, 40, 2360, 1400};
  root->useSafeArea = true;
  ExpectRect(Place({10, 10, 50, 50}, canvas)->ScreenRect(), {220, 60, 100, 100});
}

struct SizeWatcher : Component, IRectListener {
  NAMED(SizeWatcher, Component, "SizeWatcher")
 public:
  int told = 0;
  void OnRectChanged() override { ++told; }
};

TEST_F(UIRectTest, ListenersOnlyHearOfNewSizes) {
  auto* all = Place({0, 0, 0, 0}, canvas);
  all->anchorMax = {1, 1};
  auto* watcher = all->Owner().Add<SizeWatcher>();
  stage.Step(3);
  all->anchoredPosition = {30, 0};
  stage.Step();
  // Neither the first layout nor the move may have counted as a new size.
  EXPECT_EQ(watcher->told, 0);
  stage.Device().screen = {1280, 1000};
  stage.Step(3);
  EXPECT_EQ(watcher->told, 1);
}

}  // namespace
}  // namespace engine
