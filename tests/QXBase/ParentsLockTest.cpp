/*
 * Plays the parents' lock on a simulated stage and checks which question appears, what input opens
 * it and what is reported afterwards. A test sets the country and the backend's settings, opens
 * the lock through Ask, runs the stage until the window accepts input, and then sends taps and
 * keys. The lock's callback adds a line to outcomes, while analytics events go to the ear. Both
 * lists are emptied when they are taken, so a check sees just what has happened since the previous
 * one. The last test builds its own stage with hardly any assets.
 */
#include <gmock/gmock.h>

#include <cmath>
#include <filesystem>

#include "../engine/objects/AssetsFolder.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/analytics/QXBaseAnalytics.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/parentslock/QXParentsLockChina.h"
#include "QXBase/parentslock/QXParentsLockYearOfBirthParentsLock.h"
#include "app/Modules.h"
#include "common/logging/QXLogger.h"
#include "engine/math/Random.h"
#include "engine/objects/Scenes.h"
#include "engine/play/Stage.h"
#include "engine/ui/Controls.h"

namespace QX::Base {
namespace {

using testing::ElementsAre;
using testing::IsEmpty;
using Gate = QXParentsLockManager;

// Turns an analytics event into one line, its name followed by " key=value" for each parameter, so
// that tests can compare whole sequences of events.
struct Ear : IQXBaseEventLogger {
  std::vector<std::string> heard;
  void LogEvent(const std::string& name, const AnalyticsParameters& parameters) override {
    std::string line = name;
    for (auto& [key, value] : parameters) line += " " + key + "=" + value.Text();
    heard.push_back(line);
  }
  std::vector<std::string> Take() { return std::exchange(heard, {}); }
};

struct ParentsLockTest : testing::Test {
  ParentsLockTest() {
    QX::Vesk::RegisterGame();
    QXBaseAnalytics::SetLoggers(&ear, &ear);
    QXBase::Instance();
  }
  // The ear is a member and dies with the test, so the loggers have to let go of it here.
  ~ParentsLockTest() override { QXBaseAnalytics::SetLoggers(nullptr, nullptr); }
  static void LiveIn(QXBaseCountryCode country) { QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode = country; }
  static void Receive(const std::string& section) { QXBaseEventAggregator::GetEvent<OnParentsLockDataEvent>().Publish(section); }
  // The recorded line is made of the access point, the lock's type and the result. Without an
  // access point it starts with a space, as in " QXParentsLock_Global failed". wasUpThen keeps
  // whether the lock still counted as visible while the callback ran.
  void Ask(const std::string& from = "") {
    Gate::Show([this](const QXParentsLockStatus& s) {
      outcomes.push_back(s.AccessPoint + " " + s.ParentLockType + (s.IsPassed ? " passed" : " failed"));
      wasUpThen = Gate::IsActiveAndVisible();
    }, from);
  }
  void Play(const std::string& script) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
  void Type(const std::string& digits) { for (char c : digits) Play(std::string("tap Key") + c); }
  std::vector<std::string> Outcomes() { return std::exchange(outcomes, {}); }

  Stage stage;
  Ear ear;
  std::vector<std::string> outcomes;
  bool wasUpThen = false;
};

TEST_F(ParentsLockTest, CountryAndCallerChooseTheQuestion) {
  auto& choice = Gate::Instance()->DataManager();
  // Hub is listed twice, with easy mode first off and then on. The table below expects the hard
  // lock for it, so the first entry counts.
  Receive(R"({"cmsDataVersion": "7", "accessPointConfigs": [{"accessPoint": "Shop", "easyModeEnabled": true},
      {"accessPoint": "Hub", "easyModeEnabled": false}, {"accessPoint": "Hub", "easyModeEnabled": true}]})");
  EXPECT_EQ(QXBase::Instance().RuntimeCoreData.parentsLockInformationData.cmsDataVersion, "7");
  const auto check = [&] {
    // The easy lock needs China and the exact name of an access point with easy mode: "shop"
    // differs in one letter's case and gets the hard lock. The last two rows show that a forced
    // question ignores the kill switch.
    struct { QXBaseCountryCode country; const char* from; bool killed, forced; const char* lock; } cases[] = {
        {QXBaseCountryCode::CN, "Shop", false, false, "QXParentsLock_CN_Easy"},   {QXBaseCountryCode::CN, "shop", false, false, "QXParentsLock_CN_Hard"},
        {QXBaseCountryCode::CN, "Hub", false, false, "QXParentsLock_CN_Hard"},    {QXBaseCountryCode::CN, "", false, false, "QXParentsLock_CN_Hard"},
        {QXBaseCountryCode::Unknown, "Shop", false, false, "QXParentsLock_Global"}, {QXBaseCountryCode::US, "Shop", false, false, "QXParentsLock_Global"},
        {QXBaseCountryCode::CN, "Shop", true, false, "IsKilled"},                 {QXBaseCountryCode::CN, "Shop", true, true, "QXParentsLock_CN_Easy"}};
    for (auto& c : cases) {
      LiveIn(c.country);
      QXBase::Instance().RuntimeCoreData.baseInformationData.killParentsLock = c.killed;
      EXPECT_EQ(choice.GenerateShowData(c.from, c.forced).ParentLockType, c.lock) << c.from;
    }
  };
  check();
  // A broken section changes the status, but the whole table must hold again afterwards: the
  // settings received before it stay in use.
  for (auto* broken : {" ", "{", "[]"}) {
    Receive(broken);
    EXPECT_EQ(choice.DataStatus(), QXParentsLockDataStatus::Corrupted) << broken;
    check();
  }
}

TEST_F(ParentsLockTest, AGrownUpsYearOfBirthOpensTheGate) {
  // In 2026, someone born in 2012 turns 14 and passes, while 2013 gives 13 and fails. At the other
  // end, 1926 gives 100 and passes, while 1925 gives 101 and fails. Zero and years in the future
  // fail, too.
  for (auto& [year, isGrownUp] : std::map<int, bool>{{2012, true}, {1926, true}, {2013, false}, {1925, false}, {0, false}, {2030, false}})
    EXPECT_EQ(QXParentsLockYearOfBirthNumInput::IsGrownUp(year, 2026), isGrownUp) << year;
  // By a clock at 1970, somebody born in 1985 isn't born yet, but has to pass all the same. The
  // clock's year alone therefore can't decide.
  for (auto& [year, isGrownUp] : std::map<int, bool>{{1985, true}, {1960, true}, {2019, false}, {2030, false}, {1900, false}})
    EXPECT_EQ(QXParentsLockYearOfBirthNumInput::IsGrownUp(year, 1970), isGrownUp) << year << ", with a clock that lost the time";
  const int today = QXParentsLockYearOfBirthNumInput::CompilationYear();
  // The ages count back from the year of compilation. If the clock's 2099 were believed, a child
  // of eight would seem grown up and somebody of 75 too old to pass.
  for (auto& [age, isGrownUp] : std::map<int, bool>{{3, false}, {8, false}, {20, true}, {40, true}, {75, true}})
    EXPECT_EQ(QXParentsLockYearOfBirthNumInput::IsGrownUp(today - age, 2099), isGrownUp) << age << ", with a clock that is far ahead";
  Ask("Shop");
  EXPECT_TRUE(Gate::IsActiveAndVisible());
  Play("key Num1");  // ignored while the window is still opening
  stage.Run(0.45f);
  // The second question gets its answer at once, without a step of the stage, and must leave the
  // first one open.
  Ask("Another");
  EXPECT_THAT(Outcomes(), ElementsAre("Another QXParentsLock_Global failed")) << "a second question should fail while one is open";
  Type("19");
  // Back deletes the last digit here: 19 becomes 1, and the three keys after it make 1984.
  Play("key Back\nkey Num9\nkey Num8\nkey Num4");
  stage.Run(0.3f);
  EXPECT_THAT(Outcomes(), IsEmpty());
  // The right year has been entered, but its result is still due: there is none after 0.3 seconds
  // and one after another 0.2. Pressing Back in between must not turn the success into a failure.
  Play("key Back");
  stage.Run(0.2f);
  EXPECT_THAT(Outcomes(), ElementsAre("Shop QXParentsLock_Global passed"));
  EXPECT_TRUE(wasUpThen);
  EXPECT_FALSE(Gate::IsActiveAndVisible());
  EXPECT_FALSE(Scenes::FindAny<QXParentsLockOrientationSelector>());
  // The refused question from "Another" leaves no events, so there is a single pair.
  EXPECT_THAT(ear.Take(), ElementsAre("Lock_Show", "Lock_Success"));
}

TEST_F(ParentsLockTest, FiveWrongYearsOrAClosedGateFail) {
  Ask();
  stage.Run(0.5f);
  // The check at the start of a round shows that the wrong years so far haven't closed the lock. A
  // round takes 0.5 + 0.75 seconds, enough for the shaking to end before the next year is typed.
  for (int i = 0; i < 5; ++i) {
    EXPECT_THAT(Outcomes(), IsEmpty());
    Type("2024");
    stage.Run(0.5f);
    Play("key Num1\nkey Back");  // ignored while the window shakes
    stage.Run(0.75f);
  }
  stage.Run(0.5f);
  EXPECT_THAT(Outcomes(), ElementsAre(" QXParentsLock_Global failed"));
  EXPECT_THAT(ear.Take(), ElementsAre("Lock_Show", "Lock_Fail"));

  // In the first script, Back deletes the 1 and, with nothing left to delete, leaves the lock the
  // second time. The last script just waits for a minute without any input.
  for (auto* leave : {"key Num1\nkey Back\nkey Back", "tap Close", "tap 50%,2%", "wait 60"}) {
    Ask();
    stage.Run(0.5f);
    Play(leave);
    stage.Run(1);
    EXPECT_THAT(Outcomes(), ElementsAre(" QXParentsLock_Global failed")) << leave;
  }
  Ask();
  // Closes the lock before the stage has made a step. The second call finds nothing open and must
  // not report another failure.
  Gate::ForceClose();
  stage.Run(1);
  Gate::ForceClose();
  EXPECT_THAT(Outcomes(), ElementsAre(" QXParentsLock_Global failed"));
  const auto heard = ear.Take();
  // Four ways to leave and one ForceClose make five. The events of the five wrong years were taken
  // before and don't count here.
  EXPECT_EQ(std::ranges::count(heard, "Lock_Close"), 5);
  EXPECT_EQ(std::ranges::count(heard, "Lock_Show"), 5);
}

TEST_F(ParentsLockTest, ADisabledGateImmediatelyLetsEverybodyPass) {
  QXBase::Instance().RuntimeCoreData.baseInformationData.killParentsLock = true;
  Ask("Shop");
  EXPECT_THAT(Outcomes(), ElementsAre("Shop IsKilled passed"));
  EXPECT_FALSE(wasUpThen);
  EXPECT_THAT(ear.Take(), IsEmpty());
  // Starts as true, so that the check at the end can succeed only if ForceShow's callback has
  // really reported false. Unlike Show, ForceShow opens the window although the lock is switched
  // off.
  bool passed = true;
  Gate::ForceShow([&](bool yes) { passed = yes; });
  EXPECT_TRUE(Gate::IsActiveAndVisible());
  Gate::ForceClose();
  EXPECT_FALSE(passed);
}

TEST_F(ParentsLockTest, InChinaTheAnswerToACalculationOpensTheGate) {
  LiveIn(QXBaseCountryCode::CN);
  // Takes the result from the question on display, so a hard lock has to be open. For a wrong
  // answer, !right adds one: with a result of 120 it types 1, 2, 0 or 1, 2, 1.
  const auto answer = [&](bool right) { Type(std::to_string(Scenes::FindAny<QXParentsLockChinaHard>()->Formula()->GetResult() + !right)); };
  Ask();
  stage.Run(0.5f);
  // One or two wrong answers leave the lock open, and the third makes it fail.
  for (int i = 0; i < 3; ++i) {
    EXPECT_THAT(Outcomes(), IsEmpty());
    answer(false);
    answer(true);  // ignored while the window shakes
    stage.Run(1.2f);
  }
  stage.Run(0.5f);
  EXPECT_THAT(Outcomes(), ElementsAre(" QXParentsLock_CN_Hard failed"));
  Ask();
  stage.Run(0.5f);
  // The digit has to be deleted again, or the answer typed next would begin with a wrong 1.
  Play("tap Key1\ntap KeyDelete");
  answer(true);
  // Once the right result is in, a wrong one typed after it must not spoil the pass.
  answer(false);
  stage.Run(0.5f);
  EXPECT_THAT(Outcomes(), ElementsAre(" QXParentsLock_CN_Hard passed"));
  EXPECT_THAT(ear.Take(), ElementsAre("ParentLockH_Open", "ParentLockH_Failed", "ParentLockH_Open", "ParentLockH_Pass"));
}

TEST_F(ParentsLockTest, GuessingAResultRarelyOpensTheGate) {
  LiveIn(QXBaseCountryCode::CN);
  Ask();
  stage.Step();
  // The shapes that aren't on display have to be included, as the checks below apply to both.
  const auto shapes = Scenes::FindAny<QXParentsLockOrientationSelector>()->Owner().GetAllBelow<QXParentsLockChinaHard>(Inactive::Include);
  ASSERT_EQ(shapes.size(), 2u);
  QXParentsLockFormulasReader reader;
  EXPECT_GE(reader.GetCSVData().size(), 10u);
  for (auto* lock : shapes) {
    std::set<int> keys;
    // The set sorts the numbers and drops duplicates, so the check asks for at least one key per
    // digit and for no other number.
    for (auto* key : lock->Owner().GetAllBelow<QXParentsLockChinaHardKeyPad>(Inactive::Include)) keys.insert(key->Number);
    EXPECT_THAT(keys, ElementsAre(0, 1, 2, 3, 4, 5, 6, 7, 8, 9));
    for (auto& question : reader.GetCSVData()) {
      // A result of n characters is one of 10^n possible entries, and the allowed failures divided
      // by that must stay below 0.02. With three failures, for example, two digits would give 3 /
      // 100 = 0.03, which is too much, and three digits 0.003.
      const double answers = std::pow(10, std::to_string(question->GetResult()).size());
      EXPECT_LT(QXParentsLockChinaHard::FAILED_ATTEMPTS_ALLOWED / answers, 0.02) << question->Num1 << question->Operator() << question->Num2;
      // The lock needs at least as many places for digits as the result has, or the right answer
      // couldn't be entered.
      EXPECT_LE(answers, std::pow(10, lock->digitTexts.size()));
    }
  }
  EXPECT_THAT(stage.TakeLog(), IsEmpty());
}

TEST_F(ParentsLockTest, CalculationsAreReadFromCsvFiles) {
  // A case without an answer has to be rejected, either with no formula at all or with one marked
  // as invalid. Spaces, a plus sign and a surplus x are tolerated, and quotients are cut towards
  // zero, so -7÷2 is -3. Division by zero, other signs for "times", a third factor and numbers too
  // large for an int are refused.
  struct { const char* cell; std::optional<int> answer; } cases[] = {
      {"6x7", 42}, {" 6 x +7 ", 42}, {"-2x3", -6}, {"56÷8", 7}, {"7÷2", 3}, {"-7÷2", -3}, {"6xx7", 42}, {"x6x7", 42}, {"7÷0", {}}, {"6X7", {}}, {"6×7", {}},
      {"6*7", {}}, {"2x3x4", {}}, {"6x", {}}, {"", {}}, {"6x7a", {}}, {"99999999999x1", {}}};
  for (auto& c : cases) {
    const auto read = QXParentsLockFormulasReader::GetFormula(c.cell);
    EXPECT_EQ(read && read->IsValidFormula ? std::optional(read->GetResult()) : std::nullopt, c.answer) << c.cell;
  }
  // In the result, a bar ends a cell and a slash ends a row. Doubled quotes become single ones,
  // while the x behind the closing quote and the empty cell at the row's end are dropped. The
  // empty cell at the start of the second row stays. An open quote ends with its line, and reading
  // stops at the empty line before g.
  CsvFileReader csv("a, b,\"c,\"\"d\"\"\"x,\r\n,e\n\"f\n\ng");
  std::string cells;
  for (CsvRow row; csv.ReadRow(row); cells += "/") for (auto& cell : row) cells += cell + "|";
  EXPECT_EQ(cells, "a| b|c,\"d\"|/|e|/f|/");
}

TEST_F(ParentsLockTest, TheSliderOpensTheGateAtItsEnd) {
  LiveIn(QXBaseCountryCode::CN);
  Receive(R"({"accessPointConfigs": [{"accessPoint": "Shop", "easyModeEnabled": true}]})");
  const auto open = [&] {
    Ask("Shop");
    stage.Run(0.5f);
  };
  // Grips the handle 30 units left of the way's start and moves by a percentage of the way's
  // width. If the way starts at 100 and is 400 wide, drawing to 50 goes from 70 to 270.
  const auto draw = [&](float to) {
    const Rect way = Scenes::FindAny<QXParentsLockChinaEasy>()->slider->handle->Parent()->Get<UIRect>()->ScreenRect();
    stage.Press({way.x - 30, way.Center().y});  // on the left half of the slider's handle
    stage.MoveTo({way.x - 30 + way.width * to / 100, way.Center().y});
    stage.Release();
  };
  open();
  // Even 95.4 percent isn't enough, while 96.2 percent opens the lock further below.
  for (float wrong : {50.0f, 50.6f, 95.4f}) {
    draw(wrong);
    Play("key Back");  // ignored while the handle slides back
    stage.Run(0.6f);
    EXPECT_THAT(Outcomes(), IsEmpty()) << wrong;
    EXPECT_EQ(Scenes::FindAny<QXParentsLockChinaEasy>()->slider->Value(), 0);
  }
  // The handle is at rest again, so this time Back closes the lock. The three failed draws are
  // reported together, with the label 1-3.
  Play("key Back");
  stage.Step();
  EXPECT_THAT(Outcomes(), ElementsAre("Shop QXParentsLock_CN_Easy failed"));
  EXPECT_THAT(ear.Take(), ElementsAre("ParentLockE_Access ParentsLockE_OpenAccessPoint=Shop", "ParentLockE_Open",
                                      "ParentLockE_Failed ParentsLockE_FailedTime=1-3", "ParentLockE_Close"));
  open();
  const Rect way = Scenes::FindAny<QXParentsLockChinaEasy>()->slider->Get<UIRect>()->ScreenRect();
  // The first finger may land up to 5 percent beside the slider, the second one close to its end,
  // and i % 2 swaps the order in which they are lifted. Taps without drawing must neither open nor
  // close the lock.
  for (int i = 0; i < 300; ++i) {  // random taps on the slider, with two fingers
    stage.Press({way.x + way.width * Random::Range(-0.05f, 1.05f), way.Center().y});
    stage.Press({way.x + way.width * Random::Range(0.9f, 1.05f), way.Center().y}, 1);
    stage.Release(i % 2);
    stage.Release(1 - i % 2);
    stage.Step(Random::Range(1, 40));
  }
  EXPECT_THAT(Outcomes(), IsEmpty());
  stage.Run(0.6f);
  draw(96.2f);
  draw(20);  // ignored, as the slider has reached its end
  stage.Run(0.5f);
  EXPECT_THAT(Outcomes(), ElementsAre("Shop QXParentsLock_CN_Easy passed"));
  for (auto& [times, label] : std::map<unsigned, std::string>{{0, "0"}, {3, "1-3"}, {4, "4-6"}, {9, "7-9"}, {10, "10+"}})
    EXPECT_EQ(QXParentsLockAnalyticsCnEasy::FailedLabel(times), label);
}

// Uses no fixture, since the stage needs its own folder of assets. The test puts just the hard
// lock's template there, as a link to the project's file, and an empty set of runtime data, so
// there is a window to open but no calculation to ask.
TEST(ParentsLockFailsClosedTest, WithoutAQuestionNobodyPasses) {
  QX::Vesk::RegisterGame();
  AssetsFolder assets;
  std::filesystem::create_directories(assets.path + "templates");
  const std::string lock = "templates/QXParentsLock_CN_Hard.json";
  std::filesystem::create_symlink(Resources::ProjectFolder() + lock, assets.path + lock);
  assets.Write("texts/QXBaseRuntimeData.json", "{}");
  Stage stage{{.assets = assets.path}};
  QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode = QXBaseCountryCode::CN;
  std::string outcomes;
  const auto ask = [&] { Gate::Show([&](bool passed) { outcomes += passed ? "+" : "-"; }); };
  ask();
  stage.Run(1);
  EXPECT_EQ(outcomes, "-");
  EXPECT_FALSE(Gate::IsActiveAndVisible());
  // Outside China, the parents' lock needs another template, which is missing.
  QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode = QXBaseCountryCode::US;
  // Without its template the lock fails within the call itself, so the stage doesn't have to run
  // before the check.
  ask();
  EXPECT_EQ(outcomes, "--");
}

}  // namespace
}  // namespace QX::Base
