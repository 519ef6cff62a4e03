/*
 * Declares the service behind the About page, together with a helper that leads to the shop.
 * Launch and ApplyBackendData are called from outside, while the private handlers react to a click
 * on the button and to the overlay being hidden. The overlay, the page data and two flags are kept
 * between these calls.
 */
#pragma once
#include <string>

#include "QXBase/events/IServiceImplementer.h"
#include "QXBase/ui/Screens.h"
#include "QXMyCenter/QXMyCenterData.h"
#include "QXMyCenter/services/IQXMyCenterSubService.h"

namespace engine { class UIRect; }

namespace QX::MyCenter {

// The name alone is enough here, as the service just keeps a Ref to the overlay.
class AboutUsOverlay;

/// Opens the game's page in the shop, where users can review it.
struct AboutUsAppReviewHelper {
  // The Java class is named as text, so the compiler can't notice when that class is renamed or
  // moved.
  static constexpr const char *CLASS_NAME = "AboutUsAppReviewHelper", *JavaClassName = "com.brollo.qxmycenter.AboutAppReviewHelper";
  static constexpr const char* TryOpenAppPageInStoreMethodName = "TryOpenAppPageInStore";
  static bool TryOpenAppPageInStore(const std::string& appReviewURL, const std::string& platformAppStorePackageName);
};

/// Opens the page "About". Stores its web addresses, so that they are also known without the backend.
class QXMyCenterAboutUsSubService : public IQXMyCenterSubService, public IServiceImplementer {
 public:
  static constexpr const char *ClassName = "QXMyCenterAboutUsSubService", *AboutUsButtonContentName = "AboutUsButtonContent", *UIObjectName = "AboutUsOverlay";
  std::string ServiceName() const override { return "AboutUs"; }
  int ServiceOrder() const override { return 10; }
  bool IsShowing() const override { return isShowing; }
  ~QXMyCenterAboutUsSubService() override;
  void Launch();
  void ApplyBackendData(const QXMyCenterAboutData& data);
  void HandleOnAllServicesDisabled();

 private:
  void HandleOnAboutButtonClicked();
  void HandleOnOverlayHidden();
  void OpenPage(const char* event, const std::string& url);
  // Being const, the choice of an address leaves aboutData and the flags as they are.
  std::string UrlOrDefault(const std::string& url, const char* member, const std::string& builtIn) const;
  void OpenBrandIntroduction();
  void OpenReview();
  void OpenPrivacyPolicy();
  void OpenNewsletter();
  void OpenTermsOfService();
  void OpenHowToDeleteAccount();
  Ref<AboutUsOverlay> aboutUsOverlay;
  QXMyCenterAboutData aboutData;
  bool backendDataReceived = false, isShowing = false;
  OneFingerOnly oneFinger;
};

}  // namespace QX::MyCenter
