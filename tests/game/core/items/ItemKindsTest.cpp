/*
 * Tests special kinds of items: books, flowers, cases, shakers, watering pots, a brush and hair
 * tools. Items are brought into their working state by a hand, a tap or a held finger, and then
 * the picture, collider, sound or effect is checked, in several tests again after letting go or
 * wrapping. The stage has to run between steps, since touches, sounds and effects take time.
 * Pictures are looked up below the item's object, and sounds by name in the shared sound manager.
 */
#include <set>

#include "../world/CharacterTest.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/kinds/HairTools.h"
#include "game/core/items/kinds/ItemBook.h"
#include "game/core/items/kinds/ItemCase.h"
#include "game/core/items/kinds/ItemFlower.h"
#include "game/core/items/kinds/ItemRotateWhenDrag.h"
#include "game/core/items/tools/ITool.h"
#include "game/core/scenes/props/GrowsWatered.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

struct ItemKindsTest : CharacterTest {
  ItemKindsTest() { Open(); }
  static std::string Look(SceneObject& object) { return object.GetBelow<PictureRenderer>()->picture->Name(); }
  static BoxCollider2D* Box(ItemDraggable* item) { return item->Get<BoxCollider2D>(); }
  static bool Heard(const char* sound) { return ItemSoundManager::Instance()->IsSoundPlaying(sound); }
};

TEST_F(ItemKindsTest, BooksOpenInAHandAndMakeASound) {
  auto* girl = Character("Human02", -4);
  struct { BookItemTypes type; const char *shut, *open, *opening, *closing; } cases[]{
      {BookItemTypes::Books01, "things/BookStar", "things/BookStarOpen", "BookOpen", "BookClose"},
      {BookItemTypes::Magazine02, "things/MagazineCar", "things/MagazineCarOpen", "Magazine", "Magazine"},
      {BookItemTypes::Magazine04, "things/MagazineFlower", "things/MagazineFlowerOpen", "BookOpen", "BookClose"},
      {BookItemTypes::Menu, "things/Menu", "things/MenuOpen", "BookOpen", "BookClose"},
      {BookItemTypes::Newspaper01, "things/Newspaper", "things/NewspaperOpen", "Newspaper", "Newspaper"}};
  for (auto& c : cases) {
    auto* book = Make<ItemBook>("GameItems/Shared/ItemBook", {0, 2});
    auto record = std::static_pointer_cast<BookSaveData>(book->GetSaveData());
    // The type is set through the save record, so one template serves for each kind of book and
    // loading is tested as well.
    record->bookType = c.type;
    book->ApplySaveData(record);
    EXPECT_EQ(Look(book->Owner()), c.shut);
    const float width = Box(book)->size.x;
    stage.Run(1);
    ASSERT_TRUE(girl->LeftHandArea()->TriggerAction(book, false));
    EXPECT_EQ(Look(book->Owner()), c.open);
    EXPECT_GT(Box(book)->size.x, width * 1.2f);
    EXPECT_TRUE(Heard(c.opening));
    // For Magazine02 and Newspaper01 both sounds have one name, so the opening sound needs time to
    // end before closing is checked.
    stage.Run(1);
    girl->LeftHandArea()->InterruptAction(book);
    EXPECT_EQ(Look(book->Owner()), c.shut);
    EXPECT_TRUE(Heard(c.closing));
    EXPECT_EQ(std::static_pointer_cast<BookSaveData>(book->GetSaveData())->bookType, c.type);
  }
}

TEST_F(ItemKindsTest, AFlowersColliderIsLeftOfItsOrigin) {
  auto* flower = Make<ItemFlower>("GameItems/Shared/ItemFlower", {0, 2});
  flower->SetFlowerType(FlowerTypeEnum::Flower04);
  EXPECT_EQ(Look(flower->Owner()), "things/Sunflower");
  flower->UpdateColliders({1, 2});
  EXPECT_EQ(Box(flower)->size, Vec2(1, 2));
  // The box ends at the origin on its right and starts there at the bottom: with size 1 by 2 it
  // covers x -1 to 0 and y 0 to 2.
  EXPECT_EQ(Box(flower)->offset, Vec2(-0.5f, 1));
  auto* other = Make<ItemFlower>("GameItems/Shared/ItemFlower", {0, 2});
  other->ApplySaveData(flower->GetSaveData());
  EXPECT_EQ(Look(other->Owner()), "things/Sunflower");

  // A value without data leaves the last picture in place and logs one message.
  flower->SetFlowerType(static_cast<FlowerTypeEnum>(9));
  const auto log = stage.TakeLog();
  ASSERT_EQ(log.size(), 1u);
  EXPECT_NE(log[0].find("Cannot find data of "), std::string::npos);
  EXPECT_EQ(Look(flower->Owner()), "things/Sunflower");
}

TEST_F(ItemKindsTest, ACaseHidesItsContentsUntilItIsTapped) {
  auto* suitcase = Make<ItemCase>("GameItems/Ostrel/House1/BigBox", {0, -4});
  ASSERT_TRUE(floor->TriggerAction(suitcase, false));
  auto* inside = suitcase->GetSaveableAreas().front();
  auto* robot = Make<ItemDraggable>("GameItems/Ostrel/House1/Robot", {0, 2});
  // The case is shut and refuses things in the normal way, so the robot is put in by force.
  EXPECT_TRUE(inside->ForceTriggerAction(robot));
  place->OnSceneInitialized();
  const auto seen = [&] { return !robot->Owner().IsHidden(); };
  // Taps the front of the case, below the things in it.
  const auto tap = [&] { stage.Tap(At(suitcase->Position().XY() + Vec2{0, 0.2f})); stage.Run(1); };
  EXPECT_FALSE(seen());
  EXPECT_FALSE(inside->CanItemTriggerArea(robot, false));
  tap();
  EXPECT_TRUE(suitcase->IsOpen());
  EXPECT_TRUE(seen());
  EXPECT_EQ(robot->HoldingArea(), inside);

  suitcase->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  // Wrapping hides the contents although the case stays open, so being open isn't enough to show
  // them.
  EXPECT_FALSE(seen());
  stage.Run(1);
  tap();  // unwraps the case, which is still open
  EXPECT_FALSE(suitcase->IsWrapped());
  EXPECT_TRUE(suitcase->IsOpen() && seen());
  tap();
  EXPECT_FALSE(seen());
}

TEST_F(ItemKindsTest, AShakerPoursWhileItIsHeld) {
  auto* salt = Make<ItemRotateWhenDrag>("GameItems/Ostrel/House1/Salt", {0, -4});
  ASSERT_TRUE(floor->TriggerAction(salt, false));
  auto* model = salt->Owner().Find("Model");
  Hold({0, -3.8f}, {3, 0});
  EXPECT_NEAR(model->LocalAngle(), 145, 0.1f);
  EXPECT_TRUE(Heard("Pepper"));
  stage.Release();
  stage.Step();
  // AngleBetween is used because a small tilt back past zero could be given as nearly 360 degrees.
  EXPECT_NEAR(AngleBetween(model->LocalAngle(), 0), 0, 0.1f);  // the floor has taken the shaker, so it is upright
  stage.Run(1);
  EXPECT_FALSE(Heard("Pepper"));

  salt->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  Hold(salt->Position().XY() + Vec2{0, 0.3f}, {-3, 0});
  EXPECT_NEAR(AngleBetween(model->LocalAngle(), 0), 0, 0.1f);
  EXPECT_FALSE(Heard("Pepper"));
  stage.Release();

  // A watering can makes its sound until the finger lets go of it.
  auto* can = Make<ItemDraggable>("GameItems/Ostrel/House1/WateringCan", {-7, -4});
  ASSERT_TRUE(floor->TriggerAction(can, false));
  Hold(can->Position().XY() + Vec2{0, 0.3f}, {-5, 1});
  EXPECT_TRUE(Heard("Watering"));
  stage.Release();
  stage.Run(1);
  EXPECT_FALSE(Heard("Watering"));
}

// Stands in for a real tool and notes each target it is told about, so a test can ask whether a
// certain flower was among them. The set ignores repeated calls for one target.
struct NotingPot : ItemDraggable, ITool {
  NAMED(NotingPot, ItemDraggable, "ItemKindsTest.NotingPot")
 public:
  void OnTapped(Component& target) override { tapped.insert(&target); }
  std::set<Component*> tapped;
};

TEST_F(ItemKindsTest, AWateringPotIsToldWhichFlowersItHasWatered) {
  auto* flower = Make<ItemFlower>("GameItems/Ostrel/House1/Flower", {0, -4})->Get<GrowsWatered>();
  auto* pot = Thing<NotingPot>("Pot", {-7, -3.5f});
  Copy(*Resources::Load<Template>("items/Water"), &pot->Owner());
  stage.Press(At({-7, -3.5f}));
  // Half a second gives 30 moves of about 0.47 units, so the pot crosses the flower at x 0 too
  // quickly to water it.
  Pass({-7, -3.5f}, {7, -3.5f});
  EXPECT_FALSE(pot->tapped.contains(flower)) << "the pot was only carried past";
  // Now the pot stops at the flower and stays for a second, which must count.
  Pass({7, -3.5f}, {0, -3.5f});
  stage.Run(1);
  EXPECT_TRUE(pot->tapped.contains(flower));
  stage.Release();
}

TEST_F(ItemKindsTest, SandTricklesFromABrushOnlyWhileItMoves) {
  auto* brush = Make<ItemDraggable>("GameItems/Belvane/Desert/DirtBrush", {0, -4});
  ASSERT_TRUE(floor->TriggerAction(brush, false));
  const auto trickles = [&] { return brush->Owner().Find("Dust")->Get<EffectController>()->IsPlaying(); };
  brush->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  // The tap unwraps the brush, and that alone must not start the dust.
  brush->OnItemTap();
  stage.Run(2);
  EXPECT_FALSE(trickles());
  stage.Press(At(brush->Position().XY() + Vec2{0, 0.5f}));
  Pass({0, -3.5f}, {3, 0}, 1);
  // Checked right after the last move, while the finger is still down, because the dust depends on
  // movement.
  EXPECT_TRUE(trickles());
  stage.Release();
  stage.Run(3);
  EXPECT_FALSE(trickles());
}

TEST_F(ItemKindsTest, HairIsSprayedAndCut) {
  auto* girl = Character("Human02", -4);
  auto* spray = Make<ItemHairColorChanger>("GameItems/Quorra/HairSalon/HairSpray", {5, 2});
  auto* look = girl->AnimalVisual();
  // Aims at the hair's real position in the character, as both tools act where they are held.
  const Vec2 hair = girl->Owner().Find("Body/Breath/Head/Hair")->Position().XY();
  Hold({5, 2.2f}, hair);
  EXPECT_EQ(look->GetHairColor(), AnimalHairColorType::Blue);
  stage.Release();
  EXPECT_EQ(std::static_pointer_cast<HairSpraySaveData>(spray->GetSaveData())->sprayColor, AnimalHairColorType::Blue);
  Make<ItemHairCutter>("GameItems/Quorra/HairSalon/HairScissors", {5, 2});
  Hold({5, 2.2f}, hair);
  EXPECT_EQ(look->GetHairType(), AnimalHairType::Bald);
}

}  // namespace
}  // namespace QX::Vesk::Core
