/*
 * Gives the tests of props a place whose sounds can be checked, and builds props from JSON that
 * are initialised and have lived through one step.
 */
#pragma once
#include "../../items/ItemTest.h"
#include "common/sound/SoundPlayer.h"

namespace QX::Vesk::Core {

/// A small place with the sounds of furniture.
struct PropsTest : ItemTest {
  PropsTest() {
    auto* object = stage.AddJson(R"({"name": "Sounds", "SoundPlayer": {"soundLists": ["Props"]},
                                     "children": [{"template": "places/PropSounds"}]})");
    // Heard asks this player, so it must be set before a test listens.
    place->soundPlayer = object->Get<SoundPlayer>();
  }
  bool Heard(const std::string& sound) const { return place->soundPlayer->IsSoundPlaying(sound); }
  template <class T> T* Prop(const std::string& json) {
    auto* prop = stage.AddJson(json)->Get<T>();
    prop->Initialize();
    stage.Step();
    return prop;
  }
};

}  // namespace QX::Vesk::Core
