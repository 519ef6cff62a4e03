#pragma once
#include <string>
#include <vector>

#include "QXBase/data/QXBaseCountryCode.h"

namespace engine { class Description; }

namespace QX::Base {

NAMED_ENUM(QXBaseRegion, Unknown, Global, China)

/// The address of the online services for one region.
struct RegionData {
  std::string region;  ///< the region's name in the backend's answer, such as "Global"
  std::string url;
  void Describe(Description& d);
};

/// What the backend has sent about the player and the game.
struct GameInformationData {
  QXBaseCountryCode countryCode = QXBaseCountryCode::Unknown;
  std::string storeURL;
  std::string customGameData;  ///< as JSON; its content depends on the game
  QXBaseRegion region = QXBaseRegion::Unknown;
  std::vector<RegionData> regionsEndpoints;
  bool reviewMode = false;
  void Describe(Description& d);
};

}  // namespace QX::Base
