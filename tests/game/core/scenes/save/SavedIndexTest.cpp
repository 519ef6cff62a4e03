/*
 * Checks that an index from a save falls back to the given default when it lies outside the list,
 * and that SavedEntry then returns a pointer into the list, or null.
 */
#include "game/core/scenes/save/SavedIndex.h"

#include <gtest/gtest.h>

#include <climits>

#include "engine/objects/Component.h"
#include "engine/play/Stage.h"

namespace QX::Vesk::Core {
namespace {

TEST(SavedIndexTest, AnInvalidIndexBecomesTheDefault) {
  engine::Stage stage;
  const auto& object = *stage.AddJson(R"({"name": "Box", "BoxCollider2D": {}})")->Get<engine::Component>();
  for (auto [saved, count, expected] : {std::tuple(0, 3u, 0), {2, 3u, 2}, {3, 3u, 1}, {-1, 3u, 1}, {INT_MIN, 3u, 1}, {0, 0u, 1}})
    EXPECT_EQ(expected, SavedIndex(saved, count, object, 1)) << saved << " of " << count;

  const std::vector<int> list{10, 20}, empty;
  EXPECT_EQ(20, *SavedEntry(list, 1, object));
  EXPECT_EQ(10, *SavedEntry(list, 7, object));
  EXPECT_EQ(nullptr, SavedEntry(empty, 0, object));
  // The default isn't checked like a saved index: -1 simply means no entry.
  EXPECT_EQ(nullptr, SavedEntry(list, 7, object, -1));
}

}  // namespace
}  // namespace QX::Vesk::Core
