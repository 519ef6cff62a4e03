// The part of SaveDatabase that adds and removes places, individually or for a whole game.
#include <algorithm>

#include "engine/data/Log.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/scenes/save/UnreadSaveData.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {
namespace {

AnimalSaveData* AsAnimal(const SaveDatabase::Record& record) { return dynamic_cast<AnimalSaveData*>(record.get()); }

// Copying a node copies only the pointers to its children, so each child is replaced by its own
// copy, down to the leaves. Otherwise a change below the root would show up in both trees.
SaveDatabase::Tree Copy(const SaveDatabase::Tree& tree) {
  if (!tree) return nullptr;
  auto copy = std::make_shared<HierarchyData>(*tree);
  if (copy->children) for (auto& child : *copy->children) child.node = Copy(child.node);
  return copy;
}

}  // namespace

// The copy constructor duplicates the maps but not what their pointers lead to. Replacing the
// trees afterwards lets the clone's places be rearranged without an effect on this database.
std::shared_ptr<SaveDatabase> SaveDatabase::Clone() const {
  auto clone = std::make_shared<SaveDatabase>(*this);
  for (auto& [_, tree] : clone->HierarchyData) tree = Copy(tree);
  return clone;
}

void SaveDatabase::RemoveDataOfGame(const std::string& gameName) {
  // Gathers everything first, as the loop below erases from the maps that it would otherwise walk
  // through.
  std::vector<std::pair<int, Record>> all;
  for (auto& [scene, records] : ItemData) for (auto& [_, record] : records) all.emplace_back(scene, record);
  for (auto& [scene, record] : all) {
    SaveRecords& records = ItemData[scene];
    AnimalSaveData* animal = AsAnimal(record);
    // Objects of the pack go wherever they are. Objects of other packs matter only if they are in
    // a place of this one: things become orphans, and friends lose their entry in `AnimalData`.
    if (record->NativeGame() == gameName) {
      const Tree tree = GetSceneHierarchyData(record->LocationId);
      if (HierarchyHelper::GetHierarchyFromId(tree, record->UniqueId))
        HierarchyHelper::RemoveItemFromHierarchy(tree, record->UniqueId, records, false);
      if (!animal) continue;
      Log::Info("Deleting animal " + NameOf(animal->animalType) + " from native game " + gameName);
      AnimalData.erase(animal->animalType);
    } else if (ItemTypeHelper::GetGameName(record->LocationId) == gameName && SaveDataHelper::IsNormalID(record->UniqueId)) {
      records.erase(record->UniqueId);
      if (!animal) {
        AddOrphinData(record);
        continue;
      }
      Log::Info("Deleting native animal " + NameOf(animal->animalType) + " from external game " + gameName);
      AnimalData.erase(animal->animalType);
    }
  }
  // Clears what the loop has left in the pack's places, such as records whose ids aren't normal.
  // Other packs' things are already among the orphans.
  for (auto& [scene, records] : ItemData) if (ItemTypeHelper::GetGameName(scene) == gameName) records.clear();
  std::erase_if(HierarchyData, [&](auto& entry) { return ItemTypeHelper::GetGameName(entry.first) == gameName; });
  std::erase(SavedGames, gameName);
}

// The order matters: the last step takes friends out of the added places again, and for that it
// needs their records and trees.
void SaveDatabase::InsertDefaultGameData(const SaveDatabase& defaultGameData) {
  signature.ApplySignature(defaultGameData.signature);
  AddGameData(defaultGameData.ItemData);
  AddGameHierarchy(defaultGameData.HierarchyData);
  OverwriteAnimalLocationData(defaultGameData.AnimalData);
}

void SaveDatabase::AddGameData(const std::map<int, SaveRecords>& itemData) {
  for (auto& [scene, records] : itemData) AddSceneData(scene, records);
}

// Replaces the place's records instead of merging them. The pack counts as saved only if at least
// one record isn't a friend's, so an empty place or one with only friends doesn't add its name.
void SaveDatabase::AddSceneData(int sceneid, const SaveRecords& records) {
  ItemData[sceneid] = records;
  changedScenes.insert(sceneid);
  if (std::ranges::any_of(records, [](auto& entry) { return !AsAnimal(entry.second); }))
    AddSavedGame(ItemTypeHelper::GetGameName(sceneid));
}

void SaveDatabase::AddGameHierarchy(const std::map<int, Tree>& hierarchyData) {
  // Adds copies, so that later changes in this save don't reach the trees of the source.
  for (auto& [_, tree] : hierarchyData) AddHierarchy(Copy(tree));
}

void SaveDatabase::OverwriteAnimalLocationData(const std::map<AnimalType, AnimalLocationData>& newAnimalLocationData) {
  Log::Info("Overwriting animals location to game's default location.");
  for (auto& [type, home] : newAnimalLocationData) {
    const auto& [id, scene] = home;
    const auto known = AnimalData.find(type);
    const SaveRecords* there = known == AnimalData.end() ? nullptr : Records(known->second.CurrentSceneID);
    // An entry counts only if its record exists. Example: the save has a friend in place 4, and
    // the pack brings him in 9. He stays in 4, and his copy leaves 9. If 4 has no such record, or
    // the entry already names the same place and id, the pack's entry is used.
    const bool isElsewhere = there && there->contains(known->second.UniqueDataID) &&
                             (known->second.CurrentSceneID != scene || known->second.UniqueDataID != id);
    if (!isElsewhere) {
      AnimalData[type] = home;
      continue;
    }
    Log::Info(NameOf(type) + " stays in the place " + std::to_string(known->second.CurrentSceneID) + ".");
    SaveRecords leftOut;
    TakeOut(scene, id, leftOut);
    // The friend's things in the added place will appear there without him.
    SendHomeWhatIsOn(id, leftOut);
  }
}

// The new records join `ItemData` only after the loop. Until then FindRecord() sees just the other
// places, so a hit means that the object is elsewhere.
void SaveDatabase::InsertScene(int sceneId, const SaveDatabase& from) {
  const auto source = from.ItemData.find(sceneId);
  SaveRecords records = source == from.ItemData.end() ? SaveRecords() : source->second;
  const Tree tree = Copy(from.GetSceneHierarchyData(sceneId));
  if (!tree && records.empty()) return;
  // Loops over a copy, as `records` shrinks on the way. Ids that aren't normal are kept without a
  // check.
  for (auto& [id, record] : SaveRecords(records)) {
    if (!SaveDataHelper::IsNormalID(id)) continue;
    AnimalSaveData* animal = AsAnimal(record);
    const auto orphans = OrphanItems.find(record->NativeGame());
    // An object also counts as elsewhere if it waits among the orphans. For a friend, any entry in
    // `AnimalData` is enough, even under another id.
    const bool elsewhere = FindRecord(id) || (animal && AnimalData.contains(animal->animalType)) ||
                           (orphans != OrphanItems.end() &&
                            std::ranges::any_of(orphans->second, [&](auto& o) { return o->UniqueId == id; }));
    if (elsewhere) {
      SaveRecords ready;  // what the friend holds in the place that is being added
      if (animal) HierarchyHelper::GetSaveDataFromHierarchy(HierarchyHelper::GetHierarchyFromId(tree, id), records, ready);
      // Keeps only things that are in no place yet, as the others would exist twice. This must
      // happen before the friend's node is removed, because the node tells what he holds.
      std::erase_if(ready, [&](auto& entry) { return FindRecord(entry.first).has_value(); });
      SendHomeWhatIsOn(id, ready);
      HierarchyHelper::RemoveItemFromHierarchy(tree, id, records, animal);
      records.erase(id);
    } else if (animal) {
      AnimalData[animal->animalType] = {id, sceneId};
    }
  }
  AddSceneData(sceneId, records);
  AddHierarchy(tree);
}

void SaveDatabase::ResetScene(int sceneId, const SaveDatabase& defaults) {
  SaveRecords old;
  // Swaps the records out, so they survive the removal of the place and can be compared with the
  // new content below.
  if (SaveRecords* records = Records(sceneId)) old.swap(*records);
  ItemData.erase(sceneId);
  HierarchyData.erase(sceneId);
  // Without this, InsertScene() would take these friends to be elsewhere and leave them out of the
  // reset place.
  for (auto& [id, record] : old)
    if (AnimalSaveData* animal = AsAnimal(record)) AnimalData.erase(animal->animalType);
  InsertScene(sceneId, defaults);
  // What is in no place after the insertion came from somewhere else and becomes an orphan.
  // Objects from the defaults are found again and need nothing.
  for (auto& [id, record] : old)
    if (SaveDataHelper::IsNormalID(id) && !FindRecord(id)) AddOrphinData(record);
}

}  // namespace QX::Vesk::Core
