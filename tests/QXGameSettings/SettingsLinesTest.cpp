/*
 * Drives a game's own settings lines from both ends: calls on QXGameSettings add or change them,
 * and clicks on the controls in the overlay raise events. The fixture starts the modules on a
 * simulated stage, listens to the three custom events and shows the overlay, so a test can compare
 * the notes it collects with what it clicked. The log is emptied at the end of the setup, so later
 * log lines come from the test's own calls.
 */
#include <gmock/gmock.h>

#include "QXBase/QXBase.h"
#include "QXGameSettings/QXGameSettings.h"
#include "QXGameSettings/QXGameSettingsOverlay.h"
#include "app/Modules.h"
#include "common/logging/QXLogger.h"
#include "engine/objects/Scenes.h"
#include "engine/play/Stage.h"
#include "engine/ui/Controls.h"

namespace QX::GameSettings {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

/// Tests the lines that a game adds to the settings.
struct SettingsLinesTest : testing::Test {
  SettingsLinesTest() {
    QX::Vesk::RegisterGame();
    QXBase::Instance().LaunchUtilitiesAndModules();
    stage.Run(0.5f);
    Settings().OnCustomButtonTapped.Add(this, &SettingsLinesTest::Tapped);
    Settings().OnCustomSettingToggled.Add(this, &SettingsLinesTest::Switched);
    Settings().OnCustomMultiOptionToggleToggled.Add(this, &SettingsLinesTest::Chosen);
    // The search includes inactive objects because the overlay isn't shown until the next line.
    overlay = Scenes::FindAny<QXGameSettingsOverlay>(Inactive::Include);
    overlay->Show();
    QXLogger::Enable("Test");
    stage.TakeLog();
  }
  static QXGameSettings& Settings() { return QXGameSettings::Instance(); }
  void Tapped(std::string id) { notes.push_back(id); }
  void Switched(std::string id, bool on) { notes.push_back(id + (on ? " on" : " off")); }
  void Chosen(std::string id, int index) { notes.push_back(id + " " + std::to_string(index)); }
  // Takes the last match, so a test must fetch a line before it adds another of that type. A line
  // of type T has to exist, as back() needs a list that isn't empty.
  template <class T> T* Line() { return overlay->buttonParent->GetAllBelow<T>().back(); }
  std::vector<std::string> TakeNotes() { return std::exchange(notes, {}); }

  Stage stage;
  std::vector<std::string> notes;
  QXGameSettingsOverlay* overlay;
};

TEST_F(SettingsLinesTest, LinesReportWhatIsChosen) {
  Settings().AddCustomSettingButton("credits", "Credits", "ui/TileInfo");
  Line<QXGameSettingsButton>()->Owner().GetBelow<Button>()->Click();
  Settings().AddCustomToggleableSettingButton("night", "Night", false, "");
  auto* night = Line<QXGameSettingsToggleButton>();
  // The toggle starts off, so two clicks give "night on" and then "night off".
  for (int i = 0; i < 2; ++i) night->Owner().GetBelow<Button>()->Click();
  // Setting the state from code changes the line but raises no event, so the notes below hold no
  // second "night on".
  Settings().SetCustomToggleButtonState("night", true);
  EXPECT_TRUE(night->IsToggledOn());
  Settings().AddCustomMultiOptionSettingToggle({"size", "Size", "", {"small", "large", "huge"}, 1});
  auto* size = Line<QXGameSettingsMultiOptionButton>();
  EXPECT_EQ(size->CurrentSetting(), "large");
  const auto options = size->Owner().GetAllBelow<QXGameSettingsMultiOptionSetting>();
  ASSERT_EQ(options.size(), 3u);
  options[2]->button->Click();
  // A click on the option that is already chosen is reported again, hence "size 2" twice.
  options[2]->button->Click();
  EXPECT_EQ(options[2]->buttonText->color, QXGameSettingToggleButtonColorHelper::ToggledTextColor);
  EXPECT_EQ(options[1]->buttonText->color, QXGameSettingToggleButtonColorHelper::UntoggledTextColor);
  EXPECT_THAT(TakeNotes(), ElementsAre("credits", "night on", "night off", "size 2", "size 2"));
  Settings().SetCustomMultiOptionToggleState("size", 0);
  EXPECT_EQ(size->CurrentSetting(), "small");
  EXPECT_THAT(TakeNotes(), IsEmpty());
  EXPECT_THAT(stage.TakeLog(), IsEmpty());
}

TEST_F(SettingsLinesTest, InvalidCallsAreLoggedAndChangeNothing) {
  Settings().AddCustomSettingButton("a", "A", "");
  // Two options allow the indexes 0 and 1. Index 5 is logged, but the line is still added and
  // falls back to the first option, "x".
  Settings().AddCustomMultiOptionSettingToggle({"b", "B", "", {"x", "y"}, 5});
  EXPECT_EQ(Line<QXGameSettingsMultiOptionButton>()->CurrentSetting(), "x");
  EXPECT_THAT(stage.TakeLog(), ElementsAre(HasSubstr("Default setting index is out of bounds!")));
  const size_t lines = overlay->buttonParent->GetAllBelow<QXGameSettingsButton>().size();
  // All kinds of lines share one set of ids: "a" is taken by a button and "b" by a multi-option
  // line, so no other kind may use them. For "b", index 2 is just past the end.
  struct { std::function<void()> call; const char* error; } cases[] = {
      {[] { Settings().AddCustomToggleableSettingButton("a", "A", true, ""); }, "A custom toggle button with the id: a already exists."},
      {[] { Settings().AddCustomSettingButton("b", "B", ""); }, "A custom button with the id: b already exists."},
      {[] { Settings().AddCustomMultiOptionSettingToggle({"a", "", "", {"x"}, 0}); }, "A custom multi-option toggle with the id: a already exists."},
      {[] { Settings().AddCustomMultiOptionSettingToggle({"c", "", "", {}, 0}); }, "A custom multi-option toggle doesn't have any data!"},
      {[] { Settings().SetCustomToggleButtonState("a", true); }, "Button with the id: a is not a toggle button."},
      {[] { Settings().SetCustomToggleButtonState("z", true); }, "No custom button with the id: z found."},
      {[] { Settings().SetCustomMultiOptionToggleState("a", 0); }, "Button with the id: a is not a multi-option toggle."},
      {[] { Settings().SetCustomMultiOptionToggleState("z", 0); }, "No custom multi-option toggle with the id: z found."},
      {[] { Settings().SetCustomMultiOptionToggleState("b", 2); }, "Current setting index is out of bounds!"}};
  for (auto& c : cases) {
    c.call();
    // Exactly one log line is accepted for each call.
    EXPECT_THAT(stage.TakeLog(), ElementsAre(HasSubstr(c.error)));
  }
  EXPECT_EQ(overlay->buttonParent->GetAllBelow<QXGameSettingsButton>().size(), lines);
}

}  // namespace
}  // namespace QX::GameSettings
