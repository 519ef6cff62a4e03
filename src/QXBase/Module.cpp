/*
 * Makes the framework known to the engine: its classes, its language check, its loaders for text
 * files and a function that clears its static state. RegisterFramework starts none of the
 * services; it only leaves types and function addresses for later use. Reset is the exception in
 * timing, as it runs when the loop calls it and not during registration.
 */
#include "QXBase/Module.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguage.h"
#include "QXBase/QXBaseLanguageTextSnippet.h"
#include "QXBase/QXBaseTestMode.h"
#include "QXBase/QXStarter.h"
#include "QXBase/backend/QXBaseDataFetcher.h"
#include "QXBase/backend/QXBaseDataFetcherUrl.h"
#include "QXBase/backend/QXModulesDataServices.h"
#include "QXBase/caching/QXBaseCacher.h"
#include "QXBase/console/ConsoleWindow.h"
#include "QXBase/data/QXBaseRuntimeCoreData.h"
#include "QXBase/deeplinks/QXDeepLinkerListener.h"
#include "QXBase/deeplinks/QXDeepLinkerSettings.h"
#include "QXBase/deployment/NamedClasses.h"
#include "QXBase/expansion/GoogleOBBHandler.h"
#include "QXBase/expansion/OBBDownloadManager.h"
#include "QXBase/layout/QXCustomGridLayoutGroup.h"
#include "QXBase/layout/QXSafeAreaScaler.h"
#include "QXBase/legal/QXPrivacyPolicyPopupUI.h"
#include "QXBase/maker/MakerSettings.h"
#include "QXBase/modules/QXBaseModuleAutoInitializationConfig.h"
#include "QXBase/modules/QXBaseModuleProxyTracker.h"
#include "QXBase/parentslock/QXParentsLockChina.h"
#include "QXBase/parentslock/QXParentsLockYearOfBirthParentsLock.h"
#include "QXBase/popups/QXGenericPopupCustomUIConfig.h"
#include "QXBase/popups/QXGenericPopupUI.h"
#include "QXBase/popups/QXLoadingPopupController.h"
#include "QXBase/popups/QXNativeActionSheet.h"
#include "QXBase/popups/UIClickableText.h"
#include "QXBase/sharing/QXBaseNativeSharing.h"
#include "QXBase/sound/QXBaseSFXPlayer.h"
#include "QXBase/starter/QXStarterFader.h"
#include "QXBase/starter/QXStarterLogo.h"
#include "QXBase/starter/QXStarterVideo.h"
#include "QXBase/testmode/QXBaseTestModeControls.h"
#include "QXBase/testmode/QXTestModeConnector.h"
#include "QXBase/threads/QXBaseInvokeHelper.h"
#include "QXBase/threads/QXBaseTaskManager.h"
#include "QXBase/threads/QXBaseThreadManager.h"
#include "QXBase/ui/PressableButton.h"
#include "QXBase/web/QXWebRequestManager.h"
#include "QXBase/webview/QXBaseWebViewOverlay.h"
#include "engine/data/AssetReaders.h"
#include "engine/objects/Registry.h"
#include "engine/platform/Locale.h"
#include "engine/time/Loop.h"
#include "engine/web/WebPage.h"

namespace QX::Base {
namespace {

// Static members last as long as the process, so without this the state of one run would leak into
// the next. A class that gains static state for a single run needs a line here as well.
void Reset() {
  QXStarter::ResetStatics();
  QXBaseWebView::ResetStatics();
  QXBaseWebViewOverlay::ResetStatics();
  QXBaseWebViewHelperAndroid::ResetStatics();
  // Listeners left in this static event could belong to objects of the previous run.
  QXTestModeConnector::OnExternalTestModeTriggered.Clear();
  QXBaseThreadManager::ResetStatics();
  // Without this, a new run would begin with the backend data of the last one.
  QXModulesDataServices::LatestBackendData.clear();
}

}  // namespace

void RegisterFramework() {
  QX::Deploy::RegisterNamedClasses();
  // Stores the function's address and calls nothing yet, so the language is checked when Locale
  // asks.
  Locale::isSpoken = &QXBaseLanguageChecker::Speaks;
  // The calls group the classes by area for the reader. Each takes a list of types, so a new class
  // can join the group it fits.
  Registry::Add<QXBaseThreadManager, QXBaseTaskManager, QXBaseInvokeHelper>();
  Registry::Add<QXBaseRuntimeCoreData, QXBaseModuleAutoInitializationConfig, QXBaseModuleProxyTracker>();
  Registry::Add<QXWebRequestManager, QXBaseDataFetcher, QXBaseDataFetcherSettings, QXBaseCacher>();
  Registry::Add<UIClickableText, QXGenericPopupUI, QXGenericPopupCustomUIConfig, QXLoadingPopupController, UILoadingAnimation>();
  Registry::Add<QXStarterPlayer, QXStarterVideo, QXStarterLogo, QXStarterFader, QXDeepLinkerListener, QXDeepLinkerSettings>();
  Registry::Add<QXBaseSFXPlayer, QXBaseNativeSharing, QXCustomGridLayoutGroup, QXSafeAreaScaler, QXSetCanvasBoundsIPhoneX>();
  Registry::Add<OBBDownloadManager, GoogleOBBHandler, GoogleLVLKeyData, QXAndroidNativePopUp, QXAndroidNativePopUpTexts>();
  Registry::Add<ConsoleWindow, ConsoleCommandButton>();
  // QXBase is only made known as a class here. Its object comes into being on the first call of
  // QXBase::Instance().
  Registry::Add<QXBase, QXStarter, QXBaseLanguageTextSnippet, MakerSettings, PressableButton>();
  Registry::Add<QXBaseLanguageTextSnippetParentsLock, QXParentsLockOrientationSelector, QXParentsLockYearOfBirthNumInput,
                QXParentsLockYearOfBirthParentsLock, QXParentsLockChinaHardKeyPad, QXParentsLockChinaHard, QXParentsLockSlider, QXParentsLockSliderListener,
                QXParentsLockChinaEasy>();
  Registry::Add<QXPrivacyPolicyPopupUIPanelAnimation, QXPrivacyPolicyPopupUIPanel, QXPrivacyPolicyPopupUIAnimation, QXPrivacyPolicyPopupUI>();
  using namespace NativeUtilities::ActionSheet;
  // The using directive above covers the action sheet classes for the rest of this function. The
  // popup callback is in a different namespace and needs its qualified name.
  Registry::Add<NativeUtilities::Popup::QXNativePopupAndroidCallback, QXNativeActionSheetCallbackListener, QXNativeActionSheerEngineEditorOption, QXNativeActionSheetEngineEditor>();
  Registry::Add<QXBaseWebViewBackgroundLoadingIndicator, QXBaseWebViewOverlay, QXBaseWebViewRect, QXBaseWebViewToolbarCustomVisual>();
  Registry::Add<QXBaseTestMode, QXBaseTestModeControls, QXBaseTestModeTierSelector, QXBaseTestModeForcedRegionSelector, QXBaseTestModeButton,
                QXBaseTestModeButtonSettings>();
  // This loader and the next differ only in the file extension. Translations and tables both go
  // through ReadTextAsset and arrive as a TextAsset.
  Resources::AddLoader({&TextAsset::Info(), "texts", ".po", &ReadTextAsset, nullptr});
  Resources::AddLoader({&TextAsset::Info(), "texts", ".csv", &ReadTextAsset, nullptr});
  // Hands over the address of Reset, so nothing is cleared at this point.
  Loop::HookReset(&Reset);
}

}  // namespace QX::Base
