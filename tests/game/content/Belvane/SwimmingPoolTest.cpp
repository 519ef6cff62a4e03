/*
 * Plays the pool place of Belvane on the test stage and checks that drinks, swimmers, clothes and
 * splashes end up where they should. The fixture restarts the game and goes to the pool, and the
 * tests then look objects up by scene path. They act on them either by calling their methods or by
 * dropping and pressing them as a finger would. Effects and movements take time, so the stage is
 * run before their results are checked. Tests that leave the place and come back look their
 * objects up again instead of using the earlier pointers.
 */
#include "../../HomeTest.h"
#include "engine/drawing/Particles.h"
#include "game/content/Belvane/SwimmingPool/PoolThings.h"
#include "game/content/Belvane/SwimmingPool/PoolWater.h"
#include "game/content/Belvane/SwimmingPool/ShakeMachine.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"

namespace QX::Vesk::Belvane {
namespace {

const std::string Bar = "/SwimmingPool/Deck/Bar";

struct SwimmingPoolTest : HomeTest {
  void SetUp() override {
    Restart("Belvane");
    Go(SwimmingPool);
  }
  // Gives null when nothing is at the path. Objects that are switched off are found as well, so a
  // test can also reach things that are out of use.
  template <class T> static T* At(const std::string& path) {
    auto* object = Scenes::FindObject(path, Inactive::Include);
    return object ? object->Get<T>() : nullptr;
  }
  static SwimmingPoolShakeCup* Cup(const std::string& path) { return At<SwimmingPoolShakeCup>(path); }
  // A picture counts as shown when it is enabled and also not hidden, as either one can take it
  // out of sight. The cup must have a child of this name with a Renderer, because neither is
  // checked.
  static bool Shows(SwimmingPoolShakeCup* cup, const char* what) {
    const auto* picture = cup->Component::Owner().Find(what)->Get<Renderer>();
    return picture->Enabled() && !picture->IsHidden();
  }
};

TEST_F(SwimmingPoolTest, AMilkshakeIsKeptUntilItIsDrunk) {
  auto* machine = At<SwimmingPoolShakeMachine>(Bar);
  machine->Mix(static_cast<int>(ShakeCategory::Chocolate));
  // The second order comes while the first is still in the machine, so it has to be dropped: Mixed
  // stays Chocolate.
  machine->Mix(static_cast<int>(ShakeCategory::Orange));
  EXPECT_EQ(machine->Mixed(), ShakeCategory::Chocolate) << "the machine mixes only one milkshake at a time";
  stage.Run(3);
  const std::string place = Bar + "/Tray/ShakeCup_01";
  // Kept as a value, because the cup is looked up anew after the trip to the beach and is then
  // compared with this colour.
  const Color chocolate = Cup(place)->LiquidColor();
  EXPECT_TRUE(Cup(place)->IsShake() && !Cup(place)->IsEmpty());

  Go(Beach);
  Go(SwimmingPool);
  auto* cup = Cup(place);
  ASSERT_TRUE(cup);
  EXPECT_TRUE(cup->IsShake() && Shows(cup, "Shake") && !Shows(cup, "Liquid"));
  EXPECT_EQ(cup->LiquidColor(), chocolate);
  cup->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  // Switching the wrapped cup off and on must not bring its pictures back, so this happens between
  // the wrapping and the tap that unwraps it.
  cup->ToggleObject(ObjectState::InActive, true);  // as in a suitcase that is being closed
  EXPECT_FALSE(Shows(cup, "Shake") || Shows(cup, "Liquid")) << "a gift shows nothing of what is in it";
  cup->ToggleObject(ObjectState::Active, true);
  cup->OnItemTap();
  EXPECT_TRUE(Shows(cup, "Shake"));

  EXPECT_TRUE(cup->Consume());
  EXPECT_TRUE(cup->IsEmpty() && !cup->IsShake() && !Shows(cup, "Shake"));
  // Drinking has to clear the mark of a milkshake too. Otherwise this plain white drink would show
  // up as "Shake" instead of "Liquid".
  EXPECT_TRUE(cup->Fill(White, false));
  EXPECT_TRUE(!cup->IsShake() && Shows(cup, "Liquid"));
}

TEST_F(SwimmingPoolTest, TheMachineWaitsForACup) {
  auto* machine = At<SwimmingPoolShakeMachine>(Bar);
  auto* tray = At<ActionAreaAttach>(Bar + "/Tray");
  auto* cup = Cup(Bar + "/Tray/ShakeCup_01");
  // With its cup gone, the tray has nothing to fill, so the mixture must wait in the machine. That
  // gives the fruit time to change it from Strawberry to Orange.
  Drop(cup, {5, 1});
  machine->Mix(static_cast<int>(ShakeCategory::Strawberry));
  Drop(At<ItemDraggable>(Bar + "/Top/ItemFood"), {8.9f, 6});
  EXPECT_EQ(machine->Mixed(), ShakeCategory::Orange) << "the machine also mixes a banana that is added";
  stage.Run(4);
  EXPECT_EQ(machine->Mixed(), ShakeCategory::Orange);
  // The cup may be lying in some area after the drop. It has to be let go there before the tray
  // can take it.
  if (auto* area = cup->HoldingArea()) area->InterruptAction(cup);
  EXPECT_TRUE(tray->TriggerAction(cup, false));
  stage.Run(2);
  EXPECT_TRUE(cup->IsShake());
  // Filling the cup uses the mixture up, so the machine holds nothing afterwards.
  EXPECT_EQ(machine->Mixed(), ShakeCategory::None);
}

TEST_F(SwimmingPoolTest, ThingsInThePoolEitherSinkOrFloat) {
  // Resting heights for things that sink and things that float. They are dropped at 1.7, which is
  // 1.2 above the first and 1.17 below the second, so a thing that simply stays where it was let
  // go fails either way.
  constexpr float Tiles = 0.5f, Surface = 2.87f;
  for (auto& [name, rest] : std::initializer_list<std::pair<const char*, float>>{{"Key", Tiles}, {"Towel", Tiles}, {"ShowerGel", Tiles}, {"RubberDucky", Surface}}) {
    auto* thing = Thing(name);
    Drop(thing, {42, 1.7f});
    // Sinking and floating things belong to the same water area, so the resting height is the one
    // difference between them.
    EXPECT_EQ(thing->HoldingArea(), At<ActionArea>("/SwimmingPool/Pool/Water")) << name;
    EXPECT_NEAR(thing->Position().y, rest, 0.2f) << name;
  }
}

TEST_F(SwimmingPoolTest, TheElephantSlideEndsInThePool) {
  auto* slide = At<ActionAreaAttach>("/SwimmingPool/Deck/Elephant/Slide");
  auto* swimmers = At<ActionAreaAttach>("/SwimmingPool/Pool/Swimmers");
  auto* child = Thing("/SwimmingPool/Deck/Animal");
  const size_t before = swimmers->PossessedObjects().size();
  Drop(child, {21.5f, 8});
  stage.Run(3);
  EXPECT_TRUE(swimmers->Holds(child) && !slide->Holds(child));

  // A tap doesn't stop a friend who slides.
  Drop(child, {21.5f, 8});
  // The slide starts at x 21.5, so at 25.8 the child is well on the way. If that point isn't
  // reached within four seconds, the tap would test nothing, and the test stops.
  ASSERT_TRUE(stage.RunUntil([&] { return child->Position().x > 25.8f; }, 4));
  stage.Press(stage.ScreenPoint(child->Position() + Vec3{0, 1.5f}));
  stage.Step(3);
  stage.Release();
  stage.Run(3);
  EXPECT_TRUE(swimmers->Holds(child));

  // If the place closes while a friend slides, he is in the pool at the next visit.
  Drop(child, {21.5f, 8});
  // Makes sure that the child is still on the slide when the place closes. Had the ride already
  // ended, the next visit would prove nothing.
  EXPECT_TRUE(slide->Holds(child));
  Go(Beach);
  Go(SwimmingPool);
  stage.Run(4);
  // The count was taken before the first slide, so the child is the one swimmer more. The area is
  // looked up again because the place has been left in between.
  EXPECT_EQ(At<ActionAreaAttach>("/SwimmingPool/Pool/Swimmers")->PossessedObjects().size(), before + 1);
}

TEST_F(SwimmingPoolTest, AFriendChangesClothesInTheCabin) {
  std::string why;
  EXPECT_TRUE(stage.RunScript("look world:68,5\nwait 0.5\ntap world:71.2,4.5\nwait 3\n"
                              "drag /SwimmingPool/Terrace/Animal/Body/Breath/LeftArm/Hand to world:71.2,3.6 in 0.9\nwait 3", &why)) << why;
  // The path is inside the cabin's room, so finding the animal there already shows that it went
  // in.
  auto* giraffe = dynamic_cast<Animal*>(Thing("/SwimmingPool/Terrace/Cabin/Bush/Room/Animal"));
  ASSERT_TRUE(giraffe);
  EXPECT_EQ(giraffe->AnimalVisual()->GetAnimalCostumeType(), AnimalCostumeType::Costume28);
  EXPECT_EQ(At<ActionAreaAttach>("/SwimmingPool/Terrace/Cabin/Bush/Rail")->PossessedObjects().size(), 1u) << "the giraffe's old clothes hang there now";
}

TEST_F(SwimmingPoolTest, TheNumberOfSplashesIsLimited) {
  auto* splashes = At<BelvaneSplashEffect>("/SwimmingPool/Pool/Splashes");
  auto* parent = &splashes->Component::Owner();
  // Counts switched-off particle systems too, so splashes that have ended still belong to the
  // number.
  auto count = [&] { return static_cast<int>(parent->GetAllBelow<ParticleSystem>(Inactive::Include).size()); };
  // Asks for three splashes more than the limit. With a limit of 5, the eight calls must leave 5
  // particle systems, not 8.
  for (int i = 0; i < splashes->poolSize + 3; ++i) splashes->PlayEffect({30, 3}, parent, 0, 0);
  EXPECT_EQ(count(), splashes->poolSize);
  ParticleSystem* free = nullptr;
  // No particle system is free while all of them splash. Two seconds later one can be had again,
  // and the unchanged count shows that it was reused, not added.
  EXPECT_FALSE(splashes->TryGetParticle(free));
  stage.Run(2);
  EXPECT_TRUE(splashes->TryGetParticle(free) && free);
  EXPECT_EQ(count(), splashes->poolSize);
}

}  // namespace
}  // namespace QX::Vesk::Belvane
