/*
 * Seeds the random numbers from the sound's name and version, so every run gives the same changes
 * as long as the calls keep their order.
 */
#include "Retelling.h"

#include <algorithm>
#include <cmath>

Retelling::Retelling(const std::string& sound, int telling) : isFirst(telling == 1) {
  unsigned seed = 7;
  for (char c : sound) seed = seed * 31 + static_cast<unsigned char>(c);
  chance.seed(seed + 1000u * static_cast<unsigned>(telling));
  chance.discard(10);
  // The second version is quicker and higher, the third is slower and lower, and so on.
  const double way = telling % 2 == 0 ? 1 : -1, far = telling / 2;
  if (isFirst) return;
  // Version 2 gets tempo 0.88 and rises two semitones; version 3 gets 1.12 and falls two.
  tempo = 1 - way * (0.09 * far + 0.03);
  higher = std::exp2(std::round(way * (1 + far)) / 12);
}

int Retelling::Times(int times) { return times < 3 || isFirst ? times : times + (Any(1) > 0 ? 1 : -1); }

void Retelling::Change(Note& note, bool isTuned) {
  note.at *= tempo;
  note.length *= tempo * (1 + Any(0.15));
  for (double& p : note.pitch.points) p *= higher * (isTuned ? 1 : std::exp2(Any(2) / 12));
  for (double& v : note.vowel.points) v = std::clamp(v + Any(0.9), 0.0, 4.0);
  // The count runs across calls, so only the very first note keeps its volume.
  if (++lines > 1) for (double& v : note.volume.points) v *= 1 + Any(0.3);
}
