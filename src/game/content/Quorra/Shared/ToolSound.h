#pragma once
#include <string>

#include "game/content/Prelude.h"

namespace engine { class SceneObject; }

namespace QX::Vesk::Quorra {

/// A sound of a thing that can be begun and ended at any time.
class ToolSound {
 public:
  void Play(const std::string& name, SceneObject& at);
  void Stop();
  bool IsHeld() const { return soundID != -1; }  ///< begun and not yet stopped

 private:
  int soundID = -1;
};

}  // namespace QX::Vesk::Quorra
