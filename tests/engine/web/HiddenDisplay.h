/*
 * Starts an Xvfb process, learns its display number through a pipe and puts it into DISPLAY, so
 * that programs started later draw there. Tests must check `ready` first, as it stays false if
 * nothing could be started.
 */
#pragma once
#include <fcntl.h>
#include <signal.h>
#include <spawn.h>
#include <sys/wait.h>
#include <unistd.h>

#include <cstdlib>
#include <string>

extern char** environ;

namespace engine {

/// Runs an invisible display for the test, with Xvfb.
class HiddenDisplay {
 public:
  HiddenDisplay() {
    int ends[2];
    if (pipe2(ends, O_CLOEXEC) != 0) return;
    posix_spawn_file_actions_t files;
    posix_spawn_file_actions_init(&files);
    posix_spawn_file_actions_adddup2(&files, ends[1], 3);
    posix_spawn_file_actions_addopen(&files, 2, "/dev/null", O_WRONLY, 0);
    // setpriv ends Xvfb even if the test crashes.
    const char* arguments[] = {"setpriv", "--pdeathsig", "TERM", "Xvfb", "-displayfd", "3", "-noreset", "-nolisten", "tcp", nullptr};
    const bool started = posix_spawnp(&process, arguments[0], &files, nullptr, const_cast<char**>(arguments), environ) == 0;
    posix_spawn_file_actions_destroy(&files);
    // Xvfb now holds the only writing end. If it ends without a number, the read below finds the
    // end of the pipe instead of waiting forever.
    close(ends[1]);
    std::string number;
    for (char c; started && read(ends[0], &c, 1) == 1 && c != '\n';) number += c;
    ready = !number.empty();
    if (ready) setenv("DISPLAY", (":" + number).c_str(), 1);
    close(ends[0]);
  }
  ~HiddenDisplay() {
    unsetenv("DISPLAY");
    // Waiting for the ended process keeps it from remaining as a zombie.
    if (process > 0) kill(process, SIGTERM), waitpid(process, nullptr, 0);
  }
  bool ready = false;

 private:
  pid_t process = 0;
};

}  // namespace engine
