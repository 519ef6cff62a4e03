// The part of SaveDatabase that keeps track of friends. Each friend exists only once in the save.
#include <algorithm>
#include <set>
#include <utility>

#include "engine/data/Log.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/PortalData.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/KeepUnread.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/scenes/save/SavedThings.h"
#include "game/core/world/AnimalCategoryFilter.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {
namespace {

// Null for things and for records of any other type, so callers test the result before they use
// it. The record keeps ownership.
AnimalSaveData* AsAnimal(const SaveDatabase::Record& record) { return dynamic_cast<AnimalSaveData*>(record.get()); }

// `usage` is at least 1 once AddPortalData() has taken a friend to another place.
// BringFriendsHome() then leaves him where the child put him.
bool WasMoved(const AnimalSaveData& one) { return one.usage > 0; }

// Gives the friend the spot that `home`, his default record, has in the place. `LocalPosition` is
// cleared because it still describes the former place. `LocationId` isn't set here, as MoveIn()
// has already done that.
void Seat(AnimalSaveData& guest, const AnimalSaveData& home) {
  guest.DefaultLocationId = home.LocationId;
  guest.Position = home.Position;
  guest.LocalPosition = nullptr;
  guest.IsHidden = home.IsHidden;
}

/// Gives the friend the clothes from `home`, his default record for a place, such as a coat for his work.
void Dress(AnimalSaveData& guest, const AnimalSaveData& home) { guest.costumeType = home.costumeType; }

std::string PlaceName(int location) {
  // Tests the type before it asks for the name. A place without a type or with an empty name
  // appears in the log as its number.
  const std::string name = ItemTypeHelper::GetSceneType(location) ? ItemTypeHelper::GetSceneName(location) : "";
  return name.empty() ? std::to_string(location) : name;
}

}  // namespace

// The tree and the records refer to an object by the same id, so both must change together, and so
// must the id inside the record. A record that already has the id `to` is replaced.
void SaveDatabase::RenameRecord(int sceneId, const std::string& from, const std::string& to) {
  if (Tree node = HierarchyHelper::GetHierarchyFromId(GetSceneHierarchyData(sceneId), from)) node->dataId = to;
  SaveRecords& records = ItemData[sceneId];
  if (auto entry = records.extract(from)) {
    entry.mapped()->UniqueId = to;
    records.insert_or_assign(to, std::move(entry.mapped()));
  }
}

// Collects the records before it removes the object, as the removal also takes them out of
// `records`.
SaveDatabase::Tree SaveDatabase::TakeOut(int sceneId, const std::string& id, SaveRecords& taken) {
  SaveRecords& records = ItemData[sceneId];
  const Tree tree = GetSceneHierarchyData(sceneId);
  Tree node = HierarchyHelper::GetHierarchyFromId(tree, id);
  // An object can have a record but no node. A bare node then stands in for it, so that callers
  // get a tree that isn't null.
  if (!node) node = std::make_shared<Core::HierarchyData>(id);
  HierarchyHelper::GetSaveDataFromHierarchy(node, records, taken);
  HierarchyHelper::RemoveItemFromHierarchy(tree, id, records, true);
  // Also covers a record without a node, which the removal by the tree can't reach.
  records.erase(id);
  return node;
}

// `taken` is what TakeOut() has collected for the friend `id`. He himself is left out, because he
// already exists somewhere else and would otherwise come back a second time.
void SaveDatabase::SendHomeWhatIsOn(const std::string& id, const SaveRecords& taken) {
  for (auto& [heldId, record] : taken) if (heldId != id) AddOrphinData(record);
}

// The record must already be in `ItemData` under its `LocationId`, as the renaming and the move
// from the dock look for it there. Example: `AnimalData` has the friend in place 12 and his record
// says 15. Then his old copy is taken out of 12, and the entry becomes 15.
void SaveDatabase::ProcessAnimalData(const Record& data) {
  AnimalSaveData* animal = AsAnimal(data);
  if (!animal) return;
  const auto known = AnimalData.find(animal->animalType);
  // A friend who isn't listed yet is simply registered with the id and place of his record. There
  // is no former place to tidy up.
  if (known == AnimalData.end()) {
    AnimalData[animal->animalType] = {data->UniqueId, data->LocationId};
    return;
  }
  const auto [id, home] = known->second;
  const int here = data->LocationId;
  // A friend keeps the id that `AnimalData` has for him. If his record has another id, renames the record.
  const bool newcomer = data->UniqueId != id;
  if (newcomer) {
    // After the renaming, old and new friend have the same id. If both are in one place, its tree
    // has two nodes with that id, and the next line removes one of them.
    RenameRecord(here, data->UniqueId, id);
    if (here == home) HierarchyHelper::RemoveDuplicateItemFromHierarchy(GetSceneHierarchyData(here), id, true);
  }

  // Place 0 is the dock. If the friend's own place is the current one, the child really has put
  // him into the dock, and the other branch takes him out of his place.
  if (here != home && here == 0 && home != LocationTypeHelper::GetCurrentLocationId()) {
    MoveAnimalBackFromDock(data, home);
  } else if (here != home) {
    // The new record is already in its place, so only the old copy leaves `home`. A newcomer with
    // another id didn't bring the old copy's things, so they go home. With the same id the friend
    // has his things with him, and the collected records are dropped.
    SaveRecords taken;
    TakeOut(home, id, taken);
    if (newcomer) SendHomeWhatIsOn(id, taken);
  }
  // Reads the place from the record again instead of using `here`, because
  // MoveAnimalBackFromDock() changes it. A friend who went back from the dock to place 12 is
  // registered in 12, not in 0.
  known->second = {id, data->LocationId};
}

// Follows the entry in `AnimalData` to the place and then to the id. The result is null if a step
// fails or if the record found there isn't a friend's. When it isn't null, `AnimalData.at(type)`
// and `ItemData.at()` for his place can't throw, and callers rely on that.
SaveDatabase::Record SaveDatabase::FindFriend(AnimalType type) const {
  const auto known = AnimalData.find(type);
  const auto place = known == AnimalData.end() ? ItemData.end() : ItemData.find(known->second.CurrentSceneID);
  if (place == ItemData.end()) return nullptr;
  const auto record = place->second.find(known->second.UniqueDataID);
  return record != place->second.end() && AsAnimal(record->second) ? record->second : nullptr;
}

std::set<std::string> SaveDatabase::BringFriendsHome(int sceneId, const SaveDatabase& defaults) {
  std::set<std::string> called;
  // MoveIn() adds to the root of the place's tree, so without a tree nobody can come.
  if (!GetSceneHierarchyData(sceneId)) return called;
  // The list is complete before the first friend moves. Its pointers lead into `defaults`, so
  // changes to this database don't invalidate them.
  for (const AnimalSaveData* home : FindFriendsToBringHome(sceneId, defaults)) {
    const auto [id, from] = AnimalData.at(home->animalType);
    SaveRecords luggage;
    const Tree node = TakeOut(from, id, luggage);
    // FindFriend() has already checked the type of this record, so a static cast is enough. The
    // object stays alive in `luggage` and later in `ItemData`.
    auto& guest = static_cast<AnimalSaveData&>(*luggage.at(id));
    // Must come before MoveIn(), which gives everything in the luggage the new place. Example: a
    // friend goes from place 3 to 7 with a cup whose default place is 3 and a hat whose default
    // place is 5. The cup becomes an orphan, and the hat goes to 7 with him.
    LeaveWhatBelongsTo(from, node, luggage);
    MoveIn(sceneId, node, luggage);
    Seat(guest, *home);
    Dress(guest, *home);
    AnimalData[home->animalType] = {id, sceneId};
    called.insert(id);
  }
  return called;
}

/// Returns the default records of friends who have a home in this place but are elsewhere, and whom the child has never moved.
std::vector<const AnimalSaveData*> SaveDatabase::FindFriendsToBringHome(int sceneId, const SaveDatabase& defaults) const {
  std::vector<const AnimalSaveData*> absent;
  const auto usual = defaults.ItemData.find(sceneId);
  if (usual == defaults.ItemData.end()) return absent;
  for (auto& [_, record] : usual->second) {
    const auto* home = AsAnimal(record);
    const Record guest = home ? FindFriend(home->animalType) : nullptr;
    // `guest` is null if the friend is in no place, and then nobody can be fetched. The test comes
    // first because it also guarantees the entry for `at()`.
    if (guest && !WasMoved(*AsAnimal(guest)) && AnimalData.at(home->animalType).CurrentSceneID != sceneId) absent.push_back(home);
  }
  return absent;
}

/// Takes from a friend what belongs to the place that he leaves. It appears there again when the place opens.
void SaveDatabase::LeaveWhatBelongsTo(int sceneId, const Tree& friendsNode, SaveRecords& luggage) {
  // Loops over a copy, as the removal changes `luggage`. The friend himself is skipped even if he
  // belongs to the place that he leaves.
  for (auto& [id, held] : SaveRecords(luggage)) {
    if (id == friendsNode->dataId || held->DefaultLocationId != sceneId) continue;
    HierarchyHelper::RemoveItemFromHierarchy(friendsNode, id, luggage, false);
    AddOrphinData(held);
  }
}

void SaveDatabase::MoveIn(int sceneId, const Tree& friendsNode, const SaveRecords& luggage) {
  for (auto& [id, record] : luggage) {
    // `LocationId` must agree with the place under which the record is stored, because other
    // methods look for the record by it.
    record->LocationId = sceneId;
    ItemData[sceneId][id] = record;
  }
  // The friend's node brings everything that he still holds, so only this one node joins the root.
  // The place must have a tree; BringFriendsHome() checks that.
  GetSceneHierarchyData(sceneId)->children->push_back({friendsNode, {}});
}

bool SaveDatabase::HidesMonster(int sceneId, const std::set<AnimalType>& hideThere) const {
  const auto place = ItemData.find(sceneId);
  // First looks at who is in the place now. The monsters in `hideThere` matter only if none is
  // hidden among these records.
  if (place != ItemData.end() && std::ranges::any_of(place->second, [](auto& entry) {
        const auto* one = AsAnimal(entry.second);
        return one && one->IsHidden && AnimalCategoryFilter::IsMonster(one->animalType);
      }))
    return true;
  // A listed monster will still come if he is in no place, or if he is elsewhere and was never
  // moved, the same condition by which FindFriendsToBringHome() fetches friends. One who is
  // already here and isn't hidden has been found, so he doesn't count.
  return std::ranges::any_of(hideThere, [&](AnimalType type) {
    const Record record = FindFriend(type);
    return !record || (AnimalData.at(type).CurrentSceneID != sceneId && !WasMoved(*AsAnimal(record)));
  });
}

SaveDatabase::FriendState SaveDatabase::StateOf(AnimalType type) const {
  const Record record = FindFriend(type);
  // A friend in no place has usage 0 and no things.
  if (!record) return {};
  const auto& [id, scene] = AnimalData.at(type);
  const Tree node = HierarchyHelper::GetHierarchyFromId(GetSceneHierarchyData(scene), id);
  // If the tree has no node for the friend, a bare one describes him without things.
  return {AsAnimal(record)->usage, SavedThings(node ? *node : Core::HierarchyData(id), ItemData.at(scene))};
}

SaveDatabase::FriendStates SaveDatabase::StateOfFriends() const {
  FriendStates all;
  // A listed friend whose record is missing also gets an entry, with the default state.
  for (auto& [type, _] : AnimalData) all[type] = StateOf(type);
  return all;
}

void SaveDatabase::KeepEachFriendOnce() {
  // Collects the friends first, since the loop below erases from the maps. The shared pointers
  // keep each record alive after its removal.
  std::vector<std::pair<int, Record>> all;
  for (auto& [scene, records] : ItemData) for (auto& [_, record] : records) if (AsAnimal(record)) all.emplace_back(scene, record);
  // Drops entries that point to no record. Otherwise the loop below would take a friend's only
  // copy for a duplicate and remove it.
  std::erase_if(AnimalData, [&](auto& entry) {
    return std::ranges::none_of(all, [&](auto& one) {
      return one.first == entry.second.CurrentSceneID && one.second->UniqueId == entry.second.UniqueDataID;
    });
  });
  for (auto& [scene, record] : all) {
    const AnimalType type = AsAnimal(record)->animalType;
    // try_emplace() leaves an existing entry as it is. For an unlisted friend, the copy in the
    // lowest place number is registered. Example: with copies in 3 and 8 and no entry, the one in
    // 3 stays. If the entry names 8, the one in 3 goes.
    const auto& known = AnimalData.try_emplace(type, record->UniqueId, scene).first->second;
    if (known.UniqueDataID == record->UniqueId && known.CurrentSceneID == scene) continue;
    Log::Warning("The save contains " + NameOf(type) + " twice. One copy is removed from " + PlaceName(scene) + ".");
    HierarchyHelper::RemoveItemFromHierarchy(GetSceneHierarchyData(scene), record->UniqueId, ItemData[scene], false);
    ItemData[scene].erase(record->UniqueId);
  }
  // Runs last, when `AnimalData` is final. An orphan goes if he already has a place or if an
  // earlier orphan is the same friend.
  std::set<AnimalType> waiting;
  for (auto& [_, orphans] : OrphanItems)
    std::erase_if(orphans, [&](auto& record) {
      const AnimalSaveData* animal = AsAnimal(record);
      return animal && (AnimalData.contains(animal->animalType) || !waiting.insert(animal->animalType).second);
    });
}

/// Moves a friend from the dock's records back to his place, `home`, with the things that he holds now.
void SaveDatabase::MoveAnimalBackFromDock(const Record& data, int home) {
  const std::string id = data->UniqueId;
  const Tree dock = GetSceneHierarchyData(0), tree = GetSceneHierarchyData(home);
  SaveRecords &docked = ItemData[0], &records = ItemData[home];

  const Tree seat = HierarchyHelper::GetHierarchyFromId(tree, id);
  // Noted before AddHierarchy() marks the place.
  const bool wasChanged = changedScenes.contains(home);
  // What the friend had in his place before. Example: he held a cup there and now holds a ball.
  // `before` has the cup and `now` the ball. The ball is added, and the cup's record goes unless
  // the new tree still contains it.
  SaveRecords before;
  HierarchyHelper::GetSaveDataFromHierarchy(seat, records, before);
  // The position in the dock means nothing in his own place, so he takes over that of his old
  // record.
  if (const auto old = records.find(id); old != records.end())
    if (auto* item = dynamic_cast<ItemSaveData*>(old->second.get())) AsAnimal(data)->Position = item->Position;
  records[id] = data;

  Tree node = HierarchyHelper::GetHierarchyFromId(dock, id);
  if (!node) node = std::make_shared<Core::HierarchyData>(id);
  SaveRecords now;
  HierarchyHelper::GetSaveDataFromHierarchy(node, docked, now);
  // `now` already has the records, so they can leave the dock.
  HierarchyHelper::RemoveItemFromHierarchy(dock, id, docked, true);
  docked.erase(id);
  for (auto& [heldId, record] : now) {
    record->LocationId = home;
    records[heldId] = record;
  }
  data->LocationId = home;

  // If the friend still has a node in his place, the new one takes its position in the tree.
  // Otherwise he joins the root, which is created if the place has no tree.
  if (seat) {
    AddHierarchy(HierarchyHelper::UpdateItemFromHierarchy(tree, id, node));
  } else {
    const Tree root = tree ? tree : std::make_shared<Core::HierarchyData>(std::to_string(home));
    if (!root->children) root->children.emplace();
    root->children->push_back({node, 0});
    AddHierarchy(root);
  }
  // Removes the records of things that the friend held before, unless they are still somewhere in this place.
  for (auto& [heldId, _] : before)
    if (!HierarchyHelper::GetHierarchyFromId(GetSceneHierarchyData(home), heldId)) records.erase(heldId);
  // AddHierarchy() has marked the place as changed. With this mark, it could overwrite another edition's newer version.
  if (!wasChanged) changedScenes.erase(home);
}

void SaveDatabase::AddPortalData(const std::vector<PortalData>& dataList) {
  const KeepUnread keep(*this);
  for (auto& trip : dataList) {
    if (!trip.targetAnimal) continue;
    const int target = trip.targetSceneId;
    std::vector<Record> travellers;
    // Builds the node from the live object and fills `travellers` with the records of the friend
    // and what he holds.
    const Tree node = HierarchyHelper::SaveHierarchy(*trip.targetAnimal, travellers);

    // A place that isn't in the save yet must first get its default content. Otherwise it would
    // consist only of the traveller.
    if (!HasScene(target)) InsertScene(target, *SaveDataManager::LoadDefaultData(false));
    Tree tree = GetSceneHierarchyData(target);
    if (!tree) tree = std::make_shared<Core::HierarchyData>(std::to_string(target));
    Tree arrival = HierarchyHelper::GetHierarchyFromId(tree, trip.targetSceneAreaID);
    // If the tree doesn't contain the arrival area, the friend arrives at the root.
    if (!arrival) arrival = tree;
    if (!arrival->children) arrival->children.emplace();
    // Takes out an older node of the friend before the new one is added, so that he isn't in the
    // tree twice.
    HierarchyHelper::RemoveItemFromHierarchy(tree, node->dataId, ItemData[target], true);
    arrival->children->push_back({node, 0});
    AddHierarchy(tree);

    for (auto& record : travellers) {
      // Must read the old `LocationId` before it is overwritten below. Only things are removed
      // here; ProcessAnimalData() takes friends out of their former places.
      if (!AsAnimal(record) && record->LocationId != target)
        HierarchyHelper::RemoveItemFromHierarchy(GetSceneHierarchyData(record->LocationId), record->UniqueId,
                                                 ItemData[record->LocationId], true);
      record->LocationId = target;
      if (auto* one = AsAnimal(record)) one->usage = std::max(one->usage, 1);  // marks him as moved: the child sent him to another place
      AddData(record);
    }
    // A separate loop, so that all records are in the target place before any friend is taken out
    // of his old one.
    for (auto& record : travellers) ProcessAnimalData(record);
  }
}

// The friends stay where they are: neither `AnimalData` nor their places change. `tree` is new,
// but the friends' nodes in it are those of their own places.
void SaveDatabase::GetDockData(SaveRecords& records, Tree& tree, int sceneId) {
  records.clear();
  tree = std::make_shared<Core::HierarchyData>("0");
  for (auto& [type, where] : AnimalData) {
    if (where.CurrentSceneID == sceneId) continue;
    const SaveRecords* there = Records(where.CurrentSceneID);
    // The empty iterator is only a filler for a place without records. The test below checks
    // `there` first and so never compares it.
    const auto at = there ? there->find(where.UniqueDataID) : SaveRecords::const_iterator();
    if (!there || at == there->end() || !AsAnimal(at->second)) {
      Log::Error("Cannot find animalData for animal  " + NameOf(type) + " in scene " + PlaceName(where.CurrentSceneID) +
                 ", please re-save the default data of this scene.");
      continue;
    }
    Tree node = HierarchyHelper::GetHierarchyFromId(GetSceneHierarchyData(where.CurrentSceneID), where.UniqueDataID);
    if (node) {
      HierarchyHelper::GetSaveDataFromHierarchy(node, *there, records);
    } else {
      Log::Error("Cannot find hierarchyData for animal with ID: " + NameOf(type) +
                 ", probably the game in which animal was located got deleted. If this is default save data, please resave "
                 "all scenes and make sure the animals are saved properly. Continuing by adding orphan animals into dock");
      // The friend still appears in the dock, but without things, as only the tree knows what he
      // holds.
      node = std::make_shared<Core::HierarchyData>(where.UniqueDataID);
      records[where.UniqueDataID] = at->second;
    }
    tree->children->push_back({node, 0});
  }
}

}  // namespace QX::Vesk::Core
