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

/// Food. It can become any kind of the cookbook, FoodManager. Another food dropped on it may turn both into a
/// dish: it then lies hidden within this one. Eaten food is only away for a while, and comes back to its home.
class ItemConsumable : public ItemDraggable, public ILiesBeside {
  DESCRIBED(ItemConsumable, ItemDraggable, "QX.Vesk.Core.ItemConsumable")
 public:
  OnItemConsumableInited OnInited;  ///< the place is open and the food has its touch box

  FoodItemTypes FoodType() const { return foodType; }
  void SetFoodType(FoodItemTypes type) { foodType = type; }      ///< to be seen after UpdateVisual
  int FoodSVGIndex() const { return foodSVGIndex; }              ///< which look of its kind
  void SetFoodSVGIndex(int index) { foodSVGIndex = index; }      ///< to be seen after UpdateVisual
  Color FoodColor() const { return foodColor; }                  ///< of its stains
  void SetFoodColor(Color color) { foodColor = color; }
  Vec2 PictureSize() const;

  virtual bool CanConsume() const { return true; }
  /// Another food was put into this one; `forced`: by a save, so without a fuss.
  virtual void OnItemAdded(ItemConsumable* item, bool forced);
  /// Let go on another food, it has made a dish with a stock: one of the two is that dish, and both stay.
  void MakeDishBeside() { madeDishAt = Time::Now(); }
  bool LiesBeside() const override { return madeDishAt == Time::Now(); }
  virtual void UpdateVisual();
  /// Fits the touch box and its areas to a picture of that size.
  virtual void UpdateColliders(Vec2 svgSize);

  /// Shrinks away in a mouth and is eaten, which `eaten` hears of. Whatever holds it must have let go of it.
  Tween ShrinkAway(std::function<void()> eaten);
  /// Eaten, with all that lies on it. Whatever holds it must have let go of it.
  void Consume();
  void CreateBlot();
  /// Over a flame an egg becomes a fried one. Most food only browns.
  void Fry();

  void Initialize() override;
  void ApplySaveData(std::shared_ptr<SaveData> data) override;
  std::shared_ptr<SaveData> GetSaveData() override;
  std::optional<FoodItemTypes> KindOfFood() const override { return foodType; }

 protected:
  FoodItemTypes foodType{};
  int foodSVGIndex = 0;
  Ref<PictureRenderer> visual;
  Ref<ActionAreaCombineFood> combinationHolder;  ///< where the other half of a dish is; found among its areas

 private:
  void DoConsumeAction(ItemDraggable* item, ActionAreaAttach* attachedArea);
  void SetToOrphanItem(ActionAreaAttach* area, ItemDraggable* item);
  void TryListenToCombineAction();
  void SparkleAsNew();
  void OnSceneInit();
  Color foodColor = White;
  double madeDishAt = -1;
};

/// Areas tell cannon balls from food by their class.
class ItemCannonConsumable : public ItemConsumable {
  NAMED(ItemCannonConsumable, ItemConsumable, "QX.Vesk.Core.ItemCannonConsumable")
};

}  // namespace QX::Vesk::Core
