#pragma once

namespace QX::Vesk::Core {

class ItemPet;
class ItemPetFoodBowl;

/// A pet eats by itself from the full bowl that stands beside it, whichever of the two a child has put there last. What lies
/// there as a place opens waits.
namespace MealBeside {

void LookFor(ItemPet& pet);
void OfferTo(ItemPetFoodBowl& bowl);

}  // namespace MealBeside
}  // namespace QX::Vesk::Core
