/*
 * Opens the project's own map and checks its signs, shop icons and opening camera move. The
 * fixture links the map into the test's asset folder and starts in House1; a test then prepares
 * save data or remote values, opens the map and reads the objects below /Map. A sign or island at
 * scale 0 is hidden and one at about 1 is shown, so sizes read over several steps reveal the order
 * in which things pop up.
 */
#include "PlaceTest.h"
#include "QXBase/QXParentsLockManager.h"
#include "common/touch/QXInput.h"
#include "game/core/scenes/RemoteValues.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/AnimalSaveData.h"

namespace QX::Vesk::Core {
namespace {

/// The project's own map, opened from House1.
struct MapSignsTest : PlaceTest {
  MapSignsTest() {
    // Unlike Assets::Link(), this makes no parent folders. It relies on PlaceTest having already
    // filled templates and scenes.
    for (auto* name : {"templates/map", "scenes/SharedOstrel.json", "scenes/SharedOstrel"})
      std::filesystem::create_symlink(Resources::ProjectFolder() + name, assets.path + name);
    Restart();
    Go(10100);
  }
  void OpenMap() {
    VeskLoader::LoadSharedOstrel();
    // Waits only until the map is the active scene, which can be before loading ends. Tests can
    // thus look behind the loading screen, and call Arrive() if they need the end of it.
    ASSERT_TRUE(stage.RunUntil([] { return Here() == "SharedOstrel"; }));
    stage.Step();
  }
  // Parts that are switched off are found too, so tests can ask whether they are active. The path
  // must exist, since the callers use the result unchecked.
  static SceneObject* Part(const std::string& path) { return Scenes::FindObject("/Map/" + path, Inactive::Include); }
  static float Size(const std::string& path) { return Part(path)->LocalScale().x; }
};

TEST_F(MapSignsTest, ASignShowsWhereAMonsterHides) {
  // Enters a hidden monster in the save of one place. The returned pointer is the one stored
  // there, so the test can later end the hiding through it.
  const auto hide = [](const char* id, int place) {
    auto monster = std::make_shared<AnimalSaveData>();
    monster->UniqueId = id;
    monster->LocationId = place;
    monster->animalType = AnimalType::Monster01;
    monster->IsHidden = true;
    SaveDataManager::LoadData(false)->ItemData[place][id] = monster;
    return monster;
  };
  hide("10000INHOUSE", 10200);
  const auto found = hide("20000INSHOP", 20200);
  hide("30000INSEA", 30900);
  OpenMap();
  while (VeskLoader::IsLoading()) {
    EXPECT_EQ(Size("Quorra/SecretClothesStore"), 0) << "the sign must not appear behind the loading screen";
    stage.Step();
  }
  for (int i = 0; i < 180; ++i) {
    // In each step, either the sign is still at 0 or its island has reached full size. This
    // catches a sign that starts growing too early, which a check at the end would miss.
    stage.Step();
    EXPECT_TRUE(Size("Belvane/SecretAtlantis") == 0 || Size("Belvane/Atlantis") == 1) << "the sign must not appear before its place";
  }
  EXPECT_GT(Size("Belvane/SecretAtlantis"), 0.9f);
  EXPECT_GE(Size("Quorra/SecretClothesStore"), 1);
  EXPECT_GE(Size("Ostrel/SecretHouse2"), 1);
  // No monster was put into place 10100, so the sign of the first house stays hidden.
  EXPECT_EQ(Size("Ostrel/SecretHouse1"), 0);
  found->IsHidden = false;
  Go(10100);
  OpenMap();
  EXPECT_EQ(Size("Quorra/SecretClothesStore"), 0);
  EXPECT_GE(Size("Ostrel/SecretHouse2"), 1);  // at its full size, as it has popped up before
}

TEST_F(MapSignsTest, GamesInTheShopHaveAnIcon) {
  struct { PlatformType shop; bool icon, comingSoon; } cases[]{{PlatformType::IOS, false, true}, {PlatformType::GOOGLE, true, false}};
  Files::Write(Platform::Current().DataFolder() + "remote.json", R"({"StoreLink_Google_Belvane": "https://a.b"})");
  // Drops the values already read, so that the file just written is used.
  RemoteValues::Unload();
  for (auto& c : cases) {
    LinkerGameGlobalManager::TargetPlatform = c.shop;
    // The link names Google and Belvane. With IOS as the target there is no link and the island
    // says that it is coming soon; with GOOGLE the icon takes its place. Lurra has no link in
    // either case.
    OpenMap();
    Arrive();
    EXPECT_EQ(Part("Belvane/Download/Picture")->IsActive(), c.icon);
    EXPECT_EQ(Part("Belvane/ComingSoon")->IsActive(), c.comingSoon);
    EXPECT_FALSE(Part("Lurra/Download/Picture")->IsActive());
  }
  // While the opening move runs, it would overwrite the camera position set below.
  stage.Run(2);  // until the view stands still
  Part("CameraRig")->SetPosition(Vec3{92, 0, 0});
  stage.Step();
  stage.Tap(stage.ScreenPoint(Part("Belvane/Download")->Position()));
  EXPECT_TRUE(QXParentsLockManager::IsActiveAndVisible());
}

TEST_F(MapSignsTest, TheMapShowsNewIslandsOnEarlyVisits) {
  OpenMap();
  // Remembers the height at the start, to prove that the sign's movement ends exactly where it
  // began.
  const float signHeight = Part("Belvane/Atlantis/Sign")->LocalPosition().y;
  EXPECT_EQ(Size("Belvane/Atlantis"), 0);
  EXPECT_LT(Part("CameraRig")->Position().x, 1);
  stage.Run(3.2f);
  EXPECT_EQ(Size("Belvane/Atlantis"), 1);
  EXPECT_NEAR(Part("Belvane/Atlantis/Sign")->LocalPosition().y, signHeight, 0.001f);
  Go(10100);

  OpenMap();
  // On the second visit the view starts far to the right and travels back to 0, whereas on the
  // first it starts there.
  EXPECT_GT(Part("CameraRig")->Position().x, 100);
  Arrive();
  EXPECT_FALSE(QXInput::Instance().IsInputEnabled());  // touches stay off while the view moves
  stage.Run(2);
  EXPECT_TRUE(QXInput::Instance().IsInputEnabled());
  EXPECT_NEAR(Part("CameraRig")->Position().x, 0, 0.01f);
  Go(10100);

  OpenMap();
  Arrive();
  Scenes::Load("House2");  // leaves the map while the view still moves
  stage.Step();
  // The move switched touches off and can no longer end normally, so leaving the map must switch
  // them on again.
  EXPECT_TRUE(QXInput::Instance().IsInputEnabled());
}

}  // namespace
}  // namespace QX::Vesk::Core
