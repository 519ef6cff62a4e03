/*
 * Slides the parts of a door between two reference positions. Each helper runs one tween and
 * raises its event at start and arrival, and the door turns that into canInteract.
 */
#include "game/core/scenes/portals/SceneDoorByTweener.h"

namespace QX::Vesk::Core {

void SceneDoorByTweener::DoorTweenerHelper::Describe(Description& d) {
  d("door", door)("openReference", openReference)("closeReference", closeReference)("duration", duration)("ease", ease);
}

void SceneDoorByTweener::DoorTweenerHelper::MoveTo(SceneObject* reference) {
  // Stops a slide that is still running, so that two tweens don't pull the same part to different
  // places.
  TryKillTweener();
  if (!door || !reference) return;
  // The callbacks keep a plain pointer to this helper, so `doors` must not be resized while a part
  // moves.
  doorTweener = tween::MoveLocal(door, reference->LocalPosition(), duration)
                    .SetEase(ease)
                    .OnStart([this] { OnCompleteTweener(false); })
                    .OnComplete([this] { OnCompleteTweener(true); });
}

void SceneDoorByTweener::Describe(Description& d) {
  SceneDoorBase::Describe(d);
  d("doors", doors);
}

void SceneDoorByTweener::Initialize() {
  SceneDoorBase::Initialize();
  for (auto& helper : doors) helper.OnCompleteTweener.AddOnce(this, &SceneDoorByTweener::OnCompleteTweener);
}

void SceneDoorByTweener::ToggleDoorVisual(bool on) {
  for (auto& helper : doors) on ? helper.Open() : helper.Close();
}

void SceneDoorByTweener::OnDestroy() {
  SceneDoorBase::OnDestroy();
  for (auto& helper : doors) helper.TryKillTweener();
}

}  // namespace QX::Vesk::Core
