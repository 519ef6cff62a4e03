#pragma once
#include <optional>
#include <string>

#include "QXBase/data/GameInformationData.h"

namespace QX::Base {

/// Finds the address of a region's online services. If there is none, returns an empty text or no value.
class QXBaseUIS {
 public:
  static std::optional<std::string> GetRegionBasedUrl();  ///< for the region that the backend has named
  static std::optional<std::string> GetForcedRegionUrl(QXBaseRegion region);
  static std::optional<std::string> GetUrlBasedOnAccountType();
};

}  // namespace QX::Base
