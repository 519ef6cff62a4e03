/*
 * Plays through the New Year place, and House1 in two tests, to check how food, bags, lights,
 * rockets and riders behave there. A test goes to its place, finds objects by scene path, and then
 * either calls areas and items directly or plays a finger script through `Play`. Many tests next
 * go to the street and back, one with a restart between, so that their last checks read what the
 * save brought back. After such a trip, objects are looked up by path again and not through
 * pointers kept from before it.
 */
#include <cmath>

#include "../../HomeTest.h"
#include "engine/data/Asset.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/objects/Template.h"
#include "game/content/Ostrel/ChineseNewYear/Dumplings.h"
#include "game/content/Ostrel/ChineseNewYear/Festive.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemSoundManager.h"
#include "game/core/items/Seen.h"
#include "game/core/items/food/StoveSwitch.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/world/Animal.h"

namespace QX::Vesk::Core {
namespace {

using namespace Ostrel;

// Each path ends in a slash, so that a child's name can be appended as it is. The order in this
// declaration matters, because each later path is built from the one before it.
const std::string Ground = "/ChineseNewYear/Ground/", Counter = Ground + "Counter/Top/", Bowl = Counter + "DumplingStuffingBowl/";

struct ChineseNewYearTest : HomeTest {
  // Inactive objects are included, so content hidden in a shut bag or bowl is found too. A path
  // without an object gives null, which lets a test check that something is absent.
  template <class T> static T* Find(const std::string& path) {
    auto* object = Scenes::FindObject(path, Inactive::Include);
    return object ? object->Get<T>() : nullptr;
  }
  static ItemDraggable* At(const std::string& path) { return Find<ItemDraggable>(path); }
  static ActionArea* Area(const std::string& path) { return Find<ActionArea>(path); }
  // The area is used without a null check, so the path must name an existing one.
  static bool Takes(const std::string& area, ItemDraggable* item) { return Area(area)->CanItemTriggerArea(item, false); }
  // A failed ASSERT_TRUE leaves only this helper. The failure is recorded, but the calling test
  // goes on with its next line.
  void Play(const std::string& script) {
    std::string failure;
    ASSERT_TRUE(stage.RunScript(script, &failure)) << failure;
  }
  /// Drags a portion of filling from the bowl to the ground. Both must be in view.
  ItemDraggable* TakePortion() {
    // Looked up before the drag, because the path names whatever lies in the bowl at that moment.
    // After the drag it finds the next portion, or null once the bowl is empty.
    auto* portion = At(Bowl + "Inside/DumplingStuffing");
    Play("press world:27.9,3.5\nmove world:25.2,0.7 in 0.1\nrelease\nwait 0.6");
    return portion;
  }
  // The swipe scrolls the view until the bowl near world x 27.9 can be touched. TakePortion
  // presses fixed world points and depends on this.
  void GoToTheKitchen() {
    Go(NewYear);
    Play("drag 90%,3% to 20%,3% in 1\nwait 1.5");
  }
  static bool Sounds(const char* name) { return ItemSoundManager::Instance()->IsSoundPlaying(name); }
};

// Tries both ways to make a dumpling, filling onto dough and dough onto filling, and then checks
// that both results keep their pictures through a restart.
TEST_F(ChineseNewYearTest, DoughAndFillingJoinOnceAndKeepTheirLook) {
  GoToTheKitchen();
  const std::string dough = Counter + "DumplingWrapper", second = Counter + "DumplingWrapper:2";
  // This pile is three wrappers high, each lying in the Stack of the one below. `top` is the dish
  // of the uppermost, the one with no dough over it.
  auto* top = Area(Counter + "DumplingWrapper:3/Stack/DumplingWrapper/Stack/DumplingWrapper/Dish");
  auto *filling = TakePortion(), *other = TakePortion();
  EXPECT_FALSE(Takes(Counter + "DumplingWrapper:3/Dish", filling)) << "dough with other dough on it takes no filling";
  EXPECT_TRUE(top->CanItemTriggerArea(filling, false));
  ASSERT_TRUE(Takes(dough + "/Dish", filling));
  ASSERT_TRUE(Area(dough + "/Dish")->TriggerAction(filling, true));
  // The filling is hidden once it has joined. From then on the dough alone shows the dumpling,
  // through its changed picture.
  EXPECT_FALSE(filling->Owner().IsActive());
  EXPECT_FALSE(Takes(dough + "/Dish", other)) << "a dumpling takes no more filling";
  EXPECT_FALSE(Takes(dough + "/Stack", At(second)));

  // Dough on filling turns the filling, `other`, into a dumpling. The bowl must not take it.
  ASSERT_TRUE(Area(other->Path() + "/Dish")->TriggerAction(At(second), true));
  EXPECT_FALSE(Takes(Bowl + "Inside", other));
  // The same dish accepted `filling` above. It refuses `other` because that is a dumpling by now,
  // although it began as filling.
  EXPECT_FALSE(top->CanItemTriggerArea(other, false));

  // Finds both objects anew at each call, so it also works after the restart. The first path is
  // the dough that took filling, the second the filling that took dough on the ground.
  const auto looks = [&] {
    std::vector<std::string> names;
    for (auto& path : {dough, Ground + "DumplingStuffing"}) names.push_back(Find<PictureRenderer>(path)->picture->Name());
    return names;
  };
  const auto made = looks();
  // Both pictures must have changed first. Otherwise the comparison after the restart would also
  // pass for food that never became a dumpling.
  EXPECT_TRUE(made[0] != "food/DumplingWrapper" && made[1] != "food/DumplingStuffing");
  Go(Street);
  Restart();
  Go(NewYear);
  EXPECT_EQ(looks(), made);
}

// Empties the bowl portion by portion, then puts one back. The expected sizes fit 0.4 + 0.06 ×
// portions left: 10 give 1, 5 give 0.7 and 1 gives 0.46. Zero portions leave that line and give 0
// instead of 0.4.
TEST_F(ChineseNewYearTest, TheHeapInTheBowlShrinksToNothingAndGrowsAgain) {
  GoToTheKitchen();
  auto* heap = Scenes::FindObject(Bowl + "Heap");
  // A child of the heap, used below to see what happens to children when their parent's scale is
  // zero.
  auto* below = SceneObject::Create("Below", heap);
  // Captures `heap` by reference, so after the trip to the street it measures the newly found
  // heap.
  const auto expectScale = [&](float scale) { EXPECT_NEAR(heap->LocalScale().x, scale, 1e-4f); };
  expectScale(1);
  ItemDraggable* last = nullptr;
  // Ten drags, one for each portion. `last` ends up as the tenth and is put back further down.
  for (int left : {9, 8, 7, 6, 5, 4, 3, 2, 1, 0}) {
    last = TakePortion();
    if (left == 5) expectScale(0.7f);
    if (left == 1) expectScale(0.46f);
  }
  expectScale(0);
  // Turning a world position into a local one divides by the parent's scale, which is 0 here. The
  // result must not become infinite or NaN.
  below->SetPosition({1, 2, 0});
  EXPECT_TRUE(std::isfinite(below->Position().x) && std::isfinite(below->LocalPosition().x));
  EXPECT_EQ(At(Bowl + "Inside/DumplingStuffing"), nullptr);
  // An empty bowl can be taken by its upper half.
  Play("press world:27.9,3.15\nmove world:28.4,3 in 0.2\nwait 0.2\nexpect DumplingStuffingBowl near 28.4,3\nrelease\nwait 1");

  // Filling that is put back must be hidden, even if the child leaves the place immediately.
  ASSERT_TRUE(Area(Bowl + "Inside")->TriggerAction(last, true));
  Go(Street);
  Go(NewYear);
  heap = Scenes::FindObject(Bowl + "Heap");
  // One portion was put back, so the loaded heap has the size it had when one was left.
  expectScale(0.46f);
  EXPECT_EQ(At(Bowl + "Inside/DumplingStuffing")->CurrentState(), ObjectState::InActiveAndHiding);
}

// What lies on a plate decides what else it takes. The plate on the table already carries a
// dumpling and refuses a coin; the empty one accepts the coin and then refuses food.
TEST_F(ChineseNewYearTest, APlateHoldsFoodOrOtherThings) {
  Go(NewYear);
  const std::string full = Ground + "Table/Top/DumplingPlate/Top", empty = Counter + "DumplingPlate/Top";
  auto* coin = At(Ground + "CNY_Coin");
  EXPECT_FALSE(Takes(full, coin));
  ASSERT_TRUE(Area(empty)->TriggerAction(coin, false));
  // The coin comes to lie at the plate's middle, wherever it lay before.
  EXPECT_NEAR(coin->Position().x, Scenes::FindObject(Counter + "DumplingPlate/Middle")->Position().x, 0.01f);
  EXPECT_FALSE(Takes(empty, At(Ground + "ItemFood")));
}

TEST_F(ChineseNewYearTest, FoodLightsTheStoveAndATapPutsItOut) {
  Go(NewYear);
  // Names the dumpling's place on the grate. Nothing is found here until the dumpling has been
  // moved there.
  const std::string dumpling = Ground + "Oven/Grate/Dumpling";
  // The flames are inactive while the stove is out, so the search has to include inactive objects
  // or it would return null.
  const auto burns = [] { return Scenes::FindObject(Ground + "Oven/Flames", Inactive::Include)->IsActive(); };
  EXPECT_FALSE(burns());
  ASSERT_TRUE(Area(Ground + "Oven/Grate")->TriggerAction(At(Ground + "Table/Top/DumplingPlate/Top/Dumpling"), false));
  stage.Run(1);
  ASSERT_TRUE(At(dumpling));
  EXPECT_TRUE(burns() && At(dumpling)->EffectManager()->IsCooking());
  // Toggling the stove ends both the flames and the cooking, while the dumpling stays on the
  // grate.
  Find<StoveSwitch>(Ground + "Oven")->Toggle();
  EXPECT_FALSE(burns() || At(dumpling)->EffectManager()->IsCooking());
  Go(Street);
  Go(NewYear);
  ASSERT_TRUE(At(dumpling));
  // The stove was out when the place was left. Loading puts the dumpling back on the grate, and
  // that must not count as a child laying food there.
  EXPECT_FALSE(burns()) << "food from a save doesn't light the stove";
}

// The save keeps who rides the dragon but not how far it has gone: after the trip the rider is
// still on the carrier and the dragon stands at its starting point.
TEST_F(ChineseNewYearTest, AFriendOnTheDragonIsSavedThere) {
  Go(NewYear);
  const std::string dragon = Ground + "Dragon", carrier = dragon + "/Carrier2";
  // Takes whichever friend comes first, so the place needs at least one.
  auto* friendOf = Scenes::FindObject("/ChineseNewYear/Ground")->GetAllBelow<Animal>().front();
  ASSERT_TRUE(Area(carrier)->TriggerAction(friendOf, false));
  const float home = Scenes::FindObject(dragon)->Position().x;
  Play("tap world:9.8,1.9\nwait 1.5");
  // Within 1.5 seconds of the tap the dragon must have moved more than one unit to the right.
  EXPECT_GT(Scenes::FindObject(dragon)->Position().x, home + 1);
  Go(Street);
  Go(NewYear);
  EXPECT_TRUE(At(carrier + "/Animal"));
  EXPECT_NEAR(Scenes::FindObject(dragon)->Position().x, home, 0.01f);
}

TEST_F(ChineseNewYearTest, ARiderSitsInFrontOfTheLionWhileSomebodyHidesInIt) {
  Go(NewYear);
  // The active lid is the precondition: it shows that the hideout is in use. Without it the test
  // would not cover the case in its name.
  ASSERT_TRUE(Scenes::FindObject(Ground + "Lion/Hideout/Lid")->IsActive());
  auto* rider = At(Ground + "Animal");
  ASSERT_TRUE(Area(Ground + "Lion/Back")->TriggerAction(rider, false));
  Play("look /ChineseNewYear/Ground/Lion\nwait 1");
  // The point 0.6 above the rider's position stands for the legs. It must not be covered by the
  // lion.
  EXPECT_FALSE(Seen::IsBehindFurniture(*rider, rider->Position().XY() + Vec2{0, 0.6f})) << "the rider's legs can be seen";
}

// A tap opens the bag and shows its content at once. Putting something in closes the bag again and
// hides what it holds.
TEST_F(ChineseNewYearTest, ALuckyBagClosesOverItsContent) {
  Go(NewYear);
  auto* bag = Scenes::FindObject(Ground + "LuckyBag")->Get<OstrelLuckyBag>();
  const std::string coin = Ground + "LuckyBag/Inside/CNY_Coin";
  EXPECT_FALSE(bag->IsOpened());
  EXPECT_FALSE(At(coin)->Owner().IsActive());
  bag->OnItemTap();
  EXPECT_TRUE(bag->IsOpened() && At(coin)->Owner().IsActive());
  // Kept as a pointer, because the path stops naming the coin as soon as it is taken out of the
  // bag.
  auto* inside = At(coin);
  inside->HoldingArea()->InterruptAction(inside);
  ASSERT_TRUE(Area(Ground + "LuckyBag/Inside")->TriggerAction(inside, true));
  stage.Run(1);
  EXPECT_FALSE(bag->IsOpened() || inside->Owner().IsActive());

  // `other` is the second bag, not another piece of dough.
  auto *dough = At(Counter + "DumplingWrapper"), *other = At(Ground + "LuckyBag:2");
  ASSERT_TRUE(Area(Ground + "LuckyBag:2/Inside")->TriggerAction(dough, true));
  Play("look world:50,4\nwait 1");
  // By now the bag has shut over the dough, as the first one did over its coin, so this tap opens
  // it.
  other->OnItemTap();
  stage.Run(1);
  // The foremost thing at the dough's middle may be a part of the dough, so the check climbs to
  // the item above that part.
  EXPECT_EQ(Seen::At(Seen::MiddleOf(*dough)).front()->Owner().GetAbove<ItemDraggable>(), dough) << "the flat dough can be seen in the open bag";
}

// Leaves an empty bag behind a shut wardrobe door, and reloads the place so that the bag is tested
// as it comes from a save.
TEST_F(ChineseNewYearTest, AnEmptyLuckyBagTakesNothingThroughAShutDoor) {
  Go(House1);
  const std::string wardrobe = "/House1/Upstairs/Wardrobe", inside = wardrobe + "/Bottom/LuckyBag/Inside";
  auto* bag = Copy(*Resources::Load<Template>("GameItems/Ostrel/ChineseNewYear/LuckyBag"))->Get<ItemDraggable>();
  // A copied template has to be initialised by hand before it is put anywhere.
  bag->Initialize();
  // The door is open while the bag is put in and shut before the place is left.
  Find<DoorMechanism>(wardrobe)->ToggleDoor(true);
  stage.Run(1);
  ASSERT_TRUE(Area(wardrobe + "/Bottom")->ForceTriggerAction(bag));
  Find<DoorMechanism>(wardrobe)->ToggleDoor(false);
  stage.Run(1);
  Go(Street);
  Go(House1);
  EXPECT_FALSE(Takes(inside, At("Ball1")));
  Find<DoorMechanism>(wardrobe)->ToggleDoor(true);
  stage.Run(1);
  // The same bag accepts the same ball once the door is open, which shows that the shut door
  // caused the refusal.
  EXPECT_TRUE(Takes(inside, At("Ball1")));
}

// Sparkler, firecrackers and lantern are still lit after the trip, but the fireworks are not. The
// first two are judged by their sounds, while the lantern is asked directly.
TEST_F(ChineseNewYearTest, SparklersAndLanternsStayLitInASave) {
  Go(NewYear);
  for (auto* name : {"Sparkler", "WishingTree/Hook2/FirecrackersLantern", "Fireworks", "WishingTree/Hook4/Lantern"}) At(Ground + name)->OnItemTap();
  EXPECT_TRUE(Sounds("NewYear_Sparkler") && Sounds("NewYear_Firecrackers") && Sounds("NewYear_Fireworks"));
  Go(Street);
  // Leaving silences both sounds, so hearing them again below means that the loaded things started
  // them.
  EXPECT_FALSE(Sounds("NewYear_Sparkler") || Sounds("NewYear_Firecrackers"));
  Go(NewYear);
  EXPECT_TRUE(Sounds("NewYear_Sparkler") && Sounds("NewYear_Firecrackers"));
  EXPECT_FALSE(Sounds("NewYear_Fireworks")) << "fireworks end by themselves";
  EXPECT_TRUE(dynamic_cast<OstrelLantern&>(*At(Ground + "WishingTree/Hook4/Lantern")).IsLighten());
}

TEST_F(ChineseNewYearTest, ATubeTakesARocketAndItsButtonLightsIt) {
  Go(NewYear);
  // Three swipes scroll the view to the launcher, and each wait lets it come to rest before world
  // points are used. Two rockets are then dragged from x 46.4 and 47 to the left and middle tubes.
  Play("drag 90%,3% to 5%,3% in 0.7\nwait 1\ndrag 90%,3% to 5%,3% in 0.7\nwait 1\ndrag 80%,3% to 20%,3% in 0.7\nwait 1\n"
       "drag world:46.4,1 to world:43.3,5 in 0.5\nwait 1\ndrag world:47,1.2 to world:44.6,3 in 0.5\nwait 1");
  EXPECT_TRUE(At(Ground + "Launcher/RocketLeft/Fireworks")) << "the rocket was dropped over the tube's mouth";
  EXPECT_TRUE(At(Ground + "Launcher/RocketMiddle/Fireworks")) << "the rocket was dropped in front of the tube's button";
  // A higher sortingOrder is drawn in front. The rocket must lie between the two pictures of the
  // launcher: above `Depth`, the back of the mouth, and below the launcher itself.
  const auto order = [](const std::string& path) { return Find<PictureRenderer>(Ground + path)->sortingOrder; };
  EXPECT_GT(order("Launcher/RocketLeft/Fireworks"), order("Launcher/Depth")) << "the rocket stands in the tube's mouth";
  EXPECT_LT(order("Launcher/RocketLeft/Fireworks"), order("Launcher"));
  // The tap lights the rocket in the middle tube, which got there by being dropped in front of
  // this very button.
  Play("tap " + Ground + "Launcher/Middle\nwait 0.3");
  EXPECT_TRUE(Sounds("NewYear_Fireworks"));
}

TEST_F(ChineseNewYearTest, TheFuseLightsRocketsWithoutMovingTheCart) {
  Go(NewYear);
  auto* rocket = At(Ground + "Fireworks");
  ASSERT_TRUE(Area(Ground + "Launcher/RocketRight")->TriggerAction(rocket, false));
  const float before = Scenes::FindObject(Ground + "Launcher")->Position().x;
  Play("look " + Ground + "Launcher\nwait 0.3\ntap " + Ground + "Launcher/Fuse\nwait 1");
  EXPECT_TRUE(Sounds("NewYear_Fireworks"));
  // Compared exactly, without a tolerance, because a tap on the fuse must not shift the cart at
  // all.
  EXPECT_EQ(Scenes::FindObject(Ground + "Launcher")->Position().x, before);
}

TEST_F(ChineseNewYearTest, TheSteamerHeatsADumplingHeldOverIt) {
  Go(NewYear);
  const std::string stall = Ground + "Stall", dumpling = stall + "/Basket/Dumpling";
  // The first `expect` runs before the release, so the stall must open for a dumpling that is
  // merely held over it. Three seconds after the release it must have closed again.
  Play("look world:33,5\nwait 0.3\npress " + Ground + "Table/Top/DumplingPlate/Top/Dumpling\nmove world:29,7.4 in 0.8\nwait 0.8\n"
       "expect " + stall + " DoorMechanism.isOpen = true\nrelease\nwait 3\nexpect " + stall + " DoorMechanism.isOpen = false");
  ASSERT_TRUE(At(dumpling));
  Go(Street);
  Go(NewYear);
  ASSERT_TRUE(At(dumpling));
  // Heating also works on a dumpling that came from a save. After the tap the stall has four
  // seconds to heat it and open by itself.
  Play("look world:33,5\nwait 0.3\ntap " + stall + "/Steamer\nwait 4\nexpect " + stall + " DoorMechanism.isOpen = true");
  // Fetched before the drag, because the dumpling's path changes when it leaves the basket.
  auto* hot = At(dumpling);
  EXPECT_TRUE(hot->EffectManager()->IsSteaming());
  Play("drag " + dumpling + " to world:31,1 in 0.5\nwait 1");
  EXPECT_NE(hot->HoldingArea(), Area(stall + "/Basket"));
}

TEST_F(ChineseNewYearTest, TheChristmasTreeChimesForStarsAndBalls) {
  Go(House1);
  // Makes a fresh item from its template and initialises it, so the test doesn't depend on
  // decorations lying in the house.
  auto make = [&](const char* name) {
    auto* item = Copy(*Resources::Load<Template>(std::string("GameItems/Ostrel/House1/") + name))->Get<ItemDraggable>();
    item->Initialize();
    return item;
  };
  auto* fir = make("XmasTree");
  auto* place = LocalSceneManager::Find();
  // Called after the tree has been made, so that the tree is there when the place runs this step.
  place->OnSceneInitialized();
  const auto hang = [&](const char* name, const char* area) {
    auto* item = make(name);
    ASSERT_TRUE(fir->Owner().Find(area)->Get<ActionArea>()->ForceTriggerAction(item));
  };
  // A ball laid at the tree's foot makes no sound; only the branches are expected to chime for
  // one.
  hang("Ball2", "Foot");
  EXPECT_FALSE(Sounds("ChristmasBall"));
  hang("Ball3", "Branches");
  // The star's sound must still be silent here, so that hearing it below can be put down to the
  // star on the tip.
  EXPECT_TRUE(Sounds("ChristmasBall") && !Sounds("ChristmasStar"));
  hang("Star", "Tip");
  EXPECT_TRUE(Sounds("ChristmasStar"));
}

TEST_F(ChineseNewYearTest, ThingsInAFriendsHandStayLitInASave) {
  Go(NewYear);
  const auto friends = Scenes::FindObject("/ChineseNewYear/Ground")->GetAllBelow<Animal>();
  // Gives a thing to the first friend, into the right hand for 0 and the left for any other
  // number. It is first taken from the area that holds it, such as the lantern's hook, and lit by
  // a tap once it is in the hand.
  const auto give = [&](const std::string& path, size_t to) {
    auto* item = At(path);
    if (item->HoldingArea()) item->HoldingArea()->InterruptAction(item);
    ASSERT_TRUE((to ? friends.at(0)->LeftHandArea() : friends.at(0)->RightHandArea())->TriggerAction(item, false));
    item->OnItemTap();
  };
  give(Ground + "Sparkler", 0);
  give(Ground + "WishingTree/Hook2/FirecrackersLantern", 1);
  // The first round checks the things as they were given, the second as they came back from the
  // save.
  for (int visit = 0; visit < 2; ++visit) {
    EXPECT_TRUE(Sounds("NewYear_Sparkler")) << visit;
    EXPECT_TRUE(Sounds("NewYear_Firecrackers")) << visit;
    Go(Street);
    EXPECT_FALSE(Hears("NewYear_Sparkler") || Hears("NewYear_Firecrackers"));
    Go(NewYear);
  }
}

}  // namespace
}  // namespace QX::Vesk::Core
