/*
 * Tests small components that designers attach to objects: doors, particle and sound players,
 * toggles, tap counters, motions and special areas. Most tests build one object from JSON with
 * Make, drive its component directly or by touch, and let simulated time pass. Events end in a
 * Listener on the same object, which records them as letters, so a string such as "bc" shows both
 * which events came and in what order. The waits are chosen to fall just before or after a limit
 * given in the JSON.
 */
#include "../../core/scenes/props/PropsTest.h"
#include "../../core/world/CharacterTest.h"
#include "game/core/items/ActionAreaAttachHover.h"
#include "game/core/items/areas/AreaVariants.h"
#include "game/core/scenes/helpers/AnimationHelpers.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/helpers/SoundHelpers.h"
#include "game/core/scenes/helpers/TapHelpers.h"
#include "game/core/scenes/helpers/ToggleHelpers.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Core {
namespace {

/// Records which of its functions are called by events.
class Listener : public Component {
  DESCRIBED(Listener, Component, "test.HelperListener")
 public:
  std::string text;
  // Returns the letters recorded since the last call and empties the record, so each check sees
  // just the events that came after the one before.
  std::string Told() { return std::exchange(text, ""); }
  void A() { text += "a"; }
  void B() { text += "b"; }
  void C() { text += "c"; }
  void D() { text += "d"; }
};
void Listener::Describe(Description& d) {
  Component::Describe(d);
  // These names are what the JSON refers to in fields such as {"call": "A"}.
  d("A", &Listener::A)("B", &Listener::B)("C", &Listener::C)("D", &Listener::D);
}

struct HelpersTest : PropsTest {
  HelpersTest() { ClassOf<Listener>(); }
  // Builds an object with a Listener, the components in others and a T with the given fields, and
  // returns the T. The text in others is pasted before T's entry, so it must end with a comma
  // unless it is empty.
  template <class T> T* Make(const std::string& fields, const std::string& others = "") {
    return stage.AddJson(R"({"name": "Helper", "test.HelperListener": {}, )" + others + "\"" + std::string(T::Info().name) + "\": {" + fields + "}}")->template Get<T>();
  }
  static std::string Told(Component* helper) { return helper->Get<Listener>()->Told(); }
};

struct DoorMechanismTest : HelpersTest {
  /// Creates a door with an area behind it. The door needs half a second to open or close.
  DoorMechanism* Door(const std::string& fields = "") {
    // The text in fields is pasted behind the last event, so it must begin with a comma unless it
    // is empty.
    behind = Area("Behind", {3, 3}, {1, 1});
    Open();
    auto* door = Make<DoorMechanism>(R"("animation": ".", "openSound": "DrawerOpen", "closeSound": "DrawerClose",
        "OnDoorOpen": {"call": "A"}, "OnDoorClose": {"call": "B"}, "OnDoorCloseComplete": {"call": "C"})" + fields,
        R"("PictureRenderer": {}, "OstrelSVGAnimator": {"playOnAwake": false, "useStandardFPS": false, "fps": 4, "frames": ["effects/Drop", "effects/Sparkle"]}, )");
    door->disabledAreasWhenClosed = {behind};
    door->Initialize();
    place->OnSceneInitialized();
    stage.Run(0.1f);
    // Drops whatever was recorded during the setup, so that a test starts with an empty record.
    Told(door);
    return door;
  }
  ActionAreaAttach* behind = nullptr;
};

TEST_F(DoorMechanismTest, AnOpenDoorActivatesTheAreaBehindIt) {
  auto* door = Door();
  EXPECT_EQ(behind->CurrentState(), ObjectState::InActive);
  door->ToggleDoor();
  EXPECT_TRUE(door->IsAnimating());
  EXPECT_EQ(behind->CurrentState(), ObjectState::Active);
  EXPECT_TRUE(Heard("DrawerOpen"));
  door->ToggleDoor();  // ignored while the door moves
  stage.Run(0.6f);
  // Asks for an open door, which it already is. With the ignored call before it, three calls have
  // led to a single "a".
  door->ToggleDoor(true);
  EXPECT_EQ(Told(door), "a");
  door->ToggleDoor();
  // Closing reports "b" as soon as it begins, and "c" once the door is shut.
  EXPECT_EQ(Told(door), "b");
  stage.Run(0.6f);
  EXPECT_EQ(Told(door), "c");
  EXPECT_EQ(behind->CurrentState(), ObjectState::InActive);

  door->ToggleDoor(true);
  stage.Run(0.2f);
  Told(door);
  // Unlike the plain call above, this one takes effect while the door moves: 0.2 seconds into the
  // opening, the area is switched off at once, and closing still reports "b" and then "c".
  door->ToggleDoor(false, true);
  EXPECT_EQ(behind->CurrentState(), ObjectState::InActive);
  stage.Run(0.6f);
  EXPECT_EQ(Told(door), "bc");
}

TEST_F(DoorMechanismTest, ADoorOpensForHeldThings) {
  Area("Floor", {0, -4}, {16, 1});
  Area<ActionAreaAttachHover>("Before", {0, 0}, {2, 2});
  auto* door = Door(R"(, "opensFor": "/Place/Before")");
  auto* toy = Thing("Toy", {-4, -4});
  stage.Press(At({-4, -4}));
  Pass({-4, -4}, {-4, 0});
  Pass({-4, 0}, {4, 0});
  EXPECT_FALSE(door->IsOpen()) << "the door must not open for a thing that only passes";
  Pass({4, 0}, {0, 0});
  stage.Run(0.5f);
  EXPECT_TRUE(door->IsOpen());
  Pass({0, 0}, {4, 0});
  stage.Run(1.5f);
  EXPECT_FALSE(door->IsOpen()) << "the door must close when the thing has gone";

  Pass({4, 0}, {0, 0});
  stage.Run(0.5f);
  // The toy goes behind the door while the finger still holds it, so the release comes after the
  // area has taken it.
  ASSERT_TRUE(behind->TriggerAction(toy, false));
  stage.Release();
  stage.Run(2);
  EXPECT_TRUE(door->IsOpen()) << "the door must stay open after something was put in";
}

TEST_F(DoorMechanismTest, OnlyTheKeyOpensTheLock) {
  Area("Floor", {0, -4}, {16, 1});
  Area<ActionAreaAttachHover>("Lock", {0, 0}, {2, 2}, R"("acceptedItemFilterType": "ItemId", "acceptedItems": [10134])");
  auto* door = Door(R"(, "lock": "/Place/Lock")");
  // The cases are a wrong key, the right key while wrapped, and the right key unwrapped. The
  // earlier toys aren't removed, so each case has its own x to make sure that the finger takes the
  // new one.
  struct { int id; float x; bool wrapped, opens; } cases[]{{10133, -4, false, false}, {10134, -2, true, false}, {10134, 4, false, true}};
  for (auto& c : cases) {
    const Vec2 at{c.x, -4};
    auto* toy = Thing("Toy", at, "\"itemId\": " + std::to_string(c.id));
    if (c.wrapped) toy->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
    Hold(at, {0, 0});
    // The key leaves the lock again before it is let go, so holding it there must be enough to
    // open the door.
    Pass({0, 0}, at + Vec2{0, 1});
    stage.Release();
    stage.Run(1);
    EXPECT_EQ(door->IsOpen(), c.opens) << "only a key that isn't wrapped must open the door, which then stays open";
  }
}

TEST_F(DoorMechanismTest, AClosedDoorHidesTheThingsBehindIt) {
  auto* door = Door(R"(, "isHideItemsWhenClosed": true)");
  // A closed door that hides things starts in the hiding state. While closing, it passes through
  // InActive first and hides the things only at the end.
  EXPECT_EQ(behind->CurrentState(), ObjectState::InActiveAndHiding);
  door->ToggleDoor();
  stage.Run(0.6f);
  EXPECT_EQ(behind->CurrentState(), ObjectState::Active);
  door->ToggleDoor();
  EXPECT_EQ(behind->CurrentState(), ObjectState::InActive) << "things must stay visible until the door is closed";
  stage.Run(0.6f);
  EXPECT_EQ(behind->CurrentState(), ObjectState::InActiveAndHiding);
}

TEST_F(HelpersTest, ParticlesComeFromTheSceneOrFromAnAsset) {
  const auto playing = [](SimpleParticlePlayer* player) {
    int count = 0;
    // Adding a bool adds 0 or 1. The search includes the object itself, which is how the system
    // beside the first player is found.
    for (auto* system : player->Owner().GetAllBelow<ParticleSystem>()) count += system->IsPlaying();
    return count;
  };
  auto* here = Make<SimpleParticlePlayer>("", R"("ParticleSystem": {"playOnStart": false}, )");
  auto* copies = Make<SimpleParticlePlayer>(R"("particleAsset": "effects/Dripping")");
  auto* one = Make<SimpleParticlePlayer>(R"("particleAsset": "effects/Dripping", "reuseParticle": true, "baseLayerRenderer": ".", "layerOffset": 3)",
                                         R"("PictureRenderer": {"sortingOrder": 7}, )");
  // Everything is played twice. The scene's own system is simply used again, the plain asset
  // player adds a second copy, and the one with reuseParticle keeps a single copy, hence the
  // counts 1, 2 and 1.
  for (int i = 0; i < 2; ++i)
    for (auto* player : {here, copies, one}) player->Play();
  stage.Run(0.5f);
  EXPECT_EQ(playing(here), 1);
  EXPECT_EQ(playing(copies), 2);
  EXPECT_EQ(playing(one), 1);
  // The order is the renderer's 7 plus the layerOffset of 3.
  EXPECT_EQ(one->Owner().GetBelow<ParticleSystem>()->sortingOrder, 10);
  one->DelayStop(2);
  // The later call replaces the earlier one: the effect still plays after 0.4 seconds and has
  // stopped after 0.6, long before the first delay of 2 seconds would end.
  one->DelayStop(0.5f);
  stage.Run(0.4f);
  EXPECT_TRUE(one->IsPlaying());
  stage.Run(0.2f);
  EXPECT_FALSE(one->IsPlaying());
  EXPECT_EQ(playing(one), 0);
}

TEST_F(HelpersTest, ParticlesPlayAtRandomOrAllTogether) {
  auto* player = Make<ParticlePlayer>(R"("particleAssets": ["effects/Dripping", "effects/Steam"], "reuseParticle": true)");
  const auto count = [&] { return std::ranges::count_if(player->Owner().GetAllBelow<ParticleSystem>(), [](auto* p) { return p->IsPlaying(); }); };
  player->PlayRandom();
  stage.Run(0.2f);
  EXPECT_EQ(count(), 1);
  // One playing system out of two is enough to count as playing, so this call stops it. The next
  // call finds none playing and starts both.
  player->TogglePlay();
  EXPECT_EQ(count(), 0);
  player->TogglePlay();
  stage.Run(0.2f);
  EXPECT_EQ(count(), 2);
}

TEST_F(HelpersTest, EffectsAndSoundsStillWorkInAnotherPlace) {
  auto* sounds = Make<SoundPlayerHelper>("");
  auto* sparks = Make<SimpleParticlePlayer>(R"("playWhenInitialized": true)", R"("ParticleSystem": {"playOnStart": false}, )");
  sparks->Initialize();
  place->OnSceneInitialized();
  EXPECT_TRUE(sparks->IsPlaying());
  sparks->Stop();
  sounds->PlayOnceByName("RunningWater");

  // Swaps the sound player for another, as happens when a new place opens. A helper that held on
  // to the old player would now use a destroyed object, so it has to find the current one.
  DestroyNow(&place->soundPlayer->Owner());
  place->soundPlayer = stage.AddJson(R"({"name": "Sounds", "SoundPlayer": {"soundLists": ["Props"]}, "children": [{"template": "places/PropSounds"}]})")->Get<SoundPlayer>();
  sparks->Initialize();
  place->OnSceneInitialized();
  EXPECT_TRUE(sparks->IsPlaying());
  sounds->ToggolePlayByName("RunningWater");
  EXPECT_TRUE(Heard("RunningWater"));
  sounds->ToggolePlayByName("RunningWater");
  stage.Run(1);
  EXPECT_FALSE(Heard("RunningWater"));
  sounds->PlayOnceByName("DrawerOpen");
  // The sound must be playable a second time after it has run out, not just while its first
  // playback exists.
  stage.Run(3);  // until the sound has ended
  sounds->PlayOnceByName("DrawerOpen");
  EXPECT_TRUE(Heard("DrawerOpen"));
}

TEST_F(HelpersTest, ASoundIsSilentIfRepeatedTooSoon) {
  auto* helper = Make<OstrelSoundHelper>(R"("soundName": "DrawerOpen", "isItem": false)");
  helper->PlaySound(2);
  EXPECT_TRUE(Heard("DrawerOpen"));
  // Silences the first playback, so that a sound heard below could only come from a later call.
  place->soundPlayer->StopAll();
  // The calls come 1.5, 3 and 4.5 seconds after the audible one. The last two are beyond the limit
  // of 2 seconds but stay silent, so a silent call restarts the wait, too. The call at 6.6 seconds
  // comes 2.1 after the last silent one and is heard.
  for (int i = 0; i < 3; ++i) {
    stage.Run(1.5f);
    helper->PlaySound(2);
    EXPECT_FALSE(Heard("DrawerOpen"));
  }
  stage.Run(2.1f);
  helper->PlaySound(2);
  EXPECT_TRUE(Heard("DrawerOpen"));
}

TEST_F(HelpersTest, ALoopingSoundEndsWhenItsObjectIsHidden) {
  auto* jet = Make<ToggleActiveHelper>(R"("useObjectList": true, "isStaticItem": true, "isLoopSound": true,
      "ActiveSoundName": "RunningWater", "InactiveSoundName": "DrawerClose")");
  auto* water = stage.Add("Water");
  jet->objectList = {water};
  jet->Initialize();
  EXPECT_FALSE(water->IsActive());
  jet->Toggle();
  EXPECT_TRUE(water->IsActive());
  EXPECT_TRUE(Heard("RunningWater"));
  jet->Toggle();
  EXPECT_TRUE(Heard("DrawerClose"));
  stage.Run(0.6f);
  EXPECT_FALSE(Heard("RunningWater"));
  jet->Toggle();
  // The water is showing at this point, so Reset must bring back the hidden state that Initialize
  // set up.
  jet->Reset();
  EXPECT_FALSE(water->IsActive());
}

TEST_F(HelpersTest, AHiddenObjectReappearsAfterADelay) {
  auto* helper = Make<ToggleDelayActiveHelper>(R"("isActive": true, "delayActiveTime": 1)");
  helper->Toggle();
  EXPECT_FALSE(helper->Owner().IsActive());
  helper->Toggle();
  stage.Run(0.7f);
  helper->Toggle();  // restarts the delay before the object reappears
  // The toggle at 0.7 seconds moves the return to 1.7. The object is therefore still hidden at 1.4
  // seconds, although the delay from the start is over, and visible at 1.8.
  stage.Run(0.7f);
  EXPECT_FALSE(helper->Owner().IsActive());
  stage.Run(0.4f);
  EXPECT_TRUE(helper->Owner().IsActive());
}

TEST_F(HelpersTest, EventsAreRaisedInTurnOrAtRandom) {
  auto* turns = Make<ToggleHelper>(R"("toggleOn": {"call": "A"}, "toggleOff": {"call": "B"})");
  for (int i = 0; i < 3; ++i) turns->Toggle();
  EXPECT_EQ(Told(turns), "aba");
  auto* any = Make<ToggleRandomHelper>(R"("toggle": [{"call": "A"}, {"call": "B"}])");
  // If both events are equally likely, the chance that one of them is missing after 30 calls is 2
  // to the power of -29, so the check below practically can't fail by bad luck.
  for (int i = 0; i < 30; ++i) any->Toggle();
  const std::string told = Told(any);
  EXPECT_EQ(told.size(), 30u);
  EXPECT_TRUE(told.find('a') != told.npos && told.find('b') != told.npos);
  // An empty list of events must be accepted, and Toggle must return without raising one.
  Make<ToggleRandomHelper>("")->Toggle();
}

TEST_F(HelpersTest, OnlyTapsInQuickSuccessionAreCounted) {
  auto* counter = Make<TapCountHelper>(R"("needTapCount": 3, "timeLimit": 1, "TapPlay": {"call": "A"})");
  const auto tapAfter = [&](float seconds) { stage.Run(seconds); counter->IncreaseTapCount(); };
  // The taps come at 1.0, 1.5 and 1.9 seconds. The third is 0.9 seconds after the first and so
  // within the limit of 1.
  for (float wait : {1.0f, 0.5f, 0.4f}) tapAfter(wait);
  EXPECT_EQ(Told(counter), "a");
  // The last tap comes 1.5 seconds after the one before it. That is over the limit, so counting
  // starts again and this tap is number one.
  for (float wait : {0.1f, 0.5f, 1.5f}) tapAfter(wait);
  EXPECT_EQ(Told(counter), "");
  EXPECT_EQ(counter->TapCount(), 1);
}

TEST_F(HelpersTest, OnlyOneFingerRaisesTouchEvents) {
  auto* helper = Make<ObjectTapHelper>(R"("releaseTimeLimit": 0.5, "dragDistance": 20, "TouchPlay": {"call": "A"},
      "TouchDragPlay": {"call": "B"}, "TouchAndReleasePlay": {"call": "C"}, "TouchUpPlay": {"call": "D"})",
      R"("BoxCollider2D": {"size": [4, 4]}, "QXRaycastReceiver": {}, "PictureRenderer": {}, "SVGSortingProxy": {"svgRenderer": "."}, )");
  helper->Initialize();
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{"Helper is using DEPRICATED script ObjectTapHelper!"});
  stage.Step();
  stage.Tap(At({0, 0}));
  EXPECT_EQ(Told(helper), "acd");
  stage.Press(At({0, 0}));
  stage.Press(At({1, 0}), 1);
  stage.Release(1);
  // The second finger has come and gone without an event. These moves of the first finger raise
  // the drag event once, not once per move.
  for (float x : {0.1f, 0.8f, 1.2f}) stage.MoveTo(At({x, 0}));
  // Holding for longer than the releaseTimeLimit of 0.5 seconds turns the release into a plain
  // touch-up, so "c" is missing below.
  stage.Run(0.6f);
  stage.Release();
  EXPECT_EQ(Told(helper), "abd");
}

TEST_F(HelpersTest, StoppedMotionsReturnToTheirStart) {
  auto* helper = Make<TweenComponentHelper>(R"("tweenAnimations": ["."], "initTargetTransform": ".")", R"("TweenAnimation": {"to": [3, 0]}, )");
  // Stopping before the first Play must do no harm and must not disturb the start position.
  helper->Stop();
  helper->Play();
  stage.Run(0.5f);
  EXPECT_GT(helper->Position().x, 1);
  helper->Stop();
  // The extra time shows that a stopped motion doesn't go on from the position it was returned to.
  stage.Run(0.5f);
  EXPECT_EQ(helper->Position().x, 0);
}

struct AreaVariantsTest : CharacterTest {};

TEST_F(AreaVariantsTest, ABoxRefillsTheBeachAfterThingsWereTaken) {
  auto* box = Area<ActionAreaFoundBox>("Box", {0, 0}, {2, 2});
  auto* beach = Area("Beach", {5, 0}, {2, 2});
  box->targetActionArea = beach;
  Open();
  for (int i = 0; i < 6; ++i) box->TriggerAction(Thing("Shell", {0, 0}), true);
  // Stands for a return to the place, as OnSceneInitialized is what makes the box refill the
  // beach.
  const auto visit = [&] { place->OnSceneInitialized(); return beach->PossessedObjects().size(); };
  EXPECT_EQ(visit(), 3u);
  EXPECT_EQ(visit(), 3u);
  auto* found = dynamic_cast<ItemDraggable*>(beach->PossessedObjects().front());
  beach->InterruptAction(found);
  // Taking one of the 3 shells leaves 2, and the refill adds 3 more. The visits without a loss
  // before them add nothing, so the beach doesn't fill up just by being visited.
  EXPECT_EQ(visit(), 5u);
  EXPECT_EQ(visit(), 5u);
}

TEST_F(AreaVariantsTest, ASlotReportsThingsThatComeAndGo) {
  for (const bool onlyDrops : {false, true}) {
    auto* slot = Area<ActionAreaAttachEventSlot>("Slot", {0, 0}, {2, 2}, onlyDrops ? R"("invokeWhenUseTween": true)" : "");
    Open();
    auto* listener = stage.Add("Listener")->Add<Listener>();
    slot->PositionItemPlay.Add(listener, &Listener::A);
    slot->OnItemPositionedPlay.Add(listener, &Listener::B);
    slot->OnActionInterruptedPlay.Add(listener, &Listener::C);
    auto* thing = Thing("Key", {0, 0});
    slot->TriggerAction(thing, false);
    slot->InterruptAction(thing);
    // Placed without a movement, the thing is reported as positioned ("b") before "a" comes. With
    // invokeWhenUseTween, "a" is left out here and comes only for the animated placement below.
    EXPECT_EQ(listener->Told(), onlyDrops ? "bc" : "bac");
    slot->TriggerAction(thing, true);
    stage.Run(2);
    EXPECT_EQ(listener->Told(), "ab");
    // The next round uses the same names and positions, so the old thing and slot must be gone
    // first.
    DestroyNow(&thing->Owner());
    DestroyNow(&slot->Transform());
  }
}

TEST_F(AreaVariantsTest, APramIsForChildren) {
  auto* pram = Area<BabyCarAreaSlot>("Pram", {0, 0}, {2, 2});
  Open();
  // The adult and the key are refused before the child is tried, so the pram is still empty for
  // it.
  EXPECT_FALSE(pram->TriggerAction(Character("Human01", 4), false));
  EXPECT_FALSE(pram->TriggerAction(Thing("Key", {0, 0}), false));
  EXPECT_TRUE(pram->TriggerAction(Character("HumanChild01", -4), false));
}

}  // namespace
}  // namespace QX::Vesk::Core
