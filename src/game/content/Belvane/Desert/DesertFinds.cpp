/*
 * Gives some desert things their reactions: a brush that sounds and raises dirt while it moves, a
 * cup with a second picture that follows its drink, and lotus plants that show one picture from a
 * list. The brush relies on a short timer that each movement starts anew and that ends the effect
 * when it runs out. The lotus classes choose their picture by a saved `index` and fit the collider
 * to it.
 */
#include "game/content/Belvane/Desert/DesertFinds.h"

#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/RecordOf.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Belvane {
namespace {

constexpr float SoundGoesOn = 0.1f;

}  // namespace

// Dirt brush

void BelvaneDesertDirtBrush::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("dirtEffect", dirtEffect);
}

void BelvaneDesertDirtBrush::HandleOnDraggingSpecificActions() {
  ItemDraggable::HandleOnDraggingSpecificActions();
  // A finger that holds the brush still doesn't renew the timer, so the dirt and the sound stop
  // although the drag goes on.
  if (Position() == lastPosition) return;
  lastPosition = Position();
  if (dirtEffect && !dirtEffect->IsPlaying()) dirtEffect->Play();
  auto* sounds = ItemSoundManager::Instance();
  if (!sounds) return;
  if (soundID == -1 || !sounds->IsSoundPlaying(soundID)) soundID = sounds->PlayCustomItemSound("Beach_Sand_Wipe", &Owner(), true);
  InvokeHelper::CancelInvoke(curInvoke);
  curInvoke = InvokeHelper::Invoke(this, &BelvaneDesertDirtBrush::OnMovingStop, SoundGoesOn);
}

// Can run twice for one stroke, from the timer and at the end of the drag. The -1 in `soundID`
// keeps the second run from stopping a sound again.
void BelvaneDesertDirtBrush::OnMovingStop() {
  if (dirtEffect) dirtEffect->Stop();
  if (auto* sounds = soundID == -1 ? nullptr : ItemSoundManager::Instance()) sounds->StopCustomItemSound(soundID);
  soundID = -1;
}

void BelvaneDesertDirtBrush::HandleOnDragEndSpecificActions() {
  ItemDraggable::HandleOnDragEndSpecificActions();
  OnMovingStop();
}

void BelvaneDesertDirtBrush::Reset() {
  ItemDraggable::Reset();
  // Otherwise the timer could still fire after the reset.
  InvokeHelper::CancelInvoke(curInvoke);
  OnMovingStop();
}

// Gold cup

void BelvaneDesertGoldCup::Describe(Description& d) {
  ItemDrinkable::Describe(d);
  d("otherSVG", otherSVG);
}

bool BelvaneDesertGoldCup::Fill(Color color, bool playSound) {
  const bool filled = ItemDrinkable::Fill(color, playSound);
  // The liquid's colour is read only after the base class has filled the cup. A refused fill
  // leaves the picture as it is.
  if (filled && otherSVG) otherSVG->color = LiquidColor();
  return filled;
}

bool BelvaneDesertGoldCup::Consume() {
  const bool consumed = ItemDrinkable::Consume();
  if (consumed && otherSVG) otherSVG->color = White;
  return consumed;
}

void BelvaneDesertGoldCupCheckingArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("water", water)("ChangeColor", &BelvaneDesertGoldCupCheckingArea::ChangeColor);
}

void BelvaneDesertGoldCupCheckingArea::ChangeColor(Color color) {
  if (water) water->color = color;
}

// Lotus

void BelvaneDesertTempleLotusSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("index", index);
}

void BelvaneDesertTempleLotus::Describe(Description& d) {
  ItemDraggable::Describe(d);
  d("svgRender", svgRender)("index", index)("svgList", svgList);
}

void BelvaneDesertTempleLotus::Initialize() {
  ItemDraggable::Initialize();
  UpdateVisual();
}

const Picture* BelvaneDesertTempleLotus::Look() const {
  return index >= 0 && index < static_cast<int>(svgList.size()) ? svgList[index].get() : nullptr;
}

void BelvaneDesertTempleLotus::UpdateVisual() {
  const auto* look = Look();
  // An index outside `svgList`, which a save may contain, leaves the present picture and collider
  // in place.
  if (!look) return;
  if (svgRender) svgRender->picture = svgList[index];
  if (effectManager) effectManager->SetItemCollider(look->Size(), {0, look->Size().y * 0.5f});
}

void BelvaneDesertTempleLotus::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<BelvaneDesertTempleLotusSaveData>("a lotus", *this, data);
  ItemDraggable::ApplySaveData(data);
  index = record->index;
  UpdateVisual();
}

std::shared_ptr<SaveData> BelvaneDesertTempleLotus::GetSaveData() {
  auto record = Extend<BelvaneDesertTempleLotusSaveData>(ItemDraggable::GetSaveData());
  record->index = index;
  return record;
}

void BelvaneDesertTempleLotusLeaf::Describe(Description& d) {
  BelvaneDesertTempleLotus::Describe(d);
  d("slotAttachPoint", slotAttachPoint);
}

// The attach point lies at 30% of the picture's height, so it has to move with each new picture:
// for a height of 2 it is at 0.6.
void BelvaneDesertTempleLotusLeaf::UpdateVisual() {
  BelvaneDesertTempleLotus::UpdateVisual();
  if (const auto* look = Look(); look && slotAttachPoint) slotAttachPoint->SetLocalPosition({0, look->Size().y * 0.3f, 0});
}

// Takes things and child animals, and refuses other animals before the base class is asked.
bool BelvaneDesertTempleLotusLeftSlot::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return (!item->AsAnimal() || item->IsChildAnimal()) && ActionAreaAttachSlot::CanItemTriggerArea(item, ignoreActiveStatus);
}

}  // namespace QX::Vesk::Belvane
