#include "common/touch/QXRaycastReceiver.h"

#include "common/touch/QXInput.h"
#include "engine/data/Log.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics3D.h"
#include "engine/time/Time.h"

namespace QXCommon {
namespace {

constexpr double Together = 0.1;  // seconds: two hands that drum are slower

/// Who answers for another one may tell of no finger at all.
bool IsOneMore(const QXRaycastHit& hit) { return hit.touch && hit.touch->joinsAnother; }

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
  if (!IsOneMore(hit)) OnTouch(hit);
}

void QXRaycastReceiver::OnReceiverTouchAndRelease(const QXRaycastHit& hit) {
  if (!IsOneMore(hit)) OnTouchAndRelease(hit);
}

}  // namespace QXCommon
