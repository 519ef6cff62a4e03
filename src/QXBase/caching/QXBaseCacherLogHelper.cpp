/*
 * Turns cache messages, and the lists that belong to them, into readable text for the log. The
 * overloads for lists build one indented text, with a count in its first line, and hand it to the
 * plain overload, which adds the cache's log name. So a whole list arrives as a single log entry.
 */
#include "QXBase/caching/QXBaseCacherLogHelper.h"

#include "QXBase/caching/DateText.h"
#include "common/logging/QXLogger.h"

namespace QX::Base {
namespace {
constexpr const char* CacherLogName = "<color=cyan>QXBaseCacher</color>";
// Two names under "Registry dirty entries" give "Registry dirty entries (2)".
std::string Head(const std::string& message, size_t count) { return message + " (" + std::to_string(count) + ")"; }
}  // namespace

std::string QXBaseCacherLogHelper::Told(const std::string& what, const std::string& cacheKey, const std::string& fileName) {
  return what + ".\n Cache key: " + cacheKey + "\n File name: " + fileName;
}

void QXBaseCacherLogHelper::Log(const std::string& message) { QXLogger::Log(CacherLogName, message + "\n"); }

void QXBaseCacherLogHelper::Log(const std::string& message, const QXBaseCacherRegistry::Names& names) {
  // Checked before the text is built, so that long lists cost nothing while logging is off.
  if (!QXLogger::IsEnabled()) return;
  std::string text = Head(message, names.size());
  for (auto& name : names) text += "\n\t-> " + name;
  Log(text);
}

void QXBaseCacherLogHelper::Log(const std::string& message, const QXBaseCacherRegistry::Content& content) {
  if (!QXLogger::IsEnabled()) return;
  // Counts the cache keys, not the files: one key with five files shows "(1)".
  std::string text = Head(message, content.size());
  for (auto& [key, names] : content) {
    text += "\n>>> " + key;
    for (auto& name : names) text += "\n\t-> " + name;
  }
  Log(text);
}

void QXBaseCacherLogHelper::Log(const std::string& message, const QXBaseCacherRegistry::Collection& collection) {
  if (!QXLogger::IsEnabled()) return;
  std::string text = Head(message, collection.size());
  for (auto& [key, entries] : collection) {
    text += "\n>>> " + key;
    for (auto& [name, time] : entries) text += "\n\t-> " + name + "\t " + DateText(time);
  }
  Log(text);
}

}  // namespace QX::Base
