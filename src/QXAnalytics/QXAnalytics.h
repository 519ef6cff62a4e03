#pragma once
#include <map>
#include <string>

#include "QXBase/modules/QXBaseReadyModule.h"
#include "common/Prelude.h"

namespace QX::Analytics {

/// Tells nobody: each event is only a line in the log.
class FlurryManager {
 public:
  using Parameters = std::map<std::string, std::string>;
  void LogEvent(const std::string& eventName, const Parameters& parameters = {});
};

/// What is counted about play. Nothing leaves the device.
class QXAnalytics : public QXBaseReadyModule {
 public:
  std::string GetModuleKey() const override { return "QXAnalytics"; }
  static QXAnalytics& Instance();
  FlurryManager Flurry;
};

}  // namespace QX::Analytics
