/*
 * Tries out the school's things in two settings. The pen, the exam sheet and the globe are made
 * one by one on a test floor, where hovering, wrapping and save data can be checked closely. The
 * satchel, the sounding squares and the butterfly need the whole school, so those tests load the
 * place and move things with drops, fingers or scripts.
 */
#include "../../HomeTest.h"
#include "../../core/world/CharacterTest.h"
#include "common/sound/SoundPlayer.h"
#include "game/content/Ostrel/School/SaveRecords.h"
#include "game/content/Ostrel/School/SchoolThings.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Ostrel {
namespace {

using namespace Core;

struct SchoolThingsTest : CharacterTest {
  void SetUp() override { Open(); }
  // Makes a thing and puts it on the floor at `x`. It uses `EXPECT_TRUE` because gtest's
  // `ASSERT_TRUE` can't be used in a function that returns a value.
  template <class T> T* Lay(const char* name, float x) {
    auto* thing = Make<T>(std::string("GameItems/Ostrel/School/") + name, {x, -4});
    EXPECT_TRUE(floor->ForceTriggerAction(thing));
    return thing;
  }
  // Holds the pen over the thing and then takes it away again, so that each call is a new visit.
  // `pen` must be set before.
  void HoldPenOver(const ItemDraggable* thing) {
    Carry(pen, thing->Position().XY() + Vec2{0, 0.5f});
    Carry(pen, {6, -3.5f});
  }
  // Returns the picture's address. Two sheets count as showing the same page when they share one
  // picture object.
  static const Picture* Page(const SchoolExamPaper* paper) { return paper->Owner().Get<PictureRenderer>()->picture.get(); }
  SchoolPenItem* pen = nullptr;
};

TEST_F(SchoolThingsTest, APenFillsInASheetOnce) {
  auto* paper = Lay<SchoolExamPaper>("ExamPaper", 0);
  pen = Lay<SchoolPenItem>("BluePencil", 5);
  const auto* blank = Page(paper);

  pen->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  // The hovering is reported straight to the sheet's areas, so that only the wrapping can keep the
  // pen from writing.
  for (auto& area : paper->ownedAreas) area->OnItemHovering(pen);
  EXPECT_EQ(paper->PaperIndex(), SchoolExamPaper::Blank) << "a wrapped pen doesn't write";
  pen->EffectManager()->UnWrapItem(false);
  stage.Run(1);

  stage.Press(At(pen->Position().XY() + Vec2{0, 0.2f}));
  Pass({5, -3.8f}, {2, -3.5f});
  // This stretch leads right across the sheet at x = 0 without a stop.
  Pass({2, -3.5f}, {-2, -3.5f});
  EXPECT_EQ(paper->PaperIndex(), SchoolExamPaper::Blank) << "a pen that only passes doesn't write";
  Pass({-2, -3.5f}, {6, -3});
  stage.Release();
  stage.Run(1);

  HoldPenOver(paper);
  const int written = paper->PaperIndex();
  EXPECT_NE(written, SchoolExamPaper::Blank);
  EXPECT_NE(Page(paper), blank);
  // Five more visits must not change the page that was written first.
  for (int i = 0; i < 5; ++i) HoldPenOver(paper);
  EXPECT_EQ(paper->PaperIndex(), written);

  const auto record = std::dynamic_pointer_cast<ExamPaperSaveData>(paper->GetSaveData());
  ASSERT_TRUE(record);
  auto* other = Lay<SchoolExamPaper>("ExamPaper", 2);
  other->ApplySaveData(record);
  // The second sheet gets its page from the record alone. `Reset` must then bring back the blank
  // one.
  EXPECT_EQ(Page(other), Page(paper));
  other->Reset();
  EXPECT_EQ(Page(other), blank);

  // If a save contains an unknown page, the sheet is blank.
  record->paperIndex = 99;
  other->ApplySaveData(record);
  EXPECT_EQ(Page(other), blank);
  EXPECT_EQ(other->PaperIndex(), SchoolExamPaper::Blank);
  // The unknown page must leave exactly one line in the log.
  EXPECT_EQ(stage.TakeLog().size(), 1u);
}

TEST_F(SchoolThingsTest, EachTouchSpinsTheGlobeOnce) {
  auto* globe = Lay<SchoolWorldGlobe>("SchoolWorldGlobe", 0);
  auto* spin = globe->Owner().Get<OstrelSVGAnimator>();
  const auto touch = [&] { stage.Tap(stage.ScreenPoint(globe->Position() + Vec3{0, 0.5f, 0})); };
  touch();
  EXPECT_TRUE(spin->IsPlaying());
  stage.Run(0.5f);
  const float progress = spin->progress;
  EXPECT_GT(progress, 0);
  touch();
  // A restart would set the progress back below the value read before the second touch.
  EXPECT_GE(spin->progress, progress) << "a second touch doesn't restart the globe";
  EXPECT_TRUE(stage.RunUntil([&] { return !spin->IsPlaying(); }, 5));

  globe->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  stage.Press(stage.ScreenPoint(globe->Position() + Vec3{0, 0.5f, 0}));
  EXPECT_FALSE(spin->IsPlaying());
  stage.Release();
}

struct SchoolTest : HomeTest {};

TEST_F(SchoolTest, ASatchelOnADeskDoesntHideThePupilsFace) {
  Go(School);
  auto* satchel = Thing("SchoolBag09");
  const auto* pupil = Thing("/School/Floor/Desk1/Seat/Animal")->AsAnimal();
  for (const float beside : {0.0f, -0.3f, 0.4f}) {
    Drop(satchel, {pupil->FacePosition().x + beside, 2.7f});
    EXPECT_EQ(Holder("SchoolBag09"), "/School/Floor/Desk1/Top");
    // The satchel must keep more than 0.7 away on either side of the face. Dropped 0.4 to the
    // right, for example, it has to move at least another 0.3.
    EXPECT_GT(std::abs(satchel->Position().x - pupil->FacePosition().x), 0.7f) << beside;
  }
  // While the seat is empty, the satchel stays where it was put. It moves aside when a friend sits down.
  auto* seat = pupil->HoldingArea();
  // The face's place is noted while the pupil still sits there, because the next line moves the
  // pupil away.
  const float face = pupil->FacePosition().x;
  Drop(Thing("/School/Floor/Desk1/Seat/Animal"), {50, 1});
  Drop(satchel, {face + 0.2f, 2.7f});
  EXPECT_NEAR(satchel->Position().x, face + 0.2f, 0.1f);
  // `pupil` was fetched for reading only, but the seat needs a friend that it can change, hence
  // the cast.
  ASSERT_TRUE(seat->TriggerAction(const_cast<Animal*>(pupil), true));
  stage.Run(2);
  EXPECT_GT(std::abs(satchel->Position().x - face), 0.7f);
}

TEST_F(SchoolTest, EachSquareSoundsOnceWhenAFriendHopsOntoIt) {
  Go(School);
  Drop(Thing("/School/Floor/Animal"), {50, 0.6f});
  const auto sounds = [] { return PlaceSounds::Player()->IsSoundPlaying("StarKey"); };
  ASSERT_TRUE(stage.RunScript("look world:50,6\nwait 0.5"));
  // The screen point is worked out from the camera at each call, so it stays right if the view has
  // moved.
  const auto at = [](Vec2 world) { return LocalSceneManager::Instance()->cameraController->MainCamera->WorldToScreen(Vec3(world)).XY(); };
  // Moves the first finger and tells whether a square sounds shortly afterwards. The wait is short
  // so that the sound is still playing when it is checked.
  const auto hop = [&](Vec2 to) {
    stage.MoveTo(at(to));
    stage.Run(0.1f);
    return sounds();
  };
  stage.Press(at({46.2f, 2.2f}));  // picks up a friend by the face
  stage.MoveTo(at({46.6f, 3}));
  EXPECT_FALSE(hop({53, 4.5f})) << "the friend is still in the air";
  EXPECT_TRUE(hop({53, 2.4f}));
  // The pause lets the sound of the hop end. If something plays now, it was started again by the
  // friend standing there.
  stage.Run(3);
  EXPECT_FALSE(sounds()) << "a friend who stands on a square makes no sound";
  EXPECT_TRUE(hop({54, 2.4f})) << "the next square sounds, too";
  // The last argument picks a second finger. The first one keeps its friend, and its next hop must
  // still sound.
  stage.Press(at({50, 2.6f}), 1);
  stage.MoveTo(at({49, 4}), 1);
  stage.Run(3);
  EXPECT_TRUE(hop({53, 2.4f})) << "another finger carries another friend";
  stage.Release();
}

TEST_F(SchoolTest, APotOfPaintColoursTheButterflyForGood) {
  const auto colour = [](const char* part) { return Scenes::FindObject(std::string("/School/Floor/Butterfly/") + part)->Get<Renderer>()->color; };
  Go(School);
  std::string failure;
  EXPECT_TRUE(stage.RunScript("drag 5%,3% to 95%,3% in 1\nwait 1\ndrag 5%,3% to 95%,3% in 1\nwait 1\n"
                              "press Cuvette4\nmove world:6.2,5.8 in 0.5\nwait 0.5\nmove world:10.6,3.4 in 0.5\nrelease\nwait 1", &failure)) << failure;
  EXPECT_EQ(colour("Right/Lower"), colour("Blue"));
  // The paint must colour only the wing it was brought to. This also shows that the parts didn't
  // all have the same colour from the start.
  EXPECT_NE(colour("Left/Lower"), colour("Blue"));
  Go(Street);
  Restart();
  Go(School);
  EXPECT_EQ(colour("Right/Lower"), colour("Blue"));
}

}  // namespace
}  // namespace QX::Vesk::Ostrel
