#pragma once
#include "common/Prelude.h"

namespace QX::Base {

/// What developers can have the framework do from the console.
class QXBaseConsoleCommands {
 public:
  static void Initialize() {}
};

}  // namespace QX::Base
