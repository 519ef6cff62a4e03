#pragma once
#include <vector>

#include "engine/objects/Event.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/AnimalPose.h"

namespace QX::Vesk::Core {

class AnimalLimpMovement;
class EffectController;

/// Controls a friend's posture: his limbs swing freely or are locked in a pose, and he can lie down to sleep.
class AnimalLimpManager : public Component, public IInitializeable {
  DESCRIBED(AnimalLimpManager, Component, "QX.Vesk.Core.AnimalLimpManager")
 public:
  static constexpr float headPosition = 3.05f;  ///< height of the head's top above the feet, in units
  Event<> onAnimalRotateToNormalHandler;        ///< raised when the friend has turned upright

  Event<> OnPoseChanged;

  void Initialize() override;
  void Reset();
  /// `angle` is only for poses that lock one arm: the arm's direction in degrees. With -1, the arm keeps its angle.
  void SetPose(AnimalPose pose, float angle = -1);
  AnimalPose CurrentPose() const { return currentPose; }
  /// Sets how far the legs can hang down from the seat before the feet touch the floor, in units.
  void SetLegRoom(float room);
  void SetSize(bool isChild, float scale = 0);  ///< scale 0: the usual one for a child or a grown-up
  bool IsChild() const { return isChild; }
  void SetHandsMoveSensitivity(float sensitivity);

  void RotateToSleep(AnimalSleepDirection direction);
  void RotateToNormal();
  void FinishTurn();  ///< completes lying down or getting up immediately
  void PlayAnimalSleepParticle(AnimalSleepDirection direction);
  void StopParticle();

  SceneObject* BodyTransform() const { return bodyTransform; }
  SceneObject* TorsoTransform() const { return torsoTransform; }
  SceneObject* HeadTransform() const { return headTransform; }
  AnimalLimpMovement* LeftArm() const { return leftArm; }
  AnimalLimpMovement* RightArm() const { return rightArm; }

  void OnDestroy() override;

 private:
  void PlaceLegs();
  Ref<SceneObject> bodyTransform, torsoTransform, headTransform;
  std::vector<Ref<AnimalLimpMovement>> limps;
  Ref<AnimalLimpMovement> leftArm, rightArm;
  float legRoom = 100, legShift = 0;
  Ref<EffectController> sleepParticleLeft, sleepParticleRight, sleepParticleStand;
  AnimalPose currentPose = AnimalPose::Normal;
  Tween bodyTween;
  float sleepTweenDuration = 0.5f;
  bool isChild = false;
  float childBodyScale = 0.7f, normalBodyScale = 1;
};

}  // namespace QX::Vesk::Core
