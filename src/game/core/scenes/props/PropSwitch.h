#pragma once
#include <string>
#include <vector>

#include "engine/objects/SceneObject.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

/// Two looks of a piece of a place: a lamp that is on or off, a fridge that is open or shut. A scene wires taps to
/// Toggle. It begins as the scene says and isn't saved.
class PropSwitch : public Component, public IInitializeable {
  DESCRIBED(PropSwitch, Component, "QX.Vesk.Core.PropSwitch")
 public:
  bool isOn = false;
  std::vector<Ref<SceneObject>> whenOn, whenOff;  ///< active only then
  std::string soundOn, soundOff;                  ///< of the place

  void Initialize() override { Show(); }
  void Toggle();

 private:
  void Show();
};

}  // namespace QX::Vesk::Core
