/*
 * Checks the queue of messages, the links in their texts and the loading overlay on a simulated
 * stage. Ask shows a message and adds its name with the answer to answers, so "A+B-" tells both
 * the order and the choices. Shown looks at the stage instead, because a message may still be
 * waiting in the queue while another one is on display. Tests compare the two to see that the
 * queue and the screen agree.
 */
#include <gtest/gtest.h>

#include "QXBase/QXGenericPopupManager.h"
#include "QXBase/QXLoadingPopup.h"
#include "QXBase/popups/QXGenericPopupUI.h"
#include "QXBase/popups/QXLoadingPopupController.h"
#include "QXBase/popups/UIClickableText.h"
#include "app/Modules.h"
#include "common/logging/QXLogger.h"
#include "engine/drawing/TextMarkup.h"
#include "engine/objects/Scenes.h"
#include "engine/play/Stage.h"
#include "engine/ui/Controls.h"

namespace QX::Base {
namespace {

class PopupsTest : public testing::Test {
 protected:
  PopupsTest() { QX::Vesk::RegisterGame(); }

  QXGenericPopupConfiguration Message(const std::string& text, const std::string& left = "No") {
    return {text, "Yes", left, HeaderIcons::Brollo_Wave, "", true, false};
  }
  /// Shows a message, and notes its name with the answer, such as "A+" for yes.
  long long Ask(const std::string& name) {
    // The name is copied into the callback, as the answer comes long after Ask has returned.
    return QXGenericPopupManager::ShowPopup(Message(name), [this, name](bool yes) { answers += name + (yes ? "+" : "-"); });
  }
  // Steps twice, so that a message closed or opened just before has changed on the stage, too.
  // Gives the text if there is exactly one popup and their number otherwise, so "0" means that
  // none is left.
  std::string Shown() {
    stage.Step(2);
    const auto found = Scenes::FindAll<QXGenericPopupUI>();
    return found.size() == 1 ? found[0]->messageText->Text() : std::to_string(found.size());
  }
  // Waits before it taps, to give the popup time to open. A popup has to be on the stage, since
  // its buttons are used directly.
  void Tap(bool right) {
    stage.Run(0.3f);
    auto* ui = Scenes::FindAny<QXGenericPopupUI>();
    stage.Tap((right ? ui->rightButton : ui->leftButton)->Get<UIRect>()->ScreenRect().Center());
  }
  void PressBack() { stage.RunScript("key Back"); }

  Stage stage;
  std::string answers;
};

TEST_F(PopupsTest, MessagesAreShownOneAfterAnother) {
  Ask("A");
  Ask("B");
  Ask("C");
  EXPECT_EQ(Shown(), "A");
  Tap(true);
  EXPECT_EQ(Shown(), "B");
  Ask("D");
  Tap(false);
  EXPECT_EQ(Shown(), "C");
  Ask("E");  // shown before D, as it takes the place in the queue that B has freed
  // Back counts as "no", the same as the left button.
  PressBack();
  EXPECT_EQ(answers, "A+B-C-");
  EXPECT_EQ(Shown(), "E");
  // The first Back answers E and the second one D, with no step in between, so the next message
  // has to accept an answer at once.
  PressBack();
  PressBack();
  EXPECT_EQ(answers, "A+B-C-E-D-");
  EXPECT_FALSE(QXGenericPopupManager::IsShowing());
  EXPECT_EQ(Shown(), "0");
}

TEST_F(PopupsTest, MessagesClosedByCodeReportNoAnswer) {
  const long long first = Ask("A"), second = Ask("B");
  // The second message is closed while it still waits behind the first. Closing the first one
  // twice must do no harm.
  QXGenericPopupManager::ClosePopup(second);
  QXGenericPopupManager::ClosePopup(first);
  QXGenericPopupManager::ClosePopup(first);
  EXPECT_EQ(Shown(), "0");
  EXPECT_EQ(answers, "");

  const auto twice = Message("twice");
  QXGenericPopupManager::ShowPopup(twice);
  QXGenericPopupManager::ShowPopup(twice);
  // Both calls before used the same PopupID and were accepted, but a third is refused. One
  // ClosePopup then removes both.
  EXPECT_THROW(QXGenericPopupManager::ShowPopup(twice), std::invalid_argument);
  QXGenericPopupManager::ClosePopup(twice.PopupID);
  EXPECT_FALSE(QXGenericPopupManager::IsShowing());
}

TEST_F(PopupsTest, AnAnswerMayCloseAndShowMessages) {
  const auto own = Message("own");
  // The answer closes its own message while it is being handled, and that must not take "next"
  // away with it. The message asked for here lines up behind "next".
  QXGenericPopupManager::ShowPopup(own, [&](bool) {
    QXGenericPopupManager::ClosePopup(own.PopupID);
    Ask("last");
  });
  Ask("next");
  PressBack();
  EXPECT_EQ(Shown(), "next");
  PressBack();
  EXPECT_EQ(Shown(), "last");
  EXPECT_EQ(answers, "next-");
}

TEST_F(PopupsTest, MessagesShowTheirTextIconAndLinks) {
  std::string linked;
  // The empty braces leave out the answer's callback. The next one runs when the message appears,
  // within this call, and the last one receives the name of a tapped link.
  QXGenericPopupManager::ShowPopup(Message("Open the <a href=opensettings>settings</a>!", ""), {}, [&] { linked = "shown"; },
                                   [&](std::string name) { linked = name; });
  EXPECT_EQ(linked, "shown");
  stage.Run(0.3f);
  auto* ui = Scenes::FindAny<QXGenericPopupUI>();
  EXPECT_FALSE(ui->leftButton->IsActive());
  EXPECT_TRUE(Scenes::FindObject("Header/Brollo_Wave") || Scenes::FindObject("Brollo_Wave"));
  EXPECT_FALSE(Scenes::FindObject("Pobble_Smile"));
  const auto links = ui->messageText->Links();
  ASSERT_EQ(links.size(), 1u);
  // A link's box is measured within the text, so its centre has to be converted before the stage
  // can tap it.
  const Vec3 place = ui->messageText->Owner().ToWorld(links[0].boxes[0].Center());
  stage.Tap({place.x, place.y});
  EXPECT_EQ(linked, "opensettings");
  EXPECT_TRUE(QXGenericPopupManager::IsShowing());
}

TEST_F(PopupsTest, LinksFollowTheText) {
  auto* canvas = stage.Add("Canvas");
  canvas->Add<Canvas>();
  auto* text = stage.Add("Text", {}, canvas)->Add<UIClickableText>();
  text->Get<UIRect>()->SetSize({240, 400});
  // At a width of 240 the first link wraps and gets a box per line. Quotes stay part of a link's
  // name. The tag with a space in its name isn't a link and remains as text, and the link that
  // isn't closed must not be listed.
  text->SetText("<b>See</b> <a href=\"a\">words that need two lines</a>, <a href=b c>none</a>, <a href=d></a> <a href=e>end");
  const auto links = text->Links();
  ASSERT_GE(links.size(), 1u);
  EXPECT_EQ(links[0].name, "\"a\"");
  EXPECT_GE(links[0].boxes.size(), 2u);
  EXPECT_GT(links[0].boxes[0].y, links[0].boxes[1].y);
  // The link d has no words, so it may be listed or left out, but nothing else may follow the
  // first link.
  for (size_t i = 1; i < links.size(); ++i) EXPECT_EQ(links[i].name, "d");
  const std::string all = text->Layout().LineCount() ? ReadMarkup(text->text).text : "";
  EXPECT_NE(all.find("a href=b c>none<"), all.npos);
  text->SetText("now <a href=z>another</a>");
  EXPECT_EQ(text->Links().at(0).name, "z");
}

TEST_F(PopupsTest, TheLoadingOverlayStaysUntilTheLastCallerClosesIt) {
  // The comma makes the stage step before the overlays are counted, so that one just closed is
  // gone.
  const auto overlays = [this] { return stage.Step(), Scenes::FindAll<QXLoadingPopupController>().size(); };
  auto* hub = stage.AddJson(R"({"name": "Hub", "Canvas": {"order": 90}, "children": [{"name": "Open", "UIRect": {}, "Button": {}}]})");
  stage.Step();
  EXPECT_TRUE(UI::ElementAt({640, 360})->IsBelow(hub));
  QXLoadingPopup::ShowPopup("A", false);
  QXLoadingPopup::ShowPopup("B");
  stage.Step();
  EXPECT_FALSE(UI::ElementAt({640, 360})->IsBelow(hub)) << "the overlay should be in front of everything";
  // B is shown twice but closed once below, and that is enough: callers are told apart by their
  // names, not counted by their calls.
  QXLoadingPopup::ShowPopup("B");
  EXPECT_FALSE(Scenes::FindObject("Landscape/Background") || Scenes::FindObject("Background"));
  auto* spinner = Scenes::FindAny<UILoadingAnimation>();
  const auto picture = spinner->Get<Image>()->picture;
  stage.Run(0.2f);
  EXPECT_NE(spinner->Get<Image>()->picture, picture);
  QXLoadingPopup::ClosePopup("A");
  EXPECT_EQ(overlays(), 1u);
  QXLoadingPopup::ClosePopup("B");
  EXPECT_EQ(overlays(), 0u);
  EXPECT_FALSE(QXLoadingPopup::IsShowing());
  QXLogger::Enable("Test");
  // Closing a name that isn't open changes nothing but leaves one line in the log.
  QXLoadingPopup::ClosePopup("B");
  EXPECT_EQ(stage.TakeLog().size(), 1u);
}

}  // namespace
}  // namespace QX::Base
