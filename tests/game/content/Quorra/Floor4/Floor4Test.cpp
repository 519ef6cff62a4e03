// Tests of the dinosaur, the violin case and the stage.
#include "../ShopTest.h"
#include "devtools/PlaceInspector.h"
#include "engine/drawing/Renderer.h"
#include "game/content/Quorra/Floor4/Floor4BigDinosaurDoorAnimation.h"
#include "game/content/Quorra/Floor4/ViolinCase.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/items/instruments/OstrelRestaurantViolin.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

const std::string floor4 = "/ShoppingQuorra/Floor4/Floor";

struct Floor4Test : ShopTest {
  void SetUp() override { Go(20100); }
  // Here paths start below the Floor object, one level deeper than the floor's root.
  template <class T> static T* At(const std::string& path) { return Find<T>(floor4 + "/" + path); }
};

TEST_F(Floor4Test, SmallThingsLookOutOfTheChest) {
  std::string why;
  // The chest has to be open before anything is put inside: the script moves the view to it, taps
  // it and waits for it to finish.
  ASSERT_TRUE(stage.RunScript("look /ShoppingQuorra/Floor4/Floor/Chest\nwait 0.5\ntap /ShoppingQuorra/Floor4/Floor/Chest\nwait 6", &why)) << why;
  for (const char* name : {"PopCorn", "Ticket"}) {
    auto* thing = Make<ItemDraggable>(std::string("GameItems/Quorra/Cinema/") + name);
    thing->Component::Owner().SetPosition(Vec2{57.35f, 39.6f});
    ASSERT_TRUE(At<ActionAreaAttach>("Chest/Open/Inside")->TriggerAction(thing, true));
    stage.Run(1);
    // Asks about the middle of the thing, so a small thing that sinks behind the chest's front
    // fails.
    EXPECT_FALSE(Seen::IsBehindFurniture(*thing, Seen::MiddleOf(*thing))) << name;
  }
}

TEST_F(Floor4Test, TheDinosaurSleepsWagsWakesAndBlinks) {
  auto* dinosaur = At<Floor4BigDinosaurDoorAnimation>("PlayGroundDoor");
  auto* bubble = At<Renderer>("PlayGroundDoor/Bubble/Look");
  auto* eyes = At<OstrelSVGAnimator>("PlayGroundDoor/Head/Eyes");
  auto* tail = At<OstrelSVGAnimator>("PlayGroundDoor/Tail");
  // Runs the stage until the part plays, for at most the given time, and tells whether it did.
  const auto moves = [&](OstrelSVGAnimator* part, float seconds) { return stage.RunUntil([&] { return part->IsPlaying(); }, seconds); };
  EXPECT_TRUE(moves(tail, 5.1f));
  dinosaur->HandleDoorOnTouch();
  EXPECT_FALSE(tail->IsPlaying() || dinosaur->canInteract);
  // The second touch comes in the same moment as the first. If it counted, it would close the
  // mouth again and isOpen would be false.
  dinosaur->HandleDoorOnTouch();
  EXPECT_TRUE(dinosaur->isOpen) << "a tap has no effect while the dinosaur's mouth moves";
  stage.Run(1.5f);
  // Awake, the dinosaur shows its eyes and no bubble; asleep, it is the other way round.
  EXPECT_TRUE(dinosaur->canInteract && eyes->Get<Renderer>()->Enabled() && !bubble->Enabled());
  EXPECT_TRUE(moves(eyes, 3));
  // A sleeping dinosaur wags within 5.1 seconds, so 5.5 seconds without a wag show that it doesn't
  // while awake.
  EXPECT_FALSE(moves(tail, 5.5f));
  dinosaur->HandleDoorOnTouch();
  stage.Run(1);
  EXPECT_TRUE(dinosaur->canInteract && bubble->Enabled() && !eyes->Get<Renderer>()->Enabled());
}

TEST_F(Floor4Test, AClosedCaseHidesTheViolinInIt) {
  auto* box = Find<QuorraFloor4VionlinBoxItem>(floor4 + "/UkeleleBox");
  auto* inside = At<ActionAreaAttach>("UkeleleBox/Inside");
  auto* violin = dynamic_cast<ItemDraggable*>(inside->PossessedObjects().front());
  const auto state = [&] { return violin->CurrentState(); };
  EXPECT_EQ(state(), ObjectState::InActiveAndHiding);
  box->OnItemTap();
  EXPECT_EQ(state(), ObjectState::Active);
  inside->InterruptAction(violin);
  // Starts from a crooked angle and a distant drop point, so the violin can reach its place in the
  // case only by being moved and turned there.
  violin->Component::Owner().SetLocalAngle(33);
  ASSERT_TRUE(inside->TriggerAction(violin, true, Vec2{41, 37}));
  stage.Run(2);
  EXPECT_NEAR(Distance(violin->Component::Owner().LocalPosition(), {-1.4f, 0.28f}), 0, 1e-4f);
  EXPECT_NEAR(violin->Component::Owner().LocalAngle(), 270, 0.01f);

  box->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  // The case is open here, yet its wrapping must hide the violin. Unwrapping brings it back
  // because the case is still open.
  EXPECT_EQ(state(), ObjectState::InActiveAndHiding);
  box->EffectManager()->UnWrapItem(false);
  EXPECT_EQ(state(), ObjectState::Active);
  // This tap closes the case, so the same wrapping and unwrapping must now leave the violin
  // hidden.
  box->OnItemTap();
  box->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  box->EffectManager()->UnWrapItem(true);
  EXPECT_EQ(state(), ObjectState::InActiveAndHiding) << "the unwrapped case is still closed";
  // Hides and shows the case like a cupboard that closes and opens.
  box->ToggleObject(ObjectState::InActiveAndHiding, true);
  box->ToggleObject(ObjectState::Active, true);
  // Showing the case again must bring back the closed picture alone, and not both.
  EXPECT_TRUE(At<Renderer>("UkeleleBox/Closed")->Enabled() && !At<Renderer>("UkeleleBox/Open")->Enabled());
}

TEST_F(Floor4Test, TheStageNeedsAFriendAndAnInstrumentForMusic) {
  auto* stand = At<ActionAreaAttach>("Stage/Stand");
  auto* cradle = At<ActionAreaAttach>("Stage/Cradle");
  auto* ukulele = dynamic_cast<OstrelRestaurantViolin*>(cradle->PossessedObjects().front());
  auto* child = Make<Animal>("characters/HumanChild01");
  stand->TriggerAction(child, false);
  // The music starts a moment after friend and instrument are both there, but it stops at once
  // when the instrument is taken away.
  EXPECT_FALSE(ukulele->IsPlaying());
  stage.Run(0.2f);
  EXPECT_TRUE(ukulele->IsPlaying());
  cradle->InterruptAction(ukulele);
  EXPECT_FALSE(ukulele->IsPlaying());
  cradle->TriggerAction(ukulele, false);
  stand->InterruptAction(child);  // the friend leaves before the first note
  // The same wait let the music start before. Now the planned start must have been dropped with
  // the friend's leaving.
  stage.Run(0.2f);
  EXPECT_FALSE(ukulele->IsPlaying());
}

}  // namespace
}  // namespace QX::Vesk::Quorra
