#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

/// Plays the sounds of things. All things share one player, while furniture uses the player of its place (PlaceSounds). An id is
/// only valid for the player that returned it.
struct ThingSounds {
  /// Returns the sound's id, or -1 if nothing plays.
  static int Play(const std::string& name, SceneObject& at, bool allowDuplicate = true);
  static void Stop(int id);  ///< fades the sound out in half a second
};

/// Uses ThingSounds if `isItem` is true, otherwise PlaceSounds.
struct ThingOrPlaceSounds {
  static int Play(bool isItem, const std::string& name, SceneObject& at, bool allowDuplicate = true);
  static void Stop(bool isItem, int id, float fadeOut = -1);
};

/// Plays sounds by name when events in scene files call it.
class SoundPlayerHelper : public Component {
  DESCRIBED(SoundPlayerHelper, Component, "QX.Vesk.Ostrel.SoundPlayerHelper")
 public:
  Ref<SoundPlayer> soundPlayer;            ///< null: the place's player or, if it has none, the one on this object

  void Initialize();
  void PlayByName(std::string soundName);
  void PlayOnceByName(std::string soundName);     ///< does nothing while the sound from an earlier call plays
  void ToggolePlayByName(std::string soundName);
  void StopByName(std::string soundName);         ///< stops only sounds from PlayOnceByName or ToggolePlayByName

 private:
  void OnSoundComplete(int eventID);
  int FindSoundIndex(const std::string& name) const;     // returns the name's index in the two lists below, or -1
  void Forget(int index);
  std::vector<int> listEventID;
  std::vector<std::string> listSoundName;
};

/// Plays a single sound when events in scene files call it.
class OstrelSoundHelper : public Component, public IInitializeable {
  DESCRIBED(OstrelSoundHelper, Component, "QX.Vesk.Ostrel.OstrelSoundHelper")
 public:
  std::string soundName;
  bool isItem = true;                      ///< plays through ThingSounds; if false, through PlaceSounds
  bool allowDuplicate = true;              ///< if false, a thing's sound doesn't start while it already plays
  float fadeOut = -1;                      ///< fade-out time for a sound of the place, in seconds; -1: the sound's own
  bool playOnStart = false;

  void Initialize() override;
  void PlaySound();
  /// Plays the sound if the `interval` of the last call is over. Each call begins a new one, in seconds.
  void PlaySound(float interval);
  void PlayDelaySound(float delayTime);
  void StopSound();
  void Update() override;

 private:
  int soundID = -1;
  float playInvertal = 0;                  // seconds until the sound can be played again
};

}  // namespace QX::Vesk::Core
