#include "Music.h"

#include <algorithm>
#include <cmath>
#include <random>
#include <sstream>

#include "Harmony.h"

namespace {
constexpr double Usual = -26;    // mean loudness of a part
constexpr double LeadIn = 0.35;  // seconds before a part's first beat, for notes that begin early
constexpr double Ring = 4;       // seconds after a part's last beat, in which notes die away

/// The notes of a part: a chord for each bar, and the tune above them.
struct Verse { const Line *head = nullptr, *chords = nullptr, *tune = nullptr; };

/// The lines of a recipe, sorted. A short loop has neither names nor "play" lines: it has one verse and one band.
struct Score {
  std::map<std::string, Verse> verses;
  std::map<std::string, std::vector<Line>> bands;
  std::vector<Line> plays;

  explicit Score(const Recipe& r) {
    std::string verse, band;
    for (auto& l : r.lines) {
      if (l.word == "verse") verses[verse = l.value].head = &l;
      else if (l.word == "band") bands[band = l.value];
      else if (l.word == "play") plays.push_back(l);
      else if (l.word == "chords") verses[verse].chords = &l;
      else if (l.word == "tune" && l.value.empty()) verses[verse].tune = &l;
      else if (l.word == "tune" || l.word == "pattern") bands[band].push_back(l);
      else l.Complain("expected verse, chords, tune, band, pattern or play");
    }
    if (plays.empty()) plays.emplace_back();
  }

  const Verse& VerseOf(const Line& play) const {
    const auto found = verses.find(play.value);
    if (found == verses.end()) play.Complain("no verse " + play.value);
    return found->second;
  }

  /// Returns the lines of all instruments that a line such as "play VERSE  lead flute  with Harp+Drums" names.
  std::vector<Line> Band(const Line& play) const {
    std::vector<Line> band;
    if (const auto lead = play.options.find("lead"); lead != play.options.end()) {
      band.push_back(play);
      band[0].word = "tune";
      band[0].value = lead->second;
      band[0].options.emplace("volume", "0.65");
    }
    const auto with = play.options.find("with");
    std::stringstream names(with == play.options.end() ? "" : with->second);
    std::string name;
    do {
      std::getline(names, name, '+');
      const auto found = bands.find(name);
      if (found == bands.end()) play.Complain("no band " + name);
      band.insert(band.end(), found->second.begin(), found->second.end());
    } while (!names.eof());
    return band;
  }
};

/// One part of a piece: a verse, played by a band. Its tempo, key and measure come from the "play" line, or else from the verse, or
/// else from the recipe's first line.
class Part {
 public:
  Part(const Recipe& r, const Verse& verse, const Line& play, double before) : verse(verse), before(before) {
    const auto said = [&](std::string_view name, double usual) {
      const double all = r.head.Number(name, usual);
      return play.Number(name, verse.head ? verse.head->Number(name, all) : all);
    };
    perBar = static_cast<size_t>(said("steps", 8));
    step = 30 / said("tempo", 100);
    higher = static_cast<int>(said("higher", 0));
    swing = said("swing", 0);
    loose = said("loose", 0);
    slowing = said("slowing", 0);
    if (!verse.chords) r.head.Complain("music needs chords");
    for (auto& name : verse.chords->steps) chords.push_back(Chord(*verse.chords, name));
    if (verse.tune) Expect(*verse.tune, Steps());
  }
  double Length() const { return Time(Steps()); }

  std::vector<Note> Notes(const Line& l) {
    const bool tune = l.word == "tune";
    if (tune && l.steps.empty() && !verse.tune) l.Complain("this verse has no tune");
    auto steps = tune && l.steps.empty() ? verse.tune->steps : l.steps;
    if (const auto every = static_cast<size_t>(l.Number("every", 0))) steps = Slowly(steps, every);
    if (const int every = static_cast<int>(l.Number("filled", 0))) steps = Filled(steps, chords, every);
    if (tune) Expect(l, Steps());
    else if (steps.empty() || steps.size() % perBar) Expect(l, perBar);
    const Path bars = l.Values("bars", 1);  // "bars 5>8" plays only in these bars
    const auto first = static_cast<size_t>(bars.points[0] - 1) * perBar;
    const auto end = l.options.contains("bars") ? std::min(static_cast<size_t>(bars.points.back()) * perBar, Steps()) : Steps();
    std::vector<Note> notes;
    const auto laid = tune ? chords : Laid(l);
    for (size_t i = first; i < end; ++i) {
      const std::string& s = steps[i % steps.size()];
      if (s == "." || s == "-") continue;
      size_t held = 1;  // a dash holds the note before it, also into the next bar
      while (held < steps.size() && steps[(i + held) % steps.size()] == "-") ++held;
      Note n = NoteOf(l);
      n.at = Time(i);
      n.length = Time(i + held) - n.at;
      // Players are never quite exact, so loudness and time vary a little.
      for (double& v : n.volume.points) v *= (i % perBar == 0 ? 1 : i % 2 ? 0.8 : 0.92) * (1 - loose * 10 * Any());
      n.at += before + loose * Any();
      for (double hz : Pitches(l, s, laid[i / perBar])) {
        n.pitch = {{hz}};
        notes.push_back(n);
        n.at += l.Number("strum", 0);
      }
    }
    if (tune) Sing(notes);
    return notes;
  }

 private:
  /// Varies the loudness of a tune: each phrase is loudest in its middle and at its highest tones, and ends softly.
  void Sing(std::vector<Note>& notes) const {
    const auto pitch = [](const Note& n) { return std::log2(n.pitch.points[0]); };
    for (size_t begin = 0, end; begin < notes.size(); begin = end) {
      const auto breathes = [&](size_t i) { return notes[i].length > 3.5 * step || notes[i + 1].at > notes[i].at + notes[i].length + step / 2; };
      double mean = 0;
      for (end = begin + 1; end < notes.size() && !(end > begin + 3 && breathes(end - 1)); ++end) {}
      for (size_t i = begin; i < end; ++i) mean += pitch(notes[i]) / static_cast<double>(end - begin);
      for (size_t i = begin; i < end; ++i) {
        const double way = (static_cast<double>(i - begin) + 0.5) / static_cast<double>(end - begin);
        for (double& v : notes[i].volume.points) v *= 0.85 + 0.25 * std::sin(3 * way) + 0.25 * std::clamp(pitch(notes[i]) - mean, -0.5, 0.5);
      }
    }
  }
  size_t Steps() const { return chords.size() * perBar; }
  void Expect(const Line& l, size_t wanted) const {
    if (!l.steps.empty() && l.steps.size() != wanted) l.Complain(std::to_string(l.steps.size()) + " steps, not " + std::to_string(wanted));
  }
  double Time(size_t i) const {
    const auto steps = static_cast<double>(i), bar = static_cast<double>(perBar), late = std::max(0.0, steps + bar - static_cast<double>(Steps()));
    return (steps + (i % 2 ? swing : 0) + slowing * late * late / bar / 2) * step;  // only the last bar slows down
  }
  double Any() { return static_cast<double>(chance()) / std::minstd_rand::max(); }

  /// Returns the chords as this pattern plays them: in the right key and octave.
  std::vector<Tones> Laid(const Line& l) const {
    auto laid = chords;
    for (auto& c : laid) for (int& t : c) t += higher;
    if (const auto above = l.options.find("above"); above != l.options.end()) for (auto& c : laid) c = Close(c, Tone(above->second));
    if (const auto from = l.options.find("from"); from != l.options.end()) laid = Walk(laid, Tone(from->second));
    return laid;
  }

  std::vector<double> Pitches(const Line& l, const std::string& s, const Tones& chord) const {
    std::vector<double> hz;
    const auto add = [&](int tone) { hz.push_back(Hz(tone + 12 * static_cast<int>(l.Number("octave", 0)))); };
    if (l.word == "tune") add((l.Number("below", 0) > 0 ? Below(Tone(s), chord) : Tone(s)) + higher);
    else if (s == "x") hz = {l.Number("pitch", 1000)};
    else for (char c : s) {  // 1 to 4 are tones of the chord. If they are written together, they sound together.
      if (c < '1' || c > '4') l.Complain("patterns have x or chord tones 1 to 4, not " + s);
      add(chord[static_cast<size_t>(c - '1')]);
    }
    return hz;
  }

  const Verse& verse;
  size_t perBar = 0;
  int higher = 0;  // semitones by which the part is transposed
  double step = 0, swing = 0, loose = 0, slowing = 0, before;
  std::vector<Tones> chords;
  std::minstd_rand chance{7};
};
}  // namespace

Piece Perform(const Players& players, const Recipe& recipe) {
  const Score score(recipe);
  std::vector<double> begins;
  double length = 0;
  for (auto& play : score.plays) {
    begins.push_back(length);
    length += Part(recipe, score.VerseOf(play), play, 0).Length();
  }
  Piece piece{Mix(length, true), begins};
  std::uint32_t chance = 1;
  for (size_t i = 0; i < score.plays.size(); ++i) {
    const Line& play = score.plays[i];
    Part part(recipe, score.VerseOf(play), play, LeadIn);
    Mix mix(LeadIn + part.Length() + Ring, false);
    for (auto& l : score.Band(play)) {
      Played line = Find(players, l, l.value, true);
      line.notes = part.Notes(l);
      line.Play(mix, chance);
    }
    // Makes all parts equally loud, whichever instruments play them.
    const double gain = std::pow(10, (Usual + play.Number("louder", 0) - mix.Loudness(part.Length())) / 20);
    piece.mix.Add(mix, gain, begins[i] - LeadIn);
  }
  return piece;
}
