#include "engine/platform/DesktopPlatform.h"

#include <SDL.h>
#include <spawn.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <csignal>
#include <cstdio>
#include <cstdlib>
#include <cstring>
#include <thread>
#include <utility>

#include "engine/data/Asset.h"
#include "engine/data/Log.h"
#include "engine/drawing/Picture.h"
#include "engine/platform/DesktopWindow.h"
#include "engine/platform/SingleInstance.h"
#include "engine/time/Loop.h"

extern char** environ;

namespace engine {
namespace {

// Seconds to wait for an answer from a game that is already running. It may still be opening its window.
constexpr double PatienceWithOther = 15;
// The lock that keeps the game from running twice. CallRunning() takes it, and Open() moves it into the platform.
std::unique_ptr<SingleInstance> taken;

SDL_GLContext CreateContext(SDL_Window* window) {
  struct { int profile, major, minor; } const wanted[]{{SDL_GL_CONTEXT_PROFILE_CORE, 3, 3}, {SDL_GL_CONTEXT_PROFILE_ES, 3, 0}};
  for (auto& w : wanted) {
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, w.profile);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, w.major);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, w.minor);
    if (SDL_GLContext made = SDL_GL_CreateContext(window)) return made;
  }
  return nullptr;
}

/// Returns the size of a new window: 16:9, and three quarters of the display's height if it is wide enough.
Vec2 SuitableSize() {
  SDL_Rect free{0, 0, 1280, 800};
  SDL_GetDisplayUsableBounds(0, &free);
  const float height = std::min(free.h * 0.75f, free.w * 0.95f * 9 / 16);
  return {std::max(320.0f, height * 16 / 9), std::max(180.0f, height)};
}

/// Starts a program without a shell, so nothing interprets the arguments. Returns the process id, or 0 if that fails.
pid_t Start(std::vector<std::string> words) {
  std::vector<char*> arguments;
  for (auto& word : words) arguments.push_back(word.data());
  arguments.push_back(nullptr);
  pid_t child = 0;
  const int error = posix_spawnp(&child, arguments[0], nullptr, nullptr, arguments.data(), environ);
  if (error) Log::Error("can't start " + words.front() + ": " + std::strerror(error));
  return error ? 0 : child;
}

bool Run(std::vector<std::string> words) {
  const pid_t child = Start(std::move(words));
  if (child) std::thread([child] { waitpid(child, nullptr, 0); }).detach();
  return child;
}

/// Shows a message in a window of the desktop and waits until it is closed. SDL's message box lacks most letters and doesn't wrap
/// lines. Returns false if the desktop has no such window.
bool ShowNotice(const std::string& text, const std::string& english) {
  int status = 0;
  const pid_t child = Start({"bash", "-c", ". \"$0\" && show error \"$1\" \"$2\" >/dev/null 2>&1",
                             Resources::Folder() + "../tools/notices.sh", text, english});
  // Exit status 1 means that the window was closed without a click on its button.
  return child && waitpid(child, &status, 0) == child && WIFEXITED(status) && WEXITSTATUS(status) <= 1;
}

/// Returns the token that the desktop's menu gave to this program. It allows the window to come to the front.
std::string StartupToken() {
  for (const char* name : {"XDG_ACTIVATION_TOKEN", "DESKTOP_STARTUP_ID"})
    if (const char* given = std::getenv(name)) return given;
  return "";
}

}  // namespace

DesktopPlatform::DesktopPlatform(DeviceChoices choices) : LinuxPlatform(std::move(choices)) {}

bool DesktopPlatform::CallRunning(const DeviceChoices& choices) {
  auto own = std::make_unique<SingleInstance>(LinuxPlatform(choices).SharedFolder());
  const auto answer = own->Take() ? SingleInstance::Answer::Ended : own->CallOther({choices.edition, StartupToken()}, PatienceWithOther);
  if (answer == SingleInstance::Answer::None) std::fprintf(stderr, "The game is running already, but doesn't answer.\n");
  if (answer != SingleInstance::Answer::Ended) return true;
  taken = std::move(own);
  return false;
}

void DesktopPlatform::ComeToFrontIfCalled() {
  if (!instance || Seconds() < lastListened + 0.2) return;
  lastListened = Seconds();
  if (const auto call = instance->TakeCall()) {
    ticket = call->ticket;
    minimised = false;
    if (sight) sight->Reset();
    // Done before the window comes to the front, as GNOME may hide it when its app id changes.
    if (!call->edition.empty()) DesktopWindow::SetWindowAppId(window, IdOf(call->edition));
    showAnewAt = Seconds() + (DesktopWindow::AskForFront(window) ? 0.5 : 0);
    if (onGameChosen && !call->edition.empty()) onGameChosen(call->edition);
  }
  if (showAnewAt == 0 || Seconds() < showAnewAt) return;
  showAnewAt = 0;
  if (!(SDL_GetWindowFlags(window) & SDL_WINDOW_INPUT_FOCUS)) {
    DesktopWindow::ShowAnew(window, ticket);
    DesktopWindow::SetWindowAppId(window, AppId());
  }
  DesktopWindow::EndStartNotice(window, ticket);
}

void DesktopPlatform::SwitchEdition(const std::string& edition, const std::string& title, const Picture* icon) {
  LinuxPlatform::SwitchEdition(edition, title, icon);
  SDL_SetWindowTitle(window, title.c_str());
  DesktopWindow::SetWindowAppId(window, AppId());
  if (!icon) return;
  Pixels pixels = Rasterise(*icon, 128 / std::max(icon->Size().x, icon->Size().y));
  SDL_Surface* surface = SDL_CreateRGBSurfaceWithFormatFrom(pixels.rgba.data(), pixels.width, pixels.height, 32, 4 * pixels.width, SDL_PIXELFORMAT_RGBA32);
  if (surface) SDL_SetWindowIcon(window, surface);
  SDL_FreeSurface(surface);
}

bool DesktopPlatform::Open(const std::string& title, std::string& reason) {
  instance = std::move(taken);  // the lock against a second running game; this object releases it, even if no window opens
  if (!std::getenv("DISPLAY") && !std::getenv("WAYLAND_DISPLAY") && !std::getenv("SDL_VIDEODRIVER")) {
    reason = NoDisplay;  // without a display, SDL would print many errors
    return false;
  }
  SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");  // otherwise SDL also reports each touch as a mouse event
  SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "0");
  SDL_SetHint(SDL_HINT_VIDEO_MINIMIZE_ON_FOCUS_LOSS, "0");
  SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");  // a click that activates the window also counts as a touch
  SDL_SetHint(SDL_HINT_APP_NAME, title.c_str());
  // Prefers X11, because a native Wayland window can't bring itself to the front. A driver that the user has set is kept.
  SDL_SetHintWithPriority(SDL_HINT_VIDEODRIVER, "x11,wayland", SDL_HINT_DEFAULT);
  for (const char* name : {"SDL_VIDEO_X11_WMCLASS", "SDL_VIDEO_WAYLAND_WMCLASS"}) setenv(name, AppId().c_str(), 1);
  if (!OpenWindow(title, reason) && (reason != NoOpenGL || !OpenDrawnBySoftware(title, reason))) return false;
  DesktopWindow::EndStartNotice(window, StartupToken());
  // Programs that the game starts mustn't inherit these variables.
  for (const char* name : {"XDG_ACTIVATION_TOKEN", "DESKTOP_STARTUP_ID"}) unsetenv(name);
  SDL_SetWindowMinimumSize(window, 320, 180);
  // All frames, even late ones, wait for the display's next refresh. Without this call, a window that is hidden and shown again
  // would freeze under Wayland.
  SDL_GL_SetSwapInterval(1);
  SDL_StopTextInput();  // input fields start it when they need it
  std::signal(SIGHUP, [](int) { terminalClosed = 1; });  // SDL handles the other signals that end a program
  if (choices.fullScreen) SetFullScreen(true);
  return true;
}

bool DesktopPlatform::OpenWindow(const std::string& title, std::string& reason) {
  if (SDL_InitSubSystem(SDL_INIT_VIDEO) != 0) {
    reason = std::getenv("SDL_VIDEODRIVER") ? SDL_GetError() : NoDisplay;
    return false;
  }
  DesktopWindow::SurviveXErrors();
  const Vec2 size = choices.size == Vec2{} ? SuitableSize() : choices.size;
  window = SDL_CreateWindow(title.c_str(), SDL_WINDOWPOS_CENTERED, SDL_WINDOWPOS_CENTERED, int(size.x), int(size.y),
                            SDL_WINDOW_OPENGL | SDL_WINDOW_RESIZABLE | SDL_WINDOW_ALLOW_HIGHDPI);
  if (window) context = CreateContext(window);
  if (context) {
    // Other windows may hide the game. `sight` notices that and pauses it, unless a play script runs (`ignoreInput`).
    if (DesktopWindow::ListenToNotices(window) && !choices.ignoreInput) sight.emplace();
    return true;
  }
  Log::Warning(std::string("can't draw in a window: ") + SDL_GetError());
  reason = NoOpenGL;
  return false;
}

bool DesktopPlatform::OpenDrawnBySoftware(const std::string& title, std::string& reason) {
  CloseWindow();  // the variables below only take effect when SDL opens the display again
  constexpr std::pair<const char*, const char*> choice[]{{"LIBGL_ALWAYS_SOFTWARE", "1"}, {"__GLX_VENDOR_LIBRARY_NAME", "mesa"}};
  for (auto [name, value] : choice) setenv(name, value, 1);
  const bool open = OpenWindow(title, reason);
  for (auto [name, value] : choice) unsetenv(name);  // programs that the game starts mustn't inherit these
  if (open) Log::Warning("the graphics card is too old for the game, or its driver is missing. The game is drawn by software, which is slower");
  return open;
}

void DesktopPlatform::CloseWindow() {
  if (context) SDL_GL_DeleteContext(context);
  if (window) SDL_DestroyWindow(window);
  context = nullptr;
  window = nullptr;
  sight.reset();
  SDL_QuitSubSystem(SDL_INIT_VIDEO);
}

DesktopPlatform::~DesktopPlatform() { CloseWindow(); }

void DesktopPlatform::Complain(const std::string& text, const std::string& english) {
  std::fprintf(stderr, "%s\n", text.c_str());
  if (!isatty(STDERR_FILENO) && !ShowNotice(text, english)) SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_ERROR, "Vesk", text.c_str(), nullptr);
}

Vec2 DesktopPlatform::ScreenSize() const {
  int width = 0, height = 0;
  SDL_GL_GetDrawableSize(window, &width, &height);
  return {float(std::max(width, 1)), float(std::max(height, 1))};
}

float DesktopPlatform::Dpi() const {
  float dpi = 0;
  return SDL_GetDisplayDPI(std::max(0, SDL_GetWindowDisplayIndex(window)), &dpi, nullptr, nullptr) == 0 ? dpi : 0;
}

void DesktopPlatform::SetFullScreen(bool on) {
  // The desktop may have ended the full screen without telling SDL, which would then ignore the next call.
  if (on && !IsFullScreen()) SDL_SetWindowFullscreen(window, 0);
  SDL_SetWindowFullscreen(window, on ? SDL_WINDOW_FULLSCREEN_DESKTOP : 0);
}
bool DesktopPlatform::IsFullScreen() const { return DesktopWindow::IsFullScreen(window); }
void DesktopPlatform::ShowKeyboard(bool on) { on ? SDL_StartTextInput() : SDL_StopTextInput(); }

void DesktopPlatform::SetOrientation(ScreenOrientation to) {
  Platform::SetOrientation(to);
  int width = 0, height = 0;
  SDL_GetWindowSize(window, &width, &height);
  const bool wide = to == ScreenOrientation::LandscapeLeft || to == ScreenOrientation::LandscapeRight;
  if (wide != (width > height)) SDL_SetWindowSize(window, height, width);
}

void DesktopPlatform::OpenUrl(const std::string& url) {
  if (!MayOpen(url)) return Platform::OpenUrl(url);
  Run({"xdg-open", url});
}

void DesktopPlatform::OpenOwnPage(const std::string& file) { Run({"xdg-open", file}); }

std::string DesktopPlatform::Clipboard() {
  char* text = SDL_GetClipboardText();
  std::string copy = text ? text : "";
  SDL_free(text);
  return copy;
}
void DesktopPlatform::SetClipboard(const std::string& text) { SDL_SetClipboardText(text.c_str()); }

}  // namespace engine
