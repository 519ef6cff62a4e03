#pragma once
#include <string>

#include "QXBase/events/QXBaseEventBase.h"

// Events about the start of modules, and about whose screen is in front. Every string is a module's key.
namespace QX::Base {

struct OnModuleInitializedEvent : QXBaseEventBase<std::string> {};  ///< published by the module itself when it is ready
struct OnModuleLaunchedEvent : QXBaseEventBase<std::string> {};
struct OnAllModulesInitializedEvent : QXBaseEventBase<> {};  ///< published just before the backend's configuration is fetched
struct OnUtilitiesAndModulesLaunchStartingEvent : QXBaseEventBase<> {};
struct OnUtilitiesAndModulesLaunchedEvent : QXBaseEventBase<> {};

struct OnModuleOnScreenEvent : QXBaseEventBase<std::string, bool> {};  ///< true: the module's screen opened; false: it closed
struct OnModuleScreenRequestEvent : QXBaseEventBase<std::string> {};   ///< a module asks whether it may open its screen
struct OnModuleScreenGrantedEvent : QXBaseEventBase<std::string> {};   ///< the key is that of the module that asked
struct OnModuleScreenDeniedEvent : QXBaseEventBase<std::string> {};

struct OnTestModeToggledEvent : QXBaseEventBase<bool> {};
struct OnTestModeHiddenEvent : QXBaseEventBase<> {};

}  // namespace QX::Base
