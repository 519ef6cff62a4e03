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
  static void Follow(std::shared_ptr<SoundInfo> music, SoundSource& source);  ///< Semitones then returns the key of this music
  static int Semitones();                                                     ///< semitones above C, -6 to 5; 0 without music
};

}  // namespace QXCommon
