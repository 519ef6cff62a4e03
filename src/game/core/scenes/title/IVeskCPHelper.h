#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

enum class CrosspromotionAction { None = -1, Show = 0, Hide = 1, AnimateIn = 2, AnimatedOut = 3 };

/// Shows and hides the panel with the maker's other apps on the title screen.
struct IVeskCPHelper {
  virtual ~IVeskCPHelper() = default;
  virtual void Setup() = 0;  ///< called when the framework is ready
  virtual void ChangeAction(CrosspromotionAction action) = 0;
};

void PerformCrosspromotionAction(CrosspromotionAction action);

}  // namespace QX::Vesk::Core
