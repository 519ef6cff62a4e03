/*
 * Sorts the device into a quality level by shader level and processor power, then reduces that
 * level to the three steps of DeviceQualities. SelectQuality() stores both results in static
 * members, which hold their defaults until it has run.
 */
#include "game/core/world/QualityHelper.h"

#include <algorithm>
#include <string>
#include <thread>

#include "engine/data/Files.h"
#include "engine/data/Log.h"

namespace QX::Vesk::Core {
namespace {

constexpr int LeastShaderLevel = 30, WeakProcessor = 2500, StrongProcessor = 6500;

QualityHelper::QualityLevels Judge(const QualityHelper::Device& device) {
  using enum QualityHelper::QualityLevels;
  Log::Info("Android Level Check - Shader level: " + std::to_string(device.shaderLevel));
  // Decides before the processor is considered, so even a weak one gives AndroidLow here, not
  // AndroidLowest.
  if (device.shaderLevel < LeastShaderLevel) return AndroidLow;
  // Two processors with 1200 MHz give 2400, so AndroidLowest; four with 1500 give 6000, so
  // AndroidLow. Exactly 6500 is already AndroidHigh.
  const int power = device.processors * device.processorFrequency;
  Log::Info("Android Level Check - Processor Value: " + std::to_string(power));
  return power < WeakProcessor ? AndroidLowest : power < StrongProcessor ? AndroidLow : AndroidHigh;
}

}  // namespace

const EnumInfo& EnumOf(DeviceQualities) {
  static const EnumInfo info("DeviceQualities", {{"Lowest", 0}, {"Low", 1}, {"High", 2}});
  return info;
}

QualityHelper::Device QualityHelper::Device::Current() {
  constexpr int usualFrequency = 2000;  // MHz, if the device doesn't report it
  const auto kilohertz = Files::Read("/sys/devices/system/cpu/cpu0/cpufreq/cpuinfo_max_freq");
  // The file holds kHz: 1800000 becomes 1800 MHz. A missing file or text without a number gives 0,
  // which is replaced by usualFrequency below.
  const int frequency = kilohertz ? std::atoi(kilohertz->c_str()) / 1000 : 0;
  // The shader level, 45, is fixed: a device without the necessary shaders can't run this program.
  return {45, std::max(1, static_cast<int>(std::thread::hardware_concurrency())), frequency > 0 ? frequency : usualFrequency};
}

void QualityHelper::SelectQuality(const Device& device) {
  level = Judge(device);
  switch (level) {
    case QualityLevels::AndroidLowest:
    case QualityLevels::IOSLow: _deviceQuality = DeviceQualities::Lowest; break;
    case QualityLevels::AndroidLow: _deviceQuality = DeviceQualities::Low; break;
    default: _deviceQuality = DeviceQualities::High;
  }
  Log::Info(NameOf(_deviceQuality) + " has been selected for the device. - QualityHelper");
}

}  // namespace QX::Vesk::Core
