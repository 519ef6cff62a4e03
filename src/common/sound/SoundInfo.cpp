#include "common/sound/SoundInfo.h"

#include <algorithm>
#include <cmath>

#include "common/maths/Mathf2.h"
#include "common/sound/RandomList.h"
#include "common/sound/SoundChance.h"
#include "engine/data/Log.h"
#include "engine/math/Random.h"
#include "engine/objects/Description.h"
#include "engine/time/Time.h"

namespace QXCommon {
namespace {

// Largest changes when a sound is repeated, as shares: Softest lowers its volume, and Highest changes its pitch.
constexpr float Softest = 0.2f, Highest = 0.03f;
// For sounds that no finger has caused: seconds from the start of one series of repetitions to the next, and the length of a series
constexpr double UnaskedPause = 25, Row = 2;

int AnyBelow(int count) { return Mathf2::BetterRandomInt(0, count - 1); }

}  // namespace

void SoundInfo::Describe(Description& d) {
  DataAsset::Describe(d);
  d("audioClips", audioClips)("looping", looping)("delayAtStart", delayAtStart);
  d("fading", fading)("fadeInTime", fadeInTime)("fadeOutTime", fadeOutTime);
  d("customVolume", customVolume)("volume", volume);
  d("randomPitch", randomPitch)("minPitch", minPitch)("maxPitch", maxPitch)("tuned", tuned);
  d("inTurn", inTurn)("alone", alone)("played", played)("inKey", inKey)("entries", entries)("keys", keys)("among", among);
  d("audioSource", audioSource)("poolSize", poolSize);
}

std::string SoundInfo::Name() const {
  const std::string& path = Asset::Name();
  return path.substr(path.rfind('/') + 1);
}

std::shared_ptr<SoundClip> SoundInfo::GetAudioClip() { return Draw(AnyBelow); }
std::shared_ptr<SoundClip> SoundInfo::GetAudioClipUnasked() { return Draw(SoundChance::Below); }

std::shared_ptr<SoundClip> SoundInfo::Draw(int (*anyBelow)(int)) {
  if (audioClips.empty()) {
    Log::Once(Log::Level::Error, "assets/data/" + Asset::Name() + ".json: the list \"audioClips\" is empty, so there is nothing to play");
    return nullptr;
  }
  if (!randomAudioClips) randomAudioClips = std::make_shared<RandomList<std::shared_ptr<SoundClip>>>(audioClips);
  return inTurn ? randomAudioClips->GetNext() : randomAudioClips->GetAny(anyBelow);
}

SoundSource::Shade SoundInfo::NextShade() {
  if (tuned || looping || randomPitch || audioClips.size() > 1) return {};
  // These factors spread the values evenly, and make each clearly different from the last.
  const float higher = std::fmod(++plays * 0.618f, 1.0f), softer = std::fmod(plays * 0.755f, 1.0f);
  return {1 - Softest * softer, 1 + Highest * (2 * higher - 1)};
}

bool SoundInfo::TryTakeTurn() {
  const double since = Time::Real() - turnBegan;
  if (since >= 0 && since < UnaskedPause) return since < Row;
  turnBegan = Time::Real();
  return true;
}

void SoundInfo::NoteAskedFor() { turnBegan = Time::Real() - Row; }

float SoundInfo::NextEntry() const {
  const auto next = std::ranges::find_if(entries, [&](float entry) { return entry > stoppedAt; });
  return next != entries.end() ? *next : entries.empty() ? 0 : entries.front();
}

int SoundInfo::KeyAt(float seconds) const {
  if (keys.empty()) return 0;
  const auto part = std::ranges::upper_bound(entries, seconds) - entries.begin();
  const std::string& key = keys[std::clamp<size_t>(part, 1, keys.size()) - 1];
  static constexpr int above[] = {-3, -1, 0, 2, 4, 5, -5};  // semitones from C to the notes A to G
  if (key.empty() || key[0] < 'A' || key[0] > 'G') return 0;
  const int tone = above[key[0] - 'A'] + key.ends_with('#') - key.ends_with('b');
  return tone == 6 ? -6 : tone;
}

float SoundInfo::GetRandomPitch() const { return Random::Range(minPitch, maxPitch); }

}  // namespace QXCommon
