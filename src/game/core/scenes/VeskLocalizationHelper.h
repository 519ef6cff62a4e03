#pragma once
#include "common/Prelude.h"

namespace QX::Vesk::Core {

/// The game's own texts in the child's language.
class VeskLocalizationHelper {
 public:
  static void Initialize();  ///< once a run
};

}  // namespace QX::Vesk::Core
