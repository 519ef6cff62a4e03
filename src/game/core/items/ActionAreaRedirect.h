#pragma once
#include "game/core/items/ActionArea.h"

namespace QX::Vesk::Core {

/// Takes nothing itself: a thing dropped here is dropped anew somewhere else.
class ActionAreaRedirect : public ActionArea {
  DESCRIBED(ActionAreaRedirect, ActionArea, "QX.Vesk.Core.ActionAreaRedirect")
 public:
  enum class Mode {
    ToPoint = 0,
    ChangeX = 1,  ///< keeps the height
    ChangeY = 2,  ///< straight up or down
  };
  friend const EnumInfo& EnumOf(Mode);

  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  /// Whatever there is, or only what its list names. No balloon climbs a ladder.
  bool WouldTake(ItemDraggable* item) override;
  /// Who is held with the face before a ladder climbs it, though the feet may stand on the ground.
  bool Invites(const Animal& animal) const override;
  Vec3 GetRederectPosition(Vec3 currentPosition) const;

 protected:
  Ref<SceneObject> redirectPoint;  ///< outside the area
  Mode mode = Mode::ToPoint;

 private:
  bool redirecting = false;  // the new drop may come by here again
};

}  // namespace QX::Vesk::Core
