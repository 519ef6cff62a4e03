/*
 * Passes a touch from the receiver on to OnButtonTouched if CanPress allows it at that moment.
 * Initialize has to run first, since it makes the subscription, and it needs buttonReceiver to be
 * set. A refused touch is dropped, not kept for later.
 */
#include "game/core/scenes/title/StartScenePlayButton.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/QXParentsLockManager.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/physics/Collider2D.h"
#include "game/core/scenes/VeskLoader.h"

namespace QX::Vesk::Core {

void StartScenePlayButton::Describe(Description& d) {
  Component::Describe(d);
  d("buttonReceiver", buttonReceiver)("buttonCollider", buttonCollider);
}

void StartScenePlayButton::Initialize() { buttonReceiver->OnTouch.AddOnce(this, &StartScenePlayButton::HandleOnTouch); }
void StartScenePlayButton::EnableButton() { buttonCollider->SetEnabled(true); }
void StartScenePlayButton::DisableButton() { buttonCollider->SetEnabled(false); }

bool StartScenePlayButton::CanPress(const QXRaycastHit& hit) const {
  // A hit may come without a touch, and then it doesn't count as one on the user interface.
  return !VeskLoader::IsLoading() && !QXBase::IsOnScreen() && !QXParentsLockManager::IsActiveAndVisible() &&
         !QXGenericPopupManager::IsShowing() && !(hit.touch && hit.touch->isOverUI);
}

void StartScenePlayButton::HandleOnTouch(const QXRaycastHit& hit) {
  if (CanPress(hit)) OnButtonTouched();
}

}  // namespace QX::Vesk::Core
