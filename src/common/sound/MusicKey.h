#pragma once
#include <memory>

#include "common/Prelude.h"
#include "engine/objects/Ref.h"

namespace engine { class SoundSource; }

namespace QXCommon {

class SoundInfo;

/// The key of the music that is playing, so that bells and birds can sound in tune with it.
class MusicKey {
 public:
  /// Makes Semitones() return the key of `music`, which `source` plays.
  static void Follow(std::shared_ptr<SoundInfo> music, SoundSource& source);
  static int Semitones();  ///< semitones above C, -6 to 5; 0 without music
};

}  // namespace QXCommon
