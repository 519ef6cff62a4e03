/*
 * Hands the component classes of the parents' area, among them its screen, buttons and holders of
 * service buttons, to the engine's registry in one call. GrowingButton and ServiceObjectController
 * stand before the classes that derive from them.
 */
#include "QXMyCenter/Module.h"

#include "QXMyCenter/QXMyCenterUI.h"
#include "QXMyCenter/QXMyCenterUIButton.h"
#include "QXMyCenter/news/QXMyCenterNewsPage.h"
#include "QXMyCenter/services/AboutUsOverlay.h"
#include "QXMyCenter/services/QXMyCenterServicesLayoutUtils.h"
#include "QXMyCenter/utilities/QXMyCenterUtils_AppLauncher.h"
#include "engine/objects/Registry.h"

namespace QX::MyCenter {

void RegisterClasses() {
  Registry::Add<GrowingButton, OpenCenterButton, ServiceObjectController, SecondaryServiceObjectController, QXMyCenterUI,
                QXMyCenterUIButton, QXMyCenterLanguageTextSnippet, NewsPageAnimationManager, NewsPageUI,
                AboutUsVersionInfoPopup, AboutUsOverlay, QXMyCenterServicesOrderData,
                QXMyCenterUtils_GenericNativeCallbackHandler>();
}

}  // namespace QX::MyCenter
