/*
 * Moves the salon's comb, scissors, clipper and spray as a finger or a friend's hand would, and
 * checks their sounds, moving parts and switch states. The fixture opens the place, puts a girl in
 * it and remembers where her hair is. Each test then makes its own tool, moves it on the simulated
 * stage and lets time run before it looks. The waits matter, because sounds and animations start
 * and stop over time.
 */
#include "../../../core/world/CharacterTest.h"
#include "game/content/Quorra/HairSalon/ShoppingQuorraHairSalonShaver.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/AnimalPartsManager.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

struct HairSalonToolsTest : CharacterTest {
  HairSalonToolsTest() {
    Open();
    girl = Character("Human02", -4);
    hair = girl->Owner().Find("Body/Breath/Head/Hair")->Position().XY();
  }
  // A tool starts at {5, 2}, so the presses at {5, 2.2} in the tests land just above its origin.
  template <class T> T* Tool(const char* name) { return Make<T>(std::string("GameItems/Quorra/HairSalon/") + name, {5, 2}); }
  static bool Heard(const char* sound) { return ItemSoundManager::Instance()->IsSoundPlaying(sound); }
  static void Wrap(ItemDraggable* tool) { tool->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true); }
  // Carries the held tool down to y 0 before letting go. The half second lets it follow the
  // finger, and the last second lets it come to rest.
  void PutDown() {
    stage.MoveTo(At({5, 0}));
    stage.Run(0.5f);
    stage.Release();
    stage.Run(1);
  }
  Animal* girl;
  Vec2 hair;
};

TEST_F(HairSalonToolsTest, CombAndScissorsAreHeardOnlyInHair) {
  // The offset is taken off the finger's target. The scissors are held at 0.2 - 0.4, that is 0.2
  // below the hair point, and the comb 0.2 above it.
  struct { const char *tool, *sound; Vec2 above; } cases[]{{"HairComb", "Item_Sound", {}}, {"HairScissors", "Item_Scissors", {0, 0.4f}}};
  for (auto& c : cases) {
    auto* tool = Tool<ItemDraggable>(c.tool);
    Hold({5, 2.2f}, {2, 0});
    EXPECT_FALSE(Heard(c.sound)) << c.tool;
    stage.MoveTo(At(hair + Vec2{0, 0.2f} - c.above));
    stage.Run(0.5f);
    EXPECT_TRUE(Heard(c.sound)) << c.tool;
    PutDown();
    EXPECT_FALSE(Heard(c.sound)) << c.tool;
    Wrap(tool);
    // The position is read again here, because PutDown has moved the tool.
    stage.Press(At(tool->Position().XY() + Vec2{0, 0.3f}));
    stage.MoveTo(At(hair));
    stage.Run(1);
    EXPECT_FALSE(Heard(c.sound)) << "a wrapped tool makes no sound: " << c.tool;
    stage.Release();
    stage.Run(1);
    // The next tool appears at the same spot, so this one must be gone before the next press
    // there.
    DestroyNow(&tool->Component::Owner());
  }
}

TEST_F(HairSalonToolsTest, ScissorsSnipWhileHeldAndThenClose) {
  auto* scissors = Tool<ItemDraggable>("HairScissors");
  auto* blade = scissors->Component::Owner().Find("Right");
  stage.Press(At({5, 2.2f}));
  stage.MoveTo(At({3, 1}));
  stage.Run(0.5f);
  // One snip takes about a second: the blade is some 20 degrees open at half time and shut again
  // at the end.
  EXPECT_NEAR(blade->LocalAngle(), 20, 4);
  stage.Run(0.5f);
  EXPECT_NEAR(AngleBetween(blade->LocalAngle(), 0), 0, 4);
  // Lets go after about 1.4 seconds, in the middle of a snip, so the blades must finish closing
  // without the finger.
  stage.Run(0.4f);
  stage.Release();
  stage.Run(2);
  EXPECT_EQ(AngleBetween(blade->LocalAngle(), 0), 0);
}

TEST_F(HairSalonToolsTest, TheClipperBuzzesAfterATapAndInAHand) {
  auto* clipper = Tool<ShoppingQuorraHairSalonShaver>("ElectricShaver");
  ASSERT_TRUE(floor->TriggerAction(clipper, false));
  const auto tap = [&] { stage.Tap(At(clipper->Position().XY() + Vec2{0, 0.3f})); stage.Run(1); };
  tap();
  EXPECT_TRUE(clipper->IsOn() && Heard("Item_ElectricClipper"));
  tap();
  EXPECT_FALSE(clipper->IsOn() || Heard("Item_ElectricClipper"));
  Hold(clipper->Position().XY() + Vec2{0, 0.3f}, {3, 0});
  EXPECT_TRUE(clipper->IsOn());
  stage.Release();
  stage.Run(1);
  EXPECT_FALSE(clipper->IsOn());

  ASSERT_TRUE(girl->LeftHandArea()->TriggerAction(clipper, false));
  EXPECT_TRUE(clipper->IsOn());
  girl->OnAttachToDock();
  EXPECT_FALSE(clipper->IsOn());
  girl->OnDettachFromDock();
  EXPECT_TRUE(clipper->IsOn());
  girl->LeftHandArea()->InterruptAction(clipper);
  EXPECT_FALSE(clipper->IsOn()) << "another thing has pushed it out of the hand";
  ASSERT_TRUE(girl->LeftHandArea()->TriggerAction(clipper, false));
  Wrap(clipper);
  EXPECT_FALSE(clipper->IsOn());
  // Leaving the dock switched the clipper on a few steps earlier. While it is wrapped, the same
  // call must leave it off.
  girl->OnDettachFromDock();
  EXPECT_FALSE(clipper->IsOn());
  girl->LeftHandArea()->InterruptAction(clipper);
  clipper->EffectManager()->UnWrapItem(false);
  girl->OnDettachFromDock();  // must not switch on the clipper that she no longer holds
  EXPECT_FALSE(clipper->IsOn());
}

TEST_F(HairSalonToolsTest, TheSprayTipsOverAndThenSpraysItsColour) {
  auto* spray = Tool<ShoppingQuorraHairSpray>("HairSpray");
  // The colour is set by changing the spray's own save record and applying it again, which must
  // also recolour the can.
  auto record = std::static_pointer_cast<HairSpraySaveData>(spray->GetSaveData());
  record->sprayColor = AnimalHairColorType::Green;
  spray->ApplySaveData(record);
  auto& object = spray->Component::Owner();
  EXPECT_EQ(object.Find("Body/Can")->Get<PictureRenderer>()->color, AnimalPartsManager::GetHairColor(AnimalHairColorType::Green));
  auto* mist = object.GetBelow<EffectController>();
  // Takes the effect named Nozzle as the mist. The first effect found is kept if none has that
  // name.
  for (auto* effect : object.GetAllBelow<EffectController>()) if (effect->Name() == "Nozzle") mist = effect;
  stage.Press(At({5, 2.2f}));
  stage.MoveTo(At({3, 1}));
  // After 0.4 seconds the spray is heard but gives no mist yet. After 0.7 seconds it has tipped to
  // 150 degrees and sprays.
  stage.Run(0.4f);
  EXPECT_TRUE(Heard("Item_HairStyle_Colors"));
  EXPECT_FALSE(mist->IsPlaying());
  stage.Run(0.3f);
  EXPECT_TRUE(mist->IsPlaying());
  EXPECT_NEAR(object.Find("Body")->LocalAngle(), 150, 0.1f);
  stage.Release();
  stage.Run(1.2f);
  EXPECT_FALSE(mist->IsPlaying() || Heard("Item_HairStyle_Colors"));
  EXPECT_NEAR(AngleBetween(object.Find("Body")->LocalAngle(), 0), 0, 0.1f);
}

}  // namespace
}  // namespace QX::Vesk::Quorra
