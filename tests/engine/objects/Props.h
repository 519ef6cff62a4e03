/*
 * Defines small described classes that tests fill from JSON, copy and write back. Each Describe
 * lists the fields and methods reachable by name; a member left out of it can't be set from a
 * file. RegisterProps makes the classes known to the Registry, which has to happen before a file
 * names one of them.
 */
#pragma once
#include <map>
#include <optional>

#include "engine/data/Asset.h"
#include "engine/math/Color.h"
#include "engine/objects/Component.h"
#include "engine/objects/Layers.h"
#include "engine/objects/Registry.h"
#include "engine/objects/WiredEvent.h"

namespace engine {

// Classes with fields of every kind, for tests of scenes, templates and copies.

enum class Fruit { Apple = 1, Pear = 10 };
// The argument serves only to pick the overload; its value is ignored.
inline const EnumInfo& EnumOf(Fruit) {
  static const EnumInfo info("Fruit", {{"Apple", 1}, {"Pear", 10}});
  return info;
}

struct Filling : Described {
  DESCRIBED(Filling, Described, "Test.Filling")
 public:
  float amount = 1;
};
inline void Filling::Describe(Description& d) { d("amount", amount); }
struct SweetFilling : Filling {
  DESCRIBED(SweetFilling, Filling, "Test.SweetFilling")
 public:
  Fruit fruit = Fruit::Apple;
};
inline void SweetFilling::Describe(Description& d) {
  // Without this call a SweetFilling in a file would lose "amount".
  Filling::Describe(d);
  d("fruit", fruit);
}

class Recipe : public DataAsset {
  DESCRIBED(Recipe, DataAsset, "Test.Recipe")
 public:
  int minutes = 0;
  std::shared_ptr<Recipe> next;
};
inline void Recipe::Describe(Description& d) { d("minutes", minutes)("next", next); }

class Lamp : public Component {
  DESCRIBED(Lamp, Component, "Test.Lamp")
 public:
  bool on = false;
  // Not in Describe, so a file that sets it gets an error; Say changes it.
  std::string said;
  void Toggle() { on = !on; }
  void Say(std::string text) { said = std::move(text); }
  void Set(bool to) { on = to; }
};
inline void Lamp::Describe(Description& d) {
  Component::Describe(d);
  d("on", on)("Toggle", &Lamp::Toggle)("Say", &Lamp::Say)("Set", &Lamp::Set);
}

class Box : public Component {
  DESCRIBED(Box, Component, "Test.Box")
 public:
  struct Slot {
    Vec2 at;
    Ref<SceneObject> holds;
    // The order matters, as a slot may also be written as a plain list: [[2, 2], "."] sets `at`,
    // then `holds`.
    void Describe(Description& d) { d("at", at)("holds", holds); }
  };
  int count = 3;
  float size = 1.5f;
  std::string label = "box";
  Vec3 corner;
  Quaternion lid;
  Color color;
  Fruit fruit = Fruit::Apple;
  LayerMask mask;
  Ref<Lamp> lamp;
  std::vector<Ref<Component>> parts;
  std::vector<Slot> slots;
  std::optional<int> price;
  std::map<Fruit, int> stock;
  std::map<int, std::string> floors;
  // A "type" in the file can choose a derived class, such as SweetFilling, for these pointers.
  std::shared_ptr<Filling> filling, sameFilling;
  std::shared_ptr<Recipe> recipe;
  WiredEvent<bool> onOpen;
  Event<> onCode;
  int runTime = 0;  // missing in Describe, so it isn't copied
};
inline void Box::Describe(Description& d) {
  Component::Describe(d);
  d("count", count)("size", size)("label", label)("corner", corner)("lid", lid)("color", color)("fruit", fruit);
  d("mask", mask)("lamp", lamp)("parts", parts)("slots", slots)("price", price)("stock", stock)("floors", floors);
  d("filling", filling)("sameFilling", sameFilling)("recipe", recipe)("onOpen", onOpen);
}

// The fixture in ScenesTest calls this in its constructor, so it runs again for each test there.
inline void RegisterProps() { Registry::Add<Filling, SweetFilling, Recipe, Lamp, Box>(); }

}  // namespace engine
