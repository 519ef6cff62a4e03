/*
 * Gives a carried box a lid that opens by tap or hand, closes for wrapping and is kept in saves.
 * DoorMechanism holds the current state in `isOpen`, and `wasOpen` keeps the state from before
 * wrapping until the box is unwrapped. Attach and detach calls of the owned areas control whether
 * the contents can be wrapped, and can start MakeRoom() when too much is inside.
 */
#include "game/core/items/kinds/ItemWithLid.h"

#include <utility>

#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

void ItemWithLid::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("doorMechanism", doorMechanism)("roomFor", roomFor);
}

void ItemWithLid::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<LidSaveData>("a box", *this, data);
  ItemDraggable::ApplySaveData(data);
  if (!doorMechanism) return;
  // This follows the base class, so a wrap toggle during its loading can't overwrite the saved
  // value. A box saved as open and wrapped gets `wasOpen` true and `isOpen` false, and opens when
  // unwrapped.
  wasOpen = record->isOpen;
  doorMechanism->isOpen = wasOpen && !IsWrapped();
  if (!IsWrapped()) doorMechanism->InitializeVisualAndAreas();
}

std::shared_ptr<SaveData> ItemWithLid::GetSaveData() {
  auto record = Extend<LidSaveData>(ItemDraggable::GetSaveData());
  // While the box is wrapped, the mechanism says closed, so the remembered state is saved instead.
  record->isOpen = IsWrapped() ? wasOpen : doorMechanism && doorMechanism->isOpen;
  return record;
}

void ItemWithLid::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  // During loading, the lid must keep its saved state, even if a friend gets the box back in her
  // hand.
  if (doorMechanism && !VeskLoader::IsLoading()) doorMechanism->ToggleDoor(true);
}

/// Closes the lid while the box is wrapped.
void ItemWithLid::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  if (!doorMechanism) return;
  if (wrapped) wasOpen = std::exchange(doorMechanism->isOpen, false);
  else doorMechanism->isOpen |= wasOpen;  // a friend who holds the box has already opened it
  if (!wrapped) doorMechanism->InitializeVisualAndAreas();
}

void ItemWithLid::AnswerTap() {
  if (doorMechanism) doorMechanism->ToggleDoor();
}

void ItemWithLid::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  if (item->EffectManager()) item->EffectManager()->SetCanWrap(false);
  // The check runs a little later, and the Ref lets it do nothing if the area is gone by then.
  if (roomFor > 0 && !VeskLoader::IsLoading())
    InvokeExtensions::Invoke(this, [this, inside = Ref<ActionAreaAttach>(area)] { if (inside) MakeRoom(*inside); }, 0.1f);
}

void ItemWithLid::MakeRoom(ActionAreaAttach& inside) {
  constexpr float Beside = 0.9f;
  // With `roomFor` 3, a fourth thing makes the size 4 and pushes one out, while exactly 3 may
  // stay.
  if (std::ssize(inside.PossessedObjects()) <= roomFor) return;
  auto* first = dynamic_cast<ItemDraggable*>(inside.PossessedObjects().front());
  if (!first) return;
  // The thing leaves the box before it looks for a new place, starting from a point 0.9 to the
  // right of the box.
  inside.InterruptAction(first);
  first->TryToAttach({&ActionAreaAnimalHandSlot::Info()}, Position().XY() + Vec2{Beside, 0}, true);
}

void ItemWithLid::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  // This undoes the ban set on attaching, or the thing could never be wrapped after it was in a
  // box.
  if (item->EffectManager()) item->EffectManager()->SetCanWrap(true);
}

}  // namespace QX::Vesk::Core
