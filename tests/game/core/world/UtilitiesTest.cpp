/*
 * Checks helpers that need little of the game: nearest and random points on outlines, the choice
 * of a quality level, the conversion of hues to colours, and the loading of objects by name and
 * type. The tests are independent, and those that need objects create their own Stage.
 */
#include <gtest/gtest.h>

#include "app/Modules.h"
#include "common/maths/HSBColorModel.h"
#include "engine/drawing/Picture.h"
#include "engine/play/Stage.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/world/OstrelUtils.h"
#include "game/core/world/QualityHelper.h"
#include "game/core/world/ResourceManager.h"

namespace QX::Vesk::Core {
namespace {

TEST(OstrelUtilsTest, TheNearestPointOfAnOutlineIsFound) {
  Stage stage;
  auto* object = stage.Add("Pond", {10, 0});
  auto* edge = object->Add<EdgeCollider2D>();
  auto* polygon = object->Add<PolygonCollider2D>();
  // Points are relative to the object at (10, 0), while the results are in the world, so the
  // corners there are (10, 0), (14, 0) and (14, 4).
  edge->points = polygon->points = {{0, 0}, {4, 0}, {4, 4}};
  const Vec2 beside{11, 3};
  // (11, 0) and (14, 3) are both 3 units away. The test expects the one on the earlier side.
  EXPECT_EQ(OstrelUtils::FindClosestToEdgeCollider2d(*edge, beside), (Vec2{11, 0}));
  // A polygon also has a side from its last point to the first.
  EXPECT_EQ(OstrelUtils::FindClosestToPolygonCollider2d(*polygon, beside), (Vec2{12, 2}));
  // Beyond the end of an open outline, the end itself is the nearest point.
  EXPECT_EQ(OstrelUtils::FindClosestToEdgeCollider2d(*edge, {15, 9}), (Vec2{14, 4}));
  EXPECT_EQ(OstrelUtils::ClosestPointToPolygon({}, beside, true), Vec2{});

  // The far last point would show up at once, as the random points are expected on the first two
  // sides only.
  edge->points = {{0, 0}, {0, 2}, {2, 2}, {90, 90}};
  for (int i = 0; i < 200; ++i) {
    const Vec2 p = OstrelUtils::GetRandomPointFromEdgeCollider2d(*edge);
    EXPECT_TRUE((p.x == 10 && p.y >= 0 && p.y <= 2) || (p.y == 2 && p.x <= 12)) << p.x << " " << p.y;
  }
}

TEST(QualityHelperTest, QualityDependsOnTheDevice) {
  using enum DeviceQualities;
  // The last two rows differ by 1 in their third value, which pins the border at 6500. The first
  // row shows that 9000 alone is not enough.
  struct { QualityHelper::Device device; int level; DeviceQualities quality; } cases[] = {
      {{25, 8, 9000}, 2, Low}, {{30, 8, 312}, 1, Lowest}, {{30, 1, 6499}, 2, Low}, {{30, 1, 6500}, 3, High}};
  for (auto& c : cases) {
    QualityHelper::SelectQuality(c.device);
    EXPECT_EQ(QualityHelper::GetCurrentQualityLevel(), c.level);
    EXPECT_EQ(QualityHelper::DeviceQuality(), c.quality);
  }
}

TEST(HSBColorModelTest, HuesAreTurnedIntoColours) {
  // Half of 255 is 127.5, and the conversion is expected to cut it to 127, not to round it up.
  const auto byte = [](int v) { return v / 255.0f; };
  struct { float hue, saturation; Color color; } cases[] = {
      {0, 1, {1, 0, 0}}, {120, 1, {0, 1, 0}}, {240, 1, {0, 0, 1}}, {330, 1, {1, 0, byte(127)}}, {360, 1, {1, 0, 0}},
      {90, 1, {byte(127), 1, 0}}, {200, 0, {byte(127), byte(127), byte(127)}}};
  for (auto& c : cases) EXPECT_EQ(HSBColorModel::FromAhsb(255, c.hue, c.saturation, 0.5f), c.color) << c.hue;
  EXPECT_THROW(HSBColorModel::FromAhsb(255, 361, 0, 0), std::out_of_range);
}

TEST(ResourceManagerTest, ObjectsAreOnlyReturnedAsTheRightType) {
  QX::Vesk::RegisterGame();
  Stage stage;
  const auto manager = ResourceManager::GetObject("Managers/ItemSoundManager");
  ASSERT_TRUE(manager);
  EXPECT_EQ(ResourceManager::GetObject<ItemSoundManager>("Managers/ItemSoundManager"), manager->Get<ItemSoundManager>());
  // The object exists but is no Picture. That gives null without a message, whereas an unknown
  // name also logs one.
  EXPECT_FALSE(ResourceManager::GetObject<Picture>("Managers/ItemSoundManager"));
  EXPECT_TRUE(stage.TakeLog().empty());
  EXPECT_FALSE(ResourceManager::GetObject("Managers/Nobody"));
  EXPECT_EQ(stage.TakeLog().size(), 1u);
}

}  // namespace
}  // namespace QX::Vesk::Core
