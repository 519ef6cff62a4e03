#include "QXAnalytics/QXAnalytics.h"

#include "common/logging/QXLogger.h"

namespace QX::Analytics {

QXAnalytics& QXAnalytics::Instance() {
  static QXAnalytics module;
  return module;
}

void QXAnalytics::Initialize() {
  QXBaseAnalytics::SetLoggers(&Instance().EngineAnalytics, &Instance().SensorsData);
  QXBaseReadyModule::Initialize();
}

void EngineAnalyticsManager::LogEvent(const std::string& eventName, const AnalyticsParameters& parameters) {
  Json all = Json::Object();
  for (auto& [key, value] : parameters) all.Set(key, value);
  QXLogger::Log("Logging Event: " + eventName + " with parameters: " + all.Write(-1));
}

void FlurryManager::LogEvent(const std::string& eventName, const Parameters& parameters) {
  std::string text;
  for (auto& [key, value] : parameters) text += (text.empty() ? "" : ", ") + key + ": " + value;
  QXLogger::Log("FLURRY IS OBSOLETE, Won't Log Event: " + eventName + " " + text);
}

}  // namespace QX::Analytics
