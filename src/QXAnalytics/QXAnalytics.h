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

/// What is counted about play, and to whom it is told. Callers tell the services they mean; each drops what it hears
/// until it has started, and the game as it comes starts none.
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
  void FollowAnswers();
  void Silence();
  bool isInitialized = false;
  std::optional<bool> isInChina;  // where nothing is told without consent; empty until it is known
  std::unique_ptr<QXAnalyticsPrivacyController> privacyController;
  Ref<QXAnalyticsAnswers> answers;
  ModuleInstance<QXAnalytics> instance{this};
};

}  // namespace QX::Analytics
