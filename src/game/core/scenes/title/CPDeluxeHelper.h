#pragma once
#include "game/core/scenes/title/IVeskCPHelper.h"

namespace QX::Vesk::Core {

/// Begins with the panel hidden; what is asked of it earlier is forgotten.
class CPDeluxeHelper : public IVeskCPHelper {
 public:
  void Setup() override;
  void ChangeAction(CrosspromotionAction action) override;

 private:
  CrosspromotionAction currentAction = CrosspromotionAction::None;
  bool setup = false;
};

}  // namespace QX::Vesk::Core
