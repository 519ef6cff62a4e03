/*
 * Checks how drawing orders are made and how they decide which target a touch finds. The
 * calculator turns a value into a sorting layer and an order, where lower values lie further in
 * front. The controller adds a common order to the relative orders of an item's parts, and the
 * raycaster sorts what it hits by layer first and then by order. Area is a bare target whose layer
 * and order the tests set by hand.
 */
#include <gtest/gtest.h>

#include <climits>

#include "common/touch/IQXRaycastReceiverSortingProxy.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/play/Stage.h"
#include "game/core/items/SortedRaycaster.h"
#include "game/core/items/SortedRendererCalculator.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/items/SortedRendererData.h"

namespace QX::Vesk::Core {
namespace {

TEST(SortedRendererCalculatorTest, LowerObjectsAreDrawnFurtherInFront) {
  Stage stage;
  // Orders are multiples of 70, with 466 * 70 = 32620 as the highest. A layer covers a fifth of
  // the range: at 0.05 three quarters of it are left, 349.5 levels, which is cut to 349 and gives
  // 24430. Values below 0 count as 0, so -3 gives the same as 0.
  struct { float v; const char* layer; int order; } cases[] = {
      {0, "Range_04", 32620},    {0.05f, "Range_04", 24430}, {0.2f, "Range_04", 32620}, {0.21f, "Range_03", 30940},
      {0.5f, "Range_02", 16310}, {1, "Range_00", 0},         {1.1f, "Range_00", 16240}, {-3, "Range_04", 32620}};
  for (auto& c : cases) {
    EXPECT_EQ(SortingLayers::NameOf(SortedRendererCalculator::GetSortingLayerValue(c.v)), c.layer) << c.v;
    EXPECT_EQ(SortedRendererCalculator::GetSortingOrder(c.v), c.order) << c.v;
  }
}

struct SortedRendererControllerTest : testing::Test {
  Stage stage;
  SortedRendererController* controller = stage.Add("Cake")->Add<SortedRendererController>();
  // The order given here is the part's relative order. The part must be in the list before
  // Initialize, which the tests call themselves.
  PictureRenderer* Part(int order) {
    auto* part = stage.Add("Part", {}, &controller->Owner())->Add<PictureRenderer>();
    part->sortingOrder = order;
    controller->renderers.push_back(part);
    return part;
  }
  // Passes on the controller's result, the highest order given to a part, or INT_MIN as long as
  // the controller isn't initialised.
  int Sort(int order) { return controller->SetSortingLayerAndRelativeSortingOrder(3, order); }
};

TEST_F(SortedRendererControllerTest, PartsKeepTheirRelativeOrder) {
  auto *a = Part(5), *b = Part(2), *c = Part(9);
  EXPECT_EQ(Sort(7), INT_MIN);  // the controller isn't initialised yet
  // Initialising again must not take the orders already set as new relative ones. Otherwise the
  // first part would have 1005 as its base and get 2005 in the second round.
  for (int i = 0; i < 3; ++i) {
    controller->Initialize();
    EXPECT_EQ(Sort(1000), 1009);
    EXPECT_EQ(a->sortingOrder, 1005);
    EXPECT_EQ(b->sortingOrder, 1002);
    EXPECT_EQ(c->sortingLayer.value, 3);
  }
  EXPECT_EQ(controller->GetBottomOrderInLayer(), 1002);
  EXPECT_EQ(controller->GetTopOrderInLayer(), 1009);
  DestroyNow(&c->Owner());
  // The destroyed part is still in the list and must be skipped. The highest order is now that of
  // the first part: 1000 + 5.
  EXPECT_EQ(Sort(1000), 1005);
}

TEST_F(SortedRendererControllerTest, DrawingOrderIsShiftedByWholeLevels) {
  auto* part = Part(0);
  auto* data = part->Owner().Add<SortedRendererData>();
  data->baseSortingOrder = 10;
  data->isSortingShiftingEnabled = true;
  data->sortingOrderLevelsToShift = 2;
  controller->Initialize();
  controller->Initialize();
  // 10 + 2 * 70 = 150. The second Initialize must not shift the part again, which would give 290.
  EXPECT_EQ(part->sortingOrder, 150);
  controller->sortingGroup = controller->Owner().Add<SortingGroup>();
  controller->SetSortingOrderShift(140);
  // With a sorting group, the group gets 1000 + 140 = 1140 and the part keeps its 150 within it.
  // Sort returns the sum, 1290, while the top and bottom orders are both the group's.
  EXPECT_EQ(Sort(1000), 1290);
  EXPECT_EQ(controller->GetTopOrderInLayer(), 1140);
  EXPECT_EQ(controller->GetBottomOrderInLayer(), 1140);
}

struct Area : Component, IQXRaycastReceiverSortingProxy {
  NAMED(Area, Component, "SortingTest.Area")
 public:
  int layer = 0, order = 0;
  int GetSortingLayerValue() override { return layer; }
  int GetOrderInLayer() override { return order; }
};

struct SortedRaycasterTest : testing::Test {
  Stage stage;
  Area* Add(const char* name, int layer, int order, Vec2 position = {}, Vec2 size = {2, 2}) {
    auto* object = stage.Add(name, position);
    object->Add<BoxCollider2D>()->size = size;
    auto* area = object->Add<Area>();
    area->layer = layer, area->order = order;
    return area;
  }
  std::vector<Area*> targets;
  std::vector<Hit2D> hits;
};

TEST_F(SortedRaycasterTest, TheFrontmostTargetIsFoundFirst) {
  auto* low = Add("Low", 2, 300);
  auto* high = Add("High", 2, 500);
  auto* front = Add("Front", 3, 0);
  auto* near = Add("Near", 2, 300, {0.1f, 0});
  auto* storey = Add("Storey", 2, INT_MIN);
  stage.Add("NoArea")->Add<BoxCollider2D>();
  ASSERT_TRUE(SortedRaycaster<Area>::RaycastForwardSorted(Vec2{0.2f, 0}, {}, targets, hits));
  // Front wins by its layer although its order is 0. Near and Low have the same order, and Near
  // comes first because its centre is 0.1 from the point and Low's is 0.2. INT_MIN puts Storey
  // last.
  EXPECT_EQ(targets, (std::vector{front, high, near, low, storey}));
  ASSERT_EQ(hits.size(), 5u);
  // Both lists run in parallel: hit i belongs to target i, and the box without an area appears in
  // neither.
  for (size_t i = 0; i < hits.size(); ++i) EXPECT_EQ(hits[i].collider->Get<Area>(), targets[i]);
  EXPECT_FALSE(stage.TakeLog().empty());  // NoArea has no drawing order, which is logged

  const Vec2 corners[] = {{0, 0}, {0.5f, 0}, {0, 0.5f}};
  high->Owner().SetActive(false), near->Owner().SetActive(false), low->Owner().SetActive(false);
  storey->Owner().SetActive(false);
  SortedRaycaster<Area>::RaycastForwardSorted(corners, {}, targets, hits);
  // A target is listed once for each point that hits it, so three points on one box give three
  // entries.
  EXPECT_EQ(targets, (std::vector{front, front, front}));
  EXPECT_FALSE(SortedRaycaster<Area>::RaycastForwardSorted(Vec2{9, 9}, {}, targets, hits));
  // A cast that finds nothing must also clear the lists, which still hold the results of the call
  // before.
  EXPECT_TRUE(targets.empty() && hits.empty());
}

TEST_F(SortedRaycasterTest, RaysFindAreasAboveAndBelow) {
  auto* floor = Add("Floor", 4, 0, {0, -5}), * shelf = Add("Shelf", 1, 0, {0, 5});
  SortedRaycaster<Area>::RaycastDownUnsorted({}, {}, targets, hits);
  EXPECT_EQ(targets, std::vector{floor});
  SortedRaycaster<Area>::RaycastUpSorted({}, {}, targets, hits);
  // The second cast replaces the floor in the list instead of adding to it.
  EXPECT_EQ(targets, std::vector{shelf});
}

}  // namespace
}  // namespace QX::Vesk::Core
