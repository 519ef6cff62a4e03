#include "engine/platform/DesktopWindow.h"

#include <SDL.h>
#include <SDL_syswm.h>
#include <X11/Xatom.h>
#include <X11/Xlib.h>
#include <X11/Xutil.h>
#include <dlfcn.h>
#include <stdlib.h>

#include <algorithm>
#include <cstring>

#include "engine/time/Loop.h"

namespace engine {
namespace {

struct XWindow {
  Display* display = nullptr;  // null under Wayland
  ::Window id = 0;
  explicit XWindow(const SDL_SysWMinfo& info) {
    if (info.subsystem == SDL_SYSWM_X11) display = info.info.x11.display, id = info.info.x11.window;
  }
  Atom Word(const char* name) const { return XInternAtom(display, name, False); }
  ::Window Root() const { return DefaultRootWindow(display); }

  /// The server's clock, as desktops compare it with the last key or click anywhere.
  ::Time Now() const {
    const Atom word = Word("_VESK_TIME");
    XChangeProperty(display, id, word, XA_CARDINAL, 32, PropModeAppend, nullptr, 0);
    struct Wanted { ::Window id; Atom word; } wanted{id, word};
    XEvent event;
    XIfEvent(display, &event, [](Display*, XEvent* e, char* data) -> Bool {
      const auto& w = *reinterpret_cast<const Wanted*>(data);
      return e->type == PropertyNotify && e->xproperty.window == w.id && e->xproperty.atom == w.word;
    }, reinterpret_cast<char*>(&wanted));
    return event.xproperty.time;
  }
  void TellDesktop(XEvent& event, long mask) const {
    event.xclient.type = ClientMessage;
    event.xclient.window = id;
    XSendEvent(display, Root(), False, mask, &event);
  }
};

SDL_SysWMinfo InfoOf(SDL_Window* window) {
  SDL_SysWMinfo info{};
  SDL_VERSION(&info.version);
  if (!SDL_GetWindowWMInfo(window, &info)) info.subsystem = SDL_SYSWM_UNKNOWN;
  return info;
}

}  // namespace

void DesktopWindow::ListenToX() {
  XSetIOErrorHandler([](Display*) -> int { Loop::QuitNow(); });  // with Wayland it is told like any other end
  XSetErrorHandler([](Display*, XErrorEvent*) { return 0; });    // whoever made the request sees to it instead
}

void DesktopWindow::SetName(SDL_Window* window, const std::string& appId) {
  const SDL_SysWMinfo info = InfoOf(window);
  if (const XWindow x(info); x.display) {
    std::string name = appId;
    XClassHint hint{name.data(), name.data()};
    XSetClassHint(x.display, x.id, &hint);
    XFlush(x.display);
  }
  if (info.subsystem != SDL_SYSWM_WAYLAND || !info.info.wl.xdg_toplevel) return;
  constexpr unsigned SetAppId = 3;  // of the requests to an xdg_toplevel
  void* wayland = dlopen("libwayland-client.so.0", RTLD_LAZY | RTLD_NOLOAD);  // only if SDL has it open
  using Marshal = void (*)(void*, unsigned, ...);
  if (auto* send = wayland ? reinterpret_cast<Marshal>(dlsym(wayland, "wl_proxy_marshal")) : nullptr)
    send(info.info.wl.xdg_toplevel, SetAppId, appId.c_str());
}

bool DesktopWindow::AskForFront(SDL_Window* window) {
  SDL_RestoreWindow(window);
  const XWindow x(InfoOf(window));
  if (!x.display) return false;
  SDL_RaiseWindow(window);
  constexpr long FromProgram = 1;
  XEvent event{};
  event.xclient.message_type = x.Word("_NET_ACTIVE_WINDOW");
  event.xclient.format = 32;
  event.xclient.data.l[0] = FromProgram;
  event.xclient.data.l[1] = static_cast<long>(x.Now());  // the start from the menu is the newest that the user did
  x.TellDesktop(event, SubstructureNotifyMask | SubstructureRedirectMask);
  XFlush(x.display);
  return true;
}

void DesktopWindow::ShowAnew(SDL_Window* window, const std::string& ticket) {
  int left = 0, top = 0;
  SDL_GetWindowPosition(window, &left, &top);
  if (!ticket.empty()) setenv("XDG_ACTIVATION_TOKEN", ticket.c_str(), 1);  // SDL hands it in, and forgets it
  SDL_HideWindow(window);
  if (const XWindow x(InfoOf(window)); x.display) {
    const ::Time now = x.Now();
    XChangeProperty(x.display, x.id, x.Word("_NET_WM_USER_TIME"), XA_CARDINAL, 32, PropModeReplace, reinterpret_cast<const unsigned char*>(&now), 1);
  }
  SDL_ShowWindow(window);
  SDL_SetWindowPosition(window, left, top);
}

void DesktopWindow::EndStartNotice(SDL_Window* window, const std::string& ticket) {
  const XWindow x(InfoOf(window));
  if (!x.display || ticket.empty()) return;
  std::string text = "remove: ID=\"";
  for (char c : ticket) text += c == '"' || c == '\\' ? std::string{'\\', c} : std::string(1, c);
  text += '"';
  XEvent event{};
  event.xclient.message_type = x.Word("_NET_STARTUP_INFO_BEGIN");
  event.xclient.format = 8;
  for (size_t at = 0; at <= text.size(); at += sizeof event.xclient.data.b) {  // the zero at the end, too
    std::memset(event.xclient.data.b, 0, sizeof event.xclient.data.b);
    std::memcpy(event.xclient.data.b, text.data() + at, std::min(text.size() - at, sizeof event.xclient.data.b));
    x.TellDesktop(event, PropertyChangeMask);
    event.xclient.message_type = x.Word("_NET_STARTUP_INFO");
  }
  XFlush(x.display);
}

}  // namespace engine
