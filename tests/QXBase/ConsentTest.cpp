/*
 * Plays the question for consent as a family would, with taps on its windows. The fixture is both
 * the logger of events and the listener for access to the game, so one object gathers what an
 * answer causes. `Ask` sets the country and lets the controller decide whether a window appears;
 * the tests then compare the number of permissions, the stored preference and the events. Links
 * are checked against the website in the maker's settings.
 */
#include <gmock/gmock.h>

#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLegalAgreementManager.h"
#include "QXBase/analytics/QXBaseAnalytics.h"
#include "QXBase/legal/QXBasePrivacyPolicyController.h"
#include "QXBase/legal/QXPrivacyPolicyPopupDataHelper.h"
#include "QXBase/legal/QXPrivacyPolicyPopupUI.h"
#include "QXBase/maker/MakerSettings.h"
#include "QXBase/popups/UIClickableText.h"
#include "app/Modules.h"
#include "engine/data/Preferences.h"
#include "engine/objects/Scenes.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"

namespace QX::Base {
namespace {

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

/// Tests the question for consent, which families in China get once.
struct ConsentTest : testing::Test, IQXBaseEventLogger {
  ConsentTest() {
    QX::Vesk::RegisterGame();
    QXBaseAnalytics::SetLoggers(nullptr, this);
    auto maker = std::make_shared<MakerSettings>();
    maker->chinaWebsite = "https://cn";
    MakerSettings::Use(maker);
    controller.OnGameAccessAllowed.Add(this, &ConsentTest::Allowed);
  }
  // SetLoggers got a pointer to this fixture, which mustn't be used after the test.
  ~ConsentTest() override { QXBaseAnalytics::SetLoggers(nullptr, nullptr); }
  // Shortens an event to the last character of its name and the answer: a name ending in 1 with
  // the answer True becomes "1True ". The parameter must be present, as the result of Find is used
  // unchecked.
  void LogEvent(const std::string& name, const AnalyticsParameters& p) override { events += name.back() + p.Find("ChinaPrivacyPolicyPopup_Agree")->Text() + " "; }
  void Allowed() { ++allowed; }
  void Ask(QXBaseCountryCode country = QXBaseCountryCode::CN) {
    // The country must be set before the controller is asked, since it decides whether there is a
    // question.
    QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode = country;
    controller.TryToShowPopup();
    stage.Step(2);
  }
  static bool IsAsking() { return Scenes::FindAny<QXPrivacyPolicyPopupUI>(); }
  void Play(const std::string& script) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
  Stage stage;
  QXBasePrivacyPolicyController controller;
  std::string events;
  int allowed = 0;
};

TEST_F(ConsentTest, FamiliesInChinaAnswerOnlyOnce) {
  // Refusing in the first window leads to the second one, and only a refusal in both is kept as 0.
  // The game may be played after each of these answers, and both windows are reported even if the
  // second was never needed.
  struct { const char* script; int kept; const char* events; } cases[] = {
      {"tap /QXPrivacyPolicyPopupUI/First/Popup/Agree", 1, "1True 2False "},
      {"tap /QXPrivacyPolicyPopupUI/First/Popup/Cancel\nwait 0.4\ntap /QXPrivacyPolicyPopupUI/Second/Popup/Agree", 1, "1False 2True "},
      {"tap /QXPrivacyPolicyPopupUI/First/Popup/Cancel\nwait 0.4\ntap /QXPrivacyPolicyPopupUI/Second/Popup/Cancel", 0, "1False 2False "}};
  for (auto& c : cases) {
    // The preference and the static flag both outlast a pass of the loop, so each pass has to
    // clear them.
    QXPrivacyPolicyPopupDataHelper::RemovePrivacyPolicyPopupPlayerPrefs();
    QXPrivacyPolicyPopupAnalytics::PrivacyPolicyPopup_2_Agree = false;  // as after a restart
    allowed = 0;
    Ask();
    // While the window is still opening, taps and keys are ignored.
    Play("wait 0.2\ntap /QXPrivacyPolicyPopupUI/First/Popup/Agree\nkey Back\nwait 0.4");
    EXPECT_TRUE(IsAsking());
    EXPECT_EQ(allowed, 0);
    Play(c.script);
    stage.Step(2);
    EXPECT_FALSE(IsAsking());
    EXPECT_EQ(allowed, 1);
    // The fallback 7 is neither 0 nor 1, so a missing preference can't pass for an answer.
    EXPECT_EQ(Preferences::GetInt("HasAgreedPrivacyPolicyKey", 7), c.kept);
    // Taking the events out leaves an empty text, which shows below that the second question and a
    // repeated sending add nothing.
    EXPECT_EQ(std::exchange(events, ""), c.events);
    Ask();
    EXPECT_FALSE(IsAsking());
    controller.SendPrivacyPolicyPopupEvents();
    EXPECT_EQ(events, "");
  }
}

TEST_F(ConsentTest, OtherCountriesAreNotAskedAndLinksAreNoAnswer) {
  // An unknown country is treated like the US: access is allowed at once, which makes two calls in
  // total, and no answer is stored.
  for (auto country : {QXBaseCountryCode::US, QXBaseCountryCode::Unknown}) Ask(country);
  EXPECT_FALSE(IsAsking());
  EXPECT_EQ(allowed, 2);
  EXPECT_FALSE(Preferences::Has("HasAgreedPrivacyPolicyKey"));
  Ask();
  // Waits until the window has opened, as it ignores taps before.
  stage.Run(0.6f);
  auto* panel = Scenes::FindAny<QXPrivacyPolicyPopupUIPanel>();
  // Taps the middle of each link's first box, converted from the label's coordinates to those of
  // the screen. The two pages expected below are all that may open, including through the direct
  // call with "tos".
  const auto opened = [&] {
    stage.Device().openedUrls.clear();
    for (auto& link : panel->clickableText->Links()) {
      const Vec3 at = panel->clickableText->Owner().ToWorld(link.boxes[0].Center());
      stage.Tap({at.x, at.y});
    }
    controller.PopupOnHrefTextTapped("tos");
    return stage.Device().openedUrls;
  };
  EXPECT_THAT(opened(), ElementsAre("https://cn/terms", "https://cn/privacy/index.html"));
  MakerSettings::Use(Resources::Load<MakerSettings>(MakerSettings::AssetName));  // the game's own settings, which have no website
  EXPECT_THAT(opened(), ElementsAre(HasSubstr("/pages/terms"), HasSubstr("/pages/privacy")));
  EXPECT_TRUE(IsAsking());
  // Links gave no answer, so the window is still open when the controller is disposed of.
  controller.Dispose();
}

}  // namespace
}  // namespace QX::Base
