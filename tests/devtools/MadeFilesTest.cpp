#include <gmock/gmock.h>

#include <cstdio>

#include "engine/data/Asset.h"

namespace engine {
namespace {

std::string Printed(const std::string& command) {
  std::string text;
  FILE* output = popen(command.c_str(), "r");
  char part[256];
  while (std::fgets(part, sizeof part, output)) text += part;
  EXPECT_EQ(pclose(output), 0) << command << "\n" << text;
  return text;
}

/// Programs in `tools/` generate some pictures, templates and tables. After a change to a program, run it again.
TEST(MadeFilesTest, GeneratedFilesAreUpToDate) {
  for (auto* program : {"pictures/draw.py", "items.py", "food.py", "characters.py", "petlooks.py", "grownups.py"})
    EXPECT_THAT(Printed("python3 '" + Resources::ProjectFolder() + "../tools/" + program + "' --check 2>&1"), testing::Not(testing::HasSubstr("out of date")));
}

}  // namespace
}  // namespace engine
