/*
 * Adds a milkshake state to a drinkable cup. The flag and the two pictures change together in
 * ToggleIsShake, so only one picture is enabled at a time. Filling and consuming go back to the
 * ordinary drink; FillShake then turns the present drink into a milkshake.
 */
#include "game/content/Belvane/SwimmingPool/PoolThings.h"

#include "game/core/items/RecordOf.h"

namespace QX::Vesk::Belvane {

void ShakeCupSaveData::Describe(Description& d) {
  DrinkableSaveData::Describe(d);
  d("IsShake", IsShake);
}

void SwimmingPoolShakeCup::Describe(Description& d) {
  ItemDrinkable::Describe(d);
  d("shakeSVG", shakeSVG)("isShake", isShake)("FillShake", &SwimmingPoolShakeCup::FillShake);
}

void SwimmingPoolShakeCup::ToggleIsShake(bool to) {
  isShake = to;
  if (liquidSVG) liquidSVG->SetEnabled(!to);
  if (shakeSVG) shakeSVG->SetEnabled(to);
}

void SwimmingPoolShakeCup::FillShake() {
  ToggleIsShake(true);
  // The colour comes from the drink already in the cup, so Fill has to come before FillShake.
  if (shakeSVG) shakeSVG->color = LiquidColor();
}

bool SwimmingPoolShakeCup::Fill(Color color, bool playSound) {
  ToggleIsShake(false);
  return ItemDrinkable::Fill(color, playSound);
}

bool SwimmingPoolShakeCup::Consume() {
  ToggleIsShake(false);
  return ItemDrinkable::Consume();
}

/// Restores a milkshake, which ItemDrinkable::Initialize replaces with juice.
void SwimmingPoolShakeCup::Initialize() {
  // Read before the base call, which changes the content. A cup that is marked as a milkshake but
  // empty starts as an ordinary one.
  const bool beginsWithShake = isShake && !IsEmpty();
  ItemDrinkable::Initialize();
  if (beginsWithShake) FillShake();
  else ToggleIsShake(false);
}

void SwimmingPoolShakeCup::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<ShakeCupSaveData>("a shake cup", *this, data);
  // The base class restores its part first, because FillShake reads LiquidColor.
  ItemDrinkable::ApplySaveData(data);
  if (record->IsShake) FillShake();
  else ToggleIsShake(false);
}

std::shared_ptr<SaveData> SwimmingPoolShakeCup::GetSaveData() {
  auto record = Extend<ShakeCupSaveData>(ItemDrinkable::GetSaveData());
  record->IsShake = isShake;
  return record;
}

}  // namespace QX::Vesk::Belvane
