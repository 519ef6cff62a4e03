/*
 * Loads the touch example scene and runs its script without drawing; the script must succeed and
 * leave the log empty.
 */
#include <gtest/gtest.h>

#include <sstream>

#include "common/Module.h"
#include "common/Prelude.h"
#include "engine/data/Asset.h"
#include "engine/data/Files.h"
#include "engine/play/Stage.h"

namespace QXCommon {
namespace {

TEST(TouchExampleTest, TheExampleSceneWorks) {
  RegisterCommon();
  Stage stage;
  std::istringstream lines(Files::Read(Resources::Folder() + "scripts/touch.txt").value());
  std::string script = "load TouchExample\n", failure;
  // Screenshot lines become empty instead of disappearing, so the rest keep their places: line n
  // of the file is line n + 1 of the script.
  for (std::string line; std::getline(lines, line);)
    script += (line.starts_with("screenshot") ? "" : line) + "\n";  // this test can't draw
  EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>());
}

}  // namespace
}  // namespace QXCommon
