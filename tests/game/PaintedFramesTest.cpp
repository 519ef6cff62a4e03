#include <gtest/gtest.h>

#include <cstdlib>

#include "app/Modules.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/drawing/PictureCache.h"
#include "engine/play/Script.h"
#include "engine/play/Stage.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

using namespace QX::Vesk::Core;

namespace {

/// Accepted difference between colour values of 0 to 255. Only one of the compared frames is drawn with a depth buffer, which may
/// change the rounding.
constexpr int Rounding = 3;

/// Draws a frame over the previous one, and then the same frame from scratch. Returns how many bytes differ.
int Differing() {
  engine::DrawEngine::DrawFrame();
  if (engine::PictureCache::IsBusy()) return 0;  // Capture() would wait for sharper pictures, which the shown frame lacks
  const auto shown = engine::DrawEngine::ShownFrame(), whole = engine::Screen::Capture();
  int differ = 0;
  for (size_t i = 0; i < whole.rgba.size(); ++i)
    if (const int by = whole.rgba[i] - shown.rgba[i]) differ += std::abs(by) > Rounding;
  return differ;
}

}  // namespace

// The game only redraws the parts of a frame that have changed. The result must look like a frame that is drawn from scratch: while
// a place opens, at rest, while the view moves, and while things move.
TEST(PaintedFramesTest, PartlyRedrawnFramesLookLikeFullyDrawnOnes) {
  QX::Vesk::RegisterGame();
  const std::pair<int, const char*> places[]{
      {10100, "random 3 seed 5 fingers 2"}, {10600, ""}, {30800, ""}, {40100, "tap Sun\nwait 1.5"}};  // a house, the park, the desert, the amusement park
  for (auto& [place, deeds] : places) {
    SCOPED_TRACE(ItemTypeHelper::GetSceneName(place));
    engine::Stage stage({{640, 360}, true});
    VeskGameName::SelectEdition(ItemTypeHelper::GetGameName(place));
    VeskLoader::LoadSceneWithId(place);
    for (int frame = 0; VeskLoader::IsLoading() && frame < 1800; ++frame) {
      stage.Step();
      if (frame % 15 == 0) ASSERT_EQ(Differing(), 0) << "while loading, frame " << frame;
    }
    ASSERT_FALSE(VeskLoader::IsLoading());
    stage.Run(1);
    engine::Screen::Capture();  // waits until all pictures are sharp
    for (int frame = 0; frame < 60; ++frame) {
      stage.Step();
      auto& eye = engine::Camera::Main()->Owner();
      if (frame % 30 >= 20) eye.Move({frame < 30 ? 0.003f : 0.2f, 0.001f, 0});
      ASSERT_EQ(Differing(), 0) << "after loading, frame " << frame;
    }
    const auto script = engine::Script::Parse(deeds, "deeds", nullptr);
    for (int frame = 0; script->Step(); ++frame) {
      stage.Step();
      if (frame % 8) engine::DrawEngine::DrawFrame();
      else ASSERT_EQ(Differing(), 0) << "while playing, frame " << frame;
    }
    EXPECT_EQ(script->Failure(), "");
  }
}
