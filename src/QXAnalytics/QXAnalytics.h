#pragma once
#include <memory>
#include <optional>
#include <string>

#include "QXAnalytics/AppsFlyerSDK/AppsFlyerManager.h"
#include "QXAnalytics/EngineSDK/EngineAnalyticsManager.h"
#include "QXAnalytics/FirebaseSDK/FirebaseAnalyticsManager.h"
#include "QXAnalytics/FlurrySDK/FlurryManager.h"
#include "QXAnalytics/MixpanelSDK/MixpanelAnalyticsManager.h"
#include "QXAnalytics/SensorsDataSDK/SensorsDataManager.h"
#include "QXBase/modules/IQXBaseModuleProxy.h"
#include "QXBase/modules/ModuleInstance.h"

namespace QX::Base { enum class QXBaseConnectionState : int; }

namespace QX::Analytics {

class QXAnalyticsAnswers;
class QXAnalyticsPrivacyController;

struct QXAnalyticsEventConsts {
  static constexpr const char *SessionEndEventName = "SessionEnd", *SessionEndParameterName = "Duration";
};

/// The analytics module. Events are logged directly to a service, such as `Instance().Mixpanel`. A service ignores events until it
/// is initialised. The default settings initialise none.
class QXAnalytics : public IQXBaseModuleProxy {
 public:
  static constexpr const char* ClassName = "QXAnalytics";
  static QXAnalytics& Instance();
  QXAnalytics();
  ~QXAnalytics() override;

  SensorsDataManager SensorsData;
  FlurryManager Flurry;
  EngineAnalyticsManager EngineAnalytics;
  AppsFlyerManager AppsFlyer;
  MixpanelAnalyticsManager Mixpanel;
  FirebaseAnalyticsManager Firebase;

  void Initialize() override;
  void Launch() override;
  std::string GetModuleKey() const override { return ClassName; }
  bool IsModuleOnScreen() const override;

 private:
  void InitializeStandaloneSDKManagers();
  void InitializeSessionTracker();
  void InitializeSDKManagersWithBackendData();
  void OnTestModeToggled(bool isEnabled);
  void HandleOnSessionInterrupted(int seconds);
  void HandleOnConnectionStatusUpdated(QXBaseConnectionState state);
  void ApplyPrivacyAnswers();
  void Silence();
  bool isInitialized = false;
  // True if the user is in China, where events need consent. No value until that is known.
  std::optional<bool> isInChina;
  std::unique_ptr<QXAnalyticsPrivacyController> privacyController;
  Ref<QXAnalyticsAnswers> answers;
  ModuleInstance<QXAnalytics> instance{this};
};

}  // namespace QX::Analytics
