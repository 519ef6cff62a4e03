/*
 * Tries out the things in the cinema: the projector, folding seats, popcorn and cotton candy
 * machines, the chest, the ticket machine with its bear, and the door. Most tests work a machine
 * through its own methods or put items straight into its areas, then let simulated time pass and
 * look at objects, sounds and counts. Others use real presses and drags, where it matters what
 * lies under the finger. Some leave for the shopping centre and come back, which shows what the
 * place keeps; objects must be looked up again after that.
 */
#include "../ShopTest.h"
#include "common/sound/SoundPlayer.h"
#include "devtools/PlaceInspector.h"
#include "engine/drawing/Renderer.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Quorra/Cinema/CinemaCottonCandy.h"
#include "game/content/Quorra/Cinema/CinemaMovieTape.h"
#include "game/content/Quorra/Cinema/CinemaPopcornMachine.h"
#include "game/content/Quorra/Cinema/CinemaProjector.h"
#include "game/content/Quorra/Cinema/CinemaReelSlot.h"
#include "game/content/Quorra/Cinema/CinemaSeats.h"
#include "game/content/Quorra/Cinema/CinemaStatue.h"
#include "game/content/Quorra/Cinema/CinemaTicketDispenser.h"
#include "game/content/Quorra/Cinema/PopCornMachine.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/Animal.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

struct CinemaTest : ShopTest {
  void SetUp() override {
    Restart("Quorra");
    Go(Cinema);
  }
  // Paths start below the cinema's root object, so "Floor/Seat1" means /Cinema/Floor/Seat1.
  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/Cinema")->Find(path); }
  template <class T> static T* At(const std::string& path) { return Object(path)->Get<T>(); }
  static int Count(const char* area) { return int(At<ActionAreaAttach>(area)->PossessedObjects().size()); }
  // The area must hold something, as the front of an empty list is not defined. Loops that use
  // this check the count first.
  static ItemDraggable* First(const char* area) { return dynamic_cast<ItemDraggable*>(At<ActionAreaAttach>(area)->PossessedObjects().front()); }
  static bool Sounds(const char* name) { return PlaceSounds::Player()->IsSoundPlaying(name); }
  static bool Shows(const char* film) { return Object(std::string("Screen/") + film)->IsActive(); }
  /// Moves things from the area to the floor until only `count` are left in the area.
  static void Keep(const char* area, int count) {
    while (Count(area) > count) {
      // An item has to leave its old area before the floor takes it. All of them go to one fixed
      // spot, away from the machines that are tested.
      auto* thing = First(area);
      At<ActionAreaAttach>(area)->InterruptAction(thing);
      At<ActionAreaAttach>("Floor")->ForceTriggerAction(thing, Vec2{30, 0.6f});
    }
  }
};

TEST_F(CinemaTest, AReelShowsItsFilmUntilItIsTakenOff) {
  auto* projector = At<CinemaProjector>("Balcony/Projector");
  auto* slot = At<CinemaReelSlot>("Balcony/Projector/Reels");
  auto* dark = At<Renderer>("Screen/Dark");
  auto* blue = Thing("FilmReelBlue");
  slot->TriggerAction(blue, true);
  EXPECT_FALSE(Shows("FilmBlue"));
  // The film starts a moment after the reel is put on, not in the same step. The room then
  // darkens, to half strength after 1.2 seconds.
  stage.Run(0.2f);
  EXPECT_TRUE(Shows("FilmBlue"));
  EXPECT_TRUE(Sounds("Theater_Film_Blue"));
  stage.Run(1);
  EXPECT_NEAR(dark->color.a, 0.5f, 1e-3f);
  // Two readings of the angle, 0.1 seconds apart, show that the reel turns.
  const float before = projector->Owner().Find("OwnReel")->LocalAngle();
  stage.Run(0.1f);
  EXPECT_NE(projector->Owner().Find("OwnReel")->LocalAngle(), before);

  // A second reel replaces the first, which lands on the balcony.
  slot->TriggerAction(Thing("FilmReelYellow"), true);
  stage.Run(2);
  EXPECT_TRUE(Shows("FilmYellow") && !Shows("FilmBlue"));
  EXPECT_FALSE(Sounds("Theater_Film_Blue"));
  EXPECT_EQ(blue->HoldingArea(), At<ActionAreaAttach>("Balcony"));

  // Changes the film without changing the reel. The yellow film is the last, so the next one is
  // blue, although the yellow reel is still in the projector.
  projector->CycleFilms();
  EXPECT_TRUE(Shows("FilmBlue")) << "the first film follows the last";
  slot->PlayReel();
  stage.Run(0.2f);
  EXPECT_TRUE(Shows("FilmYellow") && !Shows("FilmBlue")) << "the play button shows the film of the reel in the projector";
  slot->InterruptAction(Thing("FilmReelYellow"));
  stage.Run(1);
  EXPECT_FALSE(Shows("FilmBlue") || dark->Enabled() || Sounds("Theater_Film_Blue"));

  // A reel that is taken off immediately shows no film. The grey reel has no film.
  slot->TriggerAction(blue, true);
  // Both calls come before any time passes, so the film is called off before its delayed start. A
  // start that was not cancelled would show up during the second below.
  slot->InterruptAction(blue);
  slot->TriggerAction(Thing("FilmReelGrey"), true);
  stage.Run(1);
  EXPECT_FALSE(Shows("FilmBlue") || dark->Enabled());
}

TEST_F(CinemaTest, SeatsFoldUnlessSomebodySitsThere) {
  auto* seat = At<CinemaToggleSeats>("Floor/Seat1");
  EXPECT_TRUE(seat->isClosed());
  EXPECT_FALSE(At<CinemaToggleSeats>("Floor/Seat2")->isClosed()) << "the second seat is open, as a friend sits on it";
  // The seat changes its state at once but needs time to move. Until the movement is over, further
  // toggles are ignored.
  seat->Toggle();
  EXPECT_TRUE(Sounds(CinemaToggleSeats::closeSound));
  seat->Toggle();  // has no effect, as the seat still moves
  EXPECT_FALSE(seat->isClosed());
  stage.Run(1);
  seat->Toggle();
  EXPECT_TRUE(seat->isClosed());
  stage.Run(1);

  auto* slot = At<CinemaSeatArea>("Floor/Seat1/Slot");
  auto* friendThere = First("Floor/Seat2/Slot");
  // A folded seat opens by itself when somebody is put on it.
  slot->TriggerAction(friendThere, true);
  EXPECT_FALSE(seat->isClosed());
  stage.Run(1);
  // A toggle does nothing while the seat is taken, and both input objects are switched off. One of
  // them comes back as soon as the friend gets up.
  seat->Toggle();
  EXPECT_FALSE(seat->isClosed());
  EXPECT_FALSE(slot->inputOpened->IsActive() || slot->inputClosed->IsActive());
  slot->InterruptAction(friendThere);
  EXPECT_TRUE(slot->inputClosed->IsActive());
}

TEST_F(CinemaTest, ThePopcornMachineMakesFourPiecesAtATime) {
  auto* popper = At<PopCornMachine>("Floor/Popper");
  auto* counter = At<CinemaPopcornMachine>("Floor/PopcornCounter");
  // The machine on the counter makes the same sound as the popper. It is switched on first, to
  // show that the popper's stop doesn't silence it.
  counter->ToggleMachine();
  // Six pieces are enough for one full pull of four and a second pull of only two.
  Keep("Floor/Popper/Stock", 6);
  popper->toggleLever();
  popper->ToggleDoor();
  EXPECT_FALSE(popper->IsDoorOpen()) << "the door stays shut while popcorn is made";
  // One piece is out after 0.6 seconds and all four after 3.3, when the popper switches itself
  // off.
  stage.Run(0.6f);
  EXPECT_EQ(Count("Floor/Popper/Cabinet"), 1);
  EXPECT_TRUE(Sounds("Theater_PopcornPop"));
  stage.Run(1.2f);
  EXPECT_TRUE(popper->IsOn());
  stage.Run(1.5f);
  EXPECT_EQ(Count("Floor/Popper/Cabinet"), 4);
  EXPECT_FALSE(popper->IsOn() || Sounds("Theater_PopcornPop"));
  EXPECT_TRUE(Sounds("Theater_PopcornMachine")) << "the machine on the counter hums on";
  counter->ToggleMachine();
  // The heap stays at its first position with four pieces and also with three.
  EXPECT_EQ(popper->HeapPositionIndex(), 0);
  At<ActionAreaAttach>("Floor/Popper/Cabinet")->InterruptAction(First("Floor/Popper/Cabinet"));
  EXPECT_EQ(popper->HeapPositionIndex(), 0);

  // Uses up the last two pieces, which makes the stock empty for the failing pull further down.
  popper->toggleLever();
  stage.Run(3);
  EXPECT_EQ(Count("Floor/Popper/Stock"), 0);
  EXPECT_FALSE(popper->IsOn());
  while (Count("Floor/Popper/Cabinet") > 0) At<ActionAreaAttach>("Floor/Popper/Cabinet")->InterruptAction(First("Floor/Popper/Cabinet"));
  EXPECT_EQ(popper->HeapPositionIndex(), 3) << "the heap sinks under the last pieces";
  popper->toggleLever();  // no popcorn is left, so the lever only moves there and back
  stage.Run(0.1f);
  EXPECT_TRUE(popper->IsOn() && popper->leverFailAnimation->IsActive() && !Sounds("Theater_PopcornMachine"));
  // The popper is off again but the lever's animation still plays: that would be a second movement
  // for one pull. The wait for it has to run out.
  const auto movesAgain = [&] { return !popper->IsOn() && popper->leverFailAnimation->IsPlaying(); };
  EXPECT_FALSE(stage.RunUntil(movesAgain, 1.2f)) << "the lever moves only once for each pull";
  EXPECT_FALSE(popper->IsOn());

  // The second call comes while the door is still moving and is ignored, so the door ends up open.
  // The colliders are not exchanged yet: the one for the closed door stays on during the movement.
  popper->ToggleDoor();
  popper->ToggleDoor();
  EXPECT_TRUE(popper->IsDoorOpen() && !popper->openCollider->Enabled() && popper->closedCollider->Enabled());
  // After 1.1 seconds the door has come to rest and obeys again.
  stage.Run(1.1f);
  popper->ToggleDoor();
  EXPECT_FALSE(popper->IsDoorOpen());

  // The popper's own stock is empty, so two pieces are borrowed from the counter. Two pieces put
  // the heap at position 1, between 0 for three or more and 3 for none.
  for (int i = 0; i < 2; ++i) {
    auto* piece = First("Floor/PopcornCounter/Stock");
    At<ActionAreaAttach>("Floor/PopcornCounter/Stock")->InterruptAction(piece);
    At<ActionAreaAttach>("Floor/Popper/Cabinet")->ForceTriggerAction(piece);
  }
  Go(ShoppingCentre);
  Go(Cinema);
  EXPECT_EQ(At<PopCornMachine>("Floor/Popper")->HeapPositionIndex(), 1) << "the heap again lies under the pieces from the last visit";
}

TEST_F(CinemaTest, PopcornBucketsAreFilledOnlyWhileTheMachineIsOn) {
  auto* machine = At<CinemaPopcornMachine>("Floor/PopcornCounter");
  auto* bucket = dynamic_cast<CinemaPopcornBucket*>(First("Floor/PopcornCounter/Bucket"));
  // The bucket can't be taken or filled while the machine is off; switching it on makes the bucket
  // active.
  EXPECT_EQ(bucket->CurrentState(), ObjectState::InActive);
  machine->TryFillPopcorn();
  EXPECT_EQ(bucket->GetEmptySlotCount(), 5);
  machine->ToggleMachine();
  EXPECT_EQ(bucket->CurrentState(), ObjectState::Active);
  // The bucket has five free places and only three pieces are left, so two places stay free. A
  // further try finds no stock and must change nothing.
  Keep("Floor/PopcornCounter/Stock", 3);
  machine->TryFillPopcorn();
  EXPECT_EQ(bucket->GetEmptySlotCount(), 2);
  EXPECT_EQ(Count("Floor/PopcornCounter/Stock"), 0);
  machine->TryFillPopcorn();
  EXPECT_EQ(bucket->GetEmptySlotCount(), 2);
  EXPECT_EQ(PlaceInspector::FaultsInSave(), std::vector<std::string>{});
  auto* area = At<ActionAreaAttach>("Floor/PopcornCounter/Bucket");
  area->InterruptAction(bucket);
  // The area would take the bucket back as it is; only the wrapping makes the difference in the
  // next check.
  EXPECT_TRUE(area->CanItemTriggerArea(bucket, false));
  bucket->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_FALSE(area->CanItemTriggerArea(bucket, false)) << "the machine takes no gift";
}

TEST_F(CinemaTest, ACandyStickHeldToTheMachineStartsIt) {
  std::string why;
  const Vec3 bowl = Object("Floor/CandyCounter/Rotor")->Position();
  // The machine is near the right edge of the view, which mustn't scroll while a finger makes candy there.
  const std::string look = "look world:" + std::to_string(bowl.x - 5.9f) + ",4\nwait 0.5\n";
  // The machine is never switched on by hand here. The stick held over the rotor must do it, with
  // the finger still down at the end of the script.
  EXPECT_TRUE(stage.RunScript(look + "press CotonCandyStick1\nmove /Cinema/Floor/CandyCounter/Rotor in 0.5\nwait 0.8", &why)) << why;
  EXPECT_TRUE(At<CinemaCottonCandyMachine>("Floor/CandyCounter")->IsOn());
  const auto* head = Thing("CotonCandyStick1")->Component::Owner().Find("Head")->Get<ActionAreaAttach>();
  EXPECT_EQ(head->PossessedObjects().size(), 1u);
  const Vec2 there = stage.ScreenPoint(bowl);
  // The rotor must stay within one pixel of its place on the screen, which shows that the view has
  // not scrolled in two seconds.
  stage.Run(2);
  EXPECT_NEAR(Distance(stage.ScreenPoint(bowl), there), 0, 1);
}

TEST_F(CinemaTest, CandyGrowsOnAStickDroppedIntoTheBowl) {
  std::string why;
  // The finger lets go of the stick as soon as it is over the rotor, so the candy has to grow
  // while the stick stands in the bowl.
  ASSERT_TRUE(stage.RunScript("look /Cinema/Floor/CandyCounter\nwait 0.5\npress CotonCandyStick1\nmove /Cinema/Floor/CandyCounter/Rotor in 0.5\nrelease\nwait 3", &why)) << why;
  const auto* stick = Thing("CotonCandyStick1");
  EXPECT_EQ(stick->HoldingArea(), At<ActionAreaAttach>("Floor/CandyCounter/Bowl"));
  const auto heads = stick->Component::Owner().Find("Head")->Get<ActionAreaAttach>()->PossessedObjects();
  ASSERT_EQ(heads.size(), 1u);
  // Full size is exactly 1, so the growth must end on that value and not just near it.
  EXPECT_EQ(heads.front()->Component::Owner().Child(0)->LocalScale().x, 1);
}

TEST_F(CinemaTest, TheTubOfPopcornHidesAFriendAgainButNoPopcorn) {
  // Fetched before the chest is opened, because the owl leaves the hideout then and couldn't be
  // found there any more.
  auto* owl = dynamic_cast<Animal*>(First("Floor/Chest/Hideout"));
  std::string why;
  ASSERT_TRUE(stage.RunScript("look /Cinema/Floor/Chest\nwait 0.5\ntap /Cinema/Floor/Chest\nwait 5", &why)) << why;
  ASSERT_TRUE(owl->HoldingArea()->IsFloorArea());
  auto* piece = First("Floor/Popper/Stock");
  piece->HoldingArea()->InterruptAction(piece);
  // The popcorn is laid near the top of the chest, and it must count as visible there, not as
  // hidden behind furniture.
  At<ActionAreaAttach>("Floor/Chest/Open/Inside")->TriggerAction(piece, false, Object("Floor/Chest")->Position().XY() + Vec2{0.43f, 1.8f});
  EXPECT_FALSE(Seen::IsBehindFurniture(*piece, Seen::MiddleOf(*piece)));
  const Vec2 face = owl->FacePosition();
  // The owl is taken by its face, and the open chest must accept it as a friend who hides again.
  stage.Drag(stage.ScreenPoint(Vec3(face)), stage.ScreenPoint(Object("Floor/Chest")->Position() + Vec3{0, 1.2f}), 0.6f);
  stage.Run(1);
  EXPECT_EQ(owl->HoldingArea(), At<ActionAreaAttach>("Floor/Chest/Open/HideAgain"));
}

TEST_F(CinemaTest, CottonCandyGrowsOnAStickOverTheMachine) {
  auto* machine = At<CinemaCottonCandyMachine>("Floor/CandyCounter");
  const Vec3 bowl = Object("Floor/CandyCounter/Rotor")->Position();
  auto* stick = Thing("CotonCandyStick1");
  auto* head = stick->Component::Owner().Find("Head")->Get<ActionAreaAttach>();
  // The area where candy forms reacts only while the machine is on.
  EXPECT_FALSE(machine->candyAreaCollider->Enabled());
  machine->ToggleMachine();
  EXPECT_TRUE(machine->candyAreaCollider->Enabled() && Sounds("Theater_CottonCandyMachine"));
  std::string why;
  ASSERT_TRUE(stage.RunScript("look CotonCandyStick1\nwait 0.5", &why)) << why;
  const Vec3 from = stick->Position() + Vec3{0, 0.3f};
  stage.Press(stage.ScreenPoint(from));
  // Moves the finger in 30 small steps along a straight line, as a hand would do it, instead of
  // one jump.
  for (int i = 1; i <= 30; ++i) stage.MoveTo(stage.ScreenPoint(Lerp(from, bowl, i / 30.0f)));
  const auto hold = [&](int steps) { stage.Step(steps); };
  // The stick is wrapped while it is already held over the machine, so the wrapping alone keeps
  // the candy away. Once it is unwrapped, candy must appear within a second.
  stick->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, false, 0, false);
  hold(40);
  EXPECT_TRUE(head->PossessedObjects().empty()) << "a wrapped stick gets no candy";
  stick->EffectManager()->UnWrapItem(false);
  ASSERT_TRUE(stage.RunUntil([&] { return head->PossessedObjects().size() == 1; }, 1));
  auto* candy = head->PossessedObjects().front()->Component::Owner().Child(0);
  // Candy starts at size 0, is half grown after 30 steps and has its full size after 40.
  EXPECT_EQ(candy->LocalScale().x, 0);
  hold(30);
  EXPECT_NEAR(candy->LocalScale().x, 0.5f, 0.02f);
  hold(10);
  EXPECT_EQ(candy->LocalScale().x, 1);
  EXPECT_EQ(Count("Floor/CandyCounter/Stock"), 7);
  // Carries the finished candy two units to the left of the bowl before letting go, so that the
  // stick isn't dropped into the machine.
  stage.MoveTo(stage.ScreenPoint({bowl.x - 2, 0.8f, 0}));
  hold(30);
  stage.Release();
  stage.Run(1);
  const auto takesBoth = [&] {
    // Looks the stick and its head up again, because this check also runs after the place has been
    // left and entered anew, when the old pointers no longer hold.
    stick = Thing("CotonCandyStick1");
    head = stick->Component::Owner().Find("Head")->Get<ActionAreaAttach>();
    ASSERT_TRUE(stage.RunScript("look CotonCandyStick1\nwait 0.5", &why)) << why;
    ASSERT_EQ(head->PossessedObjects().size(), 1u);
    const auto& sweet = dynamic_cast<ItemDraggable&>(*head->PossessedObjects().front());
    // The thing found at the middle of the candy must be the stick, so a finger on the candy picks
    // up both.
    EXPECT_EQ(PlaceInspector::ThingAt(Seen::MiddleOf(sweet)), stick);
  };
  takesBoth();
  Go(ShoppingCentre);
  Go(Cinema);
  takesBoth();
}

TEST_F(CinemaTest, TicketsComeOneByOneAndTheBearTakesThemAll) {
  auto* machine = At<CinemaTicketDispenser>("Floor/TicketMachine");
  auto* bear = At<CinemaStatue>("Floor/Statue/Paws");
  auto* floor = At<ActionAreaAttach>("Floor");
  // The number is noted before any ticket is drawn; at the end the bear must have brought the
  // machine back to it.
  const int all = Count("Floor/TicketMachine/Tickets");
  std::vector<ItemDraggable*> tickets;
  for (int i = 0; i < 2; ++i) {
    machine->TryToDrawTicket();
    // A ticket that is being drawn still belongs to the machine's area. It can be taken only when
    // it has come out, 0.6 seconds later.
    auto* ticket = First("Floor/TicketMachine/Tickets");
    EXPECT_EQ(ticket->CurrentState(), ObjectState::InActive);
    stage.Run(0.6f);
    EXPECT_EQ(ticket->CurrentState(), ObjectState::Active);
    machine->TryToDrawTicket();
    EXPECT_EQ(First("Floor/TicketMachine/Tickets"), ticket) << "no second ticket comes out before the first is taken";
    // Laying the ticket on the floor frees the machine for the next one.
    floor->TriggerAction(ticket, false, Vec2{10, 0.6f});
    tickets.push_back(ticket);
  }
  EXPECT_EQ(Count("Floor/TicketMachine/Tickets"), all - 2);

  tickets[0]->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, false, 0, false);
  // The bear refuses a wrapped ticket and accepts the same one once it is unwrapped.
  EXPECT_FALSE(bear->TriggerAction(tickets[0], true));
  tickets[0]->EffectManager()->UnWrapItem(false);
  EXPECT_TRUE(bear->TriggerAction(tickets[0], true));
  // Just one step passes between the two tickets, so the first is still on its way. The triumphant
  // sound has to wait until they are in.
  stage.Step();
  EXPECT_TRUE(bear->TriggerAction(tickets[1], true)) << "the bear takes a second ticket while the first still slides in";
  EXPECT_TRUE(Sounds("Theater_TicketPrint") && !Sounds("Theater_Triumphant"));
  stage.Run(0.3f);
  EXPECT_TRUE(Sounds("Theater_Triumphant"));
  // The tickets given to the bear return to the machine, so they can be drawn again.
  EXPECT_EQ(Count("Floor/TicketMachine/Tickets"), all);
  EXPECT_TRUE(bear->PossessedObjects().empty());
}

TEST_F(CinemaTest, TheTicketMachinesButtonGoesDownAtEachTap) {
  const auto* button = At<PictureRenderer>("Floor/TicketMachine/Button");
  const auto raised = button->picture;
  // Nobody takes the ticket that the first tap draws, so on the second round the machine has
  // nothing new to do, but its button must still move.
  for (const char* tap : {"the first tap", "a tap while a ticket waits"}) {
    EXPECT_TRUE(stage.RunScript("look world:6,4\ntap /Cinema/Floor/TicketMachine/Button\nwait 3 steps"));
    EXPECT_NE(button->picture, raised) << tap;
    stage.Run(1);
    EXPECT_EQ(button->picture, raised) << tap;
  }
}

TEST_F(CinemaTest, AQuickSecondTapOnTheDoorDoesntLeaveTheCinema) {
  std::string failure;
  // The second tap comes 0.1 seconds after the first and must not count as the one that leaves. A
  // separate tap after a second's rest does start the loading.
  EXPECT_TRUE(stage.RunScript("look FrontDoor\ntap FrontDoor\nwait 0.1\ntap FrontDoor\nwait 1", &failure)) << failure;
  EXPECT_FALSE(VeskLoader::IsLoading());
  EXPECT_TRUE(stage.RunScript("tap FrontDoor", &failure)) << failure;
  EXPECT_TRUE(VeskLoader::IsLoading());
}

TEST_F(CinemaTest, TheFilmStillRunsAtTheNextVisit) {
  At<CinemaReelSlot>("Balcony/Projector/Reels")->TriggerAction(Thing("FilmReelRed"), false);
  // The friend moves from the second seat to the fifth. After the return the second seat must be
  // folded and the fifth open, which follows from who sits where.
  At<CinemaSeatArea>("Floor/Seat5/Slot")->TriggerAction(First("Floor/Seat2/Slot"), false);
  stage.Run(1);
  Go(ShoppingCentre);
  Go(Cinema);
  EXPECT_EQ(Holder("FilmReelRed"), "/Cinema/Balcony/Projector/Reels");
  // The reel's type must survive the save too, since the film that is shown depends on the reel.
  EXPECT_EQ(static_cast<int>(dynamic_cast<CinemaMovieTape*>(Thing("FilmReelRed"))->Type()), 1);
  EXPECT_TRUE(Shows("FilmRed"));
  EXPECT_TRUE(At<CinemaToggleSeats>("Floor/Seat2")->isClosed() && !At<CinemaToggleSeats>("Floor/Seat5")->isClosed());
  EXPECT_EQ(PlaceInspector::Faults(), std::vector<std::string>{});
}

}  // namespace
}  // namespace QX::Vesk::Quorra
