/*
 * Switches all burners of a stove together and shows their flames. The switch stores no state of
 * its own: IsOn asks the cooking areas, so it stays right if something else changes them. Tapping,
 * a tapped pan and a thing put on the stove all end in Toggle.
 */
#include "game/core/items/food/StoveSwitch.h"

#include <algorithm>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/food/ICookingArea.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Core {

ICookingArea* StoveSwitch::Burner::Cooking() const { return dynamic_cast<ICookingArea*>(area.Get()); }

void StoveSwitch::Burner::Describe(Description& d) { d("area", area)("flame", flame); }

void StoveSwitch::Describe(Description& d) {
  Component::Describe(d);
  d("burners", burners)("soundOn", soundOn)("soundOff", soundOff)("lightsItself", lightsItself)("Toggle", &StoveSwitch::Toggle);
}

void StoveSwitch::Initialize() {
  ShowFlames();
  if (!lightsItself) return;
  for (auto& burner : burners)
    if (auto* area = dynamic_cast<ActionAreaAttach*>(burner.area.Get())) area->OnItemInPosition.AddOnce(this, &StoveSwitch::LightFor);
}

void StoveSwitch::LightFor(ActionAreaAttach*, ItemDraggable*) {
  // Toggle would switch a burning stove off, so it is called only if no burner is on.
  if (!IsPlaceOpening() && !IsOn()) Toggle();  // things that are already there when the place opens don't light the stove
}

bool StoveSwitch::IsOn() const {
  return std::ranges::any_of(burners, [](auto& burner) { return burner.Cooking() && burner.Cooking()->CanCook(); });
}

void StoveSwitch::Toggle() {
  // One burning burner is enough to count as on: if one of four burns, this switches all four off.
  const bool on = !IsOn();
  for (auto& burner : burners)
    if (auto* cooking = burner.Cooking()) cooking->ToggleCanCook(on);
  // Reads the state back from each burner instead of using `on`, as a burner may have stayed off.
  ShowFlames();
  PlaceSounds::Play(on ? soundOn : soundOff, Owner());
}

void StoveSwitch::OnHeldTapped(ItemDraggable& pan) {
  // A pan that is held by anything other than a cooking area, or by nothing, doesn't switch the
  // stove.
  if (dynamic_cast<ICookingArea*>(pan.HoldingArea())) Toggle();
}

void StoveSwitch::ShowFlames() {
  for (auto& burner : burners)
    if (burner.flame) burner.flame->SetActive(burner.Cooking() && burner.Cooking()->CanCook());
}

}  // namespace QX::Vesk::Core
