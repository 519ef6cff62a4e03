#pragma once
#include "engine/platform/Platform.h"

namespace engine {

/// Settings of the device from the command line.
struct DeviceChoices {
  std::string edition = "ostrel";  ///< the edition to play first; each has its own data folder
  bool developer = false;
  Vec2 size;                       ///< window size in pixels; zero: a suitable one
  std::string folder;              ///< for all files that the game writes; empty: the user's usual folders
  bool ignoreInput = false;        ///< ignores real fingers and keys, which would disturb a play script
  bool fullScreen = false;
};

/// The common part of DesktopPlatform and HeadlessPlatform.
class LinuxPlatform : public Platform {
 public:
  explicit LinuxPlatform(DeviceChoices choices) : choices(std::move(choices)) {}
  std::string AppId() override { return IdOf(choices.edition); }
  static std::string IdOf(const std::string& edition) { return "org.vesk." + edition; }
  void SwitchEdition(const std::string& edition, const std::string&, const Picture*) override { choices.edition = edition; }
  std::string DataFolder() override;
  std::string SharedFolder() override;
  std::string CacheFolder() override;
  std::string PicturesFolder() override;
  std::string UserName() override;
  bool IsOnline() override;  ///< true if connected to a network, even one without internet
  /// The game draws the message itself, as a desktop's message window may lack letters or be missing.
  void ShowMessage(const std::string& title, const std::string& text, const std::vector<std::string>& buttons,
                   std::function<void(int)> done) override;
  Installation InstallationKind() override {
    return choices.developer ? Installation::Developer : Installation::Store;
  }

 protected:
  std::string Below(const std::string& name) const;
  DeviceChoices choices;
};

}  // namespace engine
