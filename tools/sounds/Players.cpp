/*
 * Turns a recipe line into something that can be heard: Find picks the instrument, the caller adds
 * notes that start from NoteOf, and Played::Play sounds them in the mix.
 */
#include "Players.h"

#include <algorithm>

void Played::Play(Mix& mix, std::uint32_t& chance) const {
  // Sampled::Play reads line[0], so an empty line must stop here.
  if (notes.empty()) return;
  if (sampled) return sampled->Play(notes, mix);
  for (auto& n : notes) instrument->Play(n, mix, chance);
}

Played Find(const Players& players, const Line& line, const std::string& name, bool music) {
  const auto made = std::ranges::find(players.instruments, name, &Instrument::Name);
  const auto recorded = std::ranges::find(players.orchestra, name, &Sampled::Name);
  // The result points into the vectors of `players`, which must outlive it and not grow meanwhile.
  if (made != players.instruments.end() && (!music || recorded == players.orchestra.end())) return {&*made, nullptr, {}};
  if (recorded != players.orchestra.end()) return {nullptr, &*recorded, {}};
  line.Complain("no instrument " + name);
}

Note NoteOf(const Line& l) {
  Note n;
  n.volume = l.Values("volume", 1);
  n.vowel = Vowels(l);
  n.at = l.Number("at", 0);
  n.length = l.Number("for", 0.2);
  n.pan = l.Number("pan", 0);
  n.wobble = l.Number("wobble", 0);
  n.attack = l.Number("attack", -1);
  n.fade = l.Number("fade", -1);
  return n;
}
