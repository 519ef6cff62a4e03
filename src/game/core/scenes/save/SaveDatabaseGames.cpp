// Packs and single places that come into the save or leave it.
#include <algorithm>
#include <array>
#include <limits>

#include "engine/data/Log.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/save/DataMap.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/scenes/save/UnreadSaveData.h"
#include "game/core/world/AnimalCategoryFilter.h"
#include "game/core/world/AnimalSaveData.h"
#include "game/core/world/CameraSaveData.h"

namespace QX::Vesk::Core {
namespace {

AnimalSaveData* AsAnimal(const SaveDatabase::Record& record) { return dynamic_cast<AnimalSaveData*>(record.get()); }

bool IsInSight(const SaveDatabase::Record& record) {
  const auto* animal = AsAnimal(record);
  return animal && !animal->IsHidden;
}
std::ptrdiff_t CountInSight(const SaveRecords& records) {
  return std::ranges::count_if(records, [](auto& entry) { return IsInSight(entry.second); });
}

/// Those whom a child sees as the place opens for the first time.
std::vector<SaveDatabase::Record> InOpeningView(const SaveRecords& records, const SaveRecords& defaults) {
  constexpr Vec2 HalfView{8, 5.6f};
  std::vector<SaveDatabase::Record> seen;
  for (auto& [_, view] : defaults)
    if (const auto* camera = dynamic_cast<CameraSaveData*>(view.get()))
      for (auto& [id, record] : records) {
        if (!IsInSight(record)) continue;
        const Vec3 way = AsAnimal(record)->Position.position - camera->Position;
        if (std::abs(way.x) < HalfView.x && std::abs(way.y) < HalfView.y) seen.push_back(record);
      }
  return seen;
}

/// A child knows who was there. Saves of older editions don't tell, and then she may have been everywhere.
bool WasVisited(const SaveRecords& place) {
  return std::ranges::none_of(place, [](auto& entry) {
    const auto* view = dynamic_cast<CameraSaveData*>(entry.second.get());
    return view && view->Unvisited;
  });
}

/// Whoever a child has moved or given something stays where she knows him, and so does the last one of a place. Of the others,
/// best one from a place that she hasn't seen: of those who have a seat there, then who was last in the friends' room and not
/// with the child, then from where most are. Next one who hides in such a place, but no monster: they wait to be found. Then one
/// whom she knows, from where most are and `theyStay` doesn't forbid it; and last one who hides where she has been.
SaveDatabase::Record FindGuest(const std::map<int, SaveRecords>& places, const std::map<AnimalType, SaveDatabase::Record>& seats,
                               const std::set<int>& theyStay) {
  using Rank = std::array<std::ptrdiff_t, 4>;
  SaveDatabase::Record guest;
  Rank best;
  for (auto& [place, records] : places) {
    const auto company = CountInSight(records);
    const bool isKnown = WasVisited(records), mayLeave = company > 1 && !theyStay.contains(place);
    for (auto& [id, record] : records) {
      const auto* animal = AsAnimal(record);
      if (!animal || animal->usage > 0 || !(animal->IsHidden ? !AnimalCategoryFilter::IsMonster(animal->animalType) : mayLeave)) continue;
      const bool hasSeat = seats.contains(animal->animalType), wasInRoom = animal->lastDockPosition != std::numeric_limits<int>::max();
      const int kind = (isKnown ? 0 : 2) + (animal->IsHidden ? 0 : 1);
      const Rank rank = isKnown ? Rank{kind, company, hasSeat, wasInRoom} : Rank{kind, hasSeat, wasInRoom, company};
      if (guest && rank <= best) continue;
      guest = record;
      best = rank;
    }
  }
  return guest;
}

SaveDatabase::Tree Copy(const SaveDatabase::Tree& tree) {
  if (!tree) return nullptr;
  auto copy = std::make_shared<HierarchyData>(*tree);
  if (copy->children) for (auto& child : *copy->children) child.node = Copy(child.node);
  return copy;
}

}  // namespace

std::shared_ptr<SaveDatabase> SaveDatabase::Clone() const {
  auto clone = std::make_shared<SaveDatabase>(*this);
  for (auto& [_, tree] : clone->HierarchyData) tree = Copy(tree);
  return clone;
}

void SaveDatabase::RemoveDataOfGame(const std::string& gameName) {
  std::vector<std::pair<int, Record>> all;
  for (auto& [scene, records] : ItemData) for (auto& [_, record] : records) all.emplace_back(scene, record);
  for (auto& [scene, record] : all) {
    SaveRecords& records = ItemData[scene];
    AnimalSaveData* animal = AsAnimal(record);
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
  for (auto& [scene, records] : ItemData) if (ItemTypeHelper::GetGameName(scene) == gameName) records.clear();
  std::erase_if(HierarchyData, [&](auto& entry) { return ItemTypeHelper::GetGameName(entry.first) == gameName; });
  std::erase(SavedGames, gameName);
}

void SaveDatabase::InsertDefaultGameData(const SaveDatabase& defaultGameData) {
  signature.ApplySignature(defaultGameData.signature);
  AddGameData(defaultGameData.ItemData);
  AddGameHierarchy(defaultGameData.HierarchyData);
  OverwriteAnimalLocationData(defaultGameData.AnimalData);
  std::vector<int> places;
  for (auto& [scene, _] : defaultGameData.HierarchyData) places.push_back(scene);
  BringCompany(places, defaultGameData);
}

void SaveDatabase::AddGameData(const std::map<int, SaveRecords>& itemData) {
  for (auto& [scene, records] : itemData) AddSceneData(scene, records);
}

void SaveDatabase::AddSceneData(int sceneid, const SaveRecords& records) {
  ItemData[sceneid] = records;
  changedScenes.insert(sceneid);
  if (std::ranges::any_of(records, [](auto& entry) { return !AsAnimal(entry.second); }))
    AddSavedGame(ItemTypeHelper::GetGameName(sceneid));
}

void SaveDatabase::AddGameHierarchy(const std::map<int, Tree>& hierarchyData) {
  for (auto& [_, tree] : hierarchyData) AddHierarchy(Copy(tree));
}

void SaveDatabase::OverwriteAnimalLocationData(const std::map<AnimalType, AnimalLocationData>& newAnimalLocationData) {
  Log::Info("Overwriting animals location to game's default location.");
  for (auto& [type, home] : newAnimalLocationData) {
    const auto& [id, scene] = home;
    const auto known = AnimalData.find(type);
    const SaveRecords* there = known == AnimalData.end() ? nullptr : Records(known->second.CurrentSceneID);
    const bool isElsewhere = there && there->contains(known->second.UniqueDataID) &&
                             (known->second.CurrentSceneID != scene || known->second.UniqueDataID != id);
    if (!isElsewhere) {
      AnimalData[type] = home;
      continue;
    }
    Log::Info(NameOf(type) + " stays in " + std::to_string(known->second.CurrentSceneID) + ".");
    SaveRecords leftOut;
    TakeOut(scene, id, leftOut);
    SendHomeWhatIsOn(id, leftOut);  // it will lie where he would have been
  }
}

void SaveDatabase::BringCompany(const std::vector<int>& places, const SaveDatabase& defaults) {
  std::set<int> theyStay;
  for (const int place : places)
    if (const int left = BringCompany(place, defaults, theyStay); left && WasVisited(ItemData[left])) theyStay.insert(left);
}

int SaveDatabase::BringCompany(int sceneId, const SaveDatabase& defaults, const std::set<int>& theyStay) {
  const auto usual = defaults.ItemData.find(sceneId);
  if (usual == defaults.ItemData.end()) return 0;
  SaveRecords& here = ItemData[sceneId];
  const auto opening = InOpeningView(usual->second, usual->second);
  std::map<AnimalType, Record> seats;
  for (auto& [_, record] : usual->second) if (IsInSight(record)) seats[AsAnimal(record)->animalType] = record;
  Record guest;
  if (!CountInSight(here)) guest = seats.empty() ? nullptr : FindGuest(ItemData, seats, theyStay);
  else if (!opening.empty() && InOpeningView(here, usual->second).empty())
    guest = std::ranges::find_if(here, [](auto& entry) { return IsInSight(entry.second); })->second;
  if (!guest) return 0;
  const int left = guest->LocationId;
  const AnimalType type = AsAnimal(guest)->animalType;
  const Record seat = !opening.empty() ? opening.front() : seats.contains(type) ? seats[type] : seats.begin()->second;
  Log::Info(NameOf(type) + " comes along from " + std::to_string(left) + " to " + std::to_string(sceneId) + ".");

  SaveRecords luggage;
  const Tree node = TakeOut(left, guest->UniqueId, luggage);
  for (auto& [id, record] : luggage) {
    record->LocationId = sceneId;
    ItemData[sceneId][id] = record;
  }
  guest->DefaultLocationId = sceneId;
  AsAnimal(guest)->IsHidden = false;
  AsAnimal(guest)->Position = AsAnimal(seat)->Position;
  AsAnimal(guest)->LocalPosition = AsAnimal(seat)->LocalPosition;
  AnimalData[type] = {guest->UniqueId, sceneId};

  const auto ways = DefaultDataMapper::GetDataMapFromHierarchy(defaults.GetSceneHierarchyData(sceneId));
  const auto* way = ways->Get(seat->UniqueId);
  const Tree tree = GetSceneHierarchyData(sceneId);
  const Tree holder = way ? HierarchyHelper::GetHierarchyFromId(tree, way->back().objectId) : nullptr;
  (holder ? holder : tree)->children->push_back({node, holder ? way->back().objectAreaId : 0});
  AddHierarchy(tree);
  return left;
}

void SaveDatabase::InsertScene(int sceneId, const SaveDatabase& from) {
  const auto source = from.ItemData.find(sceneId);
  SaveRecords records = source == from.ItemData.end() ? SaveRecords() : source->second;
  const Tree tree = Copy(from.GetSceneHierarchyData(sceneId));
  if (!tree && records.empty()) return;
  for (auto& [id, record] : SaveRecords(records)) {
    if (!SaveDataHelper::IsNormalID(id)) continue;
    AnimalSaveData* animal = AsAnimal(record);
    const auto orphans = OrphanItems.find(record->NativeGame());
    const bool elsewhere = FindRecord(id) || (animal && AnimalData.contains(animal->animalType)) ||
                           (orphans != OrphanItems.end() &&
                            std::ranges::any_of(orphans->second, [&](auto& o) { return o->UniqueId == id; }));
    if (elsewhere) {
      HierarchyHelper::RemoveItemFromHierarchy(tree, id, records, false);
      records.erase(id);
    } else if (animal) {
      AnimalData[animal->animalType] = {id, sceneId};
    }
  }
  AddSceneData(sceneId, records);
  AddHierarchy(tree);
}

bool SaveDatabase::HidesSomebody(int sceneId) const {
  const auto place = ItemData.find(sceneId);
  return place != ItemData.end() && std::ranges::any_of(place->second, [](auto& entry) {
    const auto* animal = AsAnimal(entry.second);
    return animal && animal->IsHidden;
  });
}

void SaveDatabase::ResetScene(int sceneId, const SaveDatabase& defaults) {
  SaveRecords old;
  if (SaveRecords* records = Records(sceneId)) old.swap(*records);
  ItemData.erase(sceneId);
  HierarchyData.erase(sceneId);
  for (auto& [id, record] : old)
    if (AnimalSaveData* animal = AsAnimal(record)) AnimalData.erase(animal->animalType);
  InsertScene(sceneId, defaults);
  for (auto& [id, record] : old)
    if (SaveDataHelper::IsNormalID(id) && !FindRecord(id)) AddOrphinData(record);
}

}  // namespace QX::Vesk::Core
