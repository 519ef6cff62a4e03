#include <filesystem>

#include "ItemTest.h"
#include "engine/data/Asset.h"
#include "engine/data/Json.h"
#include "engine/objects/Template.h"
#include "game/core/items/FittingRecord.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/scenes/save/SaveReader.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {
namespace {

/// All that the item saves, but for its place.
std::string State(ItemDraggable& item) {
  const auto record = std::dynamic_pointer_cast<ItemSaveData>(item.GetSaveData());
  record->Position = {};
  return SaveWriter().Write(*record);
}

/// A copy of every thing there is, one after the other.
template <class F> void WithEachThing(F&& f) {
  int things = 0;
  const std::string folder = Resources::Folder() + "templates/";
  for (auto& file : std::filesystem::recursive_directory_iterator(folder + "GameItems")) {
    if (file.path().extension() != ".json") continue;
    const std::string name = std::filesystem::relative(file.path(), folder).replace_extension().string();
    SCOPED_TRACE(name);
    const auto original = Resources::Load<Template>(name);
    ASSERT_TRUE(original && original->Get<ItemDraggable>());
    auto* item = CopyOf(*original->Get<ItemDraggable>());
    if (item->AsAnimal()) continue;
    ++things;
    item->Initialize();
    f(*item);
    DestroyNow(&item->Owner());
  }
  EXPECT_GT(things, 0);
}

/// Every number in it says the same; lists of such keep their length, or have none left.
void Spoil(Json& json, int number) {
  if (json.IsNumber()) json = Json(number);
  for (auto& [name, member] : json.Members()) Spoil(member, number);
  for (auto& item : json.Items()) Spoil(item, number);
  if (json.IsList() && number < 0) json = Json::List();
}

// Whatever is a thing of its own class today may have been a plain one when the child put it there.
TEST(FittingRecordTest, EveryThingTakesAPlainRecordAndKeepsItsTemplatesValues) {
  Stage stage;
  RegisterGame();
  WithEachThing([](ItemDraggable& item) {
    const std::string before = State(item);
    auto plain = std::make_shared<ItemSaveData>(static_cast<ItemSaveData&>(*item.GetSaveData()));
    plain->Position.position = {1, 2, 0};
    const auto record = FittingRecord(item, plain);
    EXPECT_TRUE(record->GetClass().IsKindOf(item.GetSaveData()->GetClass()));
    EXPECT_NO_THROW(item.ApplySaveData(record));
    EXPECT_EQ(State(item), before);
    EXPECT_EQ(item.Position(), Vec3(1, 2, 0));
  });
}

// Saves outlive the lists that they point into.
TEST(FittingRecordTest, EveryThingStandsARecordWithNumbersThatCantBe) {
  Stage stage;
  RegisterGame();
  const Json plain = *Json::Parse(SaveWriter().Write(*std::make_shared<ItemSaveData>()));
  WithEachThing([&](ItemDraggable& item) {
    for (int number : {999, -7}) {
      const auto good = item.GetSaveData();
      Json text = *Json::Parse(SaveWriter().Write(*good));
      for (auto& [name, member] : text.Members())
        if (!plain.Has(name)) Spoil(member, number);
      const auto bad = std::dynamic_pointer_cast<SaveData>(SaveReader(text).Read(good->GetClass()));
      ASSERT_TRUE(bad);
      EXPECT_NO_THROW(item.ApplySaveData(bad));
      stage.Run(0.1f);
      EXPECT_NO_THROW(State(item));  // no number that isn't one
    }
  });
}

}  // namespace
}  // namespace QX::Vesk::Core
