#pragma once
#include "engine/drawing/Animation.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/portals/SceneDoorBase.h"

namespace QX::Vesk::Quorra {

/// The cinema's swing door, which a state machine moves.
class CinemaSceneDoor : public SceneDoorBase {
  DESCRIBED(CinemaSceneDoor, SceneDoorBase, "QX.Vesk.Quorra.CinemaSceneDoor")
 public:
  Ref<Animator> anim;  ///< with the parameter "open"

  void Initialize() override;
  void ToggleDoorVisual(bool on) override;
  Routine Toggle();
};

}  // namespace QX::Vesk::Quorra
