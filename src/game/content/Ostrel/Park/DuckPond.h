#pragma once
#include <vector>

#include "engine/objects/Component.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core {
class ActionAreaAttach;
class EffectController;
class ItemDraggable;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Ostrel {

/// A duck that swims to and fro. It hurries to falling food and eats. When it is full, it quacks and shows hearts.
class ParkDuck : public Component {
  DESCRIBED(ParkDuck, Component, "QX.Vesk.Ostrel.ParkDuck")
 public:
  /// Sends the duck to food at `x` in the world. Call this in each step in which food falls.
  void ComeTo(float x);
  void Quack();
  void Start() override;
  void Update() override;

 private:
  enum class Look { Swims, Eats, Quacks };
  void Show(Look look, float seconds);
  void Swim(float to, float speed);
  void Arrived(bool hungry);

  Ref<SceneObject> swims, eats, quacks;  ///< pictures of the duck; one is visible
  Ref<EffectController> hearts;
  float left = -1, right = 1;            ///< the duck's leftmost and rightmost x, relative to the pond
  float speed = 0.6f;                    ///< units per second
  // Relative to the pond. `home`: x of the next goal without food. `height`: usual y. `food`: x of the food.
  float home = 0, height = 0, food = 0;
  Look look = Look::Swims;
  double lookEnds = 0, restEnds = 0, hungryUntil = 0;
  int bites = 0;
};

/// Calls the ducks while duck food is held over the water.
class DuckPond : public Component, public IInitializeable {
  DESCRIBED(DuckPond, Component, "QX.Vesk.Ostrel.DuckPond")
 public:
  void Initialize() override;
  void OnItemHovering(ItemDraggable* item);

 private:
  Ref<ActionAreaAttach> water;
  std::vector<Ref<ParkDuck>> ducks;
};

}  // namespace QX::Vesk::Ostrel
