/*
 * Holds the contents of a save in memory: for each place a tree and a list of records by id, and
 * beside them orphans, times of day and the signature. Saving a place goes through SaveScene(),
 * which stores the tree first and then files each record under its own LocationId. These steps
 * also note the place in changedScenes, which decides whether it replaces the one in the file when
 * saves are merged. Trees and records are held by pointer, so later changes to them show up here.
 */
#include "game/core/scenes/save/SaveDatabase.h"

#include <algorithm>
#include <ctime>

#include "engine/data/Log.h"
#include "engine/platform/Platform.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/PortalData.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/KeepUnread.h"
#include "game/core/scenes/save/SavedThings.h"
#include "game/core/scenes/save/UnreadSaveData.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {

void SaveDatabase::AnimalLocationData::Describe(Description& d) {
  d("UniqueDataID", UniqueDataID)("CurrentSceneID", CurrentSceneID);
}

// changedScenes isn't listed, as it describes only the state in memory.
void SaveDatabase::Describe(Description& d) {
  d("signature", signature)("ItemData", ItemData)("HierarchyData", HierarchyData)("AnimalData", AnimalData);
  d("OrphanItems", OrphanItems)("SavedGames", SavedGames)("DayNightData", DayNightData);
  d("CurrentSeason", CurrentSeason)("CurrentSeasonVersion", CurrentSeasonVersion);
  d("ShowAtlantisAndDesert", ShowAtlantisAndDesert)("ShowAtlantisAndDesertVersion", ShowAtlantisAndDesertVersion);
}

// --- Places

void SaveDatabase::SaveScene(const Tree& hierarchy, const std::vector<Record>& savedata) {
  // The tree must be stored before the records, because AddData() removes duplicates from the tree
  // that it finds for the place. Animals get a loop of their own, so that all records are filed
  // before the first is processed.
  const KeepUnread keep(*this);
  AddHierarchy(hierarchy);
  for (auto& record : savedata) AddData(record);
  for (auto& record : savedata) ProcessAnimalData(record);
}

// Replaces the dock's contents, but leaves it unmarked if nothing really changed. `hierarchy` must
// not be null.
void SaveDatabase::SaveDock(const Tree& hierarchy, const std::vector<Record>& savedata) {
  const bool wasChanged = changedScenes.contains(0);
  const Tree old = GetSceneHierarchyData(0);
  // Taken as text now, since ClearDockData() empties the list that it describes.
  const std::string before = SavedThings(old ? *old : Core::HierarchyData("0"), ItemData[0]);
  ClearDockData();
  // AddData() files by LocationId, so a record with another number would land outside the dock.
  for (auto& record : savedata) record->LocationId = 0;
  SaveScene(hierarchy, savedata);
  // SaveScene() has marked the dock. The mark is taken back only if it wasn't there before this
  // call, or an earlier unsaved change would be lost.
  if (!wasChanged && before == SavedThings(*hierarchy, ItemData[0])) changedScenes.erase(0);
}

// Removes only the records. The tree stays, so GetSceneItemData() then returns an empty list
// rather than null.
void SaveDatabase::RemoveDataOfScene(int sceneId) {
  const KeepUnread keep(*this);
  changedScenes.insert(sceneId);
  ItemData.erase(sceneId);
}

// Doesn't mark the dock as changed; SaveDock() relies on SaveScene() for that.
void SaveDatabase::ClearDockData() {
  const KeepUnread keep(*this);
  if (SaveRecords* dock = Records(0)) dock->clear();
}

void SaveDatabase::AddSavedGame(const std::string& gameName) {
  if (std::ranges::find(SavedGames, gameName) == SavedGames.end()) SavedGames.push_back(gameName);
}

void SaveDatabase::AddHierarchy(const Tree& hierarchy) {
  if (!hierarchy) return;
  // Throws if dataId doesn't begin with a number, before anything is changed.
  const int scene = std::stoi(hierarchy->dataId);
  HierarchyData[scene] = hierarchy;
  changedScenes.insert(scene);
  AddSavedGame(ItemTypeHelper::GetGameName(scene));
}

void SaveDatabase::AddData(const Record& data) {
  changedScenes.insert(data->LocationId);
  Record& record = ItemData[data->LocationId][data->UniqueId];
  // Must be worked out before the slot is overwritten. Saving the same object again, or replacing
  // an UnreadSaveData, doesn't count as a duplicate.
  const bool twice = record && record != data && &record->GetClass() != &UnreadSaveData::Info();
  // The later record wins: if two objects with the same id are saved in one place, the second
  // stays in the list and the tree is then corrected.
  record = data;
  if (twice) {
    Log::Error("WARNING: Tried to save item with ID : " + data->UniqueId +
               " but this item already exist in the dictionary.");
    HierarchyHelper::RemoveDuplicateItemFromHierarchy(GetSceneHierarchyData(data->LocationId), data->UniqueId, true);
  }
  if (!dynamic_cast<AnimalSaveData*>(data.get())) AddSavedGame(data->NativeGame());
}

void SaveDatabase::AddDockedData(const Record& data) {
  data->LocationId = 0;
  AddData(data);
}

// Unlike AddHierarchy(), neither marks the dock as changed nor adds a pack to SavedGames.
void SaveDatabase::AddDockHierarchy(const Tree& hierarchy) { HierarchyData[0] = hierarchy; }

// Never creates a list. The pointer leads into ItemData, so it must not be used after
// RemoveDataOfScene() for that place.
SaveRecords* SaveDatabase::Records(int sceneId) {
  const auto at = ItemData.find(sceneId);
  return at == ItemData.end() ? nullptr : &at->second;
}

SaveRecords* SaveDatabase::GetSceneItemData(int sceneId) {
  // Creates an empty list if the place has only a tree: null means that the save lacks the place.
  return HierarchyData.contains(sceneId) ? &ItemData[sceneId] : Records(sceneId);
}

SaveDatabase::Tree SaveDatabase::GetSceneHierarchyData(int sceneId) const {
  const auto at = HierarchyData.find(sceneId);
  return at == HierarchyData.end() ? nullptr : at->second;
}

// If several places contain the id, the first in the order of ItemData is returned.
std::optional<int> SaveDatabase::FindRecord(const std::string& uniqueId) const {
  for (auto& [scene, records] : ItemData) if (records.contains(uniqueId)) return scene;
  return std::nullopt;
}

SaveRecords SaveDatabase::GetGameItemData(int gameId) const {
  SaveRecords all;
  auto add = [&](const std::string& id, const Record& record) {
    // emplace() keeps the first record. As orphans are added last, an object that lies in a place
    // wins over an orphan with the same id.
    if (!all.emplace(id, record).second)
      Log::Error("WARNING : Item with ID " + id + "is duplicated! Please resave default data.");
  };
  for (auto& [scene, records] : ItemData)
    if (ItemTypeHelper::GetGameId(scene) == gameId)
      for (auto& [id, record] : records) add(id, record);
  // Orphans are chosen by the running pack, not by `gameId`.
  if (const auto orphans = OrphanItems.find(NameOf(VeskGameName::GameName())); orphans != OrphanItems.end())
    for (auto& record : orphans->second) add(record->UniqueId, record);
  return all;
}

// --- Orphans: objects that wait for their home to open

void SaveDatabase::AddOrphinData(const Record& orphin) {
  if (orphin->DefaultLocationId < 0) return;  // things without a home, such as bread from a basket, don't reappear
  auto& orphans = OrphanItems[orphin->NativeGame()];
  // An orphan that is already waiting under this id is kept, and the new record is ignored.
  if (std::ranges::none_of(orphans, [&](auto& o) { return o->UniqueId == orphin->UniqueId; })) orphans.push_back(orphin);
}

void SaveDatabase::RemoveOrphinData(const Record& orphin) {
  const auto list = OrphanItems.find(orphin->NativeGame());
  if (list == OrphanItems.end()) return;
  // Compares ids, so another object with the same id will do. Removing one is enough, as
  // AddOrphinData() adds no id twice.
  const auto at = std::ranges::find(list->second, orphin->UniqueId, [](auto& o) -> auto& { return o->UniqueId; });
  if (at != list->second.end()) list->second.erase(at);
}

// --- Time of day, and who wrote the save

void SaveDatabase::SaveTimeState(TimeState currentTime) { DayNightData[VeskGameName::GameName()] = currentTime; }

// Each pack has its own time of day. One that has never saved it starts with Day.
TimeState SaveDatabase::GetCurrentTimeState() const {
  const auto at = DayNightData.find(VeskGameName::GameName());
  return at == DayNightData.end() ? TimeState::Day : at->second;
}

void SaveDatabase::SetSignature(int gameDataVersion) {
  signature.game = VeskGameName::GameName();
  signature.modifier = Platform::Current().UserName();
  timespec now;
  clock_gettime(CLOCK_REALTIME, &now);
  tm local;
  // localtime_r() is needed because saves are also signed on SaveCopy's thread, and localtime()
  // shares one buffer between threads.
  localtime_r(&now.tv_sec, &local);
  char text[32], milliseconds[8];
  std::strftime(text, sizeof text, "%m-%d-%H:%M:%S", &local);
  // For example, 7045000 ns become 7 and are written as ".007".
  std::snprintf(milliseconds, sizeof milliseconds, ".%03d", static_cast<int>(now.tv_nsec / 1000000 % 1000));
  // Both get the same text, which is what MarksDressedFriends() checks.
  signature.giftsCounted = signature.timeStamp = std::string(text) + milliseconds;
  // Must not be lower than the number of parsers in SaveDataParseManager, or new saves would be
  // converted again when read.
  signature.dataVersionNo = 2;
  // An existing dictionary is kept, so the versions of other packs survive.
  if (!signature.gameDataVersionDictionary) signature.gameDataVersionDictionary.emplace();
  (*signature.gameDataVersionDictionary)[signature.game] = gameDataVersion;
}

}  // namespace QX::Vesk::Core
