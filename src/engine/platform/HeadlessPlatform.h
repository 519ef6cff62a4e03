#pragma once
#include "engine/platform/LinuxPlatform.h"

namespace engine {

/// Runs without a window. With OffscreenContext pictures can be taken all the same.
class HeadlessPlatform : public LinuxPlatform {
 public:
  explicit HeadlessPlatform(DeviceChoices choices) : LinuxPlatform(std::move(choices)) {}
  Vec2 ScreenSize() const override { return choices.size == Vec2{} ? Vec2{1280, 720} : choices.size; }
};

}  // namespace engine
