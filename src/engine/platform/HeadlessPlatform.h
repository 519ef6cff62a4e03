#pragma once
#include "engine/platform/LinuxPlatform.h"

namespace engine {

/// A device without a window. OffscreenContext can still take pictures.
class HeadlessPlatform : public LinuxPlatform {
 public:
  explicit HeadlessPlatform(DeviceChoices choices) : LinuxPlatform(std::move(choices)) {}
  Vec2 ScreenSize() const override { return choices.size == Vec2{} ? Vec2{1280, 720} : choices.size; }
};

}  // namespace engine
