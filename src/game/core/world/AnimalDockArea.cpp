/*
 * Keeps the friends of the dock in a row that is centred on x 0 of its parent. The order in
 * animalList decides who stands where: a friend who comes or goes changes the list, then
 * GetTargetPosition and ResetAnimalPosition turn indexes into places. A friend's x depends on his
 * slot and his y on whether the dock is open, so closing a gap leaves heights alone. Hidden
 * friends have a list of their own and take no slot. For saving, the order is kept as a number in
 * the friends, and ApplySavedPositionOrder sorts by it.
 */
#include "game/core/world/AnimalDockArea.h"

#include <algorithm>
#include <cstdlib>

#include "engine/drawing/Renderer.h"
#include "game/core/items/SortedRendererStaticValues.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockable.h"

namespace QX::Vesk::Core {
namespace {

constexpr float SlideTime = 0.5f;
constexpr float RiseTime = 0.35f, RiseTimePerPlace = 0.1f;
constexpr int OrderInDock = 1;
constexpr float ShoulderToShoulder = 1.75f;
constexpr float SlipInTime = 0.35f, SlipInSize = 0.3f;

bool Hides(const ItemDraggable* item) {
  const Animal* animal = const_cast<ItemDraggable*>(item)->AsAnimal();
  return animal && animal->IsHidden;
}

}  // namespace

void AnimalDockArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("itemParent", itemParent);
}

void AnimalDockArea::Initialize() {
  ActionAreaAttach::Initialize();
  if (!itemParent) itemParent = &Transform();
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.AddOnce(this, &AnimalDockArea::OnSceneInitialized);
  animalList.clear();
  animalList.reserve(50);
  hiddenAnimalList.clear();
}

void AnimalDockArea::OnSceneInitialized() {
  if (auto* place = LocalSceneManager::Find()) place->OnSceneInitialized.Remove(this, &AnimalDockArea::OnSceneInitialized);
  // Must come before ResetAnimalPosition, which does nothing until this is true.
  isInitialized = true;
  for (auto* item : AnimalList()) {
    const Vec3 at = item->Owner().LocalPosition();
    item->Owner().SetLocalPosition({at.x, animalHidePosY, at.z});
  }
  for (auto& animal : hiddenAnimalList) if (animal) animal->Owner().SetLocalPosition(ANIMAL_HIDE_POSITION);
  ResetAnimalPosition(nullptr, false, 0);
}

void AnimalDockArea::OnDestroy() {
  // Set first, so that ResetAnimalPosition and the scrolling in OnActionInterrupted stay off
  // during the teardown.
  isDestorying = true;
  for (auto* object : PossessedObjects()) {
    object->ToggleObject(ObjectState::Active, true);
    tween::Kill(&object->Owner());
  }
  ActionAreaAttach::OnDestroy();
}

std::vector<ItemDraggable*> AnimalDockArea::AnimalList() const {
  std::vector<ItemDraggable*> animals;
  for (auto& item : animalList) if (item) animals.push_back(item);
  return animals;
}

// Coming and leaving

bool AnimalDockArea::CanItemTriggerArea(ItemDraggable* item, bool ignoreActiveStatus) {
  return item->AsAnimal() && ActionAreaAttach::CanItemTriggerArea(item, ignoreActiveStatus);
}

bool AnimalDockArea::ForceTriggerAction(ItemDraggable* item, std::optional<Vec2> desiredPosition) {
  if (!ActionAreaAttach::ForceTriggerAction(item, desiredPosition)) return false;
  // Sorts the whole row again, so that the friend gets his saved place, whatever his x was.
  ApplySavedPositionOrder();
  return true;
}

int AnimalDockArea::InsertAnimal(ItemDraggable* item) {
  if (Hides(item)) {
    hiddenAnimalList.push_back(item->AsAnimal());
    return -1;
  }
  // Removing the friend himself keeps him from standing in the row twice. Empty entries go too, so
  // that the returned index agrees with AnimalList, which skips them.
  std::erase_if(animalList, [=](auto& listed) { return !listed || listed == item; });
  // With friends at x -6, 0 and 6, one who is let go at 2 gets index 2. If nobody is further
  // right, he goes to the end.
  const auto next = std::ranges::find_if(animalList, [=](auto& other) { return other->Position().x > item->Position().x; });
  return static_cast<int>(animalList.insert(next, item) - animalList.begin());
}

void AnimalDockArea::PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> /*desiredPosition*/) {
  SceneObject& object = item->Owner();
  object.SetParent(itemParent);
  object.SetLocalRotation({});
  const int index = InsertAnimal(item);
  // Needs the list with the friend already in it, because a new friend shifts the slots: with four
  // friends 6 units apart, index 2 is at x 3.
  const Vec3 target = GetTargetPosition(item, index);
  if (useTween) {
    // Scrolls the row so that the friend stays where he was let go. The others make room.
    if (auto* dock = dynamic_cast<AnimalDock*>(Owner()); dock && index != -1) dock->BringTo(target.x, object.Position().x);
    item->ToggleObject(ObjectState::InActive, true);
    tween::MoveLocal(&object, target, SlideTime)
        .OnComplete([area = Ref<AnimalDockArea>(this), item = Ref<ItemDraggable>(item)] {
          if (!area || !item) return;
          area->OnItemPositioned(item);
          item->ToggleObject(area->CurrentState(), true);  // inactive if the dock has closed meanwhile
        });
    // Leaves out the friend, since ResetAnimalPosition would complete the slide that has just
    // begun.
    ResetAnimalPosition(item, true, SlideTime);
  } else {
    object.SetLocalPosition(target);
    object.SetLocalScale({1, 1, 1});
    OnItemPositioned(item);
  }
  item->SetSortingLayerValueAndOrder(SortingLayers::Find(SortedRendererStaticValues::SortingLayerDock), OrderInDock);
}

bool AnimalDockArea::TakeThrough(Vec3 door, ItemDraggable* guest) {
  SceneObject* object = &guest->Owner();
  const Vec3 from = object->Position();
  if (!ForceTriggerAction(guest)) return false;
  // The friend belongs to the dock already. This only shows how he slips in.
  object->SetHidden(false);
  // His slot is read before he is put back to where he came from. The animation ends by setting
  // him there again at full size.
  const Vec3 place = object->LocalPosition();
  object->SetPosition({from.XY(), object->Position().z});
  Sequence::Create().Append(tween::MoveLocal(object, itemParent->ToLocal(door), SlipInTime))
      .Join(tween::Scale(object, SlipInSize, SlipInTime).SetEase(Ease::InCubic))
      .OnComplete([object = Ref<SceneObject>(object), place] {
        if (!object) return;
        object->SetHidden({});
        object->SetLocalPosition(place);
        object->SetLocalScale({1, 1, 1});
      });
  return true;
}

void AnimalDockArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  if (auto* dockable = item->Get<AnimalDockable>()) DestroyNow(dockable);
  tween::Kill(&item->Owner());
  std::erase_if(hiddenAnimalList, [=](auto& animal) { return !animal || animal == item; });
  std::erase_if(animalList, [=](auto& listed) { return !listed || listed == item; });
  ResetAnimalPosition(nullptr, true, SlideTime);
  // A shorter row can leave a gap at its end, so an open dock has to settle again.
  if (auto* dock = dynamic_cast<AnimalDock*>(Owner()); dock && dock->IsOpen() && !isDestorying) dock->ComeToRest();
}

// The row

float AnimalDockArea::HeightOf(const ItemDraggable* item) const {
  return animalHideOffsetY + (item->IsChildAnimal() ? childAnimalOffset : 0);
}

void AnimalDockArea::StandApart(float wanted) {
  spacing = Clamp(wanted, ShoulderToShoulder, animalWidth);
  ResetAnimalPosition(nullptr, false, 0);
}

// Spreads the slots evenly around 0: four friends, 6 units apart, stand at -9, -3, 3 and 9. The
// row must not be empty, because size() - 1 is unsigned and would wrap.
float AnimalDockArea::SlotX(int index) const {
  return (static_cast<float>(index) - static_cast<float>(AnimalList().size() - 1) / 2) * spacing;
}

// In an even row, the integer division picks the left one of the middle two: with slots at -9, -3,
// 3 and 9, the result is 3.
float AnimalDockArea::CenteredRowX() const {
  const int count = static_cast<int>(AnimalList().size());
  return count ? -SlotX((count - 1) / 2) : 0;
}

// Rounds to the nearest index and clamps it to the row. With slots at -9, -3, 3 and 9, an x of 1
// gives 3, and 20 gives 9.
float AnimalDockArea::SlotNear(float x) const {
  const int count = static_cast<int>(AnimalList().size());
  return count ? SlotX(std::clamp(static_cast<int>(std::lround((x - SlotX(0)) / spacing)), 0, count - 1)) : x;
}

Vec3 AnimalDockArea::GetTargetPosition(ItemDraggable* item, int animalIndex) const {
  return animalIndex == -1 ? ANIMAL_HIDE_POSITION : Vec3(SlotX(animalIndex), HeightOf(item), 0);
}

void AnimalDockArea::ResetAnimalPosition(ItemDraggable* except, bool useTween, float duration) {
  if (!isInitialized || isDestorying) return;
  const auto animals = AnimalList();
  for (size_t i = 0; i < animals.size(); ++i) {
    if (animals[i] == except) continue;
    SceneObject* object = &animals[i]->Owner();
    // Finishes an earlier move first, so that the y read below is where a rise or fall ends and
    // not a height on the way.
    tween::Complete(object);
    const float x = SlotX(static_cast<int>(i));
    const Vec3 at = object->LocalPosition();
    if (useTween) tween::MoveLocalX(object, x, duration);
    else object->SetLocalPosition({x, at.y, at.z});
  }
}

void AnimalDockArea::MoveAnimals(bool isOpen) {
  animalHideOffsetY = isOpen ? 0 : animalHidePosY;
  const auto animals = AnimalList();
  const float middle = static_cast<float>(animals.size()) / 2;
  for (size_t i = 0; i < animals.size(); ++i) {
    ItemDraggable* item = animals[i];
    if (auto* dockable = item->Get<AnimalDockable>()) dockable->OnTouchFinished();
    tween::Complete(&item->Owner());
    // Friends are inactive on the way. When the dock opens, the callback makes each one active on
    // arrival; when it closes, they stay inactive.
    item->ToggleObject(ObjectState::InActive, true);
    // With five friends, middle is 2.5, so indexes 2 and 3 take 0.35, 1 and 4 take 0.45, and 0
    // takes 0.55.
    const float fromMiddle = std::floor(std::abs(static_cast<float>(i) - middle));
    auto move = tween::MoveLocalY(&item->Owner(), HeightOf(item), RiseTime + RiseTimePerPlace * fromMiddle);
    if (!isOpen) continue;
    move.OnComplete([area = Ref<AnimalDockArea>(this), item = Ref<ItemDraggable>(item)] {
      if (area && item) area->OnAnimalMovedOver(item);
    });
  }
}

void AnimalDockArea::OnAnimalMovedOver(ItemDraggable* item) { item->ToggleObject(ObjectState::Active, true); }

// Saving the order

int AnimalDockArea::SortBySavedOrder(const ItemDraggable* a, const ItemDraggable* b) {
  const auto place = [](const ItemDraggable* item) {
    const Animal* animal = const_cast<ItemDraggable*>(item)->AsAnimal();
    // Anything that isn't an animal sorts to the right end.
    return animal ? animal->LastDockPosition() : std::numeric_limits<int>::max();
  };
  return place(a) < place(b) ? -1 : place(a) > place(b) ? 1 : 0;
}

void AnimalDockArea::ApplySavedPositionOrder() {
  // The comparison below reads the items, so empty entries must go first.
  std::erase_if(animalList, [](auto& item) { return !item; });
  std::ranges::stable_sort(animalList, [](auto& a, auto& b) { return SortBySavedOrder(a, b) < 0; });
  ResetAnimalPosition(nullptr, false, SlideTime);
}

// Numbers the friends who stand in the row now. Hidden friends, and others who aren't in
// animalList, keep their earlier number.
void AnimalDockArea::SaveAnimalDockPosition() {
  const auto animals = AnimalList();
  for (size_t i = 0; i < animals.size(); ++i)
    if (Animal* animal = animals[i]->AsAnimal()) animal->SetLastDockPosition(static_cast<int>(i));
}

}  // namespace QX::Vesk::Core
