#pragma once
#include <map>
#include <string>
#include <vector>

#include "game/core/scenes/ids/SceneUidContainer.h"

namespace QX::Vesk::Core {

/// Finds the static ids and doors of every place. Places are named by their location id.
class SceneUidHelper : public Component {
  DESCRIBED(SceneUidHelper, Component, "QX.Vesk.Core.SceneUidHelper")
 public:
  std::vector<Ref<SceneUidContainer>> uidContainers;  ///< one a place

  SceneUidContainer* GetUidContainer(int sceneId);
  /// A new id. A place without a container still gets one, with an error in the log.
  std::string GetUid(int sceneId);
  void ReturnUid(int sceneId, const std::string& uid);
  bool IsUidValid(int sceneId, const std::string& uid);
  void CleanUpUids(int sceneId, const std::vector<std::string>& uidsInUse);
  void TryAddDoorFlag(const std::string& uid, int currentSceneID, int targetSceneID, const std::string& name);
  /// The area of the target place that leads back to the current one.
  bool TryGetDoorAreaUID(int currentSceneID, int targetSceneID, std::string& uid);

 private:
  SceneUidContainer* Existing(int sceneId);  // logs when there is none
  std::map<int, Ref<SceneUidContainer>> uidContainersLookUp;
};

}  // namespace QX::Vesk::Core
