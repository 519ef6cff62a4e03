// Runs all play scripts that check something with the command `expect`, without drawing. Accepts warnings about outdated classes.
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

struct PlayThroughTest : testing::TestWithParam<std::string> {};

TEST_P(PlayThroughTest, ScriptsEndAsExpected) {
  RegisterGame();
  Stage stage;
  const std::string text = Files::Read(Resources::Folder() + "scripts/" + GetParam() + ".txt").value();
  std::string script, failure;
  const auto parsed = Script::Parse(text, GetParam(), &failure);
  ASSERT_TRUE(parsed) << failure;
  VeskGameName::SelectEdition(parsed->Edition().empty() ? "Ostrel" : parsed->Edition());
  std::istringstream lines(text);
  for (std::string line; std::getline(lines, line);) script += (line.starts_with("screenshot") || line.starts_with("state") ? "" : line) + "\n";
  EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  auto log = stage.TakeLog();
  std::erase_if(log, [](auto& line) { return line.find("DEPRICATED SCRIPT") != line.npos || line.find("DEPRICATED script") != line.npos; });
  EXPECT_EQ(log, std::vector<std::string>());
}

/// Returns the names of all scripts that contain `expect`. New scripts are thus tested, too.
std::vector<std::string> ScriptsToPlay() {
  std::vector<std::string> names;
  const std::string folder = Resources::Folder() + "scripts/";
  for (auto& name : Files::List(folder, ".txt"))
    if (Files::Read(folder + name).value_or("").find("\nexpect") != std::string::npos) names.push_back(name.substr(0, name.size() - 4));
  return names;
}
INSTANTIATE_TEST_SUITE_P(Scenes, PlayThroughTest, testing::ValuesIn(ScriptsToPlay()));

}  // namespace
}  // namespace QX::Vesk::Core
