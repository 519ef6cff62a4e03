#include <algorithm>
#include <map>
#include <random>

#include "../../HomeTest.h"
#include "common/drag/QXDrag2D.h"
#include "devtools/TestFinger.h"
#include "engine/physics/Collider2D.h"
#include "engine/platform/FakePlatform.h"
#include "game/content/Lurra/PetResort/HotelRooms.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/scenes/save/SaveDataManager.h"

namespace QX::Vesk::Lurra {
namespace {

using Room = PetResortHotelRoomBase;

constexpr int Drags = 200, InEachView = 20;
constexpr float Width = 4.2f, Slack = 0.25f;
constexpr Vec2 FirstView{11.4f, 6};

struct HotelMovesTest : HomeTest {
  HotelMovesTest() {
    VeskGameName::SelectEdition("Lurra");
    Go(PetResort);
    rooms = LocalSceneManager::Find()->Component::Owner().GetAllBelow<Room>();
  }
  Room* Find(const std::string& name) const { return *std::ranges::find(rooms, name, &Room::Name); }
  static Bounds BoxOf(const Room& room) { return room.Get<Collider2D>()->WorldBounds(); }
  std::map<const Room*, Vec2> Spots() const {
    std::map<const Room*, Vec2> spots;
    for (auto* room : rooms) spots[room] = room->Position().XY();
    return spots;
  }

  float Chance(float min, float max) { return min + (max - min) * static_cast<float>(chance() % 10000) / 10000; }
  template <class T> const T& AnyOf(const std::vector<T>& list) { return list[chance() % list.size()]; }
  /// Returns a random point near the room's upper edge, where pets seldom cover it.
  Vec2 GripOf(const Room& room) {
    const Bounds box = BoxOf(room);
    return {box.Center().x + Chance(-0.4f, 0.4f) * box.Size().x, box.max.y - (box.Size().y < Width / 2 ? 1.2f : 0.2f)};
  }
  /// True if a finger can touch this spot without scrolling the view.
  static bool IsInReach(Vec2 spot) {
    const Bounds view = PlaceEdges::View();
    return spot.x > view.min.x + 2.5f && spot.x < view.max.x - 2.5f && spot.y < view.max.y - 0.2f;
  }
  /// Drags the room. Returns false if something else is under the finger.
  bool Carry(const Room& room, Vec2 from, Vec2 to) {
    stage.Press(stage.ScreenPoint(from));
    const bool isHeld = room.Drag()->IsTouched();
    for (int step = 1; isHeld && step <= 18; ++step) stage.MoveTo(stage.ScreenPoint(Lerp(from, to, step / 18.0f)));
    if (isHeld) stage.Run(0.2f);
    stage.Release();
    stage.Run(2);
    return isHeld;
  }

  /// Returns a text that names all rooms that are cut off, cover something or have moved too far.
  std::string FaultsAfter(const Room& moved, const std::map<const Room*, Vec2>& before) const {
    std::string faults;
    const Bounds place = PlaceEdges::Place();
    const auto pets = LocalSceneManager::Find()->Component::Owner().GetAllBelow<ItemPet>();
    for (auto* room : rooms) {
      const Bounds box = BoxOf(*room);
      if (box.max.y > place.max.y + Slack || box.min.x < place.min.x - Slack || box.max.x > place.max.x + Slack) faults += "\n" + room->Name() + " is cut off";
      const Vec2 way = room->Position().XY() - before.at(room);
      // Rooms may fall, so only moves sideways and up count.
      if (!room->Component::Owner().IsBelow(&moved.Component::Owner()) && Vec2{way.x, std::max(way.y, 0.0f)}.Length() > std::max(Width, box.Size().x) + 2 * Slack)
        faults += "\n" + room->Name() + " has moved too far";
      for (auto* other : rooms) {
        const Bounds its = BoxOf(*other);
        const float shared = std::min(std::min(box.max.x, its.max.x) - std::max(box.min.x, its.min.x), std::min(box.max.y, its.max.y) - std::max(box.min.y, its.min.y));
        if (room < other && shared > Slack) faults += "\n" + room->Name() + " and " + other->Name() + " cover each other";
      }
      for (auto* pet : pets)
        if (auto* home = dynamic_cast<Room*>(pet->Parent()); home && home != room && box.Contains(pet->Position().XY() + Vec2{0, 0.5f}))
          faults += "\n" + room->Name() + " covers a pet of " + home->Name();
    }
    return faults;
  }
  std::vector<Room*> rooms;
  std::mt19937 chance{1};
};

TEST_F(HotelMovesTest, RoomsLandWhereTheyAreDropped) {
  int stays = 0;
  std::string others;
  for (int drag = 0; drag < Drags; ++drag) {
    // Alternates between the place's first view and one of a random room.
    if (drag % InEachView == 0) TestFinger::LookAt(drag / InEachView % 2 == 0 ? FirstView : AnyOf(rooms)->Position().XY());
    const auto before = Spots();
    Room* room = nullptr;
    Vec2 goal;
    for (bool isDone = false; !isDone;) {
      room = AnyOf(rooms);
      if (chance() % 100 == 0) TestFinger::LookAt(room->Position().XY());  // in case no room is in reach
      const Vec2 grip = GripOf(*room);
      if (!IsInReach(grip)) continue;
      const Bounds view = PlaceEdges::View();
      do goal = {Chance(view.min.x, view.max.x), Chance(5.5f, 9.5f)};
      while (!IsInReach(goal) || Distance(goal, grip) < Width);
      isDone = Carry(*room, grip, goal);
    }
    // The goal's height doesn't count, as rooms fall and roofs land on other rooms.
    const Bounds box = BoxOf(*room);
    const float aside = std::max({box.min.x - goal.x, goal.x - box.max.x, 0.0f});
    const bool isThere = Distance(room->Position().XY(), before.at(room)) > 1 && aside < Width;
    stays += isThere;
    if (!isThere) others += "\n" + std::to_string(drag) + ": " + room->Name() + " was let go at " + std::to_string(goal.x) + " and is at " + std::to_string(box.Center().x);
    ASSERT_EQ(FaultsAfter(*room, before), "") << "after drag " << drag << " of " << room->Name();
  }
  EXPECT_GE(stays, Drags * 9 / 10) << others;
}

/// While a finger holds a room, others move into its gap. A save at that time contains overlapping rooms, which loading must separate.
TEST_F(HotelMovesTest, RoomsDontOverlapAfterASaveDuringADrag) {
  int moved = 0;
  for (size_t i = 0; i < rooms.size(); ++i) {
    Room* room = rooms[i];
    TestFinger::LookAt(room->Position().XY());
    const Vec2 grip = GripOf(*room);
    const auto before = Spots();
    stage.Press(stage.ScreenPoint(grip));
    for (int step = 1; step <= 18; ++step) stage.MoveTo(stage.ScreenPoint(grip + Vec2{0, 0.1f * step}));
    stage.Run(1);
    const bool makeWay = room->Drag()->IsDragging() && std::ranges::any_of(rooms, [&](auto* other) { return other != room && Distance(other->Position().XY(), before.at(other)) > 1; });
    if (makeWay) stage.RunUntil([] { return SaveDataManager::FinishCopy(), false; }, 16);
    stage.Release();
    stage.Run(2);
    if (!makeWay) continue;
    ++moved;
    Restart("Lurra");
    Go(PetResort);
    rooms = LocalSceneManager::Find()->Component::Owner().GetAllBelow<Room>();
    ASSERT_EQ(FaultsAfter(*rooms[0], Spots()), "") << i;
  }
  EXPECT_GT(moved, 1);
}

TEST_F(HotelMovesTest, TwoRoomsChangePlaces) {
  auto *cats = Find("HotleRoom02"), *hamsters = Find("HotleRoom03");
  const auto before = Spots();
  ASSERT_TRUE(Carry(*cats, {5.2f, 9.7f}, {9.5f, 8}));
  const auto after = Spots();
  EXPECT_LT(Distance(after.at(cats), before.at(hamsters)) + Distance(after.at(hamsters), before.at(cats)), 0.1f);
  for (auto* room : rooms)
    if (room != cats && room != hamsters) EXPECT_LT(Distance(after.at(room), before.at(room)), 0.1f) << room->Name();
}

TEST_F(HotelMovesTest, RoomsAboveALiftedRoomDropAndRiseAgain) {
  auto *dogs = Find("HotleRoom01"), *cats = Find("HotleRoom02"), *roof = Find("RoomRoof02");
  const auto before = Spots();
  stage.Press(stage.ScreenPoint({5.2f, 5.6f}));
  stage.MoveTo(stage.ScreenPoint({9, 7}));
  stage.Run(1.5f);
  EXPECT_LT(Distance(cats->Position().XY(), before.at(dogs)), 0.1f);
  EXPECT_EQ(roof->Parent(), cats);
  stage.MoveTo(stage.ScreenPoint({5.2f, 3.5f}));
  stage.Run(0.5f);
  stage.Release();
  stage.Run(2);
  for (auto& [room, spot] : Spots()) EXPECT_LT(Distance(spot, before.at(room)), 0.1f) << room->Name();
}

/// The roof can't land on the only tower in view, as a pet lies there.
TEST_F(HotelMovesTest, TheViewFollowsARoofToADistantTower) {
  stage.Device().screen = {540, 1170};
  stage.Run(0.1f);
  TestFinger::LookAt({23.3f, 6});
  auto* roof = Find("RoomRoof02");
  Drop(roof, {22.2f, 5.8f});
  EXPECT_GT(std::abs(roof->Position().x - 23.3f), 3);
  EXPECT_TRUE(PlaceEdges::View().Contains(roof->Position().XY())) << roof->Position().x;
}

/// A lifted room's neighbour takes the free spot. When the room is put back, the neighbour must hang beside it again, not on a lower tower.
TEST(HotelPlanTest, ANeighbourReturnsWhenALiftedRoomIsPutBack) {
  const auto room = [](Vec2 foot, Vec2 stood, int holder) {
    using enum DirectionTypeEnum;
    const auto sides = static_cast<DirectionTypeEnum>(static_cast<int>(Top) | static_cast<int>(Left) | static_cast<int>(Right));
    return HotelPlan::Box{.foot = foot, .stood = stood, .size = {Width, Width}, .hangsOn = sides, .sides = {{Top, {0, Width}}, {Left, {-Width, 0}}, {Right, {Width, 0}}}, .holder = holder};
  };
  const Vec2 above{9.5f, Width}, beside{9.5f - Width, Width};
  HotelPlan plan;
  plan.lawns = {{0, 20, 0}};
  plan.boxes = {room({9.5f, 0}, {9.5f, 0}, HotelPlan::Ground), room({3.1f, 0}, {3.1f, 0}, HotelPlan::Ground), room(above, beside, 0), room(above, above, HotelPlan::Nothing)};
  ASSERT_TRUE(plan.PutDown(3, {8.1f, 2.4f}));
  EXPECT_LT(Distance(plan.boxes[3].foot, above) + Distance(plan.boxes[2].foot, beside), 0.1f);
}

}  // namespace
}  // namespace QX::Vesk::Lurra
