/*
 * Tests the database in memory: its trees, which say what lies on what, its flat records for each
 * place, the list of friends and the orphans, which are things waiting to return home. A test
 * builds trees from text, saves them as places or as the dock, and then checks that these parts
 * still agree. A friend may be in one place only, so saving him somewhere takes him and what he
 * carries out of the place he was in. Things that lose their place this way are listed under the
 * pack of their home. The dock is place 0, but it also shows friends who are recorded in other
 * places.
 */
#include <gtest/gtest.h>

#include "Family.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/PortalData.h"
#include "game/core/scenes/save/DataMap.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/SaveReader.h"
#include "game/core/scenes/save/UnreadSaveData.h"

namespace QX::Vesk::Core {
namespace {

// Lists the ids in the order of the container. The expected texts are sorted by id, such as "ball
// bear", and don't follow the order in which records were saved.
std::string Ids(const SaveRecords& records) {
  std::string text;
  for (auto& [id, _] : records) text += (text.empty() ? "" : " ") + id;
  return text;
}
std::string Orphans(SaveDatabase& database, const std::string& pack = "Ostrel") {
  std::string text;
  for (auto& record : database.OrphanItems[pack]) text += (text.empty() ? "" : " ") + record->UniqueId;
  return text;
}
/// Replaces the tree and the records of a place.
void Save(SaveDatabase& database, const std::string& tree, std::vector<SaveDatabase::Record> records) {
  // The number of the place is the id of the root, so the text must begin with a number:
  // "10100(chair)" replaces place 10100.
  const auto root = Family::Tree(tree);
  database.RemoveDataOfScene(std::stoi(root->dataId));
  database.SaveScene(root, records);
}

TEST(HierarchyTest, NodesAreRemovedWithOrWithoutTheirContents) {
  SaveRecords records;
  // Adds entries without records, because only the ids matter here.
  for (auto* id : {"box", "cup", "fish", "hat"}) records[id];
  auto tree = Family::Tree("10100(table(box(cup fish)) hat)");
  // Follows table, box and then the last child, which is the fish, and puts it into an area of the
  // box.
  tree->children->front().node->children->front().node->children->back().area = {5, "Lid"};
  // With false, only the box goes. Its contents move up into its position, so the cup and the fish
  // are now on the table.
  HierarchyHelper::RemoveItemFromHierarchy(tree, "box", records, false);
  EXPECT_EQ(Family::Show(tree), "10100(table(cup fish) hat)");
  // The area belonged to the box, so it must be reset when the fish moves to the table.
  EXPECT_EQ(tree->children->front().node->children->back().area, SavedArea());
  EXPECT_EQ(Ids(records), "cup fish hat");
  // With true, the contents go too, along with their records.
  HierarchyHelper::RemoveItemFromHierarchy(tree, "table", records, true);
  EXPECT_EQ(Family::Show(tree), "10100(hat)");
  EXPECT_EQ(Ids(records), "hat");
}

TEST(HierarchyTest, ADuplicateNodeIsRemoved) {
  Stage stage;
  auto tree = Family::Tree("10100(a(x) x b(x(y)) x)");
  HierarchyHelper::RemoveDuplicateItemFromHierarchy(tree, "x", true);
  EXPECT_EQ(Family::Show(tree), "10100(a(x) x b(x(y)))");  // removes the second x of the top level, but none deeper
  // One duplicate was removed, so there is one message.
  EXPECT_EQ(stage.TakeLog().size(), 1u);
  // Replaces the whole branch: x and y, which were on b, disappear with it.
  EXPECT_EQ(Family::Show(HierarchyHelper::UpdateItemFromHierarchy(tree, "b", Family::Tree("c"))), "10100(a(x) x c)");
  EXPECT_EQ(HierarchyHelper::GetHierarchyFromId(tree, "10100"), tree);
  EXPECT_EQ(HierarchyHelper::GetHierarchyFromId(tree, "b"), nullptr);
}

TEST(HierarchyTest, TheDataMapTellsWhereAThingBelongs) {
  auto tree = Family::Tree("10100(S-SHELF000(10000A))");
  tree->children->front().area = {1, "Wall"};
  // The map gives each thing the path from the place down to what carries it. A step holds the
  // carrier's id and the area in it that leads on, so the shelf's area "Wall" is stored with
  // 10100, not with the shelf.
  const auto map = DefaultDataMapper::GetDataMapFromHierarchy(tree);
  const auto* path = map->Get("10000A");
  ASSERT_TRUE(path && path->size() == 2);
  EXPECT_EQ((*path)[0].objectId, "10100");
  EXPECT_EQ((*path)[0].area, (SavedArea{1, "Wall"}));
  EXPECT_EQ((*path)[1].objectId, "S-SHELF000");
  EXPECT_EQ((*path)[1].area, SavedArea());
  // The shelf itself gets no path, although it is in the tree.
  EXPECT_EQ(map->Get("S-SHELF000"), nullptr);
}

TEST(SaveDatabaseTest, AFriendIsOnlySavedInOnePlace) {
  Family family;
  SaveDatabase database;
  Save(database, "10100(bear(cup) chair)", {Family::Character(AnimalType::Bear, "bear", 10100), Family::Thing("cup", 10100),
                                            Family::Thing("chair", 10100)});
  // The bear and the cup are now in 10200, so 10100 must lose both and keep only the chair. The
  // hat is new.
  Save(database, "10200(bear(cup hat))", {Family::Character(AnimalType::Bear, "bear", 10200), Family::Thing("cup", 10200),
                                          Family::Thing("hat", 10200)});
  EXPECT_EQ(Family::Show(database.HierarchyData[10100]), "10100(chair)");
  EXPECT_EQ(Ids(database.ItemData[10100]), "chair");
  EXPECT_EQ(Ids(database.ItemData[10200]), "bear cup hat");
  EXPECT_EQ(database.AnimalData[AnimalType::Bear].CurrentSceneID, 10200);

  // The bear is recognised by his type, and keeps his old id.
  Save(database, "10300(newbear(ball))", {Family::Character(AnimalType::Bear, "newbear", 10300), Family::Thing("ball", 10300)});
  EXPECT_EQ(Family::Show(database.HierarchyData[10300]), "10300(bear(ball))");
  EXPECT_EQ(Ids(database.ItemData[10300]), "ball bear");
  EXPECT_EQ(database.ItemData[10300]["bear"]->UniqueId, "bear");
  EXPECT_EQ(Family::Show(database.HierarchyData[10200]), "10200");
  // The bear left 10200 with the cup and the hat, but only the ball was saved with him in 10300.
  // The other two must not vanish.
  EXPECT_EQ(Orphans(database), "cup hat");
}

TEST(SaveDatabaseTest, TheDockShowsFriendsFromOtherPlaces) {
  Family family;
  family.Enter("House1");
  SaveDatabase database;
  auto bear = Family::Character(AnimalType::Bear, "bear", 10200);
  // A mark on the record in 10200, by which the test sees below whether the dock has overwritten
  // the position.
  bear->Position.position = {7, 0, 0};
  Save(database, "10200(bed(bear(cup)))", {bear, Family::Thing("cup", 10200)});
  Save(database, "10100(cow)", {Family::Character(AnimalType::Cow, "cow", 10100)});
  SaveRecords records;
  SaveDatabase::Tree tree;
  database.GetDockData(records, tree, 10100);
  // The bear appears without his bed but with his cup. The cow is missing because she is in 10100,
  // the place that is open.
  EXPECT_EQ(Family::Show(tree), "0(bear(cup))");
  EXPECT_EQ(Ids(records), "bear cup");

  auto save = [&](const std::string& dock, std::vector<SaveDatabase::Record> all) {
    // The old contents of the dock are cleared before each save, as SaveDock() is given the
    // complete new state.
    database.ClearDockData();
    database.SaveDock(Family::Tree(dock), all);
  };
  // In the dock, the bear gets a hat and loses his cup.
  save("0(bear(hat))", {Family::Character(AnimalType::Bear, "bear", 10100), Family::Thing("hat", 10100)});
  // The dock only shows this bear, so his changes go to the place where he is recorded. There he
  // stays in his bed.
  EXPECT_EQ(Family::Show(database.HierarchyData[10200]), "10200(bed(bear(hat)))");
  EXPECT_EQ(Ids(database.ItemData[10200]), "bear hat");
  // The record from the dock has no such position. The bear must keep the one he has in his place.
  EXPECT_EQ(std::static_pointer_cast<ItemSaveData>(database.ItemData[10200]["bear"])->Position.position.x, 7);
  // The hat was saved with the number of the open place, but it must follow the bear to 10200.
  EXPECT_EQ(database.ItemData[10200]["hat"]->LocationId, 10200);
  EXPECT_EQ(Ids(database.ItemData[0]), "");

  // The cow moves from the open place to the dock.
  Save(database, "10100", {});
  save("0(cow)", {Family::Character(AnimalType::Cow, "cow", 10100)});
  // Unlike the bear, the cow was in the open place and left it, so she now belongs to the dock
  // itself.
  EXPECT_EQ(database.AnimalData[AnimalType::Cow].CurrentSceneID, 0);
  EXPECT_EQ(Ids(database.ItemData[0]), "cow");
  database.GetDockData(records, tree, 10100);
  EXPECT_EQ(Family::Show(tree), "0(cow bear(hat))");
}

TEST(SaveDatabaseTest, GiftsBetweenFriendsInTheDockAreSaved) {
  // The cup goes from the bear to the cow. If the bear is saved first, the cup is gone from him
  // before she has it; if the cow is saved first, it is for a moment with both. Neither order may
  // lose or double the cup or the straw in it.
  for (const bool giverFirst : {true, false}) {
    Family family;
    family.Enter("House1");
    SaveDatabase database;
    Save(database, "10200(bear(cup(straw)) cow)", {Family::Character(AnimalType::Bear, "bear", 10200), Family::Thing("cup", 10200),
                                                   Family::Thing("straw", 10200), Family::Character(AnimalType::Cow, "cow", 10200)});
    Save(database, "10100", {});
    const SaveDatabase::Record bear = Family::Character(AnimalType::Bear, "bear", 10100), cow = Family::Character(AnimalType::Cow, "cow", 10100);
    const SaveDatabase::Record cup = Family::Thing("cup", 10100), straw = Family::Thing("straw", 10100);
    database.ClearDockData();
    if (giverFirst) database.SaveDock(Family::Tree("0(bear cow(cup(straw)))"), {bear, cow, cup, straw});
    else database.SaveDock(Family::Tree("0(cow(cup(straw)) bear)"), {cow, cup, straw, bear});
    EXPECT_EQ(Family::Show(database.HierarchyData[10200]), "10200(bear cow(cup(straw)))") << giverFirst;
    EXPECT_EQ(Ids(database.ItemData[10200]), "bear cow cup straw") << giverFirst;
  }
}

// A draggable thing whose record is that of a friend, so that the database treats it as the bear.
class Traveller : public ItemDraggable {
  NAMED(Traveller, ItemDraggable, "SaveTest.Traveller")
 public:
  std::shared_ptr<SaveData> GetSaveData() override {
    auto record = Extend<AnimalSaveData>(ItemBase::GetSaveData());
    record->animalType = AnimalType::Bear;
    return record;
  }
};

TEST(SaveDatabaseTest, FriendsTakeTheirThingsThroughDoors) {
  Family family;
  family.Enter("House1");
  auto* bear = family.stage.Add("Bear")->Add<Traveller>();
  SceneObject* palm = family.stage.Add("Hand", {}, &bear->Owner());
  auto* hand = palm->Add<ActionAreaAttach>();
  auto* cup = family.stage.Add("Cup", {}, palm)->Add<ItemDraggable>();
  bear->SetOwnSaveData(Family::Thing("bear", 10100));
  cup->SetOwnSaveData(Family::Thing("cup", 10100));
  hand->Initialize();
  // The cup hangs on the hand, and the hand must be listed here for the bear's tree to include the
  // cup.
  bear->ownedAreas = {hand};

  SaveDatabase database;
  std::vector<SaveDatabase::Record> records;
  auto tree = Family::Tree("10100(chair)");
  tree->children->push_back({HierarchyHelper::SaveHierarchy(*bear, records), 0});
  EXPECT_EQ(Family::Show(tree), "10100(chair bear(cup))");
  database.SaveScene(tree, records);
  Save(database, "10200(S-DOOR0000 bed)", {Family::Thing("bed", 10200)});

  // The first traveller is put under the door in the new place. The second entry has no traveller
  // and must change nothing.
  database.AddPortalData({{10200, "S-DOOR0000", bear}, {10300, "S-NOWHERE0", nullptr}});
  EXPECT_EQ(Family::Show(database.HierarchyData[10100]), "10100(chair)");
  // The chair was only put into the tree, without a record, so no ids are left once the bear and
  // his cup have gone.
  EXPECT_EQ(Ids(database.ItemData[10100]), "");
  EXPECT_EQ(Family::Show(database.HierarchyData[10200]), "10200(S-DOOR0000(bear(cup)) bed)");
  EXPECT_EQ(Ids(database.ItemData[10200]), "bear bed cup");
  EXPECT_EQ(database.AnimalData[AnimalType::Bear].CurrentSceneID, 10200);

  // The bear goes to a place that isn't in the save yet, through a door that doesn't exist.
  database.AddPortalData({{10400, "S-NOWHERE0", bear}});
  // Without such a door, the bear stands directly in the place, which is created for him.
  EXPECT_EQ(Family::Show(database.HierarchyData[10400]), "10400(bear(cup))");
  EXPECT_EQ(Ids(database.ItemData[10200]), "bed");
}

TEST(SaveDatabaseTest, APlaceWithoutRecordsIsStillSaved) {
  Family family;
  SaveDatabase database;
  Save(database, "10100", {});
  // A null pointer means that the place was never saved, and an empty list that it was saved
  // without things. The two must stay distinct, or an emptied place would look like a new one.
  ASSERT_NE(database.GetSceneItemData(10100), nullptr);
  EXPECT_TRUE(database.GetSceneItemData(10100)->empty());
  EXPECT_EQ(database.GetSceneItemData(10200), nullptr);
  EXPECT_EQ(database.SavedGames, std::vector<std::string>{"Ostrel"});
}

TEST(SaveDatabaseTest, OrphansAreListedOnceUnderTheirPack) {
  Family family;
  SaveDatabase database;
  auto toy = Family::Thing("toy", 20300);
  // The toy is now in a place of Ostrel, but its home decides the pack, so it is listed under
  // Quorra.
  toy->LocationId = 10100;
  database.AddOrphinData(toy);
  // This is another object with the same id. Orphans are compared by id, both here and when they
  // are removed.
  database.AddOrphinData(Family::Thing("toy", 20300));
  EXPECT_EQ(Orphans(database, "Quorra"), "toy");
  database.RemoveOrphinData(Family::Thing("toy", 20300));
  EXPECT_EQ(Orphans(database, "Quorra"), "");
}

TEST(SaveDatabaseTest, RemovingAPackSendsOtherPacksThingsHome) {
  Family family;
  SaveDatabase database;
  // Changes where a record is but not its home, which makes it a guest from another pack.
  auto away = [](auto record, int location) { record->LocationId = location; return record; };
  Save(database, "20300(pig(cup) toy)", {away(Family::Character(AnimalType::Pig, "pig", 10100), 20300),
                                         away(Family::Thing("cup", 10100), 20300), Family::Thing("toy", 20300)});
  Save(database, "10200(cow(ball) chair)", {away(Family::Character(AnimalType::Cow, "cow", 20300), 10200),
                                            Family::Thing("ball", 10200), Family::Thing("chair", 10200)});
  database.ItemData[20300]["S-LAMP0000"] = Family::Thing("S-LAMP0000", 20300);  // this record isn't in any tree
  database.RemoveDataOfGame("Quorra");
  // The cow belongs to the removed pack and goes. Her ball belongs to Ostrel and moves up to the
  // top level, behind the chair.
  EXPECT_EQ(Family::Show(database.HierarchyData[10200]), "10200(chair ball)");
  EXPECT_EQ(Ids(database.ItemData[10200]), "ball chair");
  EXPECT_FALSE(database.HierarchyData.contains(20300));
  EXPECT_EQ(Ids(database.ItemData[20300]), "");
  // The cup was a guest in Quorra's place and returns home. The toy was at home there and is
  // deleted with it.
  EXPECT_EQ(Orphans(database), "cup");
  EXPECT_TRUE(database.AnimalData.empty());
  EXPECT_EQ(database.SavedGames, std::vector<std::string>{"Ostrel"});
}

TEST(SaveDatabaseTest, UnknownThingsAndTheirContentsGoHome) {
  Family family;
  // The types of both records are unknown to this edition. They must still be kept and passed on,
  // or a save by one edition would destroy the things of another.
  const auto json = Json::Parse(R"({"ItemData":[{"Key":10100,"Value":{"bag":{"$type":"QX.Vesk.Quorra.Bag","UniqueId":"bag",
    "LocationId":10100,"DefaultLocationId":20300},"S-LAMP0000":{"$type":"QX.Vesk.Quorra.Lamp","UniqueId":"S-LAMP0000"}}}]})");
  SaveReader reader(*json);
  auto database = std::dynamic_pointer_cast<SaveDatabase>(reader.Read(SaveDatabase::Info()));
  // The text above contains records only, so the tree and the two ordinary things are added by
  // hand.
  database->HierarchyData[10100] = Family::Tree("10100(bag(cup) chair S-LAMP0000)");
  database->ItemData[10100]["cup"] = Family::Thing("cup", 10100);
  database->ItemData[10100]["chair"] = Family::Thing("chair", 10100);
  Save(*database, "10100(chair S-LAMP0000)", {Family::Thing("chair", 10100)});
  // The lamp is still in the new tree, so its record stays, although the caller couldn't supply
  // one.
  EXPECT_EQ(Ids(database->ItemData[10100]), "S-LAMP0000 chair");
  // The bag is no longer in the tree and goes home to 20300. The cup that was in it has its home
  // in 10100 and is listed under Ostrel.
  EXPECT_EQ(Orphans(*database, "Quorra"), "bag");
  EXPECT_EQ(Orphans(*database), "cup");
}

TEST(SaveDatabaseTest, ResettingAPlaceLeavesOthersUnchanged) {
  Family family;
  auto database = SaveDataManager::LoadData(false);
  auto toy = Family::Thing("20000TOY", 20300);
  toy->LocationId = 10100;
  Save(*database, "10100(20000TOY)", {toy});
  Save(*database, "10200(10000BROLLO0(10000CUP00000))",
       {Family::Character(AnimalType::Brollo, "10000BROLLO0", 10200), Family::Thing("10000CUP00000", 10200)});
  // By default, Brollo and his cup are in 10100, but both are now in 10200. The reset must not
  // create them a second time.
  database->ResetScene(10100, *SaveDataManager::LoadDefaultData(false));
  EXPECT_EQ(Family::Show(database->HierarchyData[10100]), "10100");  // House1's default contents are in House2
  EXPECT_EQ(Orphans(*database, "Quorra"), "20000TOY");
  database->ResetScene(10200, *SaveDataManager::LoadDefaultData(false));
  // The place 10200 was reset first, which took Brollo out of it and left only its default chair.
  database->ResetScene(10100, *SaveDataManager::LoadDefaultData(false));
  EXPECT_EQ(Family::Show(database->HierarchyData[10200]), "10200(10000CHAIR000)");
}

TEST(SaveDataSignatureTest, TheSignatureContainsEachPacksVersion) {
  Family family;
  family.Play("Quorra");
  SaveDatabase database;
  database.signature.gameDataVersionDictionary = {{Games::Ostrel, 8}, {Games::Lurra, 0}};
  // Sets the version of the running pack, Quorra, and leaves the entry for Ostrel as it is.
  database.SetSignature(8);
  EXPECT_EQ(database.signature.game, Games::Quorra);
  EXPECT_EQ(database.signature.modifier, "Kim");
  EXPECT_EQ(database.signature.dataVersionNo, 2);
  EXPECT_EQ(database.signature.timeStamp.size(), 18u);
  int version = 1;
  EXPECT_TRUE(database.signature.TryGetGameDataVersion(Games::Ostrel, version));
  // A version of 0 counts as unknown, although the entry exists.
  EXPECT_FALSE(database.signature.TryGetGameDataVersion(Games::Lurra, version));
  SaveDataSignature other;
  other.game = Games::Belvane;
  other.gameDataVersionDictionary = {{Games::Belvane, 3}, {Games::Ostrel, 1}};
  // Adds Belvane's 3, but Ostrel keeps its 8 instead of the other signature's lower 1.
  database.signature.ApplySignature(other);
  EXPECT_EQ(*database.signature.gameDataVersionDictionary,
            (std::map<Games, int>{{Games::Ostrel, 8}, {Games::Quorra, 8}, {Games::Belvane, 3}, {Games::Lurra, 0}}));
}

}  // namespace
}  // namespace QX::Vesk::Core
