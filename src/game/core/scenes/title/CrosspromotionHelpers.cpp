/*
 * Passes actions on to the panel, but only after Setup. Both helpers remember the last action and
 * drop a repeated one. They differ in Setup: one performs the remembered action, the other hides
 * the panel.
 */
#include "QXCrossPromotion3/QXCrossPromotion3.h"
#include "game/core/scenes/title/CPDeluxeHelper.h"
#include "game/core/scenes/title/StartSceneCrosspromotionHelper.h"

namespace QX::Vesk::Core {

void PerformCrosspromotionAction(CrosspromotionAction action) {
  auto& panel = QXCrossPromotion3::Instance();
  switch (action) {
    case CrosspromotionAction::Show: return panel.AnimateInInstantly();
    case CrosspromotionAction::Hide: return panel.AnimateOutInstantly();
    case CrosspromotionAction::AnimateIn: return panel.AnimateIn();
    case CrosspromotionAction::AnimatedOut: return panel.AnimateOut();
    case CrosspromotionAction::None: return;
  }
}

void StartSceneCrosspromotionHelper::Setup() {
  qxbaseReady = true;
  // Does nothing if no action was requested yet, as currentAction is then None.
  PerformCrosspromotionAction(currentAction);
}
void StartSceneCrosspromotionHelper::ChangeAction(CrosspromotionAction action) {
  // Compares actions, not visibility: Hide after AnimatedOut still gets through, and so cuts the
  // animation short.
  if (action == currentAction) return;
  currentAction = action;
  if (qxbaseReady) PerformCrosspromotionAction(action);
}

void CPDeluxeHelper::Setup() {
  setup = true;
  QXCrossPromotion3::Instance().AnimateOutInstantly();
}
void CPDeluxeHelper::ChangeAction(CrosspromotionAction action) {
  if (action == currentAction) return;
  currentAction = action;
  if (setup) PerformCrosspromotionAction(action);
}

}  // namespace QX::Vesk::Core
