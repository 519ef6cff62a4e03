/*
 * Checks three small helpers of the game world: which touches count as a tap, where objects that
 * fit themselves to the screen end up, and how a running average forgets old values. TapTest puts
 * a touchable sign before a raycasting camera and counts the taps that it reports.
 */
#include <gtest/gtest.h>

#include "app/Modules.h"
#include "common/touch/QXRaycastCamera.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Collider2D.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "game/core/world/AutoFitScreen.h"
#include "game/core/world/DataStatistics.h"
#include "game/core/world/QXTapChecker.h"

namespace QX::Vesk::Core {
namespace {

struct TapTest : testing::Test {
  TapTest() {
    RegisterGame();
    stage.AddCamera()->Owner().Add<QXRaycastCamera>()->raycastMode = QXRaycastMode::Raycast2D;
    SceneObject* sign = stage.Add("Sign");
    // The sign covers x = -2 to 2, so At(1) is on it and At(4) is beside it.
    sign->Add<BoxCollider2D>()->size = {4, 4};
    sign->Add<QXRaycastReceiver>();
    sign->Add<QXTapChecker>()->OnTap.Add(this, &TapTest::Tapped);
    stage.Step();
  }
  void Tapped(TapInfo) { ++taps; }
  Vec2 At(float x) const { return stage.ScreenPoint({x, 0}); }
  Stage stage;
  int taps = 0;
};

TEST_F(TapTest, ATapIsShortAndInPlace) {
  // The limits lie between 1 and 1.2 seconds and between 0.25 and 0.35 units. The last two cases
  // each break just one of them.
  const struct { float time, way; int taps; } cases[] = {{0.2f, 0.25f, 1}, {1, 0.1f, 1}, {1.2f, 0, 0}, {0.1f, 0.35f, 0}};
  for (auto& c : cases) {
    taps = 0;
    stage.Press(At(0));
    stage.Run(c.time);
    stage.MoveTo(At(c.way));
    stage.Release();
    EXPECT_EQ(taps, c.taps) << c.time << " seconds, moved by " << c.way;
  }
}

TEST_F(TapTest, AReleaseElsewhereIsNoTap) {
  stage.Press(At(0));
  stage.MoveTo(At(4));
  stage.Release();
  EXPECT_EQ(taps, 0);
  stage.Press(At(0));
  stage.Press(At(1), 1);  // a second finger doesn't count
  stage.Release(1);
  EXPECT_EQ(taps, 0);
  stage.Release();
  EXPECT_EQ(taps, 1);
}

TEST(AutoFitScreenTest, ObjectsKeepTheirPositionOnEveryScreen) {
  // On the wide screen the second kind stays 1 - 0.9638752 = 0.0361 of the width away from the
  // edge, which is 88 of 2436 pixels.
  const struct { Vec2 screen; const char* kind; float x; } cases[] = {
      {{2436, 1125}, "AutoFitScreen", 1},
      {{2436, 1125}, "AutoFitScreenForIPhoneX", 0.9638752f},
      {{1920, 1080}, "AutoFitScreenForIPhoneX", 1}};
  RegisterGame();
  for (auto& c : cases) {
    Stage stage{Stage::Options{.screen = c.screen}};
    // Creates the sign before the camera that it needs.
    SceneObject* sign = stage.AddJson(std::string(R"({"name": "Sign", "at": [1, 1, 3], ")") + c.kind + R"(": {"viewPosition": [1, 0.5]}})");
    // Without a camera there is nothing to fit to, so the position must stay as it was given.
    EXPECT_EQ(sign->Position(), Vec3(1, 1, 3));
    const Camera* camera = stage.AddCamera();
    stage.Step();
    EXPECT_NEAR(camera->WorldToViewport(sign->Position()).x, c.x, 1e-4f) << c.kind;
    EXPECT_EQ(sign->Position().z, 3);
  }
}

TEST(DataStatisticsTest, OnlyTheLatestValuesCount) {
  DataStatistics statistics(3);
  EXPECT_EQ(statistics.Average(), 0);
  // With room for three values the 1 is dropped, and (2 + 3 + 4) / 3 is 3. All four would give
  // 2.5.
  for (float value : {1, 2, 3, 4}) statistics.Append(value);
  EXPECT_EQ(statistics.Average(), 3);
}

}  // namespace
}  // namespace QX::Vesk::Core
