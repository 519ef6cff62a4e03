#include "game/core/pets/MealBeside.h"

#include <algorithm>
#include <cmath>
#include <iterator>
#include <vector>

#include "game/core/items/ActionAreaAttach.h"
#include "game/core/pets/ActionAreaPetMouth.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/ItemPetFoodBowl.h"
#include "game/core/pets/PetVisual.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core::MealBeside {
namespace {

constexpr Vec2 Reach{1.9f, 1.2f};    // largest distance between pet and bowl, in units
constexpr float SniffingTime = 0.7f;  // seconds before the pet eats, so that the child sees the full bowl

/// Returns the item whose areas hold `thing`, such as a pet carrier, or null.
ItemDraggable* BoxAround(const ItemDraggable& thing) {
  return thing.HoldingArea() ? dynamic_cast<ItemDraggable*>(thing.HoldingArea()->Owner()) : nullptr;
}

/// Returns all objects in the same area as `thing`, or in the same carrier or basket, `thing` included.
/// Returns nothing if `thing` is wrapped.
std::vector<SaveableObject*> Company(const ItemDraggable& thing) {
  if (thing.IsWrapped()) return {};
  std::vector<SaveableObject*> company;
  auto* ground = dynamic_cast<ActionAreaAttach*>(thing.HoldingArea());
  if (auto* box = BoxAround(thing))
    for (auto* part : box->GetSaveableAreas()) std::ranges::copy(part->PossessedObjects(), std::back_inserter(company));
  else if (ground) company = ground->PossessedObjects();
  return company;
}

/// Returns the object of this class that is nearest to `thing`, within reach and accepted by `suits`. Null if there is none.
template <class Kind>
Kind* Beside(ItemDraggable& thing, auto&& suits) {
  Kind* nearest = nullptr;
  float way = Reach.x;
  for (auto* object : Company(thing)) {
    auto* other = ThingAs<Kind>(object);
    if (!other || !suits(*other)) continue;
    const Vec2 apart = other->Position().XY() - thing.Position().XY();
    if (std::abs(apart.x) > way || std::abs(apart.y) > Reach.y) continue;
    way = std::abs(apart.x);
    nearest = other;
  }
  return nearest;
}

void Eat(ItemPet& pet, ItemPetFoodBowl& bowl) {
  if (std::ranges::count(Company(pet), &bowl)) pet.Mouth()->EatFrom(bowl);
}

}  // namespace

void LookFor(ItemPet& pet) {
  if (IsPlaceOpening()) return;
  InvokeHelper::Invoke([](ItemPet* guest) {
    if (auto* bowl = Beside<ItemPetFoodBowl>(*guest, [](auto& each) { return each.HasFood(); })) Eat(*guest, *bowl);
  }, &pet, SniffingTime);
}

void OfferToPet(ItemPetFoodBowl& bowl) {
  if (IsPlaceOpening()) return;
  InvokeHelper::Invoke([](ItemPetFoodBowl* offered) {
    if (!offered->HasFood()) return;
    if (auto* pet = Beside<ItemPet>(*offered, [](ItemPet& each) { return !each.PetVisual()->IsSleeping(); })) Eat(*pet, *offered);
  }, &bowl, SniffingTime);
}

}  // namespace QX::Vesk::Core::MealBeside
