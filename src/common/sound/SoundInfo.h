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

/// Describes how a sound is played: its clips, volume and pitch. A sound has the name of its file, so
/// assets/data/sounds/DoorOpen.json is the sound "DoorOpen". docs/sounds.md has examples.
class SoundInfo : public DataAsset {
  DESCRIBED(SoundInfo, DataAsset, "QXCommon.SoundInfo")
 public:
  std::vector<std::shared_ptr<SoundClip>> audioClips;  ///< one is chosen at random; all are played before one is repeated
  bool looping = false;
  float delayAtStart = 0;                              ///< real seconds
  bool fading = false;                                 ///< if true, fadeInTime and fadeOutTime are used
  float fadeInTime = 0, fadeOutTime = 0;
  bool customVolume = false;
  float volume = 1;
  bool randomPitch = false;
  float minPitch = 1, maxPitch = 1;
  bool tuned = false;                                  ///< no small changes of volume and pitch from play to play; for tunes and notes
  bool inTurn = false;                                 ///< plays the clips in their order, not at random
  bool alone = false;                                  ///< a tune for which the place's music stops
  bool played = false;                                 ///< a loop during a game or ride: unlike others, it keeps its volume
  bool inKey = false;                                  ///< transposed from C to the key of the place's music
  std::vector<float> entries;                          ///< positions in long music where playing may begin: seconds, ascending
  /// Keys of the music, such as "G" or "F#": one for each entry, or one for all. A minor key is given as its relative major.
  std::vector<std::string> keys;
  std::vector<std::shared_ptr<SoundInfo>> among;       ///< single sounds that are heard now and then while this one plays
  std::shared_ptr<Template> audioSource;               ///< if set, the sound has a pool of sources, which are copies of this
  int poolSize = 0;                                    ///< number of sources in this pool

  std::string Name() const;                            ///< the file's name without folders
  std::shared_ptr<SoundClip> GetAudioClip();           ///< null if there are no clips
  std::shared_ptr<SoundClip> GetAudioClipUnasked();    ///< the same for sounds in an `among` list, which mustn't affect the game's Random
  float GetVolume() const { return customVolume ? volume : 1; }
  float GetRandomPitch() const;
  /// Returns small changes of volume and pitch, so that a single recording sounds a little different each time.
  SoundSource::Shade NextShade();
  /// Returns true if the sound may be played although no finger has caused it. After a few quick repetitions, it must pause for a
  /// while.
  bool TryTakeTurn();
  void NoteAskedFor();
  /// Returns where playing begins, in seconds: the next of `entries` after the point where the music was stopped.
  float NextEntry() const;
  void StoppedAt(float seconds) { stoppedAt = seconds; }
  int KeyAt(float seconds) const;                      ///< the music's key: semitones above C, -6 to 5
  bool AudioSourceNotNull() const { return audioSource != nullptr; }

 private:
  std::shared_ptr<SoundClip> Draw(int (*anyBelow)(int));
  std::shared_ptr<RandomList<std::shared_ptr<SoundClip>>> randomAudioClips;  // created at first use
  int plays = 0;
  float stoppedAt = -1;
  double turnBegan = std::numeric_limits<double>::lowest();
};

}  // namespace QXCommon
