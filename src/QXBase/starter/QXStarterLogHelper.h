#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/data/Log.h"

namespace QX::Base {

/// The starter's lines are always written, whoever has switched off the framework's logger.
class QXStarterLogHelper {
 public:
  static void Log(const std::string& message) { engine::Log::Info("<color=magenta>QXStarter</color>: " + message); }
  static void LogError(const std::string& message) { engine::Log::Error("<color=magenta>QXStarter</color>: " + message); }
};

}  // namespace QX::Base
