#include "game/core/items/FloatingBehaviours.h"

#include <algorithm>
#include <cmath>

#include "engine/time/Time.h"

namespace QX::Vesk::Core {

void WaveBehaviour::SetTransform(SceneObject* to) {
  myTransform = to;
  if (to) originalPosition = to->LocalPosition();
}

void WaveBehaviour::Update() {
  if (!myTransform) return;
  const Vec3 now = myTransform->LocalPosition();
  const double phase = now.x / WAVE_LENGTH - Time::Now() / WAVE_CYCLE;
  const Vec3 way = originalPosition + Vec3{0, static_cast<float>(std::sin(phase)) * WAVE_HEIGHT} - now;
  // At most 1 unit per second: a thing that is far from its wave glides there.
  myTransform->SetLocalPosition(now + way * std::min(1.0f, Time::Delta() / std::max(way.Length(), 1e-6f)));
}

void WaveBehaviour::Reset() {
  if (myTransform) myTransform->SetLocalPosition(originalPosition);
}

}  // namespace QX::Vesk::Core
