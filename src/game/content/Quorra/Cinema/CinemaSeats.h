#pragma once
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }

namespace QX::Vesk::Quorra {

/// A seat that a tap folds or unfolds if nobody sits on it. isClosed() is true for the folded seat. The colliders, animations and
/// sounds have swapped names: "open" ones belong to the folded seat.
class CinemaToggleSeats : public Component, public IInitializeable {
  DESCRIBED(CinemaToggleSeats, Component, "QX.Vesk.Quorra.CinemaToggleSeats")
 public:
  static constexpr const char* openSound = "General_Door_Plastic_Swing_Open";
  static constexpr const char* closeSound = "General_Door_Plastic_Swing_Close";
  Ref<SceneObject> openCollider, closedCollider;
  Ref<OstrelSVGAnimator> openAnimation, closedAnimation;
  Ref<ActionAreaAttach> areaToDisable;  ///< holds the friend on the seat, and is never disabled, despite its name; may be null

  void Initialize() override;
  void Toggle();
  void SetClose(bool close);
  void CheckSeatContent();              ///< folds an empty seat, and unfolds a taken one
  bool isClosed() const { return isClose; }
  void OnDoorAnimationComplete(OstrelSVGAnimator* animator);

 private:
  bool isClose = true, isBusy = false;
};

/// The slot of a folding seat. A friend who is put here unfolds the seat. While he sits, taps don't fold it.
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
