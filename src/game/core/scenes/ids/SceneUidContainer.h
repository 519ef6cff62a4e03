#pragma once
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// Where an area of a place leads to, so that who comes from there can be put on it.
struct DoorAreaID {
  std::string Name;
  std::string UID;          ///< of the area
  int TargetSceneID = 0;    ///< location, perhaps plus the number of one of several doors
  void Describe(Description& d);
};

/// The static ids of one place and the doors among them. Authored with the place; what is drawn while playing
/// is not kept.
class SceneUidContainer : public Component {
  DESCRIBED(SceneUidContainer, Component, "QX.Vesk.Core.SceneUidContainer")
 public:
  std::vector<std::string> uids;
  std::vector<DoorAreaID> doorAreaIDs;

  int SceneID() const { return sceneId; }
  void SetSceneID(int id) { sceneId = id; }

  std::string GetUid();  ///< a new one
  bool HasUid(const std::string& uid) const;
  void ReturnUid(const std::string& uid);
  void CleanUpUids(const std::vector<std::string>& uidsInUse);
  void TryCleanIdFromDoorList(const std::string& uid);
  void TryAddDoorFlag(const std::string& uid, int targetSceneID, const std::string& name);
  bool TryGetDoorAreaUID(int targetSceneID, std::string& uid) const;
  void SaveEditorChanges() {}

 private:
  int sceneId = 0;
};

}  // namespace QX::Vesk::Core
