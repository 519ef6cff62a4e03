#include "game/core/scenes/save/SaveMerge.h"

#include <algorithm>
#include <optional>
#include <set>

#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {

namespace {

/// A friend with everything that he holds, as one of the merged saves contains him.
struct Version {
  std::string id;
  int scene;
  SaveDatabase::Tree node;
  SaveRecords records;  // also contains the friend's own record
  AnimalSaveData& Friend() const { return static_cast<AnimalSaveData&>(*records.at(id)); }
};

std::optional<Version> VersionIn(SaveDatabase& save, AnimalType type) {
  const auto known = save.AnimalData.find(type);
  if (known == save.AnimalData.end()) return {};
  const auto& [id, scene] = known->second;
  Version version{id, scene, HierarchyHelper::GetHierarchyFromId(save.GetSceneHierarchyData(scene), id), {}};
  if (version.node) HierarchyHelper::GetSaveDataFromHierarchy(version.node, save.ItemData[scene], version.records);
  const auto own = version.records.find(id);
  if (own == version.records.end() || !dynamic_cast<AnimalSaveData*>(own->second.get())) return {};
  return version;
}

/// Friends whose latest version would be lost by merging only whole places.
struct LastWord {
  /// Pairs of a friend's version in this edition and the other edition's version, which replaces it.
  std::vector<std::pair<Version, Version>> theirs;
  /// Friends who got new things or looks in this edition's dock. Give() copies these to the merged save.
  std::vector<Version> gifts;
};

LastWord WhoHadTheLastWord(SaveDatabase& mine, SaveDatabase& theirs, const SaveDatabase::FriendStates& friendsBefore) {
  LastWord word;
  for (auto& [type, _] : theirs.AnimalData) {
    const auto here = VersionIn(mine, type), there = VersionIn(theirs, type);
    if (!here || !there) continue;
    const auto known = friendsBefore.find(type);
    const auto now = mine.StateOf(type), before = known == friendsBefore.end() ? SaveDatabase::FriendState() : known->second;
    const bool isInMyPlace = mine.changedScenes.contains(here->scene), looksNew = now.things != before.things;
    const bool wasMoved = now.usage > 0 && (looksNew || now.usage != before.usage);
    // The other edition's version, `there`, counts if this edition hasn't changed the friend's place. Otherwise, it counts if he
    // wasn't moved here since the last save, but is marked as moved there or has changed only there.
    const bool onlyTheyChangedHim = !looksNew && theirs.StateOf(type).things != before.things;
    if (isInMyPlace && (wasMoved || (there->Friend().usage == 0 && !onlyTheyChangedHim))) continue;
    if (isInMyPlace || mine.changedScenes.contains(there->scene)) word.theirs.emplace_back(*here, *there);
    if (!isInMyPlace && looksNew) word.gifts.push_back(*here);
  }
  return word;
}

void TakeAway(SaveDatabase& save, const std::string& id) {
  const auto scene = save.FindRecord(id);
  if (!scene) return;
  HierarchyHelper::RemoveItemFromHierarchy(save.GetSceneHierarchyData(*scene), id, save.ItemData[*scene], false);
  save.ItemData[*scene].erase(id);
}

void TakeAwayWhatIsOn(const Version& one, SaveDatabase& save) {
  for (auto& [id, _] : one.records) if (id != one.id) TakeAway(save, id);
}

/// Replaces the friend `here` in the merged save by the other edition's version, `there`. If both are in the same place, the
/// position of `here` is kept.
void UseTheirVersion(SaveDatabase& save, const std::set<int>& changed, const Version& here, const Version& there) {
  const auto tree = save.GetSceneHierarchyData(there.scene);
  const bool keepsSeat = here.scene == there.scene;
  if (changed.contains(there.scene)) TakeAwayWhatIsOn(there, save);
  if (keepsSeat) {
    HierarchyHelper::RemoveChildItemData(here.node, save.ItemData[here.scene]);
    HierarchyHelper::UpdateItemFromHierarchy(tree, here.id, there.node);
    there.Friend().Position = here.Friend().Position;
    there.Friend().LocalPosition = here.Friend().LocalPosition;
  } else if (changed.contains(here.scene)) {
    HierarchyHelper::RemoveItemFromHierarchy(save.GetSceneHierarchyData(here.scene), here.id, save.ItemData[here.scene], true);
  }
  if (!changed.contains(there.scene)) return;
  if (!keepsSeat) tree->children->push_back({there.node, 0});
  for (auto& [id, record] : there.records) save.ItemData[there.scene][id] = record;
}

/// `gift` is a friend from this edition's dock. Copies his looks and things to the same friend in the merged save, who stays where
/// he is and keeps his other things.
void Give(SaveDatabase& save, const Version& gift) {
  TakeAwayWhatIsOn(gift, save);
  const auto one = VersionIn(save, gift.Friend().animalType);
  if (!one) return;
  AnimalSaveData &his = one->Friend(), &given = gift.Friend();
  his.hairType = given.hairType;
  his.hairColorType = given.hairColorType;
  his.hairTint = given.hairTint;
  his.costumeType = given.costumeType;
  his.HaveMud = given.HaveMud;
  his.usage = std::max(his.usage, given.usage);
  for (auto& child : gift.node->ChildNodes()) one->node->children->push_back(child);
  for (auto& [id, record] : gift.records) if (id != gift.id) save.ItemData[one->scene][id] = record;
}

}  // namespace

void MergeSave(SaveDatabase& mine, SaveDatabase& theirs, const SaveDatabase::FriendStates& friendsBefore) {
  const std::set<int> changed = mine.changedScenes;
  std::vector<SaveDatabase::Record> known;  // objects that return home if they are in no place after the merge
  for (auto& [_, orphans] : mine.OrphanItems) known.insert(known.end(), orphans.begin(), orphans.end());
  for (auto* save : {&theirs, &mine})
    for (auto& [scene, records] : save->ItemData)
      if (save == &theirs || changed.contains(scene)) for (auto& [_, record] : records) known.push_back(record);
  const LastWord word = WhoHadTheLastWord(mine, theirs, friendsBefore);
  for (int scene : changed) {
    theirs.ItemData[scene] = mine.ItemData[scene];
    if (const auto tree = mine.GetSceneHierarchyData(scene)) theirs.HierarchyData[scene] = tree;
  }

  for (auto& [here, there] : word.theirs) UseTheirVersion(theirs, changed, here, there);
  // Objects may now exist twice. Keeps their copies in places that this edition has changed, and removes all others. Friends are
  // found by AnimalType, as their ids may differ.
  std::set<std::string> here;
  for (int scene : changed)
    for (auto& [id, record] : SaveRecords(theirs.ItemData[scene])) {
      if (SaveDataHelper::IsNormalID(id)) here.insert(id);
      auto* animal = dynamic_cast<AnimalSaveData*>(record.get());
      if (!animal) continue;
      const auto home = theirs.AnimalData.find(animal->animalType);
      if (home != theirs.AnimalData.end() && !changed.contains(home->second.CurrentSceneID)) {
        auto& [oldId, oldScene] = home->second;
        HierarchyHelper::RemoveItemFromHierarchy(theirs.GetSceneHierarchyData(oldScene), oldId, theirs.ItemData[oldScene], true);
        theirs.ItemData[oldScene].erase(oldId);
      }
      theirs.AnimalData[animal->animalType] = {id, scene};
    }
  for (auto& [scene, records] : theirs.ItemData) {
    if (changed.contains(scene)) continue;
    std::vector<std::string> twice;
    for (auto& [id, _] : records) if (here.contains(id)) twice.push_back(id);
    for (auto& id : twice) {
      HierarchyHelper::RemoveItemFromHierarchy(theirs.GetSceneHierarchyData(scene), id, records, false);
      records.erase(id);
    }
  }
  for (auto& gift : word.gifts) Give(theirs, gift);

  for (auto& [_, orphans] : theirs.OrphanItems)
    std::erase_if(orphans, [&](auto& record) { return theirs.FindRecord(record->UniqueId).has_value(); });
  for (auto& record : known)
    if (SaveDataHelper::IsNormalID(record->UniqueId) && !theirs.FindRecord(record->UniqueId)) theirs.AddOrphinData(record);
  // The two saves may contain the same friend with different ids.
  theirs.KeepEachFriendOnce();

  // Notes the packs whose places are in the merged save. `mine.SavedGames` may also contain packs that were removed.
  for (auto& [scene, _] : theirs.HierarchyData)
    if (const std::string game = ItemTypeHelper::GetGameName(scene); std::ranges::find(theirs.SavedGames, game) == theirs.SavedGames.end())
      theirs.SavedGames.push_back(game);
  if (const auto time = mine.DayNightData.find(VeskGameName::GameName()); time != mine.DayNightData.end())
    theirs.DayNightData[time->first] = time->second;
  theirs.changedScenes = changed;
  mine = std::move(theirs);
}

}  // namespace QX::Vesk::Core
