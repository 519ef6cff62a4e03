#pragma once
#include <string>

#include "QXBase/analytics/AnalyticsParameters.h"
#include "common/Prelude.h"

namespace QX::Analytics {

/// Writes what is told with an event, as the services and the log want it.
class QXAnalyticsRuntimeUtils {
 public:
  static constexpr const char* CLASS_NAME = "QXAnalyticsRuntimeUtils";
  /// {"Duration":12,"Scene":"start"}. Keys and texts stand as they are, unescaped: the services expect just that.
  static std::string DictionaryToJSONString(const AnalyticsParameters& parameters);
  /// " - Duration = 12  - Scene = start "
  static std::string DictionaryToString(const AnalyticsParameters& source);
  static std::string DictionaryToString(const TextParameters& source);
  static std::string ConvertCollectionToJSONArrayString(const AnalyticsValue::List& collection) { return AnalyticsValue(collection).Json(); }
  /// What is there already keeps its value.
  static void AppendParametersToDictionary(AnalyticsParameters& destinationDict, const AnalyticsParameters& sourceDict);
  static TextParameters GetStringObjectDictAsStringString(const AnalyticsParameters& referenceDictionary);
};

}  // namespace QX::Analytics
