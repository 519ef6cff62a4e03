#pragma once
#include <string>
#include <vector>

#include "QXBase/maker/MakerSettings.h"
#include "common/Prelude.h"

namespace engine { class Description; }

namespace QX::MyCenter {

/// The web addresses behind the buttons of the page "About".
struct QXMyCenterAboutData {
  std::string brandIntroductionURL, platformAppStorePackageName, appReviewURL, privacyURL, newsletterURL, termOfServiceUrl, howToDeleteAccountUrl;
  void Describe(Description& d);
  // Used if the backend sends no such address
  static const std::string& DefaultPrivacyURL() { return MakerSettings::Get().privacyUrl; }
  static const std::string& DefaultTermOfServiceUrl() { return MakerSettings::Get().termsUrl; }
  static const std::string& DefaultHowToDeleteAccountUrl() { return MakerSettings::Get().accountDeletionUrl; }
};

struct QXMyCenterSupportData {
  std::string supportURL = MakerSettings::Get().helpCentreUrl;
  void Describe(Description& d);
};

/// A web page that the news button opens, and how the button looks.
struct QXMyCenterNewsPageSingleData {
  std::string websiteUrl, iconUrl;
  bool parentsLockOnEnter = true, hideAfterVisit = false;
  std::vector<std::string> excludeBasedOnInstalledApps;
  std::string stickerTitle, stickerImageUrl;
  bool stickerEnable = false;
  std::string speechBubbleText;
  void Describe(Description& d);
};
struct QXMyCenterNewsPageData {
  std::vector<QXMyCenterNewsPageSingleData> newsPageList;
  void Describe(Description& d);
};

/// The section "myCenterData" of the backend's configuration.
struct QXMyCenterData {
  std::string cmsDataVersion;
  QXMyCenterAboutData aboutData;
  QXMyCenterSupportData supportData;
  QXMyCenterNewsPageData newsPageData;
  void Describe(Description& d);
};

}  // namespace QX::MyCenter
