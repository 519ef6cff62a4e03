#pragma once
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "engine/objects/Template.h"
#include "engine/sound/Sound.h"

namespace QXCommon {

/// How one sound is played: which clips, how loud, how high. It is played by the name of its file, so
/// assets/data/sounds/DoorOpen.json is the sound "DoorOpen". docs/sounds.md shows one.
class SoundInfo : public DataAsset {
  DESCRIBED(SoundInfo, DataAsset, "QXCommon.SoundInfo")
 public:
  std::vector<std::shared_ptr<SoundClip>> audioClips;  ///< each is heard once before any comes again, never twice in a row
  bool looping = false;
  float delayAtStart = 0;                              ///< seconds of real time
  bool fading = false;                                 ///< uses the two times below
  float fadeInTime = 0, fadeOutTime = 0;
  bool customVolume = false;
  float volume = 1;
  bool randomPitch = false;
  float minPitch = 1, maxPitch = 1;
  bool tuned = false;                                  ///< a tune or a note of one: it sounds the same each time
  std::vector<float> entries;                          ///< seconds at which long music may begin, in their order
  std::shared_ptr<Template> audioSource;               ///< with one, the sound has a pool of its own
  int poolSize = 0;                                    ///< of that pool

  std::string Name() const;                            ///< the file's, without folders
  std::shared_ptr<SoundClip> GetAudioClip();           ///< null when there are none
  float GetVolume() const { return customVolume ? volume : 1; }
  float GetRandomPitch() const;
  /// What has one recording is a little higher or lower, louder or softer each time, without any use of the game's chance.
  SoundSource::Shade NextShade();
  /// Where the music begins now: with the part after the one in which it stopped last.
  float NextEntry() const;
  void StoppedAt(float seconds) { stoppedAt = seconds; }
  bool AudioSourceNotNull() const { return audioSource != nullptr; }

 private:
  std::vector<std::shared_ptr<SoundClip>> unheard;     // of this round
  std::shared_ptr<SoundClip> heardLast;
  int plays = 0;
  float stoppedAt = -1;
};

}  // namespace QXCommon
