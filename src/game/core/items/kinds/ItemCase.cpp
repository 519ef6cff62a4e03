#include "game/core/items/kinds/ItemCase.h"

#include "game/core/scenes/LocalSceneManager.h"

namespace QX::Vesk::Core {

void ItemCase::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("opennedRenders", opennedRenders)("closedRenders", closedRenders)("front", front);
}

void ItemCase::Initialize() {
  ItemDraggable::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &ItemCase::OnSceneInitialized);
}

void ItemCase::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &ItemCase::OnSceneInitialized);
  openned = false;
  if (currentState != ObjectState::InActiveAndHiding) ToggleCase(false);
}

void ItemCase::ToggleCase(bool open) {
  if (!IsWrapped()) ToggleRenders(open);
  ToggleOwnedAreas(currentState, true);
}

void ItemCase::ToggleRenders(bool open) {
  for (Renderer* shown : opennedRenders) if (shown) shown->SetEnabled(open);
  for (Renderer* shown : closedRenders) if (shown) shown->SetEnabled(!open);
}

void ItemCase::ToggleOwnedAreas(ObjectState state, bool withChildren) {
  if (!openned || IsWrapped()) state = ObjectState::InActiveAndHiding;
  if (front) front->SetActive(state == ObjectState::Active);
  ItemDraggable::ToggleOwnedAreas(state, withChildren);
}

void ItemCase::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);
  if (state != ObjectState::InActiveAndHiding) ToggleCase(openned);
}

void ItemCase::Reset() {
  ItemDraggable::Reset();
  openned = false;
}

void ItemCase::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  if (!wrapped) ToggleCase(openned);
}

void ItemCase::AnswerTap() {
  openned = !openned;
  ToggleCase(openned);
}

}  // namespace QX::Vesk::Core
