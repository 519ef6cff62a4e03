/*
 * Lets child processes crash in different ways and reads the logs they leave behind. The parent
 * must survive, so LogOf() forks, crashes the child, waits for it and checks which signal ended
 * it.
 */
#include "engine/data/CrashLog.h"

#include <gmock/gmock.h>
#include <gtest/gtest.h>
#include <stdlib.h>
#include <sys/wait.h>
#include <unistd.h>

#include <csignal>
#include <filesystem>
#include <stdexcept>
#include <thread>

#include "engine/data/Files.h"
#include "engine/data/Log.h"

namespace engine {

struct CrashLogTest : testing::Test {
  /// Crashes a child process by calling `crash`. Returns its log.
  std::string LogOf(void (*crash)(), int signal) {
    std::string file = (std::filesystem::temp_directory_path() / "vesk-crash-XXXXXX").string();
    // mkstemp() creates the file and puts its real name into `file`. The descriptor isn't needed.
    close(mkstemp(file.data()));
    const pid_t child = fork();
    if (child == 0) {
      close(STDERR_FILENO);
      CrashLog::Begin();
      Log::SetFile(file);
      crash();
      // Reached only if `crash` returns. The parent then sees a normal exit and the test fails.
      _exit(0);
    }
    int status = 0;
    waitpid(child, &status, 0);
    EXPECT_TRUE(WIFSIGNALED(status) && WTERMSIG(status) == signal) << status;
    const std::string text = Files::Read(file).value_or("");
    Files::Delete(file);
    return text;
  }
};

// The addition after the call means that it isn't a plain tail call, which could run without
// filling the stack.
int FillStack(int depth) { return depth < 0 ? 0 : FillStack(depth + 1) + 1; }

TEST_F(CrashLogTest, TheLogTellsTheReason) {
  using testing::HasSubstr;
  EXPECT_THAT(LogOf([] { raise(SIGBUS); }, SIGBUS), HasSubstr("crashed: Bus error"));
  EXPECT_THAT(LogOf([] { FillStack(0); }, SIGSEGV), HasSubstr("crashed: Segmentation fault"));
  // An exception that leaves a thread's function ends the program through std::terminate(), hence
  // SIGABRT.
  EXPECT_THAT(LogOf([] { std::thread([] { throw std::runtime_error("no room"); }).join(); }, SIGABRT),
              testing::AllOf(HasSubstr("exception: no room\n"), HasSubstr("crashed: Aborted")));
}

}  // namespace engine
