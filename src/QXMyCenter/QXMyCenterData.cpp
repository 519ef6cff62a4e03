/*
 * Ties the fields of the backend's section to their keys, so that FromText can fill them when
 * QXMyCenter receives data. QXMyCenterData is the root, and its nested parts are described by
 * their own methods. The quoted keys are the contract with the backend: a field can be renamed
 * freely, but its key cannot, and a new field needs an entry here.
 */
#include "QXMyCenter/QXMyCenterData.h"

#include "engine/objects/Description.h"

namespace QX::MyCenter {

void QXMyCenterAboutData::Describe(Description& d) {
  d("brandIntroductionURL", brandIntroductionURL)("platformAppStorePackageName", platformAppStorePackageName)("appReviewURL", appReviewURL);
  d("privacyURL", privacyURL)("newsletterURL", newsletterURL)("termOfServiceUrl", termOfServiceUrl)("howToDeleteAccountUrl", howToDeleteAccountUrl);
}
void QXMyCenterSupportData::Describe(Description& d) { d("supportURL", supportURL); }
void QXMyCenterNewsPageSingleData::Describe(Description& d) {
  d("websiteUrl", websiteUrl)("iconUrl", iconUrl)("parentsLockOnEnter", parentsLockOnEnter)("hideAfterVisit", hideAfterVisit);
  d("excludeBasedOnInstalledApps", excludeBasedOnInstalledApps)("stickerTitle", stickerTitle)("stickerImageUrl", stickerImageUrl);
  d("stickerEnable", stickerEnable)("speechBubbleText", speechBubbleText);
}
void QXMyCenterNewsPageData::Describe(Description& d) { d("newsPageList", newsPageList); }
void QXMyCenterData::Describe(Description& d) {
  d("cmsDataVersion", cmsDataVersion)("aboutData", aboutData)("supportData", supportData)("newsPageData", newsPageData);
}

}  // namespace QX::MyCenter
