#include "game/content/Lurra/PetResort/HotelRooms.h"

#include <algorithm>

#include "engine/drawing/Animation.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/areas/ActionAreaDiving.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/IMudVisual.h"
#include "game/core/world/OstrelSVGAnimator.h"
#include "game/core/world/QXTapChecker.h"

namespace QX::Vesk::Lurra {
namespace {

constexpr float RoomWidth = 4;    // nearer to each other, two rooms overlap
constexpr float InReach = 1;      // so much of a room must be seen

/// The room and all that hang on it, each once.
void CollectRooms(PetResortHotelRoomBase& room, std::vector<Ref<PetResortHotelRoomBase>>& rooms) {
  rooms.push_back(&room);
  for (auto* item : ThingsOn(room))
    if (auto* next = dynamic_cast<PetResortHotelRoomBase*>(item)) CollectRooms(*next, rooms);
}

/// Whether a finger gets at a room that stands there.
bool IsInReach(Vec3 foot) {
  const Bounds place = PlaceEdges::Place();
  return place.Empty() || (foot.x > place.min.x + InReach && foot.x < place.max.x - InReach && foot.y > place.min.y - InReach &&
                           foot.y < place.max.y - InReach);
}

}  // namespace

// Sides

void PetResortHotelRoomAreaSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("directionType", directionType);
}

void PetResortHotelRoomAreaSlot::Initialize() {
  ActionAreaAttachSlot::Initialize();
  originalAtttachLocalposition = slotAttachPoint->LocalPosition();
}

void PetResortHotelRoomAreaSlot::SetSlotAttachPoint(Vec3 position) { slotAttachPoint->SetLocalPosition(position); }

void PetResortHotelRoomAreaSlot::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  SetSlotAttachPoint(originalAtttachLocalposition);
}

bool PetResortHotelRoomAreaSlot::HasRoomFor(PetResortHotelRoomBase& newcomer) const {
  std::vector<Ref<PetResortHotelRoomBase>> newcomers;
  CollectRooms(newcomer, newcomers);
  const Vec3 way = slotAttachPoint->Position() - newcomer.Position();
  if (std::ranges::any_of(newcomers, [&](auto& room) { return !IsInReach(room->Position() + way); })) return false;
  auto* place = LocalSceneManager::Find();
  auto* owner = dynamic_cast<PetResortHotelRoomBase*>(Owner());
  if (!place || !owner) return true;
  return std::ranges::none_of(place->ActiveItems(), [&](auto& item) {
    auto* room = dynamic_cast<PetResortHotelRoomBase*>(&*item);
    if (!room || Distance(room->Position(), slotAttachPoint->Position()) >= RoomWidth) return false;
    const auto* root = room->GetParentRoot();
    return root != &newcomer && root != owner->GetParentRoot();
  });
}

bool PetResortHotelRoomAreaSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  if (!ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus)) return false;
  if (auto* room = dynamic_cast<PetResortHotelRoomBase*>(item)) {
    const int common = static_cast<int>(room->AttachDirectionType()) & static_cast<int>(directionType);
    if (common == 0 || (!ignoreActiveStatus && !HasRoomFor(*room))) return false;
  }
  auto* room = dynamic_cast<PetResortHotelRoomNormal*>(item);
  if (room && directionType == DirectionTypeEnum::Right) return !room->GetLeftAreaHaveChild();
  if (room && directionType == DirectionTypeEnum::Left) return !room->GetRightAreaHaveChild();
  return true;
}

// All rooms

AreaKinds PetResortHotelRoomBase::NoRooms() { return {&PetResortHotelRoomAreaSlot::Info()}; }

void PetResortHotelRoomBase::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("attachDirection", attachDirection);
}

void PetResortHotelRoomBase::Initialize() {
  ItemDraggable::Initialize();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &PetResortHotelRoomBase::OnSceneInitialized);
}

void PetResortHotelRoomBase::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &PetResortHotelRoomBase::OnSceneInitialized);
}

PetResortHotelRoomBase* PetResortHotelRoomBase::GetParentRoot() {
  auto* room = this;
  while (auto* above = dynamic_cast<PetResortHotelRoomBase*>(room->Parent())) room = above;
  return room;
}

bool PetResortHotelRoomBase::CanAttachArea(ActionArea* area) {
  const bool isThings = area->Transform().GetAbove<ItemDraggable>();
  return (!isThings || &area->GetClass() == &PetResortHotelRoomAreaSlot::Info()) && ItemDraggable::CanAttachArea(area);
}

void PetResortHotelRoomBase::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  parentArea = dynamic_cast<PetResortHotelRoomAreaSlot*>(area);
  GetRoomList();
}

// Whoever is taken off must not be put down again by the tower while a finger carries it.
void PetResortHotelRoomBase::OnDetachedFromArea(ActionArea* area) {
  ItemDraggable::OnDetachedFromArea(area);
  if (parentArea == area) parentArea = nullptr;
}

void PetResortHotelRoomBase::GetRoomList() {
  roomBaseList.clear();
  roomChildList.clear();
  auto* above = dynamic_cast<PetResortHotelRoomBase*>(Parent());
  if (!above) return;
  root = above->GetParentRoot();
  CollectRooms(*this, roomChildList);
  CollectRooms(*root, roomBaseList);
  std::erase_if(roomBaseList, [this](auto& room) { return std::ranges::find(roomChildList, room.Get(), &Ref<PetResortHotelRoomBase>::Get) != roomChildList.end(); });
}

void PetResortHotelRoomBase::OnOnItemPositioned(ActionArea* area) {
  ItemDraggable::OnOnItemPositioned(area);
  CheckRoomPosition();
  if (!parentArea && !VeskLoader::IsLoading()) DropWhatIsOutOfReach();
}

void PetResortHotelRoomBase::CheckRoomPosition() {
  const auto mine = roomChildList, others = roomBaseList;  // falling off makes the lists anew
  for (auto& room : mine) {
    const bool overlaps = room && std::ranges::any_of(others, [&](auto& other) {
      return other && Distance(other->Position(), room->Position()) < RoomWidth;
    });
    if (overlaps) room->InterruptArea();
  }
}

// A wide tower that was set down at the end of the place.
void PetResortHotelRoomBase::DropWhatIsOutOfReach() {
  std::vector<Ref<PetResortHotelRoomBase>> rooms;
  CollectRooms(*this, rooms);
  for (auto& room : rooms)
    if (room && room != this && !IsInReach(room->Position())) room->InterruptArea();
}

void PetResortHotelRoomBase::InterruptArea() {
  if (!parentArea) return;
  const Vec2 ground = (root ? root->Position() : Position()).XY();
  if (Parent()) Owner().SetParent(Parent()->Owner().Parent());
  parentArea->InterruptAction(this);
  TryToAttach(NoRooms(), ground);
}

void PetResortHotelRoomBase::OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) {
  ItemDraggable::OnItemInPositionInOwnedArea(area, item);
  if (dynamic_cast<PetResortHotelRoomBase*>(item) && !VeskLoader::IsLoading()) PlayAttachSound();
}

void PetResortHotelRoomBase::PlayAttachSound() { ThingOrPlaceSounds::Play(true, "PetResort_PetHouse_Attach", Owner()); }

void PetResortHotelRoomBase::Reset() {
  ItemDraggable::Reset();
  parentArea = nullptr;
  root = nullptr;
  roomBaseList.clear();
  roomChildList.clear();
}

// Neighbours

void PetResortHotelRoomNormal::Describe(Description& d) {
  PetResortHotelRoomBase::Describe(d);
  d("roomLeftSlotArea", roomLeftSlotArea)("roomRightSlotArea", roomRightSlotArea);
}

void PetResortHotelRoomNormal::Initialize() {
  PetResortHotelRoomBase::Initialize();
  if (roomLeftSlotArea) {
    roomLeftSlotArea->OnItemAttached.AddOnce(this, &PetResortHotelRoomNormal::OnLeftAttached);
    roomLeftSlotArea->OnItemDetached.AddOnce(this, &PetResortHotelRoomNormal::OnLeftDetached);
  }
  if (roomRightSlotArea) {
    roomRightSlotArea->OnItemAttached.AddOnce(this, &PetResortHotelRoomNormal::OnRightAttached);
    roomRightSlotArea->OnItemDetached.AddOnce(this, &PetResortHotelRoomNormal::OnRightDetached);
  }
}

bool PetResortHotelRoomNormal::GetLeftAreaHaveChild() const { return FirstHeld(roomLeftSlotArea); }
bool PetResortHotelRoomNormal::GetRightAreaHaveChild() const { return FirstHeld(roomRightSlotArea); }
void PetResortHotelRoomNormal::SetLeftAreaState(bool bActive) {
  if (roomLeftSlotArea) roomLeftSlotArea->ToggleArea(bActive ? ObjectState::Active : ObjectState::InActive, false);
}
void PetResortHotelRoomNormal::SetRightAreaState(bool bActive) {
  if (roomRightSlotArea) roomRightSlotArea->ToggleArea(bActive ? ObjectState::Active : ObjectState::InActive, false);
}

void PetResortHotelRoomNormal::OnLeftAttached(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* room = dynamic_cast<PetResortHotelRoomNormal*>(item)) room->SetRightAreaState(false);
}
void PetResortHotelRoomNormal::OnLeftDetached(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* room = dynamic_cast<PetResortHotelRoomNormal*>(item)) room->SetRightAreaState(true);
}
void PetResortHotelRoomNormal::OnRightAttached(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* room = dynamic_cast<PetResortHotelRoomNormal*>(item)) room->SetLeftAreaState(false);
}
void PetResortHotelRoomNormal::OnRightDetached(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* room = dynamic_cast<PetResortHotelRoomNormal*>(item)) room->SetLeftAreaState(true);
}

void PetResortHotelRoomSpecial::Describe(Description& d) {
  PetResortHotelRoomNormal::Describe(d);
  d("roomType", roomType);
}

void PetResortHotelRoomSpecial::OnAttachedToArea(ActionArea* area) {
  PetResortHotelRoomNormal::OnAttachedToArea(area);
  TriggerAreaState(area);
}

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

void PetResortHotelRoomRectangle::OnInWater(ActionAreaAttach*, ItemDraggable* item) {
  if (auto* muddy = dynamic_cast<IMudVisual*>(item)) muddy->CleanItemMud();
}

void PetResortHotelRoomRectangle::TriggerAreaState(ActionArea* area) {
  if (!rectangleAttachLeftArea || !rectangleAttachRightArea) return;
  if (auto* slot = dynamic_cast<PetResortHotelRoomAreaSlot*>(area)) return PlaceByCell(*slot);
  for (PetResortHotelRoomAreaSlot* below : {rectangleAttachLeftArea.Get(), rectangleAttachRightArea.Get()}) {
    if (auto* held = FirstHeld(below)) {
      below->InterruptAction(held);
      held->TryToAttach(NoRooms());
    }
    below->Transform().SetActive(false);
  }
}

void PetResortHotelRoomRectangle::PlaceByCell(PetResortHotelRoomAreaSlot& slot) {
  const bool isRight = (Position().x > slot.Position().x || FirstHeld(rectangleAttachRightArea)) && !FirstHeld(rectangleAttachLeftArea);
  if (auto* point = (isRight ? rectangleAttachRightPoint : rectangleAttachLeftPoint).Get()) slot.SetSlotAttachPoint(point->LocalPosition());
  rectangleAttachLeftArea->Transform().SetActive(!isRight);
  rectangleAttachRightArea->Transform().SetActive(isRight);
}

// Hanging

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

void PetResortHotelRoomHang::StopAnimation() {
  if (!roomAnimation) return;
  roomAnimation->Play();
  if (auto* clip = roomAnimation->Find()) clip->time = 0;
  roomAnimation->Sample();
  roomAnimation->Stop();
}

void PetResortHotelRoomHang::TryPlayAnimation() {
  const auto areas = GetSaveableAreas();
  if (roomAnimation && std::ranges::any_of(areas, [](auto* area) { return FirstHeld(area); })) roomAnimation->Play();
}

void PetResortHotelRoomHang::Rest() {
  if (roomType == SpecialRoomTypeEnum::HangTop && specialSVG) specialSVG->SetActive(true);
  StopAnimation();
  isAttachOtherRooom = false;
}

void PetResortHotelRoomHang::HandleOnDragStartSpecificActions() {
  PetResortHotelRoomSpecial::HandleOnDragStartSpecificActions();
  Rest();
}

void PetResortHotelRoomHang::OnDetachedFromArea(ActionArea* area) {
  PetResortHotelRoomSpecial::OnDetachedFromArea(area);
  Rest();
}

void PetResortHotelRoomHang::TriggerAreaState(ActionArea* area) {
  auto* slot = dynamic_cast<PetResortHotelRoomAreaSlot*>(area);
  const bool isTop = roomType == SpecialRoomTypeEnum::HangTop;
  isAttachOtherRooom = slot || dynamic_cast<PetResortHotelRoomArea*>(area);
  if (isTop && specialSVG) specialSVG->SetActive(isAttachOtherRooom);
  if (!isAttachOtherRooom) return StopAnimation();
  if (roomType == SpecialRoomTypeEnum::HangSide && slot && specialSVG) {
    if (slot->DirectionType() == DirectionTypeEnum::Right) specialSVG->SetLocalScale({-1, 1, 1});
    if (slot->DirectionType() == DirectionTypeEnum::Left) specialSVG->SetLocalScale({1, 1, 1});
  }
  TryPlayAnimation();
}

void PetResortHotelRoomHang::OnPetArrived(ActionAreaAttach*, ItemDraggable*) {
  if (isAttachOtherRooom) TryPlayAnimation();
}
void PetResortHotelRoomHang::OnPetLeft(ActionAreaAttach*, ItemDraggable*) { StopAnimation(); }

void PetResortHotelRoomHang::Reset() {
  PetResortHotelRoomSpecial::Reset();
  Rest();
}

// Grass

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
  if (attachOtherRoomArea) attachOtherRoomArea->ToggleArea(ObjectState::InActive, true);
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
  ToggleAreas();
  isFinishAnimation = true;
  if (doorTapChecker) doorTapChecker->OnTap.AddOnce(this, &PetResortHotelRoomHaveAnimation::OnTap);
  for (auto& door : doorAnimation)
    if (door) door->OnComplete.AddOnce(this, &PetResortHotelRoomHaveAnimation::OnDoorComplete);
}

void PetResortHotelRoomHaveAnimation::ToggleAreas() {
  for (auto& behind : area)
    if (behind) behind->ToggleArea(isOpenedDoor ? ObjectState::Active : ObjectState::InActive, true);
}

// Nobody comes in by shut doors, also after the room was moved.
void PetResortHotelRoomHaveAnimation::ToggleOwnedAreas(ObjectState state, bool withChildren) {
  PetResortHotelRoomNormal::ToggleOwnedAreas(state, withChildren);
  if (state == ObjectState::Active) ToggleAreas();
}

void PetResortHotelRoomHaveAnimation::OnTap(TapInfo) {
  if (!isFinishAnimation) return;
  isOpenedDoor = !isOpenedDoor;
  for (auto& door : doorAnimation) {
    if (!door) continue;
    isFinishAnimation = false;
    door->direction = isOpenedDoor;
    door->Restart();
  }
  ToggleAreas();
  PlaySound(isOpenedDoor ? openDoorSound : closeDoorSound);
}

void PetResortHotelRoomHaveAnimation::OnDoorComplete(OstrelSVGAnimator*) { isFinishAnimation = true; }

void PetResortHotelRoomHaveAnimation::PlaySound(const std::string& name) {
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
