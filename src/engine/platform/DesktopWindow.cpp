#include "engine/platform/DesktopWindow.h"

#include <SDL.h>
#include <SDL_syswm.h>
#include <X11/Xatom.h>
#include <X11/Xlib.h>
#include <X11/Xutil.h>
#include <X11/extensions/sync.h>
#include <stdlib.h>
#include <wayland-client-core.h>

#include <algorithm>
#include <cstring>
#include <vector>

#include "engine/data/Log.h"
#include "engine/platform/WaylandNotices.h"
#include "engine/time/Loop.h"

namespace engine {
namespace {

constexpr const char* FrameCounters = "_NET_WM_SYNC_REQUEST_COUNTER";  // property with two counters; the second one counts frames

struct XWindow {
  Display* display = nullptr;  // null under Wayland
  ::Window id = 0;
  explicit XWindow(const SDL_SysWMinfo& info) {
    if (info.subsystem == SDL_SYSWM_X11) display = info.info.x11.display, id = info.info.x11.window;
  }
  explicit XWindow(const XClientMessageEvent& told) : display(told.display), id(told.window) {}
  Atom Word(const char* name) const { return XInternAtom(display, name, False); }
  ::Window Root() const { return DefaultRootWindow(display); }

  std::vector<unsigned long> Numbers(::Window of, const char* property) const {
    Atom type = None;
    int bits = 0;
    unsigned long count = 0, rest = 0;
    unsigned char* data = nullptr;
    XGetWindowProperty(display, of, Word(property), 0, 1024, False, AnyPropertyType, &type, &bits, &count, &rest, &data);
    std::vector<unsigned long> found;
    if (data && bits == 32) found.assign(reinterpret_cast<unsigned long*>(data), reinterpret_cast<unsigned long*>(data) + count);
    if (data) XFree(data);
    return found;
  }
  bool Has(::Window of, const char* property, const char* word) const { return std::ranges::count(Numbers(of, property), Word(word)); }
  XSyncCounter FrameCounter() const {
    const auto counters = Numbers(id, FrameCounters);
    return counters.empty() ? None : counters.back();
  }

  /// Returns the X server's time, which a window must state to come to the front.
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

void DesktopWindow::SurviveXErrors() {
  // Called when the connection to X is lost. Under Wayland, SDL sends a quit event instead.
  XSetIOErrorHandler([](Display*) -> int {
    Log::Info("The display is gone, so the game ends.");
    Loop::QuitNow();
  });
  XSetErrorHandler([](Display*, XErrorEvent*) { return 0; });    // ignores failed requests, which would end the program by default
}

void DesktopWindow::SetWindowAppId(SDL_Window* window, const std::string& appId) {
  const SDL_SysWMinfo info = InfoOf(window);
  constexpr int Times = 2;  // newer versions of GNOME only apply a new name fully when they get it twice
  if (const XWindow x(info); x.display) {
    std::string name = appId;
    XClassHint hint{name.data(), name.data()};
    for (int i = 0; i < Times; ++i) XSetClassHint(x.display, x.id, &hint);
    XFlush(x.display);
  }
  if (info.subsystem != SDL_SYSWM_WAYLAND || !info.info.wl.xdg_toplevel) return;
  constexpr unsigned SetAppId = 3;  // number of the request "set_app_id" to an xdg_toplevel
  for (int i = 0; i < Times; ++i) wl_proxy_marshal(reinterpret_cast<wl_proxy*>(info.info.wl.xdg_toplevel), SetAppId, appId.c_str());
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
  event.xclient.data.l[1] = static_cast<long>(x.Now());  // desktops refuse a time before the user's last click
  x.TellDesktop(event, SubstructureNotifyMask | SubstructureRedirectMask);
  XFlush(x.display);
  return true;
}

void DesktopWindow::ShowAnew(SDL_Window* window, const std::string& ticket) {
  int left = 0, top = 0;
  SDL_GetWindowPosition(window, &left, &top);
  if (!ticket.empty()) setenv("XDG_ACTIVATION_TOKEN", ticket.c_str(), 1);  // SDL passes the token to the desktop and then unsets it
  SDL_ShowWindow(window);  // SDL takes a minimised window for hidden, and would ignore SDL_HideWindow
  SDL_HideWindow(window);
  if (const XWindow x(InfoOf(window)); x.display) {
    const ::Time now = x.Now();
    XChangeProperty(x.display, x.id, x.Word("_NET_WM_USER_TIME"), XA_CARDINAL, 32, PropModeReplace, reinterpret_cast<const unsigned char*>(&now), 1);
  }
  SDL_ShowWindow(window);
  SDL_SetWindowPosition(window, left, top);
}

bool DesktopWindow::IsFullScreen(SDL_Window* window) {
  if (!(SDL_GetWindowFlags(window) & SDL_WINDOW_FULLSCREEN)) return false;
  const XWindow x(InfoOf(window));
  return !x.display || x.Has(x.id, "_NET_WM_STATE", "_NET_WM_STATE_FULLSCREEN");
}

bool DesktopWindow::ListenToNotices(SDL_Window* window) {
  const SDL_SysWMinfo info = InfoOf(window);
  if (info.subsystem == SDL_SYSWM_WAYLAND) WaylandNotices::ListenForCanceledTouches(info.info.wl.display);
  const XWindow x(info);
  if (!x.display) return info.subsystem == SDL_SYSWM_WAYLAND;
  int major = 0, minor = 0;
  if (!x.Has(x.Root(), "_NET_SUPPORTED", "_NET_WM_FRAME_TIMINGS") || !XSyncInitialize(x.display, &major, &minor)) return false;
  const unsigned long counters[]{XSyncCreateCounter(x.display, {}), XSyncCreateCounter(x.display, {})};
  XChangeProperty(x.display, x.id, x.Word(FrameCounters), XA_CARDINAL, 32, PropModeReplace, reinterpret_cast<const unsigned char*>(counters), 2);
  SDL_EventState(SDL_SYSWMEVENT, SDL_ENABLE);
  return true;
}

std::optional<DesktopWindow::Notice> DesktopWindow::Hear(const SDL_Event& event) {
  if (event.type == SDL_USEREVENT) return static_cast<Notice>(event.user.code);
  if (event.type != SDL_SYSWMEVENT || event.syswm.msg->subsystem != SDL_SYSWM_X11) return {};
  const XEvent& told = event.syswm.msg->msg.x11.event;
  if (told.type != ClientMessage) return {};
  const XWindow x(told.xclient);
  const long* data = told.xclient.data.l;
  if (told.xclient.message_type == x.Word("WM_PROTOCOLS") && Atom(data[0]) == x.Word("_NET_WM_SYNC_REQUEST")) {
    // The desktop sends this counter value when it resizes the window. Setting it promises that the next frame has the new size.
    XSyncSetCounter(x.display, x.FrameCounter(), {int(data[3]), unsigned(data[2])});
    XFlush(x.display);
  }
  if (told.xclient.message_type != x.Word("_NET_WM_FRAME_TIMINGS")) return {};
  // The time until the frame was shown, and the time between two frames. Both are 0 if the window can't be seen.
  const long delay = data[2], interval = data[3];
  const bool isExact = getenv("WAYLAND_DISPLAY");  // without Wayland, a desktop may also send 0 for a visible window
  return delay || interval || !isExact ? Notice::FrameShown : Notice::FrameUnseen;
}

void DesktopWindow::AskForFrameNotice(SDL_Window* window) {
  const SDL_SysWMinfo info = InfoOf(window);
  if (info.subsystem == SDL_SYSWM_WAYLAND) return WaylandNotices::AskForFrameNotice(info.info.wl.surface);
  const XWindow x(info);
  if (!x.display) return;
  constexpr int WholeFrame = 4;
  XSyncChangeCounter(x.display, x.FrameCounter(), {0, WholeFrame});
  XFlush(x.display);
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
  for (size_t at = 0; at <= text.size(); at += sizeof event.xclient.data.b) {  // includes the zero at the text's end
    std::memset(event.xclient.data.b, 0, sizeof event.xclient.data.b);
    std::memcpy(event.xclient.data.b, text.data() + at, std::min(text.size() - at, sizeof event.xclient.data.b));
    x.TellDesktop(event, PropertyChangeMask);
    event.xclient.message_type = x.Word("_NET_STARTUP_INFO");
  }
  XFlush(x.display);
}

}  // namespace engine
