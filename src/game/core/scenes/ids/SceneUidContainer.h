#pragma once
#include <string>
#include <vector>

#include "engine/objects/Component.h"
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// A door of a place. Friends who come from the place behind it arrive at this door.
struct DoorAreaID {
  std::string Name;
  std::string UID;
  int TargetSceneID = 0;    ///< 10102 if the door leads to place 10100 and its `sceneIDSuffix` is 2
  void Describe(Description& d);
};

/// Lists the doors of one place, and ids of furniture. The doors and their ids are from templates/places/Doors.json. Other objects
/// add their ids if they have a `uidHelper`.
class SceneUidContainer : public Component {
  DESCRIBED(SceneUidContainer, Component, "QX.Vesk.Core.SceneUidContainer")
 public:
  std::vector<std::string> uids;
  std::vector<DoorAreaID> doorAreaIDs;

  int SceneID() const { return sceneId; }
  void SetSceneID(int id) { sceneId = id; }

  std::string GetUid();  ///< adds a new id to `uids` and returns it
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
