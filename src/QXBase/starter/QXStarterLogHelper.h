#pragma once
#include <string>

#include "common/Prelude.h"
#include "engine/data/Log.h"

namespace QX::Base {

/// Logs messages of the starter, even while the framework's QXLogger is disabled.
class QXStarterLogHelper {
 public:
  static void Log(const std::string& message) { engine::Log::Info("<color=magenta>QXStarter</color>: " + message); }
  static void LogError(const std::string& message) { engine::Log::Error("<color=magenta>QXStarter</color>: " + message); }
};

}  // namespace QX::Base
