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

/// A character's mouth. It takes what can be eaten or drunk, also from a plate or tray. Food shrinks away, a cup
/// is emptied, and whatever held them drops into a free hand.
class ActionAreaAnimalMouth : public ActionArea {
  DESCRIBED(ActionAreaAnimalMouth, ActionArea, "QX.Vesk.Core.ActionAreaAnimalMouth")
 public:
  static constexpr const char* SOUNDNAME_EATING = "Eating";
  static constexpr const char* SOUNDNAME_DRINKING = "Drinking";

  Animal* ParentAnimal() const { return parentAnimal; }
  Vec2 Lips() const;  ///< the area itself begins below them

  /// Whether it, or the first thing on it, is something to eat or drink.
  static bool ContainsConsumables(ItemDraggable* parent);
  /// Eats or drinks what the thing is and carries. `parentArea` holds it.
  void ConsumeConsumables(ItemDraggable* consumable, ActionArea* parentArea);
  /// For what is poured over the mouth; nothing while the last gulp still shows.
  void Drink(Color color);
  /// To be called as long as it is being brushed; ends by itself a second later.
  void ToggleToothBrushEffect(bool enabled);
  /// Unless the character sleeps. Above 0: back to normal after so many seconds.
  void ToggleAnimalFace(bool isHappy, float time);
  /// The way of an emptied plate or cup into a free hand, or to the feet.
  virtual Sequence GetFallDownTween(ItemDraggable* previousItemDraggable);

  void Initialize() override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool WouldTake(ItemDraggable* item) override;
  bool IsMadeFor(const ItemDraggable&) const override { return true; }
  bool Beckons() const override { return true; }
  void OnItemHovering(ItemDraggable* item) override;  ///< looks forward to what it may eat
  Sequence DoPlaceSequence(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  bool AcceptsStains() const override { return false; }

 protected:
  virtual bool Likes(ItemDraggable* item) const;  ///< a meal that is held to it

  Ref<Animal> parentAnimal;
  std::vector<Ref<ActionAreaAttach>> animalHandSlots;  ///< the first free one catches what falls
  Ref<EffectController> eatEffect, drinkEffect;        ///< each may be left out
  Ref<EffectController> toothBrushEffect;
  float fallDownDuration = 0.75f;
  Ref<ItemDrinkableSpecialEffectPlayer> drinkableEffect;  ///< may be left out
  std::vector<FoodItemTypes> drinkItemTypes{FoodItemTypes::Fruitjuice, FoodItemTypes::Sodacan, FoodItemTypes::Water,
                                            FoodItemTypes::Milk};  ///< food that sounds like a drink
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
