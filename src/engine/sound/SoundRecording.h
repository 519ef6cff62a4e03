#pragma once
#include <string>
#include <vector>

#include "engine/objects/Ref.h"

typedef struct sf_private_tag SNDFILE;

namespace engine {

class SoundSource;

/// What a script hears, on its way into a wav file. Beside it grows a list of what sounded: when it began, for how long,
/// how loud at most, and its name.
class SoundRecording {
 public:
  static constexpr int Rate = 48000;
  /// `without`: sources whose clips' names begin like this aren't heard, nor listed. Throws when the file can't be written.
  SoundRecording(const std::string& file, std::string without);
  ~SoundRecording();
  bool Leaves(const SoundSource& source) const;  ///< it isn't wanted here
  void Began(SoundSource& source);
  void Heard(const SoundSource& source);         ///< once a step, while it plays
  void Step();                                   ///< takes what the device has to say in one step of the game

 private:
  struct Entry {
    Ref<SoundSource> source;  // until it ends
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
