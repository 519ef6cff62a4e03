#pragma once
#include <csignal>
#include <memory>
#include <optional>
#include <vector>

#include "engine/platform/LinuxPlatform.h"
#include "engine/platform/WindowSight.h"

struct SDL_Window;
union SDL_Event;

namespace engine {

class SingleInstance;

/// A window on a desktop, with mouse, touch screen, keyboard and a GL context for DrawEngine. F11 switches to
/// the full screen and back.
class DesktopPlatform : public LinuxPlatform {
 public:
  explicit DesktopPlatform(DeviceChoices choices);
  ~DesktopPlatform() override;
  /// Whether a game of the family has a window already. If so, that comes to the front and plays this one.
  static bool CallRunning(const DeviceChoices& choices);
  static constexpr const char* NoDisplay = "there is no display";
  static constexpr const char* NoOpenGL =  ///< a family reads it, in its language
      "The game can't open a window, as this computer lacks OpenGL 3.3. Install a newer driver for the graphics card, or the package libgl1-mesa-dri.";
  /// False when there is no display, or none that can draw; then `reason` says what is missing.
  bool Open(const std::string& title, std::string& reason);
  /// Says why there is no game: in the terminal, and in a small window for those who have none. Some know only Western letters.
  static void Complain(const std::string& text, const std::string& english);

  void PollEvents() override;
  void Present() override;
  void WaitUntil(double seconds) override;
  void Rest() override;
  bool IsHeadless() const override { return false; }
  Vec2 ScreenSize() const override;
  float Dpi() const override;
  void SetFullScreen(bool on) override;
  bool IsFullScreen() const override;
  void ShowKeyboard(bool on) override;
  void SetOrientation(ScreenOrientation to) override;  ///< turns the window
  void OpenUrl(const std::string& url) override;
  void OpenOwnPage(const std::string& file) override;
  void ShowGame(const std::string& edition, const std::string& title, const Picture* icon) override;
  std::string Clipboard() override;
  void SetClipboard(const std::string& text) override;

 private:
  static volatile std::sig_atomic_t terminalClosed;
  bool OpenWindow(const std::string& title, std::string& reason);
  bool OpenDrawnBySoftware(const std::string& title, std::string& reason);  ///< after the card couldn't
  void CloseWindow();
  void Handle(const SDL_Event& event);
  void HandleWindow(int change);
  void HandleNotice(const SDL_Event& event);
  void LookWhetherSeen();
  void SetHidden(bool on);
  void HandleHands(const SDL_Event& event);
  void HandleKey(int code, bool down, bool repeated);
  int FingerOf(long long device);        ///< a small number for as long as it is down
  void LiftFinger(long long device);
  void LetGo();                          ///< of all fingers; their ends won't be reported
  Vec2 FromWindow(float x, float y) const;  ///< in shares of it, from the upper left
  Vec2 OfMouse(int x, int y) const;
  void ComeWhenCalled();

  SDL_Window* window = nullptr;
  void* context = nullptr;
  bool minimised = false, hidden = false;
  std::optional<WindowSight> sight;      // of a window that isn't in front; none where the desktop doesn't tell
  double lastListened = 0;
  double comesBy = 0;                    // then a called window is in front, or has to be shown anew
  std::string ticket;                    // from the menu, for that
  std::unique_ptr<SingleInstance> instance;
  std::vector<long long> fingers;        // by number: the device's own id, or none
  int buttonsDown = 0;                   // of the mouse, those that are fingers
};

}  // namespace engine
