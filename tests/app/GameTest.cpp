#include "app/Game.h"

#include <gmock/gmock.h>

#include "app/Modules.h"

namespace {

/// Exit codes above 2 would make ./play tell the user that the game has crashed.
TEST(GameTest, WrongNamesOnTheCommandLineAreNoCrash) {
  QX::Vesk::RegisterGame();
  const struct { Options options; const char* message; } cases[] = {
      {{.script = "nope"}, "nope: there is no such script"}, {{.scene = "Nonsense"}, "There is no scene Nonsense"}, {{.edition = "nope"}, "There is no edition nope"}};
  for (auto& c : cases) {
    testing::internal::CaptureStderr();
    EXPECT_EQ(Game(c.options).Run(), 1);
    EXPECT_THAT(testing::internal::GetCapturedStderr(), testing::HasSubstr(c.message));
  }
}

}  // namespace
