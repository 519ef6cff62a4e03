#pragma once
#include "common/Prelude.h"
#include "common/touch/QXTouch.h"
#include "engine/objects/Ref.h"

namespace engine { class SceneObject; }

namespace QX::Vesk::Core {

class ItemDraggable;

/// Simulates a finger that carries and drops a thing, with far fewer steps than a real one.
class TestFinger {
 public:
  /// `grip`: the object that CarryTo moves to the goal, such as a friend's eyes; null: the thing itself.
  explicit TestFinger(ItemDraggable& thing, SceneObject* grip = nullptr);
  /// Carries the thing until its grip is at the goal.
  void CarryTo(Vec2 goal);
  /// Carries the thing until the middle of its pictures is at the goal.
  void CarryMiddleTo(Vec2 goal);
  /// Holds the thing still for a moment, so that arms can reach for it, and then drops it. Call this before each step of the game
  /// until it returns false.
  bool Rests();
  void LetGo();
  /// Moves the view to the spot immediately, as far as the place's edges allow.
  static void LookAt(Vec2 spot);

 private:
  void Step(Vec2 by);
  void Aim();
  void WaitForThing();
  Ref<ItemDraggable> thing;
  Ref<SceneObject> grip;
  QXTouch touch;
  Vec2 goal;
  bool isByMiddle = false;
  int rested = 0;  // steps that the finger has rested
};

}  // namespace QX::Vesk::Core
