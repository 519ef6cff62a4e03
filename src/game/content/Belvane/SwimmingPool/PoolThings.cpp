#include "game/content/Belvane/SwimmingPool/PoolThings.h"

#include "game/core/items/RecordOf.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelUtils.h"

namespace QX::Vesk::Belvane {

// Milkshakes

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

void SwimmingPoolShakeCup::ToggleObject(ObjectState state, bool withChildren) {
  ItemDrinkable::ToggleObject(state, withChildren);
  if (state != ObjectState::InActiveAndHiding) ToggleIsShake(isShake);
}

void SwimmingPoolShakeCup::ApplySaveData(std::shared_ptr<SaveData> data) {
  const auto record = RecordOf<ShakeCupSaveData>("a shake cup", *this, data);
  ItemDrinkable::ApplySaveData(data);
  if (record->IsShake) FillShake();
  else ToggleIsShake(false);
}

std::shared_ptr<SaveData> SwimmingPoolShakeCup::GetSaveData() {
  auto record = std::make_shared<ShakeCupSaveData>(static_cast<DrinkableSaveData&>(*ItemDrinkable::GetSaveData()));
  record->IsShake = isShake;
  return record;
}

// Splashes

void BelvaneSplashEffect::Describe(Description& d) {
  Component::Describe(d);
  d("splash", splash)("poolSize", poolSize);
}

ParticleSystem* BelvaneSplashEffect::GetNewInstance() {
  return splash ? OstrelUtils::InstantiateParticle(*splash, &Owner()) : nullptr;
}

bool BelvaneSplashEffect::TryGetParticle(ParticleSystem*& particle) {
  std::erase_if(particlePool, [](auto& known) { return !known; });  // gone with what they were put on
  for (size_t i = 0; i < particlePool.size(); ++i) {
    particlePool.push_back(particlePool.front());
    particlePool.pop_front();
    particle = particlePool.back();
    if (!particle->IsPlaying()) return true;
  }
  particle = static_cast<int>(particlePool.size()) < poolSize ? GetNewInstance() : nullptr;
  if (particle) particlePool.push_back(particle);
  return particle;
}

void BelvaneSplashEffect::PlayEffect(Vec3 position, SceneObject* parent, int layer, int order) {
  ParticleSystem* particle = nullptr;
  if (!TryGetParticle(particle)) return;
  for (auto* part : particle->Owner().GetAllBelow<ParticleSystem>(Inactive::Include)) {
    part->sortingLayer.value = layer;
    part->sortingOrder = order;
  }
  particle->Owner().SetParent(parent);
  particle->Owner().SetPosition(position);
  particle->Play();
  PlaceSounds::Play("SwimmingPool_WaterSplash", Owner());
}

}  // namespace QX::Vesk::Belvane
