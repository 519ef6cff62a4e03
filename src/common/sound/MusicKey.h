#pragma once
#include <memory>

#include "common/Prelude.h"
#include "engine/objects/Ref.h"

namespace engine { class SoundSource; }

namespace QXCommon {

class SoundInfo;

/// The key of the music that plays just now, for bells and birds that shall fit in.
class MusicKey {
 public:
  static void Follow(std::shared_ptr<SoundInfo> music, SoundSource& source);  ///< from now on, until another begins
  static int Semitones();                                                     ///< above C, -6 to 5; 0 without music
};

}  // namespace QXCommon
