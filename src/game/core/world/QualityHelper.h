#pragma once
#include "common/Prelude.h"
#include "engine/objects/Enums.h"

namespace QX::Vesk::Core {

enum class DeviceQualities { Lowest = 0, Low = 1, High = 2 };
const EnumInfo& EnumOf(DeviceQualities);

/// Rates the performance of the device when the game starts.
class QualityHelper {
 public:
  enum class QualityLevels { iOSDefault = 0, AndroidLowest = 1, AndroidLow = 2, AndroidHigh = 3, IOSLow = 4 };
  struct Device {
    int shaderLevel = 0;         ///< 30 or more is enough for all pictures
    int processors = 1;
    int processorFrequency = 0;  ///< in MHz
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
