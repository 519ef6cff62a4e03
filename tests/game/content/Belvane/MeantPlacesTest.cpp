// Tests drops on animals, statues, a beehive and a trampoline. Also tests a tent.
#include "../../FingerTest.h"
#include "game/core/items/areas/VeskBounceSlot.h"
#include "game/core/scenes/helpers/DoorMechanism.h"

namespace QX::Vesk::Belvane {
namespace {

using namespace Core;

struct MeantPlacesTest : FingerTest {
  // The path must exist and have a T, as nothing is checked before the dereference.
  template <class T> static T& At(std::string_view path) { return *Scenes::FindObject(path)->Get<T>(); }
  // Takes the middle of the collider, which is where a finger would aim. The area's own position
  // may lie elsewhere.
  static Vec2 MiddleOf(const std::string& area) { return At<ActionArea>(area).AreaCollider()->WorldBounds().Center().XY(); }
  // Called by the trampoline's event, so that a test can count the bounces.
  void CountBounce() { ++bounces; }
  int bounces = 0;
};

TEST_F(MeantPlacesTest, AnimalsAndStatuesWearHatsAndTheBeeGoesHome) {
  struct { int place; const char *thing, *area; } cases[] = {
      {Forest, "/Forest/Ground/WildAnimal", "/Forest/Ground/Hive/Door"},
      {DeepSea, "/DeepSea/Ground/ItemHat", "/DeepSea/Ground/Crab/Hat"},
      {Desert, "/Desert/Ground/ItemHat", "/Desert/Ground/Temple/Head/Hat"},
  };
  for (auto& c : cases) {
    Visit(c.place);
    ASSERT_TRUE(Thing(c.thing)) << c.thing;
    Carry(*Thing(c.thing), MiddleOf(c.area));
    LetGo();
    // The area must hold exactly one thing right after the drop, and again after a trip that saves
    // and loads the place.
    EXPECT_EQ(At<ActionAreaAttach>(c.area).PossessedObjects().size(), 1u) << c.area;
    Go(Beach);
    Go(c.place);
    EXPECT_EQ(At<ActionAreaAttach>(c.area).PossessedObjects().size(), 1u) << c.area << " has lost its thing in the save";
  }
}

TEST_F(MeantPlacesTest, AFriendHeldByTheHeadLandsOnTheTrampoline) {
  Visit(Forest);
  const std::string toadstool = "/Forest/Ground/Bouncer1";
  // Inside a test, `this` has the type of a class derived from the fixture. The cast makes it fit
  // the class of the member function.
  At<VeskBounceSlot>(toadstool + "/Mat").OnBounce.Add(static_cast<MeantPlacesTest*>(this), &MeantPlacesTest::CountBounce);
  ASSERT_TRUE(Thing("/Forest/Ground/Animal"));
  // Aims slightly beside the mat's position, as a child would.
  PutFriend(*Thing("/Forest/Ground/Animal")->AsAnimal(), At<VeskBounceSlot>(toadstool + "/Mat").Position().XY() + Vec2{0.3f, -0.1f});
  stage.Run(1);
  EXPECT_EQ(bounces, 1);
}

TEST_F(MeantPlacesTest, TheClosedTentHidesItsSleeper) {
  Visit(Desert);
  const std::string tent = "/Desert/Ground/Tent";
  auto* sleeper = Thing((tent + "/Left/Animal").c_str());
  ASSERT_TRUE(sleeper);
  EXPECT_EQ(sleeper->HoldingArea()->AnimalPose(), AnimalPose::Sleep);
  // The flap is touched 3.8 units above the tent's own position. This point is also in view for
  // both taps.
  const Vec2 flap = At<DoorMechanism>(tent).Position().XY() + Vec2{0.2f, 3.8f};
  // The tent is open at first, so the first tap closes it and the second opens it. The sleeper can
  // be reached just while it is open.
  for (const bool isOpen : {false, true}) {
    LookAt(flap);
    stage.Tap(stage.ScreenPoint(Vec3(flap)));
    stage.Run(1);
    EXPECT_EQ(At<DoorMechanism>(tent).IsOpen(), isOpen);
    EXPECT_EQ(sleeper->CurrentState() == ObjectState::Active, isOpen);
  }
}

}  // namespace
}  // namespace QX::Vesk::Belvane
