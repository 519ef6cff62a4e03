#pragma once
#include <string>

#include "common/Prelude.h"

namespace engine { class SceneObject; }
namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

/// The voice of the place that is open, for its furniture. Quiet where a scene has none.
class PlaceSounds {
 public:
  static SoundPlayer* Player();  ///< may be null
  /// The id, or -1 when nothing plays. The sound follows the object.
  static int Play(const std::string& name, SceneObject& at);
  static void Stop(int id, float fadeOut = -1);  ///< -1: as the sound itself says
};

}  // namespace QX::Vesk::Core
