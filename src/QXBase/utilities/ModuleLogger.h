#pragma once
#include <string>

#include "common/logging/QXLogger.h"

namespace QX::Base {

/// A module's lines in the log: named after the class that speaks, in the module's colour. `Module` says which.
template <class Module>
class ModuleLogger {
 public:
  static void Log(const std::string& messengerName, const std::string& message) { QXLogger::Log(Tag(messengerName), message); }
  static void LogError(const std::string& messengerName, const std::string& message) { LogColoured("red", messengerName, message); }

 protected:
  static void LogColoured(const std::string& colour, const std::string& messengerName, const std::string& message) {
    QXLogger::LogError(Tag(messengerName), "<color=" + colour + ">" + message + "</color>");
  }
  static std::string Tag(const std::string& messengerName) { return Module::moduleColor + messengerName + "</color>"; }
};

}  // namespace QX::Base
