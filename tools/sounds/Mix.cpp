/*
 * Processes a stereo sound held in left and right: mixes in others, adds echoes, dulls it,
 * measures and sets its loudness, trims it and writes it to a file. If loops is set, the steps
 * treat the end as joined to the beginning, so that no seam is heard. The filters and times are
 * computed with the full Rate, so LowerRate belongs after the other steps, just before Save.
 */
#include "Mix.h"

#include <sndfile.h>

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <numbers>
#include <numeric>
#include <stdexcept>

namespace {
/// An echo that is repeated again and again, each time duller.
struct Echo {
  std::vector<double> line;
  double feedback, dull = 0;
  size_t at = 0;
  // Returns what was put in one length of the line ago. A lone 1 comes back as 1, and 0.6 * 0.78 =
  // 0.468 of it enters the line again at that step.
  double Step(double in) {
    const double out = line[at];
    dull += (out - dull) * 0.6;
    line[at] = in + dull * feedback;
    if (++at == line.size()) at = 0;
    return out;
  }
};
/// An all-pass filter: blurs echoes in time without changing their tone.
struct Smear {
  std::vector<double> line;
  size_t at = 0;
  double Step(double in) {
    const double held = line[at], out = held - in * 0.5;
    line[at] = in + held * 0.5;
    if (++at == line.size()) at = 0;
    return out;
  }
};
struct Room {
  std::vector<Echo> echoes;
  std::vector<Smear> smears;
  explicit Room(size_t shift) {
    // The lengths have no simple ratio, so the echoes rarely coincide. AddRoom shifts them by 23
    // for the right side, which makes the two sides differ and the room sound wide.
    for (size_t length : {1215, 1293, 1390, 1476, 1548, 1623}) echoes.push_back({std::vector<double>(length + shift), 0.78});
    for (size_t length : {605, 480, 371}) smears.push_back({std::vector<double>(length + shift)});
  }
  double Step(double in) {
    double out = 0;
    for (auto& e : echoes) out += e.Step(in) / 6;
    for (auto& s : smears) out = s.Step(out);
    return out;
  }
};
// Keeps its memory in z1 and z2, so each channel needs a filter of its own. z1 must be updated
// first, because it uses the old z2.
struct Filter {
  double b0, b1, b2, a1, a2, z1 = 0, z2 = 0;
  double Step(double in) {
    const double out = b0 * in + z1;
    z1 = b1 * in - a1 * out + z2;
    z2 = b2 * in - a2 * out;
    return out;
  }
};
/// Returns a filter that lets through only frequencies below `hz`, or above it if `low` is false.
Filter Pass(double hz, bool low) {
  // A Butterworth filter of second order: flat in the range it keeps, and down to half the power
  // at hz. Dividing by `whole` scales the factors as Filter expects them.
  const double turn = 2 * std::numbers::pi * hz / Rate, c = std::cos(turn), bend = std::sin(turn) / std::numbers::sqrt2, whole = 1 + bend;
  const double edge = (low ? 1 - c : 1 + c) / 2 / whole;
  return {edge, low ? 2 * edge : -2 * edge, edge, -2 * c / whole, (1 - bend) / whole};
}
}  // namespace

void Mix::Add(const Mix& other, double gain, double at) {
  const auto first = std::llround(at * Rate), own = static_cast<long long>(left.size());
  for (size_t i = 0; i < other.left.size(); ++i) {
    // In a loop, a sound that starts too early moves to the end: frame -10 of 1000 becomes 990.
    // Without a loop, the part before the beginning is lost.
    const long long frame = first + static_cast<long long>(i) + (loops && first < 0 ? own : 0);
    if (frame >= 0) Add(static_cast<size_t>(frame), other.left[i] * gain, other.right[i] * gain, 0);
  }
}

void Mix::AddRoom(double amount) {
  if (amount <= 0) return;
  Room l(0), r(23);
  // A loop is run through twice, because its beginning already contains the echoes of its end.
  for (int round = loops ? 0 : 1; round < 2; ++round)
    for (size_t i = 0; i < left.size(); ++i) {
      const double in = (left[i] + right[i]) / 2, toLeft = l.Step(in), toRight = r.Step(in);
      // The first round only fills the echoes. The sound must stay unchanged until the second, or
      // it would get them twice.
      if (round == 0) continue;
      left[i] += toLeft * amount;
      right[i] += toRight * amount;
    }
}

void Mix::Muffle(double hz) {
  if (hz <= 0) return;
  // The share of the way to the new value that each sample covers: the lower hz, the smaller the
  // share and the duller the sound. The two passes below make the cut steeper.
  const double part = 1 - std::exp(-6.2832 * hz / Rate);
  for (auto* channel : {&left, &right})
    for (int pass = 0; pass < 2; ++pass) {
      double now = 0;
      for (int round = loops ? 0 : 1; round < 2; ++round)  // a loop is run through twice, because it continues at its beginning
        for (double& v : *channel) {
          now += (v - now) * part;
          if (round == 1) v = now;
        }
    }
}

/// Uses the weighting of ITU-R BS.1770, which imitates the ear.
double Mix::Loudness(double seconds) const {
  std::vector<double> energy(left.size() + 1);
  for (auto* channel : {&left, &right}) {
    // These fixed factors suit a single sampling rate, so a sound that went through LowerRate
    // would be measured wrongly.
    Filter head{1.53512485958697, -2.69169618940638, 1.19839281085285, -1.69065929318241, 0.73248077421585};
    Filter low{1, -2, 1, -1.99004745483398, 0.99007225036621};
    for (size_t i = 0; i < left.size(); ++i) {
      const double v = low.Step(head.Step((*channel)[i]));
      energy[i + 1] += v * v;
    }
  }
  // From here on energy[i] is the sum over the first i frames, so the energy of a window is a
  // single subtraction. With a window of 2, energy[3] - energy[1] covers frames 1 and 2.
  for (size_t i = 1; i < energy.size(); ++i) energy[i] += energy[i - 1];
  const size_t window = std::min(Frames(seconds), left.size());
  double most = 0;
  for (size_t i = 1; i < energy.size(); ++i) most = std::max(most, energy[i] - energy[i > window ? i - window : 0]);
  // The tiny addend keeps the logarithm finite: silence gives about -120.7.
  return -0.691 + 10 * std::log10(most / static_cast<double>(window) + 1e-12);
}

bool Mix::AddOvertones() {
  constexpr double mostLost = 5;  // greatest loss of loudness on small loudspeakers, in decibels
  const Filter above = Pass(400, false), below = Pass(400, true);
  // Takes the filter by value, so that each call starts with an empty memory.
  const auto pass = [this](std::vector<double> channel, Filter filter) {
    if (loops) for (double v : channel) filter.Step(v);  // starts the filter with the loop's end, which is before its beginning
    for (double& v : channel) v = filter.Step(v);
    return channel;
  };
  Mix heard = *this;
  heard.left = pass(left, above), heard.right = pass(right, above);
  const double loudness = Loudness();
  // Enough of the sound is above 400 Hz already, so it stays as it is.
  if (loudness - heard.Loudness() < mostLost) return false;
  Mix tones = *this;
  for (auto* channel : {&tones.left, &tones.right}) {
    *channel = pass(*channel, below);
    double top = 1e-9;
    for (double v : *channel) top = std::max(top, std::abs(v));
    // Bending the low part creates tones at multiples of its frequencies. Scaling by the peak
    // bends quiet and loud sounds alike, and the high-pass that follows removes the low part
    // itself and the constant shift of the 0.8.
    for (double& v : *channel) v = std::tanh(6 * v / top + 0.8) * top;  // the curve is uneven, so that octaves are added, too
    *channel = pass(*channel, above);
  }
  // Raises the new tones to 5 decibels below the whole sound. With -20 for the sound and -31 for
  // the tones, 6 decibels are missing, a gain of about 2. The limit of 12 keeps very faint tones
  // from being blown up.
  const double gain = std::pow(10, (loudness - mostLost - tones.Loudness()) / 20);
  Add(tones, std::min(gain, 12.0), 0);
  return true;
}

void Mix::MakeMono() {
  for (size_t i = 0; i < left.size(); ++i) left[i] = right[i] = (left[i] + right[i]) / 2;
}

void Mix::SetLoudness(double decibels, double seconds) {
  double top = 1e-9;
  for (size_t i = 0; i < left.size(); ++i) top = std::max({top, std::abs(left[i]), std::abs(right[i])});
  // The second value keeps the peak at 3 decibels below full scale, about 0.708. A sound with a
  // peak of 0.5 is raised by at most 1.416, even if it then stays quieter than asked for.
  const double gain = std::min(std::pow(10, (decibels - Loudness(seconds)) / 20), std::pow(10, -3 / 20.0) / top);
  for (auto* channel : {&left, &right}) for (double& v : *channel) v *= gain;
}

void Mix::LowerRate() {
  left = TwoThirds(left);
  right = TwoThirds(right);
  rate = Rate * 2 / 3;
}

void Mix::TrimEnds() {
  // The length of a loop is part of its rhythm, and fades would leave a gap at the seam.
  if (loops) return;
  size_t end = left.size();
  while (end > 1 && std::abs(left[end - 1]) + std::abs(right[end - 1]) < 2e-3) --end;
  end = std::min(left.size(), end + Frames(0.02));
  double top = 0;
  for (double v : left) top = std::max(top, std::abs(v));
  size_t begin = 0;
  while (begin < end && std::abs(left[begin]) < top / 20) ++begin;
  // Keeps at most 0.03 seconds before the sound, so that it is heard as soon as something is touched.
  begin -= std::min(begin, Frames(0.03));
  while (begin < end && left[begin] == 0 && right[begin] == 0) ++begin;
  for (auto* channel : {&left, &right}) {
    // Cuts the end first, because erasing the beginning would shift the frames that `end` counts.
    channel->resize(end);
    channel->erase(channel->begin(), channel->begin() + static_cast<long>(begin));
  }
  end -= begin;
  // Short fades avoid clicks at the cuts. A very short sound gets shorter ones, and an empty one
  // none.
  const size_t in = std::min(end, Frames(0.002)), out = std::min(end, Frames(0.03));
  for (auto* channel : {&left, &right}) {
    for (size_t i = 0; i < in; ++i) (*channel)[i] *= static_cast<double>(i) / static_cast<double>(in);
    for (size_t i = 0; i < out; ++i) (*channel)[end - 1 - i] *= static_cast<double>(i) / static_cast<double>(out);
  }
}

std::vector<double> Mix::TwoThirds(const std::vector<double>& in) {
  constexpr int reach = 36;  // samples on each side that the filter uses; it keeps frequencies up to 15 kHz
  // A sinc filter under a window that reaches 0 just beyond `reach`. The factor 0.64 is a little
  // below 2/3, so what the lower rate can't hold is removed first. sin(x) / x has no value at 0,
  // hence the special case.
  const auto weight = [](double away) {
    const double x = std::numbers::pi * away * 0.64;
    return (away == 0 ? 1 : std::sin(x) / x) * 0.64 * std::pow(std::cos(std::numbers::pi / 2 * away / (reach + 1)), 2);
  };
  std::vector<double> out(in.size() * 2 / 3), weights[2];
  // Output i lies at 1.5 * i in the input: even ones on a sample, odd ones halfway between two.
  // Output 3 is at 4.5, so it takes the second set around sample 4.
  for (int half : {0, 1}) for (int k = -reach; k <= reach; ++k) weights[half].push_back(weight(k - half * 0.5));
  // Needs more than `reach` samples of input. The margin in front lets the sum start at index i *
  // 3 / 2 without an offset.
  std::vector<double> round(in.end() - reach, in.end());  // a loop continues at its beginning
  round.insert(round.end(), in.begin(), in.end());
  round.insert(round.end(), in.begin(), in.begin() + reach + 1);
  for (size_t i = 0; i < out.size(); ++i) out[i] = std::inner_product(weights[i % 2].begin(), weights[i % 2].end(), round.begin() + static_cast<long>(i * 3 / 2), 0.0);
  return out;
}

void Mix::Save(const std::string& name, bool stereo, double quality) const {
  SF_INFO info{};
  info.samplerate = rate;
  info.channels = stereo ? 2 : 1;
  // Mono sounds below this length are stored without loss as FLAC, the others as Ogg Vorbis.
  const bool isShort = !stereo && left.size() < Frames(1.3);
  info.format = isShort ? SF_FORMAT_FLAC | SF_FORMAT_PCM_16 : SF_FORMAT_OGG | SF_FORMAT_VORBIS;
  const std::string file = name + (isShort ? ".flac" : ".ogg");
  // A sound that crosses the limit changes its ending, and its old file must not remain beside the
  // new one.
  std::filesystem::remove(name + (isShort ? ".ogg" : ".flac"));
  SNDFILE* out = sf_open(file.c_str(), SFM_WRITE, &info);
  if (!out) throw std::runtime_error(file + ": " + sf_strerror(nullptr));
  sf_command(out, SFC_SET_VBR_ENCODING_QUALITY, &quality, sizeof quality);
  std::vector<double> block;
  for (size_t i = 0; i < left.size(); i += 2048) {  // the encoder fails with large blocks
    block.clear();
    for (size_t k = i; k < std::min(left.size(), i + 2048); ++k) {
      if (!stereo) block.push_back((left[k] + right[k]) / 2);
      else block.insert(block.end(), {left[k], right[k]});
    }
    sf_write_double(out, block.data(), static_cast<sf_count_t>(block.size()));
  }
  // The error has to be read before closing, which frees the handle.
  const int error = sf_error(out);
  if (sf_close(out) || error) throw std::runtime_error(file + " can't be written");
}
