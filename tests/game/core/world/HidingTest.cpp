/*
 * Plays through a place where a monster hides in a chest: tapping the lid, the jump to the floor,
 * saving at awkward moments, and the knocking that hints at the monster. The fixture writes a
 * small House1 with its items, makes the default data from them and enters the place, so each of
 * its tests begins with the monster hidden. Go() and Restart() then show what survives a change of
 * place or a new start.
 */
#include "../scenes/PlaceTest.h"
#include "common/sound/SoundPlayer.h"
#include "common/touch/QXInput.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/Renderer.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/DayNightController.h"
#include "game/core/world/SecretAnimalHolder.h"

namespace QX::Vesk::Core {
namespace {

/// House1 has a chest. In a new game, a monster hides in it.
struct HidingTest : PlaceTest {
  HidingTest() {
    // The scenes below name templates of the real project, so these are linked into the test's own
    // assets.
    for (auto* name : {"templates/furniture", "templates/areas", "templates/characters", "templates/GameItems/Shared",
                       "templates/FocusOnObjectHelper.json", "templates/OstrelMusicPlayer.json",
                       "templates/InstrumentMusicPlayer.json"})
      std::filesystem::create_symlink(Resources::ProjectFolder() + name, assets.path + name);
    assets.Write("scenes/House1.json", R"({"objects": [{"template": "places/Place", "name": "House1", "LocalSceneManager": {"ownedAreas": ["Floor"]},
        "children": [{"name": "Floor", "at": [0, -3], "layer": "Area", "BoxCollider2D": {"size": [20, 1]}, "ActionAreaAttach": {"isFloorArea": true},
          "children": [{"template": "furniture/Chest", "name": "Chest"}]}]}]})");
    assets.Write("scenes/House1Items.json", R"({"objects": [{"name": "/House1/Floor/Chest/Hideout", "children": [
        {"template": "characters/Monster01", "Animal": {"IsHidden": true}}]}]})");
    // The default data is written after the scene files exist, and the second restart lets the
    // game begin with it.
    Restart();
    DefaultDataAuthor::WriteDefaultData();
    Restart();
    Go(10100);
  }
  // The monster is the only animal written into House1. It is looked up on each call, since
  // changing the place or restarting can replace the object.
  static Animal* Monster() { return Scenes::FindAny<Animal>(); }
  // Finding the monster makes the lid inactive, yet the tests still ask for its state and
  // position.
  static SceneObject* Lid() { return Scenes::FindObject("Lid", Inactive::Include); }
  void Find() { stage.Tap(stage.ScreenPoint(Lid()->Position() + Vec3(0, 1))); }
  // Needs a monster that is held by an area; neither pointer is checked.
  static bool IsInChest() { return Monster()->HoldingArea()->Name() == "Hideout"; }
};

TEST_F(HidingTest, AFoundMonsterJumpsOutAndStays) {
  ASSERT_TRUE(Monster() && Monster()->IsHidden && IsInChest());
  // Leaving and coming back without a tap must not free the monster.
  Go(10200);
  Go(10100);
  EXPECT_TRUE(Monster()->IsHidden);
  Find();
  stage.Run(0.1f);
  EXPECT_FALSE(QXInput::Instance().IsInputEnabled());
  EXPECT_FALSE(Lid()->IsActive());
  stage.Run(1);
  EXPECT_EQ(Monster()->GetSortingLayerValue(), SortingLayers::Find("Dock"));  // in front of the darkened place
  // Now 3.1 seconds after the tap, the show is over: touches work, and the monster stands on the
  // floor in its usual layer.
  stage.Run(2);
  EXPECT_TRUE(QXInput::Instance().IsInputEnabled());
  EXPECT_EQ(Monster()->HoldingArea()->Name(), "Floor");
  EXPECT_NE(Monster()->GetSortingLayerValue(), SortingLayers::Find("Dock"));
  Go(10200);
  EXPECT_FALSE(Animal::SecretAnimalDictionary().at(AnimalType::Monster01));
  Go(10100);
  EXPECT_EQ(Monster()->HoldingArea()->Name(), "Floor");
  EXPECT_FALSE(Lid()->IsActive());
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(HidingTest, TouchesAreOffWhileANewFriendIsShown) {
  Find();
  stage.Run(1.2f);
  const Vec2 belly = stage.ScreenPoint(Monster()->Position() + Vec3(0, 1));
  // This drag falls into the time when touches are off, so the monster must stay within 3 units of
  // the lid. The same drag after the show does move it.
  stage.Drag(belly, {900, 300}, 0.5f);
  stage.Run(1.5f);
  const float shown = Monster()->Position().x;
  EXPECT_LT(std::abs(shown - Lid()->Position().x), 3);
  stage.Drag(stage.ScreenPoint(Monster()->Position() + Vec3(0, 1)), {900, 300}, 0.5f);
  stage.Run(1.5f);
  EXPECT_NEAR(Monster()->Position().x, Camera::Main()->ScreenToWorld({900, 300}).x, 1);
  EXPECT_EQ(Monster()->Owner().LocalScale().x, 1);
}

TEST_F(HidingTest, AMonsterJumpsOutWithinTheView) {
  // A narrow upright screen leaves little room beside the chest.
  stage.Device().screen = {540, 1170};
  auto* view = LocalSceneManager::Instance()->CameraController()->MainCamera.Get();
  for (float side : {-1.0f, 1.0f}) {
    // Puts the lid 0.3 units inside an edge of the view. With a width of 10 and side -1, the
    // camera is 4.7 left of the lid, so the right edge is 0.3 beyond it; side 1 does the same at
    // the left edge.
    LocalSceneManager::Instance()->CameraController()->SetCameraPosition({Lid()->Position().x + side * (view->View().width / 2 - 0.3f), 0});
    stage.Step();
    Find();
    stage.Run(1.5f);
    const Rect seen = view->View();
    EXPECT_GT(Monster()->Position().x, seen.x + 1) << side;
    EXPECT_LT(Monster()->Position().x, seen.x + seen.width - 1) << side;
    // The second pass needs a hidden monster again, so the saved game is deleted before the place
    // is entered, and the camera is fetched anew.
    Restart();
    SaveDataManager::DeleteSaveData();
    Go(10100);
    view = LocalSceneManager::Instance()->CameraController()->MainCamera.Get();
  }
}

TEST_F(HidingTest, LeavingThePlaceDuringTheJumpLosesNobody) {
  Find();
  // 0.4 seconds after the tap, the monster is still on its way to the floor.
  stage.Run(0.4f);
  Go(10200);
  EXPECT_TRUE(QXInput::Instance().IsInputEnabled());
  Go(10100);
  ASSERT_TRUE(Monster());
  EXPECT_EQ(Monster()->HoldingArea()->Name(), "Floor");
  EXPECT_FALSE(Monster()->IsHidden);
}

TEST_F(HidingTest, AMonsterSavedDuringTheJumpStaysFree) {
  Find();
  stage.Run(0.4f);
  LocalSceneManager::Instance()->SaveSceneData();  // as when the program is closed
  Restart();
  Go(10100);
  ASSERT_TRUE(Monster());
  EXPECT_EQ(Monster()->HoldingArea()->Name(), "Floor");
}

TEST_F(HidingTest, AMonsterKnocksOnlyNearTheView) {
  auto* holder = Scenes::FindAny<SecretAnimalHolder>();
  auto* sounds = LocalSceneManager::Instance()->SoundPlayer();
  const auto heard = [&](float distance) {
    // Hints and sounds of the previous call are stopped first, so that only a knock from the new
    // distance counts.
    holder->StopHint();
    sounds->StopAll();
    holder->Owner().SetPosition(Vec3(distance, 0));
    holder->Initialize();
    LocalSceneManager::Instance()->OnSceneInitialized();
    return stage.RunUntil([&] { return sounds->IsSoundPlaying("General_Monster_Knock"); }, 4);
  };
  EXPECT_FALSE(heard(20));
  EXPECT_TRUE(heard(10));
}

TEST_F(HidingTest, AMonsterKnocksLessAfterTwoMinutes) {
  auto* sounds = LocalSceneManager::Instance()->SoundPlayer();
  const auto knocks = [&](float seconds) {
    int count = 0;
    // Looks every 0.1 seconds and counts only the change from silence to sound: the samples no,
    // yes, yes, no, yes make two knocks.
    for (bool was = false; seconds > 0; seconds -= 0.1f) {
      stage.Run(0.1f);
      const bool is = sounds->IsSoundPlaying("General_Monster_Knock");
      count += is && !std::exchange(was, is);
      // While nothing is heard, the && skips exchange(), so without this line the flag would stay
      // true and later knocks would be missed.
      was = is;
    }
    return count;
  };
  // 115 seconds end before the two minutes are over. The 20 seconds after that cross the limit, so
  // the second count covers only the quieter time.
  const int first = knocks(115);
  EXPECT_GE(first, 10);
  EXPECT_LE(first, 17);
  stage.Run(20);
  EXPECT_LE(knocks(115), 4);
}

// Uses PlaceTest directly, without the chest. One touch turns 10100 to night; 10200 must show the
// same, and the night must also outlast a restart.
TEST_F(PlaceTest, AllPlacesOfAPackShareTheTimeOfDay) {
  Go(10100);
  LocalSceneManager::Instance()->DayNightController()->OnTouch();
  Go(10200);
  EXPECT_EQ(LocalSceneManager::Instance()->DayNightController()->GetTimeState(), TimeState::Night);
  Restart();
  Go(10100);
  EXPECT_EQ(LocalSceneManager::Instance()->DayNightController()->GetTimeState(), TimeState::Night);
}

}  // namespace
}  // namespace QX::Vesk::Core
