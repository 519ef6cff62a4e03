#include <set>

#include "../items/ItemTest.h"

namespace QX::Vesk::Core {
namespace {

using SaveableObjectTest = ItemTest;

struct SetUpDiary : Component, IInitializeable {
  NAMED(SetUpDiary, Component, "SetUpDiary")
 public:
  static inline std::string text;
  void Initialize() override { text += Name() + " "; }
};

TEST_F(SaveableObjectTest, SetUpGoesDownTheTreeInTheOrderOfTheScene) {
  Registry::Add<SetUpDiary>();
  SetUpDiary::text.clear();
  auto* root = stage.AddJson(R"({"name": "Root", "ObjectInitializer": {"initializeableComponents": ["B#SetUpDiary", null, "A#BoxCollider2D", "A#SetUpDiary"],
                                                                       "childInitializers": ["C"]},
      "children": [{"name": "A", "BoxCollider2D": {}, "SetUpDiary": {}}, {"name": "B", "SetUpDiary": {}},
                   {"name": "C", "SetUpDiary": {}, "ObjectInitializer": {"initializeableComponents": ["#SetUpDiary"]}}]})");
  stage.TakeLog();
  root->Get<ObjectInitializer>()->Initialize();
  EXPECT_EQ(SetUpDiary::text, "B A C ");
  EXPECT_EQ(stage.TakeLog().size(), 1u);  // the missing one
}

TEST_F(SaveableObjectTest, IdsStayTheSameInEveryRun) {
  auto room = [&] {
    return stage.AddJson(R"({"name": "Room", "SaveableObjectStatic": {}, "children": [
        {"name": "Shelf", "SaveableObjectStatic": {}}, {"name": "Shelf", "SaveableObjectStatic": {}},
        {"name": "Door", "SaveableObjectStatic": {"staticDataID": "S-AAAAAAAA"}}]})")->GetAllBelow<SaveableObjectStatic>();
  };
  const auto first = room(), again = room();
  std::set<std::string> ids;
  for (size_t i = 0; i < first.size(); ++i) {
    first[i]->Initialize();
    again[i]->Initialize();
    EXPECT_EQ(first[i]->UniqueDataID(), again[i]->UniqueDataID());
    EXPECT_EQ(first[i]->UniqueDataID().size(), 10u);
    ids.insert(first[i]->UniqueDataID());
  }
  EXPECT_EQ(ids.size(), 4u);
  EXPECT_TRUE(ids.contains("S-AAAAAAAA"));
  first[0]->NewStaticID();
  EXPECT_FALSE(ids.contains(first[0]->UniqueDataID()));
}

}  // namespace
}  // namespace QX::Vesk::Core
