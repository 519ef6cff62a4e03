/*
 * Checks how the view scrolls, rolls on, changes storeys and stays within the place. In landscape
 * a unit is 72 pixels, the view is 1280 / 72 = 17.8 units wide, the place reaches from -20 to 20,
 * and storeys are 10 apart. Tests drive it with simulated fingers and compare the target, which
 * reacts at once, with the camera's real position, which glides after it. CameraTest covers the
 * bare view; CarryTest adds a friend to carry, as holding something near an edge scrolls too. Time
 * matters throughout, so the stage must run between steps.
 */
#include "ViewTest.h"
#include "engine/platform/FakePlatform.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/CameraControllerTouchCalculator.h"
#include "game/core/world/CameraSaveData.h"
#include "game/core/world/RideView.h"

namespace QX::Vesk::Core {
namespace {

using Direction = CameraControllerDirection;
using State = CameraController::CameraControllerState;

struct CameraTest : ViewTest {
  CameraTest() { Open(); }
  // Where the camera really is, while Height() tells the storey it is heading for. The two can
  // differ until the stage has run long enough.
  float View() const { return camera->Position().x; }
  float Height() const { return camera->GetCameraTarget()->Position().y; }
  // Leaves the finger on the screen. Rolling on or changing the storey is decided at the release,
  // which the tests trigger themselves.
  void Swipe(Vec2 by) {
    stage.Press({640, 300});
    stage.MoveTo(Vec2{640, 300} + by / 2);
    stage.MoveTo(Vec2{640, 300} + by);
  }
};

TEST_F(CameraTest, TheViewFollowsAFingerAndRollsOn) {
  Swipe({-144, 0});
  // The finger moves 144 pixels to the left, and 144 / 72 moves the view 2 units to the right.
  EXPECT_NEAR(Target(), 2, 0.01f);
  EXPECT_GT(View(), 0);
  EXPECT_LT(View(), 2);  // the view is still gliding
  stage.Press({200, 200}, 1);
  stage.MoveTo({700, 200}, 1);
  EXPECT_NEAR(Target(), 2, 0.01f);  // the view only follows the first finger
  stage.Release();
  // The view's middle can get no further than half a view from the end: 20 - 640 / 72 = 11.11.
  EXPECT_NEAR(Target(), 20 - 640 / 72.0f, 0.01f);  // the view rolls on, but only to the end of the storey
  stage.Run(1.5f);
  EXPECT_NEAR(View(), Target(), 0.01f);
  EXPECT_NEAR(camera->GetCameraCurrentPercent(), 1, 0.001f);
}

TEST_F(CameraTest, ALockedViewRollsOnWhenUnlocked) {
  Swipe({-72, 0});
  const float locked = View();
  camera->LockCameraMovement();
  stage.Release();
  // The finger moved the view by 1 and the roll adds 5. While locked, the target already moves to
  // 6 but the camera stays, and it catches up after unlocking.
  EXPECT_NEAR(Target(), 1 + 10 * 0.5f, 0.01f);
  stage.Run(1);
  EXPECT_EQ(View(), locked);
  camera->UnlockCameraMovement();
  stage.Run(1.5f);
  EXPECT_NEAR(View(), 6, 0.01f);
}

TEST_F(CameraTest, CameraBlockersDontScrollTheView) {
  stage.AddJson(R"({"name": "Lever", "BoxCollider2D": {"size": [3, 3]}, "CameraDragBlocker": {}})");
  stage.Drag({640, 360}, {300, 360});
  EXPECT_EQ(Target(), 0);
}

TEST_F(CameraTest, OnlyALongVerticalSwipeChangesTheStorey) {
  std::vector<int> reached;
  struct Listener : Object {
    std::vector<int>* reached;
    void Reached(int floor) { reached->push_back(floor); }
  } listener;
  listener.reached = &reached;
  camera->OnMoveToFloorFInish.Add(&listener, &Listener::Reached);

  // Swiping 0.19 of the screen's height moves the view as long as the finger is down, but the
  // storey springs back at the release. With 0.21 it changes, so the limit lies between the two.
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
  // Unlike a roll, a change of storey that is requested while the view is locked is dropped and
  // not made up for later.
  camera->MoveToNextFloorLevel();
  camera->UnlockCameraMovement();
  EXPECT_EQ(Height(), 10);
}

TEST_F(CameraTest, AFlickScrollsEquallyFarAtEveryFrameRate) {
  const auto flick = [&](int stepsAFrame, float rest) {
    // Starts far enough to the left that the end of the place can't cut the roll short.
    camera->SetCameraPosition({-8, 0});
    stage.Press({900, 300});
    // Each run covers 12 steps of 15 pixels, 180 in total. With 3 steps a frame, the finger makes
    // 4 jumps of 45 pixels. MoveTo takes one step itself, so stepsAFrame - 1 more are added. The
    // step counts must divide 12, or the ways would differ.
    for (int frame = 1; frame <= 12 / stepsAFrame; ++frame) {
      stage.MoveTo({900 - 15.0f * frame * stepsAFrame, 300});
      stage.Step(stepsAFrame - 1);
    }
    stage.Run(rest);
    const float before = Target();
    stage.Release();
    return Target() - before;
  };
  const float way = flick(1, 0);
  EXPECT_NEAR(way, 150 / 72.0f, 0.05f);
  for (int slow : {2, 3, 4}) EXPECT_NEAR(flick(slow, 0), way, 0.05f) << 60 / slow << " frames a second";
  // A finger that rests for 0.2 seconds before the release has no speed left, so nothing rolls.
  EXPECT_EQ(flick(1, 0.2f), 0);
}

TEST_F(CameraTest, AFingerStopsARollingView) {
  Swipe({-144, 0});
  stage.Release();
  stage.Run(0.1f);
  // A mere touch stops the view where it is, even far from the spot that was swiped.
  stage.Press({200, 600});
  const float caught = View();
  stage.Run(0.5f);
  EXPECT_NEAR(View(), caught, 0.01f);
}

TEST_F(CameraTest, ARestingHandDoesntPreventScrolling) {
  // The resting finger comes first and lies at the edge. The later finger must still be able to
  // take over the view.
  stage.Press({5, 360}, 1);
  stage.Run(0.5f);
  Swipe({-144, 0});
  EXPECT_NEAR(Target(), 2, 0.01f);
  stage.MoveTo({8, 361}, 1);  // the resting hand trembles
  EXPECT_NEAR(Target(), 2, 0.01f);
  // The pause keeps the release from starting a roll, which would disturb the next check.
  stage.Run(0.2f);
  stage.Release();
  // From 8 to 152 are 144 pixels to the right, so the view goes back by 2, to 0.
  stage.MoveTo({152, 361}, 1);  // now this finger moves the view
  EXPECT_NEAR(Target(), 0, 0.01f);
  stage.Release(1);

  // Two fingers that swipe together count as one, even if one is lifted first.
  camera->SetCameraPosition({0, 0});
  for (int finger : {0, 1}) stage.Press({640, 300}, finger);
  for (int step = 1; step <= 6; ++step)
    for (int finger : {0, 1}) stage.MoveTo({640 - 24.0f * step, 300}, finger);
  EXPECT_NEAR(Target(), 2, 0.01f);
  stage.Release();
  const float rollsTo = Target();
  // The first release has started the roll. The finger that is left belongs to the same swipe, so
  // neither its movement nor its release may change the target.
  stage.MoveTo({400, 300}, 1);
  stage.Release(1);
  EXPECT_EQ(Target(), rollsTo);
}

/// Adds a friend on the ground, whom a finger can carry.
struct CarryTest : CameraTest {
  CarryTest() {
    friendly = Make("Cat");
    EXPECT_TRUE(Scenes::FindObject("Floor")->Get<ActionAreaAttach>()->ForceTriggerAction(friendly));
    stage.Run(0.5f);
  }
  // Grabs the friend one unit above his feet and remembers the spot, from which Carry continues.
  void Take() { stage.Press(finger = stage.ScreenPoint(friendly->Position() + Vec3(0, 1))); }
  /// Moves the finger to a point of the screen, given as shares of its width and height.
  void Carry(Vec2 to, float seconds) {
    // One MoveTo per frame at 60 frames a second: 0.5 seconds become 30 moves. Less than a
    // sixtieth of a second would make no move at all, although `finger` is changed.
    const Vec2 from = finger;
    finger = to * stage.Device().screen;
    for (int step = 1, steps = static_cast<int>(seconds * 60); step <= steps; ++step) stage.MoveTo(Lerp(from, finger, float(step) / steps));
  }
  Animal* friendly;
  Vec2 finger;
};

TEST_F(CarryTest, HoldingAFriendAtTheEdgeScrollsTheView) {
  Take();
  Carry({0.95f, 0.4f}, 0.6f);
  // Scrolling doesn't start at once: 0.8 seconds at the edge aren't enough, so passing it briefly
  // has no effect.
  stage.Run(0.8f);
  EXPECT_EQ(Target(), 0);
  stage.Run(1.2f);
  EXPECT_GT(View(), 10);
  // At 0.85 of the width a finger can still start scrolling, as 0.81 does in the next test. Here
  // the movement away from the edge is what stops it.
  Carry({0.85f, 0.4f}, 0.2f);  // moving back from the edge stops the scrolling
  const float there = Target();
  stage.Run(0.7f);
  EXPECT_EQ(Target(), there);
  Carry({0.4f, 0.4f}, 0.3f);
  stage.Release();
  stage.Run(1);

  // A finger that only rests on a friend doesn't scroll the view.
  camera->SetCameraPosition({friendly->Position().x - 7.5f, 0});
  const float before = Target();
  Take();
  stage.Run(2);
  EXPECT_EQ(Target(), before);
}

TEST_F(CarryTest, ScrollingStartsGentlyAndIsFasterAtTheEdge) {
  std::vector<float> speeds;  // in widths of the view per second
  for (const float at : {0.99f, 0.9f, 0.81f}) {
    camera->SetCameraPosition({-20, 0});
    stage.Run(0.1f);
    // Places the friend in the middle of the view, so the three runs begin alike however far the
    // last one scrolled.
    friendly->Owner().SetPosition(Vec2{View(), friendly->Position().y});
    Take();
    Carry({at, 0.4f}, 0.5f);
    const auto speed = [&, width = camera->MainCamera->View().width] {
      const float from = Target();
      stage.Run(0.1f);
      return (Target() - from) / width / 0.1f;
    };
    float start = 0;
    // The condition itself lets the stage run for 0.1 seconds, so `start` becomes the first speed
    // above zero.
    ASSERT_TRUE(stage.RunUntil([&] { return (start = speed()) > 0; }, 2));
    stage.Run(0.2f);
    speeds.push_back(speed());
    // The first speed must be less than half of the one reached 0.2 seconds later.
    EXPECT_LT(start, speeds.back() / 2) << at;
    stage.Release();
    stage.Run(1);
  }
  EXPECT_GT(speeds[1], speeds[2] * 1.3f);
  // The speed rises clearly from 0.81 to 0.9 but hardly beyond that, so the outermost edge holds
  // no surprise.
  EXPECT_LT(speeds[0] - speeds[1], (speeds[1] - speeds[2]) / 2);
}

TEST_F(CarryTest, OnlyAFriendCarriedUpChangesTheStorey) {
  Take();
  Carry({0.5f, 0.95f}, 0.4f);
  // The storey changes after more than 1 and at most 1.5 seconds near the top.
  stage.Run(1);
  EXPECT_EQ(Height(), 0);
  stage.Run(0.5f);
  EXPECT_EQ(Height(), 10);
  stage.Run(1);
  Carry({0.5f, 0.5f}, 0.3f);
  // Holding a friend by his feet, which are low in the view, doesn't change the storey.
  stage.Release();
  // The upper storey's view begins at a height of 5. The finger at 6.4 is therefore at 0.14 of the
  // screen's height, and is moved sideways at that height.
  friendly->Owner().SetPosition(Vec2{0, 6.2f});
  stage.Press(finger = stage.ScreenPoint(friendly->Position() + Vec3(0, 0.2f)));
  for (float x : {0.3f, 0.7f}) Carry({x, finger.y / 720}, 1.5f), stage.Run(2);
  EXPECT_EQ(Height(), 10);
}

/// If the view is already at the place's end, holding a friend in the upper corner shows the next storey, as stairs may lead there.
TEST_F(CarryTest, CornersChangeTheStoreyWhereThePlaceEnds) {
  // From 0, the view has room to scroll sideways and spends the time on that. A start at 20 is cut
  // to 11.11, which already is the end, so the next storey is shown.
  for (const float from : {0.0f, 20.0f}) {
    camera->SetCameraPosition({from, 0});
    stage.Run(0.1f);
    friendly->Owner().SetPosition(Vec2{View(), friendly->Position().y});
    Take();
    Carry({0.9f, 0.95f}, 0.4f);
    stage.Run(4);
    EXPECT_NEAR(camera->GetCameraCurrentPercent(), 1, 0.001f);
    EXPECT_EQ(Height() > 0, from > 0);
    stage.Release();
    stage.Run(1);
  }
}

TEST_F(CarryTest, TheOpenDockOnlyBlocksTheWayDown) {
  camera->SetCameraPosition({0, 0});
  // Opens the dock. The way up must still work; on the way down, the lower edge belongs to the
  // dock.
  camera->CameraDownOrUp(true, 0.1f, [] {});
  stage.Run(0.3f);
  Take();
  Carry({0.5f, 0.95f}, 0.4f);
  stage.Run(1.5f);
  EXPECT_EQ(Height(), 10);
  Carry({0.5f, 0.05f}, 0.4f);
  stage.Run(2);
  EXPECT_EQ(Height(), 10);
}

TEST_F(CarryTest, ToolsDontWorkWhileTheViewCarriesThem) {
  auto* scissors = Copy(*Resources::Load<Template>("GameItems/Quorra/HairSalon/HairScissors"))->Get<ItemDraggable>();
  scissors->Initialize();
  // The scissors are held at the height of the hair, so they would cut if they worked while the
  // view carries them past the friend.
  const float hair = friendly->FacePosition().y + 0.6f;
  scissors->Owner().SetPosition(Vec2{-8, hair});
  camera->SetCameraPosition({-11, 0});
  stage.Run(0.1f);
  const auto isBald = [&] { return friendly->AnimalVisual()->GetHairType() == AnimalHairType::Bald; };
  stage.Press(finger = stage.ScreenPoint(scissors->Position() + Vec3(0, 0.2f)));
  const float height = finger.y / 720;
  Carry({0.97f, height}, 0.4f);
  // the scissors have passed the friend
  ASSERT_TRUE(stage.RunUntil([&] { return friendly->Position().x < scissors->Position().x - 2; }, 5));
  EXPECT_FALSE(isBald());
  // Ends the scrolling. Then the finger itself moves to the friend at the same height, and this
  // time the hair must be cut.
  Carry({0.8f, height}, 0.2f);
  stage.Run(0.5f);
  Carry({stage.ScreenPoint(friendly->Position()).x / 1280, height}, 0.5f);
  stage.Run(0.2f);
  EXPECT_TRUE(isBald());
}

/// The view doesn't scroll away, unless the finger is in the outer tenth of the screen.
TEST_F(CarryTest, TheViewWaitsWhileAFriendIsGivenSomething) {
  for (const char* gift : {"food/Apple", "glasses/SunGlasses", "hats/Crown"})
    for (const float at : {0.85f, 0.95f}) {
      auto* thing = Copy(*Resources::Load<Template>(gift))->Get<ItemDraggable>();
      thing->Initialize();
      thing->Owner().SetPosition(Vec2{0, 2});
      camera->SetCameraPosition({-10, 0});
      stage.Run(0.1f);
      const float width = camera->MainCamera->View().width;
      // Places the friend so that he appears at the share `at` of the width. With 0.85, that is
      // -10 + 0.35 * 17.8 = -3.8.
      friendly->Owner().SetPosition(Vec2{-10 + (at - 0.5f) * width, friendly->Position().y});
      thing->Owner().SetPosition(Vec2{-10, 1});
      stage.Run(0.1f);
      stage.Press(finger = stage.ScreenPoint(thing->Position() + Vec3(0, 0.2f)));
      const Vec2 face = stage.ScreenPoint(Vec3(friendly->FacePosition()));
      Carry({face.x / 1280, face.y / 720}, 0.5f);
      stage.Run(2.5f);
      EXPECT_EQ(Target() == -10, at < 0.9f) << gift << " held at " << at << " of the view's width: the view is at " << Target();
      stage.Release();
      stage.Run(2);
      // The gift was accepted if it is no longer active, as when eaten, or is attached to the
      // friend.
      if (at < 0.9f) EXPECT_TRUE(thing->CurrentState() != ObjectState::Active || thing->Parent() == friendly) << gift;
    }
}

TEST_F(CarryTest, ScrollingIsSlowEnoughToStopInTime) {
  // A wide, a nearly square and a portrait screen. Speed has to suit the view's width, which
  // differs between them.
  const Vec2 screens[] = {{1280, 720}, {1024, 768}, {540, 1170}};
  for (const Vec2 screen : screens)
    for (const float edge : {0.99f, 0.9f}) {
      stage.Device().screen = screen;
      camera->SetCameraPosition({-20, 0});
      stage.Run(0.1f);
      const float begin = View(), width = camera->MainCamera->View().width;
      friendly->Owner().SetPosition(Vec2{begin, friendly->Position().y});
      Take();
      Carry({edge, 0.4f}, 0.5f);
      const auto isInView = [&] { return std::abs(View()) < 0.45f * width; };  // true if the place's middle is in view
      // The limit grows with the number of view widths to cross: for a width of 17.8 it is about
      // 2.6 seconds.
      ASSERT_TRUE(stage.RunUntil(isInView, 1.5f + 20 / width)) << "the view scrolls too slowly";
      stage.Run(0.8f);  // until the child reacts
      Carry({0.5f, 0.4f}, 0.4f);
      // The view goes on scrolling during the reaction time, and must not have passed the middle
      // by then.
      EXPECT_TRUE(isInView()) << screen.x << ", " << edge << ": " << View() / width << " widths of the view beyond the middle";
      stage.Release();
      stage.Run(1);
    }
}

TEST_F(CarryTest, EventsElsewhereDontScrollWhileSomethingIsHeld) {
  Take();
  Carry({0.5f, 0.5f}, 0.2f);
  camera->Show({18, 0});
  camera->MoveToNextFloorLevel();
  EXPECT_EQ(Target(), 0);
  EXPECT_EQ(Height(), 0);
  // A second finger can scroll the view. A resting hand that hardly moves can't.
  stage.Press({200, 600}, 1);
  stage.MoveTo({230, 600}, 1);
  EXPECT_EQ(Target(), 0);
  // Measured from where the finger was pressed: 200 - 56 = 144 pixels, or 2 units. The 30 pixels
  // before were too few to count and aren't added, or it would be 2.4.
  stage.MoveTo({56, 600}, 1);
  EXPECT_NEAR(Target(), 2, 0.01f);
  stage.Release(1);
  EXPECT_NEAR(Target(), 2, 0.01f);
  // A Show() call waits until the finger lets go. After 3 seconds, it is cancelled.
  stage.Run(3);
  stage.Release();
  stage.Run(0.1f);
  EXPECT_NEAR(Target(), 2, 0.01f);
  Take();
  // This time the release follows at once, so the waiting call is carried out.
  camera->Show({18, 0});
  stage.Release();
  stage.Run(0.1f);
  EXPECT_GT(Target(), 5);
}

TEST_F(CameraTest, TheViewFollowsARideUntilATouch) {
  const RideView ride;
  ride.Show({18, 0});
  const float here = Target();
  EXPECT_GT(here, 5);
  // A touch means that the player looks elsewhere. The same ride can't pull the view back
  // afterwards.
  stage.Press({640, 600});
  stage.Release();
  ride.Show({-18, 0});
  EXPECT_EQ(Target(), here);
}

TEST_F(CameraTest, TheViewNeverLeavesThePlace) {
  camera->SetCameraPosition({100, 0});
  // A wider screen shows more at once, so the view's middle has to move inwards to keep the edge
  // at 20.
  stage.Device().screen = {2340, 1080};
  stage.Run(1.5f);
  EXPECT_NEAR(camera->MainCamera->View().Max().x, 20, 0.01f);
  // The view must also stay within the place if the screen is rotated while the view moves to another storey.
  stage.Device().screen = {540, 1170};
  stage.Run(0.1f);
  camera->SetCameraPosition({100, 0});
  stage.Drag({270, 900}, {270, 300}, 0.2f);
  // Turns the screen while the change of storey is under way. The storey must still be reached,
  // with the side edge kept.
  stage.Device().screen = {1280, 720};
  stage.Run(1.5f);
  EXPECT_EQ(Height(), 10);
  EXPECT_NEAR(camera->MainCamera->View().Max().x, 20, 0.01f);
}

/// The spot is near the place's end. Only a portrait screen can have it in the middle.
TEST_F(CameraTest, TurningTheScreenTwiceShowsTheSameSpot) {
  const auto tip = [&] {
    // Swaps width and height, so calls alternate between portrait and landscape. The first call
    // leads to portrait.
    stage.Device().screen = {stage.Device().screen.y, stage.Device().screen.x};
    stage.Step(2);
    EXPECT_GT(camera->MainCamera->View().Min().x, -20.01f) << "the view must not leave the place";
  };
  auto* held = Make("HumanChild01");
  held->Owner().SetPosition({-8, -2.9f, 0});
  held->TryToAttach();
  tip();
  // In landscape the middle can't go beyond -11.11, so -17 is out of reach there. The view has to
  // remember the spot in order to return to it.
  camera->SetCameraPosition({-17, 0});
  tip();
  EXPECT_GT(View(), -15);
  const Vec2 face = stage.ScreenPoint(Vec3(held->FacePosition()));
  // Carrying a friend 72 pixels moves him from -8 to -7. It isn't scrolling, so the remembered
  // spot must survive it.
  stage.Drag(face, face + Vec2{72, 0});  // picks the friend up right after the screen was turned
  EXPECT_NEAR(held->Position().x, -7, 0.01f);
  const auto saved = camera->GetSaveData();
  tip();
  EXPECT_NEAR(View(), -17, 0.01f);
  tip();
  camera->ApplySaveData(saved);
  tip();
  EXPECT_NEAR(View(), -17, 0.01f) << "a record that was saved while the screen was turned must restore the spot";
  tip();
  // A swipe chooses a new spot and replaces the remembered one, so the next turn stays here.
  Swipe({-144, 0});
  stage.Release();
  stage.Run(1.5f);
  const float there = View();
  tip();
  EXPECT_NEAR(View(), there, 0.01f);
}

TEST_F(CameraTest, ARecordRestoresTheView) {
  camera->SetCameraPosition({5, 11});
  // The height snaps to the nearest storey: 11 becomes 10.
  EXPECT_EQ(camera->Position(), Vec3(5, 10, 0));
  const auto record = std::dynamic_pointer_cast<CameraSaveData>(camera->GetSaveData());
  ASSERT_TRUE(record);
  EXPECT_EQ(record->FloorIndex, 1);
  camera->SetCameraPosition({-100, 0});
  EXPECT_NEAR(View(), -(20 - 640 / 72.0f), 0.01f);
  camera->ApplySaveData(record);
  stage.Step();
  EXPECT_EQ(camera->Position(), Vec3(5, 10, 0));
  record->FloorIndex = 9;  // as if the saved storey no longer existed
  camera->ApplySaveData(record);
  // An unknown storey leaves the view on the current one. It isn't limited to the highest index,
  // which is 2.
  EXPECT_EQ(camera->CurrentFloorLevel()->Name(), "Upper");
}

TEST(CameraTouchTest, DiagonalSwipesCountAsSideways) {
  Stage stage;
  const struct { Vec2 way; Direction direction; } cases[] = {
      {{10, 0}, Direction::Right}, {{10, 10}, Direction::Right}, {{-10, -10}, Direction::Left},
      {{5, 10}, Direction::Up},    {{-5, -10}, Direction::Down}};
  // Equal shares count as sideways: {10, 10} is Right, but {5, 10} is Up. Fingers rarely move
  // quite straight, and scrolling is the more common wish.
  for (auto& c : cases)
    EXPECT_EQ(CameraControllerTouchCalculator::GetTouchDirection({7, 7}, Vec2{7, 7} + c.way), c.direction) << c.way.x << ", " << c.way.y;
  // Distances are measured in centimetres, not pixels. At 160 pixels per inch, 0.2 cm are about
  // 12.6 pixels, and the two values lie just below and above.
  EXPECT_FALSE(CameraControllerTouchCalculator::AssertMinTouchDistance(0.19f * 160 / 2.54f));
  EXPECT_TRUE(CameraControllerTouchCalculator::AssertMinTouchDistance(0.201f * 160 / 2.54f));
}

TEST_F(CameraTest, PointsAreMeasuredWithinTheNearestStorey) {
  auto* floors = camera->FloorLevelContainer();
  EXPECT_EQ(floors->GetNearestLevelIndex({0, 15}), 1);  // exactly between two storeys, the lower one counts
  EXPECT_EQ(floors->GetNearestLevelIndex({0, 15.1f}), 2);
  // Results are shares of the storey's area. A height of 5.01 is just nearer to the storey at 10,
  // and x = -20 is its left end, so 0.
  EXPECT_EQ(camera->WorldToClosestFloorportPoint({-20, 5.01f}).x, 0);
  // The storey reaches from 5 to 15, and (14.9 - 5) / 10 = 0.99.
  EXPECT_NEAR(camera->WorldToClosestFloorportPoint({20, 14.9f}).y, 0.99f, 0.001f);
  stage.TakeLog();
  // Above the top storey the share isn't cut off: (26 - 15) / 10 = 1.1. It is logged once, which
  // is why the log was emptied before.
  EXPECT_NEAR(camera->WorldToClosestFloorportPoint({0, 26}).y, 1.1f, 0.001f);
  EXPECT_EQ(stage.TakeLog().size(), 1u);
  CameraFloorLevel* next = nullptr;
  // There is no storey above the top one. The result is false, and `next` is set to the given
  // storey instead of staying null.
  EXPECT_FALSE(floors->GetFloorLevelNeighbour(next, floors->floorLevels[2], true));
  EXPECT_EQ(next, floors->floorLevels[2].Get());
}

}  // namespace
}  // namespace QX::Vesk::Core
