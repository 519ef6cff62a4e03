#pragma once
#include <string>

#include "common/touch/QXRaycastReceiver.h"
#include "engine/objects/WiredEvent.h"
#include "game/core/items/tools/IAnswersTools.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class EffectController;

/// One key of a piano, or one bar of a glockenspiel. It sounds when a finger comes onto it, also one that came
/// down on another key and runs over the whole row.
class SoundKey : public Component, public IInitializeable, public IAnswersTools {
  DESCRIBED(SoundKey, Component, "QX.Vesk.Core.SoundKey")
 public:
  std::string soundName;            ///< of the place
  float semitones = 0;              ///< higher than the sound is
  Ref<SceneObject> pressedLook;     ///< active while a finger is there
  Ref<EffectController> effect;
  WiredEvent<> OnPress;

  void Initialize() override;
  void Press();
  const std::string& SoundAtTap() const override { return soundName; }
  void AnswerTool() override;
  void Update() override;

 private:
  void HandleOnTouching(QXRaycastHit hit);
  bool pressed = false;
  long long lastTouched = -1;       // the step
  float looksStruck = 0;            // seconds for which it still looks pressed after a stick
};

}  // namespace QX::Vesk::Core
