/*
 * Puts friends on moving rides and slides while the screen is a narrow portrait one, and checks
 * that the camera's view keeps up with them. Both tests walk a table of places, find the ride by
 * its scene path, end the rider's present action and start the ride with TriggerAction. The first
 * test looks once after a fixed time, the second after each step until the slide lets go.
 */
#include "../../HomeTest.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/FakePlatform.h"
#include "game/content/Prelude.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Belvane {
namespace {

struct RidesTest : HomeTest {};

TEST_F(RidesTest, RidersStayInTheViewOfAPortraitScreen) {
  stage.Device().screen = {540, 1170};
  Restart("Belvane");
  struct { int place; const char *ground, *seat; float seconds; } rides[]{
      {30500, "/Beach/Ground", "/Beach/Ground/FlyPlane/Plane/Body/Seat", 3}, {30700, "/Mountain/Ground", "/Mountain/Start/CircleSki/Seat", 9}};
  for (auto& ride : rides) {
    Go(ride.place);
    Animal* rider = nullptr;
    // The loop doesn't stop at a match, so the last animal held by the ground becomes the rider.
    for (auto* object : Scenes::FindObject(ride.ground)->Get<ActionAreaAttach>()->PossessedObjects())
      if (auto* item = dynamic_cast<ItemDraggable*>(object); item && item->AsAnimal()) rider = item->AsAnimal();
    auto* seat = Scenes::FindObject(ride.seat);
    ASSERT_TRUE(rider && seat) << ride.ground;
    // Read before the ride starts, so that the later check for start + 3 measures real travel and
    // a ride that stands still can't pass.
    const float start = seat->Position().x;
    rider->HoldingArea()->InterruptAction(rider);
    ASSERT_TRUE(seat->Get<ActionArea>()->TriggerAction(rider, false));
    stage.Run(ride.seconds);
    const Rect view = LocalSceneManager::Instance()->CameraController()->MainCamera->View();
    EXPECT_GT(rider->Position().x, start + 3) << ride.ground;
    EXPECT_GT(rider->Position().x, view.x + 1) << ride.ground;
    EXPECT_LT(rider->Position().x, view.x + view.width - 1) << ride.ground;
  }
}

TEST_F(RidesTest, ANarrowViewFollowsFriendsOnSlides) {
  stage.Device().screen = {540, 1170};
  struct { const char* edition; int place; const char *ground, *slide; } slides[]{
      {"Belvane", 30500, "/Beach/Ground", "/Beach/Ground/Watchtower/Top"}, {"Belvane", 30300, "/SwimmingPool/Deck", "/SwimmingPool/Deck/Elephant/Slide"},
      {"Quorra", 20800, "/PlayGround/Floor", "/PlayGround/Floor/TreeHouse/Slide"}};
  for (auto& ride : slides) {
    // Each row restarts, because the table mixes editions and a place belongs to the edition named
    // beside it.
    Restart(ride.edition);
    Go(ride.place);
    auto* ground = Scenes::FindObject(ride.ground);
    auto* slide = Scenes::FindObject(ride.slide)->Get<ActionAreaAttach>();
    auto& camera = *LocalSceneManager::Instance()->CameraController();
    camera.SetCameraPosition(slide->Position().XY());
    camera.AlignCameraImmediately();
    Animal* rider = ground->GetBelow<Animal>();
    ASSERT_TRUE(rider) << ride.ground;
    rider->HoldingArea()->InterruptAction(rider);
    ASSERT_TRUE(slide->TriggerAction(rider, false));
    // Runs for as long as the slide holds the rider; a failed ASSERT leaves the whole test at the
    // first step out of view.
    while (slide->Holds(rider)) {
      stage.Step();
      const Rect view = camera.MainCamera->View();
      ASSERT_TRUE(rider->Position().x > view.x && rider->Position().x < view.x + view.width) << ride.slide << " at " << rider->Position().x;
    }
  }
}

}  // namespace
}  // namespace QX::Vesk::Belvane
