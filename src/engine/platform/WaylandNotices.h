#pragma once
struct wl_display;
struct wl_surface;

namespace engine {

/// What Wayland tells and SDL keeps to itself. It comes as an SDL_USEREVENT, whose code is a DesktopWindow::Notice, among the
/// other events in their order.
class WaylandNotices {
 public:
  /// From here on it is told when the desktop takes all fingers for itself.
  static void ListenToFingers(wl_display* display);
  /// It is told when the next frame has been shown, however late that is.
  static void AskForFrame(wl_surface* surface);
};

}  // namespace engine
