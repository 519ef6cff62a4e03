#include "game/core/items/food/ItemJug.h"

#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/tools/Somebody.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {
namespace {

constexpr float ToTheLips = 1;

/// The areas of who sleeps are off, so that nothing is put into his mouth.
ActionAreaAnimalMouth* SleepersMouthAt(Vec2 point) {
  auto* who = SomebodyAt(point);
  auto* friendThere = who ? who->AsAnimal() : nullptr;
  const auto* look = friendThere ? friendThere->AnimalVisual() : nullptr;
  if (!look || look->GetAnimalFaceType() != AnimalFaceType::Sleeping) return nullptr;
  auto* mouth = who->Owner().GetBelow<ActionAreaAnimalMouth>(Inactive::Include);
  return mouth && Distance(mouth->Position().XY(), point) < ToTheLips ? mouth : nullptr;
}

}  // namespace

void ItemJug::PourInto(ActionAreaAnimalMouth& mouth) {
  if (IsEmpty()) return;
  Rotate();
  mouth.Drink(LiquidColor());
}

void ItemJug::OnHoveringOverArea(ActionArea* area) {
  ItemDrinkable::OnHoveringOverArea(area);
  if (auto* mouth = dynamic_cast<ActionAreaAnimalMouth*>(area)) PourInto(*mouth);
}

void ItemJug::HandleOnDraggingSpecificActions() {
  ItemDrinkable::HandleOnDraggingSpecificActions();
  if (IsWrapped()) return;
  const Vec2 foot = Position().XY(), middle = foot + (effectManager ? effectManager->ItemBounds().Center().XY() : Vec2{});
  for (const Vec2 spot : {middle, foot})
    if (auto* mouth = SleepersMouthAt(spot)) return PourInto(*mouth);
}

}  // namespace QX::Vesk::Core
