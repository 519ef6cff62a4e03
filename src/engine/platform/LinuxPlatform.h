#pragma once
#include "engine/platform/Platform.h"

namespace engine {

/// What the command line decides about the device, whether there is a window or not.
struct DeviceChoices {
  std::string edition = "ostrel";  ///< which game of the family is played first; each has its own data folder
  bool developer = false;
  Vec2 size;                       ///< pixels; zero: what suits the screen
  std::string folder;              ///< for all files of the game; empty: the user's own folders
  bool ignoreHands = false;        ///< a script plays, so real fingers and keys must not interfere
  bool fullScreen = false;         ///< begins so
};

/// A PC under Linux.
class LinuxPlatform : public Platform {
 public:
  explicit LinuxPlatform(DeviceChoices choices) : choices(std::move(choices)) {}
  std::string AppId() override { return IdOf(choices.edition); }
  static std::string IdOf(const std::string& edition) { return "org.vesk." + edition; }
  void ShowGame(const std::string& edition, const std::string&, const Picture*) override { choices.edition = edition; }
  std::string DataFolder() override;
  std::string SharedFolder() override;
  std::string CacheFolder() override;
  std::string PicturesFolder() override;
  std::string UserName() override;
  bool IsOnline() override;  ///< has a network, which need not lead anywhere
  void ShowMessage(const std::string& title, const std::string& text, const std::vector<std::string>& buttons,
                   std::function<void(int)> done) override;  ///< in the game's own window: the desktop's may lack letters, or be missing
  Installation InstallationKind() override {
    return choices.developer ? Installation::Developer : Installation::Store;
  }

 protected:
  std::string Below(const std::string& name) const;
  DeviceChoices choices;
};

}  // namespace engine
