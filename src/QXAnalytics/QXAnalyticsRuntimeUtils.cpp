/*
 * Builds the texts that services and the log need from lists of event parameters, in the order of
 * the list. Typed values first become plain text through GetStringObjectDictAsStringString, so
 * both forms of DictionaryToString share one layout.
 */
#include "QXAnalytics/QXAnalyticsRuntimeUtils.h"

#include "QXAnalytics/QXAnalyticsLogger.h"

namespace QX::Analytics {

using Utils = QXAnalyticsRuntimeUtils;

std::string Utils::DictionaryToJSONString(const AnalyticsParameters& parameters) {
  std::string text;
  // `text` is empty only for the first pair, which therefore gets no comma: "Duration":12 is
  // followed by ,"Scene":"start". An empty list gives {}.
  for (auto& [key, value] : parameters) text += (text.empty() ? "\"" : ",\"") + key + "\":" + value.Json();
  return '{' + text + '}';
}

std::string Utils::DictionaryToString(const TextParameters& source) {
  std::string text;
  for (auto& [key, value] : source) text += " - " + key + " = " + value + " ";
  return text;
}
std::string Utils::DictionaryToString(const AnalyticsParameters& source) { return DictionaryToString(GetStringObjectDictAsStringString(source)); }

void Utils::AppendParametersToDictionary(AnalyticsParameters& destinationDict, const AnalyticsParameters& sourceDict) {
  // Looks in the growing destination, so if `sourceDict` has a key twice, the first value is added
  // and the second is logged as an error.
  for (auto& [key, value] : sourceDict)
    if (!destinationDict.Find(key)) destinationDict.emplace_back(key, value);
    else QXAnalyticsLogger::LogError(CLASS_NAME, "Can't add parameter: " + key + " since it already exists.");
}

TextParameters Utils::GetStringObjectDictAsStringString(const AnalyticsParameters& referenceDictionary) {
  TextParameters texts;
  for (auto& [key, value] : referenceDictionary) texts.emplace_back(key, value.Text());
  return texts;
}

void QXAnalyticsLogger::LogEventMessage(const std::string& className, const std::string& message, const std::string& eventName,
                                        const TextParameters& parameters) {
  Log(className, message + ": " + eventName + " " + Utils::DictionaryToString(parameters));
}

}  // namespace QX::Analytics
