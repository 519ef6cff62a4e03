#pragma once
#include <map>
#include <optional>

#include "engine/platform/Platform.h"

namespace engine {

/// A simulated device for tests, which may set all its fields. It records what the game asks of it. Its clock only moves when
/// `seconds` is set.
class FakePlatform : public Platform {
 public:
  Vec2 screen{1280, 720};
  float dpi = 0;
  Vec2 dpiByAxis;
  OperatingSystem system = OperatingSystem::Desktop;
  std::string deviceName = "Linux", appGroupFolder;
  std::optional<Rect> safeArea;
  double seconds = 0;
  std::string folder;  ///< contains the folders for data, caches and so on
  std::string language = "en", country = "US", userName = "Kim", deviceId = "test-device", clipboard;
  std::string appId = "org.vesk.ostrel", appVersion = "1.0.0";
  Installation installation = Installation::Store;
  bool online = true, fullScreen = false;

  // The fields below, except `pluginAnswers`, record what the game has asked the device to do.
  struct Message {
    std::string title, text;
    std::vector<std::string> buttons;
    std::function<void(int)> done;
  };
  std::vector<std::string> openedUrls;
  std::vector<Message> messages;  ///< not answered yet, the oldest first
  struct PluginCall {
    std::string plugin, function;
    std::vector<std::string> arguments;
  };
  std::vector<PluginCall> pluginCalls;
  std::map<std::string, std::string> pluginAnswers;  ///< results of CallPlugin, by the function's name
  int vibrations = 0, framesShown = 0;
  bool keyboardShown = false;
  /// Taps a button of the oldest message.
  void Answer(int button);

  double Seconds() override { return seconds; }
  void Present() override { ++framesShown; }
  Vec2 ScreenSize() const override { return screen; }
  float Dpi() const override { return dpi; }
  Vec2 DpiByAxis() const override { return dpiByAxis; }
  OperatingSystem System() const override { return system; }
  std::string DeviceName() override { return deviceName; }
  std::string AppGroupFolder() override { return appGroupFolder; }
  Rect SafeArea() const override { return safeArea.value_or(Rect{0, 0, screen.x, screen.y}); }
  void SetFullScreen(bool on) override { fullScreen = on; }
  bool IsFullScreen() const override { return fullScreen; }
  void ShowKeyboard(bool on) override { keyboardShown = on; }
  std::string DataFolder() override { return Folder(appId); }
  std::string SharedFolder() override { return Folder("shared"); }
  std::string CacheFolder() override { return Folder("cache"); }
  std::string PicturesFolder() override { return Folder("pictures"); }
  std::string Language() override { return language; }
  std::string Country() override { return country; }
  std::string SystemVersion() override { return "Test 1"; }
  std::string DeviceId() override { return deviceId; }
  std::string UserName() override { return userName; }
  std::string AppVersion() override { return appVersion; }
  std::string AppId() override { return appId; }
  void SwitchEdition(const std::string& edition, const std::string&, const Picture*) override { appId = "org.vesk." + edition; }
  Installation InstallationKind() override { return installation; }
  bool IsOnline() override { return online; }
  void OpenUrl(const std::string& url) override;
  void OpenOwnPage(const std::string& file) override { openedUrls.push_back(file); }
  std::string Clipboard() override { return clipboard; }
  void SetClipboard(const std::string& text) override { clipboard = text; }
  void Vibrate() override { ++vibrations; }
  std::string CallPlugin(const std::string& plugin, const std::string& function, const std::vector<std::string>& arguments) override;
  void ShowMessage(const std::string& title, const std::string& text, const std::vector<std::string>& buttons,
                   std::function<void(int)> done) override;

 private:
  std::string Folder(const std::string& name) const;
};

}  // namespace engine
