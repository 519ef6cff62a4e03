#include "QXAnalytics/QXAnalytics.h"

#include "common/logging/QXLogger.h"

namespace QX::Analytics {

QXAnalytics& QXAnalytics::Instance() {
  static QXAnalytics module;
  return module;
}

void FlurryManager::LogEvent(const std::string& eventName, const Parameters& parameters) {
  std::string text;
  for (auto& [key, value] : parameters) text += (text.empty() ? "" : ", ") + key + ": " + value;
  QXLogger::Log("FLURRY IS OBSOLETE, Won't Log Event: " + eventName + " " + text);
}

}  // namespace QX::Analytics
