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

/// Lets grown-ups stop the counting: a button in their hub, and behind it a screen from which every service is left at
/// once. From then on nothing is counted, whatever the services answer. Those that haven't agreed yet, or are added later,
/// are asked again at each start; one that wants to show a page waits until somebody is on the screen.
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
  void DoOnBackendDataReceived();  ///< for everybody but people in China

 private:
  void HandleOnAllServicesCanEnable();
  void HandleOnAllServicesDisabled();
  void TryLoadService();
  void HandleOnPrivacyServiceButtonPressed();
  void HandleOnOptOutButtonPressed();
  void HandleOnOverlayClosed();
  void HandleOnPrivacyPolicyTextClicked();
  void ForgetThoseLeft();
  void StartOptingOut();
  void HandleOnOptOutSucceed(IOptOutable* service);
  void HandleOnOptOutFailed(IOptOutable* service);
  void HandleOptingOutComplete();
  void ShowHowItStands();
  Ref<QXAnalyticsPrivacyOverlay> privacyOverlay;
  bool isTryingToOptOut = false, canLoadService = false, hasCountryRequirements = false, serviceLoaded = false;
  std::vector<IOptOutable*> sdksToOptOut;
  std::map<IOptOutable*, bool> sdksWithOptOutResult;
  OneFingerOnly oneFinger;
};

}  // namespace QX::Analytics
