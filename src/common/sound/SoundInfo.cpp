#include "common/sound/SoundInfo.h"

#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "engine/objects/Description.h"

namespace QXCommon {

void SoundInfo::Describe(Description& d) {
  DataAsset::Describe(d);
  d("audioClips", audioClips)("looping", looping)("delayAtStart", delayAtStart);
  d("fading", fading)("fadeInTime", fadeInTime)("fadeOutTime", fadeOutTime);
  d("customVolume", customVolume)("volume", volume);
  d("randomPitch", randomPitch)("minPitch", minPitch)("maxPitch", maxPitch);
  d("audioSource", audioSource)("poolSize", poolSize);
}

std::string SoundInfo::Name() const {
  const std::string& path = Asset::Name();
  return path.substr(path.rfind('/') + 1);
}

std::shared_ptr<SoundClip> SoundInfo::GetAudioClip() {
  if (audioClips.empty()) Log::Once(Log::Level::Error, "assets/data/" + Asset::Name() + ".json: audioClips: nothing to play");
  if (!randomAudioClips) randomAudioClips.emplace(audioClips);
  return randomAudioClips->GetAny();
}

float SoundInfo::GetRandomPitch() const { return Random::Range(minPitch, maxPitch); }

}  // namespace QXCommon
