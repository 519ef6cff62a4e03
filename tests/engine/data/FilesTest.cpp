/*
 * Tests that a file holds either its old or its new content, whatever happens to its writer: a
 * kill, a full disk or other writers. Each test works in its own temporary folder. Child processes
 * take the risky parts, and big files of one repeated letter make a mixture easy to see.
 */
#include "engine/data/Files.h"

#include <gtest/gtest.h>
#include <signal.h>
#include <sys/resource.h>
#include <sys/wait.h>
#include <unistd.h>

#include <filesystem>
#include <thread>

#include "engine/data/Log.h"

namespace engine {
namespace {

class FilesTest : public testing::Test {
 protected:
  FilesTest() {
    std::string name = (std::filesystem::temp_directory_path() / "vesk-files-XXXXXX").string();
    folder = std::string(mkdtemp(name.data())) + "/";
    // Some tests cause failures on purpose, which should not fill the output.
    Log::SetQuiet(true);
  }
  ~FilesTest() override {
    Log::SetQuiet(false);
    std::filesystem::remove_all(folder);
  }
  /// Runs `f` in a child process, and returns its id.
  template <class F> static pid_t Fork(F f) {
    const pid_t child = fork();
    if (child == 0) {
      f();
      // Leaves at once, so the child doesn't run the fixture's destructor and delete the folder
      // that the parent still uses.
      _exit(0);
    }
    return child;
  }
  std::string folder;
};

TEST_F(FilesTest, FilesAreReadAsTheyWereWritten) {
  // The length is needed, as the text would otherwise end at its zero byte.
  const std::string content("a\0b\n", 4);
  EXPECT_FALSE(Files::Read(folder + "new/save"));
  EXPECT_TRUE(Files::Write(folder + "new/save", content));
  EXPECT_EQ(Files::Read(folder + "new/save"), content);
  EXPECT_TRUE(Files::Write(folder + "new/save", ""));
  EXPECT_EQ(Files::Read(folder + "new/save"), "");
  EXPECT_EQ(Files::List(folder + "new"), std::vector<std::string>{"save"});
  EXPECT_FALSE(Files::Read(folder));
  EXPECT_FALSE(Files::Write(folder + "new/save/below", "x"));
}

TEST_F(FilesTest, AFileStaysWholeIfItsWriterIsKilled) {
  const std::string file = folder + "save";
  const std::string first(300000, 'a');
  ASSERT_TRUE(Files::Write(file, first));
  for (int round = 0; round < 25; ++round) {
    const pid_t child = Fork([&] {
      for (char c = 'b';; c = c == 'z' ? 'b' : c + 1) Files::Write(file, std::string(300000, c));
    });
    // The pause grows from 1 to 10.6 milliseconds over the rounds, so that the kill hits different
    // moments of writing.
    usleep(1000 + round * 400);
    kill(child, SIGKILL);
    waitpid(child, nullptr, 0);
    const auto now = Files::Read(file);
    ASSERT_TRUE(now);
    ASSERT_EQ(*now, std::string(300000, now->front()));
  }
  // Whatever the killed writers left behind must not get in the way of later writes.
  EXPECT_TRUE(Files::Write(file, "after"));
  EXPECT_EQ(Files::Read(file), "after");
}

TEST_F(FilesTest, AFullDiskKeepsTheOldFile) {
  const std::string file = folder + "save";
  ASSERT_TRUE(Files::Write(file, "old"));
  const pid_t child = Fork([&] {
    // Going over the limit would normally kill the process by this signal. Ignored, it lets the
    // write fail with an error instead. The limit of 1000 bytes affects just the child.
    signal(SIGXFSZ, SIG_IGN);
    const rlimit limit{1000, 1000};
    setrlimit(RLIMIT_FSIZE, &limit);
    _exit(Files::Write(file, std::string(5000, 'x')) ? 1 : 42);
  });
  int status = 0;
  waitpid(child, &status, 0);
  EXPECT_EQ(WEXITSTATUS(status), 42);
  EXPECT_EQ(Files::Read(file), "old");
  // The failed write must not leave a partial file next to the old one.
  EXPECT_EQ(Files::List(folder).size(), 1u);
}

TEST_F(FilesTest, SimultaneousWritesAreNotMixed) {
  const std::string file = folder + "save";
  auto write = [&](char c) { for (int i = 0; i < 20; ++i) EXPECT_TRUE(Files::Write(file, std::string(100000, c))); };
  const pid_t other = Fork([&] { write('p'); });
  std::thread a(write, 'a'), b(write, 'b');
  // Reads while two threads and a process write. The file may not exist yet at first, so a failed
  // read is skipped.
  for (int i = 0; i < 200; ++i)
    if (const auto now = Files::Read(file)) ASSERT_EQ(*now, std::string(100000, now->front()));
  a.join();
  b.join();
  waitpid(other, nullptr, 0);
}

}  // namespace
}  // namespace engine
