#include "Orchestra.h"

#include <sndfile.h>
#include <unistd.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <map>
#include <set>
#include <stdexcept>

namespace {
constexpr const char* Font = "/usr/share/sounds/sf2/FluidR3_GM.sf2";
constexpr int Lead = 300;      // milliseconds before the first beat, for instruments that take long to be heard
constexpr int Ring = 4000;     // milliseconds after the last beat
constexpr double Usual = -6;   // loudness of a line with volume 1

using Events = std::multimap<int, std::string>;  // MIDI events by their time in milliseconds

std::string Event(int status, int a, int b = -1) {
  std::string text{static_cast<char>(status), static_cast<char>(a)};
  if (b >= 0) text += static_cast<char>(b);
  return text;
}

void Put(std::string& to, size_t value, int bytes) {
  for (int i = bytes - 1; i >= 0; --i) to += static_cast<char>(value >> (8 * i) & 255);
}

double Loudest(const Note& n) { return std::ranges::max(n.volume.points); }

/// Writes a MIDI file with one track and one tick for each millisecond.
void Write(const Events& events, const std::string& file) {
  std::string track{"\0\xff\x51\x03\x0f\x42\x40", 7};
  int now = 0;
  for (auto& [at, event] : events) {
    const int wait = at - now;
    if (wait >= 16384) track += static_cast<char>(128 | wait >> 14);
    if (wait >= 128) track += static_cast<char>(128 | (wait >> 7 & 127));
    track += static_cast<char>(wait & 127);
    track += event;
    now = at;
  }
  track += std::string{"\0\xff\x2f\0", 4};
  std::string text = "MThd";
  Put(text, 6, 4);
  Put(text, 0, 2);
  Put(text, 1, 2);
  Put(text, 1000, 2);
  text += "MTrk";
  Put(text, track.size(), 4);
  std::ofstream(file, std::ios::binary) << text << track;
}

std::vector<double> Perform(const Events& events) {
  const auto folder = std::filesystem::temp_directory_path() / ("sounds-" + std::to_string(getpid()));
  std::filesystem::create_directories(folder);
  const std::string notes = (folder / "notes.mid").string(), wave = (folder / "notes.wav").string();
  Write(events, notes);
  const std::string run = "fluidsynth -ni -q -o synth.dynamic-sample-loading=1 -R 0 -C 0 -g 0.4 -r " + std::to_string(Rate) + " -O float -T wav -F " + wave + " " + Font +
                          " " + notes + " >/dev/null 2>&1";
  SF_INFO info{};
  SNDFILE* in = std::system(run.c_str()) == 0 ? sf_open(wave.c_str(), SFM_READ, &info) : nullptr;
  if (!in || info.channels != 2) throw std::runtime_error("recorded instruments need the packages fluidsynth and fluid-soundfont-gm");
  std::vector<double> heard(static_cast<size_t>(info.frames) * 2);
  heard.resize(static_cast<size_t>(sf_readf_double(in, heard.data(), info.frames)) * 2);
  sf_close(in);
  double low[2] = {};  // removes the deep rumble of some samples, which no loudspeaker can play
  for (size_t i = 0; i < heard.size(); ++i) {
    double& under = low[i % 2];
    under += (heard[i] - under) * 0.004;
    heard[i] -= under;
  }
  std::filesystem::remove_all(folder);
  return heard;
}

/// Returns the milliseconds between the touch of a key and its sound. A bow needs time, and some recordings begin with silence.
int Delay(const std::vector<double>& heard, size_t from) {
  constexpr size_t step = Rate / 1000, attack = 150;
  std::vector<double> level(Lead + attack);
  for (size_t ms = 0; ms < level.size(); ++ms)
    for (size_t i = 2 * (from + ms) * step; i < std::min(heard.size(), 2 * (from + ms + 5) * step); ++i) level[ms] += heard[i] * heard[i];
  const auto reaches = [&](auto begin, double wanted) { return std::find_if(begin, level.end(), [&](double l) { return l >= wanted; }); };
  const auto first = reaches(level.begin(), std::ranges::max(level) / 1000);
  const double top = *std::max_element(first, first + std::min<long>(attack, level.end() - first));
  double sum = 0;
  // Decibels below the maximum. A sound that slowly gets louder has no exact beginning, so the mean of these levels counts.
  constexpr std::array below{3, 5, 7, 9, 11, 13};
  for (int decibels : below) sum += static_cast<double>(reaches(first, top / std::pow(10, decibels / 10.0)) - level.begin());
  return std::min(Lead, static_cast<int>(sum / below.size()) + 2);
}

/// How a single key sounds: its delay in milliseconds, and its loudness. Both differ between the keys of an instrument.
struct Touch { int delay = 0; double loudness = 0; };

std::map<int, Touch> Touches(int channel, int program, const std::set<int>& keys) {
  static std::map<std::pair<int, int>, std::map<int, Touch>> known;
  auto& touches = known[{channel, program}];
  constexpr int apart = 1000;
  Events events{{0, Event(0xC0 | channel, program)}};
  std::vector<int> heard;
  for (int key : keys) {
    if (touches.contains(key)) continue;
    const int at = static_cast<int>(heard.size()) * apart;
    events.emplace(at, Event(0x90 | channel, key, 100));
    events.emplace(at + apart / 2, Event(0x80 | channel, key, 0));
    events.emplace(at + apart - 20, Event(0xB0 | channel, 120, 0));  // stops all sounds
    heard.push_back(key);
  }
  if (heard.empty()) return touches;
  const auto wave = Perform(events);
  for (size_t i = 0; i < heard.size(); ++i) {
    const size_t from = i * apart * Rate / 1000;
    Mix note(apart / 1000.0, false);
    for (size_t k = 0; k < Mix::Frames(note.Seconds()) && 2 * (from + k) + 1 < wave.size(); ++k) note.Add(k, wave[2 * (from + k)], wave[2 * (from + k) + 1], 0);
    touches[heard[i]] = {Delay(wave, i * apart), note.Loudness()};
  }
  return touches;
}
}  // namespace

Sampled::Sampled(const Recipe& r)
    : name(r.head.value), program(static_cast<int>(r.head.Number("program", 0))), drum(static_cast<int>(r.head.Number("drum", -1))),
      octave(r.head.Number("octave", 0)), volume(r.head.Number("volume", 1)), delay(r.head.Number("delay", -1)) {}

int Sampled::Key(const Note& n) const {
  return drum >= 0 ? drum : std::clamp(static_cast<int>(std::lround(69 + 12 * (std::log2(n.pitch.points[0] / 440) + octave))), 0, 127);
}

void Sampled::Play(const std::vector<Note>& line, Mix& mix) const {
  const int channel = drum >= 0 ? 9 : 0;
  double loudest = 0;
  std::set<int> keys;
  for (auto& n : line) {
    loudest = std::max(loudest, Loudest(n));
    keys.insert(Key(n));
  }
  const auto touches = Touches(channel, program, keys);
  double usual = 0;
  for (auto& n : line) usual += touches.at(Key(n)).loudness / static_cast<double>(line.size());
  Events events{{0, Event(0xC0 | channel, program)},
                {0, Event(0xB0 | channel, 1, std::clamp(static_cast<int>(line[0].wobble * 250), 0, 127))}};
  int end = 0;
  for (auto& n : line) {
    const int key = Key(n);
    const Touch touch = touches.at(key);
    const int at = std::max(0, Lead + static_cast<int>(std::lround((n.at - std::max(delay, 0.0)) * 1000)) - (delay < 0 ? touch.delay : 0));
    const int until = at + std::max(30, static_cast<int>(n.length * 1000) - 8);
    // Corrects the force for keys that are louder or quieter than others. Twice the force is 12 dB.
    const double even = std::pow(10, std::clamp(usual - touch.loudness, -6.0, 3.0) / 40);
    const int force = std::clamp(static_cast<int>(104 * even * std::pow(Loudest(n) / loudest, 0.8)), 1, 127);
    events.emplace(until, Event(0x80 | channel, key, 0));
    events.emplace(at, Event(0x90 | channel, key, force));
    end = std::max(end, until);
  }
  events.emplace(end + Ring, Event(0xB0 | channel, 120, 0));
  const auto heard = Perform(events);
  Mix part(static_cast<double>(heard.size() / 2) / Rate, false);
  for (size_t i = 0; i < heard.size() / 2; ++i) part.Add(i, heard[2 * i], heard[2 * i + 1], line[0].pan);
  mix.Add(part, std::pow(10, (Usual - part.Loudness()) / 20) * loudest * volume, -Lead / 1000.0);
}
