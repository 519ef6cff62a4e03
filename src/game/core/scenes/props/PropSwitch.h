#pragma once
#include <string>
#include <vector>

#include "engine/objects/SceneObject.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Switches furniture between two looks, such as those of a lamp that is on or off. The state isn't saved.
class PropSwitch : public Component, public IInitializeable {
  DESCRIBED(PropSwitch, Component, "QX.Vesk.Core.PropSwitch")
 public:
  bool isOn = false;
  std::vector<Ref<SceneObject>> whenOn, whenOff;  ///< the objects that are only active in this state
  std::string soundOn, soundOff;

  void Initialize() override { Show(); }
  void Toggle();

 private:
  void Show();
};

}  // namespace QX::Vesk::Core
