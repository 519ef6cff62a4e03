#pragma once
#include <map>
#include <vector>

#include "engine/time/Tween.h"
#include "game/content/Prelude.h"
#include "game/core/scenes/IInitializeable.h"

namespace QX::Vesk::Quorra {

/// Holds a figure of the title in one pose at a time. At an angle of 0 all its limbs point to the right. Its left hand
/// is the one on the right of the screen.
class StartSceneAnimalLimpManager : public Component, public IInitializeable {
  DESCRIBED(StartSceneAnimalLimpManager, Component, "QX.Vesk.Quorra.StartSceneAnimalLimpManager")
 public:
  static constexpr float BodyScaleChild = 0.6f, BodyScaleNormal = 0.85f;
  static constexpr float HeadPosition = 2.95f;
  Ref<SceneObject> head, body, handLeft, handRight, legLeft, legRight;

  void Initialize() override;  ///< remembers how the limbs hang by themselves; the first time counts
  void SetSize(bool child);
  bool IsChild() const { return isChild; }

  void AnimateWalking();
  void AnimateToDefaultPose();
  void AnimateWaving(bool toLeft);  ///< leans to that side and waves with the other hand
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
  void WaveHandOfBoth(SceneObject* hand);
  void PutOnSide(SceneObject* limp);

  std::map<const SceneObject*, Vec3> limpRotationLookUp;
  std::vector<Tween> limpTweeners;
  bool isChild = false;
};

}  // namespace QX::Vesk::Quorra
