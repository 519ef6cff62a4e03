/*
 * Shows a page through a separate process and talks to it over two channels: a socket pair carries
 * commands and answers as lines of text, and shared memory carries the drawn picture. Text that
 * the socket can't take yet stays in a buffer, which Send and Receive both try to empty, so
 * neither waits for the other process. When the host is destroyed, its end of the socket is closed
 * and a detached thread waits for the process to end. A maker set with Use replaces all of this.
 */
#include "engine/web/WebPageHost.h"

#include <fcntl.h>
#include <signal.h>
#include <spawn.h>
#include <sys/mman.h>
#include <sys/socket.h>
#include <sys/wait.h>
#include <unistd.h>

#include <algorithm>
#include <atomic>
#include <cstdlib>
#include <cstring>
#include <filesystem>
#include <thread>

#include "engine/data/Asset.h"
#include "engine/data/Log.h"
#include "engine/drawing/Picture.h"
#include "engine/platform/Platform.h"
#include "engine/web/WebPageLines.h"

extern char** environ;

namespace engine {
namespace {

std::unique_ptr<WebPageHost> (*otherMaker)() = nullptr;

// Looks beside the running program, then one folder higher: for /games/bin/game that is
// /games/bin/vesk-web, then /games/vesk-web. Returns an empty string if neither exists.
std::string FindHelperProgram() {
  std::error_code error;
  const auto own = std::filesystem::read_symlink("/proc/self/exe", error);
  for (auto& folder : {own.parent_path(), own.parent_path().parent_path()})
    if (const auto found = folder / "vesk-web"; !error && std::filesystem::exists(found, error)) return found;
  return "";
}

std::atomic<pid_t> ending = 0;  // the last program that was told to end; 0 once it has ended

// Asks every 0.1 seconds, for about 12 seconds in all, then kills the process. A successful
// waitpid also removes the ended process from the system's table, where it would otherwise stay as
// long as the game runs.
void WaitForEnd(pid_t process) {
  int triesLeft = 120;
  while (waitpid(process, nullptr, WNOHANG) == 0 && --triesLeft) usleep(100000);
  if (!triesLeft) {  // the program hangs
    kill(process, SIGKILL);
    waitpid(process, nullptr, 0);
  }
  // Clears the number only if it is still this process's. Another host may have stored its own in
  // the meantime.
  ending.compare_exchange_strong(process, 0);
}

/// Shows the page with a separate program, vesk-web.
class HelperProgram : public WebPageHost {
 public:
  ~HelperProgram() override {
    if (line >= 0) close(line);  // makes the program end, but a requested deletion of cookies or caches is finished first
    if (frame) munmap(frame, FrameBytes);
    if (process > 0) std::thread(&WaitForEnd, ending = process).detach();
  }

  bool Start(const std::string& program) {
    int ends[2];
    if (socketpair(AF_UNIX, SOCK_STREAM | SOCK_CLOEXEC, 0, ends) != 0) return false;
    line = ends[0];
    const int memory = memfd_create("vesk-web", MFD_CLOEXEC);
    if (memory >= 0 && ftruncate(memory, FrameBytes) == 0) {
      void* mapped = mmap(nullptr, FrameBytes, PROT_READ, MAP_SHARED, memory, 0);
      if (mapped != MAP_FAILED) frame = static_cast<WebPageFrame*>(mapped);
    }
    posix_spawn_file_actions_t files;
    posix_spawn_file_actions_init(&files);
    posix_spawn_file_actions_adddup2(&files, ends[1], STDIN_FILENO);
    posix_spawn_file_actions_adddup2(&files, ends[1], STDOUT_FILENO);
    posix_spawn_file_actions_adddup2(&files, memory, 3);
    std::string pages = Resources::Folder() + "pages/", data = Platform::Current().CacheFolder() + "web", last = std::to_string(ending);
    char* arguments[] = {const_cast<char*>(program.c_str()), pages.data(), data.data(), last.data(), nullptr};
    // If the memory couldn't be mapped, frame is null, nothing is spawned and Start fails.
    const bool started = frame && posix_spawn(&process, program.c_str(), &files, nullptr, arguments, environ) == 0;
    posix_spawn_file_actions_destroy(&files);
    // The game has to give up its copy of the program's end. Otherwise recv would never return 0
    // once the program has ended.
    close(ends[1]);
    if (memory >= 0) close(memory);
    fcntl(line, F_SETFL, O_NONBLOCK);
    return started;
  }

  void Send(const std::vector<std::string>& words) override {
    waiting += WebPageLine::Write(words) + "\n";
    SendWaiting();
  }

  std::optional<std::vector<std::string>> Receive() override {
    SendWaiting();
    char piece[4096];
    for (ssize_t read; !gone && (read = recv(line, piece, sizeof piece, 0)) != -1;) {
      if (read == 0) gone = true;
      received.append(piece, read);
      if (received.size() > MostText) gone = true;  // no page sends so much text
    }
    // Each call hands out one line. An incomplete line stays in the buffer until its rest arrives.
    const size_t end = received.find('\n');
    if (end == received.npos) return std::nullopt;
    auto words = WebPageLine::Read(std::string_view(received).substr(0, end));
    received.erase(0, end + 1);
    return words;
  }

  // Complete lines that came before the end are still handed out first.
  bool IsGone() const override { return gone && received.find('\n') == received.npos; }

  Pixels Frame() override {
    Pixels pixels{std::clamp(frame->width, 0, WebPageFrame::MostPixels), std::clamp(frame->height, 0, WebPageFrame::MostPixels)};
    // The size comes from the other process and can ask for more than the memory holds: 4096 x
    // 4096 pixels need 67,108,864 bytes, but there is room for 37,748,736. The missing rest
    // becomes zeros.
    const size_t bytes = std::min(size_t(pixels.width) * pixels.height * 4, FrameBytes - sizeof(WebPageFrame));
    pixels.rgba.assign(frame->pixels, frame->pixels + bytes);
    pixels.rgba.resize(size_t(pixels.width) * pixels.height * 4);
    return pixels;
  }

 private:
  static constexpr size_t FrameBytes = sizeof(WebPageFrame) + WebPageFrame::MostInAll * 4, MostText = 2 << 20;

  void SendWaiting() {
    while (!waiting.empty() && !gone) {
      // May take only a part of the text. MSG_NOSIGNAL turns a closed socket into an error; the
      // signal sent otherwise would end the game by default.
      const ssize_t sent = send(line, waiting.data(), waiting.size(), MSG_NOSIGNAL);
      if (sent > 0) waiting.erase(0, sent);
      else if (errno == EAGAIN || errno == EWOULDBLOCK) return;
      else gone = true;
    }
  }

  int line = -1;
  pid_t process = 0;
  WebPageFrame* frame = nullptr;
  std::string waiting, received;
  bool gone = false;
};

bool HasDisplay() {
  const auto set = [](const char* name) { const char* value = std::getenv(name); return value && *value; };
  return set("DISPLAY") || set("WAYLAND_DISPLAY");
}

}  // namespace

void WebPageHost::Use(std::unique_ptr<WebPageHost> (*maker)()) { otherMaker = maker; }

bool WebPageHost::IsAvailable() { return otherMaker || (HasDisplay() && !FindHelperProgram().empty()); }

std::unique_ptr<WebPageHost> WebPageHost::Start() {
  if (otherMaker) return otherMaker();
  if (!IsAvailable()) return nullptr;
  auto program = std::make_unique<HelperProgram>();
  if (program->Start(FindHelperProgram())) return program;
  Log::Warning("the program that shows web pages can't be started");
  return nullptr;
}

}  // namespace engine
