#pragma once
#include <optional>
#include <string>

#include "QXBase/data/GameInformationData.h"

namespace QX::Base {

/// Where the services of the player's region are. What can't be told is logged and comes as an empty text, and as
/// nothing at all when the backend named no region's services.
class QXBaseUIS {
 public:
  static std::optional<std::string> GetRegionBasedUrl();  ///< of the region that the backend named
  static std::optional<std::string> GetForcedRegionUrl(QXBaseRegion region);
  static std::optional<std::string> GetUrlBasedOnAccountType();
};

}  // namespace QX::Base
