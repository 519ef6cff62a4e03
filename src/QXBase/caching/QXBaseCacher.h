#pragma once
#include <functional>
#include <optional>
#include <string>

#include "QXBase/caching/QXBaseCacherRegistry.h"
#include "QXBase/web/SharedBytes.h"
#include "engine/objects/Component.h"

namespace QX::Base {

/// Keeps what modules download, by the module's key and the file's name, until nobody has used it for 14 days.
/// Names are taken as they stand in web addresses: "icon%20one.png". One that could lead out of the cache's folder
/// is refused.
class QXBaseCacher : public Component {
  NAMED(QXBaseCacher, Component, "QX.Base.Caching.QXBaseCacher")
 public:
  static constexpr const char* CacheFileExtension = ".qxc";
  static constexpr const char* CacherName = "QXBaseCacher";
  using OnReadComplete = std::function<void(const std::optional<SharedBytes>& bytes)>;

  static QXBaseCacher& Instance();  ///< made at first use; tidies up then

  bool IsCached(const std::string& cacheKey, const std::string& fileName) const;
  /// False when it isn't there. The bytes come later; nothing comes when reading fails.
  bool ReadFromCache(const std::string& cacheKey, const std::string& fileName, OnReadComplete onReadComplete);
  bool WriteToCache(const std::string& cacheKey, const std::string& fileName, const std::string& bytes);
  void WriteBesideTheGame(const std::string& cacheKey, const std::string& fileName, const SharedBytes& bytes);  ///< a disk takes its time
  void ClearCache(const std::string& cacheKey);

  /// The name under which to keep what comes from this address. Its last part alone wouldn't do: many end in "icon.png".
  static std::string FileNameFor(const std::string& url);
  static std::string GetCacheRootPath();
  static std::string GetCachePath(const std::string& cacheKey);  ///< empty for a key that is none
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
