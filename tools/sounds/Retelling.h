#pragma once
#include <random>
#include <string>

#include "Instrument.h"

/// Makes further versions of a voice's sound, because nobody says the same thing twice in the same way. They differ in tempo,
/// vowels, melody and the number of repeated notes. Version 1 is the recipe itself.
class Retelling {
 public:
  Retelling(const std::string& sound, int telling);
  /// Returns how often a row of `times` notes is repeated in this version.
  int Times(int times);
  void Change(Note& note, bool isTuned);  ///< tuned notes keep their intervals

 private:
  double Any(double reach) { return isFirst ? 0 : reach * (2.0 * chance() / std::minstd_rand::max() - 1); }
  bool isFirst;
  std::minstd_rand chance;
  double tempo = 1, higher = 1;
  int lines = 0;
};
