/*
 * Keeps the object of the current look active and plays that look's sound when it is chosen.
 * Initialize() sets up the objects silently; Next() works out the following index and goes through
 * Show(), which also swaps the sound.
 */
#include "game/core/scenes/props/PropCycle.h"

#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/props/PlaceSounds.h"

namespace QX::Vesk::Core {

void PropCycle::Look::Describe(Description& d) { d("object", object)("sound", sound); }

void PropCycle::Describe(Description& d) {
  Component::Describe(d);
  d("looks", looks)("current", current)("Next", &PropCycle::Next)("Show", &PropCycle::Show);
}

void PropCycle::Initialize() {
  // An index that doesn't fit the list falls back to 0, which UpdateObjects() tolerates even when
  // there are no looks.
  if (current < 0 || current >= static_cast<int>(looks.size())) current = 0;
  UpdateObjects();
}

void PropCycle::Next() {
  const auto* thing = Get<ItemDraggable>();
  if (thing && thing->IsWrapped()) return;  // a tap on a gift only unwraps it
  // Wraps around: with 3 looks, 2 is followed by (2 + 1) % 3 = 0. The check for an empty list also
  // prevents a modulo by zero.
  if (!looks.empty()) Show((current + 1) % static_cast<int>(looks.size()));
}

void PropCycle::Show(int look) {
  if (look < 0 || look >= static_cast<int>(looks.size())) return;
  current = look;
  UpdateObjects();
  // Must come before the next line, which overwrites the id of the old sound.
  PlaceSounds::Stop(soundId);
  soundId = PlaceSounds::Play(looks[current].sound, Owner());
}

void PropCycle::UpdateObjects() {
  // Shows the new look first, so that one is always visible.
  if (!looks.empty() && looks[current].object) looks[current].object->SetActive(true);
  for (size_t i = 0; i < looks.size(); ++i)
    if (looks[i].object) looks[i].object->SetActive(static_cast<int>(i) == current);
}

}  // namespace QX::Vesk::Core
