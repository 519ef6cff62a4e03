#pragma once
#include <string>

#include "common/Prelude.h"

namespace engine { class SceneObject; }
namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

/// Plays sounds with the sound player of the open place. Does nothing in scenes without one.
class PlaceSounds {
 public:
  static SoundPlayer* Player();  ///< returns null if the scene has none
  /// Returns the sound's id, or -1 if nothing is played. The sound follows `at`.
  static int Play(const std::string& name, SceneObject& at);
  static void Stop(int id, float fadeOut = -1);  ///< `fadeOut` is in seconds; -1: the sound's own fade-out time
};

}  // namespace QX::Vesk::Core
