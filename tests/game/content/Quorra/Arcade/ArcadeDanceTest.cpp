/*
 * Plays the arcade's dancing machine from the coin to the tickets. A coin starts a game, signs
 * rise one after another, and a button scores if it matches the oldest sign at the right height.
 * The tests press buttons by calling the machine directly and let time run step by step until a
 * sign can be hit or the game is over. The dancers on the stage and the banner with the final
 * score are checked too.
 */
#include "ArcadeTest.h"
#include "engine/drawing/Animation.h"
#include "game/content/Quorra/Arcade/ArcadeCoinAttachArea.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachine.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineDancingArea.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineScreens.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDancingMachineSign.h"

namespace QX::Vesk::Quorra {
namespace {

struct DanceTest : ArcadeTest {
  QuorraArcadeDancingMachine* machine = nullptr;
  void SetUp() override {
    ArcadeTest::SetUp();
    machine = At<QuorraArcadeDancingMachine>("Dance");
  }
  // The coin slot is active only while the machine takes a coin, so this also tells whether a game
  // has ended.
  static bool IsOpen() { return At<ActionArea>("Dance/CoinSlot/Slot")->CurrentState() == ObjectState::Active; }
  // The tickets come as one strip that knows its number. Without a strip, nothing was won.
  static int Won() {
    auto* strip = dynamic_cast<QuorraArcadeTicketItem*>(First("Dance/TicketPrinter/Tickets"));
    return strip ? strip->GetTicketAmount() : 0;
  }
  // Pays and waits for the first sign, so that `Oldest` has something to return afterwards.
  void Begin() {
    Pay("Dance/CoinSlot/Slot");
    ASSERT_TRUE(stage.RunUntil([&] { return !machine->RisingSigns().empty(); }));
  }
  QuorraArcadeDancingMachineSign* Oldest() { return machine->RisingSigns().empty() ? nullptr : machine->RisingSigns().front().Get(); }
  // Gives the next of the five types and goes from 4 back to 0, so the result always differs from
  // `type`.
  static DancingMchineSignType Other(DancingMchineSignType type) { return static_cast<DancingMchineSignType>((static_cast<int>(type) + 1) % 5); }
};

TEST_F(DanceTest, ButtonsCountOnlyWhenTheOldestSignIsHighEnough) {
  Begin();
  auto* sign = Oldest();
  stage.Run(0.5f);
  machine->OnButtonPressed(sign->CurrentType());
  stage.Run(0.3f);
  ASSERT_EQ(Oldest(), sign) << "a button has no effect while the sign is too low";
  // The wrong button makes the sign shake, and the right one pressed during the shaking must not
  // count.
  machine->OnButtonPressed(Other(sign->CurrentType()));
  machine->OnButtonPressed(sign->CurrentType());
  stage.Run(0.3f);
  ASSERT_EQ(Oldest(), sign) << "a button has no effect while the sign shakes";
  EXPECT_EQ(machine->Score(), 0);
  machine->OnButtonPressed(sign->CurrentType());
  // The second press comes before the sign is gone, but the score must rise by one only.
  machine->OnButtonPressed(sign->CurrentType());
  stage.Run(0.3f);
  EXPECT_NE(Oldest(), sign);
  EXPECT_EQ(machine->Score(), 1);
}

TEST_F(DanceTest, TheDanceScoreDecidesTheTickets) {
  // Nine and ten hits lie on either side of a limit: one hit more brings a second ticket.
  struct { int hits, tickets; } cases[] = {{9, 1}, {10, 2}, {16, 3}};
  for (auto& c : cases) {
    Begin();
    int hits = 0;
    ASSERT_TRUE(stage.RunUntil([&] {
      // Answers signs until the wanted number of hits is reached and lets the rest go by, so the
      // game ends with exactly this score.
      if (auto* sign = Oldest(); sign && hits < c.hits && sign->CanBeTouch()) machine->OnButtonPressed(sign->CurrentType()), ++hits;
      return !machine->IsRunning();
    }, 34));
    EXPECT_TRUE(IsOpen());
    stage.Run(2);
    EXPECT_EQ(Won(), c.tickets) << c.hits;
    while (Count("Dance/TicketPrinter/Tickets")) Move("Dance/TicketPrinter/Tickets", "");
  }
}

TEST_F(DanceTest, FriendsStopDancingWhenTheyLeaveTheStage) {
  auto* dancer = First("Rocket/Seat/Passenger");
  At<ActionAreaAttach>("Rocket/Seat/Passenger")->InterruptAction(dancer);
  auto* stageArea = At<QuorraArcadeDancingMachineDancingArea>("Dance/Stage");
  stageArea->ForceTriggerAction(dancer);
  auto* animator = dancer->Get<Animator>();
  ASSERT_TRUE(animator);
  float before = 0;
  for (int i = 0; i < 8; ++i) {
    stageArea->Dancing();
    // Each call must pick another style than the last one. The animator's state follows the
    // number, so style 3 plays `Dance_3`.
    EXPECT_NE(animator->Number("StyleIndex"), before);
    before = animator->Number("StyleIndex");
    stage.Run(0.3f);
    EXPECT_EQ(animator->State(), "Dance_" + std::to_string(int(before)));
  }
  stageArea->InterruptAction(dancer);
  // On leaving, the friend loses the animator, and the body and leg must return to their resting
  // pose instead of keeping the last step.
  EXPECT_FALSE(dancer->Get<Animator>());
  EXPECT_FLOAT_EQ(dancer->Owner().Find("Body")->LocalAngle(), 0);
  EXPECT_EQ(dancer->Owner().Find("Body")->LocalPosition(), Vec3());
  EXPECT_NEAR(dancer->Owner().Find("Body/LeftLeg")->LocalAngle(), 270, 0.01f);
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(DanceTest, ACoinRightAfterAGameStartsOneNewGame) {
  auto* banner = At<QuorraArcadeDancingMachineBannerManager>("Dance/Banner");
  Begin();
  ASSERT_TRUE(stage.RunUntil([&] {
    if (auto* sign = Oldest(); sign && sign->CanBeTouch()) machine->OnButtonPressed(sign->CurrentType());
    return !machine->IsRunning();
  }, 34));
  EXPECT_GT(banner->GetFinalScore(), 9);
  stage.Run(0.5f);
  // The slot is closed and the machine told of the coin by hand, so the new game starts without
  // waiting for a coin to drop.
  At<ArcadeCoinAttachArea>("Dance/CoinSlot/Slot")->SetAreaEnable(false);
  machine->OnCoinInside();
  EXPECT_EQ(banner->GetFinalScore(), 0);
  stage.Run(1.5f);  // the last game's panels close meanwhile, but must not stop the new game
  EXPECT_FALSE(IsOpen());
  ASSERT_TRUE(stage.RunUntil([&] { return !machine->RisingSigns().empty(); }, 4));
}

}  // namespace
}  // namespace QX::Vesk::Quorra
