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
constexpr float SeenInHand = 1.5f;  // seconds for which a new thing is seen in a friend's hand before the curtain closes
// Units from the booth's middle. Things that lie farther away aren't given back to the friend when he leaves.
constexpr float BesideIt = 2;

/// True if T is the item's exact class, and not a base class. False for parcels.
template <class T> bool IsExactly(const ItemDraggable& item) { return &item.GetClass() == &T::Info() && !item.IsWrapped(); }

/// True for small things and all clothes. Others stay in front of the booth.
bool MayComeIn(const ItemDraggable& item) {
  return item.Size() == ItemDraggableSize::ItemSmall || item.GetClass().IsKindOf(ItemWearable::Info());
}

bool IsToPutOn(const ItemDraggable* item) {
  return item && (IsExactly<ItemHat>(*item) || IsExactly<ItemGlasses>(*item) || IsExactly<ItemWearable>(*item));
}

std::array<ActionAreaAnimalHandSlot*, 2> HandsOf(const Animal& animal) { return {animal.LeftHandArea(), animal.RightHandArea()}; }

/// If `rest` is true, switches off things such as torches in the friend's hands. Their effects would be seen in front of the closed
/// curtain.
void LetThingsRest(const Animal* animal, bool rest) {
  if (!animal) return;
  for (auto* hand : HandsOf(*animal))
    if (auto* thing = FirstHeld<ItemUsedInHand>(hand)) thing->Rest(rest);
}

bool HasRoom(const ActionAreaAnimalHandSlot* hand) { return !FirstHeld(hand) || hand->HoldsOldOutfit(); }

/// Puts the clothes on the friend. His old ones take their place in the hand or on the hanger.
void ChangeInto(ItemWearable& garment, ActionAreaWear& body) {
  body.SetAutoRedirectOldCloth(false);
  body.TriggerAction(&garment, true);
  body.SetAutoRedirectOldCloth(true);
}

/// Moves a thing from the hand to an area such as the head. If that area refuses the thing, it falls down.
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
  if (hanger) hanger->OnItemAttached.AddOnce(this, &ClothShopFittingRoom::OpenToShowClothes);
}

Animal* ClothShopFittingRoom::HasAnimalInside() const { return FirstHeld<Animal>(this); }

// Entering and leaving the booth

bool ClothShopFittingRoom::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return IsExactly<Animal>(*item) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

bool ClothShopFittingRoom::Invites(const Animal& animal) const {
  // The middle counts, too, as the face of a friend who is held by the feet may be above the opening.
  const Vec2 face = animal.FacePosition(), middle = (face + animal.Position().XY()) * 0.5f;
  return areaCollider && (areaCollider->Contains(face) || areaCollider->Contains(middle));
}

bool ClothShopFittingRoom::WouldTake(ItemDraggable* item) {
  const auto* animal = item->AsAnimal();
  return animal && Invites(*animal) && ActionAreaAttachSlot::WouldTake(item);
}

void ClothShopFittingRoom::OnItemPositioned(ItemDraggable* item) {
  // Clothes that are dropped here are now for the friend, not for the hanger behind him.
  if (hanger) hanger->ToggleArea(ObjectState::InActive, false);
  if (auto* animal = item->AsAnimal()) DropBigItem(animal);
  if (IsPlaceOpening() || !AnimalShouldTriggerSequence(item)) {
    if (!IsOpen()) SetCurtainOpen(true);  // the friend came in through the closed curtain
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
  if (auto* animal = item->AsAnimal()) ReturnBigItems(*animal);
}

void ClothShopFittingRoom::ReturnBigItems(const Animal& animal) {
  const auto waiting = std::exchange(putDown, {});
  if (!animal.Drag() || !animal.Drag()->IsDragging()) return;  // no finger drags the friend out: the place is closing, for example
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
  if (FindHangingClothesFor(*animal)) return true;
  const auto hands = HandsOf(*animal);
  const auto hasHat = [](auto* hand) { return ThingAs<ItemHat>(FirstHeld(hand)) != nullptr; };
  if (animal->IsSecretAnimal() && std::ranges::none_of(hands, hasHat)) return false;
  return std::ranges::any_of(hands, [](auto* hand) {
    const auto* item = FirstHeld(hand);
    const auto* clothes = ThingAs<const ItemWearable>(item);
    // Clothes that were just taken off don't count, as the friend wouldn't put them on again.
    return item && !(clothes && clothes->IsTakenOff());
  });
}

ItemWearable* ClothShopFittingRoom::FindHangingClothesFor(const Animal& animal) const {
  auto* garment = hanger ? ThingAs<ItemWearable>(FirstHeld(hanger)) : nullptr;
  if (!garment || animal.IsSecretAnimal() || !animal.ClothesArea()) return nullptr;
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
  const auto* clothes = ThingAs<const ItemWearable>(item);
  if (!busy && !IsPlaceOpening() && IsToPutOn(item) && !(clothes && clothes->IsTakenOff())) ChangeSoon();
}

void ClothShopFittingRoom::DropItem(ActionAreaAttach* area, ItemDraggable* item) {
  if (!area || !item)
    return Log::Error("area == " + (area ? area->Path() : "null") + " item ==" + (item ? item->Path() : "null"));
  if (MayComeIn(*item)) return;
  const float height = Position().y;
  InvokeHelper::Invoke([booth = Ref(this), hand = Ref<ActionAreaAttach>(area), dropped = Ref<ItemDraggable>(item), height] {
    if (!hand || !dropped || !hand->Holds(dropped)) return;  // a finger has taken the thing meanwhile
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

void ClothShopFittingRoom::OpenToShowClothes(ActionAreaAttach*, ItemDraggable*) {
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

// Changing clothes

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
  if (auto* garment = FindHangingClothesFor(*animal)) return ChangeInto(*garment, *animal->ClothesArea());
  auto hands = HandsOf(*animal);
  if (!swapLeftHandFirst) std::swap(hands[0], hands[1]);
  bool hat = false, glasses = false, clothes = false;  // the friend puts on only one of each kind
  for (auto* hand : hands) {
    auto* item = FirstHeld(hand);
    if (!item) continue;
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

// ActionAreaClothesRedirect, the carpet in front of the booth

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
  // Puts the thing into a hand that can keep it, if possible an empty one.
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
