// Tests seats as small children use them: the finger holds a friend by the head and points at the seat, wherever his feet are.
#include <map>

#include "FingerTest.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockButton.h"

namespace QX::Vesk::Core {
namespace {

struct SeatsTest : FingerTest {
  /// Returns where the friend's middle would be if he sat or lay on the seat.
  static Vec2 BodyIn(ActionArea& seat, Animal& who) { return (who.FaceIn(seat) + seat.RestingPointOf(who, seat.Position().XY())) / 2; }
};

TEST_F(SeatsTest, FriendsSitWhereTheFingerPoints) {
  const std::pair<int, std::vector<const char*>> cases[] = {
      {House1, {"/House1/Upstairs/Bathtub/Sit", "/House1/Upstairs/ParentsBed/Sleep", "/House1/Downstairs/ChairLeft/Seat"}},
      {House2, {"/House2/Terrace/Pool/Left"}},
      {Beach, {"/Beach/Ground/Lounger/Seat"}},
      {ClothesStore, {"/ClothesStore/Downstairs/FittingRoom/Room"}},
      {Cafe, {"/EnchantedCafe/Ground/Bath/Right", "/EnchantedCafe/Ground/Stool1/Seat"}},
  };
  for (auto& [place, seats] : cases) {
    Visit(place);
    auto* who = InReach<Animal>().front();
    for (auto* path : seats) {
      auto* seat = Scenes::FindObject(path)->Get<ActionAreaAttach>();
      PutFriend(*who, BodyIn(*seat, *who));
      EXPECT_EQ(who->HoldingArea(), seat) << path;
    }
  }
}

/// The sleeper must not enter the dock if only his legs are in front of the dock's button.
TEST_F(SeatsTest, SleepersDroppedAboveTheDocksHouseStayOut) {
  Visit(Forest);
  auto* who = InReach<Animal>().front();
  PutFriend(*who, BodyIn(*Scenes::FindObject("/Forest/Ground/Bed/Sleep")->Get<ActionAreaAttach>(), *who));
  ASSERT_EQ(who->HoldingArea()->AnimalPose(), AnimalPose::Sleep);
  ASSERT_NO_FATAL_FAILURE(Take(*who, who->Position().XY() + Vec2{8, 0}));
  MoveFinger(LocalSceneManager::Find()->AnimalDock()->DockButton()->Position().XY() + Vec2{0, 2.6f});
  stage.Run(1);
  LetGo();
  EXPECT_TRUE(who->HoldingArea()->IsFloorArea()) << who->HoldingArea()->Path();
}

/// The middle of the sofa is between two seats.
TEST_F(SeatsTest, FriendsDroppedOnASofasMiddleSitDown) {
  Visit(House1);
  auto* who = InReach<Animal>().front();
  const auto seat = [](const char* side) { return Scenes::FindObject(std::string("/House1/Downstairs/Sofa/Seat") + side)->Get<ActionAreaAttach>(); };
  PutFriend(*who, (BodyIn(*seat("Left"), *who) + BodyIn(*seat("Right"), *who)) / 2);
  ASSERT_TRUE(who->HoldingArea());
  EXPECT_EQ(who->HoldingArea()->AnimalPose(), AnimalPose::Sit) << who->HoldingArea()->Path();
}

/// One friend on the right seat, and later two friends, must keep their seats when the place is left and opened again.
TEST_F(SeatsTest, FriendsInBoatsKeepTheirSeatAfterAReturn) {
  const std::pair<int, const char*> boats[] = {{Beach, "/Beach/Lagoon/SeaWaterArea/Beach_AirShip/Seats"}, {Ship, "/Ship/SeaLeft/SeaWaterArea/ShipBoat/Seats"}};
  for (auto& [place, path] : boats) {
    Visit(place);
    const auto seats = [&] { return Scenes::FindObject(path)->Get<ActionAreaAttach>(); };
    const auto fill = [&] {
      for (auto* who : InReach<Animal>())
        if (seats()->PossessedObjects().size() < 2 && !seats()->Holds(who)) PutFriend(*who, BodyIn(*seats(), *who));
    };
    const auto riders = [&] {  // -1 stands for the left seat, 1 for the right one
      std::map<std::string, long> sides;
      for (auto* who : seats()->PossessedObjects()) sides[who->UniqueDataID()] = std::lround(who->Position().x - seats()->Position().x);
      return sides;
    };
    fill();
    PutFriend(*dynamic_cast<Animal*>(seats()->PossessedObjects().front()), seats()->Position().XY() + Vec2{7, 1});
    for (const size_t count : {1, 2}) {
      if (count == 2) fill();
      const auto before = riders();
      ASSERT_EQ(before.size(), count) << path;
      EXPECT_EQ(before.begin()->second + before.rbegin()->second, count == 1 ? 2 : 0) << path;
      Go(Forest);
      Go(place);
      EXPECT_EQ(riders(), before) << path;
    }
  }
}

/// The friend is dropped 2.4 units beside the bathtub.
TEST_F(SeatsTest, FriendsDroppedBesideASeatStandThere) {
  Visit(House1);
  auto* dad = Scenes::FindObject("/House1/Downstairs/Animal")->Get<Animal>();
  auto* tub = Scenes::FindObject("/House1/Upstairs/Bathtub/Sit")->Get<ActionAreaAttach>();
  const float height = dad->FacePosition().y - dad->Position().y;
  PutFriend(*dad, {tub->Position().x + 2.4f, Scenes::FindObject("/House1/Upstairs")->Position().y + height + 0.4f});
  ASSERT_TRUE(dad->HoldingArea());
  EXPECT_TRUE(dad->HoldingArea()->IsFloorArea()) << dad->HoldingArea()->Path();
}

}  // namespace
}  // namespace QX::Vesk::Core
