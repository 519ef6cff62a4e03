/*
 * Writes the rendered sound to a wav file step by step and keeps a list of the sounds, which is
 * written as text when the recording is destroyed. Its clock, `now`, advances only in Step, so
 * Began and Heard must be called before the Step they belong to.
 */
#include "engine/sound/SoundRecording.h"

#include <sndfile.h>

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "engine/data/Files.h"
#include "engine/data/Numbers.h"
#include "engine/sound/Sound.h"
#include "engine/sound/SoundDevice.h"
#include "engine/time/Time.h"

namespace engine {

// A file "a.wav" gets the list "a.txt". The vector holds one step in stereo: 2 * 48000 / 60 = 1600
// floats.
SoundRecording::SoundRecording(const std::string& file, std::string without)
    : listFile(file.substr(0, file.rfind('.')) + ".txt"), without(std::move(without)), samples(2 * std::lround(Rate * Time::Step)) {
  SF_INFO info{.samplerate = Rate, .channels = 2, .format = SF_FORMAT_WAV | SF_FORMAT_PCM_16};
  out = sf_open(file.c_str(), SFM_WRITE, &info);
  if (!out) throw std::runtime_error("can't write " + file + ": " + sf_strerror(nullptr));
  sf_command(out, SFC_SET_CLIPPING, nullptr, SF_TRUE);
}

SoundRecording::~SoundRecording() {
  sf_close(out);
  std::string list;
  for (auto& e : entries)
    list += Numbers::Write(e.begin, 2, 8) + Numbers::Write(e.end - e.begin, 2, 8) + Numbers::Write(e.volume, 2, 6) + "  " + e.name + "\n";
  Files::Write(listFile, list);
}

bool SoundRecording::Leaves(const SoundSource& source) const {
  return !without.empty() && source.clip && source.clip->Name().starts_with(without);
}

// Detaches older entries of this source, so that Heard extends only the newest. The new entry has
// no length or volume until it is heard.
void SoundRecording::Began(SoundSource& source) {
  for (auto& e : entries) if (e.source == &source) e.source = nullptr;
  if (!Leaves(source)) entries.push_back({&source, source.clip->Name(), now, now, 0});
}

void SoundRecording::Heard(const SoundSource& source) {
  const auto entry = std::find_if(entries.rbegin(), entries.rend(), [&](auto& e) { return e.source == &source; });
  // Sources that are left out have no entry.
  if (entry == entries.rend()) return;
  // The current step counts as heard: a sound begun at 2 s and heard for 30 steps ends at 2.5 s.
  entry->end = now + Time::Step;
  if (!source.Mute()) entry->volume = std::max(entry->volume, source.Volume() * source.shade.volume);
}

void SoundRecording::Step() {
  SoundDevice::Render(samples);
  sf_writef_float(out, samples.data(), static_cast<sf_count_t>(samples.size() / 2));
  now += Time::Step;
}

}  // namespace engine
