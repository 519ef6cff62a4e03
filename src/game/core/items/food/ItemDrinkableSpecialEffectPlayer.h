#pragma once
#include <vector>

#include "common/Prelude.h"
#include "engine/objects/Component.h"
#include "game/core/items/DrinkSpecialEffectType.h"

namespace QX::Vesk::Core {

class EffectController;

struct DrinkableSpecialEffect {
  DrinkSpecialEffectType Type = DrinkSpecialEffectType::None;
  Ref<EffectController> Effect;
  bool CanChangeColor = false;  ///< true if the effect gets the colour of the drink
  void Describe(Description& d);
};

/// Plays special effects on a friend who drinks, such as bubbles or hearts. Of several entries for a type, the first one counts.
class ItemDrinkableSpecialEffectPlayer : public Component {
  DESCRIBED(ItemDrinkableSpecialEffectPlayer, Component, "QX.Vesk.Core.ItemDrinkableSpecialEffectPlayer")
 public:
  std::vector<DrinkableSpecialEffect> effects;

  void PlayEffect(DrinkSpecialEffectType type);
  void PlayEffect(DrinkSpecialEffectType type, Color color);
  void StopEffect(DrinkSpecialEffectType type);
  void StopEffects();

  static DrinkSpecialEffectType GetRandomType();                                   ///< may return `None`
  static DrinkSpecialEffectType GetRandomType(DrinkSpecialEffectType ignoreType);  ///< never returns `None`
  /// Returns a random type that isn't in the list, possibly `None`. Returns `None` if no type is left.
  static DrinkSpecialEffectType GetRandomType(const std::vector<DrinkSpecialEffectType>& ignoreTypes);

 private:
  const DrinkableSpecialEffect* Find(DrinkSpecialEffectType type) const;  // returns null if the type has no effect to play
};

}  // namespace QX::Vesk::Core
