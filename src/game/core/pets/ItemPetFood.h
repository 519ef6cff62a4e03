#pragma once
#include "common/Prelude.h"
#include "game/core/items/food/ItemConsumable.h"

namespace QX::Vesk::Core {

/// A tin or bag of pet food. A tap opens it, but pets also eat it unopened.
class ItemPetFood : public ItemConsumable {
  NAMED(ItemPetFood, ItemConsumable, "QX.Vesk.Quorra.ItemPetFood")
 public:
  bool IsPetFoodWrapped() const;
  void TogglePetFoodWrap(bool wrapped);
  void AnswerTap() override;

 private:
  void PlayOpeningSound();
};

}  // namespace QX::Vesk::Core
