#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Splits the backend's document on another thread, and sends each module its section in an event. OnAllDataReceivedEvent comes
/// last. A document that can't be read changes nothing.
class QXModulesDataServices {
 public:
  // Names of the sections in the backend's document
  static constexpr const char* GameDataKey = "gameData";
  static constexpr const char* UpdaterDataKey = "updaterData";
  static constexpr const char* MyCenterDataKey = "myCenterData";
  static constexpr const char* CrossPromotionDataKey = "crosspromotionData";
  static constexpr const char* CrossPromotion3DataKey = "crosspromotion3Data";
  static constexpr const char* AccountDataKey = "accountData";
  static constexpr const char* WeChatDataKey = "wechatData";
  static constexpr const char* ReferralDataKey = "referralData";
  static constexpr const char* OlaDataKey = "olaData";
  static constexpr const char* YouzanDataKey = "youzanData";
  static constexpr const char* ParentsLockDataKey = "parentsLockData";
  static constexpr const char* CustomGameDataKey = "customGameData";
  // Names of the fields in the section "gameData"
  static constexpr const char* CountryCodeKey = "countryCode";
  static constexpr const char* CurrentRegionKey = "region";
  static constexpr const char* RegionsEndpointsKey = "regionsEndpoints";
  static constexpr const char* StoreUrlKey = "storeURL";
  static constexpr const char* ReviewModeKey = "reviewMode";

  static void ParseAndSendToModules(std::string jsonBackEndData);
  static std::string LatestBackendData;  ///< the last document, indented for developers to read
};

}  // namespace QX::Base
