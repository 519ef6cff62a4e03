#pragma once
#include "../items/ItemTest.h"
#include "engine/objects/Template.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaGlasses.h"
#include "game/core/items/ActionAreaHat.h"
#include "game/core/items/ActionAreaWear.h"
#include "game/core/items/ItemWearable.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Core {

/// A floor for tests with friends and things from the game's templates.
struct CharacterTest : ItemTest {
  CharacterTest() { floor = Area("Floor", {0, -4}, {20, 1}); }

  template <class T = Animal> T* Make(const std::string& name, Vec2 at) {
    const auto original = Resources::Load<Template>(name);
    SceneObject* object = Copy(*original);
    object->SetPosition(at);
    auto* thing = object->Get<T>();
    thing->Initialize();
    return thing;
  }
  /// Creates a friend who stands on the floor.
  Animal* Character(const std::string& name, float x) {
    auto* animal = Make("characters/" + name, {x, -4});
    EXPECT_TRUE(floor->ForceTriggerAction(animal));
    return animal;
  }
  /// Carries a thing to `to` and drops it. The finger holds it `grip` units above its origin.
  void Carry(ItemDraggable* thing, Vec2 to, float grip = 0.2f) { Drag(thing->Position().XY() + Vec2{0, grip}, to); }
  static AnimalFaceType Face(const Animal* animal) { return animal->AnimalVisual()->GetAnimalFaceType(); }

  ActionAreaAttach* floor;
};

}  // namespace QX::Vesk::Core
