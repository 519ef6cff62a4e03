#pragma once
#include "game/content/Prelude.h"
#include "game/content/Quorra/Arcade/QuorraArcadeDisplays.h"
#include "game/core/scenes/ObjectInitializer.h"
#include "game/core/world/InvokeHelper.h"

namespace QX::Vesk::Core {
class EffectController;
class OstrelSVGAnimator;
}  // namespace QX::Vesk::Core

namespace QX::Vesk::Quorra {

/// The sign above the dancing machine. It shows lights between games, then a countdown, the score, and whether a shape was hit or
/// missed.
class QuorraArcadeDancingMachineBannerManager : public ObjectInitializer {
  DESCRIBED(QuorraArcadeDancingMachineBannerManager, ObjectInitializer, "QX.Vesk.Quorra.QuorraArcadeDancingMachineBannerManager")
 public:
  void GetReady(OnReadyCallback callback);
  void ShowResultSign(bool isRight);
  void ShowScoreNumber();
  void ResetBanner();
  int GetFinalScore() const { return score; }
  void OnDestroy() override;

 private:
  void ShowCountdownNumber(int number);
  void Go();
  void HideResults();
  Ref<SceneObject> goSign, rightSign, wrongSign;
  Ref<EffectController> goEffect, rightEffect, wrongEffect;
  Ref<QuorraArcadeNumberController> cutDownNumber, scoreNumber;
  Ref<OstrelSVGAnimator> idleAnimation;
  OnReadyCallback onReadyCallback;
  int score = 0;
  InvokeHelper::Handle currentInvoke;  ///< calls ShowScoreNumber
};

/// Two panels that cover the dancing machine's lane between games, and slide down when a game begins.
class QuorraArcadeDancingMachineStartScreen : public ObjectInitializer {
  DESCRIBED(QuorraArcadeDancingMachineStartScreen, ObjectInitializer, "QX.Vesk.Quorra.QuorraArcadeDancingMachineStartScreen")
 public:
  void GetReady(OnReadyCallback callback);
  void ResetScreen(OnReadyCallback callback);
  void OnDestroy() override;

 private:
  void PlayFrame(bool forward);
  void StopPanels();
  Ref<OstrelSVGAnimator> frameAnimation;
  Ref<EffectController> effect;
  Ref<SceneObject> bodySignLeft, bodySignRight;
};

}  // namespace QX::Vesk::Quorra
