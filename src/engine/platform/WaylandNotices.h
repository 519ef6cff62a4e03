#pragma once
struct wl_display;
struct wl_surface;

namespace engine {

/// Passes on messages from Wayland that SDL ignores. Each one arrives among SDL's other events as an SDL_USEREVENT, with a
/// DesktopWindow::Notice as its code.
class WaylandNotices {
 public:
  /// From now on, sends a notice when the desktop cancels all touches.
  static void ListenForCanceledTouches(wl_display* display);
  /// Sends a notice when the next frame has been shown, however late that is.
  static void AskForFrameNotice(wl_surface* surface);
};

}  // namespace engine
