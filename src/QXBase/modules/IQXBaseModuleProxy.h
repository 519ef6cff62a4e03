#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// The interface through which the framework starts a module. The module publishes the events in QXBase/events/ModuleEvents.h when
/// it is initialised or launched, and when its screen opens or closes. To add a module, list its class in app/FrameworkClasses.cpp
/// and enable its record in QXBaseRuntimeData.
struct IQXBaseModuleProxy {
  virtual ~IQXBaseModuleProxy() = default;
  virtual void Initialize() = 0;  ///< must publish OnModuleInitializedEvent, now or later
  virtual void Launch() = 0;      ///< must publish OnModuleLaunchedEvent, now or later
  virtual std::string GetModuleKey() const = 0;
  virtual bool IsModuleOnScreen() const { return false; }
  virtual bool IsModuleInTheBackground() const { return false; }
  virtual bool TryMoveModuleToScreen() { return false; }
  /// Hides this module's screen, as another module wants to open its own. Returns false to refuse.
  virtual bool TryMoveModuleToBackground() { return false; }
};

}  // namespace QX::Base
