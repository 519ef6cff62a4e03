/*
 * Forwards connection messages to QXLogger, with the sender's name in a green colour tag.
 */
#pragma once
#include <string>

#include "common/Prelude.h"
#include "common/logging/QXLogger.h"

namespace QX::Base {

class QXBaseConnectionLogger {
 public:
  static void Log(const std::string& messengerName, const std::string& message) { QXLogger::Log(Tag(messengerName), message); }
  // Wraps the message in a red colour tag too, so the text passed in needs no colour of its own.
  static void LogError(const std::string& messengerName, const std::string& message) {
    QXLogger::LogError(Tag(messengerName), "<color=red>" + message + "</color>");
  }

 private:
  static std::string Tag(const std::string& messengerName) { return "<color=#58DB8F>" + messengerName + "</color>"; }
};

}  // namespace QX::Base
