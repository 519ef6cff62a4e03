/*
 * Copies trees of objects and checks what is cloned, shared, left out or restored. References to
 * something within the copied tree lead to its counterpart in the copy, and others stay as they
 * are. Restore brings a changed copy back to the state of its original, without replacing the
 * objects in it. The last test uses Diary to see when a copy awakes.
 */
#include <gtest/gtest.h>

#include "Diary.h"
#include "Props.h"
#include "engine/data/Describe.h"
#include "engine/objects/Template.h"
#include "engine/play/Stage.h"

namespace engine {
namespace {

TEST(CopyTest, ReferencesWithinTheTreePointToTheCopy) {
  Stage stage;
  SceneObject* outside = stage.Add("outside");
  Lamp* far = outside->Add<Lamp>();
  SceneObject* original = stage.Add("original", {1, 2, 3});
  Box* box = original->Add<Box>();
  Lamp* lamp = stage.Add("lamp", {}, original)->Add<Lamp>();
  box->lamp = lamp;
  // Covers a reference into the tree, one out of it, one to the component itself and null.
  box->parts = {lamp, far, box, nullptr};
  box->slots = {{{1, 2}, &lamp->Owner()}, {{3, 4}, outside}};
  box->price = 5;
  box->stock = {{Fruit::Pear, 2}};
  box->floors = {{1, "first"}, {2, "second"}};
  // Both pointers share one filling. The copy needs a new one, but again a single one for both.
  box->filling = box->sameFilling = std::make_shared<SweetFilling>();
  box->recipe = std::make_shared<Recipe>();
  box->onOpen.calls = {{lamp, "Set", {}}, {far, "Say", Argument::From(std::string("hi"))}};
  // Listeners added in code are not copied, unlike the wired `calls` above.
  box->onCode.Add(lamp, &Lamp::Toggle);
  box->runTime = 5;

  Box* copy = CopyWithOwner(*box);
  Lamp* twin = copy->Owner().Child(0)->Get<Lamp>();
  EXPECT_EQ(copy->Position(), Vec3(1, 2, 3));
  EXPECT_EQ(copy->lamp, twin);
  EXPECT_EQ(copy->parts[0], twin);
  EXPECT_EQ(copy->parts[1], far);
  EXPECT_EQ(copy->parts[2], copy);
  EXPECT_EQ(copy->parts[3], nullptr);
  EXPECT_EQ(copy->slots[0].holds, &twin->Owner());
  EXPECT_EQ(copy->slots[1].holds, outside);
  EXPECT_EQ(copy->price, 5);
  EXPECT_EQ(copy->stock, box->stock);
  EXPECT_EQ(copy->floors, box->floors);
  EXPECT_NE(copy->filling, box->filling);
  EXPECT_EQ(copy->filling, copy->sameFilling);
  EXPECT_TRUE(std::dynamic_pointer_cast<SweetFilling>(copy->filling));
  EXPECT_EQ(copy->recipe, box->recipe);  // assets are shared
  EXPECT_TRUE(copy->onCode.Empty());
  EXPECT_EQ(copy->runTime, 0);
  // The raised `true` fills the empty argument of Set and goes to the copied lamp. The call to
  // `far` leads out of the tree, so the copy shares its target with the original.
  copy->onOpen.Raise(true);
  EXPECT_TRUE(twin->on);
  EXPECT_FALSE(lamp->on);
  EXPECT_EQ(far->said, "hi");
}

TEST(CopyTest, RestoreResetsACopyToItsOriginal) {
  Stage stage;
  SceneObject* original = stage.Add("original", {1, 2});
  Box* box = original->Add<Box>();
  for (int i : {1, 2}) stage.Add("lamp", {float(i), 0}, original)->Add<Lamp>()->on = i == 2;
  Lamp* second = original->Child(1)->Get<Lamp>();
  box->lamp = second;
  box->floors = {{1, "first"}};

  Box* copy = CopyWithOwner(*box);
  SceneObject& object = copy->Owner();
  Lamp* twin = object.Child(1)->Get<Lamp>();
  SceneObject* added = stage.Add("added", {}, &object);
  Lamp* found = added->Add<Lamp>();
  copy->parts = {found};  // Restore must keep this reference, which the original lacks
  copy->slots = {{{}, added}};
  copy->lamp = nullptr;
  copy->floors.clear();
  copy->count = 9;
  copy->SetEnabled(false);
  twin->on = false;
  twin->Owner().SetLocalPosition({7, 7});
  twin->Owner().SetActive(false);
  object.SetPosition(Vec3{5, 5});

  Restore(object, *original);
  // The root keeps its own position, while its children return to their local ones: the second
  // lamp goes from (7, 7) back to (2, 0).
  EXPECT_EQ(object.Position(), Vec3(5, 5));
  EXPECT_EQ(copy->lamp, twin);
  EXPECT_EQ(copy->floors, box->floors);
  EXPECT_EQ(copy->count, 3);
  EXPECT_TRUE(copy->IsActive());
  EXPECT_TRUE(twin->on);
  EXPECT_EQ(twin->Owner().LocalPosition(), Vec3(2, 0));
  EXPECT_TRUE(twin->IsActive());
  EXPECT_EQ(copy->parts, std::vector<Ref<Component>>{found});
  EXPECT_EQ(added->Parent(), &object);
}

TEST(CopyTest, ACopyAwakesAtItsPositionBeforeCopyReturns) {
  Stage stage;
  Diary::Session session;
  SceneObject* parent = stage.Add("parent", {10, 0});
  SceneObject* original = stage.Add("original", {1, 0}, parent);
  original->Add<Diary>();
  SceneObject* doomed = stage.Add("doomed", {}, original);
  // Destroy only takes effect when the frame ends, so `doomed` still exists while its parent is
  // copied. The copy must leave it out.
  Destroy(doomed);
  Diary::Take();
  // Runs within both Awake and OnEnable, so a position that was set only after these calls would
  // fail here. It is a place in the world, although the parent stands at (10, 0).
  Diary::onCall = [](Diary& d, const std::string&) { EXPECT_EQ(d.Position(), Vec3(5, 6)); };
  SceneObject* placed = Copy(*original, {5, 6}, Quaternion::Turn(90), parent);
  EXPECT_EQ(Diary::Take().size(), 2u);
  EXPECT_EQ(placed->Parent(), parent);
  EXPECT_EQ(placed->ChildCount(), 0);
  EXPECT_NEAR(placed->Angle(), 90, 1e-3f);
  Diary::onCall = nullptr;
  // Without a given position, a copy takes the original's place in the world, 10 + 1 = 11, whether
  // it gets a parent or not.
  EXPECT_EQ(Copy(*original)->Position(), Vec3(11, 0));
  EXPECT_EQ(Copy(*original, parent)->Position(), Vec3(11, 0));
  original->SetActive(false);
  Diary::Take();
  EXPECT_FALSE(Copy(*original)->IsActive());
  EXPECT_TRUE(Diary::Take().empty());
}

}  // namespace
}  // namespace engine
