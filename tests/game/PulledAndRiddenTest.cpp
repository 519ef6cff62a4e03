/*
 * Moves furniture and rides with touches as a player would, by pulling handles, tapping rides and
 * swiping at friends on swings. The tests run through tables of cases: each opens a place, turns
 * the view to the object with a `look` script, touches it and lets the stage run on before reading
 * the result from the scene. The view has to be in position before a screen point is worked out,
 * because the same world point lies elsewhere on the screen once the view has moved.
 */
#include "HomeTest.h"
#include "engine/physics/Collider2D.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

using PulledAndRiddenTest = HomeTest;

TEST_F(PulledAndRiddenTest, PullingAHandleWorksWithoutMovingTheView) {
  struct Case {
    const char* edition;
    int place;
    // `handle` is the path of the object that is dragged, and `then` is the condition that a
    // script's `expect` command checks afterwards.
    const char *handle, *then;
    Vec2 way;  // how far the finger moves, in pixels
  };
  for (auto& c : std::initializer_list<Case>{
           {"Ostrel", 11000, "/ChineseNewYear/Ground/Dragon", "/ChineseNewYear/Ground/Dragon near 14,1.5 within 2", {150, 20}},
           {"Ostrel", 11000, "/ChineseNewYear/Ground/Launcher/Handle", "/ChineseNewYear/Ground/Launcher near 47.6,1.4 within 1.5", {90, 20}},
           {"Ostrel", 10600, "/Park/Ground/Pond/Boat", "/Park/Ground/Pond/Boat near 31.6,1.8 within 1.8", {160, 20}},
           {"Quorra", 20700, "/Arcade/Floor/Coins/Pull", "/Arcade/Floor/Coins/Tray/GameCoin exists", {10, -150}},
           {"Belvane", 30100, "Helm", "Helm PropCycle.current = 1", {160, -60}},
           {"Lurra", 40100, "/AmusementPark/Ground/Wheel/Lever", "/AmusementPark/Ground/Wheel/Lever/Arm angle > 10", {90, -20}}}) {
    Restart(c.edition);
    Go(c.place);
    auto& view = *LocalSceneManager::Find()->CameraController();
    stage.RunScript(std::string("look ") + c.handle);
    // Lets the view come to rest before its position is noted. Otherwise the rest of its own way
    // to the handle would count as a movement caused by the pull.
    stage.Run(0.5f);
    const Vec3 before = view.Position();
    auto* handle = Scenes::FindObject(c.handle);
    const Vec2 from = stage.ScreenPoint(Vec3(handle->Get<Collider2D>()->WorldBounds().Center()));
    stage.Drag(from, from + c.way, 0.5f);
    // The thing may still roll, fall or turn after the finger has left it, so the result is only
    // checked two seconds later.
    stage.Run(2);
    std::string why;
    EXPECT_TRUE(stage.RunScript(std::string("expect ") + c.then, &why)) << why;
    EXPECT_LT(Distance(view.Position(), before), 0.01f) << c.handle;
  }
}

TEST_F(PulledAndRiddenTest, TappedRidesLeaveAndComeBack) {
  struct Case {
    const char* edition;
    int place;
    const char *ride, *moved;
    Vec2 tapped;  // tapped point, relative to the ride's position
    float least;  // how far the ride's seat must move, in units
  };
  for (auto& c : std::initializer_list<Case>{{"Ostrel", 10800, "Car", "SeatLeft", {-2.9f, 1.3f}, 3},
                                             {"Ostrel", 11000, "/ChineseNewYear/Ground/Dragon", "Carrier2", {0.5f, 0.4f}, 3},
                                             {"Belvane", 30800, "Camel", "Saddle", {-1.6f, 2.15f}, 3},
                                             {"Belvane", 30500, "Turtle", "Left", {-4, 1.4f}, 2},
                                             {"Lurra", 40100, "/AmusementPark/Ground/Water", "Left", {-4.2f, 1.6f}, 1},
                                             {"Lurra", 40500, "/FairytaleRide/Ground/Dragon", "Seat", {-2.3f, 1.2f}, 3},
                                             {"Lurra", 40200, "/PetResort/Ground/Bench", "Left", {0.2f, 0.7f}, 3},
                                             {"Lurra", 40300, "/FirstAidCenter/Ground/Bench", "Left", {2.4f, 1.2f}, 3}}) {
    Restart(c.edition);
    Go(c.place);
    stage.RunScript(std::string("look ") + c.ride);
    auto* ride = Scenes::FindObject(c.ride);
    SceneObject* seat = nullptr;
    // Seats are found by the name of their area below the ride. Names such as Left occur on
    // several rides, so a search through the whole scene could find the wrong one.
    for (auto* area : ride->GetAllBelow<ActionAreaAttach>()) if (area->Name() == c.moved) seat = &area->Component::Owner();
    ASSERT_TRUE(seat) << c.ride;
    // Must be read before the tap, as both checks below measure the sideways distance from here.
    const float home = seat->Position().x;
    stage.Tap(stage.ScreenPoint(ride->Position() + Vec3(c.tapped)));
    float farthest = 0;
    // Watches the ride for 13 seconds in steps of 0.1, and the ride must be back by then. A seat
    // that starts at 5, gets to 9.2 and ends at 5.1 has a farthest distance of 4.2 and a final one
    // of 0.1, which passes for a `least` of 3.
    for (int i = 0; i < 130; ++i) {
      stage.Run(0.1f);
      farthest = std::max(farthest, std::abs(seat->Position().x - home));
    }
    EXPECT_GT(farthest, c.least) << c.ride;
    EXPECT_LT(std::abs(seat->Position().x - home), 0.3f) << c.ride;
  }
}

TEST_F(PulledAndRiddenTest, ATapOnARiderStartsTheRide) {
  Restart("Lurra");
  for (auto& [place, path] : {std::pair{AmusementPark, "/AmusementPark/Ground/Wheel/Gondola5/Sit"}, {FairytaleRide, "/FairytaleRide/Ground/Train/Cars/Wagon1/Seat"}}) {
    Go(place);
    auto* seat = Scenes::FindObject(path)->Get<ActionAreaAttach>();
    // Puts a friend on the seat if nobody sits there yet, as the tap below needs a rider.
    if (seat->PossessedObjects().empty()) Drop(Scenes::FindObject("/AmusementPark/Ground/Animal")->Get<Animal>(), seat->Position().XY() + Vec2{0, 0.6f});
    ASSERT_FALSE(seat->PossessedObjects().empty()) << path;
    stage.RunScript(std::string("look ") + path + "\nwait 1");
    // The finger hits the rider's face and not the ride, so the ride only starts if the rider's
    // touch counts for it, too.
    stage.Tap(stage.ScreenPoint(Vec3(dynamic_cast<Animal*>(seat->PossessedObjects().front())->FacePosition())));
    stage.Run(2);
    // Measures the way during the third second after the tap, when the ride should be well under
    // way.
    const Vec3 from = seat->Position();
    stage.Run(1);
    EXPECT_GT(Distance(seat->Position(), from), 1) << path;
  }
}

TEST_F(PulledAndRiddenTest, QuickSwipesPushSwingsAndSlowOnesTakeFriendsOff) {
  struct Case {
    int place;
    const char* seat;
  };
  for (auto& c : {Case{Park, "/Park/Ground/Oak/Seat/Sit"}, Case{Street, "/Ostrel1/Ground/Swing/Left/Sit"}}) {
    Go(c.place);
    auto* seat = Scenes::FindObject(c.seat)->Get<ActionAreaAttach>();
    if (seat->PossessedObjects().empty()) Drop(Scenes::FindObject("/Ostrel1/Ground/Animal")->Get<Animal>(), seat->Position().XY());
    ASSERT_FALSE(seat->PossessedObjects().empty()) << c.seat;
    auto* friendThere = dynamic_cast<Animal*>(seat->PossessedObjects().front());
    stage.RunScript(std::string("look ") + c.seat + "\nwait 1");
    // Moves the finger in equal parts, so more steps over a similar way make a slower swipe. The
    // face is looked up for each swipe, since the friend moves with the swing.
    const auto swipe = [&](int steps, Vec2 way) {
      const Vec2 from = stage.ScreenPoint(Vec3(friendThere->FacePosition()));
      stage.Press(from);
      for (int i = 1; i <= steps; ++i) stage.MoveTo(from + way * (float(i) / float(steps)));
      stage.Release();
    };
    // 180 pixels in 12 steps are 15 pixels a step. The slow swipe below covers 260 in 36 steps,
    // about 7 a step.
    swipe(12, {180, -20});
    float highest = 0;
    for (int i = 0; i < 20; ++i) {
      stage.Run(0.1f);
      // The seat hangs below the part that turns, so the angle is read from its parent. The
      // absolute value counts swings to both sides.
      highest = std::max(highest, std::abs(seat->Transform().Parent()->LocalRotation().ToEuler().z));
    }
    EXPECT_EQ(friendThere->HoldingArea(), seat) << c.seat;
    EXPECT_GT(highest, 10) << c.seat;
    // Gives the swing time to calm down, so that the slow swipe does not start on a friend in full
    // motion.
    stage.Run(10);
    swipe(36, {260, -120});
    stage.Run(1);
    EXPECT_NE(friendThere->HoldingArea(), seat) << c.seat;
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
