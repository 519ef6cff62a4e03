/*
 * Holds a time for each file name under each cache key, and stores this map as JSON text in the
 * preferences. Changes to entries go through Touch, Forget or EraseRegistryKey, which mark the
 * registry as unsaved, and SaveRegistry writes it as a whole. The class never looks at the files
 * themselves: its caller compares the entries with the disk. Nothing here locks the map, so
 * callers must keep to one thread.
 */
#include "QXBase/caching/QXBaseCacherRegistry.h"

#include "QXBase/Single.h"
#include "QXBase/caching/DateText.h"
#include "QXBase/caching/QXBaseCacherLogHelper.h"
#include "engine/data/Json.h"
#include "engine/data/Preferences.h"

namespace QX::Base {
namespace {

using Logger = QXBaseCacherLogHelper;

std::string FileListHeader(const char* what, const std::string& cacheKey) {
  return std::string(what) + ".\n Cache key: " + cacheKey + "\n File names: ";
}

Json ToJson(const QXBaseCacherRegistry::Collection& collection) {
  Json all = Json::Object();
  for (auto& [key, entries] : collection) {
    // Set returns a reference to the stored object, which the inner loop then fills in place.
    Json& files = all.Set(key, Json::Object());
    for (auto& [name, time] : entries) files.Set(name, DateText(time));
  }
  return all;
}

/// Returns false if the JSON doesn't have the form that ToJson writes.
bool FromJson(const Json& all, QXBaseCacherRegistry::Collection& collection) {
  if (!all.IsObject()) return false;
  for (auto& [key, files] : all.Members()) {
    if (!files.IsObject()) return false;
    for (auto& [name, date] : files.Members()) {
      const auto time = ParseDate(date.Text());
      if (!time) return false;
      collection[key][name] = *time;
    }
  }
  return true;
}

}  // namespace

QXBaseCacherRegistry& QXBaseCacherRegistry::Instance() { return Single<QXBaseCacherRegistry>::Get(); }

// A missing registry returns early and leaves the map as it is. A damaged one is erased from both
// memory and preferences, including the entries read before the error.
bool QXBaseCacherRegistry::LoadRegistry() {
  Logger::Log("Trying to load registry from prefs");
  if (!Preferences::Has(GetPrefsKey())) return false;
  const auto json = Json::Parse(Preferences::GetText(GetPrefsKey()));
  registryCollection.clear();
  if (json && FromJson(*json, registryCollection)) {
    Logger::Log("Registry loaded", registryCollection);
    return true;
  }
  Logger::Log("Loading registry failed");
  EraseRegistry();
  // The stored text is gone, so the next pause has to write the registry even if no entry is added
  // until then.
  isRegistrySaved = false;
  return false;
}

bool QXBaseCacherRegistry::SaveRegistry() {
  Logger::Log("Saving registry", registryCollection);
  Preferences::Set(GetPrefsKey(), ToJson(registryCollection).Write());
  // If flushing fails, the registry stays marked as unsaved and the next pause tries again.
  return isRegistrySaved = Preferences::Flush();
}

void QXBaseCacherRegistry::EraseRegistry() {
  Logger::Log("Erasing registry");
  registryCollection.clear();
  Preferences::Delete(GetPrefsKey());
}
void QXBaseCacherRegistry::EraseRegistryKey(const std::string& cacheKey) {
  // `erase` returns how many keys it removed, so an unknown key doesn't cause a needless save.
  if (registryCollection.erase(cacheKey)) isRegistrySaved = false;
}

// Creates the key and the entry if they don't exist yet, otherwise replaces the time. It doesn't
// log, so that the overloads for lists can log once for all names.
void QXBaseCacherRegistry::Touch(const std::string& cacheKey, const std::string& fileName) {
  registryCollection[cacheKey][fileName] = std::chrono::system_clock::now();
  isRegistrySaved = false;
}
void QXBaseCacherRegistry::UpdateEntry(const std::string& cacheKey, const std::string& fileName) {
  Logger::Log(Logger::Told("Updating registry", cacheKey, fileName));
  Touch(cacheKey, fileName);
}
void QXBaseCacherRegistry::UpdateEntry(const std::string& cacheKey, const Names& fileNames) {
  Logger::Log(FileListHeader("Updating registry", cacheKey), fileNames);
  for (auto& name : fileNames) Touch(cacheKey, name);
}
void QXBaseCacherRegistry::UpdateEntry(const Content& content) {
  for (auto& [key, names] : content) UpdateEntry(key, names);
}

void QXBaseCacherRegistry::Forget(const std::string& cacheKey, const std::string& fileName) {
  const auto entries = registryCollection.find(cacheKey);
  if (entries == registryCollection.end()) return;
  entries->second.erase(fileName);
  // Drops a key along with its last file, so GetRegisteredCacheKeys returns no key without files.
  if (entries->second.empty()) registryCollection.erase(entries);
  isRegistrySaved = false;
}
void QXBaseCacherRegistry::RemoveEntry(const std::string& cacheKey, const std::string& fileName) {
  Logger::Log(Logger::Told("Removing from registry", cacheKey, fileName));
  Forget(cacheKey, fileName);
}
void QXBaseCacherRegistry::RemoveEntry(const std::string& cacheKey, const Names& fileNames) {
  Logger::Log(FileListHeader("Removing from registry", cacheKey), fileNames);
  for (auto& name : fileNames) Forget(cacheKey, name);
}
void QXBaseCacherRegistry::RemoveEntry(const Content& content) {
  for (auto& [key, names] : content) RemoveEntry(key, names);
}

bool QXBaseCacherRegistry::IsEntryRegistered(const std::string& cacheKey, const std::string& fileName) const {
  const auto entries = registryCollection.find(cacheKey);
  return entries != registryCollection.end() && entries->second.contains(fileName);
}
// Empties `notRegistered` first, so earlier contents don't matter. An empty list of names counts
// as registered.
bool QXBaseCacherRegistry::IsEntryRegistered(const std::string& cacheKey, const Names& fileNames, Names& notRegistered) const {
  notRegistered.clear();
  for (auto& name : fileNames) if (!IsEntryRegistered(cacheKey, name)) notRegistered.push_back(name);
  return notRegistered.empty();
}
// `notRegistered` gets just the keys that lack at least one file, each with only the missing
// names.
bool QXBaseCacherRegistry::IsEntryRegistered(const Content& content, Content& notRegistered) const {
  notRegistered.clear();
  for (auto& [key, names] : content)
    if (Names missing; !IsEntryRegistered(key, names, missing)) notRegistered[key] = missing;
  return notRegistered.empty();
}

// Returns copies, so a caller may remove entries while it goes through the result.
QXBaseCacherRegistry::Names QXBaseCacherRegistry::GetRegisteredCacheKeys() const {
  Names keys;
  for (auto& entries : registryCollection) keys.push_back(entries.first);
  return keys;
}
QXBaseCacherRegistry::Names QXBaseCacherRegistry::GetRegisteredFileNames(const std::string& cacheKey) const {
  Names names;
  if (const auto entries = registryCollection.find(cacheKey); entries != registryCollection.end())
    for (auto& entry : entries->second) names.push_back(entry.first);
  return names;
}

void QXBaseCacherRegistry::ClearOutdatedEntries(Content& removed) {
  Logger::Log("Trying to remove outdated entries from registry");
  removed.clear();
  // Names are collected first and removed afterwards, because Forget can erase the very entries
  // this loop stands on. The limit is set once, when the registry object is created: if that is
  // noon on day 20, a time before noon on day 6 is outdated, and noon itself isn't.
  for (auto& [key, entries] : registryCollection)
    for (auto& [name, time] : entries) if (AssertDateOutdated(time)) removed[key].push_back(name);
  for (auto& [key, names] : removed) for (auto& name : names) Forget(key, name);
  Logger::Log("Removed outdated entries", removed);
}

}  // namespace QX::Base
