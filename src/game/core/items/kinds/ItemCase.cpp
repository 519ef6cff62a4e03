/*
 * Opens and closes a case by switching its two sets of renderers, its front and the areas inside.
 * `openned` decides whether the areas may be active, so it has to be set before ToggleCase is
 * called, as AnswerTap and Initialize do.
 */
#include "game/core/items/kinds/ItemCase.h"

namespace QX::Vesk::Core {

void ItemCase::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("opennedRenders", opennedRenders)("closedRenders", closedRenders)("front", front);
}

void ItemCase::Initialize() {
  ItemDraggable::Initialize();
  openned = false;
  ToggleCase(false);
}

void ItemCase::ToggleCase(bool open) {
  ToggleRenders(open);
  ToggleOwnedAreas(InnerState(), true);
}

void ItemCase::ToggleRenders(bool open) {
  for (Renderer* shown : opennedRenders) if (shown) shown->SetEnabled(open);
  for (Renderer* shown : closedRenders) if (shown) shown->SetEnabled(!open);
  if (front) front->SetActive(open);
}

void ItemCase::ToggleOwnedAreas(ObjectState state, bool withChildren) {
  // While the case is closed, any requested state is replaced, so showing the case doesn't
  // activate its contents.
  ItemDraggable::ToggleOwnedAreas(openned ? state : ObjectState::InActiveAndHiding, withChildren);
}

void ItemCase::Reset() {
  ItemDraggable::Reset();
  openned = false;
}

void ItemCase::AnswerTap() {
  openned = !openned;
  ToggleCase(openned);
}

}  // namespace QX::Vesk::Core
