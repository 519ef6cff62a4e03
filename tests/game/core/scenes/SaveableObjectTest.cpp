/*
 * Checks how furniture finds and starts its parts, and how it gets its ids. Small objects are
 * built from JSON, then initialised by hand, and their lists, ids and start order are compared
 * with what the tree should give. SetUpDiary makes the order visible: each instance adds its
 * object's name to one shared text, which a test must clear before it starts.
 */
#include <set>

#include "../items/ItemTest.h"
#include "devtools/BelongingsCheck.h"
#include "game/core/items/SortedRendererController.h"

namespace QX::Vesk::Core {
namespace {

using SaveableObjectTest = ItemTest;

struct SetUpDiary : Component, IInitializeable {
  NAMED(SetUpDiary, Component, "SetUpDiary")
 public:
  static inline std::string text;
  void Initialize() override { text += Name() + " "; }
};

TEST_F(SaveableObjectTest, ComponentsAreInitialisedInTheListedOrder) {
  Registry::Add<SetUpDiary>();
  SetUpDiary::text.clear();
  // The part before # names a child, and the part after it the component; "#SetUpDiary" alone
  // means the object itself. The expected "B A C " follows the list rather than the children's
  // order, with the child initializers last. The collider doesn't write in the diary.
  auto* root = stage.AddJson(R"({"name": "Root", "ObjectInitializer": {"initializeableComponents": ["B#SetUpDiary", null, "A#BoxCollider2D", "A#SetUpDiary"],
                                                                       "childInitializers": ["C"]},
      "children": [{"name": "A", "BoxCollider2D": {}, "SetUpDiary": {}}, {"name": "B", "SetUpDiary": {}},
                   {"name": "C", "SetUpDiary": {}, "ObjectInitializer": {"initializeableComponents": ["#SetUpDiary"]}}]})");
  // Drops messages from building the objects, so that only those of Initialize() are counted.
  stage.TakeLog();
  root->Get<ObjectInitializer>()->Initialize();
  EXPECT_EQ(SetUpDiary::text, "B A C ");
  EXPECT_EQ(stage.TakeLog().size(), 1u);  // an error is logged for the null entry
}

TEST_F(SaveableObjectTest, PartsBelongToTheNearestFurnitureAboveThem) {
  Registry::Add<SetUpDiary>();
  // `areas` is pasted in as the fields of SaveableObjectStatic, so an empty text leaves the list
  // for Initialize() to fill. Box is a piece of furniture itself, with an area and a diary of its
  // own.
  const auto cupboard = [&](const std::string& areas) {
    SetUpDiary::text.clear();
    auto* root = stage.AddJson(R"({"template": "furniture/Tappable", "name": "Cupboard", "SetUpDiary": {}, "SaveableObjectStatic": {)" + areas + R"(}, "children": [
        {"name": "Door", "PictureRenderer": {"sortingOrder": 5}, "SetUpDiary": {}, "children": [{"name": "Shelf", "BoxCollider2D": {}, "ActionAreaAttach": {}}]},
        {"name": "Light", "PictureRenderer": {}, "KeepsItsDepth": {}}, {"name": "Arrow", "PictureRenderer": {"sortingLayer": "FrontPlan"}},
        {"name": "Box", "template": "furniture/Piece", "SetUpDiary": {}, "children": [{"name": "Inside", "BoxCollider2D": {}, "ActionAreaAttach": {}}]},
        {"name": "Top", "BoxCollider2D": {}, "ActionAreaAttach": {}}]})");
    root->Get<SaveableObject>()->Initialize();
    return root->Get<SaveableObject>();
  };
  const auto names = [](auto& list) {
    std::string text;
    for (auto& one : list) text += one->Name() + " ";
    return text;
  };
  auto* piece = cupboard("");
  // Shelf is found although it sits deeper, below Door. Inside is missing because Box is nearer to
  // it than Cupboard.
  EXPECT_EQ(names(piece->ownedAreas), "Shelf Top ");
  // Light is left out as it keeps its depth, and Arrow as it has a sorting layer of its own.
  EXPECT_EQ(names(piece->sortedRendererController->renderers), "Cupboard Door ");
  EXPECT_EQ(SetUpDiary::text, "Cupboard Door ");
  EXPECT_EQ(LeftOutOfLists(piece->Owner()), std::vector<std::string>{});

  piece = cupboard(R"("ownedAreas": ["Top"])");
  EXPECT_EQ(names(piece->ownedAreas), "Top ") << "a list in the scene file must be used unchanged";
  // Only Shelf is reported as lacking; Inside belongs to Box and is not expected in the list.
  EXPECT_EQ(LeftOutOfLists(piece->Owner()), std::vector<std::string>{"/Cupboard: the list ownedAreas must be empty or complete, but lacks /Cupboard/Door/Shelf#ActionAreaAttach"});
}

TEST_F(SaveableObjectTest, IdsStayTheSameInEveryRun) {
  auto room = [&] {
    // The two shelves share name and parent, so an id made from these alone would be the same for
    // both. Door brings a fixed id, which must be kept.
    return stage.AddJson(R"({"name": "Room", "SaveableObjectStatic": {}, "children": [
        {"name": "Shelf", "SaveableObjectStatic": {}}, {"name": "Shelf", "SaveableObjectStatic": {}},
        {"name": "Door", "SaveableObjectStatic": {"staticDataID": "S-AAAAAAAA"}}]})")->GetAllBelow<SaveableObjectStatic>();
  };
  // Two equal rooms stand for two runs: matching objects must get equal ids.
  const auto first = room(), again = room();
  std::set<std::string> ids;
  for (size_t i = 0; i < first.size(); ++i) {
    first[i]->Initialize();
    again[i]->Initialize();
    EXPECT_EQ(first[i]->UniqueDataID(), again[i]->UniqueDataID());
    EXPECT_EQ(first[i]->UniqueDataID().size(), 10u);
    ids.insert(first[i]->UniqueDataID());
  }
  // The set swallows duplicates, so a size of 4 proves that the room, both shelves and the door
  // differ.
  EXPECT_EQ(ids.size(), 4u);
  EXPECT_TRUE(ids.contains("S-AAAAAAAA"));
  first[0]->NewStaticID();
  EXPECT_FALSE(ids.contains(first[0]->UniqueDataID()));
}

}  // namespace
}  // namespace QX::Vesk::Core
