/*
 * Synthesises notes sample by sample. An Instrument is read from a recipe as a list of parts, and
 * Play adds each part's sound to a Mix. PlayPart follows the note's pitch, makes a sine, filtered
 * noise or a sung vowel from it, and shapes its volume. The noise generator's state belongs to the
 * caller and runs on from part to part.
 */
#include "Instrument.h"

#include <algorithm>
#include <cmath>
#include <numbers>

namespace {
constexpr double Turn = 2 * std::numbers::pi;

// Returns values from -1 to just below 1. The product wraps at 32 bits, so the same start always
// gives the same noise.
double Noise(std::uint32_t& chance) {
  chance = chance * 1664525 + 1013904223;
  return static_cast<double>(chance) / 2147483648.0 - 1;
}

/// Returns how strongly a child's mouth lets a frequency through. `vowel` is a position on the way through the vowels u o a e i.
double Mouth(double vowel, double hz) {
  static constexpr double formants[][3] = {{400, 900, 3000}, {600, 1050, 3100}, {1000, 1700, 3300}, {650, 2500, 3400}, {400, 3000, 3900}};
  // The last vowel, 4, uses rows 3 and 4 with a full step between them, so i + 1 stays inside the
  // table.
  const auto i = std::min(static_cast<int>(vowel), 3);
  double open = 0;
  for (int f = 0; f < 3; ++f) {
    // A vowel of 2.5 is halfway from a to e, so its first peak is at 825 Hz. Higher peaks are
    // wider.
    const double at = std::lerp(formants[i][f], formants[i + 1][f], vowel - i), off = (hz - at) / (90 + 0.07 * at);
    open += (f == 0 ? 1 : f == 1 ? 0.5 : 0.15) / (1 + off * off);
  }
  return open;
}

double Swell(double t) { return t <= 0 ? 0 : t >= 1 ? 1 : 0.5 - 0.5 * std::cos(t * Turn / 2); }
}  // namespace

Path Vowels(const Line& line) {
  Path path{{}};
  const auto at = line.options.find("vowel");
  const std::string text = at == line.options.end() ? "a" : at->second;
  for (char c : text) {
    // The place in this text is the row in Mouth's table, so both must keep the same order. "a>o"
    // gives the points 2 and 1.
    const auto place = std::string("uoaei").find(c);
    if (place != std::string::npos) path.points.push_back(static_cast<double>(place));
    else if (c != '>') line.Complain("no vowel " + text);
  }
  return path;
}

Instrument::Instrument(const Recipe& r)
    : name(r.head.value), attack(r.head.Number("attack", 0.005)), fade(r.head.Number("fade", 0.05)) {
  for (auto& l : r.lines) {
    const Kind kind = l.word == "tone" ? Kind::Tone : l.word == "air" ? Kind::Air : l.word == "voice" ? Kind::Voice
                      : (l.Complain("no such part: " + l.word), Kind::Tone);
    // A part without a value sounds at the note's own pitch. Otherwise the value is a factor for
    // it.
    parts.push_back({kind, l.value.empty() ? 1 : l.Pitches().points[0], l.Number("volume", 1), l.Number("rings", 0), l.Number("width", 0.5)});
  }
}

double Instrument::End(const Note& n) const { return n.at + n.length + (n.fade < 0 ? fade : n.fade); }

void Instrument::Play(const Note& note, Mix& mix, std::uint32_t& chance) const {
  for (auto& p : parts) PlayPart(p, note, mix, chance);
}

void Instrument::PlayPart(const Part& part, const Note& n, Mix& mix, std::uint32_t& chance) const {
  const double rise = n.attack < 0 ? attack : n.attack, fall = n.fade < 0 ? fade : n.fade;
  // The fade follows after the note's length, so `along` exceeds 1 there.
  const size_t first = Mix::Frames(n.at), count = Mix::Frames(n.length + fall);
  double phase = 0, low[2] = {}, band[2] = {};
  std::vector<double> harmonics;
  for (size_t i = 0; i < count; ++i) {
    const double t = static_cast<double>(i) / Rate, along = t / n.length;
    double hz = n.pitch.At(along) * part.ratio;
    if (n.wobble > 0) hz *= std::exp2(n.wobble / 12 * std::sin(Turn * 5 * t));
    // Adds up the phase instead of using hz * t, which would jump when the pitch glides. Dropping
    // whole turns doesn't disturb the voice, as its harmonics are whole multiples.
    phase = std::fmod(phase + hz / Rate, 1);
    double v = 0;
    if (hz > 18000) continue;  // Too high to be heard. It would also appear as a wrong lower tone.
    if (part.kind == Kind::Tone) {
      v = std::sin(Turn * phase);
    } else if (part.kind == Kind::Air) {
      // This kind of filter becomes unstable when its frequency gets too near to the sampling
      // rate, hence the limit.
      const double f = 2 * std::sin(Turn / 2 * std::min(hz, 7500.0) / Rate);
      v = Noise(chance);
      for (int pass : {0, 1}) {  // filters twice, for a softer hiss
        low[pass] += f * band[pass];
        band[pass] += f * (v - low[pass] - part.width * band[pass]);
        v = band[pass] * part.width * 1.5;
      }
    } else {
      if (i % 64 == 0) {  // the mouth moves slowly, so its filter is updated only now and then
        harmonics.clear();
        for (int h = 1; h * hz < 9000; ++h) harmonics.push_back(Mouth(n.vowel.At(along), h * hz) / std::pow(h, 0.6));
      }
      for (size_t h = 0; h < harmonics.size(); ++h) v += harmonics[h] * std::sin(Turn * phase * static_cast<double>(h + 1));
    }
    // With a length of 0.2 and a fade of 0.05 seconds, the last factor is 1 until 0.2, 0.5 at
    // 0.225 and 0 at 0.25. For ringing parts, exp(-6.9) below is about a thousandth, so at 440 Hz
    // `rings` is the time in which the sound falls that far.
    v *= part.volume * n.volume.At(along) * Swell(t / rise) * Swell((n.length + fall - t) / fall);
    // High notes ring shorter, as on real bars and strings.
    if (part.rings > 0) v *= std::exp(-6.9 * t / (part.rings * std::pow(440 / std::max(hz / part.ratio, 60.0), 0.4)));
    mix.Add(first + i, v, n.pan);
  }
}
