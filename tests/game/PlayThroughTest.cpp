// The play scripts of the scenes for trying things out, played without pictures.
#include <gtest/gtest.h>

#include <sstream>

#include "app/Modules.h"
#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/play/Stage.h"
#include "game/core/scenes/VeskGameName.h"

namespace QX::Vesk::Core {
namespace {

struct Play {
  const char *script, *scene, *edition = "Ostrel";
};
struct PlayThroughTest : testing::TestWithParam<Play> {};

TEST_P(PlayThroughTest, EndsAsItShould) {
  RegisterGame();
  Stage stage;
  const auto [name, scene, edition] = GetParam();
  VeskGameName::SelectEdition(edition);
  std::istringstream lines(Files::Read(Resources::Folder() + "scripts/" + name + ".txt").value());
  std::string script = std::string("load ") + scene + "\n", failure;
  for (std::string line; std::getline(lines, line);) script += (line.starts_with("screenshot") ? "" : line) + "\n";
  EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>());
}

INSTANTIATE_TEST_SUITE_P(Scenes, PlayThroughTest, testing::Values(
    Play("meal", "PropsFood"), Play("water-and-stairs", "PropsAreas"), Play("music", "PropsItems"), Play("clubhouse", "PropsItems"),
    Play("night", "PropsWorld"), Play("monster", "PropsWorld"), Play("artists-house", "House2"), Play("street", "Ostrel1"),
    Play("house", "House1"), Play("both-houses", "House2"), Play("hat-off", "ClothesStore", "Quorra")));

}  // namespace
}  // namespace QX::Vesk::Core
