#pragma once
#include "Instrument.h"
#include "Orchestra.h"

/// All instruments: synthesised and recorded ones.
struct Players {
  std::vector<Instrument> instruments;
  std::vector<Sampled> orchestra;
};

/// The notes of one line of a recipe, and the instrument that plays them: either a synthesised or a recorded one.
struct Played {
  const Instrument* instrument = nullptr;
  const Sampled* sampled = nullptr;
  std::vector<Note> notes;

  void Play(Mix& mix, std::uint32_t& chance) const;
};

/// Returns the instrument with this name, without notes. If there are two, music gets the recorded one, and other sounds the
/// synthesised one.
Played Find(const Players& players, const Line& line, const std::string& name, bool music);

/// Returns a note with the options of the line, which apply to each of its notes.
Note NoteOf(const Line& line);
