#pragma once
#include "engine/drawing/Animation.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/portals/SceneDoorBase.h"

namespace QX::Vesk::Quorra {

/// The cinema's swing door, which an Animator opens and shuts.
class CinemaSceneDoor : public SceneDoorBase {
  DESCRIBED(CinemaSceneDoor, SceneDoorBase, "QX.Vesk.Quorra.CinemaSceneDoor")
 public:
  Ref<Animator> anim;  ///< its parameter "open" opens and shuts the door

  void Initialize() override;
  void ToggleDoorVisual(bool on) override;
  Routine Toggle();
};

}  // namespace QX::Vesk::Quorra
