/*
 * Draws SVG pictures on a stage and checks the captured pixels, the log and the memory in use. A
 * picture is rasterised for the scale at which it is shown, kept in the PictureCache and placed on
 * an atlas page. DrawFrame shows what there is and asks for sharper versions, and FinishPictures
 * completes them, so the tests call them in this order. The cache's budget and the longest side
 * are static, so tests that change them must put them back.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <random>

#include "DrawingStage.h"
#include "engine/data/Log.h"
#include "engine/drawing/AtlasPage.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/drawing/DrawList.h"
#include "engine/drawing/Painter.h"
#include "engine/drawing/PictureCache.h"

namespace engine {
namespace {

TEST(Picture, MarksInADrawingAreReadButNotShown) {
  for (auto* name : {"marked", "measured"}) {  // the first is drawn by hand, the second looks like files from our tools
    SCOPED_TRACE(name);
    DrawingStage stage;
    const auto picture = Resources::Load<Picture>(name);
    EXPECT_EQ(picture->Size(), Vec2(4, 2)) << "the size should follow from viewBox, not from width and height";
    EXPECT_LT(Distance(picture->Pivot(), {1, 0.5f}), 1e-4f);
    Vec2 hand;
    ASSERT_TRUE(picture->FindPoint("hand", hand));
    EXPECT_LT(Distance(hand, {2, 1}), 1e-4f);
    EXPECT_FALSE(picture->FindPoint("foot", hand));
    const Pixels pixels = Rasterise(*picture, 50);
    EXPECT_EQ(pixels.width, 200);
    EXPECT_TRUE(std::ranges::all_of(pixels.rgba, [](int v) { return v == 255; }));

    auto* shown = stage.Show(name, {});
    shown->flipX = true;  // mirrors the picture about its pivot
    const Pixels seen = Screen::Capture();
    // By default 20 pixels make a unit. The picture reaches from x = -1 to 3, and mirrored from -3
    // to 1, which is pixel 40 to 120. So 45 is inside and 125 outside.
    EXPECT_EQ(ColorAt(seen, {100 - 55, 100}), "#ffffff");
    EXPECT_EQ(ColorAt(seen, {100 + 25, 100}), "#000000");
    EXPECT_NEAR(shown->WorldBounds().min.x, -3, 1e-4f);
  }
}

// The wall is much taller than the view, and turned by a tiny angle. Without a graphics card, such pictures were once drawn
// slanted.
TEST(Picture, PicturesLargerThanTheViewAreNotSlanted) {
  DrawingStage stage({100, 200});
  auto& wall = stage.Show("quarters", {})->Owner();
  wall.SetLocalScale({1.5f, 40, 1});
  for (const float turn : {1e-7f, 3e-7f, 1e-6f, 1e-3f}) {
    SCOPED_TRACE(turn * 1e7f);
    wall.SetRotation(Quaternion::Euler({0, 0, turn}));
    const Pixels seen = Screen::Capture();
    // The left and right colours meet at column 50. Even the largest angle moves that border by
    // much less than a pixel, so the columns 5 pixels to either side must keep their colours at
    // each height.
    for (const float y : {5.0f, 75.0f, 125.0f, 195.0f}) {
      EXPECT_EQ(ColorAt(seen, {45, y}), y > 100 ? "#00ff00" : "#ff0000") << "at " << y;
      EXPECT_EQ(ColorAt(seen, {55, y}), "#0000ff") << "at " << y;
    }
  }
}

// Tints what is behind it with `color`. The shade is 18 units wide and high, more than the 10
// units of the view, so it covers the whole screen.
struct Glass : Renderer {
  NAMED(Glass, Renderer, "test.Glass")
 public:
  Bounds LocalBounds() const override { return {{-9, -9, 0}, {9, 9, 0}}; }
  void Draw(DrawList& list) override { list.AddShade({-9, -9, 18, 18}, Owner().World(), color); }
};

TEST(Picture, GlassOnlyColoursPicturesBehindIt) {
  DrawingStage stage;
  auto* behind = stage.Show("measured", {});
  stage.Show("measured", {0, 3, 0})->sortingOrder = 2;
  auto* glass = stage.Add("Glass", {})->Add<Glass>();
  glass->sortingOrder = 1;
  glass->color = {0.2f, 0.4f, 1};
  // The shade multiplies: white times 0.2, 0.4 and 1 gives 51, 102 and 255, or #3366ff, while
  // black stays black. The picture with order 2 is in front of the glass and remains white.
  EXPECT_EQ(ColorAt(Screen::Capture(), {110, 105}), "#3366ff");
  EXPECT_EQ(ColorAt(Screen::Capture(), {110, 165}), "#ffffff");
  behind->color = Black;
  EXPECT_EQ(ColorAt(Screen::Capture(), {110, 105}), "#000000");
}

TEST(Picture, BrokenPicturesAreLoggedAndReplaced) {
  const std::pair<const char*, const char*> cases[]{
      {"broken", "pictures/broken.svg: "}, {"broken", " on line "}, {"sizeless", "viewBox"}, {"unclosed", "pictures/unclosed.svg: "}, {"absent", "pictures/absent.svg is missing"}};
  for (auto& [name, complaint] : cases) {
    DrawingStage stage;
    // "broken" occurs in two cases and has to be reported in both, so these resets must come
    // before Show.
    Resources::Clear();
    Log::Forget();
    stage.Show(name, {});
    EXPECT_NE(ColorAt(Screen::Capture(), {100, 105}), "#000000") << name;
    const auto log = stage.TakeLog();
    EXPECT_TRUE(std::ranges::any_of(log, [&](auto& line) { return line.find(complaint) != line.npos; })) << complaint << ::testing::PrintToString(log);
  }
}

/// White pictures on white must leave no dark edges, and white squares side by side no gaps.
TEST(Picture, PicturesHaveCleanEdgesAndNoGapsBetweenThem) {
  DrawingStage stage;
  stage.camera->background = White;
  auto* dot = stage.Show("dot", {-2.5f, 2.5f});
  auto* turned = stage.Show("square", {2.5f, 2.5f});
  for (const float scale : {0.13f, 1.0f, 2.37f}) {
    dot->Owner().SetLocalScale({scale, scale, 1});
    turned->Owner().SetLocalScale({scale, scale, 1});
    turned->Owner().SetAngle(33 * scale);
    const Pixels seen = Screen::Capture();
    EXPECT_GE(*std::ranges::min_element(seen.rgba), 254) << "a picture has a dark edge at scale " << scale;
  }

  stage.camera->background = Black;
  DestroyNow(&dot->Owner());
  DestroyNow(&turned->Owner());
  for (int x = 0; x < 6; ++x) for (int y = 0; y < 6; ++y) stage.Show("square", {x - 2.5f, y - 2.5f});
  // At these sizes a unit is 20, 24.4 or 12.9 pixels, so the borders between squares can fall
  // inside a pixel. There, two partly covered edges must still add up to full white.
  for (const float size : {5.0f, 4.1f, 7.77f}) {
    stage.camera->size = size;
    stage.camera->Owner().SetPosition(Vec3{0.013f * size, 0.21f, -10});
    const Pixels seen = Screen::Capture();
    const Vec2 low = stage.ScreenPoint({-3, -3}), high = stage.ScreenPoint({3, 3});
    for (int x = int(low.x) + 2; x < std::min(int(high.x) - 1, 200); ++x)
      for (int y = int(low.y) + 2; y < std::min(int(high.y) - 1, 200); ++y)
        if (x >= 0 && y >= 0) ASSERT_EQ(ColorAt(seen, Vec2(x, y)), "#ffffff") << x << ", " << y << " at size " << size;
  }
}

TEST(Picture, PicturesAreShownImmediatelyAndSharpenedLater) {
  DrawingStage stage({400, 400});
  auto* ball = stage.Show("ball", {});
  ball->Owner().SetLocalScale({8, 8, 1});
  DrawEngine::DrawFrame();
  EXPECT_GT(DrawEngine::LastFrame().vertices, 0) << "the first frame should already show the picture";
  EXPECT_TRUE(PictureCache::IsBusy());
  DrawEngine::FinishPictures();
  // The view shows 10 units on 400 pixels, so 40 for each unit, times the ball's scale of 8. The
  // sharpened picture must have at least 97% of these 320 pixels per unit.
  const float scale = 8 * 40;
  const auto sharpness = [&] { return PictureCache::Find(*ball->picture, scale)->pixelsPerUnit; };
  EXPECT_GE(sharpness(), scale * 0.97f);

  // While the camera slowly zooms by a sixth, the picture is rasterised at most twice.
  size_t changes = 0, bytes = PictureCache::Bytes();
  // 0.997 to the power of 60 is about 0.835, so the needed sharpness grows from 320 to about 383.
  for (int i = 0; i < 60; ++i) {
    stage.camera->size *= 0.997f;
    DrawEngine::DrawFrame();
    DrawEngine::FinishPictures();
    changes += std::exchange(bytes, PictureCache::Bytes()) != bytes;
  }
  EXPECT_LE(changes, 2u);

  ball->visible = false;
  PictureCache::Trim(0);
  EXPECT_GT(PictureCache::Bytes(), 0u) << "a picture that was just on the screen should be kept";
  // Trim spares pictures that were shown recently. Only after enough frames without the ball may
  // it delete the picture, and 130 are enough.
  for (int i = 0; i < 130; ++i) DrawEngine::DrawFrame();
  PictureCache::Trim(0);
  EXPECT_EQ(PictureCache::Bytes(), 0u);
  ball->visible = true;
  EXPECT_EQ(ColorAt(Screen::Capture(), {200, 200}), "#fbe6c3");

  // Pictures beyond the budget (0 bytes) are deleted even without Trim. Their room on the atlas pages is used again.
  const auto usual = std::exchange(PictureCache::budget, 0);
  // Each round rasterises the ball anew and drops it again. If its room weren't given back, the
  // rounds would fill up more and more pages.
  const int pages = Atlas::PageCount();
  for (int round = 0; round < 20; ++round) {
    ball->visible = true;
    DrawEngine::DrawFrame();
    DrawEngine::FinishPictures();
    ball->visible = false;
    for (int i = 0; i < 130; ++i) DrawEngine::DrawFrame();
    EXPECT_EQ(PictureCache::Bytes(), 0u);
  }
  EXPECT_EQ(Atlas::PageCount(), pages);
  PictureCache::budget = usual;
}

TEST(Picture, RasterisedPicturesFitTheTextureLimit) {
  DrawingStage stage({400, 400});
  const int usual = std::exchange(Painter::longestSide, 100);
  auto* ball = stage.Show("ball", {});
  ball->Owner().SetLocalScale({8, 8, 1});
  EXPECT_EQ(ColorAt(Screen::Capture(), {200, 200}), "#fbe6c3");
  const auto& place = PictureCache::Find(*ball->picture, 8 * 40)->place;
  // Without the limit, the ball would get 320 pixels per unit. The lower bound shows that the
  // limit is made use of, not just kept.
  EXPECT_GT(place->width, 90);
  EXPECT_LE(std::max(place->width, place->height), 100);
  Painter::longestSide = usual;
}

TEST(Picture, StretchedPicturesTakeLittleMemory) {
  DrawingStage stage({400, 400});
  auto* sky = stage.Show("ball", {});
  sky->Owner().SetLocalScale({200, 8, 1});
  DrawEngine::DrawFrame();
  DrawEngine::FinishPictures();
  // The ball needs 8000 pixels per unit across, but only 320 upwards. Using 8000 both ways would
  // take 256 MB for each square unit, and 4 MiB are allowed here.
  EXPECT_LT(PictureCache::Bytes(), 4u << 20);

  const int pages = Atlas::PageCount();
  const std::vector<std::uint8_t> pixels(1000 * 1000 * 4);
  std::vector<Atlas::Handle> game;
  for (int i = 0; i < 9; ++i) game.push_back(Atlas::Add(1000, 1000, pixels.data()));
  EXPECT_GE(Atlas::PageCount(), pages + 2);
  // The handles hold the room on the pages. Once they are dropped, the added pages must be gone
  // after the next frame.
  game.clear();
  DrawEngine::DrawFrame();
  EXPECT_EQ(Atlas::PageCount(), pages);
}

TEST(AtlasPage, PiecesNeverOverlapAndFreedRoomIsReused) {
  constexpr int Size = 256;
  AtlasPage page(Size);
  // One number for each pixel of the page: 0 if it is free, otherwise the id of the piece there.
  // `fill` checks the old number before it writes the new one, so an overlap shows up when a piece
  // is taken or freed.
  std::vector<int> owner(Size * Size);
  struct Piece { AtlasPage::Spot spot; int width, height, id; };
  std::vector<Piece> pieces;
  std::mt19937 random(1);
  const auto fill = [&](const Piece& p, int from, int to) {
    for (int y = 0; y < p.height; ++y)
      for (int x = 0; x < p.width; ++x) {
        int& o = owner.at((p.spot.y + y) * Size + p.spot.x + x);
        ASSERT_EQ(o, from);
        o = to;
      }
  };
  for (int i = 1; i < 3000; ++i) {
    if (!pieces.empty() && random() % 2) {
      std::swap(pieces[random() % pieces.size()], pieces.back());
      fill(pieces.back(), pieces.back().id, 0);
      page.Free(pieces.back().spot);
      pieces.pop_back();
    } else {
      Piece p{{}, int(random() % 60) + 1, int(random() % 60) + 1, i};
      p.spot = page.Take(p.width, p.height);
      // A negative x means that there is no room for this size, which is normal on a full page.
      if (p.spot.x < 0) continue;
      // Past the right edge, an index would mostly land in the next row unnoticed. Past the
      // bottom, `owner.at` throws.
      ASSERT_LE(p.spot.x + p.width, Size);
      fill(p, 0, i);
      pieces.push_back(p);
    }
    // ASSERT_EQ inside `fill` only leaves the lambda, so the loop has to look for the failure
    // itself.
    if (HasFatalFailure()) return;
  }
  for (auto& p : pieces) page.Free(p.spot);
  EXPECT_TRUE(page.IsEmpty());
  // A piece as large as the page only fits if the freed parts have become one whole again.
  EXPECT_EQ(page.Take(Size, Size).x, 0);
}

}  // namespace
}  // namespace engine
