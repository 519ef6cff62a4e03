#pragma once
#include <string>

#include "game/content/Prelude.h"

namespace engine { class SceneObject; }

namespace QX::Vesk::Quorra {

/// A thing's sound that can be started and stopped at any time.
class ToolSound {
 public:
  void Play(const std::string& name, SceneObject& at);
  void Stop();
  bool IsStarted() const { return soundID != -1; }  ///< true between Play and Stop, even if the sound has ended by itself

 private:
  int soundID = -1;
};

}  // namespace QX::Vesk::Quorra
