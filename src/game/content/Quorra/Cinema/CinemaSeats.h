#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

/// A seat that a tap folds up and down, unless somebody sits on it. What is named "open" belongs to the folded seat:
/// the way to the row is free.
class CinemaToggleSeats : public Component, public IInitializeable {
  DESCRIBED(CinemaToggleSeats, Component, "QX.Vesk.Quorra.CinemaToggleSeats")
 public:
  static constexpr const char* openSound = "General_Door_Plastic_Swing_Open";
  static constexpr const char* closeSound = "General_Door_Plastic_Swing_Close";
  Ref<SceneObject> openCollider, closedCollider;
  Ref<OstrelSVGAnimator> openAnimation, closedAnimation;
  Ref<ActionAreaAttach> areaToDisable;  ///< its slot; may be missing

  void Initialize() override;
  void Toggle();
  void SetClose(bool close);
  void CheckSeatContent();              ///< empty seats are folded
  bool isClosed() const { return isClose; }
  void OnDoorAnimationComplete(OstrelSVGAnimator* animator);

 private:
  bool isClose = true, isBusy = false;
};

/// Who is put on a folded seat unfolds it, and it can't be tapped until they get up.
class CinemaSeatArea : public ActionAreaAttachSlot {
  DESCRIBED(CinemaSeatArea, ActionAreaAttachSlot, "QX.Vesk.Quorra.CinemaSeatArea")
 public:
  Ref<CinemaToggleSeats> doorLogic;
  Ref<SceneObject> inputOpened, inputClosed;
  Ref<Collider2D> inputOpenCollider;

  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;

 private:
  Routine PauseInput();
};

}  // namespace QX::Vesk::Quorra
