// Rides that end far from where they begin.
#include "../../HomeTest.h"
#include "engine/drawing/Camera.h"
#include "engine/platform/FakePlatform.h"
#include "game/content/Prelude.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Belvane {
namespace {

struct RidesTest : HomeTest {};

TEST_F(RidesTest, WhoRidesStaysInTheViewOfAnUprightScreen) {
  stage.Device().screen = {540, 1170};
  Restart("Belvane");
  struct { int place; const char *ground, *seat; float seconds; } rides[]{
      {30500, "/Beach/Ground", "/Beach/Ground/FlyPlane/Plane/Body/Seat", 3}, {30700, "/Mountain/Ground", "/Mountain/Start/CircleSki/Seat", 9}};
  for (auto& ride : rides) {
    Go(ride.place);
    Animal* rider = nullptr;
    for (auto* object : Scenes::FindObject(ride.ground)->Get<ActionAreaAttach>()->PossessedObjects())
      if (auto* item = dynamic_cast<ItemDraggable*>(object); item && item->AsAnimal()) rider = item->AsAnimal();
    auto* seat = Scenes::FindObject(ride.seat);
    ASSERT_TRUE(rider && seat) << ride.ground;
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

}  // namespace
}  // namespace QX::Vesk::Belvane
