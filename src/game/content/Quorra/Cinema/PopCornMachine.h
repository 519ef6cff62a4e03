#pragma once
#include <string>
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }
namespace QX::Vesk::Core { class SimpleParticlePlayer; }

namespace QX::Vesk::Quorra {

/// The big popcorn machine. Its lever makes four pieces pop into the glass cabinet. The heap behind the glass grows meanwhile, and
/// shrinks when pieces are taken out.
class PopCornMachine : public Component {
  DESCRIBED(PopCornMachine, Component, "QX.Vesk.Quorra.PopCornMachine")
 public:
  Ref<OstrelSVGAnimator> leverAnimation, leverFailAnimation, doorAnimation;
  /// A tap on `openCollider` opens the door, a tap on `closedCollider` closes it.
  Ref<Collider2D> openCollider, closedCollider;
  Ref<Collider2D> dropArea;                      ///< pieces land here or close by
  Ref<ActionAreaAttach> popcornContainer;        ///< the glass cabinet
  Ref<ActionAreaAttach> PopCornPool;             ///< the hidden stock of popcorn
  Ref<SceneObject> popCornBG;                    ///< the heap behind the glass
  std::vector<Vec3> popCornPositions;            ///< positions of the heap, the highest first
  Ref<SimpleParticlePlayer> popcornParticle;
  int popCornPerCyle = 4;
  std::string machineSound1 = "Theater_PopcornMachine", machineSound2 = "Theater_PopcornPop";

  bool IsOn() const { return leverState; }
  bool IsDoorOpen() const { return doorState; }
  int HeapPositionIndex() const { return positionIndex; }

  void toggleLever();
  void ToggleDoor();
  // These three are called when the animation of the lever or door has ended. Next time, it plays in the other direction.
  void InvertLeverDirection();
  void InvertFailLeverDirection();
  void InvertDoorDirection();
  void OnPickupAPopCorn();
  void ToggleMachine(bool state);
  Routine SpawnPopCornCycles();
  void SetParticleState(bool state);
  void SetPopCornBGPosition(int index);
  Vec3 GeneratePopCornV2Position() const;

 private:
  void DelayLeverReset() { LeverBusy = false; }
  void DelayDoorReset() { doorBusy = false; }
  bool HasPopcorn() const;
  void PopOne();
  bool leverState = false, doorState = false, LeverBusy = false, doorBusy = false;
  int positionIndex = 3;
  int sounds[2] = {-1, -1};  // the ids of the two sounds
  RoutineHandle popping;
};

/// The glass cabinet. It lowers the machine's heap when something is taken out, and raises it for each saved piece of popcorn.
class PopCornArea : public ActionAreaAttach {
  DESCRIBED(PopCornArea, ActionAreaAttach, "QX.Vesk.Quorra.PopCornArea")
 public:
  Ref<PopCornMachine> machine;
  void OnActionTriggered(ItemDraggable* item) override;
  void OnActionInterrupted(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Quorra
