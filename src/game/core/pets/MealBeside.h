#pragma once

namespace QX::Vesk::Core {

class ItemPet;
class ItemPetFoodBowl;

/// Lets a pet eat from a full bowl that stands beside it. Call LookFor when a pet has been put down, and OfferToPet when a bowl has
/// been put down or filled. Nothing is eaten while a place opens.
namespace MealBeside {

void LookFor(ItemPet& pet);
void OfferToPet(ItemPetFoodBowl& bowl);

}  // namespace MealBeside
}  // namespace QX::Vesk::Core
