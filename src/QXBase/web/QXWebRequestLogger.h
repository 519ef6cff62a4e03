/*
 * Passes the messages of the web classes to QXLogger, with the tag in teal and the text of errors
 * in red.
 */
#pragma once
#include <string>

#include "common/Prelude.h"
#include "common/logging/QXLogger.h"

namespace QX::Base {

class QXWebRequestLogger {
 public:
  static void Log(const std::string& tag, const std::string& message) { QXLogger::Log(Coloured(tag), message); }
  static void LogError(const std::string& tag, const std::string& message) {
    QXLogger::LogError(Coloured(tag), "<color=red>" + message + "</color>");
  }

 private:
  // Used by both methods, so a tag looks the same in messages and errors.
  static std::string Coloured(const std::string& tag) { return "<color=teal>" + tag + "</color>"; }
};

}  // namespace QX::Base
