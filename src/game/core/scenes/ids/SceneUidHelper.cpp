/*
 * Passes requests about ids and doors to the container of the place concerned. Every request first
 * finds that container through `GetUidContainer`, which remembers its hits in a map. If there is
 * no container, an error is logged and the request ends with a harmless result instead of a crash.
 */
#include "game/core/scenes/ids/SceneUidHelper.h"

#include "engine/data/Log.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/ids/UniqueIDGenerator.h"

namespace QX::Vesk::Core {

void SceneUidHelper::Describe(Description& d) {
  Component::Describe(d);
  d("uidContainers", uidContainers);
}

SceneUidContainer* SceneUidHelper::GetUidContainer(int sceneId) {
  // A remembered reference may have become null; the list is then searched again and the entry
  // replaced.
  if (const auto at = uidContainersLookUp.find(sceneId); at != uidContainersLookUp.end() && at->second) return at->second;
  for (auto& container : uidContainers) {
    if (!container || container->SceneID() != sceneId) continue;
    uidContainersLookUp[sceneId] = container;
    return container;
  }
  // A miss isn't remembered, so a container that is added later will still be found.
  return nullptr;
}

SceneUidContainer* SceneUidHelper::GetContainerOrLogError(int sceneId) {
  SceneUidContainer* container = GetUidContainer(sceneId);
  if (!container) Log::Error("SceneUidHelper: there is no list of ids for the place " + std::to_string(sceneId));
  return container;
}

std::string SceneUidHelper::GetUid(int sceneId) {
  SceneUidContainer* container = GetContainerOrLogError(sceneId);
  // Without a container the caller still gets an "S-" id, but it is recorded nowhere, so
  // `IsUidValid` won't accept it.
  return container ? container->GetUid() : SaveDataHelper::CreateStaticID(UniqueIDGenerator::GenerateID());
}

void SceneUidHelper::ReturnUid(int sceneId, const std::string& uid) {
  if (auto* container = GetContainerOrLogError(sceneId)) container->ReturnUid(uid);
}

bool SceneUidHelper::IsUidValid(int sceneId, const std::string& uid) {
  auto* container = GetContainerOrLogError(sceneId);
  return container && container->HasUid(uid);
}

void SceneUidHelper::CleanUpUids(int sceneId, const std::vector<std::string>& uidsInUse) {
  if (auto* container = GetContainerOrLogError(sceneId)) container->CleanUpUids(uidsInUse);
}

void SceneUidHelper::TryAddDoorFlag(const std::string& uid, int currentSceneID, int targetSceneID, const std::string& name) {
  if (auto* container = GetContainerOrLogError(currentSceneID)) container->TryAddDoorFlag(uid, targetSceneID, name);
}

bool SceneUidHelper::TryGetDoorAreaUID(int currentSceneID, int targetSceneID, std::string& uid) {
  // Makes sure that no old value remains in `uid` if the container is missing.
  uid.clear();
  auto* container = GetContainerOrLogError(targetSceneID);
  // The roles are swapped on purpose: on the way from 10100 to 10200, this searches the doors of
  // 10200 for one whose target is 10100.
  return container && container->TryGetDoorAreaUID(currentSceneID, uid);
}

}  // namespace QX::Vesk::Core
