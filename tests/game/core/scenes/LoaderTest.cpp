/*
 * Tests VeskLoader's way from one place to the next: one request at a time, events in a fixed
 * order, touches off until the end. It also covers going back, unknown places, pauses and a broken
 * loading screen.
 */
#include "PlaceTest.h"
#include "common/touch/QXInput.h"

namespace QX::Vesk::Core {
namespace {

// Global because the handlers below are plain function pointers and can't capture anything. It
// keeps its text between tests, so it must be cleared before use.
std::string told;
void Tell(const char* what) { told += (told.empty() ? "" : " ") + std::string(what); }

TEST_F(PlaceTest, OnlyOnePlaceIsLoadedAtATime) {
  told.clear();
  VeskLoader::OnLoadingAnimationInStart.Add(+[] { Tell("begins"); });
  VeskLoader::OnSceneSwitch.Add(+[](std::string name) { Tell(name.c_str()); });
  VeskLoader::OnLoadingAnimationInComplete.Add(+[] { Tell("leaves"); });
  VeskLoader::OnLoadProcessComplete.Add(+[] { Tell(Here().c_str()); });
  VeskLoader::OnLoaderCompleted.Add(+[] { Tell("done"); });
  VeskLoader::LoadSceneWithId(10100);
  stage.Run(1);
  EXPECT_FALSE(QXInput::Instance().IsInputEnabled());
  // These three requests come while House1 is loading and must be dropped, so no second "begins"
  // is recorded.
  VeskLoader::LoadSceneWithId(10200);
  VeskLoader::LoadStartScene();
  VeskLoader::ReloadCurrentScene(false);
  Arrive();
  EXPECT_EQ(told, "begins House1 leaves House1 done");
  EXPECT_TRUE(QXInput::Instance().IsInputEnabled());
  EXPECT_EQ(VeskLoader::CurrentSceneName, "House1");
  stage.Step(2);
  EXPECT_EQ(Scenes::FindObject("Loader"), nullptr);
}

TEST_F(PlaceTest, TheLoaderReturnsToThePreviousPlace) {
  Go(10100);
  Go(10200);
  // Going back makes the place just left the previous one, so repeated calls swap between the two.
  for (auto* place : {"House1", "House2", "House1"}) {
    VeskLoader::LoadPreviousScene();
    Arrive();
    EXPECT_EQ(Here(), place);
  }
}

TEST_F(PlaceTest, AnExistingPlaceOpensInsteadOfAMissingOne) {
  // The edition's main place, which replaces missing ones, is missing here, too. So the first place opens.
  for (int place : {0, 10999, 20100, 99999, -5, 2147483647}) {
    Restart();
    Go(place);
    EXPECT_EQ(Here(), "House1") << place;
  }
  Restart();
  VeskLoader::LoadPreviousScene();  // without a previous place, the first place must open
  Arrive();
  EXPECT_EQ(Here(), "House1");
}

TEST_F(PlaceTest, LoadingCanBePaused) {
  Go(10100);
  VeskLoader::PauseLoadWhiteScene();
  VeskLoader::ReloadCurrentScene(false);
  const auto* before = LocalSceneManager::Find();
  stage.Run(5);
  EXPECT_EQ(LocalSceneManager::Find(), before);
  VeskLoader::LoadSceneWithId(10200);  // only ends the pause: House1 is already loading
  stage.Run(1);
  // Pauses a second time, now behind the switch: the new place is already initialized, but loading
  // can't end before Resume.
  VeskLoader::Pause();
  stage.Run(5);
  EXPECT_TRUE(VeskLoader::IsLoading());
  EXPECT_TRUE(LocalSceneManager::Find()->Initialized());
  VeskLoader::Resume();
  Arrive();
  EXPECT_EQ(Here(), "House1");
}

TEST_F(PlaceTest, PlacesLoadEvenWithoutALoadingScreen) {
  Go(10100);
  Put(Ball(), "Floor", {-4, -3});
  for (const char* scene : {"{ cut off", R"({"objects": []})"}) {
    // Removed first, because writing through a symbolic link would change the file it points to.
    std::filesystem::remove(assets.path + "scenes/Loader.json");
    assets.Write("scenes/Loader.json", scene);
    Go(10200);
    EXPECT_EQ(Here(), "House2");
    Go(10100);
    EXPECT_EQ(BallIsOn(), "Floor") << scene;
    EXPECT_TRUE(QXInput::Instance().IsInputEnabled());
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
