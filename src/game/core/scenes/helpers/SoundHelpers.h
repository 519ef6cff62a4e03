#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "game/core/scenes/IInitializeable.h"

namespace QXCommon { class SoundPlayer; }

namespace QX::Vesk::Core {

/// Things speak through the players of all things, furniture through that of its place (PlaceSounds). An id belongs to
/// one of the two, and stopping it on the other would silence somebody else.
struct ThingSounds {
  static int Play(const std::string& name, SceneObject& at, bool allowDuplicate = true);  ///< -1: nothing
  static void Stop(int id);  ///< fades for half a second
};

/// For helpers that may belong to either, which their scene tells.
struct ThingOrPlaceSounds {
  static int Play(bool isItem, const std::string& name, SceneObject& at, bool allowDuplicate = true);
  static void Stop(bool isItem, int id, float fadeOut = -1);
};

/// Plays sounds by name for whoever wires it, each as often as asked, once at a time, or on and off.
class SoundPlayerHelper : public Component {
  DESCRIBED(SoundPlayerHelper, Component, "QX.Vesk.Ostrel.SoundPlayerHelper")
 public:
  Ref<SoundPlayer> soundPlayer;            ///< empty: the place's, or else the one on its object

  void Initialize();
  void PlayByName(std::string soundName);
  void PlayOnceByName(std::string soundName);     ///< not while it plays already
  void ToggolePlayByName(std::string soundName);
  void StopByName(std::string soundName);         ///< only what the two above have started

 private:
  void OnSoundComplete(int eventID);
  int Tracked(const std::string& name) const;     // its place in both lists; -1: none
  void Forget(int index);
  std::vector<int> listEventID;
  std::vector<std::string> listSoundName;
};

/// One sound for a scene to wire.
class OstrelSoundHelper : public Component, public IInitializeable {
  DESCRIBED(OstrelSoundHelper, Component, "QX.Vesk.Ostrel.OstrelSoundHelper")
 public:
  std::string soundName;
  bool isItem = true;                      ///< a thing's sound; else one of the place
  bool allowDuplicate = true;              ///< of a thing's sound: also while it plays
  float fadeOut = -1;                      ///< of the place's; -1: as the sound says
  bool playOnStart = false;

  void Initialize() override;
  void PlaySound();
  /// Then it keeps quiet for so long; calls meanwhile don't play, and make that time begin anew.
  void PlaySound(float interval);
  void PlayDelaySound(float delayTime);
  void StopSound();
  void Update() override;

 private:
  int soundID = -1;
  float playInvertal = 0;                  // seconds still to keep quiet
};

}  // namespace QX::Vesk::Core
