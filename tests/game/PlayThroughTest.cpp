// The play scripts of the scenes for trying things out, played without pictures.
#include <gtest/gtest.h>

#include <sstream>

#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/play/Stage.h"
#include "game/Module.h"

namespace QX::Vesk::Core {
namespace {

struct PlayThroughTest : testing::TestWithParam<std::pair<const char*, const char*>> {};

TEST_P(PlayThroughTest, EndsAsItShould) {
  RegisterGame();
  Stage stage;
  const auto [name, scene] = GetParam();
  std::istringstream lines(Files::Read(Resources::Folder() + "scripts/" + name + ".txt").value());
  std::string script = std::string("load ") + scene + "\n", failure;
  for (std::string line; std::getline(lines, line);) script += (line.starts_with("screenshot") ? "" : line) + "\n";
  EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>());
}

INSTANTIATE_TEST_SUITE_P(Scenes, PlayThroughTest, testing::Values(
    std::pair("meal", "PropsFood"), std::pair("water-and-stairs", "PropsAreas"), std::pair("music", "PropsItems"), std::pair("clubhouse", "PropsItems"),
    std::pair("night", "PropsWorld"), std::pair("monster", "PropsWorld"), std::pair("artists-house", "House2"), std::pair("street", "Ostrel1"),
    std::pair("house", "House1"), std::pair("both-houses", "House2"), std::pair("hat-off", "ClothesStore")));

}  // namespace
}  // namespace QX::Vesk::Core
