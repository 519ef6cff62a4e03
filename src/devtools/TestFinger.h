#pragma once
#include "common/touch/QXTouch.h"
#include "engine/objects/Ref.h"

namespace QX::Vesk::Core {

class ItemDraggable;

/// Picks a thing up, carries it about and lets it go, for checks that can't wait for a real finger's steps.
class TestFinger {
 public:
  /// `grip`: the point by which it is held; null: its own place.
  explicit TestFinger(ItemDraggable& thing, SceneObject* grip = nullptr);
  /// Until the grip is there.
  void CarryTo(Vec2 goal);
  void LetGo();
  /// Brings the spot into the middle of the view, as far as the place goes.
  static void LookAt(Vec2 spot);

 private:
  void Step(Vec2 by);
  Ref<ItemDraggable> thing;
  Ref<SceneObject> grip;
  QXTouch touch;
};

}  // namespace QX::Vesk::Core
