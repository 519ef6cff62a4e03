/*
 * Checks how a friend is carried from the lowest storey to the next by stairs. Make extends the
 * place of ViewTest with the stairs, a landing and an upper floor, then opens it, so it has to run
 * before a test uses upper, stairs or friendly. The tests then trigger the stairs or drag the
 * friend, let time pass and look at the friend's area, the storey in view or the arrow.
 */
#include "ViewTest.h"
#include "game/core/items/areas/ActionAreaChangeFloor.h"

namespace QX::Vesk::Core {
namespace {

/// Stairs on the lowest of three storeys. Friends land between x = 1 and 3 on the next storey.
struct StairsTest : ViewTest {
  // The target text is pasted behind the last field of the stairs, so it must be empty or begin
  // with a comma. The areas have to join ownedAreas before Open initializes the place.
  void Make(const std::string& target) {
    const auto area = [&](const char* name, const char* at, const std::string& fields) {
      auto* object = stage.AddJson(std::string(R"({"name": ")") + name + R"(", "at": )" + at + ", " + fields + "}");
      object->SetParent(&place->Owner());
      // The exit and the landing are mere positions without an ActionArea, so they don't join the
      // list.
      if (auto* owned = object->Get<ActionArea>()) place->ownedAreas.push_back(owned);
    };
    area("Exit", "[-3, 8]", R"("tag": "")");
    area("Landing", "[2, 7]", R"("BoxCollider2D": {"size": [2, 0.5]})");
    area("UpperFloor", "[0, 7]", R"("BoxCollider2D": {"size": [30, 2]}, "ActionAreaAttach": {})");
    area("Stairs", "[-3, 0]", R"("BoxCollider2D": {"size": [2, 4]}, "children": [{"name": "Arrow", "PictureRenderer": {}}],
         "ActionAreaChangeFloor": {"direction": 1, "animalStairsExitPoint": "/Place/Exit", "animalTargetPosition": "/Place/Landing", "arrow": "Arrow")" + target + "}");
    Scenes::FindObject("Upper")->Get<CameraFloorLevel>()->floorActionAreaAttach = Scenes::FindObject("UpperFloor")->Get<ActionAreaAttach>();
    Open();
    upper = Scenes::FindObject("UpperFloor")->Get<ActionAreaAttach>();
    stairs = Scenes::FindObject("Stairs")->Get<ActionAreaChangeFloor>();
    friendly = ViewTest::Make("Human01");
  }
  // The landing is 2 wide around x = 2, which gives 1 to 3. The test allows 0.1 more on both
  // sides.
  void ExpectLanded() const {
    EXPECT_EQ(friendly->HoldingArea(), upper);
    EXPECT_TRUE(friendly->Position().x >= 0.9f && friendly->Position().x <= 3.1f) << friendly->Position().x;
    EXPECT_EQ(friendly->CurrentState(), ObjectState::Active);
    EXPECT_TRUE(stairs->PossessedObjects().empty());
  }
  ActionAreaAttach* upper;
  ActionAreaChangeFloor* stairs;
  Animal* friendly;
};

TEST_F(StairsTest, AFriendJumpsOntoTheNextStoreyAndTheViewFollows) {
  Make("");
  ASSERT_TRUE(stairs->TriggerAction(friendly, true));
  EXPECT_EQ(friendly->CurrentState(), ObjectState::InActive);
  stage.Run(2);
  ExpectLanded();
  stage.Run(2);
  EXPECT_EQ(camera->CurrentFloorLevel()->Name(), "Upper");
}

TEST_F(StairsTest, FriendsLandBeforeASave) {
  Make("");
  ASSERT_TRUE(stairs->TriggerAction(friendly, true));
  stage.Run(0.5f);
  // Nothing steps between this call and the check, so the call itself must end the jump that is
  // still under way after half a second.
  place->OnScenePreparingSave();
  ExpectLanded();
  // The jump that was cut short must not move the friend again later.
  stage.Run(2);
  ExpectLanded();
}

TEST_F(StairsTest, RestoredFriendsAreUpstairsImmediately) {
  Make(R"(, "animalTargetArea": "/Place/UpperFloor")");
  EXPECT_TRUE(stairs->ForceTriggerAction(friendly));
  // No time has passed since the trigger, so the friend must have arrived without a jump, and the
  // camera must not have begun to move.
  ExpectLanded();
  EXPECT_EQ(camera->State(), CameraController::CameraControllerState::Idle);
}

TEST_F(StairsTest, HoldingAFriendOverASlideKeepsTheStorey) {
  Make(R"(, "secondsInPipe": 1)");
  for (const bool isOverPipe : {true, false}) {
    camera->SetCameraPosition({0, 0}, 0);
    friendly->Owner().SetPosition(Vec2{0, -3.5f});
    ASSERT_TRUE(Scenes::FindObject("Floor")->Get<ActionAreaAttach>()->ForceTriggerAction(friendly));
    // The stairs now reach from y = 0.2 to 4.2 and from x = -4 to -2. The point (-3, 3.6) is thus
    // over them, while (3, 3.6) is just as high but beside them.
    stairs->Transform().SetPosition(Vec2{-3, 2.2f});
    stage.Press(stage.ScreenPoint(friendly->Position() + Vec3(0, 1)));
    stage.MoveTo({640, 300});
    stage.MoveTo(stage.ScreenPoint({isOverPipe ? -3.0f : 3.0f, 3.6f}));
    stage.Run(2.5f);
    EXPECT_EQ(camera->CurrentFloorLevel()->Name(), isOverPipe ? "Ground" : "Upper");
    stage.Release();
    stage.Run(3);
  }
}

TEST_F(StairsTest, TheArrowPulsesWhileAFriendIsCarried) {
  Make("");
  auto* arrow = Scenes::FindObject("Arrow")->Get<Renderer>();
  EXPECT_FALSE(arrow->Enabled());
  Animal::OnAnimalDragToggled(true);
  EXPECT_TRUE(arrow->Enabled());
  stage.Run(1);
  EXPECT_NEAR(arrow->Owner().LocalScale().x, 1.5f, 0.05f);
  Animal::OnAnimalDragToggled(false);
  EXPECT_FALSE(arrow->Enabled());
}

}  // namespace
}  // namespace QX::Vesk::Core
