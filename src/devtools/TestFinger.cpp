/*
 * Drives the game's own drag code with an invented touch. The constructor starts the drag, a carry
 * call sets the goal, Aim brings the thing there, and Rests holds it until the release. The drag
 * follows `touch` through the pointer it got at the start, so a finger has to stay at its address
 * while it drags.
 */
#include "devtools/TestFinger.h"

#include "common/drag/QXDrag2D.h"
#include "common/touch/QXRaycastHit.h"
#include "engine/drawing/Camera.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/items/ItemTweener.h"
#include "game/core/items/Seen.h"
#include "game/core/scenes/LocalSceneManager.h"
#include "game/core/world/AnimalLimpManager.h"
#include "game/core/world/Animal.h"
#include "game/core/world/CameraController.h"

namespace QX::Vesk::Core {
namespace {

constexpr int FakeId = -100, MostRounds = 3, MostSteps = 30, RestingSteps = 18;
constexpr float Near = 0.01f;

const Camera& View() { return *LocalSceneManager::Instance()->CameraController()->MainCamera; }

}  // namespace

TestFinger::TestFinger(ItemDraggable& thing, SceneObject* grip)
    : thing(&thing), grip(grip ? grip : &thing.Component::Owner()),
      touch(FakeId, TouchPhase::Began, View().WorldToScreen(thing.Position()).XY(), {}, 0, false, true) {
  thing.Drag()->ForceStartDragging({&touch, thing.Position(), LocalSceneManager::Instance()->CameraController()->MainCamera, nullptr});
  touch.touchPhase = TouchPhase::Moved;
  // The moves cancel out: the touch has travelled, yet ends where it began.
  for (const Vec2 by : {Vec2{0, 200}, Vec2{0, -200}}) Step(by);
  // Completes what takes a moment under a real finger: the thing grows, and a friend turns upright.
  thing.TryKillScaleSequence();
  if (thing.ScaleUpOnDrag()) thing.Component::Owner().SetLocalScale(Vec3{1, 1, 1} * ItemTweener::scaleUpValue);
  if (auto* animal = thing.AsAnimal(); animal && animal->AnimalLimpManager()) animal->AnimalLimpManager()->FinishTurn();
}

void TestFinger::Step(Vec2 by) {
  touch.touchPosition += by;
  touch.deltaPosition = by;
  touch.NoteWay();
  if (thing) thing->Drag()->QXUpdate();
}

void TestFinger::CarryTo(Vec2 to) {
  goal = to;
  isByMiddle = false;
  Aim();
}

void TestFinger::CarryMiddleTo(Vec2 to) {
  goal = to;
  isByMiddle = true;
  Aim();
}

void TestFinger::Aim() {
  // The thing follows with a delay. Without this wait, the finger would go too far.
  WaitForThing();
  // Each round corrects what the last one left over. One call of Aim makes at most 30 + 3 * (1 +
  // 30) = 123 updates.
  for (int round = 0; round < MostRounds && thing && grip; ++round) {
    const Vec2 left = goal - (isByMiddle ? Seen::MiddleOf(*thing) : grip->Position().XY());
    if (left.Length() < Near) return;
    thing->Component::Owner().Move(Vec3(left));  // jumps to the goal, which saves steps
    // Subtracting the screen position of the origin leaves a pure offset, wherever the camera is.
    // At 100 pixels per unit, half a unit to the right becomes 50 pixels.
    Step(View().WorldToScreen(Vec3(left)).XY() - View().WorldToScreen({}).XY());
    WaitForThing();
  }
}

void TestFinger::WaitForThing() {
  for (int step = 0; step < MostSteps && thing; ++step) {
    const Vec3 was = thing->Position();
    // The thing may vanish during a step, so it is checked again before its position is read.
    Step({});
    if (thing && Distance(was, thing->Position()) < Near / 2) return;
  }
}

bool TestFinger::Rests() {
  Aim();
  // The first 18 calls return true. The 19th drops the thing and returns false.
  if (rested++ == RestingSteps) LetGo();
  return rested <= RestingSteps;
}

void TestFinger::LetGo() {
  touch.touchPhase = TouchPhase::Ended;
  if (thing) thing->ReleaseImmidiately();
}

void TestFinger::LookAt(Vec2 spot) {
  auto& camera = *LocalSceneManager::Instance()->CameraController();
  camera.SetCameraPosition(spot);
  camera.AlignCameraImmediately();
}

}  // namespace QX::Vesk::Core
