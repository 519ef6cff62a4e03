#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Remembers which region's backend answered first, also for later runs. Only that backend is asked until a fetch fails.
class QXBaseDataFetcherUrlManager {
 public:
  static constexpr const char* CachedFirstSucceedRequestUrlRegionKeyName = "QXBaseCachedFirstSucceedRequestUrlRegion";
  static constexpr const char* CNRegionCode = "CN";
  static constexpr const char* USRegionCode = "US";

  static bool HasBackend();  ///< true if at least one region has an address
  static std::string GetCachedFirstSucceedRequestUrl();  ///< address of the remembered backend; empty if there is none
  static std::string GetCachedRegionCode();
  static void CacheFirstSucceedRequestUrl(const std::string& regionCode);  ///< does nothing if a region is already remembered
  static void ClearCachedFirstSucceedRequestUrl();
  static std::string GetCNUrl();
  static std::string GetUSUrl();
};

}  // namespace QX::Base
