#pragma once
#include <optional>
#include <string>

struct SDL_Window;
union SDL_Event;

namespace engine {

/// What X and Wayland want to know of a window, and SDL doesn't tell them.
class DesktopWindow {
 public:
  /// What a desktop tells that SDL has no event for.
  enum class Notice { FrameShown, FrameUnseen, FingersTaken };
  /// The notice in this event, if it is one. A question of the desktop's is answered.
  static std::optional<Notice> Hear(const SDL_Event& event);

  /// X's library ends the program at any request that fails, and when the display is gone. From here on the game saves first.
  static void ListenToX();
  /// True if this desktop answers AskForFrame.
  static bool ListenToNotices(SDL_Window* window);
  /// By this name a desktop finds the game's entry in its menu, and with it the icon.
  static void SetName(SDL_Window* window, const std::string& appId);
  /// Asks for the front and the keyboard. False under Wayland, which grants that only to new windows.
  static bool AskForFront(SDL_Window* window);
  /// For those who don't grant it: takes the window away and shows it as if it was new, with its size and place.
  /// `ticket` is what the menu gave to the program that it has started.
  static void ShowAnew(SDL_Window* window, const std::string& ticket);
  /// Not in full screen any more where the desktop has ended it, which SDL doesn't notice.
  static bool IsFullScreen(SDL_Window* window);
  /// Answered by a notice once a frame has been shown, however late that is; or at once that it would be out of sight.
  static void AskForFrame(SDL_Window* window);
  /// The menu has shown that something starts, and needn't any more.
  static void EndStartNotice(SDL_Window* window, const std::string& ticket);
};

}  // namespace engine
