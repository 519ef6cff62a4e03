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

/// Shows and hides objects, with a sound for each way and an effect while they are shown.
class ToggleActiveHelper : public Component, public IInitializeable {
  DESCRIBED(ToggleActiveHelper, Component, "QX.Vesk.Ostrel.ToggleActiveHelper")
 public:
  bool isActive = false;
  bool useObjectList = false;         ///< else it switches its own object
  std::vector<Ref<SceneObject>> objectList;
  bool isStaticItem = false;          ///< its sounds are the place's; else those of a thing
  bool isLoopSound = false;           ///< the one for "on" runs until it is off again
  std::string ActiveSoundName, InactiveSoundName;
  float fadeout = -1;                 ///< of a loop of the place
  Ref<EffectController> effectController;

  void Initialize() override;
  void Toggle();
  void Reset();                       ///< as it was at first, without a sound

 protected:
  void SetObjectsActive(bool active);

 private:
  int soundID = -1;
  bool isActiveInDefaultState = false, initialized = false;
};

/// The same after a while, and without sounds. Asked again meanwhile, it waits anew.
class ToggleDelayActiveHelper : public ToggleActiveHelper {
  DESCRIBED(ToggleDelayActiveHelper, ToggleActiveHelper, "QX.Vesk.Ostrel.ToggleDelayActiveHelper")
 public:
  float delayActiveTime = 0, delayDisactiveTime = 0;
  void Toggle();

 private:
  void DelayActive();
  void DelayDisactive();
  bool isSettingActive = false, isSettingDisactive = false;
  InvokeHelper::Handle pendingActive, pendingDisactive;
};

/// Raises one event or the other, in turn.
class ToggleHelper : public Component {
  DESCRIBED(ToggleHelper, Component, "QX.Vesk.Ostrel.ToggleHelper")
 public:
  WiredEvent<> toggleOn, toggleOff;
  std::string onSound, offSound;
  bool isToggleOn = false;
  bool IsItem = false;                ///< its sounds are those of a thing; else the place's
  void Toggle();

 private:
  int soundID = -1;
};

/// Raises any one of its events.
class ToggleRandomHelper : public Component {
  DESCRIBED(ToggleRandomHelper, Component, "QX.Vesk.Ostrel.ToggleRandomHelper")
 public:
  std::vector<WiredEvent<>> toggle;
  void Toggle();
};

}  // namespace QX::Vesk::Core
