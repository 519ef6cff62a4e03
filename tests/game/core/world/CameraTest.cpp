#include "ViewTest.h"
#include "engine/platform/FakePlatform.h"
#include "game/core/world/CameraControllerNavigationItem.h"
#include "game/core/world/CameraControllerTouchCalculator.h"
#include "game/core/world/CameraSaveData.h"

namespace QX::Vesk::Core {
namespace {

using Direction = CameraControllerDirection;
using State = CameraController::CameraControllerState;

struct CameraTest : ViewTest {
  CameraTest() { Open(); }
  float View() const { return camera->Position().x; }
  float Height() const { return camera->GetCameraTarget()->Position().y; }
  void Swipe(Vec2 by) {
    stage.Press({640, 300});
    stage.MoveTo(Vec2{640, 300} + by / 2);
    stage.MoveTo(Vec2{640, 300} + by);
  }
};

TEST_F(CameraTest, TheWorldFollowsTheFingerAndRollsOut) {
  Swipe({-144, 0});
  EXPECT_NEAR(Target(), 2, 0.01f);
  EXPECT_GT(View(), 0);
  EXPECT_LT(View(), 2);  // on its way
  stage.Press({200, 200}, 1);
  stage.MoveTo({700, 200}, 1);
  EXPECT_NEAR(Target(), 2, 0.01f);  // one finger leads
  stage.Release();
  EXPECT_NEAR(Target(), 20 - 640 / 72.0f, 0.01f);  // ten more steps of 1 would leave the floor
  stage.Run(1.5f);
  EXPECT_NEAR(View(), Target(), 0.01f);
  EXPECT_NEAR(camera->GetCameraCurrentPercent(), 1, 0.001f);
}

TEST_F(CameraTest, RollsOutOnceItIsUnlocked) {
  Swipe({-72, 0});
  stage.Run(1);
  camera->LockCameraMovement();
  stage.Release();
  EXPECT_NEAR(Target(), 1 + 10 * 0.5f, 0.01f);
  stage.Run(1);
  EXPECT_NEAR(View(), 1, 0.01f);
  camera->UnlockCameraMovement();
  stage.Run(1.5f);
  EXPECT_NEAR(View(), 6, 0.01f);
}

TEST_F(CameraTest, WhatBlocksTheCameraDoesNotScroll) {
  stage.AddJson(R"({"name": "Lever", "BoxCollider2D": {"size": [3, 3]}, "CameraDragBlocker": {}})");
  stage.Drag({640, 360}, {300, 360});
  EXPECT_EQ(Target(), 0);
}

TEST_F(CameraTest, ASwipeUpOrDownGoesToTheNextFloorOnlyIfItIsMeant) {
  std::vector<int> reached;
  struct Listener : Object {
    std::vector<int>* reached;
    void Reached(int floor) { reached->push_back(floor); }
  } listener;
  listener.reached = &reached;
  camera->OnMoveToFloorFInish.Add(&listener, &Listener::Reached);

  Swipe({0, -0.19f * 720});
  EXPECT_GT(Height(), 1);
  stage.Release();
  EXPECT_EQ(Height(), 0);
  Swipe({0, -0.21f * 720});
  stage.Release();
  EXPECT_EQ(Height(), 10);
  EXPECT_EQ(camera->State(), State::MovingToFloorLevel);
  stage.Run(1.5f);
  EXPECT_EQ(reached, std::vector{1});
  EXPECT_EQ(camera->CurrentFloorLevel()->Name(), "Upper");
  EXPECT_NEAR(camera->Position().y, 10, 0.01f);
  camera->LockCameraMovement();
  camera->MoveToNextFloorLevel();
  camera->UnlockCameraMovement();
  EXPECT_EQ(Height(), 10);
}

TEST_F(CameraTest, FollowsWhatIsHeldAtTheEdges) {
  auto* animal = Make("Cat");
  camera->AddDynamicTarget(animal);
  auto hold = [&](float x, float y, int steps) {
    for (int i = 0; i < steps; ++i) {
      animal->Owner().SetPosition(Vec3(camera->MainCamera->ViewportToWorld({x, y, 10}).XY()));
      stage.Step();
    }
  };
  hold(0.79f, 0.5f, 5);
  EXPECT_EQ(Target(), 0);
  hold(0.9f, 0.5f, 4);
  EXPECT_NEAR(Target(), 2, 0.02f);
  hold(0.5f, 0.85f, 59);
  EXPECT_EQ(Height(), 0);
  hold(0.5f, 0.85f, 3);
  EXPECT_EQ(Height(), 10);
  hold(0.5f, 0.5f, 90);
  // From edge to edge and back to the middle: nothing of it remains.
  hold(0.1f, 0.5f, 1);
  hold(0.5f, 0.1f, 1);
  EXPECT_EQ(CameraControllerNavigationItem::ItemQueue.size(), 1u);
  hold(0.5f, 0.5f, 1);
  EXPECT_TRUE(CameraControllerNavigationItem::ItemQueue.empty());
  hold(0.9f, 0.5f, 1);
  Destroy(&animal->Owner());
  stage.Run(0.2f);
  EXPECT_TRUE(CameraControllerNavigationItem::ItemQueue.empty());
}

TEST_F(CameraTest, HurriesNoMoreOnANarrowScreenThanOnATablet) {
  auto* animal = Make("Cat");
  camera->AddDynamicTarget(animal);
  std::vector<float> screens;  // that it has gone
  for (Vec2 screen : {Vec2{1024, 768}, {540, 1170}}) {
    stage.Device().screen = screen;
    camera->SetCameraPosition({-10, 0});
    stage.Step();
    const float start = Target();
    for (int i = 0; i < 6; ++i) {
      animal->Owner().SetPosition(Vec3(camera->MainCamera->ViewportToWorld({0.95f, 0.5f, 10}).XY()));
      stage.Step();
    }
    screens.push_back((Target() - start) / camera->MainCamera->View().width);
  }
  EXPECT_GT(screens[0], 0.3f);
  EXPECT_NEAR(screens[0], screens[1], 0.02f);
}

TEST_F(CameraTest, NeverShowsWhatLiesBesideThePlace) {
  camera->SetCameraPosition({100, 0});
  stage.Device().screen = {2340, 1080};
  stage.Run(1.5f);
  EXPECT_NEAR(camera->MainCamera->View().Max().x, 20, 0.01f);
}

TEST_F(CameraTest, ComesBackToWhereItWas) {
  camera->SetCameraPosition({5, 11});
  EXPECT_EQ(camera->Position(), Vec3(5, 10, 0));
  const auto record = std::dynamic_pointer_cast<CameraSaveData>(camera->GetSaveData());
  ASSERT_TRUE(record);
  EXPECT_EQ(record->FloorIndex, 1);
  camera->SetCameraPosition({-100, 0});
  EXPECT_NEAR(View(), -(20 - 640 / 72.0f), 0.01f);
  camera->ApplySaveData(record);
  stage.Step();
  EXPECT_EQ(camera->Position(), Vec3(5, 10, 0));
  record->FloorIndex = 9;  // the attic was taken away
  camera->ApplySaveData(record);
  EXPECT_EQ(camera->CurrentFloorLevel()->Name(), "Upper");
}

TEST(CameraTouchTest, SidewaysIsMeantMoreOftenThanUp) {
  Stage stage;
  const struct { Vec2 way; Direction direction; } cases[] = {
      {{10, 0}, Direction::Right}, {{10, 10}, Direction::Right}, {{-10, -10}, Direction::Left},
      {{5, 10}, Direction::Up},    {{-5, -10}, Direction::Down}};
  for (auto& c : cases)
    EXPECT_EQ(CameraControllerTouchCalculator::GetTouchDirection({7, 7}, Vec2{7, 7} + c.way), c.direction) << c.way.x << ", " << c.way.y;
  EXPECT_FALSE(CameraControllerTouchCalculator::AssertMinTouchDistance(0.19f * 160 / 2.54f));
  EXPECT_TRUE(CameraControllerTouchCalculator::AssertMinTouchDistance(0.201f * 160 / 2.54f));
}

TEST_F(CameraTest, FloorsMeasurePointsWithinThemselves) {
  auto* floors = camera->FloorLevelContainer();
  EXPECT_EQ(floors->GetNearestLevelIndex({0, 15}), 1);  // halfway: the lower one
  EXPECT_EQ(floors->GetNearestLevelIndex({0, 15.1f}), 2);
  EXPECT_EQ(camera->WorldToClosestFloorportPoint({-20, 5.01f}).x, 0);
  EXPECT_NEAR(camera->WorldToClosestFloorportPoint({20, 14.9f}).y, 0.99f, 0.001f);
  stage.TakeLog();
  EXPECT_NEAR(camera->WorldToClosestFloorportPoint({0, 26}).y, 1.1f, 0.001f);
  EXPECT_EQ(stage.TakeLog().size(), 1u);
  CameraFloorLevel* next = nullptr;
  EXPECT_FALSE(floors->GetFloorLevelNeighbour(next, floors->floorLevels[2], true));
  EXPECT_EQ(next, floors->floorLevels[2].Get());
}

}  // namespace
}  // namespace QX::Vesk::Core
