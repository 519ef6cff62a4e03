/*
 * Fills the class registry with the framework's modules and then tells the reflection helper which
 * classes implement each interface. The modules' own registration functions run first, followed by
 * one list per interface. In each call to SetInterfaceImplementers the first template argument is
 * the interface and the others are its classes. The position in a list decides which class the
 * framework picks, so these lists are more than an inventory.
 */
#include "app/FrameworkClasses.h"

#include "QXAnalytics/Module.h"
#include "QXAnalytics/QXAnalytics.h"
#include "QXBase/QXGameSettingsProxyManager.h"
#include "QXBase/permissions/Module.h"
#include "QXBase/permissions/QXPermissionHandler.h"
#include "QXBase/starter/QXStarterProxy.h"
#include "QXBase/testmode/QXTestModeConnector.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "QXBase/versions/QXModuleVersionChecker.h"
#include "QXCrossPromotion3/Module.h"
#include "QXCrossPromotion3/QXCrossPromotion3.h"
#include "QXGameSettings/Module.h"
#include "QXGameSettings/QXGameSettings.h"
#include "QXGameSettings/QXGameSettingsProxy.h"
#include "QXMyCenter/Module.h"
#include "QXMyCenter/QXMyCenter.h"
#include "QXUpdater/QXUpdater.h"
#include "QXUpdater/QXUpdaterProxy.h"
#include "QXWeChat/Module.h"
#include "QXWeChat/QXWeChat.h"
#include "QXWeChat/QXWeChatProxy.h"
#include "devtools/QXDeepLinkerTestAccessPoint.h"
#include "engine/objects/Registry.h"

namespace QX::Vesk {

using namespace Core;

/// The order of the classes matters. If the framework uses only one class of an interface, it uses the first. Of two modules with
/// the same GetModuleKey(), it uses the later one.
void RegisterFrameworkClasses() {
  // QXUpdater is added directly here, while the other modules below bring their classes in through
  // a function of their own.
  Registry::Add<QXUpdater>();
  Analytics::RegisterClasses();
  CrossPromotion3::RegisterClasses();
  GameSettings::RegisterClasses();
  MyCenter::RegisterClasses();
  RegisterPermissionClasses();
  WeChat::RegisterClasses();
  using Helper = QXBaseReflectionHelper;
  // With this order, QXWeChat is the class used where the framework wants just one, and
  // QXAnalytics wins over any earlier module that has the same key.
  Helper::SetInterfaceImplementers<IQXBaseModuleProxy, QXWeChat, QXUpdaterProxy, QXPermissionHandler, QXMyCenter,
                                   GameSettings::QXGameSettings, QXCrossPromotion3, QXAnalytics>();
  Helper::SetInterfaceImplementers<
      IModuleVersionInformation, QXBaseModuleVersionInformation, QXUpdaterModuleVersionInformation, QXWeChatModuleVersionInformation,
      QXAnalyticsModuleVersionInformation, QXMyCenterModuleVersionInformation, QXPermissionsModuleVersionInformation,
      QXCrossPromotion3ModuleVersionInformation, QXGameSettingsModuleVersionInformation>();
  Helper::SetInterfaceImplementers<IStarterProxy, QXStarterProxy>();
  // Prelude.h doesn't import QX::GameSettings into Core, so the classes of that namespace need
  // their prefix here.
  Helper::SetInterfaceImplementers<IQXGameSettingsProxy, GameSettings::QXGameSettingsProxy>();
  Helper::SetInterfaceImplementers<IQXBaseWeChatProxy, WeChat::QXBaseWeChatProxy>();
  Helper::SetInterfaceImplementers<IQXTestModeActionListener, QXBaseTestModeListener>();
  Helper::SetInterfaceImplementers<IQXDeepLinker, QXDeepLinkerTestAccessPoint>();
}

}  // namespace QX::Vesk
