#pragma once
#include <string>
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "engine/objects/WiredEvent.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

class EffectController;

/// Shows or hides objects at each Toggle. Plays a sound for each change, and an effect while the objects are shown.
class ToggleActiveHelper : public Component, public IInitializeable {
  DESCRIBED(ToggleActiveHelper, Component, "QX.Vesk.Ostrel.ToggleActiveHelper")
 public:
  bool isActive = false;
  bool useObjectList = false;         ///< if false, this component's own object is shown and hidden
  std::vector<Ref<SceneObject>> objectList;
  bool isStaticItem = false;          ///< true for furniture: plays through PlaceSounds, not ThingSounds
  bool isLoopSound = false;           ///< for endless sounds: the next Toggle fades them out in `fadeout` seconds
  std::string ActiveSoundName, InactiveSoundName;
  float fadeout = -1;                 ///< in seconds, only for furniture; -1: the sound's own fade-out time
  Ref<EffectController> effectController;

  void Initialize() override;
  void Toggle();
  void Reset();                       ///< restores the state at the start, without a sound

 protected:
  void SetObjectsActive(bool active);

 private:
  int soundID = -1;
  bool isActiveInDefaultState = false, initialized = false;
};

/// Shows or hides objects after a delay in seconds, without sounds. A Toggle during the delay starts it again.
class ToggleDelayActiveHelper : public ToggleActiveHelper {
  DESCRIBED(ToggleDelayActiveHelper, ToggleActiveHelper, "QX.Vesk.Ostrel.ToggleDelayActiveHelper")
 public:
  float delayActiveTime = 0, delayDisactiveTime = 0;
  void Toggle();

 private:
  void ActivateObjects();
  void DeactivateObjects();
  bool isSettingActive = false, isSettingDisactive = false;
  InvokeHelper::Handle pendingActive, pendingDisactive;
};

/// Raises `toggleOn` and `toggleOff` in turn, and plays a sound for each.
class ToggleHelper : public Component {
  DESCRIBED(ToggleHelper, Component, "QX.Vesk.Ostrel.ToggleHelper")
 public:
  WiredEvent<> toggleOn, toggleOff;
  std::string onSound, offSound;
  bool isToggleOn = false;
  bool IsItem = false;                ///< true for things: plays through ThingSounds, not PlaceSounds
  void Toggle();

 private:
  int soundID = -1;
};

/// Raises one of its events at random.
class ToggleRandomHelper : public Component {
  DESCRIBED(ToggleRandomHelper, Component, "QX.Vesk.Ostrel.ToggleRandomHelper")
 public:
  std::vector<WiredEvent<>> toggle;
  void Toggle();
};

}  // namespace QX::Vesk::Core
