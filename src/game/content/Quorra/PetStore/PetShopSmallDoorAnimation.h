#pragma once
#include "engine/objects/Component.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Core {
class ActionAreaAttach;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// The small door of a pet carrier or cat house. While it is shut, no pet can be taken out.
class PetShopSmallDoorAnimation : public Component {
  DESCRIBED(PetShopSmallDoorAnimation, Component, "QX.Vesk.Quorra.PetShopSmallDoorAnimation")
 public:
  static constexpr const char* openSound = "PetCarrier_Door_Open";
  static constexpr const char* closeSound = "PetCarrier_Door_Close";

  bool IsOpen() const { return isOpen; }
  void Toggle();  ///< does nothing while the door moves
  void Start() override;

 private:
  void OnAnimationComplete(OstrelSVGAnimator* animator);

  bool blockToggleIfOccuped = false;
  bool isOpen = false;
  Ref<SceneObject> openCollider, closedCollider;  ///< may be null
  Ref<OstrelSVGAnimator> openAnimation, closedAnimation;
  bool AutoToggle = false;  ///< true: when the place opens, the door moves to the state in `isOpen`
  Ref<ActionAreaAttach> areaToDisable;
  bool canInteract = true;
};

}  // namespace QX::Vesk::Quorra
