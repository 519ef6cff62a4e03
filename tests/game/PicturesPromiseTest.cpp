// Tests in all places that things do what their pictures suggest.
#include <algorithm>
#include <cmath>

#include "HomeTest.h"
#include "devtools/GameCheck.h"
#include "devtools/PlaceInspector.h"
#include "devtools/TestFinger.h"
#include "engine/drawing/Camera.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Ostrel/Park/DuckPond.h"
#include "game/core/items/ActionAreaAttachSlot.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/HungryMouth.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/food/ItemDrinkable.h"
#include "game/core/items/kinds/ItemBlot.h"
#include "game/core/items/kinds/ItemBlotPoolManager.h"
#include "game/core/items/kinds/ItemLid.h"
#include "game/core/items/kinds/ItemWithLid.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/props/TapAnimations.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/world/Animal.h"
#include "game/core/world/EffectController.h"

namespace QX::Vesk::Core {
namespace {

// Item ids. Bring() gets the first two from the pool, while the others are searched for among the
// things that a place already has.
constexpr int Food = 300, Glass = 10106, Key = 10134, Sponge = 10123, Broom = 10126, SpaSponge = 30204;

// The helpers act like a child: they turn the view to a spot, let it settle, and then tap or drag.
// Look() must come before each touch, since screen points depend on the view. Carry() and Tap()
// also run the stage afterwards, so that callers can check the outcome at once.
struct PicturesPromiseTest : HomeTest {
  /// Moves the view so that the point is beside the dock's button, which covers the middle.
  static void Look(Vec2 at) {
    // The view may not get as far as asked. For a point at x = 10 it is sent to 14, but if it
    // stops at 12, the point is only 2 from the middle and could be covered, so the other side is
    // tried. If that fails too, the second view stays.
    for (const float beside : {4.0f, -4.0f}) {
      TestFinger::LookAt(at + Vec2{beside, 0});
      if (std::abs(Camera::Main()->Position().x - at.x) > 3) return;
    }
  }
  /// Carries the thing to a target that may move, and drops it there. Calls `meanwhile` in each step.
  void Carry(ItemDraggable& thing, const std::function<Vec2()>& to, const std::function<void()>& meanwhile = [] {}) {
    Look(to());
    stage.Run(0.1f);
    // Waits while a moving target is near the thing, as a thing that is dropped where it lay just stays there.
    stage.RunUntil([&] { return Distance(thing.Position().XY(), to()) > 1; }, 20);
    // The finger is made only after the wait, because the thing must be taken where it is now.
    TestFinger finger(thing);
    // The target is asked for again after each step, so that the finger follows a swimming or
    // moving animal until it lets go. `meanwhile` runs before each step and so sees states that
    // are over by the time of the drop.
    for (finger.CarryMiddleTo(to()); finger.Rests(); stage.Step(), finger.CarryMiddleTo(to())) meanwhile();
    stage.Run(2);
  }
  // For targets that stay where they are. The point is copied, so the caller may pass a temporary
  // value.
  void Carry(ItemDraggable& thing, Vec2 to) { Carry(thing, [to] { return to; }); }
  void Tap(const ItemDraggable& thing) {
    Look(thing.Position().XY());
    stage.Run(0.1f);
    // Aims at the middle of what is seen, which can differ from the thing's position.
    stage.Tap(stage.ScreenPoint(Vec3(Seen::MiddleOf(thing))));
    stage.Run(1.5f);
  }
  /// Adds a thing to the place, as if a child had brought it along.
  ItemDraggable* Bring(int id, Vec2 to) {
    // Things from the pool are made active before they are initialized, and only then dropped at
    // their spot.
    auto* thing = ItemDraggablePoolManager::Instance().GetItem(id);
    thing->Owner().SetActive(true);
    thing->Initialize();
    Drop(thing, to);
    return thing;
  }
  // Foods that are hidden or put away are skipped. Returns null if the place shows no food of this
  // kind.
  static ItemConsumable* Meal(FoodItemTypes kind) {
    for (auto* food : Scenes::FindAll<ItemConsumable>())
      if (food->FoodType() == kind && food->CurrentState() == ObjectState::Active) return food;
    return nullptr;
  }
  // Returns the first active item with one of the ids, in the order of the place's items and not
  // of `ids`. It is null if there is none, so callers must check it where the place might lack the
  // thing.
  static ItemDraggable* Find(std::initializer_list<int> ids) {
    for (auto& item : LocalSceneManager::Instance()->ActiveItems())
      if (std::ranges::count(ids, item->ItemId())) return dynamic_cast<ItemDraggable*>(item.Get());
    return nullptr;
  }
};

// The parameter is the id of a place. Open() must come first in each test, as it selects the
// edition to which the place belongs before going there.
struct EveryPromiseTest : PicturesPromiseTest, testing::WithParamInterface<int> {
  void Open() {
    Restart(ItemTypeHelper::GetGameName(GetParam()).c_str());
    Go(GetParam());
  }
  // Boxes that are shut now and within the child's reach. The list is made anew in each call, so
  // boxes that have been opened are no longer in it.
  static std::vector<ItemWithLid*> ShutBoxes() {
    auto boxes = Scenes::FindAll<ItemWithLid>();
    std::erase_if(boxes, [](auto* box) { return box->template Get<DoorMechanism>()->IsOpen() || !PlaceInspector::IsToBeHad(*box); });
    return boxes;
  }
};

TEST_P(EveryPromiseTest, HungryAnimalsEatAndDrink) {
  Open();
  for (auto* mouth : Scenes::FindAll<HungryMouth>()) {
    if (mouth->CurrentState() != ObjectState::Active) continue;  // the friend in the playground's cave is behind the jigsaw's board
    for (auto* crumbs : mouth->Transform().GetAllBelow<EffectController>()) EXPECT_TRUE(crumbs->renderer) << crumbs->Path() << " is hidden behind the animal";
    // Asked for anew each time, because some mouths move.
    const auto lips = [&] { return mouth->Position().XY(); };
    const auto* hiding = mouth->Transform().GetAbove<VeskTapToggleAnimation>();
    // Animals that don't hide count as looking out from the start. The others must have come out
    // completely in at least one step while the food is carried to them.
    bool looksOut = !hiding;
    // Only friends who are held by an area, such as a seat or floor, count, and only if they are
    // less than two units to the side of the mouth.
    const auto isBesideFriend = [&](Animal* one) { return one->HoldingArea() && std::abs(one->Position().x - lips().x) < 2; };
    const auto isFree = [&] { return std::ranges::none_of(Scenes::FindAll<Animal>(), isBesideFriend); };
    // Ducks move about, so waiting up to 30 seconds can bring them away from a friend. For other
    // animals waiting wouldn't help, so the test goes on at once.
    const auto waitUntilFree = [&] { stage.RunUntil(isFree, mouth->Transform().GetAbove<Ostrel::ParkDuck>() ? 30 : 0); };
    waitUntilFree();  // near a friend, the food could be meant for the friend
    // The apple may be destroyed when it is eaten, so it is held by a Ref that can be tested
    // afterwards. It starts 2.5 units away, which is beyond the distance of 1 that Carry() waits
    // for.
    Ref<ItemDraggable> apple = Bring(Food, lips() + Vec2{2.5f, 0});
    Carry(*apple, lips, [&] { looksOut |= hiding && hiding->IsAtEnd(); });
    EXPECT_TRUE(looksOut) << mouth->Path() << " doesn't come out when food is held to it";
    EXPECT_FALSE(apple && PlaceInspector::IsToBeHad(*apple)) << mouth->Path() << " didn't eat the apple, which is in " << (apple->HoldingArea() ? apple->HoldingArea()->Path() : "nothing");
    auto* glass = dynamic_cast<ItemDrinkable*>(Bring(Glass, lips() + Vec2{2.5f, 0}));
    // The drink must be used up, but the glass itself must remain for the child, unlike the apple.
    glass->Fill(White, false);
    // The mouth or a friend may have moved while the apple was eaten.
    waitUntilFree();
    Carry(*glass, lips);
    EXPECT_TRUE(glass->IsEmpty()) << mouth->Path() << " didn't empty the glass, which is in " << (glass->HoldingArea() ? glass->HoldingArea()->Path() : "nothing");
    EXPECT_TRUE(PlaceInspector::IsToBeHad(*glass)) << mouth->Path();
  }
  // Eating must not have logged anything either.
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_P(EveryPromiseTest, BoxesOpenAtATapAndStayOpen) {
  Open();
  std::vector<std::string> opened;
  for (auto* box : ShutBoxes()) {
    // The contents are noted while the box is shut, so that the same things can be checked before
    // and after the tap.
    const auto inside = ThingsOn(*box);
    EXPECT_FALSE(inside.empty()) << box->Path();
    for (auto* thing : inside) EXPECT_FALSE(PlaceInspector::IsToBeHad(*thing)) << thing->Path();
    Tap(*box);
    for (auto* thing : inside) EXPECT_TRUE(PlaceInspector::IsToBeHad(*thing)) << thing->Path();
    // Ids are kept instead of pointers, because the boxes are compared after the place has been
    // left and opened again.
    opened.push_back(box->UniqueDataID());
  }
  // Chests with a loose lid work differently: the lid itself is a thing that takes up a slot. A
  // tap must free the slot and leave the lid within reach. Lids that lie elsewhere are skipped.
  for (auto* lid : Scenes::FindAll<ItemLid>()) {
    auto* chest = dynamic_cast<ActionAreaAttachSlot*>(lid->HoldingArea());
    if (!chest) continue;
    Tap(*lid);
    EXPECT_FALSE(chest->IsSlotTaken()) << lid->Path();
    EXPECT_TRUE(PlaceInspector::IsInReach(*lid)) << lid->Path();
  }
  if (opened.empty()) return;
  // Goes to another place with the same leading digits and back, so that the state has to be saved
  // and restored. From 10100 this is 10000 + 200 = 10200. From 10200 it is 10300, as going to the
  // place itself would prove nothing.
  Go(GetParam() / 10000 * 10000 + (GetParam() % 1000 == 200 ? 300 : 200));
  Go(GetParam());
  for (auto* box : ShutBoxes()) EXPECT_FALSE(std::ranges::count(opened, box->UniqueDataID())) << box->Path();
}

TEST_P(EveryPromiseTest, LockedBoxesHaveTheirKeyInTheSamePlace) {
  Open();
  for (auto* box : ShutBoxes()) {
    // Boxes without a lock open at a tap, which another test covers.
    if (!box->Owner().Find("Lock")) continue;
    auto* key = Find({Key});
    ASSERT_TRUE(key) << box->Path();
    Carry(*key, Seen::MiddleOf(*box));
    EXPECT_TRUE(box->Get<DoorMechanism>()->IsOpen()) << box->Path();
    // The key must not be used up, as the next locked box in this loop needs it too.
    EXPECT_TRUE(PlaceInspector::IsToBeHad(*key)) << box->Path();
  }
}

TEST_P(EveryPromiseTest, EachPlaceHasSomethingToWipeUpStains) {
  Open();
  // Any one of these will do, so a place needs only one of them.
  auto* wiper = Find({Sponge, Broom, SpaSponge});
  ASSERT_TRUE(wiper);
  const Vec2 beside = wiper->Position().XY() + Vec2{1, 0};
  // The stain starts and ends at the same point, one unit beside the wiper, so it is a single spot
  // within easy reach.
  auto* stain = ItemBlotPoolManager::Instance().CreateBlot(beside, beside, {1, 0, 0, 1});
  Look(beside);
  stage.Run(1);
  // Each stroke is a new touch that takes the wiper from where the last one left it. One stroke
  // need not be enough, but four must be.
  for (int strokes = 0; strokes < 4; ++strokes) {
    TestFinger finger(*wiper);
    finger.CarryTo(stain->Position().XY());
    while (finger.Rests()) stage.Step();
  }
  // A wiped stain is only put away after this delay, so its state is read afterwards.
  stage.Run(ItemBlot::ReturnDelay);
  EXPECT_FALSE(stain->Owner().IsActive()) << wiper->Path();
}

// Makes one test for each built place, named after its scene, so that a failure tells which place
// breaks the promise.
INSTANTIATE_TEST_SUITE_P(Built, EveryPromiseTest, testing::ValuesIn(GameCheck::BuiltPlaces()),
                         [](auto& place) { return ItemTypeHelper::GetSceneName(place.param); });

TEST_F(PicturesPromiseTest, CupsFillAndSweetsAreDippedInLiquids) {
  // `into` is either a thing or an object with a collider. `becomes` is the start of the expected
  // picture's name. It is null for cups, which are asked whether they are filled.
  struct { const char* edition; int place; const char *thing, *into, *becomes; } cases[] = {
      {"Lurra", Cafe, "/EnchantedCafe/Ground/Shelf/Top/CafeCup", "/EnchantedCafe/Ground/Syrup/Blue/Below", nullptr},
      {"Belvane", Forest, "/Forest/Ground/Fire/Hook1/TeaGlass", "/Forest/Ground/Fire/Pot/Pot/Ladle", nullptr},
      {"Belvane", Spa, "/Spa/Floor/Bar/Shelf2/ItemFood:4", "/Spa/Floor/Bar/Shelf1/ItemFood", "food/Fruitjuice"},
      {"Ostrel", Restaurant, "/Restaurant/Gallery/Table3/Top/ItemFood:2", "/Restaurant/Downstairs/Fountain/Dip", "food/IceCreamDipped"},
  };
  for (auto& c : cases) {
    Restart(c.edition);
    Go(c.place);
    auto *thing = Thing(c.thing), *other = Thing(c.into);
    ASSERT_TRUE(thing) << c.thing;
    // A target that isn't a thing, such as a ladle or a fountain, is hit in the middle of its
    // collider.
    Carry(*thing, other ? Seen::MiddleOf(*other) : Scenes::FindObject(c.into)->Get<Collider2D>()->WorldBounds().Center().XY());
    // This must be decided first, as `becomes` is null for cups. Otherwise, the picture that
    // changes is that of the target if it is a thing, as with the juice, or else that of the
    // dipped thing, as with the ice cream.
    if (auto* cup = dynamic_cast<ItemDrinkable*>(thing)) EXPECT_FALSE(cup->IsEmpty()) << c.thing;
    else EXPECT_TRUE((other ? other : thing)->Owner().Get<PictureRenderer>()->picture->Name().starts_with(c.becomes)) << c.thing;
  }
}

TEST_F(PicturesPromiseTest, OnlyFriendsWhoAreAwakeDrinkMedicine) {
  const struct { const char* edition; int place; const char* who; bool isAwake; } cases[] = {
      {"Lurra", FirstAidCenter, "/FirstAidCenter/Ground/Animal", true}, {"Lurra", FirstAidCenter, "/FirstAidCenter/Ground/Couch/Seat/Animal", true},
      {"Ostrel", House1, "/House1/Upstairs/ChildrensBed/Sleep/Animal", false}};
  for (auto& [edition, place, who, isAwake] : cases) {
    Restart(edition);
    Go(place);
    auto* mouth = Thing(who)->Owner().GetBelow<ActionAreaAnimalMouth>();
    const Vec2 lips = mouth->Position().XY() + Vec2{0, 0.2f};
    auto* bottle = Copy(*Resources::Load<Template>("GameItems/Lurra/FirstAidCenter/BlueBottle"))->Get<ItemDraggable>();
    bottle->Initialize();
    // The bottle starts three units beside the friend, so that it doesn't touch the mouth before
    // the finger brings it.
    Drop(bottle, lips + Vec2{3, -1});
    Look(lips);
    stage.Run(0.1f);
    TestFinger finger(*bottle);
    finger.CarryTo(lips);
    bool drinks = false;
    auto* gulp = mouth->Transform().Find("Gulp")->Get<EffectController>();
    // A gulp is short and may be over when the finger lets go, so it is looked for after each step
    // and remembered.
    const auto step = [&] { stage.Step(), drinks |= gulp->IsPlaying(); };
    while (finger.Rests()) step();
    for (int i = 0; i < 30; ++i) step();  // the friend may start to drink after the finger has let go
    EXPECT_EQ(drinks, isAwake) << who;
  }
}

TEST_F(PicturesPromiseTest, TheFinishedVaseComesOffThePottersWheel) {
  Go(10200);
  auto* wheel = Scenes::FindObject("/House2/Downstairs/PottersWheel");
  const Vec2 clay = wheel->Position().XY() + Vec2{0, 1.3f};
  // Fetched before the taps, while the vase is still in the stock from which the wheel takes it.
  auto* vase = wheel->Find("Stock")->Get<ActionAreaAttach>()->PossessedObjects().front();
  Look(clay);
  stage.Run(0.1f);
  for (int taps = 0; taps < 3; ++taps) stage.Tap(stage.ScreenPoint(Vec3(clay))), stage.Run(0.5f);
  // Kept to check that pulling at the clay moves the vase and doesn't scroll the view.
  const Vec3 view = Camera::Main()->Position();
  stage.Press(stage.ScreenPoint(Vec3(clay)));
  // Twenty steps of (-0.08, 0.02) add up to (-1.6, 0.4), which is where the vase is expected
  // below, while the finger still holds it.
  for (int i = 1; i <= 20; ++i) stage.Step(), stage.MoveTo(stage.ScreenPoint(Vec3(clay + Vec2{-0.08f, 0.02f} * i)));
  stage.Run(0.2f);
  EXPECT_LT(Distance(vase->Position().XY(), clay + Vec2{-1.6f, 0.4f}), 1);
  EXPECT_EQ(Camera::Main()->Position(), view);
  stage.Release();
  stage.Run(1);

  // If the stock is empty, the finished vase stays on the wheel.
  wheel->Find("Stock")->Get<ActionAreaAttach>()->ReleaseAllItems();
  for (int taps = 0; taps < 4; ++taps) stage.Tap(stage.ScreenPoint(Vec3(clay))), stage.Run(0.5f);
  EXPECT_TRUE(wheel->Find("Vase")->IsActive());
}

/// A roll of plasters leaves a plaster on the cat. The key opens the giant cake, and isn't used up.
TEST_F(PicturesPromiseTest, PlastersAndKeysWorkOnTheirTargets) {
  Restart("Lurra");
  Go(FirstAidCenter);
  auto* cat = Scenes::FindObject("/FirstAidCenter/Ground/Pet:2")->Get<ItemPet>();
  // The carried roll and the plaster that it leaves have different ids, so finding the second one
  // on the cat shows that the roll made it.
  Carry(*Find({40312}), Seen::MiddleOf(*cat));
  const auto worn = ThingsOn(*cat);
  EXPECT_TRUE(std::ranges::any_of(worn, [](auto* thing) { return thing->ItemId() == 40327; }));
  Go(FairytaleRide);
  auto* cake = Find({40534});
  Carry(*Find({Key}), cake->Position().XY() + Vec2{0, 0.7f});
  std::string why;
  // The script reads the cake's state by name, so the test needs no access to its class. If the
  // check fails, `why` tells the reason.
  EXPECT_TRUE(stage.RunScript("expect BigCake FairytaleRideBigCake.isUnlocked = true", &why)) << why;
  EXPECT_TRUE(PlaceInspector::IsToBeHad(*Find({Key})));
}

TEST_F(PicturesPromiseTest, BoxesAndTheirFormerContentsCanBeWrapped) {
  Restart("Quorra");
  Go(ShoppingCentre);
  auto* rolls = Scenes::FindObject("/ShoppingQuorra/Floor1/Floor/GiftRolls/Green");
  // Four units to the left of the rolls, so that the box and brick are apart from them but can be
  // reached in one view.
  const Vec2 floor = {rolls->Position().x - 4, 0.9f};
  auto* box = Bring(10135, floor);
  auto* brick = Thing("/ShoppingQuorra/Floor1/Floor/GiftTable/Niche/BrickRed");
  Carry(*brick, Seen::MiddleOf(*box) + Vec2{0, 0.4f});
  // The brick must really have been in the box, or the rest wouldn't test former contents.
  ASSERT_EQ(ThingsOn(*box), std::vector{brick});
  Carry(*brick, floor + Vec2{2, 0});
  for (auto* gift : {brick, box}) {
    Look(rolls->Position().XY());
    stage.Run(0.1f);
    // Both points are taken after the view has settled, and are valid only as long as it doesn't
    // move. The finger then goes in 20 even steps, so at i = 10 it is halfway between roll and
    // gift.
    const Vec2 from = stage.ScreenPoint(rolls->Position()), to = stage.ScreenPoint(Vec3(Seen::MiddleOf(*gift)));
    stage.Press(from);
    for (int i = 1; i <= 20; ++i) stage.Step(), stage.MoveTo(Lerp(from, to, i / 20.0f));
    stage.Run(0.3f);
    stage.Release();
    stage.Run(1);
    EXPECT_TRUE(gift->IsWrapped()) << gift->Path();
  }
}

TEST_F(PicturesPromiseTest, AnOvenBakesWhatIsPutInAndKeepsItsBread) {
  Go(House1);
  const std::string oven = "/House1/Downstairs/Oven", rack = oven + "/Rack";
  // The same tap opens and shuts the door, so the order of calls matters: the first opens the
  // oven, the second shuts it and the third opens it again.
  const auto tapOven = [&] { stage.RunScript("look " + oven + "\nwait 0.5\ntap world:11.15,2.5\nwait 2"); };
  tapOven();
  auto* egg = Meal(FoodItemTypes::Egg);
  ASSERT_TRUE(egg);
  Carry(*egg, Scenes::FindObject(rack)->Position().XY() + Vec2{0, 0.9f});
  // The egg must have landed on the rack, and the bread basket must not have been pushed out by
  // it. The empty text stands for a thing that nothing holds.
  for (ItemDraggable* thing : std::initializer_list<ItemDraggable*>{egg, Thing("BreadBasket")}) EXPECT_EQ(thing->HoldingArea() ? thing->HoldingArea()->Path() : "", rack) << thing->Name();
  tapOven();
  EXPECT_TRUE(egg->EffectManager()->IsCooking());
  // The closed door hides the food, as wide food would stick out beside the door.
  EXPECT_EQ(egg->CurrentState(), ObjectState::InActiveAndHiding);
  // The time is read from the data that would be saved, and compared a second later to see whether
  // it grows.
  const auto bakeTime = [&] { return egg->EffectManager()->GetSaveData().BakeTime; };
  const float before = bakeTime();
  stage.Run(1);
  EXPECT_GT(bakeTime(), before) << "hidden food must go on baking";
  tapOven();
  EXPECT_FALSE(egg->EffectManager()->IsCooking());
  // The egg is wrapped while the door is open, so that shutting the door has to hide the wrapping
  // too, and not only the food.
  egg->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  Scenes::FindObject(oven)->Get<DoorMechanism>()->ToggleDoor(false);
  stage.Run(2);
  EXPECT_FALSE(egg->EffectManager()->wrappingSVG->IsActive()) << "a parcel must not stick out of the shut oven";
}

TEST_F(PicturesPromiseTest, AMachineGivesABallForACoinAndTheCoinBack) {
  Go(Supermarket);
  auto* machine = Scenes::FindObject("/Supermarket/Floor/GumApple");
  // Counts the balls that are left in the stock. One coin must take exactly one of them.
  const auto balls = [&] { return machine->Find("Stock")->Get<ActionAreaAttach>()->PossessedObjects().size(); };
  const size_t before = balls();
  Carry(*Thing("Coin"), machine->Position().XY() + Vec2{0, 1});
  EXPECT_EQ(balls(), before - 1);
  // The coin has to lie on the floor again, where the child can take it for the next ball.
  EXPECT_EQ(Holder("Coin"), "/Supermarket/Floor");
}

TEST_F(PicturesPromiseTest, TheAnimalInTheBarrelCanBeFed) {
  Restart("Belvane");
  Go(Ship);
  auto* pizza = Meal(FoodItemTypes::Pizza);
  ASSERT_TRUE(pizza);
  Carry(*pizza, Scenes::FindObject("/Ship/Cabins/Barrel/Hideout/Lid/Mouth")->Position().XY());
  // A pizza that was eaten is no longer active. If it still is, its position tells where it was
  // dropped instead.
  EXPECT_NE(pizza->CurrentState(), ObjectState::Active) << pizza->Position().x << ", " << pizza->Position().y;
}

TEST_F(PicturesPromiseTest, AnEggHatchesAtTheFourthTap) {
  Restart("Lurra");
  Go(Cafe);
  auto* egg = Thing("/EnchantedCafe/Ground/HatchableEgg");
  // The pet is fetched while the egg still holds it, since it may have left the egg after
  // hatching.
  auto* pet = ThingsOn(*egg).front();
  for (int taps = 0; taps < 4; ++taps) {
    // Checked before each tap, so the pet must still be out of reach after none, one, two and
    // three taps. Only the fourth may free it.
    EXPECT_FALSE(PlaceInspector::IsToBeHad(*pet)) << taps;
    Tap(*egg);
  }
  EXPECT_TRUE(PlaceInspector::IsInReach(*pet));
}

}  // namespace
}  // namespace QX::Vesk::Core
