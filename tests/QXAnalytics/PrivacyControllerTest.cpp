/*
 * Lets the tests play the services and the backend, and checks which services the privacy
 * controller asks and what its screen shows. Start() hands the controller two services, then
 * publishes the event and passes on the country; the button's action is kept in `open`. OptOut()
 * just notes the service's name in the shared `asked`, and the reply comes when a test calls
 * Answer(), so the test decides the order.
 */
#include "QXAnalytics/privacy/QXAnalyticsPrivacyController.h"

#include <gmock/gmock.h>

#include "QXAnalytics/QXAnalyticsPlayerPrefs.h"
#include "QXBase/QXBase.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/events/ServiceEvents.h"
#include "QXBase/popups/UIClickableText.h"
#include "app/Modules.h"
#include "engine/data/Preferences.h"
#include "engine/play/Stage.h"

namespace QX::Analytics {
namespace {

struct Service : IOptOutable {
  std::string& asked;
  std::string name;
  bool isOptedOut = false;
  Service(std::string& asked, std::string name) : asked(asked), name(std::move(name)) {}
  bool IsOptedOut() const override { return isOptedOut; }
  void OptOut() override { asked += name; }
  std::string ServiceClassName() const override { return name; }
  void Answer(bool succeeds) {
    // The state is set before the signal, so that a listener that looks at IsOptedOut() sees the
    // new value.
    isOptedOut = succeeds;
    (succeeds ? OnOptOutSucceed : OnOptOutFailed)(this);
  }
};

struct PrivacyControllerTest : testing::Test {
  PrivacyControllerTest() {
    QX::Vesk::RegisterGame();
    QXBaseEventAggregator::GetEvent<OnSecondaryServiceInitialized>().Subscribe(this, &PrivacyControllerTest::HearButton);
  }
  ~PrivacyControllerTest() override {
    QXBaseEventAggregator::GetEvent<OnSecondaryServiceInitialized>().Unsubscribe(this, &PrivacyControllerTest::HearButton);
  }
  void HearButton(std::string, int order, UIRect*, std::function<void()> tap) {
    EXPECT_EQ(order, 60);
    ++buttons;
    open = tap;
  }
  void Start(QXBaseCountryCode country = QXBaseCountryCode::US) {
    controller.Initialize({&a, &b});
    QXBaseEventAggregator::GetEvent<OnAllServicesCanEnable>().Publish();
    HearBackend(country);
  }
  void HearBackend(QXBaseCountryCode country = QXBaseCountryCode::US) {
    QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode = country;
    controller.DoOnBackendDataReceived();
  }
  void Expect(const char* script) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
  static int Allowed() { return Preferences::GetInt(QXAnalyticsPlayerPrefs::AnalyticsEnabledKey, 1); }

  Stage stage;
  // Comes before the services, which refer to it. The controller comes last, so it is destroyed
  // before the services it was given.
  std::string asked;
  int buttons = 0;
  // Stays empty if no button is announced, as in China, and calling it would then throw.
  std::function<void()> open;
  Service a{asked, "a"}, b{asked, "b"};
  QXAnalyticsPrivacyController controller;
};

TEST_F(PrivacyControllerTest, OnlyServicesThatFailedAreAskedAgain) {
  Start();
  open();
  Expect("wait 0.5\nexpect Ask active\ntap OptOut\nexpect Wait active\nkey Back\nwait 0.2\nexpect Wait active");
  HearBackend();
  // Emptying `asked` here lets the later check see the second round alone: "ab" is taken out, and
  // AskAgain adds "b", since `a` has succeeded by then.
  EXPECT_EQ(std::exchange(asked, ""), "ab") << "each service should be asked once, though the backend answers twice";
  EXPECT_EQ(Allowed(), 0) << "analytics should be off, whatever the services answer";
  a.Answer(true);
  b.Answer(false);
  Expect("wait 1\nexpect Wait inactive\nexpect Ask inactive\nexpect NotErased active\nkey Back\nwait 1");
  open();  // opens the screen again later
  Expect("wait 0.5\nexpect Ask inactive\nexpect NotErased active\ntap AskAgain");
  EXPECT_EQ(asked, "b");
  b.Answer(true);
  Expect("wait 0.2\nexpect Thanks active");
  EXPECT_THAT(Scenes::FindAny<UIClickableText>()->text, testing::HasSubstr("nothing is counted"));
  Expect("key Back\nwait 0.2\nexpect QXAnalyticsPrivacyOverlay gone");
  EXPECT_FALSE(controller.IsOnScreen());
  EXPECT_EQ(buttons, 1);
}

TEST_F(PrivacyControllerTest, OptingOutSucceedsIfNothingIsLeftToDo) {
  a.isOptedOut = b.isOptedOut = true;
  Start();
  open();
  // Thanks appears without a call of Answer(), as neither service has to be asked.
  Expect("wait 0.5\ntap OptOut\nwait 0.1\nexpect Thanks active");
  EXPECT_EQ(Allowed(), 0);
}

TEST_F(PrivacyControllerTest, TheChoiceAlsoHoldsForLaterServices) {
  Preferences::Set(QXAnalyticsPlayerPrefs::AnalyticsEnabledKey, 0);
  a.isOptedOut = true;
  Start();
  open();
  // Nothing is tapped: the stored choice alone makes the controller ask `b`, while `a` is passed
  // over because it has opted out.
  Expect("expect Wait active");
  EXPECT_EQ(asked, "b");
}

TEST_F(PrivacyControllerTest, TheScreenShowsEarlierRequests) {
  Preferences::Set(QXAnalyticsPlayerPrefs::AnalyticsEnabledKey, 0);
  Start();
  a.Answer(false);  // answers before anybody has opened the screen
  open();
  Expect("wait 0.5\nexpect Wait active");
  b.Answer(true);
  // The screen waits as long as one request is open; the earlier failure of `a` shows once `b` has
  // answered.
  Expect("wait 0.5\nexpect Wait inactive\nexpect NotErased active\ntap AskAgain");
  a.Answer(true);
  Expect("wait 0.5\nexpect Thanks active");
}

TEST_F(PrivacyControllerTest, OptingOutIsNotOfferedInChina) {
  Preferences::Set(QXAnalyticsPlayerPrefs::AnalyticsEnabledKey, 0);
  Start(QXBaseCountryCode::CN);
  EXPECT_EQ(buttons, 0);
  // In the US the same stored choice leads to requests right after the start.
  EXPECT_EQ(asked, "");
}

}  // namespace
}  // namespace QX::Analytics
