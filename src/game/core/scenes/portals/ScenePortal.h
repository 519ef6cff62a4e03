#pragma once
#include <string>
#include <vector>

#include "game/core/scenes/PortalData.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// Leads to another place. The view there starts at the portal that leads back, which has the same `sceneIDSuffix`.
class ScenePortal : public SaveableObjectStatic {
  DESCRIBED(ScenePortal, SaveableObjectStatic, "QX.Vesk.Core.ScenePortal")
 public:
  int targetSceneID = 0;           ///< id of the other place, such as 10100
  int sceneIDSuffix = 0;           ///< distinguishes portals between the same two places; only its last two digits count
  Ref<SceneObject> landPoint;      ///< friends are put down here when they arrive or can't go through
  bool cameraFocusWhenUsePortal = true;
  static inline int SwitchScenePortalID = -1;  ///< sum of the last place's id and the used portal's `sceneIDSuffix`

  int TargetSceneID() const { return targetSceneID; }

  void Initialize() override;
  void RefreshStaticID(bool force) override;
  int GetSceneIDWithSuffix(int sceneID) const { return sceneID + sceneIDSuffix % 100; }
  /// Returns the unique id of the target place's portal that leads back here. Empty if there is none.
  std::string TryGetTargetSceneAreaID();
  PortalData GetPortalData(ItemDraggable* animal);

  /// While a scene is loading, or if this edition lacks the target place, puts the friend down at this portal and returns false.
  bool SwitchScene(ItemDraggable* animal, ActionAreaAttach* area) { return SwitchScene(GetPortalData(animal), area); }
  bool SwitchScene(const PortalData& data, ActionAreaAttach* area);
  void SwitchScene(const std::vector<PortalData>& travellers);

  void MarkUsePortal();
  static void ClearUsePortalMark() { SwitchScenePortalID = -1; }
  void TryAddDoorAreaID() {}

 protected:
  ScenePortal() = default;

 protected:
  bool LeadsSomewhere() const;

 private:
  void CheckCameraInitPosition();
  void FocusCameraOnMe();
  Routine Land(Ref<ItemDraggable> animal, Ref<ActionAreaAttach> area);
};

}  // namespace QX::Vesk::Core
