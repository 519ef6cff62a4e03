/*
 * Follows coins, tickets and prizes on their way through the arcade, and checks the rocket game
 * and the timer. Coins go from the stock to the tray or into a slot, and from there to the
 * swallowed coins. Tickets leave a printer as linked strips, and the prize machine takes them in
 * exchange for gifts or coins. Many tests move things between areas by hand: an item is first
 * taken out of its area and then given to the next. Several leave the arcade and come back, to see
 * what a save keeps and what it tidies up.
 */
#include "ArcadeTest.h"

#include "common/drag/QXDrag2D.h"
#include "engine/drawing/Camera.h"
#include "game/content/Quorra/Arcade/ArcadeCoinAttachArea.h"
#include "game/content/Quorra/Arcade/ArcadePrizeCounter.h"
#include "game/content/Quorra/Arcade/ArcadeRocket.h"
#include "game/content/Quorra/Arcade/ArcadeTicketAttachArea.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDisplays.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr const char *Printer = "Rocket/TicketPrinter/Tickets", *Slot = "Rocket/CoinSlot/Slot", *Swallowed = "Prizes/SwallowedCoins";

// Starts a print without a game being won. The first ticket is there at once; the others need
// stage time.
QuorraArcadeTicketOutputer& Print(int amount) {
  auto* printer = ArcadeTest::At<QuorraArcadeTicketOutputer>(Printer);
  printer->PrintTicket(amount);
  return *printer;
}
// Looks the strip up anew at each call, because a full strip falls out of the printer and another
// takes its place. Null when the printer is empty.
QuorraArcadeTicketItem* Strip() { return dynamic_cast<QuorraArcadeTicketItem*>(ArcadeTest::First(Printer)); }

TEST_F(ArcadeTest, EachPullOfTheLeverDropsOneCoin) {
  ASSERT_EQ(Count("Coins/Stock"), 10);
  // The second tap comes while the first pull is still at work, and it must not drop a second
  // coin.
  ASSERT_TRUE(stage.RunScript("tap Pull\ntap Pull\nwait 1.2"));
  EXPECT_EQ(Count("Coins/Tray"), 1);
  EXPECT_EQ(First("Coins/Tray")->CurrentState(), ObjectState::Active);
  // Empties the stock, so the next pull can only give out a coin that was swallowed. Of the ten
  // coins two are then in the tray, and the other eight are the orphans counted below.
  for (int i = 0; i < 9; ++i) Move("Coins/Stock", "Prizes/SwallowedCoins");
  ASSERT_TRUE(stage.RunScript("tap Pull\nwait 1.2"));
  EXPECT_EQ(Count("Coins/Tray"), 2) << "the lever gives out coins that the machines have taken";
  EXPECT_EQ(LocalSceneManager::Instance()->OrphanItems().size(), 8u);
}

TEST_F(ArcadeTest, ACoinStartsAGameAndReturnsAtTheNextVisit) {
  Pay(Slot);
  auto* coin = First(Slot);
  stage.Run(0.5f);
  EXPECT_FALSE(At<ArcadeCoinAttachArea>(Slot)->TriggerAction(First("Coins/Stock"), true)) << "the first coin still slides in, so the slot takes no other";
  EXPECT_NE(coin->CurrentState(), ObjectState::Active) << "the coin can't be taken out again";
  // After 1.7 seconds in all the coin has left the slot for the swallowed coins, and the game
  // runs.
  stage.Run(1.2f);
  EXPECT_TRUE(At<ArcadeRocket>("Rocket")->IsRunning());
  EXPECT_EQ(coin->HoldingArea(), At<ActionAreaAttach>(Swallowed));
  Go(ShoppingCentre);
  Go(Arcade);
  EXPECT_EQ(Count("Coins/Stock"), 10);
  EXPECT_EQ(Count(Swallowed), 0);
}

TEST_F(ArcadeTest, TicketsComeOutOneByOneInStripsOfThree) {
  auto& printer = Print(2);
  printer.PrintTicket(2);  // a second win while the tickets of the first are printed
  // A ticket takes about half a second, and the two extra steps make sure that the next one has
  // been added. The strip can't be dragged while it is still growing.
  for (int printed : {1, 2, 3}) {
    ASSERT_TRUE(Strip());
    EXPECT_EQ(Strip()->GetTicketAmount(), printed);
    EXPECT_FALSE(Strip()->Drag()->Enabled());
    stage.Run(0.5f);
    stage.Step(2);
  }
  EXPECT_EQ(Strip()->GetTicketAmount(), 1) << "a new strip begins after the full one has fallen";
  stage.Run(1);
  EXPECT_TRUE(Strip()->Drag()->Enabled());
  // Four of the twenty tickets have been printed.
  EXPECT_EQ(Count("Prizes/Tickets"), 16);
  int fallen = 0;
  // The full strip now lies on the floor itself, which is the area with the empty path. Only the
  // ticket that leads a strip is held there, so its amount covers all three.
  for (auto* object : At<ActionAreaAttach>("")->PossessedObjects())
    if (auto* ticket = dynamic_cast<QuorraArcadeTicketItem*>(object)) {
      fallen = ticket->GetTicketAmount();
      EXPECT_TRUE(ticket->IsFolded());
      // A ticket that is dropped on any ticket of a strip is added to the strip's end.
      EXPECT_TRUE(ticket->TicketSlot()->TriggerAction(First("Prizes/Tickets"), false));
      EXPECT_EQ(ticket->GetTicketAmount(), 4);
      break;
    }
  EXPECT_EQ(fallen, 3);
}

TEST_F(ArcadeTest, AStripOfTicketsIsSavedAndCanBeTorn) {
  Print(3);
  stage.Run(0.2f);  // the place is saved while tickets are still being printed
  Go(ShoppingCentre);
  Go(Arcade);
  ASSERT_TRUE(Strip());
  ASSERT_EQ(Strip()->GetTicketAmount(), 3);
  EXPECT_FALSE(Strip()->IsFolded());
  const float end = Object("Rocket/TicketPrinter/Tickets/End")->Position().y;
  // The first ticket printed hangs lowest, one height below the printer's end for each ticket
  // after it. Three tickets put it two heights down, and a single ticket hangs right at the end.
  EXPECT_NEAR(Strip()->Position().y, end - 2 * Strip()->Height(), 0.01f);
  QuorraArcadeTicketItem* second = nullptr;
  ASSERT_TRUE(Strip()->GetChildItem(second));
  // The first drag brings the rocket into view; the second takes hold of the second ticket, which
  // comes off together with the third. The first ticket stays in the printer and moves up to its
  // end.
  ASSERT_TRUE(stage.RunScript("drag 50%,88% to 10%,88%\nwait 1\ndrag /Arcade/Floor/Rocket/TicketPrinter/Tickets/GameTicket/Next/GameTicket to world:41,1\nwait 1"));
  EXPECT_EQ(second->GetTicketAmount(), 2);
  EXPECT_TRUE(second->IsFolded());
  EXPECT_EQ(Strip()->GetTicketAmount(), 1);
  EXPECT_NEAR(Strip()->Position().y, end, 0.01f);
  // The next ticket is printed while the rest of a strip still slides up.
  Strip()->Owner().Move({0, -Strip()->Height(), 0});
  // The strip was pushed down by one height, so hanging it out makes it slide up. The new ticket
  // comes 0.2 seconds into that slide, and both movements must end with two tickets in their right
  // places.
  At<QuorraArcadeTicketOutputer>("Rocket/TicketPrinter/Tickets")->HangOut();
  stage.Run(0.2f);
  Print(1);
  stage.Run(1);
  EXPECT_NEAR(Strip()->Position().y, end - Strip()->Height(), 0.01f) << "no gap between the printer and the strip";
}

TEST_F(ArcadeTest, MovedTicketsForgetTheirOldStrip) {
  QuorraArcadeTicketItem* tickets[2];
  for (auto*& ticket : tickets) {
    ticket = dynamic_cast<QuorraArcadeTicketItem*>(First("Prizes/Tickets"));
    ticket->HoldingArea()->InterruptAction(ticket);
  }
  auto [first, second] = tickets;
  // Linking makes the first ticket the holder of the second. Taking the second out of the first
  // one's slot and laying it on the floor must clear that link again.
  first->LinkTicket(second);
  EXPECT_EQ(second->ParentHolder(), &first->Component::Owner());
  first->TicketSlot()->InterruptAction(second);
  ASSERT_TRUE(At<ActionAreaAttach>("")->TriggerAction(second, false));
  EXPECT_EQ(second->ParentHolder(), nullptr);
}

struct PrizeTest : ArcadeTest {
  static constexpr const char* Mouth = "Prizes/Mouth";
  /// Puts a strip of `tickets` tickets into the prize machine, and waits until the machine has counted them.
  void Feed(int tickets) {
    // Builds the strip by hand: the first ticket leads, and each further one is taken out of the
    // stock before it is linked. The stock must hold at least as many tickets as are asked for.
    auto* stock = At<ActionAreaAttach>("Prizes/Tickets");
    auto* strip = dynamic_cast<QuorraArcadeTicketItem*>(First("Prizes/Tickets"));
    stock->InterruptAction(strip);
    for (int i = 1; i < tickets; ++i) {
      auto* next = First("Prizes/Tickets");
      stock->InterruptAction(next);
      strip->LinkTicket(next);
    }
    ASSERT_TRUE(At<ActionArea>(Mouth)->TriggerAction(strip, true));
    // Counted tickets go back to the stock, so twenty means that the whole strip has been counted.
    // Tickets lying elsewhere in the arcade would make this wait fail.
    ASSERT_TRUE(stage.RunUntil([] { return Count("Prizes/Tickets") == 20; }));
  }
  static bool IsOpen() { return At<ActionArea>(Mouth)->CurrentState() == ObjectState::Active; }
};

TEST_F(PrizeTest, EachTicketBuysAGiftOrElseACoin) {
  // Swallowed coins are the prizes that remain once the gifts run out.
  for (int i = 0; i < 3; ++i) Move("Coins/Stock", "Prizes/SwallowedCoins");
  Feed(4);
  EXPECT_FALSE(IsOpen());
  // The first prize is out when the counting ends, and one more follows each 1.5 seconds. The
  // mouth stays closed until the last has been given.
  for (int given : {1, 2, 3, 4}) {
    EXPECT_EQ(Count("Prizes/Prizes"), given);
    stage.Run(1.5f);
  }
  EXPECT_TRUE(IsOpen());
  stage.Run(3);
  for (auto* prize : At<ActionAreaAttach>("Prizes/Prizes")->PossessedObjects()) EXPECT_EQ(prize->CurrentState(), ObjectState::Active);
  // Seven tickets have now been paid in all. They use up the five gifts and two of the three
  // swallowed coins, which leaves one.
  Feed(3);
  stage.Run(9);
  EXPECT_EQ(Count("Prizes/Gifts"), 0);
  EXPECT_EQ(Count("Prizes/SwallowedCoins"), 1);
  EXPECT_TRUE(IsOpen());
}

TEST_F(PrizeTest, RemainingPrizesAreGivenOutWhenTheChildLeaves) {
  for (int i = 0; i < 3; ++i) Move("Coins/Stock", "Prizes/SwallowedCoins");
  Feed(7);
  // Only some of the seven prizes have come out by now; leaving the arcade must hand over the
  // others.
  stage.Run(2);
  Go(ShoppingCentre);
  Go(Arcade);
  EXPECT_EQ(Count("Prizes/Prizes"), 7);
  // Seven coins had stayed in the stock, and the one left of the three swallowed ones joins them.
  EXPECT_EQ(Count("Coins/Stock"), 8) << "the swallowed coin that wasn't won is back in the stock";
  EXPECT_TRUE(IsOpen());
}

TEST_F(PrizeTest, PrizesOnTheirWayLieSideBySideAfterAReturn) {
  Feed(3);
  stage.Run(3.5f);  // the first prize lies in the tray, the others are still in the tube and the chute
  Go(ShoppingCentre);
  Go(Arcade);
  std::vector<float> spots;
  for (auto* prize : At<ActionAreaAttach>("Prizes/Prizes")->PossessedObjects()) spots.push_back(prize->Component::Owner().Position().x);
  ASSERT_EQ(spots.size(), 3u);
  // The area doesn't promise an order from left to right, so the spots are sorted before the gaps
  // between neighbours are measured.
  std::ranges::sort(spots);
  EXPECT_GT(spots[1] - spots[0], 0.4f);
  EXPECT_GT(spots[2] - spots[1], 0.4f);
}

TEST_F(PrizeTest, PrizesThatASaveHasGivenOutStayInTheTray) {
  while (Count("Prizes/Gifts") > 1) Move("Prizes/Gifts", "");
  // One gift and one swallowed coin are left, so the first ticket buys the gift and the second the
  // coin.
  Move("Coins/Stock", "Prizes/SwallowedCoins");
  // A prize that is above this height is still falling or has been sent through the machine again.
  const float top = At<ActionAreaAttach>("Prizes/Prizes")->AreaCollider()->WorldBounds().max.y + 0.1f;
  for (int prizes : {1, 2}) {  // a gift, then a coin
    Feed(1);
    // The save puts the prize into the tray before the machine has dropped it. The machine must
    // not drop it a second time.
    LocalSceneManager::Find()->SaveSceneData();  // also happens when the window loses the focus
    // Looks right after the save and then at each quarter of a second, for five seconds in all.
    for (int i = 0; i < 20; ++i, stage.Run(0.25f))
      for (auto* prize : At<ActionAreaAttach>("Prizes/Prizes")->PossessedObjects()) EXPECT_LT(prize->Component::Owner().Position().y, top);
    EXPECT_EQ(Count("Prizes/Prizes"), prizes);
  }
}

TEST_F(PrizeTest, TicketsBuyCoinsUntilNoneAreLeft) {
  while (Count("Prizes/Gifts")) Move("Prizes/Gifts", "");
  while (Count("Coins/Stock") > 2) Move("Coins/Stock", "");
  // Two coins are left, one swallowed and one in the stock. Both are given out for the three
  // tickets, and the third ticket gets nothing.
  Move("Coins/Stock", "Prizes/SwallowedCoins");
  Feed(3);
  stage.Run(9);
  EXPECT_EQ(Count("Prizes/Prizes"), 2);
  EXPECT_TRUE(IsOpen());
  // Nothing is left to win, so the mouth must be open again as soon as the tickets are counted;
  // otherwise the second strip would be refused.
  Feed(2);
  Feed(2);
  stage.Step();
  EXPECT_TRUE(IsOpen());
}

TEST_F(ArcadeTest, TheRocketsButtonMovesEvenWithoutAGame) {
  const auto look = [] { return Object("Rocket/Console/Button")->Get<PictureRenderer>()->picture->Name(); };
  ASSERT_TRUE(stage.RunScript("drag 80%,92% to 30%,92%\nwait 1"));
  stage.Press(Camera::Main()->WorldToScreen(Object("Rocket/Console/Button")->Position()).XY());
  stage.Step();
  EXPECT_EQ(look(), "arcade/RocketButtonPressed");
  stage.Release();
  stage.Step();
  EXPECT_EQ(look(), "arcade/RocketButton");
  // The finger slides off the button before it is lifted, so the button gets no release over
  // itself.
  ASSERT_TRUE(stage.RunScript("press /Arcade/Floor/Rocket/Console/Button\nmove 50%,70%\nwait 2 steps\nrelease\nwait 2 steps"));
  EXPECT_EQ(look(), "arcade/RocketButton") << "the button also comes up when the finger is lifted beside it";
  EXPECT_FALSE(At<ArcadeRocket>("Rocket")->IsRunning());
}

TEST_F(ArcadeTest, OnlyFastTapsWinTheRocketGame) {
  auto* rocket = At<ArcadeRocket>("Rocket");
  auto* seat = Object("Rocket/Seat");
  const float bottom = seat->Position().y;
  const auto begin = [&] {
    Pay(Slot);
    ASSERT_TRUE(stage.RunUntil([&] { return rocket->IsRunning(); }));
  };
  begin();
  // A single touch lifts the seat by 1.7 within half a second, and after 1.6 seconds it is down
  // again. That is too little for a win.
  rocket->OnButtonTouch();
  stage.Run(0.5f);
  EXPECT_NEAR(seat->Position().y, bottom + 1.7f, 0.02f);
  stage.Run(1.1f);
  EXPECT_NEAR(seat->Position().y, bottom, 0.01f);
  stage.Run(8.5f);  // the game ends ten seconds after its start
  EXPECT_FALSE(rocket->IsRunning());
  stage.Run(3);
  EXPECT_FALSE(Strip());

  begin();
  stage.Run(6);
  // Touches the button at the first check and then at each eighth while the game runs. The
  // condition must come true within 3.9 seconds, so the game is won before its ten seconds are
  // over.
  ASSERT_TRUE(stage.RunUntil([&, steps = 0]() mutable {
    if (rocket->IsRunning() && steps++ % 8 == 0) rocket->OnButtonTouch();
    return !rocket->IsRunning();
  }, 3.9f));
  // The time limit passes during this wait, and it must not take the win away.
  stage.Run(3.2f);  // the game's ten seconds end while the seat comes down
  EXPECT_TRUE(Strip()) << "a win in the last seconds counts";
  EXPECT_EQ(At<ActionArea>(Slot)->CurrentState(), ObjectState::Active);
}

TEST_F(ArcadeTest, ATimerCountsWholeSecondsDown) {
  // The callback is a plain function pointer, which can't capture a local variable, so the count
  // is static. It is set to 0 in its own statement, because a static keeps its value if the test
  // runs again in the same process.
  static int rings;
  rings = 0;
  auto* object = stage.AddJson(R"({"template": "arcade/Timer"})");
  auto* timer = object->Get<QuorraArcadeTimer>();
  timer->timeOverCallback.Add(static_cast<void (*)()>([] { ++rings; }));
  const auto shown = [&] {
    // The last character of the picture's name is the digit that it shows.
    const auto digit = [&](const char* at) { return object->Find(at)->Get<PictureRenderer>()->picture->Name().back(); };
    return std::string{digit("Number/Left"), digit("Number/Right")};
  };
  timer->SetCutdownTime(12.5f);
  EXPECT_EQ(shown(), "12");
  timer->StartCutDown();
  // 12.5 - 3.1 leaves 9.4 seconds. The number shows the whole seconds, "09", and the bar shrinks
  // to 9.4 / 12.5, about 0.75 of its length.
  stage.Run(3.1f);
  EXPECT_EQ(shown(), "09");
  EXPECT_NEAR(object->Find("Bar/Front")->LocalScale().x, 9.4f / 12.5f, 0.02f);
  // At 12.4 seconds the timer has not rung yet. Three seconds later it has rung once and not
  // again.
  stage.Run(9.3f);
  EXPECT_EQ(rings, 0);
  stage.Run(3);
  EXPECT_EQ(rings, 1);
  EXPECT_EQ(shown(), "00");
  // Two digits can't show 123, so the display stops at 99.
  timer->UpdateNumber(123, -2);
  EXPECT_EQ(shown(), "99");
}

}  // namespace
}  // namespace QX::Vesk::Quorra
