/*
 * Keeps the static ids of one place, and a list of doors that refer to such ids. `GetUid` records
 * each id it creates, and a door is accepted only if its id is already recorded. Cleaning up drops
 * an unused id together with its door entry.
 */
#include "game/core/scenes/ids/SceneUidContainer.h"

#include <algorithm>

#include "engine/data/Log.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/ids/UniqueIDGenerator.h"

namespace QX::Vesk::Core {

void DoorAreaID::Describe(Description& d) { d("Name", Name)("UID", UID)("TargetSceneID", TargetSceneID); }

void SceneUidContainer::Describe(Description& d) {
  Component::Describe(d);
  d("sceneId", sceneId)("uids", uids)("doorAreaIDs", doorAreaIDs);
}

std::string SceneUidContainer::GetUid() {
  std::string uid;
  // Repeats until the id is new to this container; other containers aren't compared.
  do uid = SaveDataHelper::CreateStaticID(UniqueIDGenerator::GenerateID());
  while (HasUid(uid));
  uids.push_back(uid);
  return uid;
}

bool SceneUidContainer::HasUid(const std::string& uid) const { return std::ranges::find(uids, uid) != uids.end(); }

// Ignores an id that isn't in the list.
void SceneUidContainer::ReturnUid(const std::string& uid) {
  if (const auto at = std::ranges::find(uids, uid); at != uids.end()) uids.erase(at);
}

void SceneUidContainer::CleanUpUids(const std::vector<std::string>& uidsInUse) {
  // Runs backwards, so that erasing an element doesn't shift those still to be visited.
  for (size_t i = uids.size(); i-- > 0;) {
    if (std::ranges::find(uidsInUse, uids[i]) != uidsInUse.end()) continue;
    Log::Warning("Removing uid from " + std::to_string(sceneId) + " container. Uid: " + uids[i]);
    TryCleanIdFromDoorList(uids[i]);
    uids.erase(uids.begin() + static_cast<std::ptrdiff_t>(i));
  }
}

void SceneUidContainer::TryCleanIdFromDoorList(const std::string& uid) {
  std::erase_if(doorAreaIDs, [&](auto& door) { return door.UID == uid; });
}

void SceneUidContainer::TryAddDoorFlag(const std::string& uid, int targetSceneID, const std::string& name) {
  const std::string who = "SceneUidContainer(" + Name() + "): ";
  if (!HasUid(uid)) return Log::Info(who + "does not contain uid " + uid);
  // Removes the id's earlier entry first, so adding a door again replaces its name and target
  // instead of duplicating it.
  TryCleanIdFromDoorList(uid);
  doorAreaIDs.push_back({name, uid, targetSceneID});
  Log::Info(who + "add uid " + uid + " into doorAreaIDs");
}

bool SceneUidContainer::TryGetDoorAreaUID(int targetSceneID, std::string& uid) const {
  const auto at = std::ranges::find(doorAreaIDs, targetSceneID, &DoorAreaID::TargetSceneID);
  // The first door with this target wins. `uid` is overwritten even on failure, and a door with an
  // empty id counts as not found.
  uid = at == doorAreaIDs.end() ? "" : at->UID;
  return !uid.empty();
}

}  // namespace QX::Vesk::Core
