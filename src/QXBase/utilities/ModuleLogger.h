#pragma once
#include <string>

#include "common/logging/QXLogger.h"

namespace QX::Base {

/// Logs messages of a module. Each line begins with the name of the calling class, in the module's colour.
template <class Module>
class ModuleLogger {
 public:
  static void Log(const std::string& messengerName, const std::string& message) { QXLogger::Log(Tag(messengerName), message); }
  static void LogError(const std::string& messengerName, const std::string& message) {
    QXLogger::LogError(Tag(messengerName), "<color=red>" + message + "</color>");
  }

 protected:
  static std::string Tag(const std::string& messengerName) { return Module::moduleColor + messengerName + "</color>"; }
};

}  // namespace QX::Base
