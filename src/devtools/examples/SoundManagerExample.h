#pragma once
#include "devtools/GuiPass.h"

namespace QXCommon {

class SoundPlayer;

/// Example with buttons that play, change and stop named sounds.
class SoundManagerExample : public GuiPass {
  DESCRIBED(SoundManagerExample, GuiPass, "QXCommon.SoundManagerExample")
 public:
  Ref<SoundPlayer> soundPlayer;
  Ref<SceneObject> attachTarget, playPos;
  void Awake() override;
  void OnGUI(Gui& gui) override;
  Rect GuiArea(const Gui&) const override { return {0, 0, 600, 350}; }

 private:
  void HandleOnSoundComplete(int id);
  bool mute = false;
  int curId = -1;  // id of the sound started last
};

}  // namespace QXCommon
