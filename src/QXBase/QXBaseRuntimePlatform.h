#pragma once
#include <string_view>

#include "common/Prelude.h"

namespace QX::Base {

/// The shop that a build is made for.
struct QXBaseRuntimePlatform { virtual ~QXBaseRuntimePlatform() = default; };
struct QXBaseRuntimePlatformAndroid : QXBaseRuntimePlatform {};
struct QXBaseRuntimePlatformIOS : QXBaseRuntimePlatform {};
struct QXBaseRuntimePlatformGoogle : QXBaseRuntimePlatformAndroid {};
struct QXBaseRuntimePlatformAmazon : QXBaseRuntimePlatformAndroid {};
struct QXBaseRuntimePlatformHuawei : QXBaseRuntimePlatformAndroid {};
struct QXBaseRuntimePlatformOppo : QXBaseRuntimePlatformAndroid {};

class QXBaseRuntimePlatformHelper {
 public:
  /// Null where no shop is known, as on a PC.
  static const QXBaseRuntimePlatform* GetTargetPlatform();
  static bool IsAndroidPlatform(const QXBaseRuntimePlatform* platform);
  /// "Google", "IOS" ...; anything else is none.
  static void SetPlatformName(std::string_view name);
};

}  // namespace QX::Base
