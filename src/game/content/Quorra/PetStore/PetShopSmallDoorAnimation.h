#pragma once
#include "engine/objects/Component.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Core {
class ActionAreaAttach;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// The little door of a carrier or a kennel. Nobody can be taken out of the area behind it while it is shut.
class PetShopSmallDoorAnimation : public Component {
  DESCRIBED(PetShopSmallDoorAnimation, Component, "QX.Vesk.Quorra.PetShopSmallDoorAnimation")
 public:
  static constexpr const char* openSound = "PetCarrier_Door_Open";
  static constexpr const char* closeSound = "PetCarrier_Door_Close";

  bool IsOpen() const { return isOpen; }
  void Toggle();  ///< not while it moves
  void Start() override;

 private:
  void OnAnimationComplete(OstrelSVGAnimator* animator);

  bool blockToggleIfOccuped = false;
  bool isOpen = false;
  Ref<SceneObject> openCollider, closedCollider;  ///< what is touched while it is open, and while it is shut
  Ref<OstrelSVGAnimator> openAnimation, closedAnimation;
  bool AutoToggle = false;  ///< moves into its first position when the place opens
  Ref<ActionAreaAttach> areaToDisable;
  bool canInteract = true;
};

}  // namespace QX::Vesk::Quorra
