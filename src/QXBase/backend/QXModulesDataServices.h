#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// Takes the backend's document apart, beside the game, and hands each module its section: one event each, in a
/// fixed order, and OnAllDataReceivedEvent behind them. A document that can't be read changes nothing.
class QXModulesDataServices {
 public:
  // The sections of the document,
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
  // and what its "gameData" holds.
  static constexpr const char* CountryCodeKey = "countryCode";
  static constexpr const char* CurrentRegionKey = "region";
  static constexpr const char* RegionsEndpointsKey = "regionsEndpoints";
  static constexpr const char* StoreUrlKey = "storeURL";
  static constexpr const char* ReviewModeKey = "reviewMode";

  static void ParseAndSendToModules(std::string jsonBackEndData);
  static std::string LatestBackendData;  ///< the last document, indented for people to read
};

}  // namespace QX::Base
