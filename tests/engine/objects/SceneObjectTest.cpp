/*
 * Checks how a tree of objects converts between local and world values, orders its children and
 * finds components. Each test builds its own Stage, adds objects to it, changes a parent and looks
 * at the effect on the children.
 */
#include "engine/objects/SceneObject.h"

#include <gtest/gtest.h>

#include "Diary.h"
#include "engine/play/Stage.h"

namespace engine {
namespace {

void ExpectNear(Vec3 a, Vec3 b) {
  EXPECT_NEAR(a.x, b.x, 1e-4f);
  EXPECT_NEAR(a.y, b.y, 1e-4f);
  EXPECT_NEAR(a.z, b.z, 1e-4f);
}

TEST(SceneObjectTest, WorldPositionsDependOnAllParents) {
  Stage stage;
  SceneObject* a = stage.Add("a", {10, 0, 1});
  SceneObject* b = stage.Add("b", {2, 0, 3}, a);
  a->SetAngle(90);
  a->SetLocalScale({2, 2, 1});
  // The local (2, 0) is doubled to (4, 0), turned by 90 degrees to (0, 4) and added to (10, 0).
  // The depth is 1 + 3 = 4.
  ExpectNear(b->Position(), {10, 4, 4});
  EXPECT_NEAR(b->Angle(), 90, 1e-3f);
  ExpectNear(b->ToWorld({1, 0, 0}), {10, 6, 4});
  ExpectNear(b->ToLocal({10, 6, 4}), {1, 0, 0});
  // Takes a world position, so the local one must become (0, 5, -1) to cancel the parent's move,
  // turn and scale.
  b->SetPosition({0, 0, 0});
  ExpectNear(b->Position(), {0, 0, 0});
}

TEST(SceneObjectTest, SetParentKeepsTheWorldOrLocalPosition) {
  Stage stage;
  SceneObject* turned = stage.Add("turned", {5, 5});
  turned->SetAngle(30);
  turned->SetLocalScale({-2, 2, 1});
  SceneObject* a = stage.Add("a", {1, 2, 3});
  a->SetAngle(45);
  a->SetParent(turned);
  ExpectNear(a->Position(), {1, 2, 3});
  EXPECT_NEAR(a->Angle(), 45, 1e-2f);
  ExpectNear(a->WorldScale(), {1, 1, 1});
  a->SetParent(nullptr);
  ExpectNear(a->Position(), {1, 2, 3});
  // With false the local values stay as they are, so the object moves in the world.
  a->SetParent(turned, false);
  ExpectNear(a->LocalPosition(), {1, 2, 3});
  turned->SetParent(a);  // refused, as `a` is a child of `turned`
  EXPECT_EQ(turned->Parent(), nullptr);
}

TEST(SceneObjectTest, AStretchedParentDoesNotDistortNewChildren) {
  Stage stage;
  SceneObject* wide = stage.Add("wide");
  wide->SetLocalScale({3, 1, 1});
  SceneObject* guest = stage.Add("guest", {1, 1});
  guest->SetAngle(90);
  // The guest's y axis lies along the stretched x axis of `wide`, so its local y scale must become
  // 1/3 to keep a world length of 1. The second visit to `wide` shows that leaving it restored the
  // guest properly.
  for (auto* parent : {wide, static_cast<SceneObject*>(nullptr), wide}) {
    guest->SetParent(parent);
    ExpectNear(guest->World().x, {0, 1, 0});
    ExpectNear(guest->World().y, {-1, 0, 0});
  }
}

TEST(SceneObjectTest, AScaleOfZeroKeepsAllValuesFinite) {
  Stage stage;
  SceneObject* flat = stage.Add("flat", {1, 1, 1});
  SceneObject* child = stage.Add("child", {2, 2, 2}, flat);
  // Converting to local values would divide by these scales, which gives infinity or NaN if zero
  // isn't handled.
  for (Vec3 scale : {Vec3{0, 0, 0}, Vec3{0, 1, 1}, Vec3{1, 1, 0}}) {
    flat->SetLocalScale(scale);
    // A single infinite or NaN coordinate also spoils the sum, so one check covers x, y and z.
    for (Vec3 v : {child->Position(), child->ToLocal({5, 5, 5}), child->WorldScale(), Vec3(child->Angle(), 0)})
      EXPECT_TRUE(std::isfinite(v.x + v.y + v.z));
    child->SetPosition({3, 3, 3});
    SceneObject* guest = stage.Add("guest", {4, 4, 4});
    guest->SetParent(flat);
    guest->SetParent(nullptr);
    EXPECT_TRUE(std::isfinite(guest->Position().x + guest->LocalScale().x));
  }
  // The child was last put at depth 3 below a parent at depth 1, so its local z is 2 and 1 + 2
  // must still give 3.
  flat->SetLocalScale({0, 0, 0});
  EXPECT_EQ(child->Position().z, 3);  // a parent's scale of 0 doesn't change the depth
}

TEST(SceneObjectTest, MoveCountChangesWithEveryMove) {
  Stage stage;
  SceneObject* parent = stage.Add("parent");
  SceneObject* child = stage.Add("child", {}, parent);
  for (int i = 1; i < 4; ++i) {
    const unsigned before = child->MoveCount();
    EXPECT_EQ(child->MoveCount(), before);
    // Moves just the parent, yet the child's count must change, as its world position does.
    parent->SetPosition(Vec2(i, 0));
    EXPECT_NE(child->MoveCount(), before);
  }
}

TEST(SceneObjectTest, SetSiblingIndexReordersChildren) {
  Stage stage;
  SceneObject* parent = stage.Add("parent");
  for (auto* name : {"a", "b", "c"}) stage.Add(name, {}, parent);
  // The order goes from a, b, c to c, a, b. Then "a" is sent to 99, which is limited to the last
  // place: c, b, a.
  parent->Child(2)->SetSiblingIndex(0);
  parent->Child(1)->SetSiblingIndex(99);
  EXPECT_EQ(parent->Child(0)->Name() + parent->Child(1)->Name() + parent->Child(2)->Name(), "cba");
  EXPECT_EQ(parent->Child(2)->SiblingIndex(), 2);
}

// Not a Component, so a search for it has to look at the real class of each component.
struct ISinger {
  virtual ~ISinger() = default;
};
class Bird : public Component, public ISinger {
  NAMED(Bird, Component, "Test.Bird")
};
class Parrot : public Bird {
  NAMED(Parrot, Bird, "Test.Parrot")
};

TEST(SceneObjectTest, ComponentsAreFoundByClassBaseAndInterface) {
  Stage stage;
  SceneObject* tree = stage.Add("tree");
  SceneObject* branch = stage.Add("branch", {}, tree);
  SceneObject* twig = stage.Add("twig", {}, branch);
  Parrot* parrot = branch->Add<Parrot>();
  Bird* bird = twig->Add<Bird>();
  EXPECT_EQ(branch->Get<Bird>(), parrot);
  EXPECT_EQ(twig->Get<Parrot>(), nullptr);
  // The search starts at the object itself, so it finds `bird` before the parrot on the branch.
  EXPECT_EQ(twig->GetAbove<ISinger>(), bird);
  EXPECT_EQ(tree->GetAllBelow<ISinger>().size(), 2u);
  EXPECT_EQ(Scenes::FindAll<Bird>().size(), 2u);
  // Also hides the twig, which is still active itself but has an inactive parent.
  branch->SetActive(false);
  EXPECT_EQ(tree->GetBelow<ISinger>(), nullptr);
  EXPECT_EQ(tree->GetBelow<ISinger>(Inactive::Include), parrot);

  // The reference must notice the destruction even though it holds an interface and not a
  // Component.
  const Ref<ISinger> singer = bird;
  DestroyNow(bird);
  EXPECT_FALSE(singer);
  EXPECT_EQ(twig->Get<Bird>(), nullptr);
}

}  // namespace
}  // namespace engine
