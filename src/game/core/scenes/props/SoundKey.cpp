/*
 * Plays a sound at the key's own pitch and shows a pressed look while a finger stays on it. Touch
 * events record the current frame and call Press() at the first contact; Update() releases the key
 * in the first frame without such a record, once the time set by AnswerTool() has run out too.
 */
#include "game/core/scenes/props/SoundKey.h"

#include <cmath>

#include "common/sound/SoundPlayer.h"
#include "engine/time/Time.h"
#include "game/core/scenes/props/BeganOn.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

void SoundKey::Describe(Description& d) {
  Component::Describe(d);
  d("soundName", soundName)("semitones", semitones)("pressedLook", pressedLook)("effect", effect);
  d("OnPress", OnPress)("Press", &SoundKey::Press);
}

void SoundKey::Initialize() {
  if (pressedLook) pressedLook->SetActive(false);
  if (auto* receiver = Get<QXRaycastReceiver>()) {
    receiver->OnTouch.AddOnce(this, &SoundKey::HandleOnTouching);
    receiver->OnTouching.AddOnce(this, &SoundKey::HandleOnTouching);
  }
}

void SoundKey::HandleOnTouching(QXRaycastHit hit) {
  if (!BeganOn<SoundKey>(hit)) return;
  lastTouched = Time::Frame();
  // Both touch events lead here, so without this check a resting finger would strike the key again
  // and again.
  if (!pressed) Press();
}

void SoundKey::Press() {
  pressed = true;
  if (pressedLook) pressedLook->SetActive(true);
  const int id = PlaceSounds::Play(soundName, Owner());
  // Twelve semitones double the pitch: 12 gives a factor of 2, 7 about 1.5 and -12 gives 0.5.
  if (id != -1) PlaceSounds::Player()->SetPitch(id, std::exp2(semitones / 12));
  if (effect) effect->Play(0);
  OnPress();
}

void SoundKey::AnswerTool() {
  // No finger records a frame for a tool, so this time keeps the look visible. Press() follows
  // even if the key is already down, so each stroke sounds.
  looksStruck = 0.2f;
  Press();
}

void SoundKey::Update() {
  looksStruck -= Time::Delta();
  // Relies on touches being handled earlier in the same frame; otherwise a held key would be
  // released and struck anew.
  if (!pressed || lastTouched == Time::Frame() || looksStruck > 0) return;
  pressed = false;
  if (pressedLook) pressedLook->SetActive(false);
}

}  // namespace QX::Vesk::Core
