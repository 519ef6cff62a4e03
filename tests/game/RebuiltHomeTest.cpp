// House2 has been rebuilt. Old saves still contain things from the earlier house.
#include <set>

#include "HomeTest.h"
#include "devtools/PlaceInspector.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/platform/Platform.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {
namespace {

/// Returns the ids of things and the types of friends that are saved in House2 or in `OrphanItems`.
std::multiset<std::string> Saved() {
  std::multiset<std::string> found;
  const auto add = [&](const std::shared_ptr<SaveData>& record) {
    if (auto* animal = dynamic_cast<AnimalSaveData*>(record.get())) found.insert(NameOf(animal->animalType));
    else if (dynamic_cast<ItemSaveData*>(record.get())) found.insert(record->UniqueId);
  };
  const auto save = SaveDataManager::LoadData(false);
  for (auto& [place, records] : save->ItemData)
    if (place == 10200) for (auto& [_, record] : records) add(record);
  for (auto& [_, orphans] : save->OrphanItems) for (auto& record : orphans) add(record);
  return found;
}

TEST_F(HomeTest, ThingsFromTheOldHouse2AreStillInReach) {
  const std::string file = Resources::Folder() + "../tests/game/saves/House2OfTheFirstFamily.json";
  Files::Write(Platform::Current().SharedFolder() + "savedata.json", Files::Read(file).value());
  const auto before = Saved();
  ASSERT_GT(before.size(), 60u);
  for (int visit = 0; visit < 2; ++visit) {
    Go(10200);
    EXPECT_EQ(PlaceInspector::LostThings(), std::vector<std::string>{});
    ASSERT_TRUE(LocalSceneManager::Instance()->SaveSceneData());
    const auto after = Saved();
    for (auto& thing : before) EXPECT_EQ(after.count(thing), 1u) << thing;
    Restart();
  }
  stage.TakeLog();  // ignores warnings about missing furniture
}

}  // namespace
}  // namespace QX::Vesk::Core
