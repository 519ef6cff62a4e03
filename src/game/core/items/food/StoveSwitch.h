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

/// Lights a stove or grill at a tap, also on the pan that stands there, and puts it out at the next one. A burner that won't be lit, because something
/// lies in its pan that may not be cooked, shows no flame.
class StoveSwitch : public Component, public IInitializeable, public ITappedThrough {
  DESCRIBED(StoveSwitch, Component, "QX.Vesk.Core.StoveSwitch")
 public:
  struct Burner {
    Ref<ActionArea> area;    ///< an ICookingArea
    Ref<SceneObject> flame;  ///< active while it is lit
    ICookingArea* Cooking() const;
    void Describe(Description& d);
  };
  std::vector<Burner> burners;
  std::string soundOn, soundOff;  ///< of the place
  bool lightsItself = false;      ///< as soon as something is put on it

  void Initialize() override;
  void Toggle();
  void OnHeldTapped(ItemDraggable& pan) override;
  bool IsOn() const;  ///< any of them

 private:
  void ShowFlames();
  void LightFor(ActionAreaAttach*, ItemDraggable*);
};

}  // namespace QX::Vesk::Core
