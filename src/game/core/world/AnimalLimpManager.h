#pragma once
#include <vector>

#include "engine/objects/Event.h"
#include "engine/time/Tween.h"
#include "game/core/scenes/IInitializeable.h"
#include "game/core/world/AnimalPose.h"

namespace QX::Vesk::Core {

class AnimalLimpMovement;
class EffectController;

/// How a character holds itself: its limbs swing freely or are kept in a pose, and it lies down to sleep.
class AnimalLimpManager : public Component, public IInitializeable {
  DESCRIBED(AnimalLimpManager, Component, "QX.Vesk.Core.AnimalLimpManager")
 public:
  static constexpr float headPosition = 3.05f;  ///< the crown above the ground
  Event<> onAnimalRotateToNormalHandler;        ///< it stands upright again

  Event<> OnPoseChanged;

  void Initialize() override;
  void Reset();
  /// An angle in degrees is for the poses that lock one arm; -1: where it is.
  void SetPose(AnimalPose pose, float angle = -1);
  AnimalPose CurrentPose() const { return currentPose; }
  /// How far its legs can hang down from where it sits before they meet the floor.
  void SetLegRoom(float room);
  void SetSize(bool isChild, float scale = 0);  ///< 0: as usual
  bool IsChild() const { return isChild; }
  void SetHandsMoveSensitivity(float sensitivity);

  void RotateToSleep(AnimalSleepDirection direction);
  void RotateToNormal();
  void FinishTurn();  ///< at once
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
