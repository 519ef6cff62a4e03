#pragma once
#include <string>
#include <vector>

#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"

namespace QX::Vesk::Core { class OstrelSVGAnimator; }
namespace QX::Vesk::Core { class SimpleParticlePlayer; }

namespace QX::Vesk::Quorra {

/// The big popcorn popper. Its lever lets four pieces pop into the glass cabinet, one by one, and goes back by itself.
/// The heap behind the glass grows meanwhile, and shrinks as pieces are taken out.
class PopCornMachine : public Component {
  DESCRIBED(PopCornMachine, Component, "QX.Vesk.Quorra.PopCornMachine")
 public:
  Ref<OstrelSVGAnimator> leverAnimation, leverFailAnimation, doorAnimation;
  Ref<Collider2D> openCollider, closedCollider;  ///< on while the door is shut, and while it is open
  Ref<Collider2D> dropArea;                      ///< about where pieces land
  Ref<ActionAreaAttach> popcornContainer;        ///< the cabinet
  Ref<ActionAreaAttach> PopCornPool;             ///< pieces to come, which nobody sees
  Ref<SceneObject> popCornBG;                    ///< the heap
  std::vector<Vec3> popCornPositions;            ///< of the heap, the fullest first
  Ref<SimpleParticlePlayer> popcornParticle;
  int popCornPerCyle = 4;
  std::string machineSound1 = "Theater_PopcornMachine", machineSound2 = "Theater_PopcornPop";

  bool IsOn() const { return leverState; }
  bool IsDoorOpen() const { return doorState; }
  int PositionIndex() const { return positionIndex; }

  void toggleLever();
  void ToggleDoor();
  // The lever and the door are drawn one way; their animations call these at their ends.
  void InvertLeverDirection();
  void InvertFailLeverDirection();
  void InvertDoorDirection();
  void OnPickupAPopCorn() { SetPopCornBGPosition(positionIndex + 1); }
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
  RoutineHandle popping;
};

/// The cabinet: it tells the popper what is taken out.
class PopCornArea : public ActionAreaAttach {
  DESCRIBED(PopCornArea, ActionAreaAttach, "QX.Vesk.Quorra.PopCornArea")
 public:
  Ref<PopCornMachine> machine;
  void OnActionInterrupted(ItemDraggable* item) override;
};

}  // namespace QX::Vesk::Quorra
