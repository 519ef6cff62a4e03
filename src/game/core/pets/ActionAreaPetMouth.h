#pragma once
#include "common/Prelude.h"
#include "game/core/pets/IDrinksFromBottle.h"
#include "game/core/items/ActionAreaSwap.h"
#include "game/core/items/FoodItemTypes.h"
#include "game/core/items/food/MealInMouth.h"

namespace QX::Vesk::Core {
class EffectController;
class ItemConsumable;
class ItemGeneralDrinkable;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Core {

class ItemPet;
class PetVisual;

/// A pet's mouth, while it is awake. It eats and drinks, also from a bowl or plate, which then falls down. Toys stay in it.
class ActionAreaPetMouth : public ActionAreaSwap, public IDrinksFromBottle {
  DESCRIBED(ActionAreaPetMouth, ActionAreaSwap, "QX.Vesk.Quorra.ActionAreaPetMouth")
 public:
  static constexpr const char* SOUNDNAME_EATING = "Eating";
  static constexpr const char* SOUNDNAME_DRINKING = "Drinking";

  Event<> OnPetAte;  ///< once a meal, however much that was

  ItemPet* ParentPet() const { return parentPet; }
  void NotifyPetAte() { OnPetAte(); }
  void Drink(Color color) override;
  /// A meal that stands before the pet; nothing is taken into the mouth.
  void EatFrom(ItemDraggable& bowl);
  void ForceDropItemInMouth();
  /// The way of an emptied bowl or cup.
  virtual Sequence GetFallDownTween(ItemDraggable* item);

  void Initialize() override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  bool WouldTake(ItemDraggable* item) override;
  bool IsMadeFor(const ItemDraggable&) const override { return true; }
  void OnActionInterrupted(ItemDraggable* item) override;
  Vec2 GetAnimalTargetPositionOffset(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;

 private:
  bool Likes(ItemDraggable* item) const;
  void ConsumeConsumables(ItemDraggable* item, ActionArea* holdingArea);
  void Eat(ItemConsumable* food);
  void DrinkUp(ItemGeneralDrinkable* drink);
  void OnScenePreparingSave();

  Ref<EffectController> eatEffect, drinkEffect;  ///< each may be left out
  Ref<PetVisual> petVisual;
  Ref<SceneObject> floorPoint;
  Ref<ItemPet> parentPet;
  std::vector<FoodItemTypes> drinkItemTypes{FoodItemTypes::Fruitjuice, FoodItemTypes::Sodacan, FoodItemTypes::Water,
                                            FoodItemTypes::Milk};  ///< food that sounds like a drink
  MealInMouth meal{*this};
};

}  // namespace QX::Vesk::Core
