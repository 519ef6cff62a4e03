#include "game/core/scenes/save/SaveMerge.h"

#include <algorithm>
#include <set>

#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {

namespace {

/// What a friend has whom this edition has only shown in its dock, but changed there.
struct Gifts {
  int scene;
  SaveDatabase::Tree friendsNode;  ///< as the sibling has it
  HierarchyData::Children nodes;
  SaveRecords things;
};

std::vector<Gifts> GiftsFromTheDock(SaveDatabase& mine, SaveDatabase& theirs) {
  std::vector<Gifts> all;
  for (AnimalType type : mine.changedFriends) {
    const auto at = mine.AnimalData.find(type), there = theirs.AnimalData.find(type);
    if (at == mine.AnimalData.end() || there == theirs.AnimalData.end()) continue;
    const auto& [id, scene] = at->second;
    // Where the sibling has taken him elsewhere, what he got here goes home.
    if (there->second.CurrentSceneID != scene || there->second.UniqueDataID != id || mine.changedScenes.contains(scene)) continue;
    const auto node = HierarchyHelper::GetHierarchyFromId(mine.GetSceneHierarchyData(scene), id);
    const auto theirNode = HierarchyHelper::GetHierarchyFromId(theirs.GetSceneHierarchyData(scene), id);
    if (!node || !theirNode) continue;
    Gifts gifts{scene, theirNode, node->ChildNodes(), {}};
    HierarchyHelper::GetSaveDataFromHierarchy(node, mine.ItemData[scene], gifts.things);
    gifts.things.erase(id);
    all.push_back(std::move(gifts));
  }
  return all;
}

}  // namespace

void MergeSave(SaveDatabase& mine, SaveDatabase& theirs) {
  const std::set<int> changed = mine.changedScenes;
  std::set<std::string> here;  // all that lies in the places saved by this edition
  std::vector<SaveDatabase::Record> known;  // what of it is nowhere in the end goes home
  for (auto& [_, orphans] : mine.OrphanItems) known.insert(known.end(), orphans.begin(), orphans.end());
  for (auto& [_, records] : theirs.ItemData) for (auto& [_, record] : records) known.push_back(record);
  for (int scene : changed) {
    for (auto& [id, _] : mine.ItemData[scene]) if (SaveDataHelper::IsNormalID(id)) here.insert(id);
    theirs.ItemData[scene] = mine.ItemData[scene];
    if (const auto tree = mine.GetSceneHierarchyData(scene)) theirs.HierarchyData[scene] = tree;
  }

  // A character can't be in two places, whatever ids they have.
  for (int scene : changed)
    for (auto& [id, record] : SaveRecords(theirs.ItemData[scene])) {
      auto* animal = dynamic_cast<AnimalSaveData*>(record.get());
      if (!animal) continue;
      const auto home = theirs.AnimalData.find(animal->animalType);
      if (home != theirs.AnimalData.end() && !changed.contains(home->second.CurrentSceneID)) {
        auto& [oldId, oldScene] = home->second;
        const auto there = theirs.ItemData[oldScene].find(oldId);
        const auto* sibling = there == theirs.ItemData[oldScene].end() ? nullptr : dynamic_cast<AnimalSaveData*>(there->second.get());
        if (sibling && sibling->usage > 0 && animal->usage == 0) {  // here he only stood, and there the child has moved him since
          HierarchyHelper::RemoveItemFromHierarchy(theirs.GetSceneHierarchyData(scene), id, theirs.ItemData[scene], true);
          theirs.ItemData[scene].erase(id);
          continue;
        }
        HierarchyHelper::RemoveItemFromHierarchy(theirs.GetSceneHierarchyData(oldScene), oldId, theirs.ItemData[oldScene], true);
        theirs.ItemData[oldScene].erase(oldId);
      }
      theirs.AnimalData[animal->animalType] = {id, scene};
    }

  const auto gifts = GiftsFromTheDock(mine, theirs);
  for (auto& gift : gifts) for (auto& [id, _] : gift.things) here.insert(id);

  for (auto& [scene, records] : theirs.ItemData) {
    if (changed.contains(scene)) continue;
    std::vector<std::string> twice;
    for (auto& [id, _] : records) if (here.contains(id)) twice.push_back(id);
    for (auto& id : twice) {
      HierarchyHelper::RemoveItemFromHierarchy(theirs.GetSceneHierarchyData(scene), id, records, false);
      records.erase(id);
    }
  }

  for (auto& gift : gifts) {
    auto& has = gift.friendsNode->children;
    if (!has) has.emplace();
    has->insert(has->end(), gift.nodes.begin(), gift.nodes.end());
    theirs.ItemData[gift.scene].insert(gift.things.begin(), gift.things.end());
  }

  for (auto& [_, orphans] : theirs.OrphanItems)
    std::erase_if(orphans, [&](auto& record) { return here.contains(record->UniqueId); });
  for (auto& record : known)
    if (SaveDataHelper::IsNormalID(record->UniqueId) && !theirs.FindRecord(record->UniqueId)) theirs.AddOrphinData(record);
  // Editions that started without each other know the same friend by different ids.
  theirs.KeepEachFriendOnce();

  // Only what is there: a reset may have ended the others.
  for (auto& [scene, _] : theirs.HierarchyData)
    if (const std::string game = ItemTypeHelper::GetGameName(scene); std::ranges::find(theirs.SavedGames, game) == theirs.SavedGames.end())
      theirs.SavedGames.push_back(game);
  if (const auto time = mine.DayNightData.find(VeskGameName::GameName()); time != mine.DayNightData.end())
    theirs.DayNightData[time->first] = time->second;
  theirs.changedScenes = changed;
  mine = std::move(theirs);
}

}  // namespace QX::Vesk::Core
