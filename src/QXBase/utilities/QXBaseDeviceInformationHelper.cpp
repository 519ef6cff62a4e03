/*
 * Decides whether the device is a tablet: by its name on iOS, by the screen's diagonal on Android.
 * On other systems the answer is false.
 */
#include "QXBase/utilities/QXBaseDeviceInformationHelper.h"

#include <cmath>
#include <sstream>

#include "common/logging/QXLogger.h"
#include "engine/platform/Platform.h"

namespace QX::Base {

bool QXBaseDeviceInformationHelper::IsTablet() {
  Platform& device = Platform::Current();
  if (device.System() == OperatingSystem::IOS) return device.DeviceName().find("iPad") != std::string::npos;
  return device.System() == OperatingSystem::Android && IsAndroidTablet();
}

bool QXBaseDeviceInformationHelper::IsAndroidTablet() {
  const Platform& device = Platform::Current();
  const Vec2 size = device.ScreenSize();
  const float inches = std::hypot(size.x, size.y) / device.Dpi();
  // Outside 6 to 6.5 inches, the general dpi settles the answer. A screen of 1080 x 1920 at 350
  // dpi has 2203 / 350 = 6.29 inches, so it needs the check by axis below.
  if (inches < 6.0f || inches > 6.5f) return inches > 6.5f;
  const Vec2 dpi = GetAndroidDeviceDPI();  // Dpi() isn't exact enough near 6.5 inches
  return std::hypot(size.x / dpi.x, size.y / dpi.y) > 6.5f;
}

Vec2 QXBaseDeviceInformationHelper::GetAndroidDeviceDPI() {
  const Vec2 dpi = Platform::Current().DpiByAxis();
  std::ostringstream line;
  line << "Android xdpi:" << dpi.x << " ydpi:" << dpi.y;
  QXLogger::Log("QXBaseDeviceInformationHelper", line.str());
  return dpi;
}

}  // namespace QX::Base
