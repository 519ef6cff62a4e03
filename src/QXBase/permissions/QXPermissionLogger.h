/*
 * Passes messages and errors to QXLogger under one fixed tag, so that permission entries can be
 * found together.
 */
#pragma once
#include <string>

#include "common/logging/QXLogger.h"

namespace QX::Base {

class QXPermissionLogger {
 public:
  static constexpr const char* Tag = "<color=brown>QXPermissionLogger</color>";
  static void Log(const std::string& message) { QXLogger::Log(Tag, message); }
  static void LogError(const std::string& message) { QXLogger::LogError(Tag, message); }
};

}  // namespace QX::Base
