/*
 * Opens and shuts a small door by swapping two animations and two optional colliders. Toggle flips
 * the state and then locks itself through canInteract until OnAnimationComplete runs, so calls
 * made in between are lost. It also sets the state of the area behind the door.
 */
#include "game/content/Quorra/PetStore/PetShopSmallDoorAnimation.h"

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {

void PetShopSmallDoorAnimation::Describe(Description& d) {
  Component::Describe(d);
  d("blockToggleIfOccuped", blockToggleIfOccuped)("isOpen", isOpen)("openCollider", openCollider)("closedCollider", closedCollider);
  d("openAnimation", openAnimation)("closedAnimation", closedAnimation)("AutoToggle", AutoToggle)("areaToDisable", areaToDisable);
  d("canInteract", canInteract)("Toggle", &PetShopSmallDoorAnimation::Toggle);
}

void PetShopSmallDoorAnimation::Start() {
  if (!AutoToggle) return;
  // Toggle flips isOpen, so flipping it beforehand makes the door end in the configured state:
  // true becomes false here and true again in Toggle.
  isOpen = !isOpen;
  Toggle();
}

void PetShopSmallDoorAnimation::Toggle() {
  const bool occupied = areaToDisable && !areaToDisable->PossessedObjects().empty();
  if (!canInteract || (blockToggleIfOccuped && occupied)) return;
  isOpen = !isOpen;
  if (openCollider) openCollider->SetActive(isOpen);
  if (closedCollider) closedCollider->SetActive(!isOpen);
  openAnimation->Owner().SetActive(isOpen);
  closedAnimation->Owner().SetActive(!isOpen);
  auto* shown = (isOpen ? openAnimation : closedAnimation).Get();
  canInteract = false;
  // Listens before the restart, so that even an immediate completion is noticed. Without that
  // call, canInteract would stay false and the door would be stuck.
  shown->OnComplete.AddOnce(this, &PetShopSmallDoorAnimation::OnAnimationComplete);
  shown->Restart();
  // The area becomes InActive only if the door is shut with something behind it; an empty one
  // stays Active.
  if (areaToDisable) areaToDisable->ToggleArea(!isOpen && occupied ? ObjectState::InActive : ObjectState::Active, true);
  ThingOrPlaceSounds::Play(Owner().GetAbove<ItemDraggable>(), isOpen ? openSound : closeSound, Owner());
}

void PetShopSmallDoorAnimation::OnAnimationComplete(OstrelSVGAnimator* animator) {
  animator->OnComplete.Remove(this, &PetShopSmallDoorAnimation::OnAnimationComplete);
  canInteract = true;
}

}  // namespace QX::Vesk::Quorra
