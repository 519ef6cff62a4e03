#include <gtest/gtest.h>
#include <unistd.h>

#include <csignal>

namespace {

// The slowest test takes a minute on a small computer, or three with the sanitisers. A busy one may be five times slower.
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

/// What is only slow goes on: each test has its time for itself.
class EndsWhatHangs : public testing::EmptyTestEventListener {
  void OnTestStart(const testing::TestInfo&) override {
    std::signal(SIGALRM, End);
    alarm(60 * Minutes);
  }
};

const bool isWatching = (testing::UnitTest::GetInstance()->listeners().Append(new EndsWhatHangs), true);

}  // namespace
