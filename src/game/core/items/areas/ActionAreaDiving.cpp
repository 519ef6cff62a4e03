/*
 * Decides where things come to rest in water or air, moves them there and keeps light ones
 * bobbing. UpdateDesiredPosition turns the point of letting go into a resting point, from the
 * item's density, the surface and, if there is one, the ground. After the move, OnItemPositioned
 * registers floating things in a list that Update goes through, and OnActionInterrupted takes them
 * out again. While a save is loaded, `isRestoring` relaxes these rules so that things keep their
 * saved places. The sky uses the same code, with its own surface height and its own conditions for
 * entry.
 */
#include "game/core/items/areas/ActionAreaDiving.h"

#include <algorithm>

#include "common/sound/SoundPlayer.h"
#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "engine/physics/Physics2D.h"
#include "game/core/items/FloatingBehaviours.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/areas/ActionAreaLink.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/IMudVisual.h"
#include "game/core/world/InvokeHelper.h"
#include "game/core/world/OstrelUtils.h"

namespace QX::Vesk::Core {
namespace {

constexpr const char* LayerOfFloatingThings = "Dock";
constexpr float LayerDelay = 0.1f;
constexpr float OnTheSurface = 0.05f;
// Things may be raised by up to this many units so that they can be seen. Loading a save keeps that height.
constexpr float LooksOut = 1;
constexpr float PetDraught = 0.4f;

// Decides who gets a wave motion, not who stays up: in water with a ground, a thing of density
// Float can still sink, see HeightInWater.
bool Floats(ItemDraggableDensity density) {
  return density == ItemDraggableDensity::LowerThanWater || density == ItemDraggableDensity::Float;
}

}  // namespace

void ActionAreaDivingBase::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("seaSurface", seaSurface)("seaBed", seaBed)("forceTriggerAction", forceTriggerAction)("canAttachDensityType", canAttachDensityType);
  d("needChangeLayer", needChangeLayer)("gentleWaves", gentleWaves)("cleanMud", cleanMud)("floatSoundName", floatSoundName)("linkArea", linkArea);
  d("hasWalls", hasWalls);
}

void ActionAreaDivingBase::Initialize() {
  ActionAreaAttach::Initialize();
  if (auto* place = LocalSceneManager::Find())
    place->OnScenePreparingSave.AddOnce(this, &ActionAreaDivingBase::OnScenePreparingSave);
  maxLayer = SortingLayers::Find(LayerOfFloatingThings);
}

void ActionAreaDivingBase::ToggleArea(ObjectState state, bool withChildren) {
  ActionAreaAttach::ToggleArea(state, withChildren);
  // The linked area has to follow, or it would go on taking things while this one is switched off.
  if (linkArea) linkArea->ToggleArea(state, withChildren);
}

bool ActionAreaDivingBase::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // A thing from a save is accepted even if its density has changed since.
  return ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus) &&
         (isRestoring || (static_cast<int>(item->Density()) & static_cast<int>(canAttachDensityType)));
}

// True for something like a raft: lighter than water, with at least one area that puts friends in
// a pose. DoMoveSequence moves such things smoothly.
bool ActionAreaDivingBase::CarriesFriends(const ItemDraggable& item) {
  return item.Density() == ItemDraggableDensity::LowerThanWater &&
         std::ranges::any_of(item.GetSaveableAreas(), &ActionArea::IsTriggeringPose);
}

float ActionAreaDivingBase::SurfaceHeight() const {
  // The marker has priority over the collider's upper edge. The area's own position is the last
  // resort.
  if (seaSurface) return seaSurface->Position().y;
  return areaCollider ? areaCollider->WorldBounds().max.y : Position().y;
}

bool ActionAreaDivingBase::IsUnderWater(Vec2 point) {
  // Looks at all colliders at the point, as others may lie in front of the water. The sky shares
  // the base class and must be left out, or points in the air would count as under water.
  return std::ranges::any_of(Physics2D::PointQueryAll(point), [&](auto* collider) {
    const auto* water = collider->template Get<ActionAreaDivingBase>();
    return water && !dynamic_cast<const ActionAreaFloatInSky*>(water) && point.y < water->SurfaceHeight();
  });
}

/// Returns the height of an item in water that has a ground. Friends stay where they are dropped, and pets swim with their heads
/// out. Things below the surface sink, unless they are lighter than water.
float ActionAreaDivingBase::HeightInWater(const ItemDraggable& item, float letGo) const {
  if (item.Size() == ItemDraggableSize::Animal) return letGo;
  // Comes after the test for friends, so a friend keeps his height even if he can get muddy. With
  // the surface at 3, a pet is put at 2.6.
  if (ThingAs<const IMudVisual>(&item)) return SurfaceHeight() - PetDraught;
  // With the surface at 3 and the ground at 0, a thing of density Float let go at 2 goes down to
  // 0, but at 2.97 it stays there, as that is less than 0.05 below the surface. Needs `seaBed`,
  // which the caller has checked.
  const bool isSunk = item.Density() != ItemDraggableDensity::LowerThanWater && letGo < SurfaceHeight() - OnTheSurface;
  return isSunk ? seaBed->Position().y : letGo;
}

void ActionAreaDivingBase::UpdateDesiredPosition(const ItemDraggable* item, std::optional<Vec2>& desiredPosition) const {
  Vec2 to = desiredPosition.value_or(item->Position().XY());
  // Light things go to the surface from above and below. Those of density Float are only brought
  // down to it: with the surface at 3, one let go at 5 gets 3, and one let go at 2 keeps 2 at this
  // step.
  if (item->Density() == ItemDraggableDensity::LowerThanWater) to.y = SurfaceHeight();
  if (item->Density() == ItemDraggableDensity::Float) to.y = std::min(to.y, SurfaceHeight());
  // A heavy thing can't stay above the water. It sinks or, without a ground, lies at the surface.
  if (item->Density() == ItemDraggableDensity::HigherThanWater && to.y > SurfaceHeight() - OnTheSurface)
    to.y = seaBed ? seaBed->Position().y : SurfaceHeight();
  // A saved height skips the sinking rules, which could move the thing again on each load. In both
  // cases the ground is the lower limit.
  if (seaBed) to.y = std::max(isRestoring ? to.y : HeightInWater(*item, to.y), seaBed->Position().y);
  // Moves a thing that was let go beside the water sideways into it.
  if (areaCollider && !isRestoring) to.x = GetClampPositionInArea(areaCollider, to).x;
  desiredPosition = to;
}

Vec2 ActionAreaDivingBase::GetItemTargetPosition(Vec2 itemPosition, std::optional<Vec2> desiredPosition) {
  return desiredPosition.value_or(itemPosition);
}

Vec2 ActionAreaDivingBase::RestingPointOf(ItemDraggable& item, Vec2 letGo) {
  std::optional<Vec2> spot = letGo;
  UpdateDesiredPosition(&item, spot);
  // With a computed height of 3, a saved 3.5 is kept, but a saved 4.2 becomes 3. The sideways
  // position is kept along with the height.
  return isRestoring && letGo.y > spot->y && letGo.y < spot->y + LooksOut ? letGo : *spot;
}

void ActionAreaDivingBase::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) {
  if (hasWalls && areaCollider && item->EffectManager()) {
    const Bounds room = areaCollider->WorldBounds(), own = item->EffectManager()->ItemBounds();
    const Vec2 letGo = desiredPosition.value_or(item->Position().XY());
    // The item's bounds are used as offsets from its position. In a room from 0 to 10, an item
    // reaching from -1 to 1 may stand between 1 and 9, so 0.2 becomes 1.
    const Vec2 lowest = (room.min - own.min).XY(), highest = (room.max - own.max).XY();
    // For an item wider than the room, the lowest position exceeds the highest. The outer max then
    // wins, and the item is aligned with the left and lower walls. std::clamp would be undefined
    // for such limits.
    desiredPosition = {std::max(lowest.x, std::min(letGo.x, highest.x)), std::max(lowest.y, std::min(letGo.y, highest.y))};
  }
  ActionAreaAttach::PositionItem(item, useTween, desiredPosition);
}

bool ActionAreaDivingBase::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition) {
  if (!item) return false;
  // Calls the versions of ActionArea by name, to pass over the overrides of this class. The random
  // spot ignores the position that was asked for.
  const Vec2 target = forceTriggerAction ? OstrelUtils::GetRandomPointInBounds(areaCollider, Position())
                                         : ActionArea::GetItemTargetPosition(item->Position().XY(), desiredPosition) +
                                               ActionArea::GetAnimalTargetPositionOffset(item);
  return ActionAreaAttach::ForceTriggerAction(item, target);
}

bool ActionAreaDivingBase::RestoreFromSave(ItemDraggable* item, Vec2 at) {
  // Keeps the flag set until the placement below has returned. CanItemTriggerArea, RestingPointOf
  // and UpdateDesiredPosition read it on the way.
  Busy busy(isRestoring);
  // With `forceTriggerAction`, things get random spots. Otherwise, they keep their saved ones, even slightly outside the water.
  return forceTriggerAction ? ForceTriggerAction(item, at) : ActionAreaAttach::ForceTriggerAction(item, at);
}

Sequence ActionAreaDivingBase::DoMoveSequence(ItemDraggable* item, Vec3 localTargetPosition) {
  const Vec2 target = localTargetPosition.XY();
  // Movement through water takes twice the usual time for this density and distance.
  const float time = 2 * ItemTweener::GetMoveTime(item->Density(), item->Owner().LocalPosition().XY(), target);
  item->Owner().SetLocalScale({1, 1, 1});
  if (needChangeLayer)
    InvokeHelper::Invoke([water = Ref<ActionAreaDivingBase>(this), item = Ref<ItemDraggable>(item)] {
      // Within the 0.1 seconds the item may have been destroyed or taken out again, and an item in
      // someone's hand must not be put on the water's layer.
      if (water && item && water->Holds(item)) water->SetItemLayer(item);
    }, LayerDelay);
  return ItemTweener::MoveItemDraggable(item, target, isItemTransitionSmooth || CarriesFriends(*item), ArrivalCallback(), time);
}

// Floating

void ActionAreaDivingBase::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttach::OnItemPositioned(item);
  TryStartFloating(item);
  if (auto* muddy = cleanMud ? ThingAs<IMudVisual>(item) : nullptr) muddy->CleanItemMud();
}

void ActionAreaDivingBase::TryStartFloating(ItemDraggable* item) {
  if (!Floats(item->Density())) return;
  // An item that arrives again would otherwise have two entries, and two behaviours would move it
  // at the same time.
  std::erase_if(diveBehaviourDIctionary, [&](auto& floating) { return floating.item == item; });
  std::shared_ptr<IFloatingBehaviour> behaviour;
  if (gentleWaves) behaviour = std::make_shared<FloatBehaviour>();
  else behaviour = std::make_shared<DiveBehaviour>();
  // The behaviour must know its object before the next Update, which runs all entries in the list.
  behaviour->SetTransform(&item->Owner());
  diveBehaviourDIctionary.push_back({item, std::move(behaviour)});
  PlaySound(&item->Owner());
}

void ActionAreaDivingBase::PlaySound(SceneObject* position) {
  // While the place opens, its floating things arrive all together, and their sounds are left out.
  if (auto* sounds = IsPlaceOpening() ? nullptr : PlaceSounds::Player()) sounds->Play(floatSoundName, position);
}

void ActionAreaDivingBase::Update() {
  // Things that were spread over random spots stay still, though they are still listed.
  if (forceTriggerAction) return;
  for (auto& floating : diveBehaviourDIctionary) floating.behaviour->Update();
}

void ActionAreaDivingBase::OnScenePreparingSave() {
  // Takes the wave motion out of the positions before they are saved. The entries remain, so the
  // things go on floating afterwards.
  for (auto& floating : diveBehaviourDIctionary) floating.behaviour->Reset();
}

void ActionAreaDivingBase::OnActionInterrupted(ItemDraggable* item) {
  // Done first, so that the waves no longer pull at a thing that has been taken out.
  std::erase_if(diveBehaviourDIctionary, [&](auto& floating) { return floating.item == item; });
  ActionAreaAttach::OnActionInterrupted(item);
}

// Drawing order

void ActionAreaDivingBase::SortInArea(ISortingProxy* proxy, Vec2 position) {
  // The usual sorting has to come first, since SetItemLayer replaces its result for light things.
  ActionAreaAttach::SortInArea(proxy, position);
  if (auto* item = needChangeLayer ? dynamic_cast<ItemDraggable*>(proxy) : nullptr) SetItemLayer(item);
}

void ActionAreaDivingBase::SetItemLayer(ItemDraggable* item) {
  // Heavier things keep the layer they have. The random order differs for most light things, so
  // that they overlap in a mixed way, and being negative it leaves them behind whatever has order
  // 0 or more on this layer.
  if (item->Density() == ItemDraggableDensity::LowerThanWater)
    item->SetSortingLayerValueAndOrder(maxLayer, Random::Range(-201, -101));
}

void ActionAreaFloatInSky::Describe(Description& d) {
  ActionAreaDiving::Describe(d);
  d("destoryPoint", destoryPoint)("canDestory", canDestory);
}

bool ActionAreaFloatInSky::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  // Being light isn't enough for the sky: a wrapped balloon is refused, which OnItemWrapped relies
  // on.
  return ActionAreaDiving::CanItemTriggerArea(item, ignoreActiveStatus) && !item->IsWrapped() && item->FloatsInSky();
}

float ActionAreaFloatInSky::SurfaceHeight() const {
  // Where balloons get lost, they rise to this point instead of the usual surface.
  return canDestory && destoryPoint ? destoryPoint->Position().y : ActionAreaDiving::SurfaceHeight();
}

void ActionAreaFloatInSky::OnItemPositioned(ItemDraggable* item) {
  ActionAreaDiving::OnItemPositioned(item);
  // Reported only on arrival, so a balloon caught on its way up was never counted as used up.
  if (auto* place = canDestory ? LocalSceneManager::Find() : nullptr) place->NotifyOrphanItem(item, false);
}

void ActionAreaFloatInSky::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaDiving::OnActionInterrupted(item);
  // A caught balloon no longer counts as used up.
  if (auto* place = canDestory ? LocalSceneManager::Find() : nullptr) place->NotifyCancelledOrphanItem(item);
}

void ActionAreaFloatInSky::OnItemWrapped(ItemDraggable* item, bool wrapped, bool fromSaveData) {
  if (!wrapped) return ActionAreaDiving::OnItemWrapped(item, wrapped, fromSaveData);
  // The balloon must be released before it looks for a new area. As CanItemTriggerArea refuses
  // wrapped things, the search can't bring it back here.
  InterruptAction(item);
  item->TryToAttach();
}

}  // namespace QX::Vesk::Core
