/*
 * Takes things from the item pool, sets their kind through their save record, and drops them onto
 * a floor that the camera sees. Each spawning method first looks for that floor and does nothing
 * without one. Make or FromPool then supplies a thing, and SpawnItemInArea places it and hands it
 * to the floor's area. Failures are logged and give null, which skips that thing but not the rest.
 */
#include "devtools/QATestUIController.h"
#include "devtools/QATest.h"
#include "engine/data/Log.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/physics/Physics2D.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggablePoolManager.h"
#include "game/core/scenes/ids/ItemTypeHelper.h"
#include "game/core/scenes/ids/SceneNames.h"
#include "game/core/scenes/save/ItemRecords.h"
#include "game/core/world/AnimalPartsManager.h"

// The part of the testers' menu that drops all things of a kind onto the visible floor.
namespace QX::Vesk::Core {
namespace {

constexpr float FallHeight = 10;

ItemDraggable* FromPool(int id) {
  auto* item = ItemDraggablePoolManager::Instance().GetItem(id);
  if (!item)
    Log::Error("QATestUIController: item " + ItemTypeHelper::GetItemName(id) + "(" + std::to_string(id) + ") can't be found in item pool.");
  return item;
}

/// Returns a new thing, or null on failure. `change` sets fields of its record, such as the kind of food.
template <class Record, class Change> ItemDraggable* Make(SharedType id, Change change) {
  auto* item = FromPool(int(id));
  if (!item) return nullptr;
  // The cast gives null if the thing's record is of another class, for example if the id belongs
  // to another kind of thing.
  const auto record = std::dynamic_pointer_cast<Record>(item->GetSaveData());
  if (!record) {
    Log::Error(item->Path() + " has no " + std::string(Record::Info().ShortName()));
    return nullptr;
  }
  // The thing's own record is changed and then applied, so fields that `change` doesn't touch keep
  // the values the thing had. Initialize comes before ApplySaveData.
  change(*record);
  item->Initialize();
  item->ApplySaveData(record);
  return item;
}

}  // namespace

ActionAreaAttach* QATestUIController::GetFloorInScreen() const {
  const Camera* camera = QATest::PlaceCamera();
  if (!camera) return nullptr;
  // The corners of the view give the box to search. From (-8, -5) to (8, 5), the box is 16 by 10
  // units around (0, 0).
  const Vec2 from = camera->ViewportToWorld({0, 0, 0}).XY(), to = camera->ViewportToWorld({1, 1, 0}).XY();
  for (auto* collider : Physics2D::BoxQueryAll(camera->ViewportToWorld({0.5f, 0.5f, 0}).XY(), to - from, 0, LayerMask{})) {
    auto* area = collider->Get<ActionAreaAttach>();
    if (!area || !area->IsFloorArea()) continue;
    Log::Error(area->Name());  // an error, so that a running test takes a screenshot
    return area;
  }
  return nullptr;
}

void QATestUIController::SpawnItemInArea(ItemDraggable* item, ActionAreaAttach* area) {
  const Camera* camera = QATest::PlaceCamera();
  if (!item || !area || !camera) return;
  const Vec2 from = camera->ViewportToWorld({0, 0, 0}).XY(), to = camera->ViewportToWorld({1, 1, 0}).XY();
  // Without a collider the size is zero, so things land at the area's middle.
  const Vec2 size = area->AreaCollider() ? area->AreaCollider()->WorldBounds().Size().XY() : Vec2{};
  const Vec3 middle = area->Position();
  // Clamped so that things land in view even if the floor is wider. If the view ends at x = 8, a
  // middle of 3 and an offset of 9 give 8 instead of 12.
  const Vec2 at{Clamp(middle.x + Random::Range(-size.x, size.x), from.x, to.x),
                Clamp(middle.y + Random::Range(-size.y, size.y), from.y, to.y)};
  // The thing starts 10 units above its goal and is made active only there. The area receives the
  // goal itself, without the added height.
  item->Component::Owner().SetPosition(Vec3(at.x, at.y + FallHeight, middle.z));
  item->Component::Owner().SetActive(true);
  area->TriggerAction(item, true, at);
}

void QATestUIController::SpawnAllClothes() {
  auto* floor = GetFloorInScreen();
  // Counts values from 1 up to the number of members, so it relies on the enum having no gaps.
  // With four members, it makes 1, 2 and 3, and leaves out 0.
  const int costumes = int(EnumOf(AnimalCostumeType{}).members.size());
  for (int type = 1; floor && type < costumes; ++type)
    SpawnItemInArea(Make<WearableSaveData>(SharedType::ItemCloth, [=](auto& record) { record.costumeType = AnimalCostumeType(type); }), floor);
}

void QATestUIController::SpawnAllFood() {
  auto* floor = GetFloorInScreen();
  if (!floor) return;
  // Uses the value of each member, so gaps in this enum do no harm.
  for (auto& food : EnumOf(FoodItemTypes{}).members)
    SpawnItemInArea(Make<ConsumeableSaveData>(SharedType::ItemFood, [&](auto& record) {
      record.foodType = FoodItemTypes(food.value);
      record.foodSVGIndex = 0;
    }), floor);
}

void QATestUIController::SpawnAllAccessoires() {
  auto* floor = GetFloorInScreen();
  if (!floor) return;
  // Glasses and hats are numbered by their place in the lists, starting at 0.
  for (int i = 0; i < int(AnimalPartsManager::GetAllGlasses().size()); ++i)
    SpawnItemInArea(Make<AnimalGlassesSaveData>(SharedType::ItemGlasses, [=](auto& record) { record.glassType = i; }), floor);
  for (int i = 0; i < int(AnimalPartsManager::GetAllHats().size()); ++i)
    SpawnItemInArea(Make<AnimalHatSaveData>(SharedType::ItemHat, [=](auto& record) { record.hatType = i; }), floor);
}

void QATestUIController::SpawnItems(int pack) {
  auto* floor = GetFloorInScreen();
  if (!floor) return;
  // These things keep the state they have after Initialize, as no record is applied.
  for (int id : ItemTypeHelper::GetItemIDByGame(Games(pack))) {
    auto* item = FromPool(id);
    if (!item) continue;
    item->Initialize();
    SpawnItemInArea(item, floor);
  }
  ItemDraggablePoolManager::Instance().RefreshItemSoundList();
  ToggleQAUI();
}

}  // namespace QX::Vesk::Core
