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

/// How the picture stands on the device.
enum class ScreenOrientation { Portrait = 1, PortraitUpsideDown, LandscapeLeft, LandscapeRight };
const EnumInfo& EnumOf(ScreenOrientation);
/// Which ways it may turn by itself when the device is turned.
struct AutoRotation {
  bool portrait = true, portraitUpsideDown = true, landscapeLeft = true, landscapeRight = true;
  bool operator==(const AutoRotation&) const = default;
};

/// Everything that the device decides. Games ask `Platform::Current()`; tests put a fake one there.
/// The defaults are those of a device without a screen, sound or people.
class Platform {
 public:
  virtual ~Platform() = default;
  static Platform& Current();
  static void Use(std::unique_ptr<Platform> platform);

  // Window and time
  virtual void PollEvents() {}         ///< hands fingers and keys to Input; pause, focus and quit to Loop
  virtual void Present() {}            ///< shows the frame that was drawn
  virtual void WaitUntil(double /*seconds*/) {}  ///< of the clock below: then the next step is due
  virtual void Rest() {}               ///< in place of a frame that nobody would see: waits a moment
  virtual double Seconds();            ///< a steady clock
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

  // Places for files, with a slash behind
  virtual std::string DataFolder();    ///< of this edition
  virtual std::string SharedFolder();  ///< of all editions of the family
  virtual std::string CacheFolder();
  virtual std::string PicturesFolder();  ///< the user's own, for photos that shall last
  static std::string UserData();       ///< of all programs of this user
  /// Where apps of one maker meet, on systems that have such a place; else empty.
  virtual std::string AppGroupFolder() { return ""; }

  // Which game of the family is played
  /// From here on this one, with its own folder. A desktop shows its title and icon.
  virtual void ShowGame(const std::string& /*edition*/, const std::string& /*title*/, const Picture* /*icon*/) {}
  /// Somebody has chosen that game in the desktop's menu, while this one is open.
  std::function<void(const std::string& edition)> onGameChosen;

  // The device and its people
  virtual std::string Language();      ///< "en", "zh-Hans": ISO code, script where it matters
  virtual std::string Country();       ///< "DE"
  virtual OperatingSystem System() const { return OperatingSystem::Desktop; }
  virtual std::string DeviceName() { return "Linux"; }
  virtual std::string SystemVersion();
  virtual std::string DeviceId();      ///< random, made at first use
  virtual std::string UserName() { return ""; }
  virtual std::string AppVersion() { return "1.0.0"; }
  virtual std::string AppId() { return "org.vesk.ostrel"; }
  virtual Installation InstallationKind() { return Installation::Store; }
  virtual bool IsOnline() { return true; }

  // Deeds
  virtual void OpenUrl(const std::string& url);  ///< http, https and mailto only
  static bool MayOpen(std::string_view url);     ///< whether it is one of those
  virtual void OpenOwnPage(const std::string& file);  ///< a "file://" address of a page that comes with the game, in the browser
  virtual std::string Clipboard() { return {}; }
  virtual void SetClipboard(const std::string&) {}
  virtual void Vibrate() {}
  /// A message with buttons over the game; `done` hears which, from 0, on the main thread. Closed without a choice
  /// counts as the last one.
  virtual void ShowMessage(const std::string& title, const std::string& text, const std::vector<std::string>& buttons,
                           std::function<void(int)> done);
  /// Calls a static function of a plug-in that is made for this kind of device. Nothing happens where there is none.
  virtual std::string CallPlugin(const std::string& plugin, const std::string& function, const std::vector<std::string>& arguments);

 private:
  std::optional<ScreenOrientation> orientation;  // once one was asked for,
  Vec2 askedAt;                                  // when the screen had this size
};

}  // namespace engine
