/*
 * Checks small behaviours that move, turn, align or report on an object, along with a few helpers
 * for clips, requests and ids. Each test gets a fresh Stage, puts a component on an object,
 * advances the time by steps or seconds and compares the result with numbers worked out by hand.
 * Tolerances allow for time passing in whole steps.
 */
#include <gtest/gtest.h>

#include "common/Module.h"
#include "common/behaviours/AnimationHelper.h"
#include "common/behaviours/AspectRatioHelper.h"
#include "common/behaviours/ColliderEventListener.h"
#include "common/behaviours/ConstantHover.h"
#include "common/behaviours/ConstantRotate.h"
#include "common/behaviours/ExtendedWWW.h"
#include "common/behaviours/GUIDGenerator.h"
#include "common/behaviours/KeepInSquareArea.h"
#include "common/behaviours/ScreenAlign.h"
#include "engine/drawing/Animation.h"
#include "engine/drawing/Camera.h"
#include "engine/play/Stage.h"

namespace QXCommon {
namespace {

struct BehavioursTest : testing::Test {
  Stage stage;
};

TEST_F(BehavioursTest, ThingsStayInTheirBox) {
  auto* box = stage.Add("Thing", {5, -3, 4})->Add<KeepInSquareArea>();
  box->size = {2, 2, 0};
  stage.Step();
  // A size of 2 allows 1 to each side of the origin, so 5 becomes 1 and -3 becomes -1. The depth
  // has size 0 and is pulled to 0.
  EXPECT_EQ(box->Position(), Vec3(1, -1, 0));
}

TEST_F(BehavioursTest, ThingsAlignWithTheScreen) {
  Camera* camera = stage.AddCamera();  // the view is 17.8 units wide
  auto align = [&](ScreenAlign::Mode mode, float part, float x) {
    auto* thing = stage.Add("Thing", {x, 2})->Add<ScreenAlign>();
    thing->cameraToAlignTo = camera;
    thing->mode = mode;
    thing->distanceFromLeftEdge = part;
    thing->Align();
    // Align works once and then switches its component off. The height of 2 must survive, as only
    // x is aligned.
    EXPECT_FALSE(thing->Enabled());
    EXPECT_FLOAT_EQ(thing->Position().y, 2);
    return thing->Position().x;
  };
  // The camera sees 5 units up and down, so half the width is 5 * 1280 / 720, about 8.89.
  const float half = 5 * 1280 / 720.0f;
  EXPECT_NEAR(align(ScreenAlign::Mode::DistanceToEdgeBased, 0, 3), -half, 0.001f);
  EXPECT_NEAR(align(ScreenAlign::Mode::DistanceToEdgeBased, 0.5f, 3), 0, 0.001f);
  // An object at a 4:3 view's edge, x = 20 / 3, moves to this 16:9 view's edge.
  EXPECT_NEAR(align(ScreenAlign::Mode::RelativeToScreenSizeBased, 0, 20 / 3.0f), half, 0.001f);
}

TEST_F(BehavioursTest, ThingsCanHoverAndSpin) {
  auto* hover = stage.Add("Balloon", {1, 2})->Add<ConstantHover>();
  auto* spin = stage.Add("Wheel")->Add<ConstantRotate>();
  spin->speed = 90;
  stage.Run(0.25f);
  // After a quarter of a second the balloon is at its highest point, 0.3 above its start.
  EXPECT_NEAR(hover->Position().y, 2.3f, 0.01f);
  hover->Toggle(false);
  stage.Run(0.75f);
  EXPECT_NEAR(hover->Position().y, 2.3f, 0.01f);
  // The wheel turned during both runs, 0.25 + 0.75 = 1 second at 90 degrees a second.
  EXPECT_NEAR(spin->Owner().Angle(), 90, 2);
  spin->Owner().SetLocalRotation({0, 0, 0.7f, 0.72f});  // not normalised, as after many rounding errors
  stage.Step();
  const Quaternion turn = spin->Owner().LocalRotation();
  // The length must be 1 again after one step. The squares set above add up to 0.49 + 0.5184 =
  // 1.0084.
  EXPECT_NEAR(turn.z * turn.z + turn.w * turn.w, 1, 1e-5f);
  hover->Toggle(true);
  stage.Run(0.5f);
  // The hover goes on from where it was stopped: half a second after the highest point it is at
  // the lowest, 0.3 below the start. If the pause had counted, the balloon would be elsewhere.
  EXPECT_NEAR(hover->Position().y, 1.7f, 0.02f);
}

TEST_F(BehavioursTest, AspectRatiosAreReadUntilOneHasNoSeparator) {
  auto* helper = stage.AddCamera()->Owner().Add<AspectRatioHelper>();
  helper->Resolutions = {"16x9", "wide x 3", "4:3", "none", "1x1"};
  helper->ReadData();
  // "wide x 3" has a separator but no number for its width and is left out, while reading goes on.
  // "none" ends the reading, so "1x1" is never reached.
  ASSERT_EQ(helper->Data().size(), 2u);
  // The second entry is 4:3, whose half width is 5 * 4 / 3, about 6.67.
  EXPECT_NEAR(helper->Data()[1].rt.x, 20 / 3.0f, 0.01f);
  EXPECT_EQ(stage.TakeLog().size(), 1u);
}

TEST_F(BehavioursTest, ContactsAreReported) {
  auto* listener = stage.Add("Thing")->Add<ColliderEventListener>();
  listener->Owner().Add<SphereCollider3D>();
  listener->Owner().Add<Body3D>()->isKinematic = true;
  auto* zone = stage.Add("Zone", {5, 0})->Add<SphereCollider3D>();
  // The zone is a trigger, so touching it must be reported as entering and leaving, never as a
  // collision. The listener starts 5 units away, outside the zone.
  zone->isTrigger = true;
  struct Diary {
    int entered = 0, left = 0, bumped = 0;
    void Enter(Collider3D*) { ++entered; }
    void Leave(Collider3D*) { ++left; }
    void Bump(Collision3D) { ++bumped; }
  } diary;
  listener->OnTriggerEnterEvent.Add(&diary, &Diary::Enter);
  listener->OnTriggerExitEvent.Add(&diary, &Diary::Leave);
  listener->OnCollisionEnterEvent.Add(&diary, &Diary::Bump);
  listener->Owner().SetPosition(Vec3(5, 0));
  stage.Step(3);
  EXPECT_EQ(diary.entered, 1);
  listener->Owner().SetPosition(Vec3(0, 0));
  stage.Step(2);
  EXPECT_EQ(diary.left, 1);
  EXPECT_EQ(diary.bumped, 0);
}

TEST_F(BehavioursTest, AnyMomentOfAClipCanBeShown) {
  auto clip = std::make_shared<AnimationClip>();
  clip->length = 2;
  clip->tracks.push_back({"", AnimatedValue::X, Curve::Line(0, 1)});
  auto* player = stage.Add("Door")->Add<ClipPlayer>();
  player->AddClip(clip, "Open");
  AnimationHelper::SetToPercentage(*player, 0.25f);
  // A quarter of the 2-second clip is the moment 0.5 s, where the line has the value 0.5.
  EXPECT_NEAR(player->Position().x, 0.5f, 0.001f);
  stage.Run(0.5f);
  // Showing a moment must not start the clip: half a second later the door hasn't moved.
  EXPECT_NEAR(player->Position().x, 0.5f, 0.001f);
  AnimationHelper::SetToPercentageAndPlay(*player, 0, 2);
  stage.Run(0.25f);
  // At double speed, 0.25 s of the game covers 0.5 s of the clip.
  EXPECT_NEAR(player->Position().x, 0.5f, 0.04f);
}

TEST_F(BehavioursTest, RequestsFailIfTheServerNeverAnswers) {
  ExtendedWWW request("http://192.0.2.1/");  // an address that never responds
  request.maxRetries = 1;
  // The limit of 1000 steps keeps the test from hanging if the request never finishes.
  int steps = 1;
  while (!request.isDone() && steps < 1000) ++steps, stage.Step();
  EXPECT_FALSE(request.Error().empty());
  // One retry makes two attempts of at most 181 steps each. The 1 is the value at which steps
  // starts, which gives 363.
  EXPECT_LE(steps, 2 * 181 + 1);
}

TEST_F(BehavioursTest, UniqueIdsHaveThreeHexadecimalParts) {
  const std::string id = GUIDGenerator::GetUniqueID();
  EXPECT_EQ(std::ranges::count(id, '-'), 2) << id;
  EXPECT_EQ(id.find_first_not_of("0123456789ABCDEF-"), std::string::npos) << id;
}

}  // namespace
}  // namespace QXCommon
