#include <gtest/gtest.h>
#include <unistd.h>

#include <csignal>

namespace {

// Minutes that a single test may take: five times as long as the slowest test on a small computer, as busy computers are slower.
#ifdef __SANITIZE_ADDRESS__
constexpr unsigned Minutes = 15;
#else
constexpr unsigned Minutes = 5;
#endif

void End(int) {
  constexpr char reason[] = "Stopped: this test takes too long. Does it hang?\n";
  [[maybe_unused]] const auto written = write(STDERR_FILENO, reason, sizeof reason - 1);
  _exit(1);
}

/// Stops the program if a test hangs. The time is counted for each test individually.
class EndsWhatHangs : public testing::EmptyTestEventListener {
  void OnTestStart(const testing::TestInfo&) override {
    std::signal(SIGALRM, End);
    alarm(60 * Minutes);
  }
};

const bool isWatching = (testing::UnitTest::GetInstance()->listeners().Append(new EndsWhatHangs), true);

}  // namespace
