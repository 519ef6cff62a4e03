#pragma once
#include <memory>
#include <optional>
#include <vector>

#include "common/sound/RandomList.h"
#include "engine/data/Asset.h"
#include "engine/objects/Template.h"
#include "engine/sound/Sound.h"

namespace QXCommon {

/// How one sound is played: which clips, how loud, how high. It is played by the name of its file, so
/// assets/data/sounds/DoorOpen.json is the sound "DoorOpen". docs/sounds.md shows one.
class SoundInfo : public DataAsset {
  DESCRIBED(SoundInfo, DataAsset, "QXCommon.SoundInfo")
 public:
  std::vector<std::shared_ptr<SoundClip>> audioClips;  ///< each is heard once before any comes again
  bool looping = false;
  float delayAtStart = 0;                              ///< seconds of real time
  bool fading = false;                                 ///< uses the two times below
  float fadeInTime = 0, fadeOutTime = 0;
  bool customVolume = false;
  float volume = 1;
  bool randomPitch = false;
  float minPitch = 1, maxPitch = 1;
  std::shared_ptr<Template> audioSource;               ///< with one, the sound has a pool of its own
  int poolSize = 0;                                    ///< of that pool

  std::string Name() const;                            ///< the file's, without folders
  std::shared_ptr<SoundClip> GetAudioClip();           ///< null when there are none
  float GetVolume() const { return customVolume ? volume : 1; }
  float GetRandomPitch() const;
  bool AudioSourceNotNull() const { return audioSource != nullptr; }

 private:
  std::optional<RandomList<std::shared_ptr<SoundClip>>> randomAudioClips;
};

}  // namespace QXCommon
