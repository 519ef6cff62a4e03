#include "devtools/PlaceInspector.h"

#include <algorithm>
#include <set>

#include "common/drag/QXDrag2D.h"
#include "common/touch/QXInput.h"
#include "common/touch/QXRaycastCamera.h"
#include "common/touch/QXRaycaster.h"
#include "engine/data/Log.h"
#include "engine/data/Numbers.h"
#include "engine/drawing/Camera.h"
#include "engine/drawing/PictureRenderer.h"
#include "engine/physics/Physics2D.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/items/IKeepsThings.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/PlaceEdges.h"
#include "game/core/items/areas/ActionAreaAir.h"
#include "game/core/items/food/ItemConsumable.h"
#include "game/core/items/vehicles/ItemCar.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/scenes/helpers/DoorMechanism.h"
#include "game/core/scenes/ids/LocationTypeHelper.h"
#include "game/core/scenes/portals/ScenePortal.h"
#include "game/core/scenes/props/VeskTrigger.h"
#include "game/core/scenes/save/ItemSaveData.h"
#include "game/core/scenes/save/SaveDataManager.h"
#include "game/core/scenes/save/SaveDatabase.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockButton.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/AnimalSaveData.h"
#include "game/core/world/AnimalVisual.h"
#include "game/core/world/CameraController.h"
#include "game/core/world/CameraFloorLevel.h"
#include "game/core/world/CameraFloorLevelContainer.h"
#include "game/core/world/DayNightController.h"
#include "game/core/world/DayNightSwitch.h"
#include "game/core/world/ViewButtons.h"

namespace QX::Vesk::Core {
namespace {

constexpr int Samples = 5;  // each thing is tested at Samples x Samples points for buttons and objects in front
constexpr int AllowedCover = 1;  // how many of a friend's points a button may cover, such as an ear's tip
constexpr int AllowedCoverOfThings = Samples * Samples / 2;  // number of a thing's points that a button may cover

/// Returns points to which the middle of the view can move, on all storeys.
std::vector<Vec2> Views(const CameraController& controller) {
  std::vector<Vec2> views;
  const Vec2 half = controller.MainCamera->View().Size() / 2;
  for (auto& floor : controller.FloorLevelContainer()->floorLevels) {
    if (!floor) continue;
    const Vec2 size = floor->Size() / 2, middle = floor->Position().XY() + floor->Offset();
    const Vec2 room{std::max(size.x - half.x, 0.0f), std::max(size.y - half.y, 0.0f)};
    const int across = 2 + int(2 * room.x), up = room.y > 0 ? 3 : 1;
    for (int x = 0; x < across; ++x)
      for (int y = 0; y < up; ++y)
        views.push_back(middle + room * Vec2(2.0f * float(x) / float(across - 1) - 1, up > 1 ? float(y) - 1 : 0));
  }
  return views;
}

/// Returns the object that a finger touches at this point, or null. With `holder`, ignores everything outside of it.
const SceneObject* TopmostAt(Vec2 point, LayerMask mask, const SceneObject& movesWithView, const SceneObject* holder = nullptr) {
  auto hits = Physics2D::RaycastAll(point, {}, Physics2D::Far, mask);
  std::erase_if(hits, [&](auto& hit) {
    return hit.collider->Owner().IsBelow(&movesWithView) || (holder && !hit.collider->Owner().IsBelow(holder));
  });
  const auto top = std::ranges::min_element(hits, [](auto& a, auto& b) { return QXRaycaster::SortRaycastHit2D(a, b) < 0; });
  return top == hits.end() ? nullptr : &top->collider->Owner();
}

/// True if a finger can touch the thing at this point, perhaps after things, doors or curtains in front were moved away. A bag that
/// contains the thing can't be moved away, as the thing moves with it.
bool IsOpen(const ItemDraggable& thing, Vec2 point, LayerMask mask, const SceneObject& movesWithView, const SceneObject* holder) {
  const SceneObject* top = TopmostAt(point, mask, movesWithView, holder);
  if (!top) return false;
  const SceneObject& object = *top;
  const auto* mover = object.GetAbove<ItemDraggable>();
  // True if `object` is a bag that contains the thing, but not if it is only the bag's lid.
  const bool takesItAlong = mover && mover != &thing && &object == &mover->Component::Owner() && thing.Component::Owner().IsBelow(&object);
  const bool givesWay = object.GetAbove<DoorMechanism>() || object.GetAbove<ClothesShopDelayCurtain>();
  return (mover && !takesItAlong) || givesWay || object.IsBelow(&thing.Component::Owner());
}

/// Returns the touch boxes by which a finger can take the thing.
std::vector<const Collider2D*> Handles(const ItemDraggable& thing) {
  std::vector<const Collider2D*> handles;
  if (thing.Drag())
    for (auto& receiver : thing.Drag()->settings.raycastReceivers)
      if (auto* shape = receiver && receiver->IsActive() ? receiver->Get<Collider2D>() : nullptr; shape && shape->IsActive())
        handles.push_back(shape);
  return handles;
}

/// True for an empty vehicle. It can't be moved until somebody gets in.
bool WaitsForRider(const ItemDraggable& thing) {
  const auto* vehicle = dynamic_cast<const ItemToRideOn*>(&thing);
  return vehicle && vehicle->IsEmpty() && !vehicle->IsWrapped();
}

std::vector<ItemDraggable*> ThingsOf(const LocalSceneManager& place) {
  std::vector<ItemDraggable*> things;
  for (auto& item : place.ActiveItems())
    if (auto* thing = dynamic_cast<ItemDraggable*>(item.Get())) things.push_back(thing);
  return things;
}

/// True if a sleeping friend holds the thing, or the basket that it is in. Nothing can be taken from him.
bool IsHeldAsleep(const ItemDraggable& thing) {
  for (auto* holder = dynamic_cast<ItemDraggable*>(thing.Parent()); holder; holder = dynamic_cast<ItemDraggable*>(holder->Parent()))
    if (auto* animal = holder->AsAnimal(); animal && animal->AnimalLimpManager() &&
                                           animal->AnimalLimpManager()->CurrentPose() == AnimalPose::Sleep) return true;
  return false;
}

/// True for a thing that can't be taken because a friend rides on it.
bool IsRidden(const ItemDraggable& thing) {
  if (thing.CurrentState() != ObjectState::InActive) return false;
  for (auto* area : thing.GetSaveableAreas())
    for (auto* held : area->PossessedObjects())
      if (held->CurrentState() == ObjectState::Active) return true;
  return false;
}

/// True for food on a stick, which is carried and eaten with the stick.
bool IsTakenByItsStick(const ItemDraggable& thing) {
  const auto* stick = dynamic_cast<ItemDraggable*>(thing.Parent());
  return stick && dynamic_cast<const ItemConsumable*>(&thing) && thing.HoldingArea() && thing.HoldingArea()->IsSlot() && Handles(thing).empty() &&
         !Handles(*stick).empty();
}

/// True if the thing can't be taken now, as it is in the dock, behind a shut door or in a hiding place, for example.
bool IsPutAway(const LocalSceneManager& place, const ItemDraggable& thing) {
  const SceneObject& object = thing.Component::Owner();
  const Animal* character = const_cast<ItemDraggable&>(thing).AsAnimal();
  const auto* area = thing.HoldingArea();
  const bool isShutIn = thing.CurrentState() != ObjectState::Active && area &&
                        (area->CurrentState() != ObjectState::Active || dynamic_cast<IKeepsThings*>(area->Owner()));
  return !object.IsActive() || isShutIn || IsTakenByItsStick(thing) || IsHeldAsleep(thing) || IsRidden(thing) || (character && character->IsHidden) ||
         thing.CurrentState() == ObjectState::InActiveAndHiding ||
         (thing.HoldingArea() && thing.HoldingArea()->CurrentState() != ObjectState::Active) ||
         (place.AnimalDock() && object.IsBelow(&place.AnimalDock()->Component::Owner()));
}

bool IsUsedUp(const LocalSceneManager& place, const ItemDraggable& thing) {
  return std::ranges::any_of(place.OrphanItems(), [&](auto& orphan) { return orphan.Get() == &thing; });
}

std::vector<Vec2> PointsIn(const Bounds& box) {
  std::vector<Vec2> points;
  for (int i = 0; i < Samples * Samples; ++i)
    points.push_back(box.min.XY() + box.Size().XY() * Vec2((float(i % Samples) + 0.5f) / Samples, (float(i / Samples) + 0.5f) / Samples));
  return points;
}

std::vector<Vec2> PointsOn(const Collider2D& shape) {
  auto points = PointsIn(shape.WorldBounds());
  std::erase_if(points, [&](Vec2 point) { return !shape.Contains(point); });
  return points;
}

bool HasView(const LocalSceneManager& place) {
  const auto* controller = place.CameraController();
  return controller && controller->MainCamera && controller->FloorLevelContainer();
}

/// Finds out what a finger can reach, in any position of the view.
class Reach {
 public:
  explicit Reach(const LocalSceneManager& place)
      : buttons(ViewButton::All(*place.CameraController()->MainCamera)), views(Views(*place.CameraController())),
        size(place.CameraController()->MainCamera->View().Size()) {}
  /// True if the view can move so that at least half of the points are visible without buttons in front.
  bool Includes(const std::vector<Vec2>& points) const {
    return std::ranges::any_of(views, [&](Vec2 middle) {
      return 2 * std::ranges::count_if(points, [&](Vec2 point) { return IsFree(point - middle); }) >= std::ssize(points);
    });
  }

 private:
  bool IsFree(Vec2 fromMiddle) const {
    const Vec2 seen{fromMiddle.x / size.x + 0.5f, fromMiddle.y / size.y + 0.5f};
    return seen.x > 0 && seen.x < 1 && seen.y > 0 && seen.y < 1 &&
           std::ranges::none_of(buttons, [&](auto& button) { return button.Covers(seen); });
  }
  std::vector<ViewButton> buttons;
  std::vector<Vec2> views;
  Vec2 size;
};

void Append(std::vector<std::string>& to, std::vector<std::string> more) {
  to.insert(to.end(), std::make_move_iterator(more.begin()), std::make_move_iterator(more.end()));
}

}  // namespace

std::string PlaceInspector::Where(const ItemDraggable& thing) {
  return thing.Path() + " at " + Numbers::Write(thing.Position().x, 1) + "," + Numbers::Write(thing.Position().y, 1);
}

/// True if a finger can touch the thing. With `reach`, the view must also be able to show the thing. With `holder`, objects outside
/// the holder are ignored.
static bool IsTouchable(const ItemDraggable& thing, const Reach* reach, const SceneObject* holder = nullptr) {
  const auto& view = *LocalSceneManager::Instance()->CameraController();
  const auto* touches = view.MainCamera->Get<QXRaycastCamera>();
  return std::ranges::any_of(Handles(thing), [&](auto* handle) {
    const auto points = PointsOn(*handle);
    return (!reach || reach->Includes(points)) && std::ranges::any_of(points, [&](Vec2 point) {
      return !touches || IsOpen(thing, point, touches->mask, view.Component::Owner(), holder);
    });
  });
}

bool PlaceInspector::IsInReach(const ItemDraggable& thing) {
  const auto& place = *LocalSceneManager::Instance();
  if (!HasView(place)) return false;
  const Reach reach(place);
  return IsTouchable(thing, &reach);
}

bool PlaceInspector::IsToBeHad(const ItemDraggable& thing) {
  const auto& place = *LocalSceneManager::Instance();
  return !IsPutAway(place, thing) && !IsUsedUp(place, thing) && !WaitsForRider(thing);
}

ItemDraggable* PlaceInspector::ThingAt(Vec2 point) {
  const auto& controller = *LocalSceneManager::Instance()->CameraController();
  const auto* top = TopmostAt(point, controller.MainCamera->Get<QXRaycastCamera>()->mask, controller.Component::Owner());
  return top ? top->GetAbove<ItemDraggable>() : nullptr;
}

std::vector<std::string> PlaceInspector::HiddenFurniture() {
  const auto& place = *LocalSceneManager::Instance();
  if (!HasView(place)) return {place.Name() + " has no camera"};
  std::vector<std::string> faults;
  const Reach reach(place);
  const SceneObject& movesWithView = place.CameraController()->Component::Owner();
  for (auto* receiver : place.Component::Owner().GetAllBelow<QXRaycastReceiver>()) {
    const auto* shape = receiver->Get<Collider2D>();
    const SceneObject& object = receiver->Owner();
    const bool isFurniture = !object.IsBelow(&movesWithView) && !object.GetAbove<ItemDraggable>() &&
                             !object.GetAbove<DayNightController>();  // leaves out the sun and the moon, which may have set
    if (isFurniture && receiver->IsActive() && shape && shape->IsActive() && !reach.Includes(PointsOn(*shape)))
      faults.push_back(receiver->Path() + " is out of reach: no position of the view shows half of it without buttons in front");
  }
  return faults;
}

std::vector<std::string> PlaceInspector::CoveredThings() {
  const auto& place = *LocalSceneManager::Instance();
  if (!HasView(place)) return {};
  std::vector<std::string> faults;
  const Camera& camera = *place.CameraController()->MainCamera;
  const auto buttons = ViewButton::All(camera);
  const auto covers = [&](const ViewButton& button, const ItemDraggable& thing, Vec2 viewport) {
    // Buttons may cover things, but no friends. On a portrait screen, the dock's large button mustn't cover things either.
    const bool counts = const_cast<ItemDraggable&>(thing).AsAnimal() || (camera.Aspect() < 1 && button.shape->Get<AnimalDockButton>());
    return counts && button.Covers(viewport);
  };
  for (auto* thing : ThingsOf(place)) {
    if (IsPutAway(place, *thing) || IsUsedUp(place, *thing)) continue;
    Bounds seen;  // bounds of everything that is drawn, including a friend's hair and hat
    for (auto* part : thing->Component::Owner().GetAllBelow<PictureRenderer>())
      if (part->IsActive() && !part->IsHidden() && part->picture) seen.Add(part->WorldBounds());
    int covered = 0;
    for (const Vec2 point : PointsIn(seen)) {
      const Vec2 viewport = camera.WorldToViewport(Vec3(point)).XY();
      covered += std::ranges::any_of(buttons, [&](auto& button) { return covers(button, *thing, viewport); });
    }
    if (covered > (thing->AsAnimal() ? AllowedCover : AllowedCoverOfThings)) faults.push_back(Where(*thing) + " is hidden by a button when the place opens");
  }
  return faults;
}

std::vector<std::string> PlaceInspector::CoveredArrivals() {
  // Friends in front of the arrival spot hide it if they are less than this many units to its left or right.
  constexpr float Width = 0.8f;
  std::vector<std::string> faults;
  const auto& place = *LocalSceneManager::Instance();
  for (auto* door : place.Component::Owner().GetAllBelow<ScenePortal>())
    for (auto* thing : ThingsOf(place)) {
      const SceneObject &at = door->Component::Owner(), *rug = at.Find("Arrivals"), *spot = rug ? rug : at.Find("LandPoint");
      if (!spot || !thing->AsAnimal() || IsPutAway(place, *thing)) continue;
      const Vec3 way = thing->Position() - spot->Position();
      if (std::abs(way.x) < Width && way.y < 0 && way.y > -2) faults.push_back(Where(*thing) + " hides friends who come out of " + door->Path());
    }
  return faults;
}

std::vector<std::string> PlaceInspector::CoveredSun() {
  const auto& place = *LocalSceneManager::Instance();
  const auto* dayNight = place.DayNightController();
  const auto* sun = HasView(place) && dayNight ? dayNight->Component::Owner().GetBelow<DayNightSwitch>() : nullptr;
  if (!sun) return {};
  const Camera& camera = *place.CameraController()->MainCamera;
  const Vec2 seen = camera.WorldToViewport(sun->Position()).XY();
  if (seen.x < 0 || seen.x > 1 || seen.y < 0 || seen.y > 1) return {};  // the sun is out of view
  QXTouch finger;
  finger.touchPosition = camera.WorldToScreen(sun->Position()).XY();
  const auto* touched = QXRaycaster::FindReceiver(finger).raycastReceiver.Get();
  const bool isFree = std::ranges::none_of(ViewButton::All(camera), [&](auto& button) { return button.Covers(seen); });
  if (isFree && touched && &touched->Owner() == &sun->Owner()) return {};
  return {sun->Path() + " is hidden when the place opens"};
}

/// True if a finger can get the thing, even if it must first move what holds the thing.
static bool CanBeGot(const ItemDraggable& thing) {
  const auto* holder = dynamic_cast<const ItemDraggable*>(thing.Parent());
  return WaitsForRider(thing) || PlaceInspector::IsInReach(thing) ||
         (holder && CanBeGot(*holder) && IsTouchable(thing, nullptr, &holder->Component::Owner()));
}

/// True for a machine's hidden stock. It has no collider, so nothing can be dropped there.
static bool IsStock(const ActionAreaAttach& area) {
  return !area.AreaCollider() && !dynamic_cast<ItemDraggable*>(area.Owner()) && !dynamic_cast<const ActionAreaAir*>(&area);
}

std::vector<std::string> PlaceInspector::LostThings() {
  std::vector<std::string> faults;
  const auto& place = *LocalSceneManager::Instance();
  std::set<std::string> met;
  for (auto* thing : ThingsOf(place)) {
    const auto* look = thing->AsAnimal() ? thing->AsAnimal()->AnimalVisual() : nullptr;
    // Compares friends by type, as a friend may exist twice, with two ids.
    if (!met.insert(look ? NameOf(look->GetAnimalType()) : thing->UniqueDataID()).second) faults.push_back(Where(*thing) + " exists twice in this place");
    if (IsUsedUp(place, *thing)) continue;
    if (!thing->HoldingArea()) faults.push_back(Where(*thing) + " lies in no area");
    else if (!IsPutAway(place, *thing) && IsStock(*thing->HoldingArea())) faults.push_back(Where(*thing) + " can be taken, though it is in the hidden stock of a machine");
    else if (!IsPutAway(place, *thing) && !CanBeGot(*thing)) faults.push_back(Where(*thing) + " is out of reach");
  }
  return faults;
}

std::vector<std::string> PlaceInspector::FaultsInSave() {
  auto& place = *LocalSceneManager::Instance();
  if (!LocationTypeHelper::IsPlace()) return {};  // a test scene, which is never saved
  if (!place.SaveSceneData()) return {place.Name() + " can't be saved"};
  std::vector<std::string> faults;
  const auto save = SaveDataManager::LoadData(false);

  std::multiset<std::string> records, nodes;
  std::multiset<AnimalType> friends;  // the type of each friend in the save
  const auto count = [&](const std::shared_ptr<SaveData>& record) {
    records.insert(record->UniqueId);
    if (auto* animal = dynamic_cast<AnimalSaveData*>(record.get())) friends.insert(animal->animalType);
  };
  for (auto& [scene, ofPlace] : save->ItemData) for (auto& [id, record] : ofPlace) if (dynamic_cast<ItemSaveData*>(record.get())) count(record);
  const std::set<std::string> placed(records.begin(), records.end());
  for (auto& [pack, orphans] : save->OrphanItems) for (auto& record : orphans) count(record);
  const auto collect = [&](auto& self, const HierarchyData& node) -> void {
    for (auto& child : node.ChildNodes()) {
      nodes.insert(child.node->dataId);
      self(self, *child.node);
    }
  };
  for (auto& [scene, tree] : save->HierarchyData) if (tree) collect(collect, *tree);

  for (auto& id : std::set<std::string>(records.begin(), records.end()))
    if (records.count(id) > 1) faults.push_back(id + " is in the save " + std::to_string(records.count(id)) + " times");
  for (auto kind : std::set<AnimalType>(friends.begin(), friends.end()))
    if (friends.count(kind) > 1) faults.push_back(NameOf(kind) + " is in the save " + std::to_string(friends.count(kind)) + " times");
  for (auto& id : placed)
    if (nodes.count(id) != 1) faults.push_back(id + " is in " + std::to_string(nodes.count(id)) + " areas of the save, not in one");
  const auto defaults = SaveDataManager::LoadDefaultData(false);
  for (auto& [scene, ofPlace] : defaults->ItemData)
    for (auto& [id, record] : ofPlace) {
      // The save may already have this friend from another edition, with another id.
      const auto* animal = dynamic_cast<AnimalSaveData*>(record.get());
      const auto known = animal ? save->AnimalData.find(animal->animalType) : save->AnimalData.end();
      const bool isHere = records.contains(id) || (known != save->AnimalData.end() && records.contains(known->second.UniqueDataID));
      if (!isHere && dynamic_cast<ItemSaveData*>(record.get())) faults.push_back(id + " is missing in the save");
    }
  for (auto* thing : ThingsOf(place))
    if (!records.contains(thing->UniqueDataID())) faults.push_back(thing->Path() + " isn't saved");
  return faults;
}

std::vector<std::string> PlaceInspector::StuckThings() {
  std::vector<std::string> faults;
  const auto& place = *LocalSceneManager::Instance();
  const auto* controller = place.CameraController();
  if (!controller || !controller->MainCamera) return {place.Name() + " has no camera"};
  const Camera& camera = *controller->MainCamera;
  auto things = ThingsOf(place);
  std::erase_if(things, [&](auto* thing) { return IsPutAway(place, *thing) || IsUsedUp(place, *thing) || !thing->Drag() || WaitsForRider(*thing); });
  // Checks the touch boxes before anything is dropped. A dropped friend may climb stairs, and can't be touched meanwhile.
  std::erase_if(things, [&](auto* thing) {
    const bool stuck = Handles(*thing).empty();
    if (stuck) faults.push_back(thing->Path() + " can't be touched. Its state is " + NameOf(thing->CurrentState()) + (thing->IsWrapped() ? " and wrapped" : ""));
    return stuck;
  });
  for (auto* thing : things) {
    // Skips things that earlier rounds of this loop have blocked, for example by shutting their box.
    if (IsPutAway(place, *thing) || WaitsForRider(*thing)) continue;
    const Vec3 from = thing->Position();
    const std::string found = Where(*thing);
    // Moves things towards the middle of the place, where there is room.
    const float way = from.x > PlaceEdges::Place().Center().x ? -2 : 2;
    const auto& pivot = thing->Drag()->settings.customPivot;
    const Vec3 grip = pivot.enabled ? from + pivot.pivot : from;
    QXTouch touch(-100, TouchPhase::Began, camera.WorldToScreen(grip).XY(), {}, 0, false, true);
    thing->Drag()->ForceStartDragging({&touch, grip, controller->MainCamera, nullptr});
    touch.touchPhase = TouchPhase::Moved;
    touch.touchPosition = camera.WorldToScreen(grip + Vec3(way, 2, 0)).XY();
    touch.deltaPosition = {50, 50};
    touch.NoteWay();
    for (int step = 0; step < 20; ++step) thing->Drag()->QXUpdate();
    const Vec3 moved = thing->Position() - from;
    const bool drives = dynamic_cast<ItemCar*>(thing) && !thing->IsWrapped();  // cars only move along the floor
    if (moved.x * way < 1 || (moved.y < 0.5f && !drives)) faults.push_back(found + " can't be dragged");
    touch.touchPhase = TouchPhase::Ended;
    thing->ReleaseImmidiately();
  }
  return faults;
}

std::vector<std::string> PlaceInspector::Faults() {
  if (!LocalSceneManager::Find()) return {"no place is loaded"};
  auto faults = LostThings();
  Append(faults, FaultsInSave());
  Append(faults, StuckThings());
  return faults;
}

}  // namespace QX::Vesk::Core
