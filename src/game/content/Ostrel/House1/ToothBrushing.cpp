/*
 * Adds foam to the usual hovering of a dump item: the base handles the area first, then an
 * animal's mouth gets its toothbrush effect.
 */
#include "game/content/Ostrel/House1/ToothBrushing.h"

#include "game/core/items/food/ActionAreaAnimalMouth.h"

namespace QX::Vesk::Ostrel {

void OstrelHouse1ToothPaste::OnHoveringOverArea(ActionArea* area) {
  OstrelHouse1DumpItem::OnHoveringOverArea(area);
  if (auto* mouth = dynamic_cast<ActionAreaAnimalMouth*>(area)) mouth->ToggleToothBrushEffect(true);
}

}  // namespace QX::Vesk::Ostrel
