/*
 * Implements bottles that hold things, maps that unroll, and coconuts that crack open. A bottle's
 * slot shrinks what is put in and lets it grow again when it is taken out, but leaves maps at
 * their size. A tap on a bottle frees the thing inside and passes the tap on if it is a map. A
 * coconut keeps its drink closed up until the first tap, and its packed flag is saved.
 */
#include "game/content/Belvane/Beach/BeachFinds.h"

#include "common/touch/QXRaycastReceiver.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/LooseItems.h"
#include "game/core/items/RecordOf.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr float SizeInBottle = 0.45f, ShrinkTime = 1;
constexpr float BesideBottle = 2.2f;  // distance from a tapped bottle to the thing that came out of it, in units

void ScaleUnlessMap(ItemDraggable* item, float to) {
  if (!dynamic_cast<BeachDriftBottleMap*>(item)) tween::Scale(&item->Owner(), to, ShrinkTime);
}

}  // namespace

void BeachDriftBottleAreaSlot::Describe(Description& d) {
  ActionAreaAttachSlot::Describe(d);
  d("CanItemTriggeState", CanItemTriggeState);
}

bool BeachDriftBottleAreaSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  auto* map = ThingAs<BeachDriftBottleMap>(item);
  // A map that is unrolled is refused whatever ignoreActiveStatus says. Other things, and
  // rolled-up maps, are left to the base class.
  return CanItemTriggeState && !(map && map->IsOpen()) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

void BeachDriftBottleAreaSlot::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionTriggered(item);
  ScaleUnlessMap(item, SizeInBottle);
}

void BeachDriftBottleAreaSlot::OnItemPositioned(ItemDraggable* item) {
  ActionAreaAttachSlot::OnItemPositioned(item);
  // Catches things that arrive at full size without having been shrunk by OnActionTriggered: a
  // scale of 1 is above 0.5 and shrinks, while 0.45 is left alone.
  if (item->Owner().LocalScale().y > 0.5f) ScaleUnlessMap(item, SizeInBottle);
}

void BeachDriftBottleAreaSlot::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttachSlot::OnActionInterrupted(item);
  // Assumes that a thing's normal scale is 1.
  ScaleUnlessMap(item, 1);
}

void BeachDriftBottle::AnswerTap() {
  auto* inside = Component::Owner().GetBelow<BeachDriftBottleAreaSlot>();
  auto* thing = FirstHeld(inside);
  if (!thing) return;
  // The thing leaves the slot before it is moved. With the bottle at x = 5, it then lies at x =
  // 2.8.
  inside->InterruptAction(thing);
  thing->Owner().SetPosition(Position() - Vec3(BesideBottle, 0, 0));
  HandOut(*thing, nullptr);
  // The map ignores this tap as long as isBottled is set. Only OnAttachedToArea clears that, when
  // it is called with anything but a bottle's slot.
  if (auto* map = ThingAs<BeachDriftBottleMap>(thing)) map->AnswerTap();
}

// Treasure maps

void BeachDriftBottleMap::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("mapAnimation", mapAnimation)("isOpen", isOpen)("effect", effect)("openSoundName", openSoundName);
  d("closeSoundName", closeSoundName);
}

void BeachDriftBottleMap::Initialize() {
  ItemDraggable::Initialize();
  if (!isOpen) PlayAnimation();
  currentColliser = Get<BoxCollider2D>();
  FitCollider();
  if (auto* receiver = Owner().GetBelow<QXRaycastReceiver>()) receiver->SetEnabled(true);
}

void BeachDriftBottleMap::FitCollider() {
  // Changes the size but keeps the offset. Initialize has to fetch the collider first; without it,
  // nothing happens.
  if (currentColliser && effectManager) effectManager->SetItemCollider(isOpen ? colliderOpenSize : colliderCloseSize, currentColliser->offset);
}

void BeachDriftBottleMap::PlayAnimation() {
  if (!mapAnimation) return;
  // Callers change isOpen first: true plays forwards and unrolls the map, false rolls it up.
  mapAnimation->direction = isOpen;
  mapAnimation->Restart();
}

void BeachDriftBottleMap::PlaySound(const std::string& name) {
  // Ends the map's previous sound, so that quick taps don't pile up sounds.
  ThingSounds::Stop(soundId);
  soundId = ThingSounds::Play(name, Owner());
}

void BeachDriftBottleMap::OnAttachedToArea(ActionArea* area) {
  ItemDraggable::OnAttachedToArea(area);
  // A null area also gives false, as the cast then yields null.
  isBottled = dynamic_cast<BeachDriftBottleAreaSlot*>(area);
}

void BeachDriftBottleMap::AnswerTap() {
  if (isBottled) return;
  isOpen = !isOpen;
  PlayAnimation();
  FitCollider();
  if (isOpen && effect) effect->Play();
  PlaySound(isOpen ? openSoundName : closeSoundName);
}

// Coconuts

void ItemPackableSaveData::Describe(Description& d) {
  DrinkableSaveData::Describe(d);
  d("Packed", Packed);
}

void BeachCoconutItem::Describe(Description& d) {
  ItemDrinkable::Describe(d);
  d("packedObj", packedObj)("unpackedObj", unpackedObj)("packed", packed);
}

void BeachCoconutItem::Initialize() {
  ItemDrinkable::Initialize();
  UpdateVisual();
}

void BeachCoconutItem::UpdateVisual() {
  if (packedObj) packedObj->SetActive(packed);
  if (unpackedObj) unpackedObj->SetActive(!packed);
}

void BeachCoconutItem::AnswerTap() {
  if (packed) Unpack();
}

void BeachCoconutItem::Unpack() {
  packed = false;
  // Fills the coconut with its own colour through the base class, with sound.
  ItemDrinkable::Fill(LiquidColor(), true);
  if (effectManager) effectManager->PlayWrapEffect();
  UpdateVisual();
}

// A closed coconut takes no liquid but still returns true, so the caller sees the same answer as
// after a successful filling.
bool BeachCoconutItem::Fill(Color c, bool playSound) { return packed || ItemDrinkable::Fill(c, playSound); }

void BeachCoconutItem::Rotate() {
  if (!packed) ItemDrinkable::Rotate();
}

std::shared_ptr<SaveData> BeachCoconutItem::GetSaveData() {
  auto record = Extend<ItemPackableSaveData>(ItemDrinkable::GetSaveData());
  record->Packed = packed;
  return record;
}

void BeachCoconutItem::ApplySaveData(std::shared_ptr<SaveData> data) {
  // Read before the base class restores its part, so that a call of Fill or Rotate from there
  // would already see the saved state.
  packed = RecordOf<ItemPackableSaveData>("a coconut", *this, data)->Packed;
  ItemDrinkable::ApplySaveData(data);
  UpdateVisual();
}

}  // namespace QX::Vesk::Belvane
