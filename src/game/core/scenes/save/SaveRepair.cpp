#include "game/core/scenes/save/SaveRepair.h"

#include <algorithm>
#include <map>
#include <set>

#include "engine/data/Json.h"
#include "engine/data/Log.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/UnreadSaveData.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {
namespace {

bool IsUnreadable(const SaveDatabase::Record& record) { return &record->GetClass() == &UnreadSaveData::Info(); }

bool IsAnimal(const SaveDatabase::Record& record) { return dynamic_cast<AnimalSaveData*>(record.get()); }

/// False if `record` is damaged. Any record must be readable. That of a thing or friend also needs a known ItemId, and must belong
/// to a friend exactly if `original` does, the default record with the same id.
bool IsOfKind(const SaveDatabase::Record& record, const SaveDatabase::Record& original) {
  if (IsUnreadable(record) || !SaveDataHelper::IsNormalID(original->UniqueId)) return !IsUnreadable(record);
  const auto *item = dynamic_cast<ItemSaveData*>(record.get()), *first = dynamic_cast<ItemSaveData*>(original.get());
  return item && IsAnimal(record) == IsAnimal(original) &&
         (!first || item->ItemId == first->ItemId || !ItemTypeHelper::GetItemName(item->ItemId).empty());
}

/// True if `record` is only a placeholder: another game's BringBack() has added it for a lost record.
bool IsEmpty(const SaveDatabase::Record& record) {
  const auto* item = dynamic_cast<ItemSaveData*>(record.get());
  return item && item->ItemId == 0 && ItemTypeHelper::GetSceneId(item->DefaultLocationId) == 0;
}

/// Removes nodes that are too deep in the tree, or whose id has occurred before, as each thing is in only one place.
void Prune(HierarchyData& node, std::set<std::string>& met, int depth) {
  if (!node.children) node.children.emplace();
  std::erase_if(*node.children, [&](auto& child) {
    return !child.node || depth > 200 || !met.insert(child.node->dataId).second;
  });
  for (auto& child : *node.children) Prune(*child.node, met, depth + 1);
}

}  // namespace

void SaveRepair::PlaceNumbers(Json& save) {
  for (auto* part : {"ItemData", "HierarchyData"}) {
    Json* places = save.Find(part);
    if (!places) continue;
    std::set<long long> known;
    for (auto& place : places->Items()) known.insert(place["Key"].Long());
    for (auto& place : places->Items()) {
      const Json& content = place["Value"];
      std::map<long long, size_t> named;
      if (const Json* root = content.Find("dataId")) ++named[std::atoll(root->Text().c_str())];
      else for (auto& [_, record] : content.Members()) ++named[record["LocationId"].Long()];
      // Most records contain the right place id, even if a few are damaged.
      const auto most = std::ranges::max_element(named, {}, [](auto& n) { return n.second; });
      if (most == named.end() || most->first <= 0 || !known.insert(most->first).second) continue;
      Log::Warning("The save contains a place with the wrong id " + std::to_string(place["Key"].Long()) + ". The right id is " + std::to_string(most->first) + ".");
      place.Set("Key", Json(most->first));
    }
  }
}

void SaveRepair::Plants(Json& save) {
  const auto move = [](Json& record) {
    Json* shared = record.Find("EffectSaveData");
    const double growth = shared ? (*shared)["Growth"].Number() : 0;
    if (shared) shared->Remove("Growth");
    if (growth > 0) record.Set("Growth", Json(growth));
  };
  if (Json* places = save.Find("ItemData"))
    for (auto& place : places->Items())
      if (Json* records = place.Find("Value")) for (auto& [_, record] : records->Members()) move(record);
  if (Json* orphans = save.Find("OrphanItems"))
    for (auto& [_, records] : orphans->Members()) for (auto& record : records.Items()) move(record);
}

bool SaveRepair::Run(SaveDatabase& database) {
  SaveRepair repair(database);
  repair.Records();
  repair.Friends();
  repair.Trees();
  repair.Twins();
  repair.ReplaceBrokenNativeThings();
  for (auto& [scene, _] : std::map(database.HierarchyData)) repair.Place(scene);
  database.KeepEachFriendOnce();
  repair.UnhideFriendsOutsideFurniture();
  if (repair.lost) repair.BringBackAll();
  database.changedScenes.clear();
  return repair.lost;
}

void SaveRepair::Records() {
  for (auto& [scene, records] : database.ItemData) {
    std::erase_if(records, [](auto& entry) { return !entry.second; });
    for (auto& [id, record] : records) {
      record->UniqueId = id;
      record->LocationId = scene;
    }
  }
  for (auto& [_, orphans] : database.OrphanItems)
    if (std::erase_if(orphans, [](auto& record) { return !record || record->UniqueId.empty(); })) lost = true;
}

/// Sets `lost` if a friend in AnimalData has no record. Run() then looks for other missing records, too.
void SaveRepair::Friends() {
  for (auto& [_, place] : database.AnimalData) {
    const auto* records = database.GetSceneItemData(place.CurrentSceneID);
    if (!records || !records->contains(place.UniqueDataID)) lost = true;
  }
}

void SaveRepair::Trees() {
  std::erase_if(database.HierarchyData, [](auto& entry) { return !entry.second; });
  for (auto& [scene, records] : database.ItemData)
    if (!records.empty() && !database.HierarchyData.contains(scene))
      database.HierarchyData[scene] = std::make_shared<HierarchyData>(std::to_string(scene));
  for (auto& [scene, tree] : database.HierarchyData) {
    tree->dataId = std::to_string(scene);
    std::set<std::string> met{tree->dataId};
    Prune(*tree, met, 0);
    if (scene != 0) database.AddHierarchy(tree);  // also lists the place's game in SavedGames
  }
}

/// Removes duplicate records. Keeps the one in the place whose tree contains the thing or, for a friend, in the place that
/// AnimalData names.
void SaveRepair::Twins() {
  std::map<std::string, int> met;
  std::vector<std::pair<std::string, int>> surplus;
  for (auto& [scene, records] : database.ItemData)
    for (auto& [id, record] : records) {
      if (!SaveDataHelper::IsNormalID(id)) continue;
      const auto [first, isNew] = met.try_emplace(id, scene);
      if (isNew) continue;
      auto* animal = dynamic_cast<AnimalSaveData*>(record.get());
      const auto known = animal ? database.AnimalData.find(animal->animalType) : database.AnimalData.end();
      const bool better = known != database.AnimalData.end()
          ? known->second.CurrentSceneID == scene
          : !HierarchyHelper::GetHierarchyFromId(database.GetSceneHierarchyData(first->second), id);
      surplus.emplace_back(id, better ? std::exchange(first->second, scene) : scene);
    }
  for (auto& [id, scene] : surplus) {
    Log::Warning("The save contains " + id + " twice. One copy is removed from the place " + std::to_string(scene) + ".");
    HierarchyHelper::RemoveItemFromHierarchy(database.GetSceneHierarchyData(scene), id, database.ItemData[scene], false);
    database.ItemData[scene].erase(id);
  }
  for (auto& [_, orphans] : database.OrphanItems)
    std::erase_if(orphans, [&](auto& record) { return met.contains(record->UniqueId); });
}

/// Replaces damaged records of this game's objects by the default ones. A record is damaged if the game can't read it, or if it
/// belongs to another kind of object.
void SaveRepair::ReplaceBrokenNativeThings() {
  const auto defaults = SaveDataManager::LoadDefaultData(false);
  const auto original = [&](const std::string& id) {
    const auto home = defaults->FindRecord(id);
    return home ? defaults->ItemData[*home][id] : nullptr;
  };
  std::vector<SaveDatabase::Record> broken;
  for (auto& [scene, records] : database.ItemData)
    for (auto& [id, record] : records)
      if (const auto first = original(id); first && !IsOfKind(record, first)) broken.push_back(record);
  auto& orphans = database.OrphanItems[NameOf(VeskGameName::GameName())];
  for (auto& record : orphans)
    if (const auto first = original(record->UniqueId); first && !IsOfKind(record, first)) broken.push_back(record);
  // Deletes empty records of things that don't exist in a new game.
  std::erase_if(orphans, [&](auto& record) {
    return IsEmpty(record) && !original(record->UniqueId);
  });
  if (orphans.empty()) database.OrphanItems.erase(NameOf(VeskGameName::GameName()));

  for (auto& record : broken) {
    const std::string& id = record->UniqueId;
    Log::Warning("The save's record of " + id + " is damaged, and is replaced by the default record.");
    lost |= !IsEmpty(record);
    const auto where = database.FindRecord(id);
    if (SaveDataHelper::IsNormalID(id)) {
      if (where) HierarchyHelper::RemoveItemFromHierarchy(database.GetSceneHierarchyData(*where), id,
                                                          database.ItemData[*where], false);
      if (where) database.ItemData[*where].erase(id);
      database.RemoveOrphinData(record);
      database.AddOrphinData(original(id));
    } else if (where) {
      database.ItemData[*where][id] = original(id);
    }
  }
}

/// Adds a thing's default record to `OrphanItems` if no place has a record of it. Friends are restored elsewhere, by AnimalType, as
/// their ids may have changed.
void SaveRepair::BringBack(const std::string& id) {
  if (database.FindRecord(id)) return;
  lost = true;
  if (const int home = std::atoi(id.substr(0, 5).c_str()); home != static_cast<int>(VeskGameName::GameName())) {
    // The thing belongs to another game, which will replace this empty record by the default one.
    const auto empty = std::make_shared<ItemSaveData>();
    empty->UniqueId = id;
    empty->LocationId = empty->DefaultLocationId = home;
    return database.AddOrphinData(empty);
  }
  const auto defaults = SaveDataManager::LoadDefaultData(false);
  const auto home = defaults->FindRecord(id);
  const auto original = home ? defaults->ItemData[*home][id] : nullptr;
  if (original && !dynamic_cast<AnimalSaveData*>(original.get())) database.AddOrphinData(original);
}

/// Restores things that every new game contains, but this damaged save lacks.
void SaveRepair::BringBackAll() {
  std::set<std::string> known;
  for (auto& [_, records] : database.ItemData) for (auto& [id, record] : records) known.insert(id);
  for (auto& [_, orphans] : database.OrphanItems) for (auto& record : orphans) known.insert(record->UniqueId);
  const auto defaults = SaveDataManager::LoadDefaultData(false);
  for (auto& [scene, records] : defaults->ItemData)
    for (auto& [id, _] : records)
      if (database.HasScene(scene) && SaveDataHelper::IsNormalID(id) && !known.contains(id)) BringBack(id);
}

void SaveRepair::Place(int scene) {
  const auto tree = database.GetSceneHierarchyData(scene);
  SaveRecords& records = database.ItemData[scene];
  const bool isDock = scene == 0, isOwn = ItemTypeHelper::GetGame(scene) == VeskGameName::GameName();

  // Removes the nodes of things that can't be created, but keeps their contents. Outside this game's own places, unreadable
  // records stay, as other games may be able to read them.
  std::vector<std::string> missing;
  auto visit = [&](auto& self, const HierarchyData& node) -> void {
    for (auto& child : node.ChildNodes()) {
      const std::string& id = child.node->dataId;
      const auto at = records.find(id);
      if (SaveDataHelper::IsNormalID(id) && (at == records.end() || (isOwn && IsUnreadable(at->second)))) missing.push_back(id);
      self(self, *child.node);
    }
  };
  visit(visit, *tree);
  for (auto& id : missing) {
    const auto at = records.find(id);
    if (at != records.end()) database.AddOrphinData(at->second);
    else BringBack(id);
    HierarchyHelper::RemoveItemFromHierarchy(tree, id, records, false);
  }
  if (!isOwn && !isDock) return;

  // True if the object may be at the top of the tree. In the dock, things may not.
  const auto belongs = [&](const std::string& id) {
    const auto at = records.find(id);
    return !SaveDataHelper::IsNormalID(id) || at == records.end() || (isDock ? IsAnimal(at->second) : !IsUnreadable(at->second));
  };
  if (isDock) std::erase_if(*tree->children, [&](auto& child) { return !belongs(child.node->dataId); });
  SaveRecords placed;
  HierarchyHelper::GetSaveDataFromHierarchy(tree, records, placed);
  for (auto& [id, record] : SaveRecords(records)) {
    if (!SaveDataHelper::IsNormalID(id) || placed.contains(id)) continue;
    if (belongs(id)) {
      tree->children->push_back({std::make_shared<HierarchyData>(id), 0});
    } else {
      database.AddOrphinData(record);
      records.erase(id);
    }
  }
}

/// Friends can only hide in furniture. Marks friends elsewhere as not hidden, as the dock wouldn't show them otherwise.
void SaveRepair::UnhideFriendsOutsideFurniture() {
  for (auto& [scene, records] : database.ItemData) {
    std::set<std::string> inFurniture;
    const auto visit = [&](auto& self, const HierarchyData& node) -> void {
      for (auto& child : node.ChildNodes()) {
        if (SaveDataHelper::IsStaticID(node.dataId)) inFurniture.insert(child.node->dataId);
        self(self, *child.node);
      }
    };
    if (const auto tree = database.GetSceneHierarchyData(scene)) visit(visit, *tree);
    for (auto& [id, record] : records)
      if (auto* animal = dynamic_cast<AnimalSaveData*>(record.get()); animal && !inFurniture.contains(id)) animal->IsHidden = false;
  }
}

}  // namespace QX::Vesk::Core
