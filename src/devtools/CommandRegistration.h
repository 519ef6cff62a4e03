#pragma once
#include "common/Prelude.h"

namespace QXCommon {

/// Adds commands to the developers' console, besides the framework's own.
class CommandRegistration {
 public:
  static void RegisterCommandsOnConsoleStartup();
  static void UnRegisterCommandsOnConsoleExit();  ///< removes these commands, except LogObjects
};

}  // namespace QXCommon
