#pragma once
#include "common/Prelude.h"

namespace QXCommon {

/// What the developers' console offers besides the framework's own commands, while it is there.
class CommandRegistration {
 public:
  static void RegisterCommandsOnConsoleStartup();
  static void UnRegisterCommandsOnConsoleExit();  ///< what inspects the game stays
};

}  // namespace QXCommon
