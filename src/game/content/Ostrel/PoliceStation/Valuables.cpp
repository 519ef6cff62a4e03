/*
 * Adds effects and saved looks to three kinds of valuables. The gold bar keeps itself glinting
 * through a timer that sets itself again, and the money bag plays its effect from drag start to
 * drag end. The ring stores only the type of its stone and looks up the picture in
 * DiamondRingManager, so each change of type needs a call to UpdateVisual.
 */
#include "game/content/Ostrel/PoliceStation/Valuables.h"

#include <algorithm>

#include "engine/math/Random.h"
#include "game/core/items/RecordOf.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/OstrelSVGAnimator.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Ostrel {

// Gold bar

void ItemGoldBar::Describe(Description& d) {
  ItemGeneralMoney::Describe(d);
  d("animation", animation);
}

void ItemGoldBar::Initialize() {
  ItemGeneralMoney::Initialize();
  Glint();
}

void ItemGoldBar::Glint() {
  if (animation && !animation->IsPlaying()) animation->Restart();
  // Cancels the pending call before it sets the next, so that only one chain of glints runs even
  // if Initialize is called again. The next glint comes after 1.5 to 3 seconds.
  InvokeHelper::CancelInvoke(currentInvoke);
  currentInvoke = InvokeHelper::Invoke(this, &ItemGoldBar::Glint, Random::Range(1.5f, 3.0f));
}

void ItemGoldBar::Reset() {
  ItemGeneralMoney::Reset();
  // Ends the chain, as each Glint would otherwise plan another. Initialize starts it again.
  InvokeHelper::CancelInvoke(currentInvoke);
}

void ItemGoldBar::OnDestroy() {
  ItemGeneralMoney::OnDestroy();
  InvokeHelper::CancelInvoke(currentInvoke);
}

// Money bag

void ItemMoneyBag::Describe(Description& d) {
  ItemGeneralMoney::Describe(d);
  d("effect", effect);
}

void ItemMoneyBag::HandleOnDragStartSpecificActions() {
  ItemGeneralMoney::HandleOnDragStartSpecificActions();
  if (effect) effect->Play();
}

void ItemMoneyBag::HandleOnDragEndSpecificActions() {
  ItemGeneralMoney::HandleOnDragEndSpecificActions();
  if (effect) effect->Stop();
}

// Diamond rings

void DiamondRingSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("diamondRingType", diamondRingType);
}

void DiamondRingManager::DiamondRingItemData::Describe(Description& d) { d("type", type)("svg", svg); }
void DiamondRingManager::Describe(Description& d) {
  DataAsset::Describe(d);
  d("listDiamondRingItemData", listDiamondRingItemData);
}
DiamondRingManager& DiamondRingManager::Instance() { return ResourceManager::Catalogue<DiamondRingManager>(); }

void ItemDiamondRing::Describe(Description& d) {
  ItemGeneralMoney::Describe(d);
  d("diamondRingType", diamondRingType)("visual", visual)("effect", effect);
}

void ItemDiamondRing::Initialize() {
  ItemGeneralMoney::Initialize();
  UpdateVisual();
}

void ItemDiamondRing::UpdateVisual() {
  const auto& stones = DiamondRingManager::Instance().listDiamondRingItemData;
  const auto stone = std::ranges::find(stones, diamondRingType, &DiamondRingManager::DiamondRingItemData::type);
  // A type that isn't in the catalogue leaves the ring without a picture of a stone. If a type is
  // listed twice, the first entry counts.
  if (visual) visual->picture = stone == stones.end() ? nullptr : stone->svg.Get();
}

void ItemDiamondRing::HandleOnDragStartSpecificActions() {
  ItemGeneralMoney::HandleOnDragStartSpecificActions();
  // An effect that is still playing isn't restarted when the ring is picked up again. Unlike the
  // money bag, this class doesn't stop it at drag end.
  if (effect && !effect->IsPlaying()) effect->Play();
}

void ItemDiamondRing::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<DiamondRingSaveData>("a ring", *this, data);
  ItemGeneralMoney::ApplySaveData(data);
  diamondRingType = record->diamondRingType;
  // The new type alone doesn't change the picture.
  UpdateVisual();
}

std::shared_ptr<SaveData> ItemDiamondRing::GetSaveData() {
  auto record = Extend<DiamondRingSaveData>(ItemGeneralMoney::GetSaveData());
  record->diamondRingType = diamondRingType;
  return record;
}

}  // namespace QX::Vesk::Ostrel
