#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Base {

/// What whoever makes a build fills in: the addresses of the maker's pages and services, and the keys of outside ones,
/// in assets/data/QXBase/MakerSettings.json. What is empty is off. Keys are never logged.
class MakerSettings : public DataAsset {
  DESCRIBED(MakerSettings, DataAsset, "QX.Base.MakerSettings")
 public:
  static constexpr const char* AssetName = "QXBase/MakerSettings";
  // Pages for grown-ups; "page:help" is one that comes with the game.
  std::string helpCentreUrl, privacyUrl, termsUrl, accountDeletionUrl;
  std::string chinaWebsite;           ///< with /terms and /privacy/index.html below it
  std::string sharedExamplePicture;
  // Counting services
  std::string engineAnalyticsUrl, engineDataPrivacyUrl, engineOptOutUrl, engineProjectId;
  std::string mixpanelUrl, mixpanelDebugToken, appsFlyerDeveloperKey;
  // Testers
  std::string testModeServer, testModePhrase;  ///< "10.0.0.7", or with another port than 5006; the word it has to answer

  static const MakerSettings& Get();
  static void Use(std::shared_ptr<const MakerSettings> settings);  ///< until the engine is reset
};

}  // namespace QX::Base
