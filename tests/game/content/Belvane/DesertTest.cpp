/*
 * Tests the desert: pots that are shaped, painted, baked and broken, sand heaps that hide things,
 * a temple that opens for its gems, and smaller props. The fixture restarts the game and enters
 * the desert before each test, and reads a pot's state through its save data. Many tests leave for
 * the beach and come back, which saves the place and loads it again. Objects are then looked up
 * anew, because those from before the trip belong to the earlier visit. Some steps call the items
 * directly, others go through the finger, which also covers picking up and dragging.
 */
#include "../../HomeTest.h"
#include "engine/drawing/Camera.h"
#include "game/content/Belvane/Desert/BelvaneDesertPotteryPot.h"
#include "game/content/Belvane/Desert/DesertFinds.h"
#include "game/content/Belvane/Desert/DigSite.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

const std::string Ground = "/Desert/Ground/";
using Pot = Belvane::BelvaneDesertPotteryPot;
using Lists = std::pair<std::vector<int>, std::vector<int>>;

struct DesertTest : HomeTest {
  DesertTest() {
    Restart("Belvane");
    Go(Desert);
  }
  // The path must name an object that has a T, since the result is dereferenced without a check.
  // Switched-off objects are found, too, such as a gem under the sand.
  template <class T> static T& At(std::string_view path) { return *Scenes::FindObject(path, Inactive::Include)->Get<T>(); }
  static Pot& APot() { return At<Pot>("PotteryPot"); }
  // A pot hands out its record as a base type. The cast gives access to the two lists, and a test
  // can change them before it gives the record back.
  static std::shared_ptr<Belvane::DesertPotteryPotSaveData> Record(Pot& pot) {
    return std::dynamic_pointer_cast<Belvane::DesertPotteryPotSaveData>(pot.GetSaveData());
  }
  // The first list holds the shapes of the four parts, the second their colours.
  static Lists Painted(Pot& pot) { return {Record(pot)->typeList, Record(pot)->colorList}; }
  // The wait lets the shown change come to an end. Without it, the next call of this helper would
  // fail at its first expectation.
  void Shape(Pot& pot) {
    EXPECT_TRUE(pot.ChangeShape());
    EXPECT_FALSE(pot.ChangeShape());  // has no effect while the last change is shown
    stage.Run(1.5f);
  }
};

}  // namespace

TEST_F(DesertTest, PotsAreShapedPaintedBakedAndBrokenInThisOrder) {
  auto& pot = APot();
  // An unshaped pot has shape -1 in all four entries and no colour, which is 0.
  const Lists lump{{-1, -1, -1, -1}, {0, 0, 0, 0}};
  pot.Revert();
  // A lump can be neither brushed nor painted nor broken, so these three calls must leave it as it
  // is.
  pot.BrushPot(1);
  pot.BrushPaint(1);
  pot.OnHit();
  EXPECT_EQ(Painted(pot), lump);

  Shape(pot);
  const int first = Record(pot)->typeList[0];
  Shape(pot);
  // Until there is paint on the pot, it can be shaped again, and its first part then gets another
  // shape.
  EXPECT_NE(Record(pot)->typeList[0], first);

  // The three colours go to entries 1 to 3 in turn. Entry 0 stays 0 here, because it is set by
  // `BrushPot` a few lines below.
  for (int color : {1, 2, 3}) pot.BrushPaint(color);
  EXPECT_EQ(Record(pot)->colorList, (std::vector{0, 1, 2, 3}));
  pot.BrushPaint(1);  // repaints a random stripe, as all have a colour
  pot.BrushPot(2);
  EXPECT_EQ(Record(pot)->colorList[0], 2);
  // Paint fixes the shape, and a hit can't break a pot that hasn't been baked.
  EXPECT_FALSE(pot.ChangeShape());
  pot.OnHit();
  EXPECT_FALSE(pot.IsBroken());

  pot.Bake();
  // Baking fixes the colours. From here on, brushes change nothing, and a tap breaks the pot.
  const auto baked = Painted(pot);
  pot.BrushPot(1);
  pot.BrushPaint(1);
  EXPECT_EQ(Painted(pot), baked);
  pot.OnItemTap();
  EXPECT_TRUE(pot.IsBroken());
  // Reverting works even on a broken pot and also clears the baked and broken states, so the pot
  // can go through all the steps again.
  pot.Revert();
  EXPECT_EQ(Painted(pot), lump);
  EXPECT_FALSE(pot.IsBaked() || pot.IsBroken());
}

TEST_F(DesertTest, TheBrushPaintsAtItsTipAndAtTheFinger) {
  auto& pot = APot();
  pot.Revert();
  Drop(&pot, {15.4f, 3.9f});
  ASSERT_FALSE(pot.IsInClayState());
  // The scripts below use world coordinates, so the camera is set where the brush and the pot are
  // both in view.
  LocalSceneManager::Instance()->CameraController()->SetCameraPosition({17, 5});
  const auto colors = [&] { return Painted(pot).second; };
  const std::vector<int> none(4, 0);
  // The brush paints if its tip or the finger is on the pot, but not if both are beside it.
  for (const auto& [finger, paints] : std::vector<std::pair<std::string, bool>>{{"15.4,4.4", true}, {"15.4,3.5", true}, {"17.2,4.2", false}}) {
    // Each case starts from an unpainted pot, or the colours of the case before would count. The
    // pot needs a new shape then, because a lump takes no paint.
    pot.Revert();
    ASSERT_TRUE(pot.ChangeShape());
    stage.Run(2);
    std::string failure;
    // The finger picks up the brush at x 21.4 and approaches from the upper right, then goes to
    // the spot under test. In the first two cases it ends on the pot's own x of 15.4, in the third
    // 1.8 units beside it.
    EXPECT_TRUE(stage.RunScript("press world:21.4,4.1\nmove world:18,5.8 in 0.4\nmove world:" + finger + " in 0.4\nwait 0.4\nrelease\nwait 1", &failure)) << failure;
    EXPECT_EQ(colors() != none, paints) << finger;
  }
}

TEST_F(DesertTest, ToolsMakeNoSoundWhenTheDesertOpens) {
  Go(Beach);
  // The place is loaded directly and then watched for 6 seconds, so that a clink from a tool that
  // falls into place during the opening would be noticed.
  VeskLoader::LoadSceneWithId(Desert);
  const auto clinks = [] { return ItemSoundManager::Instance()->IsSoundPlaying("Drop_China"); };
  EXPECT_FALSE(stage.RunUntil(clinks, 6));
  EXPECT_EQ(Holder("PotteryColorPot1"), Ground + "Stall/Table");
}

TEST_F(DesertTest, PotsIgnoreUnknownShapesAndColoursInASave) {
  auto& pot = APot();
  // Each case pairs the saved lists with those that the pot keeps. The first is valid and stays as
  // it is. In the second, the shapes 99, 5 and -7 become -1, and all colours end as 0. In the
  // third, the short shape list is filled up with -1, the colours 99 and -4 become 0, and the
  // fifth entry is dropped.
  const std::vector<std::pair<Lists, Lists>> cases = {
      {{{1, 0, -1, 2}, {3, 1, 0, 2}}, {{1, 0, -1, 2}, {3, 1, 0, 2}}},
      {{{99, 5, -7, 1}, {1, 2, 3, 1}}, {{-1, -1, -1, 1}, {0, 0, 0, 0}}},
      {{{0}, {1, 99, -4, 2, 8}}, {{0, -1, -1, -1}, {1, 0, 0, 2}}}};
  for (const auto& [saved, kept] : cases) {
    // A fresh record is taken from the pot for each case, and just its two lists are replaced.
    auto record = Record(pot);
    std::tie(record->typeList, record->colorList) = saved;
    pot.ApplySaveData(record);
    EXPECT_EQ(Painted(pot), kept);
  }
}

TEST_F(DesertTest, ABrushRemovesSandForGood) {
  const std::string heap = Ground + "Heap1", gem = heap + "/Hollow/PuzzleGem1";
  // The gem exists from the start, but can't be seen or taken until the heap above it is dug.
  EXPECT_EQ(At<ItemDraggable>(gem).CurrentState(), ObjectState::InActiveAndHiding);
  Drop(Thing("DirtBrush"), {52.6f, 0.8f});
  std::string script = "look world:55,5\nwait 0.5\npress DirtBrush\n", failure;
  // Six double strokes over the heap, between x 54.4 and 56.4. The same strokes are used with the
  // wrapped and the unwrapped brush, so the wrapping alone makes the difference.
  for (int i = 0; i < 6; ++i) script += "move world:54.4,2 in 0.2\nmove world:56.4,2 in 0.2\n";
  Thing("DirtBrush")->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  // The wrapped brush is put back where it lay, so that the second run starts under the same
  // conditions.
  EXPECT_TRUE(stage.RunScript(script + "move world:52.6,0.8\nrelease\nwait 1", &failure)) << failure;
  EXPECT_FALSE(At<Belvane::SandHeap>(heap).IsDug()) << "a wrapped brush doesn't work";
  Thing("DirtBrush")->EffectManager()->UnWrapItem(false);
  EXPECT_TRUE(stage.RunScript(script + "release\nwait 1", &failure)) << failure;
  EXPECT_TRUE(At<Belvane::SandHeap>(heap).IsDug());
  EXPECT_EQ(At<ItemDraggable>(gem).CurrentState(), ObjectState::Active);
  Go(Beach);
  Go(Desert);
  EXPECT_TRUE(At<Belvane::SandHeap>(heap).IsDug());
  EXPECT_EQ(At<ItemDraggable>(gem).CurrentState(), ObjectState::Active);
  // The other heap was never brushed. It shows that the save keeps each heap's state apart.
  EXPECT_FALSE(At<Belvane::SandHeap>(Ground + "Heap2").IsDug());
}

TEST_F(DesertTest, TheWhalesBonesKeepThingsDroppedOnThem) {
  // Drags the thing with the finger instead of calling the area, so the test covers which bone is
  // chosen for a drop at this point. The view is set first, as both bones must be on the screen.
  const auto give = [&](const std::string& thing, const std::string& at) {
    std::string failure;
    EXPECT_TRUE(stage.RunScript("look world:60.9,5.6\nwait 0.5\ndrag " + thing + " to world:" + at + " in 0.7\nwait 1.5", &failure)) << failure;
  };
  const std::string whale = Ground + "Whale/", inJaw = whale + "Head/Jaw", inChest = whale + "Chest";
  give("Shovel", "55,4.6");
  EXPECT_EQ(Holder("Shovel"), inJaw);
  give("Shovel", "62,5");
  EXPECT_EQ(Holder("Shovel"), inChest);
  Go(Beach);
  Go(Desert);
  EXPECT_EQ(Holder("Shovel"), inChest);
}

TEST_F(DesertTest, TheViewMovesToTheFindOnlyAfterDigging) {
  auto* camera = LocalSceneManager::Instance()->CameraController();
  const auto middle = [&] { return camera->MainCamera->Position().x; };
  const auto& heap = At<Belvane::SandHeap>(Ground + "Heap1");
  // Puts the heap 0.4 of the view's width to the right of the middle, which is close to the edge
  // at 0.5. The view then has a clear reason to move once something is found.
  camera->SetCameraPosition({heap.Position().x - camera->MainCamera->View().width * 0.4f, 5});
  const float before = middle();
  stage.Press(stage.ScreenPoint({53.5f, 1.1f, 0}));
  stage.Run(0.2f);
  stage.MoveTo(stage.ScreenPoint({55.4f, 2.2f, 0}));
  // After 1.2 seconds over the heap, the digging is still going on. The view must not move yet, or
  // the sand would slide away under the finger.
  stage.Run(1.2f);
  EXPECT_FALSE(heap.IsDug());
  EXPECT_NEAR(middle(), before, 0.01f);
  // With this rest, the finger has been over the heap for 1.9 seconds, which is enough. The view
  // has moved on by more than one unit 1.5 seconds after the release.
  stage.Run(0.7f);
  stage.Release();
  stage.Run(1.5f);
  EXPECT_TRUE(heap.IsDug());
  EXPECT_GT(middle(), before + 1);
}

TEST_F(DesertTest, TheTempleIsOpenWhileItHasAllItsGems) {
  auto& door = At<DoorMechanism>(Ground + "Temple");
  auto& inside = At<ItemDraggable>(Ground + "WoodChest/Inside/PuzzleGem2");
  EXPECT_EQ(inside.CurrentState(), ObjectState::InActiveAndHiding);
  // The cover has to be off the chest before the second gem can be taken out. The loop below needs
  // this gem.
  Drop(Thing("WoodChestCover"), {41, 0.8f});
  EXPECT_EQ(inside.CurrentState(), ObjectState::Active);

  for (int i = 1; i <= 3; ++i) {
    EXPECT_FALSE(door.IsOpen());
    auto& hollow = At<ActionAreaAttach>(Ground + "Temple/Hollow" + std::to_string(i));
    // A hollow refuses things that aren't gems, even when they are dropped right on it.
    Drop(Thing("Compass01"), hollow.Position().XY());
    EXPECT_TRUE(hollow.PossessedObjects().empty());
    if (i < 3) {  // hollows 1 and 2 also take an ordinary gem
      Drop(Thing(("Gem" + std::to_string(i)).c_str()), hollow.Position().XY());
      EXPECT_EQ(hollow.PossessedObjects().size(), 1u);
      // An ordinary gem fills the hollow without opening the temple. It has to be taken out again
      // to make room for the puzzle gem.
      Drop(Thing(("Gem" + std::to_string(i)).c_str()), {34, 0.8f});
    }
    Drop(Thing(("PuzzleGem" + std::to_string(i)).c_str()), hollow.Position().XY());
    EXPECT_EQ(hollow.PossessedObjects().size(), 1u);
  }
  EXPECT_TRUE(door.IsOpen());
  Go(Beach);
  Go(Desert);
  // The door's state must survive the save, and the sceptre must be within reach. Taking out a
  // single gem then closes the temple again.
  EXPECT_TRUE(At<DoorMechanism>(Ground + "Temple").IsOpen());
  EXPECT_EQ(Thing("Sceptre")->CurrentState(), ObjectState::Active);
  Drop(Thing("PuzzleGem1"), {34, 0.8f});
  EXPECT_FALSE(At<DoorMechanism>(Ground + "Temple").IsOpen());
  Thing("PuzzleGem1")->EffectManager()->WrapItem(WrapEffectType::ShoppingQuorraGiftBlue, true, 0, true);
  Drop(Thing("PuzzleGem1"), At<ActionAreaAttach>(Ground + "Temple/Hollow1").Position().XY());
  EXPECT_FALSE(At<DoorMechanism>(Ground + "Temple").IsOpen()) << "a wrapped gem doesn't open the temple";
}

TEST_F(DesertTest, AFanInAFriendsHandRestsUntilATap) {
  const auto& cat = At<Animal>(Ground + "Animal");
  const auto& feathers = *Scenes::FindObject("DesertFan")->Find("Feathers");
  // Watches 30 frames, which is half a second, and keeps the widest swing of the feathers. A
  // single frame could catch them in the middle of a swing, at an angle near 0. The cat must smile
  // exactly when the swing is wider than 10, so each call checks both signs against each other.
  const auto isCooled = [&] {
    float swing = 0;
    for (int step = 0; step < 30; ++step) stage.Run(1 / 60.f), swing = std::max(swing, std::abs(feathers.LocalAngle()));
    const bool smiles = cat.AnimalVisual()->GetAnimalFaceType() == AnimalFaceType::Happy;
    EXPECT_EQ(smiles, swing > 10);
    return smiles;
  };
  std::string failure;
  ASSERT_TRUE(stage.RunScript("look DesertFan\nwait 1", &failure)) << failure;
  const Vec2 fan = stage.ScreenPoint(feathers.Position() + Vec3{0, 0.9f, 0}), face = stage.ScreenPoint(Vec3(cat.FacePosition()));
  stage.Press(fan);
  // Moves in 30 small steps along a straight line: step 15 is halfway, step 30 is on the face. The
  // finger stays down, and the fan works while it is held there.
  for (int step = 1; step <= 30; ++step) stage.MoveTo(Lerp(fan, face, step / 30.f));
  stage.Run(3);
  EXPECT_TRUE(isCooled());
  stage.Release();
  stage.Run(3.5f);
  // The release has put the fan into the cat's hand, so the feathers now have the cat above them.
  // There the fan rests until the tap below.
  EXPECT_EQ(feathers.GetAbove<Animal>(), &cat);
  EXPECT_FALSE(isCooled());
  stage.Tap(stage.ScreenPoint(feathers.Position() + Vec3{0, 0.9f, 0}));
  stage.Run(0.2f);
  EXPECT_TRUE(isCooled());
}

TEST_F(DesertTest, LotusLeavesCarryChildrenButNoGrownUps) {
  auto& leaf = At<Belvane::BelvaneDesertTempleLotusLeaf>(Ground + "Pond/Water/LotusLeaf");
  auto& seat = At<Belvane::BelvaneDesertTempleLotusLeftSlot>(Ground + "Pond/Water/LotusLeaf/Seat");
  auto* grownUp = &At<ItemDraggable>(Ground + "Stall/Potter/Animal");
  auto* child = &At<ItemDraggable>(Ground + "Camel/Body/Behind/Animal");
  EXPECT_FALSE(seat.CanItemTriggerArea(grownUp, false));
  EXPECT_TRUE(seat.CanItemTriggerArea(child, false));
  EXPECT_TRUE(seat.CanItemTriggerArea(Thing("Lotus"), true));

  const auto* look = leaf.Get<PictureRenderer>()->picture.get();
  auto record = std::dynamic_pointer_cast<Belvane::BelvaneDesertTempleLotusSaveData>(leaf.GetSaveData());
  // The saved index is 12, and loading it must leave the leaf with the very same picture object as
  // before.
  record->index = 12;
  leaf.ApplySaveData(record);
  EXPECT_EQ(leaf.Get<PictureRenderer>()->picture.get(), look);
}

}  // namespace QX::Vesk::Core
