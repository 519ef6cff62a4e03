/*
 * Plays the title scene's intro, in which the camera moves down and friends come out of a door
 * before the play button works. Begin restarts the game and loads the title, then the tests let
 * time pass, tap, or load the title again. The same final layout is expected whether the intro
 * ends by itself, is skipped or isn't repeated. The last test moves one figure through its poses
 * and measures its limbs.
 */
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Prelude.h"
#include "game/content/Quorra/Title/StartSceneAnimal.h"
#include "game/content/Quorra/Title/StartSceneAnimalLimpManager.h"
#include "game/content/Quorra/Title/StartSceneAnimalVisual.h"
#include "game/content/Quorra/Title/StartSceneIntro.h"
#include "game/core/scenes/VeskPlayerPrefsHelper.h"
#include "../../../core/scenes/PlaceTest.h"

namespace QX::Vesk::Quorra {
namespace {

using State = StartSceneIntro::IntroState;

struct QuorraTitleTest : PlaceTest {
  void Begin(bool veryFirst = false) {
    Restart();
    VeskGameName::SelectEdition("Quorra");
    // The edition and this flag are set before the scene loads, so they are already there when the
    // title starts.
    VeskPlayerPrefsHelper::Instance().SaveFirstRunEver(veryFirst);
    Scenes::Load("VeskGlobalStart");
    ASSERT_TRUE(stage.RunUntil([] { return Here() == "start"; }));
  }
  static SceneObject* Object(const char* name) { return Scenes::FindObject(name, Inactive::Include); }
  static StartSceneIntro& Intro() { return *Object("/Title/Title")->Get<StartSceneIntro>(); }
  static StartSceneAnimal& Friend(const char* name) { return *Object(name)->Get<StartSceneAnimal>(); }
  static bool CanPlay() { return Object("PlayButton")->Get<Collider2D>()->Enabled(); }
  static bool IsWhite() { return Object("Flash")->Get<Renderer>()->Enabled(); }
  static std::string DoorPicture() { return Object("Door")->Get<PictureRenderer>()->picture->Name(); }
  static void ExpectAllInPlace() {
    EXPECT_EQ(Intro().State(), State::Finished);
    EXPECT_NEAR(Object("Camera")->Position().y, 0, 0.01f);
    EXPECT_NEAR(Object("Brollo")->Position().x, -4.6f, 0.01f);
    EXPECT_NEAR(Object("Grumbo")->Position().x, 4.7f, 0.01f);
    // Only the end of the name is compared, so the folder of the picture doesn't matter.
    EXPECT_TRUE(DoorPicture().ends_with("Door0")) << DoorPicture();
  }
};

TEST_F(QuorraTitleTest, FriendsComeOutOfTheDoorThenThePlayButtonWorks) {
  Begin(true);
  // The door must reach this picture within 5 seconds, and the play button must still be locked
  // while the friends come out.
  EXPECT_TRUE(stage.RunUntil([] { return DoorPicture().ends_with("Door9"); }, 5));
  EXPECT_EQ(Intro().State(), State::AnimatingAnimal);
  EXPECT_FALSE(CanPlay());
  EXPECT_TRUE(stage.RunUntil(&CanPlay, 5));
  stage.Run(1);
  ExpectAllInPlace();
  EXPECT_FALSE(IsWhite());
}

TEST_F(QuorraTitleTest, ATapSkipsTheIntroBehindAFlash) {
  for (const float seconds : {0.5f, 3.6f}) {  // while the camera moves down, and while the door is open
    SCOPED_TRACE(seconds);
    Begin();
    stage.Run(seconds);
    stage.Tap({600, 700});
    // No time passes between the tap and this check, so the skip must put everything in place at
    // once. The button stays locked until the flash is over.
    ExpectAllInPlace();
    EXPECT_TRUE(IsWhite());
    EXPECT_FALSE(CanPlay());
    stage.Run(1.1f);
    EXPECT_FALSE(IsWhite());
    EXPECT_TRUE(CanPlay());
    // Any step of the skipped intro that still ran would have time here to move a figure, the
    // camera or the door again.
    stage.Run(6);
    ExpectAllInPlace();
  }
}

TEST_F(QuorraTitleTest, TheIntroIsntRepeatedWhenTheTitleReturns) {
  Begin();
  // The title is loaded again without a restart, and everything must be in place on arrival with
  // no flash.
  VeskLoader::LoadStartScene();
  Arrive();
  ExpectAllInPlace();
  EXPECT_TRUE(CanPlay());
  EXPECT_FALSE(IsWhite());
}

TEST_F(QuorraTitleTest, FiguresHoldOnePoseAtATime) {
  Begin();
  auto& girl = Friend("Girl");
  auto& limbs = *girl.limpManager;
  EXPECT_FLOAT_EQ(limbs.body->LocalScale().x, 0.6f);
  EXPECT_FLOAT_EQ(limbs.head->LocalPosition().y, 2.95f);
  const float hanging = limbs.handLeft->LocalAngle();

  girl.WaveLeft();
  stage.Run(0.2f);
  EXPECT_NEAR(limbs.handRight->LocalAngle(), 150, 1);
  EXPECT_NEAR(limbs.handLeft->LocalAngle(), 332, 1);
  girl.WaveRight();
  stage.Run(0.2f);
  // The two waves mirror each other: an angle a on one hand becomes 180 - a on the other. So 150
  // gives 30, and 332 gives -152, which is 208.
  EXPECT_NEAR(limbs.handLeft->LocalAngle(), 30, 1);
  EXPECT_NEAR(limbs.handRight->LocalAngle(), 208, 1);
  girl.Jump();
  stage.Run(0.35f);
  EXPECT_NEAR(limbs.body->LocalPosition().y, 2, 0.1f);
  // Walk cuts off the jump while the body is about 2 units up, and Stand cuts off the walk. The
  // body must still come down to 0 and the hand return to its resting angle, which fails if an
  // earlier movement goes on.
  girl.Walk();
  stage.Run(0.13f);
  girl.Stand();
  stage.Run(0.25f);
  EXPECT_NEAR(limbs.handLeft->LocalAngle(), hanging, 0.1f);
  EXPECT_NEAR(limbs.body->LocalPosition().y, 0, 0.001f);

  const auto hair = girl.Visual()->hairFront->picture;
  // A hair type without a picture must leave the present hair as it is.
  girl.Visual()->SetHair(static_cast<AnimalHairType>(9999));
  EXPECT_EQ(girl.Visual()->hairFront->picture, hair);
  girl.SetSortingLayerAndRelativeSortingOrder(99, 5);
  // Layer 99 is beyond the last one, so the figure gets the highest layer that exists, Count() -
  // 1.
  EXPECT_EQ(girl.Get<SortingGroup>()->sortingLayer.value, SortingLayers::Count() - 1);
  girl.ApplyDefaultSortingSettings();
  EXPECT_EQ(girl.Get<SortingGroup>()->sortingLayer.value, SortingLayers::Find("Range_01"));
}

}  // namespace
}  // namespace QX::Vesk::Quorra
