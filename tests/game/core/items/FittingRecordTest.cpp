#include <filesystem>

#include "ItemTest.h"
#include "engine/data/Asset.h"
#include "engine/objects/Template.h"
#include "game/core/items/FittingRecord.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {
namespace {

/// All that the item saves, but for its place.
std::string State(ItemDraggable& item) {
  const auto record = std::dynamic_pointer_cast<ItemSaveData>(item.GetSaveData());
  record->Position = {};
  return SaveWriter().Write(*record);
}

// Whatever is a thing of its own class today may have been a plain one when the child put it there.
TEST(FittingRecordTest, EveryThingTakesAPlainRecordAndKeepsItsTemplatesValues) {
  Stage stage;
  RegisterGame();
  int things = 0;
  const std::string folder = Resources::Folder() + "templates/";
  for (auto& file : std::filesystem::recursive_directory_iterator(folder + "GameItems")) {
    if (file.path().extension() != ".json") continue;
    const std::string name = std::filesystem::relative(file.path(), folder).replace_extension().string();
    const auto original = Resources::Load<Template>(name);
    ASSERT_TRUE(original && original->Get<ItemDraggable>()) << name;
    auto* item = CopyOf(*original->Get<ItemDraggable>());
    if (item->AsAnimal()) continue;
    ++things;
    item->Initialize();
    const std::string before = State(*item);
    auto plain = std::make_shared<ItemSaveData>(static_cast<ItemSaveData&>(*item->GetSaveData()));
    plain->Position.position = {1, 2, 0};
    const auto record = FittingRecord(*item, plain);
    EXPECT_TRUE(record->GetClass().IsKindOf(item->GetSaveData()->GetClass())) << name;
    EXPECT_NO_THROW(item->ApplySaveData(record)) << name;
    EXPECT_EQ(State(*item), before) << name;
    EXPECT_EQ(item->Position(), Vec3(1, 2, 0)) << name;
    DestroyNow(&item->Owner());
  }
  EXPECT_GT(things, 0);
}

}  // namespace
}  // namespace QX::Vesk::Core
