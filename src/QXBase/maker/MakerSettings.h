#pragma once
#include <memory>
#include <string>

#include "common/Prelude.h"
#include "engine/data/Asset.h"

namespace QX::Base {

/// Settings for the publisher of a build: addresses of web pages and services, and keys for other companies' services. They are in
/// assets/data/QXBase/MakerSettings.json. If a setting is empty, its feature is off. Keys are never logged.
class MakerSettings : public DataAsset {
  DESCRIBED(MakerSettings, DataAsset, "QX.Base.MakerSettings")
 public:
  static constexpr const char* AssetName = "QXBase/MakerSettings";
  // Pages for grown-ups. "page:help" stands for a page that comes with the game.
  std::string helpCentreUrl, privacyUrl, termsUrl, accountDeletionUrl;
  std::string chinaWebsite;           ///< needs the pages /terms and /privacy/index.html
  std::string sharedExamplePicture;
  // Analytics services
  std::string engineAnalyticsUrl, engineDataPrivacyUrl, engineOptOutUrl, engineProjectId;
  std::string mixpanelUrl, mixpanelDebugToken, appsFlyerDeveloperKey;
  // The server allows test mode by answering with `testModePhrase`. Its port is 5006 unless the address names another one, as
  // "10.0.0.7:80" does.
  std::string testModeServer, testModePhrase;

  static const MakerSettings& Get();
  static void Use(std::shared_ptr<const MakerSettings> settings);  ///< replaces the settings until the engine is reset
};

}  // namespace QX::Base
