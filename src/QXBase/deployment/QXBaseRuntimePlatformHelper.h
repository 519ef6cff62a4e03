#pragma once
#include <memory>
#include <string>

#include "QXBase/deployment/Platforms.h"

namespace QX::Base {

/// Tells for which shop or partner this build is made.
class QXBaseRuntimePlatformHelper {
 public:
  using IPlatform = Runtime::IPlatform;
  static std::string GetTargetPlatformString();              ///< the name in the build's settings
  static std::unique_ptr<IPlatform> GetTargetPlatform();  ///< an `Unknown` on a PC; null if the settings name no known class
  static std::unique_ptr<IPlatform> GetPlatformFromInterfaceName(const std::string& name);
  static const IPlatform* CurrentPlatform();                 ///< read from the settings only at the first call
  template <class Shop> static bool IsCurrentPlatform() { return dynamic_cast<Shop*>(GetTargetPlatform().get()); }

  // All four return false if the platform is null or `Unknown`.
  static bool IsCurrentPlatformAndroid() { return IsAndroidPlatform(GetTargetPlatform().get()); }
  static bool IsAndroidPlatform(const IPlatform* platform);
  static bool IsCurrentPlatformB2B() { return IsB2BPlatform(GetTargetPlatform().get()); }
  static bool IsB2BPlatform(const IPlatform* platform);
};

}  // namespace QX::Base
