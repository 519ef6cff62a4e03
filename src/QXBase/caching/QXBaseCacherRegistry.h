#pragma once
#include <chrono>
#include <map>
#include <string>
#include <vector>

#include "common/Prelude.h"

namespace QX::Base {

/// Remembers in the preferences when each cached file was last written or read.
class QXBaseCacherRegistry {
 public:
  using TimeStamp = std::chrono::system_clock::time_point;
  using Names = std::vector<std::string>;
  using Content = std::map<std::string, Names>;                                   ///< the file names for each cache key
  using Collection = std::map<std::string, std::map<std::string, TimeStamp>>;

  static QXBaseCacherRegistry& Instance();

  bool LoadRegistry();   ///< false if no readable registry was saved
  bool SaveRegistry();
  bool IsRegistrySaved() const { return isRegistrySaved; }
  void EraseRegistry();
  void EraseRegistryKey(const std::string& cacheKey);

  /// Notes that the file was written or read just now.
  void UpdateEntry(const std::string& cacheKey, const std::string& fileName);
  void UpdateEntry(const std::string& cacheKey, const Names& fileNames);
  void UpdateEntry(const Content& content);
  void RemoveEntry(const std::string& cacheKey, const std::string& fileName);
  void RemoveEntry(const std::string& cacheKey, const Names& fileNames);
  void RemoveEntry(const Content& content);

  bool IsEntryRegistered(const std::string& cacheKey, const std::string& fileName) const;
  /// True if all these files are registered. `notRegistered` gets those that aren't.
  bool IsEntryRegistered(const std::string& cacheKey, const Names& fileNames, Names& notRegistered) const;
  bool IsEntryRegistered(const Content& content, Content& notRegistered) const;
  Names GetRegisteredCacheKeys() const;
  Names GetRegisteredFileNames(const std::string& cacheKey) const;

  /// Removes the entries of files that nobody has used for 14 days. `removed` gets their names.
  void ClearOutdatedEntries(Content& removed);
  bool AssertDateOutdated(TimeStamp date) const { return date < dateOutdated; }
  static std::string GetPrefsKey() { return "QX.Base.Caching.Services.QXBaseCacherRegistry"; }

 private:
  void Touch(const std::string& cacheKey, const std::string& fileName);
  void Forget(const std::string& cacheKey, const std::string& fileName);
  Collection registryCollection;
  TimeStamp dateOutdated = std::chrono::system_clock::now() - std::chrono::hours(14 * 24);
  bool isRegistrySaved = true;
};

}  // namespace QX::Base
