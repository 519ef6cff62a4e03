/*
 * Opens and closes a violin case on a tap, and lays a violin inside it at a fixed spot. AnswerTap
 * flips isOpen, and SetBoxState then brings the contents, the pictures and the collider in line
 * with it. Code that changes isOpen must call SetBoxState afterwards.
 */
#include "game/content/Quorra/Floor4/ViolinCase.h"

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/instruments/OstrelRestaurantViolin.h"

namespace QX::Vesk::Quorra {

void QuorraFloor4VionlinBoxArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("violinPosition", violinPosition)("violinRotation", violinRotation);
}

void QuorraFloor4VionlinBoxArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  if (!ThingAs<OstrelRestaurantViolin>(item)) return;
  // Set after the base class has placed the violin, so that this pose wins. Other things keep the
  // place the base class gave them.
  item->Owner().SetLocalPosition(violinPosition);
  item->Owner().SetLocalRotation(violinRotation);
}

void QuorraFloor4VionlinBoxItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("closeSVG", closeSVG)("openSVG", openSVG)("isOpen", isOpen);
  d("openBoxCollider", openBoxCollider)("closeBoxCollider", closeBoxCollider);
}

void QuorraFloor4VionlinBoxItem::Initialize() {
  ItemDraggable::Initialize();
  SetBoxState();
}

void QuorraFloor4VionlinBoxItem::SetBoxState() {
  ToggleInventory(InnerState());
  ChangeOpenState();
}

void QuorraFloor4VionlinBoxItem::ChangeOpenState() {
  closeSVG->SetEnabled(!isOpen);
  openSVG->SetEnabled(isOpen);
  const auto& shape = isOpen ? *openBoxCollider : *closeBoxCollider;
  // If the case is gift-wrapped, SetItemCollider only stores the size for later.
  if (effectManager) effectManager->SetItemCollider(shape.size, shape.offset);
}

void QuorraFloor4VionlinBoxItem::ToggleOwnedAreas(ObjectState state, bool withChildren) {
  // A closed case overrides the state that the caller asks for, so its contents stay hidden even
  // if a caller wants to show them.
  ItemDraggable::ToggleOwnedAreas(isOpen ? state : ObjectState::InActiveAndHiding, withChildren);
}

void QuorraFloor4VionlinBoxItem::AnswerTap() {
  isOpen = !isOpen;
  SetBoxState();
}

}  // namespace QX::Vesk::Quorra
