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

/// The mouth of a pet. While the pet is awake, it eats and drinks what is put here, and holds toys. After a meal, the bowl, plate
/// or cup falls to the floor.
class ActionAreaPetMouth : public ActionAreaSwap, public IDrinksFromBottle {
  DESCRIBED(ActionAreaPetMouth, ActionAreaSwap, "QX.Vesk.Quorra.ActionAreaPetMouth")
 public:
  static constexpr const char* SOUNDNAME_EATING = "Eating";
  static constexpr const char* SOUNDNAME_DRINKING = "Drinking";

  Event<> OnPetAte;  ///< raised once for each meal, however much the pet has eaten

  ItemPet* ParentPet() const { return parentPet; }
  void NotifyPetAte() { OnPetAte(); }
  void Drink(Color color) override;
  /// Lets the pet eat from a bowl that stands beside it. The bowl isn't moved to the mouth.
  void EatFrom(ItemDraggable& bowl);
  void ForceDropItemInMouth();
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

  Ref<EffectController> eatEffect, drinkEffect;  ///< either may be null
  Ref<PetVisual> petVisual;
  Ref<SceneObject> floorPoint;
  Ref<ItemPet> parentPet;
  std::vector<FoodItemTypes> drinkItemTypes{FoodItemTypes::Fruitjuice, FoodItemTypes::Sodacan, FoodItemTypes::Water,
                                            FoodItemTypes::Milk};  ///< kinds of food for which the drinking sound is played
  MealInMouth meal{*this};
};

}  // namespace QX::Vesk::Core
