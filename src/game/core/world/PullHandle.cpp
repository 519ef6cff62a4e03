#include "game/core/world/PullHandle.h"

#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Collider2D.h"
#include "game/core/world/CameraDragBlocker.h"

namespace QX::Vesk::Core {

void PullHandle::Describe(Description& d) {
  Component::Describe(d);
  d("alsoPortrait", alsoPortrait);
}

void PullHandle::Start() {
  Update();
  auto* receiver = Get<QXRaycastReceiver>();
  if (!receiver) return Log::Error("PullHandle: " + Path() + " needs a QXRaycastReceiver on the same object");
  receiver->OnTouch.AddOnce(this, &PullHandle::HandleOnTouch);
}

/// If `alsoPortrait` is false, switches pulling off while the screen is in portrait format.
void PullHandle::Update() {
  const auto* view = Camera::Main();
  const bool canBePulled = alsoPortrait || !view || view->Aspect() >= 1;
  if (canBePulled == bool(blocker)) return;
  if (canBePulled) {
    blocker = Owner().Add<CameraDragBlocker>();
  } else {
    Destroy(blocker);
    LetGo();
  }
}

void PullHandle::OnDestroy() { LetGo(); }

void PullHandle::HandleOnTouch(QXRaycastHit hit) {
  if (!hit.touch || !blocker) return;
  LetGo();
  held = hit;
  QXInput::Instance().OnTouching.AddOnce(this, &PullHandle::HandleOnTouching);
}

void PullHandle::HandleOnTouching(QXTouch* touch) {
  if (touch != held.touch) return;
  if (touch->raycastReceiver != held.raycastReceiver) return LetGo();  // the QXTouch was reused for another finger
  if (touch->HasStayed() && !HasLeft(*touch)) return;
  const QXRaycastHit pulled = held;
  LetGo();
  if (auto* receiver = Get<QXRaycastReceiver>(); receiver && receiver->Enabled()) receiver->OnReceiverTouchAndRelease(pulled);
}

/// True if the finger has left the handle. Even a short movement then counts as a pull, as it can no longer end as a tap.
bool PullHandle::HasLeft(const QXTouch& touch) const {
  constexpr float trembling = 0.01f;  // share of the screen's width that a resting finger may move
  const auto* stick = Get<Collider2D>();
  const Camera* view = held.camera ? held.camera.Get() : Camera::Main();
  return stick && view && Distance(touch.startPosition, touch.touchPosition) > trembling * static_cast<float>(Screen::Width()) &&
         !stick->Contains(view->ScreenToWorld(Vec3(touch.touchPosition)).XY());
}

void PullHandle::LetGo() {
  held = {};
  QXInput::Instance().OnTouching.Remove(this, &PullHandle::HandleOnTouching);
}

}  // namespace QX::Vesk::Core
