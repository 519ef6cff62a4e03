/*
 * Drives a rideable car in a street and checks its riders, wheels, motor and sound, and also how
 * apples are picked from a tree. Friends are seated directly through Board, whereas the car and
 * the apples are pulled with scripted touches through Drive. Several tests leave for House1 and
 * come back, so friends are then identified by their IDs and the car is looked up anew at each
 * use.
 */
#include "../../HomeTest.h"

#include "common/sound/SoundPlayer.h"
#include "game/core/items/vehicles/ItemCar.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

const std::string Ground = "/Ostrel1/Ground", Seat = "/Ostrel1/Ground/Car/Body/Seat";

/// For tests with the red car in the street and the friends around it.
struct CarTest : HomeTest {
  static ItemToRideOn* Car() { return dynamic_cast<ItemToRideOn*>(Thing("/Ostrel1/Ground/Car")); }
  // Lists only friends who stand in the street or sit in the car. Those held by another area or by
  // none, such as one in mid-air, are left out.
  static std::vector<Animal*> Friends() {
    std::vector<Animal*> friends;
    for (auto* animal : LocalSceneManager::Instance()->Owner().GetAllBelow<Animal>())
      if (auto* area = animal->HoldingArea(); area && (area->Path() == Ground || area->Path() == Seat)) friends.push_back(animal);
    return friends;
  }
  // Takes an ID because it stays valid across visits. A friend who is in the air or held elsewhere
  // gives "nowhere", which matches no path.
  static std::string HolderOf(const std::string& id) {
    for (auto* animal : Friends())
      if (animal->UniqueDataID() == id) return animal->HoldingArea()->Path();
    return "nowhere";
  }
  // Frees the friend from its area and parent before placing it just above the car, so that
  // TryToAttach searches from there. A short wait ends while a rider who was pushed out is still
  // falling.
  void Board(Animal* animal, float wait) {
    if (auto* area = animal->HoldingArea()) area->InterruptAction(animal);
    animal->Owner().SetParent(nullptr);
    animal->Owner().SetPosition(Car()->Position() + Vec3{-0.3f, 1, 0});
    animal->TryToAttach();
    stage.Run(wait);
  }
  /// Runs a play script. In the default view, the dock's button covers nothing.
  void Drive(const std::string& way, const char* lookAt = "world:21,4") {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(std::string("look ") + lookAt + "\n" + way, &failure)) << failure;
  }
};

TEST_F(CarTest, AFriendPushedOutDuringASaveStandsBesideTheCar) {
  Go(Street);
  const auto friends = Friends();
  ASSERT_GE(friends.size(), 2u);
  const std::string first = friends[0]->UniqueDataID(), second = friends[1]->UniqueDataID();
  Board(friends[0], 2);
  ASSERT_EQ(HolderOf(first), Seat);
  Board(friends[1], 0.2f);  // pushes out the first friend, who hasn't landed yet
  Go(House1);
  Go(Street);
  EXPECT_EQ(HolderOf(first), Ground);
  EXPECT_EQ(HolderOf(second), Seat);
}

TEST_F(CarTest, TheCarDrivesAtEveryVisitEvenWhenEmpty) {
  const auto driveOn = [&] {
    // Reads the car's position at each call, as the car stands further right in the second pass.
    const auto at = [](float way) { return std::to_string(Car()->Position().x + way); };
    Drive("press world:" + at(0.75f) + ",0.5\nmove world:" + at(1.75f) + ",2 in 0.4\nrelease\nwait 1");
  };
  const auto wheel = [] { return Car()->Owner().Find("WheelLeft")->LocalAngle(); };
  Go(Street);
  for (const bool isEmpty : {true, false}) {
    if (!isEmpty) Board(Friends()[0], 2);
    EXPECT_EQ(Car()->IsEmpty(), isEmpty);
    Go(House1);
    Go(Street);  // reuses the car's object, whose wheels must still turn as far as it drives
    const Vec3 from = Car()->Position();
    const float rolled = wheel();
    driveOn();
    EXPECT_GT(Car()->Position().x, from.x + 0.5f) << isEmpty;
    EXPECT_FLOAT_EQ(Car()->Position().y, from.y);
    // tireRadius works as degrees per unit of way here, not as a length: with 100, a way of 2
    // would turn the wheel by 200 degrees. AngleBetween then takes care of full turns.
    const float turned = (Car()->Position().x - from.x) * Car()->Get<OstrelOstrel1CarTire>()->tireRadius;
    EXPECT_NEAR(AngleBetween(rolled + turned, wheel()), 0, 1);
  }
  EXPECT_EQ(Holder("/Ostrel1/Ground/Car"), Ground);
}

TEST_F(CarTest, TheMotorRunsUntilTheLastRiderLeaves) {
  Go(Street);
  const auto runs = [&] {
    const auto* body = Car()->Owner().Find("Body");
    bool shakes = false;
    // The body shakes, so a single step may catch it at full height. One low sample out of six is
    // enough, and the sound must agree with it.
    for (int i = 0; i < 6; ++i) stage.Step(), shakes |= body->LocalScale().y < 0.995f;
    EXPECT_EQ(shakes, PlaceSounds::Player()->IsSoundPlaying("Car"));
    return shakes;
  };
  const auto friends = Friends();
  // The long wait shows that the motor doesn't stop by itself while someone sits in the car.
  Board(friends[0], 30);
  EXPECT_TRUE(runs());
  Board(friends[1], 2);  // the second friend pushes the first one out
  EXPECT_TRUE(runs());
  friends[1]->HoldingArea()->InterruptAction(friends[1]);
  stage.Run(2);
  EXPECT_FALSE(runs());
}

TEST_F(CarTest, TheCarCanBePulledEvenBetweenItsWheels) {
  Go(Street);
  auto* driver = Friends()[0];
  Board(driver, 2);
  ASSERT_EQ(driver->HoldingArea()->Path(), Seat);
  for (const float height : {0.1f, 0.35f}) {
    // Both ends of the pull are measured from this copy, so they stay put while the car moves.
    const Vec3 from = Car()->Position();
    const auto at = [&](float way) { return std::to_string(from.x + way) + "," + std::to_string(from.y + height); };
    Drive("press world:" + at(0) + "\nmove world:" + at(1) + " in 0.4\nrelease\nwait 1");
    EXPECT_GT(Car()->Position().x, from.x + 0.5f) << height;
    EXPECT_EQ(driver->HoldingArea()->Path(), Seat) << height;
  }
}

TEST_F(CarTest, ATouchCloseToAnApplePicksIt) {
  Go(Street);
  const auto press = [&](float beside) {
    const auto* twig = Scenes::FindObject(Ground + "/TreeApple/Twig2")->Get<ActionAreaAttach>();
    const Vec3 apple = twig->Transform().Position();
    const auto at = std::to_string(apple.x + beside) + "," + std::to_string(apple.y + 0.3f);
    Drive("press world:" + at + "\nwait 0.3\nmove world:" + std::to_string(apple.x - 2) + ",1 in 0.4\nrelease\nwait 1", "Mailbox1");
    // An empty twig means that the apple came along with the finger.
    return twig->PossessedObjects().empty();
  };
  // The miss has to come first, since a successful touch empties the twig. The second touch is
  // made at a new visit, closer to the apple.
  EXPECT_FALSE(press(0.8f)) << "a touch on the leaves picks no apple";
  Go(House1);
  Go(Street);
  EXPECT_TRUE(press(0.43f));
}

}  // namespace
}  // namespace QX::Vesk::Core
