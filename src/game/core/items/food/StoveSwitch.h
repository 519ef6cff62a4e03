#pragma once
#include <string>
#include <vector>

#include "engine/objects/SceneObject.h"
#include "game/core/items/ITappedThrough.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {

class ActionArea;
class ActionAreaAttach;
struct ICookingArea;

/// Switches a stove or grill on or off when the child taps it, or a pan on it. A burner stays off if its pan contains something
/// that must not be cooked.
class StoveSwitch : public Component, public IInitializeable, public ITappedThrough {
  DESCRIBED(StoveSwitch, Component, "QX.Vesk.Core.StoveSwitch")
 public:
  struct Burner {
    Ref<ActionArea> area;    ///< must be an ICookingArea
    Ref<SceneObject> flame;  ///< active while the burner is on
    ICookingArea* Cooking() const;
    void Describe(Description& d);
  };
  std::vector<Burner> burners;
  std::string soundOn, soundOff;  ///< names of the sounds for switching on and off
  bool lightsItself = false;      ///< true if the stove goes on when a thing is put on it

  void Initialize() override;
  void Toggle();
  void OnHeldTapped(ItemDraggable& pan) override;
  bool IsOn() const;  ///< true if any burner is on

 private:
  void ShowFlames();
  void LightFor(ActionAreaAttach*, ItemDraggable*);
};

}  // namespace QX::Vesk::Core
