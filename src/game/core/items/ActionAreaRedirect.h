#pragma once
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

/// An area that holds nothing. A thing that is dropped here is immediately dropped again at another point, such as the top of a
/// ladder.
class ActionAreaRedirect : public ActionArea {
  DESCRIBED(ActionAreaRedirect, ActionArea, "QX.Vesk.Core.ActionAreaRedirect")
 public:
  enum class Mode {
    ToPoint = 0,
    ChangeX = 1,  ///< only moves the thing sideways
    ChangeY = 2,  ///< only moves the thing up or down
  };
  friend const EnumInfo& EnumOf(Mode);

  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  /// True if the item's id is allowed and the item accepts this area: a large balloon refuses a ladder. Size and class don't
  /// matter.
  bool WouldTake(ItemDraggable* item) override;
  /// True if the friend's face is in front of this area. If his feet are clearly below the ladder, a finger must also hold his head.
  bool Invites(const Animal& animal) const override;
  Vec3 GetRederectPosition(Vec3 currentPosition) const;

 protected:
  Ref<SceneObject> redirectPoint;  ///< where things are dropped again; must be outside this area
  Mode mode = Mode::ToPoint;

 private:
  bool redirecting = false;  // true while this area drops a thing elsewhere, so that it doesn't take the thing again
};

}  // namespace QX::Vesk::Core
