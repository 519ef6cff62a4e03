// The play scripts of the scenes for trying things out, played without pictures.
#include <gtest/gtest.h>

#include <sstream>

#include "app/Modules.h"
#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/play/Script.h"
#include "engine/play/Stage.h"
#include "game/core/scenes/VeskGameName.h"

namespace QX::Vesk::Core {
namespace {

struct PlayThroughTest : testing::TestWithParam<const char*> {};

TEST_P(PlayThroughTest, EndsAsItShould) {
  RegisterGame();
  Stage stage;
  const std::string text = Files::Read(Resources::Folder() + "scripts/" + GetParam() + ".txt").value();
  std::string script, failure;
  const auto parsed = Script::Parse(text, GetParam(), &failure);
  ASSERT_TRUE(parsed) << failure;
  VeskGameName::SelectEdition(parsed->Edition().empty() ? "Ostrel" : parsed->Edition());
  std::istringstream lines(text);
  for (std::string line; std::getline(lines, line);) script += (line.starts_with("screenshot") ? "" : line) + "\n";
  EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>());
}

INSTANTIATE_TEST_SUITE_P(Scenes, PlayThroughTest, testing::Values(
    "meal", "water-and-stairs", "music", "clubhouse", "night", "monster", "artists-house", "street", "newyear", "house", "both-houses", "hat-off", "supermarket"));

}  // namespace
}  // namespace QX::Vesk::Core
