/*
 * Runs eggs that open and close around their contents. An egg has one area for the contents and
 * one for its top, and counts as open while the top area is empty. ToggleInventory sets both areas
 * and petEggState together; it runs when the egg is toggled, wrapped or unwrapped, opened by a
 * tap, or closed by a matching top that lands in a QuorraPlayGroundCombineEggArea.
 */
#include "game/content/Quorra/PlayGround/Eggs.h"

#include "game/core/items/areas/FirstHeld.h"

namespace QX::Vesk::Quorra {
namespace {

// An opened egg's top lands this far from the egg, in units, so that the egg doesn't hide it.
constexpr Vec2 TopJumps = {1.1f, -0.7f};

}  // namespace

void QuorraPlayGroundEggItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("petEggType", petEggType)("petArea", petArea)("eggTopArea", eggTopArea)("soundName", soundName);
  d("CloseTheEgg", &QuorraPlayGroundEggItem::CloseTheEgg)("OpenTheEgg", &QuorraPlayGroundEggItem::OpenTheEgg);
}

void QuorraPlayGroundEggTopItem::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("petEggType", petEggType);
}

void QuorraPlayGroundCombineEggArea::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("petEggItem", petEggItem);
}

void QuorraPlayGroundEggItem::Initialize() {
  ItemDraggable::Initialize();
  // While this is true, ToggleObject also sets the two areas through ToggleInventory.
  bForceDisplayAreaState = true;
}

void QuorraPlayGroundEggItem::Reset() {
  ItemDraggable::Reset();
  bForceDisplayAreaState = true;
  petEggState = PetEggStateEnum::Open;
  soundId.Stop();
}

bool QuorraPlayGroundEggItem::CheckOpenEggState() const { return eggTopArea->PossessedObjects().empty(); }

// Does nothing when called by ToggleObject, which passes false for `withChildren` and switches the areas itself.
void QuorraPlayGroundEggItem::ToggleOwnedAreas(ObjectState state, bool withChildren) {
  if (withChildren) ItemDraggable::ToggleOwnedAreas(state, true);
}

void QuorraPlayGroundEggItem::ToggleInventory(bool enabled) {
  // Under a top, the contents are hidden. Without one they are only InActive, as in an open egg
  // that is itself switched off.
  const ObjectState closed = CheckOpenEggState() ? ObjectState::InActive : ObjectState::InActiveAndHiding;
  petArea->ToggleArea(enabled ? ObjectState::Active : closed, true);
  eggTopArea->ToggleArea(enabled ? ObjectState::Active : ObjectState::InActive, true);
  petEggState = enabled ? PetEggStateEnum::Open : PetEggStateEnum::Close;
}

void QuorraPlayGroundEggItem::ToggleObject(ObjectState state, bool /*withChildren*/) {
  ItemDraggable::ToggleObject(state, false);
  // The areas become usable only if the egg is Active and has no top. An Active egg with its top
  // on passes false, which hides its contents.
  if (bForceDisplayAreaState) ToggleInventory(state == ObjectState::Active && CheckOpenEggState());
}

void QuorraPlayGroundEggItem::OnWrapEffectToggled(bool wrapped, bool bySaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, bySaveData);
  ToggleInventory(CheckOpenEggState());
}

void QuorraPlayGroundEggItem::AnswerTap() {
  if (petEggState == PetEggStateEnum::Close) OpenTheEgg();
}

void QuorraPlayGroundEggItem::OpenTheEgg() {
  soundId.Play(soundName, Component::Owner());
  ToggleInventory(true);
  auto* top = FirstHeld(eggTopArea);
  // There may be no top, as an open egg that was switched off also has the state Close.
  if (!top) return;
  // Frees the top area; otherwise CheckOpenEggState would still report a closed egg, and the next
  // ToggleObject would hide the contents again.
  eggTopArea->InterruptAction(top);
  // An egg at (3, 2) aims its top at (4.1, 1.3).
  top->TryToAttach({&QuorraPlayGroundCombineEggArea::Info()}, Position().XY() + TopJumps);
}

bool QuorraPlayGroundCombineEggArea::CheckEggType(const ItemDraggable* item) const {
  auto* top = ThingAs<const QuorraPlayGroundEggTopItem>(item);
  // Refuses anything that isn't a top, a top of another egg type, and every top while petEggItem
  // is null.
  return top && petEggItem && top->petEggType == petEggItem->PetEggType();
}

bool QuorraPlayGroundCombineEggArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus) && CheckEggType(item);
}

void QuorraPlayGroundCombineEggArea::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  // Repeating the check also makes sure that petEggItem isn't null.
  if (CheckEggType(item)) petEggItem->ToggleInventory(false);
}

}  // namespace QX::Vesk::Quorra
