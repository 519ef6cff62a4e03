#pragma once
#include <string>

#include "QXBase/caching/QXBaseCacherRegistry.h"

namespace QX::Base {

class QXBaseCacherLogHelper {
 public:
  /// Returns the message `what`, followed by the key and the file name.
  static std::string Told(const std::string& what, const std::string& cacheKey, const std::string& fileName);
  static void Log(const std::string& message);
  static void Log(const std::string& message, const QXBaseCacherRegistry::Names& names);
  static void Log(const std::string& message, const QXBaseCacherRegistry::Content& content);
  static void Log(const std::string& message, const QXBaseCacherRegistry::Collection& collection);
};

}  // namespace QX::Base
