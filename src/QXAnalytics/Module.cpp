#include "QXAnalytics/Module.h"

#include "QXAnalytics/AppsFlyerSDK/AppsFlyerSDKHandler.h"
#include "QXAnalytics/EngineSDK/EngineAnalyticsManager.h"
#include "QXAnalytics/MixpanelSDK/MixpanelClient.h"
#include "QXAnalytics/QXAnalyticsSessionTracker.h"
#include "QXAnalytics/privacy/QXAnalyticsPrivacyOverlay.h"
#include "engine/objects/Registry.h"

namespace QX::Analytics {

void RegisterClasses() {
  Registry::Add<AppsFlyerSDKHandler, AppsFlyerSDKHandlerAndroid, AppsFlyerSDKHandlerIOS, AppsFlyerSDKHandlerEditor,
                EngineAnalyticsOptOutHelper, MixpanelClient, QXAnalyticsSessionTracker, QX::Base::QXAnalyticsUIButton,
                QX::Base::QXAnalyticsLanguageTextSnippet, QX::Base::QXAnalyticsLoadingCircle,
                QX::Base::QXAnalyticsPrivacyOverlay>();
}

}  // namespace QX::Analytics
