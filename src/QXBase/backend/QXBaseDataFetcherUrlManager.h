#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Remembers from run to run which region's backend answered first, so that it alone is asked next time.
class QXBaseDataFetcherUrlManager {
 public:
  static constexpr const char* CachedFirstSucceedRequestUrlRegionKeyName = "QXBaseCachedFirstSucceedRequestUrlRegion";
  static constexpr const char* CNRegionCode = "CN";
  static constexpr const char* USRegionCode = "US";

  static bool HasBackend();  ///< whether there is anybody to ask
  static std::string GetCachedFirstSucceedRequestUrl();  ///< empty when none is remembered that still has one
  static std::string GetCachedRegionCode();
  static void CacheFirstSucceedRequestUrl(const std::string& regionCode);  ///< unless there is one already
  static void ClearCachedFirstSucceedRequestUrl();
  static std::string GetCNUrl();
  static std::string GetUSUrl();
};

}  // namespace QX::Base
