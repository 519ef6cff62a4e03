// Tests the save that all four games share. A child can start them in any order.
#include <map>
#include <set>

#include "Faces.h"
#include "HomeTest.h"
#include "devtools/GameCheck.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/platform/FakePlatform.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/GameStart.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/save/DataMap.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalCategoryFilter.h"
#include "game/core/world/AnimalSaveData.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

// Begins the games in several orders on one shared save, travels between their places, and
// compares what the save and the open place hold with the games' default data. Begin() restarts
// into an edition, loads the save and stores it at once, so that the next game starts from what
// the earlier ones left. Count(), AtHome(), Holder() and Signs() read saved or default data, while
// Here() reads the live objects of the open place. Tests that begin several orders in a row delete
// the save first, as the save outlasts a restart.
struct FourGamesTest : HomeTest {
  using Manager = SaveDataManager;
  // Gives null for the record of a thing, so callers use it both to test for a friend and to read
  // one. The record keeps the ownership.
  static AnimalSaveData* AsFriend(const SaveDatabase::Record& record) { return dynamic_cast<AnimalSaveData*>(record.get()); }

  /// Returns how often each friend and each thing is in the save.
  static std::map<std::string, int> Count(const SaveDatabase& save) {
    std::map<std::string, int> count;
    // Friends are counted by the name of their animal type and things by their id. If one friend
    // is recorded under two different ids, the count is therefore 2 and the double shows up.
    const auto add = [&](const SaveDatabase::Record& record) {
      if (SaveDataHelper::IsNormalID(record->UniqueId)) ++count[AsFriend(record) ? NameOf(AsFriend(record)->animalType) : record->UniqueId];
    };
    for (auto& [_, records] : save.ItemData) for (auto& [id, record] : records) add(record);
    // Records without a place also count as present, since they can still be put somewhere later.
    for (auto& [_, orphans] : save.OrphanItems) for (auto& record : orphans) add(record);
    return count;
  }
  /// Returns the friends who are in the place in a new game. The value is true if the friend hides there.
  static std::map<AnimalType, bool> AtHome(int place) {
    std::map<AnimalType, bool> friends;
    const auto defaults = Manager::LoadDefaultData(false);
    // The place must be in the default data, because at() throws for a key that is missing and
    // doesn't add an empty entry.
    for (auto& [_, record] : defaults->ItemData.at(place))
      if (const auto* one = AsFriend(record)) friends[one->animalType] = one->IsHidden;
    return friends;
  }
  /// Returns the friends in the open place, without those in the dock.
  static std::map<AnimalType, Animal*> Here() {
    std::map<AnimalType, Animal*> friends;
    // Friends that no area holds are left out, so callers may use HoldingArea() of the friends
    // returned here without a check.
    for (auto* one : Scenes::FindAll<Animal>())
      if (one->HoldingArea() && !PlaceEdges::IsInDock(one->Component::Owner())) friends[one->AnimalVisual()->GetAnimalType()] = one;
    return friends;
  }
  /// Goes to a place the way the map opens places of other games.
  void Travel(int place) {
    GameStart::GoTo(ItemTypeHelper::GetGame(place), place);
    // During a trip there may be no active scene for a while, so that is checked before its name
    // is read. The name is compared as well, because the place left behind could still be the
    // active one.
    const auto arrived = [&] { return Scenes::Active() && Scenes::Active()->Name() == ItemTypeHelper::GetSceneName(place) && !VeskLoader::IsLoading(); };
    ASSERT_TRUE(stage.RunUntil(arrived, 20)) << ItemTypeHelper::GetSceneName(place);
    stage.Run(0.5f);
  }
  /// Returns the places where a monster hides. The map shows signs there.
  static std::set<int> Signs() {
    std::set<int> places;
    for (const int place : GameCheck::BuiltPlaces()) if (Manager::LoadData(false)->HidesMonster(place, Manager::WhoHidesIn(place))) places.insert(place);
    return places;
  }
  /// Returns the id of the object that holds the recorded friend or thing.
  static std::string Holder(const SaveDatabase& save, const SaveDatabase::Record& record) {
    // The data map gives the way through the hierarchy to each recorded id, and the last step of
    // that way is the holder. A record that isn't in the hierarchy has no way, which gives an
    // empty string.
    const auto ways = DefaultDataMapper::GetDataMapFromHierarchy(save.GetSceneHierarchyData(record->LocationId));
    const auto* way = ways->Get(record->UniqueId);
    return way ? way->back().objectId : "";
  }
  /// Starts a game for the first time, with the save that other games may have left.
  std::shared_ptr<SaveDatabase> Begin(const char* edition) {
    Restart(edition);
    const auto save = Manager::LoadData(true);
    Manager::SaveData(save);
    return save;
  }
};

TEST_F(FourGamesTest, NothingIsLostInAnyOrderOfGames) {
  // These two collect from the default data of all four games where each monster hides and which
  // objects serve as hideouts. The merged saves are checked against them further down.
  std::map<AnimalType, std::set<int>> hideIn;
  std::set<std::string> hideouts;
  for (auto* game : {"Ostrel", "Quorra", "Belvane", "Lurra"}) {
    VeskGameName::SelectEdition(game);
    const auto defaults = Manager::LoadDefaultData(true);
    for (auto& [place, records] : defaults->ItemData)
      for (auto& [_, record] : records)
        if (const auto* one = AsFriend(record); one && one->IsHidden) {
          hideouts.insert(Holder(*defaults, record));
          // A location of 0 counts as not set and isn't compared.
          if (one->orignalDefaultLocation) EXPECT_EQ(place, one->orignalDefaultLocation) << NameOf(one->animalType);
          if (NameOf(one->animalType).starts_with("Monster")) hideIn[one->animalType].insert(place);
        }
  }
  EXPECT_EQ(hideIn.size(), 16u);
  // The set gathers places across all games, so a monster that hides in two places, even in two
  // different games, gives a size of 2 and fails.
  for (auto& [monster, places] : hideIn) EXPECT_EQ(places.size(), 1u) << NameOf(monster);

  // Each game comes once at each position. Quorra, for example, is third, first, fourth and
  // second.
  const std::vector<const char*> orders[] = {{"Ostrel", "Belvane", "Quorra", "Lurra"}, {"Quorra", "Lurra", "Ostrel", "Belvane"},
                                             {"Belvane", "Ostrel", "Lurra", "Quorra"}, {"Lurra", "Quorra", "Belvane", "Ostrel"}};
  for (auto& order : orders) {
    Manager::DeleteSaveData();
    // Grows with each game that begins. After the fourth game, the friends and things of the first
    // must still be in the save, and exactly once: a missing entry is a loss and a count of 2 is a
    // double.
    std::set<std::string> expected;
    std::string began;
    for (auto* game : order) {
      const auto save = Begin(game);
      began += std::string(game) + " ";
      for (auto& [one, _] : Count(*Manager::LoadDefaultData(false))) expected.insert(one);
      const auto count = Count(*save);
      for (auto& one : expected) EXPECT_TRUE(count.contains(one) && count.at(one) == 1) << began << one;
      for (auto& [_, records] : save->ItemData)
        for (auto& [id, record] : records)
          if (const auto* one = AsFriend(record); one && one->IsHidden)
            EXPECT_TRUE(hideouts.contains(Holder(*save, record))) << began << NameOf(one->animalType);
    }
  }
}

/// Checks wide and portrait screens. A friend must also be in view after the screen was turned.
TEST_F(FourGamesTest, EveryPlaceOpensWithAFriendInView) {
  // The two orders start with different games, because the first game can decide where shared
  // friends are in the save.
  for (auto& order : {std::vector{"Ostrel", "Belvane", "Quorra", "Lurra"}, std::vector{"Lurra", "Quorra", "Belvane", "Ostrel"}}) {
    Manager::DeleteSaveData();
    for (auto* game : order) Begin(game);
    for (const int place : GameCheck::BuiltPlaces()) {
      // Restarts only if the next place belongs to another game than the one that runs.
      if (ItemTypeHelper::GetGameName(place) != NameOf(VeskGameName::GameName())) Restart(ItemTypeHelper::GetGameName(place).c_str());
      for (const Vec2 screen : {Vec2{1280, 720}, Vec2{720, 1280}}) {
        // The screen is set before the place opens, so that the place starts with this shape and
        // isn't resized afterwards.
        stage.Device().screen = screen;
        Go(place);
        const auto seesSomebody = [] { return std::ranges::any_of(FriendsOfPlace(), [](auto* one) { return SeenPartOfFace(*one) > 0.25f; }); };
        EXPECT_TRUE(stage.RunUntil(seesSomebody, 3))  // pictures are loaded in the background
            << ItemTypeHelper::GetSceneName(place) << ": no friend is in view. First game: " << order.front() << (screen.x < screen.y ? ", portrait screen" : "");
        // Kept from before the turn. A screen of 1280 by 720 becomes 720 by 1280 and then 1280 by
        // 720 again, and the view must be back within 0.1 units of this position.
        const Vec3 view = Camera::Main()->Position();
        stage.Device().screen = {screen.y, screen.x};
        stage.Run(0.1f);
        EXPECT_TRUE(stage.RunUntil(seesSomebody, 3)) << ItemTypeHelper::GetSceneName(place) << ": no friend is in view after the screen was turned";
        stage.Device().screen = screen;
        stage.Run(0.1f);
        EXPECT_LT(Distance(Camera::Main()->Position(), view), 0.1f) << ItemTypeHelper::GetSceneName(place) << ": the view has moved after the screen was turned back";
      }
    }
  }
}

TEST_F(FourGamesTest, UnmovedFriendsAreInEachOfTheirHomes) {
  constexpr int House = 10100, Beach = 30500;
  Begin("Ostrel");
  Go(House);
  // House and 20100 come twice, so friends who were shown in another home in between must also be
  // found on the return.
  for (const int place : {House, 10600, 20100, 20700, Beach, 40100, 40300, House, 20100}) {
    // Read before the trip, as the child sees the sign on the map while still elsewhere.
    const bool sign = Manager::LoadData(false)->HidesMonster(place, Manager::WhoHidesIn(place));
    Travel(place);
    const auto here = Here();
    bool isSomebodyHidden = false;
    for (auto& [one, hides] : AtHome(place)) {
      // Hidden friends who aren't monsters don't count here, because the map has signs only for
      // monsters.
      isSomebodyHidden |= hides && AnimalCategoryFilter::IsMonster(one);
      ASSERT_TRUE(here.contains(one)) << NameOf(one) << " is missing in " << ItemTypeHelper::GetSceneName(place);
      EXPECT_EQ(here.at(one)->IsHidden, hides) << NameOf(one) << " is wrongly hidden or visible in " << ItemTypeHelper::GetSceneName(place);
    }
    EXPECT_EQ(sign, isSomebodyHidden) << "wrong sign for a hidden monster on the map at " << ItemTypeHelper::GetSceneName(place);
    // Granny wears her straw hat only at the beach.
    if (here.contains(AnimalType::Human06)) EXPECT_EQ(!!FirstHeld(here.at(AnimalType::Human06)->HatArea()), place == Beach) << place;
  }
}

/// The child moves eight friends into one house, and then visits other places. The map must still show where monsters hide.
TEST_F(FourGamesTest, MovedFriendsStayWhereTheChildPutThem) {
  constexpr int House = 10100;
  Begin("Ostrel");
  Go(House);
  const auto signs = Signs();
  // Sixteen different places for the sixteen monsters also means that no two of them share a
  // place.
  EXPECT_EQ(signs.size(), 16u);
  std::set<std::string> gathered;
  for (auto* one : Scenes::FindAll<Animal>()) {
    // Takes only visible friends out of the dock, and stops after eight. Those who already stand
    // in the house would prove nothing, as they weren't moved.
    if (gathered.size() == 8 || one->IsHidden || !PlaceEdges::IsInDock(one->Component::Owner())) continue;
    gathered.insert(one->UniqueDataID());
    // The id is inserted first, so the size runs from 1 to 8 and the friends land 1.5 units apart,
    // from x = 7.5 to x = 18.
    Drop(one, {6 + 1.5f * float(gathered.size()), 1});
  }
  ASSERT_EQ(gathered.size(), 8u);
  for (const int place : {10200, 10300, 20100, 30800, 40400}) Travel(place);
  // Neither the moved friends nor the trips may add or remove a sign.
  EXPECT_EQ(Signs(), signs);
  const auto save = Manager::LoadData(false);
  for (auto& id : gathered) EXPECT_EQ(save->FindRecord(id), House) << id;
}

TEST_F(FourGamesTest, ReturningFriendsDontReplaceOthersOnTheirSeat) {
  constexpr int House = 10100, Beach = 30500;
  Begin("Ostrel");
  Go(House);
  auto* granny = Here().at(AnimalType::Human06);
  auto* seat = granny->HoldingArea();
  // Kept in a variable because find_if on a temporary vector gives no usable iterator.
  const auto friends = FriendsOfPlace();
  auto* guest = *std::ranges::find_if(friends, [&](auto* one) { return one != granny; });
  const AnimalType who = guest->AnimalVisual()->GetAnimalType();
  // Granny has to leave the seat before the guest is put on it.
  Drop(granny, {8, 1});
  ASSERT_TRUE(seat->TriggerAction(guest, false));
  granny->SetCurrentUsage(0);  // marks her as never moved; such friends appear in each of their homes
  // Kept as text, since the seat's object belongs to the place that the trip leaves. After the
  // return, friends are looked up anew for the same reason.
  const std::string place = seat->Path();
  Travel(Beach);
  ASSERT_TRUE(Here().contains(AnimalType::Human06));
  Travel(House);
  EXPECT_EQ(Here().at(who)->HoldingArea()->Path(), place);
  ASSERT_TRUE(Here().contains(AnimalType::Human06));
  // Both faces must be visible, so granny may not end up in front of the guest or behind him.
  EXPECT_GT(SeenPartOfFace(*Here().at(AnimalType::Human06)), 0.25f);
  EXPECT_GT(SeenPartOfFace(*Here().at(who)), 0.25f);
}

TEST_F(FourGamesTest, FriendsPulledInASwimmingRingCountAsMoved) {
  constexpr int Beach = 30500;
  Begin("Belvane");
  Go(Beach);
  auto* hippo = Here().at(AnimalType::Hippo);
  EXPECT_EQ(hippo->CurrentUsage(), 0);
  // The hippo sits in the ring as its child. The finger pulls only the ring, yet the hippo must
  // count as moved.
  auto* ring = dynamic_cast<ItemDraggable*>(hippo->Parent());
  ASSERT_TRUE(ring);
  auto& view = *LocalSceneManager::Instance()->CameraController();
  view.SetCameraPosition(ring->Position().XY());
  view.AlignCameraImmediately();
  const Vec2 at = stage.ScreenPoint(ring->Position() + Vec3{0, 0.1f, 0});
  // Pulls the ring 150 pixels to the left within 0.6 seconds.
  stage.Drag(at, at + Vec2{-150, 0}, 0.6f);
  stage.Run(1);
  EXPECT_EQ(hippo->Parent(), ring);
  EXPECT_GT(hippo->CurrentUsage(), 0);
}

/// At a table, a friend has no free hand for the old outfit, so it falls to the floor.
TEST_F(FourGamesTest, FriendsDressedAtATableKeepTheNewClothes) {
  constexpr int House = 10200, Shop = 20100;
  Begin("Ostrel");
  Go(House);
  auto* hippo = Here().at(AnimalType::Hippo);
  const auto worn = hippo->AnimalVisual()->GetAnimalCostumeType();
  const auto clothes = Scenes::FindAll<ItemWearable>();
  // The costume must differ from the one worn, or the checks below would pass without a change of
  // clothes.
  auto* dress = *std::ranges::find_if(clothes, [&](auto* one) { return one->CostumeType() != worn && !PlaceEdges::IsInDock(one->Component::Owner()); });
  const auto given = dress->CostumeType();
  Drop(dress, hippo->FacePosition() + Vec2{-2.5f, 0});
  auto& view = *LocalSceneManager::Instance()->CameraController();
  view.SetCameraPosition(hippo->FacePosition());
  view.AlignCameraImmediately();
  // Writes a world position for the script, for example "world:3.000000,1.500000" for the spot {3,
  // 1.5}.
  const auto at = [](Vec2 spot) { return "world:" + std::to_string(spot.x) + "," + std::to_string(spot.y); };
  std::string failure;
  EXPECT_TRUE(stage.RunScript("press " + at(dress->Position().XY() + Vec2{0, 0.2f}) + "\nmove " + at(hippo->FacePosition() - Vec2{0, 0.6f}) +
                              " in 0.5\nwait 0.7\nrelease\nwait 1", &failure)) << failure;
  ASSERT_EQ(hippo->AnimalVisual()->GetAnimalCostumeType(), given);
  // The trip to the shop and back makes the hippo's clothes pass through the save.
  Travel(Shop);
  Travel(House);
  EXPECT_EQ(Here().at(AnimalType::Hippo)->AnimalVisual()->GetAnimalCostumeType(), given);
}

TEST_F(FourGamesTest, FriendsFirstMetInAnotherGameReturnHome) {
  Begin("Quorra");
  Begin("Ostrel");
  Go(10200);
  Go(10100);
  const auto save = Begin("Ostrel");
  // Looks for a friend who is now in place 10200 but whose id starts with 2, which tells a friend
  // first met in Quorra from those of this game.
  const auto guest = std::ranges::find_if(save->AnimalData, [](auto& one) {
    return one.second.CurrentSceneID == 10200 && one.second.UniqueDataID.starts_with("2");
  });
  ASSERT_NE(guest, save->AnimalData.end());
  const AnimalType type = guest->first;
  // Both values are copies, because the entry they come from is erased below.
  const auto [id, home] = guest->second;
  // A copy of the pointer, so the record lives on when it is taken out of the hierarchy.
  const auto record = save->ItemData[home][id];
  // Green hair marks this very record. If the friend came back from the default data instead, the
  // tint would be missing at the end.
  AsFriend(record)->hairTint = Color{0, 1, 0, 1};
  // These three steps turn the friend into an orphan: out of the hierarchy, out of the list of
  // friends, and into the records without a place.
  HierarchyHelper::RemoveItemFromHierarchy(save->HierarchyData[home], id, save->ItemData[home], true);
  save->AnimalData.erase(type);
  save->AddOrphinData(record);
  Go(home);
  const auto all = Scenes::FindAll<Animal>();
  const auto back = std::ranges::find_if(all, [&](auto* one) { return one->AnimalVisual()->GetAnimalType() == type; });
  ASSERT_NE(back, all.end()) << NameOf(type);
  ASSERT_TRUE((*back)->HoldingArea());
  // It isn't enough that the friend exists again. An area of the place itself must hold it, not
  // the dock.
  EXPECT_FALSE((*back)->HoldingArea()->IsAnimalDock());
  EXPECT_EQ((*back)->UniqueDataID(), id);
  EXPECT_EQ((*back)->AnimalVisual()->HairTint(), (Color{0, 1, 0, 1}));
}

/// Goes to random places of other games while fingers hold things.
TEST_F(FourGamesTest, TripsToOtherGamesLoseNothing) {
  constexpr int Rounds = 2;
  std::map<std::string, int> before;
  // Each game overwrites the count of the one before, so the last one remains, taken when all four
  // games have begun.
  for (auto* game : {"Ostrel", "Quorra", "Belvane", "Lurra"}) before = Count(*Begin(game));
  const auto places = GameCheck::BuiltPlaces();
  const auto grab = [&](int finger) {
    auto things = Scenes::FindAll<ItemDraggable>();
    // Only things in view are left, since a finger can't press outside the screen.
    std::erase_if(things, [](auto* thing) { return !Camera::Main()->View().Contains(thing->Position().XY()); });
    if (things.empty()) return;
    stage.Press(stage.ScreenPoint(things[Random::Range(0, int(things.size()))]->Position() + Vec3{0, 0.3f, 0}), finger);
    stage.MoveTo({Random::Range(100.0f, 1180.0f), Random::Range(100.0f, 620.0f)}, finger);
  };
  for (int trip = 1; trip <= 4 * Rounds; ++trip) {
    // Trip 1 goes to 20000, trip 2 to 30000, trip 3 to 40000 and trip 4 to 10000, so each trip
    // changes the game.
    const Games game = Games(10000 * (1 + trip % 4));
    std::vector<int> there;
    std::ranges::copy_if(places, std::back_inserter(there), [&](int place) { return ItemTypeHelper::GetGame(place) == game; });
    const int place = there[Random::Range(0, int(there.size()))];
    Travel(place);
    for (int finger : {0, 1}) grab(finger);
    stage.Run(Random::Range(0.0f, 2.0f));
    // Finger 0 lets go in some rounds only and finger 1 isn't lifted at all, so trips begin while
    // things are still held.
    if (Random::Range(0, 2)) stage.Release(0), stage.Run(Random::Range(0.0f, 1.0f));
  }
  // Quits while fingers may still hold something and then restarts, so the count below comes from
  // what was stored.
  Loop::Quit();
  Loop::Run();
  Restart();
  const auto after = Count(*Manager::LoadData(true));
  for (auto& [one, count] : before) EXPECT_TRUE(after.contains(one) && after.at(one) == count) << one;
}

}  // namespace
}  // namespace QX::Vesk::Core
