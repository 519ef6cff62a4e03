#pragma once
#include "../ShopTest.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/items/ItemSoundManager.h"

namespace QX::Vesk::Quorra {

/// Opens the pet store for each test, and adds new goods and pets there.
struct PetGoodsTest : ShopTest {
  static constexpr int PetStore = 20500, ToyStore = 20300;

  void SetUp() override {
    Restart("Quorra");
    Go(PetStore);
  }
  template <class T> T* New(const char* name, Vec2 at) {
    auto* thing = Make<T>(std::string("GameItems/Quorra/PetStore/") + name);
    Drop(thing, at);
    return thing;
  }
  ItemPet* NewPet(Vec2 at) {
    auto* pet = New<ItemPet>("Pet", at);
    pet->ApplySaveData(pet->GetSaveData());  // only this prepares the pet's poops
    return pet;
  }
  static ActionAreaAttach* Area(const std::string& path) { return Find<ActionAreaAttach>("/PetStore/Floor" + path); }
  static ActionAreaAttach* Inside(SaveableObject* thing) { return thing->GetSaveableAreas().front(); }
  static bool Heard(const char* sound) { return ItemSoundManager::Instance()->IsSoundPlaying(sound); }
};

}  // namespace QX::Vesk::Quorra
