#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "game/core/items/food/ItemGeneralDrinkable.h"

namespace QX::Vesk::Core {

class EffectController;

/// A cup, full of some colour or empty; or, when it isn't consumable, a jug or bottle that never runs dry. While
/// a fill area asks it to pour, it tilts.
class ItemDrinkable : public ItemGeneralDrinkable {
  DESCRIBED(ItemDrinkable, ItemGeneralDrinkable, "QX.Vesk.Core.ItemDrinkable")
 public:
  bool IsConsumable() const override { return isConsumable; }
  Color LiquidColor() const override { return liquidColor; }
  bool IsEmpty() const override { return isEmpty; }
  bool Consume() override;
  bool Fill(Color c, bool playSound) override;
  bool IsCanFiilOther() const override { return isConsumable; }
  /// Tilts it a little more. To be called in every step in which it pours; afterwards it swings back.
  virtual void Rotate();

  void Initialize() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  void OnWrapEffectToggled(bool wrapped, bool bySaveData) override;
  void Update() override;

 protected:
  bool isConsumable = true;
  bool isEmpty = false;
  Ref<PictureRenderer> liquidSVG;
  Color liquidColor = White;
  Ref<SceneObject> rotateTransform;  ///< what tilts; empty: nothing does
  Vec3 rotateEularAngle;             ///< the full tilt, in degrees
  DrinkSpecialEffectType defaultDrinkEffect = DrinkSpecialEffectType::None;
  Ref<EffectController> pourLiquidEffect;

 private:
  void ShowLiquid();
  void UpdatePouring();
  Vec3 targetEularAngle;
  bool isRotating = false;
  float rotatedFor = 0;  // seconds
};

}  // namespace QX::Vesk::Core
