#pragma once
#include <cstdint>
#include <string>
#include <vector>

#include "Mix.h"
#include "Recipe.h"

struct Note {
  Path pitch, volume{{1}}, vowel;
  double at = 0, length = 0.2, pan = 0;
  double wobble = 0;         ///< vibrato in semitones up and down, five times a second
  double attack = -1, fade = -1;  ///< seconds; below 0: the instrument's usual value
};

/// A synthesised instrument. Its parts are pure tones, air that rushes around a pitch, or a child's voice. A part with `rings` dies
/// away by itself; the others last as long as the note.
class Instrument {
 public:
  explicit Instrument(const Recipe& recipe);
  double End(const Note& note) const;  ///< seconds at which the note has become silent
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

/// Returns the line's vowels, such as "a>o", as a path through the vowels u o a e i.
Path Vowels(const Line& line);
