// Tests that pools, ladders, slides and beds take friends where the picture suggests.
#include "FingerTest.h"
#include "engine/platform/FakePlatform.h"

namespace QX::Vesk::Core {
namespace {

struct WaysTest : FingerTest {};

TEST_F(WaysTest, DroppedFriendsUseSlidesPoolsAndBeds) {
  struct Case {
    int place;
    Vec2 face;           ///< its position when the friend is dropped
    const char* holder;  ///< end of the path of the area where the friend arrives
  };
  for (auto& c : std::initializer_list<Case>{
           {ShoppingCentre, {29.4f, 4}, "Fountain/Left"},
           {ShoppingCentre, {33.4f, 4}, "Fountain/Right"},
           {FairytaleRide, {40.1f, 8.4f}, "Beanstalk/LeafLeft"},
           {FairytaleRide, {42.7f, 6.6f}, "Beanstalk/LeafRight"},
           {PlayGround, {48, 5.3f}, "TreeHouse/Deck"},
           {PlayGround, {48, 3.4f}, "TreeHouse/Deck"},
           {PlayGround, {53.8f, 5}, "BallPool/Balls"},
           {PlayGround, {35.3f, 3.8f}, "BigDinosaur/Belly"},
           {Beach, {40, 3.6f}, "OtherSeaWaterArea"},
           {Beach, {43, 4}, "OtherSeaWaterArea"},
           {Ship, {27.9f, 2.3f}, "Bunk/Sleep"},
           {House2, {9.9f, 6}, "/House2/Downstairs"}}) {
    Visit(c.place);
    auto* friend_ = InReach<Animal>().front();
    PutFriend(*friend_, c.face);
    stage.Run(4);
    auto* holder = friend_->HoldingArea();
    EXPECT_TRUE(holder && holder->Path().ends_with(c.holder)) << c.holder << " should hold the friend, but he is in " << (holder ? holder->Path() : "no area");
  }
}

/// A friend from one storey is dropped on the upper or lower part of the ladder. She must arrive on the other storey.
TEST_F(WaysTest, ALadderLeadsOnlyToTheOtherStorey) {
  struct Case {
    const char *who, *holder;
    float face;  ///< its height when the friend is dropped
  };
  for (auto& c : std::initializer_list<Case>{{"/ClothesStore/Upstairs/Armchair/Seat/Animal", "/ClothesStore/Downstairs", 7.6f},
                                             {"/ClothesStore/Upstairs/Armchair/Seat/Animal", "/ClothesStore/Downstairs", 5},
                                             {"/ClothesStore/Downstairs/Animal", "/ClothesStore/Upstairs", 5},
                                             {"/ClothesStore/Downstairs/Animal", "/ClothesStore/Upstairs", 7.6f}}) {
    Visit(ClothesStore);
    auto* friend_ = Thing(c.who);
    PutFriend(*friend_->AsAnimal(), {9.9f, c.face});
    stage.Run(2);
    auto* holder = friend_->HoldingArea();
    EXPECT_EQ(holder ? holder->Path() : "", c.holder) << c.who << " at " << c.face;
  }
}

/// The girl's feet are slightly below the floor when the finger lets her go.
TEST_F(WaysTest, AFriendPutDownInFrontOfStairsStaysThere) {
  Visit(House1);
  auto* girl = Thing("/House1/Downstairs/Animal:2")->AsAnimal();
  PutFriend(*girl, {43.4f, girl->FacePosition().y - 0.3f});
  stage.Run(2);
  EXPECT_EQ(girl->HoldingArea() ? girl->HoldingArea()->Path() : "", "/House1/Downstairs");
}

TEST_F(WaysTest, TheViewMovesUpstairsWithAHeldFriend) {
  std::string failure;
  Visit(House2);
  EXPECT_TRUE(stage.RunScript("look world:25,5.6\nwait 0.5\npress friend:Bear\nwait 0.2\nmove 36%,60% in 0.5\nmove 36%,93% in 0.5\nwait 3\n"
                              "expect /House2/CameraRig near 25,16.8 within 0.5\nrelease", &failure)) << failure;
}

/// The finger holds a friend on the stairs, near the side of the view. The view must not scroll on and leave the stairs behind.
TEST_F(WaysTest, StairsNearTheViewsSideTakeHeldFriends) {
  struct Case {
    Vec2 screen;
    float view;         ///< x of the view's middle at the start
    const char* after;  ///< script commands after the finger has touched the friend
  };
  const char *low = "move world:31,9.3 in 0.5\nwait 2\nrelease\nwait 2", *high = "move world:31,10.5 in 0.5\nwait 2.5\nrelease\nwait 1";
  for (auto& c : std::initializer_list<Case>{{{1170, 540}, 30, low}, {{1170, 540}, 30, high}, {{960, 720}, 26, low}, {{960, 720}, 30, high}, {{540, 1170}, 29.2f, low}}) {
    stage.Device().screen = c.screen;
    Visit(House2);
    std::string failure;
    EXPECT_TRUE(stage.RunScript("look world:" + std::to_string(c.view) + ",5.6\nwait 0.5\npress world:29.1,8.6\n" + c.after, &failure)) << failure;
    EXPECT_NEAR(Camera::Main()->Position().y, 16.8f, 0.2f) << c.screen.x << " " << c.after;
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
