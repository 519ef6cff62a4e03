#include "QXBase/Module.h"

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLanguageTextSnippet.h"
#include "QXBase/console/ConsoleWindow.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/QXStarter.h"
#include "QXBase/backend/QXBaseDataFetcher.h"
#include "QXBase/backend/QXBaseDataFetcherUrl.h"
#include "QXBase/backend/QXModulesDataServices.h"
#include "QXBase/caching/QXBaseCacher.h"
#include "QXBase/data/QXBaseRuntimeCoreData.h"
#include "QXBase/deeplinks/QXDeepLinkerListener.h"
#include "QXBase/deeplinks/QXDeepLinkerSettings.h"
#include "QXBase/deployment/NamedClasses.h"
#include "QXBase/expansion/GoogleOBBHandler.h"
#include "QXBase/expansion/OBBDownloadManager.h"
#include "QXBase/layout/QXCustomGridLayoutGroup.h"
#include "QXBase/layout/QXSafeAreaScaler.h"
#include "QXBase/modules/QXBaseModuleAutoInitializationConfig.h"
#include "QXBase/modules/QXBaseModuleProxyTracker.h"
#include "QXBase/popups/QXGenericPopupCustomUIConfig.h"
#include "QXBase/popups/QXGenericPopupUI.h"
#include "QXBase/popups/QXLoadingPopupController.h"
#include "QXBase/popups/UIClickableText.h"
#include "QXBase/sharing/QXBaseNativeSharing.h"
#include "QXBase/sound/QXBaseSFXPlayer.h"
#include "QXBase/starter/QXStarterFader.h"
#include "QXBase/starter/QXStarterLogo.h"
#include "QXBase/starter/QXStarterVideo.h"
#include "QXBase/threads/QXBaseInvokeHelper.h"
#include "QXBase/threads/QXBaseTaskManager.h"
#include "QXBase/threads/QXBaseThreadManager.h"
#include "QXBase/web/QXWebRequestManager.h"
#include "engine/data/AssetReaders.h"
#include "engine/objects/Registry.h"
#include "engine/time/Loop.h"

namespace QX::Base {
namespace {

void Reset() {
  QXStarter::ResetStatics();
  QXParentsLockManager::ResetStatics();
  QXBaseThreadManager::ResetStatics();
  QXModulesDataServices::LatestBackendData.clear();
}

}  // namespace

void RegisterFramework() {
  QX::Deploy::ListNamedClasses();
  Registry::Add<QXBaseThreadManager, QXBaseTaskManager, QXBaseInvokeHelper>();
  Registry::Add<QXBaseRuntimeCoreData, QXBaseModuleAutoInitializationConfig, QXBaseModuleProxyTracker>();
  Registry::Add<QXWebRequestManager, QXBaseDataFetcher, QXBaseDataFetcherSettings, QXBaseCacher>();
  Registry::Add<UIClickableText, QXGenericPopupUI, QXGenericPopupCustomUIConfig, QXLoadingPopupController, UILoadingAnimation>();
  Registry::Add<QXStarterPlayer, QXStarterVideo, QXStarterLogo, QXStarterFader, QXDeepLinkerListener, QXDeepLinkerSettings>();
  Registry::Add<QXBaseSFXPlayer, QXBaseNativeSharing, QXCustomGridLayoutGroup, QXSafeAreaScaler, QXSetCanvasBoundsIPhoneX>();
  Registry::Add<OBBDownloadManager, GoogleOBBHandler, GoogleLVLKeyData, QXAndroidNativePopUp, QXAndroidNativePopUpTexts>();
  Registry::Add<ConsoleWindow, ConsoleCommandButton>();
  Registry::Add<QXBase, QXStarter, QXBaseLanguageTextSnippet>();
  Resources::AddLoader({&TextAsset::Info(), "texts", ".po", &ReadTextAsset, nullptr});
  Loop::HookReset(&Reset);
}

}  // namespace QX::Base
