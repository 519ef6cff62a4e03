#pragma once
#include <functional>
#include <optional>
#include <string>

#include "QXBase/caching/QXBaseCacherRegistry.h"
#include "QXBase/web/SharedBytes.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Stores the files that modules download, under the module's key. Files that nobody uses for 14 days are deleted. `fileName` may
/// be encoded as in web addresses, such as "icon%20one.png". Names that could lead out of the cache's folder are refused.
class QXBaseCacher : public Component {
  NAMED(QXBaseCacher, Component, "QX.Base.Caching.QXBaseCacher")
 public:
  static constexpr const char* CacheFileExtension = ".qxc";
  static constexpr const char* CacherName = "QXBaseCacher";
  using OnReadComplete = std::function<void(const std::optional<SharedBytes>& bytes)>;

  static QXBaseCacher& Instance();  ///< created at first use, which also deletes old files

  bool IsCached(const std::string& cacheKey, const std::string& fileName) const;
  /// Returns false if the file isn't cached. Otherwise `onReadComplete` gets the bytes later, or no value if reading fails.
  bool ReadFromCache(const std::string& cacheKey, const std::string& fileName, OnReadComplete onReadComplete);
  bool WriteToCache(const std::string& cacheKey, const std::string& fileName, const std::string& bytes);
  /// Writes the file on another thread.
  void WriteInBackground(const std::string& cacheKey, const std::string& fileName, const SharedBytes& bytes);
  void ClearCache(const std::string& cacheKey);

  /// Returns a different file name for each address, even if several addresses end in the same name, such as "icon.png".
  static std::string FileNameFor(const std::string& url);
  static std::string GetCacheRootPath();
  static std::string GetCachePath(const std::string& cacheKey);  ///< empty if the key isn't a valid folder name
  static std::string GetCacheFilePath(const std::string& cacheKey, const std::string& fileName);

  void OnPause(bool paused) override;
  void OnQuit() override { OnPause(true); }

 private:
  void Initialize();
  void CleanUp();
  static std::string PathOf(const std::string& cacheKey, const std::string& decodedName);
  static bool RemoveFileFromCache(const std::string& cacheKey, const std::string& decodedName);
  static Routine ReadFile(std::string path, OnReadComplete onReadComplete);
  static QXBaseCacherRegistry::Content ReadCacheContent();
  static inline Ref<QXBaseCacher> instance;
};

}  // namespace QX::Base
