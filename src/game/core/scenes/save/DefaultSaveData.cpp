// The part of SaveDataManager that handles default data: the places of a pack as they are in a new game. Adds places, things and
// friends that a save lacks.
#include <algorithm>
#include <map>
#include <set>

#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/data/Log.h"
#include "game/core/scenes/DefaultDataAuthor.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/save/DataStorage.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/scenes/save/SaveReader.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalCategoryFilter.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {
namespace {
std::optional<Json> defaultDatabaseCache;
std::string cachedFrom;  // folder and name of the cached file

/// Adds things that an update has brought to places in the save. They appear when the place opens next. A thing is new if its id
/// isn't in the save, as things are never deleted there.
void AddNewThings(SaveDatabase& database, SaveDatabase& defaults) {
  std::set<std::string> known;
  for (auto& [_, records] : database.ItemData) for (auto& [id, record] : records) known.insert(id);
  for (auto& [_, orphans] : database.OrphanItems) for (auto& record : orphans) known.insert(record->UniqueId);
  for (auto& [scene, records] : defaults.ItemData)
    for (auto& [id, record] : records)
      if (database.HasScene(scene) && SaveDataHelper::IsNormalID(id) && !known.contains(id) && !dynamic_cast<AnimalSaveData*>(record.get()))
        database.AddOrphinData(record);
}

/// Lets a friend who is in no place appear in his home when it opens next. He no longer appears in a home in another pack.
void AddMissingFriend(SaveDatabase& database, const SaveDatabase::Record& record, AnimalType type) {
  const auto isSame = [type](auto& orphan) {
    const auto* animal = dynamic_cast<AnimalSaveData*>(orphan.get());
    return animal && animal->animalType == type;
  };
  for (auto& [pack, orphans] : database.OrphanItems) {
    if (pack != record->NativeGame()) std::erase_if(orphans, isSame);
    else if (std::ranges::any_of(orphans, isSame)) return;
  }
  database.AddOrphinData(record);
}
}  // namespace

std::shared_ptr<SaveDatabase> SaveDataManager::LoadDefaultData(bool reload) {
  // While default data are being generated, the old ones may be out of date.
  if (DefaultDataAuthor::AtWork()) return std::make_shared<SaveDatabase>();
  const std::string name = defaultDataName + CurrentGameName();
  const std::string from = Resources::Folder() + name;
  if (cachedFrom != from || reload) {
    const auto text = Resources::Load<TextAsset>(name);
    defaultDatabaseCache = text ? DataStorage::LoadJSONDataFromString(text->text, name) : std::nullopt;
    cachedFrom = from;
  }
  if (defaultDatabaseCache) {
    SaveReader reader(*defaultDatabaseCache);
    const auto database = std::dynamic_pointer_cast<SaveDatabase>(reader.Read(SaveDatabase::Info()));
    for (auto& problem : reader.Problems()) Log::Once(Log::Level::Error, name + ": " + problem);
    if (database) return database;
  }
  Log::Error("Error: No default data found of this game.");
  return std::make_shared<SaveDatabase>();
}

/// Returns the name of the file that lists which monsters hide where in a new game. The map needs it for all packs; reading all
/// their default data would take too long.
static std::string HideoutsFileName(const std::string& game) { return "hideouts" + game; }

static std::string HideoutsText(const SaveDatabase& defaultData) {
  Json places = Json::Object();
  for (auto& [place, records] : defaultData.ItemData)
    for (auto& [_, record] : records)
      if (const auto* one = dynamic_cast<AnimalSaveData*>(record.get()); one && one->IsHidden && AnimalCategoryFilter::IsMonster(one->animalType)) {
        const std::string name = std::to_string(place);
        (places.Has(name) ? *places.Find(name) : places.Set(name, Json::List())).Add(NameOf(one->animalType));
      }
  return places.Write();
}

std::set<AnimalType> SaveDataManager::WhoHidesIn(int place) {
  std::set<AnimalType> hidden;
  const std::string name = HideoutsFileName(ItemTypeHelper::GetGameName(place));
  if (!Resources::Exists(TextAsset::Info(), name)) return hidden;
  const auto places = Json::Parse(Resources::Load<TextAsset>(name)->text);
  if (places)
    for (auto& one : (*places)[std::to_string(place)].Items())
      if (const auto type = ParseEnum<AnimalType>(one.Text())) hidden.insert(*type);
  return hidden;
}

std::string SaveDataManager::DefaultDataText(SaveDatabase& defaultData) {
  defaultData.SetSignature(gameDataVersion);
  // Clears user and time, so that the same scenes always give the same file.
  defaultData.signature.modifier.clear();
  defaultData.signature.timeStamp.clear();
  defaultData.signature.giftsCounted.clear();
  return DataStorage::WriteObject(defaultData, true);
}

std::string SaveDataManager::DefaultDataFile() { return Resources::Folder() + "texts/" + defaultDataName + CurrentGameName() + ".json"; }

bool SaveDataManager::SaveDefaultData(SaveDatabase& defaultData) {
  Log::Info("Writing default savedata...");
  const std::string hideouts = Resources::Folder() + "texts/" + HideoutsFileName(CurrentGameName()) + ".json";
  if (!Files::Write(DefaultDataFile(), DefaultDataText(defaultData)) || !Files::Write(hideouts, HideoutsText(defaultData))) return false;
  cachedFrom.clear();
  Resources::Trim();
  return true;
}

void SaveDataManager::TryCleanOldGameData(SaveDatabase& database) {
  int highest = gameDataVersion, version;
  for (auto& game : EnumOf(Games{}).members)
    if (game.value && database.signature.TryGetGameDataVersion(static_cast<Games>(game.value), version))
      highest = std::max(highest, version);
  Log::Info("SaveDataManager: highest game data version is " + std::to_string(highest) + ".");
  for (auto& game : EnumOf(Games{}).members) {
    const auto pack = static_cast<Games>(game.value);
    if (!game.value || !database.signature.TryGetGameDataVersion(pack, version) || version >= highest) continue;
    // Keeps the running game's data if this edition uses their version, even if other games use a newer one.
    if (pack == VeskGameName::GameName() && version == gameDataVersion) continue;
    const std::string name(game.name);
    Log::Info("SaveDataManager: save data of " + name + " (" + std::to_string(version) +
              ") is out of date, clean old game data.");
    database.RemoveDataOfGame(name);
  }
}

void SaveDataManager::ForgetProgress() {
  Animal::SecretAnimalDictionary().clear();
  VeskPlayerPrefsHelper::Instance().SaveFirstlyOpenShareMap(true);
  VeskPlayerPrefsHelper::Instance().SaveLookLurraShareMapTimes(0);
}

void SaveDataManager::AssureDatabaseContainsNativeGameData(SaveDatabase& database) {
  if (std::ranges::find(database.SavedGames, CurrentGameName()) != database.SavedGames.end()) {
    Log::Info("Savedata possessess native game data, continuing.");
    return;
  }
  Log::Info("Savedata does not possess native game data.");
  ForgetProgress();
  LoadDefaultGameData(database);
}

void SaveDataManager::LoadDefaultGameData(SaveDatabase& database) {
  Log::Info("Loading in default game data.");
  database.InsertDefaultGameData(*LoadDefaultData(false));
}

void SaveDataManager::AssureDatabaseContainsNativeAnimals(SaveDatabase& database) {
  const auto defaults = LoadDefaultData(false);
  // Adds places that came with an update, or that a damaged file has lost.
  std::vector<int> missing;
  for (auto& [scene, _] : defaults->HierarchyData) if (scene != 0 && !database.HasScene(scene)) missing.push_back(scene);
  for (const int scene : missing) database.InsertScene(scene, *defaults);
  database.KeepEachFriendOnce();  // a friend who waits for his home to open may also be in an added place
  AddNewThings(database, *defaults);

  Log::Info("Assuring database contains all native animals.");
  for (auto& [type, place] : defaults->AnimalData) {
    if (database.AnimalData.contains(type)) {
      Log::Info("Savedata contains native animal " + NameOf(type));
      continue;
    }
    Log::Info("Savedata does not possess native animal " + NameOf(type));
    const SaveRecords* records = defaults->GetSceneItemData(place.CurrentSceneID);
    const auto record = records ? records->find(place.UniqueDataID) : SaveRecords::const_iterator();
    if (records && record != records->end()) AddMissingFriend(database, record->second, type);
    else Log::Error("The default data have no record of " + NameOf(type) + ".");
  }
}

}  // namespace QX::Vesk::Core
