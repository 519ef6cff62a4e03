#pragma once
#include <string>

#include "QXBase/events/QXBaseEventBase.h"

// The life of modules, and who may be in front. Every text is a module's key.
namespace QX::Base {

struct OnModuleInitializedEvent : QXBaseEventBase<std::string> {};  ///< by the module itself, now or later
struct OnModuleLaunchedEvent : QXBaseEventBase<std::string> {};
struct OnAllModulesInitializedEvent : QXBaseEventBase<> {};         ///< just before the backend is asked
struct OnUtilitiesAndModulesLaunchStartingEvent : QXBaseEventBase<> {};
struct OnUtilitiesAndModulesLaunchedEvent : QXBaseEventBase<> {};

struct OnModuleOnScreenEvent : QXBaseEventBase<std::string, bool> {};  ///< its screen opened or closed
struct OnModuleScreenRequestEvent : QXBaseEventBase<std::string> {};   ///< a module wants the front
struct OnModuleScreenGrantedEvent : QXBaseEventBase<std::string> {};   ///< with the key of who asked
struct OnModuleScreenDeniedEvent : QXBaseEventBase<std::string> {};

struct OnTestModeToggledEvent : QXBaseEventBase<bool> {};  ///< whether it is in force now
struct OnTestModeHiddenEvent : QXBaseEventBase<> {};

}  // namespace QX::Base
