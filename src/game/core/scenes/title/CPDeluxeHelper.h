#pragma once
#include "game/core/scenes/title/IVeskCPHelper.h"

namespace QX::Vesk::Core {

/// Shows and hides the panel with other apps. Ignores actions before Setup.
class CPDeluxeHelper : public IVeskCPHelper {
 public:
  void Setup() override;
  void ChangeAction(CrosspromotionAction action) override;

 private:
  CrosspromotionAction currentAction = CrosspromotionAction::None;
  bool setup = false;
};

}  // namespace QX::Vesk::Core
