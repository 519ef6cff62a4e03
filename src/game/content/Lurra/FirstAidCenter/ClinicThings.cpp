/*
 * Handles a film whose picture follows its saved type, a slot with a cover for organs, and a
 * wheelchair that closes its areas while an animal's hand holds it. Putting an organ into the slot
 * or taking it out makes the cover pop open, and also sets the glow and whether the organ can be
 * wrapped. While the scene is loading, the cover stays still. An organ in the slot is inactive but
 * must remain touchable, which is why its collider is switched on separately.
 */
#include "game/content/Lurra/FirstAidCenter/ClinicThings.h"

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Lurra {
namespace {

constexpr float LidTime = 0.5f, LidAngle = -30;

// Does nothing for an item without an effect manager.
void SetCanWrap(ItemDraggable* item, bool can) {
  if (item->EffectManager()) item->EffectManager()->SetCanWrap(can);
}

}  // namespace

// X-ray film

void CTFilmSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("filmType", filmType);
}

void FirstAidCenterCTFilm::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("filmType", filmType)("render", render)("svgList", svgList);
}

void FirstAidCenterCTFilm::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

void FirstAidCenterCTFilm::UpdateVisual() {
  const auto* look = SavedEntry(svgList, static_cast<int>(filmType), *this);
  if (render && look) render->picture = *look;
}

void FirstAidCenterCTFilm::SetType(FilmType type) {
  filmType = type;
  UpdateVisual();
}

void FirstAidCenterCTFilm::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<CTFilmSaveData>("a film", *this, data);
  ItemDraggable::ApplySaveData(data);
  // Goes through SetType so that the picture changes together with the loaded type.
  SetType(static_cast<FilmType>(record->filmType));
}

std::shared_ptr<SaveData> FirstAidCenterCTFilm::GetSaveData() {
  auto record = Extend<CTFilmSaveData>(ItemDraggable::GetSaveData());
  record->filmType = static_cast<int>(filmType);
  return record;
}

// Organs

void FirstAidCenterOrganModelSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("cover", cover)("openedPoint", openedPoint)("idleEffect", idleEffect)("openEffect", openEffect);
}

void FirstAidCenterOrganModelSlot::Initialize() {
  ActionAreaAttachSlot::Initialize();
  sortAbsoluteInside = true;
  // Both places are read before the cover first moves; a half-open cover would give a wrong closed
  // place. Without openedPoint the two are the same, and the cover only turns.
  if (cover) closedPosition = cover->LocalPosition();
  openedPosition = openedPoint ? openedPoint->LocalPosition() : closedPosition;
  if (auto* place = LocalSceneManager::Find())
    place->OnSceneInitialized.AddOnce(this, &FirstAidCenterOrganModelSlot::OnSceneInitialized);
}

bool FirstAidCenterOrganModelSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // An item with a pet anywhere in its object tree, even an inactive one, is refused before the
  // usual checks.
  return !item->Owner().GetBelow<ItemPet>(Inactive::Include) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void FirstAidCenterOrganModelSlot::Pop() {
  if (isInited && !VeskLoader::IsLoading()) ToggleCover(true);
}

void FirstAidCenterOrganModelSlot::Glow(bool on) {
  if (idleEffect) idleEffect->Owner().SetActive(on);
}

void FirstAidCenterOrganModelSlot::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  ActionAreaAttachSlot::PositionItem(item, useTween, desiredPosition);
  Pop();
  // An organ can't be wrapped while it is in the slot. OnActionInterrupted allows it again.
  SetCanWrap(item, false);
}

void FirstAidCenterOrganModelSlot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  if (CurrentState() != ObjectState::Active) return;
  Glow(true);
  item->ToggleObject(ObjectState::InActive, true);
  // This must follow the change to InActive, which would otherwise leave the organ untouchable and
  // stuck in the slot.
  MakeOrganTouchable();
}

void FirstAidCenterOrganModelSlot::MakeOrganTouchable() {
  // The state and the organ are looked up again, as a delayed call from ToggleArea may come after
  // the area was turned off or emptied.
  auto* organ = CurrentState() == ObjectState::Active ? FirstHeld(this) : nullptr;
  if (organ) organ->ToggleInputCollider(true);
}

void FirstAidCenterOrganModelSlot::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  Pop();
  Glow(false);
  SetCanWrap(item, true);
  // Ends the inactive state that OnItemPositioned gave the organ.
  item->ToggleObject(ObjectState::Active, true);
}

void FirstAidCenterOrganModelSlot::ToggleArea(ObjectState state, bool withChildren) {
  ActionAreaAttachSlot::ToggleArea(state, withChildren);
  // A taken slot glows just while it is active. One that isn't active never glows, and an empty
  // one that becomes active keeps the glow it had.
  if (state != ObjectState::Active || IsSlotTaken()) Glow(state == ObjectState::Active);
  // A model that becomes active again makes its organs untouchable after this call. The delayed call makes them touchable.
  if (IsSlotTaken()) InvokeHelper::Invoke(this, &FirstAidCenterOrganModelSlot::MakeOrganTouchable, 0);
}

void FirstAidCenterOrganModelSlot::ToggleCover(bool isOpen) {
  // A call during a movement is dropped, not queued: a second organ put in while the cover moves
  // gives no second pop.
  if (!cover || sequence.IsActive() || isOpen == isOpened) return;
  isOpened = isOpen;
  sequence = Sequence::Create();
  sequence.Append(tween::MoveLocal(cover, isOpen ? openedPosition : closedPosition, LidTime));
  sequence.Join(tween::RotateLocal(cover, {0, 0, isOpen ? LidAngle : 0}, LidTime));
  if (!isOpen) return;
  if (openEffect) openEffect->Play();
  // An opening asks for the closing itself when it ends, so Pop needs no counterpart. The Ref
  // covers a slot that is gone by then.
  sequence.OnComplete([slot = Ref(this)] { if (slot) slot->ToggleCover(false); });
}

void FirstAidCenterOrganModelSlot::OnDestroy() {
  ActionAreaAttachSlot::OnDestroy();
  // The tweens move the cover, so they must end with the slot.
  sequence.Kill();
}

// Wheelchair

void FirstAidCenterWheelChair::Initialize() {
  ItemDraggable::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &FirstAidCenterWheelChair::OnSceneInitialized);
}

void FirstAidCenterWheelChair::OnSceneInitialized() { SetCanWrap(this, false); }

void FirstAidCenterWheelChair::ToggleSitArea(bool isEnable) {
  ToggleOwnedAreas(isEnable ? ObjectState::Active : ObjectState::InActive, true);
}

void FirstAidCenterWheelChair::OnItemAttachedToOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemAttachedToOwnedArea(area, item);
  // The flag follows animals alone: a thing put on the chair leaves it as it was.
  if (item->AsAnimal()) isAnimalInside = true;
}

void FirstAidCenterWheelChair::OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemDetachedFromOwnedArea(area, item);
  if (item->AsAnimal()) isAnimalInside = false;
}

void FirstAidCenterWheelChair::HandleOnAttachedToAnimalHand(Animal* animal) {
  ItemDraggable::HandleOnAttachedToAnimalHand(animal);
  // While a hand holds the chair, its own areas are inactive. HandleOnDetachedFromAnimalHand must
  // turn them on again, or nobody could sit down afterwards.
  ToggleSitArea(false);
}

void FirstAidCenterWheelChair::HandleOnDetachedFromAnimalHand() {
  ItemDraggable::HandleOnDetachedFromAnimalHand();
  ToggleSitArea(true);
}

void FirstAidCenterWheelChair::Reset() {
  ItemDraggable::Reset();
  isAnimalInside = false;
}

}  // namespace QX::Vesk::Lurra
