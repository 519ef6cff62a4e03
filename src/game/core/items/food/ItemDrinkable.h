#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/food/ItemGeneralDrinkable.h"

namespace QX::Vesk::Core {

class EffectController;

/// A cup that is empty or full of a coloured liquid. If `isConsumable` is false, it is a jug that never runs dry.
class ItemDrinkable : public ItemGeneralDrinkable {
  DESCRIBED(ItemDrinkable, ItemGeneralDrinkable, "QX.Vesk.Core.ItemDrinkable")
 public:
  bool IsConsumable() const override { return isConsumable; }
  Color LiquidColor() const override { return liquidColor; }
  bool IsEmpty() const override { return isEmpty; }
  bool Consume() override;
  bool Fill(Color c, bool playSound) override;
  bool IsCanFiilOther() const override { return isConsumable; }
  /// Tilts the thing a little more. Must be called in each step in which it pours, or it turns back.
  virtual void Rotate();

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void Update() override;

 protected:
  bool isConsumable = true;
  bool isEmpty = false;
  Ref<PictureRenderer> liquidSVG;
  Color liquidColor = White;
  Ref<SceneObject> rotateTransform;  ///< the part that tilts; null if nothing does
  Vec3 rotateEularAngle;             ///< rotation of the tilted part while it pours, in degrees
  DrinkSpecialEffectType defaultDrinkEffect = DrinkSpecialEffectType::None;
  Ref<EffectController> pourLiquidEffect;

 private:
  void ShowLiquid();
  void UpdatePouring();
  Vec3 targetEularAngle;
  bool isRotating = false;
  float rotatedFor = 0;  // seconds for which it has been pouring
};

}  // namespace QX::Vesk::Core
