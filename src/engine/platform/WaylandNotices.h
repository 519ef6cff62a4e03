#pragma once
struct wl_display;
struct wl_surface;

namespace engine {

/// Passes on messages from Wayland that SDL ignores. Each one arrives among SDL's other events as an SDL_USEREVENT, with a
/// DesktopWindow::Notice as its code.
class WaylandNotices {
 public:
  /// Adds the message `FingersTaken` to SDL's events whenever the desktop cancels touches.
  static void ListenForCanceledTouches(wl_display* display);
  /// Adds `FrameShown` to SDL's events when the next frame has been shown, however late.
  static void AskForFrameNotice(wl_surface* surface);
};

}  // namespace engine
