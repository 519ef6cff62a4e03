/*
 * Holds the one set of maker settings that the program reads through Get. It comes from the asset
 * if there is one and otherwise has the default values, and Use can replace it.
 */
#include "QXBase/maker/MakerSettings.h"

#include "QXBase/Single.h"
#include "engine/objects/Description.h"

namespace QX::Base {
namespace {
struct Current {
  std::shared_ptr<const MakerSettings> settings;
  Current() {
    if (Resources::Exists(DataAsset::Info(), MakerSettings::AssetName)) settings = Resources::Load<MakerSettings>(MakerSettings::AssetName);
    // Also covers a load that returns nothing. Get relies on this, as it dereferences the pointer
    // without a check.
    if (!settings) settings = std::make_shared<MakerSettings>();
  }
};
}  // namespace

void MakerSettings::Describe(Description& d) {
  DataAsset::Describe(d);
  d("helpCentreUrl", helpCentreUrl)("privacyUrl", privacyUrl)("termsUrl", termsUrl)("accountDeletionUrl", accountDeletionUrl);
  d("chinaWebsite", chinaWebsite)("sharedExamplePicture", sharedExamplePicture);
  d("engineAnalyticsUrl", engineAnalyticsUrl)("engineDataPrivacyUrl", engineDataPrivacyUrl)("engineOptOutUrl", engineOptOutUrl);
  d("engineProjectId", engineProjectId)("mixpanelUrl", mixpanelUrl)("mixpanelDebugToken", mixpanelDebugToken);
  d("appsFlyerDeveloperKey", appsFlyerDeveloperKey)("testModeServer", testModeServer)("testModePhrase", testModePhrase);
}

const MakerSettings& MakerSettings::Get() { return *Single<Current>::Get().settings; }
// The settings must not be null. References from earlier calls of Get don't follow the change, and
// they dangle if nobody else owns the old settings.
void MakerSettings::Use(std::shared_ptr<const MakerSettings> settings) { Single<Current>::Get().settings = std::move(settings); }

}  // namespace QX::Base
