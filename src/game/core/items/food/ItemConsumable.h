#pragma once
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/WiredEvent.h"
#include "engine/time/Time.h"
#include "game/core/items/ILiesBeside.h"
#include "game/core/items/ItemDraggable.h"

namespace QX::Vesk::Core {

class ActionAreaAttach;
class ActionAreaCombineFood;
class ItemConsumable;

using OnItemConsumableInited = WiredEvent<ItemConsumable*>;

/// Food. FoodManager lists its kinds and pictures. Another food that is dropped on it may turn it into a dish, and is then hidden
/// inside. Eaten food reappears later.
class ItemConsumable : public ItemDraggable, public ILiesBeside {
  DESCRIBED(ItemConsumable, ItemDraggable, "QX.Vesk.Core.ItemConsumable")
 public:
  OnItemConsumableInited OnInited;  ///< raised when the place has opened, after the food's touch box was set

  FoodItemTypes FoodType() const { return foodType; }
  void SetFoodType(FoodItemTypes type) { foodType = type; }      ///< the change is only visible after UpdateVisual()
  int FoodSVGIndex() const { return foodSVGIndex; }              ///< index among the looks of this kind of food
  void SetFoodSVGIndex(int index) { foodSVGIndex = index; }      ///< the change is only visible after UpdateVisual()
  Color FoodColor() const { return foodColor; }                  ///< colour of the food's stains and crumbs
  void SetFoodColor(Color color) { foodColor = color; }
  Vec2 PictureSize() const;

  virtual bool CanConsume() const { return true; }
  /// Called when another food was added to make a dish. `forced` is true while a save is loaded: nothing sounds or sparkles then.
  virtual void OnItemAdded(ItemConsumable* item, bool forced);
  /// Called when a dish was made from a stock, such as a basket of bread. Makes MustNotHideOthers() true in this step, so that the
  /// dropped food comes to rest beside the other one.
  void NoteDishMade() { madeDishAt = Time::Now(); }
  bool MustNotHideOthers() const override { return madeDishAt == Time::Now(); }
  virtual void UpdateVisual();
  /// Fits the touch box and the areas to a picture of `svgSize`, in units.
  virtual void UpdateColliders(Vec2 svgSize);

  /// Returns a tween that shrinks the food, consumes it and calls `eaten`. The food must have left its area.
  Tween ShrinkAway(std::function<void()> eaten);
  /// Removes the eaten food, with everything on it. The food must have left its area.
  void Consume();
  void CreateBlot();
  /// Called when the food has cooked for a while. Shows its fried look, such as a fried egg, if it has one.
  void Fry();

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  std::optional<FoodItemTypes> KindOfFood() const override { return foodType; }

 protected:
  FoodItemTypes foodType{};
  int foodSVGIndex = 0;
  Ref<PictureRenderer> visual;
  Ref<ActionAreaCombineFood> combinationHolder;  ///< the area for the second food of a dish; null if there is none

 private:
  void DoConsumeAction(ItemDraggable* item, ActionAreaAttach* attachedArea);
  void SetToOrphanItem(ActionAreaAttach* area, ItemDraggable* item);
  void TryListenToCombineAction();
  void SparkleAsNew();
  void OnSceneInit();
  Color foodColor = White;
  double madeDishAt = -1;
};

/// Not used: cannon balls are of the class ItemConsumable.
class ItemCannonConsumable : public ItemConsumable {
  NAMED(ItemCannonConsumable, ItemConsumable, "QX.Vesk.Core.ItemCannonConsumable")
};

}  // namespace QX::Vesk::Core
