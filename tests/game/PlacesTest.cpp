// Checks each place as it is in a new game. Each is a test case of its own.
#include <gtest/gtest.h>

#include <map>
#include <set>
#include <tuple>

#include "app/Modules.h"
#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastReceiver.h"
#include "devtools/GameCheck.h"
#include "devtools/QATest.h"
#include "devtools/RandomDrops.h"
#include "devtools/RandomPlay.h"
#include "devtools/RandomSwipes.h"
#include "devtools/RandomTaps.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Collider2D.h"
#include "engine/platform/FakePlatform.h"
#include "engine/play/Stage.h"
#include "engine/sound/Sound.h"
#include "engine/time/Loop.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/areas/ActionAreaDestroy.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/MainUI.h"
#include "game/core/scenes/VeskGameName.h"
#include "game/core/scenes/VeskLoader.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/portals/ScenePortal.h"

namespace QX::Vesk::Core {
namespace {

using Faults = std::vector<std::string>;

/// Touches all furniture at the same time, even out of view. `part` is the touched point of each collider: (0, 0) is the lower left
/// corner, and (1, 1) the upper right one.
void TapAllFurniture(Stage& stage, Vec2 part) {
  // Owns the touches, as HandleFakeTouch gets only raw pointers. They must therefore live until
  // the last touch has ended, which is why the list outlasts both loops.
  std::vector<std::shared_ptr<QXTouch>> fingers;
  for (auto* receiver : LocalSceneManager::Find()->Component::Owner().GetAllBelow<QXRaycastReceiver>()) {
    const auto* shape = receiver->Get<Collider2D>();
    // Passes over receivers without an active collider. Receivers in or below a draggable thing
    // are left out too, so that only the furniture itself is touched.
    if (!shape || !shape->IsActive() || receiver->Owner().GetAbove<ItemDraggable>()) continue;
    const Bounds bounds = shape->WorldBounds();
    // For a collider with its lower left corner at (1, 2) and a size of 5 x 10, the part (0.2,
    // 0.8) gives the point (2, 10).
    const Vec3 at = bounds.min + Vec3(bounds.Size().x * part.x, bounds.Size().y * part.y, 0);
    // Each finger needs an id of its own. The ids count down from -100, so the third finger gets
    // -102.
    fingers.push_back(std::make_shared<QXTouch>(-100 - int(fingers.size()), TouchPhase::Began,
                                                QATest::PlaceCamera()->WorldToScreen(at).XY(), Vec2{}, 0.0f, false, true));
    QXInput::Instance().HandleFakeTouch(fingers.back().get());
  }
  stage.Run(0.1f);
  for (auto& finger : fingers) {
    // A touch that has left the input's list during the 0.1 seconds has already ended for the game
    // and must not be ended again.
    if (!std::ranges::count(QXInput::Touches(), finger.get())) continue;
    finger->touchPhase = TouchPhase::Ended;
    QXInput::Instance().HandleFakeTouch(finger.get());
  }
  stage.Run(0.2f);
}

/// Returns looping sounds that play more than once at the same spot.
Faults DoubledLoops() {
  // Counts by clip name and position, so the same loop may play at two different spots without
  // being a fault. Two sources at one spot share a key and give a count of 2.
  std::map<std::string, int> loops;
  for (auto* source : Scenes::FindAll<SoundSource>())
    if (source->IsPlaying() && source->Loop())
      ++loops[source->clip->Name() + " at " + std::to_string(source->Position().x) + ", " + std::to_string(source->Position().y)];
  Faults doubled;
  for (auto& [loop, count] : loops) if (count > 1) doubled.push_back(std::to_string(count) + " times " + loop);
  return doubled;
}

struct PlacesTest : testing::TestWithParam<int> {
  // Members are initialised in the order of their declaration, so the game is registered before
  // the stage is built. The comma operator discards the call and yields true. Keep this line above
  // `stage`.
  bool registered = (RegisterGame(), true);
  Stage stage;

  void Open() {
    // The edition follows from the place's id and is chosen before the load begins. Loading takes
    // several frames, so the stage runs until the loader is done.
    VeskGameName::SelectEdition(ItemTypeHelper::GetGameName(GetParam()));
    VeskLoader::LoadSceneWithId(GetParam());
    ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
  }
  // Alternates between one step of the player and one of the stage until the player's Step returns
  // true. A player needs a type Options, and the methods Step and Faults.
  template <class Player> Faults Play(const typename Player::Options& options) {
    Player player(options);
    while (!player.Step()) stage.Step();
    return player.Faults();
  }
};

TEST_P(PlacesTest, PlacesHaveNoFaultsOnAnyScreen) {
  for (Vec2 screen : GameCheck::Screens) {
    stage.Device().screen = screen;
    SaveDataManager::DeleteSaveData();  // the last check has saved another position of the view
    EXPECT_EQ(GameCheck::Place(GetParam()), Faults{}) << screen.x << " x " << screen.y;
  }
  // The checked place is still loaded.
  for (auto* door : LocalSceneManager::Find()->Component::Owner().GetAllBelow<ScenePortal>()) door->Owner().SetActive(false);
  MainUI::Instance().Hide();
  // Touches the middle, then the upper left and then the lower right part. Each round presses and
  // releases all fingers before the next one starts, so a loop that is started again without being
  // stopped shows up below.
  for (Vec2 part : {Vec2(0.5f, 0.5f), Vec2(0.2f, 0.8f), Vec2(0.8f, 0.2f)}) TapAllFurniture(stage, part);
  stage.Run(1);
  EXPECT_EQ(DoubledLoops(), Faults{});
}

TEST_P(PlacesTest, RandomPlayLosesAndBreaksNothing) {
  for (int seed : {1, 2}) {
    // Both seeds start from a reset loop and a newly opened place, so the second does not depend
    // on what the first has left behind.
    Loop::Reset();
    Open();
    // The seed also sets the number of fingers: 3 for seed 1, and 5 for seed 2.
    EXPECT_EQ(Play<RandomPlay>({.seconds = 15, .seed = seed, .fingers = 1 + 2 * seed, .folder = stage.DataFolder()}), Faults{}) << "seed " << seed;
    // The swipes go on in the place as random play has left it, since nothing is opened again in
    // between.
    if (seed == 1) EXPECT_EQ(Play<RandomSwipes>({.seconds = 6}), Faults{});
  }
}

TEST_P(PlacesTest, DroppedThingsCanBeSeenAndTakenAgain) {
  Open();
  EXPECT_EQ(Play<RandomDrops>({.seconds = 8}), Faults{});
}

TEST_P(PlacesTest, ATouchAloneMovesNothing) {
  Open();
  EXPECT_EQ(Play<RandomTaps>({.seconds = 8}), Faults{});
}

/// Nobody can see what is in a parcel. So areas may judge parcels only by their size and weight.
TEST_P(PlacesTest, AreasTreatAllParcelsAlike) {
  Open();
  auto areas = LocalSceneManager::Find()->Component::Owner().GetAllBelow<ActionArea>(Inactive::Include);
  std::set<std::string> known;  // asks only one of several hands, plates or seats
  // `insert` reports false for a class and name that are already in the set, so the first area of
  // each kind stays and its doubles are erased.
  std::erase_if(areas, [&](auto* area) { return !known.insert(std::string(area->GetClass().name) + area->Name()).second; });
  for (auto* area : areas) area->ToggleArea(ObjectState::Active, false);
  // Holds the first answer for each area, size and density. That answer becomes the norm for later
  // parcels of the same kind.
  std::map<std::tuple<ActionArea*, ItemDraggableSize, ItemDraggableDensity>, std::pair<bool, bool>> answers;
  for (const Games game : {Games::Ostrel, Games::Quorra, Games::Belvane, Games::Lurra})
    for (const int id : ItemTypeHelper::GetItemIDByGame(game)) {
      auto* thing = ItemDraggablePoolManager::Instance().GetItem(id);
      if (!thing) continue;
      thing->Initialize();
      // A thing without an effect manager cannot be wrapped. The check of IsWrapped below then
      // leaves it out.
      if (auto* effects = thing->EffectManager()) effects->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
      for (auto* area : areas) {
        const bool isSpared = !thing->CanDestroy() && dynamic_cast<ActionAreaDestroy*>(area);  // bins take no pets
        if (!thing->IsWrapped() || isSpared || area->KnowsKindOf(*thing)) continue;
        const std::pair answer(area->WouldTake(thing), area->CanItemTriggerHooverArea(thing));
        // `try_emplace` keeps an entry that already exists. If the first parcel gives (true,
        // false), it is compared with itself and passes, but a later one of equal size and density
        // that gives (false, false) fails.
        const auto usual = answers.try_emplace({area, thing->Size(), thing->Density()}, answer).first->second;
        EXPECT_EQ(answer, usual) << area->Path() << " knows that " << thing->Name() << " is in the parcel";
      }
    }
}

// Makes one set of tests for each built place and names it after its scene, so that a single place
// can be picked with a test filter. GoogleTest needs these names to be unique.
INSTANTIATE_TEST_SUITE_P(Built, PlacesTest, testing::ValuesIn(GameCheck::BuiltPlaces()),
                         [](auto& place) { return ItemTypeHelper::GetSceneName(place.param); });

}  // namespace
}  // namespace QX::Vesk::Core
