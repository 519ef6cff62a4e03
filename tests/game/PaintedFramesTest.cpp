#include <gtest/gtest.h>

#include "app/Modules.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/DrawEngine.h"
#include "engine/play/Stage.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"

using namespace QX::Vesk::Core;

// What is painted over the frame before looks like a frame painted whole, at rest and while the view creeps or runs.
TEST(PaintedFramesTest, PlacesLookTheSameBothWays) {
  QX::Vesk::RegisterGame();
  for (int place : {10100, 10600, 30800, 40100}) {  // a house, the park, the desert, the amusement park
    engine::Stage stage({{640, 360}, true});
    VeskGameName::SelectEdition(ItemTypeHelper::GetGameName(place));
    VeskLoader::LoadSceneWithId(place);
    ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 30));
    stage.Run(1);
    for (int frame = 0; frame < 60; ++frame) {
      stage.Step();
      auto& eye = engine::Camera::Main()->Owner();
      if (frame % 30 >= 20) eye.Move({frame < 30 ? 0.003f : 0.2f, 0.001f, 0});
      const auto whole = engine::Screen::Capture();
      engine::DrawEngine::DrawFrame();
      const auto shown = engine::DrawEngine::ShownFrame();
      int differ = 0;
      for (size_t i = 0; i < whole.rgba.size(); ++i) differ += whole.rgba[i] != shown.rgba[i];
      ASSERT_EQ(differ, 0) << ItemTypeHelper::GetSceneName(place) << ", frame " << frame;
    }
  }
}
