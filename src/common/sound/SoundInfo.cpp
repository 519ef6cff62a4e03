#include "common/sound/SoundInfo.h"

#include <algorithm>
#include <cmath>

#include "common/maths/Mathf2.h"
#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "engine/objects/Description.h"

namespace QXCommon {
namespace {

constexpr float Softest = 0.2f, Highest = 0.03f;  // how far a sound changes

}  // namespace

void SoundInfo::Describe(Description& d) {
  DataAsset::Describe(d);
  d("audioClips", audioClips)("looping", looping)("delayAtStart", delayAtStart);
  d("fading", fading)("fadeInTime", fadeInTime)("fadeOutTime", fadeOutTime);
  d("customVolume", customVolume)("volume", volume);
  d("randomPitch", randomPitch)("minPitch", minPitch)("maxPitch", maxPitch)("tuned", tuned);
  d("entries", entries);
  d("audioSource", audioSource)("poolSize", poolSize);
}

std::string SoundInfo::Name() const {
  const std::string& path = Asset::Name();
  return path.substr(path.rfind('/') + 1);
}

std::shared_ptr<SoundClip> SoundInfo::GetAudioClip() {
  if (audioClips.empty()) {
    Log::Once(Log::Level::Error, "assets/data/" + Asset::Name() + ".json: audioClips: nothing to play");
    return nullptr;
  }
  if (unheard.empty()) unheard = audioClips;
  const auto fresh = std::ranges::partition(unheard, [&](auto& clip) { return clip != heardLast; }).begin();
  const int choice = static_cast<int>(fresh == unheard.begin() ? unheard.size() : fresh - unheard.begin());
  const auto chosen = unheard.begin() + Mathf2::BetterRandomInt(0, choice - 1);
  heardLast = std::move(*chosen);
  unheard.erase(chosen);
  return heardLast;
}

SoundSource::Shade SoundInfo::NextShade() {
  if (tuned || looping || randomPitch || audioClips.size() > 1) return {};
  // Steps of the golden ratio spread evenly, and never come near the last one.
  const float higher = std::fmod(++plays * 0.618f, 1.0f), softer = std::fmod(plays * 0.755f, 1.0f);
  return {1 - Softest * softer, 1 + Highest * (2 * higher - 1)};
}

float SoundInfo::NextEntry() const {
  const auto next = std::ranges::find_if(entries, [&](float entry) { return entry > stoppedAt; });
  return next != entries.end() ? *next : entries.empty() ? 0 : entries.front();
}

float SoundInfo::GetRandomPitch() const { return Random::Range(minPitch, maxPitch); }

}  // namespace QXCommon
