#include "engine/drawing/FramePasses.h"

#include <epoxy/gl.h>
#include <gtest/gtest.h>

#include "DrawingStage.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/drawing/FramePicture.h"
#include "engine/drawing/SlowPieces.h"
#include "engine/math/Random.h"

namespace engine {
namespace {

struct Sheet {
  Vec2 at, size;
  float turn;
  Color color;  // some sheets are translucent
};

Sheet AnySheet() {
  const auto chance = [](float from, float to) { return Random::Range(from, to); };
  return {{chance(0, 200), chance(0, 200)}, {chance(5, 60), chance(5, 60)}, Random::Value() < 0.5f ? 0 : chance(0, 90),
          {chance(0, 1), chance(0, 1), chance(0, 1), Random::Value() < 0.5f ? 1 : 0.5f}};
}

/// Adds the sheets to `passes`: most as rectangles, some as lamps (pictures that stay bright in the dark), to test both. `view` is
/// the point in the frame's middle, in pixels.
void Fill(FramePasses& passes, const std::vector<Sheet>& sheets, const Surface& surface, Vec2 view) {
  passes.Clear();
  auto& pass = passes.Add();
  pass.surface = surface;
  pass.clears = true;
  pass.background = Blue;
  std::ranges::copy(std::to_array({0.01f, 0.0f, -view.x * 0.01f, 0.0f, 0.01f, -view.y * 0.01f}), pass.toClip);
  pass.list.Clear(1);
  for (auto& s : sheets) {
    pass.list.BeginPiece();
    if (s.turn > 60) pass.list.AddLamp(*Resources::Load<Picture>("dot"), Affine::Place(Vec3(s.at), {}, {30, 30, 1}), s.color);
    else pass.list.AddRect({-s.size.x / 2, -s.size.y / 2, s.size.x, s.size.y}, Affine::Place(Vec3(s.at), Quaternion::Euler({0, 0, s.turn}), {1, 1, 1}), s.color);
  }
  pass.list.BeginPiece();
  pass.list.AddLamplight();
}

// Each frame changes some shapes or moves the view a little. Painting only the changes must give the same pixels as painting
// everything.
TEST(FramePassesTest, PaintingOnlyTheChangesLooksLikePaintingAll) {
  DrawingStage stage;
  Random::Seed(3);
  FramePasses kept, fresh;
  FramePicture inParts, whole;
  inParts.Resize(200, 200), whole.Resize(200, 200);
  std::vector<Sheet> sheets;
  Vec2 view{100, 100};
  for (int i = 0; i < 15; ++i) sheets.push_back(AnySheet());
  for (int frame = 0; frame < 150; ++frame) {
    const int one = Random::Range(0, int(sheets.size())), other = Random::Range(0, int(sheets.size()));
    switch (frame % 6) {
      case 0: sheets[one].at.x += 3; break;
      case 1: std::swap(sheets[one], sheets[other]); break;
      case 2: sheets.erase(sheets.begin() + one); break;
      case 3: sheets.insert(sheets.begin() + one, AnySheet()); break;
      case 4: sheets[one].color.a = 1.5f - sheets[one].color.a; sheets[other].turn += 10; break;
      case 5: if (frame % 4 == 1) view += Vec2{0.2f, 0.1f}; break;  // moves the view by less than a pixel
    }
    Fill(kept, sheets, inParts.Frame(), view);
    EXPECT_TRUE(kept.PaintChanges(inParts) || frame % 6 == 1 || frame % 6 == 5);
    Fill(fresh, sheets, whole.Frame(), view);
    fresh.Paint();
    ASSERT_EQ(inParts.Read().rgba, whole.Read().rgba) << "frame " << frame;
  }
  Fill(kept, sheets, inParts.Frame(), view);
  EXPECT_FALSE(kept.PaintChanges(inParts)) << "nothing should be painted if nothing has changed";
  inParts.Free(), whole.Free();
}

// While the computer sleeps, a graphics card may lose its textures. Then everything must be painted again.
TEST(FramePassesTest, AFrameThatTheCardLostIsPaintedAgain) {
  DrawingStage stage;
  Random::Seed(4);
  FramePasses kept, fresh;
  FramePicture lost, whole;
  lost.Resize(200, 200), whole.Resize(200, 200);
  std::vector<Sheet> sheets;
  for (int i = 0; i < 15; ++i) sheets.push_back(AnySheet());
  for (int frame = 0; frame < 200; ++frame) {
    // Moving a sheet for a while makes the engine keep a picture of what is behind it.
    const bool moves = frame % 100 < 70;
    if (moves) sheets[12].at.x += frame % 2 ? 3 : -3;
    const bool wakes = frame % 50 == 49;
    if (wakes) {
      lost.Free();
      lost.Resize(200, 200);
      for (auto& surface : {lost.Frame(), lost.Ground()}) Painter::Clear(surface, Red);
    }
    Fill(kept, sheets, lost.Frame(), {100, 100});
    EXPECT_EQ(kept.PaintChanges(lost, wakes), moves || wakes);
    Fill(fresh, sheets, whole.Frame(), {100, 100});
    fresh.Paint();
    ASSERT_EQ(lost.Read().rgba, whole.Read().rgba) << "frame " << frame;
  }
  lost.Free(), whole.Free();
}

// Most desktops don't report that the graphics card has lost the frame. So the engine regularly repaints it, even if nothing moves.
TEST(FramePassesTest, ALostFrameIsRepairedWithinTwoSeconds) {
  DrawingStage stage;
  stage.Show("square", {});
  DrawEngine::FinishPictures();
  DrawEngine::DrawFrame();
  const Pixels whole = DrawEngine::ShownFrame();
  int frame = 0;  // the framebuffer of the frame, which ShownFrame has left bound
  glGetIntegerv(GL_FRAMEBUFFER_BINDING, &frame);
  Painter::Clear({static_cast<unsigned>(frame), whole.width, whole.height, true, {0, 0, float(whole.width), float(whole.height)}}, Red);
  ASSERT_NE(DrawEngine::ShownFrame().rgba, whole.rgba);
  EXPECT_TRUE(stage.RunUntil([&] { return DrawEngine::DrawFrame() && DrawEngine::ShownFrame().rgba == whole.rgba; }, 2));
}

// While the view rests, pictures that move by less than half a pixel per frame are updated only in every second frame, or less
// often.
TEST(FramePassesTest, SlowPiecesDoNotMoveInEveryFrame) {
  DrawingStage stage;
  FramePasses passes;
  SlowPieces slow;
  const auto play = [&](float speed, float viewSpeed) {
    struct { int changes = 0; float farthest = 0; } seen;
    float shown = 0;
    for (int frame = 0; frame < 60; ++frame) {
      const float x = 50 + speed * float(frame);
      Fill(passes, {{{100, 100}, {30, 30}, 0, Red}, {{x, 100}, {10, 10}, 0, Green}}, {0, 200, 200, true, {0, 0, 200, 200}}, {100 + viewSpeed * float(frame), 100});
      slow.Next(passes);
      const float now = passes.Passes()[0].list.Vertices()[4].x + 5;
      seen.changes += std::exchange(shown, now) != now;
      seen.farthest = std::max(seen.farthest, std::abs(now - x));
    }
    return std::pair(seen.changes, seen.farthest);
  };
  EXPECT_EQ(play(1, 0), std::pair(60, 0.0f));
  EXPECT_EQ(play(0.3f, 0.1f), std::pair(60, 0.0f));
  const auto [slowly, late] = play(0.3f, 0);
  EXPECT_NEAR(slowly, 30, 1);
  EXPECT_LT(late, 0.31f);
  const auto [seldom, little] = play(0.02f, 0);
  EXPECT_NEAR(seldom, 10, 2);
  EXPECT_LT(little, 0.13f);
}

}  // namespace
}  // namespace engine
