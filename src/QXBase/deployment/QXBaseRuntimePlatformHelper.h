#pragma once
#include <memory>
#include <string>

#include "QXBase/deployment/Platforms.h"

namespace QX::Base {

/// For which shop or partner this build is made.
class QXBaseRuntimePlatformHelper {
 public:
  using IPlatform = Runtime::IPlatform;
  static std::string GetTargetPlatformString();              ///< as the build's settings name it
  static std::unique_ptr<IPlatform> GetTargetPlatform();     ///< Unknown on a PC; null for a name that nobody knows
  static std::unique_ptr<IPlatform> GetPlatformFromInterfaceName(const std::string& name);
  static const IPlatform* CurrentPlatform();                 ///< as the settings said at the program's start
  template <class Shop> static bool IsCurrentPlatform() { return dynamic_cast<Shop*>(GetTargetPlatform().get()); }

  // No shop at all is neither of these.
  static bool IsCurrentPlatformAndroid() { return IsAndroidPlatform(GetTargetPlatform().get()); }
  static bool IsAndroidPlatform(const IPlatform* platform);
  static bool IsCurrentPlatformB2B() { return IsB2BPlatform(GetTargetPlatform().get()); }
  static bool IsB2BPlatform(const IPlatform* platform);
};

}  // namespace QX::Base
