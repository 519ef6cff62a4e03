#include <gtest/gtest.h>
#include <unistd.h>

#include <csignal>

namespace {

constexpr unsigned Minutes = 15;  // the slowest test takes one on a small computer, and a busy one may be five times slower

void End(int) {
  constexpr char reason[] = "Stopped: this test has taken longer than 15 minutes. Does it hang?\n";
  [[maybe_unused]] const auto written = write(STDERR_FILENO, reason, sizeof reason - 1);
  _exit(1);
}

/// What is only slow goes on: each test has its time for itself.
class EndsWhatHangs : public testing::EmptyTestEventListener {
  void OnTestStart(const testing::TestInfo&) override {
    std::signal(SIGALRM, End);
    alarm(60 * Minutes);
  }
};

const bool isWatching = (testing::UnitTest::GetInstance()->listeners().Append(new EndsWhatHangs), true);

}  // namespace
