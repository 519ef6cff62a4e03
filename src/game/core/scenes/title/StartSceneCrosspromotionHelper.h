#pragma once
#include "game/core/scenes/title/IVeskCPHelper.h"

namespace QX::Vesk::Core {

/// What is asked of it too early, it does once the framework is ready.
class StartSceneCrosspromotionHelper : public IVeskCPHelper {
 public:
  void Setup() override;
  void ChangeAction(CrosspromotionAction action) override;

 private:
  CrosspromotionAction currentAction = CrosspromotionAction::None;
  bool qxbaseReady = false;
};

}  // namespace QX::Vesk::Core
