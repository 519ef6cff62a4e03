#pragma once
#include <map>
#include <vector>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Quorra {

/// Moves the limbs of a friend on the title screen. At angle 0, arms and legs point to the right. His left hand is on the right
/// side of the screen.
class StartSceneAnimalLimpManager : public Component, public IInitializeable {
  DESCRIBED(StartSceneAnimalLimpManager, Component, "QX.Vesk.Quorra.StartSceneAnimalLimpManager")
 public:
  static constexpr float BodyScaleChild = 0.6f, BodyScaleNormal = 0.85f;
  static constexpr float HeadPosition = 2.95f;
  Ref<SceneObject> head, body, handLeft, handRight, legLeft, legRight;

  void Initialize() override;  ///< the first call stores the limbs' angles as the default pose
  void SetSize(bool child);
  bool IsChild() const { return isChild; }

  void AnimateWalking();
  void AnimateToDefaultPose();
  void AnimateWaving(bool toLeft);  ///< leans to his left or right, and waves with the opposite hand
  void AnimateWavingBothHands();
  void AnimateJumping();
  void AnimatePlayingBasketballDown();
  void AnimatePlayingBasketballUp();

  void OnDestroy() override { KillTweens(); }

 private:
  float DefaultAngle(const SceneObject* limp) const;
  void KillTweens();
  void Register(const Tween& tween) { limpTweeners.push_back(tween); }
  void Turn(SceneObject* limp, float angle, float seconds);
  void TurnToDefault(SceneObject* limp, float seconds) { Turn(limp, DefaultAngle(limp), seconds); }
  void Swing(SceneObject* limp, float from, float to, float seconds);
  void WaveHand(SceneObject* hand);
  void WaveHandGently(SceneObject* hand);
  void SpreadLimb(SceneObject* limp);

  std::map<const SceneObject*, Vec3> limpRotationLookUp;
  std::vector<Tween> limpTweeners;
  bool isChild = false;
};

}  // namespace QX::Vesk::Quorra
