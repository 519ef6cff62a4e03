#pragma once
#include <deque>
#include <memory>

#include "engine/drawing/Particles.h"
#include "engine/objects/Template.h"
#include "game/content/Prelude.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/scenes/save/ItemRecords.h"

namespace QX::Vesk::Belvane {

class ShakeCupSaveData : public DrinkableSaveData {
  DESCRIBED(ShakeCupSaveData, DrinkableSaveData, "QX.Vesk.Belvane.ShakeCupSaveData")
 public:
  bool IsShake = false;
  ShakeCupSaveData() = default;
  explicit ShakeCupSaveData(const DrinkableSaveData& drink) : DrinkableSaveData(drink) {}
};

/// A cup that may hold a milkshake, until somebody drinks it or pours something else in.
class SwimmingPoolShakeCup : public ItemDrinkable {
  DESCRIBED(SwimmingPoolShakeCup, ItemDrinkable, "QX.Vesk.Belvane.SwimmingPoolShakeCup")
 public:
  bool IsShake() const { return isShake; }
  void FillShake();
  void ToggleIsShake(bool isShake);
  bool Fill(Color color, bool playSound) override;
  bool Consume() override;
  void ToggleObject(ObjectState state, bool withChildren) override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;

 private:
  Ref<PictureRenderer> shakeSVG;
  bool isShake = false;
};

/// Splashes for a whole pool, a few at a time.
class BelvaneSplashEffect : public Component {
  DESCRIBED(BelvaneSplashEffect, Component, "QX.Vesk.Belvane.BelvaneSplashEffect")
 public:
  std::shared_ptr<Template> splash;
  int poolSize = 5;
  void PlayEffect(Vec3 position, SceneObject* parent, int layer, int order);
  bool TryGetParticle(ParticleSystem*& particle);
  ParticleSystem* GetNewInstance();

 private:
  std::deque<Ref<ParticleSystem>> particlePool;
};

}  // namespace QX::Vesk::Belvane
