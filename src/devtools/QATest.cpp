/*
 * Simulates fingers that take random things to random areas, as independent chains of drags.
 * StartTest collects the candidates and plans the first calls; each drag then lives in
 * `currentDrags`, is moved by Update, and on its release plans the next one after a pause. An
 * extra chain opens the dock and takes a friend out of it. Each touch sent to QXInput can run
 * listeners that stop the test or change `currentDrags`, so the code works on copies and checks
 * `isRunning` again afterwards.
 */
#include "devtools/QATest.h"

#include <algorithm>

#include "common/touch/QXInput.h"
#include "engine/data/Describe.h"
#include "engine/data/Numbers.h"
#include "engine/drawing/Camera.h"
#include "engine/math/Random.h"
#include "engine/objects/Registry.h"
#include "engine/objects/Scenes.h"
#include "engine/physics/Collider2D.h"
#include "engine/time/Time.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemDraggableFrontPlan.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/AnimalDock.h"
#include "game/core/world/AnimalDockArea.h"
#include "game/core/world/AnimalDockButton.h"
#include "game/core/world/CameraController.h"

// Plays at random with simulated fingers. QATestLog.cpp writes the log.
namespace QX::Vesk::Core {
namespace {

// StepDrag counts a tap down from 5 and lifts the finger in the step that reaches 0, which is the
// fifth.
constexpr int MaximumAttempts = 50, StepsOfATap = 5;
// Seconds between two drags of a finger (Pause), between the first drags of two fingers (ChainDistance), before each use of the
// dock (DockPause), and until the dock is open (DockOpens).
constexpr float Pause = 1, ChainDistance = 0.5f, DockPause = 5, DockOpens = 1;
constexpr float PressHeight = 0.5f;  // units above a thing's position where it is touched
constexpr float Arrived = 5;         // pixels from the goal at which a drag ends

/// The classes of areas and things that a test is limited to. An empty list means all.
struct TargetKinds { std::vector<std::string_view> areas, items; };
// Random and Custom give empty lists, and Animal gives no list of items, so these aren't filtered
// here.
TargetKinds KindsFor(QATest::TestTarget target) {
  switch (target) {
    case QATest::TestTarget::Clothes: return {{"ActionAreaWear"}, {"ItemWearable"}};
    case QATest::TestTarget::Food:
      return {{"ActionAreaAnimalMouth", "ActionAreaCombineFood", "ActionAreaDestroy"}, {"ItemConsumable"}};
    case QATest::TestTarget::Animal:
      return {{"ActionAreaAnimalMouth", "ActionAreaAnimalHandSlot", "ActionAreaWear", "ActionAreaGlasses", "ActionAreaHat",
               "ActionAreaChangeHair"}, {}};
    case QATest::TestTarget::Accessoires:
      return {{"ActionAreaWear", "ActionAreaGlasses", "ActionAreaHat", "ActionAreaChangeHair"},
              {"ItemHat", "ItemGlasses", "ItemWearable"}};
    case QATest::TestTarget::Random:
    case QATest::TestTarget::Custom: break;
  }
  return {};
}

// An entry may be null if the registry has no such class. KeepKinds then lets it match nothing.
QATest::Types ClassesNamed(const std::vector<std::string_view>& names) {
  QATest::Types types;
  for (auto name : names) types.push_back(Registry::Find(name));
  return types;
}

// Here, an empty list of kinds removes every candidate, unlike in TargetKinds. Callers must test
// for an empty list first if it should mean "all".
template <class T> void KeepKinds(std::vector<Ref<T>>& candidates, const QATest::Types& kinds) {
  std::erase_if(candidates, [&](auto& candidate) {
    return std::ranges::none_of(kinds, [&](auto* kind) { return kind && candidate->GetClass().IsKindOf(*kind); });
  });
}

/// True for a monster that hasn't been found yet. It must stay in its hiding place.
bool IsInHiding(const ItemDraggable* item) {
  const auto* animal = dynamic_cast<const Animal*>(item);
  return animal && animal->IsHidden;
}

// Returns the dock only if it also has an area, which FriendsIn uses without a test.
AnimalDock* Dock() {
  auto* place = LocalSceneManager::Find();
  auto* dock = place ? place->AnimalDock() : nullptr;
  return dock && dock->DockArea() ? dock : nullptr;
}

std::vector<ItemDraggable*> FriendsIn(const AnimalDock& dock) {
  std::vector<ItemDraggable*> friends;
  for (auto* object : dock.DockArea()->PossessedObjects())
    if (auto* item = dynamic_cast<ItemDraggable*>(object); item && !IsInHiding(item)) friends.push_back(item);
  return friends;
}

}  // namespace

// Each number must equal the value of its enumerator in the header.
const EnumInfo& EnumOf(QATest::TestTarget) {
  static const EnumInfo info("TestTarget", {{"Clothes", 0}, {"Food", 1}, {"Animal", 2}, {"Accessoires", 3}, {"Random", 4}, {"Custom", 5}});
  return info;
}

// The lists of target classes aren't described here, so they have to be set through their setters.
void QATest::Describe(Description& d) {
  Component::Describe(d);
  d("dragSpeed", dragSpeed)("multiTouch", multiTouch)("inScreenItemsOnly", inScreenItemsOnly);
  d("randomPosInArea", randomPosInArea)("involveDock", involveDock)("involveTaps", involveTaps);
  d("testTarget", testTarget)("filterAreas", filterAreas)("filterItems", filterItems);
}

// Keeps the old speed if the new one is zero, negative or not a number, as StartDrag divides by
// it.
void QATest::SetDragSpeed(float unitsPerSecond) {
  if (unitsPerSecond > 0) dragSpeed = unitsPerSecond;
  else Log::Warning("The random player can't drag at a speed of " + Numbers::Write(unitsPerSecond));
}

// Starting and stopping

void QATest::StartTest() {
  // A running test also gives null here, so a second start changes nothing.
  auto* place = isRunning ? nullptr : LocalSceneManager::Find();
  if (!place) return;
  place->OnScenePreparingSave.AddOnce(this, &QATest::StopTest);
  Initialize();
  isRunning = true;
  OnToggled();
}

void QATest::Initialize() {
  // Needs an open place, as the items come from its manager. Both candidate lists are filled just
  // once per start, and PickActive later skips entries that have gone or become inactive.
  currentDrags.clear();
  finishedDrags.clear();
  StartSession();
  GetTargetAreas();
  GetTargetItems();
  // Staggers the chains. With three fingers, the first drags are due after 1, 1.5 and 2 seconds.
  for (int i = 0; i < multiTouch; ++i) CallLater(&QATest::DragRandomItem, Pause + ChainDistance * float(i));
  if (involveDock) CallLater(&QATest::TryTakeAnimalFromDock, DockPause);
}

void QATest::StopTest() {
  if (!isRunning) return;
  // Cleared before any touch is ended, so that a listener that calls StopTest again returns at
  // once, and Release plans no new drag.
  isRunning = false;
  if (auto* place = LocalSceneManager::Find()) place->OnScenePreparingSave.Remove(this, &QATest::StopTest);
  // Takes the drags out of the member first, because listeners to the ended touches may change it
  // during the loop.
  for (auto& drag : std::exchange(currentDrags, {})) {
    MoveFinger(drag, drag.lerpTimer + Time::Delta());
    drag.touch->touchPhase = TouchPhase::Ended;
    QXInput::Instance().HandleFakeTouch(drag.touch.get());
  }
  if (auto* front = ItemDraggableFrontPlan::GetInstance()) front->ReleaseAllDraggedItemDraggables();
  // Without these, a planned call would start a new drag after the test has stopped.
  CancelCall(&QATest::DragRandomItem);
  CancelCall(&QATest::TryTakeAnimalFromDock);
  CancelCall(&QATest::TakeAnimalFromDock);
  OnToggled();
}

// Choosing things and areas

void QATest::GetTargetAreas() {
  sceneAreas.clear();
  for (auto* area : Scenes::FindAll<ActionArea>())
    if (area->Name() != "SceneRoot") sceneAreas.push_back(area);
  // At most one of the two filters has an effect, since the second needs Custom, for which
  // KindsFor returns no kinds.
  if (const auto kinds = KindsFor(testTarget).areas; !kinds.empty()) KeepKinds(sceneAreas, ClassesNamed(kinds));
  if (ShowCustomTargetAreas()) KeepKinds(sceneAreas, targetAreaTypes);
}

void QATest::GetTargetItems() {
  sceneItems.clear();
  for (auto& item : LocalSceneManager::Instance()->ActiveItems())
    if (auto* draggable = dynamic_cast<ItemDraggable*>(item.Get()); draggable && !IsInHiding(draggable)) sceneItems.push_back(draggable);
  if (const auto kinds = KindsFor(testTarget).items; !kinds.empty()) KeepKinds(sceneItems, ClassesNamed(kinds));
  if (ShowCustomTargetItems()) KeepKinds(sceneItems, targetItemTypes);
}

bool QATest::IsOnScreen(Vec3 position) const {
  const Camera* camera = PlaceCamera();
  if (!camera) return false;
  const Vec3 seen = camera->WorldToViewport(position);
  return seen.x > 0 && seen.x < 1 && seen.y > 0 && seen.y < 1 && seen.z > 0;
}

// Draws at random up to 50 times, and may draw the same candidate again. It can therefore return
// null although a suitable one exists: with one among 100, all draws miss it in about 60% of
// calls. The restriction to the screen applies to areas as well as to things.
template <class T> T* QATest::PickActive(const std::vector<Ref<T>>& candidates) const {
  for (int attempt = 0; attempt < MaximumAttempts && !candidates.empty(); ++attempt) {
    T* candidate = candidates[size_t(Random::Range(0, int(candidates.size())))];
    if (!candidate || candidate->CurrentState() != ObjectState::Active || !candidate->Component::Owner().IsActive()) continue;
    if (!inScreenItemsOnly || IsOnScreen(candidate->Position())) return candidate;
  }
  return nullptr;
}

ItemDraggable* QATest::GetRandomActiveItem() const { return PickActive(sceneItems); }
ActionArea* QATest::GetRandomTargetArea() const { return PickActive(sceneAreas); }

// Moving the fingers

Camera* QATest::PlaceCamera() {
  auto* place = LocalSceneManager::Find();
  return place && place->CameraController() ? place->CameraController()->MainCamera.Get() : nullptr;
}

void QATest::DragRandomItem() {
  // While touches are disabled, the finger would have no effect.
  if (!QXInput::Instance().IsInputEnabled()) return CallLater(&QATest::DragRandomItem, Pause);
  auto* item = GetRandomActiveItem();
  auto* area = GetRandomTargetArea();
  if (item && area) StartDrag(item, area, false);
}

// Opens the dock directly, without a finger, and leaves it a second before a friend is taken. If
// the dock is empty, nothing more is planned here; Release plans the next visit when a finger lets
// go of a friend.
void QATest::TryTakeAnimalFromDock() {
  auto* dock = Dock();
  if (!dock || !dock->DockButton() || FriendsIn(*dock).empty()) return;
  dock->DockButton()->OnTouch();
  Log::Info("Open dock.");
  CallLater(&QATest::TakeAnimalFromDock, DockOpens);
}

void QATest::TakeAnimalFromDock() {
  auto* dock = Dock();
  // Looked up again, as the dock may have changed since the button was pressed.
  const auto friends = dock ? FriendsIn(*dock) : std::vector<ItemDraggable*>();
  if (friends.empty()) return;
  Log::Info("Try to drag animal from dock.");
  if (auto* area = GetRandomTargetArea()) StartDrag(friends[friends.size() / 2], area, true);
}

void QATest::StartDrag(ItemDraggable* item, ActionArea* area, bool fromDock) {
  const Camera* camera = PlaceCamera();
  if (!camera) return;
  Vec3 target = area->Position();
  if (const auto* collider = area->AreaCollider(); randomPosInArea && collider) {
    const Vec2 size = collider->WorldBounds().Size().XY();
    target += Vec3(Random::Range(-size.x, size.x), Random::Range(-size.y, size.y), 0);
  }
  // World units, while the finger moves in pixels. At a distance of 6 and a speed of 2, the drag
  // may take 3 seconds. From the dock, the speed is ignored and it may take 6.
  const float distance = Distance(target, item->Position());
  const Vec2 from = camera->WorldToScreen(item->Position() + Vec3(0, PressHeight, 0)).XY();
  // Takes the highest free id from -2 downwards. If -2 and -4 are in use, the new finger gets -3.
  int finger = -2;
  while (std::ranges::any_of(currentDrags, [&](auto& drag) { return drag.touch->fingerId == finger; })) --finger;
  auto touch = std::make_shared<QXTouch>(finger, TouchPhase::Began, from, Vec2{}, Time::Delta(), false, true);
  // -1 is a plain drag and 5 a tap. The 0 of a dock drag becomes -1 in the first step without ever
  // triggering the release of a tap.
  int tap = fromDock ? 0 : -1;
  if (!fromDock && involveTaps && Random::Range(0, 100) < 50) tap = StepsOfATap;
  Log::Info(tap > 0 ? "Tap " + item->Name() : "Drag " + item->Name() + " to area : " + area->Name());
  currentDrags.push_back({item, target, touch, fromDock ? distance : distance / dragSpeed, 0, tap, fromDock});
  QXInput::Instance().HandleFakeTouch(touch.get());  // comes last, as a listener may clear `currentDrags`
}

// Computed anew in each step, as the camera may move during the drag. Without a camera, it returns
// the finger's own position, so StepDrag sees the goal as reached and lifts the finger.
Vec2 QATest::TargetOnScreen(const FakeDragData& drag) {
  const Camera* camera = PlaceCamera();
  return camera ? camera->WorldToScreen(drag.targetPosition).XY() : drag.touch->touchPosition;
}

void QATest::MoveFinger(FakeDragData& drag, float time) {
  QXTouch& touch = *drag.touch;
  // The part grows with time, but is applied to the distance that is still left, so the finger
  // arrives early. With 400 pixels, a duration of 1 second and steps of 0.25, there remain 300,
  // 150, 37.5 and 0 pixels. A duration of 0 gives 1 and is never divided by.
  const float part = time < drag.timeToLerp ? time / drag.timeToLerp : 1;
  const Vec2 to = Lerp(touch.touchPosition, TargetOnScreen(drag), part);
  touch.deltaPosition = to - touch.touchPosition;
  touch.touchPosition = to;
  touch.deltaTime = Time::Delta();
}

void QATest::Update() {
  if (!isRunning) return;
  // Listeners to a touch may stop the test or start another drag, which changes `currentDrags`.
  for (size_t i = 0; isRunning && i < currentDrags.size(); ++i) {
    // A copy, as a reference would dangle if a listener made the vector grow or emptied it. The
    // touch itself is shared, so the finger in the list moves too.
    FakeDragData drag = currentDrags[i];
    StepDrag(drag);
    // If the test was stopped meanwhile, the vector is empty and the index no longer valid.
    if (isRunning) currentDrags[i] = drag;
  }
  // Finished drags are removed only after the loop, so that indices don't shift in it. They are
  // recognised by their touch, because the entries are copies.
  std::erase_if(currentDrags, [this](auto& drag) {
    return std::ranges::any_of(finishedDrags, [&](auto& finished) { return finished.touch == drag.touch; });
  });
  finishedDrags.clear();
}

void QATest::StepDrag(FakeDragData& drag) {
  QXTouch& touch = *drag.touch;
  if (!std::ranges::count(QXInput::Touches(), &touch)) return Release(drag);  // the game has ended the touch
  drag.lerpTimer += Time::Delta();
  MoveFinger(drag, drag.lerpTimer);
  if (drag.tap != -1 && --drag.tap == 0) return Release(drag);
  if (Distance(touch.touchPosition, TargetOnScreen(drag)) < Arrived) return Release(drag);
  // This is the squared length of the movement.
  const float moved = Dot(touch.deltaPosition, touch.deltaPosition);
  touch.touchPhase = moved > std::numeric_limits<float>::epsilon() ? TouchPhase::Moved : TouchPhase::Stationary;
  QXInput::Instance().HandleFakeTouch(&touch);
}

void QATest::Release(FakeDragData& drag) {
  drag.touch->touchPhase = TouchPhase::Ended;
  // Noted before listeners hear of the end, so that Update removes the drag in any case. A touch
  // that the game has already ended isn't sent a second time.
  finishedDrags.push_back(drag);
  if (std::ranges::count(QXInput::Touches(), drag.touch.get())) QXInput::Instance().HandleFakeTouch(drag.touch.get());
  // A listener may have stopped the test, and StopTest has then already cancelled the planned
  // calls. New ones must not follow.
  if (!isRunning) return;
  if (drag.tap == -1) Log::Info("Release " + (drag.item ? drag.item->Name() : "a thing that no longer exists"));
  if (involveDock && drag.item && drag.item->AsAnimal()) {
    CancelCall(&QATest::TryTakeAnimalFromDock);  // replaces the planned call, or two fingers would use the dock
    CallLater(&QATest::TryTakeAnimalFromDock, DockPause);
  }
  if (!drag.fromDock) CallLater(&QATest::DragRandomItem, Pause);  // this finger drags again; the extra one for the dock does not
}

}  // namespace QX::Vesk::Core
