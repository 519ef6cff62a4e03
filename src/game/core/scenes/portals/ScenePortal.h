#pragma once
#include <string>
#include <vector>

#include "game/core/scenes/PortalData.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;

/// A way out of a place. Its counterpart in the other place, which has the same suffix and leads back here,
/// brings the camera to itself on arrival.
class ScenePortal : public SaveableObjectStatic {
  DESCRIBED(ScenePortal, SaveableObjectStatic, "QX.Vesk.Core.ScenePortal")
 public:
  int targetSceneID = 0;           ///< location id
  int sceneIDSuffix = 0;           ///< tells several ways between the same two places apart; its last two digits count
  Ref<SceneObject> landPoint;      ///< where a character lands who can't pass
  bool cameraFocusWhenUsePortal = true;
  static inline int SwitchScenePortalID = -1;  ///< the place last left through a portal, with the suffix

  int TargetSceneID() const { return targetSceneID; }

  void Initialize() override;
  void RefreshStaticID(bool force) override;
  int GetSceneIDWithSuffix(int sceneID) const { return sceneID + sceneIDSuffix % 100; }
  /// The area of the target place that receives who comes from here; empty when there is none.
  std::string TryGetTargetSceneAreaID();
  PortalData GetPortalData(ItemDraggable* animal);

  /// False while another trip is under way, and for a place that isn't built yet: the character then lands back
  /// in this one.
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
