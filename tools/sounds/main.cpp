// Renders the recipes of this folder into assets/sounds: all of them, or those named.
#include <algorithm>
#include <cmath>
#include <filesystem>
#include <iostream>
#include <random>
#include <set>
#include <stdexcept>

#include "Instrument.h"
#include "Orchestra.h"

namespace {
std::vector<Instrument> instruments;
std::vector<Sampled> orchestra;

/// The notes of one line, on a made instrument or a recorded one.
struct Played {
  const Instrument* instrument = nullptr;
  const Sampled* sampled = nullptr;
  std::vector<Note> notes;
};

/// Music is played by the orchestra as far as it has the instrument, short sounds the other way round.
Played Find(const Line& line, const std::string& name, bool music) {
  const auto made = std::ranges::find(instruments, name, &Instrument::Name);
  const auto recorded = std::ranges::find(orchestra, name, &Sampled::Name);
  if (made != instruments.end() && (!music || recorded == orchestra.end())) return {&*made, nullptr, {}};
  if (recorded != orchestra.end()) return {nullptr, &*recorded, {}};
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

/// As nature does it: never quite as often, as high, as loud or from the same side.
void Scatter(Note& n, double scatter, double every, std::minstd_rand& chance) {
  const auto any = [&] { return scatter * (2.0 * chance() / std::minstd_rand::max() - 1); };
  n.at = std::max(0.0, n.at + any() * every / 2);
  const double higher = std::exp2(any() * 3 / 12), softer = 1 - std::abs(any()) * 0.7;
  for (double& p : n.pitch.points) p *= higher;
  for (double& v : n.volume.points) v *= softer;
  n.pan = std::clamp(n.pan + any() * 0.7, -0.9, 0.9);
}

/// A sound: each line is a note, or a row of them.
std::vector<Played> Effect(const Recipe& r, double& length) {
  std::vector<Played> played;
  std::minstd_rand chance(7);
  for (auto& l : r.lines) {
    Played line = Find(l, l.word, false);
    const int times = static_cast<int>(l.Number("times", 1));
    for (int i = 0; i < times; ++i) {
      Note n = NoteOf(l);
      n.pitch = l.Pitches(i * l.Number("step", 0));
      n.at += i * l.Number("every", 0.1);
      for (double& v : n.volume.points) v *= std::pow(l.Number("softer", 1), i);
      if (const double scatter = l.Number("scatter", 0); scatter > 0) Scatter(n, scatter, l.Number("every", 0.1), chance);
      line.notes.push_back(n);
      length = std::max(length, line.instrument ? line.instrument->End(n) : n.at + n.length + 1);
    }
    played.push_back(line);
  }
  length += 0.7;  // for the room
  return played;
}

/// The notes of "C", "Am", "F#m" or "G7", from the root upwards.
std::vector<int> Chord(const Line& line, const std::string& name, double& root) {
  const size_t letters = name.size() > 1 && (name[1] == '#' || name[1] == 'b') ? 2 : 1;
  root = Pitch(name.substr(0, letters) + "3");
  const std::string kind = name.substr(letters);
  if (kind.empty()) return {0, 4, 7, 12};
  if (kind == "m") return {0, 3, 7, 12};
  if (kind == "7") return {0, 4, 7, 10};
  if (kind == "maj7") return {0, 4, 7, 11};
  if (kind == "m7") return {0, 3, 7, 10};
  line.Complain("no chord " + name);
}

/// Music: one chord a bar; `tune` lines are written out, `pattern` lines are the same in every bar.
std::vector<Played> Music(const Recipe& r, double& length) {
  const auto chords = std::ranges::find(r.lines, "chords", &Line::word);
  if (chords == r.lines.end()) r.head.Complain("music needs chords");
  const size_t bars = chords->steps.size(), perBar = static_cast<size_t>(r.head.Number("steps", 8));
  const double step = 30 / r.head.Number("tempo", 100);  // an eighth
  length = static_cast<double>(bars * perBar) * step;
  std::vector<Played> played;
  for (auto& l : r.lines) {
    if (l.word == "chords") continue;
    const bool tune = l.word == "tune";
    if (!tune && l.word != "pattern") l.Complain("expected chords, tune or pattern");
    const size_t wanted = tune ? bars * perBar : perBar;
    if (l.steps.size() != wanted) l.Complain(std::to_string(l.steps.size()) + " steps, not " + std::to_string(wanted));
    Played line = Find(l, l.value, true);
    for (size_t i = 0; i < bars * perBar; ++i) {
      const std::string& s = l.steps[i % l.steps.size()];
      if (s == "." || s == "-") continue;
      size_t held = 1;  // dashes hold a note, into the next bar as well
      while (held < l.steps.size() && l.steps[(i + held) % l.steps.size()] == "-") ++held;
      Note n = NoteOf(l);
      n.at = static_cast<double>(i) * step;
      n.length = static_cast<double>(held) * step;
      // Hands are never quite even.
      for (double& v : n.volume.points) v *= i % perBar == 0 ? 1 : i % 2 ? 0.8 : 0.92;
      const double octaves = 12 * l.Number("octave", 0);
      double root = 0;
      std::vector<double> pitches;
      if (tune) pitches = {Pitch(s, octaves)};
      else if (s == "x") pitches = {l.Number("pitch", 1000)};
      else
        for (char c : s) {  // 1 to 4 are tones of the chord, together if written together
          const auto tones = Chord(*chords, chords->steps[i / perBar], root);
          if (c < '1' || c > '4') l.Complain("patterns have x or chord tones 1 to 4, not " + s);
          pitches.push_back(root * std::exp2((tones[static_cast<size_t>(c - '1')] + octaves) / 12));
        }
      for (double p : pitches) {
        n.pitch = {{p}};
        line.notes.push_back(n);
        n.at += l.Number("strum", 0);
      }
    }
    played.push_back(line);
  }
  return played;
}

/// "music Flute  score Together" takes tempo and chords from "score Together": what is played together fits.
Recipe WithScore(Recipe r, const std::vector<Recipe>& all) {
  const auto name = r.head.options.find("score");
  if (name == r.head.options.end()) return r;
  for (auto& score : all) {
    if (score.head.word != "score" || score.head.value != name->second) continue;
    r.head.options.insert(score.head.options.begin(), score.head.options.end());
    r.lines.insert(r.lines.end(), score.lines.begin(), score.lines.end());
    return r;
  }
  r.head.Complain("no score " + name->second);
}

void Render(const Recipe& r, const std::string& folder) {
  const bool music = r.head.word == "music";
  double length = 0;
  const auto played = music ? Music(r, length) : Effect(r, length);
  const double loop = r.head.Number("loop", 0);
  Mix mix(loop > 0 ? loop : length, music || loop > 0);
  std::uint32_t chance = 1;
  for (auto& p : played) {
    if (p.sampled) p.sampled->Play(p.notes, mix);
    else for (auto& n : p.notes) p.instrument->Play(n, mix, chance);
  }
  mix.AddRoom(r.head.Number("room", music ? 0.35 : 0.2));
  mix.Muffle(r.head.Number("muffled", 0));
  const bool stereo = music || r.head.Number("stereo", 0) > 0;
  if (!stereo) mix.MakeMono();
  mix.SetLoudness((music ? -23 : -17) + r.head.Number("louder", 0));
  mix.TrimEnds();
  mix.Save(folder + r.head.value, stereo, music ? 0.15 : stereo ? 0 : 0.4);  // what is far away needs least
  std::cout << r.head.value << '\n';
}
}  // namespace

int main(int count, char** names) {
  std::string file;
  try {
    const std::string folder = RECIPES;
    for (auto& r : ReadRecipes(file = folder + "instruments.txt")) instruments.emplace_back(r);
    for (auto& r : ReadRecipes(file = folder + "orchestra.txt")) orchestra.emplace_back(r);
    std::vector<std::string> left(names + 1, names + count);
    const bool all = left.empty();
    std::set<std::string> lists;
    for (auto& at : std::filesystem::directory_iterator(folder))
      if (at.path().extension() == ".txt" && !std::set<std::string>{"instruments.txt", "orchestra.txt", "CMakeLists.txt"}.contains(at.path().filename().string()))
        lists.insert(at.path().string());
    for (auto& list : lists) {
      const auto recipes = ReadRecipes(file = list);
      for (auto& r : recipes)
        if (r.head.word != "score" && (all || std::erase(left, r.head.value)))
          Render(WithScore(r, recipes), folder + "../../assets/sounds/");
    }
    for (auto& name : left) std::cerr << "no recipe for " << name << '\n';
    return left.empty() ? 0 : 1;
  } catch (const std::exception& e) {
    std::cerr << file << ": " << e.what() << '\n';
    return 1;
  }
}
