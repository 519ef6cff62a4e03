#pragma once
#include <csignal>
#include <memory>
#include <vector>

#include "engine/platform/LinuxPlatform.h"

struct SDL_Window;
union SDL_Event;

namespace engine {

class OpenGames;
class Picture;
class SingleInstance;

/// A window on a desktop, with mouse, touch screen, keyboard and a GL context for DrawEngine. F11 switches to
/// the full screen and back.
class DesktopPlatform : public LinuxPlatform {
 public:
  explicit DesktopPlatform(DeviceChoices choices);
  ~DesktopPlatform() override;
  /// Whether this edition has a window already. If so, that comes to the front.
  static bool CallRunning(const DeviceChoices& choices);
  static constexpr const char* NoDisplay = "there is no display";
  /// False when there is no display, or none that can draw; then `reason` says what is missing.
  bool Open(const std::string& title, std::string& reason);
  void SetIcon(const Picture& picture);
  /// Says why there is no game: in the terminal, and in a small window for those who have none.
  static void Complain(const std::string& text);

  void PollEvents() override;
  void Present(bool changed) override;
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
  bool OpenEdition(const std::string& edition) override;
  std::string Clipboard() override;
  void SetClipboard(const std::string& text) override;

 private:
  static volatile std::sig_atomic_t terminalClosed;
  void Handle(const SDL_Event& event);
  void HandleWindow(int change);
  void SetHidden(bool on);
  void MakeRoom();
  void ComeForward();
  void HandleHands(const SDL_Event& event);
  void HandleKey(int code, bool down, bool repeated);
  int FingerOf(long long device);        ///< a small number for as long as it is down
  void LiftFinger(long long device);
  void LetGo();                          ///< of all fingers; their ends won't be reported
  Vec2 FromWindow(float x, float y) const;
  void ComeWhenCalled();                 ///< or when the game ended for which this one made room

  SDL_Window* window = nullptr;
  void* context = nullptr;
  bool waitsForDisplay = false, hidden = false;
  bool makesRoom = false;                // for another edition, as soon as that comes to the front
  double lastPresent = 0, lastListened = 0;
  std::unique_ptr<SingleInstance> instance;
  std::unique_ptr<OpenGames> family;
  std::vector<long long> fingers;        // by number: the device's own id, or none
  int buttonsDown = 0;                   // of the mouse, those that are fingers
};

}  // namespace engine
