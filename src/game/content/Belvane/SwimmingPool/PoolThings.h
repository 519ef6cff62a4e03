/*
 * Declares a drinkable cup that shows its content either as a plain liquid or as a milkshake, and
 * the save record that keeps this choice.
 */
#pragma once
#include <memory>

#include "game/content/Prelude.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Belvane {

class ShakeCupSaveData : public DrinkableSaveData {
  DESCRIBED(ShakeCupSaveData, DrinkableSaveData, "QX.Vesk.Belvane.ShakeCupSaveData")
 public:
  bool IsShake = false;
};

/// A cup that can hold a milkshake or another drink.
class SwimmingPoolShakeCup : public ItemDrinkable {
  DESCRIBED(SwimmingPoolShakeCup, ItemDrinkable, "QX.Vesk.Belvane.SwimmingPoolShakeCup")
 public:
  bool IsShake() const { return isShake; }
  // Call this after Fill, which clears the milkshake state again.
  void FillShake();
  void ToggleIsShake(bool isShake);
  bool Fill(Color color, bool playSound) override;
  bool Consume() override;
  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  // Enabled only in the milkshake state; the base class's liquid picture is enabled otherwise.
  Ref<PictureRenderer> shakeSVG;
  bool isShake = false;
};

}  // namespace QX::Vesk::Belvane
