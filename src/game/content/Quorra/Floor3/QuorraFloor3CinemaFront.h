#pragma once
#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/scenes/portals/SceneDoorByAnimator.h"

namespace QX::Vesk::Quorra {

/// The cinema's entrance, with two sliding leaves. The film inside can be heard, muffled while the door is shut.
class QuorraFloor3CinemaDoor : public SceneDoorByAnimator {
  DESCRIBED(QuorraFloor3CinemaDoor, SceneDoorByAnimator, "QX.Vesk.Quorra.QuorraFloor3CinemaDoor")
 public:
  Ref<SceneObject> leftDoor, rightDoor;
  float originalLocalX = 2.45f;  ///< local x of the right leaf when shut; the left leaf has the negative value
  float lefttargetLocalX = -7.4f, righttargetLocalX = 7.2f;
  float duration = 0.75f;

  int OpenedSoundID() const { return openedSoundID; }
  int ClosedSoundID() const { return closedSoundID; }
  void Initialize() override;
  void PlayDoorAnimation(bool open) override;
  void ToggleBackgroundNoise(bool isDoorOpen);
  void OnDestroy() override;

 private:
  void OnInitialized();
  static void TryToKillTweener(Tween tweener) { tweener.Kill(); }

  Tween leftTweener, rightTweener;
  int openedSoundID = -1, closedSoundID = -1;
  bool isInit = false;
};

/// Two parts of the cinema's sign that turn in opposite directions.
class QuorraFloor3CinemaSign : public ObjectInitializer {
  DESCRIBED(QuorraFloor3CinemaSign, ObjectInitializer, "QX.Vesk.Quorra.QuorraFloor3CinemaSign")
 public:
  Ref<SceneObject> leftSign, rightSign;
  bool isRotating = true;

  void Initialize() override;
  void Toggle();
  void OnDestroy() override;
};

}  // namespace QX::Vesk::Quorra
