#include "app/FrameworkClasses.h"

#include "QXAnalytics/QXAnalytics.h"
#include "QXBase/starter/QXStarterProxy.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "QXBase/versions/QXModuleVersionChecker.h"
#include "QXCrossPromotion3/QXCrossPromotion3.h"
#include "QXGameSettings/QXGameSettings.h"
#include "QXGameSettings/QXGameSettingsProxy.h"
#include "QXMyCenter/QXMyCenter.h"
#include "QXPermissions/QXPermissionHandler.h"
#include "QXUpdater/QXUpdater.h"
#include "QXUpdater/QXUpdaterProxy.h"
#include "QXWeChat/QXWeChat.h"
#include "devtools/QXDeepLinkerTestAccessPoint.h"
#include "engine/objects/Registry.h"

namespace QX::Vesk {

using namespace Core;

/// One call for each interface. Where the framework wants a single implementer it takes the first; of two modules
/// with one key the later one counts.
void ListFrameworkClasses() {
  Registry::Add<QXUpdater>();
  using Helper = QXBaseReflectionHelper;
  Helper::SetInterfaceImplementers<IQXBaseModuleProxy, QXWeChat, QXUpdaterProxy, QXPermissionHandler, QXMyCenter,
                                   QXGameSettings, QXCrossPromotion3, QXAnalytics>();
  Helper::SetInterfaceImplementers<
      IModuleVersionInformation, QXBaseModuleVersionInformation, QXUpdaterModuleVersionInformation, QXWeChatModuleVersionInformation,
      QXAnalyticsModuleVersionInformation, QXMyCenterModuleVersionInformation, QXPermissionsModuleVersionInformation,
      QXCrossPromotion3ModuleVersionInformation, QXGameSettingsModuleVersionInformation>();
  Helper::SetInterfaceImplementers<IStarterProxy, QXStarterProxy>();
  Helper::SetInterfaceImplementers<IQXGameSettingsProxy, QXGameSettingsProxy>();
  Helper::SetInterfaceImplementers<IQXDeepLinker, QXDeepLinkerTestAccessPoint>();
}

}  // namespace QX::Vesk
