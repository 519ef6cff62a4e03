/*
 * Plays three coin games in the arcade, the clown, the wheel of fortune and the mole machine, and
 * checks what they pay. A fixture per game extends one base that opens the arcade and reads a
 * machine's coin slot and printed tickets. A test usually pays a coin, lets simulated time pass
 * with the stage, and then looks at the slot and the strip in the printer. Some tests call the
 * machine's own methods to skip the finger work or the waiting, so the order of calls and the
 * seconds between them are part of what is checked.
 */
#include "ArcadeTest.h"
#include "common/drag/QXDrag2D.h"
#include "game/content/Quorra/Arcade/ArcadeClownFace.h"
#include "game/content/Quorra/Arcade/ArcadeWheel.h"
#include "game/content/Quorra/Arcade/ArcadeWheelOfFortunue.h"
#include "game/content/Quorra/Arcade/QuorraArcadeMoleMachine.h"
#include "game/content/Quorra/Arcade/QuorraArcadeMoleMachineItemMole.h"

namespace QX::Vesk::Quorra {
namespace {

// The helpers take a machine's path below the arcade floor, such as "Clown", and rely on its slot
// and printer having the same child paths in each machine.
struct ArcadeGamesTest : ArcadeTest {
  static bool IsOpen(const std::string& machine) {
    return At<ActionArea>(machine + "/CoinSlot/Slot")->CurrentState() == ObjectState::Active;
  }
  // An empty printer gives 0, because First returns null there and the cast passes the null on.
  // Only the front strip is read, so a test must clear the printer before it looks at the next
  // win.
  static int Won(const std::string& machine) {
    auto* strip = dynamic_cast<QuorraArcadeTicketItem*>(First((machine + "/TicketPrinter/Tickets").c_str()));
    return strip ? strip->GetTicketAmount() : 0;
  }
  // The argument only chooses between two fixed drags: below 15 the finger moves over 80% of the
  // view's width, otherwise over 45%. See(4) and See(10) therefore do the same. A failed script
  // ends only this helper, and the test goes on.
  void See(float x) { ASSERT_TRUE(stage.RunScript(x < 15 ? "drag 15%,72% to 95%,72%\nwait 2" : "drag 30%,72% to 75%,72%\nwait 2")); }
};

struct ClownTest : ArcadeGamesTest {
  void SetUp() override {
    ArcadeGamesTest::SetUp();
    See(4);
  }
  // A tooth that is shot out is an inactive object, so the search must include inactive ones;
  // otherwise the result would stay 0.
  static int TeethOut() {
    int out = 0;
    for (auto* tooth : Object("Clown/Face")->GetAllBelow<ArcadeClownTeeth>(Inactive::Include)) out += !tooth->Transform().ActiveSelf();
    return out;
  }
};

TEST_F(ClownTest, TheGunShootsWhereTheFingerPoints) {
  ASSERT_TRUE(stage.RunScript("press world:3.75,4.8\nwait 1.5\nrelease"));
  EXPECT_EQ(TeethOut(), 0) << "the gun doesn't shoot before a coin is paid";
  Pay("Clown/CoinSlot/Slot");
  stage.Run(2);
  // The tooth must survive the first 0.5 seconds of the press and be gone after 0.8. The finger
  // then leaves the face and is lifted at the middle of the view, and two more seconds show that
  // no further shot follows.
  ASSERT_TRUE(stage.RunScript(R"(press /Arcade/Floor/Clown/Face/Tooth4/Tooth
    wait 0.5
    expect /Arcade/Floor/Clown/Face/Tooth4/Tooth active
    wait 0.3
    expect /Arcade/Floor/Clown/Face/Tooth4/Tooth inactive
    move 50%,50%
    release
    wait 2)"));
  EXPECT_EQ(TeethOut(), 1) << "the gun stops when the finger is lifted beside it";
  ASSERT_TRUE(stage.RunScript("tap /Arcade/Floor/Clown/Face/Tooth3/Tooth\nwait 1"));
  EXPECT_EQ(TeethOut(), 2) << "a short tap fires a shot, too";
  // The second finger goes down before the first is lifted, so the gun is held without a break.
  // Teeth 2 and 5 both fall, which raises the count from 2 to 4.
  ASSERT_TRUE(stage.RunScript(R"(press /Arcade/Floor/Clown/Face/Tooth2/Tooth
    wait 0.8
    press /Arcade/Floor/Clown/Face/Tooth5/Tooth finger 1
    release
    wait 1
    release finger 1)"));
  EXPECT_EQ(TeethOut(), 4) << "the gun goes on shooting while a second finger holds it";
}

TEST_F(ClownTest, QuickTapsDontExceedTheGunsFiringRate) {
  Pay("Clown/CoinSlot/Slot");
  stage.Run(2);
  // Each tap is followed by only 0.15 seconds, so all five fall within 0.75 seconds. The first
  // tooth must already be out when its 0.15 seconds are over.
  const auto tap = [&](int tooth) {
    stage.Tap(stage.ScreenPoint(Object("Clown/Face/Tooth" + std::to_string(tooth) + "/Tooth")->Position()));
    stage.Run(0.15f);
  };
  tap(1);
  EXPECT_EQ(TeethOut(), 1);
  for (int tooth = 2; tooth <= 5; ++tooth) tap(tooth);
  stage.Run(2);
  EXPECT_EQ(TeethOut(), 3) << "five quick taps fire only three shots";
}

TEST_F(ClownTest, TheToothlessClownPaysATicketAndGetsNewTeeth) {
  Pay("Clown/CoinSlot/Slot");
  stage.Run(2);
  // Hitting the teeth directly leaves out the gun and its firing rate, so the times below count
  // from the moment the last tooth falls.
  for (auto* tooth : Object("Clown/Face")->GetAllBelow<ArcadeClownTeeth>()) tooth->OnHitTeeth();
  const float up = Object("Clown/Face")->Position().y;
  const int order = Object("Clown/Face")->Get<PictureRenderer>()->sortingOrder;
  // The slot is still closed at 1.4 seconds and open at 1.95. By then the face has sunk by more
  // than 1 and is drawn behind the front; at 2.75 seconds it is back with all its teeth.
  stage.Run(1.4f);
  EXPECT_FALSE(IsOpen("Clown"));
  stage.Run(0.55f);
  EXPECT_TRUE(IsOpen("Clown"));
  EXPECT_LT(Object("Clown/Face")->Position().y, up - 1);
  EXPECT_LT(Object("Clown/Face")->Get<PictureRenderer>()->sortingOrder, Object("Clown/Front")->Get<PictureRenderer>()->sortingOrder);
  // The areas are sorted while the face has its lowered drawing order. The last check shows that
  // the face still gets its first order back, even after a sort halfway through the change.
  At<SaveableObject>("Clown")->SortOwnedAreas();
  stage.Run(0.8f);
  EXPECT_EQ(TeethOut(), 0);
  EXPECT_EQ(Won("Clown"), 1);
  EXPECT_NEAR(Object("Clown/Face")->Position().y, up, 0.01f);
  EXPECT_EQ(Object("Clown/Face")->Get<PictureRenderer>()->sortingOrder, order);
}

struct WheelTest : ArcadeGamesTest {
  ArcadeWheelOfFortunue* machine = nullptr;
  void SetUp() override {
    ArcadeGamesTest::SetUp();
    machine = At<ArcadeWheelOfFortunue>("Wheel");
  }
  // Puts the disc on a sector and asks for the result without a spin. Sectors are 45 degrees wide,
  // so sector 3 is at 135 degrees. The slot is closed by hand because no coin was paid; a test can
  // then see whether the result opens it again.
  void Stop(int sector) {
    Object("Wheel/Disc")->SetLocalAngle(45.0f * float(sector));
    At<ActionArea>("Wheel/CoinSlot/Slot")->ToggleArea(ObjectState::InActive, true);
    machine->GetResult();
  }
};

TEST_F(WheelTest, TheWheelStopsAtTheDrawnPrize) {
  auto* wheel = At<ArcadeWheel>("Wheel/Disc");
  // The amount is counted in sectors: five full turns, which are 40, plus the way to the prize.
  // Three tickets lie at sector 3 and the gift at sector 7. From 350 degrees the start is sector
  // 7, and 7 + 44 = 51 leaves 3 when divided by 8. An angle of 359.9 counts as sector 0, so it
  // needs 43, not 44.
  struct { float angle; AwardTypeEnum award; int sectors; } cases[] = {
      {0, AwardTypeEnum::ThreeTickets, 43}, {350, AwardTypeEnum::ThreeTickets, 44}, {359.9f, AwardTypeEnum::ThreeTickets, 43},
      {135, AwardTypeEnum::ThreeTickets, 40}, {0, AwardTypeEnum::Gift, 47}};
  for (auto& c : cases) {
    Object("Wheel/Disc")->SetLocalAngle(c.angle);
    EXPECT_EQ(wheel->GetRotateAmount(c.award), c.sectors) << c.angle;
  }
  Object("Wheel/Disc")->SetLocalAngle(0);
  Pay("Wheel/CoinSlot/Slot");
  ASSERT_TRUE(stage.RunUntil([&] { return machine->IsRunning(); }));
  stage.Run(6.9f);
  EXPECT_FALSE(Object("Wheel/Aim")->Get<PictureRenderer>()->Enabled());
  stage.Run(0.2f);
  EXPECT_TRUE(Object("Wheel/Aim")->Get<PictureRenderer>()->Enabled());
  // The remainder is the signed distance to the nearest multiple of 45, so a disc that stops a
  // little short of a sector passes as well as one a little beyond it.
  EXPECT_NEAR(std::remainder(Object("Wheel/Disc")->LocalAngle(), 45.0f), 0, 0.1f);
  // This is 15.6 seconds after the start; the game must end between here and 16.3 seconds.
  stage.Run(8.5f);
  EXPECT_TRUE(machine->IsRunning()) << "the game runs on while the wheel's lights flash";
  stage.Run(0.7f);
  EXPECT_FALSE(machine->IsRunning());
}

TEST_F(WheelTest, TheLightsSlowDownWithTheWheel) {
  Pay("Wheel/CoinSlot/Slot");
  ASSERT_TRUE(stage.RunUntil([&] { return machine->IsRunning(); }));
  // The pointer has lit up by 7.1 seconds, so at 9.7 the disc stands still and only the lights are
  // at work.
  stage.Run(9.7f);
  const auto* bulb = Object("Wheel/Lights/1/Lit")->Get<PictureRenderer>();
  int changes = 0;
  for (int step = 0; step < 60; ++step) {
    const bool wasLit = bulb->Enabled();
    stage.Step();
    changes += bulb->Enabled() != wasLit;
  }
  // One flash is two changes, on and off. A third change within the 60 steps would mean that the
  // light has come round again too soon.
  EXPECT_LE(changes, 2) << "the light must not race round the wheel";
}

TEST_F(WheelTest, TheWheelPaysWhatItsPointerShows) {
  // The index is the sector, from 0 to 6. Sector 7 gives a gift instead of tickets and is tried on
  // its own after the loop. The printer is emptied after each win, so that the next count starts
  // from nothing.
  const int tickets[] = {1, 2, 1, 3, 1, 2, 1};
  for (int sector = 0; sector < 7; ++sector) {
    Stop(sector);
    stage.Run(2);
    EXPECT_EQ(Won("Wheel"), tickets[sector]) << sector;
    EXPECT_TRUE(IsOpen("Wheel"));
    while (Count("Wheel/TicketPrinter/Tickets")) Move("Wheel/TicketPrinter/Tickets", "");
  }
  Stop(7);
  stage.Run(1);
  EXPECT_FALSE(IsOpen("Wheel")) << "the coin slot stays closed until the gift is taken";
  // The gift must still be in the hatch after a return.
  Go(ShoppingCentre);
  Go(Arcade);
  ASSERT_EQ(Count("Wheel/Hatch"), 1);
  EXPECT_FALSE(IsOpen("Wheel"));
  // The view has to be moved again, since the place was left and entered anew before the drag.
  See(17);
  ASSERT_TRUE(stage.RunScript("drag /Arcade/Floor/Wheel/Hatch/PlucheToy to world:20.5,1\nwait 1"));
  EXPECT_EQ(Count("Wheel/Hatch"), 0);
  EXPECT_TRUE(IsOpen("Wheel"));
}

TEST_F(WheelTest, TheWheelGivesACoinWhenNoGiftsAreLeft) {
  while (Count("Wheel/Gifts")) Move("Wheel/Gifts", "");
  while (Count("Prizes/Tickets")) Move("Prizes/Tickets", "");
  // With no gifts and no swallowed coins the wheel has nothing to put into the hatch, and a slot
  // that waited for the hatch to be emptied would stay closed for good.
  Stop(7);
  EXPECT_TRUE(IsOpen("Wheel")) << "the coin slot opens again if there is nothing to give";
  // Now one swallowed coin is there to be won. It lies in the hatch after the return too, so the
  // stock holds 9 of its 10 coins.
  Move("Coins/Stock", "Prizes/SwallowedCoins");
  Stop(7);
  ASSERT_EQ(Count("Wheel/Hatch"), 1);
  EXPECT_EQ(LocalSceneManager::Instance()->OrphanItems().size(), 0u);
  Go(ShoppingCentre);
  Go(Arcade);
  EXPECT_EQ(Count("Wheel/Hatch"), 1);
  EXPECT_EQ(Count("Coins/Stock"), 9);
  // The wait is meant to run out: for ten seconds the coin notice must not show up.
  EXPECT_FALSE(stage.RunUntil([] { return Object("Wheel/CoinSlot/Notice/Coin")->ActiveSelf(); }, 10)) << "the closed slot asks for no coin";
}

struct MolesTest : ArcadeGamesTest {
  QuorraArcadeMoleMachine* machine = nullptr;
  std::vector<QuorraArcadeMoleMachineItemMole*> moles;
  void SetUp() override {
    ArcadeGamesTest::SetUp();
    machine = At<QuorraArcadeMoleMachine>("Moles");
    moles = Object("Moles")->GetAllBelow<QuorraArcadeMoleMachineItemMole>();
  }
  // Pays and waits until the game itself runs, which is later than the payment. A failure here
  // ends only this helper, not the test that called it.
  void Begin() {
    Pay("Moles/CoinSlot/Slot");
    ASSERT_TRUE(stage.RunUntil([&] { return machine->IsRuning(); }));
  }
  /// Hits moles as they come out, until `count` are hit or the game ends. Returns the number of hits.
  int Hit(int count) {
    int hits = 0;
    // The condition does the hitting: whenever it is checked, it strikes the moles that are up.
    // The test of the count inside the loop keeps it from hitting too many when several moles are
    // up at once. If the game ends first, the result is smaller than asked for.
    stage.RunUntil([&] {
      for (auto* mole : moles)
        if (hits < count && mole->CanSelfBeHit()) mole->OnHit(), ++hits;
      return hits >= count || !machine->IsRuning();
    }, 25);
    return hits;
  }
};

TEST_F(MolesTest, MoreHitMolesGiveMoreTickets) {
  // The pairs stand on both sides of each limit: 5 hits give one ticket and 6 give two, 10 still
  // give two and 11 give three.
  struct { int hits, tickets; } cases[] = {{5, 1}, {6, 2}, {10, 2}, {11, 3}};
  for (auto& c : cases) {
    Begin();
    EXPECT_EQ(Hit(c.hits), c.hits);
    // The slot opens only when the game is over, so this waits out the rest of the game. Two more
    // seconds let the tickets come out.
    ASSERT_TRUE(stage.RunUntil([&] { return IsOpen("Moles"); }, 25));
    stage.Run(2);
    EXPECT_EQ(Won("Moles"), c.tickets);
    while (Count("Moles/TicketPrinter/Tickets")) Move("Moles/TicketPrinter/Tickets", "");
  }
}

TEST_F(MolesTest, MolesCanBeHitOnlyWhileUpDuringAGame) {
  // The moles also come up without a game, so being up is not enough to be hit.
  ASSERT_TRUE(stage.RunUntil([&] { return moles[0]->CurrentState() == ItemMoleState::Stay; }));
  EXPECT_FALSE(moles[0]->CanSelfBeHit());
  Begin();
  ASSERT_TRUE(stage.RunUntil([&] { return moles[0]->CurrentState() == ItemMoleState::MovingUp; }));
  EXPECT_FALSE(moles[0]->CanSelfBeHit());
  // The way up takes less than 0.35 seconds; the mole can be hit only after it.
  stage.Run(0.35f);
  EXPECT_TRUE(moles[0]->CanSelfBeHit());
  moles[0]->OnHit();
  EXPECT_EQ(moles[0]->CurrentState(), ItemMoleState::Dizziness);
  EXPECT_FALSE(moles[0]->CanSelfBeHit());
  stage.Run(2.2f);
  EXPECT_NE(moles[0]->CurrentState(), ItemMoleState::Dizziness);
}

TEST_F(MolesTest, TheGameBeginsAsSoonAsTheMolesAreDown) {
  ASSERT_TRUE(stage.RunUntil([&] { return moles[0]->CurrentState() == ItemMoleState::Stay; }));
  Pay("Moles/CoinSlot/Slot");
  // The coin is paid while a mole is up, so the machine must first bring it down, and 1.5 seconds
  // have to be enough for that.
  EXPECT_TRUE(stage.RunUntil([&] { return machine->IsRuning(); }, 1.5f));
}

TEST_F(MolesTest, TapsHitMolesOnlyAfterACoinIsPaid) {
  See(10);
  stage.Run(3);
  // Waits for the second mole to be fully up, then taps 0.9 above its position.
  const auto tapMole = [&] {
    stage.RunUntil([&] { return moles[1]->CurrentState() == ItemMoleState::Stay; });
    stage.Tap(stage.ScreenPoint(moles[1]->Position() + Vec3(0, 0.9f, 0)));
  };
  tapMole();
  EXPECT_TRUE(Object("Moles/CoinSlot/Notice/Coin")->IsActive());
  EXPECT_NE(moles[1]->CurrentState(), ItemMoleState::Dizziness) << "moles can't be hit before a coin is paid";
  Begin();
  tapMole();
  EXPECT_EQ(moles[1]->CurrentState(), ItemMoleState::Dizziness);
}

TEST_F(MolesTest, TheHammerHitsMolesAndReturnsToItsRest) {
  See(10);
  Begin();
  // The hammer is held over the hole until that mole is dizzy and is then let go away from its
  // rest. It must find the way back by itself within a second.
  ASSERT_TRUE(stage.RunScript(R"(press /Arcade/Floor/Moles/HammerRest/Hammer
    move world:9.1,4.2 in 0.2
    wait until /Arcade/Floor/Moles/Mole:4 QuorraArcadeMoleMachineItemMole.currentState = Dizziness
    release
    wait 1)"));
  EXPECT_EQ(Count("Moles/HammerRest"), 1);
}

}  // namespace
}  // namespace QX::Vesk::Quorra
