#pragma once
#include "common/Prelude.h"
#include "common/touch/QXTouch.h"
#include "engine/objects/Ref.h"

namespace engine { class SceneObject; }

namespace QX::Vesk::Core {

class ItemDraggable;

/// Picks a thing up, carries it about and lets it go, for checks that can't wait for all of a real finger's steps.
class TestFinger {
 public:
  /// `grip`: the point by which it is held; null: its own place.
  explicit TestFinger(ItemDraggable& thing, SceneObject* grip = nullptr);
  /// Until the grip is there.
  void CarryTo(Vec2 goal);
  /// Until the middle of what is drawn of it is there.
  void CarryMiddleTo(Vec2 goal);
  /// As a child does: it holds the thing at its goal for a moment, in which arms reach and jugs tilt, and then lifts. To be
  /// called before each step of the game; false once it has let go.
  bool Rests();
  void LetGo();
  /// Brings the spot into the middle of the view, as far as the place goes.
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
  int rested = 0;  // steps
};

}  // namespace QX::Vesk::Core
