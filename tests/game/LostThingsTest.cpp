/*
 * Checks that saving, travelling and random play neither lose a thing nor save it twice, and that
 * things stay within reach. The direct tests damage the save or take things away, open another
 * place, return, and look up what came back. The journey tests do this with random actions and
 * compare a census of the saved ids with one taken at the start. They all work on one database,
 * which has records and a tree for each place, and lists of orphans beside them. A thing should be
 * found there once, either in a place or as an orphan.
 */
#include <array>
#include <map>
#include <set>

#include "HomeTest.h"
#include "common/drag/QXDrag2D.h"
#include "common/touch/QXTouch.h"
#include "devtools/GameCheck.h"
#include "devtools/PlaceInspector.h"
#include "devtools/RandomPlay.h"
#include "devtools/TestFinger.h"
#include "engine/data/Asset.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/Renderer.h"
#include "engine/objects/Template.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/items/ItemDraggableVisualEffects.h"
#include "game/core/items/Seen.h"
#include "game/core/items/SortedRendererController.h"
#include "engine/math/Random.h"
#include "game/core/items/ActionAreaAnimalHandSlot.h"
#include "game/core/items/areas/ActionAreaDestroy.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/areas/HeldThings.h"
#include "game/core/items/food/ActionAreaAnimalMouth.h"
#include "game/core/items/food/ActionAreaCombineFood.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/scenes/LinkerGameGlobalManager.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SaveDataHelper.h"
#include "game/core/scenes/save/HierarchyHelper.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/scenes/save/SaveReader.h"
#include "game/core/scenes/save/SaveWriter.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockArea.h"
#include "game/core/world/AnimalDockable.h"
#include "game/core/world/AnimalSaveData.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/CameraFloorLevel.h"
#include "game/core/world/CameraFloorLevelContainer.h"

namespace QX::Vesk::Core {
namespace {

struct LostThingsTest : HomeTest {
  static SaveDatabase& Database() { return *SaveDataManager::LoadData(false); }
  // Adds up the places that have a record for this id and the entries in the orphan lists. A thing
  // that is kept correctly gives 1; 0 means that it is lost, and a record in one place plus an
  // orphan entry gives 2.
  static int TimesInSave(const std::string& id) {
    int times = 0;
    for (auto& [_, records] : Database().ItemData) times += static_cast<int>(records.count(id));
    for (auto& [_, orphans] : Database().OrphanItems)
      times += static_cast<int>(std::ranges::count(orphans, id, [](auto& orphan) { return orphan->UniqueId; }));
    return times;
  }
};

TEST_F(LostThingsTest, FriendsFromTheLastPlacesDockCanBeDragged) {
  Go(10700);
  Go(10100);
  int friends = 0;
  for (auto* animal : Scenes::FindAll<Animal>()) {
    // Friends in the current dock are left out, because the test is about those who came out of
    // the last place's dock and now stand in the place.
    if (!animal->HoldingArea() || animal->HoldingArea()->IsAnimalDock()) continue;
    ++friends;
    EXPECT_FALSE(animal->Get<AnimalDockable>()) << animal->Path();
    EXPECT_TRUE(animal->Drag()->settings.autoStartStop) << animal->Path();
  }
  EXPECT_GE(friends, 5);
}

TEST_F(LostThingsTest, UnknownThingsOfFriendsInTheDockAreKept) {
  // A friend in House1 holds a toy that only a newer edition has, with a ball in it.
  auto& records = *Database().GetSceneItemData(10100);
  const auto holder = std::ranges::find_if(records, [](auto& r) { return bool(dynamic_cast<AnimalSaveData*>(r.second.get())); });
  ASSERT_NE(holder, records.end());
  // A saved thing needs two entries: a record with its data, and a node in the place's tree that
  // says what holds it. The toy hangs below the friend's node and the ball below the toy's.
  const auto node = HierarchyHelper::GetHierarchyFromId(Database().GetSceneHierarchyData(10100), holder->first);
  auto toy = std::make_shared<HierarchyData>("10000NEWTOY");
  toy->children->push_back({std::make_shared<HierarchyData>("10000INSIDE"), 0});
  node->children->push_back({toy, 0});
  for (auto [id, item] : {std::pair{"10000NEWTOY", 10199}, {"10000INSIDE", 10140}}) {
    auto record = std::make_shared<ItemSaveData>();
    record->UniqueId = id;
    record->ItemId = item;
    record->LocationId = record->DefaultLocationId = 10100;
    records[id] = record;
  }
  Go(10700);  // the friend is in this place's dock
  Go(10200);
  // Both must have left the records and be in the edition's orphan list once. That goes for the
  // ball too, although only its container is unknown.
  for (auto* id : {"10000NEWTOY", "10000INSIDE"}) {
    EXPECT_FALSE(Database().FindRecord(id)) << id;
    EXPECT_EQ(std::ranges::count(Database().OrphanItems["Ostrel"], id, [](auto& o) { return o->UniqueId; }), 1) << id;
  }
}

TEST_F(LostThingsTest, FriendsInTheDockEatWhatTheyAreGiven) {
  Go(10700);
  Go(10100);
  auto* dock = LocalSceneManager::Instance()->AnimalDock();
  dock->ToggleAnimalDock();
  stage.Run(1);
  // Counts the first thing that a mouth in the dock really takes. Once it is 1, `!taken` skips the
  // rest; if TriggerAction refuses, it stays 0 and the search goes on.
  int taken = 0;
  for (auto* mouth : dock->Component::Owner().GetAllBelow<ActionAreaAnimalMouth>())
    for (auto* thing : Scenes::FindAll<ItemDraggable>())
      if (!taken && mouth->CanItemTriggerArea(thing, false)) taken += mouth->TriggerAction(thing, true);
  EXPECT_EQ(taken, 1);
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

TEST_F(LostThingsTest, ThingsBinnedDuringASaveAreSavedOnce) {
  Go(10100);
  auto& place = *LocalSceneManager::Instance();
  auto* bin = Scenes::FindAny<ActionAreaDestroy>();
  auto *cup = Thing("ToothBrushCup"), *brush = Thing("ToothBrush");
  ASSERT_TRUE(bin && cup && brush && brush->Parent() == cup);
  const std::string id = brush->UniqueDataID();
  // The cup disappears over the bin, and the brush drops out of it.
  cup->HoldingArea()->InterruptAction(cup);
  cup->LeaveParent();
  cup->Owner().SetPosition(bin->AreaCollider()->WorldBounds().Center());
  place.NotifyOrphanItem(cup, false);
  place.NotifyCancelledOrphanItem(brush);  // unlike the cup, the brush is still there: it falls into the bin during the save
  place.SaveSceneData();
  // Lets the brush finish its fall between the two saves, so the count covers both the save that
  // caught it on its way and the one after.
  stage.Run(3);
  place.SaveSceneData();
  EXPECT_EQ(TimesInSave(id), 1);
}

TEST_F(LostThingsTest, WrongSavedPositionsLeaveThingsWithinReach) {
  int number = 0;
  // Spoils the first forty item records before the place is opened: odd ones get a rotation that
  // isn't a unit quaternion, even ones an absurd x. Records that aren't item records don't count.
  // The number has to pass 40, which shows that all forty were changed.
  for (auto& [id, record] : *Database().GetSceneItemData(10100)) {
    auto item = std::dynamic_pointer_cast<ItemSaveData>(record);
    if (!item || ++number > 40) continue;
    if (number % 2) item->Position.rotation = {0, 0, 7, 1};
    else item->Position.position.x = 1e30f;
    item->LocalPosition = nullptr;
  }
  ASSERT_GT(number, 40);
  Go(10100);
  EXPECT_EQ(PlaceInspector::LostThings(), std::vector<std::string>{});
}

TEST_F(LostThingsTest, BothFoodsOfAFlushedDishStayInTheSave) {
  Go(10100);
  // Collected first, so that the loops below don't walk the list of active items while combining
  // and flushing may change it.
  std::vector<ItemConsumable*> food;
  for (auto& item : LocalSceneManager::Instance()->ActiveItems())
    if (auto* one = dynamic_cast<ItemConsumable*>(item.Get())) food.push_back(one);
  std::string ids[2];
  for (auto* dish : food)
    for (auto* other : food) {
      auto* half = dish->Owner().GetAllBelow<ActionAreaCombineFood>().empty() ? nullptr : dish->Owner().GetAllBelow<ActionAreaCombineFood>()[0];
      // Stops after the first pair that combines, as a filled ids[0] skips all later pairs.
      // TriggerAction is the last condition, so it runs just for two different foods of which the
      // first has an area for combining, and its success lets the body run.
      if (!ids[0].empty() || dish == other || !half || !half->TriggerAction(other, false)) continue;
      ids[0] = dish->UniqueDataID(), ids[1] = other->UniqueDataID();
      ASSERT_TRUE(Scenes::FindAny<ActionAreaToilet>()->TriggerAction(dish, true));
    }
  ASSERT_FALSE(ids[0].empty());
  stage.Run(3);
  Go(10200);
  for (auto& id : ids) EXPECT_EQ(TimesInSave(id), 1);
}

TEST_F(LostThingsTest, UsedUpThingsExistOnceAfterReloadingTheSave) {
  Go(10100);
  LinkerGameGlobalManager::Instance().TrySaveGameState();
  auto* cup = Thing("ToothBrushCup");
  const std::string id = cup->UniqueDataID();
  cup->HoldingArea()->InterruptAction(cup);
  // The cup is used up after the save was written, so the saved state still has it in the place
  // while the running game has reported it as an orphan. Reloading must not keep both.
  cup->Owner().SetActive(false);
  LocalSceneManager::Instance()->NotifyOrphanItem(cup, false);
  LinkerGameGlobalManager::Instance().ReloadCurrentScene();
  ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }));
  EXPECT_EQ(TimesInSave(id), 1);
  EXPECT_EQ(PlaceInspector::LostThings(), std::vector<std::string>{});
}

/// Replaces everything in a saved record by nonsense, except ids, positions and types.
void Wreck(Json& json, int nonsense) {
  for (auto& [name, value] : json.Members()) {
    // Goes by the ends of names: "Id" spares UniqueId and ItemId, and "osition" matches Position
    // as well as LocalPosition, with a capital or a small p. A spared value is skipped with
    // everything inside it. Of the others, a text becomes "-7", for instance, a flag is reversed,
    // and nested values are entered.
    if (name.ends_with("Id") || name.ends_with("osition") || name == "$type" || name == "animalType" || name == "petType") continue;
    const auto kind = value.GetKind();
    if (kind == Json::Kind::Text) value = Json(std::to_string(nonsense));
    else if (kind == Json::Kind::Int || kind == Json::Kind::Float) value = Json(nonsense);
    else if (kind == Json::Kind::Bool) value = Json(!value.Bool());
    else Wreck(value, nonsense);
  }
}

// Each edition and each place is a test case of its own, so that they can run in parallel.
const auto Editions = testing::Values("Ostrel", "Quorra", "Belvane", "Lurra");
std::string NameOfEdition(const testing::TestParamInfo<const char*>& edition) { return edition.param; }
// Filters the built places by edition. Travel starts with the first one, so an edition needs at
// least one place here.
std::vector<int> PlacesOf(const std::string& edition) {
  auto places = GameCheck::BuiltPlaces();
  std::erase_if(places, [&](int place) { return ItemTypeHelper::GetGameName(place) != edition; });
  return places;
}

struct EditionDamageTest : LostThingsTest, testing::WithParamInterface<const char*> {};
INSTANTIATE_TEST_SUITE_P(, EditionDamageTest, Editions, NameOfEdition);

TEST_P(EditionDamageTest, ThingsWithDamagedRecordsAreKept) {
  int nonsense = -7;
  for (int place : PlacesOf(GetParam())) {
    Restart(GetParam());
    Go(place);
    const size_t things = LocalSceneManager::Instance()->ActiveItems().size();
    // Picks another place in the same group of ten thousand: 10100 leads to 10200, and 10200,
    // which must not lead to itself, to 10300.
    Go(place / 10000 * 10000 + (place % 1000 == 200 ? 300 : 200));
    // Prevents Go from saving the open place, as the friends in its dock would replace records that are damaged below.
    LocalSceneManager::Instance()->CleanDynamicItems();
    for (auto& [id, record] : *Database().GetSceneItemData(place)) {
      auto json = *Json::Parse(SaveWriter().Write(*record));
      Wreck(json, nonsense);
      SaveReader(json).ReadInto(*record);
    }
    Go(place);
    EXPECT_TRUE(LocalSceneManager::Instance()->CanSave()) << place;
    EXPECT_EQ(LocalSceneManager::Instance()->ActiveItems().size(), things) << place;
    nonsense = nonsense < 0 ? 123456 : -7;
  }
}

/// A thing that can't be restored from a save: the attempt throws as often as `refusals` says.
struct Stubborn : ItemDraggable {
  NAMED(Stubborn, ItemDraggable, "Stubborn")
 public:
  static inline int refusals = 0;
  void ApplySaveData(std::shared_ptr<SaveData> data) override {
    // The count goes down at every call, also when nothing is thrown. Starting from 1, the first
    // call throws and leaves 0, and the second passes and leaves -1. The test below relies on this
    // to prove that there were exactly two attempts.
    if (refusals-- > 0) throw std::runtime_error("no");
    ItemDraggable::ApplySaveData(data);
  }
};

TEST_F(LostThingsTest, ThingsThatCantBeRestoredStartAsNew) {
  Go(10100);
  const std::string id = Thing("ToothBrushCup")->UniqueDataID();
  auto* object = SceneObject::Create("Stubborn");
  object->Add<QXDrag2D>();
  auto* stubborn = object->Add<Stubborn>();
  stubborn->SetItemId(Thing("ToothBrushCup")->ItemId());
  ItemDraggablePoolManager::Instance().ReturnItem(stubborn);  // the pool gives out this object as the next cup
  Stubborn::refusals = 1;
  Go(10200);
  Go(10100);
  EXPECT_EQ(Stubborn::refusals, -1);
  EXPECT_EQ(stubborn->UniqueDataID(), id);
  EXPECT_TRUE(Holder("Stubborn").ends_with("Washbasin/Top")) << Holder("Stubborn");
}

TEST_F(LostThingsTest, ReturningThingsGoIntoTheirOldContainer) {
  Go(10100);
  const std::string before = Holder("ToothBrush");
  ASSERT_TRUE(before.ends_with("ToothBrushCup/Inside")) << before;
  // The brush is reported before the cup, so the content comes ahead of its container, and it must
  // still end up inside.
  for (auto* name : {"ToothBrush", "ToothBrushCup"}) {
    auto* thing = Thing(name);
    thing->HoldingArea()->InterruptAction(thing);
    LocalSceneManager::Instance()->NotifyOrphanItem(thing, false);
  }
  Go(10200);
  Go(10100);
  EXPECT_EQ(Holder("ToothBrush"), before);
}

TEST_F(LostThingsTest, ReturningMealsLieOnTheirMovedPlate) {
  Go(10300);
  auto* plate = Thing("/Restaurant/Downstairs/Table1/Top/Plate");
  ASSERT_TRUE(plate && !ThingsOn(*plate).empty());
  auto* meal = ThingsOn(*plate).front();
  const std::string plateId = plate->UniqueDataID(), mealId = meal->UniqueDataID();
  const Vec3 before = meal->Position() - plate->Position();
  TestFinger::LookAt({6, 3});
  Drop(plate, Scenes::FindObject("/Restaurant/Downstairs/Cheese/Mouth")->Position().XY());
  stage.Run(3);
  ASSERT_FALSE(meal->HoldingArea());
  Go(10200);
  Go(10300);
  // Looks things up by id, as the pointers from the first visit belong to objects of a place that
  // has been closed since.
  const auto find = [](const std::string& id) {
    ItemDraggable* found = nullptr;
    for (auto& item : LocalSceneManager::Instance()->ActiveItems())
      if (item->UniqueDataID() == id) found = dynamic_cast<ItemDraggable*>(item.Get());
    return found;
  };
  plate = find(plateId), meal = find(mealId);
  ASSERT_TRUE(plate && meal);
  EXPECT_TRUE(plate->HoldingArea()->Path().ends_with("Downstairs")) << plate->Path();
  ASSERT_EQ(meal->Parent(), plate);
  EXPECT_LT(Distance(meal->Position() - plate->Position(), before), 0.01f);
}

/// Eaten food reappears when the place opens again. Its plate is out of view then, and a tomato lies on it.
TEST_F(LostThingsTest, ReturningMealsHideNothingOnTheirPlate) {
  Go(House2);
  const std::string path = "/House2/Downstairs/KitchenTable/Top/TeaPlate";
  auto* plate = Thing(path.c_str());
  dynamic_cast<ItemConsumable*>(ThingsOn(*plate).front())->Consume();
  stage.Run(1);
  auto* tomato = Copy(*Resources::Load<Template>("food/Tomato"))->Get<ItemDraggable>();
  tomato->Initialize();
  // The tomato lies 0.15 units beside the plate's position. A meal that came back to exactly that
  // position would be just as close to it, so the check for more than 0.4 units below shows that
  // room was made.
  ASSERT_TRUE(plate->GetSaveableAreas()[0]->ForceTriggerAction(tomato, plate->Position().XY() + Vec2{0.15f, 0}));
  TestFinger::LookAt({20, 3});
  Go(House1);
  Go(House2);
  const auto meals = ThingsOn(*Thing(path.c_str()));
  ASSERT_EQ(meals.size(), 2u);
  EXPECT_GT(std::abs(meals[0]->Position().x - meals[1]->Position().x), 0.4f);
}

/// On the cake table, there is no room beside the cake for the toy that the child has put there after the meal.
TEST_F(LostThingsTest, AReturningCakeStandsBehindTheToyOnItsTable) {
  Restart("Lurra");
  Go(PetResort);
  const auto onTable = [] { return Scenes::FindObject("/PetResort/Ground/CakeTable/Top")->Get<ActionAreaAttach>()->PossessedObjects(); };
  dynamic_cast<ItemConsumable*>(onTable().front())->Consume();
  stage.Run(1);
  Drop(Thing("ToyFox"), {64.7f, 3.5f});
  // The second visit starts from a save in which cake and toy already share the table, so their
  // order has to survive that as well.
  for (const int visit : {1, 2}) {
    Go(FirstAidCenter);
    Go(PetResort);
    ASSERT_EQ(onTable().size(), 2u);
    auto* toy = Thing("/PetResort/Ground/CakeTable/Top/ToyFox");
    ASSERT_TRUE(toy);
    TestFinger::LookAt({60, 4});
    EXPECT_TRUE(Seen::At(Seen::MiddleOf(*toy)).front()->Owner().IsBelow(&toy->Component::Owner())) << "visit " << visit;
  }
}

/// Eaten meals reappear although a friend in the dock has their basket.
TEST_F(LostThingsTest, MealsWithoutTheirBasketReturnSideBySide) {
  Restart("Belvane");
  Go(Forest);
  auto* basket = Thing("/Forest/Ground/PicknickBasket");
  ASSERT_TRUE(basket);
  std::set<std::string> meals;
  for (auto* meal : ThingsOn(*basket)) {
    meals.insert(meal->UniqueDataID());
    dynamic_cast<ItemConsumable*>(meal)->Consume();
  }
  ASSERT_EQ(meals.size(), 3u);
  auto* friendInDock = dynamic_cast<Animal*>(LocalSceneManager::Instance()->AnimalDock()->DockArea()->PossessedObjects().front());
  ASSERT_TRUE(friendInDock && friendInDock->RightHandArea()->ForceTriggerAction(basket));
  Go(Beach);
  Go(Forest);
  std::vector<Vec2> spots;
  for (auto& item : LocalSceneManager::Instance()->ActiveItems()) {
    auto* meal = meals.contains(item->UniqueDataID()) ? dynamic_cast<ItemDraggable*>(item.Get()) : nullptr;
    if (!meal) continue;
    EXPECT_EQ(meal->HoldingArea()->Path(), "/Forest/Ground");
    // Compares each meal with those found before it. Three meals make three pairs, and the two in
    // a pair must be more than 0.4 units apart.
    for (const Vec2 other : spots) EXPECT_GT(Distance(meal->Position().XY(), other), 0.4f);
    spots.push_back(meal->Position().XY());
  }
  EXPECT_EQ(spots.size(), meals.size());
}

TEST_F(LostThingsTest, ReturningThingsDontReplaceWhatTookTheirPlace) {
  Go(10100);
  const std::string rack = "/House1/Downstairs/CoatHooks/";
  const auto on = [&](const char* hook) { return FirstHeld(Scenes::FindObject(rack + hook)->Get<ActionAreaAttach>()); };
  auto *green = on("Hook1"), *yellow = on("Hook3");
  ASSERT_TRUE(green && yellow);
  const std::string greenId = green->UniqueDataID(), yellowId = yellow->UniqueDataID();
  green->HoldingArea()->InterruptAction(green);
  LocalSceneManager::Instance()->NotifyOrphanItem(green, false);
  // Yellow moves from the third hook to the first, where green hung, so green finds its old place
  // taken when it returns.
  ASSERT_TRUE(Scenes::FindObject(rack + "Hook1")->Get<ActionAreaAttach>()->TriggerAction(yellow, false));
  Go(10200);
  Go(10100);
  ASSERT_TRUE(on("Hook1"));
  EXPECT_EQ(on("Hook1")->UniqueDataID(), yellowId);
  ASSERT_TRUE(on("Hook2"));  // the next free hook
  EXPECT_EQ(on("Hook2")->UniqueDataID(), greenId);
}

TEST_F(LostThingsTest, ThingsDroppedBeyondTheEdgeEndInsideThePlace) {
  for (int number : {10100, 10200, 10700, 20100, 20200, 20300}) {
    if (number == 20100) Restart("Quorra");
    Go(number);
    auto& place = *LocalSceneManager::Instance();
    Bounds view;
    for (auto& floor : place.CameraController()->FloorLevelContainer()->floorLevels) view.Add(floor->FloorCollider()->WorldBounds());
    std::vector<ItemDraggable*> things;
    for (auto size : {ItemDraggableSize::ItemSmall, ItemDraggableSize::ItemBig, ItemDraggableSize::Animal})
      for (auto& item : place.ActiveItems())
        if (auto* thing = dynamic_cast<ItemDraggable*>(item.Get()); thing->Size() == size && !thing->HoldingArea()->IsAnimalDock()) {
          things.push_back(thing);
          break;
        }
    for (auto* thing : things)
      for (const float x : {view.min.x - 3, view.min.x, view.max.x, view.max.x + 3}) {
        Drop(thing, {x, view.Center().y});
        const std::string what = place.Name() + ": " + thing->Name() + " dropped at x = " + std::to_string(x);
        ASSERT_TRUE(thing->HoldingArea()) << what;
        Bounds box;
        // Measures what is drawn and not the thing's position, which could be inside while its
        // picture sticks out. Parts without a width are left out, because they would stretch the
        // box to a point where nothing shows.
        for (auto& part : thing->sortedRendererController->Renderers())
          if (part->WorldBounds().Size().x > 0) box.Add(part->WorldBounds());
        EXPECT_GE(box.min.x, view.min.x - 0.05f) << what;
        EXPECT_LE(box.max.x, view.max.x + 0.05f) << what;
      }
  }
}

/// Plays in one place after the other, with the same random numbers in each run.
struct JourneyTest : LostThingsTest {
  // The result serves as an index, so it has to lie between 0 and count - 1; Any(3) == 0 is then
  // true about once in three calls. An empty list has no valid index.
  int Any(int count) { return Random::Range(0, count); }
  // Splits the active things by whether they are below the dock. With `inDock`, the result has the
  // friends who wait there and also what they hold.
  std::vector<ItemDraggable*> Things(bool inDock) {
    std::vector<ItemDraggable*> things;
    auto* dock = LocalSceneManager::Instance()->AnimalDock();
    for (auto& item : LocalSceneManager::Instance()->ActiveItems())
      if (auto* thing = dynamic_cast<ItemDraggable*>(item.Get()); thing && thing->Owner().IsBelow(&dock->Owner()) == inDock)
        things.push_back(thing);
    return things;
  }
  /// Gives a thing to a friend in the dock. It comes from another friend there, or from the place.
  void HandOver() {
    std::vector<Animal*> friends;
    std::vector<ItemDraggable*> held;
    for (auto* thing : Things(true)) {
      if (auto* animal = thing->AsAnimal()) friends.push_back(animal);
      else held.push_back(thing);
    }
    const auto here = Things(false);
    // If the friends in the dock hold something, about one gift in three still comes from the
    // place, and the others from the dock.
    auto* gift = held.empty() || Any(3) == 0 ? here[Any(static_cast<int>(here.size()))] : held[Any(static_cast<int>(held.size()))];
    if (friends.empty() || gift->AsAnimal()) return;
    auto* receiver = friends[Any(static_cast<int>(friends.size()))];
    ActionArea* hand = receiver->LeftHandArea();
    if (Any(2)) hand = receiver->RightHandArea();
    hand->ForceTriggerAction(gift);
  }
  /// Puts one friend into the dock, and takes another one out.
  void SwapFriends() {
    // Both lists are made before anybody moves. The friend who is put into the dock thus can't be
    // the one who is taken out right after.
    std::vector<ItemDraggable*> waiting, here;
    for (auto* thing : Things(true)) if (thing->AsAnimal()) waiting.push_back(thing);
    for (auto* thing : Things(false)) if (thing->AsAnimal()) here.push_back(thing);
    if (!here.empty())
      LocalSceneManager::Instance()->AnimalDock()->DockArea()->ForceTriggerAction(here[Any(static_cast<int>(here.size()))]);
    if (!waiting.empty()) Drop(waiting[Any(static_cast<int>(waiting.size()))], {Random::Range(2.0f, 30.0f), 3});
  }
  /// Drags a random thing to a random area if that accepts it. Sometimes wraps or unwraps the thing.
  void Stir() {
    const auto things = Things(false);
    const auto areas = Scenes::FindAll<ActionArea>();
    auto* thing = things[Any(static_cast<int>(things.size()))];
    auto* area = areas[Any(static_cast<int>(areas.size()))];
    if (thing->CurrentState() != ObjectState::Active) return;
    // A thing can't go into an area that is part of itself. An area without a collider is skipped
    // too, because the collider's centre is the target below.
    if (area->Component::Owner().IsBelow(&thing->Owner()) || !area->AreaCollider() || !area->CanItemTriggerArea(thing, false)) return;
    // Plays a drag without the stage's fingers. The drag is handed a pointer to this local touch,
    // so the release has to come before the method returns.
    QXTouch touch(-100, TouchPhase::Began, stage.ScreenPoint(thing->Position()), {}, 0, false, true);
    thing->Drag()->ForceStartDragging({&touch, thing->Position(), Camera::Main(), nullptr});
    touch.touchPhase = TouchPhase::Moved;
    touch.deltaPosition = {50, 50};
    touch.touchPosition += touch.deltaPosition;
    touch.NoteWay();
    thing->Drag()->QXUpdate();
    // Set after the drag's update, which could otherwise move the thing back to the finger.
    thing->Owner().SetPosition(area->AreaCollider()->WorldBounds().Center());
    touch.touchPhase = TouchPhase::Ended;
    thing->ReleaseImmidiately();
    auto* effects = thing->EffectManager();
    if (thing->IsWrapped()) thing->OnItemTap();
    else if (effects && effects->CanWrap() && Any(10) == 0) effects->WrapItem(WrapEffectType::TakeAwayBox, false, 0, true);
  }
  void DragAbout(int finger) {
    const auto things = Things(false);
    auto* thing = things[Any(static_cast<int>(things.size()))];
    stage.Press(stage.ScreenPoint(thing->Position() + Vec3(0, 0.3f)), finger);
    down.insert(finger);
    stage.MoveTo({Random::Range(-50.0f, 1330.0f), Random::Range(-50.0f, 770.0f)}, finger);
  }
  // Empties the set while releasing, so a second call does nothing until a finger has been pressed
  // again.
  void LetGo() {
    for (int finger : std::exchange(down, {})) stage.Release(finger);
  }
  std::set<int> down;
  void Travel(const char* edition, const std::vector<int>& places, int seed, int rounds);
  void Arrive() { ASSERT_TRUE(stage.RunUntil([] { return !VeskLoader::IsLoading(); }, 20)); }

  /// Returns the ids of all saved things, and how often each is in the save.
  static std::map<std::string, int> Census() {
    std::map<std::string, int> count;
    auto& database = Database();
    for (auto& [scene, records] : database.ItemData)
      for (auto& [id, record] : records) {
        if (!SaveDataHelper::IsNormalID(id)) continue;
        ++count[id];
        EXPECT_TRUE(HierarchyHelper::GetHierarchyFromId(database.GetSceneHierarchyData(scene), id)) << id << " is missing in the saved tree of place " << scene;
      }
    // Orphans go into the same count, so a thing that is both in a place and an orphan gives 2.
    for (auto& [_, orphans] : database.OrphanItems) for (auto& record : orphans) ++count[record->UniqueId];
    return count;
  }
  // Things that appeared later are allowed, but must be in the save once as well. If the start had
  // A and B, and now there are A once and C twice, then B is reported as lost and C as doubled.
  void ExpectAllOnce(const std::map<std::string, int>& first, const std::string& when) {
    const auto now = Census();
    for (auto& [id, _] : first) EXPECT_TRUE(now.contains(id)) << id << " is lost " << when;
    for (auto& [id, times] : now) EXPECT_EQ(times, 1) << id << " should be in the save once, " << when;
  }
};

/// Plays in one place after the other, and leaves each in the middle of an action. Sometimes restarts the game.
void JourneyTest::Travel(const char* edition, const std::vector<int>& places, int seed, int rounds) {
  const auto anywhere = [&] { return places[Any(static_cast<int>(places.size()))]; };
  SaveDataManager::DeleteSaveData();
  Restart(edition);
  Go(places.front());
  LinkerGameGlobalManager::Instance().TrySaveGameState();
  const auto first = Census();
  ASSERT_GT(first.size(), 40u);
  // Stops after a round with a failure, since the rounds after it would go on from the same broken
  // state.
  for (int round = 0; round < rounds && !HasFailure(); ++round) {
    const std::string when = "in round " + std::to_string(round) + " with seed " + std::to_string(seed) + ", " + LocalSceneManager::Instance()->Name();
    // Gives each round its own seed: seed 2 in round 3 makes 203. With up to 100 rounds, two
    // journeys don't share one.
    RandomPlay play({.seconds = 60, .seed = 100 * seed + round, .fingers = 4, .folder = stage.DataFolder()});
    for (int i = 0; i < 3; ++i) HandOver();
    SwapFriends();
    for (auto* thing : Things(false))
      if (auto* animal = thing->AsAnimal())
        EXPECT_TRUE(!animal->Get<AnimalDockable>() && animal->Drag()->settings.autoStartStop) << animal->Path() << " can't be dragged " << when;
    // Plays at most 599 steps, or until the play itself has made the game load another place. In
    // that case the game must arrive before anything is dragged.
    for (int steps = Any(600); steps > 0 && !VeskLoader::IsLoading(); --steps) play.Step(), stage.Step();
    if (VeskLoader::IsLoading()) Arrive();
    for (int finger : {0, 1, 2}) DragAbout(finger);
    stage.Run(0.4f);
    LinkerGameGlobalManager::Instance().TrySaveGameState();  // saves while fingers are dragging things
    ExpectAllOnce(first, when + ", saved in play");
    // In about one round of three, the fingers stay down and hold their things while the place
    // closes. The LetGo near the end of the round releases them.
    if (Any(3)) LetGo();
    stage.Run(Random::Range(0.0f, 1.0f));
    if (!VeskLoader::IsLoading()) VeskLoader::LoadSceneWithId(anywhere());
    // About one round in four runs for up to three more seconds, then quits and restarts, so the
    // game may end in the middle of loading.
    if (Any(4) == 0) {
      stage.Run(Random::Range(0.0f, 3.0f));
      LinkerGameGlobalManager::Instance().OnQuit();
      Restart(edition);
      Go(anywhere());
    } else {
      Arrive();
    }
    LetGo();
    LinkerGameGlobalManager::Instance().TrySaveGameState();
    ExpectAllOnce(first, when);
    EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{}) << when;
  }
}

struct EditionJourneyTest : JourneyTest, testing::WithParamInterface<const char*> {};
INSTANTIATE_TEST_SUITE_P(, EditionJourneyTest, Editions, NameOfEdition);

TEST_P(EditionJourneyTest, RandomPlayNeitherLosesNorDuplicatesThings) {
  // Two journeys of four rounds. HasFailure looks at the whole test, so after a failure in the
  // first journey the second one plays no rounds.
  for (int seed : {1, 2}) Travel(GetParam(), PlacesOf(GetParam()), seed, 4);
}

struct PlaceJourneyTest : JourneyTest, testing::WithParamInterface<int> {};
INSTANTIATE_TEST_SUITE_P(Built, PlaceJourneyTest, testing::ValuesIn(GameCheck::BuiltPlaces()),
                         [](auto& place) { return ItemTypeHelper::GetSceneName(place.param); });

TEST_P(PlaceJourneyTest, EverythingIsInReachAfterRandomPlay) {
  Restart(ItemTypeHelper::GetGameName(GetParam()).c_str());
  SaveDataManager::DeleteSaveData();
  Go(GetParam());
  // Steps the stage at every fifth try, 200 times at most, so things are often moved again before
  // the last move has had any time to finish.
  for (int i = 0; i < 1000 && !VeskLoader::IsLoading(); ++i) {
    Stir();
    if (i % 5 == 0) stage.Step();
  }
  if (VeskLoader::IsLoading()) Arrive();
  // Things still in motion get 8 seconds to settle. A load can begin in that time as well, so it
  // is awaited once more.
  stage.Run(8);
  if (VeskLoader::IsLoading()) Arrive();
  EXPECT_EQ(PlaceInspector::LostThings(), std::vector<std::string>{}) << "before the child has left the place";
  {
    RandomPlay play({.seconds = 60, .fingers = 5, .speed = 40, .folder = stage.DataFolder()});
    for (int steps = 600; steps > 0 && !VeskLoader::IsLoading(); --steps) play.Step(), stage.Step();
    if (VeskLoader::IsLoading()) Arrive();
    // Opens the place anew after the random play, so the last check sees what came back from the
    // save.
    Go(GetParam());
  }
  stage.Run(3);
  EXPECT_EQ(PlaceInspector::LostThings(), std::vector<std::string>{});
  EXPECT_EQ(stage.TakeLog(), std::vector<std::string>{});
}

}  // namespace
}  // namespace QX::Vesk::Core
