/*
 * Tests the furnishings of the playground: eggs, the jigsaw, the slide into the ball pool, the
 * racetrack, the chime and the tent. Each test reaches its objects by their path below the floor
 * or by name, triggers an area or a button, and lets the stage run to chosen moments of the
 * movement. Where a state has to outlast a visit, the test leaves for the shopping centre and
 * comes back. Pointers are then fetched again.
 */
#include "../ShopTest.h"
#include "common/sound/SoundPlayer.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/play/ScriptPlace.h"
#include "game/content/Quorra/PlayGround/Eggs.h"
#include "game/content/Quorra/PlayGround/Furnishings.h"
#include "game/content/Quorra/PlayGround/Jigsaw.h"
#include "game/content/Quorra/PlayGround/Rides.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

// SetUp opens the playground in a restarted game. At finds things by their path below the floor,
// while As finds items by name wherever they are and gives null if the type doesn't fit.
struct PlayGroundTest : ShopTest {
  void SetUp() override {
    Restart("Quorra");
    Go(PlayGround);
  }
  template <class T> static T* At(const std::string& path) { return Find<T>("/PlayGround/Floor/" + path); }
  template <class T> static T* As(const char* name) { return dynamic_cast<T*>(Thing(name)); }
  static bool Sounds(const char* name) { return PlaceSounds::Player()->IsSoundPlaying(name); }
  // Expects an egg with something in it: at() throws if the first area is empty.
  static SaveableObject* Inside(const QuorraPlayGroundEggItem* egg) { return egg->GetSaveableAreas().at(0)->PossessedObjects().at(0); }
  // The zero is fixed, so this works for the numbers 1 to 9: 3 gives "RedDinosaurJigSaw03".
  static std::string Piece(int number) { return "RedDinosaurJigSaw0" + std::to_string(number); }
  /// Returns the jigsaw's slot with this number. The first is 1.
  static ActionAreaAttach* Slot(int number) { return At<ActionAreaAttach>("JigsawBoard/Panel/Slot" + std::to_string(number)); }
  // Returns whether the slot took the piece, which lets tests try wrong slots too.
  static bool LayPiece(int number, int slot) { return Slot(slot)->TriggerAction(Thing(Piece(number).c_str()), false); }
  static PlayGroundJigsawBoard* Board() { return At<PlayGroundJigsawBoard>("JigsawBoard"); }
};

TEST_F(PlayGroundTest, AClosedEggHidesItsContentUntilATap) {
  auto* egg = As<QuorraPlayGroundEggItem>("PetEgg02");
  auto* bee = Inside(egg);
  auto* rim = egg->ownedAreas.at(1).Get();
  auto* top = Thing("PetEggTop02");
  EXPECT_EQ(bee->CurrentState(), ObjectState::InActiveAndHiding);
  egg->OnItemTap();
  stage.Run(2);
  EXPECT_TRUE(egg->CheckOpenEggState() && egg->PetEggState() == PetEggStateEnum::Open);
  EXPECT_EQ(bee->CurrentState(), ObjectState::Active);
  EXPECT_EQ(Holder("PetEggTop02"), "/PlayGround/Floor");
  // The rim is empty at this point, so the refusal depends on which top it is.
  EXPECT_FALSE(rim->CanItemTriggerArea(Thing("PetEggTop01"), false)) << "the top of another egg doesn't fit";

  ASSERT_TRUE(rim->TriggerAction(top, false));
  EXPECT_EQ(bee->CurrentState(), ObjectState::InActiveAndHiding);
  egg->EffectManager()->WrapItem({}, false, 0, true);
  EXPECT_EQ(top->CurrentState(), ObjectState::InActiveAndHiding);
  // The first tap just takes off the wrapping. The egg opens at the next one, which comes after
  // the journey below and so also shows that a closed egg is saved as closed.
  egg->OnItemTap();
  EXPECT_TRUE(!egg->IsWrapped() && !egg->CheckOpenEggState()) << "the unwrapped egg is still closed";
  EXPECT_EQ(top->CurrentState(), ObjectState::InActive);
  EXPECT_EQ(bee->CurrentState(), ObjectState::InActiveAndHiding);

  Go(ShoppingCentre);
  Go(PlayGround);
  egg = As<QuorraPlayGroundEggItem>("PetEgg02");
  EXPECT_EQ(egg->PetEggState(), PetEggStateEnum::Close);
  egg->OnItemTap();
  EXPECT_EQ(Inside(egg)->CurrentState(), ObjectState::Active);
}

TEST_F(PlayGroundTest, TheJigsawIsDoneWhenEachPieceIsInItsPlace) {
  ASSERT_TRUE(LayPiece(1, 2));
  EXPECT_EQ(Thing(Piece(1).c_str())->CurrentState(), ObjectState::Active) << "a piece in a wrong slot can be taken out again";
  // This is the right piece for the slot, but piece 1 already lies there.
  EXPECT_FALSE(LayPiece(2, 2));
  Slot(2)->InterruptAction(Thing(Piece(1).c_str()));
  auto* effects = Thing(Piece(1).c_str())->EffectManager();
  effects->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  // A piece in its right slot becomes inactive, as the loop below checks, so a wrapped one must be
  // refused beforehand.
  EXPECT_FALSE(LayPiece(1, 1)) << "the gift could never be unwrapped";
  effects->UnWrapItem(false);
  for (int i = 1; i <= 9; ++i) {
    // Asked before each piece, with none to eight of them in place. Just the ninth may finish the
    // jigsaw.
    EXPECT_FALSE(Board()->IsFinished());
    ASSERT_TRUE(LayPiece(i, i));
    EXPECT_EQ(Thing(Piece(i).c_str())->CurrentState(), ObjectState::InActive);
  }
  EXPECT_TRUE(Board()->IsFinished());
  Go(ShoppingCentre);
  Go(PlayGround);
  // Everything below needs a finished jigsaw, so the test stops here if the save has lost it.
  ASSERT_TRUE(Board()->IsFinished());

  auto* button = At<QXRaycastReceiver>("JigsawBoard/Button");
  // Times from this touch: the jigsaw is cleared by 1.3 seconds, the board is on its way back at
  // 2.3, and the button works again at 4.3.
  button->OnReceiverTouchAndRelease({});
  EXPECT_TRUE(Board()->IsOnTop());
  stage.Run(1.3f);
  EXPECT_FALSE(Board()->IsFinished());
  stage.Run(1);
  EXPECT_FALSE(Board()->IsOnTop()) << "the board of a finished jigsaw comes back by itself";
  EXPECT_FALSE(button->Get<Collider2D>()->Enabled()) << "the button has no effect while the board moves";
  stage.Run(2);
  EXPECT_TRUE(button->Get<Collider2D>()->Enabled());
  for (int i = 1; i <= 9; ++i) {
    auto* piece = As<QuorraPlayGroundJigsawItem>(Piece(i).c_str());
    EXPECT_TRUE(Slot(i)->PossessedObjects().empty());
    EXPECT_EQ(piece->CurrentState(), ObjectState::Active) << i;
    // The pieces keep their names, but must now belong to the jigsaw that the board shows, lie
    // outside the slots and be held by some area.
    EXPECT_EQ(piece->JigsawType(), Board()->CurrentJigsawType());
    EXPECT_NE(piece->HoldingArea(), nullptr) << i;
  }
  button->OnReceiverTouchAndRelease({});
  stage.Run(3);
  EXPECT_TRUE(Board()->IsOnTop()) << "the board of an unfinished jigsaw stays up";

  auto* piece = As<QuorraPlayGroundJigsawItem>(Piece(1).c_str());
  // Repeated, because a single try could miss a resting place that is chosen just now and then.
  // The piece leaves its area each time, so that it has to find a new one.
  for (int i = 0; i < 100; ++i) {
    if (auto* area = piece->HoldingArea()) area->InterruptAction(piece);
    piece->RestPosition();
    EXPECT_EQ(dynamic_cast<PlayGroundSlideArea*>(piece->HoldingArea()), nullptr) << "the view would follow the piece down the slide";
  }
}

TEST_F(PlayGroundTest, TheFriendBehindTheJigsawOnlyEatsWhileTheBoardIsUp) {
  auto* mouth = At<ActionArea>("CaveFriend/Mouth");
  auto* apple = dynamic_cast<ItemDraggable*>(At<ActionAreaAttach>("TreeHouse/Twig1")->PossessedObjects().at(0));
  // Each round asks first and then presses the button, so the answers belong to the board down, up
  // and down again. The two seconds let the board arrive before the next question.
  for (const bool up : {false, true, false}) {
    EXPECT_EQ(mouth->WouldTake(apple), up);
    At<QXRaycastReceiver>("JigsawBoard/Button")->OnReceiverTouchAndRelease({});
    stage.Run(2);
  }
}

TEST_F(PlayGroundTest, SeveralThingsSlideIntoTheBallPoolTogether) {
  auto* slide = At<PlayGroundSlideArea>("TreeHouse/Slide");
  auto* high = Thing("AfricanDrum01");
  auto* low = Thing("AfricanDrum02");
  auto* stick = Thing("Drumstick");
  // All three are on the slide at once, so each needs its own progress and the sound has to be
  // shared.
  for (auto* thing : {high, low, stick}) EXPECT_TRUE(slide->TriggerAction(thing, false));
  stage.Run(1);
  EXPECT_TRUE(Sounds("Playground_Slide"));
  slide->InterruptAction(stick);  // as when a finger takes the stick
  const Vec3 taken = stick->Position();
  // Three seconds after the start the drums have arrived and the sound has ended. The stick must
  // not have moved at all since it was taken.
  stage.Run(2);
  EXPECT_EQ(stick->Position(), taken);
  EXPECT_FALSE(Sounds("Playground_Slide"));
  for (const char* name : {"AfricanDrum01", "AfricanDrum02"}) EXPECT_EQ(Holder(name), "/PlayGround/Floor/BallPool/Balls");
  // Both drums took the same way, but they must not end up at the same x in the pool.
  EXPECT_NE(high->Position().x, low->Position().x);
}

TEST_F(PlayGroundTest, AFriendSlidesUprightAndInView) {
  auto* rider = FindForScript("friend:ChildRaccoon").Get<Animal>();
  std::string failure;
  // The friend is dropped beside the top of the slide, and a little too low. The slide's end is still out of view.
  EXPECT_TRUE(stage.RunScript("press friend:ChildRaccoon\nmove 95%,50% in 0.3\nwait until /PlayGround/CameraRig near 43,6 within 1\nmove world:51.2,6.3\nrelease", &failure)) << failure;
  ASSERT_EQ(rider->HoldingArea(), At<PlayGroundSlideArea>("TreeHouse/Slide"));
  for (int i = 0; i < 40; ++i) {
    stage.Run(0.1f);
    // The friend's own upward direction, turned with the body. Its y is the cosine of the lean, so
    // 0.4 allows about 66 degrees.
    EXPECT_GT((rider->Component::Owner().Rotation() * Vec3{0, 1}).y, 0.4f) << "the friend slides head down after " << i << " tenths of a second";
  }
  EXPECT_EQ(rider->HoldingArea(), At<ActionArea>("BallPool/Balls"));
  // Viewport coordinates run from 0 to 1, so the friend must be at least a tenth of the width away
  // from either edge.
  const Vec3 seen = Camera::Main()->WorldToViewport(rider->Position());
  EXPECT_TRUE(seen.x > 0.1f && seen.x < 0.9f) << seen.x;

  // A tap doesn't stop a friend who slides. A finger that moves takes the friend off, and the sound ends.
  auto* slide = At<PlayGroundSlideArea>("TreeHouse/Slide");
  Drop(rider, {51.2f, 6.3f});
  ASSERT_EQ(rider->HoldingArea(), slide);
  EXPECT_TRUE(stage.RunUntil([&] { return rider->Position().x > 52; }, 3));
  // Aims one unit along the body from the friend's position, since a point straight above could
  // miss a leaning friend.
  stage.Press(stage.ScreenPoint(rider->Position() + rider->Component::Owner().Rotation() * Vec3{0, 1}));
  stage.Step(3);
  stage.Release();
  stage.Step(2);
  EXPECT_EQ(rider->HoldingArea(), slide);
  EXPECT_TRUE(Sounds("Playground_Slide"));
  // Worked out again, because the friend has slid on during the tap.
  const Vec2 spot = stage.ScreenPoint(rider->Position() + rider->Component::Owner().Rotation() * Vec3{0, 1});
  stage.Press(spot);
  stage.Step(2);
  stage.MoveTo(spot + Vec2{0, 150});
  stage.Step(3);
  // Checked while the finger still holds the friend: no area has it, and the sound has ended with
  // the slide.
  EXPECT_FALSE(rider->HoldingArea() || Sounds("Playground_Slide"));
  stage.Release();
  stage.Run(4);
  EXPECT_TRUE(rider->HoldingArea() && rider->HoldingArea() != slide);
}

TEST_F(PlayGroundTest, ACarLeavesTheLoopInFrontOfTheTrack) {
  auto* track = At<PlayGroundRacetrackArea>("Racetrack/Start");
  auto* front = At<PictureRenderer>("Racetrack/Front");
  auto* car = Thing("ToyCarRed");
  ASSERT_TRUE(track->TriggerAction(car, false));
  // The car is drawn behind the front of the track at 1.5 seconds and before it at 2.6. At 3.6 it
  // has left the track for the floor.
  stage.Run(1.5f);
  EXPECT_LT(car->GetOrderInLayer(), front->sortingOrder);
  stage.Run(1.1f);
  EXPECT_GT(car->GetOrderInLayer(), front->sortingOrder);
  stage.Run(1);
  EXPECT_EQ(Holder("ToyCarRed"), "/PlayGround/Floor");
}

TEST_F(PlayGroundTest, TheChimeRingsByItselfAndUnderADrumstick) {
  auto* bar = At<PlayGroundAeolianBellArea>("Chime/Bar1");
  auto* swing = bar->Get<OstrelSVGAnimator>();
  const auto bars = Scenes::FindObject("/PlayGround/Floor/Chime")->GetAllBelow<PlayGroundAeolianBellArea>();
  // Any of the bars may ring first, so all are watched. One must start within 10.5 seconds.
  EXPECT_TRUE(stage.RunUntil([&] { return std::ranges::any_of(bars, [](auto* one) { return one->template Get<OstrelSVGAnimator>()->IsPlaying(); }); }, 10.5f));
  // Lets that ringing die away; otherwise a bar that still swings would look as if the drum had
  // struck it.
  stage.Run(4);
  bar->OnItemHovering(Thing("AfricanDrum01"));
  EXPECT_FALSE(swing->IsPlaying());
  auto* stick = Thing("Drumstick");
  bar->OnItemHovering(stick);
  EXPECT_TRUE(swing->IsPlaying());
  // The swing from the stick must be over before the wrapped stick is tried, or the last check
  // would see the old movement.
  stage.Run(2);
  stick->EffectManager()->WrapItem({}, false, 0, true);
  bar->OnItemHovering(stick);
  EXPECT_FALSE(swing->IsPlaying());
}

TEST_F(PlayGroundTest, GrownUpsAreTooBigForTheTent) {
  auto* tent = At<ActionArea>("Tent/Inside");
  // Equality checks both directions: children must be let in, and grown-ups must be refused.
  for (auto* animal : Scenes::FindAll<Animal>()) EXPECT_EQ(tent->CanItemTriggerArea(animal, false), animal->IsChildAnimal()) << animal->Name();
  // The limit concerns animals; a thing that is none may go in.
  EXPECT_TRUE(tent->CanItemTriggerArea(Thing("Drumstick"), false));
}

}  // namespace
}  // namespace QX::Vesk::Quorra
