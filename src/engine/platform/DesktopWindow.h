#pragma once
#include <optional>
#include <string>

struct SDL_Window;
union SDL_Event;

namespace engine {

/// Talks to the X or Wayland desktop about a window where SDL has no function for it.
class DesktopWindow {
 public:
  /// Messages from the desktop about shown or unseen frames, and cancelled touches.
  enum class Notice { FrameShown, FrameUnseen, FingersTaken };
  /// Returns the message in this event, if any. If the event announces a resize, confirms it to the desktop.
  static std::optional<Notice> Hear(const SDL_Event& event);

  /// Keeps X's library from ending the program. Failed requests are ignored, and when the display is gone, the game saves before it
  /// ends.
  static void SurviveXErrors();
  /// Starts to receive messages (`Notice`) from the desktop. Returns true if it can report shown frames.
  static bool ListenToNotices(SDL_Window* window);
  /// Sets the name by which the desktop finds the game's menu entry and icon.
  static void SetWindowAppId(SDL_Window* window, const std::string& appId);
  /// Asks the desktop to put the window in front and give it the keyboard. Returns false under Wayland, which only does that for
  /// new windows.
  static bool AskForFront(SDL_Window* window);
  /// For desktops that ignore AskForFront: hides the window and shows it again like a new one, with the same size and position.
  /// `ticket` allows this: a token that the desktop's menu gives to programs it starts.
  static void ShowAnew(SDL_Window* window, const std::string& ticket);
  /// False if the desktop has ended the full screen, which SDL doesn't notice.
  static bool IsFullScreen(SDL_Window* window);
  /// Makes the desktop send `FrameShown` once it has shown the next frame. While the window can't be seen, some desktops send
  /// `FrameUnseen`, others nothing.
  static void AskForFrameNotice(SDL_Window* window);
  /// Tells the desktop to stop showing that the game is starting.
  static void EndStartNotice(SDL_Window* window, const std::string& ticket);
};

}  // namespace engine
