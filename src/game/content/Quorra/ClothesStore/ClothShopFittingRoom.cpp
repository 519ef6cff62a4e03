#include "game/content/Quorra/ClothesStore/ClothShopFittingRoom.h"

#include <array>
#include <cmath>
#include <utility>

#include "common/drag/QXDrag2D.h"
#include "engine/data/Log.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ActionAreaWear.h"
#include "game/core/items/ItemGlasses.h"
#include "game/core/items/ItemHat.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/items/kinds/ItemUsedInHand.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/OstrelSVGAnimator.h"
#include "game/core/world/SecretAnimalHolder.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float OpenFPS = 9, CloseFPS = 16;
constexpr float SeenInHand = 1.5f;  // so long, before the curtain closes
constexpr float BesideIt = 2;  // units from its middle: what lies farther away was taken there by a finger

/// Not of a class derived from it.
template <class T> bool IsExactly(const ItemDraggable& item) { return &item.GetClass() == &T::Info(); }

/// What is larger stays outside, unless it is to be worn.
bool MayComeIn(const ItemDraggable& item) {
  return item.Size() == ItemDraggableSize::ItemSmall || item.GetClass().IsKindOf(ItemWearable::Info());
}

bool IsToPutOn(const ItemDraggable* item) {
  return item && !item->IsWrapped() && (IsExactly<ItemHat>(*item) || IsExactly<ItemGlasses>(*item) || IsExactly<ItemWearable>(*item));
}

std::array<ActionAreaAnimalHandSlot*, 2> HandsOf(const Animal& animal) { return {animal.LeftHandArea(), animal.RightHandArea()}; }

/// What squirts or shines in her hands isn't seen outside a drawn curtain.
void LetThingsRest(const Animal* animal, bool rest) {
  if (!animal) return;
  for (auto* hand : HandsOf(*animal))
    if (auto* thing = FirstHeld<ItemUsedInHand>(hand)) thing->Rest(rest);
}

bool HasRoom(const ActionAreaAnimalHandSlot* hand) { return !FirstHeld(hand) || hand->HoldsOldOutfit(); }

/// The old outfit stays where this one was.
void ChangeInto(ItemWearable& garment, ActionAreaWear& body) {
  body.SetAutoRedirectOldCloth(false);
  body.TriggerAction(&garment, true);
  body.SetAutoRedirectOldCloth(true);
}

/// Out of the hand and onto the body. What isn't taken there falls down.
void PutOn(ActionAreaAttach& hand, ItemDraggable* item, ActionArea* area) {
  hand.InterruptAction(item);
  if (!area || !area->TriggerAction(item, false)) item->TryToAttach();
}

}  // namespace

void ClothShopFittingRoom::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("openCollider", openCollider)("closeCollider", closeCollider)("openAnimator", openAnimator);
  d("characterSlotCollider", characterSlotCollider)("blockingMask", blockingMask)("monsterHolder", monsterHolder)("hanger", hanger);
  d("openSound", openSound)("closeSound", closeSound);
  d("Touch", &ClothShopFittingRoom::Touch)("TriggerSequence", &ClothShopFittingRoom::TriggerSequence);
}

void ClothShopFittingRoom::Initialize() {
  ActionAreaAttachSlot::Initialize();
  if (hanger) hanger->OnItemAttached.AddOnce(this, &ClothShopFittingRoom::ShowHung);
}

Animal* ClothShopFittingRoom::HasAnimalInside() const { return FirstHeld<Animal>(this); }

// Coming and going

bool ClothShopFittingRoom::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return IsExactly<Animal>(*item) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

bool ClothShopFittingRoom::Invites(const Animal& animal) const {
  const Vec2 face = animal.FacePosition(), middle = (face + animal.Position().XY()) * 0.5f;  // who is held by the feet is higher up
  return areaCollider && (areaCollider->Contains(face) || areaCollider->Contains(middle));
}

bool ClothShopFittingRoom::WouldTake(ItemDraggable* item) {
  const auto* animal = item->AsAnimal();
  return animal && Invites(*animal) && ActionAreaAttachSlot::WouldTake(item);
}

void ClothShopFittingRoom::OnItemPositioned(ItemDraggable* item) {
  if (hanger) hanger->ToggleArea(ObjectState::InActive, false);  // clothes are for her now, and not for what hangs behind her
  if (auto* animal = item->AsAnimal()) DropBigItem(animal);
  if (IsPlaceOpening() || !AnimalShouldTriggerSequence(item)) {
    if (!IsOpen()) SetCurtainOpen(true);  // she went in through a drawn curtain, and wants to be seen
    return;
  }
  TriggerSequence();
  ActionAreaAttachSlot::OnItemPositioned(item);
}

void ClothShopFittingRoom::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  InvokeHelper::CancelInvoke(changesSoon);
  if (characterSlotCollider) characterSlotCollider->SetEnabled(true);
  if (hanger) hanger->ToggleArea(ObjectState::Active, false);
  if (!IsOpen()) LetThingsRest(item->AsAnimal(), false);
  if (auto* animal = item->AsAnimal())
    for (auto* hand : HandsOf(*animal))
      if (hand) hand->OnItemAttached.Remove(this, &ClothShopFittingRoom::HandleOnGiven);
  if (auto* animal = item->AsAnimal()) TakeAlong(*animal);
}

void ClothShopFittingRoom::TakeAlong(const Animal& animal) {
  const auto waiting = std::exchange(putDown, {});
  if (!animal.Drag() || !animal.Drag()->IsDragging()) return;  // the place is closing
  for (ItemDraggable* thing : waiting) {
    auto* ground = thing ? thing->HoldingArea() : nullptr;
    if (!ground || !ground->IsFloorArea() || std::abs(thing->Position().x - Position().x) > BesideIt) continue;
    for (auto* hand : HandsOf(animal)) {
      if (!hand || FirstHeld(hand) || !hand->CanItemTriggerArea(thing, false)) continue;
      ground->InterruptAction(thing);
      if (!hand->TriggerAction(thing, true)) thing->TryToAttach();
      break;
    }
  }
}

bool ClothShopFittingRoom::AnimalShouldTriggerSequence(ItemDraggable* item) const {
  const auto* animal = item->AsAnimal();
  if (!animal) return false;
  if (HungFor(*animal)) return true;
  const auto hands = HandsOf(*animal);
  const auto hasHat = [](auto* hand) { return dynamic_cast<ItemHat*>(FirstHeld(hand)) != nullptr; };
  if (animal->IsSecretAnimal() && std::ranges::none_of(hands, hasHat)) return false;
  return std::ranges::any_of(hands, [](auto* hand) {
    const auto* item = FirstHeld(hand);
    const auto* clothes = dynamic_cast<const ItemWearable*>(item);
    return item && !(clothes && clothes->IsTakenOff());  // for these the curtain would close and nothing change
  });
}

ItemWearable* ClothShopFittingRoom::HungFor(const Animal& animal) const {
  auto* garment = hanger ? dynamic_cast<ItemWearable*>(FirstHeld(hanger)) : nullptr;
  if (!garment || garment->IsWrapped() || animal.IsSecretAnimal() || !animal.ClothesArea()) return nullptr;
  return std::ranges::any_of(HandsOf(animal), [](auto* hand) { return IsToPutOn(FirstHeld(hand)); }) ? nullptr : garment;
}

void ClothShopFittingRoom::DropBigItem(Animal* animal) {
  for (auto* hand : HandsOf(*animal)) {
    if (!hand) continue;
    if (auto* item = FirstHeld(hand)) DropItem(hand, item);
    hand->OnItemAttached.AddOnce(this, &ClothShopFittingRoom::HandleOnGiven);
  }
}

void ClothShopFittingRoom::HandleOnGiven(ActionAreaAttach* hand, ItemDraggable* item) {
  DropItem(hand, item);
  const auto* clothes = dynamic_cast<const ItemWearable*>(item);
  if (!busy && !IsPlaceOpening() && IsToPutOn(item) && !(clothes && clothes->IsTakenOff())) ChangeSoon();
}

void ClothShopFittingRoom::DropItem(ActionAreaAttach* area, ItemDraggable* item) {
  if (!area || !item)
    return Log::Error("area == " + (area ? area->Path() : "null") + " item ==" + (item ? item->Path() : "null"));
  if (MayComeIn(*item)) return;
  const float height = Position().y;
  InvokeHelper::Invoke([booth = Ref(this), hand = Ref<ActionAreaAttach>(area), dropped = Ref<ItemDraggable>(item), height] {
    if (!hand || !dropped || !hand->Holds(dropped)) return;  // a finger was quicker
    hand->InterruptAction(dropped);
    dropped->TryToAttach({&ActionAreaAnimalHandSlot::Info()}, Vec2{dropped->Position().x, height}, true);
    ItemTweener::ScaleDownItemDraggable(dropped);
    if (booth) booth->putDown.emplace_back(dropped);
  }, 0.1f);
}

// The curtain

bool ClothShopFittingRoom::IsOpen() const { return openAnimator && !openAnimator->direction; }

void ClothShopFittingRoom::SetCurtainOpen(bool open) {
  if (open != IsOpen()) LetThingsRest(HasAnimalInside(), !open);
  if (openAnimator) {
    openAnimator->SetFramePerSecond(open ? OpenFPS : CloseFPS);
    openAnimator->direction = !open;
    openAnimator->Play();
  }
  PlaceSounds::Play(open ? openSound : closeSound, Transform());
  if (characterSlotCollider) characterSlotCollider->SetEnabled(open || !IsSlotTaken());
  if (openCollider) openCollider->SetActive(!open);
  if (closeCollider) closeCollider->SetActive(open);
  if (open && monsterHolder && IsSlotTaken()) monsterHolder->ReleaseAnimal(0.5f);
}

void ClothShopFittingRoom::ShowHung(ActionAreaAttach*, ItemDraggable*) {
  if (!busy && !IsOpen()) SetCurtainOpen(true);
}

void ClothShopFittingRoom::Touch() {
  if (busy) return;
  auto* animal = HasAnimalInside();
  if (animal && !firstTouch) {
    SetCurtainOpen(true);
    StartRoutine(OpenSequence(animal, true));
  } else {
    firstTouch = false;
    SetCurtainOpen(!IsOpen());
  }
}

// Changing

void ClothShopFittingRoom::TriggerSequence() {
  swapLeftHandFirst = true;
  auto* animal = HasAnimalInside();
  if (!animal) return;
  if (!IsOpen()) SetCurtainOpen(true);
  StartRoutine(OpenSequence(animal, false));
}

void ClothShopFittingRoom::ChangeSoon() {
  if (!changesSoon.Running()) changesSoon = InvokeHelper::Invoke(this, &ClothShopFittingRoom::TriggerSequence, SeenInHand);
}

Routine ClothShopFittingRoom::OpenSequence(Ref<Animal> animal, bool alsoOldClothes) {
  busy = true;
  InvokeHelper::CancelInvoke(changesSoon);
  if (blockingMask) blockingMask->SetActive(true);
  if (IsOpen()) SetCurtainOpen(false);
  co_await Seconds(0.5f);
  if (Holds(animal)) TryEquipClothes(animal, alsoOldClothes);
  co_await Seconds(0.5f);
  SetCurtainOpen(true);
  if (blockingMask) blockingMask->SetActive(false);
  busy = false;
}

void ClothShopFittingRoom::TryEquipClothes(Animal* animal, bool alsoOldClothes) {
  if (auto* garment = HungFor(*animal)) return ChangeInto(*garment, *animal->ClothesArea());
  auto hands = HandsOf(*animal);
  if (!swapLeftHandFirst) std::swap(hands[0], hands[1]);
  bool hat = false, glasses = false, clothes = false;  // each once
  for (auto* hand : hands) {
    auto* item = FirstHeld(hand);
    if (!item || item->IsWrapped()) continue;
    if (!hat && IsExactly<ItemHat>(*item)) {
      hat = true;
      PutOn(*hand, item, animal->HatArea());
    } else if (animal->IsSecretAnimal()) {
      continue;
    } else if (!glasses && IsExactly<ItemGlasses>(*item)) {
      glasses = true;
      PutOn(*hand, item, animal->GlassesArea());
    } else if (auto* body = animal->ClothesArea(); body && !clothes && IsExactly<ItemWearable>(*item)) {
      if (!alsoOldClothes && static_cast<ItemWearable*>(item)->IsTakenOff()) continue;
      clothes = true;
      ChangeInto(static_cast<ItemWearable&>(*item), *body);
    }
  }
  swapLeftHandFirst = !swapLeftHandFirst;
}

// The carpet

void ActionAreaClothesRedirect::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("fittingRoom", fittingRoom);
}

bool ActionAreaClothesRedirect::YouCanDoIt() const {
  const auto* animal = fittingRoom ? fittingRoom->HasAnimalInside() : nullptr;
  return animal && std::ranges::all_of(HandsOf(*animal), HasRoom);
}

bool ActionAreaClothesRedirect::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return !busy && YouCanDoIt() && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

bool ActionAreaClothesRedirect::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  if (!item) return false;
  const auto* animal = fittingRoom ? fittingRoom->HasAnimalInside() : nullptr;
  if (!animal) return ActionAreaAttach::TriggerAction(item, useTween, desiredPosition);
  if (IsExactly<Animal>(*item)) return false;
  // What may not come in would be dropped at once, and what the hand refuses would hang in the air.
  auto hands = HandsOf(*animal);
  std::ranges::stable_partition(hands, [](auto* hand) { return !FirstHeld(hand); });
  for (auto* hand : hands)
    if (hand && HasRoom(hand) && MayComeIn(*item) && hand->CanItemTriggerArea(item, false)) {
      StartRoutine(EquipAndTriggerRoom(hand, item));
      return true;
    }
  return ActionAreaAttach::TriggerAction(item, useTween, desiredPosition);
}

Routine ActionAreaClothesRedirect::EquipAndTriggerRoom(Ref<ActionAreaAttach> hand, Ref<ItemDraggable> item) {
  busy = true;
  hand->TriggerAction(item, true);
  if (fittingRoom) fittingRoom->ChangeSoon();
  co_await Seconds(2);
  busy = false;
}

}  // namespace QX::Vesk::Quorra
