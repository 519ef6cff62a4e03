#include <algorithm>
#include <filesystem>
#include <map>
#include <set>

#include "ItemTest.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/data/Json.h"
#include "engine/objects/Template.h"
#include "game/core/items/FittingRecord.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/scenes/save/SaveReader.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {
namespace {

/// Returns everything that the item saves, except its position.
std::string State(ItemDraggable& item) {
  const auto record = std::dynamic_pointer_cast<ItemSaveData>(item.GetSaveData());
  record->Position = {};
  return SaveWriter().Write(*record);
}

/// Calls `f` with a copy of each thing in the game.
template <class F> void WithEachThing(F&& f) {
  int things = 0;
  const std::string folder = Resources::Folder() + "templates/";
  for (auto& file : std::filesystem::recursive_directory_iterator(folder + "GameItems")) {
    if (file.path().extension() != ".json") continue;
    const std::string name = std::filesystem::relative(file.path(), folder).replace_extension().string();
    SCOPED_TRACE(name);
    const auto original = Resources::Load<Template>(name);
    ASSERT_TRUE(original && original->Get<ItemDraggable>());
    auto* item = CopyWithOwner(*original->Get<ItemDraggable>());
    if (item->AsAnimal()) continue;
    ++things;
    item->Initialize();
    f(*item);
    DestroyNow(&item->Owner());
  }
  EXPECT_GT(things, 0);
}

/// Replaces all numbers in the JSON. If `number` is negative, also empties all lists.
void Spoil(Json& json, int number) {
  if (json.IsNumber()) json = Json(number);
  for (auto& [name, member] : json.Members()) Spoil(member, number);
  for (auto& item : json.Items()) Spoil(item, number);
  if (json.IsList() && number < 0) json = Json::List();
}

/// Collects the single values in the JSON by their paths, such as `.Position.x`.
void Values(const std::string& name, Json& json, std::map<std::string, Json*>& values) {
  if (json.Count()) {
    for (auto& [member, value] : json.Members()) Values(name + "." + member, value, values);
    for (int i = 0; i < json.Count() && json.IsList(); ++i) Values(name + "." + std::to_string(i), json.Items()[i], values);
  } else {
    values[name] = &json;
  }
}

std::map<std::string, std::string> Values(SaveData& record) {
  Json json = *Json::Parse(SaveWriter().Write(record));
  std::map<std::string, Json*> values;
  Values("", json, values);
  std::map<std::string, std::string> texts;
  for (auto& [name, value] : values) texts[name] = value->Write(-1);
  return texts;
}

/// Checks that each field of a record survives saving and loading in at least one object of its class. Not every object has all
/// values: an empty cup has no colour.
struct KeptFields {
  std::map<std::string, bool> kept;
  std::set<std::string> others;  // fields that every record has; they aren't checked

  void Try(SaveableObject& object) {
    bool isWhole = true;
    for (int round = 0; round == 0 || (round == 1 && !isWhole); ++round)
      for (auto& [field, _] : Values(*object.GetSaveData())) {
        if (others.contains(field) || others.contains(field.substr(0, field.find('.', 1)))) continue;
        bool& isKept = kept[std::string(object.GetClass().ShortName()) + field];
        // Round 1 changes all fields again, as some depend on others: a drink's colour is only saved for a full cup.
        if (round == 1 || !isKept) isKept |= ComesBack(object, field);
        isWhole &= isKept;
      }
  }

  static bool ComesBack(SaveableObject& object, const std::string& field) {
    for (const char* other : {"0", "1", "2", "5", "true", "false", "0.5", "\"Else\"", "[1]", "[true]", "[\"Else\"]"}) {
      const auto now = object.GetSaveData();
      Json json = *Json::Parse(SaveWriter().Write(*now));
      std::map<std::string, Json*> values;
      Values("", json, values);
      if (!values.contains(field)) return false;
      *values[field] = *Json::Parse(other);
      const auto record = std::dynamic_pointer_cast<SaveData>(SaveReader(json).Read(now->GetClass()));
      const auto wanted = record ? Values(*record) : Values(*now);
      if (wanted == Values(*now)) continue;  // the field can't have this value, or has it already
      object.ApplySaveData(record);
      auto got = Values(*object.GetSaveData());
      if (std::ranges::all_of(wanted, [&](auto& value) { return !value.first.starts_with(field) || got[value.first] == value.second; }))
        return true;
    }
    return false;
  }
};

// Old saves may contain a plain ItemSaveData for a thing whose class has its own record class today.
TEST(FittingRecordTest, ThingsAcceptPlainRecordsAndKeepTheirOwnFields) {
  Stage stage;
  RegisterGame();
  KeptFields fields;
  for (auto& [field, _] : Values(*std::make_shared<ItemSaveData>())) fields.others.insert(field);
  WithEachThing([&](ItemDraggable& item) {
    const std::string before = State(item);
    auto plain = std::make_shared<ItemSaveData>(static_cast<ItemSaveData&>(*item.GetSaveData()));
    plain->Position.position = {1, 2, 0};
    const auto record = FittingRecord(item, plain);
    EXPECT_TRUE(record->GetClass().IsKindOf(item.GetSaveData()->GetClass()));
    EXPECT_NO_THROW(item.ApplySaveData(record));
    EXPECT_EQ(State(item), before);
    EXPECT_EQ(item.Position(), Vec3(1, 2, 0));
    fields.Try(item);
  });
  auto* cat = CopyWithOwner(*Resources::Load<Template>("characters/Cat")->Get<ItemDraggable>());
  cat->Initialize();
  fields.Try(*cat);
  for (auto* fixed : {"ItemJug.isEmpty", "FirstAidCenterMedicineBottle.isEmpty",  // these never get empty
                      "FirstAidCenterInjector.pistonLocalPosition.y", "FirstAidCenterInjector.pistonLocalPosition.z",
                      "ItemPet.treatPosition.x", "ItemPet.treatPosition.y", "ItemPet.treatPosition.z"})  // fixed for each species
    fields.kept.erase(fixed);
  for (auto& [field, isKept] : fields.kept) EXPECT_TRUE(isKept) << field;
}

TEST(FittingRecordTest, FurnitureRestoresEveryFieldOfItsRecord) {
  Stage stage;
  RegisterGame();
  KeptFields fields;
  for (auto& [field, _] : Values(*std::make_shared<SaveData>())) fields.others.insert(field);
  const std::string folder = Resources::Folder() + "templates/";
  for (auto& file : std::filesystem::recursive_directory_iterator(folder)) {
    if (file.path().extension() != ".json" || Files::Read(file.path().string())->find("\"saveCustomData\": true") == std::string::npos) continue;
    const std::string name = std::filesystem::relative(file.path(), folder).replace_extension().string();
    if (name.starts_with("places/")) continue;
    SCOPED_TRACE(name);
    auto* copy = Copy(*Resources::Load<Template>(name));
    for (auto* object : copy->GetAllBelow<SaveableObjectStatic>())
      if (object->MarkedForSaving()) {
        object->Initialize();
        fields.Try(*object);
      }
    DestroyNow(copy);
  }
  for (auto& [field, isKept] : fields.kept) EXPECT_TRUE(isKept) << field;
}

// A save may contain an index into a list that is shorter today.
TEST(FittingRecordTest, ThingsSurviveRecordsWithImpossibleNumbers) {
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
      EXPECT_NO_THROW(State(item));  // the thing can still be saved
    }
  });
}

}  // namespace
}  // namespace QX::Vesk::Core
