#pragma once
#include "game/core/scenes/title/IVeskCPHelper.h"

namespace QX::Vesk::Core {

/// Shows and hides the panel with other apps. Before Setup, only remembers the last action, which Setup then performs.
class StartSceneCrosspromotionHelper : public IVeskCPHelper {
 public:
  void Setup() override;
  void ChangeAction(CrosspromotionAction action) override;

 private:
  CrosspromotionAction currentAction = CrosspromotionAction::None;
  bool qxbaseReady = false;
};

}  // namespace QX::Vesk::Core
