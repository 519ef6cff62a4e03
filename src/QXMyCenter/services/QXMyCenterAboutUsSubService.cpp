/*
 * Runs the "About" service, which links the overlay to the backend's addresses and to the other
 * services. Launch creates the overlay, connects its events to the Open methods, publishes the
 * service's button and restores the stored addresses. ApplyBackendData replaces and stores them,
 * and may run before Launch. A click on the button publishes OnServiceOpened, and hiding the
 * overlay publishes OnServiceClosed, with isShowing true in between.
 */
#include "QXMyCenter/services/QXMyCenterAboutUsSubService.h"

#include "QXBase/QXBase.h"
#include "QXBase/data/SectionText.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/events/ServiceEvents.h"
#include "QXBase/webview/QXBaseWebView.h"
#include "QXMyCenter/QXMyCenterAnalytics.h"
#include "QXMyCenter/QXMyCenterLogger.h"
#include "QXMyCenter/services/AboutUsOverlay.h"
#include "engine/data/Preferences.h"
#include "engine/platform/Platform.h"
#include "engine/ui/UIRect.h"

namespace QX::MyCenter {
namespace {
template <class E> E& GetEvent() { return QXBaseEventAggregator::GetEvent<E>(); }
}  // namespace

// Returns false without an address, or if the Android plugin answers anything but "true". For the
// browser, true only means that it was asked to open the address.
bool AboutUsAppReviewHelper::TryOpenAppPageInStore(const std::string& appReviewURL, const std::string& platformAppStorePackageName) {
  if (appReviewURL.empty()) {
    QXMyCenterLogger::LogError(CLASS_NAME, "AppReviewURL is null, please check the backend data!");
    return false;
  }
  // The plugin needs a package name as well as Android; in other cases the address goes to the
  // browser.
  if (!platformAppStorePackageName.empty() && Platform::Current().System() == OperatingSystem::Android)
    return Platform::Current().CallPlugin(JavaClassName, TryOpenAppPageInStoreMethodName, {appReviewURL, platformAppStorePackageName}) == "true";
  OpenInBrowser(appReviewURL);
  return true;
}

using About = QXMyCenterAboutUsSubService;

// Also runs if Launch was never called or the handler has already unsubscribed itself, so
// Unsubscribe must cope with having nothing to remove.
About::~QXMyCenterAboutUsSubService() {
  GetEvent<OnAllServicesDisabled>().Unsubscribe(this, &About::HandleOnAllServicesDisabled);
}

void About::Launch() {
  aboutUsOverlay = MakeScreen<AboutUsOverlay>(ForOrientation(UIObjectName));
  aboutUsOverlay->Initialize();
  aboutUsOverlay->OnBrandIntroductionButtonPressed.Add(this, &About::OpenBrandIntroduction);
  aboutUsOverlay->OnWriteReviewButtonPressed.Add(this, &About::OpenReview);
  aboutUsOverlay->OnPrivacyPolicyButtonPressed.Add(this, &About::OpenPrivacyPolicy);
  aboutUsOverlay->OnNewsLetterButtonPressed.Add(this, &About::OpenNewsletter);
  aboutUsOverlay->OnBtnTermOfServicePressed.Add(this, &About::OpenTermsOfService);
  aboutUsOverlay->OnBtnHowToDeleteAccountPressed.Add(this, &About::OpenHowToDeleteAccount);
  aboutUsOverlay->OnOverlayHidden.Add(this, &About::HandleOnOverlayHidden);
  aboutUsOverlay->SetAppIconImage(QXBase::Instance().RuntimeCoreData.myCenterInformationData.appIconPath);
  // The backend's data may have come before the overlay existed, when ApplyBackendData had no
  // indicator to change.
  if (backendDataReceived) aboutUsOverlay->SetBackendDataIndicatorStateToReceived();
  GetEvent<OnAllServicesDisabled>().Subscribe(this, &About::HandleOnAllServicesDisabled);
  // The callback keeps a pointer to this service, which must therefore outlive the published
  // button.
  GetEvent<OnSecondaryServiceInitialized>().Publish(ServiceName(), ServiceOrder(), MakeScreen<UIRect>(AboutUsButtonContentName),
                                                    [this] { HandleOnAboutButtonClicked(); });
  // Can't bring back older addresses: if backend data came before Launch, ApplyBackendData has
  // already stored it under the same key.
  const std::string cached = Preferences::GetText(ClassName);
  std::string error;
  if (!cached.empty() && !FromText(aboutData, cached, ClassName, error)) QXMyCenterLogger::LogError(ClassName, "The stored addresses can't be read: " + error);
}

// Replaces all addresses without merging, so one that is now empty also overwrites the stored one.
// Storing them gives the next Launch something to use before the backend answers.
void About::ApplyBackendData(const QXMyCenterAboutData& data) {
  backendDataReceived = true;
  aboutData = data;
  if (aboutUsOverlay) aboutUsOverlay->SetBackendDataIndicatorStateToReceived();
  Preferences::Set(ClassName, ToText(aboutData));
  Preferences::Flush();
}

void About::HandleOnAllServicesDisabled() {
  GetEvent<OnAllServicesDisabled>().Unsubscribe(this, &About::HandleOnAllServicesDisabled);
  if (!aboutUsOverlay) return;
  // Hiding comes before destroying, because it raises OnOverlayHidden and so ends oneFinger and
  // publishes OnServiceClosed.
  if (isShowing) aboutUsOverlay->Hide();
  DestroyNow(&aboutUsOverlay->Owner());
  aboutUsOverlay = nullptr;
}

// Uses the overlay unchecked, so it may run only between Launch and HandleOnAllServicesDisabled.
// The buttons are updated at each opening and so follow new backend data. Those for privacy, terms
// and account deletion aren't checked, as UrlOrDefault gives them a built-in address.
void About::HandleOnAboutButtonClicked() {
  // Hides buttons that have no address to open.
  aboutUsOverlay->brandIntroductionButton->Owner().SetActive(!aboutData.brandIntroductionURL.empty());
  aboutUsOverlay->newsletterButton->Owner().SetActive(!aboutData.newsletterURL.empty());
  aboutUsOverlay->writeReviewButton->Owner().SetActive(!aboutData.appReviewURL.empty());
  aboutUsOverlay->Show();
  isShowing = true;
  GetEvent<OnServiceOpened>().Publish(ServiceName());
  oneFinger.Begin();
}
// The close button, the back key and HandleOnAllServicesDisabled all arrive here through Hide, so
// each Begin gets its End whichever way the overlay closes.
void About::HandleOnOverlayHidden() {
  oneFinger.End();
  isShowing = false;
  GetEvent<OnServiceClosed>().Publish(ServiceName());
}

// Takes the member's name only for the log. An empty termOfServiceUrl logs "termOfServiceUrl is
// empty in CMS." and opens the default address.
std::string About::UrlOrDefault(const std::string& url, const char* member, const std::string& builtIn) const {
  if (!url.empty()) return url;
  QXMyCenterLogger::Log(ClassName, std::string(member) + " is empty in CMS.");
  return builtIn;
}

// Reports the tap first, so it is counted even if the page doesn't open.
void About::OpenPage(const char* event, const std::string& url) {
  QXMyCenterAnalytics::Send(event);
  QXBaseWebView::OpenWebView(url);
}

// Needs no default address, since this button and the newsletter's are hidden while theirs is
// empty.
void About::OpenBrandIntroduction() { OpenPage("MyCenter_AboutQX_Tap", aboutData.brandIntroductionURL); }
void About::OpenNewsletter() { OpenPage("MyCenter_Newsletter_Tap", aboutData.newsletterURL); }
void About::OpenPrivacyPolicy() {
  OpenPage("MyCenter_PrivacyPolicy_Tap", UrlOrDefault(aboutData.privacyURL, "privacyURL", QXMyCenterAboutData::DefaultPrivacyURL()));
}
void About::OpenTermsOfService() {
  OpenPage("MyCenter_TermOfService_Tap", UrlOrDefault(aboutData.termOfServiceUrl, "termOfServiceUrl", QXMyCenterAboutData::DefaultTermOfServiceUrl()));
}
void About::OpenHowToDeleteAccount() {
  OpenPage("MyCenter_HowToDeleteAccount_Tap",
           UrlOrDefault(aboutData.howToDeleteAccountUrl, "howToDeleteAccountUrl", QXMyCenterAboutData::DefaultHowToDeleteAccountUrl()));
}
// Leaves the web view out: the helper opens the store through the plugin or the browser. Its
// result isn't used, as it logs a missing address itself.
void About::OpenReview() {
  QXMyCenterAnalytics::Send("MyCenter_WriteReview_Tap");
  AboutUsAppReviewHelper::TryOpenAppPageInStore(aboutData.appReviewURL, aboutData.platformAppStorePackageName);
}

}  // namespace QX::MyCenter
