#pragma once
#include <functional>

#include "engine/objects/Component.h"
#include "engine/objects/Layers.h"
#include "engine/objects/Template.h"
#include "game/content/Prelude.h"

namespace QX::Vesk::Quorra {

/// A ball of the clown's gun. It shrinks while it flies, and knocks out a tooth that it hits.
class ArcadeClownGunBall : public Component {
  DESCRIBED(ArcadeClownGunBall, Component, "QX.Vesk.Quorra.ArcadeClownGunBall")
 public:
  /// Lets the ball fly in direction `dir`, or stops it if `state` is false. `callBack` is called with the ball after the flight.
  void SetShootState(bool state, Vec3 dir, std::function<void(SceneObject*)> callBack);
  void Update() override;
  void CheckBallHitState();
  void FinishShoot();

 private:
  LayerMask raycastMask;
  bool bShoot = false;
  Vec3 shootDir;
  std::function<void(SceneObject*)> finishShoot;
  float addTime = 0;
};

/// Keeps used balls, so that the gun can shoot them again.
class ArcadeClownBallPool : public Component {
  DESCRIBED(ArcadeClownBallPool, Component, "QX.Vesk.Quorra.ArcadeClownBallPool")
 public:
  void PushPool(SceneObject* ball);
  SceneObject* PopPool();  ///< creates a new ball if none is free
  template <class T> T* PopPool() { return PopPool()->Get<T>(); }

 private:
  std::vector<std::shared_ptr<Template>> ballTemplates;
  std::vector<Ref<SceneObject>> idleBalls;
};

}  // namespace QX::Vesk::Quorra
