/*
 * Plays scenes in a pet hotel, its bakery and its pond, and checks where things end up, what they
 * hold and what a save brings back. Each test starts with the place freshly opened, finds objects
 * by their scene path, moves them by drops or play scripts, lets game time pass with stage.Run and
 * then reads their state. A path runs through the current holder, so a thing that has moved has to
 * be looked up below its new one. Tests that leave the place look up what they still need again,
 * as earlier pointers belong to the visit before.
 */
#include <cmath>
#include <map>

#include "../../HomeTest.h"
#include "devtools/TestFinger.h"
#include "engine/drawing/Animation.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Collider2D.h"
#include "game/content/Lurra/PetResort/CakeDecorating.h"
#include "game/content/Lurra/PetResort/HotelRooms.h"
#include "game/content/Lurra/PetResort/ResortThings.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/pets/ItemPet.h"
#include "game/core/pets/ItemPetNecklace.h"
#include "game/core/pets/ItemPetPoop.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/world/EffectController.h"
#include "game/core/world/QXTapChecker.h"

namespace QX::Vesk::Core {
namespace {

using namespace Lurra;

// Both end in a slash so that names can be appended directly. The paths of areas come without one,
// which matters when they are compared.
const std::string Ground = "/PetResort/Ground/", Lawn = "/PetResort/Lawn/";
// These are built from Lawn, which is initialised first because it stands above them in the same
// file. Pool runs through the frogs' room, so it finds the pool just as long as the pool rests
// there.
const std::string Dogs = Lawn + "HotleRoom01", Frogs = Lawn + "HotleRoom10", Pool = Frogs + "/Top/HotleRoom05", Unicorns = Lawn + "HotleRoom08", Stars = Lawn + "HotleRoom13";

struct PetResortTest : HomeTest {
  PetResortTest() {
    VeskGameName::SelectEdition("Lurra");
    Go(PetResort);
  }
  // Finds switched-off objects too, such as the pet in a shut box. A path that leads to nothing
  // gives null, and some tests use that to show that a cake isn't there yet. Other callers use the
  // result unchecked, so a mistyped path crashes the test instead of failing an expectation.
  template <class T = ItemDraggable> static T* At(const std::string& path) {
    auto* object = Scenes::FindObject(path, Inactive::Include);
    return object ? object->Get<T>() : nullptr;
  }
  // Asks the area for its verdict on an item. The item's pointer is passed on unchecked, so an
  // expected refusal means something only if both paths exist at that moment.
  static bool Takes(const std::string& area, const std::string& item) { return At<ActionArea>(area)->CanItemTriggerArea(At(item), false); }
  /// Leaves the place and returns.
  void Return() {
    Go(Street);
    Go(PetResort);
  }
  // An item that no area holds gives an empty string, so a comparison with a path fails with a
  // readable message instead of following a null pointer.
  static std::string HolderOf(const ItemDraggable* item) { return item->HoldingArea() ? item->HoldingArea()->Path() : ""; }
};

// Pets

TEST_F(PetResortTest, NecklacesStayOnTheirPets) {
  // Maps each necklace's ID to the ID of the pet that wears it. IDs can be compared across visits,
  // whereas pointers can't. A necklace without a parent is left out, so a lost one shows up as a
  // smaller map.
  const auto wearers = [] {
    std::map<std::string, std::string> found;
    for (auto* thing : Scenes::FindAll<ItemPetNecklace>())
      if (thing->Parent()) found[thing->UniqueDataID()] = thing->Parent()->UniqueDataID();
    return found;
  };
  const auto before = wearers();
  // Without this check, two empty maps would be equal and the test would pass with no necklace in
  // the place.
  EXPECT_EQ(before.size(), 2u);
  // The other place reuses the pets' objects. Afterwards, the pets must wear both necklaces again.
  for (int trip = 0; trip < 2; ++trip) {
    Go(AmusementPark);
    Go(PetResort);
    EXPECT_EQ(wearers(), before);
  }
}

TEST_F(PetResortTest, PetsPoopInTheirOwnRooms) {
  int guests = 0;
  for (auto* pet : Scenes::FindAll<ItemPet>()) {
    // Parent gives the enclosing item, which is the room itself, while HoldingArea gives the area
    // inside it, such as its Floor. Pets that are not in a room are skipped.
    auto* room = dynamic_cast<PetResortHotelRoomBase*>(pet->Parent());
    if (!room) continue;
    ++guests;
    pet->Poop();
    stage.Run(1);
    const auto left = ThingsOn(*room);
    const auto poop = std::ranges::find_if(left, [](auto* thing) { return dynamic_cast<ItemPetPoop*>(thing); });
    ASSERT_NE(poop, left.end()) << pet->Path() << " in " << room->Path();
    EXPECT_LT(std::abs((*poop)->Position().x - pet->Position().x), 2) << pet->Path();
    // The search above takes the first poop in the room. If this one stayed, the next pet of the
    // same room could be judged by its neighbour's poop.
    dynamic_cast<ItemPetPoop*>(*poop)->DestroyPoop(false);
  }
  // Pets outside rooms are skipped silently, so the count proves that at least six were really
  // tested.
  EXPECT_GT(guests, 5);
}

// The hotel

TEST_F(PetResortTest, RoomsHangOnlyWhereTheyFit) {
  const std::string birds = Ground + "Tree/Bough/HotleRoom06", lizards = Lawn + "HotleRoom07";
  EXPECT_FALSE(Takes(Dogs + "/Left", birds) || Takes(Lawn + "HotleRoom04/Top", birds) || Takes(Lawn + "HotleRoom04/Top", lizards));
  EXPECT_TRUE(Takes(Stars + "/Left", lizards));
  // The lizards' room needs a wall at its side. The tree has none.
  auto* summerHouse = At(birds);
  // Takes the birds' room off the bough first. The lizards' room is then refused because of the
  // bough itself and not because the spot is occupied.
  Drop(summerHouse, {40, 4});
  EXPECT_FALSE(Takes(Ground + "Tree/Bough", lizards));
  Drop(summerHouse, {29.6f, 4.5f});
  EXPECT_EQ(HolderOf(summerHouse), Ground + "Tree/Bough");
}

TEST_F(PetResortTest, TheLizardsRoomStaysMirroredOnTheGround) {
  // The flip shows as a negative x scale of the room's Tree. The room is searched by its bare name
  // at each call, so this works wherever it hangs and also after the restart.
  const auto isMirrored = [] { return Scenes::FindObject("HotleRoom07")->Find("Tree")->LocalScale().x < 0; };
  auto* lizards = At(Lawn + "HotleRoom07");
  EXPECT_FALSE(isMirrored());
  TestFinger::LookAt({46, 6});
  Drop(lizards, {53.4f, 3});
  EXPECT_TRUE(isMirrored()) << "at the right of a room";
  Drop(lizards, {37, 3});
  // Cuts off the final slash, as paths of areas have none: "/PetResort/Lawn/" becomes
  // "/PetResort/Lawn".
  EXPECT_EQ(HolderOf(lizards), Lawn.substr(0, Lawn.size() - 1));
  EXPECT_TRUE(isMirrored());
  Go(Street);
  Restart("Lurra");
  Go(PetResort);
  EXPECT_TRUE(isMirrored()) << "at the next visit";
}

TEST_F(PetResortTest, TheSummerHouseSwingsUntilTheLastBirdLeaves) {
  const std::string house = Ground + "Tree/Bough/HotleRoom06";
  for (const bool isLast : {false, true}) {
    // Both passes use the same path. Once the first bird has been dropped on the ground, the
    // lookup finds the one that is left on the perch, and its departure must stop the clip.
    Drop(At(house + "/Swing/Perch/Pet"), {20, 1});
    EXPECT_EQ(At<ClipPlayer>(house)->IsPlaying(), !isLast);
  }
}

TEST_F(PetResortTest, ASwingingBirdIsFoundOnItsPerch) {
  const std::string bird = Ground + "Tree/Bough/HotleRoom06/Swing/Perch/Pet";
  // The local position is compared because the perch moves with the swinging house, which changes
  // the bird's world position all the time.
  const Vec3 before = At(bird)->Owner().LocalPosition();
  for (int visit = 0; visit < 3; ++visit) {
    stage.Run(0.75f);  // the summer house swings to one side
    Return();
  }
  for (int powerCut = 0; powerCut < 3; ++powerCut) {
    EXPECT_TRUE(stage.RunScript("look world:28,5\ntap world:30,1\nwait 15"));  // long enough for a regular save
    // Restarts without leaving the place first, so the next visit depends on the regular save that
    // was made while the house was swinging.
    Restart("Lurra");
    Go(PetResort);
  }
  // The limit covers all six reloads together. A shift of 0.004 in the same direction at each
  // would add up to 0.024 and fail, though a single one would go unnoticed.
  EXPECT_LT(Distance(At(bird)->Owner().LocalPosition(), before), 0.02f);
}

TEST_F(PetResortTest, APoolRestsOnOneHalfAndStaysThere) {
  auto* pool = At(Pool);
  // Gives the pool's offset from the frogs' room, positive to the right. The pool pointer is
  // captured by reference, so the lambda follows when it is looked up again after the return.
  const auto away = [&] { return pool->Position().x - At(Frogs)->Position().x; };
  EXPECT_NEAR(away(), 2.1f, 0.01f);
  EXPECT_FALSE(Scenes::FindObject(Pool + "/Bottom", Inactive::Include)->IsActive());
  EXPECT_TRUE(Scenes::FindObject(Pool + "/BottomRight")->IsActive());
  Return();
  pool = At(Pool);
  EXPECT_NEAR(away(), 2.1f, 0.01f);
  // Makes space on the left. The pool's right half must then rest on the frogs' room.
  At(Lawn + "HotleRoom11")->Owner().SetPosition({33, 1.62f, 0});
  Drop(pool, {12.6f, 6});
  EXPECT_NEAR(away(), -2.1f, 0.01f);
}

TEST_F(PetResortTest, DroppedRoofsAlwaysLandOnATower) {
  // The pointer is kept for all three drops, because this path is valid only until the roof lands
  // on another tower.
  auto* roof = At(Lawn + "HotleRoom01/Top/HotleRoom02/Top/RoomRoof02");
  for (const float x : {18.f, 20.f, 22.f}) {
    Drop(roof, {x, 4});
    stage.Run(1);
    EXPECT_TRUE(dynamic_cast<PetResortHotelRoomBase*>(roof->Parent())) << x << ": " << roof->Path();
  }
}

TEST_F(PetResortTest, RoomsFromFarAwayLandWhereTheyAreDropped) {
  // The first entry spells out std::pair to fix the element type, and the braces of the second are
  // converted to it.
  for (auto& [name, goal] : {std::pair{Ground + "Tree/Bough/HotleRoom06", 5.2f}, {Stars, 9.5f}}) {
    auto* room = At(name);
    TestFinger::LookAt({10.7f, 6});  // the place's first view, which has no free spot for a room
    TestFinger finger(*room);
    finger.CarryTo({goal, 3});
    while (finger.Rests()) stage.Step();
    stage.Run(1);
    // The room may snap to a spot near the finger, hence the wide limit: for the goal 5.2, any x
    // between 0.7 and 9.7 passes.
    EXPECT_LT(std::abs(room->Position().x - goal), 4.5f) << room->Path();
  }
}

TEST_F(PetResortTest, TheRoofMeadowHoldsEitherPetsOrARoom) {
  const std::string hamsters = Lawn + "HotleRoom11/Top/HotleRoom03";
  EXPECT_FALSE(Takes(Unicorns + "/Top", hamsters));
  // This pet is all that changes between the two questions, so the different answers must come
  // from the meadow being occupied or free.
  Drop(At(Unicorns + "/Meadow1/Pet"), {60, 1});
  EXPECT_TRUE(Takes(Unicorns + "/Top", hamsters));
  // A pet that is dropped on the grass below a room doesn't lock that room.
  auto* room = At(hamsters);
  TestFinger::LookAt({18, 6});
  Drop(room, {22.3f, 6});
  // The rest of the test makes sense only with the room above the meadow, so it stops here if the
  // drop went elsewhere.
  ASSERT_EQ(HolderOf(room), Unicorns + "/Top");
  Drop(At(Unicorns + "/Floor/Pet"), {21.2f, 5.4f});
  ASSERT_TRUE(At(Unicorns + "/Meadow1/Pet"));
  EXPECT_EQ(room->CurrentState(), ObjectState::Active);
}

TEST_F(PetResortTest, GuestsStandSideBySideWithinTheWalls) {
  const std::string cats = Lawn + "HotleRoom01/Top/HotleRoom02", hamsters = Lawn + "HotleRoom11/Top/HotleRoom03";
  auto* cat = At(cats + "/Floor/Pet");
  auto* dog = At(Dogs + "/Floor/Pet");
  Drop(dog, {6.9f, 6.5f});
  ASSERT_EQ(HolderOf(dog), cats + "/Floor");
  // These bounds are relative to the pet's own position, which is why they are added to it below.
  // max.x is how far the pet reaches to its right.
  const Bounds box = dog->EffectManager()->ItemBounds();
  EXPECT_LT(dog->Position().x + box.max.x, At(cats)->Position().x + 1.9f);
  // The distance is taken without its sign, as the dog may stand on either side of the cat.
  EXPECT_GT(std::abs(dog->Position().x - cat->Position().x), 0.8f);
  // If a pig is put into the hamster's burrow, the hamster moves to the floor in front of the burrow.
  auto *pig = At(Lawn + "HotleRoom11/Floor/Pet"), *hamster = At(hamsters + "/Burrow1/Pet");
  Drop(pig, {8.6f, 6.9f});
  EXPECT_EQ(HolderOf(pig), hamsters + "/Burrow1");
  EXPECT_EQ(HolderOf(hamster), hamsters + "/Floor");
  // The higher order is drawn in front, so the pig in the burrow doesn't cover the hamster on the
  // floor.
  EXPECT_GT(hamster->GetOrderInLayer(), pig->GetOrderInLayer());
}

TEST_F(PetResortTest, NoHenHidesAFriendsFace) {
  auto* girl = At(Ground + "Animal:2");
  Drop(girl, {8.5f, 2.2f});
  ASSERT_EQ(HolderOf(girl), Lawn + "HotleRoom11/Floor");
  // The sign counts here: the pet on the ledge must be more than one unit to the right of the
  // girl, and the same distance to her left would fail.
  EXPECT_GT(At(Lawn + "HotleRoom11/Ledge1/Pet")->Position().x - girl->Position().x, 1);
}

TEST_F(PetResortTest, FriendsStayWithinThePoolsWalls) {
  auto* elephant = At(Ground + "Animal");
  for (const Vec2 spot : {Vec2{12.3f, 6.4f}, Vec2{16, 7.7f}}) {
    Drop(elephant, spot);
    ASSERT_EQ(HolderOf(elephant), Pool + "/Water");
    // The elephant's bounds are relative to its position, while the collider's are in world space.
    // Adding the position brings both into the same space before the edges are compared.
    const Bounds own = elephant->EffectManager()->ItemBounds(), room = At<Collider2D>(Pool)->WorldBounds();
    EXPECT_GT(elephant->Position().x + own.min.x, room.min.x);
    EXPECT_LT(elephant->Position().y + own.max.y, room.max.y);
  }
}

/// The guests of a crowded room overlap. After one has left, a save must not change the others' spots.
TEST_F(PetResortTest, GuestsOfACrowdedRoomKeepTheirSpots) {
  const std::string room = Lawn + "HotleRoom01/Top/HotleRoom02";
  // Four visitors join the cat that lives here, which makes five guests. One is removed below, so
  // four places are compared.
  for (auto& guest : {Dogs + "/Floor/Pet", Stars + "/Floor/Pet", Unicorns + "/Floor/Pet", Lawn + "HotleRoom11/Floor/Pet"}) Drop(At(guest), {6.9f, 6.5f});
  const auto places = [&] {
    std::map<std::string, long> found;
    // Stores the offset from the room in whole hundredths, so 0.534 becomes 53. Integers can be
    // compared exactly, and small rounding differences after loading mostly vanish.
    for (auto* guest : At<ActionAreaAttach>(room + "/Floor")->PossessedObjects()) found[guest->UniqueDataID()] = std::lround(100 * (guest->Position().x - At(room)->Position().x));
    return found;
  };
  Drop(At(room + "/Floor/Pet"), {20, 1});  // removes the room's first guest
  const auto before = places();
  ASSERT_EQ(before.size(), 4u);
  Return();
  EXPECT_EQ(places(), before);
}

TEST_F(PetResortTest, AShutGateLetsNobodyIn) {
  auto* cave = At<PetResortHotelRoomHaveAnimation>(Lawn + "HotleRoom04");
  const std::string dog = Dogs + "/Floor/Pet", inside = Lawn + "HotleRoom04/Floor";
  // Sends the event straight to the tap checker. No game time passes, so two calls in a row fall
  // into the same moment.
  const auto tap = [&] { cave->Get<QXTapChecker>()->SendTapEvent(0); };
  EXPECT_FALSE(Takes(inside, dog));
  tap();
  // Comes while the gate is still opening. If it counted, it would shut the gate again and the
  // check below would fail.
  tap();
  EXPECT_TRUE(cave->IsDoorOpen() && Takes(inside, dog)) << "a second tap has no effect while the gate opens";
  // Lets the gate finish opening. Otherwise the next tap would be ignored like the second one, and
  // the gate would stay open.
  stage.Run(1);
  tap();
  Drop(cave, {33, 3});
  EXPECT_FALSE(Takes(inside, dog)) << "a closed gate lets nobody in, even after the room was moved";
}

TEST_F(PetResortTest, AShutGateHidesWhoIsBehindIt) {  // a tall friend's hair would be seen above it
  auto* cave = At<PetResortHotelRoomHaveAnimation>(Lawn + "HotleRoom04");
  auto* guest = At(Dogs + "/Floor/Pet");
  // Each call switches the gate, so the expected results depend on the order of calls: the first
  // opens it while the dog is still at home, the second shuts it behind the dog, and the third
  // opens it again.
  const auto isHiddenAfterTap = [&] {
    cave->Get<QXTapChecker>()->SendTapEvent(0);
    stage.Run(1);
    return guest->Component::Owner().IsHidden();
  };
  EXPECT_FALSE(isHiddenAfterTap());
  ASSERT_TRUE(At<ActionArea>(Lawn + "HotleRoom04/Floor")->TriggerAction(guest, false));
  EXPECT_TRUE(isHiddenAfterTap());
  Drop(cave, {33, 3});
  EXPECT_TRUE(guest->Component::Owner().IsHidden()) << "after the room was moved";
  EXPECT_FALSE(isHiddenAfterTap());
  Return();  // the gate is shut again
  const auto guests = At<ActionAreaAttach>(Lawn + "HotleRoom04/Floor")->PossessedObjects();
  // The dog is one of the two. The other was not put there by this test, and it must be hidden as
  // well.
  EXPECT_EQ(guests.size(), 2u);
  for (auto* each : guests) EXPECT_TRUE(each->Component::Owner().IsHidden()) << "at the next visit";
}

// The bakery

TEST_F(PetResortTest, BakingTakesFlourFromTheBowl) {
  auto* bowl = At<LurraResortCakeBowlTool>(Ground + "Counter/Bowl");
  // The full bowl counts as 12 portions. A cake takes 3 and a cupcake 1, so 12 - 3 - 1 - 1 = 7 are
  // left, or about 0.583. The costs are confirmed below.
  EXPECT_NEAR(bowl->CurrentProgress(), 7 / 12.0f, 1e-4f) << "flour for two cupcakes and a cake is missing from the start";
  auto* mold = At<LurraResortCakeMoldTool>(Ground + "Counter/Top/CakeMold");
  auto* cup = At<LurraResortCupcakeMoldTool>(Ground + "CakeStand/Middle/BlueCupCake");
  int cost = 0;
  // The operands run from left to right, so cost is read after the first call has set it. The
  // second call must be refused because the mould is already full.
  ASSERT_TRUE(mold->FillWithFlour(cost) && cost == 3 && !mold->FillWithFlour(cost));
  ASSERT_TRUE(cup->FillWithFlour(cost) && cost == 1 && !cup->FillWithFlour(cost));

  auto* rack = At<ActionAreaAttach>(Ground + "Oven/Rack");
  EXPECT_FALSE(Takes(Ground + "Oven/Rack", Ground + "Shelf/Top/CakePastryBag"));
  ASSERT_TRUE(rack->TriggerAction(mold, true) && rack->TriggerAction(cup, true));
  stage.Run(5);
  // CanBake is true for a mould with unbaked flour. It turns false once the cake is done, although
  // the mould is still occupied.
  EXPECT_FALSE(mold->CanBake() || cup->CanBake());
  auto* cake = At<PetResortBigCakeItem>(Ground + "Oven/Rack/CakeMold/Cake/BigCake");
  ASSERT_TRUE(cake && cup->HaveCupCake);
  EXPECT_FALSE(mold->FillWithFlour(cost) || cup->FillWithFlour(cost)) << "full moulds take no more flour";

  // A tap lets the cupcake hop out. The big cake is still in its mould at the next visit.
  auto* cupcake = cup->CakeArea()->PossessedObjects().front();
  Drop(cup, {62, 0.6f});
  stage.RunScript("look world:57,6\nwait 0.5");
  stage.Tap(stage.ScreenPoint(cup->Position() + Vec3{0, 0.9f, 0}));  // touches the cake, not the cup around it
  stage.Run(2);
  EXPECT_FALSE(cup->HaveCupCake);
  EXPECT_EQ(cupcake->CurrentState(), ObjectState::Active);
  Return();
  EXPECT_TRUE(At(Ground + "Oven/Rack/CakeMold/Cake/BigCake"));
  EXPECT_FALSE(At<LurraResortCakeMoldTool>(Ground + "Oven/Rack/CakeMold")->FillWithFlour(cost));
}

TEST_F(PetResortTest, CakesAreReadyWhenTheChildReturns) {
  auto* mold = At<LurraResortCakeMoldTool>(Ground + "Counter/Top/CakeMold");
  auto* cup = At<LurraResortCupcakeMoldTool>(Ground + "CakeStand/Middle/BlueCupCake");
  int cost = 0;
  ASSERT_TRUE(mold->FillWithFlour(cost) && cup->FillWithFlour(cost));
  auto* rack = At<ActionAreaAttach>(Ground + "Oven/Rack");
  ASSERT_TRUE(rack->TriggerAction(mold, true) && rack->TriggerAction(cup, true));
  stage.Run(1);
  // The mould now stands on the rack, so the cake would have this longer path. The lookup gives
  // null until the cake exists.
  EXPECT_FALSE(At(Ground + "Oven/Rack/CakeMold/Cake/BigCake")) << "the cake is still baking";
  Return();
  // No game time is run after the return, so the cake must be finished by the visit itself and not
  // bake on from where it stopped.
  EXPECT_TRUE(At(Ground + "Oven/Rack/CakeMold/Cake/BigCake"));
  EXPECT_TRUE(At<LurraResortCupcakeMoldTool>(Ground + "Oven/Rack/BlueCupCake")->HaveCupCake);
}

TEST_F(PetResortTest, TheBowlFillsEmptyMouldsByItself) {
  stage.RunScript("look world:63,6");
  auto* mold = At<LurraResortCakeMoldTool>(Ground + "Counter/Top/CakeMold");
  // Hiding and showing the mould must not make the bowl lose sight of it. The last check of this
  // test depends on that.
  for (const auto state : {ObjectState::InActiveAndHiding, ObjectState::Active}) mold->ToggleObject(state, true);  // as in a cupboard
  stage.Tap(stage.ScreenPoint(Scenes::FindObject(Ground + "Counter/Bowl")->Position() + Vec3{0, 0.5f, 0}));
  // One second is too short for the bowl to finish, so the green cup enters the oven while it is
  // busy. The 11 seconds after that leave time for pouring and baking, and the bowl is at rest for
  // the blue cup.
  stage.Run(1);
  for (auto& [name, when] : {std::pair{"GreenCupCake", "while the bowl is busy"}, {"BlueCupCake", "while the bowl is at rest"}}) {
    auto* cup = At<LurraResortCupcakeMoldTool>(Ground + "CakeStand/Middle/" + name);
    ASSERT_TRUE(At<ActionAreaAttach>(Ground + "Oven/Rack")->ForceTriggerAction(cup));
    stage.Run(11);
    EXPECT_TRUE(cup->HaveCupCake) << "an empty mould is filled if it is put into the oven " << when;
  }
  // The mould was filled on the counter but never put into the oven, so its flour is still raw.
  EXPECT_TRUE(mold->CanBake());
}

TEST_F(PetResortTest, TheTopCupOfAStackIsFilledAndBaked) {
  auto* lower = At<LurraResortCupcakeMoldTool>(Ground + "CakeStand/Middle/GreenCupCake");
  auto* upper = At<LurraResortCupcakeMoldTool>(Ground + "CakeStand/Middle/BlueCupCake");
  // The lower cup has to go in first, and && keeps that order. No flour is added by hand: the bowl
  // has to find the upper cup inside the lower one's cake area.
  ASSERT_TRUE(At<ActionAreaAttach>(Ground + "Oven/Rack")->ForceTriggerAction(lower) && lower->CakeArea()->ForceTriggerAction(upper));
  stage.Run(11);
  EXPECT_TRUE(upper->HaveCupCake);
}

TEST_F(PetResortTest, AMouldStaysEmptyWhenItsCakeIsTakenOutOfTheOven) {
  auto* mold = At<LurraResortCakeMoldTool>(Ground + "Counter/Top/CakeMold");
  ASSERT_TRUE(At<ActionAreaAttach>(Ground + "Oven/Rack")->ForceTriggerAction(mold));
  stage.Run(11);
  const auto cakes = ThingsOn(*mold);
  ASSERT_FALSE(cakes.empty());
  // Empties the mould but leaves it on the rack. From here on, nothing but putting a mould into
  // the oven may call the bowl, and the three events below are not that.
  Drop(cakes.front(), {62, 0.6f});
  EXPECT_TRUE(stage.RunScript("look world:61,5\nwait 0.5\ndrag " + Ground + "Counter/Bowl to world:60,6 in 0.3\nwait 3"));
  EXPECT_TRUE(mold->HasRoomForFlour()) << "the bowl went to the oven when the child let go of it";
  ASSERT_TRUE(At<ActionAreaAttach>(Ground + "Oven/Rack")->ForceTriggerAction(At(Ground + "CakeStand/Low/Cupcake")));
  stage.Run(3);
  EXPECT_TRUE(mold->HasRoomForFlour()) << "the bowl went to the oven when food was put into it";
  ASSERT_TRUE(At<ActionAreaAttach>(Ground + "Oven/Rack")->ForceTriggerAction(At(Ground + "Counter/Top/CookieMold")));
  stage.Run(3);
  EXPECT_TRUE(mold->HasRoomForFlour()) << "the bowl went to the oven when biscuits were put into it";
}

TEST_F(PetResortTest, EachTapOnTheBowlFillsAMould) {
  // The tap command brings its own line break, as it is joined with other script lines.
  const std::string tap = "tap " + Ground + "Counter/Bowl\n", stand = Ground + "CakeStand/Middle/";
  stage.RunScript("look world:61,5\nwait 1\n" + tap + "wait 1.4\n" + tap + "wait 4");  // the second tap comes while the bowl pours
  EXPECT_TRUE(At<LurraResortCakeMoldTool>(Ground + "Counter/Top/CakeMold")->CanBake());
  EXPECT_TRUE(At<LurraResortCupcakeMoldTool>(stand + "GreenCupCake")->CanBake());
  auto* behind = At<LurraResortCupcakeMoldTool>(stand + "BlueCupCake");
  Drop(behind, {57.2f, 3.3f});
  stage.RunScript(tap + "wait 4");
  EXPECT_TRUE(behind->CanBake()) << "a mould behind the bowl makes room, and is filled then";
}

TEST_F(PetResortTest, TheBowlPoursWhileItIsTilted) {
  auto* bowl = Scenes::FindObject(Ground + "Counter/Bowl");
  stage.RunScript("look world:61,5\nwait 1\ntap " + bowl->Path());
  int tilted = 0, pours = 0;
  for (int i = 0; i < 40; ++i) {
    stage.Run(0.1f);
    // The samples cover 4 seconds in steps of 0.1. Pouring is counted only in tilted samples, so
    // equal counts mean that the effect played in every one of them. Pouring from an upright bowl
    // would not be noticed.
    const bool isTilted = bowl->LocalAngle() > 40;
    tilted += isTilted;
    pours += isTilted && bowl->GetBelow<EffectController>()->IsPlaying();
  }
  // Guards the comparison below, which would also hold for 0 and 0 if the bowl had never tilted.
  EXPECT_GT(tilted, 5);
  EXPECT_EQ(pours, tilted);
}

TEST_F(PetResortTest, ATapAboveAnEmptyCupOpensTheDrawerBehindIt) {
  auto* cup = At(Ground + "CakeStand/Middle/GreenCupCake");
  const auto* drawer = At<DoorMechanism>(Ground + "Counter/Drawer4");
  Drop(cup, {drawer->Position().x, 1.2f});
  TestFinger::LookAt({58, 5});
  // Touches the empty space above the cup. In a filled cup the cake is at about this height, as
  // the baking test taps it at 0.9, but an empty one must let the touch through to the drawer.
  stage.Tap(stage.ScreenPoint(cup->Position() + Vec3{0, 0.95f, 0}));
  stage.Run(1);
  EXPECT_TRUE(drawer->IsOpen());
}

TEST_F(PetResortTest, ACupInAShutDrawerStaysEmpty) {
  auto* cup = At<LurraResortCupcakeMoldTool>(Ground + "CakeStand/Middle/GreenCupCake");
  ASSERT_TRUE(At<ActionAreaAttach>(Ground + "Counter/Drawer4/Inside")->ForceTriggerAction(cup));
  EXPECT_FALSE(cup->CakeArea()->CanItemTriggerArea(At(Ground + "CakeStand/Low/Cupcake"), false));
  // The cake mould and the blue cup are empty too and may take a tap each. Only a third tap shows
  // whether the bowl would go on to the cup in the drawer.
  for (int tap = 0; tap < 3; ++tap) stage.RunScript("look world:61,5\nwait 1\ntap " + Ground + "Counter/Bowl\nwait 4");
  EXPECT_FALSE(cup->CanBake());
}

TEST_F(PetResortTest, ThingsMakeRoomForTheReturningBowl) {
  auto* mold = At(Ground + "Counter/Top/CakeMold");
  // Has to be read before the bowl is lifted, because the mould is later dropped on exactly this
  // spot.
  const Vec3 home = Scenes::FindObject(Ground + "Counter/Bowl")->Position();
  stage.RunScript("look world:61,6");
  stage.Press(stage.ScreenPoint(home + Vec3{0, 0.5f, 0}));
  stage.MoveTo(stage.ScreenPoint({61, 7}));
  stage.Run(0.5f);
  Drop(mold, home.XY() + Vec2{0, 0.5f});
  EXPECT_NEAR(mold->Position().x, home.x, 0.5f);
  // Until now the bowl was held in the air and the mould could take its place. Letting go sends
  // the bowl home, and the mould must move more than one unit to the right.
  stage.Release();
  stage.Run(2);
  EXPECT_GT(mold->Position().x, home.x + 1);
}

TEST_F(PetResortTest, ABiscuitFitsOnlyItsOwnHollow) {
  const std::string sheet = Ground + "Counter/Top/CookieMold/", star = sheet + "StarCookie/Cupcake";
  // Empties the heart's hollow first, so that the star is refused for its shape and not because
  // the hollow is occupied.
  Drop(At(sheet + "HeartCookie/Cupcake"), {60, 0.6f});
  auto* biscuit = At(star);
  Drop(biscuit, {61, 0.6f});
  EXPECT_FALSE(At<ActionArea>(sheet + "HeartCookie")->CanItemTriggerArea(biscuit, false));
  EXPECT_TRUE(At<ActionArea>(sheet + "StarCookie")->CanItemTriggerArea(biscuit, false));
  At(Ground + "Counter/Top/CookieMold")->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  EXPECT_FALSE(At<ActionArea>(sheet + "StarCookie")->CanItemTriggerArea(biscuit, false)) << "the biscuit would vanish in the gift";
}

TEST_F(PetResortTest, BiscuitsGetBrownInTheOven) {
  auto* sheet = At(Ground + "Counter/Top/CookieMold");
  // Looks at the first thing on whichever sheet the variable points to, so it must be set anew
  // after a return. The sheet must hold at least one biscuit.
  const auto browns = [&] { return ThingsOn(*sheet).front()->EffectManager()->IsCooking(); };
  ASSERT_TRUE(At<ActionAreaAttach>(Ground + "Oven/Rack")->TriggerAction(sheet, true));
  stage.Run(2);
  EXPECT_TRUE(browns());
  Return();
  sheet = At(Ground + "Oven/Rack/CookieMold");
  EXPECT_TRUE(browns()) << "the biscuits go on baking at the next visit";
  Drop(sheet, {61, 0.6f});
  EXPECT_FALSE(browns());

  auto* biscuit = ThingsOn(*sheet).front();  // a biscuit without its sheet gets brown, too
  Drop(biscuit, At<ActionArea>(Ground + "Oven/Rack")->Position().XY() + Vec2{0, 1.6f});
  EXPECT_TRUE(biscuit->EffectManager()->IsCooking());
  Drop(biscuit, {61, 0.6f});
  EXPECT_FALSE(biscuit->EffectManager()->IsCooking());

  ASSERT_TRUE(At<ActionAreaAttach>(Ground + "Oven/Rack")->ForceTriggerAction(sheet));
  // The sheet has to be in the oven before the biscuit is added. The other way round, the biscuit
  // would start to bake along with its sheet, which is checked above.
  ASSERT_TRUE(At<ActionAreaAttach>(Ground + "Oven/Rack/CookieMold/StarCookie")->ForceTriggerAction(biscuit));
  stage.Run(1);
  EXPECT_TRUE(biscuit->EffectManager()->IsCooking()) << "the biscuit is put onto a sheet that is already in the oven";
}

TEST_F(PetResortTest, ACakeIsIcedOnceAndTakesFourSweets) {
  auto* cake = At<PetResortBigCakeItem>(Ground + "CakeTable/Top/BigCake");
  // Carries a thing over the cake and runs andThen while the finger still holds it. That text must
  // be empty or end in a line break, or it would merge with the release command.
  const auto hold = [&](const std::string& thing, const std::string& andThen) {
    std::string why;
    EXPECT_TRUE(stage.RunScript("look " + Ground + "CakeTable\nwait 0.5\npress " + Ground + thing + "\nmove " + Ground +
                                "CakeTable/Top/BigCake/Hover in 0.5\nwait 0.5\n" + andThen + "release\nwait 1", &why)) << why;
  };
  hold("Shelf/Top/CakePastryBag:2", "");
  hold("Shelf/Top/CakePastryBag:3", "");
  const std::string count = "expect " + Ground + "CakeTable/Top/BigCake PetResortBigCakeItem.candyCount = ";
  // The first count is read after half a second above the cake and the second 3 seconds later,
  // both before the release, as sweets are added while the bag is held there.
  hold("CakeCandy", count + "1\nwait 3\n" + count + "4\n");
  Return();
  const std::string path = Ground + "CakeTable/Top/BigCake";
  cake = At<PetResortBigCakeItem>(path);
  EXPECT_EQ(cake->CandyCount(), 4);
  const auto iced = [&](int i) { return At<PictureRenderer>(path + "/Icing" + std::to_string(i))->Enabled(); };
  EXPECT_TRUE(iced(2) && !iced(3));

  auto record = std::static_pointer_cast<CakeDecorationSaveData>(cake->GetSaveData());
  // Neither value fits a decorated cake. Loading them must give a plain cake without sweets
  // instead of using 99 as an index or keeping a negative count.
  record->DecorateIndex = 99;
  record->CandyCount = -5;
  cake->ApplySaveData(record);
  EXPECT_TRUE(cake->HaveNotDecoration() && cake->CandyCount() == 0);
}

// Boxes, bags and the pond

TEST_F(PetResortTest, BoxesAndBagsKeepTheirContent) {
  auto* box = At<PetResortPetBoxItem>(Ground + "PetBlueBox:2");
  auto* dog = At(Ground + "PetBlueBox:2/Inside/Pet");
  EXPECT_FALSE(dog->Owner().IsActive());
  box->OnItemTap();
  EXPECT_TRUE(box->IsOpen() && dog->Owner().IsActive());

  auto* bag = At<PetResortPoopBagItem>(Ground + "PoopBag");
  auto* poop = ItemDraggablePoolManager::Instance().GetItem(20502);
  poop->Initialize();
  poop->Owner().SetActive(true);
  // The poop lies on the way of the script below, which passes x = 9.3 without a stop and lets go
  // of the bag further on.
  Drop(poop, {9.3f, 0.9f});
  // The bag packs the poop while passing.
  ASSERT_TRUE(stage.RunScript("press world:4.1,1\nmove world:9.3,1.1 in 0.3\nmove world:11,2 in 0.3\nrelease\nwait 1"));
  EXPECT_TRUE(bag->Packed);
  EXPECT_EQ(poop->Parent(), bag);
  // The box is wrapped while it is open. At the next visit it must still be open, yet its inside
  // must not be active.
  box->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  Return();
  EXPECT_TRUE(At<PetResortPetBoxItem>(Ground + "PetBlueBox:2")->IsOpen());
  EXPECT_NE(At<ActionArea>(Ground + "PetBlueBox:2/Inside")->CurrentState(), ObjectState::Active) << "a wrapped box takes no pets";
  // Counts over all bags, so the test fails if the packed state is lost and also if it spreads to
  // another bag.
  int packed = 0;
  for (auto* any : Scenes::FindAll<PetResortPoopBagItem>()) packed += any->Packed;
  EXPECT_EQ(packed, 1);
}

TEST_F(PetResortTest, TheKoiComesUpForFishFoodUnlessItIsWrapped) {
  const float surface = At<Collider2D>(Ground + "Pond/KoisWater")->WorldBounds().max.y;
  // Watches the koi for 10 seconds, twice a second. It counts as up only if no sample is more than
  // 0.05 below the surface, so a single dip to 0.06 gives false.
  const auto staysUp = [&] {
    float lowest = surface;
    for (int i = 0; i < 20; ++i) {
      stage.Run(0.5f);
      lowest = std::min(lowest, Scenes::FindObject("Koi")->Position().y);
    }
    return lowest > surface - 0.05f;
  };
  // The script has no release, so the finger holds the food above the pond for the rest of the
  // test, even while it gets wrapped.
  ASSERT_TRUE(stage.RunScript("look world:36,5\nwait 0.5\npress FishFood\nmove world:36,2 in 1\nwait 20"));
  EXPECT_TRUE(staysUp());
  At("FishFood")->EffectManager()->WrapItem(WrapEffectType::ShoppingQuorraGiftBlue, true, 0, true);
  stage.Run(10);
  EXPECT_FALSE(staysUp());
}

TEST_F(PetResortTest, ThingsFloatAtThePondsSurface) {
  const auto* duck = At(Ground + "Pond/Water/RubberDucky");
  float lowest = duck->Position().y, highest = lowest;
  for (int i = 0; i < 50; ++i) {
    stage.Run(0.2f);
    lowest = std::min(lowest, duck->Position().y);
    highest = std::max(highest, duck->Position().y);
  }
  EXPECT_LT(highest - lowest, 0.3f) << "the duck dives, or hangs above the water";
}

TEST_F(PetResortTest, FishStayInTheirWaterAndThingsAreSavedAtRest) {
  auto* fish = At<LurraResortFish>(Ground + "Pond/Water/Fish1");
  // The target may differ at each call, so many are drawn. Each must lie within 4.81 of the middle
  // and between -1.08 and -0.36 in height.
  for (int i = 0; i < 200; ++i) {
    fish->GetNewTargetPos();
    ASSERT_LE(std::abs(fish->TargetPosition().x), 4.81f);
    ASSERT_NEAR(fish->TargetPosition().y, -0.72f, 0.36f);
  }
  auto* duck = At(Ground + "Pond/Water/RubberDucky");
  auto* place = LocalSceneManager::Find();
  std::vector<float> rests;
  for (int i = 0; i < 3; ++i) {
    stage.Run(1.3f);
    // The duck bobs, and the pauses of 1.3 seconds catch it at different heights. Preparing a save
    // must put it back to its resting height, or each save would store another one. The heights
    // are compared exactly.
    place->OnScenePreparingSave();
    rests.push_back(duck->Owner().LocalPosition().y);
  }
  EXPECT_EQ(rests, std::vector<float>(3, rests[0])) << "every save has the duck at the same height";
}

}  // namespace
}  // namespace QX::Vesk::Core
