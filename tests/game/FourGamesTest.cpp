// A family starts its games in any order: nobody is lost, and in no place there is nobody.
#include <map>
#include <set>

#include "Faces.h"
#include "HomeTest.h"
#include "devtools/GameCheck.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/platform/FakePlatform.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/scenes/GameStart.h"
#include "game/core/scenes/ids/Games.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/save/DataMap.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalSaveData.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/CameraSaveData.h"

namespace QX::Vesk::Core {
namespace {

struct FourGamesTest : HomeTest {
  using Manager = SaveDataManager;
  static AnimalSaveData* AsFriend(const SaveDatabase::Record& record) { return dynamic_cast<AnimalSaveData*>(record.get()); }

  /// Who and what there is, and how often.
  static std::map<std::string, int> Count(const SaveDatabase& save) {
    std::map<std::string, int> count;
    const auto add = [&](const SaveDatabase::Record& record) {
      if (SaveDataHelper::IsNormalID(record->UniqueId)) ++count[AsFriend(record) ? NameOf(AsFriend(record)->animalType) : record->UniqueId];
    };
    for (auto& [_, records] : save.ItemData) for (auto& [id, record] : records) add(record);
    for (auto& [_, orphans] : save.OrphanItems) for (auto& record : orphans) add(record);
    return count;
  }
  static std::set<AnimalType> InSight(const SaveDatabase& save, int place) {
    std::set<AnimalType> friends;
    for (auto& [_, record] : save.ItemData.at(place))
      if (const auto* one = AsFriend(record); one && !one->IsHidden) friends.insert(one->animalType);
    return friends;
  }
  /// What holds it in its place.
  static std::string Holder(const SaveDatabase& save, const SaveDatabase::Record& record) {
    const auto ways = DefaultDataMapper::GetDataMapFromHierarchy(save.GetSceneHierarchyData(record->LocationId));
    const auto* way = ways->Get(record->UniqueId);
    return way ? way->back().objectId : "";
  }
  /// The game begins for the first time, in the saves of those before.
  std::shared_ptr<SaveDatabase> Begin(const char* edition) {
    Restart(edition);
    const auto save = Manager::LoadData(true);
    Manager::SaveData(save);
    return save;
  }
};

TEST_F(FourGamesTest, NoPlaceIsEmptyAndNobodyIsLostWhateverGameComesFirst) {
  std::map<AnimalType, std::set<int>> hideIn;
  std::set<std::string> hideouts;
  for (auto* game : {"Ostrel", "Quorra", "Belvane", "Lurra"}) {
    VeskGameName::SelectEdition(game);
    const auto defaults = Manager::LoadDefaultData(true);
    for (auto& [place, records] : defaults->ItemData)
      for (auto& [_, record] : records)
        if (const auto* one = AsFriend(record); one && one->IsHidden) {
          hideouts.insert(Holder(*defaults, record));
          if (one->orignalDefaultLocation) EXPECT_EQ(place, one->orignalDefaultLocation) << NameOf(one->animalType);
          if (NameOf(one->animalType).starts_with("Monster")) hideIn[one->animalType].insert(place);
        }
  }
  EXPECT_EQ(hideIn.size(), 16u);
  for (auto& [monster, places] : hideIn) EXPECT_EQ(places.size(), 1u) << NameOf(monster);

  const std::vector<const char*> orders[] = {{"Ostrel", "Belvane", "Quorra", "Lurra"}, {"Quorra", "Lurra", "Ostrel", "Belvane"},
                                             {"Belvane", "Ostrel", "Lurra", "Quorra"}, {"Lurra", "Quorra", "Belvane", "Ostrel"}};
  for (auto& order : orders) {
    Manager::DeleteSaveData();
    std::set<std::string> expected;
    std::string began;
    for (auto* game : order) {
      const auto save = Begin(game);
      began += std::string(game) + " ";
      for (auto& [one, _] : Count(*Manager::LoadDefaultData(false))) expected.insert(one);
      const auto count = Count(*save);
      for (auto& one : expected) EXPECT_TRUE(count.contains(one) && count.at(one) == 1) << began << one;
      for (auto& [place, records] : save->ItemData) {
        if (!place) continue;
        int inSight = 0;
        for (auto& [_, record] : records) {
          const auto* one = AsFriend(record);
          if (one && one->IsHidden) EXPECT_TRUE(hideouts.contains(Holder(*save, record))) << began << NameOf(one->animalType);
          else if (one) ++inSight;
        }
        EXPECT_GT(inSight, 0) << began << ItemTypeHelper::GetSceneName(place);
      }
    }
  }
}

/// On a lying screen and on an upright one.
TEST_F(FourGamesTest, EveryPlaceOpensOnAFriend) {
  for (auto& order : {std::vector{"Ostrel", "Belvane", "Quorra", "Lurra"}, std::vector{"Lurra", "Quorra", "Belvane", "Ostrel"}}) {
    Manager::DeleteSaveData();
    for (auto* game : order) Begin(game);
    for (const int place : GameCheck::BuiltPlaces()) {
      if (ItemTypeHelper::GetGameName(place) != NameOf(VeskGameName::GameName())) Restart(ItemTypeHelper::GetGameName(place).c_str());
      for (const Vec2 screen : {Vec2{1280, 720}, Vec2{720, 1280}}) {
        stage.Device().screen = screen;
        Go(place);
        const auto seesSomebody = [] { return std::ranges::any_of(FriendsOfPlace(), [](auto* one) { return SeenPartOfFace(*one) > 0.25f; }); };
        EXPECT_TRUE(stage.RunUntil(seesSomebody, 3))  // pictures are read in the background
            << ItemTypeHelper::GetSceneName(place) << " after " << order.front() << (screen.x < screen.y ? ", upright" : "");
      }
    }
  }
}

/// A child gathers friends in one house, and then looks into the other games.
TEST_F(FourGamesTest, WhomAChildHasMovedStays) {
  constexpr int House = 10100;
  Begin("Ostrel");
  Go(House);
  std::set<std::string> gathered;
  for (auto* one : Scenes::FindAll<Animal>()) {
    if (gathered.size() == 8 || one->IsHidden || !PlaceEdges::IsInDock(one->Component::Owner())) continue;
    gathered.insert(one->UniqueDataID());
    Drop(one, {6 + 1.5f * float(gathered.size()), 1});
  }
  ASSERT_EQ(gathered.size(), 8u);
  Go(House + 100);
  for (auto* game : {"Quorra", "Belvane", "Lurra"}) Begin(game);
  const auto save = Manager::LoadData(true);
  for (auto& id : gathered) EXPECT_EQ(save->FindRecord(id), House) << id;
}

/// Though she has touched nobody.
TEST_F(FourGamesTest, WhoWasAtHomeWhenAChildWasThereIsStillAtHome) {
  constexpr int House = 10100;
  Begin("Ostrel");
  Go(House);
  Go(House + 100);
  const auto atHome = InSight(*Manager::LoadData(true), House);
  ASSERT_GT(atHome.size(), 5u);
  for (auto* game : {"Quorra", "Belvane", "Lurra"}) EXPECT_EQ(InSight(*Begin(game), House), atHome) << game;
}

TEST_F(FourGamesTest, WhereAChildHasBeenEverywhereOneAtMostLeavesAPlace) {
  for (auto& order : {std::vector{"Ostrel", "Belvane", "Quorra", "Lurra"}, std::vector{"Lurra", "Quorra", "Belvane", "Ostrel"}}) {
    Manager::DeleteSaveData();
    std::map<int, std::set<AnimalType>> before;
    for (auto* game : order) {
      const auto save = Begin(game);
      for (auto& [place, known] : before) {
        const auto now = InSight(*save, place);
        EXPECT_LE(std::ranges::count_if(known, [&](auto& one) { return !now.contains(one); }), 1) << game << " " << place;
      }
      for (auto& [place, records] : save->ItemData) {
        if (!place) continue;
        before[place] = InSight(*save, place);
        EXPECT_FALSE(before[place].empty()) << game << " " << place;
        for (auto& [_, record] : records)
          if (auto* view = dynamic_cast<CameraSaveData*>(record.get())) view->Unvisited = false;
      }
      Manager::SaveData(save);
    }
  }
}

TEST_F(FourGamesTest, WhoIsSentHomeFindsItWhicheverGameMetHimFirst) {
  Begin("Quorra");
  const auto save = Begin("Ostrel");
  const auto guest = std::ranges::find_if(save->AnimalData, [](auto& one) {
    return one.second.CurrentSceneID / 10000 == 1 && one.second.UniqueDataID.starts_with("2");
  });
  ASSERT_NE(guest, save->AnimalData.end());
  const AnimalType type = guest->first;
  const auto [id, home] = guest->second;
  const auto record = save->ItemData[home][id];
  AsFriend(record)->hairTint = Color{0, 1, 0, 1};
  HierarchyHelper::RemoveItemFromHierarchy(save->HierarchyData[home], id, save->ItemData[home], true);
  save->AnimalData.erase(type);
  save->AddOrphinData(record);
  Go(home);
  const auto all = Scenes::FindAll<Animal>();
  const auto back = std::ranges::find_if(all, [&](auto* one) { return one->AnimalVisual()->GetAnimalType() == type; });
  ASSERT_NE(back, all.end()) << NameOf(type);
  ASSERT_TRUE((*back)->HoldingArea());
  EXPECT_FALSE((*back)->HoldingArea()->IsAnimalDock());
  EXPECT_EQ((*back)->UniqueDataID(), id);
  EXPECT_EQ((*back)->AnimalVisual()->HairTint(), (Color{0, 1, 0, 1}));
}

/// Fingers hold whatever they have found when another game is chosen, sometimes while the last one still opens.
TEST_F(FourGamesTest, ATripToAnotherGameAtAnyMomentLosesNothing) {
  constexpr int Rounds = 2;
  std::map<std::string, int> before;
  for (auto* game : {"Ostrel", "Quorra", "Belvane", "Lurra"}) before = Count(*Begin(game));
  const auto places = GameCheck::BuiltPlaces();
  const auto grab = [&](int finger) {
    auto things = Scenes::FindAll<ItemDraggable>();
    std::erase_if(things, [](auto* thing) { return !Camera::Main()->View().Contains(thing->Position().XY()); });
    if (things.empty()) return;
    stage.Press(stage.ScreenPoint(things[Random::Range(0, int(things.size()))]->Position() + Vec3{0, 0.3f, 0}), finger);
    stage.MoveTo({Random::Range(100.0f, 1180.0f), Random::Range(100.0f, 620.0f)}, finger);
  };
  for (int trip = 1; trip <= 4 * Rounds; ++trip) {
    const Games game = Games(10000 * (1 + trip % 4));
    std::vector<int> there;
    std::ranges::copy_if(places, std::back_inserter(there), [&](int place) { return ItemTypeHelper::GetGame(place) == game; });
    const int place = there[Random::Range(0, int(there.size()))];
    GameStart::GoTo(game, place);
    const auto arrived = [&] { return Scenes::Active() && Scenes::Active()->Name() == ItemTypeHelper::GetSceneName(place) && !VeskLoader::IsLoading(); };
    ASSERT_TRUE(stage.RunUntil(arrived, 20)) << ItemTypeHelper::GetSceneName(place);
    for (int finger : {0, 1}) grab(finger);
    stage.Run(Random::Range(0.0f, 2.0f));
    if (Random::Range(0, 2)) stage.Release(0), stage.Run(Random::Range(0.0f, 1.0f));
  }
  Loop::Quit();
  Loop::Run();
  Restart();
  const auto after = Count(*Manager::LoadData(true));
  for (auto& [one, count] : before) EXPECT_TRUE(after.contains(one) && after.at(one) == count) << one;
}

}  // namespace
}  // namespace QX::Vesk::Core
