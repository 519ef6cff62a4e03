#include "common/sound/SoundBackground.h"

#include <algorithm>

#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "engine/drawing/Camera.h"

namespace QXCommon::SoundInternal {
namespace {

// A loop has full volume for InFront seconds, then fades to Soft within Settling seconds. Forgotten seconds after this fade
// began, it fades to Faint within Fading seconds.
constexpr float InFront = 5, Settling = 5, Forgotten = 25, Fading = 15;
constexpr float Soft = 0.3f, Faint = 0.15f, Unasked = 0.13f;  // shares of a sound's own volume; Unasked: if no finger has caused it
constexpr float HeardWithin = 1;  // how far outside the view sounds can be heard, in widths or heights of the view

/// Returns 1 for a point in view. Outside, the value falls with the distance, down to 0.
float Nearness(Vec2 at) {
  const auto* camera = Camera::Main();
  if (!camera) return 1;
  const Rect view = camera->View();
  const float beside = std::max({view.x - at.x, at.x - view.x - view.width, 0.0f}) / view.width;
  const float above = std::max({view.y - at.y, at.y - view.y - view.height, 0.0f}) / view.height;
  return 1 - Clamp01(std::max(beside, above) / HeardWithin);
}

}  // namespace

float SoundBackground::UnaskedVolume(Vec2 at) { return Unasked * Nearness(at); }

bool SoundBackground::IsInUse(const SceneObject& thing) {
  return std::ranges::any_of(QXInput::Touches(), [&](const QXTouch* touch) {
    const auto* under = touch->raycastReceiver.Get();
    return under && (under->Owner().IsBelow(&thing) || thing.IsBelow(&under->Owner()));
  });
}

float SoundBackground::LoopVolume(float secondsOn, Vec2 at, bool isAlone) {
  const float near = Nearness(at);
  if (isAlone && IsInFront(secondsOn)) return std::max(near, Soft);  // the place's music has stopped, so the tune must be heard
  const float behind = secondsOn - (isAlone ? AloneInFront : InFront);
  const float share = behind < Forgotten ? Lerp(1, Soft, Clamp01(behind / Settling)) : Lerp(Soft, Faint, Clamp01((behind - Forgotten) / Fading));
  return near * near * share;
}

}  // namespace QXCommon::SoundInternal
