// Tests that things in hands, bags and parcels can be taken out, and are unchanged when the child returns to a place.
#include <map>
#include <set>

#include "HomeTest.h"
#include "devtools/GameCheck.h"
#include "devtools/TestFinger.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/math/Random.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/ActionAreaAttachRedirect.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/ItemFactory.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/ActionAreaCombineFood.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"

namespace QX::Vesk::Core {
namespace {

std::vector<ItemDraggable*> Things() {
  std::vector<ItemDraggable*> things;
  for (auto& item : LocalSceneManager::Instance()->ActiveItems())
    if (auto* thing = dynamic_cast<ItemDraggable*>(item.Get())) things.push_back(thing);
  return things;
}

struct ReturnTest : HomeTest {
  /// Goes to another place of the same game, and back.
  void GoAwayAndBack(int place) {
    Go(place / 10000 * 10000 + (place % 1000 == 200 ? 300 : 200));
    Go(place);
  }
};

/// Runs in places with things that can change their look, such as food, clay and boxes.
struct EveryReturnTest : ReturnTest, testing::WithParamInterface<int> {
  /// Returns the states of the thing's areas and of everything in them, by path.
  static std::map<std::string, ObjectState> States(const ItemDraggable& thing) {
    std::map<std::string, ObjectState> states;
    for (auto* area : thing.GetSaveableAreas()) {
      states[area->Path()] = area->CurrentState();
      for (auto* held : area->PossessedObjects()) states[held->Path() + held->UniqueDataID()] = held->CurrentState();
    }
    return states;
  }
  /// Returns the pictures that each thing shows, by the thing's id. Leaves out friends, as they move.
  static std::map<std::string, std::string> Looks() {
    std::map<std::string, std::string> looks;
    for (auto* thing : Things()) {
      if (thing->AsAnimal()) continue;
      std::string& look = looks[thing->UniqueDataID()];
      look = thing->Name() + " " + NameOf(thing->CurrentState());
      for (auto* part : thing->Component::Owner().GetAllBelow<PictureRenderer>())
        if (part->Owner().GetAbove<ItemDraggable>() == thing && part->Enabled() && !part->IsHidden() && part->picture) look += " " + part->picture->Name();
    }
    return looks;
  }
};

TEST_P(EveryReturnTest, ThingsLookTheSameAfterAReturn) {
  Restart(ItemTypeHelper::GetGameName(GetParam()).c_str());
  Go(GetParam());
  for (auto* thing : Things()) {
    // Hides and shows each thing, as when a door in front of it is shut and opened.
    if (thing->CurrentState() != ObjectState::Active) continue;
    const auto before = States(*thing);
    thing->ToggleObject(ObjectState::InActive, true);
    thing->ToggleObject(ObjectState::Active, true);
    for (auto& [what, state] : States(*thing)) EXPECT_EQ(state, before.at(what)) << what;
  }
  // Combines foods into dishes, so that these are tested, too.
  for (auto* area : Scenes::FindAll<ActionAreaCombineFood>())
    for (auto* other : Things()) {
      const bool isFree = !area->IsSlotTaken() && other != area->Owner() && ThingsOn(*other).empty();
      if (isFree && other->KindOfFood()) area->TriggerAction(other, false);
    }
  GoAwayAndBack(GetParam());
  const auto first = Looks();
  Random::Seed(77);
  // Wraps all things that hold others. Once they are unwrapped, everything must look as before.
  std::set<std::string> parcels;
  for (auto* thing : Things()) {
    if (thing->AsAnimal() || thing->IsWrapped() || ThingsOn(*thing).empty() || dynamic_cast<ItemDraggable*>(thing->Parent())) continue;
    thing->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, -1, true);
    if (thing->IsWrapped()) parcels.insert(thing->UniqueDataID());
  }
  GoAwayAndBack(GetParam());
  for (auto* thing : Things()) {
    if (!parcels.contains(thing->UniqueDataID())) continue;
    for (auto* inside : ThingsOn(*thing)) EXPECT_EQ(inside->CurrentState(), ObjectState::InActiveAndHiding) << inside->Path();
    thing->EffectManager()->UnWrapItem(false);
  }
  for (auto& [id, look] : Looks())
    if (first.contains(id) && first.at(id).find(" Active") != std::string::npos) EXPECT_EQ(look, first.at(id));
}

INSTANTIATE_TEST_SUITE_P(Built, EveryReturnTest, testing::Values(10100, 10600, 11000, 30800, 40200, 40400),
                         [](auto& place) { return ItemTypeHelper::GetSceneName(place.param); });

TEST_F(ReturnTest, ThingsInBagsCanBeTakenByTheirTop) {
  Go(10100);
  auto& pool = ItemDraggablePoolManager::Instance();
  auto* vase = pool.GetItem(Thing("Vase")->ItemId());  // an example of a thing that can hold others itself
  vase->Owner().SetActive(true);
  vase->Initialize();
  const Vec2 free = Camera::Main()->Position().XY() + Vec2{3.5f, -1};
  int bags = 0;
  for (int place : GameCheck::BuiltPlaces())
    for (int id = place; id < place + 100; ++id) {
      const auto* original = ItemFactory::LoadItemResource(id);
      const auto* inside = original ? original->Owner().GetBelow<ActionAreaAttachRedirect>(Inactive::Include) : nullptr;
      if (!inside || inside->Name() != "Inside" || original->Size() == ItemDraggableSize::ItemHuge) continue;
      auto* bag = pool.GetItem(id);
      bag->Owner().SetActive(true);
      bag->Initialize();
      Drop(bag, free);
      if (auto* lid = bag->Get<DoorMechanism>()) lid->ToggleDoor(true);
      for (auto* thing : {Thing("Ball1"), vase}) {
        if (!bag->Owner().GetBelow<ActionAreaAttachRedirect>()->TriggerAction(thing, false)) continue;
        ++bags;
        const Vec3 top = thing->Owner().ToWorld(Vec3(0, thing->EffectManager()->ItemBounds().max.y - 0.15f));
        stage.Press(stage.ScreenPoint(top));
        stage.Run(0.1f);
        // The ball and the vase leave in opposite directions, or the ball would fall into the vase.
        stage.MoveTo(stage.ScreenPoint(top + Vec3(thing == vase ? 2 : -2, 2)));
        stage.Run(0.1f);
        EXPECT_NE(thing->Parent(), bag) << thing->Name() << " can't be taken out of " << bag->Name();
        stage.Release();
        stage.Run(0.5f);
      }
      pool.ReturnItem(bag);
    }
  EXPECT_GT(bags, 30);
}

/// A small thing in the chest is raised until its top shows, also after a return.
TEST_F(ReturnTest, ThingsInChestsKeepTheirHeightAfterAReturn) {
  constexpr int Desert = 30800;
  Restart("Belvane");
  Go(Desert);
  auto* chest = Thing("/Desert/Ground/WoodChest");
  auto* cat = Thing("/Desert/Ground/CatPot/Top/CatPotCover");
  const std::string id = cat->UniqueDataID();
  Drop(Thing("/Desert/Ground/WoodChest/Lid/WoodChestCover"), chest->Position().XY() + Vec2{3, 1});
  TestFinger::LookAt(chest->Position().XY() + Vec2{4, 0});
  TestFinger finger(*cat);
  finger.CarryTo(chest->Position().XY() + Vec2{0, 0.7f});
  finger.LetGo();
  stage.Run(1.5f);
  ASSERT_EQ(cat->Parent(), chest) << cat->Path();
  const float height = cat->Position().y - chest->Position().y;
  EXPECT_GT(height, 0.35f);
  GoAwayAndBack(Desert);
  const auto things = Things();
  const auto back = std::ranges::find(things, id, &ItemDraggable::UniqueDataID);
  ASSERT_NE(back, things.end());
  EXPECT_NEAR((*back)->Position().y - (*back)->Parent()->Owner().Position().y, height, 0.01f);
}

/// The box has a lid with its own state, which mustn't show the contents while the wardrobe is shut.
TEST_F(ReturnTest, AnOpenBoxInAShutWardrobeStaysHiddenAfterAReturn) {
  Go(House1);
  const auto door = [] { return Scenes::FindObject("/House1/Upstairs/Wardrobe")->Get<DoorMechanism>(); };
  const auto isTouchable = [] { return Thing("Ball1")->Get<Collider2D>()->Enabled(); };
  const auto isParcelShown = [] { return Thing("Ball1")->EffectManager()->Owner().IsActive(); };
  auto *box = Thing("Box"), *ball = Thing("Ball1");
  door()->ToggleDoor(true);
  stage.Run(1);
  ASSERT_TRUE(Scenes::FindObject("/House1/Upstairs/Wardrobe/Bottom")->Get<ActionAreaAttach>()->ForceTriggerAction(box));
  box->Get<DoorMechanism>()->ToggleDoor(true);
  ball->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  ASSERT_TRUE(box->GetSaveableAreas()[0]->ForceTriggerAction(ball));
  door()->ToggleDoor(false);
  stage.Run(1);
  GoAwayAndBack(House1);
  EXPECT_FALSE(isTouchable());
  EXPECT_FALSE(isParcelShown());
  door()->ToggleDoor(true);
  stage.Run(1);
  EXPECT_TRUE(isTouchable());
  EXPECT_TRUE(isParcelShown());
}

/// The bars show the box, but no finger can reach it.
TEST_F(ReturnTest, AnOpenBoxBehindBarsStaysOutOfReachAfterAReturn) {
  Go(PoliceStation);
  const auto gate = [] { return Scenes::FindObject("/PoliceStation/Floor/Gaol")->Get<DoorMechanism>(); };
  const auto inside = [] { return Thing("DonutsBox")->GetSaveableAreas()[0]->CurrentState(); };
  gate()->ToggleDoor(true);
  stage.Run(1);
  ASSERT_TRUE(Scenes::FindObject("/PoliceStation/Floor/Gaol/Floor")->Get<ActionAreaAttach>()->ForceTriggerAction(Thing("DonutsBox")));
  Thing("DonutsBox")->Get<DoorMechanism>()->ToggleDoor(true);
  EXPECT_EQ(inside(), ObjectState::Active);
  gate()->ToggleDoor(false);
  stage.Run(1);
  GoAwayAndBack(PoliceStation);
  EXPECT_TRUE(Thing("DonutsBox")->Get<DoorMechanism>()->IsOpen());
  EXPECT_EQ(inside(), ObjectState::InActive);
  gate()->ToggleDoor(true);
  stage.Run(1);
  EXPECT_EQ(inside(), ObjectState::Active);
}

/// Boxes, bags and eggs open and close their own areas. These areas must stay hidden while the thing itself is shut away or wrapped.
TEST_F(ReturnTest, AreasOfHiddenThingsStayHidden) {
  Go(House1);
  const auto shelf = [] { return Scenes::FindObject("/House1/Upstairs/Wardrobe/Bottom")->Get<ActionAreaAttach>(); };
  const auto toggleDoor = [&] {
    Scenes::FindObject("/House1/Upstairs/Wardrobe")->Get<DoorMechanism>()->ToggleDoor();
    stage.Run(1);
  };
  const auto checkAreas = [](const char* when) {
    int hidden = 0;
    for (auto* thing : Things()) {
      if (thing->InnerState() != ObjectState::InActiveAndHiding) continue;
      for (ActionArea* area : thing->ownedAreas) {
        ++hidden;
        EXPECT_EQ(NameOf(area->CurrentState()), NameOf(ObjectState::InActiveAndHiding)) << area->Path() << " " << when;
      }
    }
    EXPECT_GT(hidden, 200) << when;
  };
  toggleDoor();
  for (const Games game : {Games::Ostrel, Games::Quorra, Games::Belvane, Games::Lurra})
    for (const int id : ItemTypeHelper::GetItemIDByGame(game)) {
      auto* thing = ItemDraggablePoolManager::Instance().GetItem(id);
      if (!thing) continue;
      thing->Owner().SetActive(true);
      thing->Initialize();
      if (!thing->ownedAreas.empty() && shelf()->ForceTriggerAction(thing)) thing->OnItemTap();  // opens a box
      else ItemDraggablePoolManager::Instance().ReturnItem(thing);
    }
  toggleDoor();
  checkAreas("in the shut wardrobe");
  GoAwayAndBack(House1);
  checkAreas("in the shut wardrobe after a return");
  toggleDoor();
  for (auto* object : shelf()->PossessedObjects())
    static_cast<ItemDraggable*>(object)->EffectManager()->WrapItem(WrapEffectType::TakeAwayBox, true, 0, true);
  checkAreas("in a parcel");
  GoAwayAndBack(House1);
  checkAreas("in a parcel after a return");
}

/// The dropped star is raised until the parcels don't hide it.
TEST_F(ReturnTest, ThingsOnParcelsKeepTheirHeightAfterAReturn) {
  Go(10500);
  Drop(Thing("Star"), {42.1f, 5});
  ASSERT_EQ(Holder("Star"), "/Postoffice/Floor/Cart/Inside");
  const Vec3 before = Thing("Star")->Position();
  GoAwayAndBack(10500);
  EXPECT_LT(Distance(Thing("Star")->Position(), before), 0.01f);
}

/// Also checks that in a new game, the flowers in a basket lie where a drop would put them.
TEST_F(ReturnTest, ThingsInBagsKeepTheirHeightAfterAReturn) {
  Go(10100);
  auto *bag = Thing("SchoolBag01"), *hat = Thing("Hat5");
  Drop(hat, bag->Position().XY() + Vec2{0, 0.9f});
  ASSERT_EQ(hat->Parent(), bag);
  const Vec3 inBag = hat->Position() - bag->Position();
  GoAwayAndBack(10100);
  EXPECT_LT(Distance(Thing("Hat5")->Position() - Thing("SchoolBag01")->Position(), inBag), 0.01f);

  Restart("Belvane");
  Go(30800);
  auto* basket = Thing("FlowerBasket");
  for (auto* flower : ThingsOn(*basket)) {
    const Vec3 before = flower->Position();
    Drop(flower, before.XY() + Vec2{0, 0.5f});
    EXPECT_LT(Distance(flower->Position(), before), 0.01f) << flower->Name();
  }
}

/// When the child leaves a place, the fingers let go first.
TEST_F(ReturnTest, HeldAndFallingThingsLandBeforeAPlaceIsLeft) {
  Go(10100);
  const Vec2 over{8.1f, 4.3f};  // a point above the kitchen counter
  const auto hold = [&] {
    TestFinger::LookAt(over);
    stage.Run(0.5f);
    stage.Press(stage.ScreenPoint(Thing("Trumpet")->Position() + Vec3{0, 0.2f}));
    for (const Vec2 spot : {over + Vec2{0, 1}, over}) stage.MoveTo(stage.ScreenPoint(Vec3(spot))), stage.Run(0.5f);
  };
  const auto lies = [&] { return Holder("Trumpet") + " " + std::to_string(std::lround(10 * Thing("Trumpet")->Position().y)); };
  Drop(Thing("Trumpet"), over);
  const std::string meant = lies();
  for (const bool isFalling : {false, true}) {
    hold();
    EXPECT_FALSE(Thing("Trumpet")->HoldingArea());
    if (isFalling) stage.Release(), stage.Run(0.1f);
    Go(10200);
    if (!isFalling) stage.Release();
    Go(10100);
    EXPECT_EQ(lies(), meant) << isFalling;
  }
  hold();
  LocalSceneManager::Instance()->SaveSceneData();  // as when the window is closed
  EXPECT_EQ(lies(), meant);
  Restart();
  Go(10100);
  EXPECT_EQ(lies(), meant);
}

TEST_F(ReturnTest, FriendsBringTheirBasketsWithAllContents) {
  Go(10100);
  int baskets = 0;
  for (auto* thing : Things()) {
    auto* friendly = thing->AsAnimal();
    if (!friendly || !friendly->HoldingArea() || friendly->HoldingArea()->IsAnimalDock()) continue;
    auto& pool = ItemDraggablePoolManager::Instance();
    auto *basket = pool.GetItem(Thing("Basket")->ItemId()), *spoon = pool.GetItem(Thing("Spoon")->ItemId());
    for (auto* one : {basket, spoon}) {
      one->Owner().SetActive(true);
      one->Initialize();
      one->LeaveParent();
    }
    if (!friendly->RightHandArea()->TriggerAction(basket, false)) continue;
    baskets += basket->GetSaveableAreas().front()->TriggerAction(spoon, false);
  }
  EXPECT_GT(baskets, 3);
  Go(10200);
  int carried = 0;
  for (auto* thing : Things()) {
    auto* holder = dynamic_cast<ItemDraggable*>(thing->Parent());
    if (!holder) continue;
    ++carried;
    EXPECT_LT(Distance(thing->Position(), holder->Position()), 4) << thing->Path();
  }
  EXPECT_GT(carried, baskets);
}

}  // namespace
}  // namespace QX::Vesk::Core
