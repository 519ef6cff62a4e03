#pragma once
#include <string>

#include "common/Prelude.h"

namespace QX::Base {

/// A module as the framework's host sees it. It tells what happens to it through the events in
/// QXBase/events/ModuleEvents.h: that it is initialised, that it is launched, and whenever its screen opens or
/// closes. To add one, list its class in app/FrameworkClasses.cpp and switch its record on in QXBaseRuntimeData.
struct IQXBaseModuleProxy {
  virtual ~IQXBaseModuleProxy() = default;
  virtual void Initialize() = 0;  ///< answered with OnModuleInitializedEvent, now or later
  virtual void Launch() = 0;      ///< answered with OnModuleLaunchedEvent
  virtual std::string GetModuleKey() const = 0;
  virtual bool IsModuleOnScreen() const { return false; }
  virtual bool IsModuleInTheBackground() const { return false; }
  virtual bool TryMoveModuleToScreen() { return false; }
  /// Another module wants the front; false refuses.
  virtual bool TryMoveModuleToBackground() { return false; }
};

}  // namespace QX::Base
