/*
 * Hands the module's component classes to the engine's Registry as template arguments of a single
 * call, so a further class needs its header included above and a place in the list.
 */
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
                EngineAnalyticsOptOutHelper, MixpanelClient, QXAnalyticsSessionTracker, QXAnalyticsUIButton,
                QXAnalyticsLanguageTextSnippet, QXAnalyticsLoadingCircle,
                QXAnalyticsPrivacyOverlay>();
}

}  // namespace QX::Analytics
