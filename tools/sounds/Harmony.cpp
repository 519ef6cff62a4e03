/*
 * Turns the names of notes and chords into semitones and arranges them for accompanying voices.
 * Chord spells out a name, Walk and Close move the tones into a suitable range by means of Over,
 * and Below finds a second voice. Slowly and Filled work on tunes written as steps, where "-"
 * holds the note before and "." is a rest.
 */
#include "Harmony.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <set>

// Rounds to the nearest semitone: 440 Hz gives 0, 880 Hz gives 12, and C4 with 261.63 Hz gives -9.
int Tone(std::string_view text) { return static_cast<int>(std::lround(12 * std::log2(Pitch(text) / 440))); }

double Hz(int tone) { return 440 * std::exp2(tone / 12.0); }

Tones Chord(const Line& line, const std::string& name) {
  static const std::map<std::string, Tones> kinds{{"", {0, 4, 7, 12}}, {"m", {0, 3, 7, 12}}, {"7", {0, 4, 7, 10}},
                                                  {"maj7", {0, 4, 7, 11}}, {"m7", {0, 3, 7, 10}}, {"6", {0, 4, 7, 9}},
                                                  {"sus", {0, 5, 7, 12}}, {"dim", {0, 3, 6, 12}}};
  // A sharp or flat belongs to the root, so "F#m" splits into "F#" and "m".
  const size_t letters = name.size() > 1 && (name[1] == '#' || name[1] == 'b') ? 2 : 1;
  const size_t slash = std::min(name.find('/'), name.size());  // "C/E" is a C chord with E as its bass
  const auto kind = kinds.find(name.substr(letters, slash - letters));
  if (kind == kinds.end()) line.Complain("no chord " + name);
  Tones tones = kind->second;
  for (int& t : tones) t += Tone(name.substr(0, letters) + "3");
  if (slash == name.size()) return tones;
  const int bass = Tone(name.substr(slash + 1) + "3");
  tones.push_back(bass);
  // Puts the bass first, where Walk looks for it. "C/E" turns from -21, -17, -14, -9 into -17,
  // -14, -9, -5, which is E G C E. A fifth tone is cut off below.
  tones = Close(tones, bass);
  tones.resize(4);
  return tones;
}

// The remainder of a negative number is negative in C++, hence the second + 12: Over(-17, -21) is
// -17 + 8 = -9.
int Over(int lowest, int tone) { return lowest + ((tone - lowest) % 12 + 12) % 12; }

std::vector<Tones> Walk(std::vector<Tones> chords, int lowest) {
  const int highest = lowest + 15;
  int before = 0;
  for (auto& c : chords) {
    const int low = Over(lowest, c[0]);
    // With lowest = 0 and the root before at 11, a root of 1 moves up to 13, which is 2 away
    // instead of 10. The first chord has nothing to be near to.
    const bool isNearer = &c != &chords[0] && std::abs(low + 12 - before) < std::abs(low - before);
    before = isNearer && low + 12 <= highest ? low + 12 : low;
    // Tones go above the root, but those over the limit drop an octave and may end up below it.
    for (int& t : c) t = Over(before, t) > highest ? Over(before, t) - 12 : Over(before, t);
  }
  return chords;
}

Tones Close(const Tones& chord, int lowest) {
  std::set<int> tones;
  for (int t : chord) tones.insert(Over(lowest, t));
  // Drops the upper of two tones that are a semitone apart. It is the root, which the bass usually plays.
  std::erase_if(tones, [all = tones](int t) { return all.contains(t - 1); });
  Tones close(tones.begin(), tones.end());
  // A triad has only three different tones, so its lowest is doubled an octave higher.
  if (close.size() < 4) close.push_back(close[0] + 12);
  return close;
}

// The chord must not be empty, or the search never ends. Below C5 = 3, a C major chord gives G4 =
// -2.
int Below(int tone, const Tones& chord) {
  for (int t = tone - 3;; --t)
    for (int c : chord) if ((t - c) % 12 == 0) return t;
}

std::vector<std::string> Slowly(const std::vector<std::string>& steps, size_t every) {
  std::vector<std::string> slow(steps.size(), "-");
  // A tune that begins with "-" has nothing to hold yet, so it begins with a rest.
  std::string heard = ".";
  for (size_t i = 0; i < steps.size(); ++i) {
    // Notes between two kept steps are remembered: C4 D4 - E4 with `every` 2 becomes C4 - D4 -.
    if (steps[i] != "-") heard = steps[i];
    if (i % every == 0) slow[i] = heard;
  }
  return slow;
}

std::vector<std::string> Filled(std::vector<std::string> steps, const std::vector<Tones>& chords, int every) {
  const auto isNote = [&](size_t i) { return i < steps.size() && steps[i] != "." && steps[i] != "-"; };
  std::map<int, int> key;  // how often each tone of the octave is in the chords
  const auto in = [](int tone) { return (tone % 12 + 12) % 12; };
  for (auto& c : chords) for (int t : c) ++key[in(t)];
  int thirds = 0;
  for (size_t i = 0, next; i < steps.size(); i = next) {
    for (next = i + 1; next < steps.size() && steps[next] == "-"; ++next) {}
    // The new note takes the last step of the held one, so a note of a single step has no room for
    // it.
    if (!isNote(i) || !isNote(next) || next == i + 1) continue;
    const int from = Tone(steps[i]), to = Tone(steps[next]), apart = std::abs(to - from);
    // The count only grows for thirds, because the checks before it end the condition first.
    if (apart < 3 || apart > 4 || thirds++ % every) continue;
    const int up = to > from ? 1 : -1, near = from + up, far = to - up, middle = (from + to) / 2;
    // A jump of four semitones prefers its middle. Otherwise the neighbour that is more frequent
    // in the chords wins, and none is added if the chords lack it.
    const int between = apart == 4 && key[in(middle)] ? middle : key[in(near)] > key[in(far)] ? near : far;
    if (key[in(between)]) steps[next - 1] = std::to_string(Hz(between));
  }
  return steps;
}
