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

/// A duck that swims up and down. Where food falls it comes at once, dips for it, and thanks for a full belly.
class ParkDuck : public Component {
  DESCRIBED(ParkDuck, Component, "QX.Vesk.Ostrel.ParkDuck")
 public:
  void ComeTo(float x);  ///< in the world; each step in which food falls
  void Quack();
  void Start() override;
  void Update() override;

 private:
  enum class Look { Swims, Eats, Quacks };
  void Show(Look look, float seconds);
  void Swim(float to, float speed);
  void Arrived(bool hungry);

  Ref<SceneObject> swims, eats, quacks;  ///< its looks
  Ref<EffectController> hearts;
  float left = -1, right = 1;            ///< where it swims, in its pond
  float speed = 0.6f;                    ///< units a second; three times as fast to food
  float home = 0, height = 0, food = 0;  // in its pond
  Look look = Look::Swims;
  double lookEnds = 0, restEnds = 0, hungryUntil = 0;
  int bites = 0;
};

/// Calls the ducks wherever duck food is held over the water.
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
