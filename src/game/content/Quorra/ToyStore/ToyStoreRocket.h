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

/// Where the rocket may fly about: the colliders beside it.
class ToyStoreRocketFlyArea : public Component {
  DESCRIBED(ToyStoreRocketFlyArea, Component, "QX.Vesk.Quorra.ToyStoreRocketFlyArea")
 public:
  bool IsInFlyArea(Vec3 position) const;
};

/// Rises, flies about for a while, bursts into fireworks at its destination and is back on its pad. It chases a
/// point that goes from target to target, which makes its course soft. With somebody aboard it stays whole, and glides home.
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
  Ref<ActionAreaAttach> seat;                               ///< flies along; may be missing
  Ref<EffectController> fire, explode;                      ///< either may be missing
  float maxSpeed = 0, maxAngularSpeed = 0, acceleration = 0;
  float minFlyTime = 0, maxFlyTime = 0;                     ///< seconds
  Ref<ToyStoreRocketFlyArea> flyArea;
  Ref<SceneObject> destination, model;
  Ref<OstrelSVGAnimator> animator;
  State state = State::StandBy;
  Vec3 currentVelocity, targetVelocity, targetPosition;
  Vec3 pointer;                                             // the point that it chases
  Vec3 home;                                                // where it stood
  float forwardSpeed = 0, rotateSpeed = 0, flyTime = 0, flyToEndPositionTIme = 0;
  std::optional<int> flySoundID;
};

/// The pad. A tap launches the rocket, or who sits down in it, and the aeroplane beside the fireworks shakes.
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
