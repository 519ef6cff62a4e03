#pragma once
#include <string>

#include "common/touch/QXRaycastReceiver.h"
#include "engine/objects/WiredEvent.h"
#include "game/core/items/tools/IAnswersTools.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class EffectController;

/// A key of a piano or a bar of a glockenspiel. It sounds when a finger touches it, or slides onto it from another key.
class SoundKey : public Component, public IInitializeable, public IAnswersTools {
  DESCRIBED(SoundKey, Component, "QX.Vesk.Core.SoundKey")
 public:
  std::string soundName;
  float semitones = 0;              ///< semitones by which the sound is raised
  Ref<SceneObject> pressedLook;     ///< only active while the key is pressed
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
  long long lastTouched = -1;       // the last step in which a finger was on the key
  float looksStruck = 0;            // seconds for which the key still looks pressed after a tool has hit it
};

}  // namespace QX::Vesk::Core
