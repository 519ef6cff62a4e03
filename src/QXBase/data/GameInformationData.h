#pragma once
#include <string>
#include <vector>

#include "QXBase/data/QXBaseCountryCode.h"

namespace engine { class Description; }

namespace QX::Base {

NAMED_ENUM(QXBaseRegion, Unknown, Global, China)

/// Where a region's services are.
struct RegionData {
  std::string region;  ///< as the backend wrote it: "Global"
  std::string url;
  void Describe(Description& d);
};

/// What the backend says about the player and the game. Empty until it has answered.
struct GameInformationData {
  QXBaseCountryCode countryCode = QXBaseCountryCode::Unknown;
  std::string storeURL;
  std::string customGameData;  ///< JSON
  QXBaseRegion region = QXBaseRegion::Unknown;
  std::vector<RegionData> regionsEndpoints;
  bool reviewMode = false;
  void Describe(Description& d);
};

}  // namespace QX::Base
