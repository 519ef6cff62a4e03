/*
 * Tests the connection to the messaging app: the popup that invites users to follow, sharing from
 * web pages, and binding an account. Bridge stands in for the phone's app, Account for the user's
 * account and MakersServices for the web services. A test usually initialises the module,
 * publishes backend data with HearBackend, lets the requests finish with Settle and then plays the
 * phone's replies through the listener that Device returns. BindingTest builds on this and turns
 * the resulting binding events into short texts that can be compared.
 */
#include "QXWeChat/QXWeChat.h"

#include <gmock/gmock.h>

#include "../QXBase/MakersServices.h"
#include "../RealTime.h"
#include "QXBase/QXBase.h"
#include "QXBase/QXBaseLegalAgreementManager.h"
#include "QXBase/QXParentsLockManager.h"
#include "QXBase/connection/QXBaseConnectionManager.h"
#include "QXBase/events/AccountEvents.h"
#include "QXBase/events/BackendEvents.h"
#include "QXBase/events/QXBaseEventAggregator.h"
#include "QXBase/modules/QXBaseModuleProxyManager.h"
#include "QXBase/proxies/QXBaseAccountProxyManager.h"
#include "QXBase/proxies/QXBaseWeChatProxyManager.h"
#include "QXBase/utilities/QXBaseCryptoHelper.h"
#include "QXBase/utilities/QXBaseReflectionHelper.h"
#include "QXWeChat/QXWeChatMessages.h"
#include "QXWeChat/data/QXWeChatData.h"
#include "QXWeChat/web/QXWeChatWebView.h"
#include "app/FrameworkClasses.h"
#include "app/Modules.h"
#include "common/logging/QXLogger.h"
#include "engine/data/Http.h"
#include "engine/data/Preferences.h"
#include "engine/play/Stage.h"
#include "engine/ui/Controls.h"
#include "engine/ui/Elements.h"
#include "engine/ui/MessageWindow.h"
#include "game/core/scenes/GameStart.h"
#include "game/core/scenes/LinkPopOut.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/world/StartSceneBackButtonManager.h"

namespace QX::WeChat {
namespace {

using testing::AllOf;
using testing::ElementsAre;
using testing::EndsWith;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;
using testing::StartsWith;

/// Simulates a phone on which the messaging app may be installed.
struct Bridge : IQXWeChatSDKHelper {
  // Static, because the module gets its helper from MakeHelper and the tests never hold the
  // object. The fixture has to reset both fields, or one test would see the requests of another.
  static inline bool isInstalled = true;
  static inline std::vector<std::string> asked;
  void OneTimeSubscriptionMessage() override { asked.push_back("subscribe"); }
  void AuthLogin() override { asked.push_back("login"); }
  void OpenWeChatApp() override { asked.push_back("open"); }
  void ShareImageToFriend(const std::string& data) override { asked.push_back("image " + data); }
  void ShareImageUrlToFriend(const std::string& url) override { asked.push_back("address " + url); }
  // All four values go into one entry, so a single comparison also shows values that were swapped
  // or changed.
  void ShareUrlToMoments(const std::string& t, const std::string& d, const std::string& page, const std::string& thumb) override {
    asked.push_back(t + "|" + d + "|" + page + "|" + thumb);
  }
  bool IsWeChatAppInstalled() override { return isInstalled; }
};

/// Simulates a user with a Chinese account.
struct Account : IQXBaseAccountProxy {
  bool HasInitialUserData() const override { return true; }
  void Initialize() override {}
  std::string GetUserAccountType() override { return "PhoneNumber"; }
  bool IsCurrentAccountTypePhoneNumber() override { return true; }
  bool IsCurrentAccountTypeEmail() override { return false; }
  int GetUserAccountTypeInt() override { return 0; }
  bool IsUserLoggedIn() override { return true; }
  bool IsAccountEnabled() override { return true; }
  bool IsAccountModuleOnline() override { return true; }
  // The same id stands in the records that the simulated user service returns.
  std::string GetAccountUserID() override { return "kim"; }
  void RefreshAccountData() override {}
  void OpenAccountModule(const std::string&, bool, bool, bool, bool) override {}
  void PlayLoginGuidance(bool, int) override {}
  void LogOutUser() override {}
  std::string GetAccountToken() override { return "token"; }
  std::string GetUserData() override { return ""; }
  bool IsUserBoundToWeChat(bool&) override { return false; }
  void TryOpenWeChatBinding() override {}
  // The callback is dropped without a call, so nothing that waits for it would ever go on.
  // LoginWithToken below does the same.
  void TryToFetchQrCodeWebUrl(const std::string&, std::function<void(std::string)>) override {}
  void TryUnbindWeChat() override {}
  void LoginWithToken(const std::string&, QXBaseRegion, LoginDone) override {}
};

struct WeChatTest : testing::Test {
  // The replacements for the account and the phone are set before the module is fetched on the
  // last line, so the module can't pick up others. The endpoint and the bundle identifier come
  // back in the requests that the tests check.
  WeChatTest() {
    QX::Vesk::RegisterGame();
    QXBaseReflectionHelper::SetInterfaceImplementers<IQXBaseAccountProxy, Account>();
    Bridge::isInstalled = true;
    Bridge::asked.clear();
    QXWeChatSDKManager::MakeHelper = [] { return std::make_unique<Bridge>(); };
    services.Show("/picture.png");
    services.Answer("/api/user", R"({"openID":"kim","isFollowing":false})");
    services.Answer("/api/subscribe/oneTimeMessage", R"({"code":0,"data":true})");
    auto& data = QXBase::Instance().RuntimeCoreData;
    data.gameInformationData.regionsEndpoints = {{"China", services.Url()}};
    data.buildInformationData.bundleIdentifier = "org.vesk.ostrel";
    QXLogger::Enable("WeChatTest");
    // The cast isn't checked, so the key must belong to a QXWeChat.
    module = static_cast<QXWeChat*>(QXBase::Instance().ModuleProxyManager().GetModuleByKey("QXWeChat"));
  }
  // Both replacements are global. Without this they would stay in place for tests that run later
  // in the same process.
  ~WeChatTest() override {
    QXWeChatSDKManager::MakeHelper = nullptr;
    QXBaseReflectionHelper::SetInterfaceImplementers<IQXBaseAccountProxy>();
  }
  // Builds the backend's data for one campaign. Only the timestamp varies, and a new one counts as
  // another campaign, for which the popup may be shown again.
  std::string Section(const std::string& timestamp) {
    return R"({"popupImageURL":")" + services.Url("/picture.png") + R"(","userBackendURL":")" + services.Url("/api/user") +
           R"(","openWeChatPopupInfoText":"Open it?","openWeChatPopupOKText":"Yes","openWeChatPopupCloseText":"No","h5Url":"page","configTimestamp":")" +
           timestamp + "\"}";
  }
  // The data itself must come first, because the second event announces that everything has been
  // received.
  void HearBackend(const std::string& timestamp = "1") {
    QXBaseEventAggregator::GetEvent<OnWeChatReceiveDataEvent>().Publish(Section(timestamp));
    QXBaseEventAggregator::GetEvent<OnAllDataReceivedEvent>().Publish();
  }
  void Expect(const char* script) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
  /// Waits until at least `requests` requests were sent and all of them were answered.
  void Settle(size_t requests) {
    // Counting the requests matters because Http is also idle before the first one is sent. With
    // 0, this only waits for running requests to end.
    EXPECT_TRUE(RunUntilHeard(stage, [&] { return services.CountAsked() >= requests && !Http::IsBusy(); }));
  }
  /// Waits until the popup's picture is decoded, which happens on another thread. Until then, it can't be tapped.
  void WaitForPicture() {
    EXPECT_TRUE(RunUntilHeard(stage, [] { return Scenes::FindObject("/QXWeChatPopup/Panel/Picture")->Get<Image>()->texture != nullptr; }));
  }
  std::string TakeLines() {
    std::string all;
    for (auto& line : lines.Take()) all += line + "\n";
    return all;
  }
  // Reads the names of events from the log. The prefix has 20 characters, so for "Won't Log Event:
  // WX_PopupTap ..." the name starts at at + 20 and ends before the next space. Without such a
  // space the length is huge and the name runs to the end of the line. All collected lines are
  // used up, including those of other kinds.
  std::vector<std::string> TakeEvents() {
    std::vector<std::string> events;
    for (auto& line : lines.Take())
      if (const size_t at = line.find("Won't Log Event: WX_"); at != line.npos) events.push_back(line.substr(at + 20, line.find(' ', at + 20) - at - 20));
    return events;
  }
  // Callbacks made on this object stand for the phone's replies. It must already be in the scene,
  // since the result of the search isn't checked.
  static QXWeChatSDKListener& Device() { return *Scenes::FindAny<QXWeChatSDKListener>(); }

  Stage stage;
  Complaints lines{Log::Level::Info};
  MakersServices services;
  QXWeChat* module = nullptr;
};

TEST_F(WeChatTest, GrownUpsCanFollowAfterTheGate) {
  EXPECT_FALSE(module->AnimateInWeChatPopup());
  module->Initialize();
  EXPECT_FALSE(module->AnimateInWeChatPopup()) << "the popup should wait for its picture";
  HearBackend();
  // The one request is for the picture. Once it is answered, the popup appears without another
  // call to AnimateInWeChatPopup.
  Settle(1);
  ASSERT_TRUE(module->IsModuleOnScreen());
  // Short enough to catch the popup while it is still growing.
  stage.Run(0.3f);
  const auto* picture = Scenes::FindObject("/QXWeChatPopup/Panel/Picture")->Get<Button>();
  EXPECT_NE(picture->Owner().Parent()->LocalScale().x, 1) << "the popup should still be growing";
  EXPECT_TRUE(!picture->interactable && picture->Tint() == White) << "the picture shouldn't look disabled meanwhile";
  EXPECT_TRUE(module->AnimateInWeChatPopup()) << "the popup should be on the screen already";
  EXPECT_EQ(Preferences::GetInt(QXWeChatDataKeys::PopupShowCount), 1) << "the popup should be counted once";
  // The tap comes too early and the wait lets the growth finish. The early tap isn't logged
  // either, as the list of events below shows.
  Expect("tap /QXWeChatPopup/Panel/Picture\nwait 0.7");
  EXPECT_FALSE(QXParentsLockManager::IsActiveAndVisible()) << "a tap should be ignored while the popup grows";
  WaitForPicture();
  Expect("tap /QXWeChatPopup/Panel/Picture\nwait 0.7");
  EXPECT_TRUE(QXParentsLockManager::IsActiveAndVisible());
  // Closing the gate without an answer has to lead back to the popup, with nothing asked of the
  // app.
  QXParentsLockManager::ForceClose();
  Expect("wait 0.7\nexpect /QXWeChatPopup active");
  EXPECT_THAT(Bridge::asked, IsEmpty());

  // With the gate switched off, the tap goes straight through, yet it is still logged as
  // ParentsLockSuccess. The two PopupTap entries are this tap and the one that opened the gate
  // before.
  QXBase::Instance().RuntimeCoreData.baseInformationData.killParentsLock = true;
  Expect("tap /QXWeChatPopup/Panel/Picture\nwait 0.6\nexpect /QXWeChatPopup inactive");
  EXPECT_THAT(Bridge::asked, ElementsAre("subscribe"));
  EXPECT_THAT(TakeEvents(), ElementsAre("ActiveRewardTypes", "PopupShown", "PopupTap", "PopupTap", "ParentsLockSuccess"));
  services.TakeAsked();
  // The ampersand in the id tests both encodings: it stays as it is in the JSON body but becomes
  // %26 in the query, where it would otherwise start a new parameter.
  Device().OnOneTimeSubscriptionMessageConfirmedCallback("k&m");
  // The confirmation causes two requests in a fixed order: first the subscription is posted, then
  // the user's record is fetched again.
  Settle(2);
  EXPECT_THAT(services.TakeAsked(),
              ElementsAre(AllOf(StartsWith("POST /api/subscribe/oneTimeMessage "), HasSubstr(R"("bundleId":"org.vesk.ostrel","openId":"k&m")")),
                          StartsWith("GET /api/user?openId=k%26m&bundleId=org.vesk.ostrel ")));
  EXPECT_TRUE(module->IsModuleOnScreen());
  // The second popup offers to open the app. It has to be gone from the scene after OK, while the
  // first popup is only made inactive.
  Expect("wait 0.7\ntap /QXWeChatCustomTwoButtonPopup/Panel/OK\nwait 0.6\nexpect QXWeChatCustomTwoButtonPopup gone");
  EXPECT_THAT(Bridge::asked, ElementsAre("subscribe", "open"));
  EXPECT_FALSE(module->IsModuleOnScreen());
}

TEST_F(WeChatTest, BackClosesThePopupBeforeTheCardBehindIt) {
  QX::Vesk::Core::VeskGameName::SelectEdition("Quorra");
  module->Initialize();
  module->AnimateInWeChatPopup();
  HearBackend();
  Settle(1);
  QX::Vesk::Core::LinkPopOut::TryToPopOut();
  // The wait lets both the popup and the card appear fully. One Back key may close only the popup,
  // and the card needs a second one.
  Expect("wait 4\nkey Back\nwait 0.6\nexpect /QXWeChatPopup inactive");
  EXPECT_TRUE(QX::Vesk::Core::LinkPopOut::IsOn);
  Expect("key Back");
  EXPECT_FALSE(QX::Vesk::Core::LinkPopOut::IsOn);
}

TEST_F(WeChatTest, MessagesAndConsentComeBeforeThePopup) {
  using QX::Vesk::Core::GameStart;
  ASSERT_TRUE(GameStart::Begin("Ostrel", ""));
  ASSERT_TRUE(stage.RunUntil([] { return QX::Vesk::Core::StartSceneBackButtonManager::CanPopOut; }, 30));
  auto& poster = QXWeChat::Instance();
  const auto isAsked = [] { return QXBaseLegalAgreementManager::Instance().IsAsking(); };
  // The message window is opened before anything else can ask for the screen, so both the consent
  // and the popup have to queue behind it.
  MessageWindow::Show("", "Hello", {"OK"}, {});
  stage.Step();
  QXBase::Instance().RuntimeCoreData.gameInformationData.countryCode = QXBaseCountryCode::CN;
  QXBaseConnectionManager::Instance().OnConnectionStatusUpdated(QXBaseConnectionState::AllServicesOnline);
  HearBackend();
  Settle(1);
  // Everything the popup needs has arrived by now, so only the open message can be holding it
  // back.
  EXPECT_FALSE(isAsked() || poster.IsModuleOnScreen());
  // Closing the message lets the consent come first. The popup has to wait until the user agrees.
  Expect("key Back\nwait 1");
  EXPECT_TRUE(isAsked());
  EXPECT_FALSE(poster.IsModuleOnScreen());
  Expect("tap /QXPrivacyPolicyPopupUI/First/Popup/Agree\nwait 1");
  EXPECT_FALSE(isAsked());
  EXPECT_TRUE(poster.IsModuleOnScreen());
}

TEST_F(WeChatTest, GrownUpsSeeAMessageIfTheAppIsMissing) {
  Bridge::isInstalled = false;
  QXBase::Instance().RuntimeCoreData.baseInformationData.killParentsLock = true;
  module->Initialize();
  HearBackend();
  Settle(1);
  module->AnimateInWeChatPopup();
  ASSERT_TRUE(module->IsModuleOnScreen());
  WaitForPicture();
  // Without the app, a tap on the picture leads to a message with one button. After OK, neither
  // the message nor the popup may remain.
  Expect("wait 0.7\ntap /QXWeChatPopup/Panel/Picture\nwait 0.7\ntap /QXWeChatCustomOneButtonPopup/Panel/OK\nwait 0.6");
  EXPECT_THAT(Bridge::asked, IsEmpty());
  EXPECT_FALSE(module->IsModuleOnScreen());
  EXPECT_FALSE(module->OpenWeChatMiniProgram("a", "b"));
}

/// `known` and `answer`: whether the user follows the makers' account, as saved earlier and as the service reports.
TEST_F(WeChatTest, OnlyUsersWhoDoNotFollowAreAsked) {
  // The number shown is how often the popup was counted before, and timestamp belongs to the data
  // that arrives now, while the saved data has "1". One showing is thus enough for campaign "1",
  // but "2" starts afresh.
  const struct { const char *what, *known, *answer; int shown; const char* timestamp; bool asks; } cases[] = {
      {"the user is unknown", "", "", 0, "1", true},
      {"the user was asked often enough", "", "", 1, "1", false},
      {"there is another campaign", "", "", 1, "2", true},
      {"the user follows", "true", "true", 0, "1", false},
      {"the user no longer follows", "true", "false", 0, "1", true},
      {"the service doesn't answer", "false", "", 0, "1", false}};
  for (auto& c : cases) {
    // An unknown user is an empty text, not a record with false.
    const auto record = [](const std::string& follows) { return follows.empty() ? "" : R"({"openID":"kim","isFollowing":)" + follows + "}"; };
    // An empty answer is sent as an error, so the service can't confirm anything.
    services.Answer("/api/user", record(c.answer), *c.answer ? "200 OK" : "503 Later");
    // The saved state has to be written before Initialize, which reads it. Each case makes its own
    // manager, so nothing is carried over in memory.
    Preferences::Set(QXWeChatDataKeys::Data, Section("1"));
    Preferences::Set(QXWeChatDataKeys::UserData, record(c.known));
    Preferences::Set(QXWeChatDataKeys::PopupShowCount, c.shown);
    services.TakeAsked();
    QXWeChatDataManager data;
    data.Initialize();
    QXBaseEventAggregator::GetEvent<OnWeChatReceiveDataEvent>().Publish(Section(c.timestamp));
    // Only a user with a saved record causes a request. Unknown users are asked without one, but
    // for known users the answer decides. That is why "false" without an answer doesn't lead to
    // the popup.
    Settle(*c.known ? 1 : 0);
    EXPECT_EQ(data.HasRequirementsForPopup(), c.asks) << c.what;
  }
}

TEST_F(WeChatTest, WebPagesMayShareContent) {
  module->Initialize();
  using Pages = QXWeChatWebViewCallbackListener;
  // The list of parameters has split the address at its ampersand, leaving "e" as a separate
  // entry. The full address must therefore be taken from the message text.
  Pages::HandleOnWebViewMessageReceived("vesk://wechatshareimageurltofriend?url=https://a.example/b?c=d&e=f", "wechatshareimageurltofriend",
                                        {{"url", "https://a.example/b?c=d"}, {"e", "f"}});
  // The title loses the spaces around it and the picture's address its query, while the page's
  // address keeps "?b=c".
  Pages::HandleOnWebViewMessageReceived("", "WeChatShareUrlToMoments",
                                        {{"title", " Hi "}, {"description", "there"}, {"url", "https://a.example?b=c"}, {"urlImage", "https://a.example/i.png?s=1"}});
  // A title of only spaces counts as missing. This call and the next, which lacks three values,
  // are logged and never reach the phone.
  Pages::HandleOnWebViewMessageReceived("", "WeChatShareUrlToMoments", {{"title", " "}, {"description", "d"}, {"url", "u"}, {"urlImage", "i"}});
  Pages::HandleOnWebViewMessageReceived("", "WeChatShareUrlToMoments", {{"title", "t"}});
  // The exact lower-case prefix is cut off, so only "AAAA" is passed on. With "DATA:" the text
  // stays whole.
  QXBaseWeChatProxyManager::Instance().ShareImageToFriend("data:image/png;base64,AAAA");
  QXBaseWeChatProxyManager::Instance().ShareImageToFriend("DATA:image/png;base64,AAAA");
  EXPECT_THAT(Bridge::asked, ElementsAre("address https://a.example/b?c=d&e=f", "Hi|there|https://a.example?b=c|https://a.example/i.png",
                                         "image AAAA", "image DATA:image/png;base64,AAAA"));
  EXPECT_THAT(TakeLines(), HasSubstr("Missing parameters for WeChat sharing to moments: title:  description: d url: u urlImage: i"));

  std::string shared;
  // A local struct can't use the function's variables, so it holds a reference to the string.
  struct Hearer { std::string& shared; void Friend() { shared += "friend "; } void Moments() { shared += "moments "; } } hearer{shared};
  QXBaseWeChatProxyManager::Instance().OnShareToFriendSucceed.Add(&hearer, &Hearer::Friend);
  QXBaseWeChatProxyManager::Instance().OnShareToMomentsSucceed.Add(&hearer, &Hearer::Moments);
  // "1" reports sharing to moments and "0" sharing to a friend. "2" and "x" raise neither event,
  // so the text has two words for four calls.
  for (const char* type : {"1", "0", "2", "x"}) Device().OnShareSucceedCallback(type);
  EXPECT_EQ(shared, "moments friend ");
  // The manager outlives this test, so it must not keep pointers to the local hearer.
  QXBaseWeChatProxyManager::Instance().OnShareToFriendSucceed.RemoveAll(&hearer);
  QXBaseWeChatProxyManager::Instance().OnShareToMomentsSucceed.RemoveAll(&hearer);
}

/// Notes the results of the requests to bind an account.
struct BindingTest : WeChatTest {
  // Listens before the module starts, so no early event is missed. At the end, the picture's
  // request and the log of the setup are dropped, and the tests can count from zero.
  BindingTest() {
    Listen<OnAccountBindingStatusUpdated>(&BindingTest::HearResult);
    Listen<OnAccountUnBindingComplete>(&BindingTest::HearResult);
    Listen<OnAccountBindingComplete>(&BindingTest::HearBound);
    Listen<OnAccountBindingQRCodeDataLoaded>(&BindingTest::HearCode);
    Listen<OnAccountBindingScanQRCodeTimeLimitationDataLoaded>(&BindingTest::HearTimes);
    Listen<OnAccountBindingQRCodeDataRequestFailed>(&BindingTest::HearFailure);
    Listen<OnAccountBindingSDKNotInstalled>(&BindingTest::HearMissing);
    Listen<OnAccountBindingCanceled>(&BindingTest::HearCancelled);
    module->Initialize();
    HearBackend();
    HearBackend();  // a second call must not create a second manager
    Settle(1);
    services.TakeAsked();
    lines.Take();
  }
  // Runs before the base class and the members are destroyed, so no event can reach a
  // half-destroyed object.
  ~BindingTest() override { for (auto& stop : stops) stop(); }
  // Stores the matching way to unsubscribe right away, with the event type and the method fixed in
  // the lambda. A new listener therefore needs no change in the destructor.
  template <class E, class M> void Listen(M method) {
    QXBaseEventAggregator::GetEvent<E>().Subscribe(this, method);
    stops.push_back([this, method] { QXBaseEventAggregator::GetEvent<E>().Unsubscribe(this, method); });
  }
  // Results are appended, not replaced. If two managers replied to one request, the extra text
  // would spoil a comparison.
  void HearResult(std::string, bool yes) { heard += yes ? "yes" : "no"; }
  // The key is part of the text, so "bound" alone also proves that success comes with an empty
  // key.
  void HearBound(std::string, bool yes, std::string key) { heard += (yes ? "bound" : "not ") + key; }
  void HearTimes(std::string, int times, int interval) { heard += std::to_string(times) + "x" + std::to_string(interval) + " "; }
  void HearCode(std::string, long long expiry, std::vector<unsigned char> image) { heard += std::to_string(expiry) + " " + std::string(image.begin(), image.end()); }
  void HearFailure(std::string) { heard += "no code"; }
  void HearMissing(std::string) { heard += "not installed"; }
  void HearCancelled(std::string) { heard += "cancelled"; }
  // Suits requests that are answered without further help from the phone. If no event comes, the
  // result is empty and the comparison fails.
  template <class E> std::string Ask(const std::string& provider = "WeChat") {
    QXBaseEventAggregator::GetEvent<E>().Publish(provider, "secret-token");
    return Hear();
  }
  std::string Hear() {
    RunUntilHeard(stage, [&] { return !heard.empty(); });
    return std::exchange(heard, "");
  }
  std::vector<std::function<void()>> stops;
  std::string heard;
};

TEST_F(BindingTest, OnlyAnExplicitYesCountsAsSuccess) {
  // The columns hold the results for the status, for unbinding and for binding. Success needs the
  // status 200, the code 0 and the data true together: a missing code, the code 1 or an error
  // status with a perfect body all count as "no". Only the code 4033 gets a message of its own,
  // and only when binding.
  const struct { const char *status, *body; const char *isBound, *isUnbound, *binding; } answers[] = {
      {"200 OK", R"({"code":0,"data":true})", "yes", "yes", "bound"},
      {"200 OK", R"({"data":true})", "no", "no", "not BindingFailedTextKey"},
      {"200 OK", R"({"code":1,"data":true})", "no", "no", "not BindingFailedTextKey"},
      {"500 Refused", R"({"code":4033})", "no", "no", "not AccountAlreadyBindTextKey"},
      {"500 Refused", R"({"code":0,"data":true})", "no", "no", "not BindingFailedTextKey"},
      {"404 Nowhere", R"({"code":0,"data":true})", "no", "no", "not BindingFailedTextKey"}};
  for (auto& answer : answers) {
    for (const char* path : {"/s/wechat/bind/status", "/s/wechat/unbind", "/s/wechat/bindByApp"}) services.Answer(path, answer.body, answer.status);
    EXPECT_EQ(Ask<OnAccountBindingStatusRequested>(), answer.isBound) << answer.status << answer.body;
    EXPECT_EQ(Ask<OnAccountUnBindingRequested>(), answer.isUnbound) << answer.status << answer.body;
    // Binding takes two steps: the phone is asked for a login, and its code is then sent to the
    // service. Ask can't be used here, because it would wait for a result before the code is
    // delivered.
    QXBaseEventAggregator::GetEvent<OnAccountBindingRequested>().Publish("WeChat", "secret-token");
    Device().OnAuthLoginAcceptedCallback("secret-code");
    EXPECT_EQ(Hear(), answer.binding) << answer.status << answer.body;
  }
  const auto asked = services.TakeAsked();
  const std::string body = R"({"code":"secret-code","bundleId":"org.vesk.ostrel","platform":")";
  // The first table row sent the requests for the status, for unbinding and for binding, at the
  // indexes 0 to 2. The status request has no body in its key, just the hash of the path.
  EXPECT_THAT(asked[0], AllOf(HasSubstr("x-api-key: " + QXBaseCryptoHelper::MD5Hash("/s/wechat/bind/status")), HasSubstr("Authorization: secret-token")));
  EXPECT_THAT(asked[2], HasSubstr(body));
  // The body starts after the empty line, and the 4 skips its two line ends. For a request with a
  // body, the key is the hash of the path followed directly by that body, so it must be computed
  // from the bytes that are sent.
  const std::string sent = asked[2].substr(asked[2].find("\r\n\r\n") + 4);
  EXPECT_THAT(asked[2], HasSubstr("x-api-key: " + QXBaseCryptoHelper::MD5Hash("/s/wechat/bindByApp" + sent)));
  // Neither the token, the login code nor the header with the key may show up in the log.
  EXPECT_THAT(TakeLines(), AllOf(Not(HasSubstr("secret")), Not(HasSubstr("x-api-key"))));
}

TEST_F(BindingTest, ACodeForBindingCanBeScanned) {
  services.Answer("/s/wechat/tempQRCode", R"({"code":0,"data":{"expireAt":1893456000000,"url":")" + services.Url("/code.png") + "\"}}");
  // The service names a picture that can't be fetched yet. The result is only "no code", so the
  // times mustn't be announced before the picture has arrived.
  EXPECT_EQ(Ask<OnAccountBindingQRCodeDataRequested>(), "no code") << "the code's picture is missing";
  services.Answer("/code.png", "PNG");
  // Two events make up this text: "12x5 " comes from HearTimes, then the expiry and the picture's
  // bytes from HearCode.
  EXPECT_EQ(Ask<OnAccountBindingQRCodeDataRequested>(), "12x5 1893456000000 PNG");
  // The query is left out of the hash: the key covers the path up to the question mark.
  EXPECT_THAT(services.TakeAsked()[0], AllOf(StartsWith("GET /s/wechat/tempQRCode?bundleId=org.vesk.ostrel "),
                                             HasSubstr("x-api-key: " + QXBaseCryptoHelper::MD5Hash("/s/wechat/tempQRCode"))));
}

TEST_F(BindingTest, BindingEndsIfItIsImpossible) {
  // Requests for another provider are ignored, so the phone isn't asked for a login.
  QXBaseEventAggregator::GetEvent<OnAccountBindingRequested>().Publish("Another", "token");
  EXPECT_THAT(Bridge::asked, IsEmpty());
  QXBaseEventAggregator::GetEvent<OnAccountBindingRequested>().Publish("WeChat", "token");
  Device().OnAuthLoginDeniedCallback();
  // A refused login is reported as cancelled, not as a failed binding.
  EXPECT_EQ(Hear(), "cancelled");
  Bridge::isInstalled = false;
  EXPECT_EQ(Ask<OnAccountBindingRequested>(), "not installed");
  // The endpoint is changed after the module has started and still takes effect, so it must be
  // read for each request. The caller gets "no" instead of waiting forever.
  QXBase::Instance().RuntimeCoreData.gameInformationData.regionsEndpoints = {{"China", "http://elsewhere.example"}};
  EXPECT_EQ(Ask<OnAccountUnBindingRequested>(), "no") << "tokens shouldn't be sent unencrypted";
  EXPECT_THAT(services.TakeAsked(), IsEmpty());
}

TEST(WeChatMessagesTest, MessagesAreFoundByTheirKeys) {
  EXPECT_EQ(QXWeChatMessages::GetLocalizedMessage("BindingSuccessfulTextKey"), "绑定成功");
  // An unknown key comes back unchanged, so a missing text shows up as its key.
  EXPECT_EQ(QXWeChatMessages::GetLocalizedMessage("Other"), "Other");
  // The number has to be changed along with the dictionary whenever a message is added or removed.
  EXPECT_EQ(QXWeChatMessages::GetDictionary().size(), 21);
  // The first two parts of the identifier are dropped and the rest is joined without the dot:
  // "vesk" and "town" become "vesktown".
  EXPECT_EQ(QXWeChatSDKConfigManager::GetUniversalLinkParameter("com.brollo.vesk.town"), "vesktown");
}

}  // namespace
}  // namespace QX::WeChat
