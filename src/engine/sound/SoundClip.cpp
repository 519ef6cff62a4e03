#include <sndfile.h>

#include <algorithm>
#include <utility>

#include "engine/data/Log.h"
#include "engine/sound/Sound.h"
#include "engine/sound/SoundDevice.h"

namespace engine {
namespace {

constexpr float DecodedLater = 8;  // seconds

std::unique_ptr<SNDFILE, int (*)(SNDFILE*)> Open(const std::string& file, SF_INFO& info) {
  std::unique_ptr<SNDFILE, int (*)(SNDFILE*)> in(sf_open(file.c_str(), SFM_READ, &info), &sf_close);
  if (!in) Log::Error(Resources::ShownName(file) + ": " + sf_strerror(nullptr));
  return in;
}

}  // namespace

SoundClip::~SoundClip() { SoundDevice::Forget(*this); }

std::shared_ptr<Asset> SoundClip::Read(const std::string& file) {
  SF_INFO info{};
  const auto in = Open(file, info);
  if (!in) return nullptr;
  auto clip = std::make_shared<SoundClip>();
  clip->unreadFile = file;
  clip->rate = info.samplerate;
  clip->channels = std::min(info.channels, 2);
  clip->frames = static_cast<size_t>(std::clamp<sf_count_t>(info.frames, 0, 1 << 26));
  return clip->Length() > DecodedLater || clip->DecodeFrom(in.get(), info.channels) ? clip : nullptr;
}

bool SoundClip::Decode() {
  if (unreadFile.empty()) return !samples.empty();
  SF_INFO info{};
  const auto in = Open(unreadFile, info);
  if (in) return DecodeFrom(in.get(), info.channels);
  unreadFile.clear();
  return false;
}

bool SoundClip::DecodeFrom(SNDFILE* in, int fileChannels) {
  const std::string file = std::exchange(unreadFile, {});
  sf_command(in, SFC_SET_CLIPPING, nullptr, SF_TRUE);
  samples.reserve(frames * channels);
  std::vector<short> block(4096 * fileChannels);
  // Counted by what really comes: a cut file's header still promises the whole.
  while (const auto count = sf_readf_short(in, block.data(), 4096)) {
    for (sf_count_t f = 0; fileChannels > 2 && f < count; ++f)  // the front two of many
      std::copy_n(&block[f * fileChannels], 2, &block[f * 2]);
    samples.insert(samples.end(), block.begin(), block.begin() + count * channels);
  }
  frames = samples.size() / channels;
  if (samples.empty()) Log::Error(Resources::ShownName(file) + ": no sound in it");
  else if (sf_error(in)) Log::Error(Resources::ShownName(file) + ": broken after " + std::to_string(Length()) + " s: " + sf_strerror(in));
  return !samples.empty();
}

std::shared_ptr<Asset> SoundClip::Silence() {
  auto clip = std::make_shared<SoundClip>();
  clip->rate = 8000;
  clip->samples.resize(clip->rate / 2);  // what waits for its end goes on after half a second
  return clip;
}

}  // namespace engine
