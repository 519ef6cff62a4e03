/*
 * Runs the lever, popping, heap and door of a popcorn machine. A pull starts SpawnPopCornCycles,
 * which moves a piece from PopCornPool to popcornContainer every half second and calls toggleLever
 * itself when the cycle is complete or the stock is empty. The heap's height is kept in
 * positionIndex, where 0 is the highest: popping lowers the number, and taking pieces out can
 * raise it. The door can't be moved while `popping` runs.
 */
#include "game/content/Quorra/Cinema/PopCornMachine.h"

#include <algorithm>

#include "engine/math/Random.h"
#include "engine/physics/Collider2D.h"
#include "game/core/items/areas/FirstHeld.h"
#include "game/core/items/ItemDraggable.h"
#include "game/core/scenes/PlaceOpening.h"
#include "game/core/scenes/helpers/ParticlePlayers.h"
#include "game/core/scenes/props/PlaceSounds.h"
#include "game/core/world/OstrelSVGAnimator.h"

namespace QX::Vesk::Quorra {
namespace {

constexpr float PopInterval = 0.5f, LeverTime = 0.5f, DoorTime = 1;
constexpr int LowestHeap = 3;
constexpr Vec2 Spread{1, 0.1f};  // pieces may land up to this many units outside the drop area

void Show(OstrelSVGAnimator* animation, bool on) {
  if (animation) animation->Owner().SetActive(on);
}
void Invert(OstrelSVGAnimator* animation) {
  if (animation) animation->direction = !animation->direction;
}

}  // namespace

void PopCornMachine::Describe(Description& d) {
  Component::Describe(d);
  d("leverAnimation", leverAnimation)("leverFailAnimation", leverFailAnimation)("doorAnimation", doorAnimation);
  d("openCollider", openCollider)("closedCollider", closedCollider)("dropArea", dropArea);
  d("popcornContainer", popcornContainer)("PopCornPool", PopCornPool)("popCornBG", popCornBG);
  d("popCornPositions", popCornPositions)("popcornParticle", popcornParticle)("popCornPerCyle", popCornPerCyle);
  d("machineSound1", machineSound1)("machineSound2", machineSound2);
  d("toggleLever", &PopCornMachine::toggleLever)("ToggleDoor", &PopCornMachine::ToggleDoor);
  d("InvertLeverDirection", &PopCornMachine::InvertLeverDirection)("InvertFailLeverDirection", &PopCornMachine::InvertFailLeverDirection);
  d("InvertDoorDirection", &PopCornMachine::InvertDoorDirection)("OnPickupAPopCorn", &PopCornMachine::OnPickupAPopCorn);
}

bool PopCornMachine::HasPopcorn() const { return PopCornPool && !PopCornPool->PossessedObjects().empty(); }

// The lever

void PopCornMachine::toggleLever() {
  if (LeverBusy) return;
  LeverBusy = true;
  leverState = !leverState;
  ToggleMachine(leverState);
  const bool works = HasPopcorn();
  // After a pull without popcorn, the lever has already moved back by itself.
  const bool hasReturned = !leverState && leverFailAnimation && leverFailAnimation->Owner().IsActive();
  Show(leverAnimation, works);
  Show(leverFailAnimation, !works);
  if (works && leverAnimation) leverAnimation->Play();
  if (!works && leverFailAnimation && !hasReturned) leverFailAnimation->Restart();
  if (!works && leverAnimation) {  // the next pull starts with the lever at the top
    leverAnimation->direction = true;
    leverAnimation->Stop();
  }
  CallLater(&PopCornMachine::DelayLeverReset, LeverTime);
}

void PopCornMachine::InvertLeverDirection() { Invert(leverAnimation); }
void PopCornMachine::InvertFailLeverDirection() { Invert(leverFailAnimation); }

// Making popcorn

void PopCornMachine::ToggleMachine(bool state) {
  if (state) {
    popping = StartRoutine(SpawnPopCornCycles());
    return;
  }
  SetParticleState(leverState);
  // The routine `popping` may have called this function. In that case, it only stops at its next co_await.
  popping.Stop();
  // Without this handle, ToggleDoor no longer waits for a routine that is still on its way to its
  // next co_await.
  popping = {};
  for (int sound : sounds) PlaceSounds::Stop(sound);  // not by name, as the machine on the counter hums, too
}

// With four pieces per cycle and enough stock, they pop about 0.5, 1, 1.5 and 2 seconds after the
// start, and the fourth brings the lever back. The loop has no exit of its own:
// ToggleMachine(false) stops it.
Routine PopCornMachine::SpawnPopCornCycles() {
  if (HasPopcorn()) {
    SetParticleState(true);
    sounds[0] = PlaceSounds::Play(machineSound1, Owner());
    sounds[1] = PlaceSounds::Play(machineSound2, Owner());
  }
  co_await Seconds(PopInterval);
  for (int popped = 0;;) {
    bool isDone = true;
    if (popped < popCornPerCyle && HasPopcorn()) {
      PopOne();
      isDone = ++popped >= popCornPerCyle;
      if (isDone) popped = 0;
    }
    // Without stock, isDone stays true, so if LeverBusy makes toggleLever refuse, the call is
    // repeated after the next interval.
    if (isDone && leverState) toggleLever();
    SetPopCornBGPosition(positionIndex);
    // The index runs one step ahead of the heap. With stock left, the first piece takes the heap
    // from 3 to 2 and leaves the index at 1; the second takes the heap to 0, where it stays for
    // the rest of the cycle.
    positionIndex = std::clamp(positionIndex - 1, 0, LowestHeap + 1);
    co_await Seconds(PopInterval);
  }
}

void PopCornMachine::PopOne() {
  auto* piece = FirstHeld(PopCornPool);
  if (!piece || !popcornContainer) return;
  PopCornPool->InterruptAction(piece);
  if (!popcornContainer->TriggerAction(piece, false, GeneratePopCornV2Position().XY())) piece->TryToAttach();
  // The piece has already left the stock, so the last one normally doesn't raise the heap here.
  SetPopCornBGPosition(positionIndex - 1);
}

void PopCornMachine::SetPopCornBGPosition(int index) {
  // Without popcorn, the heap can only sink. The stock may still be empty while the place opens.
  if (index <= positionIndex && !HasPopcorn() && !IsPlaceOpening()) return;
  positionIndex = std::clamp(index, 0, LowestHeap);
  // If popCornPositions has too few entries, the index still changes, but the heap stays where it
  // is.
  if (popCornBG && positionIndex < static_cast<int>(popCornPositions.size())) popCornBG->SetLocalPosition(popCornPositions[positionIndex]);
}

/// Lets the heap sink under the last pieces.
void PopCornMachine::OnPickupAPopCorn() {
  const int left = popcornContainer ? static_cast<int>(popcornContainer->PossessedObjects().size()) : 0;
  // With one piece left, the index becomes at least 2, and with none, 3. With three or more it
  // keeps its value, as std::max never lets a pickup raise the heap.
  SetPopCornBGPosition(std::max(positionIndex, LowestHeap - left));
}

// A drop area from 2 to 4 across gives an x between 1 and 5. Without dropArea, the machine's own
// position is used.
Vec3 PopCornMachine::GeneratePopCornV2Position() const {
  if (!dropArea) return Position();
  const Bounds area = dropArea->WorldBounds();
  return {Random::Range(area.min.x - Spread.x, area.max.x + Spread.x), Random::Range(area.min.y - Spread.y, area.max.y + Spread.y), 0};
}

void PopCornMachine::SetParticleState(bool state) {
  if (popcornParticle) state ? popcornParticle->Play() : popcornParticle->Stop();
}

// The door

void PopCornMachine::ToggleDoor() {
  if (doorBusy || popping.Running()) return;
  doorBusy = true;
  doorState = !doorState;
  if (openCollider) openCollider->SetEnabled(!doorState);
  if (closedCollider) closedCollider->SetEnabled(doorState);
  if (doorAnimation) doorAnimation->Play();
  CallLater(&PopCornMachine::DelayDoorReset, DoorTime);
}

void PopCornMachine::InvertDoorDirection() { Invert(doorAnimation); }

void PopCornArea::Describe(Description& d) {
  ActionAreaAttach::Describe(d);
  d("machine", machine);
}

// Raises the heap only while the place opens; pieces that pop later do so through PopOne. An item
// counts as popcorn if the stock would accept it. Three saved pieces bring the index from 3 to 0,
// and more leave it there.
void PopCornArea::OnActionTriggered(ItemDraggable* item) {
  ActionAreaAttach::OnActionTriggered(item);
  auto* stock = machine ? machine->PopCornPool.Get() : nullptr;
  // The heap isn't saved, so each saved piece of popcorn raises it again.
  if (IsPlaceOpening() && stock && stock->CanItemTriggerArea(item, true)) machine->SetPopCornBGPosition(machine->HeapPositionIndex() - 1);
}

void PopCornArea::OnActionInterrupted(ItemDraggable* item) {
  ActionAreaAttach::OnActionInterrupted(item);
  if (machine) machine->OnPickupAPopCorn();
}

}  // namespace QX::Vesk::Quorra
