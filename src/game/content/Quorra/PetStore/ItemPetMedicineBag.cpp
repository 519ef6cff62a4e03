/*
 * Keeps a bag's lid, its contents, its grip and the drawing order in step. Taps and a friend's
 * hand go through ToggleLit(), which skips needless or untimely changes and leaves the rest to
 * MoveLid(). The start of the place and wrapping call MoveLid() directly, to force the lid shut.
 * `bItemTap` and `isOpen` carry the state across the short moment in which a tap lifts the bag out
 * of its area or hand.
 */
#include "game/content/Quorra/PetStore/ItemPetMedicineBag.h"

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/items/SortedRendererData.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/DoorMechanism.h"

namespace QX::Vesk::Quorra {

void ItemPetMedicineBag::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("doorMechanism", doorMechanism)("backRenderer", backRenderer)("frontRenderer", frontRenderer)("litRenderer", litRenderer);
  d("src", src)("grip", grip)("openSoundName", openSoundName)("closeSoundName", closeSoundName);
}

void ItemPetMedicineBag::Initialize() {
  ItemDraggable::Initialize();
  bItemTap = bInitialize = false;
  bForceDisplayAreaState = true;
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &ItemPetMedicineBag::OnSceneInitialized);
}

void ItemPetMedicineBag::OnSceneInitialized() {
  // One call is enough: a later signal would shut a bag that the child has opened.
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &ItemPetMedicineBag::OnSceneInitialized);
  bItemTap = false;
  // Comes before `bInitialize` is set, so that this first shutting makes no sound.
  MoveLid(false, true);
  bInitialize = true;
  isOpen = IsLidOpen();
}

// The lid

bool ItemPetMedicineBag::IsLidOpen() const { return doorMechanism && doorMechanism->IsOpen(); }

void ItemPetMedicineBag::ToggleLit(bool open, bool forceChange) {
  // The lid's present state is compared last, so even a forced call does nothing if the lid is
  // already as wanted.
  if (!doorMechanism || (doorMechanism->IsAnimating() && !forceChange) || IsLidOpen() == open) return;
  MoveLid(open, forceChange);
}

void ItemPetMedicineBag::MoveLid(bool open, bool forceChange) {
  // Must be read before ToggleDoor() changes the lid. It keeps the sound away when an already shut
  // bag is shut again.
  const bool moves = IsLidOpen() != open;
  if (doorMechanism) doorMechanism->ToggleDoor(open, forceChange);
  ToggleInventory(open);
  SortLid(open);
  const std::string& sound = open ? openSoundName : closeSoundName;
  auto* sounds = moves && bInitialize && !sound.empty() ? ItemSoundManager::Instance() : nullptr;
  if (sounds) sounds->PlayCustomItemSound(sound, &Owner(), true);
}

// Puts the lid one above the back or front picture. If that one has order 10 and the lid has 4,
// the shift is 10 + 1 - 4 = 7, and the lid gets 11. The base order moves by the same 7, so that
// the lid keeps its distance from it. A second call gives a shift of 0.
void ItemPetMedicineBag::SortLid(bool open) {
  const PictureRenderer* below = open ? backRenderer : frontRenderer;
  auto* data = litRenderer ? litRenderer->Get<SortedRendererData>() : nullptr;
  if (!below || !data || !src) return;
  const int shift = below->sortingOrder + 1 - litRenderer->sortingOrder;
  litRenderer->sortingOrder += shift;
  data->SetBaseSortingOrder(data->BaseSortingOrder() + shift);
  src->UpdateBaseSortingOrder(litRenderer, *data);
}

void ItemPetMedicineBag::ToggleInventory(ObjectState state) {
  ToggleOwnedAreas(state, true);
  if (grip) grip->SetActive(state == ObjectState::Active);
}

// Taps, areas and wrapping

void ItemPetMedicineBag::AnswerTap() {
  bItemTap = !IsOnlyTouched();
  ToggleLit(IsOnlyTouched() ? !IsLidOpen() : !isOpen, false);
}

void ItemPetMedicineBag::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  bItemTap = false;
  isOpen = IsLidOpen();
}

void ItemPetMedicineBag::OnDetachedFromArea(ActionArea* area) {
  isOpen = IsLidOpen();
  ItemDraggable::OnDetachedFromArea(area);
}

void ItemPetMedicineBag::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  // A friend who is given the bag shuts it, but the result of a tap must survive the return to the
  // hand.
  if (!bItemTap) ToggleLit(false, false);
  bItemTap = false;
}

void ItemPetMedicineBag::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  ToggleLit(true, false);
}

void ItemPetMedicineBag::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  bItemTap = false;
  // Something that lands in a shut bag is hidden at once, like the rest of the contents.
  item->ToggleObject(IsLidOpen() ? ObjectState::Active : ObjectState::InActiveAndHiding, true);
}

void ItemPetMedicineBag::ToggleObject(ObjectState state, bool withChildren) {
  ItemDraggable::ToggleObject(state, withChildren);
  // Contents of a shut bag stay hidden, whatever state the bag itself gets.
  // ForceToSetAreaColliderState(false) turns this step off.
  if (bForceDisplayAreaState) ToggleInventory(IsLidOpen() ? InnerState() : ObjectState::InActiveAndHiding);
}

void ItemPetMedicineBag::OnWrapEffectToggled(bool wrapped, bool fromSaveData) {
  ItemDraggable::OnWrapEffectToggled(wrapped, fromSaveData);
  bItemTap = false;
  // Shuts the bag, so that its contents stay hidden when it is unwrapped.
  MoveLid(false, true);
}

// Moves the door without MoveLid(), so there is no sound. The lid then stays silent until
// Initialize() and OnSceneInitialized() have run again.
void ItemPetMedicineBag::Reset() {
  ItemDraggable::Reset();
  if (doorMechanism) doorMechanism->ToggleDoor(false);
  ToggleInventory(false);
  bItemTap = bInitialize = false;
  bForceDisplayAreaState = true;
}

}  // namespace QX::Vesk::Quorra
