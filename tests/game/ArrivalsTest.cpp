// Tests that arriving friends stand side by side, so that all faces can be seen.
#include "Faces.h"
#include "HomeTest.h"
#include "devtools/GameCheck.h"
#include "devtools/TestFinger.h"
#include "engine/physics/Collider2D.h"
#include "engine/platform/FakePlatform.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/portals/SceneDoorBase.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/SecretAnimalHolder.h"

namespace QX::Vesk::Core {
namespace {

struct ArrivalsTest : HomeTest {
  // Set in the constructor, so that it holds before a test loads its first place. Tests that need
  // the usual view set a smaller screen themselves.
  ArrivalsTest() { stage.Device().screen = {4900, 720}; }  // so wide that the whole place is in view
  // Accepts a face if more than half of it can be seen, and checks all friends even after one has
  // failed.
  static void ExpectFacesSeen(const std::vector<Animal*>& friends, const std::string& where) {
    for (auto* one : friends) EXPECT_GT(SeenPartOfFace(*one), 0.5f) << where << ": hidden face of " << NameOf(one->AnimalVisual()->GetAnimalType()) << " at " << one->Position().x;
  }
};

TEST_F(ArrivalsTest, FacesStayVisibleAtTheFootOfSlides) {
  struct { const char* edition; int place; const char* start; } rides[] = {
      {"Quorra", 20800, "/PlayGround/Floor/TreeHouse/Slide"},
      {"Belvane", 30300, "/SwimmingPool/Deck/Elephant/Slide"},
      {"Belvane", 30500, "/Beach/Ground/Watchtower/Top"},
      {"Belvane", 30700, "/Mountain/Start"},
  };
  for (auto& ride : rides) {
    Restart(ride.edition);
    // Each ride begins with an untouched place, so friends moved in an earlier ride can't change
    // who is there.
    SaveDataManager::DeleteSaveData();
    Go(ride.place);
    auto riders = FriendsOfPlace();
    ASSERT_GE(riders.size(), 2u) << ride.start;
    if (riders.size() > 3) riders.resize(3);
    // The friends ride one after the other. The 8 seconds let each one come to rest, so the next
    // one arrives where the earlier ones already stand.
    for (auto* one : riders) {
      const float before = one->Position().x;
      TestFinger finger(*one);
      finger.CarryMiddleTo(Scenes::FindObject(ride.start)->Get<Collider2D>()->WorldBounds().Center().XY());
      while (finger.Rests()) stage.Step();
      stage.Run(8);
      // A friend who never slid would keep his face visible and prove nothing, so his position
      // must have changed.
      EXPECT_NE(one->Position().x, before);
    }
    ExpectFacesSeen(riders, ride.start);
  }
}

/// Friends travel between the beach and the deep sea in a shell. On the beach, the hippo sits beside the exit.
TEST_F(ArrivalsTest, ArrivingFriendsHideNobody) {
  // Taps the shell, carries a friend into it and waits until the other place is there and the
  // loader has gone. The last 3 seconds are for the arrival itself. `from` only labels a failure.
  const auto byShell = [&](const char* from, const char* shell, const char* who, const char* goal, int to) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(std::string("wait 1\ntap ") + shell + "\nwait 1\npress " + who + "\nwait 0.05\nmove " + goal + " in 0.6\nwait 0.2\nrelease\nwait until scene " +
                                ItemTypeHelper::GetSceneName(to) + " limit 10\nwait until Loader gone limit 20\nwait 3", &failure)) << from << failure;
  };
  Restart("Belvane");
  Go(30600);
  byShell("DeepSea", "world:2.3,4", "world:21.9,6.2", "world:2.4,4.4", 30500);
  ExpectFacesSeen(FriendsOfPlace(), "Beach");
  byShell("Beach", "world:46.5,2.8", "world:36.6,3", "world:46.5,4.6", 30600);
  // Goes back to the beach without the shell, so that another trip can start there. Faces in the
  // deep sea are checked after this second arrival.
  Go(30500);
  byShell("Beach", "world:46.5,2.8", "world:33.2,2.7", "world:46.5,4.6", 30600);
  ExpectFacesSeen(FriendsOfPlace(), "DeepSea");
}

/// A finger holds the raccoon by the head, first beside the shut door and then in front of it.
TEST_F(ArrivalsTest, ShutDoorsOpenForFriendsHeldInFront) {
  Go(Street);
  std::string failure;
  // Played twice in a row. The second round begins by moving aside and expects a shut door, so it
  // also tests that the door closes again once the friend is no longer in front of it.
  const std::string besideAndInFront = R"(
    move world:11,2.4 in 0.4
    wait 2
    expect /Ostrel1/Ground/Door1 SceneDoorByAnimator.isOpen = false
    move world:8.2,2.4 in 0.4
    wait 0.8
    expect /Ostrel1/Ground/Door1 SceneDoorByAnimator.isOpen = true
    )";
  ASSERT_TRUE(stage.RunScript("press friend:ChildRaccoon/Body/Breath/Head" + besideAndInFront + besideAndInFront + "release", &failure)) << failure;
  // Waits for the start of loading first. Otherwise the next wait could end at once, before
  // loading has begun.
  ASSERT_TRUE(stage.RunUntil([] { return VeskLoader::IsLoading(); }, 2));
  ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
  EXPECT_TRUE(Scenes::FindObject("/House1"));
}

TEST_F(ArrivalsTest, TappedDoorsStayOpenWhileAFingerHoldsAFriend) {
  Go(Street);
  std::string failure;
  // The first finger holds the friend all the time, and a second one taps. After 2 seconds without
  // a friend in front, the door must not have shut by itself.
  EXPECT_TRUE(stage.RunScript(R"(press friend:ChildRaccoon/Body/Breath/Head
    wait 0.3
    tap /Ostrel1/Ground/Door1 finger 1
    wait 2
    expect /Ostrel1/Ground/Door1 SceneDoorByAnimator.isOpen = true
    release)", &failure)) << failure;
}

TEST_F(ArrivalsTest, EarlierArrivalsMakeRoomOnTheRug) {
  constexpr int Hall = 20100;
  stage.Device().screen = {1280, 720};
  Restart("Quorra");
  std::vector<std::string> came;
  // Sends one friend through the door in each round and then returns to the hall. Earlier guests
  // stay behind, so the third one arrives where two have come before.
  for (int i = 0; i < 3; ++i) {
    Go(Hall);
    auto* door = Scenes::FindObject("/ShoppingQuorra/Floor1/Floor/ClothesStoreDoor")->Get<SceneDoorBase>();
    if (!door->isOpen) door->ToggleDoor();
    auto* guest = FriendsOfPlace().front();
    came.push_back(guest->UniqueDataID());
    // The friend must leave his present area before the door can take him. If the door's first
    // area refuses him, the second one is tried.
    guest->HoldingArea()->InterruptAction(guest);
    ASSERT_TRUE(door->GetSaveableAreas()[0]->TriggerAction(guest, true) || door->GetSaveableAreas()[1]->TriggerAction(guest, true));
    ASSERT_TRUE(stage.RunUntil([] { return VeskLoader::IsLoading(); }));
    ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
    stage.Run(3);
  }
  std::vector<Animal*> guests;
  for (auto* one : FriendsOfPlace()) if (std::ranges::count(came, one->UniqueDataID())) guests.push_back(one);
  // Others may be in the place too, so only those who came are counted. Fewer than three would
  // mean that somebody has gone missing or was sent twice.
  ASSERT_EQ(guests.size(), 3u);
  ExpectFacesSeen(guests, "the rug");
  // Only the last one to come may still be in "Arrivals". The two before must have moved on to
  // another area.
  for (auto* one : guests) EXPECT_EQ(one->HoldingArea()->Name() == "Arrivals", one->UniqueDataID() == came.back());
}

TEST_F(ArrivalsTest, HiddenFriendsAreVisibleWhenFound) {
  stage.Device().screen = {1280, 720};
  for (const int place : GameCheck::BuiltPlaces()) {
    Restart(ItemTypeHelper::GetGameName(place).c_str());
    SaveDataManager::DeleteSaveData();
    Go(place);
    for (auto* hideout : Scenes::FindAll<SecretAnimalHolder>()) {
      Animal* hidden = hideout->SecretAnimal();
      // Hideouts can be empty, and those have no face to check.
      if (!hidden) continue;
      TestFinger::LookAt(hideout->Position().XY());
      hideout->ReleaseAnimal(0);
      // The face must be almost fully visible at 1.8 seconds, while the friend is coming out.
      // After 3 more seconds, when he has settled, half of it is enough.
      stage.Run(1.8f);
      EXPECT_GT(SeenPartOfFace(*hidden), 0.9f) << hideout->Path();
      stage.Run(3);
      EXPECT_GT(SeenPartOfFace(*hidden), 0.5f) << hideout->Path() << ": the friend's face is hidden in the end";
      EXPECT_TRUE(hidden->HoldingArea()->IsFloorArea() || hidden->HoldingArea()->IsWater()) << hideout->Path() << ": the friend should be on a floor or in water, not in " << hidden->HoldingArea()->Path();
    }
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
