#pragma once
#include "engine/math/Color.h"
#include "game/content/Ostrel/Shared/OstrelHouse1DumpItem.h"

namespace QX::Vesk::Quorra {

/// What else than a character's mouth can drink from a bottle that is held over it: the mouth of a pet.
struct IDrinksFromBottle {
  virtual ~IDrinksFromBottle() = default;
  virtual void Drink(Color color) = 0;  ///< each step; nothing while the last gulp still shows
};

/// Held over a mouth, it gives to drink. It never runs dry.
class ItemDrinkableBottle : public Ostrel::OstrelHouse1DumpItem {
  DESCRIBED(ItemDrinkableBottle, Ostrel::OstrelHouse1DumpItem, "QX.Vesk.Quorra.ItemDrinkableBottle")
 public:
  void OnHoveringOverArea(ActionArea* area) override;

 private:
  Color color = White;
};

}  // namespace QX::Vesk::Quorra
