/*
 * Finds the entry for a drink's special effect and starts or stops its controller, and also picks
 * random types. Playing or stopping by type goes through Find, so a type that has no usable entry
 * is silently skipped. The random pickers are static and don't look at the entries, so a picked
 * type may have nothing to play.
 */
#include "game/core/items/food/ItemDrinkableSpecialEffectPlayer.h"

#include <algorithm>

#include "engine/math/Random.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {

using Type = DrinkSpecialEffectType;

void DrinkableSpecialEffect::Describe(Description& d) { d("Type", Type)("Effect", Effect)("CanChangeColor", CanChangeColor); }

void ItemDrinkableSpecialEffectPlayer::Describe(Description& d) {
  Component::Describe(d);
  d("effects", effects);
}

// The first entry of the type decides: if its Effect is null, a later entry of the same type isn't
// tried. The returned pointer points into `effects` and is only valid until that list changes.
const DrinkableSpecialEffect* ItemDrinkableSpecialEffectPlayer::Find(Type type) const {
  const auto found = std::ranges::find(effects, type, &DrinkableSpecialEffect::Type);
  return found == effects.end() || !found->Effect ? nullptr : &*found;
}

void ItemDrinkableSpecialEffectPlayer::PlayEffect(Type type) {
  if (auto* entry = Find(type)) entry->Effect->Play(0);
}

void ItemDrinkableSpecialEffectPlayer::PlayEffect(Type type, Color color) {
  auto* entry = Find(type);
  if (entry && entry->CanChangeColor) entry->Effect->Play(color, 0);
  else if (entry) entry->Effect->Play(0);
}

void ItemDrinkableSpecialEffectPlayer::StopEffect(Type type) {
  if (auto* entry = Find(type)) entry->Effect->Stop();
}

// Goes over all entries instead of using Find, so that a later entry of the same type is stopped
// too.
void ItemDrinkableSpecialEffectPlayer::StopEffects() {
  for (auto& entry : effects)
    if (entry.Effect && entry.Effect->IsPlaying()) entry.Effect->Stop();
}

Type ItemDrinkableSpecialEffectPlayer::GetRandomType() { return GetRandomType(std::vector<Type>{}); }

// With Heart to ignore, Bubble, Fireworks and Snow are left. With None, all four visible effects
// are left.
Type ItemDrinkableSpecialEffectPlayer::GetRandomType(Type ignoreType) { return GetRandomType({ignoreType, Type::None}); }

Type ItemDrinkableSpecialEffectPlayer::GetRandomType(const std::vector<Type>& ignoreTypes) {
  std::vector<Type> left{Type::Bubble, Type::Fireworks, Type::Heart, Type::Snow, Type::None};
  std::erase_if(left, [&](Type type) { return std::ranges::count(ignoreTypes, type); });
  return left.empty() ? Type::None : left[Random::Range(0, static_cast<int>(left.size()))];
}

}  // namespace QX::Vesk::Core
