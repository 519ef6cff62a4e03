#pragma once
#include <string>

#include "QXBase/analytics/AnalyticsParameters.h"
#include "common/Prelude.h"

namespace QX::Analytics {

/// Converts the parameters of analytics events to text.
class QXAnalyticsRuntimeUtils {
 public:
  static constexpr const char* CLASS_NAME = "QXAnalyticsRuntimeUtils";
  /// Returns JSON such as {"Duration":12,"Scene":"start"}. The services expect special characters without escapes.
  static std::string DictionaryToJSONString(const AnalyticsParameters& parameters);
  /// Returns a text for the log, such as " - Duration = 12  - Scene = start ".
  static std::string DictionaryToString(const AnalyticsParameters& source);
  static std::string DictionaryToString(const TextParameters& source);
  static std::string ConvertCollectionToJSONArrayString(const AnalyticsValue::List& collection) { return AnalyticsValue(collection).Json(); }
  /// Adds the parameters of `sourceDict`, except those that `destinationDict` already has.
  static void AppendParametersToDictionary(AnalyticsParameters& destinationDict, const AnalyticsParameters& sourceDict);
  static TextParameters GetStringObjectDictAsStringString(const AnalyticsParameters& referenceDictionary);
};

}  // namespace QX::Analytics
