#pragma once
#include "Instrument.h"
#include "Orchestra.h"

/// Everybody who can play: the synthesiser's instruments and the recorded ones.
struct Players {
  std::vector<Instrument> instruments;
  std::vector<Sampled> orchestra;
};

/// The notes of one line, on a made instrument or a recorded one.
struct Played {
  const Instrument* instrument = nullptr;
  const Sampled* sampled = nullptr;
  std::vector<Note> notes;

  void Play(Mix& mix, std::uint32_t& chance) const;
};

/// Music is played by the orchestra as far as it has the instrument, short sounds the other way round.
Played Find(const Players& players, const Line& line, const std::string& name, bool music);

/// What the options of a line say of each of its notes.
Note NoteOf(const Line& line);
