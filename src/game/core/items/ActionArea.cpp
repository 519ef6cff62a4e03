/*
 * Decides which items may lie in an area, puts them there and tracks the tweens that move them.
 * TriggerAction and ForceTriggerAction test an item with CanItemTriggerArea and offer a refused
 * one to the fallback area. An accepted item goes through OnActionTriggered, which listens for
 * drags and wrapping, and then through PositionItem, which picks a spot and settles it with or
 * without a tween. Both ways end in OnItemPositioned, which clears the item's entry in
 * itemDraggableSequences. A drag or a change of wrapping removes the listeners and stops the
 * tween.
 */
#include "game/core/items/ActionArea.h"

#include <algorithm>
#include <cmath>

#include "engine/data/Log.h"
#include "engine/objects/Layers.h"
#include "engine/objects/Registry.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/RestingPlace.h"

namespace QX::Vesk::Core {
namespace {

// Compared as text with acceptedItemTypes, so the food filter depends on this exact spelling.
constexpr const char* ConsumableClass = "QX.Vesk.Core.ItemConsumable";
constexpr float GrowTime = 0.15f;
constexpr float StainDepth = 0.45f;  // how far a stain reaches up from its origin, in units

}  // namespace

const EnumInfo& EnumOf(ActionArea::AcceptedItemFilterType) {
  // The values are separate bits, so filters can be combined: 5 means Size and ItemId.
  static const EnumInfo info("AcceptedItemFilterType", {{"None", 0}, {"Size", 1}, {"ItemType", 2}, {"ItemId", 4}});
  return info;
}

void ActionArea::Describe(Description& d) {
  Component::Describe(d);
  d("areaCollider", areaCollider)("isItemTransitionSmooth", isItemTransitionSmooth)("itemRotationType", itemRotationType);
  d("acceptedItemFilterType", acceptedItemFilterType)("acceptedItemSizes", acceptedItemSizes);
  d("acceptedItemTypes", acceptedItemTypes)("filterSpecificFoodItemType", filterSpecificFoodItemType);
  d("acceptedFoodItemTypes", acceptedFoodItemTypes)("acceptedItems", acceptedItems)("excludeItems", excludeItems);
  d("allowWrappedItem", allowWrappedItem);
  d("triggerAnimalPose", triggerAnimalPose)("animalPose", animalPose)("sleepDirection", sleepDirection);
  d("legRoom", legRoom)("fallbackArea", fallbackArea);
  DescribeSorting(d);
}

void ActionArea::Initialize() {
  if (!areaCollider) areaCollider = Get<Collider2D>();
  OnValidate();
}

void ActionArea::OnValidate() {
  ValidateSorting();
  ResolveAcceptedTypes();
  if (const int layer = Layers::Find("Area"); layer >= 0) Transform().SetLayer(layer);
}

// An unknown name leaves a null entry, which matches nothing. A list of only unknown names
// therefore refuses all items when filtering by type, while an empty list lets all classes
// through.
void ActionArea::ResolveAcceptedTypes() {
  acceptedClasses.clear();
  for (auto& name : acceptedItemTypes) {
    acceptedClasses.push_back(Registry::Find(name));
    if (!acceptedClasses.back() && !name.empty())
      Log::Once(Log::Level::Warning, "ActionArea " + Path() + ": acceptedItemTypes contains " + name + ", which is no registered class");
  }
}

// A legRoom of zero or more is used as it is. A negative one means the area's height above its
// owner: an area at y = 3.5 with its owner at 2 gives 1.5. Without an owner the result is 10.
float ActionArea::LegRoom() const {
  constexpr float Plenty = 10;
  if (legRoom >= 0) return legRoom;
  return owner ? Transform().Position().y - owner->Position().y : Plenty;
}

bool ActionArea::IsThere() const { return areaCollider && areaCollider->IsActive(); }

void ActionArea::SetOwner(SaveableObject* to) { owner = to; }

void ActionArea::ToggleArea(ObjectState state, bool withChildren) {
  // A hiding owner wins over the requested state, so its area can't become active.
  if (owner && owner->InnerState() == ObjectState::InActiveAndHiding) state = ObjectState::InActiveAndHiding;
  // An unchanged state also leaves stateAffectsChildren as it was, even if withChildren differs.
  if (state == currentState) return;
  stateAffectsChildren = withChildren;
  currentState = state;
  if (areaCollider) areaCollider->SetEnabled(state == ObjectState::Active);
}

// Accepting things

bool ActionArea::AcceptsStains() const { return !dynamic_cast<ItemDraggable*>(owner.Get()); }

bool ActionArea::PassesSizeTest(const ItemDraggable& item) const {
  return !IsFilteredBySize() || IsItemSizeAccepted(item.Size());
}

bool ActionArea::IsFilteredByItemTypeConsumable() const {
  return IsFilteredByItemType() && std::ranges::count(acceptedItemTypes, ConsumableClass);
}

// allowWrappedItem has three states. True treats a wrapped item like an unwrapped one, and false
// refuses it in CanItemTriggerArea. If unset, a wrapped item may enter, but its kind counts as
// unknown, so it fails the type filter and isn't found in the id lists.
bool ActionArea::KnowsKindOf(const ItemDraggable& item) const { return allowWrappedItem.value_or(false) || !item.IsWrapped(); }

bool ActionArea::PassesTypeTest(const ItemDraggable& item) const {
  if (!IsFilteredByItemType()) return true;
  if (!KnowsKindOf(item)) return false;
  auto& kind = item.GetClass();
  if (!acceptedClasses.empty() &&
      std::ranges::none_of(acceptedClasses, [&](auto* accepted) { return accepted && kind.IsKindOf(*accepted); }))
    return false;
  // The food test applies only if the consumable class itself is listed. Items without a kind of
  // food pass, since they have already matched an accepted class.
  if (!filterSpecificFoodItemType || !IsFilteredByItemTypeConsumable()) return true;
  const auto food = item.KindOfFood();
  return !food || std::ranges::count(acceptedFoodItemTypes, *food);
}

bool ActionArea::IsListed(const ItemDraggable& item) const {
  return IsFilteredByItemId() && KnowsKindOf(item) && std::ranges::count(acceptedItems, item.ItemId());
}

// A listed id replaces the size and type tests, but not the active state or CanAttachArea. With
// Size and ItemId both set, an unlisted item of the right size still gets in; with ItemId alone it
// is refused.
bool ActionArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // Stains skip the filters and the active state; only the area's owner decides.
  if (item->IsBlot()) return AcceptsStains();
  if (item->IsWrapped() && allowWrappedItem == false) return false;
  const bool listed = IsListed(*item);
  if (IsFilteredByItemId()) {
    if (KnowsKindOf(*item) && std::ranges::count(excludeItems, item->ItemId())) return false;
    if (!listed && !IsFilteredBySize() && !IsFilteredByItemType()) return false;
  }
  if (!ignoreActiveStatus && currentState != ObjectState::Active) return false;
  // A wrapped item isn't asked whether it can attach here.
  return (listed || (PassesSizeTest(*item) && PassesTypeTest(*item))) && (item->IsWrapped() || item->CanAttachArea(this));
}

bool ActionArea::CanItemTriggerHooverArea(ItemDraggable* item) { return CanItemTriggerArea(item, false); }

bool ActionArea::WouldTake(ItemDraggable* item) { return !OnlyWatches() && CanItemTriggerArea(item, false); }

void ActionArea::OnItemHovering(ItemDraggable* item) { NotifyListeners(item); }

// Taking and releasing things

bool ActionArea::OfferToFallback(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  // The flag stops areas that name each other as fallback from asking in circles: A asks B, B asks
  // A, and A, still asking, returns false.
  if (!fallbackArea || askingFallback) return false;
  Busy busy(askingFallback);
  return fallbackArea->TriggerAction(item, useTween, desiredPosition);
}

bool ActionArea::TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  // An area that only watches refuses without asking its fallback.
  if (!item || OnlyWatches()) return false;
  if (!WouldTake(item)) return OfferToFallback(item, useTween, desiredPosition);
  OnActionTriggered(item);
  PositionItem(item, useTween, desiredPosition);
  return true;
}

// Places an item without a tween, even in an inactive area. The fallback is asked through
// TriggerAction, so its own active state counts again.
bool ActionArea::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition) {
  if (!item) return false;
  if (!CanItemTriggerArea(item, true)) return OfferToFallback(item, false, desiredPosition);
  OnActionTriggered(item);
  PositionItem(item, false, desiredPosition);
  return true;
}

void ActionArea::OnActionTriggered(ItemDraggable* item) {
  // Stains get no listeners, so a later drag or wrapping isn't reported here.
  if (item->IsBlot()) return;
  if (!item->IsWrapped()) item->OnItemTriggeredArea(this);
  item->OnItemDragStart.AddOnce(this, &ActionArea::OnActionInterrupted);
  item->OnItemWrapped.AddOnce(this, &ActionArea::OnItemWrapped);
}

void ActionArea::InterruptAction(ItemDraggable* item) { OnActionInterrupted(item); }

// Undoes OnActionTriggered. The tween has to stop too, or it would go on moving an item that is
// being dragged.
void ActionArea::OnActionInterrupted(ItemDraggable* item) {
  TryKillItemDraggableSequence(item);
  item->OnItemDragStart.Remove(this, &ActionArea::OnActionInterrupted);
  item->OnItemWrapped.Remove(this, &ActionArea::OnItemWrapped);
}

void ActionArea::OnItemWrapped(ItemDraggable* item, bool /*wrapped*/, bool fromSaveData) {
  if (fromSaveData) return;
  // Must come before TriggerAction: an item still on its way would count as being placed, and
  // StartPositionItemSequence would refuse to move it.
  InterruptAction(item);
  // The area may refuse the thing now that it is wrapped or unwrapped. Then the thing is dropped again.
  if (!TriggerAction(item, true)) item->TryToAttach();
}

// Placing things

Vec2 ActionArea::GetClampPositionInArea(Collider2D* collider, Vec2 targetPosition) {
  if (!collider || collider->Contains(targetPosition)) return targetPosition;
  // The bounding box of these shapes can include points outside them, so the nearest point on the
  // collider is used. Other shapes are clamped to their box: for x from 0 to 4, a target at x = 5
  // moves to 4.
  if (dynamic_cast<PolygonCollider2D*>(collider) || dynamic_cast<EdgeCollider2D*>(collider))
    return collider->ClosestPoint(targetPosition);
  const Bounds box = collider->WorldBounds();
  return {Clamp(targetPosition.x, box.min.x, box.max.x), Clamp(targetPosition.y, box.min.y, box.max.y)};
}

Vec2 ActionArea::GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) {
  return GetClampPositionInArea(areaCollider, desiredPosition.value_or(itemPosition));
}

Vec2 ActionArea::GetAnimalTargetPositionOffset(ItemDraggable* item) {
  if (!triggerAnimalPose) return {};
  const Vec3 scale = ItemHolder()->WorldScale();  // friends take on the scale of their holder
  // The absolute scale keeps a mirrored holder from flipping the offset: (0.5, 1) under a scale of
  // (-2, 2) becomes (1, 2).
  return item->PoseOffset(animalPose, sleepDirection) * Vec2{std::abs(scale.x), std::abs(scale.y)};
}

Vec2 ActionArea::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  Vec2 spot = GetItemTargetPosition(letGo, letGo) + GetAnimalTargetPositionOffset(&item);
  if (item.IsBlot() && areaCollider) {  // keeps the whole stain on the ground, and off the furniture behind
    const Bounds ground = areaCollider->WorldBounds();
    // Only ever lowers the spot. On ground from y = 0 to 3 the limit is 2.55. On ground only 0.3
    // high, 0.3 - 0.45 would lie below it, so the lower edge, 0, is the limit.
    spot.y = std::min(spot.y, std::max(ground.max.y - StainDepth, ground.min.y));
  }
  return spot;
}

void ActionArea::PlaceAt(ItemDraggable* item, Vec2 target) {
  auto& object = item->Owner();
  // The target is in world space, so it is set there first; then only the local z is cleared.
  object.SetPosition(Vec3(target));
  const Vec3 local = object.LocalPosition();
  object.SetLocalPosition({local.x, local.y, 0});
  object.SetLocalRotation(Quaternion::Euler(item->GetRotationByType(itemRotationType)));
}

void ActionArea::TakeUnder(ItemDraggable* item, SceneObject* holder) {
  auto& object = item->Owner();
  object.SetParent(holder);
  const Vec3 local = object.LocalPosition();
  object.SetLocalPosition({local.x, local.y, 0});
}

void ActionArea::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  // Must come first, since the tween's goal is converted to the space of the new parent.
  TakeUnder(item, ItemHolder());
  const Vec2 letGo = desiredPosition.value_or(item->Position().XY());
  const Vec3 turn = item->GetRotationByType(itemRotationType);
  // Things that are placed without a tween, for example from a save, keep their spot. Others get one where they can be seen.
  // Baskets choose it themselves.
  const bool mustBeSeen = useTween && !(HidesLowerEnds() && dynamic_cast<ItemDraggable*>(owner.Get()));
  SettleAt(item, mustBeSeen ? RestingPlace::Near(letGo, *item, turn, *this, ItemsReference())
                            : PlaceEdges::Within(*item, RestingPointOf(*item, letGo), turn), useTween);
}

void ActionArea::SettleAt(ItemDraggable* item, Vec2 target, bool useTween) {
  if (useTween) {
    StartPositionItemSequence(item, target);
  } else {
    PlaceAt(item, target);
    item->Owner().SetLocalScale({1, 1, 1});
    OnItemPositioned(item);
  }
  // Sorts by the target, so a tweened item has its place in the order before it arrives.
  SortInArea(item, target);
}

void ActionArea::StartPositionItemSequence(ItemDraggable* item, Vec2 targetPosition) {
  if (IsPlacing(item)) {
    Log::Error("ActionArea: item " + item->Name() + " is trying to start position tween, while it's already in tweening!");
    return;
  }
  auto& object = item->Owner();
  // An item without a parent moves in world space.
  const Vec2 goal = (object.Parent() ? object.Parent()->ToLocal(Vec3(targetPosition)) : Vec3(targetPosition)).XY();
  // An item already at its goal gets the placing animation instead of a move over no distance.
  const bool there = Distance(object.LocalPosition().XY(), goal) < 1e-5f;
  StartPlacement(item, there ? DoPlaceSequence(item) : DoMoveSequence(item, Vec3(goal)));
}

Sequence ActionArea::DoPlaceSequence(ItemDraggable* item) {
  return ItemTweener::PlaceItemDraggable(item, ArrivalCallback());
}

Sequence ActionArea::DoMoveSequence(ItemDraggable* item, Vec3 localTargetPosition) {
  return ItemTweener::MoveItemDraggable(item, localTargetPosition.XY(), item->IsBlot() || isItemTransitionSmooth,
                                        ArrivalCallback());
}

std::function<void(ItemDraggable*)> ActionArea::ArrivalCallback() {
  // Holds a Ref instead of a bare `this`, so an arrival after the area is gone does nothing.
  return [area = Ref<ActionArea>(this)](ItemDraggable* item) { if (area) area->OnItemPositioned(item); };
}

void ActionArea::StartPlacement(ItemDraggable* item, Sequence move) {
  SceneObject* object = &item->Owner();
  const Vec3 turn = item->GetRotationByType(itemRotationType);
  // Growing never outlasts the move: a move of 0.4 seconds gives 0.15, one of 0.1 gives 0.1.
  const float growing = std::min(move.Duration(), GrowTime);  // seconds until the thing has its normal size
  // `move` must be added last: at its end, OnItemPositioned kills the sequence, and the turn and the scale must be finished by then.
  SetPlacementTween(item, Sequence::Create().Append(tween::RotateLocal(object, turn, move.Duration()))
                          .Join(tween::Scale(object, 1, growing)).Join(move));
}

void ActionArea::SetPlacementTween(ItemDraggable* item, Tween placement) {
  // Drops the item's older tween first, so it never has two entries.
  TryKillItemDraggableSequence(item);
  itemDraggableSequences.push_back({item, placement});
}

bool ActionArea::IsPlacing(const ItemDraggable* item) const {
  return std::ranges::any_of(itemDraggableSequences, [&](auto& s) { return s.item == item && s.sequence.IsActive(); });
}

void ActionArea::EndPlacement(const ItemDraggable* item) {
  // Loops over a copy, because completing a sequence calls OnItemPositioned, which changes the
  // list.
  for (auto& s : std::vector(itemDraggableSequences)) if (s.item == item) s.sequence.Complete();
}

// Rebuilds the list before killing anything, so it is already up to date when Kill runs. Finished
// entries of other items go too: with A and C active and B finished, killing A leaves only C.
void ActionArea::TryKillItemDraggableSequence(ItemDraggable* item) {
  const auto sequences = std::exchange(itemDraggableSequences, {});
  for (auto& s : sequences)
    if (s.item != item && s.sequence.IsActive()) itemDraggableSequences.push_back(s);
  for (auto& s : sequences)
    if (s.item == item) TryKillSequence(s.sequence);
}

void ActionArea::TryKillSequence(Tween sequence) { sequence.Kill(); }

// Also runs after placement without a tween, where it removes a tween left from before.
void ActionArea::OnItemPositioned(ItemDraggable* item) { TryKillItemDraggableSequence(item); }

}  // namespace QX::Vesk::Core
