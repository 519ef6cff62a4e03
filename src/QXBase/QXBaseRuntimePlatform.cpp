/*
 * Remembers which shop the build is for as a pointer to one of several static objects, so the
 * pointer stays valid and can be compared or cast. It is null until SetPlatformName receives a
 * known name.
 */
#include "QXBase/QXBaseRuntimePlatform.h"

namespace QX::Base {
namespace {
const QXBaseRuntimePlatform* current = nullptr;
}

const QXBaseRuntimePlatform* QXBaseRuntimePlatformHelper::GetTargetPlatform() { return current; }

bool QXBaseRuntimePlatformHelper::IsAndroidPlatform(const QXBaseRuntimePlatform* platform) {
  // The cast gives null for a null platform too, so an unknown shop counts as not Android.
  return dynamic_cast<const QXBaseRuntimePlatformAndroid*>(platform) != nullptr;
}

void QXBaseRuntimePlatformHelper::SetPlatformName(std::string_view name) {
  static const QXBaseRuntimePlatformIOS ios;
  static const QXBaseRuntimePlatformGoogle google;
  static const QXBaseRuntimePlatformAmazon amazon;
  static const QXBaseRuntimePlatformHuawei huawei;
  static const QXBaseRuntimePlatformOppo oppo;
  // An unknown name also clears a shop that was set earlier.
  current = name == "IOS" ? &ios : nullptr;
  if (name == "Google") current = &google;
  if (name == "Amazon") current = &amazon;
  if (name == "Huawei") current = &huawei;
  if (name == "Oppo") current = &oppo;
}

}  // namespace QX::Base
