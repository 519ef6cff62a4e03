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
  bool CanChangeColor = false;  ///< takes on the colour of the drink
  void Describe(Description& d);
};

/// What some drinks do to who drinks them: bubbles, hearts, snow. Of several entries of a type the first counts.
class ItemDrinkableSpecialEffectPlayer : public Component {
  DESCRIBED(ItemDrinkableSpecialEffectPlayer, Component, "QX.Vesk.Core.ItemDrinkableSpecialEffectPlayer")
 public:
  std::vector<DrinkableSpecialEffect> effects;

  void PlayEffect(DrinkSpecialEffectType type);
  void PlayEffect(DrinkSpecialEffectType type, Color color);
  void StopEffect(DrinkSpecialEffectType type);
  void StopEffects();

  static DrinkSpecialEffectType GetRandomType();                                   ///< `None` among them
  static DrinkSpecialEffectType GetRandomType(DrinkSpecialEffectType ignoreType);  ///< never `None`
  /// `None` is among them too, unless it is ignored, and when nothing else is left.
  static DrinkSpecialEffectType GetRandomType(const std::vector<DrinkSpecialEffectType>& ignoreTypes);

 private:
  const DrinkableSpecialEffect* Find(DrinkSpecialEffectType type) const;  // null without an effect to play
};

}  // namespace QX::Vesk::Core
