#pragma once
#include "engine/time/Routine.h"
#include "game/core/items/ActionArea.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/food/MealInMouth.h"
#include "game/core/world/AnimalFaceType.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class Animal;
class EffectController;
class ItemConsumable;
class ItemDrinkableSpecialEffectPlayer;
class ItemGeneralDrinkable;

/// The mouth of a friend. It takes food and drinks, also on a plate or tray. The plate or cup then falls into a free hand or to the
/// friend's feet.
class ActionAreaAnimalMouth : public ActionArea {
  DESCRIBED(ActionAreaAnimalMouth, ActionArea, "QX.Vesk.Core.ActionAreaAnimalMouth")
 public:
  static constexpr const char* SOUNDNAME_EATING = "Eating";
  static constexpr const char* SOUNDNAME_DRINKING = "Drinking";

  Animal* ParentAnimal() const { return parentAnimal; }
  Vec2 Lips() const;  ///< Returns the world position of the lips. The area's own position may be lower.

  /// True if the thing can be eaten or drunk, or if the first thing on it can.
  static bool ContainsConsumables(ItemDraggable* parent);
  /// Lets the friend eat or drink the thing and the meal on it. `parentArea` holds the thing.
  void ConsumeConsumables(ItemDraggable* consumable, ActionArea* parentArea);
  /// Called in each step in which a jug or bottle pours into the mouth. Does nothing while `drinkEffect` still plays.
  void Drink(Color color);
  /// Must be called with `true` in each step of brushing. The effect ends one second after the last call.
  void ToggleToothBrushEffect(bool enabled);
  /// Makes the friend look happy or normal for `time` seconds, unless she sleeps. With 0, the new face stays.
  void ToggleAnimalFace(bool isHappy, float time);
  /// Returns the movement of an emptied plate or cup to the friend's free hand or feet.
  virtual Sequence GetFallDownTween(ItemDraggable* previousItemDraggable);

  void Initialize() override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool WouldTake(ItemDraggable* item) override;
  bool IsMadeFor(const ItemDraggable&) const override { return true; }
  bool ReachesOrOpens() const override { return true; }
  void OnItemHovering(ItemDraggable* item) override;  ///< the friend smiles if she likes the thing
  Sequence DoPlaceSequence(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 protected:
  virtual bool Likes(ItemDraggable* item) const;  ///< true if the thing is, or contains, a meal for this mouth

  Ref<Animal> parentAnimal;
  std::vector<Ref<ActionAreaAttach>> animalHandSlots;  ///< a plate or cup falls into the first free hand
  /// All effects may be null.
  Ref<EffectController> eatEffect, drinkEffect;
  Ref<EffectController> toothBrushEffect;
  float fallDownDuration = 0.75f;
  Ref<ItemDrinkableSpecialEffectPlayer> drinkableEffect;
  std::vector<FoodItemTypes> drinkItemTypes{FoodItemTypes::Fruitjuice, FoodItemTypes::Sodacan, FoodItemTypes::Water,
                                            FoodItemTypes::Milk};  ///< kinds of food for which the drinking sound is played
  MealInMouth meal{*this};

 private:
  void DoEatAction(ItemConsumable* item);
  void DoDrinkAction(ItemGeneralDrinkable* drinkable);
  Routine Chew();
  void OnFaceChanged(AnimalFaceType face);
  void OnScenePreparingSave();

  RoutineHandle eatCoroutine, toothpasteCoroutine;
  int eatingSoundID = -1;
};

}  // namespace QX::Vesk::Core
