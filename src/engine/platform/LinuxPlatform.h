#pragma once
#include "engine/platform/Platform.h"

namespace engine {

/// What the command line decides about the device, whether there is a window or not.
struct DeviceChoices {
  std::string edition = "ostrel";  ///< which game of the family; each has its own data folder
  bool developer = false;
  Vec2 size;                       ///< pixels; zero: what suits the screen
  bool ignoreHands = false;        ///< a script plays, so real fingers and keys must not interfere
};

/// A PC under Linux.
class LinuxPlatform : public Platform {
 public:
  explicit LinuxPlatform(DeviceChoices choices) : choices(std::move(choices)) {}
  std::string AppId() override { return "org.vesk." + choices.edition; }
  std::string UserName() override;
  bool IsOnline() override;  ///< has a network, which need not lead anywhere
  Installation InstallationKind() override {
    return choices.developer ? Installation::Developer : Installation::Store;
  }

 protected:
  DeviceChoices choices;
};

}  // namespace engine
