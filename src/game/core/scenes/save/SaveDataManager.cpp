#include "game/core/scenes/save/SaveDataManager.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <atomic>
#include <future>

#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "engine/platform/Platform.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/UniqueIDGenerator.h"
#include "game/core/scenes/save/DataStorage.h"
#include "game/core/scenes/save/DiskWatch.h"
#include "game/core/scenes/save/OldGifts.h"
#include "game/core/scenes/save/SaveDataParseManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/scenes/save/SaveFile.h"
#include "game/core/scenes/save/SaveMerge.h"
#include "game/core/scenes/save/SaveReader.h"
#include "game/core/scenes/save/SaveRepair.h"
#include "game/core/scenes/save/SaveWriter.h"

namespace QX::Vesk::Core {
namespace {

std::shared_ptr<SaveDatabase> saveDatabaseCache;
SaveDatabase::FriendStates friendsBefore;  // the friends' states when the file was last read or written
bool holdsUnwritten = false;  // true if the last SaveData() couldn't write the database in memory to the file
std::string modifierstring;  // text of savedatamodifier.json when it was last read
// Result of the thread that SaveCopy has started. No other thread uses the save file until that one ends.
std::future<bool> copying;
bool hasSaveFailed = false;
// While this edition saves: descriptor of savedatamodifier.json, which is locked. Otherwise -1. If the edition is killed, the
// system removes the lock.
std::atomic<int> beganToSave = -1;

bool IsStillCopying() { return copying.valid() && copying.wait_for(std::chrono::seconds(0)) != std::future_status::ready; }

/// Creates a database from the text of a save, and repairs it. Sets `damaged` if anything was lost. Null if the text is no save.
std::shared_ptr<SaveDatabase> ReadDatabase(std::string text, const char* name, bool& damaged) {
  auto json = DataStorage::LoadJSONDataFromString(SaveDataParseManager::TryParseSaveData(std::move(text)), name);
  if (!json) return nullptr;
  if (!json->Has("ItemData")) return Log::Warning(std::string(name) + ": the file isn't a save, as it has no ItemData"), nullptr;
  SaveRepair::PlaceNumbers(*json);
  SaveRepair::Plants(*json);
  SaveReader reader(*json);
  auto database = std::dynamic_pointer_cast<SaveDatabase>(reader.Read(SaveDatabase::Info()));
  for (auto& problem : reader.Problems()) Log::Warning(std::string(name) + ": " + problem);
  if (!database) return nullptr;
  if (!database->signature.MarksDressedFriends()) MarkDressedFriendsAsMoved(*database);
  damaged = reader.Damaged();
  if (SaveRepair::Run(*database)) damaged = true;
  return database;
}

std::shared_ptr<SaveDatabase> ReadLastGood() {
  bool damaged = false;
  auto text = SaveFile::ReadLastGood();
  return text ? ReadDatabase(std::move(*text), "savedata.last.json", damaged) : nullptr;
}

/// Returns the database from the file. If that is broken or missing, returns the one in memory or the last good one, whichever is
/// newer. Null if there is none.
std::shared_ptr<SaveDatabase> ReadBest() {
  const bool hasNewerLastGood = SaveFile::HasNewerLastGood();  // asked first, as Read() notes the present version
  auto text = SaveFile::Read();
  if (SaveFile::IsUnreadable()) Log::Error("SaveDataManager: " + std::string(SaveDataManager::saveDataName) + " exists, but can't be read.");
  else if (!text) Log::Info("Failed to load savedata : there is no " + std::string(SaveDataManager::saveDataName));
  bool damaged = false;
  if (auto database = text ? ReadDatabase(std::move(*text), SaveDataManager::saveDataName, damaged) : nullptr) {
    if (!damaged) SaveFile::MarkAsGood();
    else SaveFile::KeepBroken();
    // Restores places that are missing in a damaged file from the last good one.
    if (const auto last = damaged ? ReadLastGood() : nullptr)
      for (auto& [scene, _] : last->HierarchyData) if (!database->HasScene(scene)) database->InsertScene(scene, *last);
    return database;
  }
  if (text) SaveFile::KeepBroken();
  // The database in memory is preferred, unless the save is broken and another edition has replaced the last good file.
  if (saveDatabaseCache && !(text && hasNewerLastGood)) return saveDatabaseCache;
  if (auto last = ReadLastGood()) {
    Log::Error("SaveDataManager: Error loading savedata, going back to the last good one.");
    return last;
  }
  if (text) Log::Error("SaveDataManager: Error loading savedata, resetting to defaultData.");
  return nullptr;
}

/// If another edition has changed the file, returns a copy of `mine` that contains these changes, too. Otherwise, returns `mine`.
/// The caller must hold a SaveFile::Lock.
std::shared_ptr<SaveDatabase> MergedWithFile(const std::shared_ptr<SaveDatabase>& mine) {
  if (!SaveFile::ShouldBeReadAgain()) return mine;
  bool damaged = false;
  auto text = SaveFile::Read();
  const auto theirs = text ? ReadDatabase(std::move(*text), SaveDataManager::saveDataName, damaged) : nullptr;
  if (theirs && !damaged) SaveFile::MarkAsGood();
  else SaveFile::KeepBroken();
  if (!theirs) return mine;
  auto both = mine->Clone();
  MergeSave(*both, *theirs, friendsBefore);
  SaveRepair::Run(*both);
  both->changedScenes = mine->changedScenes;
  return both;
}

void Sign(SaveDatabase& database) {
  database.CurrentSeason = LinkerGameGlobalManager::CurrentSeason;
  database.CurrentSeasonVersion = LinkerGameGlobalManager::CurrentSeasonVersion;
  database.ShowAtlantisAndDesert = LinkerGameGlobalManager::ShowAtlantisAndDesert;
  database.ShowAtlantisAndDesertVersion = LinkerGameGlobalManager::ShowAtlantisAndDesertVersion;
  database.SetSignature(SaveDataManager::gameDataVersion);
}

void ReportUnwritten() { Log::Error("Problem during saving, current process not saved.\n" + std::string(SaveDataManager::saveDataName)); }

/// Runs on another thread. Returns false if the save couldn't be written.
bool WriteCopy(const std::shared_ptr<const SaveDatabase>& memory, const std::function<std::shared_ptr<SaveDatabase>(const SaveDatabase&)>& make) {
  const auto copy = make(*memory);
  if (!copy) return true;
  SaveDataManager::SaveDataModifier(SaveDataManager::SaveDataStartState);
  bool written;
  {
    const SaveFile::Lock lock;
    const auto all = MergedWithFile(copy);
    Sign(*all);
    written = SaveFile::Write(SaveWriter().Write(*all));
    if (all != copy) SaveFile::MarkAsAheadOfMemory();
  }
  if (written) friendsBefore = copy->StateOfFriends();
  else ReportUnwritten();
  SaveDataManager::SaveDataModifier(SaveDataManager::SaveDataEndState);
  return written;
}

}  // namespace

std::string SaveDataManager::CurrentGameName() { return NameOf(VeskGameName::GameName()); }

std::string SaveDataManager::GetSavePath() {
  const std::string path = Platform::Current().SharedFolder() + saveDataName;
  Log::Info(path);
  return path;
}

std::string SaveDataManager::GetModifierSavePath() {
  const std::string path = Platform::Current().SharedFolder() + saveDataModifierName;
  Log::Info(path);
  return path;
}

std::shared_ptr<SaveDatabase> SaveDataManager::LoadData(bool reload) {
  FinishCopy();  // SaveCopy's thread may still be reading the database
  if (saveDatabaseCache && !reload) {
    Log::Info("Reading cached savedata...");
    return saveDatabaseCache;
  }
  Log::Info("Reading savedata...");
  const auto unwritten = holdsUnwritten ? saveDatabaseCache : nullptr;
  saveDatabaseCache = ReadBest();
  if (unwritten && saveDatabaseCache && saveDatabaseCache != unwritten) MergeSave(*unwritten, *saveDatabaseCache, friendsBefore);
  if (unwritten) saveDatabaseCache = unwritten;
  if (!saveDatabaseCache) saveDatabaseCache = std::make_shared<SaveDatabase>();
  SaveDatabase& database = *saveDatabaseCache;
  TryCleanOldGameData(database);
  AssureDatabaseContainsNativeGameData(database);
  AssureDatabaseContainsNativeAnimals(database);
  // If the file can't be read now, no place counts as changed: changed places would later replace those in the file.
  if (SaveFile::IsUnreadable()) database.changedScenes.clear();
  if (!unwritten) friendsBefore = database.StateOfFriends();
  UniqueIDGenerator::Initialize(database);
  return saveDatabaseCache;
}

bool SaveDataManager::SaveData(const std::shared_ptr<SaveDatabase>& saveData, bool placeStaysOpen) {
  FinishCopy();
  const DiskWatch watch;
  Log::Info("Writing savedata...");
  SaveDataModifier(SaveDataStartState);
  bool written;
  {
    const SaveFile::Lock lock;
    const auto all = MergedWithFile(saveData);
    Sign(*all);
    written = SaveFile::Write(SaveWriter().Write(*all));
    if (all != saveData && placeStaysOpen) SaveFile::MarkAsAheadOfMemory();
    else if (all != saveData) *saveData = *all;
  }
  holdsUnwritten = hasSaveFailed = !written;
  if (written) {
    saveData->changedScenes.clear();
    friendsBefore = saveData->StateOfFriends();
  } else {
    ReportUnwritten();
  }
  saveDatabaseCache = saveData;
  SaveDataModifier(SaveDataEndState);
  return written;
}

bool SaveDataManager::IsMemoryBehind() {
  FinishCopy();
  return SaveFile::ShouldBeReadAgain() && !SaveFile::IsUnreadable();
}

void SaveDataManager::CatchUp() {
  FinishCopy();
  if (SaveFile::ShouldBeReadAgain()) LoadData(true);
}

bool SaveDataManager::SaveCopy(std::function<std::shared_ptr<SaveDatabase>(const SaveDatabase&)> make) {
  if (IsStillCopying()) return false;
  copying = std::async(std::launch::async, &WriteCopy, LoadData(false), std::move(make));
  return true;
}

void SaveDataManager::FinishCopy() {
  if (!copying.valid()) return;
  const auto watch = IsStillCopying() ? std::make_unique<DiskWatch>() : nullptr;
  hasSaveFailed = true;
  try {
    hasSaveFailed = !copying.get();
  } catch (const std::exception& e) {
    Log::Error(std::string("The place that is open couldn't be saved: ") + e.what());
  }
}

SaveTrouble SaveDataManager::FindTrouble() {
  FinishCopy();
  const auto trouble = SaveFile::FindTrouble();
  const bool mustRetry = trouble == SaveTrouble::None && holdsUnwritten && saveDatabaseCache;
  return mustRetry && !SaveData(saveDatabaseCache) ? SaveFile::FindTrouble(true) : trouble;
}

bool SaveDataManager::HasSaveFailed() {
  if (!IsStillCopying()) FinishCopy();
  return hasSaveFailed;
}

bool SaveDataManager::DeleteSaveData() {
  Log::Info("Deleting local savedata...");
  FinishCopy();
  if (!SaveFile::Discard()) return false;
  saveDatabaseCache = nullptr;
  holdsUnwritten = false;
  Files::Delete(GetModifierSavePath());
  ForgetProgress();
  return true;
}

// --- The file that says which edition is writing

void SaveDataManager::SaveDataModifier(const std::string& saveState) {
  Log::Info("Writing savedata modifier...");
  // Doesn't wait for the disk, as this file matters only while several editions run. Until ftruncate(), the end of a longer old
  // text may follow the new one. Readers look for "End", and a text with "Start" is always long enough to cover an old "End".
  const std::string text = CurrentGameName() + "_" + saveState, path = GetModifierSavePath();
  const int file = open(path.c_str(), O_WRONLY | O_CREAT | O_CLOEXEC, 0666);
  const auto size = static_cast<ssize_t>(text.size());
  if (file < 0 || pwrite(file, text.data(), text.size(), 0) != size || ftruncate(file, size) != 0)
    Log::Error("Problem during saving, current process not saved.\n" + path);
  const bool begins = saveState == SaveDataStartState && file >= 0 && flock(file, LOCK_SH | LOCK_NB) == 0;
  if (const int before = beganToSave.exchange(begins ? file : -1); before >= 0) close(before);
  if (!begins && file >= 0) close(file);
}

Games SaveDataManager::LoadDataModifier() {
  Log::Info("Reading savedata modifier...");
  modifierstring = Files::Read(GetModifierSavePath()).value_or("");
  if (modifierstring.empty()) {
    Log::Info("Failed to load savedata modifier: the file is missing or empty");
    return VeskGameName::GameName();
  }
  if (const auto game = ParseEnum<Games>(modifierstring.substr(0, modifierstring.find('_')), true)) return *game;
  Log::Warning("Failed to parse loaded modifier : " + modifierstring + " to game enum, using current game.");
  return VeskGameName::GameName();
}

bool SaveDataManager::IsDataModifiedOutside() { return LoadDataModifier() != VeskGameName::GameName(); }

bool SaveDataManager::IsFinishSaveData() {
  const auto text = Files::Read(GetModifierSavePath());
  modifierstring = text.value_or("");
  if (!text || modifierstring.find(SaveDataEndState) != modifierstring.npos) return true;
  const int file = open(GetModifierSavePath().c_str(), O_RDONLY | O_CLOEXEC);
  const bool isAbandoned = file >= 0 && flock(file, LOCK_EX | LOCK_NB) == 0;
  if (file >= 0) close(file);
  return isAbandoned;
}

void SaveDataManager::ResetStatics() {
  FinishCopy();
  saveDatabaseCache = nullptr;
  friendsBefore.clear();
  holdsUnwritten = hasSaveFailed = false;
  modifierstring.clear();
  SaveFile::ResetStatics();
}

}  // namespace QX::Vesk::Core
