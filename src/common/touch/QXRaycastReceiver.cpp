#include "common/touch/QXRaycastReceiver.h"

#include "common/touch/QXInput.h"
#include "engine/data/Log.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics3D.h"
#include "engine/time/Time.h"

namespace QXCommon {
namespace {

constexpr double Together = 0.1;  // two fingertips that come down within this many seconds count as one touch; drumming is slower

/// True if this fingertip came down together with another. `hit` may have no finger if other code has created it.
bool JoinsAnother(const QXRaycastHit& hit) { return hit.touch && hit.touch->joinsAnother; }

}  // namespace

void QXRaycastReceiver::Awake() {
  if (!Get<Collider3D>() && !Get<Collider2D>()) Log::Error("Raycast receiver: " + Name() + " needs a collider");
}

void QXRaycastReceiver::OnReceiverTouch(const QXRaycastHit& hit) {
  if (QXTouch* touch = hit.touch) {
    const bool isFirstStillThere = firstFinger != touch->fingerId && QXInput::GetTouch(firstFinger);
    if (isFirstStillThere && Time::Now() - touchedAt < Together) touch->joinsAnother = true;
    else firstFinger = touch->fingerId, touchedAt = Time::Now();
  }
  OnFinger(hit);
  if (!JoinsAnother(hit)) OnTouch(hit);
}

void QXRaycastReceiver::OnReceiverTouchAndRelease(const QXRaycastHit& hit) {
  if (!JoinsAnother(hit)) OnTouchAndRelease(hit);
}

}  // namespace QXCommon
