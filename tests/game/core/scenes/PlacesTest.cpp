/*
 * Checks that things are found where they were left, across changes of place and restarts, and
 * where they go if that isn't possible. The tests move things, mark them as used up, rewrite the
 * house's files between runs or make its building fail. They then open the place again and compare
 * the area that holds the ball, or the save text.
 */
#include "PlaceTest.h"
#include "engine/objects/Registry.h"
#include "game/core/scenes/SceneBuilder.h"

namespace QX::Vesk::Core {
namespace {

TEST_F(PlaceTest, EverythingIsWhereItWasLeft) {
  Go(10100);
  ASSERT_EQ(BallIsOn(), "Shelf");
  // The same id after a restart shows that the ball is the saved one and not a new copy.
  const std::string id = Ball()->UniqueDataID();
  ASSERT_TRUE(Put(Ball(), "Floor", {-4, -3}));
  Go(10200);
  EXPECT_EQ(Ball(), nullptr);
  Go(10100);
  EXPECT_EQ(BallIsOn(), "Floor");
  Restart();
  Go(10100);
  EXPECT_EQ(BallIsOn(), "Floor");
  EXPECT_NEAR(Ball()->Position().x, -4, 0.01f);
  EXPECT_EQ(Ball()->UniqueDataID(), id);
}

TEST_F(PlaceTest, UsedUpThingsReturnToTheirHome) {
  Go(10100);
  // Takes the ball out of its area first, then reports it as belonging nowhere. With `atOnce` it
  // is back on the shelf immediately; otherwise the test expects it there on the next visit.
  auto eat = [](bool atOnce) {
    auto* ball = Ball();
    auto* area = ball->Owner().Parent()->Get<ActionArea>();
    area->InterruptAction(ball);
    LocalSceneManager::Instance()->NotifyOrphanItem(ball, atOnce);
  };
  Put(Ball(), "Floor", {-4, -3});
  eat(true);
  EXPECT_EQ(BallIsOn(), "Shelf");
  eat(false);
  Go(10200);
  EXPECT_EQ(Ball(), nullptr);
  Go(10100);
  EXPECT_EQ(BallIsOn(), "Shelf");
  // The return must not leave a second ball behind.
  EXPECT_EQ(Scenes::FindAll<ItemDraggable>().size(), 1u);
}

TEST_F(PlaceTest, ReturningThingsFindTheirContainerOrTheFloor) {
  const auto build = [&](const std::string& areas) {
    std::string house = Assets::House("House1", areas);
    // Replaces the first match, which is the floor because House() writes it before the shelf. The
    // 22 is the length of the text searched for and must change along with it.
    house.replace(house.find(R"("ActionAreaAttach": {})"), 22, R"("ActionAreaAttach": {"isFloorArea": true})");
    assets.Write("scenes/House1.json", house);
  };
  build(R"("Floor", "Shelf")");
  assets.Write("templates/GameItems/Ostrel/House1/Basket.json", R"({"template": "items/Thing",
      "ItemDraggable": {"itemId": 10112, "ownedAreas": ["Inside"]}, "BoxCollider2D": {},
      "children": [{"name": "Inside", "layer": "Area", "BoxCollider2D": {}, "ActionAreaAttach": {"maxItems": 1}}]})");
  assets.Write("scenes/House1Items.json", R"({"objects": [{"name": "/House1/Shelf", "children": [{"template": "GameItems/Ostrel/House1/Basket",
      "below": {"Inside": {"children": [{"template": "GameItems/Ostrel/House1/Ball1"}]}}}]}]})");
  Restart();
  // The constructor wrote the default data for the old house. It is written again for the one with
  // the basket, and the second restart begins with it.
  DefaultDataAuthor::WriteDefaultData();
  Restart();
  Go(10100);
  const auto basket = [] { return Scenes::FindObject("Basket")->Get<ItemDraggable>(); };
  const auto useUp = [] {
    Ball()->HoldingArea()->InterruptAction(Ball());
    LocalSceneManager::Instance()->NotifyOrphanItem(Ball(), false);
  };
  ASSERT_EQ(BallIsOn(), "Inside");
  ASSERT_TRUE(Put(basket(), "Floor", {-4, -3}));  // moves the basket away from its home
  // The ball's home is the inside of the basket, so it must return there even though the basket
  // itself now stands on the floor.
  useUp();
  Go(10200);
  Go(10100);
  EXPECT_EQ(BallIsOn(), "Inside");

  build(R"("Floor")");
  useUp();
  LocalSceneManager::Instance()->NotifyOrphanItem(basket(), false);
  Go(10200);
  Restart();
  Go(10100);
  EXPECT_EQ(basket()->HoldingArea()->Name(), "Floor");  // its home, the shelf, no longer exists
}

// The save names an area that the house no longer owns, so the ball falls back to its home. The
// floor object is still in the scene, as House() writes it regardless of the list.
TEST_F(PlaceTest, ThingsGoHomeIfTheirAreaDisappears) {
  Go(10100);
  Put(Ball(), "Floor", {-4, -3});
  Go(10200);
  // The next version of the house has only a shelf, and no floor.
  assets.Write("scenes/House1.json", Assets::House("House1", R"("Shelf")"));
  Restart();
  Go(10100);
  EXPECT_EQ(BallIsOn(), "Shelf");
}

/// A scene builder that fails as often as `failures` says.
class BreakingBuilder : public SceneBuilder {
  NAMED(BreakingBuilder, SceneBuilder, "BreakingBuilder")
 public:
  // Static, because the game creates the builder itself and the test has no instance to set up.
  static inline int failures = 0, builds = 0;
  void Initialize() override {
    ++builds;
    // The count is compared before it is lowered: with 1 the first build throws and the second
    // succeeds, and with 0 none throws. The throw comes before the base class has done any work.
    if (failures-- > 0) throw std::runtime_error("broken on purpose");
    SceneBuilder::Initialize();
  }
};

TEST_F(PlaceTest, ABrokenPlaceIsBuiltOnceMore) {
  Registry::Add<BreakingBuilder>();
  // The null takes the template's own builder out, and the scene is pointed to the breaking one
  // instead.
  assets.Write("scenes/House1.json", Assets::House("House1", R"("Floor", "Shelf")", R"("sceneBuilder": "#BreakingBuilder", )",
                                                   R"("SceneBuilder": null, "BreakingBuilder": {"animalDock": "CameraRig/Dock"}, )"));
  auto begin = [&](int failures) {
    Restart();
    BreakingBuilder::failures = failures;
    BreakingBuilder::builds = 0;
    Go(10100);
  };
  begin(0);
  Put(Ball(), "Floor", {-4, -3});
  LinkerGameGlobalManager::Instance().TrySaveGameState();

  begin(0);
  EXPECT_EQ(BallIsOn(), "Floor");
  begin(1);
  EXPECT_EQ(BreakingBuilder::builds, 2);  // the first build failed and was repeated
  // The save says Floor, but the repeated build sets the things out at their homes.
  EXPECT_EQ(BallIsOn(), "Shelf");
  begin(99);
  // Even with 99 failures ahead there is only one repeat.
  EXPECT_EQ(BreakingBuilder::builds, 2);
  EXPECT_EQ(Here(), "House1");
  EXPECT_EQ(Ball(), nullptr);          // the place opens without things
  const std::string before = Save();
  LinkerGameGlobalManager::Instance().TrySaveGameState();
  EXPECT_EQ(Save(), before);           // a place that couldn't be built isn't saved
}

TEST_F(PlaceTest, APlaceThatCouldNotBeBuiltIsNeverSaved) {
  Go(10100);
  Put(Ball(), "Floor", {-4, -3});
  Go(10200);
  const std::string whole = assets.Read("templates/places/Place.json"), before = Save();
  for (const std::string& damaged : {whole.substr(0, whole.size() / 2), std::string()}) {
    // Removes the link and not the project's folder behind it. This must come before the write,
    // which would otherwise go through the link into the project. The first round leaves half of
    // the template, the second none of it.
    std::filesystem::remove(assets.path + "templates/places");
    if (!damaged.empty()) assets.Write("templates/places/Place.json", damaged);
    Restart();
    Go(10100);
    LinkerGameGlobalManager::Instance().TrySaveGameState();
    // Leaving a place is another moment for saving, and must not replace the good save either.
    Go(10200);
    EXPECT_EQ(Save(), before);
    std::filesystem::remove_all(assets.path + "templates/places");
    assets.Link("templates/places");
  }
  Restart();
  Go(10100);
  // With the template whole again, the ball is still where it was left before the damage.
  EXPECT_EQ(BallIsOn(), "Floor");
}

}  // namespace
}  // namespace QX::Vesk::Core
