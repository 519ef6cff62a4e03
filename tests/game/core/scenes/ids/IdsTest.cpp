/*
 * Checks the numbers and texts that identify items, places and saved things. Item ids are split by
 * their decimal digits into pack, place and item, while the id of the current place comes from the
 * running pack and scene. Unique ids carry a place number or a prefix in front of eight
 * characters, and the last test uses such ids to find doors between places.
 */
#include <gtest/gtest.h>

#include <set>

#include "../save/Family.h"
#include "common/NamedEnum.h"
#include "engine/math/Random.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/ids/SceneUidHelper.h"
#include "game/core/scenes/ids/UniqueIDGenerator.h"

namespace QX::Vesk::Core {
namespace {

TEST(ItemTypeTest, AnIdNamesItsPackPlaceAndItem) {
  // The last two digits are the item, the two before them the place and the rest the pack. So
  // 10107 is pack 1, place 01, item 07, and 301 has no pack digit and counts as Shared. A number
  // without an item, such as 10199, gives an empty name.
  const struct { int id; const char *game, *scene, *item; } cases[] = {
      {10107, "Ostrel", "House1", "FishFood"}, {20300, "Quorra", "ToyStore", ""},  {40216, "Lurra", "PetResort", "CookieMold"},
      {40220, "Lurra", "PetResort", "BlueCupCake"}, {30501, "Belvane", "Beach", "Beach_Tree_Coconut"},
      {10199, "Ostrel", "House1", ""}, {10000, "Ostrel", "Start", ""}, {301, "Shared", "ItemFood", ""}, {0, "Shared", "", ""}};
  for (auto& c : cases) {
    EXPECT_EQ(ItemTypeHelper::GetGameName(c.id), c.game) << c.id;
    EXPECT_EQ(ItemTypeHelper::GetSceneName(c.id), c.scene) << c.id;
    EXPECT_EQ(ItemTypeHelper::GetItemName(c.id), c.item) << c.id;
  }
  // An unknown pack is named by its own number, but asking for its place throws.
  EXPECT_EQ(ItemTypeHelper::GetGameName(50000), "50000");
  EXPECT_THROW(ItemTypeHelper::GetSceneName(50000), std::invalid_argument);
  // These counts have to change whenever items are added to a pack or taken out.
  EXPECT_EQ(ItemTypeHelper::GetItemIDByGame(Games::Belvane).size(), 145u);
  EXPECT_EQ(ItemTypeHelper::GetItemIDByGame(Games::Belvane).front(), 30101);
  EXPECT_EQ(ItemTypeHelper::GetItemIDByGame(Games::Lurra).size(), 125u);
}

TEST(ItemTypeTest, TwoEnumMembersCantShareANumber) {
  // Pear gets the number after Apple, which is 2, and so collides with Plum.
  EXPECT_THROW(QXCommon::ReadEnumMembers("Fruit", "Apple = 1, Pear, Plum = 2"), std::logic_error);
}

TEST(LocationTypeTest, OnlyPlacesOfTheRunningPackAreRecognised) {
  Family family;
  // A scene that the pack lacks gets the pack's number minus a million, for example 20000 -
  // 1000000 = -980000, which can't be mistaken for a place. Upper and lower case matter: "house2"
  // and "start" aren't recognised.
  const struct { const char *edition, *scene; int id; } cases[] = {
      {"Ostrel", "House2", 10200}, {"Quorra", "ToyStore", 20300}, {"Quorra", "House2", 20000 - 1000000},
      {"Ostrel", "house2", 10000 - 1000000}, {"Ostrel", "Start", 10000}, {"Ostrel", "start", 10000 - 1000000}};
  for (auto& c : cases) {
    family.Play(c.edition, c.scene);
    EXPECT_EQ(LocationTypeHelper::GetCurrentLocationId(), c.id) << c.edition << " " << c.scene;
  }
}

TEST(UniqueIDTest, NoIdComesTwice) {
  Family family;
  std::set<std::string> ids;
  for (int i = 0; i < 1000; ++i) ids.insert(UniqueIDGenerator::GenerateUniqueID());
  // The set drops duplicates, so a full thousand means that no id was repeated.
  EXPECT_EQ(ids.size(), 1000u);
  EXPECT_EQ(ids.begin()->size(), 13u);
  EXPECT_TRUE(ids.begin()->starts_with("10000"));

  // The same random numbers must not give an id that is already in the save.
  Random::Seed(7);
  const std::string first = UniqueIDGenerator::GenerateUniqueID();
  SaveDataManager::LoadData(false)->AddData(Family::Thing(first, 10200));
  SaveDataManager::SaveData(SaveDataManager::LoadData(false));
  // The generator's own memory is cleared, so that only the save can tell it that the id is taken.
  UniqueIDGenerator::ResetStatics();
  family.Play("Ostrel");
  Random::Seed(7);
  EXPECT_NE(UniqueIDGenerator::GenerateUniqueID(), first);
}

TEST(UniqueIDTest, PrefixesTellTheKindsOfIds) {
  const std::string fixed = SaveDataHelper::CreateStaticID("ABCDEFGH");
  EXPECT_EQ(fixed, "S-ABCDEFGH");
  EXPECT_EQ(SaveDataHelper::CreateNormalID(fixed), "ABCDEFGH");
  EXPECT_TRUE(SaveDataHelper::IsNormalID("10000ABCDEFGH"));
  EXPECT_FALSE(SaveDataHelper::IsNormalID("F-anything"));
}

TEST(SceneUidTest, TheDoorThatLeadsBackIsFound) {
  Stage stage;
  auto* helper = stage.Add("Uids")->Add<SceneUidHelper>();
  for (int place : {10100, 10200}) {
    helper->uidContainers.push_back(stage.Add("House")->Add<SceneUidContainer>());
    helper->uidContainers.back()->SetSceneID(place);
  }
  const std::string door = helper->GetUid(10200), second = helper->GetUid(10200), shelf = helper->GetUid(10200);
  EXPECT_TRUE(door.starts_with("S-"));
  // Two characters of prefix and eight of id.
  EXPECT_EQ(door.size(), 10u);
  EXPECT_TRUE(helper->IsUidValid(10200, door));
  EXPECT_FALSE(helper->IsUidValid(10100, door));
  helper->TryAddDoorFlag(door, 10200, 10300, "Old");
  // The later flag replaces the earlier one for the same door, so the search from 10300 finds
  // nothing below.
  helper->TryAddDoorFlag(door, 10200, 10100, "Front");
  helper->TryAddDoorFlag(second, 10200, 10100, "Back");
  // This uid was never handed out for 10200, so the flag must be ignored.
  helper->TryAddDoorFlag("S-UNKNOWN0", 10200, 10400, "None");
  std::string uid;
  EXPECT_TRUE(helper->TryGetDoorAreaUID(10100, 10200, uid));
  // Both door and second lead to 10100, and the one that was handed out first wins.
  EXPECT_EQ(uid, door);
  EXPECT_FALSE(helper->TryGetDoorAreaUID(10300, 10200, uid));
  EXPECT_FALSE(helper->TryGetDoorAreaUID(10400, 10200, uid));
  // A failed search must empty the text and not leave the uid of the last success.
  EXPECT_EQ(uid, "");

  stage.TakeLog();
  // The list names the uids still in use. The others are removed from the newest to the oldest,
  // and the search for a door then falls back to the second one.
  helper->CleanUpUids(10200, {second});
  EXPECT_EQ(stage.TakeLog(), (std::vector<std::string>{"Removing uid from 10200 container. Uid: " + shelf,
                                                       "Removing uid from 10200 container. Uid: " + door}));
  EXPECT_TRUE(helper->TryGetDoorAreaUID(10100, 10200, uid));
  EXPECT_EQ(uid, second);
  EXPECT_TRUE(helper->GetUid(19900).starts_with("S-"));  // a place without a SceneUidContainer still gets ids
}

}  // namespace
}  // namespace QX::Vesk::Core
