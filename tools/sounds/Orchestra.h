#pragma once
#include <string>
#include <vector>

#include "Instrument.h"

/// A recorded instrument from a sound font, which the program fluidsynth plays. It is a General MIDI program, such as 0 for the
/// piano, or a key of the General MIDI drums.
class Sampled {
 public:
  explicit Sampled(const Recipe& recipe);
  const std::string& Name() const { return name; }
  /// Adds the notes of one line to the mix. Each is heard at its exact time, and the notes are equally loud. `volume` means the
  /// same loudness for all instruments, so that lines are easy to balance.
  void Play(const std::vector<Note>& line, Mix& mix) const;

 private:
  int Key(const Note& note) const;
  std::string name;
  int program, drum;
  double octave, volume;
  double delay;  ///< seconds until a note is heard; below 0: as measured
};
