#pragma once
#include <functional>
#include <optional>

#include "common/touch/QXRaycastReceiver.h"
#include "game/content/Prelude.h"
#include "game/core/items/SortedRendererController.h"
#include "game/core/scenes/SaveableObjectStatic.h"

namespace engine { class ClipPlayer; }
namespace QX::Vesk::Core {
class ActionAreaAttach;
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// The region in which the toy rocket may fly: the colliders on the same object.
class ToyStoreRocketFlyArea : public Component {
  DESCRIBED(ToyStoreRocketFlyArea, Component, "QX.Vesk.Quorra.ToyStoreRocketFlyArea")
 public:
  bool IsInFlyArea(Vec3 position) const;
};

/// A toy rocket that rises, flies about and explodes in fireworks at its destination. It follows a point that moves from target to
/// target, so that its course is smooth. With a passenger, it doesn't disappear, but glides back to its pad.
class ToyStoreRocket : public Component {
  DESCRIBED(ToyStoreRocket, Component, "QX.Vesk.Quorra.ToyStoreRocket")
 public:
  enum class State { StandBy, Raising, Flying, Exploded };
  using Callback = std::function<void()>;

  void Initialize() { sortedRendererController->Initialize(); }
  void Launch(Callback raiseCallback, Callback explodeCallback, Callback resetCallback);
  void SetRendererLayerAndOrder(int layer, int order) { sortedRendererController->SetSortingLayerAndRelativeSortingOrder(layer, order); }
  State CurrentState() const { return state; }
  const ActionAreaAttach* Seat() const { return seat; }
  void Update() override;
  void OnDestroy() override;

 private:
  void MoveTowardsTargetPosition();
  void GlideHome();
  bool HasRider() const;
  void OnReachTarget();
  void OnReachRaiseUpPosition();
  bool FlyToEndPosition() const { return flyTime > flyToEndPositionTIme; }
  Vec3 NewTarget() const;
  bool IsInFlyArea(Vec3 position) const { return flyArea && flyArea->IsInFlyArea(position); }
  void Explode();
  void OnExplodeFinish();
  void Reset();

  Callback RaiseDelegate, ExplodeDelegate, ResetDelegate;
  Ref<SortedRendererController> sortedRendererController;
  Ref<ActionAreaAttach> seat;                               ///< the passenger's seat; may be null
  Ref<EffectController> fire, explode;                      ///< either may be null
  float maxSpeed = 0, maxAngularSpeed = 0, acceleration = 0;
  float minFlyTime = 0, maxFlyTime = 0;                     ///< limits for the random flying time, in seconds
  Ref<ToyStoreRocketFlyArea> flyArea;
  Ref<SceneObject> destination, model;
  Ref<OstrelSVGAnimator> animator;
  State state = State::StandBy;
  Vec3 currentVelocity, targetVelocity, targetPosition;
  Vec3 pointer;                                             // the point that the rocket follows
  Vec3 home;                                                // where the rocket was launched
  float forwardSpeed = 0, rotateSpeed = 0, flyTime = 0, flyToEndPositionTIme = 0;
  std::optional<int> flySoundID;
};

/// The launch pad of the toy rocket. The rocket starts when the pad is tapped or when a friend or pet sits down in the rocket. At
/// the end, it explodes and shakes a toy aeroplane.
class ToyStoreRocketInteract : public SaveableObjectStatic {
  DESCRIBED(ToyStoreRocketInteract, SaveableObjectStatic, "QX.Vesk.Quorra.ToyStoreRocketInteract")
 public:
  void Initialize() override;
  void OnItemInPositionInOwnedArea(ActionAreaAttach* area, ItemDraggable* item) override;
  void LaunchRocket();

 private:
  void HandleOnTouch(QXRaycastHit) { LaunchRocket(); }
  void ToggleTouch(bool on);
  void OnRocketRaiseUp();
  void OnRocketExplode();
  void OnRocketReset();

  Ref<QXRaycastReceiver> receiver;
  Ref<ToyStoreRocket> rocket;
  Ref<ClipPlayer> plane;
  Vec3 rocketOriginalPosition;
};

}  // namespace QX::Vesk::Quorra
