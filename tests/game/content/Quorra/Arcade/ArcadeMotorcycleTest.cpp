/*
 * Checks the motorcycle game in the arcade: how leaning scores, what a score pays, how the planet
 * under the motorcycle runs, and how fingers steer. The score tests call the machine directly,
 * with the lean set by hand. The longer tests pay a coin and follow the machine and the planet,
 * which start and stop at different moments: the machine first and the planet some 2.5 seconds
 * later, then the planet stops before the machine. Finger tests run as scripts, whose failure text
 * is shown with the check.
 */
#include "ArcadeTest.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycle.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleController.h"
#include "game/content/Quorra/Arcade/ArcadeMotorcycleScreenEarth.h"

namespace QX::Vesk::Quorra {
namespace {

struct MotorcycleTest : ArcadeTest {
  ArcadeMotorcycle* machine = nullptr;
  ArcadeMotorcycleScreenEarth* earth = nullptr;
  SceneObject* moto = nullptr;
  void SetUp() override {
    ArcadeTest::SetUp();
    machine = At<ArcadeMotorcycle>("Motorcycle");
    earth = At<ArcadeMotorcycleScreenEarth>("Motorcycle/Screen/Planet");
    moto = Object("Motorcycle/Moto");
  }
  static bool IsOpen() { return At<ActionArea>("Motorcycle/CoinSlot/Slot")->CurrentState() == ObjectState::Active; }
  // Gives 0 when nothing is printed, since the cast of a null item is null.
  static int Won() {
    auto* strip = dynamic_cast<QuorraArcadeTicketItem*>(First("Motorcycle/TicketPrinter/Tickets"));
    return strip ? strip->GetTicketAmount() : 0;
  }
};

TEST_F(MotorcycleTest, TheMotorcycleScoresByLeaningWithTheRoad) {
  using enum EarthRoadType;
  // Positive angles lean to the left and negative ones to the right. The two sides change at
  // different angles: 7 already counts as left, while -7 is still upright and -12 counts as right.
  struct { float lean; EarthRoadType counts; } cases[] = {{0, normal}, {5, normal}, {7, left}, {30, left}, {-7, normal}, {-12, right}, {-30, right}};
  int score = 0;
  for (auto& c : cases) {
    moto->SetLocalAngle(c.lean);
    // For each angle just one of the four road types scores, and the end of the road never does.
    // The score therefore grows by one per case, up to 7.
    for (auto road : {normal, left, right, end}) EXPECT_EQ(machine->OnRoadHalfWay(road), road == c.counts) << c.lean;
    EXPECT_EQ(machine->Score(), ++score);
  }
}

TEST_F(MotorcycleTest, TheScoreDecidesTheTickets) {
  struct { int score, tickets; } cases[] = {{0, 1}, {9, 1}, {10, 2}, {15, 2}, {16, 3}};
  for (auto& c : cases) {
    // The motorcycle stands upright, so each normal road is worth a point. The score must be back
    // at zero after each game: 9 points left over would turn the third case into 19, which pays
    // three tickets instead of two.
    for (int i = 0; i < c.score; ++i) machine->OnRoadHalfWay(EarthRoadType::normal);
    machine->GameOver();
    stage.Run(2);
    EXPECT_EQ(Won(), c.tickets) << c.score;
    while (Count("Motorcycle/TicketPrinter/Tickets")) Move("Motorcycle/TicketPrinter/Tickets", "");
  }
}

TEST_F(MotorcycleTest, ThePlanetSpeedsUpAndPaysWhenItStops) {
  Pay("Motorcycle/CoinSlot/Slot");
  ASSERT_TRUE(stage.RunUntil([&] { return machine->IsRunning(); }));
  // The game runs already, but the planet waits; it must begin to turn between 2.4 and 2.7
  // seconds.
  stage.Run(2.4f);
  EXPECT_FALSE(earth->IsRunning());
  ASSERT_TRUE(stage.RunUntil([&] { return earth->IsRunning(); }, 0.3f));
  stage.Run(1);
  EXPECT_NEAR(earth->CurrentSpeed(), 30, 1);
  // The speed climbs from about 30 after the first second to 60 after 29.5 seconds.
  stage.Run(28.5f);
  EXPECT_FLOAT_EQ(earth->CurrentSpeed(), 60);
  EXPECT_LT(earth->Scenery().size(), 40u) << "houses and plants that have passed are used again";
  for (auto& item : earth->Scenery()) EXPECT_LT(std::abs(item->Position().x - earth->Center()->Position().x), 0.95f);
  ASSERT_TRUE(stage.RunUntil([&] { return !earth->IsRunning(); }, 1));
  // The machine waits after the planet has stopped: it still runs 0.6 seconds later, and at 0.7 it
  // has ended, opened the slot and paid.
  stage.Run(0.6f);
  EXPECT_TRUE(machine->IsRunning());
  EXPECT_FALSE(IsOpen());
  stage.Run(0.1f);
  EXPECT_FALSE(machine->IsRunning());
  EXPECT_TRUE(IsOpen());
  EXPECT_GE(Won(), 1);
  // An upright motorcycle would earn a point on whichever road reports its half way first, so the
  // zero below can't come from a road that just didn't match.
  for (auto& road : earth->Roads()) road->SetRoadType(EarthRoadType::normal);
  Pay("Motorcycle/CoinSlot/Slot");
  ASSERT_TRUE(stage.RunUntil([&] { return earth->IsRunning(); }));
  stage.Run(0.2f);
  EXPECT_EQ(machine->Score(), 0) << "the second game begins without a score, too";
}

TEST_F(MotorcycleTest, TheMotorcycleFollowsTheLastFingerAndKeepsLeaning) {
  const float stands = moto->Position().x;
  std::string failure;
  // Angles run from 0 to 360, so a lean to the right reads as a large number: 329 is 31 degrees to
  // the right. The second finger ends at 43.8, left of the first, and yet the lean to the right
  // that it began must last. After both fingers are lifted the motorcycle still leans, by 15 to 31
  // degrees.
  EXPECT_TRUE(stage.RunScript(R"(drag 90%,88% to 10%,88% in 0.5
    wait 1.5
    press world:44,6
    wait 0.2
    expect /Arcade/Floor/Motorcycle/Moto angle > 12
    expect /Arcade/Floor/Motorcycle/Moto angle < 21
    wait 0.3
    expect /Arcade/Floor/Motorcycle/Moto angle < 31
    press world:47.8,6 finger 2
    move world:43.8,6 in 0.2
    wait 0.7
    expect /Arcade/Floor/Motorcycle/Moto angle > 329
    release finger 2
    release
    wait 1
    expect /Arcade/Floor/Motorcycle/Moto angle > 329
    expect /Arcade/Floor/Motorcycle/Moto angle < 345)", &failure)) << failure;
  EXPECT_EQ(moto->Position().x, stands) << "leaning doesn't move the motorcycle sideways";
  // The angle is read before the release, so it is the sliding away that raises the motorcycle and
  // not the lifting of the finger.
  EXPECT_TRUE(stage.RunScript(R"(
    press world:44,6
    wait 0.7
    move world:41,7.5
    wait 1
    expect /Arcade/Floor/Motorcycle/Moto angle = 0
    release)", &failure)) << failure << "; the motorcycle should stand up when the finger slides away";
}

TEST_F(MotorcycleTest, ARiderWhoHidesTheFingerKeepsLeaning) {
  std::string failure;
  // The friend is dropped onto the motorcycle before the press, and the finger stays down until
  // the end of the script.
  EXPECT_TRUE(stage.RunScript(R"(look world:45,4
    drag friend:Human09/Body to world:46,4.6 in 0.5
    wait 1
    press world:44.4,4.5
    wait 2
    expect /Arcade/Floor/Motorcycle/Moto angle > 25)", &failure)) << failure;
}

}  // namespace
}  // namespace QX::Vesk::Quorra
