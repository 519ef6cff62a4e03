/*
 * Adds what the special hotel rooms do beyond the common room code: a pool two halves wide, rooms
 * that swing while they hang, a meadow, and rooms with doors. Pool and hanging rooms adapt in
 * TriggerAreaState, which runs as soon as an area takes them; the meadow and the doors react to
 * events that Initialize subscribes to. A few flags link these calls: `grip` is set before an
 * attachment and used up by it, isAttachOtherRooom tells the pet events whether the room hangs,
 * and isOpenedDoor with isFinishAnimation decides what can be seen and reached behind doors.
 */
#include "game/content/Lurra/PetResort/HotelRooms.h"

#include <algorithm>

#include "engine/drawing/Animation.h"
#include "game/core/items/areas/ActionAreaDiving.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/IMudVisual.h"
#include "game/core/world/OstrelSVGAnimator.h"
#include "game/core/world/QXTapChecker.h"

namespace QX::Vesk::Lurra {

// Pool

void PetResortHotelRoomRectangle::Describe(Description& d) {
  PetResortHotelRoomSpecial::Describe(d);
  d("rectangleAttachLeftPoint", rectangleAttachLeftPoint)("rectangleAttachRightPoint", rectangleAttachRightPoint);
  d("rectangleAttachLeftArea", rectangleAttachLeftArea)("rectangleAttachRightArea", rectangleAttachRightArea)("waterArea", waterArea);
}

void PetResortHotelRoomRectangle::Initialize() {
  PetResortHotelRoomSpecial::Initialize();
  if (waterArea) waterArea->OnItemInPosition.AddOnce(this, &PetResortHotelRoomRectangle::OnInWater);
}

// Things without an IMudVisual can't be muddy here and are left as they are.
void PetResortHotelRoomRectangle::OnInWater(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* muddy = ThingAs<IMudVisual>(item)) muddy->CleanItemMud();
}

// On another room's side, the pool picks the half that it rests on. Anywhere else, such as on the
// ground, nothing fits below it: each room that hangs there is released and looks for a new spot,
// and both lower sides are switched off, so IsOffered returns false for them.
void PetResortHotelRoomRectangle::TriggerAreaState(ActionArea* area) {
  if (!rectangleAttachLeftArea || !rectangleAttachRightArea) return;
  if (auto* slot = dynamic_cast<PetResortHotelRoomAreaSlot*>(area)) return ChooseRestingHalf(*slot);
  for (PetResortHotelRoomAreaSlot* below : {rectangleAttachLeftArea.Get(), rectangleAttachRightArea.Get()}) {
    if (auto* held = FirstHeld(below)) {
      below->InterruptAction(held);
      held->TryToAttach(RoomAreaKinds());
    }
    below->Transform().SetActive(false);
  }
}

// The two points are where the pool's position can be, seen from the slot. With points at x = -2
// and 2, the grip -2 lets the pool stick out to the left and 2 to the right.
std::vector<float> PetResortHotelRoomRectangle::Grips() const {
  return {rectangleAttachLeftPoint->LocalPosition().x, rectangleAttachRightPoint->LocalPosition().x};
}

/// True if the pool sticks out to the right of the room that carries it. If `grip` is empty, a room that hangs below the pool
/// decides, or else the pool's position.
bool PetResortHotelRoomRectangle::RestsOnRight(const PetResortHotelRoomAreaSlot& slot) const {
  if (grip) return *grip > 0;
  // A room below the left half needs that half free of the carrier, so the pool has to stick out
  // to the left. The same holds mirrored for the right half. If both are empty, the side on which
  // the pool was let go counts.
  if (FirstHeld(rectangleAttachLeftArea)) return false;
  return Position().x > slot.Position().x || FirstHeld(rectangleAttachRightArea);
}

// Moves the slot's attach point, so that the pool settles with one half above the carrier, and
// offers only the lower side of the other half. If the pool sticks out to the right, its left half
// rests on the carrier and the right lower side is switched on.
void PetResortHotelRoomRectangle::ChooseRestingHalf(PetResortHotelRoomAreaSlot& slot) {
  const bool isRight = RestsOnRight(slot);
  slot.SetSlotAttachPoint((isRight ? rectangleAttachRightPoint : rectangleAttachLeftPoint)->LocalPosition());
  // A grip counts for one attachment. If it stayed, it would overrule the pool's position the next
  // time.
  grip = {};
  rectangleAttachLeftArea->Transform().SetActive(!isRight);
  rectangleAttachRightArea->Transform().SetActive(isRight);
}

// Hanging rooms

void PetResortHotelRoomHang::Describe(Description& d) {
  PetResortHotelRoomSpecial::Describe(d);
  d("specialSVG", specialSVG)("roomAnimation", roomAnimation)("petSlotArea", petSlotArea);
}

void PetResortHotelRoomHang::Initialize() {
  PetResortHotelRoomSpecial::Initialize();
  isAttachOtherRooom = false;
  if (!petSlotArea) return;
  petSlotArea->OnItemInPosition.AddOnce(this, &PetResortHotelRoomHang::OnPetArrived);
  petSlotArea->OnItemDetached.AddOnce(this, &PetResortHotelRoomHang::OnPetLeft);
}

// Rewinds to time 0 and samples that pose before stopping. With Stop alone, the room could stay
// tilted at whatever point of the swing it had reached.
void PetResortHotelRoomHang::StopAnimation() {
  if (!roomAnimation) return;
  roomAnimation->Play();
  if (auto* clip = roomAnimation->Find()) clip->time = 0;
  roomAnimation->Sample();
  roomAnimation->Stop();
}

/// Before the pets' records are created, moves the room to the middle of its swing, as it hangs still when the pets are put back. The
/// animation moves the room again before the next picture is drawn.
std::shared_ptr<SaveData> PetResortHotelRoomHang::GetSaveData() {
  if (roomAnimation && roomAnimation->IsPlaying()) roomAnimation->Find()->clip->Apply(roomAnimation->Owner(), 0);
  auto record = PetResortHotelRoomSpecial::GetSaveData();
  // The record has no field for a mirrored room, so it is saved as turned by 180 degrees. Rooms never turn otherwise.
  if (specialSVG && specialSVG->LocalScale().x < 0) static_cast<ItemSaveData&>(*record).Position.rotation = Quaternion::Euler({0, 180, 0});
  return record;
}

// Reads the mirroring back from the rotation. A turn by 180 degrees about y takes (0, 0, 1) to (0,
// 0, -1), so z < 0 means mirrored. The rotation is then cleared, as the negative x scale already
// shows the mirroring.
void PetResortHotelRoomHang::ApplySaveData(std::shared_ptr<SaveData> data) {
  PetResortHotelRoomSpecial::ApplySaveData(data);
  auto& room = Component::Owner();
  Mirror((room.Rotation() * Vec3{0, 0, 1}).z < 0);
  room.SetRotation({});
}

// Does nothing for other room types, so callers needn't check the type.
void PetResortHotelRoomHang::Mirror(bool isMirrored) {
  if (roomType == SpecialRoomTypeEnum::HangSide && specialSVG) specialSVG->SetLocalScale({isMirrored ? -1.0f : 1.0f, 1, 1});
}

// An empty room hangs still; one thing held in one of its areas is enough to start the swing.
void PetResortHotelRoomHang::TryPlayAnimation() {
  const auto areas = GetSaveableAreas();
  if (roomAnimation && std::ranges::any_of(areas, [](auto* area) { return FirstHeld(area); })) roomAnimation->Play();
}

// Returns the room to its state without a holder. The mirroring is left alone, so a branch that is
// picked up keeps facing the same way.
void PetResortHotelRoomHang::Rest() {
  if (roomType == SpecialRoomTypeEnum::HangTop && specialSVG) specialSVG->SetActive(true);
  StopAnimation();
  isAttachOtherRooom = false;
}

void PetResortHotelRoomHang::OnTaken() {
  PetResortHotelRoomSpecial::OnTaken();
  Rest();
}

void PetResortHotelRoomHang::OnDetachedFromArea(ActionArea* area) {
  PetResortHotelRoomSpecial::OnDetachedFromArea(area);
  Rest();
}

// Slots and boughs count as hanging, anything else as standing. The picture in specialSVG belongs
// to a HangTop room only while it hangs or is carried, so it's hidden on the ground. Mirroring
// changes only at a slot; elsewhere, the room keeps what it had.
void PetResortHotelRoomHang::TriggerAreaState(ActionArea* area) {
  auto* slot = dynamic_cast<PetResortHotelRoomAreaSlot*>(area);
  const bool isTop = roomType == SpecialRoomTypeEnum::HangTop;
  isAttachOtherRooom = slot || dynamic_cast<PetResortHotelRoomArea*>(area);
  if (isTop && specialSVG) specialSVG->SetActive(isAttachOtherRooom);
  if (slot) Mirror(slot->DirectionType() == DirectionTypeEnum::Right);
  if (!isAttachOtherRooom) return StopAnimation();
  TryPlayAnimation();
}

void PetResortHotelRoomHang::OnPetArrived(ActionAreaAttach*, ItemDraggable*) {
  // In a room that stands on the ground, a pet's arrival must not start the swing.
  if (isAttachOtherRooom) TryPlayAnimation();
}
void PetResortHotelRoomHang::OnPetLeft(ActionAreaAttach*, ItemDraggable*) {
  // The room swings on as long as another pet is left in the area.
  if (!FirstHeld(petSlotArea)) StopAnimation();
}

void PetResortHotelRoomHang::Reset() {
  PetResortHotelRoomSpecial::Reset();
  Rest();
  Mirror(false);
}

// Meadow

void PetResortHotelRoomGrass::Describe(Description& d) {
  PetResortHotelRoomSpecial::Describe(d);
  d("petSlotArea", petSlotArea)("attachOtherRoomArea", attachOtherRoomArea);
}

void PetResortHotelRoomGrass::Initialize() {
  PetResortHotelRoomSpecial::Initialize();
  for (auto& slot : petSlotArea) {
    if (!slot) continue;
    slot->OnItemInPosition.AddOnce(this, &PetResortHotelRoomGrass::OnPetArrived);
    slot->OnItemDetached.AddOnce(this, &PetResortHotelRoomGrass::OnPetLeft);
  }
}

void PetResortHotelRoomGrass::OnPetArrived(ActionAreaAttach*, ItemDraggable*) {
  // A room that already stands there must stay active, so that fingers can take it and whoever is in it.
  if (attachOtherRoomArea && !FirstHeld(attachOtherRoomArea)) attachOtherRoomArea->ToggleArea(ObjectState::InActive, true);
}
void PetResortHotelRoomGrass::OnPetLeft(ActionAreaAttach*, ItemDraggable*) {
  if (attachOtherRoomArea) attachOtherRoomArea->ToggleArea(ObjectState::Active, true);
}

// Doors

void PetResortHotelRoomHaveAnimation::Describe(Description& d) {
  PetResortHotelRoomNormal::Describe(d);
  d("doorAnimation", doorAnimation)("area", area)("isOpenedDoor", isOpenedDoor)("doorTapChecker", doorTapChecker);
  d("openDoorSound", openDoorSound)("closeDoorSound", closeDoorSound);
}

void PetResortHotelRoomHaveAnimation::Initialize() {
  PetResortHotelRoomNormal::Initialize();
  // Must be set before ToggleAreas, so that doors which start shut hide what is behind them at
  // once.
  isFinishAnimation = true;
  ToggleAreas();
  if (doorTapChecker) doorTapChecker->OnTap.AddOnce(this, &PetResortHotelRoomHaveAnimation::OnTap);
  for (auto& door : doorAnimation)
    if (door) door->OnComplete.AddOnce(this, &PetResortHotelRoomHaveAnimation::OnDoorComplete);
}

/// Hides friends and things behind shut doors. Otherwise, their hair or hats would be seen above the doors.
void PetResortHotelRoomHaveAnimation::ToggleAreas() {
  // While the doors are still closing, the areas can't be used but stay visible. They are hidden
  // only when the animation is over, or things would vanish behind half-open doors.
  const ObjectState shut = isFinishAnimation ? ObjectState::InActiveAndHiding : ObjectState::InActive;
  for (auto& behind : area)
    if (behind) behind->ToggleArea(isOpenedDoor ? ObjectState::Active : shut, true);
}

// Keeps the areas behind closed doors inactive, also after the room was moved.
void PetResortHotelRoomHaveAnimation::ToggleOwnedAreas(ObjectState state, bool withChildren) {
  PetResortHotelRoomNormal::ToggleOwnedAreas(state, withChildren);
  if (state == ObjectState::Active) ToggleAreas();
}

void PetResortHotelRoomHaveAnimation::OnTap(TapInfo) {
  // Taps during the movement are ignored, so the doors can't turn back halfway.
  if (!isFinishAnimation) return;
  isOpenedDoor = !isOpenedDoor;
  for (auto& door : doorAnimation) {
    if (!door) continue;
    // Set inside the loop, as only a door can report completion. In a room without doors, the flag
    // stays true and the next tap still works.
    isFinishAnimation = false;
    door->direction = isOpenedDoor;
    door->Restart();
  }
  ToggleAreas();
  PlaySound(isOpenedDoor ? openDoorSound : closeDoorSound);
}

void PetResortHotelRoomHaveAnimation::OnDoorComplete(OstrelSVGAnimator*) {
  isFinishAnimation = true;
  // Opening made the areas active in OnTap already. Only closing needs this second call, which
  // turns InActive into InActiveAndHiding.
  if (!isOpenedDoor) ToggleAreas();
}

void PetResortHotelRoomHaveAnimation::PlaySound(const std::string& name) {
  // Ends the previous door sound, so that opening and closing don't sound together. A negative id
  // means that nothing was played yet.
  if (soundId >= 0) PlaceSounds::Stop(soundId);
  soundId = PlaceSounds::Play(name, Owner());
}

void PetResortHotelRoomHaveAnimation::Reset() {
  PetResortHotelRoomNormal::Reset();
  if (doorTapChecker) doorTapChecker->OnTap.RemoveAll(this);
  for (auto& door : doorAnimation)
    if (door) door->OnComplete.RemoveAll(this);
}

}  // namespace QX::Vesk::Lurra
