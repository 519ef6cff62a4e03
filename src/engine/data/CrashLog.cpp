#include "engine/data/CrashLog.h"

#include <execinfo.h>
#include <fcntl.h>
#include <unistd.h>

#include <csignal>
#include <cstring>
#include <exception>

#include "engine/data/Log.h"

namespace engine {
namespace {

char file[4096];
char spareStack[1 << 16];  // for HandleCrash, as an endless recursion leaves no room on the usual stack
std::terminate_handler usualEnd;

/// Opens the log file, or uses standard error if there is none. A descriptor that was kept open could belong to a save by now.
int OpenFile() {
  const int out = open(file, O_WRONLY | O_APPEND | O_CLOEXEC);
  return out < 0 ? STDERR_FILENO : out;
}

void Write(int out, const char* text) { [[maybe_unused]] const ssize_t written = write(out, text, std::strlen(text)); }

/// Only calls functions that work in a crashed program: none of them needs memory from the heap, or a lock of the log.
void HandleCrash(int signal) {
  alarm(5);  // ends the program after 5 seconds if something below hangs nevertheless
  const int out = OpenFile();
  for (auto* text : {"error: the game has crashed: ", sigdescr_np(signal), ". It was in these functions, the innermost first:\n"}) Write(out, text);
  void* calls[64];
  backtrace_symbols_fd(calls, backtrace(calls, 64), out);
  raise(signal);  // ends the program as soon as this function returns, as SA_RESETHAND has removed it as the handler
}

void HandleException() {
  if (std::current_exception()) Write(OpenFile(), ("error: nothing has caught this exception: " + Log::Caught() + "\n").c_str());
  usualEnd();  // calls abort, and thereby HandleCrash
}

}  // namespace

void CrashLog::Begin() {
  void* call;
  backtrace(&call, 1);  // the first call loads a library, which HandleCrash must not do
  const stack_t stack{.ss_sp = spareStack, .ss_flags = 0, .ss_size = sizeof spareStack};
  sigaltstack(&stack, nullptr);
  struct sigaction action {};
  action.sa_handler = HandleCrash;
  action.sa_flags = SA_ONSTACK | SA_RESETHAND;
  for (int signal : {SIGSEGV, SIGABRT, SIGBUS, SIGFPE, SIGILL}) sigaction(signal, &action, nullptr);
  usualEnd = std::set_terminate(HandleException);
}

void CrashLog::SetFile(const std::string& path) {
  if (path.size() < sizeof file) std::strcpy(file, path.c_str());
}

}  // namespace engine
