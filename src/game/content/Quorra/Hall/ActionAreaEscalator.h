#pragma once
#include <vector>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/items/ActionAreaAttach.h"
#include "game/core/world/ILeadsToNextStorey.h"

namespace engine { class BoxCollider2D; }

namespace QX::Vesk::Quorra {

class EscalatorSteps;

/// One end of an escalator. Friends and things that are put here ride to the other end, on another floor, and jump off there. The
/// view follows friends, unless the child has changed the floor meanwhile. It follows a thing only if the view hasn't changed the
/// floor since the place opened, or since a friend got on here. Before the place is saved, all riders get off.
class ActionAreaEscalator : public ActionAreaAttach, public ILeadsToNextStorey {
  DESCRIBED(ActionAreaEscalator, ActionAreaAttach, "QX.Vesk.Quorra.ActionAreaEscalator")
 public:
  enum class EscalatorFloorLevel { Floor1 = 1, Floor2, Floor3, Floor4 };
  friend const EnumInfo& EnumOf(EscalatorFloorLevel);

  void Initialize() override;
  bool TriggerAction(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition = {}) override;
  /// Takes over a rider from the escalator's other end. `direction` is the floor where the rider gets off.
  void MoveOnEscalator(ItemDraggable* item, EscalatorFloorLevel direction);
  void OnActionInterrupted(ItemDraggable* item) override;
  void OnItemPositioned(ItemDraggable* item) override;
  void PositionItem(ItemDraggable* item, bool useTween, std::optional<Vec2> desiredPosition) override;
  bool AcceptsStains() const override { return false; }
  /// True if the friend is lifted in front of the escalator.
  bool Invites(const Animal& animal) const override;

 private:
  struct Rider {
    Ref<ItemDraggable> item;
    EscalatorFloorLevel direction;
    Tween ride;
  };
  Rider& RiderOf(ItemDraggable* item);  ///< adds a new rider if the item isn't one yet
  void FindOtherEnd();
  void StartEscalatorMovement(ItemDraggable* item, EscalatorFloorLevel direction);
  void OnMovingFinished(ItemDraggable* item, bool arriving);
  void JumpOff(ItemDraggable* item);
  void Land(ItemDraggable* item, ActionAreaEscalator& at);
  void MoveCamera(bool up);
  Vec2 GetRandomJumpLocation() const;
  Vec2 LandingFor(ItemDraggable& item) const;  ///< a free spot, so that nobody is hidden behind earlier riders
  void StopSoundIfEmpty();
  void SettleRiders();
  void OnCameraMoves() { cameraHasMovedSinceAreaTriggered = true; }

  // Riders move from the first point, which is in view, to the hidden second one. Those who arrive move the other way.
  Ref<SceneObject> inScreenPoint, outScreenPoint;
  /// The camera moves to its x when a friend arrives; may be null. On portrait screens, the camera moves to `jumpOffArea` instead.
  Ref<SceneObject> viewPoint;
  EscalatorFloorLevel escalatorFloorLevel = EscalatorFloorLevel::Floor1;
  EscalatorFloorLevel linkedFloorLevel = EscalatorFloorLevel::Floor2;
  Ref<ActionAreaAttach> jumpOffActionArea;
  Ref<BoxCollider2D> jumpOffArea;
  /// The escalator's other end. If null, Initialize() finds the end that links the same floors.
  Ref<ActionAreaEscalator> linkedFloorEscalator;

  Ref<EscalatorSteps> steps;  ///< may be null

  std::vector<Rider> riders;
  bool cameraHasMovedSinceAreaTriggered = false;
  int soundID = -1;
};

}  // namespace QX::Vesk::Quorra
