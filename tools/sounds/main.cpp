// sounds [--to FOLDER] [NAME...]   makes sound files in assets/sounds from the recipes in this folder: all, or only those named.
#include <algorithm>
#include <cmath>
#include <filesystem>
#include <iostream>
#include <random>
#include <set>
#include <stdexcept>

#include "Music.h"
#include "Retelling.h"

namespace {
Players players;

/// Varies the note's time, pitch, volume and direction at random, as for natural sounds.
void Scatter(Note& n, double scatter, double every, std::minstd_rand& chance) {
  const auto any = [&] { return scatter * (2.0 * chance() / std::minstd_rand::max() - 1); };
  n.at = std::max(0.0, n.at + any() * every / 2);
  const double higher = std::exp2(any() * 3 / 12), softer = 1 - std::abs(any()) * 0.7;
  for (double& p : n.pitch.points) p *= higher;
  for (double& v : n.volume.points) v *= softer;
  n.pan = std::clamp(n.pan + any() * 0.7, -0.9, 0.9);
}

/// Makes a sound that isn't music. Each line of its recipe is a note or a row of notes. `telling` above 1 makes other versions of
/// it.
Mix Effect(const Recipe& r, int telling) {
  Retelling changes(r.head.value, telling);
  std::vector<Played> played;
  std::minstd_rand chance(7);
  // Seconds of silence at the beginning, for notes that begin early.
  const double loop = r.head.Number("loop", 0), begin = loop > 0 ? 0 : 0.3;
  double length = 0;
  for (auto& l : r.lines) {
    Played line = Find(players, l, l.word, false);
    const int times = changes.Times(static_cast<int>(l.Number("times", 1)));
    const bool isTuned = l.value[0] >= 'A' && l.value[0] <= 'G';
    for (int i = 0; i < times; ++i) {
      Note n = NoteOf(l);
      n.pitch = l.Pitches(i * l.Number("step", 0));
      n.at += begin + i * l.Number("every", 0.1);
      changes.Change(n, isTuned);
      for (double& v : n.volume.points) v *= std::pow(l.Number("softer", 1), i);
      if (const double scatter = l.Number("scatter", 0); scatter > 0) Scatter(n, scatter, l.Number("every", 0.1), chance);
      line.notes.push_back(n);
      length = std::max(length, line.instrument ? line.instrument->End(n) : n.at + n.length + 1);
    }
    played.push_back(line);
  }
  Mix mix(loop > 0 ? loop : length + 0.7, loop > 0);  // with time for the echoes of the room
  std::uint32_t noise = 1;
  for (auto& p : played) p.Play(mix, noise);
  return mix;
}

/// Adds the tempo and the chords of "score Together" to a recipe that begins with "music Flute  score Together". All music with the
/// same score fits together.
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

void Finish(Mix& mix, const Recipe& r, double room) {
  mix.AddRoom(r.head.Number("room", room));
  mix.Muffle(r.head.Number("muffled", 0));
}

void Render(const Recipe& r, const std::string& folder, int telling = 1) {
  const std::string name = r.head.value + (telling > 1 ? "_" + std::to_string(telling) : ""), file = folder + name;
  std::cout << name;
  if (r.head.word == "music") {
    auto [mix, parts] = Perform(players, r);
    Finish(mix, r, 0.35);
    // For a long piece, the loudness of the whole counts, and not that of its loudest moment.
    const bool isLoop = parts.size() == 1;
    mix.SetLoudness((isLoop ? -23 : -26) + r.head.Number("louder", 0), isLoop ? 0.4 : mix.Seconds());
    if (!isLoop) mix.LowerRate();
    mix.Save(file, true, isLoop ? 0.15 : 0);
    for (double at : parts) std::cout << ' ' << std::round(at * 100) / 100;
  } else {
    Mix mix = Effect(r, telling);
    Finish(mix, r, 0.2);
    if (mix.AddOvertones()) std::cout << " with overtones";
    const bool stereo = r.head.Number("stereo", 0) > 0;
    if (!stereo) mix.MakeMono();
    mix.SetLoudness(-17 + r.head.Number("louder", 0));
    mix.TrimEnds();
    if (stereo) mix.LowerRate();
    mix.Save(file, stereo, stereo ? 0 : 0.4);  // stereo sounds are far away and need the least quality
  }
  std::cout << std::endl;
  if (telling < r.head.Number("tellings", 1)) Render(r, folder, telling + 1);
}
}  // namespace

int main(int count, char** names) {
  std::string file;
  try {
    const std::string folder = RECIPES;
    for (auto& r : ReadRecipes(file = folder + "instruments.txt")) players.instruments.emplace_back(r);
    for (auto& r : ReadRecipes(file = folder + "orchestra.txt")) players.orchestra.emplace_back(r);
    std::vector<std::string> left(names + 1, names + count);
    std::string to = folder + "../../assets/sounds/";
    if (left.size() > 1 && left[0] == "--to") {
      to = left[1] + "/";
      left.erase(left.begin(), left.begin() + 2);
    }
    const bool all = left.empty();
    std::set<std::string> lists;
    for (auto& at : std::filesystem::directory_iterator(folder))
      if (at.path().extension() == ".txt" && !std::set<std::string>{"instruments.txt", "orchestra.txt", "CMakeLists.txt"}.contains(at.path().filename().string()))
        lists.insert(at.path().string());
    for (auto& list : lists) {
      const auto recipes = ReadRecipes(file = list);
      for (auto& r : recipes)
        if (r.head.word != "score" && (all || std::erase(left, r.head.value)))
          Render(WithScore(r, recipes), to);
    }
    for (auto& name : left) std::cerr << "no recipe for " << name << '\n';
    return left.empty() ? 0 : 1;
  } catch (const std::exception& e) {
    std::cerr << file << ": " << e.what() << '\n';
    return 1;
  }
}
