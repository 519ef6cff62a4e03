#pragma once
#include <map>
#include <string>
#include <vector>

#include "QXAnalytics/privacy/IOptOutable.h"
#include "QXBase/events/IServiceImplementer.h"
#include "QXBase/ui/Screens.h"
#include "common/Prelude.h"

namespace QX::Analytics {

class QXAnalyticsPrivacyOverlay;

/// Lets grown-ups switch analytics off, on a screen in the parents' area. From then on, no events are sent, whatever the services
/// answer. Services that haven't confirmed the opt-out are asked again at each start.
class QXAnalyticsPrivacyController : public IServiceImplementer {
 public:
  static constexpr const char *PrivacyServiceID = "QXAnalyticsPrivacy", *ClassName = "QXAnalyticsPrivacyController";
  static constexpr const char* PrivacyButtonContentName = "QXAnalyticsPrivacyButtonContent";
  std::string ServiceName() const override { return PrivacyServiceID; }
  int ServiceOrder() const override { return 60; }
  bool IsAnalyticsEnabled() const;
  bool IsOnScreen() const { return privacyOverlay; }
  ~QXAnalyticsPrivacyController() override;
  void Initialize(std::vector<IOptOutable*> optOutableSDKs);
  void DoOnBackendDataReceived();  ///< outside China: offers the opt-out screen, and repeats unconfirmed opt-outs

 private:
  void HandleOnAllServicesCanEnable();
  void HandleOnAllServicesDisabled();
  void TryLoadService();
  void HandleOnPrivacyServiceButtonPressed();
  void HandleOnOptOutButtonPressed();
  void HandleOnOverlayClosed();
  void HandleOnPrivacyPolicyTextClicked();
  void RemoveOptedOut();
  void StartOptingOut();
  void HandleOnOptOutSucceed(IOptOutable* service);
  void HandleOnOptOutFailed(IOptOutable* service);
  void HandleOptingOutComplete();
  void ShowPrivacyState();
  Ref<QXAnalyticsPrivacyOverlay> privacyOverlay;
  bool isTryingToOptOut = false, canLoadService = false, hasCountryRequirements = false, serviceLoaded = false;
  std::vector<IOptOutable*> sdksToOptOut;
  std::map<IOptOutable*, bool> sdksWithOptOutResult;
  OneFingerOnly oneFinger;
};

}  // namespace QX::Analytics
