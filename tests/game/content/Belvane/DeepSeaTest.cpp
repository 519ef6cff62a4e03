/*
 * Plays through the deep sea place with scripted touches and direct calls, then compares
 * positions, lamps and songs with what a child should see. The fixture selects the edition and
 * enters the place before each test, and its two lookups find objects by their path below
 * /DeepSea/. The submarine tests share one chain: the rudder sits in the pin, a tap on it turns
 * the submarine, and the view goes along until a touch. Simulated time passes when the stage runs
 * or a script waits, so most checks come after a run that is long enough for the movement.
 */
#include "../../HomeTest.h"
#include "devtools/PlaceInspector.h"
#include "engine/time/Time.h"
#include "game/content/Belvane/DeepSea/DeepSeaShellSong.h"
#include "game/content/Belvane/DeepSea/Submarine.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Belvane {
namespace {

struct DeepSeaTest : HomeTest {
  void SetUp() override {
    VeskGameName::SelectEdition("Belvane");
    Go(DeepSea);
  }
  // Includes switched-off objects, because the tests also ask for things such as a lamp that is
  // out.
  static SceneObject* Object(const std::string& path) { return Scenes::FindObject("/DeepSea/" + path, Inactive::Include); }
  // Gives null for a missing object as well as for a missing component, so a test can assert on
  // the pointer before it uses it.
  template <class T> static T* At(const std::string& path) { return Object(path) ? Object(path)->Get<T>() : nullptr; }
};

TEST_F(DeepSeaTest, TheSubmarineRunsAsLongAsItsRudderIsInPlace) {
  auto* rudder = At<ItemDraggable>("Ground/Submarine/Pin/DeepSeaRudder");
  auto* pin = At<ActionAreaAttach>("Ground/Submarine/Pin");
  ASSERT_TRUE(rudder && pin);
  EXPECT_TRUE(Object("Ground/Submarine/LampOn")->IsActive());
  Drop(rudder, {20, 3});
  EXPECT_FALSE(Object("Ground/Submarine/LampOn")->IsActive());
  EXPECT_TRUE(Object("Ground/Submarine/Still")->IsActive());
  // The pin refuses a shell, so the lamp can't be lit again by putting just anything in the
  // rudder's place.
  EXPECT_FALSE(pin->TriggerAction(At<ItemDraggable>("Ground/DeepSeaConch_04"), false));
  ASSERT_TRUE(pin->TriggerAction(rudder, false));
  stage.Run(1);
  EXPECT_TRUE(Object("Ground/Submarine/LampOn")->IsActive());
}

TEST_F(DeepSeaTest, EachTurnOfTheRudderSteersTheSubmarineTheOtherWay) {
  auto* submarine = Object("Ground/Submarine");
  auto* rudder = At<ItemDraggable>("Ground/Submarine/Pin/DeepSeaRudder");
  ASSERT_TRUE(submarine && rudder);
  for (int turn = 0; turn < 3; ++turn) {
    // The direction is read before the tap, because the tap reverses it. A submarine that drives
    // off must then move left, so `way` is -1: a move from x 10 to 8.5 gives -1.5 * -1 = 1.5,
    // which is more than 1.2.
    const float from = submarine->Position().x, way = submarine->Get<Submarine>()->DrivesOff() ? -1 : 1;
    rudder->OnItemTap();
    stage.Run(2.2f);
    EXPECT_GT((submarine->Position().x - from) * way, 1.2f);
  }
  Drop(rudder, {20, 3});
  const float from = submarine->Position().x;
  rudder->OnItemTap();
  stage.Run(1);
  EXPECT_EQ(submarine->Position().x, from) << "a rudder that was taken off steers nothing";
}

TEST_F(DeepSeaTest, TheViewFollowsTheSubmarineUntilATouch) {
  auto* submarine = Object("Ground/Submarine");
  const auto& view = *LocalSceneManager::Find()->CameraController();
  const float home = submarine->Position().x;
  // Runs in steps of half a second and keeps the largest distance to the right of the start. A
  // single look at the end could miss the turning point. The result is never below 0, even if the
  // submarine stays to the left.
  const auto drive = [&](float seconds) {
    float farthest = 0;
    for (float t = 0; t < seconds; t += 0.5f) {
      stage.Run(0.5f);
      farthest = std::max(farthest, submarine->Position().x - home);
    }
    return farthest;
  };
  At<ItemDraggable>("Ground/Submarine/Pin/DeepSeaRudder")->OnItemTap();
  EXPECT_GT(drive(10), 25);
  EXPECT_NEAR(view.Position().x, submarine->Position().x, 7);
  // After 10 + 20 seconds the submarine is back near its start, and the view must have come back
  // with it.
  drive(20);
  EXPECT_NEAR(submarine->Position().x, home, 4);
  EXPECT_NEAR(view.Position().x, submarine->Position().x, 7);

  At<ItemDraggable>("Ground/Submarine/Pin/DeepSeaRudder")->OnItemTap();
  stage.Run(1);
  // A touch near the lower edge of the screen ends the following. From then on the submarine may
  // go more than 20 units away while the view stays at `left`.
  stage.RunScript("tap 50%,95%\nwait 1");
  const float left = view.Position().x;
  EXPECT_GT(drive(7), 20);
  EXPECT_NEAR(view.Position().x, left, 0.1f);
}

TEST_F(DeepSeaTest, TheSubmarineCruisesOnWhileTheChildIsElsewhere) {
  // Seconds after which the cruising submarine is back at the same x. The test relies on this
  // period: it compares two moments that lie exactly one round trip apart.
  constexpr float ThereAndBack = 14;
  const auto x = [] { return Object("Ground/Submarine")->Position().x; };
  stage.Run(2);
  const double start = Time::Now();
  const float from = x();
  Go(Atlantis);
  Go(DeepSea);
  // The visit to the other place uses up part of the round trip, and the rest is run here. If 3
  // seconds passed on the way, 11 more follow. A longer absence would leave a negative rest, hence
  // the assertion.
  const float away = static_cast<float>(Time::Now() - start);
  ASSERT_LT(away, ThereAndBack);
  stage.Run(ThereAndBack - away);
  EXPECT_NEAR(x(), from, 0.1f);
}

TEST_F(DeepSeaTest, AskingTheShellsAgainRestartsTheirSong) {
  auto* song = At<DeepSeaShellSong>("Ground/Slug");
  auto* head = At<OstrelSVGAnimator>("Ground/Slug/Head");
  ASSERT_TRUE(song && head);
  // Both taps are followed by a wait of 2.4 seconds, and the song still plays each time. It is
  // over after 1.2 more, so it lasts less than about 3.6 seconds. Without a restart, it would have
  // ended before the second check, about 4.8 seconds after the first tap.
  for (int tap = 0; tap < 2; ++tap) {
    EXPECT_TRUE(stage.RunScript("look world:30,5\ntap world:33.5,2.5\nwait 2.4"));
    EXPECT_TRUE(song->IsSinging() && head->IsPlaying()) << tap;
  }
  stage.Run(1.2f);
  EXPECT_FALSE(song->IsSinging());

  // The cases lie at the edges of two ranges of ids: 30602 to 30610 give the voices 0 to 8, and
  // 30516 to 30522 give 0 to 6. The neighbours 30601, 30611 and 30523 have no voice, which is -1.
  struct { int id, voice; } cases[]{{30602, 0}, {30610, 8}, {30611, -1}, {30601, -1}, {30516, 0}, {30522, 6}, {30523, -1}, {0, -1}};
  for (auto& c : cases) EXPECT_EQ(DeepSeaShellSong::VoiceOf(c.id), c.voice) << c.id;
}

TEST_F(DeepSeaTest, HeavyThingsSinkToTheGroundEvenDuringASave) {
  auto* shell = At<ItemDraggable>("Ground/DeepSeaConch_04");
  auto* ground = At<ActionAreaAttach>("Ground");
  Drop(shell, {22, 9});
  stage.Run(1);
  EXPECT_EQ(shell->HoldingArea(), ground);
  EXPECT_LT(shell->Position().y, 2);

  // Takes the shell out of its area by hand and hangs it in the water at height 9. No time runs
  // between the attempt to attach it and the save, so the preparation for the save itself has to
  // bring the shell to the ground.
  ground->InterruptAction(shell);
  shell->Owner().SetParent(nullptr);
  shell->Owner().SetPosition({22, 9, 0});
  shell->TryToAttach();
  LocalSceneManager::Instance()->OnScenePreparingSave();
  EXPECT_EQ(shell->HoldingArea(), ground);
}

TEST_F(DeepSeaTest, AFriendBehindTheHelmetCanBeTaken) {
  std::string failure;
  // One touch lasts from the press at x 31.3 to the release at x 52.9. In between, the finger
  // rests for 3 seconds near the right edge of the screen, as the target lies outside the first
  // view.
  ASSERT_TRUE(stage.RunScript("look world:48,4\ntap world:52.9,3\nwait 4\nlook world:33,4\npress world:31.3,7.5\nmove 97%,60% in 0.6\nwait 3\n"
                              "move world:52.9,3.9 in 0.6\nwait 0.6\nrelease\nwait 1.5", &failure)) << failure;
  auto* boy = At<Animal>("Ground/Helmet/Bush/HideAgain/Animal");
  ASSERT_TRUE(boy);
  EXPECT_TRUE(PlaceInspector::IsInReach(*boy));
}

}  // namespace
}  // namespace QX::Vesk::Belvane
