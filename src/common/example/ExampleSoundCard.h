#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/math/Color.h"
#include "engine/ui/Pointer.h"

namespace QXCommon {

class SoundPlayer;

/// A card that plays a sound when it is tapped. Its picture swings until the sound ends.
class ExampleSoundCard : public Component, public IPointerClick {
  DESCRIBED(ExampleSoundCard, Component, "QXCommon.ExampleSoundCard")
 public:
  std::string sound;
  bool stops = false;  ///< true: a second tap stops the sound; false: it plays the sound again
  Ref<SoundPlayer> player;
  Ref<SceneObject> picture;
  Color silent, sounding;

  void Update() override;
  void OnPointerClick(const PointerData&) override;

 private:
  int id = -1;
  double since = 0;
};

}  // namespace QXCommon
