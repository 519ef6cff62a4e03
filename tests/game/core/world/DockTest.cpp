/*
 * Plays with the dock, a row of friends below the place: opening and closing it, scrolling,
 * lifting friends out, putting them back and filtering them by category. OpenWith() stores the
 * names, and Park() fills the row with them once the scene is initialized. After that, most tests
 * press, move and tap at screen points and let stage time pass, because the dock ignores touches
 * while it moves and closes by itself after about ten seconds. On the usual screen 72 pixels make
 * one unit, and friends stand 6 units apart.
 */
#include "ViewTest.h"
#include "common/drag/QXDrag2D.h"
#include "engine/platform/FakePlatform.h"
#include "game/core/scenes/VeskGameSettings.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockAreaWithCategory.h"
#include "game/core/world/AnimalDockButton.h"
#include "game/core/world/DockData.h"

namespace QX::Vesk::Core {
namespace {

using Names = std::vector<std::string>;

struct DockTest : ViewTest {
  /// Opens the place with these friends in the dock. The first one is at the right end.
  void OpenWith(Names names) {
    waiting = std::move(names);
    place->OnSceneInitialized.Add(this, &DockTest::Park);  // must be called before the dock's own listener
    Open();
  }
  void Park() {
    // Positions count down: of Cat, Bear and HumanChild01, Cat gets 2, Bear 1 and the child 0. The
    // row lists the lowest position first, so Row() gives the names in reverse.
    int last = static_cast<int>(waiting.size());
    for (auto& name : waiting) {
      auto* animal = Make(name);
      animal->SetLastDockPosition(--last);
      animal->IsHidden = name == "Monster01";
      EXPECT_TRUE(row->ForceTriggerAction(animal));
    }
  }
  // Waits until the movement is over, since another touch during it would be ignored.
  void Toggle() {
    dock->DockButton()->OnTouch();
    stage.Run(1.2f);
  }
  // Rounds to hundredths so that tests can compare whole lists with ==.
  std::vector<float> Places() const {
    std::vector<float> places;
    for (auto* animal : row->AnimalList()) places.push_back(std::round(animal->Owner().LocalPosition().x * 100) / 100);
    return places;
  }
  Names Row() const {
    Names names;
    for (auto* animal : row->AnimalList()) names.push_back(animal->Name());
    return names;
  }
  float Scrolled() const { return row->Transform().LocalPosition().x; }
  Vec2 On(const ItemDraggable* animal) const { return stage.ScreenPoint(animal->Position() + Vec3(0, 1)); }
  // Leaves the finger down, so that a test can look at the row while it is held; the caller must
  // release it. The way is split into ten moves: -360 pixels go in steps of 36 from 640 to 280.
  void Scroll(float pixels) {
    stage.Press({640, 30});
    for (int i = 1; i <= 10; ++i) stage.MoveTo({640 + pixels * static_cast<float>(i) / 10, 30});
  }

  AnimalDock* dock = place->AnimalDock();
  // Initialized from `dock`, which therefore has to be declared first.
  AnimalDockArea* row = dock->DockArea();
  Names waiting;
};

TEST_F(DockTest, TheDockClosesItselfAfterAWhile) {
  OpenWith({"Cat", "Bear", "HumanChild01"});
  EXPECT_EQ(Row(), (Names{"HumanChild01", "Bear", "Cat"}));
  EXPECT_EQ(Places(), (std::vector<float>{-6, 0, 6}));
  EXPECT_EQ(row->CurrentState(), ObjectState::InActive);
  EXPECT_EQ(row->AnimalList()[1]->Owner().LocalPosition().y, -8);

  dock->DockButton()->OnTouch();
  stage.Run(0.3f);
  dock->DockButton()->OnTouch();  // ignored while the dock moves
  stage.Run(1);
  EXPECT_TRUE(dock->IsOpen());
  EXPECT_NEAR(camera->MainCamera->Owner().LocalPosition().y, -3.8f, 0.001f);
  EXPECT_EQ(row->CurrentState(), ObjectState::Active);
  for (auto* animal : row->AnimalList())  // children stand a little higher
    EXPECT_NEAR(animal->Owner().LocalPosition().y, animal->IsChildAnimal() ? 0.7f : 0, 0.001f) << animal->Name();

  stage.Run(8);
  EXPECT_TRUE(dock->IsOpen());
  // A touch starts the wait anew: the dock is still open 9 seconds after the release, more than 17
  // after it opened, and has closed 2 seconds later.
  Scroll(20);
  stage.Release();
  stage.Run(9);
  EXPECT_TRUE(dock->IsOpen());
  stage.Run(2);
  EXPECT_FALSE(dock->IsOpen());
  EXPECT_NEAR(camera->MainCamera->Owner().LocalPosition().y, 0, 0.001f);

  Toggle();  // opens the dock, which closes by itself after a while
  stage.Run(8);
  EXPECT_TRUE(dock->IsOpen());
  stage.Run(2);
  EXPECT_FALSE(dock->IsOpen());
}

TEST_F(DockTest, TheRowScrollsAndSpringsBack) {
  OpenWith({"Cat", "Bear", "Pig", "Cow", "Brollo"});
  Toggle();
  // How far the row can move to either side: five friends take 5 * 6 = 30 units, the view shows
  // 1280 / 72 = 17.78, and half of the difference is 6.11. A pull of -360 pixels is -5 units and
  // stays within this, so the row follows the finger exactly and remains there.
  const float room = (30 - 1280 / 72.0f) / 2;
  Scroll(-360);
  EXPECT_NEAR(Scrolled(), -5, 0.01f);
  stage.Release();
  stage.Run(1);
  EXPECT_NEAR(Scrolled(), -5, 0.01f);
  // Another -8.33 units would lead to -13.33 if the row moved freely. It must pass its end by more
  // than one unit but lag behind the finger.
  Scroll(-600);
  EXPECT_LT(Scrolled(), -room - 1);
  EXPECT_GT(Scrolled(), -13);  // beyond its end, the row is harder to pull
  stage.Release();
  stage.Run(1);
  EXPECT_NEAR(Scrolled(), -room, 0.01f);
  EXPECT_EQ(Target(), 0);  // the view of the place hasn't moved

  const auto record = std::dynamic_pointer_cast<DockData>(dock->GetSaveData());
  ASSERT_TRUE(record);
  EXPECT_NEAR(record->Position.x, -room, 0.01f);
}

TEST_F(DockTest, FriendsLeaveTheDockOnlyUpwards) {
  OpenWith({"Cat", "Bear", "Pig"});
  Toggle();
  const Names order = Row();
  auto* bear = row->AnimalList()[1];
  const Vec2 from = On(bear);
  stage.Press(from);
  // Goes 120 pixels sideways but only 10 up, so the row has to scroll and the bear must stay in
  // it.
  for (int i = 1; i <= 6; ++i) stage.MoveTo(from + Vec2{static_cast<float>(i) * 20, 10});
  EXPECT_FALSE(bear->Drag()->IsDragging());
  EXPECT_GT(Scrolled(), 0.5f);
  stage.Release();
  stage.Run(1);
  // Three friends take 18 units, just 0.22 more than the view, so the row may rest at most 0.11
  // from its middle.
  EXPECT_LT(Scrolled(), 0.2f);

  stage.Press(On(bear));
  stage.MoveTo(On(bear) + Vec2{0, 60});
  stage.MoveTo({640, 500});
  EXPECT_TRUE(bear->Drag()->IsDragging());
  stage.Run(0.6f);
  // The others close the gap while the bear is still held: two friends 6 units apart stand at -3
  // and 3.
  EXPECT_EQ(Places(), (std::vector<float>{-3, 3}));
  stage.Release();
  stage.Run(2);
  EXPECT_EQ(bear->HoldingArea()->Name(), "Floor");

  // The bear returns to his place between the others.
  stage.Press(On(bear));
  stage.MoveTo({840, 120});
  stage.Run(0.5f);
  stage.Release();
  stage.Run(1);
  EXPECT_EQ(bear->HoldingArea(), row);
  EXPECT_EQ(Row(), order);
  EXPECT_EQ(Places(), (std::vector<float>{-6, 0, 6}));
  EXPECT_NEAR(Scrolled(), 0, 0.2f);
  EXPECT_EQ(bear->CurrentState(), ObjectState::Active);
  EXPECT_FALSE(bear->Drag()->settings.autoStartStop);
}

TEST_F(DockTest, EachCategoryHasItsFavouritesInTheMiddle) {
  Open();
  auto* shelf = stage.AddJson(R"({"name": "Shelf", "BoxCollider2D": {}, "AnimalDockAreaWithCategory": {}})")->Get<AnimalDockAreaWithCategory>();
  shelf->Initialize();
  int uses = 11;
  for (auto* name : {"Cat", "Bear", "HumanChild01", "Human01", "Pig"}) {
    auto* animal = Make(name);
    ASSERT_TRUE(shelf->ForceTriggerAction(animal));
    // The uses are 9, 7, 5, 3 and 1 in the order of the names. The most used friend, Cat, belongs
    // in the middle, and the next ones go right and left of him in turn: Bear right, HumanChild01
    // left, Human01 right, Pig left.
    animal->SetCurrentUsage(uses -= 2);
  }
  auto names = [&] {
    Names names;
    for (auto* animal : shelf->AnimalList()) names.push_back(animal->Name());
    return names;
  };
  shelf->ChangeCategory(AnimalCategory::All);
  EXPECT_EQ(names(), (Names{"Pig", "HumanChild01", "Cat", "Bear", "Human01"}));
  shelf->ChangeCategory(AnimalCategory::AnimalAdult);
  EXPECT_EQ(names(), (Names{"Pig", "Cat", "Bear"}));
  int finished = 0;
  // The callback must come after the movement, and once for the whole shelf rather than once for
  // each friend.
  shelf->MoveAnimals([&] { ++finished; }, true);
  EXPECT_EQ(finished, 0);
  stage.Run(0.5f);
  EXPECT_EQ(finished, 1);
  // Friends outside the category still belong to the shelf and are only hidden, so they can return
  // when the category changes.
  for (auto* object : shelf->PossessedObjects())
    EXPECT_EQ(object->CurrentState() == ObjectState::InActiveAndHiding, object->Name().starts_with("Human")) << object->Name();
}

TEST_F(DockTest, TheDockOpensWithAFriendInTheMiddle) {
  OpenWith({"Cat", "Bear", "Pig", "Cow", "Brollo"});
  // Each round removes one friend, which also ends the loop. An even number has nobody at the
  // row's middle, for example two at -3 and 3, so the dock must shift the row when it opens. The
  // small scroll moves it away again before the next round.
  while (!row->AnimalList().empty()) {
    Toggle();
    const auto friends = row->AnimalList();
    EXPECT_TRUE(std::ranges::any_of(friends, [&](auto* one) { return std::abs(one->Position().x - camera->Position().x) < 0.01f; }))
        << friends.size();
    Scroll(20);
    stage.Release();
    Toggle();
    row->InterruptAction(friends.front());
  }
}

TEST_F(DockTest, ButtonsFilterTheFriendsByCategory) {
  OpenWith({"Cat", "HumanChild01", "Human01", "ChildPig"});
  VeskGameSettings::EnableAnimalCategoryButton = true;
  const auto button = [](const char* name) { return Scenes::FindObject("Categories")->Find(name)->Find("Button"); };
  Toggle();
  stage.Tap(stage.ScreenPoint(button("ShowChildren")->Position()));
  stage.Run(0.5f);
  Names children = Row();
  // Only the choice of friends matters here, not their order in the row.
  std::ranges::sort(children);
  EXPECT_EQ(children, (Names{"ChildPig", "HumanChild01"}));
  EXPECT_NEAR(button("ShowChildren")->LocalScale().x, 1.25f, 0.01f);
  EXPECT_NEAR(button("ShowAll")->LocalScale().x, 1, 0.01f);
  // Closing and opening the dock again drops the chosen category.
  Toggle();
  Toggle();
  EXPECT_EQ(Row().size(), 4u);  // all friends are shown again
}

TEST_F(DockTest, HiddenFriendsTakeNoRoomInTheDock) {
  OpenWith({"Cat", "Monster01", "Pig"});
  // The same places as for two friends, although the row holds three.
  EXPECT_EQ(Places(), (std::vector<float>{-3, 3}));
  Toggle();
  for (auto* object : row->PossessedObjects())
    if (object->Name() == "Monster01") EXPECT_EQ(object->Owner().LocalPosition(), AnimalDockArea::ANIMAL_HIDE_POSITION);
}

TEST_F(DockTest, NarrowScreensShowSeveralFriends) {
  // Must be set before the place opens, so that the dock is laid out for the narrow screen.
  stage.Device().screen = {540, 1170};
  OpenWith(Names(40, "Cat"));
  Toggle();
  const float width = camera->MainCamera->View().width;
  // `part` is a share of the screen's width, and a positive one pulls to the right: 0.1 goes from
  // x = 243 to 297, which is 54 of 540 pixels.
  const auto pull = [&](float part) {
    stage.Drag({270 - part * 270, 60}, {270 + part * 270, 70}, 0.4f);
    stage.Run(1);
  };
  const auto faces = [&] {
    const auto friends = row->AnimalList();
    return std::ranges::count_if(friends, [&](auto* one) { return std::abs(one->Position().x - camera->Position().x) < width / 2; });
  };
  EXPECT_EQ(faces(), 3);
  EXPECT_LE(row->Spacing() * 2.5f, width + 0.01f);
  float before = Scrolled();
  for (const float part : {0.1f, 0.15f, -0.15f, 0.4f}) {  // a pull by a tenth of the screen's width doesn't reach the next friend
    pull(part);
    // After the release the row rests exactly one friend further in the direction of the pull, for
    // 0.15 as well as for 0.4, or returns to where it was.
    EXPECT_NEAR(Scrolled() - before, part == 0.1f ? 0 : std::copysign(row->Spacing(), part), 0.01f) << part;
    before = Scrolled();
  }
  Toggle();
  Toggle();
  // Long pulls to the left have to reach the row's end, where the last friend stands at least 0.4
  // units inside the view's right edge and three friends still fill the view.
  for (int pulls = 0; pulls < 6; ++pulls) pull(-0.65f);
  EXPECT_LT(row->AnimalList().back()->Position().x, camera->Position().x + width / 2 - 0.4f);
  EXPECT_EQ(faces(), 3);
}

TEST_F(DockTest, TheDocksHouseOpensAndTakesFriends) {
  OpenWith({"Cat", "Bear", "Pig", "Cow", "Brollo"});
  // Pulls the dock's house itself instead of tapping it. Only the upward or downward part counts:
  // a sideways pull leaves the dock closed, and 10 pixels to the side don't disturb the others.
  const auto pull = [&](Vec2 way) {
    const Vec2 house = stage.ScreenPoint(dock->DockButton()->Position() + Vec3(0, 0.6f));
    stage.Drag(house, house + way);
    stage.Run(1);
    return dock->IsOpen();
  };
  EXPECT_FALSE(pull({200, 0}));
  EXPECT_TRUE(pull({10, 200}));
  EXPECT_FALSE(pull({10, -150}));
  EXPECT_EQ(Target(), 0);

  auto* guest = Make("Human01");
  guest->Owner().SetPosition(Vec2{-5, -3.5f});
  guest->SetDragCamera(Camera::Main());
  ASSERT_TRUE(Scenes::FindObject("Floor")->Get<ActionAreaAttach>()->ForceTriggerAction(guest));
  float flattest = 1;  // smallest height of the house so far, as a share of its usual height
  const auto carry = [&](float x) {
    stage.Press(stage.ScreenPoint(guest->Position() + Vec3(0, 2.2f)));
    stage.MoveTo({x, 40});
    stage.Run(0.5f);
    stage.Release();
    // Looks every 0.05 seconds for 1.5 seconds, because the house is flattened only briefly and
    // has its usual height again later.
    for (int i = 0; i < 30; ++i) {
      stage.Run(0.05f);
      flattest = std::min(flattest, dock->DockButton()->Owner().LocalScale().y);
    }
  };
  // 260 pixels right of the screen's middle, which misses the house; 640 below hits it.
  carry(900);
  EXPECT_EQ(guest->HoldingArea()->Name(), "Floor");  // dropped beside the dock's button
  carry(640);
  EXPECT_EQ(guest->HoldingArea(), row);
  // Once in the row, she must have her full size.
  EXPECT_EQ(guest->Owner().LocalScale().x, 1);
  EXPECT_LT(flattest, 0.9f);  // the house gulps when she is inside
  Toggle();
  EXPECT_NEAR(guest->Position().x, camera->Position().x, 0.01f);  // she is in the middle of the view
}

}  // namespace
}  // namespace QX::Vesk::Core
