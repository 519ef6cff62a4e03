/*
 * Tests the log console for developers and the attribute that offers possible values for a text.
 * The console counts the lines it stores by level and shows itself when an error arrives. The
 * attribute joins its own options with those of a field that it finds by name.
 */
#include <gmock/gmock.h>

#include "devtools/DeveloperComponents.h"
#include "devtools/QXBrolloDebug.h"
#include "devtools/examples/CustomInspectorDemo.h"
#include "engine/play/Stage.h"

namespace QXCommon {
namespace {

using testing::ElementsAre;

TEST(DeveloperToolsTest, TheConsoleKeepsTheLatestWantedLines) {
  Stage stage;
  QXBrolloDebug::EnableDebugging();
  auto* console = QXBrolloDebugConsole::Instance();
  ASSERT_TRUE(console);
  console->HideDebug();
  Log::Warning("of no interest");
  Log::Info("first");
  Log::Info("second");
  Log::Info("second");
  EXPECT_FALSE(console->isVisible);
  // Equal lines count separately while `collapse` is off, and the warning isn't stored at all.
  EXPECT_EQ(console->Stored().message, 3);
  EXPECT_EQ(console->Stored().warning, 0);
  Log::Error("opens it");
  EXPECT_TRUE(console->isVisible);

  console->Clear();
  // One line more than fits, so "oldest" has to make room and the first entry is "again".
  for (int i = 0; i < QXBrolloDebugConsole::maxEntries + 1; ++i) console->CaptureLog(i ? "again" : "oldest", "", Log::Level::Info);
  EXPECT_EQ(console->Stored().message, QXBrolloDebugConsole::maxEntries);
  EXPECT_EQ(console->Entries().front().log, "again");
  console->collapse = true;
  EXPECT_EQ(console->ShownCounts().message, 1);

  QXBrolloDebug::DisableDebugging();
  stage.Step();
  EXPECT_FALSE(QXBrolloDebug::IsDebugEnabled());
  stage.TakeLog();
}

TEST(DeveloperToolsTest, OptionsForATextCanComeFromAnotherField) {
  QX::Inspector::CustomInspectorDemo demo;
  demo.possibleOptions = {"Red", "None", "Green"};
  QX::Inspector::PossibleStringValuesAttribute options({"None", "Blue"});
  EXPECT_THAT(options.GetPossibleValues(demo), ElementsAre("None", "Blue"));
  options.FromField = "possibleOptions";
  // "None" is in both lists but is offered once. The attribute's own options come first, then the
  // field's in their order.
  EXPECT_THAT(options.GetPossibleValues(demo), ElementsAre("None", "Blue", "Red", "Green"));
  options.FromField = "missing";
  EXPECT_THAT(options.GetPossibleValues(demo), ElementsAre("None", "Blue"));
}

}  // namespace
}  // namespace QXCommon
