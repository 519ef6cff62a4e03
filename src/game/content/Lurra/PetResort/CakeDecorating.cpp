/*
 * Lets a big cake be decorated with a pastry bag and sprinkled with candy. The hover area learns
 * which item is over it, decides whether that item may act, and calls the cake's setters. The cake
 * keeps an index (-1 for no decoration) and a candy count, and switches its renderers to match
 * after each change. Bags and cakes write their numbers to save records, and update their look
 * when a record is applied.
 */
#include "game/content/Lurra/PetResort/CakeDecorating.h"

#include <algorithm>

#include "engine/time/Time.h"
#include "game/core/items/RecordOf.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/save/SavedIndex.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Lurra {
namespace {

// The hover area adds candy only when more than this many seconds have passed since the last one,
// so going from one candy to four takes over 1.5 seconds.
constexpr float CandyPause = 0.5f;

void Enable(const std::vector<Ref<Renderer>>& parts, const std::function<bool(int)>& isShown) {
  for (int i = 0; i < static_cast<int>(parts.size()); ++i)
    if (parts[i]) parts[i]->SetEnabled(isShown(i));
}

}  // namespace

void CakeDecorationSaveData::Describe(Description& d) {
  ConsumeableSaveData::Describe(d);
  d("DecorateIndex", DecorateIndex)("CandyCount", CandyCount);
}
void PastryBagSaveData::Describe(Description& d) {
  ItemSaveData::Describe(d);
  d("PastryBagIndex", PastryBagIndex);
}

// Pastry bag

void LurraResortCakePastryBag::Describe(Description& d) {
  LurraResortCakeTools::Describe(d);
  d("pastryBagType", pastryBagType)("pastryBagSVG", pastryBagSVG)("pastryBagAsset", pastryBagAsset)("rotateAngle", rotateAngle);
  d("rotateToPouringTime", rotateToPouringTime)("rotateToDefaultTime", rotateToDefaultTime);
}

void LurraResortCakePastryBag::Initialize() {
  LurraResortCakeTools::Initialize();
  UpdateVisual();
}

// The number of the bag type is the index into `pastryBagAsset`. If no picture is found, the old
// one stays.
void LurraResortCakePastryBag::UpdateVisual() {
  const auto* look = SavedEntry(pastryBagAsset, static_cast<int>(pastryBagType), *this);
  if (pastryBagSVG && look) pastryBagSVG->picture = *look;
}

void LurraResortCakePastryBag::HandleOnDragStartSpecificActions() {
  LurraResortCakeTools::HandleOnDragStartSpecificActions();
  TiltUnderFinger({0, 0, rotateAngle}, rotateToPouringTime, rotateToDefaultTime);
}

void LurraResortCakePastryBag::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<PastryBagSaveData>("a pastry bag", *this, data);
  LurraResortCakeTools::ApplySaveData(data);
  pastryBagType = static_cast<PastryBagTypeEnum>(record->PastryBagIndex);
  UpdateVisual();
}

std::shared_ptr<SaveData> LurraResortCakePastryBag::GetSaveData() {
  auto record = Extend<PastryBagSaveData>(LurraResortCakeTools::GetSaveData());
  record->PastryBagIndex = static_cast<int>(pastryBagType);
  return record;
}

// Cake

void PetResortBigCakeItem::Describe(Description& d) {
  ItemConsumable::Describe(d);
  d("cakeDecoration", cakeDecoration)("candySVG", candySVG)("decorateIndex", decorateIndex)("candyCount", candyCount);
}

// With `decorateIndex` 2 and `candyCount` 3, only the third decoration and the first three candies
// show. An index of -1 matches no part, so no decoration shows.
void PetResortBigCakeItem::ShowDecoration() {
  Enable(cakeDecoration, [this](int i) { return i == decorateIndex; });
  Enable(candySVG, [this](int i) { return i < candyCount; });
}

// Replaces a decoration that is already there. The hover area keeps the rule that a cake is
// decorated once, by checking HaveNotDecoration first.
void PetResortBigCakeItem::SetCakeDecoration(int index) {
  if (index != decorateIndex) ThingSounds::Play("PetResort_Cake_Decorate_Bag", Owner());
  decorateIndex = index;
  ShowDecoration();
}

void PetResortBigCakeItem::SetCakeCandyCount(int count) {
  if (count < candyCount) return;
  if (count != candyCount) ThingSounds::Play("PetResort_Cake_Decorate_Sprinkle", Owner());
  candyCount = std::min(count, MaxCandyCount);
  ShowDecoration();
}

void PetResortBigCakeItem::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<CakeDecorationSaveData>("a cake", *this, data);
  ItemConsumable::ApplySaveData(data);
  // With six decorations, a saved 5 stays, while 6 and -3 both become -1. The fields are set
  // directly, because the setters would play sounds and SetCakeCandyCount would refuse a lower
  // count.
  decorateIndex = record->DecorateIndex < static_cast<int>(cakeDecoration.size()) ? std::max(record->DecorateIndex, -1) : -1;
  candyCount = std::clamp(record->CandyCount, 0, MaxCandyCount);
  ShowDecoration();
}

std::shared_ptr<SaveData> PetResortBigCakeItem::GetSaveData() {
  auto record = Extend<CakeDecorationSaveData>(ItemConsumable::GetSaveData());
  record->DecorateIndex = decorateIndex;
  record->CandyCount = candyCount;
  return record;
}

void PetResortBigCakeItem::ResetData() {
  ItemConsumable::ResetData();
  decorateIndex = -1;
  candyCount = 0;
  ShowDecoration();
}

void PetResortBigCakeItem::Reset() {
  ItemConsumable::Reset();
  decorateIndex = -1;
  candyCount = 0;
  ShowDecoration();
}

void PetResortBigCakeHoverArea::Describe(Description& d) {
  ActionAreaAttachHover::Describe(d);
  d("bigCakeItem", bigCakeItem);
}

// Counts on even while nothing hovers, so candy that arrives after a long wait can act at once.
void PetResortBigCakeHoverArea::Update() { intervalTime += Time::Delta(); }

void PetResortBigCakeHoverArea::OnItemHovering(ItemDraggable* item) {
  ActionAreaAttachHover::OnItemHovering(item);
  if (!bigCakeItem || !item->CheckIfMeantFor(*this)) return;
  // The bag's type becomes an index into the cake's decorations, so both must have the same order.
  if (auto* bag = ThingAs<LurraResortCakePastryBag>(item); bag && bigCakeItem->HaveNotDecoration())
    bigCakeItem->SetCakeDecoration(static_cast<int>(bag->CurrentPastryBagType()));
  const int count = bigCakeItem->CandyCount();
  if (!ThingAs<PetResortCakeCandyItem>(item) || intervalTime <= CandyPause || count >= PetResortBigCakeItem::MaxCandyCount) return;
  intervalTime = 0;
  bigCakeItem->SetCakeCandyCount(count + 1);
}

void PetResortCakeCandyItem::Describe(Description& d) {
  ItemRotateWhenDrag::Describe(d);
  d("effect", effect);
}
void PetResortCakeCandyItem::PlayParticle() {
  if (effect) effect->Play();
}
void PetResortCakeCandyItem::StopParticel() {
  if (effect) effect->Stop();
}

}  // namespace QX::Vesk::Lurra
