#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "Mix.h"
#include "Recipe.h"

struct Note {
  Path pitch, volume{{1}}, vowel;
  double at = 0, length = 0.2, pan = 0;
  double wobble = 0;         ///< semitones up and down, five times a second
  double attack = -1, fade = -1;  ///< below 0: the instrument's own
};

/// What a note is made of: pure tones, rushing air around a pitch, or a child's voice. What rings dies away by
/// itself; the rest lasts as long as the note.
class Instrument {
 public:
  explicit Instrument(const Recipe& recipe);
  double End(const Note& note) const;  ///< when it has become silent
  void Play(const Note& note, Mix& mix, std::uint32_t& chance) const;
  const std::string& Name() const { return name; }

 private:
  enum class Kind { Tone, Air, Voice };
  struct Part { Kind kind; double ratio, volume, rings, width; };
  void PlayPart(const Part& part, const Note& note, Mix& mix, std::uint32_t& chance) const;
  std::string name;
  double attack, fade;
  std::vector<Part> parts;
};

/// "a>o" as a path through the vowels u o a e i.
Path Vowels(const Line& line);
