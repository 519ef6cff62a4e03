#pragma once
#include <map>
#include <string>
#include <vector>

#include "game/core/scenes/ids/SceneUidContainer.h"

namespace QX::Vesk::Core {

/// Finds the static ids and the doors of every place. A `sceneId` is the id of a place, such as 10100.
class SceneUidHelper : public Component {
  DESCRIBED(SceneUidHelper, Component, "QX.Vesk.Core.SceneUidHelper")
 public:
  std::vector<Ref<SceneUidContainer>> uidContainers;  ///< at most one for each place

  SceneUidContainer* GetUidContainer(int sceneId);
  /// Returns a new id. Logs an error if the place has no container.
  std::string GetUid(int sceneId);
  void ReturnUid(int sceneId, const std::string& uid);
  bool IsUidValid(int sceneId, const std::string& uid);
  void CleanUpUids(int sceneId, const std::vector<std::string>& uidsInUse);
  void TryAddDoorFlag(const std::string& uid, int currentSceneID, int targetSceneID, const std::string& name);
  /// Finds the door of the target place that leads back to the current one, and sets `uid` to its id. False if there is none.
  bool TryGetDoorAreaUID(int currentSceneID, int targetSceneID, std::string& uid);

 private:
  SceneUidContainer* GetContainerOrLogError(int sceneId);  // returns null and logs an error if the place has none
  std::map<int, Ref<SceneUidContainer>> uidContainersLookUp;
};

}  // namespace QX::Vesk::Core
