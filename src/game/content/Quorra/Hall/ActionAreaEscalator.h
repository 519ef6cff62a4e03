#pragma once
#include <vector>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/world/ILeadsToNextStorey.h"

namespace engine { class BoxCollider2D; }

namespace QX::Vesk::Quorra {

class EscalatorSteps;

/// One end of an escalator. Who is put here rides out of sight, comes into view at the other end, on the next floor, and
/// jumps off there. The view goes along with characters, unless it has changed the floor by itself meanwhile.
///
/// Nobody is saved on the way: before the place is written down, all riders get off.
class ActionAreaEscalator : public ActionAreaAttach, public ILeadsToNextStorey {
  DESCRIBED(ActionAreaEscalator, ActionAreaAttach, "QX.Vesk.Quorra.ActionAreaEscalator")
 public:
  enum class EscalatorFloorLevel { Floor1 = 1, Floor2, Floor3, Floor4 };
  friend const EnumInfo& EnumOf(EscalatorFloorLevel);

  void Initialize() override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  /// Takes over who comes from the other end.
  void MoveOnEscalator(ItemDraggable* item, EscalatorFloorLevel direction);
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  bool AcceptsStains() const override { return false; }
  /// Whoever is lifted before its opening, wherever the floor behind him ends.
  bool Invites(const Animal& animal) const override;

 private:
  struct Rider {
    Ref<ItemDraggable> item;
    EscalatorFloorLevel direction;  ///< the floor it goes to
    Tween ride, jump;
  };
  Rider& RiderOf(ItemDraggable* item);  ///< one that isn't known leaves this floor
  void FindOtherEnd();
  void StartEscalatorMovement(ItemDraggable* item, EscalatorFloorLevel direction);
  void OnMovingFinished(ItemDraggable* item, bool arriving);
  void JumpOff(ItemDraggable* item);
  void Land(ItemDraggable* item, ActionAreaEscalator& at);
  void MoveCamera(bool up);
  Vec2 GetRandomJumpLocation() const;
  void StopSoundIfEmpty();
  void SettleRiders();
  void OnCameraMoves() { cameraHasMovedSinceAreaTriggered = true; }

  // Where it is in view, and where it no longer is.
  Ref<SceneObject> inScreenPoint, outScreenPoint;
  Ref<SceneObject> viewPoint;  ///< the middle of the view for those who arrive; may be missing
  EscalatorFloorLevel escalatorFloorLevel = EscalatorFloorLevel::Floor1;
  EscalatorFloorLevel linkedFloorLevel = EscalatorFloorLevel::Floor2;
  Ref<ActionAreaAttach> jumpOffActionArea;
  Ref<BoxCollider2D> jumpOffArea;
  Ref<ActionAreaEscalator> linkedFloorEscalator;  ///< found by the floors when the scene names none

  Ref<EscalatorSteps> steps;                      ///< may be missing

  std::vector<Rider> riders;
  bool cameraHasMovedSinceAreaTriggered = false;
  int soundID = -1;
};

}  // namespace QX::Vesk::Quorra
