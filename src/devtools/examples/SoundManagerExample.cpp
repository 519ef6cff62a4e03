/*
 * Draws buttons that drive one SoundPlayer and logs when a sound ends. Each play button stores the
 * returned id in curId, which the pitch and stop buttons use, so these act on the sound started
 * last. soundPlayer must be set before Awake, which subscribes to its event.
 */
#include "devtools/examples/SoundManagerExample.h"

#include "common/sound/SoundPlayer.h"
#include "engine/data/Log.h"

namespace QXCommon {

void SoundManagerExample::Describe(Description& d) {
  GuiPass::Describe(d);
  d("soundPlayer", soundPlayer)("attachTarget", attachTarget)("playPos", playPos)("mute", mute);
}

void SoundManagerExample::Awake() {
  GuiPass::Awake();
  soundPlayer->OnSoundComplete.AddOnce(this, &SoundManagerExample::HandleOnSoundComplete);
}
void SoundManagerExample::HandleOnSoundComplete(int id) { Log::Info("Sound " + std::to_string(id) + " finished to play."); }

void SoundManagerExample::OnGUI(Gui& gui) {
  // Buttons are 300 by 50, in two columns. The last row starts at 300 and ends at 350, the height
  // that GuiArea returns.
  const auto button = [&gui](float x, float y, const char* label) { return gui.Button({x, y, 300, 50}, label, {.size = 18}); };
  if (button(0, 0, "Play water")) curId = soundPlayer->Play("water");
  if (button(0, 50, "Play laugh")) curId = soundPlayer->Play("laugh");
  if (button(300, 50, "Change Cur Sound Pitch")) soundPlayer->SetPitch(curId, 0.5f);
  if (button(0, 100, "Play laugh transform")) curId = soundPlayer->Play("laugh", attachTarget.Get());
  if (button(300, 100, "Play water 2D")) curId = soundPlayer->Play("water2D");
  if (button(0, 150, "Play water position")) curId = soundPlayer->Play("water", playPos->Position());
  if (button(300, 150, "Play laugh 2D")) curId = soundPlayer->Play("laugh2D");
  if (button(0, 200, "stop current sound")) soundPlayer->Stop(curId);
  if (button(0, 250, "Toggle Mute")) {
    // One flag serves music and sounds, so both are switched together.
    mute = !mute;
    SoundPlayer::ToggleMusicMute(mute);
    SoundPlayer::ToggleSoundsMute(mute);
  }
  if (button(0, 300, "Stop every sounds")) soundPlayer->StopAll();
}

}  // namespace QXCommon
