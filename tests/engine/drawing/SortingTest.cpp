/*
 * Puts pictures on top of each other in the middle of the view and reads the colour there to tell
 * which is in front. Renderers are compared by layer, then order, then distance, then place in the
 * tree. A SortingGroup takes part with its own order, while its members are only compared with one
 * another.
 */
#include <gtest/gtest.h>

#include "DrawingStage.h"

namespace engine {
namespace {

TEST(Sorting, RenderersAreSortedByLayerOrderAndDistance) {
  struct Look { int layer, order; float z; };
  const struct { const char* why; Look first, second; bool secondInFront; } cases[]{
      {"the later one in the tree is in front", {0, 0, 0}, {0, 0, 0}, true},
      {"the nearer one is in front", {0, 0, 0}, {0, 0, 1}, false},
      {"order beats distance", {0, 0, 0}, {0, 1, 1}, true},
      {"a negative order is behind", {0, 0, 0}, {0, -1, -1}, false},
      {"layer beats order", {1, -100, 5}, {0, 100, 0}, false},
  };
  DrawingStage stage;
  auto *a = stage.Show("square", {}, Red), *b = stage.Show("square", {}, Blue);
  // Sets all three properties, because the same two pictures serve all cases and nothing may
  // remain from the case before.
  const auto apply = [](Renderer* r, const Look& look) {
    r->sortingLayer.value = look.layer;
    r->sortingOrder = look.order;
    r->Owner().SetPosition(Vec3{0, 0, look.z});
  };
  for (auto& c : cases) {
    apply(a, c.first);
    apply(b, c.second);
    EXPECT_EQ(ColorAt(Screen::Capture(), {100, 100}), c.secondInFront ? "#0000ff" : "#ff0000") << c.why;
  }
}

TEST(Sorting, SortingGroupsAreSortedAsOneAndCanBeNested) {
  DrawingStage stage;
  const auto addGroup = [&](int order, SceneObject* parent) {
    auto* group = stage.Add("Group", {}, parent)->Add<SortingGroup>();
    group->sortingOrder = order;
    return group;
  };
  auto* outer = addGroup(0, nullptr);
  auto* inner = addGroup(5, &outer->Owner());
  auto* between = stage.Show("square", {}, Red);
  between->sortingOrder = 1;
  auto* high = stage.Show("square", {}, Green, &outer->Owner());
  high->sortingOrder = 100;
  auto* nested = stage.Show("square", {}, Blue, &inner->Owner());
  nested->sortingOrder = 1000;
  const auto front = [] { return ColorAt(Screen::Capture(), {100, 100}); };

  EXPECT_EQ(front(), "#ff0000") << "orders inside a group don't count outside";
  outer->sortingOrder = 2;
  // Inside `outer`, the inner group's 5 competes with the 100 of `high`, and the 1000 of `nested`
  // doesn't matter. With 101 the inner group wins.
  EXPECT_EQ(front(), "#00ff00") << "orders inside an inner group don't count outside of that";
  inner->sortingOrder = 101;
  EXPECT_EQ(front(), "#0000ff");
  // Disabling a group only ends the grouping, and its pictures stay visible: `nested` now counts
  // with its own 1000 against 1001. Deactivating the object of `outer`, as below, hides the
  // pictures in it.
  inner->SetEnabled(false);
  high->sortingOrder = 1001;
  EXPECT_EQ(front(), "#00ff00") << "a picture whose group is disabled is sorted individually";
  outer->Owner().SetActive(false);
  EXPECT_EQ(front(), "#ff0000");
  between->visible = false;
  EXPECT_EQ(front(), "#000000");
}

TEST(Sorting, AHiddenObjectHidesItsPartsExceptThoseThatAreShownInAnyCase) {
  DrawingStage stage;
  auto& thing = stage.Show("square", {}, Red)->Owner();
  auto& wrapping = stage.Show("square", {}, Green, &thing)->Owner();
  const auto front = [] { return ColorAt(Screen::Capture(), {100, 100}); };
  thing.SetHidden(true);
  EXPECT_EQ(front(), "#000000");
  wrapping.SetHidden(false);
  EXPECT_EQ(front(), "#00ff00");
  // There are three states: true hides an object and its parts, false shows it even in a hidden
  // parent, and empty leaves the choice to the parents. This object has none, so it is shown.
  thing.SetHidden({});
  wrapping.SetHidden(true);
  EXPECT_EQ(front(), "#ff0000");
}

}  // namespace
}  // namespace engine
