#pragma once
#include "common/Prelude.h"
#include "engine/objects/Enums.h"

namespace QX::Vesk::Core {

enum class DeviceQualities { Lowest = 0, Low = 1, High = 2 };
const EnumInfo& EnumOf(DeviceQualities);

/// Judges at the start how much the device can do.
class QualityHelper {
 public:
  enum class QualityLevels { iOSDefault = 0, AndroidLowest = 1, AndroidLow = 2, AndroidHigh = 3, IOSLow = 4 };
  struct Device {
    int shaderLevel = 0;         ///< 30 and up has all that the pictures need
    int processors = 1;
    int processorFrequency = 0;  ///< MHz
    static Device Current();
  };

  static void SelectQuality() { SelectQuality(Device::Current()); }
  static void SelectQuality(const Device& device);
  static DeviceQualities DeviceQuality() { return _deviceQuality; }
  static int GetCurrentQualityLevel() { return static_cast<int>(level); }

 private:
  static inline DeviceQualities _deviceQuality = DeviceQualities::High;
  static inline QualityLevels level = QualityLevels::iOSDefault;
};

}  // namespace QX::Vesk::Core
