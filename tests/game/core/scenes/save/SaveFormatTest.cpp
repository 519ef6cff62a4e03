/*
 * Sends save records from objects to JSON text and back, and checks that nothing is lost, doubled
 * or spoiled on the way. Most tests build a SaveDatabase or a piece of JSON, pass it through
 * SaveReader and SaveWriter, and compare the text, because writing is deterministic and a lost
 * field shows up as a difference. Reading is tolerant: what a record can't hold is kept, reported
 * or skipped, and the neighbours must still arrive. A Family object comes first in most tests and
 * supplies the game and sample records. The last test covers Extend, which turns a record into one
 * of a derived class.
 */
#include <gtest/gtest.h>

#include "Family.h"
#include "app/Modules.h"
#include "engine/data/Json.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/save/DataStorage.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/scenes/save/ObjectRecords.h"
#include "game/core/scenes/save/SaveDataParseManager.h"
#include "game/core/scenes/save/SaveReader.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {
namespace {

/// Reads a database and writes it again.
std::string Again(const std::string& text, std::vector<std::string>* problems = nullptr) {
  // The problems are fetched after Read, since reading is what collects them. If Read returns no
  // object, the word "nothing" comes back instead. It equals no expected JSON, so a failed read
  // ends in a failed comparison and not in a null pointer.
  const auto json = Json::Parse(text);
  SaveReader reader(*json);
  const auto object = reader.Read(SaveDatabase::Info());
  if (problems) *problems = reader.Problems();
  return object ? SaveWriter().Write(*object) : "nothing";
}

// Pins the exact text, byte for byte. A change of field order, number style or default values
// breaks this test, and would also change what other editions have to read.
TEST(SaveFormatTest, TheFormatStaysReadableForOtherEditions) {
  Family family;
  SaveDatabase database;
  database.signature = {Games::Quorra, "Kim", "12-24-18:00:00.123", 2, std::map<Games, int>{{Games::Ostrel, 8}}};
  auto cup = Family::Thing<DrinkableSaveData>("10000AAAAAAAA", 10100);
  // Family::Thing derives the ItemId from the location: 10200 gives 10201 in the text below, and
  // 10100 would give 10101. The cup gets 10106 explicitly, so that the text shows a value that was
  // stored and not derived.
  cup->ItemId = 10106;
  cup->Position.position = {2, -0.5f, 0.1f};
  cup->LocalPosition = std::make_shared<LocalPositionData>();
  cup->LocalPosition->parentId = "S-12345678";
  // This record has exactly the declared type of the map's values, so it is written without
  // "$type". The cup is of a derived class and needs the class name to be restored.
  auto plain = std::make_shared<SaveData>();
  plain->UniqueId = "S-12345678";
  plain->LocationId = plain->DefaultLocationId = 10100;
  database.ItemData[10100] = {{cup->UniqueId, cup}, {plain->UniqueId, plain}};
  // The index operator alone creates the entry. A place without records must still be written, as
  // an empty "Value", and not be dropped.
  database.ItemData[10200];
  database.HierarchyData[10100] = Family::Tree("10100(S-12345678)");
  // The number belongs to the link between parent and child. It is written as the "Value" beside
  // the child's "Key", here 3.
  database.HierarchyData[10100]->children->front().area.number = 3;
  database.AnimalData[AnimalType::Brollo] = {"10000BBBBBBBB", 0};
  database.OrphanItems["Ostrel"] = {Family::Thing("10000CCCCCCCC", 10200)};
  database.SavedGames = {"Ostrel"};
  database.DayNightData[Games::Ostrel] = TimeState::Night;

  const std::string zero = R"({"x":0.0,"y":0.0,"z":0.0})", straight = R"({"x":0.0,"y":0.0,"z":0.0,"w":1.0})";
  const std::string unwrapped = R"("EffectSaveData":{"IsWrapped":false,"WrapType":"TakeAwayBox","WrapSVGIndex":0,"BakeTime":0.0},"ItemSeason":"Normal")";
  // Maps with integer keys, such as ItemData, become lists of "Key" and "Value" pairs, while maps
  // with enum or string keys become plain objects. Floats always show a decimal point (2 is
  // written as 2.0) and 0.1f stays 0.1. A node without children has "{}" instead of an empty list,
  // and a missing LocalPosition is written as null.
  const std::string text =
      R"({"signature":{"game":"Quorra","modifier":"Kim","timeStamp":"12-24-18:00:00.123","dataVersionNo":2,)"
      R"("gameDataVersionDictionary":{"Ostrel":8},"giftsCounted":""},"ItemData":[{"Key":10100,"Value":{)"
      R"("10000AAAAAAAA":{"$type":"QX.Vesk.Core.DrinkableSaveData","UniqueId":"10000AAAAAAAA","LocationId":10100,)"
      R"("DefaultLocationId":10100,"ItemId":10106,"Position":{"position":{"x":2.0,"y":-0.5,"z":0.1},"rotation":)" + straight +
      R"(},"LocalPosition":{"parentId":"S-12345678","localPosition":)" + zero + R"(,"localRotation":)" + straight +
      R"(,"realLocalPosition":)" + zero + "}," + unwrapped +
      R"(,"isEmpty":false,"liquidColor":{"r":0.0,"g":0.0,"b":0.0,"a":0.0},"DrinkEffectType":"None"},)"
      R"("S-12345678":{"UniqueId":"S-12345678","LocationId":10100,"DefaultLocationId":10100}}},{"Key":10200,"Value":{}}],)"
      R"("HierarchyData":[{"Key":10100,"Value":{"dataId":"10100","children":[{"Key":{"dataId":"S-12345678","children":{}},)"
      R"("Value":3}]}}],"AnimalData":{"Brollo":{"UniqueDataID":"10000BBBBBBBB","CurrentSceneID":0}},"OrphanItems":{"Ostrel":[)"
      R"({"$type":"QX.Vesk.Core.ItemSaveData","UniqueId":"10000CCCCCCCC","LocationId":10200,"DefaultLocationId":10200,)"
      R"("ItemId":10201,"Position":{"position":)" + zero + R"(,"rotation":)" + straight + R"(},"LocalPosition":null,)" + unwrapped +
      R"(}]},"SavedGames":["Ostrel"],"DayNightData":{"Ostrel":"Night"},"CurrentSeason":"Normal","CurrentSeasonVersion":-1,)"
      R"("ShowAtlantisAndDesert":false,"ShowAtlantisAndDesertVersion":-1})";
  EXPECT_EQ(SaveWriter().Write(database), text);
  EXPECT_EQ(Again(text), text);
  // Only what WriteObject's output reads back to is compared, so its own layout may differ from
  // the text above.
  EXPECT_EQ(Again(DataStorage::WriteObject(database, true)), text);
}

TEST(SaveFormatTest, DataOfNewerEditionsAreKept) {
  Family family;
  // Only a newer edition knows these classes, enum values, fields and dictionary entries.
  const std::string odd = R"("20000NEWCLASS":{"$type":"QX.Vesk.Quorra.Rocket","UniqueId":"20000NEWCLASS","LocationId":10100,)"
                          R"("DefaultLocationId":20300,"Fuel":[1,2.0,{"a":null}]})";
  std::vector<std::string> problems;
  const std::string text = Again(
      R"({"signature":{"game":"Quorra","gameDataVersionDictionary":{"Quorra":9,"Fifth":9},"device":"x"},"ItemData":[{"Key":10100,)"
      R"("Value":{"10000CUP":{"UniqueId":"10000CUP","colour":"red"},)" + odd + R"(,"20000NEWHAIR":{"$type":"QX.Vesk.Core.WearableSaveData",)"
      R"("UniqueId":"20000NEWHAIR","costumeType":"Costume500"}}}],"HierarchyData":[],"AnimalData":{"Brollo":{"UniqueDataID":"A",)"
      R"("CurrentSceneID":0},"Robot":{"UniqueDataID":"R","CurrentSceneID":0}},"Weather":{"rain":2.0}})", &problems);
  // Several parts include the closing brace. This proves that unknown members come after the known
  // ones of their object, at the right nesting level, and not just somewhere in the text.
  for (auto* part : {R"("Fifth":9})", R"("device":"x"})", R"("colour":"red"})", R"("costumeType":"Costume500"})",
                     R"("Robot":{"UniqueDataID":"R","CurrentSceneID":0}})", R"("Weather":{"rain":2.0}})", odd.c_str()})
    EXPECT_NE(text.find(part), text.npos) << part << "\n" << text;
  // The first pass fills in defaults and may move members. From then on the text must be stable,
  // or a save would change with every load.
  EXPECT_EQ(Again(text), text);
  // The input has seven parts that this edition doesn't know, but only four problems are reported.
  // Being kept therefore doesn't imply being reported.
  EXPECT_EQ(problems.size(), 4u);
  // A problem starts with the path to the spot: the field, the key of the place and the id of the
  // record.
  EXPECT_EQ(problems[1], "ItemData.10100.20000NEWCLASS: this edition has no class \"QX.Vesk.Quorra.Rocket\"");
}

TEST(SaveFormatTest, AnUnknownCostumeIsKeptInTheSave) {
  Family family;
  family.Play("Ostrel");
  auto save = SaveDataManager::LoadData(true);
  std::string text = SaveWriter().Write(*save);
  const std::string bare = R"("costumeType":"None")", newest = R"("costumeType":"Costume500")";
  // Changes the first bare costume in the text. If there were none, find would return npos and
  // replace would throw, so the test can't pass without having changed anything.
  text.replace(text.find(bare), bare.size(), newest);
  family.Write(text);
  // The order matters: the altered text is written first, then the game is started again, and only
  // then is the save loaded.
  family.Play("Ostrel");
  save = SaveDataManager::LoadData(true);
  const auto brollo = std::dynamic_pointer_cast<AnimalSaveData>(save->ItemData[10100]["10000BROLLO0"]);
  ASSERT_TRUE(brollo);
  EXPECT_EQ(Family::Show(save->GetSceneHierarchyData(10100)), "10100(10000BROLLO0(10000CUP00000))");
  const auto seen = std::make_shared<AnimalSaveData>(*brollo);  // these two lines do what saving an open place does
  // The copy carries the unknown costume along. Assigning the value that this edition made of it
  // changes nothing, and so must not erase the original name. Assigning is what could make a
  // record believe that the player chose a new costume.
  seen->costumeType = brollo->costumeType;
  EXPECT_NE(SaveWriter().Write(*seen).find(newest), std::string::npos);
}

// The names are input for the parser of old saves, so they must stay exactly as they are,
// including "BookSavaData" and the nested classes with a plus sign. The parser has to turn each
// into a class that the reader can create as a SaveData.
TEST(SaveFormatTest, OldClassNamesLeadToExistingRecords) {
  RegisterGame();
  for (const std::string old : {"ItemSaveData", "DrinkableSaveData", "OstrelHouse1Sofa+OstrelHouse1SofaSaveData", "AnimalSaveData",
                                "AnimalGlassesSaveData", "ConsumeableSaveData", "OstrelHouse1PlateSaveData",
                                "OstrelHouse1ForkSaveData", "RadioSaveData", "BookSavaData", "WearableSaveData",
                                "OstrelHouse1WashingMachine+OstrelHouse1WashingMachineData", "AnimalHatSaveData", "CameraSaveData",
                                "ToyBallSaveData", "ToothbrushSaveData", "DockData"}) {
    const auto json = Json::Parse(SaveDataParserV1().Parse(R"({"$type": ")" + old + R"(", "UniqueId": "A"})"));
    EXPECT_TRUE(SaveReader(*json).Read(SaveData::Info())) << old;
  }
}

TEST(SaveFormatTest, SharedObjectsAreWrittenOnce) {
  Family family;
  SaveDatabase database;
  auto first = Family::Thing("A", 10100), second = Family::Thing("B", 10100);
  // Both records point to the same object. In the text, the first use carries an "$id" and the
  // second is just a "$ref" to it. An object with a single owner gets no "$id", as the text of the
  // first test shows.
  first->LocalPosition = second->LocalPosition = std::make_shared<LocalPositionData>();
  first->LocalPosition->parentId = "P";
  database.ItemData[10100] = {{"A", first}, {"B", second}};
  const std::string text = SaveWriter().Write(database);
  EXPECT_NE(text.find(R"("LocalPosition":{"$id":"1","parentId":"P")"), text.npos) << text;
  EXPECT_NE(text.find(R"("LocalPosition":{"$ref":"1"})"), text.npos) << text;

  std::shared_ptr<Described> object;
  ASSERT_TRUE(DataStorage::LoadObjectFromString(text, SaveDatabase::Info(), object));
  auto& records = static_cast<SaveDatabase&>(*object).ItemData[10100];
  auto a = std::dynamic_pointer_cast<ItemSaveData>(records["A"]), b = std::dynamic_pointer_cast<ItemSaveData>(records["B"]);
  // Compares the pointers, not the contents: two equal copies would fail here.
  EXPECT_EQ(a->LocalPosition, b->LocalPosition);
  EXPECT_EQ(a->LocalPosition->parentId, "P");
}

TEST(SaveFormatTest, ABrokenPartDoesntAffectTheRest) {
  Family family;
  // The sound record follows the broken one in the text, so it is only found if the reader carries
  // on after the failure.
  const std::string sound = R"("good":{"$type":"QX.Vesk.Core.ItemSaveData","UniqueId":"good","ItemId":7})";
  // Builds the tree from the inside out: each pass wraps the previous text as the only child of a
  // new node, which gives 100 levels around an empty one.
  std::string deep = "{}";
  for (int i = 0; i < 100; ++i) deep = R"({"dataId":"d","children":[{"Value":0,"Key":)" + deep + "}]}";
  // The cases are a wrong value type, existing classes that don't fit as a record, values that
  // aren't objects, a reference to nothing, numbers too large for a float or a 32-bit integer, and
  // a record that refers to itself where a LocalPosition belongs.
  for (const std::string bad : {
           R"("bad":{"$type":"QX.Vesk.Core.ItemSaveData","ItemId":"seven"})", R"("bad":{"$type":"QX.Vesk.Core.HierarchyData"})",
           R"("bad":{"$type":"QX.Vesk.Core.SaveDatabase"})", R"("bad":5)", R"("bad":null)", R"("bad":{"$ref":"none"})",
           R"("bad":{"$type":"QX.Vesk.Core.ItemSaveData","Position":{"position":{"x":1e300}}})",
           R"("bad":{"$type":"QX.Vesk.Core.ItemSaveData","ItemId":99999999999})",
           R"("bad":{"$id":"7","$type":"QX.Vesk.Core.ItemSaveData","LocalPosition":{"$ref":"7"}})"}) {
    const auto json = Json::Parse(R"({"ItemData":[{"Key":10100,"Value":{)" + bad + "," + sound + "}}]}");
    SaveReader reader(*json);
    auto database = std::dynamic_pointer_cast<SaveDatabase>(reader.Read(SaveDatabase::Info()));
    ASSERT_TRUE(database) << bad;
    // The index operator yields a null pointer if the record is missing, which the next check
    // catches before it is used.
    auto good = std::dynamic_pointer_cast<ItemSaveData>(database->ItemData[10100]["good"]);
    ASSERT_TRUE(good) << bad;
    EXPECT_EQ(good->ItemId, 7);
    // One broken record doesn't make the whole save count as damaged.
    EXPECT_FALSE(reader.Damaged());
    const std::string text = SaveWriter().Write(*database);
    EXPECT_EQ(Again(text), text) << bad;
  }
  // If a tree contains itself or is too deep, or a value has the wrong type, the rest must still be read.
  for (const std::string& bad : std::vector<std::string>{
           R"("HierarchyData":[{"Key":10100,"Value":{"$id":"1","dataId":"10100","children":[{"Key":{"$ref":"1"},"Value":0}]}}])",
           R"("HierarchyData":[{"Key":10100,"Value":)" + deep + "}]", R"("AnimalData":7)", R"("SavedGames":{"a":1})",
           R"("CurrentSeason":"Summer")"}) {
    const std::string text = Again("{" + bad + R"(,"ItemData":[{"Key":10100,"Value":{)" + sound + "}}]}");
    EXPECT_NE(text.find(R"("ItemId":7)"), text.npos) << bad;
  }
}

TEST(SaveFormatTest, InvalidNumbersAreWrittenAsZero) {
  Family family;
  SaveDatabase database;
  auto lost = Family::Thing("A", 10100);
  // JSON has no notation for NaN or infinity, so writing them as they are would make the file
  // unreadable. The components are replaced one by one: x and y become 0.0, while z keeps its 3.
  lost->Position.position = {NAN, HUGE_VALF, 3};
  database.ItemData[10100]["A"] = lost;
  EXPECT_NE(SaveWriter().Write(database).find(R"("position":{"x":0.0,"y":0.0,"z":3.0})"), std::string::npos);
}

TEST(SaveFormatTest, PhotosAreListsOfBytes) {
  Family family;
  CameraPictureSaveData photo;
  // The values 137 and 255 don't fit into a signed byte, so they would come out negative if the
  // bytes were treated as signed.
  photo.picture = {0, 137, 255};
  const std::string text = DataStorage::WriteObject(photo, false);
  EXPECT_NE(text.find(R"("picture":[0,137,255]})"), text.npos);
  std::shared_ptr<Described> object;
  ASSERT_TRUE(DataStorage::LoadObjectFromString(text, CameraPictureSaveData::Info(), object));
  EXPECT_EQ(static_cast<CameraPictureSaveData&>(*object).picture, photo.picture);
}

TEST(SaveRecordTest, ExtendKeepsAllFieldsOfTheBaseRecord) {
  Family family;
  // A new SaveData takes its LocationId from the open place, as the last check shows. With House2
  // open, the 10100 found in the flower can only have been copied from the item.
  family.Enter("House2");
  auto item = Family::Thing("10000A", 10100);
  item->LocalPosition = std::make_shared<LocalPositionData>();
  item->unknownMembers = std::make_shared<const Json>(Json::Object());
  const auto plant = Extend<ItemPlantSaveData>(item);
  plant->Growth = 0.5f;
  const auto flower = Extend<FlowerSaveData>(plant);
  EXPECT_EQ(flower->UniqueId, "10000A");
  EXPECT_EQ(flower->LocationId, 10100);
  EXPECT_EQ(flower->DefaultLocationId, 10100);
  EXPECT_EQ(flower->ItemId, 10101);
  EXPECT_EQ(flower->LocalPosition, item->LocalPosition);
  // Pointers are compared here and for LocalPosition: the extended record shares these objects
  // with its source.
  EXPECT_EQ(flower->unknownMembers, item->unknownMembers);
  EXPECT_EQ(flower->Growth, 0.5f);
  // A flower extends a plant, and this item is none. Extend refuses to skip that step instead of
  // filling Growth with a default.
  EXPECT_THROW(Extend<FlowerSaveData>(item), std::bad_cast) << "the plant's fields would be lost";
  // The cast selects the constructor that takes a plain SaveData. It copies just the base fields,
  // so LocalPosition stays null although the item has one.
  EXPECT_EQ(ItemSaveData(static_cast<const SaveData&>(*item)).LocalPosition, nullptr);
  EXPECT_EQ(item->NativeGame(), "Ostrel");
  family.Enter("Loader");
  EXPECT_EQ(SaveData().LocationId, 10000 - 1000000);
}

}  // namespace
}  // namespace QX::Vesk::Core
