/*
 * Tests the dinosaurs of the playground: the big one, whose belly makes things bounce and whose
 * head rises at a touch, the small ones that move about on a stage, and the tumbler toy. Most
 * tests put an item into an area, run the stage in small steps and record the extremes of its
 * position. Others leave the place and come back, to check what was saved. Items reach an area
 * through TriggerAction or a drag and leave it through InterruptAction, and the tests expect the
 * movement to end with that call.
 */
#include "../ShopTest.h"
#include "engine/drawing/Animation.h"
#include "engine/drawing/PictureRenderer.h"
#include "game/content/Quorra/PlayGround/PlayGroundBigBellyDinosaur.h"
#include "game/content/Quorra/PlayGround/PlayGroundBigBellyDinosaurArea.h"
#include "game/content/Quorra/PlayGround/SmallDinosaurs.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/world/AnimalFaceType.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Quorra {
namespace {

// Big is built from Floor, so Floor must stay first: the two are initialised in the order in which
// they are declared.
const std::string Floor = "/PlayGround/Floor/", Big = Floor + "BigDinosaur";

// The belly pointer belongs to the open place. A test that leaves and returns has to find it
// again, as the one about the next visit does.
struct DinosaursTest : ShopTest {
  void SetUp() override {
    Restart("Quorra");
    Go(PlayGround);
    belly = Find<ActionAreaAttach>(Big + "/Belly");
  }
  static float Scale() { return 0.5f; }  // factor for the heights of all bounces, as set in the scene
  static bool Shows(const char* picture) { return Find<Renderer>(Big + picture)->Enabled(); }
  static int Pivots() { return static_cast<int>(Scenes::FindObject(Big + "/Pivots")->Children().size()); }
  /// The greatest height, in units, and the greatest turn, in degrees, that an item reaches within two bounces.
  struct Flight { float height = 0, turned = 0; };
  // Runs the stage for 200 frames, about 3.3 seconds, and measures heights from the belly's own
  // position.
  Flight Watch(ItemDraggable* item) {
    Flight flight;
    const float floor = belly->Transform().Position().y;
    for (int i = 0; i < 200; ++i) {
      stage.Run(1 / 60.0f);
      flight.height = std::max(flight.height, item->Position().y - floor);
      const float angle = std::abs(item->Component::Owner().Rotation().Angle());
      // Takes the shorter way round: 350 degrees count as 10. A slight lean to either side thus
      // stays small, and the greatest possible result is 180, upside down.
      flight.turned = std::max(flight.turned, std::min(angle, 360 - angle));
    }
    return flight;
  }
  ActionAreaAttach* belly = nullptr;
};

TEST_F(DinosaursTest, FriendsStandOnTheStageAndDinosaursEatFerns) {
  auto* boards = Find<ActionAreaAttach>(Floor + "DinosaurStage/Stage");
  auto* child = Find<Animal>(Floor + "Animal");
  // Each round first drags the child off to x = 30 and checks that the stage has let go, so a
  // success can't be left over from the round before.
  for (const float height : {1.9f, 1.2f, 0.6f}) {  // height of the finger above the stage, in units
    stage.Drag(stage.ScreenPoint(Vec3(child->FacePosition())), stage.ScreenPoint({30, 1.5f}), 0.6f);
    stage.Run(1);
    EXPECT_FALSE(boards->Holds(child)) << height;
    stage.Drag(stage.ScreenPoint(Vec3(child->FacePosition())), stage.ScreenPoint(boards->Position() + Vec3{0.6f, height}), 0.6f);
    stage.Run(1);
    EXPECT_EQ(child->HoldingArea(), boards) << height;
  }
  auto* fern = Find<ItemDraggable>(Floor + "GreenGrass01");
  auto* dinosaur = Find<ItemDraggable>(Floor + "SmallDinosaur02");
  stage.Drag(stage.ScreenPoint(fern->Position() + Vec3{0, 0.3f}), stage.ScreenPoint(dinosaur->Position() + Vec3{0.2f, 0.6f}), 0.6f);
  stage.Run(1.5f);
  EXPECT_FALSE(fern->Component::Owner().IsActive());

  Go(ToyStore);
  Go(PlayGround);
  EXPECT_TRUE(Scenes::FindObject(Floor + "DinosaurStage/Stage/Animal")) << "the child still stands on the stage";
}

TEST_F(DinosaursTest, GrownUpsBounceUprightAndAllOthersTurnOver) {
  auto* bear = Find<Animal>(Floor + "Animal:2");
  auto* child = Find<Animal>(Floor + "Animal");
  // The two animals share a name and the test doesn't rely on their order. It needs one child and
  // one grown-up.
  if (bear->IsChildAnimal()) std::swap(bear, child);
  EXPECT_TRUE(belly->TriggerAction(bear, false));
  stage.Run(0.1f);
  EXPECT_TRUE(Shows("/MatDown") && Shows("/Neck/Head/Laughing") && !Shows("/Mat"));
  EXPECT_EQ(bear->AnimalVisual()->GetAnimalFaceType(), AnimalFaceType::Happy);
  auto flight = Watch(bear);
  // 8.5 times the factor 0.5 makes 4.25 units.
  EXPECT_NEAR(flight.height, 8.5f * Scale(), 0.02f);
  EXPECT_LT(flight.turned, 1);

  const int pivots = Pivots();
  EXPECT_TRUE(belly->TriggerAction(child, false));
  auto* pivot = child->Component::Owner().Parent();
  // The child hangs from a pivot 2.8 * 0.5 = 1.4 units above its own position and turns around
  // that point.
  EXPECT_NEAR(pivot->Position().y - child->Position().y, 2.8f * Scale(), 0.01f);
  EXPECT_GT(Watch(child).turned, 170);

  belly->InterruptAction(child);
  // The child must have left its pivot, and at least as many pivots as before must be there, so
  // none is lost with its rider.
  EXPECT_TRUE(child->Component::Owner().Parent() != pivot && Pivots() >= pivots);
  const Vec3 there = child->Position();
  stage.Run(0.5f);
  EXPECT_EQ(child->Position().y, there.y) << "the child stops bouncing immediately";
  // The bear is still bouncing. The mat comes up again when the last rider has left.
  EXPECT_TRUE(Shows("/MatDown"));
  belly->InterruptAction(bear);
  EXPECT_TRUE(Shows("/Mat") && !Shows("/MatDown") && !Shows("/Neck/Head/Laughing"));
}

TEST_F(DinosaursTest, PetsBounceLower) {
  auto* pet = Make<ItemDraggable>("GameItems/Quorra/PetStore/Pet");
  EXPECT_TRUE(belly->TriggerAction(pet, false));
  auto* pivot = pet->Component::Owner().Parent();
  float top = 0;
  for (int i = 0; i < 120; ++i) {
    stage.Run(1 / 60.0f);
    // Measures the pivot, not the pet, whose own position also moves as it turns. The expected
    // height is 5.5 * 0.5 = 2.75 units, against 4.25 for the bear.
    top = std::max(top, pivot->Position().y);
  }
  EXPECT_NEAR(top - belly->Transform().Position().y, 5.5f * Scale(), 0.02f);
}

TEST_F(DinosaursTest, TheTenthThingOnTheBellyPushesTheFirstOff) {
  std::vector<ItemDraggable*> toys;
  for (int i = 0; i < 10; ++i) {
    toys.push_back(Make("GameItems/Ostrel/House1/Ball1"));
    // The balls land side by side, from x = 33.5 to 36.2, so that the order of arrival and not the
    // place decides which one goes.
    EXPECT_TRUE(belly->TriggerAction(toys.back(), false, Vec2{33.5f + i * 0.3f, 4}));
    stage.Run(0.2f);
  }
  // The belly holds nine. The first ball no longer counts, although it may still be falling; where
  // it lands is checked four seconds later.
  EXPECT_EQ(belly->PossessedObjects().size(), 9u);
  stage.Run(4);
  auto* floor = Find<ActionAreaAttach>("/PlayGround/Floor");
  EXPECT_EQ(toys[0]->HoldingArea(), floor);
  EXPECT_LT(toys[0]->Position().y, 1.6f) << "the first ball lies on the ground";
  const Vec3 there = toys[0]->Position();
  stage.Run(1);
  EXPECT_EQ(toys[0]->Position().y, there.y);
  for (int i = 1; i < 10; ++i) EXPECT_TRUE(belly->Holds(toys[i])) << i;

  // A finger catches a falling ball. The ball must stay where it is dropped.
  auto* another = Make("GameItems/Ostrel/House1/Ball1");
  // The second ball is now the oldest, so this one pushes it off. It is caught half a second into
  // its fall, and the drag must end the fall, or it would pull the ball off the stage later.
  belly->TriggerAction(another, false);
  stage.Run(0.5f);
  toys[1]->OnItemDragStart(toys[1]);
  EXPECT_TRUE(Find<ActionAreaAttach>(Floor + "DinosaurStage/Stage")->TriggerAction(toys[1], false));
  stage.Run(3);
  EXPECT_EQ(toys[1]->HoldingArea(), Find<ActionAreaAttach>(Floor + "DinosaurStage/Stage"));
}

TEST_F(DinosaursTest, FallingThingsAreSavedOnTheFloor) {
  auto* tumbler = Thing("Tumbler");
  EXPECT_TRUE(belly->TriggerAction(tumbler, false));
  // With the tumbler these make ten things, so the tumbler, which came first, has to go.
  for (int i = 0; i < 9; ++i) belly->TriggerAction(Make("GameItems/Ostrel/House1/Ball1"), false);
  stage.Run(0.4f);
  // No area holds the tumbler in the air. The place is left at this moment, and the save must
  // still give it a holder.
  EXPECT_EQ(tumbler->HoldingArea(), nullptr);
  Go(ShoppingCentre);
  Go(PlayGround);
  EXPECT_EQ(Holder("Tumbler"), "/PlayGround/Floor");
  EXPECT_EQ(Find<ActionAreaAttach>(Big + "/Belly")->PossessedObjects().size(), 9u);
}

TEST_F(DinosaursTest, BouncingGoesOnAtTheNextVisit) {
  Drop(Thing("Tumbler"), {34.2f, 6});
  EXPECT_EQ(Holder("Tumbler"), belly->Path());
  for (int visit = 0; visit < 2; ++visit) {
    // Leaves in the middle of a bounce. If the height or place of that moment were kept as the new
    // base, the second round would start from a shifted position and fail the checks.
    stage.Run(0.4f);
    Go(ShoppingCentre);
    Go(PlayGround);
    belly = Find<ActionAreaAttach>(Big + "/Belly");
    EXPECT_EQ(Holder("Tumbler"), belly->Path());
    EXPECT_NEAR(Watch(Thing("Tumbler")).height, 8.5f * Scale(), 0.05f);
    EXPECT_NEAR(Thing("Tumbler")->Position().x, 34.2f, 0.05f);
  }
}

TEST_F(DinosaursTest, EachTouchKeepsTheBigDinosaursHeadUpLonger) {
  auto* head = Find<PlayGroundBigDinosaurHead>(Big + "/Neck/Head");
  auto* leaves = Find<EffectController>(Big + "/Neck/Head/Falling");
  const float low = head->Position().y;
  EXPECT_GT(head->Position().x, belly->Position().x + 3) << "the neck has left its end of the body";
  // Counted from this touch, the next one comes at 2.3 seconds. The head is still up at 3.3 and
  // down again at 5.3, so the second touch starts the time anew.
  head->Get<QXRaycastReceiver>()->OnReceiverTouchAndRelease({});
  stage.Run(0.8f);
  EXPECT_TRUE(leaves->IsPlaying());
  EXPECT_GT(head->Position().y, low + 1);
  stage.Run(1.5f);
  head->Get<QXRaycastReceiver>()->OnReceiverTouchAndRelease({});  // just before the head sinks
  stage.Run(1);
  EXPECT_TRUE(head->IsRaised());
  stage.Run(2);
  EXPECT_FALSE(head->IsRaised());
  // The leaves may go on falling after the head has sunk, so they get four more seconds.
  stage.Run(4);
  EXPECT_FALSE(leaves->IsPlaying()) << "the last leaves have fallen";
  EXPECT_NEAR(head->Position().y, low, 0.01f);
}

TEST_F(DinosaursTest, SmallDinosaursMoveOnlyOnTheirStage) {
  auto* area = Find<ActionAreaAttach>(Floor + "DinosaurStage/Stage");
  struct Case { const char* name; bool flies; };
  for (auto [name, flies] : {Case{"SmallDinosaur02", false}, Case{"SmallDinosaur05", true}}) {
    auto* toy = dynamic_cast<QuorraPlayGroundSmallDinosaurItem*>(Thing(name));
    EXPECT_TRUE(area->TriggerAction(toy, false, Vec2{25, 2.5f}));
    const float ground = toy->Position().y;
    // The start values lie outside the stage, so the first position replaces both. After 120
    // steps, 12 seconds in all, the toy must have covered more than 1.5 units without leaving the
    // range from 24.7 to 27.9.
    float left = 100, right = 0, high = ground;
    for (int i = 0; i < 120; ++i) {
      stage.Run(0.1f);
      const Vec3 at = toy->Position();
      left = std::min(left, at.x);
      right = std::max(right, at.x);
      high = std::max(high, at.y);
    }
    EXPECT_TRUE(left > 24.7f && right < 27.9f && right - left > 1.5f) << name << left << " " << right;
    // One check for both kinds: the flier must rise more than 0.3 units, and the walker must not.
    EXPECT_EQ(high > ground + 0.3f, flies) << name;
    area->InterruptAction(toy);
    EXPECT_FALSE(toy->IsMoving());
    const Vec3 there = toy->Position();
    stage.Run(0.5f);
    EXPECT_EQ(toy->Position().x, there.x) << name;
  }
  EXPECT_EQ(Find<PictureRenderer>(Thing("SmallDinosaur02")->Path() + "/Look")->picture->Name(), "dinosaurs/Stegosaurus");
  EXPECT_EQ(Find<PictureRenderer>(Thing("SmallDinosaur05")->Path() + "/Look")->picture->Name(), "dinosaurs/Pterodactyl");
}

TEST_F(DinosaursTest, ATapMakesTheTumblerWobbleForFiveSeconds) {
  auto* tumbler = Thing("Tumbler");
  auto* clips = tumbler->Get<ClipPlayer>();
  // Goes through the steps of a real tap: the toy leaves its area, is tapped and is attached
  // again. Attaching must not replace the shaking with the idle clip.
  auto tap = [&] {
    auto* floor = tumbler->HoldingArea();
    floor->InterruptAction(tumbler);
    tumbler->OnItemTap();
    tumbler->TryToAttach();
  };
  EXPECT_TRUE(clips->IsPlaying("PlayGroundTumblerIdle"));
  tap();
  stage.Run(3);
  EXPECT_TRUE(clips->IsPlaying("PlayGroundTumblerShake"));
  tap();
  // This is 7.5 seconds after the first tap but 4.5 after the second, so the second must have
  // started the five seconds again. At 5.2 the idle clip is back.
  stage.Run(4.5f);
  EXPECT_TRUE(clips->IsPlaying("PlayGroundTumblerShake"));
  stage.Run(0.7f);
  EXPECT_TRUE(clips->IsPlaying("PlayGroundTumblerIdle"));
  tumbler->HoldingArea()->InterruptAction(tumbler);
  EXPECT_TRUE(Find<Animal>(Floor + "Animal")->LeftHandArea()->TriggerAction(tumbler, false));
  EXPECT_FALSE(clips->IsPlaying());
  // Stopping the clip must not leave the ball tilted in the hand.
  EXPECT_EQ(Scenes::FindObject(tumbler->Path() + "/Ball")->LocalAngle(), 0);
  tumbler->OnItemTap();
  EXPECT_TRUE(clips->IsPlaying("PlayGroundTumblerShake"));
  stage.Run(5.2f);
  EXPECT_FALSE(clips->IsPlaying()) << "in a hand, the toy doesn't rock by itself";
}

}  // namespace
}  // namespace QX::Vesk::Quorra
