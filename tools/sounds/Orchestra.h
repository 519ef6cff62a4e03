#pragma once
#include <string>
#include <vector>

#include "Instrument.h"

/// A recorded instrument out of a sound font, played by the program fluidsynth: a program (0 is the piano) or a key of
/// the drums, as the General MIDI list numbers them.
class Sampled {
 public:
  explicit Sampled(const Recipe& recipe);
  const std::string& Name() const { return name; }
  /// The notes of one line, each heard when it should be and as loud as its neighbours. They are as loud as `volume` says
  /// whatever the instrument, so that lines are easy to balance.
  void Play(const std::vector<Note>& line, Mix& mix) const;

 private:
  int Key(const Note& note) const;
  std::string name;
  int program, drum;
  double octave, volume;
  double delay;  ///< seconds until a note is heard; below 0: as measured
};
