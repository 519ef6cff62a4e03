/*
 * Loads the game's help and legal pages in a WebPage on a stage and checks that they scroll with
 * the finger and that other addresses are refused. Load() and Ask() clear `outcome`, send a
 * request and step the stage until a callback fills it again. Requests must therefore follow one
 * another, and an empty outcome means that no answer came in time.
 */
#include <gtest/gtest.h>
#include <unistd.h>

#include <clocale>
#include <cstdlib>
#include <filesystem>

#include "../objects/AssetsFolder.h"
#include "HiddenDisplay.h"
#include "engine/play/Stage.h"
#include "engine/web/WebPage.h"
#include "engine/web/WebPageHost.h"

namespace engine {
namespace {

namespace fs = std::filesystem;

/// Shows the game's own web pages with a locale that has decimal commas, from a folder with special characters in its name.
struct OwnPagesTest : testing::Test {
  void SetUp() override {
    if (!display.ready || !WebPageHost::IsAvailable()) GTEST_SKIP() << "there is no Xvfb here, or no library for web pages";
    fs::create_directories(folder);
    fs::copy(Resources::ProjectFolder() + "pages", folder + "pages", fs::copy_options::recursive);
    // Builds the German locale in the test's own folder, since the computer may not have it.
    // LOCPATH makes the C library look there.
    ASSERT_EQ(std::system(("localedef --no-archive -i de_DE -f UTF-8 '" + home.path + "de_DE.UTF-8'").c_str()), 0);
    setenv("LOCPATH", home.path.c_str(), 1);
    setenv("LC_ALL", "de_DE.UTF-8", 1);
    auto* canvas = stage.Add("Canvas")->Add<Canvas>();
    // The screen of 960 x 540 gives a scale of 1.5, so the page should find itself 640 wide.
    canvas->referenceSize = {640, 360};
    auto* object = SceneObject::Create("Page", &canvas->Owner());
    auto* rect = object->Add<UIRect>();
    rect->anchorMin = {}, rect->anchorMax = {1, 1}, rect->sizeDelta = {};
    page = object->Add<WebPage>();
    ASSERT_TRUE(page->Open());
    page->ShowPage(true);
    page->OnPageFinished.Add(this, &OwnPagesTest::Finished);
    page->OnPageErrorReceived.Add(this, &OwnPagesTest::Refused);
  }
  void TearDown() override {
    std::setlocale(LC_ALL, "C");
    for (auto* name : {"LOCPATH", "LC_ALL"}) unsetenv(name);
  }
  void Finished(int, std::string) { outcome = "shown"; }
  void Refused(int, std::string) { outcome = "refused"; }
  std::string Load(const std::string& address) {
    outcome.clear();
    page->Load(address);
    return WaitForOutcome();
  }
  std::string Ask(const std::string& script) {
    outcome.clear();
    page->Evaluate(script, [this](std::string, std::string result, std::string) { outcome = result; });
    return WaitForOutcome();
  }
  std::string WaitForOutcome() {
    for (int i = 0; i < 6000 && outcome.empty(); ++i, usleep(5000)) stage.Step();  // up to 30 seconds, for busy computers
    return outcome;
  }

  // The order matters: `folder` is made from `home`, and `stage` from `folder`.
  AssetsFolder home;
  std::string folder = home.path + "Ännas Spiele 100 %/", outcome;
  Stage stage{{.screen = {960, 540}, .assets = folder}};
  HiddenDisplay display;
  WebPage* page = nullptr;
};

TEST_F(OwnPagesTest, PagesFitTheScreenAndScrollWithTheFinger) {
  ASSERT_EQ(Load("page:help"), "shown");
  EXPECT_EQ(Ask("String(innerWidth)"), "640");
  EXPECT_EQ(Ask("getComputedStyle(document.body).backgroundColor"), "rgb(255, 249, 238)") << "the page is shown without its style sheet";
  const auto draw = [&](float from, float to, int scrolls) {
    stage.Drag({480, from}, {480, to});
    int there = -1;
    // The page scrolls some time after the drag, so its position is asked for until it fits. A
    // finger moving 300 pixels upwards scrolls by 300 / 1.5 = 200.
    for (int i = 0; i < 200 && std::abs(there - scrolls) > 6; ++i) there = std::stoi(Ask("String(Math.round(scrollY))"));
    EXPECT_NEAR(there, scrolls, 6) << "the page should scroll as far as the finger moves";
  };
  draw(60, 360, 200);
  // From here on, C functions write 1.5 as "1,5". The second drag shows that numbers still reach
  // the page correctly.
  ASSERT_TRUE(std::setlocale(LC_ALL, "")) << "can't switch to the German locale, as a library may do in the game";
  draw(360, 210, 100);
}

TEST_F(OwnPagesTest, OnlyTheGamesOwnPagesAreShown) {
  // The secret files really exist, so their refusal can't come from a missing file.
  Files::Write(folder + "secret.html", "secret");
  Files::Write(folder + "pages-old/secret.html", "secret");
  fs::create_symlink("../secret.html", folder + "pages/link.html");
  const std::string pages = WebPage::ResolveAddress("page:help"), here = pages.substr(0, pages.rfind('/') + 1);
  // %74 is "t", so encoded names must work too, and a path may leave the folder if it comes back.
  for (auto* inside : {"help.html#top", "./privacy.html", "%74erms.html", "../pages/account.html"}) EXPECT_EQ(Load(here + inside), "shown") << inside;
  // %2e is "." and %2F is "/". The link lies inside the folder but leads out of it, and
  // "pages-old" begins like "pages", so comparing the start of a path without its slash isn't
  // enough.
  for (auto* outside : {"../secret.html", "%2e%2e/secret.html", "..%2Fsecret.html", "link.html", "../pages-old/secret.html", "/etc/passwd", "missing.html"})
    EXPECT_EQ(Load(here + outside), "refused") << outside;
  for (auto* other : {"file:///etc/passwd", "file://host/etc/passwd", "file:/etc/passwd", "ftp://a/b", "data:text/html,x", "javascript:1"})
    EXPECT_EQ(Load(other), "refused") << other;
}

}  // namespace
}  // namespace engine
