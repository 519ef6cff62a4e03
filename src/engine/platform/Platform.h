#pragma once
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/math/Shapes.h"
#include "engine/objects/Enums.h"

namespace engine {

class Picture;

enum class Installation { Store, Developer, Editor };
const EnumInfo& EnumOf(Installation);
enum class OperatingSystem { Desktop, Android, IOS };

/// How the game's picture is rotated on the device.
enum class ScreenOrientation { Portrait = 1, PortraitUpsideDown, LandscapeLeft, LandscapeRight };
const EnumInfo& EnumOf(ScreenOrientation);
/// The orientations to which the picture may turn when the user turns the device.
struct AutoRotation {
  bool portrait = true, portraitUpsideDown = true, landscapeLeft = true, landscapeRight = true;
  bool operator==(const AutoRotation&) const = default;
};

/// The device that the game runs on: its screen, folders, language and so on. `Platform::Current()` returns it; tests replace it.
/// The default functions are those of a device without screen, sound or user.
class Platform {
 public:
  virtual ~Platform() = default;
  static Platform& Current();
  static void Use(std::unique_ptr<Platform> platform);

  // Window and time
  virtual void PollEvents() {}         ///< passes fingers and keys to Input, and pause, focus and quit to Loop
  virtual void Present() {}            ///< shows the frame that was drawn
  virtual void WaitUntil(double /*seconds*/) {}  ///< sleeps until Seconds() reaches this time
  virtual void Rest() {}               ///< waits a moment instead of drawing a frame that nobody would see
  virtual double Seconds();            ///< a clock that never jumps
  virtual bool IsHeadless() const { return true; }
  virtual Vec2 ScreenSize() const { return {1280, 720}; }
  virtual float Dpi() const { return 0; }
  virtual Vec2 DpiByAxis() const { return {Dpi(), Dpi()}; }
  virtual Rect SafeArea() const { return {{}, {}, ScreenSize().x, ScreenSize().y}; }
  virtual void SetFullScreen(bool) {}
  virtual bool IsFullScreen() const { return false; }
  virtual void ShowKeyboard(bool) {}
  virtual ScreenOrientation Orientation() const;
  virtual void SetOrientation(ScreenOrientation to) { orientation = to, askedAt = ScreenSize(); }
  AutoRotation autoRotation;

  // Folders; the paths end with a slash
  virtual std::string DataFolder();    ///< for this edition
  virtual std::string SharedFolder();  ///< for all editions
  virtual std::string CacheFolder();
  virtual std::string PicturesFolder();  ///< the user's own pictures folder, for photos to keep
  static std::string UserDataFolder();  ///< contains the data of all programs of this user
  /// Returns the folder that all apps of one maker share. Empty if the system has no such folder.
  virtual std::string AppGroupFolder() { return ""; }

  // Editions
  /// Switches to another edition, which has its own data folder. A desktop shows its title and icon.
  virtual void SwitchEdition(const std::string& /*edition*/, const std::string& /*title*/, const Picture* /*icon*/) {}
  /// Called when the user chooses an edition in the desktop's menu while the game is running.
  std::function<void(const std::string& edition)> onGameChosen;

  // Device and user
  virtual std::string Language();      ///< ISO code, with the script if necessary: "en", "zh-Hans"
  virtual std::string Country();       ///< ISO code, such as "DE"
  virtual OperatingSystem System() const { return OperatingSystem::Desktop; }
  virtual std::string DeviceName() { return "Linux"; }
  virtual std::string SystemVersion();
  virtual std::string DeviceId();      ///< random; created at first use and then kept
  virtual std::string UserName() { return ""; }
  virtual std::string AppVersion();    ///< the game's version, such as "1.0.0"
  virtual std::string AppId() { return "org.vesk.ostrel"; }
  virtual Installation InstallationKind() { return Installation::Store; }
  virtual bool IsOnline() { return true; }

  // Actions
  virtual void OpenUrl(const std::string& url);  ///< only if MayOpen() allows it
  static bool MayOpen(std::string_view url);     ///< true for http, https and mailto
  /// Opens a page that comes with the game in the browser. `file` is its "file://" address.
  virtual void OpenOwnPage(const std::string& file);
  virtual std::string Clipboard() { return {}; }
  virtual void SetClipboard(const std::string&) {}
  virtual void Vibrate() {}
  /// Shows a message with buttons over the game. `done` gets the number of the chosen button, from 0, on the main thread. Closing
  /// the message chooses the last button.
  virtual void ShowMessage(const std::string& title, const std::string& text, const std::vector<std::string>& buttons,
                           std::function<void(int)> done);
  /// Calls a function of a plug-in for this kind of device. Does nothing if there is no such plug-in.
  virtual std::string CallPlugin(const std::string& plugin, const std::string& function, const std::vector<std::string>& arguments);

 private:
  std::optional<ScreenOrientation> orientation;  // the last one that was requested
  Vec2 askedAt;                                  // the screen's size at that request
};

}  // namespace engine
