/*
 * Checks how water and sky hold floating things, and how a wave moves an object. The fixture
 * builds one place with a water area, a beach area and a marker for the surface, and the areas
 * find that marker by its path. The tests attach things to an area directly, let the stage run,
 * and compare height, drawing order or holding area with what the density asks for.
 */
#include "ItemTest.h"
#include "game/core/items/FloatingBehaviours.h"
#include "game/core/items/areas/ActionAreaDiving.h"

namespace QX::Vesk::Core {
namespace {

struct Balloon : ItemDraggable {
  NAMED(Balloon, ItemDraggable, "Balloon")
 public:
  // The sky asks for this besides the density: the stone below has the same density as the balloon
  // but is refused.
  bool FloatsInSky() const override { return true; }
};

/// Water from y = -3 to 0 with its surface at -0.5, and a beach beside it.
struct WaterTest : ItemTest {
  void SetUp() override {
    // The marker is added before the areas because their JSON refers to it by path.
    stage.Add("Surface", {0, -0.5f}, &place->Owner());
    water = Area<ActionAreaDiving>("Water", {0, -1.5f}, {10, 3}, R"("seaSurface": "/Place/Surface", "canAttachDensityType": ["LowerThanWater", "Float", "HigherThanWater"])");
    beach = Area("Beach", {7, -3}, {4, 1});
    Open();
  }
  ActionAreaDiving* water;
  ActionAreaAttach* beach;
};

TEST_F(WaterTest, DensityDecidesHowHighThingsFloat) {
  // LowerThanWater rises to the surface from any depth. The other two stay where they are dropped,
  // but no higher than the surface: Float dropped at -0.2 ends at -0.5, while at -2 it stays at
  // -2.
  const struct { const char* density; Vec2 dropped; float height; bool bobs; } cases[] = {
      {"LowerThanWater", {-3, -2}, -0.5f, true}, {"Float", {-1, -2}, -2, true},
      {"Float", {1, -0.2f}, -0.5f, true},        {"HigherThanWater", {3, -2}, -2, false},
      {"HigherThanWater", {3, -0.1f}, -0.5f, false}};
  for (auto& c : cases) {
    SCOPED_TRACE(c.density);
    auto* thing = Thing("Thing", c.dropped, std::string(R"("density": ")") + c.density + "\"");
    ASSERT_TRUE(water->ForceTriggerAction(thing, c.dropped));
    ExpectAt(thing, {c.dropped.x, c.height});
    // Both extremes start at the resting height, so a thing that never moves gives a range of 0
    // and a bobbing one a range of 1.
    float least = c.height, most = c.height;
    for (int i = 0; i < 600; ++i) {
      stage.Step();
      least = std::min(least, thing->Position().y);
      most = std::max(most, thing->Position().y);
    }
    EXPECT_NEAR(most - least, c.bobs ? 1 : 0, 0.05f);
    // Before a save, the thing returns to its resting height.
    for (int save = 0; save < 2; ++save) {
      stage.Run(1);
      place->OnScenePreparingSave();
      ExpectAt(thing, {c.dropped.x, c.height});
    }
    water->InterruptAction(thing);
  }
}

TEST_F(WaterTest, WaterOnlyChangesTheDrawingOrderOfItsContents) {
  auto* duck = Thing("Duck", {7, -2}, R"("density": "LowerThanWater")");
  ASSERT_TRUE(water->TriggerAction(duck, true, Vec2{0, -1}));
  stage.Step(3);
  ASSERT_TRUE(beach->ForceTriggerAction(duck));
  // The layer is read once the beach holds the duck, so a late change by the water would show
  // after the next run.
  const int layer = duck->GetSortingLayerValue();
  stage.Run(1);
  EXPECT_EQ(duck->GetSortingLayerValue(), layer);
  ASSERT_TRUE(water->ForceTriggerAction(duck));
  EXPECT_EQ(duck->GetSortingLayerValue(), SortingLayers::Find("Dock"));
  EXPECT_LT(duck->GetOrderInLayer(), -100);
}

TEST_F(WaterTest, BalloonsLeaveThroughTheSkyUnlessCaught) {
  stage.Add("Top", {0, 4}, &place->Owner());
  auto* sky = Area<ActionAreaFloatInSky>("Sky", {0, 3}, {10, 3}, R"("canAttachDensityType": "LowerThanWater",
              "seaSurface": "/Place/Surface", "destoryPoint": "/Place/Top", "canDestory": true)");
  sky->Initialize();
  sky->SetOwner(place);
  EXPECT_FALSE(sky->TriggerAction(Thing("Stone", {0, 3}, R"("density": "LowerThanWater")"), false));
  auto* balloon = Thing<Balloon>("Balloon", {0, 2}, R"("density": "LowerThanWater")");
  ASSERT_TRUE(sky->TriggerAction(balloon, false));
  // Without animation the balloon is at the height of Top at once. It then counts as an orphan
  // until another area takes it.
  ExpectAt(balloon, {0, 4});
  EXPECT_EQ(place->OrphanItems().size(), 1u);
  ASSERT_TRUE(beach->ForceTriggerAction(balloon));
  EXPECT_TRUE(place->OrphanItems().empty());
}

TEST_F(WaterTest, AGentleWaveStaysLow) {
  SceneObject* boat = stage.Add("Boat", {2, 3});
  FloatBehaviour wave;
  wave.SetTransform(boat);
  for (int i = 0; i < 600; ++i) {
    stage.Step();
    wave.Update();
    // The wave may reach 0.1 to either side of the starting height; the rest of the tolerance is
    // for rounding.
    ASSERT_NEAR(boat->Position().y, 3, 0.1001f);
  }
  wave.Reset();
  EXPECT_EQ(boat->Position(), Vec3(2, 3));
}

}  // namespace
}  // namespace QX::Vesk::Core
