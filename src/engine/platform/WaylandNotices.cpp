/*
 * Hooks listeners of its own into the Wayland connection and turns two of its messages into SDL
 * user events through `Tell`. Canceled touches are reached in three stages: the registry announces
 * a seat, the seat announces that it has touch, and only then is there a touch object to listen
 * to. Frame notices need just a callback on the surface. The handlers run while the display's
 * events are dispatched.
 */
#include "engine/platform/WaylandNotices.h"

#include <SDL.h>
#include <wayland-client.h>

#include <cstring>

#include "engine/platform/DesktopWindow.h"

namespace engine {
namespace {

void Tell(DesktopWindow::Notice notice) {
  SDL_Event event{};
  event.type = SDL_USEREVENT;
  event.user.code = static_cast<int>(notice);
  SDL_PushEvent(&event);
}

// SDL reports touches, but not that the desktop cancels them. Only `cancel` does something here.
const wl_touch_listener touchListener{
    .down = [](void*, wl_touch*, uint32_t, uint32_t, wl_surface*, int32_t, wl_fixed_t, wl_fixed_t) {},
    .up = [](void*, wl_touch*, uint32_t, uint32_t, int32_t) {},
    .motion = [](void*, wl_touch*, uint32_t, int32_t, wl_fixed_t, wl_fixed_t) {},
    .frame = [](void*, wl_touch*) {},
    .cancel = [](void*, wl_touch*) { Tell(DesktopWindow::Notice::FingersTaken); },
};

const wl_seat_listener seatListener{
    .capabilities = [](void*, wl_seat* seat, uint32_t has) {
      auto* touch = static_cast<wl_touch*>(wl_seat_get_user_data(seat));
      // Does nothing if the touch object and the capability are both there or both absent, for
      // example when only a keyboard was plugged in. Past this line, the object has to be either
      // created or destroyed.
      if (!touch == !(has & WL_SEAT_CAPABILITY_TOUCH)) return;
      if (touch) wl_touch_destroy(touch);
      touch = touch ? nullptr : wl_seat_get_touch(seat);
      if (touch) wl_touch_add_listener(touch, &touchListener, nullptr);
      wl_seat_set_user_data(seat, touch);
    },
};

const wl_registry_listener registryListener{
    .global = [](void*, wl_registry* registry, uint32_t name, const char* interface, uint32_t) {
      if (std::strcmp(interface, wl_seat_interface.name) != 0) return;
      // Version 1 is enough, and it keeps the seat from sending its name, for which `seatListener`
      // has no handler.
      auto* seat = static_cast<wl_seat*>(wl_registry_bind(registry, name, &wl_seat_interface, 1));
      // The null pointer becomes the seat's user data, which means "no touch object yet" to
      // `capabilities`.
      wl_seat_add_listener(seat, &seatListener, nullptr);
    },
    .global_remove = [](void*, wl_registry*, uint32_t) {},
};

const wl_callback_listener frameListener{
    .done = [](void*, wl_callback* callback, uint32_t) {
      wl_callback_destroy(callback);
      Tell(DesktopWindow::Notice::FrameShown);
    },
};

}  // namespace

void WaylandNotices::ListenForCanceledTouches(wl_display* display) {
  wl_registry_add_listener(wl_display_get_registry(display), &registryListener, nullptr);
}

void WaylandNotices::AskForFrameNotice(wl_surface* surface) {
  wl_callback_add_listener(wl_surface_frame(surface), &frameListener, nullptr);
  wl_surface_commit(surface);  // sends the request even if the game doesn't draw a new frame
}

}  // namespace engine
