#pragma once
#include <string>
#include <vector>

#include "engine/objects/Ref.h"

typedef struct sf_private_tag SNDFILE;

namespace engine {

class SoundSource;

/// Records the game's sound in a wav file. A text file of the same name lists each sound with its start and duration in seconds,
/// its greatest volume and its name.
class SoundRecording {
 public:
  static constexpr int Rate = 48000;
  /// Sounds whose names begin with `without` are left out. Throws an exception if the file can't be written.
  SoundRecording(const std::string& file, std::string without);
  ~SoundRecording();
  bool Leaves(const SoundSource& source) const;  ///< true if the source is left out of the recording
  void Began(SoundSource& source);
  void Heard(const SoundSource& source);         ///< called in each step while the source plays
  void Step();                                   ///< records the next 1/60 second of sound

 private:
  struct Entry {
    Ref<SoundSource> source;  // null if a newer entry has the same source
    std::string name;
    double begin, end;
    float volume;
  };
  std::string listFile, without;
  SNDFILE* out;
  std::vector<float> samples;
  std::vector<Entry> entries;
  double now = 0;
};

}  // namespace engine
