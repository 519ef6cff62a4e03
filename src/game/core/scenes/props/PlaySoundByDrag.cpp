/*
 * Starts a sound with the drag, sets its volume from the movement in each step, and stops it when
 * the drag ends. An empty soundId means that no drag is going on, and Update() then does nothing.
 */
#include "game/core/scenes/props/PlaySoundByDrag.h"

#include "common/sound/SoundPlayer.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Core {

const EnumInfo& EnumOf(PlaySoundByDrag::TriggerType) {
  static const EnumInfo info("TriggerType", {{"Move", 0}, {"Rotate", 1}});
  return info;
}

void PlaySoundByDrag::Describe(Description& d) {
  Component::Describe(d);
  d("type", type)("soundName", soundName)("drag", drag);
}

void PlaySoundByDrag::Start() {
  if (!drag) drag = Owner().GetBelow<QXDrag2D>();
  if (!drag) return;
  drag->OnDragStart.AddOnce(this, &PlaySoundByDrag::HandleOnDragStart);
  drag->OnDragEnd.AddOnce(this, &PlaySoundByDrag::HandleOnDragEnd);
}

Vec3 PlaySoundByDrag::Current() const {
  return type == TriggerType::Move ? drag->Position() : drag->Owner().Rotation().ToEuler();
}

void PlaySoundByDrag::HandleOnDragStart() {
  // A second start would overwrite the id, and the first sound could no longer be stopped.
  if (soundId) return;
  soundId = PlaceSounds::Play(soundName, Owner());
  // Otherwise the first step would measure the way from where the last drag ended.
  previous = Current();
}

void PlaySoundByDrag::HandleOnDragEnd() {
  if (soundId) PlaceSounds::Stop(*soundId);
  soundId = {};
}

void PlaySoundByDrag::Update() {
  if (!soundId || !drag) return;
  const Vec3 now = Current();
  // Measures change per step, not per second: moving 0.2 units adds 0.2 to the values whose
  // average becomes the volume.
  SetVolume((now - previous).Length());
  previous = now;
}

void PlaySoundByDrag::SetVolume(float volume) {
  dataStatistics.Append(volume);
  auto* sounds = PlaceSounds::Player();
  if (soundId && sounds) sounds->SetVolume(*soundId, dataStatistics.Average(), true);
}

}  // namespace QX::Vesk::Core
