/*
 * Walks the tree of areas and things that an item carries, and visits the areas of a friend.
 * ThingsOn looks just one level down; CanBeUsedUp and NoteMoved call themselves for what it
 * returns and so reach the whole stack.
 */
#include "game/core/items/areas/HeldThings.h"

#include <algorithm>

#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {

std::vector<ItemDraggable*> ThingsOn(const ItemDraggable& item) {
  std::vector<ItemDraggable*> things;
  for (auto* area : item.GetSaveableAreas())
    for (auto* object : area->PossessedObjects())
      if (auto* thing = dynamic_cast<ItemDraggable*>(object)) things.push_back(thing);
  return things;
}

bool CanBeUsedUp(const ItemDraggable& item) {
  // One thing that may not disappear, however deep in the stack, keeps everything below it from
  // being used up. For an item that carries nothing, its own CanDestroy decides.
  return item.CanDestroy() && std::ranges::all_of(ThingsOn(item), [](auto* onTop) { return CanBeUsedUp(*onTop); });
}

void EachHoldingArea(Animal* animal, const std::function<void(ActionAreaAttach*, int flag)>& f) {
  if (!animal) return;
  if (auto* hand = animal->LeftHandArea()) f(hand, 4);
  if (auto* hand = animal->RightHandArea()) f(hand, 8);
  if (auto* head = animal->HatArea()) f(head, 1);
  // Monsters never wear glasses.
  if (auto* face = animal->GlassesArea(); face && !animal->IsSecretAnimal()) f(face, 2);
}

void NoteMoved(ItemDraggable& item) {
  // Raises the mark to at least 1 and leaves a higher one as it is.
  if (auto* one = item.AsAnimal()) one->SetCurrentUsage(std::max(one->CurrentUsage(), 1));
  for (auto* onTop : ThingsOn(item)) NoteMoved(*onTop);
}

void LetFall(ActionAreaAttach& area, ItemDraggable& item, float height, const AreaKinds& ignored) {
  area.InterruptAction(&item);
  // The item may have been disabled with the area. It must be enabled to be picked up again.
  item.ToggleObject(ObjectState::Active, true);
  item.TryToAttach(ignored, Vec2{item.Position().x, height}, true);
}

}  // namespace QX::Vesk::Core
