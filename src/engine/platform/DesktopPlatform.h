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

/// A desktop window with mouse, touch screen and keyboard, and an OpenGL context for DrawEngine. F11 switches full screen on and
/// off.
class DesktopPlatform : public LinuxPlatform {
 public:
  explicit DesktopPlatform(DeviceChoices choices);
  ~DesktopPlatform() override;
  /// If the game is already running, in any edition, asks it to come to the front with the chosen edition, and returns true.
  static bool CallRunning(const DeviceChoices& choices);
  static constexpr const char* NoDisplay = "there is no display";
  static constexpr const char* NoOpenGL =  ///< users see this text, in their language if possible
      "The game can't open a window, as this computer lacks OpenGL 3.3. Install a newer driver for the graphics card, or the package libgl1-mesa-dri.";
  /// Opens the window. Returns false if there is no display or no OpenGL; `reason` then says which.
  bool Open(const std::string& title, std::string& reason);
  /// Tells the user why the game can't start: in the terminal or, without one, in a small window. `english` is for windows that
  /// lack the letters of `text`.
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
  void SetOrientation(ScreenOrientation to) override;  ///< swaps the window's width and height if necessary
  void OpenUrl(const std::string& url) override;
  void OpenOwnPage(const std::string& file) override;
  void SwitchEdition(const std::string& edition, const std::string& title, const Picture* icon) override;
  std::string Clipboard() override;
  void SetClipboard(const std::string& text) override;

 private:
  static volatile std::sig_atomic_t terminalClosed;
  bool OpenWindow(const std::string& title, std::string& reason);
  bool OpenDrawnBySoftware(const std::string& title, std::string& reason);  ///< tries again without the graphics card
  void CloseWindow();
  void Handle(const SDL_Event& event);
  void HandleWindow(int change);
  void HandleNotice(const SDL_Event& event);
  void UpdateHidden();
  void PauseIfHidden(bool on);
  void HandleInput(const SDL_Event& event);
  void HandleKey(int code, bool down, bool repeated);
  int FingerOf(long long device);        ///< returns the finger's number, which stays the same until it is lifted
  void LiftFinger(long long device);
  void LetGo();                          ///< cancels all touches, as their ends won't be reported
  /// Converts shares of the window's width and height, from the upper left, to pixels from the lower left.
  Vec2 FromWindow(float x, float y) const;
  Vec2 FromMouse(int x, int y) const;
  void ComeToFrontIfCalled();

  SDL_Window* window = nullptr;
  void* context = nullptr;
  bool minimised = false, hidden = false;
  // Finds out whether a window that isn't in front can be seen. Empty if the desktop doesn't report that, and for play scripts.
  std::optional<WindowSight> sight;
  double lastListened = 0;
  // When to check, in seconds, that a second start of the game has brought the window to the front. If not, it is hidden and shown
  // again. 0: never.
  double showAnewAt = 0;
  std::string ticket;                    // the desktop's token that lets this window come to the front
  std::unique_ptr<SingleInstance> instance;
  std::vector<long long> fingers;        // device id of each finger, by the finger's number; NoDevice if the number is free
  int buttonsDown = 0;                   // pressed mouse buttons that count as a finger, as SDL's bits
};

}  // namespace engine
