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
  /// True for all things, or only for listed ones if the area filters by item id. False if the thing refuses this area, as a large
  /// balloon refuses a ladder.
  bool WouldTake(ItemDraggable* item) override;
  /// True if the friend's face is in front of this area, unless he just stands on the floor there and isn't held by the head.
  bool Invites(const Animal& animal) const override;
  Vec3 GetRederectPosition(Vec3 currentPosition) const;

 protected:
  Ref<SceneObject> redirectPoint;  ///< where things are dropped again; must be outside this area
  Mode mode = Mode::ToPoint;

 private:
  bool redirecting = false;  // true during the new drop, so that this area doesn't take the thing again
};

}  // namespace QX::Vesk::Core
