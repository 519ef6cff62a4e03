#pragma once
#include <random>
#include <string>

#include "Instrument.h"

/// Nobody says the same thing twice in the same way: another tempo, other vowels, another melody of the voice, a step more
/// or less. The first telling is the recipe as it stands.
class Retelling {
 public:
  Retelling(const std::string& sound, int telling);
  /// How often a row of `times` comes.
  int Times(int times);
  void Change(Note& note, bool isTuned);  ///< tuned notes keep their intervals

 private:
  double Any(double reach) { return isFirst ? 0 : reach * (2.0 * chance() / std::minstd_rand::max() - 1); }
  bool isFirst;
  std::minstd_rand chance;
  double tempo = 1, higher = 1;
  int lines = 0;
};
