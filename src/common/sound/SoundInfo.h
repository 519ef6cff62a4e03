#pragma once
#include <limits>
#include <memory>
#include <vector>

#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "engine/objects/Template.h"
#include "engine/sound/Sound.h"

namespace QXCommon {

template <class T>
class RandomList;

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
  bool inTurn = false;                                 ///< the clips are a row, heard in their order
  bool alone = false;                                  ///< a tune for which the place's music makes room
  bool played = false;                                 ///< the loop of a game or a ride that ends by itself: it never becomes a background
  bool inKey = false;                                  ///< written in C, heard in the key of the place's music
  std::vector<float> entries;                          ///< seconds at which long music may begin, in their order
  std::vector<std::string> keys;                       ///< of music, one for each entry or one for all: "G", "F#"; of a minor key its major one
  std::vector<std::shared_ptr<SoundInfo>> among;       ///< single sounds, each heard now and then while this one runs on
  std::shared_ptr<Template> audioSource;               ///< with one, the sound has a pool of its own
  int poolSize = 0;                                    ///< of that pool

  std::string Name() const;                            ///< the file's, without folders
  std::shared_ptr<SoundClip> GetAudioClip();           ///< null when there are none
  std::shared_ptr<SoundClip> GetAudioClipUnasked();    ///< without any use of the game's chance
  float GetVolume() const { return customVolume ? volume : 1; }
  float GetRandomPitch() const;
  /// What has one recording is a little higher or lower, louder or softer each time, without any use of the game's chance.
  SoundSource::Shade NextShade();
  /// Whether it may be heard though nobody has asked for it: only now and then, whoever makes it. A short row counts as one.
  bool HasItsTurn();
  void HasBeenAskedFor();
  /// Where the music begins now: with the part after the one in which it stopped last.
  float NextEntry() const;
  void StoppedAt(float seconds) { stoppedAt = seconds; }
  int KeyAt(float seconds) const;                      ///< semitones above C, -6 to 5
  bool AudioSourceNotNull() const { return audioSource != nullptr; }

 private:
  std::shared_ptr<SoundClip> Draw(int (*anyBelow)(int));
  std::shared_ptr<RandomList<std::shared_ptr<SoundClip>>> randomAudioClips;  // made at first use
  int plays = 0;
  float stoppedAt = -1;
  double turnBegan = std::numeric_limits<double>::lowest();
};

}  // namespace QXCommon
