/*
 * Declares rides that friends can sit on: a basic one that keeps a list of its friends and counts
 * down to their smiles, and one on a spring that adds movement. The spring ride overrides the same
 * two area callbacks as its base, for things that arrive and things that leave. It also holds a
 * tween sequence, a timer handle and the default position of its seat. The start and stop actions
 * are virtual, so a derived ride can replace them.
 */
#pragma once
#include <vector>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/SaveableObjectStatic.h"
#include "game/core/world/InvokeHelper.h"

namespace engine { class Renderer; }
namespace QX::Vesk::Core {
class ActionAreaAttachSlot;
class Animal;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// A ride. Friends who sit on it smile every few seconds.
class VeskFloor1PlayingDevice : public SaveableObjectStatic {
  NAMED(VeskFloor1PlayingDevice, SaveableObjectStatic, "QX.Vesk.Quorra.VeskFloor1PlayingDevice")
 public:
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void Update() override;

 private:
  // Goes with countdownList by index, so an entry must be added to or removed from both at once.
  std::vector<Ref<Animal>> animalList;
  std::vector<float> countdownList;  // seconds until the next smile, for each friend
};

/// A ride on a spring. It bounces while its seat is taken.
class QuorraFloor1Spring : public VeskFloor1PlayingDevice {
  DESCRIBED(QuorraFloor1Spring, VeskFloor1PlayingDevice, "QX.Vesk.Quorra.QuorraFloor1Spring")
 public:
  Ref<SceneObject> seatTransform;
  Ref<SceneObject> springTransform;
  float springScaleMinY = 0.6f;

  void Initialize() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnItemDetachedFromOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void OnDestroy() override;
  virtual void DoStartSpringAction();
  virtual void DoStopSpringAction();

 private:
  void Bounce();
  void Settle();
  void PlayRocking();

  Ref<ActionAreaAttachSlot> seatSlot;
  Sequence springSequence;
  float seatPositionMinY = 0;
  Vec3 seatDefaultPosition;
  int soundID = 0;
  bool onDestroy = false;
  InvokeHelper::Handle cacheInvoke;
};

// Differs from its base only in its registered name.
class QuorraFloor1SpringCar : public QuorraFloor1Spring {
  NAMED(QuorraFloor1SpringCar, QuorraFloor1Spring, "QX.Vesk.Quorra.QuorraFloor1SpringCar")
};

}  // namespace QX::Vesk::Quorra
