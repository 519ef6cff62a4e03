#include <sndfile.h>

#include <algorithm>

#include "engine/data/Log.h"
#include "engine/sound/Sound.h"
#include "engine/sound/SoundDevice.h"

namespace engine {

SoundClip::~SoundClip() { SoundDevice::Forget(*this); }

std::shared_ptr<Asset> SoundClip::Read(const std::string& file) {
  SF_INFO info{};
  std::unique_ptr<SNDFILE, int (*)(SNDFILE*)> in(sf_open(file.c_str(), SFM_READ, &info), &sf_close);
  if (!in) {
    Log::Error(Resources::ShownName(file) + ": " + sf_strerror(nullptr));
    return nullptr;
  }
  sf_command(in.get(), SFC_SET_CLIPPING, nullptr, SF_TRUE);
  auto clip = std::make_shared<SoundClip>();
  clip->rate = info.samplerate;
  clip->channels = std::min(info.channels, 2);
  clip->samples.reserve(static_cast<size_t>(std::clamp<sf_count_t>(info.frames, 0, 1 << 26)) * clip->channels);
  std::vector<short> block(4096 * info.channels);
  // Counted by what really comes: a cut file's header still promises the whole.
  while (const auto frames = sf_readf_short(in.get(), block.data(), 4096)) {
    for (sf_count_t f = 0; info.channels > 2 && f < frames; ++f)  // the front two of many
      std::copy_n(&block[f * info.channels], 2, &block[f * 2]);
    clip->samples.insert(clip->samples.end(), block.begin(), block.begin() + frames * clip->channels);
  }
  if (clip->samples.empty()) {
    Log::Error(Resources::ShownName(file) + ": no sound in it");
    return nullptr;
  }
  if (sf_error(in.get())) Log::Error(Resources::ShownName(file) + ": broken after " + std::to_string(clip->Length()) + " s: " + sf_strerror(in.get()));
  return clip;
}

std::shared_ptr<Asset> SoundClip::Silence() {
  auto clip = std::make_shared<SoundClip>();
  clip->rate = 8000;
  clip->samples.resize(clip->rate / 2);  // what waits for its end goes on after half a second
  return clip;
}

}  // namespace engine
